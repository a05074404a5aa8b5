/*
 * Checks the geometry and pixel filters beneath the palm and face analysis on tiny images whose
 * results can be worked out by hand. The pieces are tested one at a time: placing and warping,
 * blurring, the valley filter, masks and statistics, blobs, peaks, and last the tracker that
 * follows a crease along a guide. Most images are 61 pixels square, made from a formula of x and
 * y.
 */
import { expect, test } from 'vitest';
import { at, rdAff, rdAp, rdInv, rdMed, rdResample } from '../../public/vision/geometry.ts';
import { rdBox, rdComps, rdGrayOf, rdMask, rdPerc, rdRidge, rdStd, rdWarp } from '../../public/vision/image.ts';
import { rdProfilePeaks } from '../../public/vision/layout.ts';
import { rdTrack } from '../../public/vision/track.ts';

const SIZE = { width: 61, height: 61 };
const ALL = new Uint8Array(61 * 61).fill(1);
/**
 * An odd side gives the image a true middle pixel, (30, 30), far enough from the edges for the
 * filters tried there.
 */
const MIDDLE = 30 * 61 + 30;
const image = (value: (x: number, y: number) => number) =>
  Float32Array.from(ALL, (_, i) => value(i % 61, Math.floor(i / 61)));
const near = (x: number, y: number) => ({ x: expect.closeTo(x), y: expect.closeTo(y) });

test.each([
  [false, 90],
  [true, 110],
])('a layout takes two points to their places and back; mirrored: %s', (mirrored, aside) => {
  // Ten pixels to the right become twenty downwards: a quarter turn at double size. The third
  // point, 5 below the first, therefore lands 10 to one side, at 90, or at 110 when mirrored.
  const transform = rdAff(at(10, 10), at(20, 10), at(100, 100), at(100, 120), mirrored);
  expect([at(10, 10), at(20, 10), at(10, 15)].map(point => rdAp(transform, point))).toEqual([
    near(100, 100),
    near(100, 120),
    near(aside, 100),
  ]);
  expect(rdAp(rdInv(transform), at(aside, 100))).toEqual(near(10, 15));
  // Two equal points give no direction or length, and even then no NaN or infinity may come out.
  expect(rdInv(rdAff(at(1, 1), at(1, 1), at(0, 0), at(5, 5), mirrored)).every(Number.isFinite)).toBe(true);
});

test('a warp mixes neighbours, and leaves black what the source doesn’t cover', () => {
  const source = { width: 2, height: 1, data: Uint8ClampedArray.of(200, 0, 0, 255, 0, 100, 0, 255) };
  // At double width, target pixel 1 has its centre at 1.5 / 2 − 0.5 = 0.25 in the source, so it
  // takes three quarters of the red and one of the green. Pixel 4 would sit at 1.75, past the
  // edge.
  const gray = rdGrayOf(rdWarp(source, [2, 0, 0, 1, 0, 0], { width: 5, height: 1 }));
  expect([...gray]).toEqual(
    [59.8, 0.299 * 150 + 0.587 * 25, 0.299 * 50 + 0.587 * 75, 58.7, 0].map(v => expect.closeTo(v)),
  );
});

test('the blur spreads a spike over 6r + 1 pixels and keeps its sum', () => {
  const blurred = rdBox(
    image((x, y) => Number(x === 30 && y === 30) * 1000),
    SIZE,
    2,
  );
  // For r = 2 that is 13 pixels each way, as after three passes of a box 5 wide. Even the corners
  // then hold 1000 / 5⁶ = 0.064, well above the limit.
  expect(blurred.filter(value => value > 1e-3)).toHaveLength(13 * 13);
  expect(blurred.reduce((a, b) => a + b)).toBeCloseTo(1000, 1);
});

// The parabolas bend by 2 for each square pixel: radius 2 and a contrast of 6 make a strength of 2 of that.
test.each<[string, (x: number, y: number) => number, number, number]>([
  ['plain skin', () => 120, 0, 0],
  ['a level valley', (_, y) => (y - 30) ** 2, 2, 0],
  ['an upright valley', x => (x - 30) ** 2, 0, 2],
  ['a slanting valley', (x, y) => (x - y) ** 2 / 2, 1, 1],
  ['a bright ridge', (_, y) => -((y - 30) ** 2), 0, 0],
])('the valley filter on %s', (_, value, level, upright) => {
  const { R, H, V } = rdRidge(image(value), SIZE, 2, 6);
  // R is the sum of H and V. The slanting valley is as sharp across as the straight ones, so its
  // strength of 2 is split into 1 and 1.
  expect([H[MIDDLE], V[MIDDLE], R[MIDDLE]]).toEqual([level, upright, level + upright].map(v => expect.closeTo(v)));
});

