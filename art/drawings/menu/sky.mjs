// Sun, moon, planets and constellations.
import { line, paint } from '../../kit/palette.mjs';
import { brush, circle } from '../../kit/path.mjs';
import { dab, dabs, fill, inside, solid, stroke } from '../../kit/draw.mjs';
import { bead, cloud, crystalBall, thread } from '../../kit/parts.mjs';
import { bow, luckyStar, moon, polar, put, sun } from '../../kit/emblems.mjs';

/** Stars [x, y, radius, colour] joined by a line in their order. */
function constellation(list, colour) {
  const way = list.map(([x, y]) => [x, y, 0]);
  return [stroke(way, line(colour), 6, { transform: 'translate(0.7 1.1)' }), stroke(way, colour, 3.6), list.map(([x, y, r, gold]) => luckyStar(x, y, r, { colour: gold }))];
}

/** A ringed planet among stars. */
export function planet() {
  const ball = circle(47, 50, 25), ring = (from, to) => Array.from({ length: 19 }, (_, i) =>
    put([[Math.cos((from + (to - from) * i / 18) * Math.PI / 180) * 44, Math.sin((from + (to - from) * i / 18) * Math.PI / 180) * 12]], 47, 50, -20)[0]);
  const edge = points => stroke(points, line(paint.gold), 9.5, { transform: 'translate(0.8 1.2)' }),
    band = points => stroke(points, paint.gold, 6.5) + stroke(points, '#d98a34', 1.6);
  return [
    edge(ring(0, 360)), band(ring(170, 370)), solid(ball, '#9a78dc', { depth: 12 }),
    inside(ball, dabs([[[18, 44], [40, 42], [74, 28]], [[20, 62], [46, 64], [76, 48]], [[30, 76], [50, 76], [70, 66]]], 6, '#d9c2f6', { opacity: 0.8 }),
      edge(ring(0, 180))),
    band(ring(-10, 190)), luckyStar(18, 20, 11), luckyStar(80, 80, 9, { colour: '#f7a9a2' }), luckyStar(43, 10, 7, { colour: '#bfe3d8' }),
  ];
}

/** The sun of this day in a crystal ball. */
export const todaysBall = () => [
  solid([[20, 74, 0.2], [30, 68], [47, 66], [64, 68], [74, 74, 0.2], [70, 81, 0.4], [78, 90, 0.3], [47, 93], [16, 90, 0.3], [24, 81, 0.4]], '#c07048', { depth: 5 }),
  crystalBall(47, 40, 36, { glass: ['#fffaf0', '#ffe3a6', '#f59a6a', '#a03c78'], view: [sun(49, 38, 13, { rays: 12 }), cloud([[22, 64, 10], [36, 68, 11], [52, 66, 12], [68, 66, 10]], '#fff0e6', { depth: 5, width: 1.4 })] }),
  thread([[24, 76], [36, 80], [47, 81], [60, 80], [71, 76]], [47, 82, 5.5], 4.5),
];

/** A constellation like a ladle, its last star the brightest. */
export const ladle = () => constellation([[84, 20, 9, '#bfe3f2'], [66, 26, 8], [52, 40, 9, '#f7b9a2'], [39, 52, 8], [13, 58, 9, '#bfe3f2'], [20, 82, 8], [48, 78, 15]], '#5b62b8');

/** Two constellations tied to each other. */
export const tiedStars = () => [
  thread([[34, 42], [38, 56], [48, 54], [58, 46], [64, 58]], null, 4.4),
  constellation([[10, 36, 8], [24, 13, 9], [34, 40, 10], [12, 60, 8]], '#e07f92'), constellation([[88, 36, 8, '#bfe3f2'], [64, 60, 10, '#bfe3f2'], [86, 66, 8, '#bfe3f2'], [70, 86, 9, '#bfe3f2']], '#5b62b8'),
  bow(48, 54, 15), bead(48, 54, 4.6),
];

/** Sun, moon and a star over the horizon. */
export function risingThree() {
  const sea = [[2, 68, 0.4], [24, 60], [48, 58], [72, 60], [94, 68, 0.4], [86, 82], [66, 92], [48, 94], [30, 92], [10, 82]];
  return [
    sun(27, 50, 17, { rays: 12 }), moon(71, 46, 19, -35), luckyStar(48, 17, 15, { colour: '#f7b9a2' }),
    solid(sea, '#3f6fb4'), inside(sea, dabs([[[8, 74], [28, 70], [50, 74]], [[40, 82], [60, 78], [84, 80]], [[56, 69], [70, 67], [84, 70]], [[22, 86], [36, 84], [50, 88]]], 3.6, '#a9d3ee')),
    thread([[14, 62], [32, 58.5], [48, 57.5], [64, 58.5], [82, 62]], [48, 58, 4.8], 3.4),
  ];
}

