import { TERMS } from './data_terms.ts';
import { ManseError } from './error.ts';
import { lastAtMost } from './search.ts';

/** A solar term: slot `k` at 15·k° of the sun's apparent longitude, its instant in Unix seconds. */
export interface TermRef {
  k: number;
  utc: number;
  hanja: string;
}

/** By slot; slot 0 is the vernal equinox, odd slots open the months. */
export const TERM_HANJA: readonly string[] =
  '春分 清明 穀雨 立夏 小滿 芒種 夏至 小暑 大暑 立秋 處暑 白露 秋分 寒露 霜降 立冬 小雪 大雪 冬至 小寒 大寒 立春 雨水 驚蟄'.split(
    ' ',
  );

/** Slot of 立春, the start of spring, with which a year begins. */
export const LICHUN = 21;

/** The table begins with a year's first term, and every year has 24. */
const FIRST_YEAR = 1898;

const { k0, t } = TERMS;

export const termK = (index: number): number => (k0 + index) % 24;

export const termYear = (index: number): number => FIRST_YEAR + Math.floor(index / 24);

export function termAt(index: number): TermRef {
  const k = termK(index);
  return { k, utc: t[index]!, hanja: TERM_HANJA[k]! };
}

/** The last term at or before an instant. */
export function termIndexAt(utc: number): number {
  const index = lastAtMost(utc, t.length, i => t[i]!);
  if (index < 0 || index === t.length - 1) throw new ManseError('termRange', '절기 자료 범위 밖');
  return index;
}

/** The 24 terms of a Gregorian year in UTC, from 小寒 to 冬至; none for a year outside the table. */
export function termsInYear(y: number): TermRef[] {
  const first = 24 * (y - FIRST_YEAR);
  return first in t ? Array.from({ length: 24 }, (_, i) => termAt(first + i)) : [];
}
