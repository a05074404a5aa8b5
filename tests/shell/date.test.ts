import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { iso, pad, today } from '../../public/app/shell/date.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

test('days are moved by the calendar, also where clocks change', () => {
  vi.stubEnv('TZ', 'America/New_York');
  // The clocks go back in the night to 1 November 2026, so that day has 25 hours.
  vi.setSystemTime(new Date(2026, 10, 1, 0, 30));
  expect(today(1)).toEqual({ y: 2026, m: 11, d: 2, wd: 1 });
  vi.setSystemTime(new Date(2026, 10, 1, 23, 30));
  expect(iso(today(-1))).toBe('2026-10-31');
});

test('dates and numbers are filled up to two digits', () => {
  expect(iso({ y: 2026, m: 3, d: 7 })).toBe('2026-03-07');
  expect([pad(7), pad(123)]).toEqual(['07', '123']);
});
