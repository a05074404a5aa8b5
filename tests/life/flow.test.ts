/*
 * Checks the life graph from the scores of each age to the place of its labels. One chart gives
 * the scores for three genders, and flat made-up flows isolate the decade average and the axis.
 * Scores are kept per series and indexed by age, from 0 to 100.
 */
import { expect, test } from 'vitest';
import { decAvg, LIFE_SERIES, type LifeFlow, lifeData, scoresOf, smooth } from '../../public/app/life/flow.ts';
import { rangeOf, spread } from '../../public/app/life/graph.ts';
import { computeSaju } from '../../public/engine/manse.ts';

// 己巳 乙亥 丁酉 庚戌. Her ten-year luck begins at 1 and runs forward, a man's at 9 and backward.
const chart = computeSaju({ y: 1989, m: 12, d: 3, h: 21, mi: 30 });

// Worked out apart from this code, from the tables of weights: love, career, money, people at 0, 37 and 100.
test.each([
  ['f', [68, 70, 68, 67], [69, 67, 72, 69], [69, 73, 74, 72]],
  ['m', [72, 75, 76, 70], [75, 79, 72, 73], [70, 71, 69, 73]],
  ['', [79, 72, 81, 74], [73, 71, 69, 74], [73, 67, 73, 75]],
])('a life of gender "%s"', (gender, ...scores) => {
  const { sm } = lifeData(chart, gender);
  expect([0, 37, 100].map(age => LIFE_SERIES.map(series => sm[series][age]))).toEqual(scores);
});

test('each age is evened out with its neighbours, as far as there are any', () => {
  // The window reaches two ages to each side and shrinks at the ends: the first value is (60 + 70
  // + 80) / 3 = 70.
  expect(smooth([60, 70, 80, 90, 100])).toEqual([70, 75, 80, 85, 90]);
  // The mean is 70.5, which rounds up.
  expect(smooth([70, 71, 71, 70])[1]).toBe(71);
});

const flat = (...scores: number[]): LifeFlow => ({
  st: null,
  by: 1989,
  dae: [],
  sm: scoresOf(series => Array(101).fill(scores[LIFE_SERIES.indexOf(series)])),
});

test('the last decade ends before the age of 100', () => {
  const flow = flat(70, 70, 70, 70);
  // Were age 100 counted in, the mean would be 797 / 11, about 72.
  flow.sm.love[100] = 97;
  expect(decAvg(flow, 90).love).toBe(70);
});

test('the chart reaches from ten to ten with some room', () => {
  // 61 lies too close to 60, so the axis starts a step lower; 63 leaves enough room.
  expect(rangeOf(flat(61, 70, 70, 84))).toEqual({ lo: 50, hi: 90 });
  expect(rangeOf(flat(63, 70, 70, 87))).toEqual({ lo: 60, hi: 90 });
});

test('names that would cover each other stand one below the other', () => {
  expect(spread({ love: 50, career: 50, money: 20, people: 50 })).toEqual({
    love: 50,
    career: 63,
    money: 20,
    people: 76,
  });
  // Names keep 13 apart, worked upwards: 40 pushes 52 to 53, and that pushes 60 to 66.
  expect(spread({ love: 60, career: 40, money: 52, people: 90 })).toEqual({
    love: 66,
    career: 40,
    money: 53,
    people: 90,
  });
});
