/*
 * Checks the daily score of a birth animal against the pillar of a day, and the stars made from
 * such a score.
 */
import { expect, test } from 'vitest';
import { gzFrom } from '../public/engine/cycle.ts';
import { starN, ttiScore } from '../public/features.ts';

// The rat on 甲午 and the horse on 庚子 both face the opposite branch, six places away, yet score 55
// and 58, so the distance alone doesn't decide.
test.each([
  ['the rabbit on a 辛酉 day, the lowest', 3, gzFrom(7, 9), 50],
  ['the tiger on a 癸亥 day, the highest', 2, gzFrom(9, 11), 94],
  ['the snake on a 丁巳 day', 5, gzFrom(3, 5), 79],
  ['the rat on a 甲午 day', 0, gzFrom(0, 6), 55],
  ['the horse on a 庚子 day', 6, gzFrom(6, 0), 58],
])('%s', (_, animal, pillar, score) => {
  expect(ttiScore(animal, pillar)).toBe(score);
});

test('stars change at 51, 65, 79 and 93 points', () => {
  expect([50, 51, 64, 65, 78, 79, 92, 93, 94].map(starN)).toEqual([1, 2, 2, 3, 3, 4, 4, 5, 5]);
});
