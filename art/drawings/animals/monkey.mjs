import { paint } from '../../kit/palette.mjs';
import { circle, ellipse } from '../../kit/path.mjs';
import { body, fill, inside, pens, solid, stroke } from '../../kit/draw.mjs';
import { blush, bust, eye } from '../../kit/parts.mjs';

const fur = '#96583f', skin = '#fbcfa2', ink = '#4f2434';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const skull = [[32, 13], [38, 9], [39, 1, 0.3], [48, 8], [57, 5, 0.3], [57, 14], [69, 20], [78, 34], [79, 52], [71, 68], [54, 78], [34, 77], [17, 68], [10, 52], [12, 33], [20, 20]];
  const mask = [[42, 33], [49, 27], [62, 27], [70, 38], [67, 50], [72, 61], [62, 73], [42, 77], [22, 72], [12, 61], [17, 50], [14, 38], [22, 27], [35, 27]];
  const mouth = [[20, 59, 0.4], [40, 63], [63, 58, 0.4], [57, 69], [42, 73], [27, 69]];
  return [
    body([[ellipse(9, 46, 9, 11), fur], [ellipse(82, 46, 12, 13), fur]], { ...pen, ink }),
    fill(ellipse(8.5, 46, 5, 7), '#f2a98a'), fill(ellipse(84, 46, 7, 8.4), '#f2a98a'),
    solid(skull, fur, { ...pen, ink }), solid(mask, skin, { ...pen, width: pen.width * 0.5, ink: '#7a3b36', depth: 7 }),
    eye(29, 43, 6.8, 0.92, iris), eye(55, 43, 7.4, 1, iris),
    fill(ellipse(38.5, 53, 1.7, 1.3), ink), fill(ellipse(44.5, 53, 1.7, 1.3), ink),
    fill(mouth, '#7d2440'), inside(mouth, fill([[18, 56], [40, 60], [66, 55], [62, 64], [42, 67.5], [22, 64]], '#fffaf0'), fill(ellipse(43, 74, 11, 5), paint.peony)),
    stroke('M18 58.5q22 8 47 -1.5', ink, 2.2), blush(20, 53, 4.6), blush(64, 52, 5),
  ];
}

export const icon = () => [bust(47, fur, 21), head(pens.icon)];
