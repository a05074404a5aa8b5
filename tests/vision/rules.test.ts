/*
 * Checks the way from landmarks to verdicts: measuring a face or hand, cropping a photo around it,
 * and turning measures into scores, bands and types. Measuring is tested by moving the same points
 * about and expecting equal numbers, judging by changing a few values of a usual face or hand. The
 * cases sit close to the limits, so a small shift of a threshold shows up.
 */
import { expect, test } from 'vitest';
import {
  cropAround,
  type FaceMeasures,
  judgeFace,
  judgeHand,
  type Landmark,
  movedInto,
  rdBand,
  rdFaceM,
  rdHandM,
  rdLean,
  rdScore,
  scoreBand,
} from '../../public/vision.ts';
import { landmarksOf } from './pictures.ts';
import { USUAL_FACE, USUAL_HAND } from './usual.ts';

/**
 * Every value may be off in the sixth decimal, but the keys have to match exactly.
 */
const closeTo = (values: object) =>
  Object.fromEntries(Object.entries(values).map(([key, v]) => [key, expect.closeTo(v, 6)]));

test('a face measures the same when it is turned, tilted, farther away or cropped', () => {
  // In a square frame the fractions of x and y have the same length, so the turns below are true
  // rotations.
  const [lm, square] = [landmarksOf('face'), { width: 500, height: 500 }];
  const measures = rdFaceM({ lm }, square);
  const [cos, sin] = [Math.cos(0.4), Math.sin(0.4)];
  const roll = ({ x, y, z }: Landmark) => ({ x: x * cos - y * sin, y: x * sin + y * cos, z });
  const yaw = ({ x, y, z = 0 }: Landmark) => ({ x: x * cos - z * sin, y, z: x * sin + z * cos });
  // The yaw mixes z into x, so this passes only if distances are taken in all three dimensions.
  expect(rdFaceM({ lm: lm.map(roll).map(yaw) }, { width: 90, height: 90 })).toEqual(closeTo(measures));
  const crop = cropAround(lm, square, true)!;
  // The crop has other proportions than the frame, so the points must be converted and measured
  // with the crop's own size.
  expect(rdFaceM(movedInto(crop, square, { lm }), crop)).toEqual(closeTo(measures));
  expect(measures.up + measures.mid + measures.low).toBeCloseTo(1);
});

test('a hand is measured bone by bone, in metres where the detector gives them', () => {
  // Each finger bends its last two bones into the depth.
  const finger = (x: number, y: number, ...[a, b, c]: [number, number, number]) => [
    { x, y, z: 0 },
    { x, y: y + a, z: 0 },
    { x, y: y + a, z: b },
    { x, y: y + a, z: b + c },
  ];
  const thumb = finger(-5, 2, 4, 3, 3);
  // The middle finger's bones add up to 4.5 + 2.5 + 2 = 9 over a palm 10 long, hence fing 0.9;
  // straight from base to tip it would be only 6.4. The index finger has 8 to the ring finger's
  // 10, hence ir 0.8.
  const wl = [
    { x: 0, y: 0, z: 0 },
    ...thumb,
    ...finger(-2, 10, 4, 2, 2),
    ...finger(0, 10, 4.5, 2.5, 2),
    ...finger(2, 10, 5, 3, 2),
    ...finger(5, 10, 3.5, 2, 1.5),
  ];
  const measures = closeTo({ palm: 0.7, fing: 0.9, ir: 0.8, thumb: 0.75, pinky: 0.7, base: 0.5 });
  const size = { width: 20, height: 40 };
  // The landmarks of another hand are passed along, and the metres must win over them. With no
  // metres, the next check needs the same result from fractions, where z is scaled by the width
  // like x.
  expect(rdHandM({ lm: landmarksOf('palm'), wl }, size)).toEqual(measures);
  expect(rdHandM({ lm: wl.map(({ x, y, z }) => ({ x: x / 20, y: y / 40, z: z / 20 })), wl: [] }, size)).toEqual(
    measures,
  );
});

