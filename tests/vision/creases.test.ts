/*
 * Runs the palm, hand-edge and face analysis on drawn pictures, whose marks are known, and on real
 * photos. A case changes a picture and its landmarks in the same way, analyses both together and
 * compares what is found with what was put there. Drawn pictures allow exact counts, while photos
 * get tolerances. The drawn palm is made once, at loading, and shared by several tests, so none of
 * them may write to it.
 */
import type { Sharp } from 'sharp';
import { expect, test } from 'vitest';
import {
  at,
  type Landmark,
  MAJOR_LINES,
  type PalmFine,
  type Point,
  palmMedian,
  rdD,
  rdEdgeFine,
  rdFaceFine,
  rdFineMed,
  rdHandDraw,
  rdLerp,
  rdP,
  rdPalmFine,
  rdResample,
} from '../../public/vision.ts';
import { drawnPalm, imageOf, landmarksOf, MAIN_CREASES, marked, photo, pixels, WRIST_CREASES } from './pictures.ts';

const same = (point: Landmark): Landmark => point;
/**
 * Landmarks are fractions of the picture, so this holds at any width, and a mere change of size or
 * light leaves them as they are.
 */
const mirrored = ({ x, y }: Landmark): Landmark => ({ x: 1 - x, y });

/** Other hands and other light: what is done to the picture, and what that does to its points. */
const VARIANTS: [string, (image: Sharp) => Sharp, (point: Landmark) => Landmark][] = [
  ['as it is', image => image, same],
  ['mirrored', image => image.flop(), mirrored],
  ['on its side', image => image.rotate(90), ({ x, y }) => ({ x: 1 - y, y: x })],
  ['twice as large', image => image.resize({ height: 1400 }), same],
  ['in dim light', image => image.linear(0.6, 0), same],
  ['with darker skin', image => image.removeAlpha().linear([0.62, 0.5, 0.42], [0, 0, 0]), same],
  ['in blue light', image => image.removeAlpha().linear([0.8, 0.95, 1.2], [0, 0, 0]), same],
];

const full = await drawnPalm(MAIN_CREASES + WRIST_CREASES);
/**
 * These points also serve for the palm without creases, since the hand itself is drawn in the same
 * place.
 */
const drawn = landmarksOf('drawn');
const covers = (palm: PalmFine): number[] => MAJOR_LINES.map(line => palm[line].cover);

test.each(VARIANTS)('the drawn palm %s shows its four lines and both bracelets', async (_, change, move) => {
  const palm = rdPalmFine(await pixels(change(imageOf(full))), drawn.map(move));
  // The minimum makes the weakest of the four lines pass, not just their average.
  expect(Math.min(...covers(palm))).toBeGreaterThan(0.6);
  expect(palm.wrist).toMatchObject({ n: 2, ok: 1 });
});

test('without creases much less is found, and mirrored it gives the same record', async () => {
  const bare = rdPalmFine(await drawnPalm(''), drawn);
  const lined = covers(rdPalmFine(full, drawn));
  // Shading and finger joints are still drawn on the bare palm, so its covers needn't be 0; each
  // line must only fall by more than 0.3.
  for (const [i, cover] of covers(bare).entries()) expect(cover).toBeLessThan(lined[i]! - 0.3);
  // Plain skin of the same size has neither shading nor grain, so here the four covers and four
  // other findings must be exactly 0.
  const blank = rdPalmFine(await marked(full, ''), drawn);
  expect([...covers(blank), blank.nFine, blank.mar, blank.sun, blank.wealth]).toEqual(new Array(8).fill(0));
  expect(bare.wrist).toMatchObject({ n: 0, ok: 1 });

  // Mirroring may leave tiny differences in the numbers, so they are cut to two decimals. As text,
  // the whole record is compared, nested fields included.
  const rounded = (palm: PalmFine) => JSON.stringify(palm, (_, v) => (typeof v === 'number' ? +v.toFixed(2) : v));
  const other = rdPalmFine(await pixels(imageOf(full).flop()), drawn.map(mirrored));
  expect(rounded(other)).toBe(rounded(rdPalmFine(full, drawn)));
});

