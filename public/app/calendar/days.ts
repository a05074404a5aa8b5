import type { Category, CategoryScore, PeriodFortune } from '../../fortune.ts';
import { ranked } from '../../tally.ts';
import { type DeviceDate, today } from '../shell/date.ts';
import { dayOf, fortuneOf, goodDays, type Person } from '../shell/person.ts';

export interface DestinyDay extends CategoryScore {
  t: DeviceDate;
  /** Days from today. */
  i: number;
  f: PeriodFortune;
}

const LENGTH = 30;

export const destinyDays = (person: Person, cat: Category): DestinyDay[] =>
  Array.from({ length: LENGTH }, (_, i) => {
    const t = today(i);
    const f = fortuneOf(person, dayOf(t).pillars.day);
    return { t, i, f, ...f.cats[cat] };
  });

type Scored = Pick<DestinyDay, 'score'>;

/** The best three, in the order of the calendar. */
export function bestDays<Day extends Scored>(days: readonly Day[]): Day[] {
  const best = ranked(days, ({ score }) => score).slice(0, 3);
  return days.filter(day => best.includes(day));
}

/** The best of this month's good days that are still to come. */
export function comingGoodDays(person: Person) {
  const { y, m, d } = today();
  return bestDays(goodDays(y, m, person).filter(day => day.d >= d));
}

/** The two that ask for most care, in the order of the calendar. */
export function careDays(days: readonly DestinyDay[]): DestinyDay[] {
  const careful = days.filter(({ level }) => level === 'caution');
  const worst = careful.toSorted((a, b) => a.score - b.score).slice(0, 2);
  return careful.filter(day => worst.includes(day));
}
