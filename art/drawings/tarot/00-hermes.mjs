// 0: Hermes strides towards the edge of a cliff at sunrise, his eyes on the sky, a white dog leaping at his heels.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, flip, sample, star } from '../../kit/path.mjs';
import { backdrop, body, dab, dabs, fill, glow, group, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { put } from '../../kit/emblems.mjs';
import { leaf } from '../../kit/land.mjs';
import { cloud, halo, thread } from '../../kit/parts.mjs';
import { drape, sleeve } from './parts/cloth.mjs';
import { dogHead } from './parts/dog.mjs';
import { head, neck, skins } from './parts/head.mjs';
import { arm, fist, leg, limb } from './parts/limbs.mjs';
import { blossom, chance, peaks, rays, rose, starfield } from './parts/scenery.mjs';

/**
 * The objects spread from `pen` are copies, so an override such as a paler ink stays with its own
 * shape. `skin` feeds the head, neck, limbs and fists alike, and `tunic` both the dress and its
 * two sleeves, so parts that meet keep one colour.
 */
const pen = pens.scene, { gold } = paint, skin = skins.warm, white = '#fffaf0', tunic = '#2fa596', hair = '#9a5230', leather = '#a8562e';

function dawn() {
  // One path serves three times: for a wide violet blur, for a narrow pale one inside it, and for
  // 130 tiny stars sampled along it. The stars are shifted up or down by the difference of two
  // `chance` values times 40, with arguments 300 apart so that the two don't simply cancel out.
  const milkyWay = [[10, 230], [140, 130], [320, 100], [540, 170]];
  // Later entries lie over earlier ones. Rays, glow and disc share the centre 446, 586 and have to
  // move together. The disc spans y 528 to 644, so the peak at 452, 612, drawn after it, hides its
  // lower part. The plain band from y 700 has the same colour as the first range's mist, which
  // lets the feet of the mountains melt into it.
  return [
    backdrop('#35308e', '#6f86dc', '#a9dcea', '#ffe9a8', '#ffc48a', '#ffc48a'),
    group({ style: 'filter:blur(14px)' }, dab(milkyWay, [70, 100, 90, 60], '#9a5fe0'), dab(milkyWay, [16, 34, 28, 14], '#f3cdf7')),
    starfield([40, 44, 524, 230], 70),
    sample(milkyWay, 130).map(([x, y], i) => fill(circle(x, y + (chance(i) - chance(i + 300)) * 40, 0.9), white)),
    rays(446, 586, 470, 20, '#fffbe0', 0.5), glow(446, 586, 210, '#ffdf8a', 0.9),
    solid(circle(446, 586, 58), '#fff2b0', { ...pen, ink: '#f7b25a', dark: 0.25 }),
    fill('M20 700H540V820H20Z', '#e9b9c0'),
    peaks([[90, 500, 170], [260, 560, 150], [376, 566, 120], [536, 540, 130], [452, 612, 130]], 720, '#a993dc', { mist: '#e9b9c0', snow: '#fff3ea' }),
    peaks([[484, 664, 130]], 810, '#7b6cc4', { mist: '#e9b4c4' }),
    cloud([[380, 800, 34], [428, 786, 34, 200], [480, 796, 36, 90, -1], [526, 772, 32, 180]], '#fff0e6', { curls: '#e9a9b4', ink: '#c48ab4' }),
  ];
}

function cliff() {
  // The right side steps back from x 420 at the top to 318 at the bottom, which makes the edge
  // overhang.
  const rock = [[20, 700, 0], [420, 690, 0.1], [408, 720, 0.2], [366, 742, 0.2], [354, 772, 0.2], [318, 820, 0], [20, 820, 0]];
  // The grass comes after the rock and hides its upper rim. A tuft is three blades from one point,
  // with `lean` -1, 0 and 1: at 292, 704 the right blade runs through 295, 704 and 297, 695 to
  // 302, 687, while the middle one stays upright at x 292.
  return [
    solid(rock, '#a5697a', { ...pen, depth: 20 }),
    dabs([[[250, 752], [300, 758], [350, 746]], [[120, 776], [190, 786], [260, 780]], [[40, 756], [80, 764], [130, 758]]], 6, '#6a3f6a', { opacity: 0.6 }),
    solid([[20, 690, 0], [140, 680], [300, 682], [410, 676], [430, 688], [404, 704], [360, 706], [320, 722], [270, 716], [200, 736], [130, 728], [70, 742],
      [20, 734, 0]],
      '#7cbb5e', pen),
    dabs([[292, 704], [408, 692], [62, 726], [196, 724]].flatMap(([x, y]) => [-1, 0,
      1].map(lean => [[x + lean * 3, y], [x + lean * 5, y - 9], [x + lean * 10, y - 17]])), 4, '#3f9460'),
    [[104, 712, 11, white], [240, 708, 10, white], [150, 712, 8, '#ffd0d8']].map(([x, y, r, colour]) => blossom(x, y, r, colour)),
  ];
}

/** A little wing from x, y: it points to the left and up, or to the right when `way` is -1. */
function winglet(x, y, turn, size, way = 1) {
  // The flip comes before the placing, so the mirror is taken in the wing's own coordinates and
  // `turn` is applied afterwards, unmirrored. Outline and feather marks both pass through here,
  // which keeps them together. `at` takes one parameter, so the index that `map(at)` also hands
  // over is ignored.
  const at = points => put(way > 0 ? points : flip(points), x, y, turn, size);
  return [
    solid(at([[2, 4], [-4, -16], [-26, -34], [-54, -48, 0.2], [-46, -28], [-38, -24, 0], [-52, -20, 0.2], [-38, -8], [-28, -8, 0], [-38, 2, 0.2], [-18, 9]]),
      white,
      { ...pen, width: 1.6, depth: 5, ink: '#7d6ab0' }),
    dabs([[[-38, -24], [-24, -18], [-12, -8]], [[-28, -8], [-18, -5], [-8, 0]]].map(at), 2.4, '#a99bd6'),
  ];
}

/**
 * Drawn in its own position on the page; the card then shifts the whole dog by 6, -22. The hind
 * paw at 80, 680 thus ends at 86, 658, above the grass edge, and that gap makes the leap.
 */
function dog() {
  const fur = { ...pen, width: 1.8, depth: 8, ink: '#7d5a8a' };
  // The far legs go first, in a greyer white, so that the trunk covers their upper ends. `limb`
  // gives a list of the same kind of entries as the tail's pair of shape and colour, hence the
  // spreading. The head comes last, over the collar.
  return [
    body([...limb([[112, 590], [142, 580], [160, 590]], [16, 13, 13], '#e9dcea'), ...limb([[84, 636], [92, 660], [80, 680]], [22, 13, 13], '#e9dcea')], fur),
    body([
      [brush([[72, 630], [52, 612], [52, 580]], [12, 18, 3]), white], ...limb([[80, 632], [96, 604], [108, 578]], [44, 46, 42], white),
      ...limb([[78, 638], [72, 662], [54, 676]], [30, 15, 14], white), ...limb([[110, 600], [136, 606], [148, 622]], [20, 14, 14], white),
    ], fur),
    fill(ellipse(80, 618, 10, 13), '#f0c596'),
    thread([[88, 572], [106, 584], [128, 576]], [114, 588, 6]), move(110, 546, dogHead(white, { ears: '#f0c596', ink: fur.ink }), 0.98, -16),
  ];
}

function staffAndBundle() {
  const bundle = [[128, 238, 0.3], [158, 268], [164, 304], [130, 324], [92, 308], [94, 270]];
  // The staff rises 210 over a run of 198, so at x 128 it passes y 227, just above the knot and
  // its two leaf-shaped ends at y 232. Move the staff and the bundle no longer hangs from it.
  return [
    body(limb([[304, 414], [106, 204]], [9, 8], paint.bark), { ...pen, depth: 3 }),
    drape(bundle, '#ee7f8f', {
      folds: [[[126, 244], [108, 276], [108, 304]], [[130, 244], [146, 276], [146, 306]]],
      pattern: [[112, 284], [134, 270], [130, 302], [152, 292], [104, 308]].map(([x, y]) => fill(star(x, y, 7), white)),
    }),
    [[-150, 26], [-40, 28]].map(([turn, long]) => leaf(128, 232, long, turn, '#ee7f8f')), thread([[118, 242], [128, 245], [138, 240]], [128, 244, 5], 4),
  ];
}

/**
 * Drawn around 0, 0 and placed, enlarged and tilted by `hermes`. The far wing and the two locks
 * come before the head, which overlaps them; the near wing comes last, over cap and brim. The brim
 * follows the cap's lower edge and covers it.
 */
function capAndHead() {
  const cap = [[-46, -26, 0.3], [-38, -58], [-2, -76], [36, -60], [46, -28, 0.3], [0, -36]];
  return [
    winglet(36, -52, -14, 0.95, -1), body([[-42, 8, 13], [-36, 26, 11]].map(lock => [circle(...lock), hair]), pen),
    head({ skin, hair, fringe: 'curls', turn: 0.7, look: [0.8, -0.9], mouth: 'laugh', brows: 3 }),
    solid(cap, gold, pen), solid(brush([[-60, -22], [-30, -36], [16, -41], [62, -32]], [5, 13, 13, 5]), paint.ochre, { ...pen, width: 1.7, depth: 4 }),
    winglet(-30, -48, 8, 1.1),
  ];
}

function hermes() {
  // The outline narrows to x 236 and 312 near y 430, where the belt is drawn with the same end
  // points. Change the waist and the belt has to follow.
  const dress = [[246, 316, 0.3], [272, 340], [298, 316, 0.3], [320, 330], [316, 390], [312, 432], [338, 484], [352, 516, 0.2], [312, 534], [272, 528],
    [232, 544],
    [192, 520, 0.2], [222, 474], [236, 430], [224, 380], [222, 330]];
  const sprigs = [[290, 372], [252, 470], [290, 486], [320, 470], [228, 502], [262, 504], [300, 404]];
  // Order makes the grip: the near arm lies over the tunic, the staff over the arm and the fist
  // over the staff. At x 276 the staff is at y 384, which is where that fist sits. The rose's stem
  // likewise starts at y 372, below the other fist at 342, and is drawn before it. The legs come
  // before the dress, whose hem hides their tops, and the ankle wings are placed by hand close to
  // the ends of the legs.
  return [
    drape([[250, 316], [206, 330], [150, 366], [92, 372], [56, 404, 0.2], [100, 416], [108, 456, 0.2], [156, 446], [186, 474, 0.2], [240, 430]], paint.ochre,
      { folds: [[[220, 340], [160, 386], [90, 398]], [[220, 360], [176, 414], [122, 442]]] }),
    leg([[256, 500], [250, 548], [242, 590], [220, 616], [198, 642]], { skin, turn: 38, sandal: leather, widths: [44, 38, 29, 28, 16] }),
    winglet(190, 640, 24, 0.62),
    leg([[290, 496], [318, 534], [340, 572], [348, 616], [356, 662]], { skin, turn: -6, sandal: leather, widths: [46, 39, 30, 29, 16] }),
    winglet(350, 660, 0, 0.66),
    arm([[310, 338], [358, 384], [408, 352]], { skin }), sleeve([308, 338], [338, 368], tunic),
    move(272, 250, neck(skin)),
    drape(dress, tunic, {
      folds: [[[254, 440], [240, 486], [226, 536]], [[278, 440], [280, 486], [274, 526]], [[298, 440], [314, 484], [326, 524]]],
      hems: [[[190, 510], [232, 533], [272, 518], [312, 524], [354, 505]]],
      pattern: sprigs.map(([x, y]) => fill(star(x, y, 7, { points: 6, waist: 0.45 }), '#fff0bf')),
    }),
    thread([[236, 430], [274, 438], [312, 430]], null, 6), thread([[292, 437], [282, 458], [262, 462]], [292, 437, 7], 4),
    arm([[232, 340], [214, 404], [260, 398]], { skin }), sleeve([234, 338], [218, 376], tunic), staffAndBundle(), fist(276, 384, { skin, turn: -43, way: -1 }),
    stroke([[418, 372], [422, 330], [436, 286]], '#3f8a58', 4), leaf(426, 314, 26, -20, paint.leaf), rose(438, 274, 23, white),
    fist(421, 342, { skin, turn: 8, way: -1 }),
    move(270, 246, capAndHead(), 1.06, -11),
  ];
}

/**
 * The halo stands 10 above the point where the head is placed, and has to come before Hermes to
 * stay behind him.
 */
export default () => card(0, dawn(), cliff(), halo(270, 236, 92, '#fff0bf'), hermes(), move(6, -22, dog()));
