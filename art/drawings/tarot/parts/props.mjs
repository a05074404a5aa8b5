// Cups, water, lilies, dawn light and the two towers, which several cards share.
import { light, line, paint } from '../../../kit/palette.mjs';
import { brush, circle, ellipse, mirrored, polygon, sample } from '../../../kit/path.mjs';
import { dab, fill, move, pens, solid, stroke } from '../../../kit/draw.mjs';
import { polar, put } from '../../../kit/emblems.mjs';

/** A goblet full of `drink`, the middle of its stem at x, y and its rim 62 above. */
export function goblet(x, y, turn, metal, drink) {
  const shape = mirrored([[0, -62], [29, -62, 0.2], [27, -40], [14, -24], [4.5, -18, 0.5], [4.5, 18, 0.5], [19, 28, 0.2], [0, 30]], 0);
  return [
    solid(put(shape, x, y, turn), metal, { ...pens.scene, width: 1.7, depth: 7 }),
    move(x, y, [
      fill(ellipse(0, -62, 29, 7), light(metal, 0.5), { stroke: line(metal), strokeWidth: 1.4 }), fill(ellipse(0, -61.5, 24, 4.6), drink),
      stroke('M-25 -45Q0 -35 25 -45', line(metal), 3.4, { strokeDasharray: '0.1 8', opacity: 0.6 }),
    ], 1, turn),
  ];
}

/** Water poured along `points`. */
export const stream = (points, widths) => [
  fill(brush(points, widths), '#8fe0f5', { stroke: '#3a8fc8', strokeWidth: 1.3 }), dab(points, widths[1] * 0.36, '#ffffff'),
  sample(points, 7).slice(2).map(([x, y], i) => fill(circle(x + (i % 2 ? 13 : -13), y, 1.6 + i % 3 * 0.6), '#d8f6ff')),
];

/** Rings on water around x, y. */
export const ripples = (x, y, radii) => radii.map((r, i) => stroke(ellipse(x, y, r, r * 0.22), '#e3fbff', 2, { opacity: 0.85 - i * 0.22 }));

/** A white lily seen from the front. */
export const lily = (x, y, r) => [
  [30, 150, 270, 90, 210, 330].map(turn => solid(put([[0, 0], [0.45, -0.26], [1, 0.06, 0.1], [0.5, 0.24]], x, y, turn + x, r), '#fff6e6',
    { ...pens.scene, width: 1.1, depth: 3, ink: '#5a6f8a' })),
  fill(circle(x, y, r * 0.16), '#cfe07a'),
  [0, 72, 144, 216, 288].map(turn => polar(x, y, turn, r * 0.34)).map(tip => stroke([[x, y], tip], '#b8c860', 1.4) + fill(circle(...tip, 2.4), paint.apricot)),
];

/** Dawn spreading from x, y in soft rings of the given radii, with fine gold rays between the first and the last. */
export const daybreak = (x, y, radii, colour) => [
  radii.map(r => fill(circle(x, y, r), colour, { opacity: 0.13 })),
  Array.from({ length: 48 }, (_, i) =>
    dab([0, 0.3, i % 2 ? 0.55 : 1].map(far => polar(x, y, i * 7.5, radii[0] + far * (radii.at(-1) - radii[0]))), 1.8, colour, { opacity: 0.55 })),
];

/** A watchtower with one lit window, from its battlements at x, `top` down to `foot`. */
export function tower(x, top, foot, colour, width = 22) {
  const at = points => polygon(points.map(([u, v]) => [x + u * width, top + v * width])), pen = { ...pens.scene, width: 1.5, depth: 9 }, tall = (foot - top) / width;
  return [
    solid(at([[-0.85, 0.8], [0.85, 0.8], [1.1, tall], [-1.1, tall]]), colour, pen),
    solid(at(mirrored([[0, 0], [0.26, 0], [0.26, 0.4], [0.66, 0.4], [0.66, 0], [1.2, 0], [1.2, 0.9], [0.9, 1.2], [0, 1.2]], 0)), colour, { ...pen, depth: 5 }),
    [[-0.7, 3.3], [0.1, 3.9], [-0.5, 4.6]].map(([u, v]) => fill(at([[u, v], [u + 0.6, v], [u + 0.6, v + 0.2], [u, v + 0.2]]), line(colour), { opacity: 0.4 })),
    move(x, top + width * 2.2, fill('M-6 12V-4a6 6 0 0 1 12 0V12Z', paint.gold), width / 22),
  ];
}
