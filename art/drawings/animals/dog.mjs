/*
 * Draws one dog twice, as a small icon and as a full scene, from the same `head`. The icon lays
 * the head over a bust; the scene stacks sky, house and roof, then passes the head, coat colour
 * and a chest patch to `sitter`, which adds the shoulders and enlarges the head. Results are
 * nested lists in painting order, so later entries cover earlier ones.
 */
import { paint } from '../../kit/palette.mjs';
import { circle } from '../../kit/path.mjs';
import { backdrop, body, dabs, fill, glow, inside, pens, solid } from '../../kit/draw.mjs';
import { blush, bust, eye, snout, stars } from '../../kit/parts.mjs';
import { sitter } from './sitter.mjs';

const fur = '#fff0da', patch = '#a9623f', ink = '#6f3f4a';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const skull = [[44, 13], [62, 15], [76, 27], [80, 44], [82, 60], [70, 73], [48, 79], [26, 76], [11, 64], [9, 47], [12, 29], [26, 16]];
  const ears = [[[31, 14], [19, 6], [9, 14], [3, 31], [5, 45], [13, 46], [20, 34], [28, 26]], [[58, 15], [71, 6], [82, 13], [91, 32], [89, 48], [81, 49],
    [73, 36], [62, 27]]];
  // The brown patch runs out to x = 92 while the skull ends at 82, and `inside` cuts it at the
  // skull's edge. The right eye at (57, 45) lies on that patch, so the eyes must come after it.
  return [
    solid(skull, fur, { ...pen, ink }),
    inside(skull, fill([[46, 6], [52, 26], [44, 44], [56, 58], [74, 56], [92, 50], [90, 6]], patch)),
    body(ears.map(shape => [shape, patch]), { ...pen, ink: '#52253a' }),
    eye(26, 45, 7, 0.94, iris), eye(57, 45, 7.6, 1, iris), blush(18, 58, 5.5), blush(68, 60, 6),
    snout(40, 56, 6.8, { nose: '#4a2546', ink: '#4a2546' }),
  ];
}

export const icon = () => [bust(48, fur, 21), head(pens.icon)];

/** At the tiled gate of its house at dusk. */
export function portrait() {
  const roof = [[-20, 96, 0.2], [40, 92], [120, 66], [240, 58], [360, 66], [440, 92], [500, 96, 0.2], [500, 140, 0.3], [360, 118], [240, 114], [120, 118],
    [-20, 140, 0.3]];
  const timber = { ...pens.figure, ink: '#4a2348' };
  // The broad posts start at y = 116, behind beam and roof, so those are painted later. The pair
  // 18, 66 gives a post from x = 18 to 84, meeting the side post that ends at 18. The roof dabs
  // fan out, 30 apart at the top and 36 at the bottom.
  return [
    backdrop('#4a3a96', '#b4689c', '#ffb98a'), stars([[60, 40, 5], [420, 30, 6], [220, 24, 4], [330, 40, 3]]),
    fill('M60 120H420V500H60Z', '#ffcf8a'), glow(240, 260, 240, '#ffe9a8', 0.8),
    [[18, 66], [396, 66]].map(([x, w]) => solid([[x, 116, 0.1], [x + w, 116, 0.1], [x + w, 500, 0.1], [x, 500, 0.1]], '#a04a4a', timber)),
    [-20, 462].map(x => solid([[x, 150, 0.1], [x + 38, 150, 0.1], [x + 38, 500, 0.1], [x, 500, 0.1]], '#e6c9b4', timber)),
    solid([[0, 124, 0.1], [480, 124, 0.1], [480, 152, 0.1], [0, 152, 0.1]], '#3f8f86', timber), [40, 120, 200, 280, 360, 440].map(x => fill(circle(x, 138, 7),
      paint.gold)),
    solid(roof, '#46639a', { ...pens.figure, depth: 16 }),
    inside(roof, dabs(Array.from({ length: 15 }, (_, i) => [[i * 30 + 30, 50], [i * 34, 90], [i * 36 - 12, 142]]), 6, '#27356b', { opacity: 0.7 })),
    sitter({ fur, ink, marks: fill([[330, 330], [400, 360], [420, 500], [340, 500], [316, 420]], patch), head: head(pens.close, '#9a5a34'),
      at: [74, 58, 3.4] }),
  ];
}