test('a sleeve over the wrist is no skin, and its stripes are no bracelets', async () => {
  // The rectangle hides the drawn wrist, and its stripes at 710 and 730 run close to where the
  // bracelets begin: a crease at 348 in the drawing's units lands at 480 + 1.7 × (348 − 215) =
  // 706.
  const sleeve = `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="960"><rect x="250" y="670" width="230" height="290" fill="#9db8d9"/>
    <path d="M250 710h230M250 730h230" stroke="#456" stroke-width="3"/></svg>`;
  const { wrist } = rdPalmFine(await pixels(imageOf(full).composite([{ input: Buffer.from(sleeve) }])), drawn);
  // A low ok tells this from a bare wrist, which has n 0 as well but keeps an ok of 1.
  expect([wrist.n, wrist.ok < 0.3]).toEqual([0, true]);
});

/** Read off the photo by eye, in its pixels. */
const REAL_CREASES = {
  life: [at(160, 413), at(195, 425), at(220, 462), at(237, 510), at(247, 570), at(255, 620)],
  head: [at(152, 412), at(200, 422), at(250, 440), at(290, 462), at(320, 500)],
  heart: [at(400, 447), at(350, 432), at(300, 423), at(260, 405), at(228, 378)],
};

test.each(VARIANTS)('on the real palm %s the lines lie on the creases', async (_, change, move) => {
  const picture = await pixels(change(photo('palm')));
  const palm = rdPalmFine(picture, landmarksOf('palm').map(move), { pictures: true });
  // The photo is 640 pixels high, so the tolerance of 9 pixels belongs to that size; at a height
  // of 1400 it grows to about 19.7.
  const scale = Math.max(picture.width, picture.height) / 640;
  for (const [line, marks] of Object.entries(REAL_CREASES)) {
    const moved = marks.map(({ x, y }) => move({ x: x / 480, y: y / 640 }));
    // With 200 points on a crease of some 250 pixels the gaps are little more than a pixel, so the
    // distance to the nearest point stands in for the distance to the curve.
    const crease = rdResample(
      moved.map((_, i) => rdP(moved, picture)(i)),
      200,
    );
    const found = palm.draw!.find(({ k }) => k === line)!.segs.flat();
    const onIt = found.filter(point => crease.some(place => rdD(place, point) < 9 * scale));
    // Three quarters of the points found must lie on the crease, and never fewer than 8: of 20
    // found 15 must, of 10 found 8. The floor keeps an empty result from passing.
    expect(onIt.length, line).toBeGreaterThanOrEqual(Math.max(8, 0.75 * found.length));
  }
  // This hand has no fate line, though its life line runs where one would.
  expect(palm.fate.cover).toBeLessThan(0.2);
  // The photo ends at the wrist.
  expect(palm.wrist.ok).toBeLessThan(0.3);
});

test('frames are combined by medians, and drawn from the first that has a finding', () => {
  const first = rdPalmFine(full, drawn, { pictures: true });
  const plain = rdPalmFine(full, drawn);
  // The missing frame is passed over. The middle of 14 and 15 comes out as the whole number 15,
  // and the drawing is taken from the frame that was analysed with pictures.
  const frames = [{ ...first, nFine: 14 }, undefined, { ...plain, nFine: 15 }];
  expect(rdFineMed(frames, palmMedian)).toMatchObject({ nFine: 15, draw: first.draw });
  expect(rdFineMed([undefined], palmMedian)).toBeUndefined();

  // Counts the parts of the drawing, and lists the keys of the texts after the first five.
  const counts = (palm?: PalmFine) => {
    const { lines, curves = [], dots, texts } = rdHandDraw(rdP(drawn, full), palm);
    return [
      lines.length,
      curves.length,
      dots.length,
      texts
        .slice(5)
        .map(({ key }) => key)
        .join(),
    ];
  };
  expect(counts(first)).toEqual([15 + 5, 0, 5, 'life,head,heart,fate,wrist']);
  // Without found segments the drawing falls back on four curves and a dot for each of the 21
  // landmarks, and the wrist gets no label.
  expect(counts(plain)).toEqual([21 + 5 + 1, 4, 21, 'life,head,heart,fate']);
});

/* --- the side of a hand, drawn in the very layout of its analysis --- */

const SIDE = { width: 300, height: 400 };
/**
 * In pixels, landmark 13 lies at (90, 48) and 17 at (150, 60); the other 19 share one point at
 * (150, 360).
 */
const side = Object.assign(new Array<Landmark>(21).fill(at(0.5, 0.9)), { 13: at(0.3, 0.12), 17: at(0.5, 0.15) });
/**
 * The half pixel puts the middle of the stroke on the middle of pixel row y.
 */
