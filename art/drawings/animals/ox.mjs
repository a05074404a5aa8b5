/*
 * Draws an ox, as an icon over a bust and as a portrait before a ploughed field, with one `head`
 * for both. The field is made of hills with furrows that run together towards the horizon, and
 * leaves sprout on it. `sitter` closes the portrait list, so the animal covers the middle of the
 * field.
 */
import { brush, ellipse } from '../../kit/path.mjs';
import { backdrop, body, dabs, fill, pens, solid, stroke } from '../../kit/draw.mjs';
import { blush, bust, eye, stars } from '../../kit/parts.mjs';
import { hill, leaf, orb } from '../../kit/land.mjs';
import { sitter } from './sitter.mjs';

const coat = '#cf8148', dark = '#6b2f3a', ink = '#5f2b35';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const skull = [[45, 16], [62, 18], [74, 29], [76, 44], [71, 57], [66, 72], [42, 78], [20, 72], [16, 57], [11, 43], [14, 28], [28, 18]];
  const muzzle = [[40, 52], [57, 52], [70, 60], [71, 72], [58, 80], [40, 82], [22, 80], [10, 72], [11, 60], [24, 52]];
  const ears = [[[18, 32], [10, 27], [2, 29], [2, 38], [10, 45], [19, 43]], [[71, 32], [81, 27], [92, 29], [91, 40], [82, 46], [72, 44]]];
  const horns = [[[28, 22], [15, 19], [10, 10], [13, 1]], [[61, 22], [77, 19], [83, 10], [80, 0]]];
  // The horns start at y = 22, inside the skull's outline, and are painted first so that the skull
  // hides their roots. The muzzle has to follow the skull, and nostrils and mouth the muzzle, or
  // they would be covered.
  return [
    body(horns.map(points => [brush(points, [11, 11, 8, 2]), '#ffe9c4']), { ...pen, ink: '#8a4f3c', depth: 5 }),
    body([...ears, skull].map(shape => [shape, coat]), { ...pen, ink }),
    fill([[15, 35], [9, 31], [5, 33], [7, 39], [14, 41]], '#f0a58c'), fill([[76, 35], [82, 31], [88, 33], [86, 40], [77, 41]], '#f0a58c'),
    solid([[30, 17], [38, 9], [50, 8], [60, 15], [56, 22], [52, 31, 0.2], [46, 25], [40, 34, 0.2], [37, 26], [30, 27, 0.2]], dark, { ...pen,
      width: pen.width * 0.7, depth: 4 }),
    eye(25, 43, 6.6, 0.92, iris), eye(57, 43, 7.2, 1, iris),
    solid(muzzle, '#fbdcc0', { ...pen, ink, width: pen.width * 0.7 }),
    fill(ellipse(27, 62, 3.4, 4.2), ink), fill(ellipse(52, 62, 3.6, 4.2), ink), stroke('M27 72q12 6 25 -1', ink, 2.4),
    blush(17, 69, 5), blush(64, 68, 5),
  ];
}

export const icon = () => [bust(47, coat, 23), head(pens.icon)];

/** By its ploughed field at dawn. */
export function portrait() {
  // Each x is where a furrow meets the lower edge, y = 500. Higher up its distance from x = 238
  // shrinks to 0.5 and then 0.16 of that: -260 gives (158.3, 262), (-11, 340), (-260, 500).
  // Changing 238 moves the point the furrows run towards.
  const furrows = [-260, -150, -60, 20, 100, 190, 300, 420, 560, 720].map(x => [[238 + (x - 238) * 0.16, 262], [238 + (x - 238) * 0.5, 340], [x, 500]]);
  // The furrows begin at y = 262, just below the crest of the second hill, so they must follow it.
  // Their widths 3, 8 and 20 match the three points from far to near. Each plant is two leaves
  // from one root, turned 60 degrees apart.
  return [
    backdrop('#5b4aa8', '#d98ab0', '#ffd39a'), stars([[60, 50, 5], [410, 36, 6], [250, 26, 4], [450, 110, 4]]), orb(404, 214, 56, '#fff0b4', '#ffb56a'),
    hill([[-20, 220], [70, 190], [160, 214], [260, 240], [380, 232], [500, 250]], '#8a64ac'), hill([[-20, 268], [240, 256], [500, 268]], '#b5695a'),
    dabs(furrows, [3, 8, 20], '#6f3550', { opacity: 0.75 }),
    [[30, 330, 30], [70, 392, 36], [420, 340, 30], [452, 410, 38]].map(([x, y, size]) => leaf(x, y, size, -62, '#9ccf6c') + leaf(x, y, size, -122, '#7ab85c')),
    sitter({ fur: coat, ink, marks: fill([[200, 340], [238, 330], [280, 340], [296, 500], [176, 500]], '#e6a56c'), head: head(pens.close, '#8a4a2e'),
      at: [74, 54, 3.46] }),
  ];
}
