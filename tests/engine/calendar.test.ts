/*
 * Checks the calendar arithmetic under the charts: day numbers, lunar dates, solar terms, clock
 * time to UTC, and the equation of time. Dates and instants with known answers go straight into
 * the functions, which share no state here. Many of them sit at an edge, such as the ends of the
 * lunar tables or an hour that a clock skipped or showed twice. Instants are whole seconds since
 * 1970.
 */
import { describe, expect, test } from 'vitest';
import {
  equationOfTime,
  jdnFromYmd,
  leapMonthOf,
  localToUtc,
  lunarToSolar,
  solarToLunar,
  termsInYear,
  ymdFromJdn,
  type Zone,
} from '../../public/engine/manse.ts';

/**
 * The `Z` makes the text read as UTC whatever the device's zone. A wall time goes through here
 * too, as a plain count of seconds before its zone is applied.
 */
const time = (iso: string): number => Date.parse(`${iso}Z`) / 1000;

test('Julian Day Numbers', () => {
  expect(jdnFromYmd(1970, 1, 1)).toBe(2440588);
  expect(ymdFromJdn(2451545)).toEqual({ y: 2000, m: 1, d: 1 });
  // A day beyond the month's end runs on into the next month.
  expect(jdnFromYmd(2023, 2, 29)).toBe(jdnFromYmd(2023, 3, 1));
  // The year −5000 divides by 100 but not by 400, so it has no 29 February. It also shows that the
  // arithmetic holds below zero.
  expect(ymdFromJdn(jdnFromYmd(-5000, 2, 29))).toEqual({ y: -5000, m: 3, d: 1 });
});

describe('lunar dates', () => {
  test.each([
    [
      [1899, 2, 10],
      [1899, 1, 1, false],
    ],
    [
      [2000, 2, 5],
      [2000, 1, 1, false],
    ],
    [
      [2020, 1, 25],
      [2020, 1, 1, false],
    ],
    [
      [2023, 2, 20],
      [2023, 2, 1, false],
    ],
    [
      [2023, 3, 22],
      [2023, 2, 1, true],
    ],
    [
      [2101, 1, 28],
      [2100, 12, 29, false],
    ],
  ] as const)('%j is lunar %j', ([y, m, d], [ly, lm, ld, leap]) => {
    // Each pair is converted both ways. The first and last are the outermost days of the tables,
    // and 2023 has its second month twice, told apart only by `leap`.
    expect(solarToLunar(y, m, d)).toMatchObject({ y: ly, m: lm, d: ld, leap });
    expect(lunarToSolar(ly, lm, ld, leap)).toEqual({ y, m, d });
  });

  test.each<[() => unknown, string, string]>([
    [() => solarToLunar(1899, 2, 9), 'lunarRange', '음력 자료 범위 밖'],
    [() => solarToLunar(2101, 1, 29), 'lunarRange', '음력 자료 범위 밖'],
    [() => solarToLunar(2000, 1, Number.NaN), 'lunarRange', '음력 자료 범위 밖'],
    [() => lunarToSolar(1898, 12, 1), 'lunarRange', '음력 자료 범위 밖'],
    [() => lunarToSolar(2000, 13, 1), 'noMonth', '없는 달'],
    [() => lunarToSolar(2000, 0, 1, true), 'noLeapMonth', '2000년에는 윤0월이 없습니다'],
    [() => lunarToSolar(2023, 2, 0), 'noDay', '그달은 30일까지입니다'],
    [() => lunarToSolar(2023, 2, '1' as never), 'noDay', '그달은 30일까지입니다'],
  ])('%s is refused', (call, code, message) => {
    expect(call).toThrow(expect.objectContaining({ code, message }));
  });

  test('leap months', () => {
    // 0 stands for no leap month, and a year beyond the tables gives the same instead of an error.
    expect([1984, 2000, 2033, 2101].map(leapMonthOf)).toEqual([10, 0, 11, 0]);
  });
});

test('solar terms of a year', () => {
  expect(termsInYear(1980)).toHaveLength(24);
  // The list runs from January while `k` counts from the spring equinox, so k 0 is found at
  // position 5. A precision of −1 allows a difference of under 5 seconds.
  expect(termsInYear(1980)[5]).toEqual({ k: 0, hanja: '春分', utc: expect.closeTo(time('1980-03-20T11:09:40'), -1) });
  expect([1897, 2102, Number.NaN].map(termsInYear)).toEqual([[], [], []]);
});

test.each<[string, Zone, string, number, number, string]>([
  ['1987-05-10T02:30', 'Asia/Seoul', '1987-05-09T17:30', 36000, 3600, 'gap'],
  ['1987-10-11T02:30', '', '1987-10-10T16:30', 36000, 3600, 'ambiguous'],
  ['1948-06-01T00:30', 'Asia/Seoul', '1948-05-31T15:30', 36000, 3600, 'gap'],
  ['1954-03-20T23:45', 'Asia/Seoul', '1954-03-20T14:45', 32400, 0, 'ambiguous'],
  ['1987-05-10T02:30', { offsetMinutes: 540 }, '1987-05-09T17:30', 32400, 0, ''],
  ['1900-01-01T12:00', 'Asia/Shanghai', '1900-01-01T03:54:17', 29143, 0, ''],
  ['2024-03-10T02:30', 'America/New_York', '2024-03-10T07:30', -14400, 3600, 'gap'],
  ['2024-11-03T01:30', 'America/New_York', '2024-11-03T05:30', -14400, 3600, 'ambiguous'],
  ['2024-01-10T12:00', 'Australia/Sydney', '2024-01-10T01:00', 39600, 3600, ''],
  // Years in which January or July, or both, had an unusual clock.
  ['1974-11-15T12:00', 'America/New_York', '1974-11-15T17:00', -18000, 0, ''],
  ['1943-01-15T12:00', 'America/Chicago', '1943-01-15T17:00', -18000, 3600, ''],
  ['1970-01-15T12:00', 'Europe/London', '1970-01-15T11:00', 3600, 0, ''],
  ['1974-01-15T12:00', 'Asia/Hong_Kong', '1974-01-15T03:00', 32400, 3600, ''],
  ['1947-12-01T12:00', 'Pacific/Honolulu', '1947-12-01T22:00', -36000, 0, ''],
  ['1974-11-15T12:00', 'America/Denver', '1974-11-15T19:00', -25200, 0, ''],
  ['2024-07-01T12:00', 'America/Denver', '2024-07-01T18:00', -21600, 3600, ''],
])('%s in %j is %s UTC', (wall, zone, utc, offset, dst, note) => {
  // In a gap the offset from before the change finds the instant, and the one after it is
  // reported: 02:30 less 9 hours is 17:30 UTC, with 36000. Of two equal wall times the earlier
  // instant is taken, so 01:30 in New York is 05:30 UTC, still in summer time. A fixed offset has
  // neither case.
  expect(localToUtc(time(wall), zone)).toEqual({ utc: time(utc), offset, dst, note });
});

test.each([
  ['2000-02-11', -856],
  ['2000-04-15', 0],
  ['2000-09-01', 0],
  ['2000-11-03', 988],
])('equation of time on %s', (date, seconds) => {
  // Positive means that the sun is ahead of the mean clock, as in November. The result may be up
  // to 15 seconds off.
  expect(Math.abs(equationOfTime(time(`${date}T00:00`)) - seconds)).toBeLessThan(15);
});
