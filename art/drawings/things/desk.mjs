// What lies on a desk: papers, books and bags, 96 × 96 each.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, smooth } from '../../kit/path.mjs';
import { body, dab, dabs, fill, inside, solid, stroke } from '../../kit/draw.mjs';
import { inkBrush, leaf, put } from '../../kit/emblems.mjs';
import { bead, thread } from '../../kit/parts.mjs';

/**
 * The sheet comes first and the rollers after it, so they cover its top and bottom edges; the
 * upper one runs from 13, 17 to 83, 12, across sheet corners at 19, 17 and 77, 13. The ribbon
 * comes last to lie over the wood.
 */
export function scroll() {
  // The ends have to be given left to right, because the wood is drawn in by 3 on x1 and x2 alone:
  // 13 to 83 gives wood from 16 to 80, with a knob of radius 5.5 showing at both ends.
  const roller = (x1, y1, x2, y2) => [
    body([[circle(x1, y1, 5.5), paint.gold], [circle(x2, y2, 5.5), paint.gold]], { depth: 4, width: 1.8 }),
    solid(brush([[x1 + 3, y1], [x2 - 3, y2]], [13, 13]), '#b0603f', { depth: 5, width: 2 }),
  ];
  return [
    solid([[19, 17, 0.2], [77, 13, 0.2], [76, 50], [79, 80, 0.2], [22, 84, 0.2], [21, 50]], '#fff0d2', { ink: '#8a5a4a' }),
    dabs([[[66, 28], [67.5, 48], [66, 68]], [[55, 29], [56.5, 46], [55, 63]], [[44, 30], [45.5, 49], [44, 68]]], 5, '#4a3358'),
    fill([[27, 57, 0.2], [37, 56, 0.2], [37.5, 67, 0.2], [27.5, 68, 0.2]], paint.thread),
    roller(13, 17, 83, 12), roller(16, 85, 85, 80),
    thread([[78, 18], [87, 28], [85, 40], [88, 50]], [88, 53, 5], 3.8),
  ];
}

/** Three thread-bound books, seen from the edge. */
export function books() {
  // x, y is the upper left corner of the cover and w its length; the height is fixed. The spine
  // bulges 5 to the left, and the pages are laid over the cover as a lighter field. book(10, 65,
  // 76) thus fills x 5 to 87 and y 63 to 91.
  const book = (x, y, w, colour) => [
    solid([[x, y, 0.3], [x + w, y - 2, 0.3], [x + w + 1, y + 3], [x + w - 3, y + 5, 0.3], [x + w - 3, y + 19, 0.3], [x + w + 1, y + 20], [x + w, y + 25, 0.3],
      [x, y + 26, 0.3], [x - 5, y + 13]], colour, { depth: 6 }),
    fill([[x + 14, y + 5, 0.2], [x + w - 2, y + 4, 0.2], [x + w - 4, y + 12], [x + w - 2, y + 19.5, 0.2], [x + 14, y + 20.5, 0.2]], '#fff0d2'),
    stroke(`M${x + 16} ${y + 10}L${x + w - 6} ${y + 9}M${x + 16} ${y + 15.5}L${x + w - 6} ${y + 14.5}`, '#d3a78e', 1.5),
  ];
  // From the bottom up, since the outlines overlap by a unit: the lowest book starts at y 63 and
  // the middle one reaches 64. The thread is last because it hangs from the top book over the
  // middle one.
  return [book(10, 65, 76, '#4a63b4'), book(16, 38, 70, '#f0934a'), book(9, 11, 68, '#3fa588'), thread([[58, 32], [60, 42], [58, 50]], [58, 55, 5.4], 5)];
}

/**
 * The parts hide each other's seams, so their order counts: the metal band covers the start of the
 * eraser, and the yellow shaft covers the band's near end and, with its zigzag edge, the back of
 * the wooden cone.
 */
