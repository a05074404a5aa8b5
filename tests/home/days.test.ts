import { expect, test } from 'vitest';
import { bestDays } from '../../public/app/home/days.ts';

const day = (d: number, score: number) => ({ d, score, wd: 0, god: 'siksin' }) as const;
const month = [day(1, 97), day(4, 88), day(9, 90), day(15, 88), day(20, 88), day(28, 93)];

test.each([
  [2, [4, 9, 28]],
  [9, [9, 15, 28]],
  [20, [20, 28]],
  [29, []],
])('from day %i on, the best three stand in the order of the calendar', (from, days) => {
  expect(bestDays(month, from).map(({ d }) => d)).toEqual(days);
});
