/*
 * Pins the Japanese almanac to known results: lucky days, void branches and years, and nine-star
 * births and boards. The lucky-day tests share one list of all the days of 2026, built once when
 * the module loads, while the other tests call their functions directly.
 */
import { expect, test } from 'vitest';
import { BRANCH_HANJA, computeSaju, gz, lastDay } from '../../public/engine/manse.ts';
import {
  isStrongest,
  jpDay,
  type KaiunTag,
  kyuBoard,
  kyuMonth,
  kyuOf,
  kyuYear,
  tenchuOf,
  tenchuYears,
} from '../../public/features.ts';

/**
 * Dates are written without padding, as in 3/5, and the expected lists must match that form.
 */
const YEAR = Array.from({ length: 12 }, (_, i) => i + 1).flatMap(m =>
  Array.from({ length: lastDay(2026, m) }, (_, i) => ({ date: `${m}/${i + 1}`, ...jpDay({ y: 2026, m, d: i + 1 }) })),
);
const tagged = (tag: KaiunTag): string[] => YEAR.filter(({ tags }) => tags.includes(tag)).map(({ date }) => date);

test('the lucky days of 2026 are those of the published lists', () => {
  expect(tagged('tensha')).toEqual(['3/5', '5/4', '5/20', '7/19', '10/1', '12/16']);
  const ichiryu = tagged('ichiryu');
  expect(ichiryu.filter(date => date.startsWith('1/'))).toEqual([1, 2, 5, 14, 17, 26, 29].map(d => `1/${d}`));
  // The total covers the months that are not listed day by day.
  expect(ichiryu).toHaveLength(64);
  // Its solar term comes at 23:41.
  expect(ichiryu).toContain('9/7');
});

test('a day keeps its own pillar to its end, and a 己巳 day is no plain snake day', () => {
  expect(jpDay({ y: 2026, m: 3, d: 5 })).toMatchObject({
    g: { stem: 4, branch: 2 },
    tags: ['tensha', 'ichiryu', 'tora', 'taian'],
  });
  // These dates lie 60 days apart, one full cycle: February 24 to April 25 is 4 + 31 + 25.
  expect(tagged('tsuchimi')).toEqual(['2/24', '4/25', '6/24', '8/23', '10/22', '12/21']);
  expect(tagged('mi')).not.toContain('2/24');
});

test.each<[KaiunTag[], boolean]>([
  [['tensha'], true],
  [['ichiryu', 'taian'], true],
  [['ichiryu', 'mi'], true],
  [['ichiryu'], false],
  [['tora', 'taian'], false],
])('%j among the strongest days: %s', (tags, strongest) => expect(isStrongest(tags)).toBe(strongest));

// Ten stems run against twelve branches, so each group of ten days leaves two over. Day 25 is in
// the group from 20 to 29, whose branches are 8 to 11 and 0 to 5; 6 and 7, 午未, remain.
test.each([
  [0, '戌亥'],
  [9, '戌亥'],
  [10, '申酉'],
  [25, '午未'],
  [33, '辰巳'],
  [40, '寅卯'],
  [59, '子丑'],
])('day %i of the cycle leaves %s void', (day, branches) => {
  expect(
    tenchuOf({ pillars: { day: gz(day) } })
      .map(branch => BRANCH_HANJA[branch])
      .join(''),
  ).toBe(branches);
});

// A year inside the pair still reports the whole pair as now, and next is then twelve years on.
test.each([
  [2019, null, [2020, 2021]],
  [2020, [2020, 2021], [2032, 2033]],
  [2021, [2020, 2021], [2032, 2033]],
  [2022, null, [2032, 2033]],
])('the void years of 子丑 as seen from %i', (year, now, next) =>
  expect(tenchuYears([0, 1], year)).toEqual({ now, next }),
);

test.each([
  [
    { y: 1989, m: 12, d: 3 },
    { by: 1989, me: 2, sub: 2 },
  ],
  [
    { y: 1990, m: 1, d: 20 },
    { by: 1989, me: 2, sub: 9 },
  ],
  [
    { y: 1989, m: 12, d: 29, calendar: 'lunar' },
    { by: 1989, me: 2, sub: 9 },
  ],
  [
    { y: 1990, m: 2, d: 10 },
    { by: 1990, me: 1, sub: 8 },
  ],
] as const)('the stars of a birth on %j', (birth, stars) => expect(kyuOf(computeSaju(birth))).toEqual(stars));

// The answer depends on the year's star in steps of three, so 0 and 9 agree.
test('the tiger month holds 8, 5 or 2', () =>
  expect([0, 1, 2, 9].map(year => kyuMonth(year, 2))).toEqual([8, 5, 2, 8]));

/** Each direction that has marks or a level, with them. */
const notable = (...board: Parameters<typeof kyuBoard>) =>
  Object.fromEntries(kyuBoard(...board).flatMap(({ k, bad, g }) => (bad.length || g ? [[k, bad.join() || g]] : [])));

test('the board of 2025', () => {
  expect(kyuBoard(kyuYear(2025), 5, 2, 2).map(({ s }) => s)).toEqual([1, 6, 8, 9, 2, 4, 5, 7, 3]);
  // A direction's marks hide its level here, since the level is used only where the list of marks
  // is empty.
  expect(notable(2, 5, 2, 2)).toEqual({ NE: 'goo', SW: 'anken', NW: 'ha', S: 1, E: 1, N: 1 });
  expect(notable(2, 5, 5, 6)).toEqual({ NE: 'goo,honmei', SW: 'anken,teki', NW: 'ha', S: 1, E: 1, N: 2 });
});

test('a five in the centre marks no direction', () => {
  expect(notable(5, 2, 1, 3)).toEqual({ SW: 'ha', N: 'honmei', S: 'teki', SE: 2, E: 1, W: 1, NW: 1 });
});
