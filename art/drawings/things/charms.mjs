// Hearts and lucky charms, 96 × 96 each.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, polygon, star } from '../../kit/path.mjs';
import { body, dab, dabs, fill, inside, solid, stroke } from '../../kit/draw.mjs';
import { heart, put } from '../../kit/emblems.mjs';
import { bead, crystalBall, thread } from '../../kit/parts.mjs';

/**
 * The outline is placed by hand and slightly uneven, unlike the `heart` shapes below. The bead at
 * 47, 28 sits over the notch at 46, 26, so the two move together.
 */
export const red_heart = () => [
  solid([[46, 26, 0.25], [56, 12], [73, 9], [88, 21], [90, 42], [75, 64], [47, 88, 0.35], [19, 66], [5, 46], [5, 25], [19, 12], [36, 14]], '#f04a52',
    { depth: 14, warm: 0.8 }),
  dab([[13, 41], [13, 27], [25, 18]], 6.5, '#ffe3d2'), fill(circle(33, 18.5, 2.8), '#ffe3d2'),
  bead(47, 28, 6),
];

/**
 * The pink heart is drawn second and overlaps the pale one. The cord runs from 31, 51 to 66, 37,
 * and the beads come last to cover its ends.
 */
export const two_hearts = () => [
  solid(heart(67, 29, 26, 16), '#fbb3bd', { depth: 7, warm: 0.8, ink: '#a03a68' }), dab([[47, 27], [50, 18], [57, 13]], 4, '#fff3ec'),
  solid(heart(34, 59, 31, -10), '#ea5f86', { depth: 11, warm: 0.8 }), dab([[10, 61], [11, 49], [18, 42]], 5.5, '#ffe8e0'),
  thread([[31, 51], [43, 42], [56, 46], [66, 37]], null, 4), bead(31, 51, 5), bead(67, 36, 5),
];

/**
 * The ball follows the stand so that it rests in front of the stand's upper rim, and the cord is
 * laid over both.
 */
export const crystal_ball = () => [
  solid([[20, 72, 0.2], [30, 66], [47, 64], [64, 66], [74, 72, 0.2], [70, 80, 0.4], [78, 89, 0.3], [47, 92], [16, 89, 0.3], [24, 80, 0.4]], '#c07048',
    { depth: 5 }),
  crystalBall(47, 39, 33),
  thread([[24, 74], [36, 78], [47, 79], [60, 78], [71, 74]], [47, 80, 5.5], 4.5),
];

export function money_bag() {
  // The first two folds run from the neck down into the bag, the other three up into the ruffle.
  const silk = '#3fa88f', folds = [[[36, 40], [27, 50], [22, 62]], [[58, 40], [69, 51], [74, 64]], [[40, 33], [33, 24], [29, 15]],
    [[47, 34], [47, 24], [47, 15]], [[54, 33], [61, 24], [66, 15]]];
  // Ruffle and bag share the points 32, 37 and 62, 37 and overlap between them, so `body` can join
  // them into one shape. The square hole is centred on the coin: 39.5 + 5.5 is 45 and 58.5 + 5.5
  // is 64. The neck cord goes on late, across the join.
  return [
    body([
      [[[47, 13, 0.3], [54, 6], [63, 8], [66, 14, 0.3], [75, 9], [82, 16], [75, 28], [62, 37], [47, 38], [32, 37], [19, 28], [12, 16], [19, 9], [28, 14, 0.3],
        [31, 8], [40, 6]], silk],
      [[[47, 34], [62, 37], [79, 53], [85, 73], [74, 87], [47, 91], [20, 87], [9, 73], [15, 53], [32, 37]], silk],
    ]),
    dabs(folds, 3.2, '#1b4f63', { opacity: 0.6 }),
    solid(circle(45, 64, 15), paint.gold, { width: 1.8, depth: 5 }), fill('M39.5 58.5h11v11h-11z', '#2c6f6b'), stroke(circle(45, 64, 11.5), '#b8742a', 1.5),
    stroke('M62 38Q70 42 68 50', paint.thread, 3.6), thread([[25, 35], [36, 39], [47, 40], [60, 39], [70, 35]], [68, 52, 5], 6),
  ];
}

export function four_leaf_clover() {
  // The leaf points up from its base at 0, 0, the point around which `put` turns it. Keep the base
  // there, or the leaves no longer meet in the middle.
  const leaf = [[0, 0, 0], [12, -11], [21, -23], [19, -35], [9, -39], [0, -32, 0.3], [-9, -39], [-19, -35], [-21, -23], [-12, -11]];
  // The four turns are 90 degrees apart, starting from -42, which tilts the whole clover a little.
  // Stem and leaves meet around 46, 41, under the last bead.
  return [
    solid(brush([[46, 42], [52, 66], [64, 82], [78, 89]], [5, 6, 7, 8]), '#3c8a56', { depth: 4 }),
    [-42, 48, 138, 228].map(turn => [solid(put(leaf, 46, 41, turn), '#62b453', { depth: 8 }),
      dab(put([[0, -9], [0, -18], [0, -26]], 46, 41, turn), 3, '#d6efa0')]),
    thread([[55, 76], [60, 78], [64, 75]], null, 4), bead(46, 41, 6),
  ];
}

