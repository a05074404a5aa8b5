/*
 * Draws a snake from brushed strokes for neck and tail and from ellipses for its coils, without
 * the shoulders the other animals share. Icon and portrait each define their own `coil`, because
 * pen and spot size differ, but both use `head`. In both, the coils are painted after neck and
 * tail and hide their lower ends, and the head comes after the thread.
 */
import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse } from '../../kit/path.mjs';
import { backdrop, dab, dabs, fill, inside, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { eye, jingle, thread } from '../../kit/parts.mjs';
import { flower, hill, leaf, orb } from '../../kit/land.mjs';

const skin = '#93c34f', belly = '#fdf0b8', mark = '#f08a4a', ink = '#2c5a48';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const skull = [[44, 4], [59, 6], [69, 17], [71, 30], [62, 41], [42, 46], [20, 43], [9, 34], [11, 22], [21, 11], [32, 5]];
  // The forked tongue is stroked twice on the same path: 4.4 wide in dark, then 2.4 in light,
  // which leaves a rim of 1 on either side. It starts inside the skull's outline, so the skull
  // must follow to hide the root.
  return [
    stroke('M21 40q-5 5 -11 6m6 -2q0 4 -3 8', '#7c1f3f', 4.4), stroke('M21 40q-5 5 -11 6m6 -2q0 4 -3 8', '#f0565a', 2.4),
    solid(skull, skin, { ...pen, ink }), inside(skull, fill([[36, 2], [46, 2], [46, 9], [41, 16, 0.4], [36, 9]], mark)),
    eye(25, 22, 6.6, 0.9, iris), eye(52, 22, 7.4, 1, iris),
    stroke('M17 33.5q10 6.5 18 1.5q9 5 21 -2', ink, 2.4), fill(circle(31, 29.5, 1.2), ink), fill(circle(38, 29.5, 1.2), ink),
  ];
}

export function icon() {
  const pen = { ...pens.icon, ink }, neck = brush([[46, 36], [55, 48], [58, 60], [50, 76]], [24, 23, 24, 26]);
  // `marks` are places on the whole drawing, not offsets from the coil's centre: [19, 85] lies
  // near the left end of the coil centred on (45, 82). The ellipse is repeated as the edge that
  // cuts the spots.
  const coil = (x, y, rx, ry, marks) => [
    solid(ellipse(x, y, rx, ry), skin, pen),
    inside(ellipse(x, y, rx, ry), marks.map(([mx, my]) => fill(ellipse(mx, my, 5.4, 3), mark))),
  ];
  // The lower coil comes first and the upper one over it. The neck ends at y = 76, within the
  // upper coil, which spans 60 to 80 and so covers that end.
  return [
    solid(brush([[68, 86], [83, 82], [89, 73], [87, 63]], [14, 11, 7, 2]), skin, pen),
    solid(neck, skin, pen), inside(neck, dab([[36, 42], [46, 52], [47, 66], [40, 78]], [16, 16, 17, 18], belly)),
    coil(45, 82, 38, 11.5, [[19, 85], [43, 88], [67, 86]]), coil(48, 70, 28, 10, [[32, 73], [57, 74]]),
    thread([[38, 49], [46, 54], [57, 54], [65, 48]], [47, 56, 4.8]),
    head(pens.icon),
  ];
}

/** Coiled among summer flowers. */
export function portrait() {
  const pen = { ...pens.figure, ink, depth: 24 }, neck = brush([[236, 170], [262, 230], [276, 300], [262, 380]], [88, 84, 92, 104]);
  // Works as in the icon, with larger spots, again placed on the whole drawing.
  const coil = (x, y, rx, ry, marks) => [
    solid(ellipse(x, y, rx, ry), skin, pen), inside(ellipse(x, y, rx, ry), marks.map(([mx, my]) => fill(ellipse(mx, my, 24, 13), mark))),
  ];
  // Unlike in the icon, the lower coil is painted second and lies in front. Two beds of flowers
  // frame the body, one before it in the list and one after. The belly lines are five rows 26
  // apart: y = 228 gives (190, 222), (230, 230), (262, 220).
  return [
    backdrop('#2f66a8', '#7cc0dc', '#fbe6b8'), orb(392, 92, 44, '#fff3c9'),
    hill([[-20, 300], [120, 262], [280, 290], [500, 256]], '#4f9f8c'),
    [[60, 250, 34, '#f7c2cf', 20], [424, 244, 38, '#fff3e0', 0], [24, 330, 30, paint.violet, 40], [462, 330, 32, paint.peony, 10]]
      .map(([x, y, r, colour, turn]) => [leaf(x, y + r, r * 2, 70, '#3f8f6a'), leaf(x, y + r, r * 2, 120, '#5aa86a'), flower(x, y, r, colour, { turn })]),
    solid(brush([[380, 430], [430, 410], [452, 360], [436, 316]], [56, 46, 30, 4]), skin, pen),
    solid(neck, skin, pen), inside(neck, dab([[196, 180], [222, 240], [232, 310], [212, 390]], [62, 60, 66, 74], belly),
      dabs([228, 254, 280, 306, 332].map(y => [[190, y - 6], [230, y + 2], [262, y - 8]]), 5, '#d9b878', { opacity: 0.8 })),
    coil(232, 400, 150, 52, [[128, 382], [204, 366], [318, 376]]), coil(226, 462, 206, 56, [[96, 446], [190, 432], [286, 434], [370, 450]]),
    thread([[204, 254], [244, 276], [290, 274], [318, 250]], null, 15), jingle(250, 300, 24),
    move(84, 36, head(pens.close, '#a85a2e'), 3.7),
    [[54, 430, 40, paint.peony, 0], [118, 470, 30, '#fff3e0', 30], [420, 448, 42, '#f7b45c', 16], [352, 476, 28, '#f7c2cf', 0]]
      .map(([x, y, r, colour, turn]) => [leaf(x, y, r * 1.9, 200, '#3f8f6a'), leaf(x, y, r * 1.9, -20, '#5aa86a'), flower(x, y, r, colour, { turn })]),
  ];
}
