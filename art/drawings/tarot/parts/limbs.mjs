// Arms, hands and legs, in the measure of parts/head.mjs. Angles are in degrees: 0 points right, 90 down.
import { line, paint } from '../../../kit/palette.mjs';
import { brush, circle } from '../../../kit/path.mjs';
import { body, pens, solid, stroke } from '../../../kit/draw.mjs';
import { put } from '../../../kit/emblems.mjs';

const pen = { ...pens.scene, width: 1.7, depth: 6, dark: 0.6, grain: 0.3 };

/** The shapes of a limb with round ends along `points`, for `body`. */
export const limb = (points, widths, colour) =>
  [brush(points, widths), circle(...points[0], widths[0] / 2), circle(...points.at(-1), widths.at(-1) / 2)].map(shape => [shape, colour]);

// Hands point right from the wrist at 0, 0, the thumb above. `creases` part the fingers; `folded` ones lie over the palm.
const palm = [[-2, -7], [11, -11.5], [25, -11], [28, 0], [24, 11], [11, 11], [-2, 7]];
const poses = {
  open: {
    fingers: [[[22, -8], [35, -10.5], [44, -12]], [[24, -2.5], [38, -3], [48, -3.4]], [[24, 3], [36, 4.6], [45, 5.6]], [[21, 8], [30, 11.6], [37, 14]]],
    thumb: [[8, -6], [15, -15], [24, -21]], creases: [[[29, -6], [36, -7]], [[30, 0.5], [38, 1]], [[27, 6.8], [32, 8.4]], [[19, -9], [15, -3], [8, -1]]],
  },
  rest: {
    fingers: [[[22, -7.6], [34, -7.6], [43, -5.6]], [[24, -2.4], [37, -1.6], [46, 0.6]], [[24, 3], [35, 4], [43, 6.4]], [[21, 7.8], [30, 9.4], [36, 11.6]]],
    thumb: [[8, -6], [17, -13.5], [27, -16]], creases: [[[29, -5], [37, -4.4], [44, -2.4]], [[29, 0.6], [37, 1.6], [44, 3.6]], [[27, 6], [32, 7], [38, 9]]],
  },
  bless: {
    fingers: [[[22, -7.6], [35, -8.6], [46, -9]], [[24, -2], [38, -2], [49, -2]]], creases: [[[29, -5], [46, -5.5]]],
    folded: [[[26, 9.5], [18, 8]], [[29, 3.8], [18, 2.4]], [[7, -8], [16, -8], [20, -2]]],
  },
};

/**
 * A hand from its wrist at x, y towards `turn`. `pose`: 'open', 'rest' or 'bless'; `way` -1 puts the thumb on the other side. `more`
 * shapes grow together with it.
 */
export function hand(x, y, turn, { pose = 'open', skin, way = 1, size = 1, more = [] }) {
  const at = points => put(points.map(([u, v]) => [u, v * way]), x, y, turn, size), { fingers, thumb, creases, folded = [] } = poses[pose];
  return [
    body([[at(palm), skin], ...more, ...fingers.flatMap(finger => limb(at(finger), [7 * size, 5.8 * size], skin)),
      ...(thumb ? limb(at(thumb), [10 * size, 6.2 * size], skin) : [])], { ...pen, width: 1.5, depth: 4.5 }),
    creases.map(crease => stroke(at(crease), line(skin), 1.1, { opacity: 0.65 })),
    folded.map(finger => body(limb(at(finger), [7 * size, 6 * size], skin), { ...pen, width: 1, depth: 2 })),
  ];
}

/**
 * A fist closed around something upright at x, y, which leans by `turn`; the wrist is at its right, or at its left when `way` is -1. Draw
 * it over arm and thing.
 */
export function fist(x, y, { skin, turn = 0, way = 1, size = 1 }) {
  const at = points => put(points.map(([u, v]) => [u * way, v]), x, y, turn, size), fine = { ...pen, width: 1.1, depth: 2.5 };
  return [
    solid(at([[0, -12], [12, -12], [19, -2], [17, 10], [6, 15], [0, 12]]), skin, { ...pen, width: 1.4, depth: 4 }),
    [[11.5, -6], [5.4, -8.5], [-0.8, -9.5], [-7, -8.5]].map(([v, tip]) => body(limb(at([[tip, v], [4, v + 0.6]]), [7 * size, 6.4 * size], skin), fine)),
    body(limb(at([[12, -7], [6, -13], [-3, -13]]), [9 * size, 6.6 * size], skin), fine),
  ];
}

/** A bare arm through shoulder, elbow and wrist. With a `pose` it ends in a hand (see there), bent at the wrist by `bend`. */
export function arm(points, { skin, widths = [27, 23, 15], pose, bend = 0, ...rest }) {
  const [[ex, ey], [x, y]] = points.slice(-2), shapes = limb(points, widths, skin);
  return pose ? hand(x, y, Math.atan2(y - ey, x - ex) * 180 / Math.PI + bend, { skin, pose, more: shapes, ...rest }) : body(shapes, pen);
}

/** A bracelet across a limb that runs towards `turn` at x, y. */
export const bangle = (x, y, turn, width, colour = paint.gold) =>
  solid(put([[-4, -width / 2, 0.3], [3, -width / 2, 0.3], [5, 0], [3, width / 2, 0.3], [-4, width / 2, 0.3], [-2, 0]], x, y, turn), colour,
    { width: 1.1, depth: 3 });

/** A leg through hip, knee and ankle, its foot in profile: the toes point right, or left when `way` is -1, and dip by `turn`. `sandal` is a colour. */
export function leg(points, { skin, widths = [38, 28, 16], way = 1, turn = 0, sandal, size = 1 }) {
  const at = list => put(list.map(([u, v, ...rest]) => [u * way, v, ...rest]), ...points.at(-1), turn * way, size);
  return [
    body([...limb(points, widths, skin), [at([[-8, -4], [7, -4], [17, 6], [33, 12], [33, 18], [12, 18.5], [-9, 18], [-11, 9]]), skin]], pen),
    sandal && [stroke(at([[-10, 19.5], [12, 20], [34, 19.5]]), sandal, 4.5),
      [[[-8, -3], [8, -3]], [[8, -2], [-3, 18]], [[-8, -2], [12, 18]], [[21, 8], [19, 18]]]
      .map(strap => stroke(at(strap), sandal, 3))],
  ];
}

/** Two sandalled feet that look out from under a hem at x, y, `apart` to each side. */
export const toes = (x, y, skin, apart = 26) => [-1, 1].map(side => {
  const at = points => put(points.map(([u, v]) => [u * side, v]), x + side * apart, y);
  return [
    solid(at([[-15, 4], [18, 2], [20, 15], [2, 20], [-15, 18]]), paint.bark, { width: 1.2, depth: 2 }),
    solid(at([[-12, -14], [10, -14], [17, 9], [3, 16], [-13, 14]]), skin, { ...pen, width: 1.2, depth: 3 }),
    [[-5, 15], [2, 15], [8, 13.5]].map(([u, v]) => stroke(at([[u - 0.5, v - 5], [u, v]]), line(skin), 1.1)),
    stroke(at([[-13, 4], [0, 2], [14, 2]]), paint.gold, 3.5),
  ];
});
