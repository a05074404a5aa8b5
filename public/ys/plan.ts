import type { ChartResult } from '../engine/manse.ts';
import { type CategoryScore, GODS, type Level, type PeriodFortune, periodFortune, SCORED } from '../fortune.ts';
import type { Pack } from '../lang/index.ts';
import type { YS } from '../lang/ko_ys.ts';
import { ranked } from '../tally.ts';
import { type MonthTexts, monthFortunes, monthNames } from './months.ts';
import { reportPillar } from './year.ts';

export interface YearSummary {
  good: readonly string[];
  care: string;
  end: string;
}

export interface NewYearPlan {
  lead: string;
  good: string[];
  care: string;
  sum: YearSummary;
}

interface PlanTexts extends Pick<Pack, 'FMT' | 'NAMES' | 'UI' | 'YEAR' | 'LUCK' | 'CAT_NAMES'> {
  YS: typeof YS;
  PREM: {
    DM: readonly { strengths: readonly string[] }[];
    Y27: readonly { kw: readonly string[]; chance: string; care: string }[];
    YREL: Record<'hap' | 'samhap', string>;
    MONTHS: MonthTexts;
  };
}

/** From this score on, a summary closes with its brighter line. */
export const BRIGHT = 70;

/** The first sentence, where one ends within the first line; else the whole text. */
export const first1 = (text: string): string => (/^.*?(?:[.!?](?=\s|$)|。)/.exec(text)?.[0] ?? text).trim();

type RankedCategory = CategoryScore & { cat: (typeof SCORED)[number] };

export const rankedCats = ({ cats }: PeriodFortune): RankedCategory[] =>
  ranked(
    SCORED.map(cat => ({ cat, ...cats[cat] })),
    ({ score }) => score,
  );

type CategoryLines = Pack['LUCK'][RankedCategory['cat']];

/** What can be said for a category: a run of luck only where the score bears it out. */
export const brightLine = (lines: CategoryLines, level: Level, pick: number): string =>
  lines[level === 'good' ? 'good' : 'normal'][pick]!;

/** Why a category is named among the good: its run of luck, or where there is none, what brings it on. */
export const worthLine = ({ good, tip }: CategoryLines, level: Level, pick: number): string =>
  level === 'good' ? good[pick]! : tip[level];

/** What to watch for in it: only a low score has something wrong, any other has an "if". */
export const careLine = ({ caution, watch }: CategoryLines, level: Level, pick: number): string =>
  level === 'caution' ? caution[pick]! : watch;

/** The report year in four good points and one care, and once more as a summary. */
export function nyPlan(texts: PlanTexts, chart: ChartResult, gender: string | undefined, name: string): NewYearPlan {
  const { YS, PREM, FMT, NAMES, UI, YEAR, LUCK, CAT_NAMES } = texts;
  const year = periodFortune(chart, reportPillar(), gender);
  const { god, score, relDay } = year;
  const { kw, chance, care } = PREM.Y27[GODS.indexOf(god)]!;
  const cats = rankedCats(year);
  const months = ranked(monthFortunes(chart, gender), month => month.score);

  const catLabel = (one: RankedCategory): string => YS.cat(CAT_NAMES[one.cat], one.score, UI.points);
  const top2 = FMT.list(cats.slice(0, 2).map(catLabel));
  const best3 = FMT.list(monthNames(PREM.MONTHS, months.slice(0, 3)));
  const arm = PREM.DM[chart.pillars.day.stem]!.strengths[0]!;
  const care1 = first1(care);

  return {
    lead: YS.lead(name),
    good: [
      YS.gYear(NAMES.tenGods[god][0]!, chance),
      YS.gCats(top2, worthLine(LUCK[cats[0]!.cat], cats[0]!.level, year.pick)),
      YS.gMonths(best3),
      relDay === 'hap' || relDay === 'samhap' ? PREM.YREL[relDay] : YS.gArm(arm),
    ],
    care: YS.cYear(care1, catLabel(cats.at(-1)!), monthNames(PREM.MONTHS, months.slice(-1))[0]!),
    sum: YS.sumNy(name, YEAR[god].title, score, FMT.list(kw), top2, best3, arm, care1, score >= BRIGHT),
  };
}
