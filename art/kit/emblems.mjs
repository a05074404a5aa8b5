// Small things that many pictures carry, at any size. Shapes return the outline, things the finished art.
import { line, paint, shade } from './palette.mjs';
import { brush, circle, polygon, smooth, star } from './path.mjs';
import { body, dab, fade, fill, inside, move, solid, stroke } from './draw.mjs';

const rad = degrees => degrees * Math.PI / 180;

// ── shapes ──

/** Points drawn around 0, 0, put at x, y and turned. (Turn points, not finished art: the light must not turn with them.) */
export function put(points, x, y, turn = 0, scale = 1) {
  const c = Math.cos(rad(turn)) * scale, s = Math.sin(rad(turn)) * scale;
  return points.map(([px, py, ...rest]) => [x + px * c - py * s, y + px * s + py * c, ...rest]);
}

/** The point at an angle and a distance from x, y. */
export const polar = (x, y, turn, distance) => [x + Math.cos(rad(turn)) * distance, y + Math.sin(rad(turn)) * distance];

/** `count` points on a circle, the first one on top or at the angle `first`. */
export const around = (x, y, radius, count, first = -90) => Array.from({ length: count }, (_, i) => polar(x, y, first + i * 360 / count, radius));

/** A sheet, slightly uneven, w × h around its middle; `corner` is how far its corners are cut round. */
export function leaf(x, y, w, h, turn = 0, corner = 1.5) {
  const a = w / 2, b = h / 2, c = corner, lean = h * 0.012;
  return put([[c - a, -b], [a - c, -b - lean], [a, c - b - lean], [a + lean, b - c], [a + lean - c, b], [c - a, b + lean], [-a, b + lean - c], [-a, c - b]]
    .map(point => [...point, 0.6]), x, y, turn);
}

export const heart = (x, y, r, turn = 0) => smooth(put([[-1, -14, 0.25], [9, -28], [26, -31], [41, -19], [43, 2], [28, 24], [0, 48, 0.35], [-28, 26], [-42, 6],
  [-42, -15], [-28, -28], [-11, -26]], x, y, turn, r / 43));

/** A crescent, open towards `turn`. */
export function crescent(x, y, r, turn = -30) {
  const [a, b] = [polar(x, y, turn + 46, r), polar(x, y, turn - 46, r)];
  return `M${a}A${r} ${r} 0 1 1 ${b}A${r * 0.76} ${r * 0.76} 0 1 0 ${a}Z`;
}

/** A field of a ring around x, y, from radius `near` to `far` and between two angles. */
export function field(x, y, near, far, from, to) {
  const big = to - from > 180 ? 1 : 0, at = (turn, r) => polar(x, y, turn, r).join(' ');
  return `M${at(from, far)}A${far} ${far} 0 ${big} 1 ${at(to, far)}L${at(to, near)}A${near} ${near} 0 ${big} 0 ${at(from, near)}Z`;
}

// ── things ──

/** An old coin with a square hole. */
export const coin = (x, y, r, colour = paint.gold) => solid(circle(x, y, r), colour, { width: 1.8, depth: r * 0.33 })
  + stroke(circle(x, y, r * 0.77), '#b8742a', r * 0.1) + fill(leaf(x, y, r * 0.7, r * 0.7), '#8a4a2c');

/** A plump five-pointed star. */
export const luckyStar = (x, y, r, { colour = paint.gold, turn = 0, ...pen } = {}) =>
  solid(star(x, y, r, { points: 5, waist: 0.54, soft: 0.55, turn }), colour, { width: 1.9, depth: r * 0.32, warm: 0.8, ...pen });

/** The sun, with `rays` short flames. */
export const sun = (x, y, r, { rays = 10, colour = paint.gold, flame = paint.apricot } = {}) => [
  body(Array.from({ length: rays }, (_, i) => [put([[r * 0.95, -r * 0.27, 0], [r * 1.55, 0, 0.3], [r * 0.95, r * 0.27, 0]], x, y, i * 360 / rays - 90), flame]),
    { width: 1.8, depth: 2 }),
  solid(circle(x, y, r), colour, { width: 1.8, depth: r * 0.4, warm: 0.9 }),
];

