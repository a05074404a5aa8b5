import type { Category, CategoryScore, PeriodFortune } from '../../fortune.ts';
import { type DeviceDate, today } from '../shell/date.ts';
import { dayOf, fortuneOf, type Person } from '../shell/person.ts';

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

/** The best first; of equal days the earlier one. */
export const ranked = (days: readonly DestinyDay[]): DestinyDay[] => days.toSorted((a, b) => b.score - a.score);

const byDate = (days: DestinyDay[]): DestinyDay[] => days.sort((a, b) => a.i - b.i);

export const bestDays = (days: readonly DestinyDay[]): DestinyDay[] => byDate(ranked(days).slice(0, 3));

export function careDays(days: readonly DestinyDay[]): DestinyDay[] {
  const careful = days.filter(({ level }) => level === 'caution');
  return byDate(careful.sort((a, b) => a.score - b.score).slice(0, 2));
}
