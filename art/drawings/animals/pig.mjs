/*
 * Draws a pig whose `head` is shared by the icon and an autumn portrait. Leaves and acorns come
 * from two local helpers that place ready shapes by position, size and turn. The portrait scatters
 * leaves behind the hill and the figure, then more leaves and acorns in front, so the animal sits
 * in the midst of them.
 */
import { ellipse } from '../../kit/path.mjs';
import { backdrop, body, dab, fill, glow, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { blush, bust, eye } from '../../kit/parts.mjs';
import { hill, leaf } from '../../kit/land.mjs';
import { sitter } from './sitter.mjs';

const skin = '#f8b0b4', ink = '#8c3a5c', deep = '#ef8794';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const skull = [[46, 15], [65, 18], [80, 32], [85, 50], [78, 67], [62, 77], [42, 79], [22, 75], [9, 64], [6, 48], [12, 30], [27, 18]];
  const ears = [[[14, 34], [8, 20], [9, 7, 0.5], [14, 5, 0.5], [27, 10], [34, 20]], [[56, 20], [66, 8], [82, 5, 0.5], [86, 8, 0.5], [87, 22], [79, 36]]];
  // Ears and skull share one colour and one `body` call. The darker ear insides come after it
  // because they lie on the ears, and nostrils come after the snout for the same reason.
  return [
    body([...ears, skull].map(shape => [shape, skin]), { ...pen, ink }),
    fill([[16, 27], [13, 14], [25, 17]], deep), fill([[66, 18], [82, 11], [79, 28]], deep),
    eye(21, 41, 6.6, 0.92, iris), eye(60, 41, 7.2, 1, iris), blush(14, 57, 6), blush(70, 57, 7),
    solid([[38, 46], [52, 48], [58, 57], [52, 67], [37, 69], [22, 66], [17, 56], [24, 48]], deep, { ...pen, ink, width: pen.width * 0.8, depth: 6 }),
    fill(ellipse(30, 57.5, 3.2, 4.6), ink), fill(ellipse(45, 57.5, 3.4, 4.6), ink), stroke('M28 73q10 5 20 -.5', ink, 2.4),
  ];
}

export const icon = () => [bust(47, skin, 22), head(pens.icon)];

/** Among acorns and autumn leaves. */
export function portrait() {
  const autumn = ['#f08a3c', '#e2583f', '#f3b545', '#c9703a'];
  // Drawn around the origin, then scaled, turned and placed by `move`. The nut starts at y = -4
  // and the cap reaches down to 4, so painting the cap second hides the nut's upper edge.
  const acorn = (x, y, size, turn) => move(x, y, [
    solid([[0, -4], [15, -2], [16, 14], [8, 30], [0, 37, 0.4], [-8, 30], [-16, 14], [-15, -2]], '#d99a4e', { ...pens.figure, depth: 8 }),
    solid([[0, -18], [14, -14], [21, -1, 0.5], [0, 4], [-21, -1, 0.5], [-14, -14]], '#8a5242', { ...pens.figure, depth: 6 }), dab([[0, -16], [2, -24],
      [7, -28]], [5, 6], '#6a3a3c'),
    dab([[-8, 8], [-7, 16], [-4, 22]], 4, '#ffe9c4'),
  ], size, turn);
  // `first` shifts where the four colours start, so the two heaps do not begin alike: with first =
  // 1, leaf 0 takes the second colour and leaf 3 wraps round to the first. Width follows length,
  // so a leaf 50 long gets 28.
  const fallen = (list, first) => list.map(([x, y, length, turn], i) => leaf(x, y, length, turn, autumn[(i + first) % 4], length * 0.56));
  // The first heap must come before the hill and `sitter`, the second heap and the acorns after
  // them; swapping the two would bury the near leaves under the shoulders.
  return [
    backdrop('#1f5470', '#3a8a8c', '#9cc48c'), glow(150, 120, 260, '#ffe0a0', 0.7),
    fallen([[30, 130, 74, -40], [70, 50, 66, 30], [420, 60, 74, 130], [440, 150, 70, 60], [200, 8, 56, 60], [330, 10, 60, 20], [16, 230, 60, 20],
      [450, 260, 64, 110]], 0),
    hill([[-20, 380], [120, 356], [300, 372], [500, 350]], '#a8683f'),
    sitter({ fur: skin, ink, marks: fill(ellipse(238, 450, 70, 80), '#ffd0cc', { opacity: 0.8 }), head: head(pens.close, '#a04a5c'), at: [76, 52, 3.42] }),
    fallen([[10, 470, 92, -30], [60, 500, 92, -70], [130, 500, 80, -110], [470, 470, 96, -150], [430, 505, 92, -110], [350, 505, 80, -70]], 1),
    acorn(96, 416, 1.25, 24), acorn(398, 424, 1.3, -20), acorn(54, 440, 1, -30),
  ];
}
