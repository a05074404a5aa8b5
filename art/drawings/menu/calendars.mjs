// Calendars and the days marked in them.
import { line, paint } from '../../kit/palette.mjs';
import { circle } from '../../kit/path.mjs';
import { fill, inside, solid, stroke } from '../../kit/draw.mjs';
import { thread } from '../../kit/parts.mjs';
import { around, crescent, leaf, luckyStar, moon, put, sun } from '../../kit/emblems.mjs';

const page = '#fff3dc', ink = '#7b5b8c';

/** A month sheet w × h with a coloured head and `rings` at the top; days go on the part below 30 % of its height. */
const sheet = (x, y, w, h, head, { turn = 0, rings = 2 } = {}) => {
  const shape = leaf(x, y, w, h, turn, 5), at = (u, v) => put([[u, v]], x, y, turn)[0];
  return [
    solid(shape, page, { ink: line(head) }),
    inside(shape, solid(leaf(...at(0, -h * 0.37), w + 4, h * 0.28, turn, 0.1), head, { width: 0.1, depth: 4 })),
    Array.from({ length: rings }, (_, i) => (i - (rings - 1) / 2) * w * 0.5).map(u => [
      stroke([at(u, -h * 0.56), at(u, -h * 0.42)], line(paint.gold), 7.4, { transform: 'translate(0.6 1)' }),
      stroke([at(u, -h * 0.56), at(u, -h * 0.42)], paint.gold, 4.6)]),
  ];
};

/** The moon through a month, the full moon ringed. */
export function moonMonth() {
  const places = [24, 48, 72].flatMap(x => [47, 72].map(y => [x, y])), r = 9;
  const half = (x, y, sweep) => `M${x} ${y - r}A${r} ${r} 0 0 ${sweep} ${x} ${y + r}Z`;
  const shapes = [(x, y) => crescent(x, y, r, 180), (x, y) => circle(x + 1.4, y, r - 1), (x, y) => half(x, y, 1), (x, y) => circle(x, y, r),
    (x, y) => circle(x + 2.5, y, r - 2),
    (x, y) => half(x, y, 0)];
  return [
    sheet(48, 50, 82, 80, '#5b62b8'),
    places.map(([x, y], i) => fill(circle(x, y, r), '#4b4396') + fill(shapes[i](x, y), '#ffe08a')),
    thread([...around(48, 72, 13, 12), [48, 59]], [58, 63, 4.6], 3.8),
  ];
}

/** Thirty days; one of them shines. */
export function goldenDay() {
  const days = Array.from({ length: 30 }, (_, i) => [14 + i % 6 * 13.6, 32 + Math.floor(i / 6) * 12.4]);
  return [
    sheet(48, 49, 88, 86, '#3d9f86', { rings: 3 }),
    days.map(([x, y], i) => fill(leaf(x, y, 9.6, 8.6, 0, 2), i < 15 ? '#cfe6d6' : '#e6d6e6')),
    sun(56, 60, 15, { rays: 12, flame: '#f2a33c' }), luckyStar(56, 60, 11, { colour: '#fff3c0' }),
  ];
}

/** The new month: a crescent over its sheet. */
export const newMoon = () => [
  sheet(43, 62, 66, 60, '#8a6cc8', { turn: -5, rings: 0 }),
  [0, 1, 2].flatMap(j => [0, 1, 2, 3].map(i => put([[-22 + i * 14.5, -4 + j * 12]], 43, 62, -5)[0])).map(([x, y]) =>
    fill(circle(x, y, 3.6), '#c9b8dc')),
  moon(64, 28, 25, -42), thread([[56, 50], [58, 58], [55, 64]], [56, 68, 4.8], 3.6),
];

/** A Japanese lucky day: a tear-off sheet with the sign for luck, a gold piece and a red and white cord. */
export function luckyDay() {
  const sign = [[[-0.9, -0.55], [0.9, -0.6]], [[0, -1], [0, -0.08]], [[-0.55, -0.08], [0.55, -0.1]],
    [[-0.5, 0.3], [-0.45, 0.95], [0.46, 0.93], [0.52, 0.28], [-0.5, 0.3]]];
  const piece = put([[0, -16], [9, -12], [11, 0], [9, 12], [0, 16], [-9, 12], [-11, 0], [-9, -12]], 77, 60, 16, 1.25);
  const loop = (way, colour, width) => stroke([[38, 80], [38 + way * 12, 70], [38 + way * 25, 72], [38 + way * 24, 84], [38 + way * 10, 84], [38, 80],
    [38 - way * 8, 89]], colour, width);
  return [
    solid(leaf(38, 44, 60, 82, -3, 2.5), page, { ink }), fill(leaf(38, 10, 58, 9, -3, 2), '#3d6aa8'),
    fill(circle(39, 43, 23), '#f0674e'), sign.map(points => stroke(put(points, 39, 43, -3, 13), '#fffaf0', 4.6)),
    solid(piece, paint.gold, { depth: 6 }), [-8.5, -4, 4, 8.5].map(v => stroke(put([[-5.5, v], [5.5, v]], 77, 60, 16, 1.25), '#c9822e', 1.9)),
    fill(circle(77, 60, 2.6), '#c9822e'),
    [1, -1].map(way => [loop(way, line(paint.thread), 7.6), loop(way, '#fffaf0', 5.2), loop(way, paint.thread, 2.6)]),
  ];
}
