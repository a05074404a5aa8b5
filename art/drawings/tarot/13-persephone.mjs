// XIII: Persephone leads a white horse up from the night through poppies and lilies; the sun rises between two towers.
import { paint } from '../../kit/palette.mjs';
import { circle, ellipse, flip, polygon } from '../../kit/path.mjs';
import { backdrop, body, dab, fade, fill, glow, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { around, polar, put } from '../../kit/emblems.mjs';
import { grass } from '../../kit/land.mjs';
import { halo, thread } from '../../kit/parts.mjs';
import { bodice, drape, sleeve } from './parts/cloth.mjs';
import { head, longHair, neck, skins } from './parts/head.mjs';
import { horse } from './parts/horse.mjs';
import { arm, fist } from './parts/limbs.mjs';
import { daybreak, lily, tower } from './parts/props.mjs';
import { blossom, chance, starfield } from './parts/scenery.mjs';

const pen = pens.scene, fine = { ...pen, width: 1.2, depth: 4 }, { gold } = paint, skin = skins.fair, hair = '#3a1f44', gown = '#43265e', red = '#e23c44',
  stem = '#3f8a6a';

/**
 * The sun disc reaches down to y 368, and the hill painted after it crests at 342 there, so the
 * sun appears to be rising. The sixty small blooms move down by 1.7 and grow with i, from 3 wide
 * at y 508 to about 5.7 at y 608, which gives the field its depth; every fourth is pale.
 */
const dawn = () => [
  backdrop('#150a26', '#5a1c4c', '#f0806c', '#f0806c', '#f0806c', '#f0806c'), starfield([60, 44, 500, 190], 26), daybreak(160, 318, [66, 104, 150, 204], '#ffc890'),
  glow(160, 322, 190, '#ffc070', 0.9), fill(circle(160, 318, 50), '#fff2c0'), [84, 238].map(x => tower(x, 204, 346, '#5c2a5c')),
  fill([[20, 320, 0], [80, 324], [160, 342], [240, 326], [400, 350], [540, 330, 0], [540, 600, 0], [20, 600, 0]], fade([[0, '#b04a72'], [1, '#d9788a']])),
  dab([[160, 342], [140, 362], [168, 384], [84, 420], [96, 462], [50, 530]], [6, 12, 20, 30, 50], '#ffd9a0'),
  [[50, 384, 30], [64, 392, 40], [208, 366, 22]].map(([x, y, tall]) =>
    dab([[x, y + 6], [x, y - tall / 2], [x, y - tall]], [2, 2, tall * 0.36, tall * 0.3, tall * 0.2, 0], '#7c3060')),
  solid([[20, 500, 0], [200, 470], [400, 500], [540, 470, 0], [540, 800, 0], [20, 800, 0]], '#7c3868', { ...pen, width: 0 }),
  Array.from({ length: 60 }, (_, i) => fill(ellipse(40 + chance(i + 1) * 484, 508 + i * 1.7, 3 + i / 22, 2 + i / 30), i % 4 ? '#f0605c' : '#ffe6e0')),
  solid([[20, 630, 0], [160, 610], [360, 624], [540, 600, 0], [540, 820, 0], [20, 820, 0]], '#23484e', { ...pen, width: 0 }),
];

/**
 * The flower's x doubles as its starting angle, so poppies in different places are turned
 * differently. At x 62 the darker pair of petals sits at 62 and 242 degrees and the lighter pair,
 * painted on top, at 152 and 332. Petals of radius 0.6r centred 0.46r out reach 1.06r from the
 * middle.
 */
const poppy = ([x, y, r]) => [
  stroke([[x, y], [x + 4, y + 40], [x, y + 130]], stem, 3),
  [...around(x, y, r * 0.46, 2, x), ...around(x, y, r * 0.46, 2, x + 90)].map((petal, i) => solid(circle(...petal, r * 0.6), i < 2 ? red : '#f4584c', fine)),
  around(x, y, r * 0.32, 10).map(dot => fill(circle(...dot, r * 0.06), gold)), fill(circle(x, y, r * 0.22), hair),
];

/**
 * Here flatMap yields the upper wing, its mirror, the lower wing and its mirror, in that order.
 * The test i < 2 depends on this to colour the upper pair cream and the lower pair gold.
 */
const butterfly = ([x, y, size, turn]) => move(x, y, [
  [[[0, 0], [6, -15], [20, -19], [20, -5]], [[0, 0], [15, 1], [14, 14], [4, 12]]].flatMap(side => [side, flip(side)])
    .map((side, i) => fill(side, i < 2 ? '#fff0c8' : gold)),
  stroke('M0 8V-7l-4 -8M0 -7l4 -8', hair, 1.6),
], size, turn);

/**
 * The crown's base points lie about 20 from the centre, inside the radius of 22, so no gap opens
 * between crown and fruit. The seeds are placed after the pale opening and must stay within its
 * outline.
 */
const pomegranate = (x, y) => [
  glow(x, y, 66, '#ffe0a0', 0.8),
  body([[circle(x, y, 22), '#d42c48'], [polygon(put([[-6, -19], [-10, -31], [-3, -27], [0, -34], [3, -27], [10, -31], [6, -19]], x, y)), '#d42c48']],
    { ...fine, width: 1.6, depth: 7 }),
  fill(put([[-3, -15, 0.3], [8, -3], [2, 14, 0.3], [-11, 2]], x, y), '#ffe2c0'),
  put([[-3, -8], [-5, -2], [2, -3], [-5, 4], [2, 3], [0, 9]], x, y).map(seed => fill(circle(...seed, 2.7), '#b81c3c')),
];

function persephone() {
  // Multiplying by 0.618 and keeping the fraction scatters x between 338 and 498 without obvious
  // columns: i = 2 gives 0.236 and x about 376. The power 1.4 crowds blossoms near the hem, as i =
  // 17 has climbed only to about y 664 while the last reaches about 554. Radii shrink on the way
  // up from 10 to 4.5.
  const blossoms = Array.from({ length: 34 }, (_, i) => [338 + (i * 0.618 % 1) * 160, 736 - 190 * (i / 34) ** 1.4, 10 - i / 6])
    .map(([x, y, r], i) => blossom(x, y, r, i % 3 ? paint.peony : paint.powder));
  // These are local to the head and are placed inside its group, so the wreath tilts with the
  // face. Seven steps of 25 degrees cover the top of the hair, with the larger red blooms at odd
  // positions.
  const wreath = [-165, -140, -115, -90, -65, -40, -15].map((turn, i) => blossom(...polar(0, -4, turn, 50), i % 2 ? 14 : 11, i % 2 ? '#f4584c' : paint.powder));
  // The raised arm is built in two pieces so the pomegranate can go between them, behind the hand
  // but in front of the upper arm. The pieces meet at 456, 450 and both are 24 wide there; keep
  // those equal or the elbow shows a step. The fist follows the rein so that it closes over it.
  return [
    move(392, 272, longHair(hair, { length: 170, sway: -10 })), move(392, 274, neck(skin)),
    drape([[360, 430], [424, 430], [452, 520], [474, 640], [512, 752, 0.2], [440, 766], [380, 756], [322, 764, 0.2], [340, 640], [346, 520]], gown, {
      folds: [[[374, 456], [366, 600], [356, 760]], [[396, 460], [404, 600], [412, 760]], [[416, 456], [440, 600], [470, 756]]], pattern: blossoms, depth: 20,
      hems: [[[316, 754], [380, 748], [440, 757], [516, 742]]],
    }),
    drape(bodice(392, 274, 48, 32), gown, { hems: [[[362, 338], [376, 363], [392, 371], [408, 363], [422, 338]]] }),
    thread([[358, 448], [392, 456], [426, 448]], [392, 456, 7], 6),
    arm([[348, 364], [344, 450], [340, 536]], { skin }), sleeve([348, 362], [343, 440], '#f7d6dc', { width: 48 }),
    thread([[286, 482], [294, 548], [322, 572], [338, 548]], null, 3.4), thread([[338, 550], [344, 584], [336, 616]], [336, 618, 5], 3.4),
    fist(338, 552, { skin, turn: -80 }),
    arm([[436, 364], [446, 410], [456, 450]], { skin, widths: [27, 25, 24] }), sleeve([436, 362], [447, 416], '#f7d6dc', { width: 42 }),
    pomegranate(488, 358), arm([[456, 450], [466, 424], [473, 398]], { skin, widths: [24, 21, 15], pose: 'rest', bend: 42, size: 0.92 }),
    move(394, 272, [head({ skin, hair, fringe: 'parted', lip: '#c8344c', turn: 0.6, look: [1, 0.8], eyes: 'lowered', iris: '#8a62b8' }), wreath], 1.05, 7),
  ];
}

/**
 * The horse has to come before Persephone, because her layer contains the rein that crosses it.
 * The near grass, lilies and poppies are last, standing in front of her hem and the hooves. Both
 * the lilies and the poppies take rows of x, y and radius.
 */
export default () => card(13,
  dawn(), halo(392, 262, 88, '#ffe0b8'), grass(Array.from({ length: 14 }, (_, i) => [40 + i * 37, 660 + chance(i) * 60, 36]), '#2f6a5e'),
  move(136, 574, horse({ hair: '#d9c8f2', cloth: '#8a2450' }), 0.92), persephone(),
  [[176, 130, 1, -20], [272, 94, 0.7, 16], [372, 112, 0.55, 24]].map(butterfly),
  grass(Array.from({ length: 13 }, (_, i) => [40 + i * 40, 792, 44 + chance(i) * 20]), stem),
  [[140, 716, 29], [284, 730, 27], [500, 686, 26], [372, 766, 22]].map(([x, y, r]) => [stroke([[x, y], [x + 2, y + 110]], stem, 3.5), lily(x, y, r)]),
  [[62, 740, 27], [118, 766, 22], [192, 748, 28], [252, 770, 20], [318, 762, 24], [420, 778, 20], [496, 752, 27], [510, 616, 14]].map(poppy));
