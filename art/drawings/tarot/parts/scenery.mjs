// Skies, mountains, stone and flowers that several cards share.
import { light, line, paint, shade } from '../../../kit/palette.mjs';
import { circle, curl, polygon, star } from '../../../kit/path.mjs';
import { body, dab, fade, fill, glow, inside, pens, solid, stroke } from '../../../kit/draw.mjs';
import { around, polar } from '../../../kit/emblems.mjs';

/** A number from 0 to 1 that looks random and is the same at every rendering. */
export const chance = seed => Math.abs(Math.sin(seed * 12.9898) * 43758.5453) % 1;

/** `count` stars strewn over a box. */
export const starfield = ([left, top, right, bottom], count, colour = '#fff3d0') => Array.from({ length: count }, (_, i) => {
  const x = left + (right - left) * ((i * 0.618 + chance(i + 1) * 0.1) % 1), y = top + (bottom - top) * (i + 0.5) / count;
  return fill(i % 4 ? circle(x, y, 0.9 + chance(i + 7)) : star(x, y, 4 + 4 * chance(i + 3)), colour, { opacity: 0.9 });
});

/** Beams of light from x, y that fade out at `radius`. */
export const rays = (x, y, radius, count, colour, strength = 0.4) => inside(
  Array.from({ length: count }, (_, i) => polygon([[x, y], ...[-0.25, 0.25].map(side => polar(x, y, (i + side) * 360 / count - 90, radius * 1.1))])).join(''),
  fill(circle(x, y, radius), fade([[0, colour, strength], [0.5, colour, strength * 0.7], [1, colour, 0]], { ball: [0.5, 0.5, 0.5] })));

/** Mountains [x, y of the summit, half width] standing on `foot`, where they fade into `mist`; `snow` is a colour for their caps. */
export const peaks = (list, foot, colour, { mist = colour, snow } = {}) => list.map(([x, y, width]) => {
  const at = points => points.map(([u, v]) => [x + u * width, y + v * (foot - y)]);
  const shape = polygon(at([[-1, 1], [-0.56, 0.46], [-0.42, 0.42], [-0.16, 0.1], [0, 0], [0.24, 0.26], [0.36, 0.29], [0.62, 0.64], [1, 1]]));
  return fill(shape, colour) + inside(shape,
    snow && fill(polygon(at([[-1, 0], [1, 0], [0.4, 0.36], [0.2, 0.3], [0.08, 0.42], [-0.06, 0.27], [-0.22, 0.38], [-0.28, 0.27], [-0.5, 0.36]])), snow),
    fill(polygon(at([[0, 0], [-0.04, 0.2], [0.1, 0.42], [0.02, 0.6], [0.24, 1], [1, 1], [1, 0]])), shade(colour, 0.6), { opacity: 0.35 }),
    fill(shape, fade([[0.35, mist, 0], [1, mist]])));
});

/** A block of stone, wood or gold between two corners. */
export const block = (left, top, right, bottom, colour, pen) =>
  solid([[left, top, 0.04], [right, top, 0.04], [right, bottom, 0.04], [left, bottom, 0.04]], colour, { ...pens.scene, depth: 8, ...pen });

/** A fluted column with a scrolled capital. */
export const column = (x, top, foot, colour, { width = 26, trim = paint.gold } = {}) => [
  block(x - width, top, x + width, foot, colour, { depth: 16 }),
  [-0.55, 0, 0.55].map(d => stroke(`M${x + d * width} ${top + 44}V${foot - 34}`, shade(colour, 0.5), 3.5, { opacity: 0.45 })),
  block(x - width - 8, foot - 20, x + width + 8, foot, trim), block(x - width - 4, top, x + width + 4, top + 22, trim),
  [-1, 1].map(side => solid(circle(x + side * (width + 2), top + 16, 14), trim, { ...pens.scene, depth: 5 })
    + stroke(curl(x + side * (width + 2), top + 16, 9, { turn: -90, way: side }), shade(trim, 0.5), 1.8)),
];

/** An open rose. */
export const rose = (x, y, r, colour) => [
  body(around(x, y, r * 0.52, 6, x).map(petal => [circle(...petal, r * 0.5), colour]), { width: 1.3, depth: r * 0.3 }),
  [...around(x, y, r * 0.34, 4, y), [x, y]].map(petal => solid(circle(...petal, r * 0.36), light(colour, 0.18), { width: 0.7, depth: r * 0.14 })),
  dab(curl(x, y, r * 0.27, { turn: y }), r * 0.09, line(colour), { opacity: 0.7 }),
];

/** The sign of infinity, shining; `r` is half its width. */
export function infinity(x, y, r, colour = '#ffe9a6') {
  const loop = `M${x} ${y}c${r * 0.4} ${-r * 0.56} ${r} ${-r * 0.52} ${r} 0s${-r * 0.6} ${r * 0.56} ${-r} 0s${-r} ${-r * 0.52} ${-r} 0s${r * 0.6} ${r * 0.56} ${r} 0Z`;
  return [glow(x, y, r * 1.7, colour, 0.55), stroke(loop, '#a8562e', r * 0.22), stroke(loop, colour, r * 0.14)];
}

/** A small flat flower. */
export const blossom = (x, y, r, colour, heart = paint.ochre) =>
  [around(x, y, r * 0.58, 5, x).map(petal => fill(circle(...petal, r * 0.44), colour)), fill(circle(x, y, r * 0.32), heart)];