// A dish bends equally in both directions, which leaves 13.5 percent of the strength of a valley
// that bends in one.
test('a round spot counts for little beside a line', () => {
  expect(
    rdRidge(
      image((x, y) => (x - 30) ** 2 + (y - 30) ** 2),
      SIZE,
      2,
      6,
    ).R[MIDDLE]! / 2,
  ).toBeCloseTo(0.135);
});

test('masks, contrast and percentiles', () => {
  const square = (from: number, to: number) => [at(from, from), at(to, from), at(to, to), at(from, to)];
  // The square is cut off at the image's edge and its far side doesn't count: 20 × 20 pixels, less
  // a hole of 5 × 5.
  expect(rdMask(SIZE, square(-9, 20), [square(5, 10)]).filter(Boolean)).toHaveLength(400 - 25);
  const stripes = image(x => (x % 2) * 100);
  // Sixty columns hold as many dark stripes as bright ones, so the deviation is exactly 50; all 61
  // would not. An empty mask and a flat image both give the floor of 6.
  const [none, even] = [new Uint8Array(ALL.length), rdMask(SIZE, square(0, 60))];
  expect([
    rdStd(stripes, even),
    rdStd(stripes, none),
    rdStd(
      image(() => 9),
      ALL,
    ),
  ]).toEqual([50, 6, 6]);
  const rows = image((_, y) => y);
  // The two limits clamp the result and don't filter the values: the median of the rows from 40 on
  // would be 50, not 40.
  expect([rdPerc(rows, ALL, 0.5, 0, 99), rdPerc(rows, ALL, 0.5, 40, 99), rdPerc(rows, ALL, 0.5, 0, 20)]).toEqual([
    30, 40, 20,
  ]);
  expect(rdPerc(rows, none.fill(1, 0, 49 * 3), 0.5, 0, 99)).toBe(99);
});

test('blobs join neither at corners nor around the end of a row', () => {
  // The pixel at the end of row 0 and the one at the start of row 1 are neighbours only in the
  // array. The last 1 touches its blob at a corner only, and alone it is below the minimum of 2.
  const mask = Uint8Array.from('0011' + '1001' + '1010', Number);
  const blobs = rdComps(mask, { width: 4, height: 3 }, 2);
  expect(blobs.map(({ pixels, width, height, centre }) => [pixels.length, width, height, centre])).toEqual([
    [3, 2, 2, near(8 / 3, 1 / 3)],
    [2, 1, 2, near(0, 1.5)],
  ]);
});

test.each([
  [[0, 0.5, 0.5, 0], 1, [1, 2]],
  [[0, 0.5, 0.5, 0], 2, [1]],
  [[0, 0.2, 0, 0.9, 0], 3, [1]],
  [[0.9, 0, 0.1, 0, 0.9], 1, []],
])('the peaks of %j, %i apart', (profile, separation, peaks) => {
  // A peak must exceed 0.1 and can't be at either end. Of two that are too close the earlier
  // stays, even if the later is higher, as 0.9 is in the third case.
  expect(rdProfilePeaks(profile, 0.1, separation)).toEqual(peaks);
});

test('medians pass over what is no number, and stations lie evenly along a bent guide', () => {
  expect([[3, 1, 2], [4, Number.NaN, 1, Infinity], []].map(rdMed)).toEqual([2, 2.5, Number.NaN]);
  // The guide is 3 + 9 = 12 long, so four stations lie 4 apart, and the second is 1 past the bend.
  expect(rdResample([at(0, 0), at(3, 0), at(3, 9)], 4)).toEqual([near(0, 0), near(3, 1), near(3, 5), near(3, 9)]);
});

test('the tracker finds a broken crease beside its guide, and nothing where nothing is', () => {
  const guide = [at(10, 30), at(49, 30)];
  const track = (R: Float32Array, mask = ALL) => rdTrack(R, { ...SIZE, mask }, guide, 8, 0.1);
  // The crease runs 4 below the guide and is missing from x = 19 to 30, which leaves a short piece
  // and a longer one. The path is still expected at 34 across the gap.
  const crease = image((x, y) => Number(y === 34 && (x < 19 || x > 30)));
  const found = track(crease);
  expect(found).toMatchObject({ cover: 0.75, longest: 0.5, segs: 2, strength: expect.closeTo(10) });
  expect(new Set(found.path.map(({ y }) => y))).toEqual(new Set([34]));

  for (const empty of [track(image(() => 0)), track(crease, new Uint8Array(ALL.length))]) {
    expect(empty).toMatchObject({ cover: 0, longest: 0, segs: 0, strength: 0 });
    // With nothing to follow, the path rests at the edge of the search, 30 − 8 = 22, so it means
    // something only together with the cover.
    expect(new Set(empty.path.map(({ y }) => y))).toEqual(new Set([22]));
  }
});
