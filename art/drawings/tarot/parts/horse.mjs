// The horse of Death, the Moon and the Sun, around the middle of its barrel: its hooves stand at y 190, its ears reach -220.
import { light, line, mix, paint } from '../../../kit/palette.mjs';
import { brush, circle, ellipse, flip } from '../../../kit/path.mjs';
import { body, dab, dabs, fill, inside, pens, solid, stroke } from '../../../kit/draw.mjs';
import { put } from '../../../kit/emblems.mjs';
import { bead, blush, eye, thread } from '../../../kit/parts.mjs';
import { limb } from './limbs.mjs';

// Fore and hind leg of either side, each through shoulder or hip, two joints, fetlock and hoof.
const gaits = {
  walk: {
    near: [[[76, 6], [104, 54], [146, 76], [144, 118], [132, 136]], [[-68, -8], [-66, 56], [-96, 110], [-96, 156], [-91, 175]]],
    far: [[[66, 16], [68, 72], [68, 120], [66, 158], [70, 175]], [[-56, 0], [-36, 60], [-50, 114], [-38, 157], [-31, 175]]],
  },
  leap: {
    near: [[[78, 4], [118, 38], [166, 42], [176, 84], [168, 102]], [[-70, -8], [-84, 52], [-134, 84], [-166, 120], [-182, 130]]],
    far: [[[70, 14], [96, 62], [138, 90], [116, 124], [98, 130]], [[-56, 0], [-52, 62], [-90, 108], [-104, 152], [-114, 168]]],
  },
};
/**
 * Entry 0 is the foreleg and entry 1 the hind leg, matching the order of the point lists in
 * `gaits`. The five widths go with the five points of a leg, and `limb` halves the outer two for
 * its round ends: 56 gives a radius of 28 at the shoulder, 20 one of 10 above the hoof.
 */
const girths = [[56, 34, 21, 15, 20], [84, 46, 22, 16, 20]];
const trunk = [[-112, -14], [-96, -50], [-58, -60], [-8, -48], [28, -62], [48, -116], [80, -166], [120, -180], [140, -130], [120, -92], [116, -44], [118, 0],
  [96, 42],
  [40, 56], [-20, 52], [-60, 40], [-100, 30]];
/**
 * Each lock starts at the neck and streams back to the left. They are drawn before the trunk,
 * which hides their roots.
 */
const mane = [[[52, -100], [26, -84], [8, -62], [-20, -58]], [[62, -126], [30, -116], [8, -94], [-22, -94]], [[80, -152], [44, -148], [18, -126], [-12, -130]],
  [[100, -170], [64, -176], [36, -158], [8, -166]], [[122, -180], [94, -196], [64, -188], [40, -198]]];
/**
 * A single lock down the neck, drawn over trunk and cloth. It is a bare list of points, so `horse`
 * wraps it as `[crest]` for `locks`, which takes a list of locks.
 */
const crest = [[124, -184], [88, -168], [58, -124], [42, -86], [22, -54]];
const tail = [[[-100, -42], [-140, -52], [-168, -14], [-174, 36], [-204, 62]], [[-102, -40], [-134, -26], [-142, 30], [-146, 78], [-172, 112]]];

/**
 * `at` alone places the head: `horse` passes one that scales, moves and, for `way` -1, mirrors.
 * Radii and stroke widths do not go through it, so a foal's head spreads its points further apart
 * but keeps the same eye, cheek and bit sizes.
 */
