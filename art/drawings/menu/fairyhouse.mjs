// Buttons of the fairy house.
import { shade } from '../../kit/palette.mjs';
import { circle, flip } from '../../kit/path.mjs';
import { body, dab, dabs, fill, inside, solid, stroke } from '../../kit/draw.mjs';
import { bead, thread } from '../../kit/parts.mjs';
import { around, luckyStar, sun } from '../../kit/emblems.mjs';

/** An alarm clock with wings, the morning sun on its dial. */
export function alarm() {
  // Only the right wings are written down; `flip` makes the left ones about x 48, the middle of
  // the clock. `dial` serves both as the face and as the edge that cuts the sun.
  const upper = [[60, 50], [72, 29], [88, 19], [92.5, 28], [90, 46], [74, 58]], lower = [[62, 58], [80, 58], [92, 68], [86, 80], [70, 76]],
    dial = circle(48, 54, 23);
  // Wings, bells and feet come before the case, which hides their inner ends. The sun's middle at
  // y 74 is close to the dial's lower edge at 77, so it is cut off and seems to rise. Of the 12
  // hour dots, 4 to 8 are left out to make room for it.
  return [
    [lower, upper].flatMap(wing => [wing, flip(wing, 48)]).map(wing => solid(wing, '#c4ecd2', { depth: 6, ink: '#3f8f86' })),
    dabs([[[68, 48], [78, 36], [90, 24]], [[68, 62], [78, 65], [86, 72]]].flatMap(vein => [vein, flip(vein, 48)]), 2.4, '#fff'),
    body([[circle(33, 21, 9), '#f2959f'], [circle(63, 21, 9), '#f2959f']], { depth: 4 }), thread([[34, 12], [48, 5], [62, 12]], [48, 6, 5], 4),
    body([[[[30, 78], [38, 82], [30, 93], [24, 88]], '#c98a4c'], [[[66, 78], [58, 82], [66, 93], [72, 88]], '#c98a4c']], { depth: 3 }),
    solid(circle(48, 54, 31), '#f2959f', { depth: 9 }), fill(dial, '#fff6e0'),
    inside(dial, sun(48, 74, 13, { rays: 14 })), around(48, 54, 19, 12).filter((_, i) => i < 4 || i > 8).map(([x, y]) => fill(circle(x, y, 1.7), '#4a3358')),
    stroke([[48, 54], [48, 40]], '#4a3358', 4), stroke([[48, 54], [38, 49]], '#4a3358', 4), bead(48, 54, 4),
  ];
}

/** A star of candy in its wrapper. */
export function candy() {
  const colour = '#b79af0', end = [[68, 34], [78, 22], [89, 17, 0.3], [88, 28, 0.2], [93, 34, 0.3], [88, 42, 0.2], [90, 52, 0.3], [79, 51]];
  // The right end is lowered by 2, the left one is its mirror image lowered by 20 more, so the
  // wrapper sits askew. `rest` keeps the third value of points that have one: [89, 17, 0.3]
  // becomes [89, 19, 0.3].
  const twist = end.map(([x, y, ...rest]) => [x, y + 2, ...rest]), other = flip(twist, 48).map(([x, y, ...rest]) => [x, y + 20, ...rest]);
  return [
    body([[twist, colour], [other, colour]], { depth: 6 }),
    dabs([[[78, 36], [84, 31], [90, 23]], [[80, 44], [86, 44], [91, 48]], [[24, 62], [14, 57], [7, 50]], [[24, 64], [14, 66], [7, 70]]], 2.4,
      shade(colour, 0.4)),
    solid(circle(48, 49, 31), '#d9c8fa', { depth: 9, ink: '#4a2c86' }), luckyStar(48, 50, 26, { colour: '#ffd45c', turn: 8 }),
    dab([[23, 44], [26, 33], [36, 25]], 4, '#fff'),
    thread([[70, 29], [77, 39], [77, 50]], null, 4), thread([[26, 69], [19, 59], [19, 48]], null, 4),
  ];
}