const level = (y: number, from = 110): string => `<path d="M${from} ${y + 0.5}H260"/>`;
const HEART = '<path d="M110 165.5H260" stroke-width="3" stroke="#b07b5c"/>';

// Positions count upwards from the heart line at 165, with 120 pixels for 1: the line at 141 gives
// 24 / 120 = 0.2. Of two lines the longer sets the position, so 105 gives 60 / 120 = 0.5.
test.each([
  ['no line', '', { n: 0, len: 0, pos: 0 }],
  ['a long line near the heart line', level(141), { n: 1, len: 1, pos: 0.2 }],
  ['a short line and a long one', level(81, 150) + level(105), { n: 2, len: 1, pos: 0.5 }],
  ['five equal lines', [57, 75, 93, 111, 129].map(y => level(y)).join(''), { n: 4 }],
])('the side of either hand with %s', async (_, lines, found) => {
  // The heart line is in the picture each time, and the case without lines shows that it isn't
  // counted itself.
  const picture = await marked(SIDE, HEART + lines);
  expect(rdEdgeFine(picture, side)).toMatchObject({ ...found, ok: 1 });
  expect(rdEdgeFine(await pixels(imageOf(picture).flop()), side.map(mirrored))).toMatchObject(found);
});

/* --- a face --- */

const face = landmarksOf('face');

test('lines and moles that are painted on a smooth face are found where they are', async () => {
  const { width, height } = await photo('face').metadata();
  const eyes = rdD(rdP(face, { width, height })(468), rdP(face, { width, height })(473));
  // The size is chosen so that the eyes, landmarks 468 and 473, are 140 pixels apart. That keeps
  // stroke widths and mole radii in a fixed proportion to the face.
  const size = { width: Math.round((width * 140) / eyes), height: Math.round((height * 140) / eyes) };
  const P = rdP(face, size);
  const line = (...points: Point[]): string =>
    `<path fill="none" d="M${points.map(({ x, y }) => `${x} ${y}`).join(' ')}"/>`;
  const mole = ({ x, y }: Point, r: number): string =>
    `<circle cx="${x}" cy="${y}" r="${r}" stroke="none" fill="#b58468"/>`;
  const shifted = (point: Point, by: Point): Point => at(point.x + by.x, point.y + by.y);
  const across = at((P(473).x - P(468).x) / 2, (P(473).y - P(468).y) / 2);
  // Half the way from eye to eye on both sides of the middle makes a wrinkle 140 pixels long that
  // runs parallel to the eyes, even if the head is tilted.
  const wrinkle = (middle: Point): string => line(shifted(middle, at(-across.x, -across.y)), shifted(middle, across));

  expect(rdFaceFine(await marked(size, ''), face)).toEqual({ fore: 0, glab: 0, nasol: 0, moles: [] });
  // Both wrinkles lie on the way from landmark 10 at the top of the forehead to 9 between the
  // brows, at 30 and 50 percent of it.
  const wrinkles = [0.3, 0.5].map(down => wrinkle(rdLerp(P(10), P(9), down))).join('');
  expect(rdFaceFine(await marked(size, wrinkles), face)).toMatchObject({ fore: 2, glab: 0, moles: [] });
  expect(rdFaceFine(await marked(size, line(P(151), P(168))), face).glab).toBeGreaterThan(0.9);

  // Three spots of different sizes and one stroke: the stroke must not come back as a fourth mole.
  // The chin is drawn first but reported last, so the order of drawing doesn't carry over.
  const spots = mole(P(199), 2) + mole(P(195), 4) + mole(P(187), 3) + line(P(425), P(411));
  const { moles, draw } = rdFaceFine(await marked(size, spots), face, { pictures: true });
  expect(moles).toEqual(['nose', 'cheek', 'chin']);
  expect(rdD(draw!.moles[0]!, P(195))).toBeLessThan(2);
});

test.each(VARIANTS.filter(([name]) => name !== 'on its side'))(
  'the real face %s has the folds of its smile, no mole, and no wrinkle in its fringe',
  async (_, change, move) => {
    const { nasol, moles, glab, fore } = rdFaceFine(await pixels(change(photo('face'))), face.map(move));
    // The limits are turned into booleans so that one comparison shows all four findings when it
    // fails.
    expect([nasol > 0.45, moles, glab < 0.45, fore]).toEqual([true, [], true, 0]);
  },
);
