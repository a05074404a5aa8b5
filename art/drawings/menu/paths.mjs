// Ways through life: roads, steps and lines.
import { paint } from '../../kit/palette.mjs';
import { brush } from '../../kit/path.mjs';
import { body, dab, dabs, fill, inside, solid, stroke } from '../../kit/draw.mjs';
import { bead, eye, thread } from '../../kit/parts.mjs';
import { luckyStar, put } from '../../kit/emblems.mjs';

/**
 * Grass and sand are shared by the fork and the journey. The front peak of lifeLine repeats the
 * grass value as a literal, so a new grass colour has to be entered there too.
 */
const stone = '#b9b0cc', grass = '#8cc070', sand = '#f0cf94';

/** Stone steps up to a star. */
export function steps() {
  // These are the top edges of the steps. y grows downwards, so the falling numbers climb by 12 a
  // step.
  const heights = [78, 66, 54, 42];
  // Step i starts at x 8 + 20i and is 23 wide, so it overlaps the one before by 3 and leaves no
  // gap. The thread runs 4 above the treads, at 62 over the step at 66 and at 50 over the one at
  // 54; its points must follow any change of heights.
  return [
    luckyStar(74, 21, 18),
    heights.map((y, i) => solid([[8 + i * 20, y, 0.1], [31 + i * 20, y, 0.1], [31 + i * 20, 92, 0.1], [8 + i * 20, 92, 0.1]], stone, { depth: 6 })
      + fill([[9 + i * 20, y + 0.8, 0.1], [30 + i * 20, y + 0.8, 0.1], [30 + i * 20, y + 6, 0.1], [9 + i * 20, y + 6, 0.1]], '#efe8f4')),
    dabs([[[14, 92], [11, 84], [12, 78]], [[17, 92], [18, 86], [22, 82]]], 4, '#5f9f5a'),
    thread([[14, 76], [24, 72], [30, 62], [44, 62], [50, 50], [64, 50], [71, 40]], [14, 76, 4.8], 3.8),
  ];
}

/** The line of a life over its peaks. */
export function lifeLine() {
  // x and y give the summit and w half the width at the foot, which stays at y 90. The snow scales
  // with w sideways but keeps its fixed drop of up to 14, so a much narrower peak would get a
  // steeper cap.
  const ridge = (x, y, w, colour) => solid([[x - w, 90, 0.2], [x - w * 0.3, y + 8, 0.6], [x, y, 0.6], [x + w * 0.34, y + 10, 0.6], [x + w, 90, 0.2]], colour,
    { depth: 9 })
    + fill([[x, y + 1], [x + w * 0.25, y + 12], [x + w * 0.06, y + 10, 0.2], [x - w * 0.08, y + 14, 0.2], [x - w * 0.24, y + 10]], '#f6f4ff');
  // The peaks go from the farthest to the nearest, with summits at 30, 46 and 62. The thread
  // passes 12 to 16 above them, for instance (28, 33) over the summit (28, 46), and its bead sits
  // on its highest point, (70, 14).
  return [
    ridge(69, 30, 25, '#6a86cc'), ridge(28, 46, 25, '#58ab9a'), ridge(52, 62, 24, '#8cc070'),
    thread([[4, 70], [14, 44], [28, 33], [42, 44], [52, 50], [60, 30], [70, 14], [82, 20], [92, 42]], [70, 14, 8], 5.5),
  ];
}

// Numerals as strokes on a square from -1 to 1.
const numerals = { 3: [[[-0.6, -0.8], [0.2, -1], [0.5, -0.5], [-0.1, -0.1, 0], [0.6, 0.4], [0.2, 1], [-0.65, 0.8]]],
  7: [[[-0.6, -0.9, 0], [0.6, -0.9, 0], [-0.1, 1]]],
  1: [[[-0.45, -0.55, 0], [0.1, -1, 0], [0.1, 1]]], 9: [[[0.5, -0.4], [0, 0.05], [-0.5, -0.4], [0, -1], [0.5, -0.5], [0.4, 0.4], [0, 1]]] };

export const numberStones = () => {
  // Rows are x, y, radius, numeral and colour. Their order is also the path of the thread, and the
  // numeral must be a key of numerals: 1, 3, 7 or 9.
  const stones = [[26, 78, 21, 1, '#f7b45e'], [68, 66, 19, 3, '#7fc4b4'], [35, 43, 16.5, 7, '#f2959f'], [68, 22, 14, 9, '#9a8ae0']];
  // The thread joins the centres and is painted first, so the stones hide it except between them.
  // Outline and numeral both scale with r: at r = 21 the numeral reaches 9.66 from its middle with
  // a pen of 5.04.
  return [
    thread(stones.map(([x, y]) => [x, y]), null, 4.2),
    stones.map(([x, y, r, number, colour]) => solid([[x - r, y + 1], [x - r * 0.55, y - r * 0.68], [x + r * 0.2, y - r * 0.78], [x + r * 0.92, y - r * 0.35],
      [x + r, y + r * 0.3], [x + r * 0.3, y + r * 0.75],
      [x - r * 0.66, y + r * 0.66]], colour, { depth: 6 }) + numerals[number].map(points => stroke(put(points, x, y - 0.5, 0, r * 0.46), '#fffaf0',
      r * 0.24)).join('')),
  ];
};

