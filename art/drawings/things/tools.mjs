// Tools and machines, 96 × 96 each.
import { line, paint } from '../../kit/palette.mjs';
import { brush, circle, smooth, star } from '../../kit/path.mjs';
import { body, dab, fill, inside, solid, stroke } from '../../kit/draw.mjs';
import { leaf, polar, put } from '../../kit/emblems.mjs';
import { bead, thread } from '../../kit/parts.mjs';

/**
 * The clapper is painted before the cup, which hides its upper part; only what hangs below the
 * rim, at about y 83, stays visible.
 */
export function bell() {
  const cup = [[44, 14], [57, 17], [68, 32], [73, 54], [80, 66, 0.6], [86, 73, 0.5], [82, 80, 0.5], [48, 83], [12, 80, 0.5], [8, 73, 0.5], [15, 65, 0.6],
    [21, 52], [24, 32], [33, 17]];
  // Two loops as point lists and two tails as brush outlines; body takes both kinds. All four
  // begin within a few units of 46, 15, where the bead later covers the joint.
  const bow = [[[45, 15], [34, 4], [24, 6], [26, 16], [36, 18]], [[47, 15], [58, 3], [69, 5], [67, 16], [56, 18]],
    brush([[48, 16], [58, 24], [58, 34]], [5, 6, 6]), brush([[44, 16], [36, 24], [37, 32]], [5, 6, 6])];
  return [
    solid(circle(46, 84, 9), '#c9733c', { depth: 6 }), solid(cup, paint.gold, { depth: 12, warm: 0.8 }),
    inside(cup, stroke([[4, 68], [46, 73], [90, 68]], '#d98a34', 3), [[20, 61], [33, 62], [46, 63], [59, 62],
      [72, 61]].map(([x, y]) => fill(circle(x, y, 2.6), '#d98a34'))),
    dab([[29, 52], [30, 34], [38, 24]], 5.5, '#fffaf0', { opacity: 0.9 }),
    body(bow.map(shape => [shape, paint.thread]), { width: 1.8, depth: 4 }), bead(46, 15, 5),
  ];
}

export function compass() {
  // Called for the two halves, which share the edge from 54, 47 to 42, 58. Its middle is 48, 52.5,
  // the centre of the gold pin, so a change to that edge concerns both halves and the pin.
  const needle = (points, colour) => solid(smooth(points, { round: 0.1 }), colour, { width: 1.5, depth: 4 });
  // i counts eighths of a turn. Even ones are the main directions, longer and thicker: i 0 runs
  // from 68, 52 to 71.5, 52. Odd ones start at 23 instead of 21. Both stop at 24.5, inside the
  // dial's radius of 27.
  const tick = i => {
    const a = i * Math.PI / 4, at = d => `${47 + Math.cos(a) * d} ${52 + Math.sin(a) * d}`;
    return stroke(`M${at(i % 2 ? 23 : 21)}L${at(24.5)}`, '#4a3358', i % 2 ? 1.8 : 3);
  };
  // The ring at the top is painted before the case, which covers its lower part; the pin goes last
  // to cover the seam between the needle halves.
  return [
    thread([[47, 13], [58, 4], [74, 8], [80, 20]], [81, 23, 4.8], 4),
    stroke(circle(47, 12, 6), line(paint.gold), 7, { transform: 'translate(0.8 1)' }), stroke(circle(47, 12, 6), paint.gold, 4),
    solid(circle(47, 52, 38), '#f3b94f', { depth: 8 }), solid(circle(47, 52, 27), '#fff3dc', { width: 1.8, ink: '#8a4f36', depth: 7 }),
    [0, 1, 2, 3, 4, 5, 6, 7].map(tick),
    needle([[31, 32, 0], [54, 47, 0], [42, 58, 0]], '#ea4a45'), needle([[64, 72, 0], [54, 47, 0], [42, 58, 0]], paint.indigo),
    solid(circle(48, 52.5, 4.5), paint.gold, { width: 1.5, depth: 3 }),
  ];
}

export function airplane() {
  // The plane is drawn flying level to the right around 0, 0, then turned to climb: its nose at
  // 43, 1 lands near 87, 21.
  const at = points => put(points, 51, 44, -34), wing = { depth: 6, ink: '#28477f' };
  const hull = at([[-41, -5], [-28, -12], [10, -16], [31, -12], [43, 1, 0.8], [34, 12], [6, 15], [-26, 8], [-41, 2]]);
  // The far wing comes before the hull and the near wing after it, which gives the depth. The blue
  // belly is wider than the hull and is cut to it. For the windows only the centres are turned, as
  // a circle looks the same at any angle.
  return [
    thread([[17, 67], [6, 71], [7, 81], [14, 86]], [16, 88, 5.4], 4),
    solid(at([[0, -12], [22, -12], [-3, -38, 0.5], [-16, -37, 0.5]]), '#4f94d6', wing),
    solid(hull, '#fff3e4', { ink: '#4f4a86', depth: 8 }),
    inside(hull, fill(at([[-50, 3], [-10, 6], [20, 7], [50, 4], [50, 24], [-50, 24]]), '#8cc6ee')),
    solid(at([[-20, -11], [-36, -7], [-43, -23, 0.4], [-35, -25, 0.4]]), '#4f94d6', wing),
    solid(at([[-5, 6], [19, 5], [-9, 40, 0.5], [-24, 39, 0.5]]), '#4f94d6', wing),
    [-13, -2, 9].map(x => fill(circle(...at([[x, -5]])[0], 2.9), '#37438c')),
    fill(at([[20, -12], [30, -10], [37, -2, 0.3], [22, -2, 0.3]]), '#37438c'),
  ];
}