export function gem_stone() {
  // Adds the same third value to all five corners; `facet` takes plain pairs and draws
  // straight-sided polygons.
  const cut = [[24, 24], [71, 21], [91, 43], [48, 91], [4, 45]].map(point => [...point, 0.08]);
  const facet = (colour, ...points) => fill(polygon(points), colour);
  // Neighbouring facets repeat the same corners, so they meet without gaps. The inner corners 34,
  // 45 and 62, 44 each occur in five facets and must be changed in all of them. `inside` trims
  // what passes the rounded outline of the stone.
  return [
    stroke([[48, 22], [38, 12], [47, 4], [57, 11], [48, 22]], paint.thread, 4),
    solid(cut, '#4a90e0', { depth: 6 }),
    inside(cut,
      facet('#a9dcfa', [24, 24], [34, 45], [4, 45]), facet('#e2f6ff', [24, 24], [48, 22], [34, 45]), facet('#8cc8f4', [48, 22], [62, 44], [34, 45]),
      facet('#69aeea', [48, 22], [71, 21], [62, 44]), facet('#4b86d6', [71, 21], [91, 43], [62, 44]),
      facet('#7cc3f3', [4, 45], [34, 45], [48, 91]), facet('#4f98e4', [34, 45], [62, 44], [48, 91]), facet('#3560b4', [62, 44], [91, 43], [48, 91])),
    fill(star(27, 56, 8), '#fff'), bead(48, 21, 5.4),
  ];
}

export function yin_yang() {
  const [x, y, r] = [47, 48, 42], h = r / 2, dark = '#35295f', light = '#fff5e6';
  // An S from the bottom, 47, 90, through the centre to the top, 47, 6. The sweep flags differ, so
  // the lower half circle of radius 21 bulges left and the upper one right.
  const wave = `M${x} ${y + r}A${h} ${h} 0 0 1 ${x} ${y}A${h} ${h} 0 0 0 ${x} ${y - r}`;
  // The dark half follows the wave up, then returns clockwise around the right side with a radius
  // 0.8 larger, which carries it just over the rim of the pale disc. Clipping keeps the ends of
  // the cord within the circle. The spots sit half a radius above and below the centre, the dark
  // one in the pale half.
  return [
    solid(circle(x, y, r), light, { depth: 9, ink: '#4a3a72' }), solid(`${wave}v-0.8A${r + 0.8} ${r + 0.8} 0 0 1 ${x} ${y + r + 0.8}Z`, dark,
      { width: 0, depth: 8 }),
    inside(circle(x, y, r), stroke(wave, paint.thread, 4)),
    fill(circle(x - 1, y - h, 6.5), dark), bead(x + 1, y + h, 6),
  ];
}

export function beans() {
  // The pod is written lying flat and tilted by `at`. Only the centres of the peas are turned, so
  // their highlights, offset by -4, -5 afterwards, stay at the upper left of the picture.
  const at = points => put(points, 43, 52, -38), peas = at([[-21, -4], [2, -7], [24, -3]]);
  // Back shell, peas, front shell: the peas reach down to about y 8 before tilting, and the front
  // edge at 3 to 5 covers their lower rims. Both shells share the ends -47, 4 and 50, -1, which
  // closes the pod. The cords at the end are in picture coordinates, outside `at`.
  return [
    solid(at([[-47, 4, 0.3], [-36, -17], [-14, -25], [10, -25], [32, -18], [50, -1, 0.3], [30, 12], [-30, 14]]), '#4f9d57', { depth: 7 }),
    peas.map(([x, y], i) => [solid(circle(x, y, [11.5, 13.5, 11][i]), '#f7cf6b', { width: 1.8, depth: 6, warm: 0.8 }),
      fill(circle(x - 4, y - 5, 2.6), '#fffaf0')]),
    solid(at([[-47, 4, 0.3], [-26, 5], [2, 3], [28, 5], [50, -1, 0.3], [41, 17], [20, 28], [-4, 30], [-28, 23]]), '#7cc463', { depth: 9, warm: 0.7 }),
    dab(at([[-34, 12], [-22, 18], [-6, 21]]), 4.4, '#e2f5b4'),
    solid(brush(at([[48, -1], [55, -4], [60, -12]]), [6, 6, 7]), '#4f9d57', { width: 1.8, depth: 3 }),
    thread([[80, 14], [85, 18], [91, 17]], null, 4.4), thread([[86, 18], [89, 27], [87, 36]], [87, 40, 5], 3.6),
  ];
}
