import { paint } from '../../kit/palette.mjs';
import { body, fill, inside, pens, solid } from '../../kit/draw.mjs';
import { blush, bust, eye, snout } from '../../kit/parts.mjs';

const fur = '#fff0da', patch = '#a9623f', ink = '#6f3f4a';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const skull = [[44, 13], [62, 15], [76, 27], [80, 44], [82, 60], [70, 73], [48, 79], [26, 76], [11, 64], [9, 47], [12, 29], [26, 16]];
  const ears = [[[31, 14], [19, 6], [9, 14], [3, 31], [5, 45], [13, 46], [20, 34], [28, 26]], [[58, 15], [71, 6], [82, 13], [91, 32], [89, 48], [81, 49], [73, 36], [62, 27]]];
  return [
    solid(skull, fur, { ...pen, ink }),
    inside(skull, fill([[46, 6], [52, 26], [44, 44], [56, 58], [74, 56], [92, 50], [90, 6]], patch)),
    body(ears.map(shape => [shape, patch]), { ...pen, ink: '#52253a' }),
    eye(26, 45, 7, 0.94, iris), eye(57, 45, 7.6, 1, iris), blush(18, 58, 5.5), blush(68, 60, 6),
    snout(40, 56, 6.8, { nose: '#4a2546', ink: '#4a2546' }),
  ];
}

export const icon = () => [bust(48, fur, 21), head(pens.icon)];
