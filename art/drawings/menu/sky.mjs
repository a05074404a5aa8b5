// Sun, moon, planets and constellations.
import { line, paint } from '../../kit/palette.mjs';
import { brush, circle } from '../../kit/path.mjs';
import { dab, dabs, fill, inside, solid, stroke } from '../../kit/draw.mjs';
import { bead, cloud, crystalBall, thread } from '../../kit/parts.mjs';
import { bow, luckyStar, moon, put, sun } from '../../kit/emblems.mjs';

/** Stars [x, y, radius, colour] joined by a line in their order. */
function constellation(list, colour) {
  // Keeps the position alone and sets the third value to 0. Left in place, the star's radius would
  // be taken for the third value of a path point.
  const way = list.map(([x, y]) => [x, y, 0]);
  // The wider line lies slightly shifted under the coloured one and shows as its edge. The stars
  // come last to cover the joints. The parameter colour is for the line; a star's own colour is
  // the fourth value of its row, which tiedStars leaves out for some.
  return [stroke(way, line(colour), 6, { transform: 'translate(0.7 1.1)' }), stroke(way, colour, 3.6),
    list.map(([x, y, r, gold]) => luckyStar(x, y, r, { colour: gold }))];
}

/** A ringed planet among stars that the thread joins. */
export function planet() {
  // ring walks a flat ellipse, 43 by 12, between two angles in degrees and tilts it by -20 about
  // the ball's centre. Dividing by 18 makes the 19 points include both ends. As y grows downwards,
  // 0 to 180 is the lower, near half.
  const ball = circle(49, 54, 25), ring = (from, to) => Array.from({ length: 19 }, (_, i) => {
    const a = (from + (to - from) * i / 18) * Math.PI / 180;
    return put([[Math.cos(a) * 43, Math.sin(a) * 12]], 49, 54, -20)[0];
  });
  // edge is the dark line beneath the ring and band the gold with its thin stripe. They are
  // separate because the ring is painted in two halves around the ball.
  const edge = points => stroke(points, line(paint.gold), 9.5, { transform: 'translate(0.8 1.2)' }),
    band = points => stroke(points, paint.gold, 6.5) + stroke(points, '#d98a34', 1.6);
  // The ring's far half goes before the ball and its near half after it, which makes it pass
  // around. The halves cover 170 to 370 and -10 to 190, overlapping by 20 degrees at each side so
  // that no seam opens. The near edge is drawn again inside the ball, because the ball has covered
  // the first one there.
  return [
    thread([[11, 40, 0], [22, 17, 0], [48, 11, 0]], null, 3.4), edge(ring(0, 360)), band(ring(170, 370)), solid(ball, '#9a78dc', { depth: 12 }),
    inside(ball, dabs([[[20, 48], [42, 46], [76, 32]], [[22, 66], [48, 68], [78, 52]], [[32, 80], [52, 80], [72, 70]]], 6, '#d9c2f6', { opacity: 0.8 }),
      edge(ring(0, 180))),
    band(ring(-10, 190)), luckyStar(22, 17, 11), luckyStar(11, 40, 7, { colour: '#f7a9a2' }), luckyStar(48, 11, 7.5, { colour: '#bfe3d8' }),
    luckyStar(82, 82, 8.5, { colour: '#f7a9a2' }),
  ];
}

/** The sun of this day in a crystal ball. */
export const todaysBall = () => [
  solid([[20, 74, 0.2], [30, 68], [47, 66], [64, 68], [74, 74, 0.2], [70, 81, 0.4], [78, 90, 0.3], [47, 93], [16, 90, 0.3], [24, 81, 0.4]], '#c07048',
    { depth: 5 }),
  crystalBall(47, 40, 36, { glass: ['#fffaf0', '#ffe3a6', '#f59a6a', '#a03c78'],
    view: [sun(49, 38, 13, { rays: 12 }), cloud([[22, 64, 10], [36, 68, 11], [52, 66, 12], [68, 66, 10]], '#fff0e6', { depth: 5, width: 1.4 })] }),
  thread([[24, 76], [36, 80], [47, 81], [60, 80], [71, 76]], [47, 82, 5.5], 4.5),
];

/** A constellation like a ladle, its last star the brightest. */
export const ladle = () => constellation([[83, 15, 11, '#bfe3f2'], [65, 23, 9], [52, 37, 11, '#f7b9a2'], [38, 49, 9], [13, 56, 11, '#bfe3f2'], [21, 82, 10],
  [53, 77, 19]], '#5b62b8');

