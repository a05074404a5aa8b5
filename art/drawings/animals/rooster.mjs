/*
 * Draws a rooster with a ragged ruff of its own in place of the shared bust and shoulders. The
 * icon is ruff, thread and head; the portrait adds a sun with rays, clouds and a dark breast, and
 * places the enlarged head itself with `move`. In both the head comes last, so that it covers the
 * top of the ruff and the ends of the thread stay below it.
 */
import { ellipse } from '../../kit/path.mjs';
import { backdrop, body, dabs, fill, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { blush, cloud, eye, jingle, thread } from '../../kit/parts.mjs';
import { orb } from '../../kit/land.mjs';

const feather = '#fff1dd', comb = '#e2483f', hackle = '#eaa23f', ink = '#83506a', red = '#7c1f3f';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const crest = [[28, 30], [19, 20], [22, 10], [33, 13, 0.3], [36, 3], [48, 2], [53, 11, 0.3], [62, 4], [73, 9], [71, 20, 0.3], [82, 21], [82, 33], [64, 38]];
  const skull = [[46, 20], [63, 23], [75, 36], [77, 52], [70, 67], [48, 73], [24, 69], [14, 56], [16, 38], [28, 24]];
  const wattles = [[[28, 60], [35, 62], [35, 75], [29, 80], [22, 75], [23, 65]], [[37, 60], [45, 61], [48, 73], [41, 80], [34, 74]]];
  // The crest goes behind the skull, the wattles in front of it. The beak follows the wattles and
  // covers their upper ends near y = 60; its mouth line and nostril need the beak beneath them.
  return [
    solid(crest, comb, { ...pen, ink: red }), solid(skull, feather, { ...pen, ink }),
    body(wattles.map(shape => [shape, comb]), { ...pen, ink: red, depth: 5 }),
    eye(24, 43, 6.2, 0.86, iris), eye(54, 43, 7.4, 1, iris), blush(61, 55, 6),
    solid([[36, 44], [44, 50], [43, 58], [30, 63], [15, 65, 0.15], [21, 56], [27, 47]], '#f8b13e', { ...pen, width: pen.width * 0.8, depth: 5 }),
    stroke('M20 61.5q12 -0.5 21 -5', '#9c4a2a', 2), fill(ellipse(32, 51, 1.3, 1), '#9c4a2a'),
  ];
}

export const icon = () => [
  solid([[24, 56], [74, 54], [83, 70], [88, 88, 0.2], [76, 85, 0.4], [68, 94, 0.2], [58, 87, 0.4], [48, 94, 0.2], [38, 87, 0.4], [27, 92, 0.2], [20, 84],
    [13, 84, 0.2], [17, 70]],
    hackle, pens.icon),
  thread([[19, 74], [36, 81], [54, 82], [70, 78], [80, 71]], [57, 84, 4.8]),
  head(pens.icon),
];

/** Before the rising sun. */
export function portrait() {
  // Eighteen rays, 20 degrees apart and starting at 5, go once round without a double.
  const rays = Array.from({ length: 18 }, (_, i) => {
    // `at` gives a point at distance `d` from the sun's centre, swung by `turn` radians off the
    // ray's middle. For i = 0, at(180) lies near (417.3, 229.7). The centre (238, 214) is repeated
    // in the `orb` call below, so move both together.
    const a = (i * 20 + 5) * Math.PI / 180, at = (d, turn = 0) => [238 + Math.cos(a + turn) * d, 214 + Math.sin(a + turn) * d, 0];
    // The four corners go round the ray in order, so its sides do not cross. It widens from about
    // 18 at distance 180 to about 71 at 420, and starts 8 outside the sun's radius of 172.
    return fill([at(180, -0.05), at(420, -0.085), at(420, 0.085), at(180, 0.05)], '#ffe6a0', { opacity: 0.5 });
  });
  // Along the lower edge, tips with 0.2 alternate with notches with 0.4, which gives the feathered
  // fringe. A point added there should keep that alternation.
  const ruff = [[150, 290], [238, 266], [330, 290], [372, 370], [392, 440, 0.2], [352, 424, 0.4], [336, 476, 0.2], [292, 440, 0.4], [256, 492, 0.2],
    [218, 442, 0.4], [176, 484, 0.2], [148, 432, 0.4], [96, 452, 0.2], [116, 370]];
  return [
    backdrop('#e2644f', '#f79a5c', '#ffd98c'), rays, orb(238, 214, 172, '#ffdf8c', '#ffe9a8'),
    cloud([[20, 356, 34, 200], [64, 366, 26, 60, -1], [-10, 380, 36]], '#fff0d8', { curls: '#e89a7c', ink: '#b0566a' }),
    cloud([[466, 346, 36, 180, -1], [424, 362, 26, 40], [490, 376, 34]], '#fff0d8', { curls: '#e89a7c', ink: '#b0566a' }),
    solid([[120, 400], [238, 380], [350, 400], [410, 500, 0.3], [70, 500, 0.3]], '#2f7f7a', { ...pens.figure, depth: 20 }),
    solid(ruff, hackle, { ...pens.figure, depth: 26 }),
    dabs([[[150, 350], [140, 390], [126, 424]], [[196, 372], [188, 410], [178, 450]], [[240, 380], [246, 420], [254, 458]], [[290, 372], [306, 410],
      [324, 446]], [[326, 350], [346, 386], [366, 414]]],
      7, '#a8562e', { opacity: 0.7 }),
    thread([[146, 308], [188, 338], [240, 346], [294, 336], [336, 304]], null, 15), jingle(256, 364, 24), move(78, 36, head(pens.close, '#b5642f'), 3.5),
  ];
}
