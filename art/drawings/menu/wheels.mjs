// Round charts, rings and boards.
import { mix, paint, shade } from '../../kit/palette.mjs';
import { brush, circle, star } from '../../kit/path.mjs';
import { body, dab, fill, inside, move, solid, stroke } from '../../kit/draw.mjs';
import { bead, stars, thread } from '../../kit/parts.mjs';
import { house } from '../things/buildings.mjs';
import { around, coin, field, heart, leaf, luckyStar, moon, polar, put, sun } from '../../kit/emblems.mjs';

// The signs of the zodiac from Aries on, as strokes on a square from -1 to 1.
const signs = [
  [[[-0.8, -0.2], [-0.75, -0.8], [-0.25, -0.7], [0, 0], [0, 1]], [[0.8, -0.2], [0.75, -0.8], [0.25, -0.7], [0, 0]]],
  [[[-0.8, -1], [-0.5, -0.4], [0, -0.25], [0.5, -0.4], [0.8, -1]], [[0, -0.25], [0.6, 0.2], [0.4, 0.85], [-0.4, 0.85], [-0.6, 0.2], [0, -0.25]]],
  [[[-0.8, -0.95], [0, -0.75], [0.8, -0.95]], [[-0.8, 0.95], [0, 0.75], [0.8, 0.95]], [[-0.35, -0.8], [-0.35, 0.8]], [[0.35, -0.8], [0.35, 0.8]]],
  [[[0.9, -0.5], [0, -0.85], [-0.8, -0.4], [-0.4, 0], [-0.3, -0.5]], [[-0.9, 0.5], [0, 0.85], [0.8, 0.4], [0.4, 0], [0.3, 0.5]]],
  [[[-0.2, 0.3], [-0.7, 0.3], [-0.6, -0.1], [-0.2, 0], [-0.5, -0.7], [0.1, -1], [0.6, -0.6], [0.3, 0.5], [0.5, 0.95], [0.9, 0.7]]],
  [[[-0.9, -0.8], [-0.7, 0.7]], [[-0.7, -0.5], [-0.3, -0.85], [-0.2, 0.7]], [[-0.2, -0.5], [0.2, -0.85], [0.25, 0.5], [0.8, 1]],
    [[0.25, -0.2], [0.8, -0.3], [0, 0.9]]],
  [[[-0.9, 0.8], [0.9, 0.8]], [[-0.9, 0.3], [-0.35, 0.3], [-0.55, -0.4], [0, -0.85], [0.55, -0.4], [0.35, 0.3], [0.9, 0.3]]],
  [[[-0.9, -0.8], [-0.7, 0.7]], [[-0.7, -0.5], [-0.3, -0.85], [-0.2, 0.7]], [[-0.2, -0.5], [0.2, -0.85], [0.3, 0.6], [0.9, 0.7]],
    [[0.7, 0.35], [0.95, 0.7], [0.65, 1]]],
  [[[-0.8, 0.85], [0.8, -0.8]], [[0.1, -0.85], [0.8, -0.85], [0.8, -0.1]], [[-0.6, -0.1], [0.2, 0.6]]],
  [[[-0.9, -0.7], [-0.5, -0.3], [-0.4, 0.6]], [[-0.4, -0.2], [0, -0.8], [0.2, 0.3], [-0.1, 1]], [[0.2, 0.3], [0.7, 0], [0.8, 0.6], [0.3, 0.6]]],
  [[[-0.95, -0.2], [-0.5, -0.6], [-0.1, -0.2], [0.35, -0.6], [0.9, -0.25]], [[-0.95, 0.5], [-0.5, 0.1], [-0.1, 0.5], [0.35, 0.1], [0.9, 0.45]]],
  [[[-0.7, -0.95], [-0.3, 0], [-0.7, 0.95]], [[0.7, -0.95], [0.3, 0], [0.7, 0.95]], [[-0.8, 0], [0.8, 0]]],
];
/**
 * Scales the unit strokes by `r` and moves them to x, y unturned. The line width grows with `r`
 * too: 4.8 × 0.34 is about 1.6. `i` must be 0 to 11, since it does not wrap and a missing entry
 * has no `map`.
 */
export const sign = (i, x, y, r, colour = '#fffaf0', width = 0.34) => signs[i].map(points => stroke(put(points, x, y, 0, r), colour, r * width)).join('');

/**
 * Picked by i % 4, so signs 0, 4 and 8 share the first colour; this order and that of `signs` must
 * stay in step.
 */
const elements = ['#f0805c', '#8fc07a', '#f0c050', '#7aaee6']; // fire, earth, air, water: the order of the signs

