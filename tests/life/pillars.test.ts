/*
 * Checks which ten-year period holds at a given age, first from bare month pillars and then for a
 * person on a given date. The second part sets the clock, because the current day decides the age.
 * Real timers come back after each case.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { daeunNow } from '../../public/app/life/pillars.ts';
import { today } from '../../public/app/shell/date.ts';
import { type ChartResult, gz } from '../../public/engine/manse.ts';
import { ageOn, daeunAt } from '../../public/fortune.ts';

afterEach(() => void vi.useRealTimers());

const monthOf = (idx: number) => ({ pillars: { month: gz(idx) } });

test.each([
  ['the month pillar stands in before the first period', true, 0, 0, 11, 0, 0],
  ['forward', true, 1, 1, 12, 1, 10],
  ['forward, a later period', true, 41, 5, 16, 41, 50],
  ['backward', false, 41, 5, 6, 41, 50],
])('%s', (_, fwd, age, k, idx, from, to) => {
  // At 41, with a start at 1, the fifth period runs: the pillar is 11 + 5 = 16 forward or 11 - 5 =
  // 6 backward.
  expect(daeunAt(monthOf(11), { age: 1, fwd }, age)).toMatchObject({ k, pil: { idx }, from, to });
});

test('the cycle goes on below its first pillar', () => {
  expect(daeunAt(monthOf(0), { age: 3, fwd: false }, 3)!.pil.idx).toBe(59);
});

/** Born on 29 February 2004, two days and a half before the next month began. */
const leapling = {
  pillars: { year: gz(20), month: gz(2) },
  solar: { y: 2004, m: 2, d: 29 },
  utc: 0,
  nextJeol: { utc: 2.5 * 86400 },
} as ChartResult;

test.each([
  ['2004-03-10', 0, null, 1],
  ['2025-02-28', 20, 4, 21],
  ['2025-03-01', 21, 5, 31],
])('on %s', (date, age, cur, nfrom) => {
  // Noon without a zone is local time, so the calendar day is the one written.
  vi.useFakeTimers({ now: new Date(`${date}T12:00`) });
  expect(ageOn(leapling, today())).toBe(age);
  const now = daeunNow(leapling, 'm')!;
  // Before the first period `cur` is null, and the next pillar follows the month pillar, 2.
  expect([now.cur?.idx ?? null, now.next.idx, now.nfrom]).toEqual([cur, (cur ?? 2) + 1, nfrom]);
});

test('without a gender there is no ten-year luck', () => {
  expect(daeunNow(leapling, '')).toBeNull();
});
