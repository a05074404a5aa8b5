// V: Apollo on a high seat under arches, lyre in arm, blesses two kneeling listeners; crossed keys lie at his feet.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, flip, mirrored, polygon, tongue } from '../../kit/path.mjs';
import { backdrop, body, fade, fill, glow, inside, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { field, put } from '../../kit/emblems.mjs';
import { halo, thread } from '../../kit/parts.mjs';
import { bodice, drape, lap, sleeve } from './parts/cloth.mjs';
import { head, laurel, neck, skins } from './parts/head.mjs';
import { arm, bangle, hand, limb, toes } from './parts/limbs.mjs';
import { block, starfield } from './parts/scenery.mjs';

const pen = pens.scene, fine = { ...pen, width: 1.5, depth: 5 }, { gold } = paint, skin = skins.warm, hair = '#b8682e', marble = '#f6e3cc', brick = '#d9805a',
  linen = '#fff6e6',
  lapis = '#3558b4', bronze = '#b8743a';

/** An opening of half width `r` under a round arch centred at x, y, with the `view` through it. */
function arch(x, y, r, stones, view) {
  // For arch(280, 206, 122, 15) the outline climbs from 158, 640 to y = 206, swings over the top
  // to x = 402 and drops back to 640; step is 180 / 15 = 12 degrees.
  const opening = `M${x - r} 640V${y}a${r} ${r} 0 0 1 ${2 * r} 0V640Z`, step = 180 / stones;
  // The stones follow the clipped view so that they cover its edge. Odd indexes are brick, so an
  // odd number of stones, 9 or 15 here, starts and ends in marble.
  return [
    inside(opening, view),
    Array.from({ length: stones }, (_, i) => solid(field(x, y, r, r + 28, 180 + i * step, 180 + (i + 1) * step), i % 2 ? brick : marble,
      { ...fine, width: 1.1, ink: '#9a5a58' })),
  ];
}

function hall() {
  // Built once in card coordinates, so the two side arches look out on different parts of one sky.
  const evening = [backdrop('#1f3a86', '#2a5fb0', '#58a8d0', '#a5d8c6'), starfield([40, 90, 524, 400], 40)];
  // The columns hide the gaps between arches: the left one spans 114 to 156, between the side
  // opening that ends at 44 + 68 = 112 and the main one that starts at 280 - 122 = 158. The floor
  // begins at 630 and covers the feet, which run to 640.
  return [
    backdrop('#f0cfa8', '#e6b48c'), [44, 516].map(x => arch(x, 290, 68, 9, evening)),
    arch(280, 206, 122, 15, [backdrop('#f08a3a', '#f9bd4f', '#e9803f'), glow(280, 210, 190, '#fff0b0', 0.8)]),
    [135, 425].map(x => [
      block(x - 21, 216, x + 21, 640, marble, { depth: 12 }), stroke(`M${x - 10} 250V620m10 0V250m10 0V620`, '#cfa08c', 2.5),
      block(x - 28, 204, x + 28, 226, gold),
    ]),
    [100, 460].map(x => solid(circle(x, 156, 15), gold, fine) + fill(circle(x, 156, 6), brick)),
    fill('M20 630H540V820H20Z', fade([[0, '#e0a878'], [1, '#b8705a']])),
    block(150, 590, 410, 622, marble), block(122, 620, 438, 654, marble),
    solid(polygon([[222, 590], [338, 590], [346, 654], [384, 810], [176, 810], [214, 654]]), '#a82c48', pen),
    stroke('M231 592L224 654L189 810M329 592L336 654L371 810', gold, 3),
  ];
}

/**
 * The flames stand on y = 470 and come before the bowl, whose rim lies at 466, so the bowl hides
 * their feet.
 */
const brazier = x => [
  glow(x, 440, 90, '#ffb45a', 0.9), stroke(`M${x - 14} 490Q${x - 4} 560 ${x - 24} 636M${x + 14} 490Q${x + 4} 560 ${x + 24} 636M${x} 490V640M${x - 12} 556h24`,
    '#7a4436', 5),
  [[-13, 50, 24, 1, '#f2643f'], [13, 54, 24, -1, '#f2643f'], [0, 80, 28, 1, '#f98b45'], [0, 48, 18, -1, '#ffe08a']]
    .map(([dx, height, width, way, colour]) => fill(tongue(x + dx, 470, height, width, -90, way), colour)),
  solid(mirrored([[x, 466], [x + 33, 466, 0.1], [x + 24, 490], [x, 500]], x), bronze, fine), stroke(`M${x - 33} 467h66`, gold, 5),
];

/** The lyre, its sounding box at 0, 0. */
function lyre() {
  // The fifth point is the tip: points[4] below places the knob there, so adding or removing a
  // point means changing that index.
  const horn = [[16, -6], [40, -40], [30, -86], [30, -116], [44, -124]];
  // The strings come after the box and the crossbar so that they cross both. They close in
  // downwards: the outer ones go from 15 * 1.15 = 17.25 off the middle to 15 * 0.8 = 12.
  return [
    [horn, flip(horn)].map(points => solid(brush(points, [17, 14, 10, 8]), gold, fine) + solid(circle(...points[4], 7), gold, fine)),
    solid(ellipse(0, 0, 33, 25), '#b8623a', pen), body(limb([[-34, -100], [34, -100]], [7, 7], bronze), fine),
    [-15, -7.5, 0, 7.5, 15].map(x => stroke(`M${x * 1.15} -100L${x * 0.8} 6`, '#fff6d8', 1.6)), stroke('M-16 7h32', gold, 5),
  ];
}

/** Apollo, his head at 0, 0. */
function apollo() {
  const ink = '#9a5a58', wreath = [[-46, -12], [-36, -36], [-8, -50]];
  // The card sets this group at 280, 212 with scale 0.9, so the throne's foot at 420 lands on 212
  // + 378 = 590, the top of the upper step. The lyre goes between the arm and its separate hand,
  // which puts the fingers over the strings.
  return [
    solid(mirrored([[0, 50], [80, 60], [112, 110], [112, 300, 0], [0, 300]], 0), '#8a2c48', pen), block(-112, 262, 112, 420, bronze, { depth: 14 }),
    block(-120, 250, 120, 270, gold),
    toes(0, 422, skin),
    body([[-44, 8, 14], [-36, 30, 12], [44, 8, 14], [36, 30, 12]].map(lock => [circle(...lock), hair]), pen), neck(skin, 15),
    arm([[-50, 90], [-92, 144], [-100, 78]], { skin, pose: 'bless', way: -1, bend: 6, size: 1.15, widths: [30, 25, 17] }), bangle(-100, 90, -95, 23),
    sleeve([-48, 90], [-74, 126], linen, { ink }),
    drape(bodice(0, 0, 52, 42), linen, { ink, hems: [[[-30, 64], [-16, 88], [0, 97], [16, 88], [30, 64]]], folds: [[[-30, 110], [-22, 150], [-22, 180]]] }),
    lap(0, 196, 420, linen, { ink, width: 90 }),
    lap(0, 190, 372, lapis, { width: 92 }),
    drape([[26, 64], [56, 70], [64, 130], [50, 196, 0.4], [0, 206], [-48, 198, 0.3], [-42, 172, 0.3], [6, 138]], lapis,
      { folds: [[[46, 90], [24, 156], [-30, 194]], [[54, 130], [40, 176], [10, 198]]], hems: [[[28, 66], [9, 140], [-42, 176]]] }),
    thread([[22, 76], [36, 84], [54, 76]], [37, 84, 8], 4),
    arm([[60, 110], [104, 190], [96, 222]], { skin }), sleeve([54, 92], [82, 150], lapis, { width: 46 }),
    move(68, 216, lyre(), 1, 6), hand(104, 228, 196, { skin, pose: 'rest', way: -1 }),
    head({ skin, hair, fringe: 'curls', eyes: 'lowered', look: [0, 0.5], brows: 3 }),
    [wreath, flip(wreath)].map(spray => laurel(spray, { count: 4, size: 25 })),
  ];
}

/** Someone kneeling, the head at 0, 0, facing right or (`way` -1) left. */
function listener(way, robe, looks) {
  // Outlines are written for a listener facing right. Parts that are not point lists carry the
  // sign themselves: the far hand turns to -90 + 22 = -68, or to -112 when facing left.
  const at = points => way > 0 ? points : flip(points);
  // Looks without a lip colour get no knot of hair, which leaves undefined in the list. The turn
  // and look of the head follow the spread, so they override any in looks.
  return [
    solid(ellipse(way * -88, 226, 22, 12), looks.skin, pen), looks.lip && solid(circle(way * -46, -18, 24), looks.hair, pen),
    body(limb([[0, 30], [0, 60]], [28, 28], looks.skin), pen), hand(way * 76, 100, -90 + way * 22, { skin: looks.skin, pose: 'rest', way }),
    drape(at([[-24, 52], [0, 62], [22, 54], [40, 104], [34, 164], [74, 192], [80, 238, 0.4], [-66, 240, 0.4], [-76, 206], [-54, 166], [-50, 92]]), robe,
      { folds: [[[-30, 160], [-10, 196], [56, 210]], [[-56, 196], [-30, 222], [30, 228]]].map(at) }),
    arm(at([[-8, 88], [30, 142], [68, 106]]), { skin: looks.skin, pose: 'rest', bend: way * -22, way }),
    sleeve(...at([[-12, 86], [22, 134]]), robe, { width: 48 }),
    move(0, 0, head({ ...looks, turn: way, look: [way, -1] }), 1, way * -14),
  ];
}

function key(turn, colour) {
  const at = points => put(points, 280, 716, turn), [bow] = at([[0, 38]]);
  // The teeth point to the side given by the sign of turn, which makes the keys at -40 and 40
  // mirror images; a turn of 0 would give teeth of no length.
  return body([[`${circle(...bow, 15)}M${bow[0] - 7} ${bow[1]}a7 7 0 1 1 14 0a7 7 0 1 1 -14 0Z`, colour], ...limb(at([[0, 24], [0, -50]]), [8, 8], colour),
    ...[-44, -31].flatMap(v => limb(at([[0, v], [Math.sign(turn) * 15, v]]), [7, 7], colour))], { ...fine, depth: 3 });
}

/**
 * The gold key follows the silver one and lies over it, and the thread comes after both to tie
 * their crossing.
 */
export default () => card(5,
  hall(), [76, 484].map(brazier), halo(280, 208, 76, '#fffdf0'), move(280, 212, apollo(), 0.9),
  key(-40, '#e3e8f6'), key(40, gold), thread([[270, 712], [280, 718], [290, 712]], [280, 718, 5], 4),
  move(122, 620, listener(1, '#d9627a', { skin: skins.fair, hair: '#5a3440', fringe: 'parted', lip: '#d9566a' }), 0.66),
  move(438, 620, listener(-1, '#3d9f86', { skin: skins.brown, hair: '#3a2848', fringe: 'swept' }), 0.66));
