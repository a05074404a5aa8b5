import { jdnFromYmd, type Ymd, ymdFromJdn } from '../../engine/manse.ts';

export interface DeviceDate extends Ymd {
  /** 0 = Sunday */
  wd: number;
}

/** The device's date, `offset` calendar days from now. */
export function today(offset = 0): DeviceDate {
  const now = new Date();
  // Noon exists on every day of every zone, midnight does not.
  const day = new Date(now.getFullYear(), now.getMonth(), now.getDate() + offset, 12);
  return { y: day.getFullYear(), m: day.getMonth() + 1, d: day.getDate(), wd: day.getDay() };
}

/** The device's date at an instant in Unix seconds. */
export function dateAt(utc: number): Ymd {
  const moment = new Date(utc * 1000);
  return { y: moment.getFullYear(), m: moment.getMonth() + 1, d: moment.getDate() };
}

/** 0 = Sunday. Julian Day Number 0 was a Monday. */
export const weekday = ({ y, m, d }: Ymd): number => (jdnFromYmd(y, m, d) + 1) % 7;

export const pad = (n: number): string => String(n).padStart(2, '0');

/** The form in which every daily record is filed. */
export const iso = ({ y, m, d }: Ymd): string => `${y}-${pad(m)}-${pad(d)}`;

/** The day that `iso` has written. */
export function fromIso(date: string): DeviceDate {
  const [y, m, d] = date.split('-').map(Number) as [number, number, number];
  return { y, m, d, wd: weekday({ y, m, d }) };
}

/** The day after another, both as `iso` writes them; `by` for more days, or for days before. */
export function dayAfter(date: string, by = 1): string {
  const { y, m, d } = fromIso(date);
  return iso(ymdFromJdn(jdnFromYmd(y, m, d) + by));
}

/**
 * What a daily record of so many days gives up: first what lies ahead, since either that was written or this is read by a
 * wrong clock, then the oldest. Whoever flies eastwards over the date line has been to tomorrow.
 */
export function outdated(dates: readonly string[], days: number): string[] {
  const tomorrow = iso(today(1));
  const inOrder = dates.toSorted();
  const ahead = inOrder.filter(date => date > tomorrow);
  return [...ahead, ...inOrder].slice(0, Math.max(0, dates.length - days));
}

/** Takes all but the latest days out of a daily record. Today's stays, whatever the clock has shown before. */
export function keepLatest(byDate: Record<string, unknown>, days: number): void {
  for (const date of outdated(Object.keys(byDate), days)) delete byDate[date];
}

/** A birth date as the app shows it: 1989.12.3. */
export const dotted = ({ y, m, d }: Ymd): string => `${y}.${m}.${d}`;

/** Hour and minute as on a digital clock. */
export const clock = (h: number, mi: number): string => `${pad(h)}:${pad(mi)}`;
