import type { ConcernDay, ConcernMonth, ConcernYear } from '../../concern.ts';
import type { Pillar } from '../../engine/manse.ts';
import { type God, tenGod } from '../../fortune.ts';
import { ranked } from '../../tally.ts';
import { UI } from '../shell/language.ts';
import { godName, gzHanja } from '../shell/names.ts';
import { yearNote } from '../widgets/period.ts';
import type { ConcernCalc } from './calc.ts';
import { concernReadingTexts } from './texts.ts';
import { type ConcernAnswer, cgRow, commonAnswer, type Lines, monthLabel } from './wording.ts';

// The common questions about days, months and years. They need the reading tables and no other texts.

const texts = () => concernReadingTexts().CN_READING;

const flowAndAct = ({ C }: ConcernCalc, god: God): Lines => {
  const { flow, act } = cgRow(C.cg, god);
  return [flow, act];
};

function monthLines(calc: ConcernCalc, month: ConcernMonth): Lines {
  const { flow, act, dont } = cgRow(calc.C.cg, month.god);
  return [texts().xa.month(monthLabel(month), godName(month.god), month.a), flow, act, dont];
}

const yearLines = (calc: ConcernCalc, { Y, g, god, a }: ConcernYear): Lines => [
  texts().xa.year(Y, gzHanja(g), godName(god), a),
  ...flowAndAct(calc, god),
];

function decadeLines(calc: ConcernCalc, pillar: Pillar, opening: (gz: string, god: string) => string): Lines {
  const god = tenGod(calc.r.pillars.day.stem, pillar.stem);
  const { flow, dont } = cgRow(calc.C.cg, god);
  return [opening(gzHanja(pillar), godName(god)), flow, dont];
}

const dayLabel = ({ m, d, wd }: ConcernDay): string => texts().md(m, d, UI.weekdays[wd]!);

/** A day of the week is worth a warning only when it lies more than so many points below the best. */
const WEAK_DAY = 8;

const TIMES = {
  xdays({ days }) {
    const rows = days().map(({ x, list }) => `${monthLabel(x)} — ${list.map(dayLabel).join(' · ')}`);
    return [texts().daysA(rows.join(' / '))];
  },
  xmonth: calc => monthLines(calc, calc.months[0]!),
  xnext: calc => monthLines(calc, calc.months[1]!),
  xyear: calc => [yearNote(), ...yearLines(calc, calc.years[0]!)],
  xnyear: calc => yearLines(calc, calc.years[1]!),
  xbesty(calc) {
    const { Y, g, god, j } = calc.bestYear;
    return [texts().xa.bestY(Y, gzHanja(g), godName(god), j), ...flowAndAct(calc, god)];
  },
  xcare({ C, care2 }) {
    const month = ranked(care2, ({ j }) => -j)[0]!;
    return [texts().careA(monthLabel(month), godName(month.god), month.j), cgRow(C.cg, month.god).dont];
  },
  xtoday(calc) {
    const { a, god } = calc.dayIn(0);
    return [texts().todayA(a, godName(god)), ...flowAndAct(calc, god)];
  },
  xtomorrow(calc) {
    const { a, god } = calc.dayIn(1);
    return [texts().xa.tomorrow(a, godName(god)), ...flowAndAct(calc, god)];
  },
  xweek({ dayIn }) {
    const week = [0, 1, 2, 3, 4, 5, 6].map(dayIn);
    const [best, low] = [ranked(week, ({ a }) => a)[0]!, ranked(week, ({ a }) => -a)[0]!];
    const { xa, pts } = texts();
    return [xa.week(`${dayLabel(best)} ${best.a}${pts}`, best.a - low.a > WEAK_DAY ? dayLabel(low) : '')];
  },
  xbestm: ({ C, top3 }) => [texts().xa.bestM, ...top3.map(x => `${monthLabel(x)} — ${cgRow(C.cg, x.god).act}`)],
  x3y({ C, years }) {
    const { xa, pts } = texts();
    const three = years.slice(0, 3);
    const best = ranked(three, ({ a }) => a)[0]!;
    const list = three.map(({ Y, god, a }) => xa.y3(Y, godName(god), a + pts)).join(' → ');
    return [xa.three(list, best.Y), cgRow(C.cg, best.god).flow];
  },
  xcarey({ C, years }) {
    const { Y, g, god, j } = ranked(years, year => -year.j)[0]!;
    return [texts().xa.careY(Y, gzHanja(g), godName(god), j), cgRow(C.cg, god).dont];
  },
  xdaeun(calc) {
    const { cur, from, to } = calc.decade!;
    return decadeLines(calc, cur!, (gz, god) => texts().xa.daeun(from, to, gz, god));
  },
  xndaeun(calc) {
    const { next, nfrom } = calc.decade!;
    return decadeLines(calc, next, (gz, god) => texts().xa.ndaeun(nfrom, gz, god));
  },
} satisfies Record<string, (calc: ConcernCalc) => Lines>;

export type TimeKey = keyof typeof TIMES;
export const isTimeKey = (key: string): key is TimeKey => key in TIMES;

/** The two questions on decades only for those who may ask them. */
export function timeAnswer(calc: ConcernCalc, key: TimeKey): ConcernAnswer {
  const { goodDays, careT, today } = texts();
  const labels: Partial<Record<TimeKey, string>> = { xdays: goodDays, xcare: careT, xtoday: today };
  return commonAnswer(calc, key, TIMES[key](calc), labels[key]);
}
