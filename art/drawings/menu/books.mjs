// Books, reports and what is studied in them.
import { paint } from '../../kit/palette.mjs';
import { brush, circle } from '../../kit/path.mjs';
import { body, dab, dabs, fill, inside, move, solid, stroke } from '../../kit/draw.mjs';
import { bead, thread } from '../../kit/parts.mjs';
import { person } from './people.mjs';
import * as dragon from '../animals/dragon.mjs';
import * as tiger from '../animals/tiger.mjs';
import { around, boundBook, bow, heart, inkBrush, leaf, luckyStar, moon, put, sun } from '../../kit/emblems.mjs';

/** The bound report: a gem on the cover, a gold seal. */
export function gemReport() {
  // Five corners around 0, 0. The outline, both light facets and the cross line go through `put`
  // with the same 2, 0, 0, 1.15; change one and the facets slip off the gem. The corner [16, -7]
  // lands on [20.4, -8.05].
  const gem = [[-16, -7, 0], [-9, -16, 0], [9, -16, 0], [16, -7, 0], [0, 15, 0]];
  // The ribbon tails come before the seal, which hides their upper ends. The seal's edge is made
  // from 24 points on a circle of radius 14: odd ones stay, even ones are drawn in to 0.86 of it,
  // about 12, which gives 12 teeth. `put` scales around 0, 0, so the seal's middle is taken off
  // first and added again by the call.
  return [
    boundBook(44, 45, 68, 78, '#4550a8', [
      stroke('M-20 -30H24V30H-20Z', paint.gold, 2.2), solid(put(gem, 2, 0, 0, 1.15), '#7fe0e0', { width: 2, depth: 7, warm: 0.8 }),
      fill(put([[-9, -16, 0], [0, -7, 0], [-16, -7, 0]], 2, 0, 0, 1.15), '#e2ffff'),
      fill(put([[0, -7, 0], [9, -16, 0], [16, -7, 0]], 2, 0, 0, 1.15), '#b4f2f0'),
      stroke(put([[-16, -7], [16, -7]], 2, 0, 0, 1.15), '#2f8aa0', 1.4),
    ]),
    body([[brush([[72, 76], [68, 92]], [8, 9]), paint.thread], [brush([[76, 76], [82, 91]], [8, 9]), paint.thread]], { width: 1.7, depth: 3 }),
    solid(around(74, 71, 14, 24).map(([x, y], i) => i % 2 ? [x, y] : put([[x - 74, y - 71]], 74, 71, 0, 0.86)[0]), paint.gold, { depth: 5 }),
    luckyStar(74, 71, 7.5, { colour: '#fff0b8' }),
  ];
}

/** The report for two. */
export const heartReport = () => boundBook(45, 45, 70, 79, '#f2959f', [
  stroke('M-20 -30H24V30H-20Z', '#fff0e0', 2.2),
  solid(heart(-5, -5, 13, -8), '#fff0e0', { depth: 4, ink: '#9a4f58' }), solid(heart(11, 9, 13, 8), paint.vermilion, { depth: 4 }),
]);

/** The report for the new year, tied as a gift. */
export const giftReport = () => [
  boundBook(45, 45, 70, 79, '#4f9fc4', [
    inside(leaf(0, -7, 44, 46, 0, 3), fill(leaf(0, -7, 50, 50), '#ffe6b4'), sun(0, -6, 12, { rays: 14, flame: '#f0674e' }),
      fill([[-30, 6], [-14, 0], [2, 5], [18, -1], [30, 4], [30, 40, 0], [-30, 40, 0]], '#2f7f9a')),
  ], { stitch: '#fff0dc' }),
  thread([[15, 70], [45, 68], [79, 62]], null, 6.5), bow(56, 67, 24), bead(56, 67, 6),
];

