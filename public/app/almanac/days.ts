import { lastDay } from '../../engine/manse.ts';
import { type DeviceDate, iso, today, weekday } from '../shell/date.ts';
import { goodDays, type Person } from '../shell/person.ts';
import type { Month } from '../widgets/month.ts';

export interface MonthDay extends DeviceDate {
  /** One of the person's good days. */
  good: boolean;
  isToday: boolean;
}

/** Every day of a month; without a person none is a good one. */
export function daysOf({ y, m }: Month, person: Person | null): MonthDay[] {
  const good = person ? goodDays(y, m, person).map(({ d }) => d) : [];
  const now = iso(today());
  return Array.from({ length: lastDay(y, m) }, (_, i) => {
    const date = { y, m, d: i + 1 };
    return { ...date, wd: weekday(date), good: good.includes(date.d), isToday: iso(date) === now };
  });
}