export function pencil() {
  // Lets the pencil be drawn lying flat, tip at 0, 0 and far end at 91, 0. Turned by -47 degrees,
  // the tip lands on 17, 80 and the end near 79, 13.
  const at = points => put(points, 17, 80, -47);
  return [
    thread([[18, 83], [31, 89], [45, 82], [58, 89], [70, 84]], [76, 84, 5.8], 4.6),
    solid(at([[72, -12.5, 0.2], [84, -12.5, 0.6], [91, 0], [84, 12.5, 0.6], [72, 12.5, 0.2]]), '#f08fa4', { depth: 5 }),
    solid(at([[63, -13, 0.1], [75, -13, 0.1], [75, 13, 0.1], [63, 13, 0.1]]), '#a9a1bd', { depth: 4 }),
    solid(at([[0, 0, 0.1], [26, -13, 0.1], [30, 0], [26, 13, 0.1]]), '#fbdcae', { depth: 4 }), fill(at([[0, 0, 0.1], [10, -5], [12, 0], [10, 5]]), '#43254f'),
    solid(at([[24, -13.5, 0.2], [65, -13.5, 0.1], [65, 13.5, 0.1], [24, 13.5, 0.2], [28, 9], [24, 4.5, 0.2], [28, 0], [24, -4.5, 0.2], [28, -9]]), '#fbc53f',
      { depth: 7 }),
    dab(at([[30, -5], [46, -5], [62, -5]]), 4, '#fff0b8'),
  ];
}

export function briefcase() {
  // Both outlines are used twice: the bag also bounds the dark seam, which runs from x 2 to 92 and
  // so past its sides, and the grip is stroked 11 wide, then 7 wide, which leaves a dark rim.
  const bag = [[12, 32, 0.5], [47, 29], [83, 32, 0.5], [88, 58], [84, 86, 0.5], [47, 90], [10, 86, 0.5], [6, 58]],
    grip = [[33, 32], [34, 16], [40, 11], [54, 11], [61, 16], [62, 32]];
  return [
    stroke(grip, '#5a2a3c', 11, { transform: 'translate(0.6 1)' }), stroke(grip, '#8f4a38', 7),
    solid(bag, '#b56540', { depth: 10 }), inside(bag, dab([[2, 54], [30, 62], [47, 63], [64, 62], [92, 54]], [4, 4, 4, 4, 4], '#6f3236')),
    solid([[38, 53, 0.3], [56, 53, 0.3], [57, 70, 0.4], [47, 73], [37, 70, 0.4]], paint.gold, { depth: 4 }), fill(circle(47, 62, 2.8), '#6a2f3c'),
    thread([[58, 25], [66, 22]], null, 4.4), thread([[65, 23], [73, 29], [73, 40]], [73, 44, 5.2], 3.6),
  ];
}

/**
 * The board is painted over the cap and hides its upper edge. The cord starts at the middle of the
 * board under the bead and ends at 82, 60, the top point of the tassel, so these two must move
 * together.
 */
export function graduation_cap() {
  return [
    solid([[22, 42, 0.2], [74, 42, 0.2], [75, 66], [62, 78], [47, 81], [32, 78], [21, 66]], '#3b4192', { depth: 8 }),
    solid([[47, 12, 0.15], [93, 35, 0.15], [48, 60, 0.15], [2, 36, 0.15]], '#525db8', { depth: 9 }),
    thread([[47, 35], [64, 39], [80, 44], [82, 60]], null, 4), bead(47, 35, 5),
    solid([[82, 60], [87, 68], [90, 86, 0.3], [82, 89], [74, 86, 0.3], [77, 68]], paint.gold, { depth: 5 }),
    dabs([[[80, 70], [78, 78], [78, 86]], [[84, 70], [86, 78], [86, 86]]], 2, '#a8622c', { opacity: 0.8 }),
  ];
}

