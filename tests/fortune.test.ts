/*
 * Checks the readings drawn from birth pillars, from single relations up to whole scores. tenGod,
 * branchRelation and balance are tried alone first, then the functions that weigh such relations
 * for a day, for two people or for the ten-year luck. The charts made here hold only a few fields,
 * and nothing is kept between tests.
 */
import { expect, test } from 'vitest';
import { BRANCH_HANJA, STEM_HANJA } from '../public/engine/manse.ts';
import {
  type Birth,
  balance,
  branchRelation,
  CATS,
  daeunStart,
  GODS,
  levelOf,
  luckyOf,
  matchOf,
  moonAspect,
  moonTurn,
  periodFortune,
  tenGod,
  tenGodOfBranch,
} from '../public/fortune.ts';
import { pillar } from './charts.ts';

const born = (year: string, day: string): Birth => ({ pillars: { year: pillar(year), day: pillar(day) } });
/**
 * The five counts run wood, fire, earth, metal, water.
 */
const chart = (year: string, day: string, elements: number[]) => ({ ...born(year, day), elements });

test('names the ten gods of a yang and a yin day master', () => {
  const from = (stem: number) => STEM_HANJA.map((_, other) => tenGod(stem, other));
  expect(from(0)).toEqual(GODS);
  expect(from(7)).toEqual([
    ...['jeongjae', 'pyeonjae', 'jeonggwan', 'pyeongwan', 'jeongin', 'pyeonin'],
    ...['geopjae', 'bigyeon', 'sanggwan', 'siksin'],
  ]);
  // 子 has an even index but is read as 癸, yin water, so to 甲 it is jeongin and not pyeonin.
  expect(tenGodOfBranch(0, BRANCH_HANJA.indexOf('子'))).toBe('jeongin');
});

// Order doesn't matter, as 未午 shows, and two of a group of three are enough for samhap: 亥卯 counts
// without 未.
test.each([
  ['子子', 'same'],
  ['子丑', 'hap'],
  ['未午', 'hap'],
  ['子午', 'chung'],
  ['子辰', 'samhap'],
  ['亥卯', 'samhap'],
  ['子寅', null],
])('relates the branches %s', (pair, relation) => {
  const [a, b] = [...pair].map(branch => BRANCH_HANJA.indexOf(branch)) as [number, number];
  expect(branchRelation(a, b)).toBe(relation);
});

test('takes the first of equal element counts', () => {
  expect(balance([2, 2, 1, 1, 2])).toEqual({ strong: 0, weak: 2 });
  expect(balance([1, 1, 1, 1, 1])).toEqual({ strong: 0, weak: 0 });
});

test('scores a period overall and by category', () => {
  const fortune = periodFortune(chart('庚午', '甲子', [2, 1, 1, 2, 2]), pillar('丙寅'), 'f');
  expect(fortune).toMatchObject({ god: 'siksin', score: 96, relDay: null, dohwa: false, yeokma: true, pick: 0 });
  // The scores below are compared by position, so the keys must come in the order of CATS.
  expect(Object.keys(fortune.cats)).toEqual(CATS);
  expect(Object.values(fortune.cats).map(({ score }) => score)).toEqual([96, 76, 79, 82, 71, 78, 76, 74, 91, 81]);
  expect(fortune.cats.business.level).toBe('good');
  expect(fortune.cats.condition.level).toBe('normal');
});

// On 甲子, 子 opposes 午 in both pillars and 甲 is wood, already counted 3 times. On 辛丑, 丑 pairs with
// both 子 and 辛 is metal, which the chart lacks.
test.each([
  ['a clash with both branches and the fullest element', chart('庚午', '戊午', [3, 1, 2, 1, 1]), '甲子', 52],
  ['harmony with both branches and the scarcest element', chart('庚子', '壬子', [2, 2, 2, 0, 2]), '辛丑', 97],
])('bounds the score on %s', (_, birth, day, score) => {
  expect(periodFortune(birth, pillar(day)).score).toBe(score);
});

test('lets the gender weigh love only, on days of wealth and office', () => {
  const birth = chart('庚午', '甲子', [2, 1, 1, 2, 2]);
  const gods = new Set<string>();
  // Walks the whole cycle of sixty pillars, so each ten god comes up six times.
  for (let idx = 0; idx < 60; idx++) {
    const period = { stem: idx % 10, branch: idx % 12, idx };
    const [woman, man] = ['f', 'm'].map(gender => periodFortune(birth, period, gender));
    if (woman!.cats.love.score !== man!.cats.love.score) gods.add(woman!.god);
    expect({ ...woman!.cats, love: null }).toEqual({ ...man!.cats, love: null });
  }
  expect([...gods].sort()).toEqual(['jeonggwan', 'jeongjae', 'pyeongwan', 'pyeonjae']);
  // 70, 5 for the three harmonies, −1 for the pillar, and 2, 7 or 4 for the god.
  const love = (gender?: string) => periodFortune(birth, pillar('戊辰'), gender).cats.love.score;
  expect([love('f'), love('m'), love('')]).toEqual([76, 81, 78]);
});