/** A fork in the road. */
export function fork() {
  // One outline paints the grass and also clips the road, so the two edges cannot drift apart.
  const ground = [[6, 70], [16, 54], [48, 48], [80, 54], [91, 70], [82, 86], [48, 92], [14, 86]], wood = '#c98a4c';
  // The board is drawn pointing right, and way = -1 mirrors it by negating x while each point's
  // third value is carried along. Shift and tilt change sign too, so before the tilt the tip lies
  // at 77 for 1 and at 19 for -1.
  const board = (y, way, colour) => solid(put([[-17, -7.5, 0.2], [14, -7.5, 0.2], [24, 0, 0.2], [14, 7.5, 0.2],
    [-17, 7.5, 0.2]].map(([x, v, k]) => [x * way, v, k]), 48 + way * 5, y, way * -4), colour, { depth: 4 });
  // The road runs down to y 96, past the lowest ground point at 92, and the clip trims it. The
  // boards come after the post to lie across it. The short marks copy the tilt of their boards by
  // hand and have to be moved with them.
  return [
    solid(ground, grass), inside(ground, fill([[38, 96, 0], [42, 76], [30, 64], [6, 54, 0], [14, 44, 0], [36, 55], [48, 64], [60, 55], [82, 44, 0],
      [90, 54, 0], [66, 64], [54, 76], [58, 96, 0]], sand)),
    solid(brush([[48, 72], [48, 6]], [8, 7]), '#a5653f', { depth: 4 }), board(18, 1, wood), board(37, -1, '#7fc4b4'),
    stroke([[40, 18], [58, 16.6]], '#7a3a2c', 2.6), stroke([[38, 36.2], [55, 37.4]], '#1f5a6a', 2.6),
    thread([[44, 54], [48, 56], [52, 54]], null, 4), bead(48, 57, 4.6),
  ];
}

/** A bundle on the road, a magpie ahead. */
export function journey() {
  const ground = [[4, 78], [20, 68], [52, 65], [80, 68], [92, 78], [80, 90], [48, 94], [16, 90]], cloth = '#ee8a5a', dark = '#3a4690';
  // Used twice, as the filled sack and as the clip for its patches.
  const sack = [[33, 42], [47, 46], [56, 60], [54, 75], [42, 81], [24, 81], [12, 75], [10, 60], [19, 46]];
  // The patches run past the sack on purpose and are cut by its outline. They share the corners
  // (32, 62), (70, 63) and (34, 90), which keeps gaps from opening between them, and the upper
  // left is left in the cloth colour. The magpie's wing follows its pale belly so that it lies
  // over it.
  return [
    solid(ground, grass), inside(ground, fill([[20, 100, 0], [40, 84], [66, 78], [58, 70], [62, 60, 0], [78, 60, 0], [76, 68], [88, 78], [64, 88],
      [58, 100, 0]], sand)),
    solid(sack, cloth, { depth: 11 }),
    inside(sack, fill([[32, 36, 0], [70, 36, 0], [70, 63, 0], [32, 62, 0]], '#f7c95e'), fill([[32, 62, 0], [70, 63, 0], [70, 90, 0], [34, 90, 0]], '#8c74cc'),
      fill([[0, 63, 0], [32, 62, 0], [34, 90, 0], [0, 90, 0]], '#5fb3a2')),
    body([[[[33, 45], [19, 32], [10, 34, 0.3], [16, 47]], cloth], [[[33, 45], [43, 31], [53, 32, 0.3], [50, 46]], cloth]], { depth: 4 }),
    thread([[24, 47], [33, 50], [43, 47]], [33, 50, 5], 4.4),
    body([[[[64, 25], [52, 27], [38, 20, 0.1], [52, 16], [62, 16]], dark], [[[58, 20], [67, 11], [80, 8], [88, 13], [86, 25], [74, 32], [62, 29]], dark]],
      { depth: 5 }),
    fill([[65, 28], [73, 20], [84, 22], [79, 28], [73, 30.5]], '#fffaf0'),
    solid([[76, 18], [77, 34], [66, 50, 0.2], [60, 36], [64, 20]], '#6f8ad8', { depth: 4 }), dab([[71, 26], [70, 35], [66, 43]], 2.6, '#dfe8fb'),
    solid([[87, 13, 0.2], [95, 17, 0.1], [87, 19.5, 0.2]], paint.gold, { width: 1.4, depth: 2 }), eye(82, 14.5, 2.8),
  ];
}
