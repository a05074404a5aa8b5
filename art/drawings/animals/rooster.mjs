import { ellipse } from '../../kit/path.mjs';
import { body, fill, pens, solid, stroke } from '../../kit/draw.mjs';
import { blush, eye, thread } from '../../kit/parts.mjs';

const feather = '#fff1dd', comb = '#e2483f', hackle = '#eaa23f', ink = '#83506a', red = '#7c1f3f';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const crest = [[28, 30], [19, 20], [22, 10], [33, 13, 0.3], [36, 3], [48, 2], [53, 11, 0.3], [62, 4], [73, 9], [71, 20, 0.3], [82, 21], [82, 33], [64, 38]];
  const skull = [[46, 20], [63, 23], [75, 36], [77, 52], [70, 67], [48, 73], [24, 69], [14, 56], [16, 38], [28, 24]];
  const wattles = [[[28, 60], [35, 62], [35, 75], [29, 80], [22, 75], [23, 65]], [[37, 60], [45, 61], [48, 73], [41, 80], [34, 74]]];
  return [
    solid(crest, comb, { ...pen, ink: red }), solid(skull, feather, { ...pen, ink }),
    body(wattles.map(shape => [shape, comb]), { ...pen, ink: red, depth: 5 }),
    eye(24, 43, 6.2, 0.86, iris), eye(54, 43, 7.4, 1, iris), blush(61, 55, 6),
    solid([[36, 44], [44, 50], [43, 58], [30, 63], [15, 65, 0.15], [21, 56], [27, 47]], '#f8b13e', { ...pen, width: pen.width * 0.8, depth: 5 }),
    stroke('M20 61.5q12 -0.5 21 -5', '#9c4a2a', 2), fill(ellipse(32, 51, 1.3, 1), '#9c4a2a'),
  ];
}

export const icon = () => [
  solid([[24, 56], [74, 54], [83, 70], [88, 88, 0.2], [76, 85, 0.4], [68, 94, 0.2], [58, 87, 0.4], [48, 94, 0.2], [38, 87, 0.4], [27, 92, 0.2], [20, 84], [13, 84, 0.2], [17, 70]],
    hackle, pens.icon),
  thread([[19, 74], [36, 81], [54, 82], [70, 78], [80, 71]], [57, 84, 4.8]),
  head(pens.icon),
];
