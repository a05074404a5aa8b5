export interface Ymd {
  y: number;
  m: number;
  d: number;
}

export interface WallTime extends Ymd {
  h: number;
  mi: number;
  s: number;
}

/** Julian Day Number of 1970-01-01. */
const EPOCH_JDN = 2440588;

const div = (a: number, b: number): number => Math.floor(a / b);

/** Julian Day Number of a Gregorian date; a day past the month's end lands in the next month. */
export function jdnFromYmd(y: number, m: number, d: number): number {
  const a = div(14 - m, 12);
  const yy = y + 4800 - a;
  const mm = m + 12 * a - 3;
  return d + div(153 * mm + 2, 5) + 365 * yy + div(yy, 4) - div(yy, 100) + div(yy, 400) - 32045;
}

/** Number of days of a month. */
export const lastDay = (y: number, m: number): number => jdnFromYmd(y, m + 1, 1) - jdnFromYmd(y, m, 1);

export function ymdFromJdn(jdn: number): Ymd {
  const a = jdn + 32044;
  const b = div(4 * a + 3, 146097);
  const c = a - div(146097 * b, 4);
  const dd = div(4 * c + 3, 1461);
  const e = c - div(1461 * dd, 4);
  const mm = div(5 * e + 2, 153);
  return {
    y: 100 * b + dd - 4800 + div(mm, 10),
    m: mm + 3 - 12 * div(mm, 10),
    d: e - div(153 * mm + 2, 5) + 1,
  };
}

/** A clock reading counted in seconds as if it were UTC. */
export const wallSeconds = (y: number, mo: number, d: number, h: number, mi: number, s = 0): number =>
  (jdnFromYmd(y, mo, d) - EPOCH_JDN) * 86400 + 3600 * h + 60 * mi + s;

/** Julian Day Number of the date in such a count. */
export const wallJdn = (seconds: number): number => div(seconds, 86400) + EPOCH_JDN;

export function splitWall(seconds: number): WallTime {
  const { y, m, d } = ymdFromJdn(wallJdn(seconds));
  const rest = seconds - div(seconds, 86400) * 86400;
  return { y, m, d, h: div(rest, 3600), mi: div(rest % 3600, 60), s: rest % 60 };
}
