export interface DeviceDate {
  y: number;
  /** 1 to 12 */
  m: number;
  d: number;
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

export const pad = (n: number): string => String(n).padStart(2, '0');

/** The form in which every daily record is filed. */
export const iso = ({ y, m, d }: { y: number; m: number; d: number }): string => `${y}-${pad(m)}-${pad(d)}`;

/** The day that `iso` has written. */
export function fromIso(date: string): DeviceDate {
  const [y, m, d] = date.split('-').map(Number) as [number, number, number];
  return { y, m, d, wd: new Date(Date.UTC(y, m - 1, d)).getUTCDay() };
}

/** Hour and minute as on a digital clock. */
export const clock = (h: number, mi: number): string => `${pad(h)}:${pad(mi)}`;
