/*
 * Checks the list of coming turning points in a life: months, years, decades, clashes and the
 * three years. Each case fixes a time zone and a clock and then computes the list anew from a
 * person's record. Dates are compared as local days, so the same solar term may fall on different
 * dates in Seoul and America. Timers and environment are restored after each case.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { countdown } from '../../public/app/life/rows.ts';
import { turnings } from '../../public/app/life/turnings.ts';
import { fromIso, iso } from '../../public/app/shell/date.ts';
import { sajuOf } from '../../public/app/shell/person.ts';
import type { PersonRecord } from '../../public/app/shell/state.ts';
import { moveTo } from '../device.ts';
import { MINA } from '../mina.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/**
 * The zone must be set before the clock: the date has no offset, so 09:00 is read in whatever zone
 * holds at that moment.
 */
function at(place: string, date: string, person: PersonRecord = MINA) {
  vi.stubEnv('TZ', place);
  vi.setSystemTime(new Date(`${date}T09:00`));
  return turnings(person, sajuOf(person));
}
const dates = (points: ReturnType<typeof turnings>): string[] => points.map(({ kind, at }) => `${kind} ${iso(at)}`);

// 立春: 4 February 2027 10:46, 4 February 2028 16:31, 3 February 2029 22:20; 立冬: 7 November 2026 18:52, all in Seoul.
// She was born on a day of 酉 in a year of 巳: 卯 clashes with her day, 亥 begins her three years.
test.each([
  ['2024-10-21', ['month 2024-11-07', 'seun 2025-02-03', 'daeun 2030-12-03']],
  ['2026-10-21', ['month 2026-11-07', 'seun 2027-02-04', 'daeun 2030-12-03', 'chung 2035-02-04']],
  ['2027-02-03', ['month 2027-02-04', 'seun 2027-02-04', 'daeun 2030-12-03', 'chung 2035-02-04']],
  ['2028-02-05', ['month 2028-03-05', 'seun 2029-02-03', 'daeun 2030-12-03', 'samjae 2031-02-04', 'chung 2035-02-04']],
])('what comes after %s', (date, expected) => {
  // The expected lists show how far ahead each kind is told: the clash of 2035 appears from 2026
  // but not from 2024, the three years of 2031 from 2028 but not from 2027.
  expect(dates(at('Asia/Seoul', date))).toEqual(expected);
});

test('on the day of a start of spring the month begins today, and the next year in a year', () => {
  const [month, seun] = at('Asia/Seoul', '2028-02-04');
  expect([month!.days, month!.line]).toEqual([0, '2월 4일 입춘 · 甲寅월 시작']);
  // From 4 February 2028 to 3 February 2029 is 366 - 1 days, since 2028 has a leap day.
  expect([seun!.days, seun!.line]).toEqual([365, '2월 3일 입춘 · 2029년 己酉(기유)년 시작']);
});

// 寒露 fell on the evening of the 7th there, when it was past noon in Seoul.
test('in America a month that began last night is over', () => {
  const [month] = at('America/Los_Angeles', '2026-10-08');
  // The next start is 7 November, 30 days after the 8th.
  expect([month!.days, month!.line]).toEqual([30, '11월 7일 입동 · 己亥월 시작']);
  expect(at('America/Los_Angeles', '2026-10-07')[0]!.line).toBe('10월 7일 한로 · 戊戌월 시작');
});

test('a new decade on the last days of a month is told for the 28th', () => {
  const person = { ...MINA, d: 31 };
  expect(dates(at('Asia/Seoul', '2021-12-30', person))[0]).toBe('daeun 2021-12-28');
  // The count goes below zero: two days after its date the decade still heads the list.
  expect(at('Asia/Seoul', '2021-12-30', person)[0]!.days).toBe(-2);
});

test('without a gender no decade is told', () => {
  expect(dates(at('Asia/Seoul', '2026-10-21', { ...MINA, gender: '' }))).not.toContainEqual(
    expect.stringMatching('daeun'),
  );
});

// Up to 364 days are counted in days. Beyond a year the calendar years are subtracted: 1438 days
// from 2026 to 2030 make 4, while 1413 days from 2027 make 3, though both are close to four years.
test.each([
  ['2026-12-26', '2027-12-25', 364, 'D-364'],
  ['2026-12-26', '2027-12-27', 366, '1년 뒤'],
  ['2026-12-26', '2030-12-03', 1438, '4년 뒤'],
  ['2027-01-20', '2030-12-03', 1413, '3년 뒤'],
])('on %s, the way to %s is counted by the years beside it', (today, date, days, told) => {
  moveTo(today);
  expect(countdown({ at: fromIso(date), days })).toBe(told);
});