test.each([
  [82, 'good'],
  [81, 'normal'],
  [66, 'normal'],
  [65, 'caution'],
])('calls %i %s', (score, level) => {
  expect(levelOf(score)).toBe(level);
});

// To a 甲 day master, 癸 feeds wood, and the pick is fire, which wood feeds. 辛 and 庚 cut wood, and
// the pick is water, which stands between metal and wood. numIdx is 1 on the two yin days and 0 on
// 庚午.
test('picks the lucky element by what the day does to the day master', () => {
  const birth = born('庚午', '甲子');
  expect(luckyOf(birth, pillar('癸酉'))).toEqual({ element: 1, numIdx: 1 });
  expect(luckyOf(birth, pillar('辛未'))).toEqual({ element: 4, numIdx: 1 });
  expect(luckyOf(birth, pillar('庚午'))).toEqual({ element: 4, numIdx: 0 });
});

test('names the aspect of two signs around the circle', () => {
  const fromAries = Array.from({ length: 12 }, (_, moon) => moonAspect(0, moon));
  const half = ['minor', 'sextile', 'square', 'trine', 'minor'];
  expect(fromAries).toEqual(['conj', ...half, 'opp', ...half.toReversed()]);
  expect(moonAspect(11, 3)).toBe('trine');
});

test('on one day no two signs read the same line of the Moon, and the next day each reads another', () => {
  const picks = (moon: number, jdn: number) =>
    Array.from({ length: 12 }, (_, sign) => {
      const aspect = moonAspect(sign, moon);
      // Four signs share minor, 1, 5, 7 and 11 places away, and the other aspects have at most
      // two, so moonTurn must tell apart the signs within one aspect.
      return `${aspect} ${moonTurn(sign, moon, jdn) % (aspect === 'minor' ? 8 : 4)}`;
    });
  for (let moon = 0; moon < 12; moon++) {
    const [day, next] = [picks(moon, 2461401), picks(moon, 2461402)];
    expect(new Set(day).size).toBe(12);
    expect(day.filter((line, sign) => line === next[sign])).toEqual([]);
  }
});

// It matters who comes first: 甲 controls 己, so one side reads iCtl with 90 and the other ctlMe
// with 88.
test.each([
  ['combined stems, two harmonies', born('庚午', '甲子'), born('壬寅', '己丑'), 'iCtl', 90],
  ['the same, seen from the other side', born('壬寅', '己丑'), born('庚午', '甲子'), 'ctlMe', 88],
  ['two identical charts', born('庚午', '甲子'), born('庚午', '甲子'), 'same', 74],
  ['the lowest match', born('庚午', '甲子'), born('甲子', '庚午'), 'ctlMe', 50],
  ['the highest match', born('甲子', '甲子'), born('乙丑', '癸丑'), 'genMe', 98],
])('matches %s', (_, a, b, type, score) => {
  expect(matchOf(a, b)).toMatchObject({ type, score });
});

test.each([
  ['庚午', 'm', 14.5, { age: 5, fwd: true }],
  ['庚午', 'f', 4.5, { age: 2, fwd: false }],
  ['辛未', 'm', 1.4, { age: 1, fwd: false }],
  ['辛未', 'f', 30, { age: 10, fwd: true }],
  ['庚午', '', 14.5, null],
])('starts the ten-year luck of %s %s', (year, gender, days, start) => {
  const utc = 645_000_000;
  const term = (distance: number) => ({ k: 1, utc: utc + distance * 86400, hanja: '清明' });
  const forward = start?.fwd ?? true;
  // Birth lies in a gap of 30 days between two terms, with `days` on the side that is counted.
  // Three days make a year: 14.5 / 3 rounds to 5, 4.5 / 3 to 2, and 1.4 / 3 is raised from 0 to 1.
  // A man counts forward in a yang year and back in a yin one, a woman the reverse.
  const birth = {
    pillars: { year: pillar(year) },
    utc,
    prevJeol: term(forward ? days - 30 : -days),
    nextJeol: term(forward ? days : 30 - days),
  };
  expect(daeunStart(birth, gender)).toEqual(start);
});
