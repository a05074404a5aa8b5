// Fortune cards.
import { paint } from '../../kit/palette.mjs';
import { circle } from '../../kit/path.mjs';
import { dab, fill, solid, stroke } from '../../kit/draw.mjs';
import { stars, thread } from '../../kit/parts.mjs';
import { bubble, fortuneCard, luckyStar, moon, sun } from '../../kit/emblems.mjs';

/**
 * `rim` is built once, when the module loads, and reused by several cards. It is centred on 0, 0
 * and measures 30 × 52, so what lies inside it should stay within 15 across and 26 up or down.
 */
const night = ['#6a5cc8', '#2c2268'], rim = stroke('M-15 -26H15V26H-15Z', paint.gold, 2);

/** Three cards in a hand, a star on the front one. */
export const fan = () => [
  fortuneCard(28, 49, 58, -19, ['#4fb0a0', '#1f5a6a'], rim), fortuneCard(66, 49, 58, 19, ['#f29a8a', '#b44a6e'], rim),
  fortuneCard(47, 42, 74, 0, night, [rim, luckyStar(0, 0, 14)]),
  thread([[21, 76], [34, 84], [47, 86], [60, 84], [73, 76]], [47, 87, 5.5], 4.6),
];

/** Morning, noon and night, one card each. */
export function threeHours() {
  // A ridge that sways around `y` and is closed by hard corners at 40, so `y` must stay well above
  // that. For 20 the ridge passes 23, 17, 22 and 16.
  const hill = (colour, y) => fill([[-24, y + 3], [-8, y - 3], [8, y + 2], [24, y - 4], [24, 40, 0], [-24, 40, 0]], colour);
  // Morning and night lean outwards at equal distances from x 47. Noon is larger, upright and
  // drawn after them, so it covers their inner edges, and the thread runs across all three.
  return [
    fortuneCard(23, 53, 54, -15, ['#ffe0b0', '#f29a8a'], [solid(circle(-9, -2, 10), '#f0674e', { width: 1.6, depth: 5 }), hill('#a5527e', 8)]),
    fortuneCard(71, 53, 54, 15, ['#5a4fb4', '#241b5c'], [moon(8, -12, 10, -40), stars([[9, 12, 5], [14, 24, 3.4]])]),
    fortuneCard(47, 46, 64, 0, ['#8fd0f0', '#c9ecdf'], [sun(0, -6, 9.5, { rays: 8 }), hill('#7dbb6a', 20)]),
    thread([[15, 82], [31, 88], [47, 83], [63, 88], [79, 82]], [47, 84, 5], 4),
  ];
}

/** One tall card: the sun over a sleeping moon. */
export const single = () => [
  fortuneCard(45, 47, 86, -7, ['#4a6cc0', '#2a1f6a'], [
    sun(0, -8, 9.5, { rays: 12 }), dab([[-13, 12], [-8, 21], [0, 24], [8, 21], [13, 12]], 6, '#ffe6a6'), stars([[-13, -24, 4], [13, -23, 3], [0, 14, 4]]),
    stroke('M-17 -28H17V28H-17Z', paint.gold, 1.6),
  ]),
  thread([[70, 8], [82, 18], [79, 32], [84, 44]], [84, 48, 5.2], 4),
];

/** A card that answers. */
export const answer = () => [
  fortuneCard(31, 56, 72, -9, ['#4fb0a0', '#1f4f6e'], [rim, luckyStar(0, 2, 11)]),
  solid(bubble(62, 28, 58, 44), paint.powder, { ink: '#7b5b8c' }),
  stroke([[53, 21], [56, 13], [65, 12], [71, 19], [66, 27], [62, 32]], '#d9743c', 6), fill(circle(61.5, 41, 3.6), '#d9743c'),
  thread([[16, 88], [27, 92], [42, 89]], [44, 88, 4.6], 4),
];
