import { paint } from '../../kit/palette.mjs';
import { ellipse } from '../../kit/path.mjs';
import { body, fill, pens, solid, stroke } from '../../kit/draw.mjs';
import { blush, eye, thread } from '../../kit/parts.mjs';

const feather = '#fff1dd', comb = '#e2483f', ink = '#83506a', red = '#7c1f3f';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const crest = [[28, 32], [20, 20], [24, 9], [34, 13, 0.3], [38, 2], [50, 3], [54, 12, 0.3], [64, 4], [76, 10], [73, 20, 0.3], [84, 22], [82, 34], [64, 38]];
  const skull = [[46, 22], [63, 25], [75, 38], [78, 54], [80, 72], [50, 80], [22, 74], [14, 58], [16, 40], [28, 26]];
  return [
    solid(crest, comb, { ...pen, ink: red }), solid(skull, feather, { ...pen, ink }),
    body([[[[30, 62], [37, 64], [38, 76], [31, 82], [24, 76], [25, 66]], comb], [[[38, 62], [46, 64], [49, 75], [43, 82], [36, 76]], comb]], { ...pen, ink: red, depth: 5 }),
    eye(24, 46, 6.2, 0.88, iris), eye(55, 46, 7.2, 1, iris), blush(62, 58, 6),
    solid([[36, 46], [46, 54], [42, 62], [26, 68, 0.3], [17, 67, 0.2], [22, 58], [28, 49]], '#f8b13e', { ...pen, depth: 5 }),
    stroke('M21 63q12 0 22 -4', '#9c4a2a', 2),
  ];
}

export const icon = () => [
  solid([[22, 60], [78, 56], [88, 80], [84, 92, 0.2], [74, 86, 0.3], [66, 94, 0.2], [56, 87, 0.3], [46, 94, 0.2], [37, 87, 0.3], [27, 93, 0.2], [16, 80]], '#e98b45', pens.icon),
  thread([[18, 78], [36, 83], [54, 84], [72, 81], [84, 75]], [56, 86, 4.8]),
  head(pens.icon),
];
