// Did the fortune come true?
import { paint } from '../../kit/palette.mjs';
import { brush, circle } from '../../kit/path.mjs';
import { body, fill, solid } from '../../kit/draw.mjs';
import { thread } from '../../kit/parts.mjs';
import { luckyStar, put } from '../../kit/emblems.mjs';

/**
 * Scenes for how a forecast turned out, and a medal, all built around one target of four nested
 * discs. The discs are painted from largest to smallest because a later shape covers an earlier
 * one, and the arrow follows the target for the same reason.
 */
const target = (x, y, r) => solid(circle(x, y, r), '#4f86c8', { depth: r * 0.24 })
  + [[0.74, '#fff3dc'], [0.5, '#f0674e'], [0.24, '#ffd978']].map(([part, colour]) => fill(circle(x, y, r * part), colour)).join('');

/** An arrow with its point at x, y and its feathers towards `turn`; in the target its point is hidden. */
const arrow = (x, y, length, turn, stuck = true) => [
  stuck && fill(circle(x, y, 5), '#4a3358', { opacity: 0.75 }),
  solid(brush(put([[0, 0], [length, 0]], x, y, turn), [5.4, 5.4]), '#c98a4c', { width: 1.8, depth: 2 }),
  !stuck && solid(put([[-9, 0, 0], [4, -6.5, 0.2], [4, 6.5, 0.2]], x, y, turn), '#b9b0cc', { width: 1.8, depth: 3 }),
  body([-1, 1].map(side => [put([[length - 15, 0, 0], [length - 8, side * 9, 0.3], [length + 7, side * 9, 0.3], [length + 1, 0, 0]], x, y, turn), '#5fb3a2']),
    { width: 1.8, depth: 3 }),
];

/**
 * The arrow's point gives the verdict. Here it is the target's own middle; in `half` it is about
 * 31.9 from the middle, outside the cream disc of 27.4 but inside the rim at 37; in `missed` it is
 * 51.6 away, past the rim at 36.
 */
export const right = () => [target(43, 53, 40), arrow(43, 53, 50, -42), luckyStar(18, 18, 11)];
export const half = () => [target(40, 56, 37), arrow(63.5, 34.5, 27, -42)];
export const missed = () => [target(46, 40, 36), arrow(16, 82, 64, -7, false)];

/** A medal for what came true. */
export const medal = () => [
  body([[brush([[34, 4], [46, 36]], [17, 17]), '#5b62b8'], [brush([[62, 4], [50, 36]], [17, 17]), '#7f8fe0']], { depth: 5 }),
  solid(circle(48, 60, 33), paint.gold, { depth: 9, warm: 0.8 }), target(48, 60, 23), thread([[37, 25], [48, 29], [59, 25]], null, 5),
  luckyStar(48, 60, 9, { colour: '#fff0b8' }),
];
