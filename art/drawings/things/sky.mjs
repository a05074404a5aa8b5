// The sky and its lights, 96 × 96 each.
import { paint } from '../../kit/palette.mjs';
import { circle, star } from '../../kit/path.mjs';
import { body, dab, fill, inside, solid, stroke } from '../../kit/draw.mjs';
import { leaf, put } from '../../kit/emblems.mjs';
import { bead, blush, stars, thread } from '../../kit/parts.mjs';

/**
 * The thread starts at 65, 9, just under the upper tip of the moon, and hangs into its open side;
 * if the tip moves, the thread has to follow.
 */
export const crescent_moon = () => [
  solid([[66, 7, 0.1], [40, 7], [18, 22], [8, 46], [14, 70], [34, 88], [60, 90], [82, 76, 0.1], [62, 72], [48, 56], [46, 34], [54, 18]], '#fbd06a',
    { depth: 12, warm: 0.8 }),
  dab([[22, 46], [28, 50], [35, 46]], 3.6, '#7c3f3c'), blush(25, 58, 6), stroke('M35 62q4 3 8 0', '#7c3f3c', 2.4),
  thread([[65, 9], [73, 14], [72, 26], [74, 36]], [74, 42, 6], 3.8),
];

export function fire() {
  // The three flames lie one in another and are painted from the outside in: x 8 to 87, then 18 to
  // 76, then 33 to 60. Only this outer one goes through solid; the others are flat fills on top of
  // it.
  const flame = [[50, 3, 0.15], [58, 18], [70, 30], [76, 20, 0.15], [87, 42], [87, 66], [72, 85], [47, 92], [21, 86], [8, 68], [9, 48], [18, 30, 0.15],
    [27, 42], [36, 32], [45, 18]];
  const middle = [[53, 34, 0.15], [58, 48], [68, 56], [73, 48, 0.2], [76, 66], [66, 82], [46, 87], [27, 82], [18, 68], [21, 54, 0.2], [32, 60], [44, 50]];
  return [
    solid(flame, '#f2643a', { depth: 12, warm: 0.8 }), fill(middle, '#fba53c'),
    fill([[47, 54, 0.15], [54, 64], [60, 75], [55, 85], [45, 88], [36, 84], [33, 74], [40, 64]], '#ffe58a'),
    dab([[15, 62], [14, 50], [18, 42]], 5, '#ffd9a8', { opacity: 0.9 }),
    thread([[44, 69], [48, 75], [46, 84]], [46, 87, 5], 3.4),
  ];
}

/**
 * The short rays stand at -54, 18, 90, 162 and 234 degrees, midway between the tips of a star that
 * points straight up. They run from 34 to 42 off the centre; the one at 90 goes from 47, 85 to 47,
 * 93.
 */
export const glowing_star = () => [
  [0, 1, 2, 3, 4].map(i => stroke(put([[34, 0], [42, 0]], 47, 51, 72 * i - 54), '#ef8a3a', 5)),
  solid(star(47, 51, 46, { points: 5, waist: 0.52, soft: 0.5 }), paint.gold, { depth: 12, warm: 0.9 }),
  dab([[25, 43], [34, 40], [41, 26]], 5.5, '#fffaf0', { opacity: 0.9 }),
];

/**
 * The thread is first, so the stars hide where it passes behind them. Depth grows with the radius,
 * 7.8 for the big star and 3 for the smallest, and only the big one gets the wider outline.
 */
export const sparkles = () => [
  thread([[76, 20], [64, 36], [70, 58], [77, 78]], null, 3),
  [[41, 50, 39], [76, 19, 17], [77, 79, 15]].map(([x, y, r], i) => [
    solid(star(x, y, r, { waist: 0.38, soft: 0.12 }), paint.gold, { depth: r * 0.2, width: i ? 1.9 : 2.2, warm: 0.9 }),
    fill(star(x, y, r * 0.5, { waist: 0.4 }), '#fff6d8'),
  ]),
];

export function sunrise() {
  const far = [[3, 72], [20, 59], [40, 62], [60, 69], [79, 59], [92, 68], [93, 88, 0.4], [84, 93], [12, 93], [3, 88, 0.4]],
    near = [[3, 83], [24, 75], [50, 81], [93, 74], [93, 88, 0.4], [84, 93], [12, 93], [3, 89, 0.4]];
  // Eight rays fan over the upper half only, from -176 to -3.8 degrees, and begin 32 from the
  // centre, leaving a gap of 5 around the sun. The hills must follow the sun, as they hide its
  // lower part.
  return [
    body(Array.from({ length: 8 }, (_, i) => [put([[32, -6, 0.3], [45, -1.4, 0.6], [45, 1.4, 0.6], [32, 6, 0.3]], 47, 53, -176 + i * 24.6), '#fbb04e']),
      { width: 1.9, depth: 3 }),
    solid(circle(47, 53, 27), '#f4694a', { depth: 9, warm: 0.9 }), dab([[26, 49], [29, 39], [39, 32]], 5, '#ffe3c2', { opacity: 0.9 }),
    solid(far, '#74b873', { depth: 8 }), solid(near, '#3d8f7c', { depth: 6 }),
    thread([[52, 67], [62, 72], [50, 77], [38, 82], [48, 90]], null, 3.4), bead(52, 66, 4.4),
  ];
}

export function milky_way() {
  // The band runs past the sky at both ends, from x -6 to 100, so that its ends never show once it
  // is held inside the sky.
  const sky = leaf(47, 48, 85, 86, 0, 18), band = [[-6, 74], [20, 68], [44, 52], [62, 30], [100, 16]];
  const dust = [[14, 72, 2], [24, 64, 1.5], [33, 62, 2.4], [45, 51, 1.6], [54, 44, 2.4], [61, 32, 1.6], [72, 28, 2.4], [83, 20, 1.8], [40, 56, 1.2],
    [66, 36, 1.2]];
  // The same band is laid twice, wide and dark, then narrower and light, which leaves a soft edge.
  // The two lines come before the stars, whose shapes cover the line ends.
  return [
    solid(sky, '#5238a0', { depth: 10 }),
    inside(sky, dab(band, [34, 24, 26, 30, 40], '#8465cf'), dab(band, [18, 12, 15, 16, 24], '#d3b6f7'), dust.map(dot => fill(circle(...dot), '#fffaf0'))),
    stroke([[26, 24], [45, 18]], paint.thread, 2.6), stroke([[26, 24], [24, 44]], paint.thread, 2.6),
    stars([[26, 24, 10], [46, 17, 6], [24, 45, 6], [69, 68, 12], [48, 80, 6], [84, 52, 5]], '#ffe9a8'),
  ];
}
