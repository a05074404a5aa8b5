// People: faces, hands, families and friends.
import { line, paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, flip } from '../../kit/path.mjs';
import { body, dab, dabs, fade, fill, inside, solid, stroke } from '../../kit/draw.mjs';
import { bead, blush, eye, thread } from '../../kit/parts.mjs';
import { around, bubble, hand, palmLines, put } from '../../kit/emblems.mjs';

/**
 * skinPen holds no depth, because head adds its own in proportion to the radius. The constant ink
 * draws the features of the moon faces below; the ink inside skinPen is a separate outline colour.
 */
const skin = '#ffdcc2', skinPen = { shadow: '#e79a9a', ink: '#9a4f58', dark: 0.5, width: 1.8 }, ink = '#3b2a3c';

/** A head of radius r, its hair 'knot', 'bob', 'buns', 'braid', 'short' or 'scholar' (under a horsehair hat). */
function head(x, y, r, hair, style) {
  // at turns head units into drawing units, with (0, 0) the middle of the face and 1 the radius:
  // for the head at (33, 45) with r = 27, the point (0.34, 0.12) becomes (42.18, 48.24). ball
  // returns an outline and colour pair, the form body takes. Its point has just two values since
  // it is spread into circle ahead of the radius; a third would push the radius out of place.
  const at = points => put(points, x, y, 0, r), ball = (u, v, w) => [circle(...at([[u, v]])[0], w * r), hair], pen = { width: 1.9, depth: r * 0.25 };
  // Hair that belongs behind the face, picked by style. 'short' and 'scholar' need an empty list
  // here rather than no entry: a style missing from this table gives undefined, and reading its
  // length below throws.
  const behind = { knot: [ball(0.05, -1.2, 0.36)], buns: [ball(-0.86, -0.82, 0.42), ball(0.86, -0.82, 0.42)],
    bob: [[at([[-1.12, 0], [0, -1.1], [1.12, 0], [1.14, 0.9, 0.5], [0, 1], [-1.14, 0.9, 0.5]]), hair]],
    braid: [ball(0.98, 0.5, 0.34), ball(1.06, 0.98, 0.3)], short: [], scholar: [] }[style];
  // 'short' and 'bob' have a hairline of their own; 'knot', 'buns', 'braid' and 'scholar' find no
  // entry and fall through ?? to the shared one.
  const fringe = { short: [[-1.08, 0.05], [-1.02, -0.7], [-0.3, -1.16], [0.6, -1.08], [1.08, -0.5], [1.08, 0.1], [0.8, -0.3], [0.2, -0.52], [-0.3, -0.34],
    [-0.84, -0.36]],
    bob: [[-1.1, 0.2], [-1, -0.72], [0, -1.14], [1, -0.72], [1.1, 0.2], [0.84, -0.2], [0, -0.34], [-0.84, -0.2]] }[style]
    ?? [[-1.06, 0.05], [-0.98, -0.7], [0, -1.12], [0.98, -0.7], [1.06, 0.05], [0.7, -0.4], [0.1, -0.74, 0.2], [-0.6, -0.42]];
  // Back hair, face, features and fringe are painted in that order, and the scholar's beard and
  // hat go over them all. Eyes at -0.46 and 0.34 and a mouth from -0.26 to 0.14 share the middle
  // -0.06, which turns the face slightly to the left; move them together. Where a style has no
  // back hair or no hat, the && leaves 0 or false in the list instead of a drawing.
  return [
    behind.length && body(behind, pen), solid(at([[0, -1], [0.82, -0.66], [1, 0.1], [0.66, 0.78], [0, 0.98], [-0.66, 0.78], [-1, 0.1], [-0.82, -0.66]]), skin,
      { ...skinPen, depth: r * 0.3 }),
    [-0.46, 0.34].map(u => eye(...at([[u, 0.12]])[0], r * 0.17)), [-0.66, 0.56].map(u => blush(...at([[u, 0.42]])[0], r * 0.22, '#ff6f7c')),
    stroke(at([[-0.26, 0.46], [-0.06, 0.58], [0.14, 0.46]]), '#a3344c', r * 0.11), solid(at(fringe), hair, pen),
    style === 'scholar' && [dabs([at([[-0.5, 0.42], [-0.08, 0.36], [0.34, 0.42]]), at([[-0.08, 0.7], [-0.02, 1], [-0.1, 1.3]])], r * 0.2, hair),
      body([[ellipse(...at([[0, -0.62]])[0], r * 1.75, r * 0.32), hair],
        [at([[-0.74, -0.62, 0.2], [-0.6, -1.6, 0.3], [0.6, -1.6, 0.3], [0.74, -0.62, 0.2]]), hair]], pen)],
  ];
}

