// Written paper: scrolls, strips, tags and charms.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, flip } from '../../kit/path.mjs';
import { body, dabs, fill, solid, stroke } from '../../kit/draw.mjs';
import { bead, thread } from '../../kit/parts.mjs';
import { bow, coin, inkBrush, leaf, put } from '../../kit/emblems.mjs';
import { sign } from './wheels.mjs';

// Characters of the four pillars, and the one for 'name', as strokes on a square from -1 to 1.
const glyphs = {
  jeong: [[[-0.9, -0.7], [0.9, -0.75]], [[0.05, -0.7], [0.08, 0.9], [-0.3, 0.6]]],
  im: [[[0.6, -1], [-0.6, -0.7]], [[-1, 0], [1, -0.05]], [[0, -0.8], [0, 0.85]], [[-0.6, 0.85], [0.6, 0.85]]],
  gi: [[[-0.7, -0.8], [0.7, -0.85], [0.68, -0.05]], [[-0.6, -0.05], [0.66, -0.05]], [[-0.65, -0.1], [-0.65, 0.8], [0.8, 0.85], [0.85, 0.4]]],
  gap: [[[-0.75, -0.85], [0.75, -0.9], [0.72, 0.2]], [[-0.75, -0.85], [-0.7, 0.2]], [[-0.7, -0.32], [0.7, -0.34]], [[-0.7, 0.2], [0.7, 0.18]],
    [[0, -0.85], [0, 1]]],
  o: [[[-0.4, -0.95], [-0.85, -0.3]], [[-0.5, -0.55], [0.7, -0.6]], [[-1, 0.1], [1, 0.05]], [[0.05, -0.55], [0.05, 1]]],
  ja: [[[-0.7, -0.85], [0.6, -0.9], [0.05, -0.35]], [[0.05, -0.35], [0.1, 0.9], [-0.3, 0.7]], [[-1, 0.05], [1, 0]]],
  chuk: [[[-0.7, -0.8], [0.65, -0.85], [0.5, 0.8]], [[-0.1, -0.8], [-0.25, 0.8]], [[-0.8, 0], [0.85, -0.05]], [[-1, 0.85], [1, 0.8]]],
  name: [[[-0.1, -1], [-0.4, -0.6], [-0.85, -0.25]], [[-0.2, -0.75], [0.65, -0.8], [0.2, -0.1], [-0.9, 0.4]], [[-0.3, -0.45], [0.05, -0.25]],
    [[-0.2, 0.15], [-0.2, 1], [0.75, 0.95], [0.75, 0.1], [-0.2, 0.15]]],
  sa: [[[-0.65, -0.8], [0.7, -0.85], [0.68, -0.1], [-0.6, -0.08]], [[0.02, -0.8], [0, -0.1]], [[-0.65, -0.8], [-0.65, 0.75], [0.8, 0.8], [0.85, 0.4]]],
};
/**
 * Takes the strokes of one glyph, lets put size, turn and place them, and joins them into one
 * string. The pen scales with the character: r = 5 gives a width of 1.8, r = 15 gives 5.4. The
 * name must be a key of glyphs, because an unknown one gives undefined and the map call throws.
 */
const write = (name, x, y, r, turn = 0, colour = '#4a3358') => glyphs[name].map(points => stroke(put(points, x, y, turn, r), colour, r * 0.36)).join('');

/** The eight characters of a birth on an open scroll. */
export function pillars() {
  // x is the centre line of the roller. The gold knobs at y 12 and 84 come first and the rod from
  // 15 to 81 after them, so the rod covers their inner ends and the outer parts stick out.
  const roller = x => [
    body([[circle(x, 12, 5.5), paint.gold], [circle(x, 84, 5.5), paint.gold]], { depth: 4, width: 1.8 }),
    solid(brush([[x, 15], [x, 81]], [12, 12]), '#b0603f', { depth: 5, width: 2 }),
  ];
  // Words holds the upper row first and the lower row after it, so column i pairs words[i] with
  // words[i + 4]: column 1 gets 'jeong' above 'o'. The offset of 4 is the number of colours, and
  // the two lists must change together.
  const columns = ['#86bb62', '#ef7a62', '#f0b44e', '#74a9e0'], words = ['gap', 'jeong', 'gi', 'im', 'ja', 'o', 'chuk', 'sa'];
  // List order is paint order. The bands are centred at x 24, 40, 56 and 72, and being 13.5 wide
  // they leave 2.5 of paper between them. The rollers stand at 9 and 87, right by the paper's
  // edges at 10 and 86, and have to come after the paper to hide those edges. The thread starts on
  // the right roller, so it follows it.
  return [
    solid([[10, 20, 0.2], [48, 18], [86, 20, 0.2], [86, 76, 0.2], [48, 78], [10, 76, 0.2]], '#fff0d2', { ink: '#8a5a4a' }),
    columns.map((colour, i) => [fill(leaf(24 + i * 16, 48, 13.5, 48, 0, 2.5), colour, { opacity: 0.5 }),
      write(words[i], 24 + i * 16, 37, 5), write(words[i + 4], 24 + i * 16, 59, 5)]),
    roller(9), roller(87), thread([[87, 78], [80, 86], [68, 84], [60, 89]], [57, 89, 4.8], 3.8),
  ];
}

