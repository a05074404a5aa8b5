// What the gods of Egypt wear.
import { paint } from '../../../kit/palette.mjs';
import { circle } from '../../../kit/path.mjs';
import { fill, inside, pens, solid, stroke } from '../../../kit/draw.mjs';

/** A broad collar hanging from x, y in rows of `colours`, the outermost first and beaded. */
export function collar(x, y, radius, colours) {
  const row = r => `M${x - r} ${y}A${r} ${r * 0.85} 0 0 0 ${x + r} ${y}Q${x} ${y - 22} ${x - r} ${y}Z`;
  return [
    colours.map((colour, i) => solid(row(radius * (1 - i * 0.18)), colour, { ...pens.scene, width: 1.2, depth: 4 })),
    Array.from({ length: 13 }, (_, i) => (i + 1) * Math.PI / 14)
      .map(a => fill(circle(x + Math.cos(a) * radius * 0.91, y + Math.sin(a) * radius * 0.775, 2.4), paint.powder)),
  ];
}

/** A piece of a wig, banded with gold between the heights `from` and `to`. */
export const wig = (shape, colour, [from, to]) => [
  solid(shape, colour, { ...pens.scene, depth: 9 }),
  inside(shape, Array.from({ length: Math.floor((to - from) / 15) + 1 }, (_, i) => stroke(`M-560 ${from + i * 15}H560`, paint.gold, 4))),
];
