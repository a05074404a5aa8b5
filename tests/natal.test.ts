import { expect, test } from 'vitest';
import { ascendant } from '../public/features.ts';
import { anglesAt, aspectOf, BODIES, natalChart, planetsAt } from '../public/natal.ts';

const at = (time: string) => Date.parse(time) / 1000;
const planet = (time: string, body: (typeof BODIES)[number]) => planetsAt(at(time))[BODIES.indexOf(body)]!;

// Equinox and solstice of 1980 and 2000; the worked examples 25.b, 33.a and 47.a of Meeus, Astronomical Algorithms;
// the great conjunction of 2020 at 0°29' Aquarius.
test.each([
  ['1980-03-20T11:09:40Z', 'Sun', 0],
  ['2000-06-21T01:48:00Z', 'Sun', 90],
  ['1992-10-12T23:59:01Z', 'Sun', 199.906],
  ['1992-04-11T23:59:01Z', 'Moon', 133.167],
  ['1992-12-19T23:59:01Z', 'Venus', 313.081],
  ['2020-12-21T18:20:00Z', 'Jupiter', 300.485],
  ['2020-12-21T18:20:00Z', 'Saturn', 300.485],
] as const)('at %s finds %s at %f°', (time, body, expected) => {
  const off = Math.abs(planet(time, body).lon - expected);
  expect(Math.min(off, 360 - off)).toBeLessThan(0.01);
});

// Mercury turned back on 1 April 2024 and forward again on the 25th.
test.each([
  ['2024-03-30T00:00:00Z', 'Mercury', false],
  ['2024-04-03T00:00:00Z', 'Mercury', true],
  ['2024-04-24T00:00:00Z', 'Mercury', true],
  ['2024-04-27T00:00:00Z', 'Mercury', false],
] as const)('at %s tells whether %s is retrograde', (time, body, retro) => {
  expect(planet(time, body).retro).toBe(retro);
});

test('finds ascendant and midheaven', () => {
  // Apparent sidereal time at Greenwich was 13h 10m 46.1351s (Meeus, example 12.a), so here it is 0h.
  const utc = at('1987-04-10T00:00:00Z');
  const longitude = 360 - 197.69223;
  const equator = anglesAt(utc, 0, longitude);
  expect(equator.asc).toBeCloseTo(90, 3);
  expect(Math.sin((equator.mc * Math.PI) / 360)).toBeCloseTo(0, 5);
  expect(anglesAt(utc, 37.57, 126.98).asc).toBeCloseTo(ascendant(utc, 37.57, 126.98), 1);
});

test.each([
  [359, 1, 0, { k: 'conj', off: 2 }],
  [10, 107, 0, { k: 'square', off: 7 }],
  [10, 107.5, 0, null],
  [10, 107.5, 1, { k: 'square', off: 7.5 }],
  [300, 60, 0, { k: 'trine', off: 0 }],
  [0, 64.5, 0, { k: 'sext', off: 4.5 }],
  [170, 358, 0, { k: 'opp', off: 8 }],
  [0, 30, 1, null],
])('finds the aspect of %f° and %f°', (a, b, wide, aspect) => {
  expect(aspectOf(a, b, wide)).toEqual(aspect);
});

const NOON_2000 = at('2000-01-01T12:00:00Z');

test('draws the chart of a known birth time', () => {
  const chart = natalChart(NOON_2000, 37.5665, 126.978, true);
  // Capricorn, Scorpio, Capricorn, Sagittarius, Aquarius, Aries, Taurus, Aquarius, Aquarius, Sagittarius; Leo rises.
  expect(chart.P.map(({ sign }) => sign)).toEqual([9, 7, 9, 8, 10, 0, 1, 10, 10, 8]);
  expect(chart.P.map(({ house }) => house)).toEqual([6, 4, 6, 5, 7, 9, 10, 7, 7, 5]);
  expect(chart.ascSign).toBe(4);
  expect(chart.el).toEqual([4.5, 4, 2, 2]);
  expect(chart.md).toEqual([4, 7, 1.5]);
  expect(chart.asp).toContainEqual({ a: 1, b: 7, k: 'square', off: expect.any(Number) });
  const distances = chart.asp.map(({ off }) => off);
  expect(distances).toEqual(distances.toSorted((x, y) => x - y));
});

test('leaves out what depends on an unknown birth time', () => {
  const chart = natalChart(NOON_2000, 37.5665, 126.978, false);
  expect(chart).toMatchObject({ ang: null, ascSign: null, timeKnown: false, el: [2.5, 4, 2, 2], md: [4, 5, 1.5] });
  expect(chart.P.some(body => 'house' in body)).toBe(false);
  expect(chart.asp.length).toBeGreaterThan(0);
  expect(chart.asp.some(({ a, b }) => a === 1 || b === 1)).toBe(false);
});
