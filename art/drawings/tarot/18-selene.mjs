// XVIII: Selene drives her two horses past the full moon. Below, a dog and a wolf howl by the path that a crayfish is about to take.
import { light, paint } from '../../kit/palette.mjs';
import { brush, circle, curl, ellipse, flip } from '../../kit/path.mjs';
import { backdrop, body, dab, dabs, fade, fill, glow, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { around, crescent, put } from '../../kit/emblems.mjs';
import { grass } from '../../kit/land.mjs';
import { cloud, eye, halo, stars, thread } from '../../kit/parts.mjs';
import { bodice, drape, sleeve } from './parts/cloth.mjs';
import { head, longHair, neck, skins } from './parts/head.mjs';
import { horse } from './parts/horse.mjs';
import { arm, fist } from './parts/limbs.mjs';
import { ripples, tower } from './parts/props.mjs';
import { peaks, starfield } from './parts/scenery.mjs';

/**
 * `shadow` colours both the craters and the rabbit, so the marks on the moon keep one tone.
 * `silver` serves as the trim of the gown and as the body of the car.
 */
const pen = pens.scene, fine = { ...pen, width: 1.3, depth: 4 }, { gold } = paint, skin = skins.fair, hair = '#2c2c68', gown = '#5c6cc8', silver = '#dfe4f8',
  shadow = '#efdba8';

/** The rabbit that pounds rice cake in the moon. */
const moonRabbit = () => [
  [ellipse(16, 16, 19, 24), ellipse(6, -16, 16, 13), circle(37, 30, 7), ellipse(6, 38, 16, 5), 'M-44 14H-10L-16 28L-12 43H-42L-38 28Z']
    .map(shape => fill(shape, shadow)),
  dabs([[[8, -24], [14, -42], [16, -60]], [[12, -22], [26, -36], [36, -50]]], 11, shadow), stroke('M8 6L-22 -6M-22 -26L-27 8', shadow, 7),
  fill(circle(1, -18, 2), '#fff8dc'),
];

/**
 * The rabbit has to stay inside the moon's radius of 164. Placed at 304, 166 it is already off
 * centre, and its farthest ear tip is just under 150 from the moon's middle, so a move up or right
 * soon carries the ears over the rim.
 */
const sky = () => [
  backdrop('#0c0a2c', '#1e1c54', '#3c4a8c', '#5c8ca8', '#5c8ca8'), starfield([44, 50, 520, 560], 60), glow(240, 226, 290, '#b8c4ff', 0.7),
  fill(circle(240, 226, 164), fade([[0.6, '#fff8dc'], [1, '#f8e2a8']], { ball: [0.42, 0.42, 0.6] })),
  [[236, 92, 11], [372, 196, 9], [104, 190, 13], [262, 236, 8]].map(crater => fill(circle(...crater), shadow)), move(304, 166, moonRabbit(), 1, 6),
];

/** Selene from the head, at 0, 0, to the knees. */
const selene = () => [
  halo(0, -8, 80, '#e0a848'),
  drape([[-30, 72], [-80, 60], [-130, 84], [-170, 70, 0.2], [-150, 130], [-176, 178, 0.2], [-120, 176], [-90, 210, 0.2], [-30, 190]], '#a898e8',
    { folds: [[[-40, 90], [-100, 104], [-156, 96]], [[-40, 130], [-100, 146], [-160, 166]]] }),
  longHair(hair, { length: 120, sway: -44 }), neck(skin), arm([[44, 90], [84, 138], [128, 122]], { skin }), sleeve([44, 88], [66, 116], gown, { trim: silver }),
  drape([[-34, 170], [34, 170], [44, 260, 0], [-56, 260, 0]], gown),
  drape(bodice(0, 0, 47, 33), gown, { trim: silver, hems: [[[-30, 64], [-16, 89], [0, 97], [16, 89], [30, 64]]] }),
  thread([[-34, 176], [0, 183], [34, 176]], null, 6), arm([[-44, 90], [-30, 156], [36, 148]], { skin }), sleeve([-44, 88], [-42, 126], gown, { trim: silver }),
  move(2, -2, [
    head({ skin, hair, fringe: 'swept', lip: '#d0607c', turn: 0.65, look: [1, 0.2], eyes: 'lowered', iris: '#7c8ce0' }),
    stroke([[-46, -28], [-24, -45], [6, -48], [28, -43], [46, -27]], silver, 4), solid(crescent(6, -68, 26, -90), gold, { ...fine, width: 1.8 }),
  ], 1.1, 3),
];

function team() {
  // Outline of the car, and the wheel's centre, from which the disc, spokes, rim and cap are all
  // measured.
  const car = [[78, 366, 0.2], [130, 378], [184, 370], [218, 350], [234, 364], [226, 406], [196, 444], [86, 446, 0.3]], hub = [138, 446];
  // The two hand points are in Selene's own coordinates and go through the same 158, 206 and 0.84
  // as her `move` below. For example, 54, 144 becomes about 203, 327. If her place or size changes
  // in one spot only, fists and reins come away from the arms.
  const rein = (hand, sag, bit) => thread([hand, sag, bit], null, 2.2), hands = [[54, 144], [144, 116]].map(point => put([point], 158, 206, 0, 0.84)[0]);
  // The far horse, the pole and the far rein precede the near horse, which may then cover them.
  // Selene follows, then the near rein, and the fists last of the three so that they close over
  // both reins. The car hides the end of her gown, which reaches about y 424. On the wheel, the
  // rim covers the spoke ends at radius 42, and gold 7.5 wide over brown 11 wide leaves a brown
  // edge of 1.75 on each side.
  return [
    move(372, 346, horse({ coat: '#d0d4f4', hair: '#7c8ce0', gait: 'leap', width: 2.8 }), 0.6, -10), stroke('M210 420L350 404', gold, 6),
    rein(hands[1], [370, 304], [459, 269]), move(346, 404, horse({ hair: '#a8c8f8', gait: 'leap', cloth: gown, width: 2.8 }), 0.62, -2),
    move(158, 206, selene(), 0.84), rein(hands[0], [330, 362], [447, 337]), hands.map(([x, y]) => fist(x, y, { skin, way: -1, size: 0.84, turn: -10 })),
    drape(car, silver, { ink: '#4a4a90', hems: [[[74, 370], [130, 383], [186, 375], [224, 353]]],
      pattern: [dab(curl(202, 400, 15, { turn: 100 }), 4, '#7c8ce0'), stars([[100, 396, 7]], '#7c8ce0')] }),
    fill(circle(...hub, 44), '#2c2c68'), around(...hub, 42, 8).map(end => stroke([hub, end], gold, 3.5)), stroke(circle(...hub, 45), '#8a4a3c', 11),
    stroke(circle(...hub, 45), gold, 7.5),
    solid(circle(...hub, 10), gold, fine),
  ];
}

/**
 * The path widens from 3 at the horizon to 64 at the front, which gives it depth. It ends at y
 * 756, and the pool, painted afterwards with its edge at 746 there, covers that end so the path
 * seems to run into the water.
 */
const land = () => [
  peaks([[170, 566, 90], [390, 560, 100], [284, 574, 70]], 640, '#34487c', { mist: '#5c8ca8' }), [80, 480].map(x => tower(x, 540, 650, '#6464a4', 21)),
  solid([[20, 636, 0], [130, 622], [280, 602], [420, 622], [540, 636, 0], [540, 820, 0], [20, 820, 0]], '#1c3c5c', { ...pen, width: 0 }),
  dab([[284, 603], [300, 617], [260, 640], [308, 672], [270, 706], [280, 756]], [3, 12, 22, 36, 64], '#ecdcac'),
  fill([[20, 776, 0], [150, 758], [280, 746], [410, 758], [540, 776, 0], [540, 820, 0], [20, 820, 0]], fade([[0, '#5c9cc8'], [1, '#27407e']]),
    { stroke: '#a8d8e8', strokeWidth: 2 }),
  ripples(280, 782, [40, 70, 104]), grass([[52, 770, 34], [510, 770, 34], [70, 700, 26], [496, 690, 26]], '#3c7484'),
];

/** A dog or a wolf, seated at x, y and howling to the right, or to the left when `way` is -1. */
function howler(x, y, way, coat, wolf) {
  // The animal is drawn once, facing right, and flipped before it is placed, so x, y stays its
  // seat whichever way it looks. The dog's nose at 39, -165 lands near 194, 621, the wolf's near
  // 368, 606. `at` scales points only: the nose keeps radius 5 and the collar's pendant 4.5 at
  // either size.
  const at = points => put(way < 0 ? flip(points) : points, x, y, 0, wolf ? 0.86 : 0.76), line = { ...pen, width: 1.7, depth: 7 }, pale = light(coat, 0.7);
  // Both animals share body, throat, haunch and face; `wolf` changes the tail widths and chooses
  // between a ragged mane with a pricked ear and a hanging ear with a collar. Tail first, so the
  // body covers its root; the pale throat and the haunch must come after the body or they would
  // vanish beneath it.
  return [
    solid(brush(at([[-40, -12], [-68, -16], [-84, -42], [-78, -70]]), wolf ? [12, 24, 22, 1] : [11, 12, 9, 2]), coat, line),
    solid(at([[-46, 0, 0.4], [-52, -30], [-36, -66], [-22, -92], [-24, -118], [-8, -140], [12, -147, 0.5], [34, -168], [44, -161], [30, -137, 0.1], [49, -149],
      [52, -141], [35, -116],
      [34, -92], [39, -70], [29, -42], [29, -12], [39, -6], [37, 2, 0.3], [10, 2, 0.3]]), coat, line),
    fill(at([[44, -138], [32, -116], [31, -92], [36, -70], [24, -46, 0.1], [19, -60, 0.1], [11, -56, 0.1], [8, -88], [16, -116]]), pale),
    solid(at([[-44, 1, 0.4], [-49, -26], [-28, -46], [-5, -32], [-6, -11, 0.2], [8, -7], [7, 2, 0.3]]), coat, { ...fine, depth: 5 }),
    stroke(at([[10, -44], [12, -20], [12, 0]]), '#2c2040', 1.3, { opacity: 0.5 }),
    wolf ? [solid(at([[-18, -120], [-42, -104, 0], [-30, -100, 0], [-48, -80, 0], [-34, -80, 0], [-46, -60, 0], [-16, -70], [-6, -100]]), '#747cac', fine),
      solid(at([[0, -140, 0.3], [-22, -146], [-50, -142, 0], [-34, -126], [-16, -116, 0.3]]), '#747cac', fine),
      fill(at([[-12, -134], [-39, -139, 0], [-19, -124]]), '#e0b0c4')]
      : [solid(at([[-4, -136], [-22, -136], [-38, -112], [-32, -94], [-16, -104]]), '#9a5a38', fine),
        thread(at([[-23, -88], [4, -88], [34, -96]]), [...at([[24, -86]])[0], 4.5], 4)],
    dab(at([[2, -126], [11, -126], [17, -135]]), 3, paint.ink), fill(circle(...at([[39, -165]])[0], 5), paint.ink),
  ];
}

function crayfish(x, y) {
  // Gives two lists for each one passed in, the part itself and its mirror about the animal's
  // middle, both set at x, y. Parts are therefore written for the right side alone.
  const shell = '#f07050', both = points => [points, flip(points)].map(side => put(side, x, y));
  // `flatMap` turns the three pairs of legs into six separate lines, because `stroke` is given one
  // line at a time. The tail segments run from the far end inwards, with half-widths 7, 8.5 and
  // 10, so each overlaps the one behind it, and the shell then covers the last. The head points up
  // the card, towards the path.
  return [
    [0, 7, 14].flatMap(down => both([[8, down], [20, down - 1], [26, down + 7]])).map(points => stroke(points, shell, 2.4)),
    both([[3, -20], [7, -40], [18, -54]]).map(feeler => stroke(feeler, '#b8402c', 1.3)), both([[8, -4], [22, -10], [27, -20]]).map(limb => stroke(limb, shell, 5)),
    [...both([[26, -17], [17, -28], [21, -44, 0.1], [27, -31, 0.1], [35, -43, 0.1], [37, -27]]), ...both([[0, 32], [13, 40], [8, 47], [0, 44]])]
      .map(part => solid(part, shell, fine)),
    [32, 25, 18].map((down, i) => solid(ellipse(x, y + down, 7 + i * 1.5, 6), shell, fine)), body([[ellipse(x, y - 3, 12.5, 19), shell]], fine),
    [-5.5, 5.5].map(d => eye(x + d, y - 12, 3.4)),
  ];
}

/**
 * One cloud style for both banks of mist. The puffs are handed on as they are, including the extra
 * numbers that some of them carry after the radius.
 */
const mist = puffs => cloud(puffs, '#6c6cb8', { curls: '#d0d4f8', ink: '#24245c', width: 1.4, depth: 9 });

/**
 * The team rides between two banks of mist: the right one is painted before it, the left one after
 * it, covering the foot of the wheel, which reaches about y 496. The land then covers the lower
 * mist. Dog and wolf get opposite `way` values so that they face each other across the path, and
 * the crayfish comes last because it lies over both pool and path.
 */
export default () => card(18,
  sky(), mist([[268, 512, 16], [298, 504, 26], [346, 490, 38, 200], [392, 502, 24], [424, 480, 34, 60, -1], [462, 490, 24], [498, 460, 38, 180],
    [534, 480, 30]]), team(),
  mist([[30, 450, 34], [66, 478, 34, 200], [108, 500, 22], [140, 506, 22], [182, 494, 32, 60, -1], [218, 510, 20], [244, 518, 12]]),
  land(), howler(164, 746, 1, '#eab070', false), howler(402, 748, -1, '#a0a8cc', true), crayfish(280, 750));
