// Robes, in the measure of parts/head.mjs.
import { light, line, paint } from '../../../kit/palette.mjs';
import { ellipse, flip, mirrored } from '../../../kit/path.mjs';
import { dabs, fade, fill, inside, pens, solid, stroke } from '../../../kit/draw.mjs';
import { put } from '../../../kit/emblems.mjs';

/** A piece of cloth. `folds` are lines of points, `hems` lines that get a border of `trim`; `pattern` is any art printed on it. */
export function drape(shape, colour, { folds = [], hems = [], trim = paint.gold, pattern, ...pen } = {}) {
  const ridges = folds.map(fold => fold.map(([x, y]) => [x - 5, y - 2]));
  const borders = hems.map(hem => stroke(hem, trim, 11) + stroke(hem, line(trim), 3, { opacity: 0.6, strokeDasharray: '0.1 8' }));
  return [
    solid(shape, colour, { ...pens.scene, depth: 15, ...pen }),
    inside(shape, dabs(ridges, 4, light(colour, 0.5), { opacity: 0.4 }), dabs(folds, 6, pen.ink ?? line(colour), { opacity: 0.32 }), pattern, borders),
  ];
}

/** The upper body from the front, under a head at x, y: shoulders 72 below it, the waist 175. */
export const bodice = (x, y, shoulders = 50, waist = 34) => mirrored([[0, 94], [16, 86], [27, 67, 0.3], [shoulders, 76], [shoulders - 2, 116], [waist + 4, 150],
  [waist, 184, 0.3], [0, 188]], 0).map(([u, v, ...rest]) => [x + u, y + v, ...rest]);

/** A sleeve from the shoulder to its opening, which is `width` across. Draw it over the arm; the options are those of `drape`. */
export function sleeve([x, y], [endX, endY], colour, { width = 40, ...more } = {}) {
  const long = Math.hypot(endX - x, endY - y), w = width / 2, at = points => put(points, x, y, Math.atan2(endY - y, endX - x) * 180 / Math.PI);
  return drape(at([[-15, 0], [-4, -15], [long * 0.5, -w * 0.5 - 8], [long, -w, 0.2], [long + 5, 0], [long, w, 0.2], [long * 0.5, w * 0.5 + 8], [-4, 15]]),
    colour,
    { folds: [at([[6, 2], [long * 0.5, 4], [long, 7]])], hems: [at([[long - 4, -w - 4], [long + 1, 0], [long - 4, w + 4]])], depth: 8, width: 1.7, ...more });
}

/** The skirt of someone seated, seen from the front, from the waist at x, y down to `floor`; the options are those of `drape`. */
export function lap(x, y, floor, colour, { width = 84, pattern, ...more } = {}) {
  const knee = y + 52, at = points => points.map(([u, ...rest]) => [x + u * width, ...rest]), both = points => [at(points), at(flip(points))];
  const shins = at([[-1.2, knee - 6, 0], [-0.6, knee + 8], [0, knee - 4], [0.6, knee + 8], [1.2, knee - 6, 0], [1.2, floor, 0], [-1.2, floor, 0]]);
  return drape(at(mirrored([[0, y], [0.44, y, 0.3], [0.84, y + 22], [1.02, knee], [0.95, knee + 48], [0.86, floor - 56], [1.06, floor - 8, 0.3],
    [0.76, floor + 1],
    [0.42, floor - 4], [0, floor + 2]], 0)), colour, {
    folds: [
      at([[-0.8, knee - 22], [-0.4, knee - 24], [0, knee - 16], [0.4, knee - 24], [0.8, knee - 22]]),
      ...[0, 1, 2].map(i => at([[0.42 + i * 0.08, knee + 8 + i * 16], [0.1 + i * 0.04, knee + 36 + i * 38], [-0.46 + i * 0.04, knee + 42 + i * 56]])),
      ...both([[0.86, knee + 24], [0.7, knee + 100], [0.8, floor]]), at([[0.62, knee + 44], [0.5, knee + 110], [0.44, floor]]),
      at([[-0.62, knee + 36], [-0.56, knee + 110], [-0.44, floor]]),
    ],
    pattern: [
      fill(shins, fade([[0, line(colour), 0], [0.14, line(colour), 0.2], [0.8, line(colour), 0]])),
      [-0.62, 0.6].map(u => fill(ellipse(x + u * width, knee - 6, 42, 22),
        fade([[0, light(colour, 0.4), 0.5], [1, light(colour, 0.5), 0]], { ball: [0.5, 0.5, 0.5] }))),
      pattern,
    ],
    hems: [at([[-1.2, floor - 22], [-0.76, floor - 12], [-0.42, floor - 17], [0, floor - 11], [0.42, floor - 17], [0.76, floor - 12], [1.2, floor - 22]])],
    depth: 20, ...more,
  });
}
