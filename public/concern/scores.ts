import { clamp } from '../clamp.ts';
import {
  type ChartResult,
  jdnFromYmd,
  lastDay,
  type Pillar,
  type Ymd,
  yearPillarOf,
  ymdFromJdn,
} from '../engine/manse.ts';
import {
  type DecadeNow,
  daeunAt,
  daeunOn,
  daeunStart,
  type God,
  type GroupCounts,
  godGroups,
  type MatchResult,
  matchOf,
  type PeriodFortune,
  periodFortune,
  tenGod,
} from '../fortune.ts';
import { ranked } from '../tally.ts';
import { type AnswerLevel, CN, CN_GO, type Concern, type ConcernSpec, cnLevel, cnScore } from './catalogue.ts';

/** Somebody whose luck is read. */
interface Subject {
  chart: ChartResult;
  gender: string;
}

interface Calendar {
  today: Ymd;
  /** The chart of a date at noon. */
  dayOf(date: Ymd): ChartResult;
}

interface Scored {
  g: Pillar;
  god: God;
  /** The person's score, the partner's, and the mean of both. */
  a: number;
  b: number | null;
  j: number;
}

export interface ConcernYear extends Scored {
  Y: number;
}

export interface ConcernMonth extends Scored {
  /** 0 is this calendar month. */
  i: number;
  y: number;
  m: number;
}

export interface ConcernDay extends Scored, Ymd {
  /** 0 = Sunday */
  wd: number;
}

/** Shared between all who ask, so never changed. */
export interface ConcernScores {
  prod: Concern;
  C: ConcernSpec;
  /** The person's chart and the partner's. */
  r: ChartResult;
  b: ChartResult | null;
  sc(fortune: PeriodFortune): number;
  /** Ten saju years from this one, and twelve calendar months. */
  years: ConcernYear[];
  months: ConcernMonth[];
  /** Both in calendar order. */
  top3: ConcernMonth[];
  care2: ConcernMonth[];
  best: ConcernMonth;
  /** Of the five that begin with the main year. */
  bestYear: ConcernYear;
  /** The year that covers most of the coming twelve months; `next` when it hasn't begun yet. */
  main: ConcernYear;
  next: boolean;
  /** The score of the coming twelve months. */
  S: number;
  lv: AnswerLevel;
  mt: MatchResult | null;
  gg: GroupCounts;
  Y0: number;
  /** None without a gender. */
  decade: DecadeNow | null;
  /** The good days of the three best months, without a month that has none left. */
  days(): { x: ConcernMonth; list: ConcernDay[] }[];
  /** A month's good days, at most so many, in date order; and all that remain of it with the best first. */
  daysOf(month: ConcernMonth, most?: number): ConcernDay[];
  dayAll(month: ConcernMonth): ConcernDay[];
  /** The day that lies so many days after today. */
  dayIn(days: number): ConcernDay;
}

// Both sums are rounded as doubles in this very order: 0.7 × 53 + 0.3 × 58 falls a hair short of 54.5.
export const withDecade = (year: number, decade: number): number => Math.round(0.4 * decade + 0.6 * year);
export const withMatch = (score: number, match: number): number => Math.round(0.7 * score + 0.3 * match);

/** How much of the coming 365 days belongs to the saju year `Y0`, which ends about 4 February. */
export const yearShare = (Y0: number, { y, m, d }: Ymd): number =>
  clamp((jdnFromYmd(Y0 + 1, 2, 4) - jdnFromYmd(y, m, d)) / 365, 0, 1);

export const inCalendar = (months: readonly ConcernMonth[]): ConcernMonth[] => ranked(months, ({ i }) => -i);

const joint = ({ j }: Scored): number => j;
const upTo = (length: number): number[] => Array.from({ length }, (_, i) => i);

export function concernScores(
  prod: Concern,
  me: Subject,
  partner: Subject | null,
  { today, dayOf }: Calendar,
): ConcernScores {
  const sc = (fortune: PeriodFortune): number => cnScore(prod, fortune);
  const scoreIn = ({ chart, gender }: Subject, g: Pillar): number => sc(periodFortune(chart, g, gender));

  function scored(g: Pillar, score = (who: Subject) => scoreIn(who, g)): Scored {
    const [a, b] = [score(me), partner && score(partner)];
    return { g, god: tenGod(me.chart.pillars.day.stem, g.stem), a, b, j: b === null ? a : Math.round((a + b) / 2) };
  }

  function yearOf(Y: number): ConcernYear {
    const g = yearPillarOf(Y);
    const score = (who: Subject): number => {
      const decade = daeunAt(who.chart, daeunStart(who.chart, who.gender), Y - who.chart.solar.y);
      return decade ? withDecade(scoreIn(who, g), scoreIn(who, decade.pil)) : scoreIn(who, g);
    };
    return { Y, ...scored(g, score) };
  }

  function monthOf(i: number): ConcernMonth {
    const [y, m] = [today.y + Math.floor((today.m - 1 + i) / 12), ((today.m - 1 + i) % 12) + 1];
    return { i, y, m, ...scored(dayOf({ y, m, d: 15 }).pillars.month) };
  }

  function dayAt(jdn: number): ConcernDay {
    const date = ymdFromJdn(jdn);
    return { ...date, wd: (jdn + 1) % 7, ...scored(dayOf(date).pillars.day) };
  }

  const rankedDays: ConcernDay[][] = [];
  function dayAll({ i, y, m }: ConcernMonth): ConcernDay[] {
    const first = i === 0 ? today.d : 1;
    rankedDays[i] ??= ranked(
      upTo(lastDay(y, m) - first + 1).map(n => dayAt(jdnFromYmd(y, m, first + n))),
      joint,
    );
    return rankedDays[i];
  }
  // Every whole month has more than enough of them; the end of one may have none.
  const daysOf = (month: ConcernMonth, most = 3): ConcernDay[] =>
    dayAll(month)
      .filter(({ j }) => j >= CN_GO)
      .slice(0, most)
      .sort((a, b) => a.d - b.d);

  const Y0 = dayOf(today).sajuYear;
  const years = upTo(10).map(i => yearOf(Y0 + i));
  const months = upTo(12).map(monthOf);
  const byScore = ranked(months, joint);
  // A month of which no good day is left isn't worth waiting for.
  const ahead = byScore.filter(month => month.i > 0 || daysOf(month).length > 0);
  const top3 = inCalendar(ahead.slice(0, 3));

  const w0 = yearShare(Y0, today);
  const mainAt = w0 >= 0.5 ? 0 : 1;
  const mt = partner && matchOf(me.chart, partner.chart);
  const own = Math.round(w0 * years[0]!.a + (1 - w0) * years[1]!.a);
  const S = mt ? withMatch(own, mt.score) : own;

  return {
    prod,
    C: CN[prod],
    r: me.chart,
    b: partner?.chart ?? null,
    sc,
    years,
    months,
    top3,
    care2: inCalendar(byScore.slice(-2)),
    best: ahead[0]!,
    bestYear: ranked(years.slice(mainAt, mainAt + 5), joint)[0]!,
    main: years[mainAt]!,
    next: mainAt === 1,
    S,
    lv: cnLevel(S),
    mt,
    gg: godGroups(me.chart),
    Y0,
    decade: daeunOn(me.chart, me.gender, today),
    days: () => top3.map(x => ({ x, list: daysOf(x) })).filter(({ list }) => list.length > 0),
    daysOf,
    dayAll,
    dayIn: days => dayAt(jdnFromYmd(today.y, today.m, today.d) + days),
  };
}
