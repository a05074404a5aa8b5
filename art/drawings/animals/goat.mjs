import { paint } from '../../kit/palette.mjs';
import { brush } from '../../kit/path.mjs';
import { body, dabs, fill, pens, solid } from '../../kit/draw.mjs';
import { blush, bust, eye, snout } from '../../kit/parts.mjs';

const fur = '#f6ead8', horn = '#c78a56', ink = '#75506a';

/** The head on 96 × 96, turned a little towards the lamp. */
function head(pen, iris) {
  const skull = [[43, 18], [58, 20], [69, 31], [70, 46], [63, 58], [59, 70], [50, 78], [38, 79], [27, 71], [23, 58], [16, 46], [17, 30], [28, 20]];
  const ears = [[[20, 42], [10, 42], [2, 49], [4, 57], [13, 56], [22, 50]], [[67, 42], [80, 42], [90, 49], [88, 58], [78, 57], [66, 51]]];
  const horns = [[[34, 20], [23, 8], [8, 10], [3, 24], [10, 34], [18, 30], [15, 23]], [[52, 20], [64, 7], [83, 8], [92, 23], [85, 37], [74, 34], [76, 24]]];
  const widths = [[14, 14, 13, 11, 9, 6, 2], [15, 16, 15, 13, 10, 7, 2]];
  const beard = [[28, 68], [44, 74], [58, 67], [56, 80], [49, 90, 0.3], [45, 86], [40, 93, 0.2], [36, 85], [31, 86, 0.3]];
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

export const icon = () => [bust(49, fur, 20), head(pens.icon)];
