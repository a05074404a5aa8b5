/*
 * Draws a monkey whose one `head` serves both the icon and the portrait. The portrait puts a
 * starry sky, two leafy branches and three fruits behind the figure from `sitter`, then one more
 * fruit and two paws in front, so that the animal seems to hold it. Local helpers build the fruit
 * and colour the leaves.
 */
import { paint } from '../../kit/palette.mjs';
import { ellipse } from '../../kit/path.mjs';
import { backdrop, body, dab, fill, inside, pens, solid, stroke } from '../../kit/draw.mjs';
import { blush, bust, eye, paw, stars } from '../../kit/parts.mjs';
import { branch, leaf } from '../../kit/land.mjs';
import { sitter } from './sitter.mjs';

const fur = '#96583f', skin = '#fbcfa2', ink = '#4f2434';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const skull = [[32, 13], [38, 9], [39, 1, 0.3], [48, 8], [57, 5, 0.3], [57, 14], [69, 20], [78, 34], [79, 52], [71, 68], [54, 78], [34, 77], [17, 68],
    [10, 52], [12, 33], [20, 20]];
  const mask = [[42, 33], [49, 27], [62, 27], [70, 38], [67, 50], [72, 61], [62, 73], [42, 77], [22, 72], [12, 61], [17, 50], [14, 38], [22, 27], [35, 27]];
  // Serves as the dark opening and as the edge that cuts teeth and tongue. The tongue's ellipse
  // reaches down to y = 79, but the mouth ends at 73, so just its upper part shows.
  const mouth = [[20, 59, 0.4], [40, 63], [63, 58, 0.4], [57, 69], [42, 73], [27, 69]];
  // The ears and their pink insides come before the skull, which covers their inner edges: the
  // right inside begins at x = 77, while the skull reaches 79. The face mask must follow the
  // skull, and the features follow the mask.
  return [
    body([[ellipse(9, 46, 9, 11), fur], [ellipse(82, 46, 12, 13), fur]], { ...pen, ink }),
    fill(ellipse(8.5, 46, 5, 7), '#f2a98a'), fill(ellipse(84, 46, 7, 8.4), '#f2a98a'),
    solid(skull, fur, { ...pen, ink }), solid(mask, skin, { ...pen, width: pen.width * 0.5, ink: '#7a3b36', depth: 7 }),
    eye(29, 43, 6.8, 0.92, iris), eye(55, 43, 7.4, 1, iris),
    fill(ellipse(38.5, 53, 1.7, 1.3), ink), fill(ellipse(44.5, 53, 1.7, 1.3), ink),
    fill(mouth, '#7d2440'), inside(mouth, fill([[18, 56], [40, 60], [66, 55], [62, 64], [42, 67.5], [22, 64]], '#fffaf0'), fill(ellipse(43, 74, 11, 5),
      paint.peony)),
    stroke('M18 58.5q22 8 47 -1.5', ink, 2.2), blush(20, 53, 4.6), blush(64, 52, 5),
  ];
}

export const icon = () => [bust(47, fur, 21), head(pens.icon)];

/** Among ripe persimmons. */
export function portrait() {
  const greens = ['#5a9a62', '#86b35a', '#d98a4a'];
  // Sizes follow `r` around the centre: with r = 34 the fruit spans 36.7 to either side, 27.2 up
  // and 30.6 down. Leaves and highlight are measured the same way, so a fruit can be resized by
  // `r` alone.
  const persimmon = (x, y, r) => [
    solid([[x, y - r * 0.8], [x + r * 0.8, y - r * 0.7], [x + r * 1.08, y], [x + r * 0.7, y + r * 0.78], [x, y + r * 0.9], [x - r * 0.7, y + r * 0.78],
      [x - r * 1.08, y], [x - r * 0.8, y - r * 0.7]], '#f58a3c', { ...pens.figure, depth: r * 0.5 }),
    [200, 250, 290, 340].map(turn => leaf(x, y - r * 0.72, r * 0.8, turn, '#6f9a4e')), dab([[x - r * 0.72, y + r * 0.1], [x - r * 0.6, y - r * 0.3],
      [x - r * 0.4, y - r * 0.42]], r * 0.18, '#ffe9c4'),
  ];
  // Adds a leaf colour to each entry by its place in the list, starting again after three: the
  // fifth leaf has index 4, and 4 % 3 = 1 picks the second colour.
  const along = list => list.map(([t, length, turn], i) => [t, length, turn, greens[i % 3]]);
  // The held fruit and the paws must stay after `sitter`, or the shoulders would cover them.
  // `neck` replaces the default thread line with a narrower one, from x = 146 to 330, while the
  // bell keeps its default place.
  return [
    backdrop('#3c2f86', '#a8609c', '#ffc08a'), stars([[250, 30, 5], [36, 210, 5], [440, 250, 5], [190, 60, 4]]),
    branch([[-20, 60], [60, 84], [130, 60], [200, 26], [250, -20]], [26, 20, 15, 11, 6], along([[0.2, 62, -60], [0.34, 60, 80], [0.52, 60, -80], [0.7, 58, 60],
      [0.86, 50, 20]])),
    branch([[500, 120], [440, 84], [400, 40], [372, -20]], [24, 18, 13, 8], along([[0.2, 62, 150], [0.4, 62, -20], [0.62, 60, 170], [0.84, 54, 0]])),
    persimmon(46, 148, 34), persimmon(448, 168, 32), persimmon(98, 116, 25),
    sitter({ fur, ink, marks: fill([[176, 350], [238, 336], [300, 350], [312, 500], [164, 500]], skin), head: head(pens.close, '#a8622e'), at: [72, 50, 3.44],
      neck: [[146, 310], [186, 338], [234, 346], [286, 338], [330, 308]] }),
    persimmon(118, 440, 44), paw(160, 446, 27, 200, skin, { ...pens.figure, ink, depth: 10 }), paw(82, 462, 27, -20, skin, { ...pens.figure, ink, depth: 10 }),
  ];
}