export function spiral_calendar() {
  // Kept apart because the green header is cut to it: the header is a plain field from 0 to 96,
  // wider than the page on both sides.
  const page = [[10, 16, 0.3], [84, 13, 0.3], [86, 50], [85, 88, 0.3], [10, 91, 0.3], [8, 50]];
  // The dot grid leaves out row 1, column 2, since the gold day sits there at 48, 60. That cell
  // yields false instead of a drawing, so whatever joins the list has to drop it. The rings come
  // last, to cross the page's top edge.
  return [
    solid(page, '#fff3dc', { ink: '#7a4a5c' }), inside(page, fill([[0, 0, 0], [96, 0, 0], [96, 33, 0], [0, 35, 0]], '#3fa08a')),
    [46, 59, 72].flatMap((y, row) => [20, 34, 48, 62, 76].map((x, i) => (row !== 1 || i !== 2) && fill(circle(x - 0.5, y + 1, 3.6), '#cdb7d6'))),
    solid(circle(48, 60, 9.5), paint.gold, { width: 1.8, depth: 4 }),
    [22, 39, 56, 73].map(x => thread([[x, 26], [x - 4, 14], [x, 6], [x + 3, 14]], null, 3.6)),
  ];
}

/** The thread climbs. */
export const chart_increasing = () => [
  solid(leaf(47, 49, 84, 82, 0, 7), '#fff3dc', { ink: '#7a4a5c' }),
  [[24, 62], [38, 55], [52, 50], [66, 40]].map(([x, y]) => solid([[x, y, 0.3], [x + 10, y - 1, 0.3], [x + 10, 75, 0.1], [x, 75, 0.1]], '#7fc4a8',
    { width: 1.4, depth: 4 })),
  stroke('M17 19V76H80', '#6a5a96', 4.4), thread([[23, 54], [36, 41], [49, 46], [73, 23]], [74, 22, 7], 6),
];

export function input_numbers() {
  // The path d is drawn around 0, 0 and shifted as a whole, so a digit can be moved to another
  // quarter by x and y without touching its path.
  const digit = (d, x, y) => stroke(d, '#fffaf0', 6.4, { transform: `translate(${x} ${y})` });
  return [
    solid(leaf(47, 48, 85, 86, 0, 10), '#3f83cf', { depth: 10 }),
    stroke('M47 6V90M5 48H89', paint.thread, 3.2), bead(47, 48, 5),
    digit('M-5 -8L1 -13V12', 26, 27), digit('M-7 -8Q0 -18 7 -9Q8 -2 -8 12H8', 68, 27),
    digit('M-7 -11Q2 -16 7 -9Q8 -1 -1 -1Q9 -1 8 7Q3 16 -8 10', 26, 69), digit('M5 12V-13L-9 5H10', 68, 69),
  ];
}

export function artist_palette() {
  // Board and hole are joined into one path string, so both go through the same solid call and
  // share its ink and depth.
  const board = smooth([[48, 8], [72, 12], [90, 30], [88, 50], [73, 56], [62, 64], [62, 80], [46, 89], [22, 82], [5, 60], [7, 32], [25, 14]])
    + circle(46, 74, 6.5); // the hole for the thumb
  // Each entry is colour, x, y and r, and the uneven outline below is worked out from r: the red
  // blob at 24, 61 with r 8 runs from y 53 to 67.4. The brush is inked in the same red, so change
  // both together.
  const blobs = [['#e9503f', 24, 61, 8], [paint.gold, 21, 40, 8], ['#4fae7a', 36, 25, 8], ['#4a7fd0', 57, 23, 8], ['#8a5cc8', 74, 36, 8]];
  return [
    solid(board, '#d99a5e', { depth: 9 }),
    blobs.map(([colour, x, y, r]) => solid([[x, y - r], [x + r, y - 2], [x + r * 0.6, y + r * 0.8], [x - r * 0.7, y + r * 0.7], [x - r, y - 1]], colour,
      { width: 1.5, depth: 4 })),
    inkBrush(42, 43, 66, 45, { handle: '#5666ad', hair: '#fff0dc', ink: '#e9503f', w: 8 }),
    thread([[76, 82], [83, 75]], null, 4), bead(80, 79, 4.6),
  ];
}
