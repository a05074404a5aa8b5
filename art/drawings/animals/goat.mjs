import { paint } from '../../kit/palette.mjs';
import { brush } from '../../kit/path.mjs';
import { body, fill, pens, solid } from '../../kit/draw.mjs';
import { blush, bust, eye, snout } from '../../kit/parts.mjs';

const fur = '#f6ead8', horn = '#c78a56', ink = '#75506a';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const skull = [[43, 18], [58, 20], [69, 31], [70, 46], [63, 58], [58, 69], [50, 76], [38, 77], [27, 70], [23, 58], [16, 46], [17, 30], [28, 20]];
  const ears = [[[20, 42], [10, 42], [2, 49], [4, 57], [13, 56], [22, 50]], [[67, 42], [80, 42], [90, 49], [88, 58], [78, 57], [66, 51]]];
  const horns = [[[36, 19], [26, 9], [13, 10], [8, 22], [13, 31], [20, 26]], [[52, 19], [63, 8], [79, 10], [86, 23], [79, 34], [71, 28]]];
  const widths = [[12, 13, 13, 11, 8, 2], [13, 15, 14, 12, 9, 2]];
  const beard = [[28, 66], [40, 72], [52, 66], [50, 78], [45, 86, 0.3], [42, 84], [35, 92, 0.2], [33, 83], [28, 84, 0.3]];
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
