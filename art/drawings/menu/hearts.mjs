// Love and what ties it.
import { dab, inside, solid } from '../../kit/draw.mjs';
import { bead, thread } from '../../kit/parts.mjs';
import { bow, heart } from '../../kit/emblems.mjs';

/**
 * Rose fills the tied heart and the left one of the pair, so a change to it shows in both
 * drawings.
 */
const rose = '#f58d9d', violet = '#8c6ed0';

/**
 * Offsets, depth and shine scale with r: at r = 43 the depth is 12.9 and the shine 6.02 wide. The
 * shine ignores turn, so it stays at the upper left of a tilted heart.
 */
const plump = (x, y, r, colour, turn = 0) => solid(heart(x, y, r, turn), colour, { depth: r * 0.3, warm: 0.8 })
  + dab([[x - r * 0.76, y - r * 0.1], [x - r * 0.74, y - r * 0.4], [x - r * 0.46, y - r * 0.58]], r * 0.14, '#fffaf0', { opacity: 0.9 });

/** A heart tied like a gift. */
export const tied = () => [
  plump(47, 43, 43, rose),
  inside(heart(47, 43, 43), thread([[0, 38], [24, 43], [47, 44], [72, 42], [96, 36]], null, 6), thread([[46, 13], [48, 43], [47, 95]], null, 6)),
  bow(47, 43, 26), bead(47, 43, 6.5),
];

/** Two hearts on one thread, like cherries. */
export const joined = () => [
  thread([[50, 15], [34, 24], [26, 42]], null, 4.6), thread([[50, 15], [62, 28], [70, 50]], null, 4.6),
  plump(26, 56, 24, rose, 6), plump(69, 66, 24, violet, -6), bead(26, 44, 4.6), bead(70, 54, 4.6),
  bow(50, 15, 20), bead(50, 15, 5),
];
