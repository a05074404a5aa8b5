import { jdnFromYmd, type Ymd } from '../../engine/manse.ts';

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

/** Takes all but the latest days out of a daily record. */
export function keepLatest(byDate: Record<string, unknown>, days: number): void {
  for (const date of Object.keys(byDate).sort().slice(0, -days)) delete byDate[date];
}

/** A birth date as the app shows it: 1989.12.3. */
export const dotted = ({ y, m, d }: Ymd): string => `${y}.${m}.${d}`;

/** Hour and minute as on a digital clock. */
export const clock = (h: number, mi: number): string => `${pad(h)}:${pad(mi)}`;
