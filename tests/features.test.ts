/*
 * Pins the seeded draws, calendar rules and sky formulas of the features module to exact results.
 * seedOf turns a text into a number that hexagramFor and tarotFor accept, so a change to the hash
 * or the draw would give the same text another result and fails here. The other tests pass plain
 * numbers: branch indexes, day numbers, degrees or Unix seconds. They share no changing state and
 * can run in any order.
 */
import { expect, test } from 'vitest';
import { BRANCH_HANJA } from '../public/engine/manse.ts';
import {
  ascendant,
  biorhythm,
  directionOf,
  hexagramFor,
  lifeNumber,
  moonSignAt,
  rng,
  samjae,
  seedOf,
  signOf,
  sonDays,
  starRelation,
  tarotFor,
} from '../public/features.ts';

/**
 * Gives −1, not an error, for a character that is not a branch.
 */
const branch = (hanja: string) => BRANCH_HANJA.indexOf(hanja);

// The ASCII values are published FNV-1a test vectors.
test.each([
  ['', 2166136261],
  ['a', 3826002220],
  ['abc', 440920331],
  ['foobar', 3214735720],
  ['가', 73554207],
  ['한', 3632679131],
])('seeds "%s"', (text, seed) => {
  expect(seedOf(text)).toBe(seed);
});

// The emoji is two UTF-16 units, so hashing unit by unit would give another seed. BigInt keeps the
// product exact, as it passes 2^53.
test('mixes in a character beyond 16 bits as one', () => {
  // (offset basis XOR U+1F600) × 16777619 mod 2^32
  expect(seedOf('😀')).toBe(Number(((2166136261n ^ 0x1f600n) * 16777619n) % 2n ** 32n));
});

test.each([0, 1])('draws the same sequence from seed %i', seed => {
  const draw = rng(seed);
  expect([draw(), draw(), draw()]).toEqual([0.27870776457712054, 0.5209151797462255, 0.9750328846275806]);
});

test('casts the hexagram and the card of a seed', () => {
  expect(hexagramFor(1)).toEqual({ lines: [1, 0, 0, 1, 1, 1], num: 25 });
  expect(hexagramFor(seedOf('abc'))).toEqual({ lines: [0, 1, 1, 0, 1, 1], num: 57 });
  expect([tarotFor(1), tarotFor(seedOf('abc'))]).toEqual([6, 20]);
});

test('numbers all 64 hexagrams in King Wen pairs', () => {
  const lines: string[] = [];
  for (let seed = 1; seed <= 2000; seed++) {
    const hexagram = hexagramFor(seed);
    lines[hexagram.num] = hexagram.lines.join('');
  }
  expect(new Set(lines.slice(1)).size).toBe(64);
  // Each even number is the one before it turned upside down, or its opposite when that changes nothing.
  for (let num = 1; num < 64; num += 2) {
    // Hexagram 3 is 100010; turned it is 010001, which is 4. Hexagram 1, 111111, looks the same
    // turned, so 2 must be its opposite, 000000.
    const first = lines[num]!;
    const turned = [...first].reverse().join('');
    const opposite = [...first].map(line => 1 - Number(line)).join('');
    expect(lines[num + 1], `hexagram ${num + 1}`).toBe(turned === first ? opposite : turned);
  }
});

// Three years in a row count, from `start`, as stages 0 to 2. Outside them the stage is −1 and
// yearsUntil runs round the twelve branches: from 巳 (5) to 寅 (2) is (2 − 5 + 12) % 12 = 9.
test.each([
  ['子', '寅', { stage: 0, start: 2, yearsUntil: 0 }],
  ['子', '辰', { stage: 2, start: 2, yearsUntil: 0 }],
  ['子', '巳', { stage: -1, start: 2, yearsUntil: 9 }],
  ['子', '丑', { stage: -1, start: 2, yearsUntil: 1 }],
  ['丑', '子', { stage: 1, start: 11, yearsUntil: 0 }],
  ['午', '申', { stage: 0, start: 8, yearsUntil: 0 }],
  ['未', '巳', { stage: 0, start: 5, yearsUntil: 0 }],
])('finds the samjae of a %s birth in a %s year', (birth, year, expected) => {
  expect(samjae(branch(birth), branch(year))).toEqual(expected);
});

test('names the directions to avoid in each year', () => {
  const years = BRANCH_HANJA.map((_, b) => directionOf(b));
  expect(years.map(({ daejang }) => daejang).join('')).toBe('WWNNNEEESSSW');
  expect(years.map(({ samsal }) => samsal).join('')).toBe('SENWSENWSENW');
});

test('lists the spirit-free days of a month', () => {
  // Lunar 2020-1-1 was 25 January; the month before it, the 12th of 2019, had 30 days.
  expect(sonDays(2020, 1).map(({ d, lu }) => [d, lu.m, lu.d])).toEqual([
    [3, 12, 9],
    [4, 12, 10],
    [13, 12, 19],
    [14, 12, 20],
    [23, 12, 29],
    [24, 12, 30],
  ]);
  expect(sonDays(2026, 3).map(({ d }) => d)).toEqual([7, 8, 17, 18, 27, 28]);
  expect(sonDays(2023, 12).at(-1)).toMatchObject({ d: 31, lu: { m: 11, d: 19 } });
  expect(() => sonDays(2101, 2)).toThrow(RangeError);
});

test.each([
  [359.99, 11],
  [-0.5, 11],
  [360, 0],
  [30, 1],
])('puts %f° into sign %i', (longitude, sign) => {
  expect(signOf(longitude)).toBe(sign);
});

test('relates star signs the same both ways', () => {
  const others = ['other', 'good', 'square', 'same', 'other'];
  const expected = ['same', ...others, 'opp', ...others.toReversed()];
  expect(expected.map((_, b) => starRelation(0, b))).toEqual(expected);
  expect(starRelation(1, 0)).toBe('other');
});

test.each([
  [0, { p: 0, e: 0, i: 0 }],
  [7, { p: 94, e: 100, i: 97 }],
  [23, { p: 0, e: -90, i: -95 }],
  [-7, { p: -94, e: -100, i: -97 }],
])('computes the biorhythm %i days after birth', (days, values) => {
  // toEqual tells 0 from −0, so the cycle that ends on day 23 must not return a negative zero.
  expect(biorhythm(2451545, 2451545 + days)).toEqual({ ...values, days });
});

// The digits of the whole date are added until one is left, but 11 and 22 stay: 1990-11-1 gives
// 22, while 1985-12-29 gives 37, then 10, then 1.
test.each([
  [1990, 5, 7, 4],
  [1999, 9, 1, 11],
  [1990, 11, 1, 22],
  [1985, 12, 29, 1],
])('reduces %i-%i-%i to a life number', (y, m, d, number) => {
  expect(lifeNumber(y, m, d)).toBe(number);
});

/**
 * Noon UTC on 1 January 2000, in Unix seconds.
 */
const J2000 = 946728000;

// Greenwich stands at sidereal angle 280.46061837° at this moment, so the third longitude brings
// local sidereal time to 0.
test.each([
  ['Seoul', J2000, 37.5665, 126.978, 145.43],
  ['the equator at Greenwich', J2000, 0, 0, 11.38],
  ['the equator at sidereal time 0', J2000, 0, 360 - 280.46061837, 90],
])('finds the ascendant at %s', (_, utc, latitude, longitude, expected) => {
  expect(ascendant(utc, latitude, longitude)).toBeCloseTo(expected, 2);
});

test('finds the sign of the Moon', () => {
  expect(moonSignAt(J2000)).toBe(7);
});
