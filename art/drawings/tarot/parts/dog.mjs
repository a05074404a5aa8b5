// The dog that follows both the Fool and the Hermit.
import { light, mix, paint } from '../../../kit/palette.mjs';
import { circle, ellipse } from '../../../kit/path.mjs';
import { dab, fill, pens, solid } from '../../../kit/draw.mjs';
import { eye } from '../../../kit/parts.mjs';

/** Its head around 0, 0, turned to the right: a panting puppy with soft `ears` of that colour, or without them a watchful hound. */
export function dogHead(coat, { ears, ink }) {
  // Shared by the coat and both kinds of ears, so they keep one outline; the tongue has a finer
  // pen of its own.
  const pen = { ...pens.scene, width: 1.8, depth: 6, ink };
  // `turn` slides the tip sideways while the base stays near `x`: 12, 2 puts the tip at 14, and
  // -13, -4 at -17. Outer ear and pink lining are joined into one string, the lining ending 10
  // below the tip.
  const pricked = (x, turn) => solid([[x - 11, -12, 0.3], [x - 10 + turn, -36], [x + turn, -56, 0.2], [x + 11, -34], [x + 12, -16, 0.3]], coat, pen)
    + fill([[x - 5, -24], [x + turn, -46, 0.2], [x + 6, -26]], mix(coat, paint.peony, 0.55));
  // `ears` decides the whole expression. With it, one soft ear goes behind the head and the other,
  // last, over it, and mouth and tongue are added; without it, both pricked ears lie behind and
  // gold ellipses show around the eyes. The unused branches leave false or undefined in the list.
  // The farther eye is narrowed to 0.7 for the turned head.
  return [
    ears ? solid([[4, -26], [20, -34], [34, -26], [30, -12]], ears, pen) : [pricked(12, 2), pricked(-13, -4)],
    solid([[-27, -6], [-17, -25], [4, -29], [21, -20], [28, -6, 0.5], [42, -1], [47, 10], [37, 22], [14, 28], [-10, 27], [-30, 20, 0.2], [-24, 12, 0.2]], coat,
      pen),
    fill([[14, 8], [28, -2], [42, 1], [44, 12], [34, 21], [16, 22]], light(coat, 0.2)),
    [[1, -5, 5.8, 1], [20, -8, 5.2, 0.7]].map(([x, y, r, narrow]) =>
      [!ears && fill(ellipse(x, y, (r + 1) * narrow, r + 1.6), paint.gold), eye(x + 0.6, y, r, narrow),
        fill(ellipse(x - 1, y - 11, 3.4 * narrow, 2), ears ?? light(coat, 0.4))]),
    ears && [fill([[13, 13, 0.2], [25, 16], [37, 14, 0.2], [30, 24], [20, 23]], '#7c2a3e'),
      solid([[20, 20], [29, 20], [29, 31], [22, 33]], '#f4868f', { width: 1, depth: 2 })],
    dab([[10, 10], [18, 16], [30, 16], [39, 12], [41, 6]], 2.6, paint.ink),
    fill([[35, -1], [46, -2], [47, 4], [41, 8], [35, 4]], paint.ink), fill(circle(39, 0.6, 1.5), '#fffaf0'),
    ears && solid([[-6, -26], [-24, -30], [-44, -18], [-50, 2], [-36, 6], [-20, -8]], ears, pen),
  ];
}