/** A name being written. */
export const writing = () => [
  solid(leaf(36, 49, 44, 86, -4, 2), '#fff3dc', { ink: '#8a5a4a' }), fill(leaf(33.5, 11, 41, 8, -4, 1), '#7fb3a6'),
  write('name', 36, 42, 15, -4, '#3a2a4c'), fill(leaf(44, 76, 11, 11, -4, 2), paint.thread), stroke([[41, 76], [47, 75.6]], '#ffe3d2', 2),
  inkBrush(46, 57, 62, -52, { w: 10 }),
];

/** Two names tied to each other. */
export const tiedNames = () => [
  solid(leaf(29, 47, 32, 82, -9, 2), '#fbc9cc', { ink: '#9a4f58' }), solid(leaf(66, 48, 32, 82, 9, 2), '#cfe0f6', { ink: '#4a5a9c' }),
  write('sa', 25, 25, 8, -9), write('o', 69.5, 26, 8, 9), write('im', 32, 71, 8, -9), write('ja', 63, 72, 8, 9),
  thread([[12, 52], [30, 50], [47, 51], [66, 50], [84, 54]], null, 5.6), bow(47, 50, 21), bead(47, 50, 5.6),
];

/** A tag that waits for a name; a small guest has already signed. */
export const blankTag = () => [
  thread([[60, 20], [50, 4], [24, 6], [18, 22], [30, 32], [52, 26]], null, 4.4),
  solid(put([[-30, -22, 0.3], [24, -22, 0.4], [40, 0, 0.5], [24, 22, 0.4], [-30, 22, 0.3]], 42, 52, -38, 1.05), '#f9dca0', { ink: '#8a4f36' }),
  solid(circle(63, 35, 5), '#fffaf0', { width: 1.6, depth: 2 }), thread([[60, 20], [66, 26], [63, 35]], null, 4.4),
  [[26, 66, 6.4, 5.4], [19, 61, 2.6, 3.2], [22, 56.4, 2.6, 3.2], [28, 56, 2.6, 3.2], [32.6, 60, 2.6, 3.2]].map(toe => fill(ellipse(...toe), '#a5653f')),
  inkBrush(47, 58, 53, 40, { w: 10, handle: '#5fa896' }),
];