/** Shoulders in a wrapped jacket under a head of radius r. */
const jacket = (x, y, r, colour) => solid(put([[0, 0.7], [0.8, 0.95], [1.24, 1.5], [1.34, 2, 0.4], [-1.34, 2, 0.4], [-1.24, 1.5], [-0.8, 0.95]], x, y, 0,
  r), colour, { depth: r * 0.4 })
  + dabs([[[-0.5, 0.9], [-0.1, 1.4], [0.3, 1.9]], [[0.5, 0.9], [0.1, 1.3], [-0.16, 1.6]]].map(points => put(points, x, y, 0, r)), r * 0.26, '#fffaf0');

/**
 * The jacket comes first because the chin overlaps it: the jacket begins at 0.7r below the centre,
 * the chin ends at 0.98r. It reaches down to 2r, so a figure with r = 16.5 at y 58 ends at 91,
 * which helps to stand it on a floor.
 */
export const person = (x, y, r, hair, style, colour) => [jacket(x, y, r, colour), head(x, y, r, hair, style)];

/** Parents and child under one roof. */
export function oneRoof() {
  // The outline is both the roof's fill and the clip for its tile lines.
  const roof = [[48, 7], [66, 11], [80, 24], [94, 23, 0.2], [92, 34, 0.4], [74, 39], [48, 41], [22, 39], [4, 34, 0.4], [2, 23, 0.2], [16, 24], [30, 11]],
    colour = '#3f8f96';
  // The child follows the parents and so stands in front, and the roof comes after all three to
  // cover the tops of their hair. The tile lines fan out from the ridge by moving x towards 48:
  // the line that ends at 14 starts at 34.4 and passes 24.2, while the one at 48 stays upright.
  // The floor slab is laid over the lower edges of the jackets.
  return [
    [10, 87].map(x => solid(brush([[x, 30], [x, 91]], [7, 7]), '#b0603f', { depth: 3 })),
    person(29, 58, 16.5, '#4a3358', 'short', '#5b7fc4'), person(68, 59, 16, '#8a4a3c', 'bob', '#f2959f'), person(48, 71, 11.5, '#4a3358', 'buns', '#f7c95e'),
    solid(roof, colour, { depth: 9 }), inside(roof, dabs([14, 31, 48, 65, 82].map(x => [[48 + (x - 48) * 0.4, 8], [48 + (x - 48) * 0.7, 22], [x, 42]]), 2.8,
      '#1b4f63', { opacity: 0.7 })),
    solid(brush([[31, 11], [48, 6.5], [65, 11]], [6, 7, 6]), '#2c6f7c', { width: 1.8, depth: 3 }),
    solid([[3, 90, 0.3], [93, 90, 0.3], [94, 95, 0.3], [2, 95, 0.3]], '#a9a1bd', { width: 1.6, depth: 2 }),
    thread([[90, 32], [90.5, 38], [90, 43]], [90, 46, 4.4], 3.4),
  ];
}

/** Four friends on one thread, each tied to all the others. */
export const ringOfFriends = () => [
  thread([[48, 20, 0], [48, 78, 0], [19, 49, 0], [77, 49, 0], [48, 20, 0], [19, 49, 0]], null, 3.6), thread([[48, 78, 0], [77, 49, 0]], null, 3.6),
  head(48, 19, 15.5, '#8a4a3c', 'short'), head(17, 50, 15, '#3f4a86', 'knot'), head(76.5, 50, 14.5, '#d98a3c', 'buns'), head(48, 79, 15, '#6a4a8c', 'bob'),
  bead(48, 49, 5.5),
];

