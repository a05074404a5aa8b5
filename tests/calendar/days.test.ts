import { expect, test } from 'vitest';
import { bestDays, careDays, type DestinyDay } from '../../public/app/calendar/days.ts';

const days = (scores: readonly number[]): DestinyDay[] =>
  scores.map((score, i) => ({ i, score, level: score < 66 ? 'caution' : 'normal' }) as DestinyDay);
const places = (chosen: readonly DestinyDay[]): number[] => chosen.map(({ i }) => i);

test.each([
  ['of equal days the earlier ones', [70, 92, 60, 92, 97, 92, 60, 55, 60], [1, 3, 4], [2, 7]],
  ['no careful day', [70, 66, 71, 72], [0, 2, 3], []],
  ['nothing but careful days', [52, 64, 61, 58, 53], [1, 2, 3], [0, 4]],
])('%s, in the order of the calendar', (_, scores, best, care) => {
  expect(places(bestDays(days(scores)))).toEqual(best);
  expect(places(careDays(days(scores)))).toEqual(care);
});