/** The old charm against the three hard years: a hawk with three heads. */
export function hawkCharm() {
  // The frame shares its centre and its turn of 3 with the sheet painted below. At 58 by 81 inside
  // 68 by 90 it leaves an even margin of 5 at the sides and 4.5 above and below; moving or turning
  // one without the other makes the border crooked.
  const red = '#d2452f', dark = '#7a1f2c', frame = leaf(47, 48, 58, 81, 3, 1);
  // This is the right wing alone; flip mirrors it about x = 47 for the left one, so the tip at 86
  // lands at 8. The outline starts and ends on x = 47, which makes the two halves meet in the
  // middle.
  const wing = [[47, 48], [60, 50], [72, 50], [86, 46, 0.2], [84, 60, 0.2], [80, 62, 0.2], [78, 71, 0.2], [72, 72, 0.2], [68, 79, 0.2], [60, 76], [47, 70]];
  // way is 1 for a head that looks right and -1 for left. It multiplies the sideways offsets of
  // beak, pupil and brow, so the beak of the head at x = 66 runs from 71 out to 81, and that of
  // the head at 28 from 23 out to 13. The brow drops towards the beak, which gives the stern look.
  const head = (x, y, way) => [
    solid(circle(x, y, 9), red, { width: 1.7, depth: 4 }),
    solid([[x + way * 5, y - 4, 0.3], [x + way * 13, y - 3], [x + way * 15, y + 9, 0.1], [x + way * 10, y + 4.5], [x + way * 5, y + 5, 0.3]], '#ffe9b0',
      { width: 1.5, depth: 2 }),
    fill(circle(x, y, 3.2), '#fff0c8'), fill(circle(x + way * 0.6, y + 0.4, 1.8), paint.ink), stroke([[x - way * 4, y - 5], [x + way * 4, y - 2.8]], dark, 2.4),
  ];
  // The bird is built from back to front. The legs start at y 74, where the belly painted later
  // covers their tops. The necks end at (30, 40), (64, 40) and (47, 30), all within the radius of
  // 9 of their heads, so the heads come last and hide those ends. flatMap puts a mirrored copy
  // after each feather stroke, which turns two strokes into four. The frame's first point is
  // repeated at the end to bring the border back to its start.
  return [
    solid(leaf(47, 48, 68, 90, 3, 2), '#f8cf5e', { ink: '#8a5a2c' }), stroke([...frame, frame[0]], red, 1.8, { opacity: 0.7 }),
    [[41, 36], [53, 58]].map(([x, foot]) => stroke([[x, 74], [x, 84], [foot, 87]], '#7a4a1c', 3.4)),
    body([[wing, red], [flip(wing, 47), red]], { width: 1.8, depth: 6 }),
    dabs([[[80, 53], [72, 59], [62, 60]], [[74, 66], [68, 68], [60, 67]]].flatMap(feather => [feather, flip(feather, 47)]), 2.6, dark, { opacity: 0.7 }),
    body([[brush([[44, 60], [34, 50], [30, 40]], [14, 11, 10]), red], [brush([[50, 60], [60, 50], [64, 40]], [14, 11, 10]), red],
      [brush([[47, 62], [47, 30]], [16, 11]), red],
      [[[47, 46], [58, 54], [58, 70], [47, 82], [36, 70], [36, 54]], red]], { width: 1.8, depth: 5 }),
    fill([[47, 56], [54, 62], [53, 72], [47, 78], [41, 72], [40, 62]], '#ffe0a0'),
    dabs([[[42, 64], [47, 66], [52, 64]], [[43, 70], [47, 72], [51, 70]]], 2.2, red),
    head(28, 37, -1), head(66, 37, 1), head(48, 23, -1),
  ];
}

/** The six lines of an old book of changes, and the coins that found them. */
export const sixLines = () => {
  // x is the middle of the bar and w its full width, so a whole line and two halves can be lined
  // up by their outer ends.
  const bar = (x, y, w) => solid(leaf(x, y, w, 8, 0, 2), '#e2694f', { depth: 3, width: 1.8 });
  // The pattern is read from the top down, 1 for a whole line and 0 for a broken one, at a pitch
  // of 15.4 from y 9 to 86. A whole bar reaches from x 4 to 80; the halves cover 4 to 36 and 48 to
  // 80, so the outer ends agree and a gap of 12 is left. The coins follow because they lie on top
  // of the bars.
  return [
    [1, 0, 1, 1, 0, 0].map((whole, i) => whole ? bar(42, 9 + i * 15.4, 76) : [bar(20, 9 + i * 15.4, 32), bar(64, 9 + i * 15.4, 32)]),
    coin(76, 44, 14.5), coin(57, 72, 14.5), coin(82, 76, 12),
  ];
};

/** A star sign over the tasks it sets. */
export const starTasks = () => [
  solid(leaf(46, 62, 66, 60, 2, 4), '#fffaf0', { ink: '#7b5b8c' }),
  [52, 66, 80].map((y, i) => [fill(leaf(27, y, 10, 10, 2, 2.4), ['#7cc25a', '#7cc25a', '#e0d3e6'][i]),
    stroke([[38, y + 0.6], [[66, 60, 64][i], y + 1.4]], '#b9aed8', 4.4),
    i < 2 && stroke([[23.6, y - 1, 0], [26.6, y + 2.6, 0], [32, y - 5.5, 0]], '#2c6f5c', 3.2)]),
  solid(circle(56, 26, 23), '#5b62b8', { depth: 7 }), stroke(circle(56, 26, 19.6), paint.gold, 1.8), sign(4, 56, 26, 11.5, '#ffe08a', 0.32),
  thread([[76, 36], [86, 46], [82, 58]], [83, 61, 4.6], 3.6),
];
