// VIII: lion-headed Sekhmet lays a bare hand on the mane of a great lion, who wears flowers; dunes and palms in the low sun.
import { light, line, paint, shade } from '../../kit/palette.mjs';
import { brush, circle, ellipse, flip, mirrored, tongue } from '../../kit/path.mjs';
import { backdrop, body, dab, dabs, fill, glow, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { polar } from '../../kit/emblems.mjs';
import { hill, leaf } from '../../kit/land.mjs';
import { bigEye, blush, halo, thread } from '../../kit/parts.mjs';
import { drape } from './parts/cloth.mjs';
import { collar, wig } from './parts/egypt.mjs';
import { turned } from './parts/head.mjs';
import { arm, bangle, limb, toes } from './parts/limbs.mjs';
import { infinity, rose } from './parts/scenery.mjs';

const pen = pens.scene, fine = { ...pen, width: 1.5, depth: 5 }, { gold } = paint, tawny = '#eeb062', fur = '#f8c670', cream = '#fff3dc', teal = '#1f8f8f',
  lapis = '#2c3f8f', dusk = '#7a2f4a';

/**
 * The trunk thickens from 5 to 10 times size towards the foot. Every measure of the crown grows
 * with size except the small sideways shift of the tips.
 */
const palm = (x, y, foot, size) => [
  dab([[x, y], [x + 8, (y + foot) / 2], [x + 6, foot]], [5 * size, 10 * size], dusk),
  [[-175, -1], [-140, -1], [-100, -1], [-50, 1], [-10, 1], [25, 1], [150, -1]].map(([turn, way]) => {
    const [tipX, tipY] = polar(x, y, turn, 54 * size);
    // The middle of the frond is lifted by 6 and its tip lowered by 12, both times size, so it
    // arches and droops. At size 1 the frond at -10 degrees from 488, 262 ends near 545, 265.
    return dab([[x, y], polar(x, y - 6 * size, turn, 30 * size), [tipX + way * 4, tipY + 12 * size]], 12 * size, dusk);
  }),
];

/**
 * The four faint discs overlap, so the sky brightens in steps towards the sun. The palms come
 * before the dunes, which bury the feet of the trunks: the far dune passes near 390 at x = 488,
 * above that trunk's end at 420.
 */
const desert = () => [
  backdrop('#a82c44', '#ea5a3a', '#ffb04f', '#ffd87a', '#ffd87a'), [96, 140, 196, 264].map(r => fill(circle(420, 350, r), '#ffd060', { opacity: 0.13 })),
  glow(420, 350, 190, '#ffe08a', 0.9), fill(circle(420, 350, 62), '#fff3c4'),
  palm(488, 262, 420, 1), palm(70, 330, 440, 0.7),
  move(0, 300, [hill([[0, 130], [110, 110], [280, 116], [400, 84], [560, 96]], '#d9553c'), hill([[0, 190], [90, 200], [300, 250], [560, 170]], '#b83f40'),
    hill([[0, 330], [120, 300], [320, 340], [560, 320]], '#963244'), hill([[0, 430], [200, 416], [560, 430]], '#e9964f')]),
  [[186, 768, 76], [390, 774, 116]].map(([x, y, r]) => fill(ellipse(x, y, r, 11), dusk, { opacity: 0.35 })),
  dabs([[[50, 560], [76, 552], [104, 556]], [[44, 660], [76, 648], [112, 652]], [[60, 686], [90, 676], [120, 680]]], 3.5, '#ffb070', { opacity: 0.6 }),
];

/** A lion's face around 0, 0, turned by `turn`; `eyes` draws the eye at x on a side. */
function lionFace(coat, turn, eyes) {
  // x gives the place of a flat coordinate after the turn. Ellipses and circles are built around
  // that shifted centre and keep their shape, while point outlines go through at whole. The ears
  // use neither and stay where they are.
  const at = points => turned(points, turn), x = u => at([[u, 0]])[0][0], brown = line(coat);
  return [
    [-1, 1].map(side => solid(circle(side * 37, -38, 16), coat, fine) + fill(circle(side * 37, -38, 8.5), '#c9705a')),
    solid(at(mirrored([[0, -46], [30, -41], [47, -14], [48, 14], [32, 38], [14, 49], [0, 51]], 0)), coat, { ...pen, width: 1.7, depth: 8, dark: 0.6 }),
    fill(at(mirrored([[0, -26], [6, -14], [9, 12], [0, 14]], 0)), light(coat, 0.45)),
    [-1, 1].map(side => [blush(x(side * 32), 18, 9), eyes(x(side * 21), side), fill(ellipse(x(side * 18), -22, 6, 3.2), light(coat, 0.7))]),
    solid(ellipse(x(0), 41, 11, 9), cream, { width: 0.8, depth: 3, ink: brown }),
    body([-11, 11].map(u => [ellipse(x(u), 28, 15, 12), cream]), { width: 0.6, depth: 3, dark: 0.4, ink: coat }),
    fill(at([[-11, 13], [0, 11], [11, 13], [6, 20], [0, 24, 0.4], [-6, 20]]), '#9a4444'), fill(ellipse(x(-3), 14, 3.4, 1.4), '#ffd9c8'),
    [-1, 1].map(side => [
      dab(at([[0, 22], [side * 1.5, 31], [side * 10, 36], [side * 21, 29]]), [2, 2.4, 2.4, 1], '#6a3038'),
      [[12, 25], [17, 23], [16, 28]].map(([u, v]) => fill(circle(x(side * u), v, 0.9), brown)),
    ]),
  ];
}

function sekhmet() {
  // The lid line is multiplied by side, so its long end points outwards on both eyes: from 9 on
  // the inner side to 17 on the outer.
  const eyes = (x, side) => [move(x, -4, bigEye(0, 0, { iris: '#f0a93c', look: [0.9, 0.8], ry: 19, pupil: 0.55 }), 0.36),
    dab([[x - side * 9, 1], [x - side * 4, -9], [x + side * 6, -10], [x + side * 17, -12]], [1.4, 3, 3.4, 0.6], paint.ink)];
  /** Tufts at the cheeks, so that the face grows out of the coat. */
  const cheeks = [[8, 25], [172, 25], [30, 28], [150, 28], [52, 24], [128, 24]]
    .map(([turn, length]) => [tongue(...polar(194, 280, turn, 34), length, 24, turn, turn < 90 ? -1 : 1), tawny]);
  const dress = [[152, 372], [228, 372], [232, 430], [222, 480], [238, 560], [232, 660], [244, 744, 0.2], [186, 750], [124, 744, 0.2], [140, 660], [138, 560],
    [156, 480], [148, 430]];
  // The right-hand strip, mirrored at x = 190; flip makes the other, so 132 becomes 248. Both
  // follow the collar and hang over it, unlike the back of the wig.
  const lappet = [[132, 270, 0.2], [156, 290, 0.2], [156, 368, 0.3], [132, 364, 0.3]];
  // Fourteen pairs of crossing lines, 30 apart, span x = 110 to 260, wider than the dress at any
  // height. They are handed to drape as its pattern.
  const net = Array.from({ length: 14 }, (_, i) => `M110 ${400 + i * 30}l150 130M260 ${400 + i * 30}l-150 130`).join('');
  // The arm on the lion follows a soft shadow drawn on the mane, so the hand seems to rest there.
  // The sun disc comes before the head, which overlaps its lower edge, and the cheek tufts come
  // before the face so that it covers their roots.
  return [
    toes(186, 750, tawny, 24),
    wig(mirrored([[190, 216], [236, 232], [254, 290], [250, 356, 0.2], [190, 356]], 190), lapis, [290, 360]),
    arm([[136, 376], [114, 462], [118, 534]], { skin: tawny, pose: 'rest', widths: [29, 24, 16] }), bangle(117, 522, 88, 22), bangle(122, 424, 106, 30, teal),
    fill(ellipse(350, 474, 36, 13), dusk, { opacity: 0.4 }),
    arm([[242, 374], [268, 430], [318, 448]], { skin: tawny, pose: 'rest', way: -1, bend: 8, widths: [29, 25, 17], size: 1.2 }), bangle(306, 444, 20, 24),
    bangle(256, 404, 64, 30, teal),
    drape(dress, teal, { pattern: stroke(net, gold, 1.5, { opacity: 0.75 }), hems: [[[120, 733], [186, 739], [248, 733]]] }),
    thread([[156, 482], [190, 490], [222, 482]], null, 6), thread([[192, 490], [182, 540], [188, 590]], null, 4),
    thread([[192, 490], [204, 532], [202, 570]], [192, 490, 7], 4),
    body(limb([[192, 300], [190, 350]], [74, 72], tawny), pen), collar(190, 354, 66, ['#e4503f', gold, lapis, gold]),
    [lappet, flip(lappet, 190)].map(shape => wig(shape, lapis, [305, 366])),
    solid(circle(198, 184, 40), '#ffd35a', { ...pen, ink: '#a8462e' }), stroke(circle(198, 184, 32), '#e4503f', 2.5),
    body(cheeks, fine), move(192, 276, lionFace(tawny, 0.6, eyes), 1.04, 7), solid(brush([[178, 228], [200, 224], [222, 232]], [9, 11, 9]), gold, fine),
    solid(ellipse(200, 218, 6, 11), teal, fine),
  ];
}

function lion() {
  // Takes the same x and side as the eyes in sekhmet(), because lionFace calls both in the same
  // way, but draws just an arched line for a closed eye.
  const eyes = (x, side) => dab([[x - 10, 0], [x - 5, -6.5], [x + 5, -6.5], [x + 10, 0]].map(([u, v]) => [u + side, v]), 4, '#4a2434');
  // A disc and its tufts in one group. The tufts start 22 inside the rim, so no gap opens: with
  // radius 94 they run from 72 to 128, and with 72 from 50 to 106, which leaves a dark border
  // round the inner mane.
  const mane = (radius, count, colour, offset) => body([[circle(368, 530, radius), colour], ...Array.from({ length: count }, (_, i) => {
    const turn = offset + i * 360 / count;
    // The sign of the cosine bends tufts on the right half one way and on the left half the other,
    // so the mane falls evenly to both sides.
    return [tongue(...polar(368, 530, turn, radius - 22), 56, 40, turn, Math.cos(turn * Math.PI / 180) > 0 ? -1 : 1), colour];
  })], { ...pen, depth: 12 });
  const paw = (x, y, coat) => solid([[x - 30, y + 12, 0.4], [x - 24, y - 12], [x, y - 20], [x + 24, y - 12], [x + 30, y + 12, 0.4]], coat, { ...pen, depth: 7 })
    + stroke(`M${x - 10} ${y + 12}v-15M${x + 10} ${y + 12}v-15`, line(coat), 2.4);
  // Angles grow clockwise from the right, so 168 down to 14 follows the lower arc from left to
  // right in steps of 22, from about 278, 575 by way of the chest near 647.
  const garland = [168, 146, 124, 102, 80, 58, 36, 14].map(turn => polar(368, 556, turn, 92));
  // The ragged bib goes between the two manes, so the inner one covers its top. Leaves are laid
  // for the whole garland before the roses, or a leaf would cover the neighbouring bloom.
  return [
    solid(brush([[470, 740], [506, 700], [500, 640]], [15, 12, 11]), fur, fine), solid(tongue(500, 648, 48, 26, -90, -1), '#a8462e', fine),
    solid([[400, 620], [452, 646], [488, 700], [478, 756], [400, 760]], shade(fur, 0.08), { ...pen, depth: 16 }), paw(458, 754, fur),
    solid(mirrored([[358, 590], [418, 610], [420, 690], [412, 764, 0.2], [368, 764, 0.2], [364, 712], [358, 704]], 358), fur, { ...pen, depth: 16 }),
    paw(324, 764, fur), paw(392, 764, fur),
    mane(94, 17, '#74282c', 4), solid([[300, 600], [430, 600], [416, 668, 0.2], [400, 660, 0.1], [388, 694, 0.2], [376, 684, 0.1], [360, 714, 0.1],
      [346, 684, 0.1], [332, 692, 0.2], [324, 660, 0.1], [308, 666, 0.2]], '#a8462e', pen),
    mane(72, 15, '#d9742e', 14),
    move(362, 530, lionFace(fur, -0.4, eyes), 1.42, -9),
    garland.map(([x, y], i) => leaf(x, y, 32, 150 - i * 20, '#4f9f62')), garland.map(([x, y], i) => rose(x, y, i % 2 ? 15 : 18, i % 2 ? '#fffaf0' : '#f48a9f')),
  ];
}

/**
 * The lion has to precede Sekhmet, because her hand and its shadow lie on his mane.
 */
export default () => card(8,
  desert(), halo(194, 262, 96, '#ffe9a6'), infinity(204, 104, 48, '#fff6d8'), lion(), sekhmet());