/** An old almanac and the wooden blocks that are thrown for a line of it. */
export function almanac() {
  // A block seen from a corner: the six-cornered outline in `wood`, a lighter top face whose front
  // corner is x, y, and the upright edge falling from there. Each number in `marks` is a height on
  // the left face, so [0, 4, 8] cuts three notches, one under the other.
  const wood = '#e0a05c', block = (x, y, marks) => [
    body([[[[x - 11, y - 6, 0], [x + 1, y - 12, 0], [x + 12, y - 6, 0], [x + 12, y + 7, 0], [x, y + 14, 0], [x - 11, y + 7, 0]], wood]], { depth: 3 }),
    fill([[x - 11, y - 6, 0], [x + 1, y - 12, 0], [x + 12, y - 6, 0], [x, y, 0]], '#ffd9a0'), stroke([[x, y], [x, y + 13]], '#8a4a2c', 1.4),
    marks.map(v => stroke([[x - 8, y + v - 1], [x - 3.4, y + v + 1.6]], '#6a2f3c', 2.4)),
  ];
  // The label and its signs belong to the cover and are drawn around its middle, hence the
  // negative coordinates. The blocks use the button's own coordinates and come last, so they lie
  // in front of the book. They bear one, two and three notches.
  return [
    boundBook(46, 40, 64, 70, '#dca43c', [solid(leaf(-8, -6, 17, 44, 0, 1), '#fff3dc', { width: 1.4, depth: 3 }),
      dabs([[[-8, -22], [-7, -16], [-8, -10]], [[-12, -4], [-7, -5], [-4, -4]], [[-8, -2], [-9, 4], [-8, 11]]], 4, '#4a3358')], { turn: 5, stitch: '#8a3a3c' }),
    block(24, 76, [4]), block(72, 74, [1, 6]), block(49, 79, [0, 4, 8]),
  ];
}

/** A closed diary, its ribbon out, the brush at rest. */
export const diary = () => [
  boundBook(42, 44, 62, 74, '#7fb36a', [moon(2, -8, 15, -35, '#fff0c0')], { turn: -3, stitch: null }),
  fill(leaf(16, 45, 6, 72, -3, 0.5), '#4f8a5a'), thread([[58, 84], [60, 89], [57, 93]], null, 6),
  inkBrush(50, 80, 66, -54, { w: 10 }),
];

/** An open book, its pages from y on; `art` lies over the pages. */
const openBook = (y, cover, art, pages = '#fff3dc') => [
  solid([[5, y + 4, 0.3], [48, y + 8], [91, y + 4, 0.3], [92, y + 44, 0.3], [48, y + 49], [4, y + 44, 0.3]], cover, { depth: 5 }),
  solid([[48, y + 6, 0], [30, y - 2], [9, y, 0.2], [9, y + 38, 0.2], [30, y + 37], [48, y + 44, 0]], pages, { width: 1.6, depth: 6, ink: '#8a5a4a' }),
  solid([[48, y + 6, 0], [66, y - 2], [87, y, 0.2], [87, y + 38, 0.2], [66, y + 37], [48, y + 44, 0]], pages, { width: 1.6, depth: 6, ink: '#8a5a4a' }),
  art,
];

/** A textbook out of which something grows. */
export const sprout = () => {
  // Lines of writing as x, y and width. The widest ends at 15 + 24 = 39, short of the fold at x
  // 48, so the writing stays on the left page.
  const green = '#7cc25a', rows = [[15, 58, 24], [15, 66, 20], [15, 74, 24]];
  // With y 45 the pages meet from 51 down to 89 at x 48. The stem's foot at 54 lies on that fold,
  // so the plant seems to come out of it. The leaves follow the stem and cover its tip, and the
  // light veins go over the leaves.
  return [
    openBook(45, '#e8874e', [
      rows.map(([x, y, w]) => stroke([[x, y], [x + w * 0.6, y - 0.6], [x + w, y + 2]], '#c9a6a0', 2.6)),
      solid(brush([[48, 54], [46, 38], [49, 24]], [6, 5, 5]), green, { width: 1.8, depth: 3 }),
      body([[[[48, 28], [60, 8], [84, 6, 0.2], [76, 26], [60, 32]], '#a5d96a'], [[[48, 26], [38, 9], [15, 8, 0.2], [21, 26], [36, 32]], '#a5d96a']],
        { depth: 6 }),
      dabs([[[51, 27], [64, 18], [78, 10]], [[45, 25], [34, 17], [21, 12]]], 2.4, '#f2fbd0'),
    ]),
    inkBrush(58, 80, 40, -34, { w: 6.5 }), thread([[48, 86], [50, 91], [46, 94]], null, 4),
  ];
};