/** Two constellations tied to each other. */
export const tiedStars = () => [
  thread([[24, 46], [24, 68], [40, 76], [56, 66], [62, 50]], null, 5),
  constellation([[12, 15, 11], [42, 21, 10], [24, 46, 14]], '#e07f92'),
  constellation([[62, 49, 14, '#a9d8f2'], [86, 26, 10, '#a9d8f2'], [84, 74, 11, '#a9d8f2']], '#5b62b8'),
  bow(39, 76, 16), bead(39, 76, 5),
];

/** Sun, moon and a star over the horizon. */
export function risingThree() {
  // Serves as the water's fill and as the clip for its waves.
  const sea = [[2, 68, 0.4], [24, 60], [48, 58], [72, 60], [94, 68, 0.4], [86, 82], [66, 92], [48, 94], [30, 92], [10, 82]];
  // The sun reaches down to y 67 and the sea's upper edge lies near 60, so the sea has to follow
  // the sun and the moon to make them rise from it. The thread traces that edge by hand and must
  // move with it.
  return [
    sun(27, 50, 17, { rays: 12 }), moon(71, 46, 19, -35), luckyStar(48, 17, 15, { colour: '#f7b9a2' }),
    solid(sea, '#3f6fb4'), inside(sea, dabs([[[8, 74], [28, 70], [50, 74]], [[40, 82], [60, 78], [84, 80]], [[56, 69], [70, 67], [84, 70]],
      [[22, 86], [36, 84], [50, 88]]], 3.6, '#a9d3ee')),
    thread([[14, 62], [32, 58.5], [48, 57.5], [64, 58.5], [82, 62]], [48, 58, 4.8], 3.4),
  ];
}

/** The sun coming up behind five peaks. */
export function fivePeaks() {
  // Rows are summit x and y, half the width at the foot, and colour. They run from the low outer
  // pair to the tall middle peak, so the middle one is painted last and stands in front.
  const peaks = [[18, 56, 14, '#58ab9a'], [78, 58, 14, '#58ab9a'], [32, 44, 17, '#4a88b8'], [65, 47, 17, '#4a88b8'], [48, 34, 19, '#5b62b8']];
  // The upper edge swings between y 75 and 80 for the waves, high enough to cover the feet of the
  // peaks at 86.
  const sea = [[4, 80, 0.3], [16, 75], [28, 80], [40, 75], [52, 80], [64, 75], [76, 80], [92, 76, 0.3], [88, 93, 0.5], [8, 93, 0.5]];
  // Sun, peaks and sea overlap in that order. Shoulders and snow scale with w sideways but drop by
  // fixed amounts: the middle peak, with w = 19, has its foot from x 29 to 67 and its cap from
  // 42.3 to about 53.7.
  return [
    sun(66, 26, 16, { rays: 14, colour: '#ff8a5c', flame: '#ffc95e' }),
    peaks.map(([x, y, w, colour]) => solid([[x - w, 86, 0.2], [x - w * 0.72, y + 24, 0.8], [x - w * 0.28, y + 5], [x, y], [x + w * 0.3, y + 6],
      [x + w * 0.7, y + 24, 0.8], [x + w, 86, 0.2]], colour,
      { depth: 6 }) + fill([[x, y + 0.6], [x + w * 0.27, y + 7], [x + w * 0.3, y + 13, 0.2], [x + w * 0.06, y + 10, 0.2], [x - w * 0.16, y + 15, 0.2],
        [x - w * 0.3, y + 9]], '#f4f6ff')),
    solid(sea, '#f4f0fa', { depth: 5, ink: '#5f5688' }), dabs([[[14, 86], [24, 82], [34, 86]], [[42, 86], [52, 82], [62, 86]], [[68, 86], [76, 83], [84, 86]]],
      2.6, '#6fa3d8'),
  ];
}