/**
 * The gold cap goes under the case, which starts at about y 14 and hides its foot. The cells are
 * 14.5 high and 17 apart, leaving gaps of 2.5; the bolt lies over all three.
 */
export const battery = () => [
  solid([[35, 4, 0.4], [59, 4, 0.4], [60, 18], [34, 18]], paint.gold, { depth: 4 }),
  solid(leaf(47, 53, 58, 78, 0, 9), '#f4e9f2', { ink: '#5b4a7c', depth: 8 }), fill(leaf(47, 53, 46, 66, 0, 5), '#352b6b'),
  [37, 54, 71].map(y => solid(leaf(47, y, 40, 14.5, 0, 3), '#74cc5e', { width: 0, depth: 4 })),
  fill([[52, 36, 0], [36, 57, 0], [46, 57, 0], [42, 74, 0], [59, 51, 0], [49, 51, 0]], '#fffaf0'),
  thread([[62, 12], [73, 12], [78, 21], [78, 30]], [78, 34, 5], 3.6),
];

/**
 * The ribbon tails start at y 78, behind the badge, whose edge reaches 85 there. The badge has 24
 * points, 15 degrees apart, in turn 41 and 36.5 from the centre, which gives twelve scallops. The
 * tick is stroked twice, the dark one shifted to act as a shadow.
 */
export const check_mark = () => [
  body([[brush([[46, 78], [38, 86], [35, 94]], [7, 8, 8]), paint.thread], [brush([[47, 78], [56, 86], [60, 93]], [7, 8, 8]), paint.thread]],
    { width: 1.8, depth: 3 }),
  solid(smooth(Array.from({ length: 24 }, (_, i) => polar(47, 44, i * 15, i % 2 ? 36.5 : 41))), '#43a774', { depth: 10 }),
  [['#27695f', 13, { transform: 'translate(1 2)' }], ['#fffaf0', 11]].map(pen => stroke([[27, 45, 0], [41, 59, 0], [67, 30, 0]], ...pen)), bead(47, 83, 5.4),
];

/**
 * The glass is painted after the socket and overlaps it from y 66 to 70, so no gap opens between
 * them. The filament ends at 69, just within the glass.
 */
export const light_bulb = () => [
  solid([[35, 66, 0.2], [61, 66, 0.2], [60, 84], [54, 92], [42, 92], [36, 84]], '#8d83b5', { depth: 5 }),
  stroke('M37 74.5l22 -2M38 82l20 -2', '#574a86', 2.6),
  solid([[47, 4], [68, 10], [81, 29], [77, 48], [64, 61], [61, 70, 0.4], [35, 70, 0.4], [32, 61], [18, 48], [14, 29], [27, 10]], '#ffd75e',
    { depth: 10, warm: 0.9 }),
  dab([[24, 36], [26, 24], [36, 15]], 6, '#fffaf0'),
  stroke([[41, 69], [40, 54], [33, 44], [40, 38], [48, 48], [56, 38], [63, 44], [56, 54], [55, 69]], paint.thread, 3.4),
];

export function locked() {
  const bow = [[28, 48], [27, 28], [36, 14], [48, 10], [60, 14], [68, 28], [67, 48]];
  // The bow is stroked 15 wide in the line colour, then 10.4 wide, leaving a dark rim. Its open
  // ends at y 48 vanish under the lock body. The keyhole is two fills of one colour that overlap
  // from y 64 to 68.
  return [
    stroke(bow, line(paint.stone), 15, { transform: 'translate(0.8 1.2)' }), stroke(bow, '#b9b0cf', 10.4), dab([[26, 34], [31, 20], [42, 12]], 3.4, '#fff'),
    solid([[16, 42, 0.5], [47, 39], [79, 42, 0.5], [84, 64], [78, 88, 0.5], [47, 92], [16, 88, 0.5], [10, 64]], paint.gold, { depth: 11, warm: 0.8 }),
    fill(circle(47, 61, 7), '#6a2f3c'), fill([[44, 64, 0.2], [50, 64, 0.2], [53, 78, 0.3], [41, 78, 0.3]], '#6a2f3c'),
    thread([[62, 30], [68, 33], [74, 30]], null, 4.4), thread([[70, 33], [77, 39], [76, 48]], [76, 52, 5.2], 3.6),
  ];
}

/**
 * The handle is first: it starts about 30 from the centre of the lens, under the gold rim, which
 * lies between 25.5 and 34. A start further out than 34 would leave it detached.
 */
export const magnifier = () => [
  solid(brush([[58, 60], [71, 74], [85, 88]], [12, 17, 14]), '#b0603f', { depth: 5 }), thread([[66, 80], [71, 77], [76, 69]], [72, 76, 5], 5),
  solid(circle(38, 38, 34), paint.gold, { depth: 7 }), solid(circle(38, 38, 25.5), '#bfe4f6', { width: 1.8, ink: '#8a4f36', depth: 8 }),
  dab([[20, 40], [22, 28], [33, 20]], 6, '#fff'), fill(star(46, 45, 9), '#fff'),
];
