import { brush, circle, ellipse } from '../../kit/path.mjs';
import { dab, fill, inside, pens, solid, stroke } from '../../kit/draw.mjs';
import { eye, thread } from '../../kit/parts.mjs';

const skin = '#93c34f', belly = '#fdf0b8', mark = '#f08a4a', ink = '#2c5a48';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const skull = [[44, 4], [59, 6], [69, 17], [71, 30], [62, 41], [42, 46], [20, 43], [9, 34], [11, 22], [21, 11], [32, 5]];
  return [
    stroke('M21 40q-5 5 -11 6m6 -2q0 4 -3 8', '#7c1f3f', 4.4), stroke('M21 40q-5 5 -11 6m6 -2q0 4 -3 8', '#f0565a', 2.4),
    solid(skull, skin, { ...pen, ink }), inside(skull, fill([[36, 2], [46, 2], [46, 9], [41, 16, 0.4], [36, 9]], mark)),
    eye(25, 22, 6.6, 0.9, iris), eye(52, 22, 7.4, 1, iris),
    stroke('M17 33.5q10 6.5 18 1.5q9 5 21 -2', ink, 2.4), fill(circle(31, 29.5, 1.2), ink), fill(circle(38, 29.5, 1.2), ink),
  ];
}

export function icon() {
  const pen = { ...pens.icon, ink }, neck = brush([[46, 36], [55, 48], [58, 60], [50, 76]], [24, 23, 24, 26]);
  const coil = (x, y, rx, ry, marks) => [
    solid(ellipse(x, y, rx, ry), skin, pen),
    inside(ellipse(x, y, rx, ry), marks.map(([mx, my]) => fill(ellipse(mx, my, 5.4, 3), mark))),
  ];
  return [
    solid(brush([[68, 86], [83, 82], [89, 73], [87, 63]], [14, 11, 7, 2]), skin, pen),
    solid(neck, skin, pen), inside(neck, dab([[36, 42], [46, 52], [47, 66], [40, 78]], [16, 16, 17, 18], belly)),
    coil(45, 82, 38, 11.5, [[19, 85], [43, 88], [67, 86]]), coil(48, 70, 28, 10, [[32, 73], [57, 74]]),
    thread([[38, 49], [46, 54], [57, 54], [65, 48]], [47, 56, 4.8]),
    head(pens.icon),
  ];
}
