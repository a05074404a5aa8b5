// The sphinx of the Chariot and the Wheel.
import { line, paint, shade } from '../../../kit/palette.mjs';
import { brush, circle, ellipse, flip, mirrored } from '../../../kit/path.mjs';
import { body, dab, fill, pens, solid, stroke } from '../../../kit/draw.mjs';
import { blush, thread } from '../../../kit/parts.mjs';
import { wig } from './egypt.mjs';

/** A sphinx sitting upright, its face around 0, 0 and its paws at y 186. `marks` is the colour of its features; `way` the side of its tail. */
export function sphinx(coat, cloth, { marks = paint.ink, ink = line(coat), way = 1 } = {}) {
  // `way` multiplies only the tail's x values, so -1 swings it to the left. `tail[3]` is its tip,
  // where the gold tuft sits; `both` pairs a shape with its mirror image across x 0.
  const pen = { ...pens.scene, ink }, both = points => [points, flip(points)], tail = [[way * 60, 168], [way * 96, 150], [way * 92, 104], [way * 100, 78]];
  // The two drawings are joined with `+` into one piece of markup. The foot lies 8 below `y`, so
  // the forepaws at 180 stand on 188 and the hind ones at 174 on 182, a little further back.
  const paw = (x, y, r) => solid([[x - r, y + 8, 0.4], [x - r * 0.8, y - 10], [x, y - 16], [x + r * 0.8, y - 10], [x + r, y + 8, 0.4]], coat,
    { ...pen, depth: 5 })
    + stroke(`M${x - r * 0.33} ${y + 8}v-11M${x + r * 0.33} ${y + 8}v-11`, ink, 2);
  // The order gives the depth: tail, haunches and hind paws, then the chest, whose legs end at 178
  // under the forepaws. The face goes over the wig and leaves it as a frame. `mirrored` shapes
  // list just the right half, from x 0 back to x 0.
  return [
    body([[brush(tail, [11, 9, 8]), coat], [ellipse(...tail[3], 10, 15), paint.gold]], { ...pen, depth: 4 }),
    both([[20, 100], [58, 104], [78, 140], [70, 176], [20, 176]]).map(haunch => solid(haunch, shade(coat, 0.12), pen)), [-64, 64].map(x => paw(x, 174, 20)),
    solid(mirrored([[0, 30], [40, 44], [50, 90], [42, 136], [40, 178, 0.2], [8, 178, 0.2], [6, 134], [0, 128]], 0), coat, { ...pen, depth: 14 }),
    [-24, 24].map(x => paw(x, 180, 22)),
    wig(mirrored([[0, -58], [36, -50], [56, -16], [70, 34, 0.3], [48, 50, 0.2], [46, 90, 0.3], [24, 92, 0.3], [22, 44, 0.2], [0, 40]], 0), cloth, [-38, 86]),
    thread([[-22, 52], [0, 62], [22, 52]], [0, 68, 8]),
    solid(mirrored([[0, -30], [34, -28, 0.4], [38, 6], [28, 34], [0, 46]], 0), coat, { ...pen, depth: 7, dark: 0.5 }),
    solid(brush([[-38, -24], [0, -32], [38, -24]], [11, 11]), paint.gold, { width: 1.3, depth: 3 }),
    solid(ellipse(0, -40, 7, 11), paint.gold, { width: 1.3, depth: 3 }),
    fill(circle(0, -42, 3), cloth),
    [-1, 1].map(side => [
      blush(side * 23, 18, 8, paint.peony), dab([[side * 7, 2], [side * 14, 8], [side * 22, 7], [side * 33, 0]], 4.4, marks),
      dab([[side * 8, -10], [side * 17, -14], [side * 28, -10]], 2.6, marks),
    ]),
    dab([[-4, 19], [0, 21.5], [4, 19]], 2.6, marks), dab([[-10, 28], [0, 33], [10, 28]], 3, marks),
  ];
}
