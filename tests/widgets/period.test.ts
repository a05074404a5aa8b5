import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type Period, periodPillar } from '../../public/app/shell/person.ts';
import { periodLine } from '../../public/app/widgets/period.ts';

beforeEach(() => {
  vi.stubEnv('TZ', 'Asia/Seoul');
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

// Spring began on 4 February 2026 at 5:02 in Korea; 22 March 2023 opened a leap month.
test.each<[string, Period, string]>([
  ['2023-03-22', 'today', '3월 22일 (수) · 음력 윤2월 1일 · 己卯일'],
  ['2023-03-21', 'tomorrow', '3월 22일 (수) · 음력 윤2월 1일 · 己卯일'],
  ['2026-02-03', 'month', '2월 · 己丑월 (1.5 소한 ~ 2.4 입춘)'],
  ['2026-02-04', 'month', '2월 · 庚寅월 (2.4 입춘 ~ 3.5 경칩)'],
  ['2026-02-03', 'year', '2025년 · 乙巳년 · 붉은 뱀의 해'],
  ['2026-02-04', 'year', '2026년 · 丙午년 · 붉은 말의 해'],
])('on %s the line for %s reads "%s"', (date, period, line) => {
  vi.setSystemTime(`${date}T09:00+09:00`);
  expect(periodLine(period, periodPillar(period))).toBe(line);
});