/** The old picture book of fates, open at a scholar. */
export const pictureBook = () => [
  openBook(42, '#3d7f8f', [
    [16, 25, 34].map((x, i) => dab([[x, 50], [x + 1, 62], [x, [74, 68, 72][i]]], 4.6, '#4a3358')),
    inside([[48, 48, 0], [66, 40], [87, 42, 0.2], [87, 80, 0.2], [66, 79], [48, 86, 0]],
      fill([[40, 90, 0], [46, 74], [70, 70], [96, 76], [96, 90, 0]], '#8fc9a0')),
    person(65, 41, 17, '#3a3050', 'scholar', '#f6f2fb'), thread([[50, 68], [65, 71], [80, 68]], [64, 71, 4.2], 4),
  ], '#fbe3a8'),
];

/** A passed exam. */
export const exam = () => [
  solid(leaf(42, 49, 68, 84, -5, 3), '#fffaf0', { ink: '#7b5b8c' }),
  [0, 1, 2, 3, 4].map(i => stroke(put([[-24, -26 + i * 13], [i % 2 ? 14 : 22, -26 + i * 13]], 42, 49, -5), '#b9c6e6', 4)),
  dab([[60, 22], [36, 16], [14, 36], [16, 62], [42, 74], [64, 58], [62, 32], [44, 20]], [4, 7, 7.5, 7, 7.5, 7, 5, 2], paint.vermilion),
  solid([[48, 87, 0], [57, 72, 0], [65, 78, 0]], '#ffe0b8', { width: 1.6, depth: 2 }), fill([[48, 87, 0], [51.5, 81.4, 0], [54, 83.4, 0]], paint.ink),
  solid(brush([[61, 75], [84, 41]], [10.5, 10.5]), '#f3b94f', { depth: 4 }), stroke([[63, 76.5], [85.5, 43]], '#d98a34', 2),
  solid(brush([[82, 44], [87, 36]], [11, 11]), '#f2959f', { depth: 3 }),
];

/** An album of animal medals, half of them still to be earned. */
export function album() {
  // Four places, row by row: 0 and 1 above, 2 and 3 below. `empty` joins its fill and its dashed
  // ring with + into one piece of text, the fill first so that the ring stays visible.
  const places = [[29, 30], [67, 30], [29, 68], [67, 68]], empty = ([x, y]) => fill(circle(x, y, 15), '#e6d3d0') + stroke(circle(x, y, 15), '#b994a8', 2,
    { 'stroke-dasharray': '3 5' });
  // `animal` is a whole imported module, and it must export `icon`. Moving back by 15 and scaling
  // by 0.31 centres a drawing some 96 units wide, as 96 × 0.31 is about 30. The coloured disc
  // leaves a gold ring 3.4 wide.
  const medal = ([x, y], animal, colour) => [solid(circle(x, y, 17), paint.gold, { depth: 5 }), fill(circle(x, y, 13.6), colour),
    move(x - 15, y - 15, animal.icon(), 0.31)];
  // The indices have to cover 0 to 3 once each, or a medal and an empty ring share a place. Here
  // the filled ones stand on one diagonal and the empty ones on the other.
  return [
    solid(leaf(48, 49, 86, 86, 0, 6), '#a0567a'), solid(leaf(49, 49, 76, 78, 0, 3), '#fff0dc', { width: 1.4, depth: 5 }),
    medal(places[0], tiger, '#8cc4b4'), empty(places[1]), empty(places[2]), medal(places[3], dragon, '#f7c9a0'),
    thread([[84, 6], [86, 20], [82, 28]], [83, 31, 4.4], 3.6),
  ];
}
