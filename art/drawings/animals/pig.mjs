import { ellipse } from '../../kit/path.mjs';
import { body, fill, pens, solid, stroke } from '../../kit/draw.mjs';
import { blush, bust, eye } from '../../kit/parts.mjs';

const skin = '#f8b0b4', ink = '#8c3a5c', deep = '#ef8794';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const skull = [[46, 15], [65, 18], [80, 32], [85, 50], [78, 67], [62, 77], [42, 79], [22, 75], [9, 64], [6, 48], [12, 30], [27, 18]];
  const ears = [[[14, 34], [8, 20], [9, 7, 0.5], [14, 5, 0.5], [27, 10], [34, 20]], [[56, 20], [66, 8], [82, 5, 0.5], [86, 8, 0.5], [87, 22], [79, 36]]];
  return [
    body([...ears, skull].map(shape => [shape, skin]), { ...pen, ink }),
    fill([[16, 27], [13, 14], [25, 17]], deep), fill([[66, 18], [82, 11], [79, 28]], deep),
    eye(21, 41, 6.6, 0.92, iris), eye(60, 41, 7.2, 1, iris), blush(14, 57, 6), blush(70, 57, 7),
    solid([[38, 46], [52, 48], [58, 57], [52, 67], [37, 69], [22, 66], [17, 56], [24, 48]], deep, { ...pen, ink, width: pen.width * 0.8, depth: 6 }),
    fill(ellipse(30, 57.5, 3.2, 4.6), ink), fill(ellipse(45, 57.5, 3.4, 4.6), ink), stroke('M28 73q10 5 20 -.5', ink, 2.4),
  ];
}

export const icon = () => [bust(47, skin, 22), head(pens.icon)];
