import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { active, goodDays, periodPillar, sajuOf } from '../../public/app/shell/person.ts';
import { data, freshData } from '../../public/app/shell/state.ts';
import { gzHanja, lastDay } from '../../public/engine/manse.ts';
import { MINA } from '../mina.ts';

/** Born in the last hour before midnight. */
const LATE = { ...MINA, y: 2000, m: 1, d: 1, h: 23, mi: 40, city: 'seoul' };

beforeEach(() => void Object.assign(data, freshData('ko')));
afterEach(() => vi.useRealTimers());

test('somebody is computed once, and again after any change', () => {
  const chart = sajuOf(LATE);
  expect(sajuOf({ ...LATE })).toBe(chart);
  expect(sajuOf({ ...LATE, name: '민아' })).not.toBe(chart);
  data.settings.timeRule = 'clock';
  expect(sajuOf(LATE)).not.toBe(chart);
});

// 1 January 2000 was a 戊午 day.
test('a birth in the last hour before midnight names the day pillar of the other rule', () => {
  data.settings.timeRule = 'clock';
  expect(sajuOf(LATE)).toMatchObject({
    hanja: { day: '己未' },
    ziAlt: { hj: '戊午', rd: '무오', rule: '그날로 봄(야자시)' },
  });
  expect(sajuOf({ ...LATE, h: 22, mi: 50 }).ziAlt).toBeUndefined();
  expect(sajuOf({ ...LATE, timeUnknown: true }).ziAlt).toBeUndefined();
});

test('whoever can’t be computed gives way to the next sound person', () => {
  const broken = { ...LATE, id: 'p0', y: 1500 };
  const shown = (change: Partial<typeof data>) => {
    Object.assign(data, freshData('ko'), change);
    return active()?.id;
  };
  expect([
    shown({ people: [LATE, broken], active: 'p1' }),
    shown({ people: [broken, LATE], active: 'p0' }),
    shown({ people: [broken], active: 'p0' }),
    shown({ people: [LATE], active: null, demo: true }),
    shown({}),
  ]).toEqual(['p1', 'p1', 'example', 'example', undefined]);
});

// The start of spring 2024 fell on 4 February, 17:27 in Seoul.
test('the month and the year turn with the solar terms', () => {
  const pillars = (now: string) => {
    vi.setSystemTime(now);
    return (['month', 'year'] as const).map(period => gzHanja(periodPillar(period)));
  };
  expect(pillars('2024-02-03T12:00')).toEqual(['乙丑', '癸卯']);
  expect(pillars('2024-02-05T12:00')).toEqual(['丙寅', '甲辰']);
});

test('good days name their weekday and lie within the month', () => {
  expect([lastDay(2024, 2), lastDay(2100, 2), lastDay(2025, 12)]).toEqual([29, 28, 31]);
  const year = Array.from({ length: 12 }, (_, i) =>
    goodDays(2026, i + 1, LATE).map(day => ({ ...day, m: i + 1 })),
  ).flat();
  expect(year.length).toBeGreaterThan(0);
  for (const { m, d, wd, score } of year) {
    expect(new Date(2026, m - 1, d).getDay()).toBe(wd);
    expect(score).toBeGreaterThanOrEqual(87);
  }
});