/** A brass model of the heavens: planets on their way past the marks of the months. */
export function orrery() {
  // Gives the point of the track at an angle in degrees: an ellipse of 40 by 17 about (47, 42),
  // tilted by -10. part moves it in or out from the centre, with 1 on the track itself.
  const at = (turn, part = 1) => put([[Math.cos(turn * Math.PI / 180) * 40 * part, Math.sin(turn * Math.PI / 180) * 17 * part]], 47, 42, -10)[0];
  // Both ends are included, so a half turn advances by 10 degrees a point and a full one by 20.
  const arc = (from, to) => Array.from({ length: 19 }, (_, i) => at(from + (to - from) * i / 18)), night = '#5b62b8';
  // At 10.5 wide against the band's 7.4, it shows as a dark rim on both sides.
  const edge = points => stroke(points, line(night), 10.5, { transform: 'translate(0.8 1.3)' });
  // Meant for half turns: the six marks start 15 degrees after from and follow every 30, whatever
  // to says. From 0 they fall at 15 to 165, and the two halves together carry twelve. Each mark
  // crosses the track from 0.95 to 1.05 of its size.
  const band = (from, to) => stroke(arc(from, to), night, 7.4)
    + Array.from({ length: 6 }, (_, i) => stroke([at(from + 15 + i * 30, 0.95), at(from + 15 + i * 30, 1.05)], '#ffe08a', 2.6)).join('');
  // The planet's centre comes from at, so it stays on the track if the ellipse is changed.
  const ball = (turn, r, colour) => {
    const [x, y] = at(turn);
    // Depth and shine follow the radius: r = 12 gives a depth of 6 and a shine 3.12 wide.
    return solid(circle(x, y, r), colour, { depth: r * 0.5 }) + dab([[x - r * 0.6, y - r * 0.1], [x - r * 0.2, y - r * 0.6]], r * 0.26, '#fff',
      { opacity: 0.8 });
  };
  // The far half of the track and the planet at 250 degrees go before the sun; the near half and
  // the planets at 150 and 42 go after it. The near edge is drawn again within 20 of the sun's
  // centre, where the sun has covered the first one. Taking the near parts earlier would put them
  // behind the sun.
  return [
    solid([[30, 86, 0.4], [42, 80], [54, 80], [66, 86, 0.4], [70, 93, 0.4], [26, 93, 0.4]], '#b0603f', { depth: 4 }),
    solid(brush([[48, 84], [48, 46]], [9, 7]), paint.gold, { depth: 4 }),
    edge(arc(0, 360)), band(180, 360), ball(250, 7.5, '#f2959f'), sun(48, 38, 14, { rays: 12 }),
    inside(circle(48, 38, 20), edge(arc(20, 160))), band(0, 180), ball(150, 11, '#58b3a2'), ball(42, 12, '#ee8a4e'),
    thread([[40, 84], [48, 86], [56, 84]], [48, 87, 4.6], 4),
  ];
}

/** A small robot at its telescope. */
export function stargazer() {
  // The telescope is described lying flat, x along the tube and y across it, and along then turns
  // it to point up to the left. Its start lands at (56, 54) and the far end of the rim, at 58
  // along, near (8, 21).
  const shell = '#cfd6f4', pen = { ink: '#4a4a86' }, along = points => put(points, 56, 54, -145);
  // Aerial and ear go before the head, which covers their roots. The telescope follows the dark
  // screen because its near end lies on it. Its sections overlap by 2, at 14 to 16 and at 32 to
  // 34, and the wider one is painted later, so the joints stay closed. The pale lens goes on after
  // the gold rim and leaves a ring of it showing.
  return [
    solid([[50, 66], [72, 66], [82, 78], [82, 92, 0.4], [42, 92, 0.4], [42, 78]], '#7f8fe0', { depth: 6 }),
    thread([[44, 72], [62, 77], [80, 72]], [61, 78, 5], 4.6),
    stroke([[68, 30], [70, 20]], line(shell), 4), luckyStar(71, 14, 9), solid(circle(91, 50, 5), '#f2959f', { depth: 2 }),
    solid([[40, 36, 0.7], [64, 28], [87, 36, 0.7], [91, 50], [86, 65, 0.7], [64, 70], [41, 65, 0.7], [37, 50]], shell, { depth: 9, ...pen }),
    fill([[46, 42, 0.7], [64, 38], [81, 42, 0.7], [82, 58, 0.7], [64, 62], [46, 58, 0.7]], '#2c2268'),
    fill(circle(72, 49, 5), '#8ff0e0'), fill(circle(70.6, 47.4, 1.8), '#fff'), dab([[61, 56], [67, 58.5], [73, 56]], 2.6, '#8ff0e0'),
    solid(along([[0, -5, 0.2], [16, -6, 0.2], [16, 6, 0.2], [0, 5, 0.2]]), paint.gold, { depth: 3 }),
    solid(along([[14, -7, 0.2], [34, -9, 0.2], [34, 9, 0.2], [14, 7, 0.2]]), '#d9743c', { depth: 5 }),
    solid(along([[32, -10, 0.2], [54, -13.5, 0.2], [54, 13.5, 0.2], [32, 10, 0.2]]), '#e8874e', { depth: 6 }),
    solid(along([[54, -14.5], [58, 0], [54, 14.5], [50, 0]]), paint.gold, { depth: 2 }),
    fill(along([[54.5, -10.5], [57, 0], [54.5, 10.5], [52, 0]]), '#c9f0f6'),
    solid(circle(35, 58, 7.5), shell, { depth: 3, ...pen }), luckyStar(14, 66, 7.5, { colour: '#f7b9a2' }), luckyStar(44, 12, 6.5, { colour: '#bfe3f2' }),
  ];
}
