// XIV: under her rainbow Iris pours water from one cup into another, one foot on the bank and one in the pool.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, curl, ellipse, flip, polygon } from '../../kit/path.mjs';
import { backdrop, dab, dabs, fade, fill, glow, group, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { put } from '../../kit/emblems.mjs';
import { wing } from '../../kit/figure.mjs';
import { grass } from '../../kit/land.mjs';
import { cloud, halo, stars, thread } from '../../kit/parts.mjs';
import { bodice, drape, sleeve } from './parts/cloth.mjs';
import { head, longHair, neck, skins } from './parts/head.mjs';
import { arm, bangle, fist, leg } from './parts/limbs.mjs';
import { goblet, ripples, stream } from './parts/props.mjs';
import { peaks } from './parts/scenery.mjs';

const pen = pens.scene, { gold } = paint, skin = skins.warm, hair = '#a04c34', gown = '#8468d4', featherInk = '#8a6aa8';
/**
 * The same six colours, from the outside in, make the rainbow and the bands on the gown, so an
 * added colour changes both.
 */
const spectrum = ['#f0686a', '#f8a458', '#fbe07a', '#86d08a', '#62b4ea', '#9a7ce0'];

/**
 * Radii drop by 15 per band from 272 to 197, and strokes of 15.6 overlap a little so that no sky
 * shows between them. These are full circles; the fill from y 330 fades in over their lower halves
 * and leaves an arch, so it must stay after them and reach below 620, where the outermost band
 * ends.
 */
const sky = () => [
  backdrop('#3fa8d4', '#a8e6e6', '#fdf6d0', '#fdf6d0'), spectrum.map((colour, i) => stroke(circle(280, 340, 272 - i * 15), colour, 15.6)),
  fill('M20 330H540V640H20Z', fade([[0, '#d0eedc', 0], [0.4, '#fdf6d0']])),
];

/**
 * The sun precedes the peaks so they can stand in front of it. The pool is painted over the
 * meadow, and its left edge forms the bank. Each glint grows from one start point into three: 400,
 * 668 runs through 422, 670 to 446, 668.
 */
const land = () => [
  glow(104, 500, 90, '#ffd060', 0.9), fill(circle(104, 506, 20), '#ffd45e'),
  peaks([[52, 486, 70], [156, 490, 80], [420, 506, 90], [500, 480, 90]], 590, '#8a9ad8', { mist: '#c4e4d0', snow: '#ffffff' }),
  solid([[20, 574, 0], [120, 560], [300, 584], [540, 566, 0], [540, 820, 0], [20, 820, 0]], '#8cc870', { ...pen, width: 1.2 }),
  dab([[104, 561], [122, 578], [84, 602], [148, 634], [150, 676], [176, 726], [150, 800]], [4, 12, 20, 28, 40, 56], '#ffdc78'),
  solid([[540, 636, 0], [420, 640], [330, 664], [282, 704], [256, 752], [226, 780], [220, 820, 0], [540, 820, 0]], '#48b0d8', { ...pen, width: 1.6, dark: 0.4 }),
  dabs([[400, 668], [440, 690], [250, 778], [380, 780]].map(([x, y]) => [[x, y], [x + 22, y + 2], [x + 46, y]]), 3, '#d8f6ff'),
];

const wings = () => [0, 1].map(left => {
  // The left wing mirrors the bone around x 280, so 452 becomes 108, and the feather directions
  // must be reflected as well: 180 - 82 = 98 and 180 - 6 = 174. Flipping one without the other
  // would point the feathers the wrong way.
  const edge = [[312, 316], [356, 286], [404, 222], [452, 196]], bone = left ? flip(edge, 280) : edge, angle = (...list) => list.map(a => left ? 180 - a : a);
  // The feather rows go from longest to shortest so that the shorter ones overlap the longer. The
  // bone comes last to cover the feather roots.
  return [
    wing(bone, [
      { count: 11, width: 27, colours: ['#fffaf0', '#f4ecff'], length: [150, 128], angle: angle(82, 6) },
      { count: 10, width: 24, colours: ['#ffe9b0', '#fff4d4'], length: [100, 82], angle: angle(82, 4) },
      { count: 10, width: 21, colours: ['#fbd680', '#fbdc8a'], length: [52, 44], angle: angle(82, 0) },
    ]),
    solid(brush(bone, [22, 26, 26, 20, 2]), '#fffaf0', { ...pen, width: 1.4, depth: 5, ink: featherInk }),
  ];
});

function irisFlower([x, y, size, turn]) {
  // In both, the flip happens before at turns and places the points, so petals mirror around the
  // flower's own axis even when it leans. Since at accepts one parameter, the index that map also
  // passes is ignored.
  const at = points => put(points, x, y, turn, size), fine = { ...pen, width: 1.2, depth: 4 }, both = points => [points, flip(points)].map(at);
  // Size scales the petals and the width of the gold marks, but stem and leaves keep their reach
  // of 150 below the flower. The stem bends against the turn: -6 shifts its middle by 2.4 to the
  // right.
  return [
    [-26, 24].map(lean => solid(brush([[x, y + 150], [x + lean * 0.5, y + 80], [x + lean * 1.2, y + 26]], [12, 13, 1]), '#3f9a6a', fine)),
    stroke([[x, y], [x - turn * 0.4, y + 60], [x, y + 150]], '#2f7a5a', 4),
    [...both([[0, 0], [16, -10], [19, -28, 0.3], [4, -20]]), at([[0, 0], [-11, -20], [0, -40, 0.3], [11, -20]])].map(petal => solid(petal, '#b49cf4', fine)),
    [...both([[0, 0], [16, -6], [31, 4], [31, 22, 0.4], [16, 16]]), at([[0, -1], [13, 16], [0, 34, 0.4], [-13, 16]])].map(petal => solid(petal, '#5a48c0', fine)),
    dabs([...both([[3, 0], [14, 1], [22, 8]]), at([[0, 2], [0, 10], [0, 20]])], 5 * size, gold),
  ];
}

function iris() {
  // This line serves as the lowest band of the gown's pattern. The six copies are raised by 40,
  // 32, 24, 16, 8 and 0, so 280, 660 starts at y 620, and the 8.4 stroke slightly exceeds the step
  // of 8 to avoid gaps.
  const hem = [[190, 646], [236, 668], [280, 660], [330, 672], [396, 626]];
  // The translucent water follows the leg it covers, so the foot shows through it, and the gown
  // then hides the tops of both legs. Each goblet is followed by a fist with the same position and
  // turn, which puts the fingers around the stem. The stream runs from 204, 328 to 335, 430 in
  // fixed coordinates, so moving a cup means moving its fist, arm and stream end too.
  return [
    solid(circle(284, 146, 27), hair, pen), dab(curl(284, 142, 17), 2.6, '#c88a68'), move(280, 216, longHair(hair, { length: 44, width: 46 })),
    move(280, 220, neck(skin)),
    ripples(334, 728, [28, 46, 64]), leg([[258, 560], [252, 640], [250, 700]], { skin, way: -1 }), leg([[304, 560], [320, 640], [326, 708]], { skin, turn: 30 }),
    fill('M308 726Q336 736 366 726V752H308Z', '#48b0d8', { opacity: 0.55 }),
    drape([[246, 380], [314, 380], [338, 470], [356, 560], [394, 630, 0.2], [330, 678], [280, 666], [236, 674], [196, 652, 0.2], [216, 560], [224, 470]], gown, {
      folds: [[[260, 410], [244, 540], [232, 670]], [[282, 410], [284, 540], [280, 664]], [[302, 410], [322, 540], [346, 664]]], depth: 18,
      pattern: spectrum.map((colour, i) => stroke(hem.map(([x, y]) => [x, y - 40 + i * 8]), colour, 8.4)),
    }),
    drape(bodice(280, 220, 48, 33), gown, { hems: [[[250, 284], [264, 309], [280, 317], [296, 309], [310, 284]]] }),
    stroke(polygon([[280, 326], [291, 345], [269, 345]]), gold, 2.6), thread([[246, 396], [280, 404], [314, 396]], [280, 404, 7], 6),
    arm([[236, 310], [202, 396], [160, 372]], { skin }), sleeve([236, 308], [221, 348], gown),
    arm([[324, 310], [380, 392], [378, 476]], { skin }), sleeve([324, 308], [350, 344], gown), bangle(380, 456, 92, 21),
    goblet(148, 354, 58, '#b8c4e4', '#6cc4e6'), fist(148, 354, { skin, turn: 58 }), goblet(354, 488, -18, gold, '#6cc4e6'), fist(354, 488, { skin, turn: -18 }),
    stream([[204, 328], [240, 354], [296, 374], [326, 402], [335, 430]], [17, 12, 11, 14]),
    move(280, 216, [
      head({ skin, hair, fringe: 'curls', lip: '#dc5a6a', eyes: 'lowered', turn: 0.25, look: [0.5, 1], iris: '#5a8ad0' }),
      stroke([[-49, -28], [-27, -46], [0, -50], [27, -46], [49, -28]], gold, 5), solid(circle(2, -49, 8), gold, { width: 1.2, depth: 3 }),
      fill(circle(2, -49, 3.6), paint.sky),
      [-44, 44].map(x => solid(ellipse(x, 25, 3.6, 6), gold, { width: 1, depth: 2 })),
    ], 1.05, 5),
  ];
}

/**
 * Halo and wings come after the landscape but before Iris, which places them behind her back. The
 * sparkles follow her so they show on the gown, and the large irises are last, standing near the
 * left and right edges so that the pouring water stays in view.
 */
export default () => card(14,
  sky(), cloud([[30, 440, 36], [76, 446, 28, 200], [112, 456, 18]], '#ffffff', { curls: '#b8c8ec', ink: '#8aa4d0', width: 1.2, dark: 0.4 }),
  cloud([[530, 426, 36], [484, 436, 28, 60, -1], [448, 446, 18]], '#ffffff', { curls: '#b8c8ec', ink: '#8aa4d0', width: 1.2, dark: 0.4 }),
  land(), group({ opacity: 0.9 }, halo(280, 196, 84, '#fffdf0')), wings(), grass([[190, 640, 22], [226, 750, 22], [400, 626, 22]], '#4f9f62'), iris(),
  stars([[252, 380, 6], [312, 368, 7], [350, 408, 5]], '#ffffff'),
  [[60, 664, 0.9, -6], [112, 720, 1.05, 8], [58, 752, 0.9, -8], [492, 636, 0.95, 6], [446, 700, 1.05, -8], [498, 742, 1, 8]].map(irisFlower));
