/*
 * Checks the birth chart from its numbers to its drawing: planet positions and aspects, the
 * spreading of crowded glyphs, points on the wheel and the shares of the elements. The spreading
 * is tried on small cases first, then on real skies across a century.
 */
import { expect, test } from 'vitest';
import { sharesOf, spreadGlyphs, wheelPoint } from '../../public/features.ts';
import { natalChart, planetsAt } from '../../public/natal.ts';

const spread = (longitudes: number[]) => spreadGlyphs(longitudes).map(({ lon }) => Number(lon.toFixed(2)));

// Glyphs end up 8.5° apart around their common middle: five bodies from 100° to 104° centre on
// 102° and reach from 85° to 119°.
test.each([
  ['leaves glyphs with room where they are', [200, 10, 100], [200, 10, 100]],
  ['parts two at one longitude, the earlier body back', [100, 100, 250], [95.75, 104.25, 250]],
  ['parts two across 0° Aries', [1, 359, 180], [4.25, 355.75, 180]],
  ['keeps the order of a crowd', [101, 100, 102, 103, 104], [93.5, 85, 102, 110.5, 119]],
])('%s', (_, longitudes, drawn) => {
  expect(spread(longitudes)).toEqual(drawn);
});

test('no birth of a century has two glyphs on each other, or a tap that means two', () => {
  // Seven bodies stood within 16° on 5 February 1962.
  const births = [Date.UTC(1962, 1, 5), ...Array.from({ length: 400 }, (_, i) => Date.UTC(1930, 0, 1 + 91 * i))];
  for (const birth of births) {
    const places = spreadGlyphs(planetsAt(birth / 1000).map(({ lon }) => lon)).sort((a, b) => a.lon - b.lon);
    for (const [i, { lon, reach }] of places.entries()) {
      const next = places[(i + 1) % 10]!;
      // The last glyph's neighbour is the first one again, a full turn further on.
      const turn = i === 9 ? 360 : 0;
      expect(next.lon + turn - lon).toBeGreaterThan(8.49);
      // Tap ranges may touch but not overlap; the tiny tolerance absorbs rounding.
      expect(next.reach[0] + turn - reach[1]).toBeGreaterThan(-1e-9);
    }
  }
});

// On screen y grows downwards, so the fourth house, 90° past the ascendant, has a positive y.
test.each([
  ['the ascendant at the left', 128, -100, 0],
  ['the fourth house below', 218, 0, 100],
  ['the descendant at the right', 308, 100, 0],
])('the wheel has %s', (_, lon, x, y) => {
  expect(wheelPoint(lon, 100, 128)).toEqual([expect.closeTo(x), expect.closeTo(y)]);
});

test('an empty element keeps a sliver of its bar, and the first of equals leads', () => {
  expect(sharesOf([0, 5, 5, 2.5])).toEqual({
    bars: [
      { fill: 4, share: 0 },
      { fill: 100, share: 40 },
      { fill: 100, share: 40 },
      { fill: 50, share: 20 },
    ],
    strong: 1,
    weak: 0,
  });
});

// Being lowest is not enough. 1.5 of 10.5, about 14%, counts as weak, but 2 of 12.5, which is 16%,
// does not.
test.each([
  [[4, 3, 1.5, 2], 2],
  [[4, 5, 1.5, 2], 2],
  [[4, 2.5, 2, 2], null],
  [[4, 4, 2, 2.5], null],
])('of the weights %j the weak one is %s', (weights, weak) => {
  expect(sharesOf(weights).weak).toBe(weak);
});

test('charts Seoul on 3 December 1989 at 21:30', () => {
  const { P, ang, asp } = natalChart(Date.UTC(1989, 11, 3, 12, 30) / 1000, 37.5665, 126.978, true);
  const found = [P[0]!.lon, P[1]!.lon, P[5]!.lon, ang!.asc];
  expect(found).toEqual([251.327, 310.089, 98.852, 128.873].map(lon => expect.closeTo(lon, 2)));
  expect([P[5]!.retro, asp.length]).toEqual([true, 9]);
});