/** The chart of a birth: day and night in the ring of signs, the thread their horizon. */
export const natal = () => {
  // Serves as the drawn sky and as the clip for the night, whose corners lie outside it. The
  // night's edge from 22, 76 to 74, 20 passes through the middle, where the thread follows it.
  // Signs start at -75 degrees and dividers at -90, both in steps of 30, so a sign stands halfway
  // between two dividers.
  const disc = circle(48, 48, 27);
  return [
    solid(circle(48, 48, 44), '#4a4ca6', { depth: 10 }), stroke(circle(48, 48, 42), paint.gold, 2),
    around(48, 48, 35, 12, -75).map(([x, y], i) => sign(i, x, y, 4.8, '#ffe9b0')),
    around(48, 48, 28, 12).map((near, i) => stroke([near, polar(48, 48, i * 30 - 90, 41)], '#8f8ad8', 1.2)),
    solid(disc, '#bfe6f0', { depth: 5, width: 1.8, ink: '#8a4f36' }), inside(disc, fill([[22, 76, 0], [74, 20, 0], [90, 90, 0]], '#2f2a72')),
    thread([[29, 68.5], [48, 48], [67, 28]], null, 3), sun(39, 39, 9.5, { rays: 10 }), moon(57, 58, 11, -40), stars([[68, 46, 3.6], [46, 68, 2.8]]),
  ];
};

/** The twelve signs, like beads around the sun. */
export const yearOfSigns = () => [
  around(48, 48, 36, 12).map(([x, y], i) => solid(circle(x, y, 9.6), elements[i % 4], { depth: 3.5, width: 1.7 }) + sign(i, x, y, 4.8)),
  sun(48, 48, 14, { rays: 12 }),
];

/** Two charts that share a heart. */
export const twoCharts = () => {
  // The dots at 24.5 run midway between the pale disc of radius 20 and the rim at 29. The spokes
  // must follow that disc, or it would cover them.
  const wheel = (x, y, colour) => [
    solid(circle(x, y, 29), colour, { depth: 7 }), around(x, y, 24.5, 12).map(([px, py]) => fill(circle(px, py, 2), '#fffaf0')),
    fill(circle(x, y, 20), '#fff3dc'), around(x, y, 20, 6).map(point => stroke([[x, y], point], mix(colour, '#fff3dc', 0.4), 1.8)),
  ];
  // The centres are about 40 apart with radii of 29, so the second wheel covers part of the first.
  // The heart comes after both, at the midpoint between them.
  return [wheel(31, 36, '#ee8796'), wheel(64, 59, '#7484dc'), solid(heart(47.5, 48, 18), paint.vermilion, { depth: 6, warm: 0.8 }),
    dab([[35, 46], [36, 39], [41, 37]], 3, '#ffe3d2')];
};

/** The five elements on one thread. */
export function fiveElements() {
  // Each emblem is drawn by offsets from its own point. Neighbouring points are about 37.6 apart,
  // so an emblem much wider than the present 36 would run into the next. The thread repeats this
  // centre and radius and has to change with them.
  const [[wx, wy], [fx, fy], [ex, ey], [mx, my], [qx, qy]] = around(48, 50, 32, 5);
  return [
    thread(around(48, 50, 32, 21), null, 4),
    solid(brush([[wx, wy + 4], [wx, wy + 16]], [7, 8]), '#a5653f', { depth: 3 }),
    body([[wx - 9, wy, 9], [wx + 9, wy, 9], [wx, wy - 7, 10]].map(puff => [circle(...puff), '#7cc25a']), { depth: 6 }),
    solid([[fx + 1, fy - 19, 0.1], [fx + 11, fy - 4], [fx + 14, fy + 7], [fx, fy + 16], [fx - 14, fy + 7], [fx - 11, fy - 6, 0.3], [fx - 5, fy - 2]],
      '#f2743f', { depth: 6 }),
    fill([[fx, fy - 4, 0.2], [fx + 7, fy + 7], [fx, fy + 13], [fx - 7, fy + 7]], '#ffd978'),
    solid([[ex - 17, ey + 13, 0.3], [ex - 7, ey - 9, 0.5], [ex, ey - 2, 0.5], [ex + 6, ey - 13, 0.5], [ex + 17, ey + 13, 0.3]], '#d9a04a', { depth: 6 }),
    fill([[ex + 6, ey - 11], [ex + 10, ey - 3], [ex + 6, ey - 5], [ex + 2, ey - 4]], '#fff0cf'),
    coin(mx, my, 14, '#d6d2e6'),
    solid([[qx, qy - 18, 0.1], [qx + 12, qy + 2], [qx, qy + 15], [qx - 12, qy + 2]], '#5aa7e6', { depth: 6 }),
    dab([[qx - 7, qy + 3], [qx - 5, qy - 3]], 3.4, '#fff'),
  ];
}

