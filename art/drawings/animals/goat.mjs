/*
 * Builds a goat's head and uses it over a bust for the icon and on a green slope for the portrait.
 * The portrait lists its hills from far to near, then grass and flowers, and `sitter` last, so
 * that the animal stands before them. `fur` and `ink` go to the head and the shoulders alike,
 * which keeps the two looking like one body.
 */
import { paint } from '../../kit/palette.mjs';
import { brush } from '../../kit/path.mjs';
import { backdrop, body, dabs, fill, pens, solid } from '../../kit/draw.mjs';
import { blush, bust, cloud, eye, snout } from '../../kit/parts.mjs';
import { flower, grass, hill, orb } from '../../kit/land.mjs';
import { sitter } from './sitter.mjs';

const fur = '#f6ead8', horn = '#c78a56', ink = '#75506a';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const skull = [[43, 18], [58, 20], [69, 31], [70, 46], [63, 58], [58, 69], [50, 76], [38, 77], [27, 70], [23, 58], [16, 46], [17, 30], [28, 20]];
  // The inner ends reach x = 22 and 66, past the skull's sides, so the skull painted later hides
  // the joints.
  const ears = [[[20, 42], [10, 42], [2, 49], [4, 57], [13, 56], [22, 50]], [[67, 42], [80, 42], [90, 49], [88, 58], [78, 57], [66, 51]]];
  const horns = [[[36, 19], [26, 9], [13, 10], [8, 22], [13, 31], [20, 26]], [[52, 19], [63, 8], [79, 10], [86, 23], [79, 34], [71, 28]]];
  // Row i belongs to `horns[i]`: six widths for its six points, from 12 or 13 at the root down to
  // 2 at the tip. Both lists must stay in the same order.
  const widths = [[12, 13, 13, 11, 8, 2], [13, 15, 14, 12, 9, 2]];
  const beard = [[28, 66], [40, 72], [52, 66], [50, 78], [45, 86, 0.3], [42, 84], [35, 92, 0.2], [33, 83], [28, 84, 0.3]];
  // The order hides the joints: the skull covers the top of the beard, and the forelock lies over
  // the horn roots near x = 36 and 52. Its line width is a fraction of `pen.width`, so it keeps
  // its proportion with either pen.
  return [
    body(ears.map(shape => [shape, fur]), { ...pen, ink }),
    fill([[18, 45], [10, 46], [6, 51], [13, 53]], paint.peony, { opacity: 0.8 }), fill([[71, 45], [80, 46], [86, 52], [77, 54]], paint.peony, { opacity: 0.8 }),
    solid(beard, '#d9c7bb', { ...pen, ink }), solid(skull, fur, { ...pen, ink }),
    horns.map((points, i) => solid(brush(points, widths[i]), horn, { ...pen, depth: 6 })),
    solid([[34, 18], [42, 13], [52, 18], [50, 27], [44, 33, 0.3], [40, 28], [35, 30, 0.3]], fur, { ...pen, ink, width: pen.width * 0.6, depth: 5 }),
    eye(28, 44, 6.6, 0.9, iris), eye(57, 44, 7.2, 1, iris), blush(25, 55, 5), blush(62, 55, 5.5),
    snout(41, 61, 5.2, { nose: '#d9707c', ink: '#7b3b5c' }),
  ];
}

export const icon = () => [bust(59, fur, 20), head(pens.icon)];

/** On a green hillside in the morning. */
export const portrait = () => [
  backdrop('#4a86c8', '#a9d8dc', '#fff0c0'), orb(90, 84, 36, '#fff6d6'),
  cloud([[30, 190, 24, 200], [64, 178, 30, 60, -1], [100, 192, 22]], '#fbf7ee', { curls: '#a9c6dc', ink: '#6a9abf' }),
  hill([[-20, 280], [90, 240], [230, 250], [360, 190], [500, 150]], '#4f9f7a'), hill([[-20, 330], [140, 320], [300, 290], [500, 230]], '#83bf62'),
  hill([[-20, 420], [160, 396], [340, 384], [500, 340]], '#a9d468'),
  grass([[420, 330, 34], [40, 400, 40], [96, 372, 30], [460, 300, 28]], '#3f8a58'), flower(60, 452, 20, '#fff3e0'), flower(434, 400, 22, paint.peony,
    { turn: 20 }),
  flower(400, 452, 17, paint.gold, { heart: '#b5653a' }), flower(20, 420, 15, paint.gold, { heart: '#b5653a' }),
  sitter({ fur, ink, head: head(pens.close, '#a8703a'), at: [82, 44, 3.5], marks: dabs([[[140, 400], [150, 424], [142, 448]], [[330, 396], [320, 420],
    [330, 446]], [[176, 440], [186, 462], [178, 486]], [[296, 440], [288, 462], [296, 484]]], 7, '#cdb2b4'), bell: [280, 366, 24] }),
];
