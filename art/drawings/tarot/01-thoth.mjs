// I: ibis-headed Thoth lifts his wand behind a table with cup, sword and coin, among lilies and papyrus.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, mirrored, star } from '../../kit/path.mjs';
import { backdrop, body, dab, dabs, fill, glow, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { put } from '../../kit/emblems.mjs';
import { leaf } from '../../kit/land.mjs';
import { bigEye, blush, halo, stars, thread } from '../../kit/parts.mjs';
import { drape } from './parts/cloth.mjs';
import { collar, wig } from './parts/egypt.mjs';
import { skins } from './parts/head.mjs';
import { arm, bangle, fist, limb } from './parts/limbs.mjs';
import { lily } from './parts/props.mjs';
import { block, infinity, rays, starfield } from './parts/scenery.mjs';

/**
 * `fine` is a thinner copy of `pen` for jewellery and small objects; `pen` itself stays as it was.
 */
const pen = pens.scene, fine = { ...pen, width: 1.5, depth: 5 }, { gold } = paint, skin = skins.brown, white = '#fff6e6', lapis = '#3450a8', coral = '#e4603f',
  turquoise = '#45bfae';

/** A stalk of papyrus with its fan at x, y, leaning by `turn`. */
function papyrus(x, y, turn, colour) {
  // Fan, ribs and sheath are drawn around 0, 0 and turned together here. The stalk is not: it
  // works out its own lean in page coordinates.
  const at = points => put(points, x, y, turn);
  // The stalk's foot moves against the lean of the fan and ends at y 800. With x 58, y 470 and a
  // turn of -6 it runs through 65.2, 600 to 67.6, 800. The ribs' outer ends drop with
  // `Math.abs(u)`, from -50 in the middle to -41 at the sides, following the rounded top of the
  // fan. The sheath comes last to cover the joint.
  return [
    stroke([[x, y], [x - turn * 1.2, y + 130], [x - turn * 1.6, 800]], colour, 5),
    solid(at(mirrored([[0, -56], [24, -52], [42, -38, 0.1], [16, -18], [5, 4, 0.3], [0, 6]], 0)), colour, fine),
    dabs([-30, -15, 0, 15, 30].map(u => at([[u * 0.1, -6], [u * 0.45, -28], [u, -50 + Math.abs(u) * 0.3]])), 2.4, '#e3f5b0', { opacity: 0.8 }),
    solid(at([[-7, -10, 0.2], [0, -4, 0.2], [7, -10, 0.2], [4, 10], [-4, 10]]), gold, { width: 1, depth: 2 }),
  ];
}

/**
 * The stalks are listed from the darkest green to the palest, so the brighter ones stand in front.
 * The rays start from 96, 158, which is where the wand's star ends up once the card has moved it;
 * the two must change together.
 */
const night = () => [
  backdrop('#06302f', '#0d5c4c', '#12765a', '#073a3c'), rays(96, 158, 620, 26, '#b8f5b0', 0.2), starfield([40, 50, 524, 420], 40, '#e9ffd0'),
  glow(290, 300, 260, '#8fe8a0', 0.55),
  [[58, 470, -6, '#2c9468'], [506, 420, 5, '#2c9468'], [456, 356, 8, '#57b06c'], [104, 520, 8, '#57b06c'], [490, 540, 12, '#6fc074'], [52, 580, -10, '#6fc074']]
    .map(stalk => papyrus(...stalk)),
];

/** The ibis's head, around 0, 0, facing left. */
const ibis = () => [
  body([[[[-46, -4], [-32, -32], [0, -42], [32, -28], [42, 4], [30, 34], [0, 40], [-26, 26]], white]], { ...pen, ink: '#4a4f86' }),
  solid([[-38, -12, 0.4], [-78, -5], [-118, 18], [-146, 64, 0.2], [-112, 29], [-74, 13], [-32, 16, 0.4], [-28, 2]], paint.ochre, { ...pen, depth: 6 }),
  dab([[-20, 3], [-30, 7], [-76, 5], [-114, 23], [-139, 54]], 2.2, '#8a4a2c'),
  blush(0, 16, 10, paint.peony), stroke('M8 -6q12 1 20 -4', lapis, 3.5), move(-6, -8, bigEye(0, 0, { look: [-0.8, -0.9] }), 0.52),
  dab([[-20, -26], [-6, -31], [10, -26]], 3.5, lapis),
];

function thoth() {
  // Just the right half is given, and `mirrored` adds the left across x 290: 354 has its partner
  // at 226. Points on 290 itself lie on the axis.
  const chest = mirrored([[290, 360], [330, 368], [354, 388], [346, 450], [332, 510], [338, 600, 0], [290, 600]], 290);
  // The wig is in two parts, since the head has to sit between them: the back goes first, then
  // neck, collar and head, then the front locks falling over them. The shoulder piece has an
  // outline width of 0, so it covers the tops of the arms without drawing a line across them. The
  // folds of the white dress pinch in at the belt: with `d` at -26 one runs from x 256.2 to 264 at
  // y 510 and back. Robe and dress end in straight edges at y 610 and 600, which the table hides
  // later.
  return [
    drape([[236, 380], [344, 380], [384, 470], [404, 610, 0], [176, 610, 0], [198, 470]], coral,
      { folds: [[[224, 430], [206, 520], [200, 600]], [[356, 430], [374, 520], [380, 600]]] }),
    arm([[236, 396], [136, 376], [106, 280]], { skin, widths: [36, 28, 18] }), bangle(109, 298, -100, 24), bangle(186, 394, 190, 34, turquoise),
    arm([[344, 394], [398, 448], [422, 508]], { skin, widths: [36, 28, 18], pose: 'open', way: -1, size: 1.1 }), bangle(418, 494, 70, 23),
    bangle(376, 422, 44, 35, turquoise),
    drape(chest, white, { folds: [-26, -9, 9, 26].map(d => [[290 + d * 1.3, 440], [290 + d, 510], [290 + d * 1.3, 600]]), ink: '#8a5560' }),
    body(limb([[236, 394], [344, 392]], [36, 36], skin), { ...fine, width: 0 }),
    block(246, 506, 334, 526, gold, fine), thread([[290, 518], [276, 548], [280, 580]], null, 4),
    thread([[290, 518], [302, 546], [298, 572]], [290, 516, 8], 4),
    wig([[296, 222], [336, 234], [354, 290], [356, 376, 0.2], [232, 376, 0.2], [244, 300], [262, 240]], lapis, [300, 372]),
    solid(brush([[296, 290], [290, 330], [290, 376]], [46, 38, 46]), white, { ...pen, ink: '#4a4f86' }), collar(290, 378, 76, [coral, gold, turquoise, gold]),
    move(288, 268, ibis(), 1, 24),
    wig([[262, 232, 0.2], [304, 218], [344, 246], [352, 310], [350, 412, 0.2], [320, 416, 0.2], [320, 310], [316, 264], [296, 242]], lapis, [300, 404]),
    solid(circle(304, 178, 27), '#fff3cf', fine), solid('M264 174A40 42 0 0 0 344 174A44 62 0 0 1 304 206A44 62 0 0 1 264 174Z', gold, fine),
    solid(brush([[268, 230], [304, 221], [340, 238]], [12, 15, 12]), gold, fine), fill(circle(303, 221, 4.5), coral),
  ];
}

/**
 * The card moves this by -16, 4, so the star at 112, 154 lands on 96, 158, the centre of the rays,
 * and the fist lands on 95, 260, near the end of the raised arm. The fist is last because it has
 * to close over the shaft.
 */
const wand = () => [
  glow(112, 156, 110, '#fff0a0', 0.95), body(limb([[111, 300], [112, 168]], [9, 8], white), { ...fine, ink: '#8a5a3a' }),
  [182, 296].map(y => bangle(111.5, y, 90, 13)), fill(star(112, 154, 32, { waist: 0.2 }), '#fffdf0'), fill(star(112, 154, 17, { turn: 45 }), '#fffdf0'),
  stars([[158, 130, 8], [168, 186, 6], [70, 204, 7], [198, 112, 5]]), fist(111, 256, { skin, size: 1.15 }),
];

function table() {
  const cup = mirrored([[170, 520], [200, 520, 0.1], [194, 552], [176, 568], [175, 588], [192, 600, 0.2], [170, 603]], 170);
  // One repeat goes 12.5 right and 11 up, then 12.5 right and 11 down, so it gains 25 across and
  // nothing in height. Twelve of them lead from x 140 to 440. Like the straight bands, which run
  // from 130 to 430, the line is longer than the cloth is wide.
  const zigzag = `M140 726${'l12.5 -11l12.5 11'.repeat(12)}`;
  // The back edge of the top is 338 wide and the front edge 406, which makes it look seen from
  // above. Cup, coin and sword have their lowest points between the back edge at y 586 and the
  // front edge at 640, and so seem to rest on it; anything placed lower would hang over the cloth.
  // The rim and water are drawn after the cup, as its outline is closed across the top.
  return [
    [104, 432].map(x => block(x, 640, x + 26, 800, '#b8743a')),
    solid([[112, 586, 0.05], [450, 586, 0.05], [484, 640, 0.05], [78, 640, 0.05]], '#f0c27c', pen), block(76, 638, 486, 660, '#cf8a45'),
    drape([[140, 640, 0], [422, 640, 0], [424, 748, 0.1], [138, 748, 0.1]], lapis, {
      pattern: [stroke(zigzag, turquoise, 4), stroke('M130 740H430M130 650H430', gold, 5),
        // The eye of Horus.
        stroke('M246 684Q281 660 316 684Q281 700 246 684M316 684h14M250 668q32 -16 70 2M274 694v14M286 693q14 20 30 10', gold, 3.2),
        fill(circle(281, 681, 7.5), gold),
        stars([[190, 684, 13], [372, 684, 13]], gold)],
    }),
    solid(cup, gold, { ...pen, depth: 9 }), fill(ellipse(170, 521, 27, 6), '#5fc8e0'), stroke(ellipse(170, 521, 29, 7), '#ffe9a6', 2.5),
    fill(circle(170, 546, 5), coral),
    solid(circle(372, 570, 34), gold, pen), stroke(circle(372, 570, 27), '#a8562e', 2), fill(star(372, 571, 24, { points: 5, waist: 0.42 }), coral),
    solid([[238, 612, 0], [384, 616, 0.1], [410, 624, 0], [384, 630, 0.1], [238, 627, 0]], '#dfe9fa', fine), stroke('M244 620L392 623', '#8fa0c4', 1.5),
    body([...limb([[200, 619], [234, 620]], [9, 9], lapis), ...limb([[238, 604], [235, 635]], [8, 8], gold), [circle(196, 619, 8), gold]], fine),
  ];
}

/**
 * The longest leaves, 110 and 120, stand at the sides, and those in the middle are at most 60
 * long, which leaves the embroidered eye on the cloth in view. The flowers follow the leaves and
 * cover them.
 */
const lilies = () => [
  [[250, 812, 56, -140], [310, 812, 56, -40], [280, 816, 56, -90], [60, 810, 120, -100], [80, 810, 110, -60], [150, 810, 70, -130], [200, 812, 60, -40],
    [500, 810, 120, -80], [480, 810, 110, -122], [410, 810, 70, -50], [360, 812, 60, -140]]
    .map(([x, y, long, turn]) => leaf(x, y, long, turn, '#3f9f66', 24)),
  [[70, 706, 40], [132, 764, 36], [490, 704, 40], [432, 766, 36], [58, 778, 26], [504, 776, 26]].map(bloom => lily(...bloom)),
];

/**
 * The order carries the scene: the wand's fist must cover the end of the arm, the table the cut
 * edge of the robe, and the lilies the feet of the table.
 */
export default () => card(1, night(), halo(296, 262, 100, '#ffe9a6'), infinity(300, 96, 52), thoth(), move(-16, 4, wand()), table(), lilies());
