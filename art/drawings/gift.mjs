// The gift box, 240 × 240: body and lid apart, so that a touch can lift the lid.
import { light, paint, shade } from '../kit/palette.mjs';
import { smooth } from '../kit/path.mjs';
import { bow } from '../kit/emblems.mjs';
import { bead, stars } from '../kit/parts.mjs';
import { dab, fade, fill, inside, solid } from '../kit/draw.mjs';

const silk = '#7a62c9';
const pen = { width: 2.8, depth: 12, warm: 0.7, grainSize: 1 };

/** The thread is as broad as a ribbon here. */
const ribbon = (top, bottom) => solid([[108, top, 0.1], [132, top, 0.1], [131, bottom, 0.1], [109, bottom, 0.1]], paint.thread, { ...pen, width: 2, depth: 5 });

/**
 * Stars as x, y and size, in pairs mirrored about x 120: 70 and 170, 84 and 156. The first row
 * lies at y 158, below the shade that ends at 142, so the shade leaves them bright.
 */
const woven = [[70, 158, 8], [170, 158, 8], [84, 192, 6], [156, 192, 6], [58, 196, 3.5], [182, 196, 3.5], [92, 164, 3.5], [148, 164, 3.5]];

/**
 * Body and lid share one grid and overlap: the front starts at y 108 and the lid's foot lies at
 * 124. The lid has to be drawn after the box to hide its upper edge and the ribbon's end at 104.
 */
export function box() {
  const front = smooth([[38, 108, 0.15], [202, 108, 0.15], [196, 216, 0.3], [186, 224, 0.5], [54, 224, 0.5], [44, 216, 0.3]]);
  return [
    solid(front, silk, pen),
    inside(front, stars(woven, paint.gold), fill('M0 100H240V142H0Z', fade([[0.3, shade(silk, 0.7), 0.75], [1, shade(silk, 0.7), 0]]))),
    ribbon(104, 223),
  ];
}

export const lid = () => [
  solid([[26, 84, 0.5], [34, 78, 0.5], [206, 78, 0.5], [214, 84, 0.5], [212, 118, 0.5], [206, 124, 0.5], [34, 124, 0.5], [28, 118, 0.5]], light(silk, 0.16), pen),
  dab([[36, 115], [120, 117], [204, 115]], [2.2, 2.6, 2.2], paint.gold),
  ribbon(79, 123),
  bow(120, 74, 54), bead(120, 73, 11),
];