// A face crop is 1.75 times as high as the face, in 3:4: 430 gives 752.5 by 564.375. It is then
// enlarged up to a height of 1100, but at most threefold, so 140 becomes 420. Where it would be
// the whole frame there is none.
test.each([
  ['a small face', 960, 1280, 300, 430, { width: 564.375, height: 752.5, enlarged: { width: 825, height: 1100 } }],
  ['a face that fills the frame', 960, 1280, 800, 1152, null],
  ['a tiny face', 960, 1280, 60, 80, { enlarged: { width: 315, height: 420 } }],
  ['a large face in a wide frame', 1280, 960, 600, 860, { x: 280, y: 0, width: 720, height: 960 }],
])('the crop around %s', (_, width, height, across, down, crop) => {
  const corners = [-0.5, 0.5].map(side => ({ x: 0.5 + (side * across) / width, y: 0.5 + (side * down) / height }));
  const found = cropAround(corners, { width, height }, true);
  if (crop) expect(found).toMatchObject(crop);
  else expect(found).toBeNull();
});

test('a hand that lies across a photo is kept from wrist to fingertips', () => {
  const photo = { width: 640, height: 480 };
  const hand = [
    { x: 0.1, y: 0.2 },
    { x: 0.9, y: 0.8 },
  ];
  // A hand's crop may reach past the photo: 640 wide calls for 853 in height, so y is about −187.
  // For a face the height is limited to the frame.
  expect(cropAround(hand, photo, false)).toMatchObject({ x: 0, width: 640, y: (480 - 640 / 0.75) / 2 });
});

test.each([
  [0.21, 'low', 'low'],
  [0.22, 'mid', 'low2'],
  [0.38, 'mid', 'mid'],
  [0.62, 'mid', 'mid'],
  [0.78, 'mid', 'high2'],
  [0.79, 'high', 'high'],
])('at %f the text is %s and the label %s', (place, band, lean) => {
  // The borders 0.22 and 0.78 belong to the middle band. The label is finer and calls only 0.38 to
  // 0.62 the middle.
  expect([rdBand(place), rdLean(place)]).toEqual([band, lean]);
});

test('scores run from 63 to 94, in three bands', () => {
  // Each pair is a place on its bar and a weight, and the weights of a call add up to 1.
  expect([rdScore([0.04, 1]), rdScore([0.96, 0.3], [0.96, 0.7])]).toEqual([63, 94]);
  expect([82, 81, 72, 71].map(scoreBand)).toEqual(['high', 'mid', 'mid', 'low']);
});

test.each<[Partial<FaceMeasures>, object]>([
  [
    {},
    { third: 'even', shape: 'oval', care: 'base', distinct: ['gap', 'tilt'], moneyTop: 'nose', money: 79, long: 79 },
  ],
  [{ up: 0.32, mid: 0.355, low: 0.325 }, { third: 'even' }],
  [{ up: 0.326, mid: 0.344, low: 0.33 }, { third: 'up' }],
  [
    { jaw: 0.796, shape: 0.69 },
    { shape: 'square', moneyTop: 'jaw' },
  ],
  [{ jaw: 0.8044, shape: 0.6882 }, { shape: 'oval' }],
  [{ shape: 0.73 }, { shape: 'round' }],
  [{ shape: 0.66, jaw: 0.9 }, { shape: 'long' }],
  [{ gap: 1.2, tilt: 0.2, brow: 0.5 }, { care: 'close' }],
  [{ gap: 1.5 }, { care: 'wide' }],
  [
    { tilt: 0.11, brow: 0.5 },
    { care: 'up', distinct: ['brow', 'tilt'] },
  ],
  [
    { brow: 0.8, mouth: 1 },
    { care: 'narrow', moneyTop: 'mouth' },
  ],
  [{ mouth: 1.15 }, { care: 'small' }],
  [
    { nose: 0.4, phil: 0.1 },
    { money: 84, long: 73 },
  ],
])('a face with %j', (measures, verdict) => {
  // The thirds are judged against the usual face, not against each other: with up at 0.326 and mid
  // at 0.344 the verdict is up, though mid is the larger number.
  expect(judgeFace({ ...USUAL_FACE, ...measures })).toMatchObject(verdict);
});

test.each([
  [{}, { type: 'air', distinct: ['ir', 'thumb', 'pinky'], moneyTop: 'pinky' }],
  [{ thumb: 0.785 }, { long: 83 }],
  [
    { fing: 1, base: 0.38 },
    { type: 'earth', moneyTop: 'base' },
  ],
  [{ palm: 0.66 }, { type: 'water' }],
  [{ palm: 0.66, fing: 1 }, { type: 'fire' }],
  [{ ir: 0.9 }, { money: 81 }],
])('a hand with %j', (measures, verdict) => {
  // Two limits make the four types: on the usual palm, fingers of 1.016 give air and of 1 earth;
  // on a palm of 0.66 they give water and fire.
  expect(judgeHand({ ...USUAL_HAND, ...measures })).toMatchObject(verdict);
});
