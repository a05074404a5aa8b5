// What stands behind the animals: moon, hills, leaves and flowers, drawn for 480 × 480.
import { light, paint, shade } from './palette.mjs';
import { brush, circle, ellipse } from './path.mjs';
import { dab, dabs, fill, glow, pens, solid } from './draw.mjs';

const pen = { ...pens.figure, width: 2.6, depth: 12 };

/** A full moon or a low sun with its light. */
export const orb = (x, y, r, colour, shine = colour) =>
  glow(x, y, r * 1.8, shine, 0.7) + solid(circle(x, y, r), colour, { ...pen, ink: shade(colour, 0.25), width: 1.6, depth: 18, dark: 0.4 });

/** A hill under the ridge `points`, down to the lower edge. */
export const hill = (points, colour) => solid([...points, [points.at(-1)[0], 520, 0.1], [points[0][0], 520, 0.1]], colour,
  { ...pen, depth: 20 });

/** A leaf from its stalk at x, y towards `turn` degrees. */
export function leaf(x, y, length, turn, colour, width = length * 0.44) {
  const a = turn * Math.PI / 180, ux = Math.cos(a), uy = Math.sin(a);
  const at = (u, v) => [x + ux * u * length - uy * v * width, y + uy * u * length + ux * v * width];
  return solid([at(0, 0), at(0.3, 0.46), at(0.66, 0.4), [...at(1, 0.06), 0.2], at(0.66, -0.36), at(0.3, -0.5)], colour, { ...pen, depth: 6 })
    + dab([at(0.06, 0), at(0.5, 0.03), at(0.86, 0.02)], length * 0.05, light(colour, 0.6), { opacity: 0.8 });
}

/** A branch along `points` with leaves [place along it (0 to 1), length, turn in degrees, colour]. */
export function branch(points, width, leaves) {
  const at = t => {
    const u = t * (points.length - 1), i = Math.min(points.length - 2, Math.floor(u));
    return [0, 1].map(k => points[i][k] + (points[i + 1][k] - points[i][k]) * (u - i));
  };
  return solid(brush(points, width), '#7a4a52', pen) + leaves.map(([t, length, turn, green]) => leaf(...at(t), length, turn, green)).join('');
}

/** A flower seen from the front. */
export function flower(x, y, r, colour, { petals = 5, heart = paint.gold, turn = 0 } = {}) {
  const petal = i => {
    const a = (turn + i * 360 / petals) * Math.PI / 180, wide = Math.PI / petals * 0.95;
    const at = (d, side) => [x + Math.cos(a + side * wide) * r * d, y + Math.sin(a + side * wide) * r * d];
    return solid([at(0.1, 0), at(0.62, -0.9), at(0.98, -0.6), at(0.92, 0), at(0.98, 0.6), at(0.62, 0.9)], colour, { ...pen, width: 2, depth: 5 });
  };
  return Array.from({ length: petals }, (_, i) => petal(i)).join('') + solid(circle(x, y, r * 0.28), heart, { ...pen, width: 1.6, depth: 4 })
    + fill(ellipse(x - r * 0.08, y - r * 0.1, r * 0.08, r * 0.06), '#fffaf0');
}

/** Blades of grass at [x, y, height]. */
export function grass(tufts, colour) {
  const blades = [[-0.5, 0.76], [-0.16, 0.94], [0.2, 1], [0.55, 0.7]]; // how far each leans, how tall it is
  return dabs(tufts.flatMap(([x, y, h]) => blades.map(([lean, tall]) =>
    [[x + lean * 12, y], [x + lean * h * 0.5, y - h * tall * 0.6], [x + lean * h, y - h * tall]])), 9, colour);
}