/** Two people in talk. */
export const talk = () => [
  person(25, 66, 14.2, '#4a3358', 'short', '#5fb3a2'), person(70, 66, 14.2, '#8a4a3c', 'braid', '#f2a05a'),
  solid(bubble(33, 20, 52, 30), '#ffe08a'), solid(bubble(64, 26, 48, 28, -1), '#cfe0f6'),
  [54, 64, 74].map(x => fill(circle(x, 26, 3.2), '#5b62b8')), dab([[18, 13], [25, 11], [34, 12]], 4, '#fffaf0'),
];

/** A face and a palm, both to be read. */
export const faceAndPalm = () => [
  head(33, 45, 27, '#4a3358', 'knot'), [[31, 26], [14, 56], [46, 59], [32, 65]].map(([x, y]) => fill(circle(x, y, 2), paint.vermilion)),
  hand(68, 68, 14.5, { turn: 8, way: -1, skin: '#ffc9a4' }), palmLines(68, 68, 14.5, { turn: 8, way: -1 }),
  thread([[57, 84], [66, 88], [76, 85]], [66, 88, 4.4], 4),
];

/** An open palm under a magnifying glass. */
export function palmReading() {
  // Fill, clip, tint and rim all use this one circle, which keeps them exactly in line.
  const glass = circle(50, 48, 24);
  // The enlargement is a second drawing: a skin-coloured disc blots out the hand under the glass,
  // then palm lines of size 26 instead of the hand's 21 are clipped to it, with the same turn of
  // -4. The tint must follow the lines to lie over them, and the rim comes after the handle to
  // cover the joint. The wider, shifted stroke under the gold one shows as the rim's dark edge.
  return [
    hand(48, 60, 21, { turn: -4 }),
    solid(brush([[68, 66], [78, 76], [88, 86]], [9, 10, 11]), '#b0603f', { depth: 4 }),
    fill(glass, '#ffe2c8'), inside(glass, palmLines(48, 54, 26, { turn: -4 })),
    fill(glass, fade([[0, '#f4fbff', 0.6], [0.4, '#e6f4ff', 0], [1, '#7fb4ee', 0.35]])),
    stroke(glass, line(paint.gold), 8.5, { transform: 'translate(0.8 1)' }), stroke(glass, paint.gold, 5.5),
    dab([[32, 48], [34, 38], [43, 31]], 5, '#fff', { opacity: 0.9 }),
    thread([[70, 68], [78, 64], [84, 70]], [87, 72, 4.6], 3.6),
  ];
}

/** A hand that waves hello. */
export const wave = () => [
  solid(put([[-13, 0, 0.4], [13, 0, 0.4], [17, 21, 0.4], [-17, 21, 0.4]], 42, 70, 10), '#7cc25a', { depth: 5 }),
  hand(46, 53, 18, { turn: 10 }), thread([[31, 70], [42, 74], [55, 74]], [43, 75, 5], 5),
  dabs([[[82, 38], [87, 48], [86, 60]], [[6, 30], [4, 40], [7, 50]].map(([x, y]) => [x + 1, y + 20])], 4.4, '#f3b94f'),
  [[82, 18, 11], [14, 22, 9], [86, 78, 7]].map(([x, y, r]) => solid(around(x, y, r,
    8).map(([px, py], i) => i % 2 ? [x + (px - x) * 0.45, y + (py - y) * 0.45, 0] : [px, py, 0.1]), '#ffd978', { width: 1.6, depth: 2 })),
];

// ── the faces of a day ──

/** A round face like the full moon, a thread on top; `features` are drawn on it. */
const moonFace = (colour, features) => [
  thread([[38, 11], [48, 4], [58, 11]], null, 4), solid([[48, 10], [74, 17], [89, 40], [86, 66], [70, 86], [47, 91], [24, 86], [9, 66], [7, 40], [22, 17]],
    colour, { depth: 15, warm: 0.8 }),
  bead(48, 11, 5.4), features,
];
/**
 * The cheeks sit evenly about x = 46.5, the middle shared by the eyes of these faces. Despite its
 * name, strength is a colour.
 */