/** Four seasons around the sun. */
export function seasons() {
  // Clockwise from the upper left. Neighbouring centres are 42 apart with radii of 23, so the
  // lobes overlap by 4; the hole of about 6.7 left around the middle is covered by the sun of
  // radius 13.
  const lobes = [['#f7a9b8', 27, 27], ['#86c46a', 69, 27], ['#ee8a4a', 69, 69], ['#a8cdf0', 27, 69]];
  // The emblems hang on these centres and are shifted away from 48, 48, which keeps them clear of
  // the sun's disc painted last.
  const [[, ax, ay], [, bx, by], [, cx, cy], [, dx, dy]] = lobes;
  return [
    lobes.map(([colour, x, y]) => solid(circle(x, y, 23), colour, { depth: 8 })),
    around(ax - 4, ay - 4, 6, 5).map(([x, y]) => fill(circle(x, y, 4.6), '#fff3ef')), fill(circle(ax - 4, ay - 4, 3), '#f0b44e'),
    fill([[bx - 6, by + 5, 0.1], [bx - 3, by - 10], [bx + 13, by - 14, 0.1], [bx + 10, by + 2]], '#e6f6b8'),
    stroke([[bx - 7, by + 6], [bx + 8, by - 9]], '#4f9a5a', 2),
    fill(star(cx + 4, cy + 4, 13, { points: 5, waist: 0.45, turn: 20 }), '#ffd978'), stroke([[cx + 3, cy + 5], [cx + 9, cy + 17]], '#ffd978', 2.6),
    [0, 60, 120].map(turn => stroke([polar(dx - 4, dy + 4, turn, 11), polar(dx - 4, dy + 4, turn + 180, 11)], '#fff', 3)),
    sun(48, 48, 13, { rays: 12 }),
  ];
}

/** Twelve fields, two of them void. */
export function voidFields() {
  // With five colours no two neighbours match, even where field 11 (colour 1) meets field 0. A
  // field takes 27 of its 30 degrees; field 0 runs from -118.5 to -91.5, so its dot belongs at
  // -105. The test for 2 and 3 stands twice and must name the same fields in both places.
  const colours = ['#f7b9a0', '#fbd98a', '#b9dcae', '#a9d3e6', '#cdb9ee'];
  return [
    solid(circle(48, 48, 44), '#fff0d2', { depth: 10, ink: '#7a5a8c' }),
    Array.from({ length: 12 }, (_, i) => fill(field(48, 48, 21, 41, i * 30 - 118.5, i * 30 - 91.5), i === 2 || i === 3 ? '#2a2054' : colours[i % 5])),
    around(48, 48, 31, 12, -105).map(([x, y], i) => i === 2 || i === 3 ? stars([[x, y, 4]], '#8f7ad0') : fill(circle(x, y, 4), '#fffaf0', { opacity: 0.85 })),
    solid(circle(48, 48, 18), '#5b50b4', { width: 1.8, depth: 6 }), moon(48, 48, 11, -30),
  ];
}

/** The wheel of luck. */
export function luckyWheel() {
  // Sectors i and i + 4 face each other and share a colour. Sector 0 runs from -112.5 to -67.5
  // degrees, so it is centred under the pointer. The pegs start at -112.5 as well, which puts them
  // on the borders between sectors.
  const colours = ['#f0674e', '#ffd978', '#4fae94', '#fff0dc'];
  return [
    solid([[30, 84, 0.3], [66, 84, 0.3], [74, 94, 0.3], [22, 94, 0.3]], '#a5653f', { depth: 4 }),
    solid(circle(48, 50, 40), '#f3b94f', { depth: 8 }),
    Array.from({ length: 8 }, (_, i) => fill(`M48 50L${polar(48, 50, i * 45 - 112.5, 33)}A33 33 0 0 1 ${polar(48, 50, i * 45 - 67.5, 33)}Z`, colours[i % 4])),
    around(48, 50, 36.6, 8, -112.5).map(([x, y]) => fill(circle(x, y, 2), '#fff6dc')),
    around(48, 50, 23, 4, -22.5 - 45).map(([x, y]) => stars([[x, y, 5]], '#c9652f')), bead(48, 50, 8),
    solid([[38, 2, 0.4], [58, 2, 0.4], [48, 24, 0.1]], '#5b62b8', { depth: 4 }),
  ];
}