export const moon = (x, y, r, turn, colour = '#ffe6a6') => solid(crescent(x, y, r, turn), colour, { width: 2, depth: r * 0.3, ink: '#8a5a4a' });

/** A fortune card, its picture drawn around 0, 0 on 40 × 62. */
export function fortuneCard(x, y, h, turn, [top, bottom], art, edge = paint.powder) {
  const scale = h / 70;
  return solid(leaf(x, y, 48 * scale, h, turn, 4), edge, { width: 2, ink: line(bottom), depth: 5 })
    + move(x, y, [fill(leaf(0, 0, 40, 62, 0, 3), fade([[0, top], [1, bottom]])), inside(leaf(0, 0, 40, 62, 0, 3), art)], scale, turn);
}

/** A writing brush, its tip at x, y and its handle towards `turn`. */
export function inkBrush(x, y, length, turn, { handle = '#c98a4c', hair = '#fff0dc', ink = '#4a3358', w = 7 } = {}) {
  const at = (u, v = 0, soft = 1) => [...put([[u, v]], x, y, turn)[0], soft], tip = w * 2.6;
  return solid([at(0, 0, 0), at(tip * 0.5, -w * 0.55), at(tip, -w * 0.5, 0.3), at(tip, w * 0.5, 0.3), at(tip * 0.5, w * 0.55)], hair, { width: 1.6, depth: 3 })
    + fill([at(0, 0, 0), at(tip * 0.3, -w * 0.4), at(tip * 0.62, -w * 0.2), at(tip * 0.52, w * 0.1), at(tip * 0.68, w * 0.45), at(tip * 0.3, w * 0.42)], ink)
    + solid(brush([at(tip, 0), at(length, 0)], [w, w * 0.86]), handle, { width: 1.8, depth: 3 })
    + dab([at(tip, 0), at(tip + 3.4, 0)], [w, w], shade(handle, 0.4))
    + dab([at(length - 5, 0), at(length - 2.4, 0)], [w * 0.9, w * 0.9], shade(handle, 0.4));
}

/** A thread-bound book seen a little from the right, its cover w × h, with its stitches on the left; `art` lies on the cover, around 0, 0. */
export function boundBook(x, y, w, h, colour, art, { turn = -6, thick = 8, pages = '#fff0d2', stitch = paint.thread } = {}) {
  const at = (u, v, soft = 0.2) => [...put([[u, v]], x, y, turn)[0], soft], side = -w / 2 + w * 0.16;
  return [
    solid([at(-w / 2 + 1, h / 2 - 4), at(w / 2 - 2, -h / 2 + 3), at(w / 2 + thick * 0.55, -h / 2 + thick * 0.9), at(w / 2 + thick * 0.55, h / 2 + thick * 0.9),
      at(-w / 2 + thick * 0.4, h / 2 + thick * 0.9)], shade(colour, 0.3), { depth: 4 }),
    fill([at(-w / 2 + 3, h / 2 - 3), at(w / 2 - 3, -h / 2 + 4), at(w / 2 + thick * 0.4, -h / 2 + thick), at(w / 2 + thick * 0.4, h / 2 + thick * 0.55),
      at(-w / 2 + 4, h / 2 + thick * 0.55)], pages),
    stroke(polygon([at(w / 2 + thick * 0.15, -h / 2 + thick * 0.8), at(w / 2 + thick * 0.15, h / 2 + thick * 0.2),
      at(-w / 2 + 4, h / 2 + thick * 0.2)]).slice(0, -1),
      '#c99a86', 1),
    solid([at(-w / 2, -h / 2), at(w / 2, -h / 2), at(w / 2, h / 2), at(-w / 2, h / 2)], colour, { depth: 8 }),
    stitch && [stroke([at(side, -h / 2 + 1), at(side, h / 2 - 1)], stitch, 2.2),
      [-0.36, -0.12, 0.12, 0.36].map(part => stroke([at(-w / 2 + 0.5, h * part), at(side, h * part)], stitch, 2.2))],
    move(x + w * 0.07, y, art, 1, turn),
  ];
}