const cheeks = (y, strength = paint.vermilion) => [20, 73].map(x => blush(x, y, 9, strength));

/**
 * The smiling eyes are arcs whose middle, at y 35, is above their ends at 46. The mouth outline is
 * written twice, once to fill and once to clip the tongue, and both copies must change together.
 * The tongue is centred at y 79, just above the lowest mouth point at 80, so without the clip it
 * would hang out below.
 */
export const beaming = () => moonFace('#ffc94f', [
  cheeks(58), dabs([[[21, 46], [30, 35], [39, 46]], [[54, 46], [63, 35], [72, 46]]], 6.5, ink),
  fill([[29, 57, 0.4], [46, 60], [64, 57, 0.4], [59, 74], [46, 80], [34, 74]], '#8a2f46'),
  inside([[29, 57, 0.4], [46, 60], [64, 57, 0.4], [59, 74], [46, 80], [34, 74]], fill(ellipse(46, 79, 13, 9), paint.peony)),
]);
/**
 * The mouth sinks from y 61 to 70 and rises again, which reads as a smile because y grows
 * downwards. The cheeks take a pale yellow in place of the default.
 */
export const content = () => moonFace('#a9d47c', [cheeks(60, '#fdf7a8'), eye(31, 45, 7), eye(62, 45, 7),
  dab([[32, 61], [38, 67.5], [46, 70], [54, 67.5], [61, 61]], 5, ink)]);
/**
 * Both ends of the mouth lie at y 66, and there are no cheeks, so nothing tips the face towards a
 * mood.
 */
export const plain = () => moonFace('#f4e2c4', [eye(31, 46, 6.6), eye(62, 46, 6.6), stroke([[36, 66], [57, 66]], ink, 4.8)]);
/**
 * lean tilts the upper lid and has opposite signs so that both eyes droop outwards: at x = 29 the
 * cut runs from (20, 50) to (38, 46), at 63 from (54, 46) to (72, 50). The clip takes the top off
 * the eye and the dab then draws the lid along that same slope, so both must use the same lean.
 */
export const downcast = () => moonFace('#8fc0ea', [
  [[29, 2], [63, -2]].map(([x, lean]) => inside([[x - 9, 48 + lean, 0], [x + 9, 48 - lean, 0], [x + 9, 64, 0], [x - 9, 64, 0]],
    fill(ellipse(x, 50, 6.4, 8), ink))
    + dab([[x - 10, 48.5 + lean], [x, 47.6], [x + 10, 48.5 - lean]], 4.6, ink)),
  dabs([[[20, 38], [28, 33], [36, 31]], [[57, 31], [65, 33], [73, 38]]], 3.6, ink), dab([[34, 76], [39, 69.5], [46, 67], [53, 69.5], [59, 76]], 5, ink),
]);
/**
 * The right brow is the left one mirrored about 46.5, with x 22 becoming 71. Reversing the left
 * one makes both run from right to left; reverse works in place, which does no harm on a fresh
 * literal. The tear comes late so that it lies over the cheek.
 */
export const crying = () => moonFace('#a48ede', [
  cheeks(62, '#ff6f7c'), dabs([[[20, 44], [30, 52], [40, 48]], [[53, 48], [63, 52], [73, 44]]], 6, ink),
  dabs([[[22, 34], [30, 32], [38, 36]].reverse(), flip([[22, 34], [30, 32], [38, 36]], 46.5)], 3.6, ink),
  fill([[34, 76, 0.5], [46, 64], [59, 76, 0.5], [46, 73]], '#6a2446'),
  solid([[69, 52, 0.1], [78, 69], [70, 80], [61, 70]], '#7fd0f6', { width: 1.8, depth: 4 }), dab([[65, 70], [67, 64]], 3, '#fff'),
]);