/** An hourglass in a ring of hours. */
export function hours() {
  // Both the drawn glass and the clip for the sand. The sand's corners at x 30 and 66 lie outside
  // the glass, so the clip makes it end exactly at the walls. The stream from y 46 to 64 links the
  // two heaps through the waist.
  const glass = [[33, 24, 0.3], [63, 24, 0.3], [61, 38], [51, 48, 0.6], [61, 58], [63, 72, 0.3], [33, 72, 0.3], [35, 58], [45, 48, 0.6], [35, 38]];
  return [
    stroke(circle(48, 48, 39), '#2c2268', 14, { transform: 'translate(1 1.4)' }), stroke(circle(48, 48, 39), '#6a5cc8', 10),
    around(48, 48, 39, 12).map(([x, y], i) => i % 3 ? fill(circle(x, y, 2), '#d9cff6') : fill(star(x, y, 6), '#ffe08a')),
    solid(glass, '#dff0fb', { depth: 6, ink: '#4a5a9c' }),
    inside(glass, fill([[30, 36, 0], [48, 39], [66, 36, 0], [48, 52, 0]], '#f3b94f'),
      fill([[30, 74, 0], [38, 66], [48, 60], [58, 66], [66, 74, 0]], '#f3b94f'), stroke('M48 46v18', '#f3b94f', 2.4)),
    [20, 76].map(y => solid(leaf(48, y, 40, 8.5, 0, 3), '#b0603f', { depth: 3 })), dab([[39, 30], [40, 36], [43, 40]], 3, '#fff'),
    thread([[38, 48], [48, 49.5], [58, 48]], null, 3.6),
  ];
}

/** A house in the middle of a compass rose. */
export function homeRose() {
  // A full triangle with a shaded one over half of it, so the ray looks folded along its middle.
  // Both are built pointing right and then turned about 47, 48.
  const ray = (turn, long, wide, colour) => solid(put([[0, -wide, 0], [long, 0, 0], [0, wide, 0]], 47, 48, turn), colour, { depth: 2 })
    + fill(put([[0, 0, 0], [long, 0, 0], [0, wide, 0]], 47, 48, turn), shade(colour, 0.25));
  // The gold disc of radius 29 has to follow the rays, because it hides where they meet. It leaves
  // 13 of a diagonal ray in view and 18 of a main one. The upward ray stands apart for its own
  // colour.
  return [
    [-45, 45, 135, 225].map(turn => ray(turn, 42, 17, '#5fb3a2')), [0, 90, 180].map(turn => ray(turn, 47, 15, paint.indigo)), ray(-90, 47, 15, '#ee5f4e'),
    solid(circle(47, 48, 29), paint.gold, { depth: 6 }), fill(circle(47, 48, 25), '#d3ecf4'),
    inside(circle(47, 48, 25), fill([[20, 62], [47, 58], [76, 62], [76, 80], [20, 80]], '#8fc07a')), move(26, 24, house(), 0.44),
  ];
}

/** The pole star over the twelve palaces. */
export function poleStar() {
  // Keeps the cells of a 4 by 4 grid that lie in the first or last column or row: 16 less the
  // inner 4. `n` counts after the filter, so column 3 of row 1 has n = 5, and tint and star size
  // follow that count.
  const rooms = Array.from({ length: 16 }, (_, i) => [i % 4, Math.floor(i / 4)]).filter(([i, j]) => i % 3 === 0 || j % 3 === 0);
  return [
    solid(leaf(48, 49, 86, 86, 0, 4), '#e8c98f', { ink: '#7a4a3c' }),
    rooms.map(([i, j], n) => fill(leaf(18 + i * 20, 19 + j * 20, 17.4, 17.4, 0, 2),
      ['#fff3dc', '#f6dccb', '#dfe6ee'][n % 3]) + stars([[18 + i * 20, 19 + j * 20, n % 2 ? 3.4 : 4.6]], '#b08ac0')),
    solid(star(48, 49, 35, { waist: 0.4, soft: 0.1 }), '#8f62d8', { depth: 9, warm: 0.8 }),
    solid(star(48, 49, 15, { waist: 0.5, turn: 45, soft: 0.2 }), '#e6d6ff', { width: 1.2, depth: 3 }),
  ];
}

/**
 * The colours fill a 3 by 3 board in reading order: i = 5 is column 2, row 1, at 76, 49. Tiles 25
 * wide on steps of 28 leave 3 between them.
 */
export const nineStars = () => {
  const colours = ['#3f9d80', '#9a6ad8', '#4a4470', '#6fb85a', '#f3c04a', '#f4f0fa', '#5aa0e0', '#f4f0fa', '#ee5f4e'];
  return [
    solid(leaf(48, 49, 88, 88, 0, 6), '#b8703f'),
    colours.map((colour, i) => [20 + i % 3 * 28, 21 + Math.floor(i / 3) * 28, colour]).map(([x, y, colour]) => fill(leaf(x, y, 25, 25, 0, 3),
      '#f7dcb0') + luckyStar(x, y + 0.5, 11, { colour })),
  ];
};
