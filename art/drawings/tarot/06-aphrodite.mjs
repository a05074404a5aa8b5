// VI: Aphrodite opens her arms over two lovers whose hands the red thread ties; Eros, doves and roses around them.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, flip, mirrored } from '../../kit/path.mjs';
import { backdrop, body, dabs, fill, glow, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { heart, polar, put } from '../../kit/emblems.mjs';
import { wing } from '../../kit/figure.mjs';
import { hill, leaf } from '../../kit/land.mjs';
import { cloud, eye, halo, thread } from '../../kit/parts.mjs';
import { bodice, drape, sleeve } from './parts/cloth.mjs';
import { head, longHair, neck, skins, turned } from './parts/head.mjs';
import { arm, bangle, hand, leg, limb } from './parts/limbs.mjs';
import { blossom, rays, rose } from './parts/scenery.mjs';

/**
 * The shorthand { ink } below hands this colour over under the option's own key, so renaming the
 * constant would also rename the option.
 */
const pen = pens.scene, fine = { ...pen, width: 1.5, depth: 5 }, { gold } = paint, white = '#fffaf2', ink = '#a8608a', pink = '#f7a8b8', crimson = '#e0486a';

/**
 * The hills are written relative to y = 320, so the far one starts at 320 + 370 = 690 on the card
 * and the near one at 740. The near one comes second and overlaps it.
 */
const garden = () => [
  backdrop('#b83c7c', '#ee7c9c', '#ffc4b8', '#ffe6c8', '#ffe6c8'), rays(280, 190, 250, 72, '#ffe9a8', 0.55), glow(280, 200, 200, '#ffe2b0', 0.7),
  move(0, 320, [hill([[0, 370], [140, 350], [300, 384], [430, 346], [560, 366]], '#a5d0a8'), hill([[0, 420], [280, 430], [560, 416]], '#62ab82')]),
];

/** The scallop she rose from, open behind her. */
const shell = () => [-4, 4, -3, 3, -2, 2, -1, 1, 0].map(rib =>
  solid(put([[-6, 0], [-29, -150], [-22, -182], [0, -192], [22, -182], [29, -150], [6, 0]], 0, 326, rib * 18), rib % 2 ? '#8fd6cc' : '#b9e8dc',
    { ...fine, depth: 9 }));

/** Aphrodite, her head at 0, 0. */
function aphrodite() {
  const skin = skins.fair, hair = '#f0b04a', reach = [[40, 80], [100, 126], [160, 116]];
  // The long hair goes behind the neck, and the arms come before the bodice so that it covers the
  // shoulders. The head, the pearls and the roses share one tilted group, so they lean together by
  // 5 degrees.
  return [
    shell(), longHair(hair, { length: 200, width: 56, sway: -10 }), neck(skin),
    [1, -1].map(way => {
      const at = points => way > 0 ? points : flip(points);
      // The bangle is no point list, so its place and tilt take the sign of way by hand: 150 and
      // -14 on one side, -150 and 14 on the other.
      return [arm(at(reach), { skin, pose: 'open', way, bend: way * -4 }), bangle(way * 150, 119, way * -14, 21)];
    }),
    drape(mirrored([[0, 160], [36, 164], [58, 230], [84, 320, 0], [0, 320]], 0), white,
      { ink, folds: [-3, -1, 1, 3].map(d => [[d * 8, 176], [d * 13, 240], [d * 20, 310]]) }),
    drape(bodice(0, -6, 46, 32), white, { ink, trim: pink, hems: [[[-30, 58], [-16, 82], [0, 91], [16, 82], [30, 58]]],
      folds: [[[-30, 100], [-16, 130], [-12, 160]], [[30, 100], [16, 130], [12, 160]]] }),
    solid(brush([[-36, 166], [0, 174], [36, 166]], [13, 13]), gold, fine), solid(heart(0, 172, 13), crimson, fine),
    move(0, 0, [
      head({ skin, hair, fringe: 'parted', lip: '#e0566e', eyes: 'lowered', look: [0, 1], iris: paint.jade }),
      [-160, -140, -120, -100, -80].map(turn => solid(circle(...polar(0, -4, turn, 50), 5), white, { width: 0.9, depth: 2, ink })), rose(24, -50, 13, pink),
      rose(42, -32, 16, crimson),
    ], 1, 5),
  ];
}

/**
 * The outline is symmetric until it is turned; 0.9 of the head's turn shifts it to the same side
 * as the face. It has to be drawn after the head to lie on the jaw.
 */
const shortBeard = (hair, turn) =>
  solid(turned(mirrored([[0, 40], [13, 37], [22, 29], [34, 26], [41, 8, 0.2], [42, 24], [31, 45], [0, 58]], 0), turn * 0.9), hair, { width: 1, depth: 4 });

/** One of the lovers, the head at 0, 0, turned to the right or (`way` -1) the left; `dress` lies under the neckline. */
function lover(way, colour, looks, dress) {
  const at = points => way > 0 ? points : flip(points), { skin } = looks;
  // A lip colour in looks selects one build: long hair, a neck of 12 and a bodice of 47 by 33.
  // Without it come a neck of 16, a bodice of 54 by 40 and the beard. The arm that reaches for the
  // partner has no hand here, because lovers() adds both hands on top of the finished pair.
  return [
    looks.lip && longHair(looks.hair, { length: 156, width: 52, sway: way * -22 }), neck(skin, looks.lip ? 12 : 16),
    arm(at([[44, 92], [76, 158], [116, 182]]), { skin }), sleeve(...at([[42, 90], [62, 130]]), colour),
    dress, drape(bodice(0, 0, looks.lip ? 47 : 54, looks.lip ? 33 : 40), colour, { hems: [[[-30, 64], [-16, 88], [0, 97], [16, 88], [30, 64]]] }),
    solid(brush([[-38, 180], [0, 186], [38, 180]], [12, 12]), gold, fine),
    arm(at([[-46, 94], [-58, 162], [-16, 146]]), { skin, pose: 'rest', way, bend: way * -10, size: 0.9 }), sleeve(...at([[-44, 90], [-54, 130]]), colour),
    move(0, 2, [head({ ...looks, turn: way, look: [way, 0] }), !looks.lip && shortBeard(looks.hair, way)], 0.95, way * 5),
  ];
}

function lovers() {
  // Waist and folds start at fixed heights, while the rest follows length and flare. With 192 and
  // 82 the sides end at 176 + 192 = 368, the middle dips to 376, and the hem line runs 10 above
  // both.
  const skirt = (colour, length, flare) => drape(mirrored([[0, 176], [38, 178], [flare * 0.76, 176 + length * 0.5], [flare, 176 + length, 0.2],
    [0, 184 + length]], 0), colour, {
    folds: [-3, -1, 1, 3].map(d => [[d * 8, 196], [d * flare * 0.17, 180 + length * 0.5], [d * flare * 0.24, 176 + length]]),
    hems: [[[-flare, 166 + length], [0, 174 + length], [flare, 166 + length]]],
  });
  // These go under his skirt, whose sides end at 176 + 160 = 336, so the shins show from there
  // down to 364.
  const legs = [-22, 20].map(x => leg([[x, 280], [x - 2, 320], [x + 2, 364]], { skin: skins.olive, way: -1, sandal: paint.bark, widths: [32, 26, 17] }));
  // The joined hands continue the reaching arms and must be moved with the figures. Her arm ends
  // at 116, 182, which becomes 188 + 116 * 0.68 = 267 and 542 + 182 * 0.68 = 666, next to the hand
  // at 264, 664; his ends near 293, 662, next to 295, 660.
  return [
    move(188, 542, lover(1, '#9a78d6', { skin: skins.warm, eyes: 'lowered', hair: '#6a3436', fringe: 'parted', lip: '#d9566a' }, skirt('#9a78d6', 192, 82)),
      0.68),
    move(372, 538, lover(-1, '#3f86c4', { skin: skins.olive, hair: '#4a2c38', fringe: 'curls' }, [legs, skirt('#3f86c4', 160, 62)]), 0.68),
    hand(295, 660, 172, { skin: skins.olive, pose: 'rest', way: -1, size: 0.68 }), hand(264, 664, 26, { skin: skins.warm, pose: 'rest', size: 0.66 }),
    // The thread rises from their hands in the shape of a heart.
    glow(280, 590, 60, '#ffffff', 0.7), thread([[262, 672], [266, 656], [276, 640], [274, 622], [280, 604]], null, 3),
    stroke(heart(280, 578, 25), paint.thread, 4), thread([[293, 652], [298, 668]], [280, 605, 5], 3),
  ];
}

/** Eros with his bow, his head at 0, 0. */
function eros() {
  const skin = '#ffc8a0';
  // The bow comes before the outstretched arm, so that fist closes over its grip near -80, 104.
  // The string is drawn as a bent line pulled back to -34, 86, and the second arm goes on after
  // string and arrow so that its fist covers the nock.
  return [
    wing([[24, 76], [56, 50], [80, 24]], [{ count: 6, width: 22, colours: [white], length: [44, 58], angle: [50, -16] },
      { count: 5, width: 20, colours: ['#ffe9c8'], length: [24, 32], angle: [50, -20] }]),
    body([...limb([[40, 130], [78, 146], [112, 128]], [34, 26, 17], skin), [ellipse(120, 134, 10, 15), skin]], pen),
    body([...limb([[26, 136], [36, 178], [76, 186]], [36, 27, 17], skin), [ellipse(82, 194, 10, 15), skin]], pen),
    drape([[-22, 48], [22, 44], [46, 88], [68, 128, 0.3], [42, 152], [2, 154, 0.3], [-16, 104]], white, { ink, hems: [[[70, 120], [40, 146], [0, 148]]] }),
    stroke([[-68, 28], [-34, 86], [-36, 152]].map(([x, y]) => [x, y, 0]), white, 2.5),
    solid(brush([[-68, 26], [-88, 62], [-80, 104], [-68, 138], [-34, 154]], [5, 11, 11, 5]), gold, fine),
    body([...limb([[-4, 70], [-42, 90], [-74, 100]], [24, 20, 16], skin), [circle(-80, 101, 12), skin]], pen),
    stroke('M-20 78L-116 104', '#a8562e', 4), solid(heart(-120, 105, 12, 75), crimson, fine),
    body([...limb([[20, 66], [22, 96], [-16, 84]], [24, 20, 16], skin), [circle(-22, 82, 11), skin]], pen),
    head({ skin, hair: '#d9803a', fringe: 'curls', turn: -0.7, eyes: 'happy', mouth: 'laugh', brows: 2.6 }),
  ];
}

/** A dove flying to the right or (`way` -1) the left. */
function dove(x, y, size, way, turn) {
  // The points are flipped before they are turned, so turn is not mirrored along with them. A
  // matching pair needs opposite signs, as with the lower doves at -12 and 12.
  const at = points => put(way > 0 ? points : flip(points), x, y, turn, size), feather = { ...fine, width: 1.3, ink };
  // The far wing goes behind the body and the near wing over it. Only points pass through at, so
  // the eye's radius is multiplied by size separately.
  return [
    solid(at([[2, -2], [8, -26], [22, -48, 0.1], [26, -24], [18, -2]]), '#f3dce6', feather),
    solid(at([[36, -6], [30, -16], [19, -14], [8, -4], [-20, 4], [-50, 0, 0.1], [-46, 11, 0.2], [-48, 22, 0.1], [-20, 16], [6, 20], [28, 8]]), white, feather),
    solid(at([[12, 4], [6, -20], [-14, -40], [-38, -50, 0.1], [-30, -34, 0], [-38, -32, 0.1], [-26, -20, 0], [-32, -16, 0.1], [-12, 4]]), white, feather),
    dabs([[[-28, -32], [-14, -24], [-4, -12]], [[-24, -19], [-14, -12], [-6, -2]]].map(at), 1.8, '#d9a8c4'),
    fill(at([[35, -10, 0], [45, -5, 0], [35, -2, 0]]), paint.apricot), eye(...at([[28, -8]])[0], 2.6 * size),
  ];
}

const roses = () => [1, -1].map(side => {
  // Positions are for the left side; the right one takes 560 - x, so a bloom at 60 reappears at
  // 500. The blooms overlap in list order.
  const blooms = [[60, 640, 18, pink], [84, 690, 22, crimson], [50, 730, 22, white], [104, 756, 21, pink], [62, 792, 26, crimson], [122, 802, 17, white]],
    at = x => side > 0 ? x : 560 - x;
  return [
    cloud([[40, 660, 36], [60, 720, 50], [80, 790, 62]].map(([x, y, r]) => [at(x), y, r]), '#2f7f66'),
    blooms.map(([x, y, r]) => leaf(at(x), y, r * 2, -90 + side * 44, '#5fae7c')), blooms.map(([x, ...rest]) => rose(at(x), ...rest)),
  ];
});

/**
 * The cloud must follow Aphrodite: her hem falls at 164 + 320 * 0.88 = 446 and the shell's ribs
 * meet near 451, and the puffs at 432 to 446 hide both. The ellipses are the lovers' shadows, so
 * they precede them.
 */
export default () => card(6,
  garden(), halo(280, 158, 78, '#fff6d8'), move(280, 164, aphrodite(), 0.88),
  cloud([[130, 446, 20], [166, 434, 30, 200], [218, 432, 36, 160], [280, 440, 40, 220], [342, 432, 36, 20, -1], [394, 434, 30, -20, -1], [430, 446, 20]],
    '#fff0ec', { curls: '#f3b4c4', ink }),
  [[188, 798], [372, 800]].map(([x, y]) => fill(ellipse(x, y, 66, 9), '#2f7f66', { opacity: 0.4 })),
  [[280, 770], [258, 796], [304, 792]].map(([x, y]) => blossom(x, y, 8, white)),
  lovers(), roses(), move(424, 150, eros(), 0.5, -16), dove(116, 186, 0.95, 1, 6), dove(92, 524, 0.8, 1, -12), dove(470, 524, 0.8, -1, 12));