/** The sun coming up behind five peaks. */
export function fivePeaks() {
  const peaks = [[17, 56, 15], [79, 56, 15], [30, 44, 19], [66, 44, 19], [48, 33, 22]];
  const sea = [[4, 78, 0.3], [16, 72], [28, 77], [40, 72], [52, 77], [64, 72], [76, 77], [92, 74, 0.3], [88, 92, 0.5], [8, 92, 0.5]];
  return [
    sun(60, 25, 16, { rays: 12, colour: '#ff8a5c', flame: '#ffc95e' }),
    peaks.map(([x, y, w], i) => {
      const rock = [[x - w * 0.85, 88, 0], [x - w * 0.72, y + 24], [x - w * 0.34, y + 4], [x, y], [x + w * 0.34, y + 4], [x + w * 0.72, y + 24], [x + w * 0.85, 88, 0]];
      return solid(rock, ['#4f9f96', '#4f9f96', '#3f86a8', '#3f86a8', '#4a66b4'][i], { depth: 7 }) + dab([[x - w * 0.4, y + 20], [x - w * 0.1, y + 7], [x + w * 0.16, y + 12]], 3.4, '#d9f2dc', { opacity: 0.9 });
    }),
    solid(sea, '#f4f0fa', { depth: 5, ink: '#5f5688' }), dabs([[[14, 84], [24, 80], [34, 84]], [[42, 84], [52, 80], [62, 84]], [[68, 84], [76, 81], [84, 84]]], 2.6, '#6fa3d8'),
  ];
}

/** Planets on their way past the marks of the months. */
export function orbits() {
  const arc = (r, from, to) => Array.from({ length: 13 }, (_, i) => polar(24, 72, from + (to - from) * i / 12, r));
  const way = (r, colour) => stroke(arc(r, -98, 8), line(colour), 6.4, { transform: 'translate(0.7 1.1)' }) + stroke(arc(r, -98, 8), colour, 4);
  const ball = (turn, distance, r, colour) => {
    const [x, y] = polar(24, 72, turn, distance);
    return solid(circle(x, y, r), colour, { depth: r * 0.5 }) + dab([[x - r * 0.6, y - r * 0.1], [x - r * 0.2, y - r * 0.6]], r * 0.26, '#fff', { opacity: 0.8 });
  };
  return [
    way(37, '#a9a1dc'), way(64, '#7a74c4'), [-92, -78, -64, -22, -8, 6].map(turn => stroke([polar(24, 72, turn, 59), polar(24, 72, turn, 69)], paint.gold, 4.4)),
    sun(24, 72, 14, { rays: 12 }), ball(-70, 37, 10, '#5aa7c8'), ball(-8, 37, 8, '#f2959f'), ball(-43, 64, 15, '#e8874e'),
  ];
}

/** A small robot at its telescope. */
export function stargazer() {
  const shell = '#cfd6f4', pen = { ink: '#4a4a86' }, along = points => put(points, 56, 54, -145);
  return [
    solid([[50, 66], [72, 66], [82, 78], [82, 92, 0.4], [42, 92, 0.4], [42, 78]], '#7f8fe0', { depth: 6 }), thread([[44, 72], [62, 77], [80, 72]], [61, 78, 5], 4.6),
    stroke([[68, 30], [70, 20]], line(shell), 4), luckyStar(71, 14, 9), solid(circle(91, 50, 5), '#f2959f', { depth: 2 }),
    solid([[40, 36, 0.7], [64, 28], [87, 36, 0.7], [91, 50], [86, 65, 0.7], [64, 70], [41, 65, 0.7], [37, 50]], shell, { depth: 9, ...pen }),
    fill([[46, 42, 0.7], [64, 38], [81, 42, 0.7], [82, 58, 0.7], [64, 62], [46, 58, 0.7]], '#2c2268'),
    fill(circle(72, 49, 5), '#8ff0e0'), fill(circle(70.6, 47.4, 1.8), '#fff'), dab([[61, 56], [67, 58.5], [73, 56]], 2.6, '#8ff0e0'),
    solid(along([[0, -5, 0.2], [16, -6, 0.2], [16, 6, 0.2], [0, 5, 0.2]]), paint.gold, { depth: 3 }),
    solid(along([[14, -7, 0.2], [34, -9, 0.2], [34, 9, 0.2], [14, 7, 0.2]]), '#d9743c', { depth: 5 }),
    solid(along([[32, -10, 0.2], [54, -13.5, 0.2], [54, 13.5, 0.2], [32, 10, 0.2]]), '#e8874e', { depth: 6 }),
    solid(along([[54, -14.5], [58, 0], [54, 14.5], [50, 0]]), paint.gold, { depth: 2 }), fill(along([[54.5, -10.5], [57, 0], [54.5, 10.5], [52, 0]]), '#c9f0f6'),
    solid(circle(35, 58, 7.5), shell, { depth: 3, ...pen }), luckyStar(14, 66, 7.5, { colour: '#f7b9a2' }), luckyStar(44, 12, 6.5, { colour: '#bfe3f2' }),
  ];
}