function horseHead(at, { coat, hair, pen }) {
  const skull = at([[-30, -22], [-8, -42], [20, -37], [42, -9], [63, 24], [76, 44], [72, 63], [54, 70], [38, 59], [20, 43], [-8, 37], [-30, 14]]);
  const ear = (x, colour) => solid(at([[x - 11, -28], [x - 15, -52], [x - 7, -76, 0.2], [x + 9, -56], [x + 10, -32]]), colour, { ...pen, depth: 4 });
  // The bit fixes where reins have to end: 32, 42 at scale 1.1 from 130, -148 comes to about 165,
  // -102. A foal's scale of 1.3 puts it near 172, -93 instead.
  const [pupil, cheek, nose, nostril, bit] = at([[17, -1], [14, 22], [66, 56], [64, 43], [32, 42]]), soft = mix(coat, paint.peony, 0.5);
  // The far ear comes before the skull, which hides its root; the near ear and then the forelock
  // come after. `inside` holds back the muzzle tint, whose radius of 27 would spill past the nose.
  return [
    ear(8, mix(coat, paint.lilac, 0.5)), solid(skull, coat, { ...pen, depth: 8 }),
    inside(skull, fill(circle(...nose, 27), soft), blush(...cheek, 12, '#ff6f8c')), fill(ellipse(...nostril, 3.4, 4.8), line(soft)),
    dab(at([[44, 50], [53, 59], [68, 60]]), 3, line(soft)),
    eye(...pupil, 9.5, 1, '#8a62b8'), dab(at([[27, -4], [18, -11], [9, -8], [2, -10]]), 3.6, paint.ink),
    thread(at([[-22, -28], [-14, 8], [8, 34], [32, 42]]), null, 3.4), thread(at([[56, 15], [42, 26], [32, 42], [31, 52]]), null, 3.4), bead(...bit, 5),
    ear(-14, coat), fill(at([[-18, -36], [-22, -52], [-20, -66, 0.2], [-12, -52]]), soft),
    solid(at([[-8, -44], [14, -50], [36, -36], [48, -10, 0.1], [32, -20], [26, -14, 0.1], [12, -26], [-2, -30]]), hair, { ...pen, depth: 5 }),
  ];
}

/** A horse facing right, or left when `way` is -1. `gait`: 'walk' or 'leap'; `cloth` colours a saddle cloth. A `foal` has a larger head. Reins end at 165, -102. */
export function horse({ coat = '#fffaf2', hair, gait = 'walk', way = 1, cloth, foal, width = 2 }) {
  // All coordinates are written for a horse facing right, and `of` mirrors them last. A new part
  // that skips `of` would stay on the wrong side when `way` is -1.
  const of = points => way < 0 ? flip(points) : points, pen = { ...pens.scene, width, ink: '#5d4080', shadow: '#b4a0dc', grain: 0.3 };
  // `limb` gives three [shape, colour] pairs per leg; `flatMap` keeps the six of a side in one
  // flat list, as `body` takes them.
  const legs = (side, colour) => gaits[gait][side].flatMap((points, i) => limb(of(points), girths[i], colour));
  const hooves = side => gaits[gait][side].map(points => {
    // The hoof continues the line from fetlock to leg end. The near foreleg of the walk goes from
    // 144, 118 to 132, 136, a turn of about 124 degrees. The angle is taken before mirroring,
    // because `of` flips the finished hoof.
    const [[fromX, fromY], [x, y]] = points.slice(-2), turn = Math.atan2(y - fromY, x - fromX) * 180 / Math.PI;
    return solid(of(put([[0, -11, 0.3], [16, -13, 0.2], [16, 13, 0.2], [0, 11, 0.3]], x, y, turn)), paint.gold, { ...pen, depth: 4 });
  });
  // Four widths taper a lock: a `thick` of 36 gives 21.6, 36, 27 and a tip of 1. The pale dabs
  // follow the same points, so the sheen stays in the middle of the hair.
  const locks = (list, thick) => [
    body(list.map(lock => [brush(of(lock), [thick * 0.6, thick, thick * 0.75, 1]), hair]), { ...pen, depth: 7 }),
    dabs(list.map(of), 3, light(hair, 0.7), { opacity: 0.8 }),
  ];
  const blanket = of([[-52, -61, 0.2], [-8, -51], [30, -62, 0.2], [40, -10], [30, 22], [-10, 28], [-46, 20], [-56, -14]]);
  // Painted from back to front. The near legs share one `body` with the trunk so that they merge
  // with it, and faint ink dabs then hint at the joins. The gold trim starts and ends at y -64,
  // above the blanket, and is clipped to it.
  return [
    locks(tail, 36), body(legs('far', mix(coat, paint.lilac, 0.45)), { ...pen, depth: 6 }), hooves('far'), locks(mane, 32),
    body([[of(trunk), coat], ...legs('near', coat)], { ...pen, depth: 11 }), hooves('near'),
    dabs([[[-42, -22], [-32, 12], [-42, 46]], [[54, -8], [52, 22], [70, 48]]].map(of), 3, pen.ink, { opacity: 0.3 }),
    cloth && [solid(blanket, cloth, { ...pen, depth: 8 }),
      inside(blanket, stroke(of([[26, -64], [32, -10], [24, 15], [-10, 20], [-40, 13], [-48, -14], [-45, -64]]), paint.gold, 3))],
    locks([crest], 32), horseHead(points => of(put(points, 130, -148, 0, foal ? 1.3 : 1.1)), { coat, hair, pen }),
  ];
}