/** A speech bubble w × h, its tail towards the lower left or, with `way` -1, the lower right. */
export const bubble = (x, y, w, h, way = 1) => [[0, -0.5], [0.4, -0.42], [0.5, 0], [0.41, 0.41], [0.04, 0.5], [-0.08, 0.5, 0.3], [-0.36, 0.84, 0.1],
  [-0.32, 0.42, 0.3], [-0.43, 0.3], [-0.5, 0], [-0.4, -0.42]].map(([px, py, ...rest]) => [x + px * w * way, y + py * h, ...rest]);

/** A bow of thread, its knot at x, y; r is the length of a loop. */
export const bow = (x, y, r, colour = paint.thread) => body([
  [put([[0, 0], [-0.5, -0.5], [-1, -0.5], [-1.02, 0.1], [-0.5, 0.22]], x, y, 0, r), colour],
  [put([[0, 0], [0.5, -0.55], [1, -0.5], [1, 0.1], [0.5, 0.22]], x, y, 0, r), colour],
  [brush(put([[0, 0], [0.4, 0.4], [0.55, 0.95]], x, y, 0, r), [r * 0.2, r * 0.28, r * 0.26]), colour],
  [brush(put([[0, 0], [-0.38, 0.42], [-0.42, 0.9]], x, y, 0, r), [r * 0.2, r * 0.28, r * 0.26]), colour],
], { width: 1.7, depth: r * 0.22 });

/** An open hand, its palm towards us, fingers up; the thumb on the left, or on the right with `way` -1. `r` is half the width of the palm. */
export function hand(x, y, r, { turn = 0, way = 1, skin = '#ffd9bd', ...pen } = {}) {
  const at = list => put(list.map(([px, py, ...rest]) => [px * way, py, ...rest]), x, y, turn, r);
  const finger = (from, to, w) => [brush(at([from, [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2], to]), [w * r * 1.06, w * r, w * r * 0.95]), skin];
  const tip = ([px, py], w) => [circle(...at([[px, py]])[0], w * r * 0.475), skin];
  const fingers = [[[-0.62, -0.5], [-0.86, -1.75], 0.44], [[-0.2, -0.6], [-0.26, -2.1], 0.46], [[0.24, -0.6], [0.34, -1.98], 0.45],
    [[0.64, -0.4], [0.9, -1.5], 0.4],
    [[-0.5, 0.5], [-1.6, -0.42], 0.48]];
  return body([
    ...fingers.flatMap(([from, to, w]) => [finger(from, to, w), tip(to, w)]),
    [at([[-0.82, -0.62], [0, -0.8], [0.84, -0.6], [0.92, 0.2], [0.62, 0.86], [0.5, 1.3, 0.3], [-0.5, 1.3, 0.3], [-0.62, 0.86], [-0.96, 0.2]]), skin],
  ], { shadow: '#e79a9a', ink: '#9a4f58', dark: 0.6, depth: r * 0.4, ...pen });
}

/** The lines of the palm of a hand like the one above. */
export function palmLines(x, y, r, { turn = 0, way = 1, colour = '#c25a5e' } = {}) {
  const at = list => put(list.map(([px, py]) => [px * way, py]), x, y, turn, r);
  return [[[-0.66, -0.08], [-0.1, -0.02], [0.2, 0.42], [0.16, 0.9]].reverse(), [[-0.8, -0.1], [-0.1, 0.06], [0.5, 0.3]],
    [[0.84, -0.2], [0.2, -0.14], [-0.24, -0.52]]]
    .map(points => dab(at(points), r * 0.17, colour)).join('');
}
