/*
 * Converts between solar and Korean lunar dates with one table row per lunar year: the day number
 * of its first day, its leap month or 0, and a bit mask of month lengths. Both directions count
 * months by place, where a leap month takes a slot of its own. Dates the table can't resolve throw
 * a `ManseError`.
 */
import { LUNAR } from './data_lunar.ts';
import { jdnFromYmd, type Ymd, ymdFromJdn } from './date.ts';
import { ManseError } from './error.ts';
import { lastAtMost } from './search.ts';

/** A Korean lunar date; `leap` marks the leap month that follows month `m`, which has `monthDays` days. */
export interface LunarDate extends Ymd {
  leap: boolean;
  monthDays: number;
}

const { firstYear, rows } = LUNAR;

const outside = (): ManseError => new ManseError('lunarRange', '음력 자료 범위 밖');

/** Length of the month at a place in its year, the leap month counted. */
const daysAt = (lengths: number, place: number): number => 29 + ((lengths >> place) & 1);

/** The leap month's number, 0 for none. */
export const leapMonthOf = (lunarYear: number): number => rows[lunarYear - firstYear]?.[1] ?? 0;

export function solarToLunar(y: number, m: number, d: number): LunarDate {
  const jdn = jdnFromYmd(y, m, d);
  const index = Number.isInteger(jdn) ? lastAtMost(jdn, rows.length, i => rows[i]![0]) : -1;
  if (index < 0) throw outside();
  const [first, leapMonth, lengths] = rows[index]!;
  const months = leapMonth ? 13 : 12;
  let day = jdn - first;
  for (let place = 0; place < months; place++) {
    const monthDays = daysAt(lengths, place);
    if (day < monthDays) {
      // With leap month 4, place 3 is month 4, place 4 is leap month 4 and place 5 is month 5, so
      // from place 4 on the number equals the place.
      const afterLeap = leapMonth > 0 && place >= leapMonth;
      return {
        y: firstYear + index,
        m: afterLeap ? place : place + 1,
        d: day + 1,
        leap: afterLeap && place === leapMonth,
        monthDays,
      };
    }
    day -= monthDays;
  }
  // Reached when the day lies past the last month of the row found, as after the table's final
  // year.
  throw outside();
}

export function lunarToSolar(y: number, m: number, d: number, leap = false): Ymd {
  const row = rows[y - firstYear];
  if (!row) throw outside();
  const [first, leapMonth, lengths] = row;
  // A month of 0 would equal the 0 of a year without a leap month, hence the test of `m` itself.
  if (leap && (!m || m !== leapMonth)) throw new ManseError('noLeapMonth', `${y}년에는 윤${m}월이 없습니다`);
  if (!Number.isInteger(m) || m < 1 || m > 12) throw new ManseError('noMonth', '없는 달');
  const place = leap || (leapMonth > 0 && m > leapMonth) ? m : m - 1;
  const monthDays = daysAt(lengths, place);
  if (!Number.isInteger(d) || d < 1 || d > monthDays) {
    throw new ManseError('noDay', `그달은 ${monthDays}일까지입니다`);
  }
  let jdn = first + d - 1;
  for (let before = 0; before < place; before++) jdn += daysAt(lengths, before);
  return ymdFromJdn(jdn);
}
