// XV: Dionysus raises his cup under the vine. The chain that joins the two at his feet is so loose that they could slip it off.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, curl, ellipse, flip, mirrored, sample, star, tongue } from '../../kit/path.mjs';
import { backdrop, body, dab, dabs, fill, glow, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { polar, put } from '../../kit/emblems.mjs';
import { halo, thread } from '../../kit/parts.mjs';
import { drape, lap } from './parts/cloth.mjs';
import { head, neck, skins, turned } from './parts/head.mjs';
import { arm, bangle, fist, limb } from './parts/limbs.mjs';
import { mortal } from './parts/mortal.mjs';
import { goblet } from './parts/props.mjs';
import { block, chance } from './parts/scenery.mjs';

/**
 * `fine` copies the scene pen and changes only width and depth, so every other pen setting still
 * follows `pens.scene`. `skin` is shared by the god's feet, neck, torso, arms, fist and head,
 * which keeps the joins between them one colour.
 */
const pen = pens.scene, fine = { ...pen, width: 1.2, depth: 4 }, { gold } = paint, skin = skins.olive, hair = '#5c2c38', wine = '#b82450', stone = '#4a2648';

/**
 * The pairs are berry centres, listed roughly from the tip at y 42 up to y 6, so higher berries
 * overlap lower ones. `put` handles only the centres, so the radii and the highlight offset are
 * multiplied by `size` here: at 0.62 a berry has radius 4.96.
 */
const grapes = ([x, y, size]) => put([[0, 42], [-7, 30], [7, 30], [-13, 18], [13, 18], [0, 19], [-18, 5], [18, 5], [-6, 6], [6, 6]], x, y, 0, size)
  .map(([u, v], i) => [fill(circle(u, v, 8 * size), i % 3 ? '#8a54c8' : '#6c3cae', { stroke: '#2c1450', strokeWidth: 1.2 }),
    fill(circle(u - 2.6 * size, v - 3 * size, 2 * size), '#e6d0ff')]);

/**
 * Made for `map`, because the index picks the green: odd leaves are dark, even ones light. At turn
 * 0 the tip points up.
 */
function vineLeaf([x, y, size, turn], i) {
  const at = points => put(points, x, y, turn, size);
  // Only the right half of the outline is listed, from the tip down to the stalk; `mirrored` about
  // x 0 adds the left. The veins go through the same `at`, so they stay on the leaf at any turn or
  // size.
  return [
    solid(at(mirrored([[0, -24, 0.1], [9, -14], [8, -7, 0.1], [22, -12, 0.1], [20, 0], [14, 4, 0.1], [19, 13, 0.1], [8, 16], [0, 9, 0.1]], 0)),
      i % 2 ? '#4f9a58' : '#7cb058', fine),
    [[0, -17], [15, -7], [-15, -7]].map(tip => stroke(at([[0, 8], tip]), '#d6e69a', 1.1, { opacity: 0.8 })),
  ];
}

function arbour() {
  // The arch is symmetric about x 280 (30 pairs with 530, 56 with 504). Both the stem and the
  // leaves are taken from these points, but the tendrils and grapes have their own coordinates and
  // must be moved by hand.
  const vine = [[30, 290], [56, 170], [140, 76], [280, 44], [420, 76], [504, 170], [530, 290]];
  return [
    backdrop('#24081e', '#6a1230', '#8a1c30', '#2a0c24'), glow(280, 280, 280, '#e03c48', 0.5), stroke(vine, '#5a3030', 9),
    [[90, 178], [456, 158], [344, 84]].map(([x, y]) => dab(curl(x, y, 13, { turn: -90, rounds: 1.6 }), 2.6, '#9cc068')),
    [[66, 200, 1], [196, 78, 0.8], [400, 92, 0.95], [488, 196, 1.05]].map(grapes),
    sample(vine, 20).map(([x, y], i) => [x, y + 6, 1 + chance(i) * 0.35, 120 + chance(i + 3) * 120]).map(vineLeaf),
  ];
}

/**
 * Torches stand at 84 and 476, equally far from x 280, and `way` mirrors the flames: -104 degrees
 * on the left, -76 on the right. Flames go from largest to smallest, since a later large one would
 * hide the others. The bowl comes last to cover the flame bases at y 384 and the top of the shaft.
 */
const torch = (x, way) => [
  glow(x, 346, 130, '#ff8a3a', 0.8), solid(brush([[x, 390], [x, 790]], [12, 8]), '#6a3a38', fine),
  [[92, 34, '#f2643f'], [66, 23, '#ffc357'], [38, 12, '#fff3c4']].map(([tall, wide, colour]) => fill(tongue(x, 384, tall, wide, -90 - way * 14, -way), colour)),
  solid([[x - 25, 376, 0.2], [x + 25, 376, 0.2], [x + 15, 398], [x + 7, 412, 0.3], [x - 7, 412, 0.3], [x - 15, 398]], gold, fine),
];

/**
 * The seat slab is painted after the back and the base. It overlaps the base from 584 to 590 and
 * the back from 564 to 570, so no gap shows at either join. The dash pattern repeats every 10.1,
 * which puts 23 studs on the 232-long line.
 */
const throne = () => [
  solid(mirrored([[280, 236], [344, 244], [376, 290], [372, 400], [388, 570, 0], [280, 570]], 280), '#34163c', { ...pen, depth: 18 }),
  stroke(mirrored([[280, 246], [338, 253], [366, 292], [362, 400], [376, 580, 0], [280, 580]], 280), gold, 3),
  [176, 384].map(x => [block(x - 13, 430, x + 13, 570, '#d9a24f'), solid(circle(x, 424, 21), gold, pen), stroke(curl(x, 424, 14), '#a8562e', 2.4)]),
  block(190, 584, 370, 800, stone, { depth: 18 }), block(156, 564, 404, 590, '#6c3a5c'), stroke('M164 577H396', gold, 3, { strokeDasharray: '0.1 10' }),
  grapes([280, 618, 0.9]), [[258, 614, 0.9, -70], [302, 614, 0.9, 70]].map(vineLeaf),
];

function dionysus() {
  // Six spots to a row, rows 24 apart, odd rows shifted by 10, about half the column step of 21.
  // Spot 7 is column 1 of row 1: x is 228 + 21 + 10 = 259, y is 296 plus the jitter. The dashes
  // break each ring into three arcs, as its length of 31.4 holds about three repeats of 10.5.
  const spots = Array.from({ length: 34 }, (_, i) => [228 + (i % 6) * 21 + (Math.floor(i / 6) % 2) * 10, 272 + Math.floor(i / 6) * 24 + chance(i) * 6])
    .map(([x, y]) => [fill(circle(x, y, 4), '#c8702c'), stroke(circle(x, y, 5), '#4a2430', 2.6, { strokeDasharray: '5 5.5' })]);
  // Each entry is x, y and radius in the head's own coordinates. The -0.3 has to equal the head's
  // `turn` below, or the beard would no longer sit on the jaw.
  const whiskers = body(turned([[-38, 22, 7], [-33, 34, 9], [-22, 45, 10], [-8, 53, 11], [8, 53, 11], [22, 45, 10], [33, 34, 9], [38, 22, 7]], -0.3)
    .map(lock => [circle(...lock), hair]), fine);
  // Seven leaves on an arc of radius 48, symmetric about -90, the top. Adding 90 to the angle
  // makes each leaf point outwards: the top one gets turn 0, which is upright.
  const wreath = [-172, -146, -118, -90, -62, -34, -8].map(turn => [...polar(0, -8, turn, 48), 0.78, turn + 90]);
  // Order matters: the lap covers the tops of the feet, the spotted cloth covers the shoulder of
  // the resting arm, and the fist closes over the goblet, with which it shares the point 150, 186.
  // Head, beard, grapes and wreath sit in one `move`, so they tilt together.
  return [
    [252, 310].map(x => solid(ellipse(x, 560, 17, 11), skin, pen)), move(282, 200, neck(skin, 15)),
    body([[mirrored([[282, 250], [297, 252], [304, 266], [326, 272], [336, 292], [326, 336], [320, 396, 0], [282, 396]], 282), skin],
      ...limb([[238, 290], [180, 272], [166, 204]], [36, 28, 17], skin)], { ...pen, dark: 0.5, depth: 8 }), bangle(166, 226, -94, 23),
    lap(282, 380, 556, '#6c34a0', { width: 84 }),
    arm([[330, 290], [374, 348], [380, 394]], { skin, widths: [32, 26, 17], pose: 'rest', way: -1 }),
    drape([[302, 264, 0.3], [338, 270], [342, 304], [326, 340], [326, 392, 0.3], [280, 402], [238, 392, 0.3], [238, 346, 0.3], [276, 316]], '#f3b850',
      { pattern: spots, depth: 9 }),
    thread([[238, 386], [282, 396], [326, 386]], [282, 396, 7], 6), goblet(150, 186, -6, gold, wine), fist(150, 186, { skin, turn: 4, size: 1.08 }),
    move(284, 196, [
      head({ skin, hair, fringe: 'curls', eyes: 'lowered', turn: -0.3, look: [0.4, 0], iris: '#8a54c8', mouth: 'laugh', brows: 5 }), whiskers,
      [[-52, -12, 0.62], [54, -12, 0.62]].map(grapes), wreath.map(vineLeaf),
    ], 1.08, 7),
  ];
}

function couple() {
  // Elbow and hand points for the left figure; `flip` gives the right figure its arms. When
  // flipped, `bend` changes sign, while `way: -1` stays with whichever arm is on the negative x
  // side.
  const reach = [[84, 170], [136, 196]], hang = [[-64, 166], [-58, 236]];
  const links = points => sample(points, 30).map(([x, y], i) => stroke(circle(x, y, i % 2 ? 2 : 3.6), '#ffe2a0', 1.7));
  // Left half of the chain, from the ring at the hand to the ring on the throne. It sags to y 730,
  // which is 24 below its end at 706, and that dip is what makes it look slack.
  const chain = [[186, 668], [208, 712], [248, 730], [280, 706]];
  // The rings and chain use card coordinates, not the figures' own. At size 0.62 the left hand at
  // 136, 196 lands near 200, 674, beside the ring at 190, 676, so moving or resizing a figure
  // means moving its ring and chain end too.
  return [
    move(116, 552, mortal({
      skin: skins.fair, hair: '#d0703c', tunic: '#f6dcc4', fringe: 'parted', lip: '#d9566a', turn: 0.6, look: [1, -0.8], mouth: 'calm', tilt: -6,
      arms: [[...hang, { pose: 'rest', way: -1 }], [...reach, { pose: 'open', bend: -24 }]],
    }), 0.62),
    move(444, 552, mortal({
      skin: skins.brown, hair: '#4a2c34', tunic: '#3f9a8c', fringe: 'swept', turn: -0.6, look: [-1, 0], tilt: 5,
      arms: [[...flip(reach), { pose: 'open', way: -1, bend: 24 }], [...flip(hang), { pose: 'rest' }]],
    }), 0.62),
    [chain, flip(chain, 280)].map(half => links(half)), [190, 370].map(x => stroke(ellipse(x, 676, 7, 15), gold, 2.4)), stroke(circle(280, 696, 12), gold, 4),
  ];
}

const embers = () => dabs([[60, 290], [112, 300], [454, 286], [500, 300], [430, 250]].map(([x, y]) => [[x, y], [x + 2, y - 5], [x + 1, y - 10]]), 3, gold);

/**
 * Arguments are listed from back to front. The halo precedes the throne, whose back covers its
 * lower edge, and the couple come after the god because they stand before his seat. The bottom
 * leaves leave x 180 to 380 open, and their index alternates the greens.
 */
export default () => card(15,
  arbour(), torch(84, 1), torch(476, -1), embers(), halo(284, 190, 84, '#ffc878'), throne(), dionysus(), couple(), fill(star(130, 152, 8), '#fff3d0'),
  body([[[[20, 754, 0], [280, 760], [540, 754, 0], [540, 810, 0], [20, 810, 0]], '#34163c']], pen),
  [50, 82, 114, 146, 180, 380, 414, 446, 478, 510].map(x => [x, 766, 1.05, chance(x) * 80 - 40]).map(vineLeaf));
