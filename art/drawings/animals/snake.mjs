import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse } from '../../kit/path.mjs';
import { body, dab, dabs, fill, inside, pens, solid, stroke } from '../../kit/draw.mjs';
import { blush, eye, thread } from '../../kit/parts.mjs';

const skin = '#8cc152', belly = '#fbeeb6', ink = '#2c5a48';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const skull = [[46, 5], [62, 8], [72, 20], [73, 34], [64, 45], [46, 50], [26, 48], [13, 39], [13, 27], [22, 13], [33, 6]];
  return [
    stroke('M27 45q-3 6 -9 9m5 -4q-1 5 1 8', '#c23a48', 3),
    solid(skull, skin, { ...pen, ink }),
    eye(28, 25, 6.8, 0.9, iris), eye(54, 25, 7.4, 1, iris),
    stroke('M22 38q10 6 18 1q9 5 20 -2', ink, 2.4), fill(circle(35, 33, 1.2), ink), fill(circle(41, 33, 1.2), ink),
  ];
}

export function icon() {
  const coil = (x, y, rx, ry) => solid(ellipse(x, y, rx, ry), skin, { ...pens.icon, ink });
  return [
    solid(brush([[76, 84], [88, 78], [92, 66]], [12, 8, 2]), skin, { ...pens.icon, ink }),
    coil(48, 80, 38, 13), coil(48, 69, 29, 11),
    solid(brush([[46, 36], [52, 50], [46, 62], [36, 68]], [22, 20, 20, 18]), skin, { ...pens.icon, ink }),
    thread([[38, 54], [46, 58], [56, 57], [61, 52]], [48, 60, 4.8]),
    head(pens.icon),
  ];
}
