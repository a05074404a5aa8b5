// XII: Odin hangs by one foot from the world tree, at peace; runes light up around him and his two ravens watch.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, flip, mirrored } from '../../kit/path.mjs';
import { backdrop, body, dabs, fill, glow, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { polar, put } from '../../kit/emblems.mjs';
import { leaf } from '../../kit/land.mjs';
import { cloud, eye, halo, thread } from '../../kit/parts.mjs';
import { drape } from './parts/cloth.mjs';
import { beard, head, skins } from './parts/head.mjs';
import { limb } from './parts/limbs.mjs';
import { chance } from './parts/scenery.mjs';

/**
 * The two outline styles share every setting except width and depth, since fine starts as a copy
 * of pen.
 */
const pen = pens.scene, fine = { ...pen, width: 1.5, depth: 5 }, { gold } = paint, skin = skins.warm, grey = '#eeeaf0', bark = '#6a4440', blue = '#3460b8',
  hose = '#c9563c', leather = '#7a4a35';

// The first runes of the elder row, each about 24 high.
const runes = ['M-4 12V-12M-4 -3L7 -12M-4 4L8 -6', 'M-6 12V-12L6 -4V12', 'M-4 12V-12M-4 -6L6 0L-4 6', 'M-4 12V-12L6 -6M-4 -4L6 2', 'M-5 12V-12L5 -6L-5 0L6 12',
  'M5 -9L-5 0L5 9',
  'M-8 -11L8 11M8 -11L-8 11', 'M-4 12V-12L6 -6L-4 0', 'M-6 12V-12M6 12V-12M-6 -4L6 4', 'M0 12V-12M-6 -4L6 3'];
/**
 * The light is painted before the strokes, or it would wash over them. Size scales both: at 1.25
 * the glow gets 35 and a rune 24 high becomes 30 high. The index i must lie between 0 and 9, as
 * there are ten runes.
 */
const rune = (i, x, y, size) => glow(x, y, size * 28, '#5ff0e0', 0.75) + move(x, y, stroke(runes[i], '#eafffa', 2.6), size);

/**
 * These far trunks are kept at low opacity so they read as shapes in the haze. Their lower width
 * is half as much again as the upper one, 22 growing to 33.
 */
const mist = () => [
  backdrop('#b9d3c0', '#9fc4b8', '#5a9a9c', '#24586e', '#183a58'),
  [[84, 22], [160, 12], [384, 16]].map(([x, width]) => fill(brush([[x, 100], [x + 6, 400], [x - 4, 820]], [width, width * 1.5]), '#24586e', { opacity: 0.16 })),
  glow(260, 330, 240, '#fff6d0', 0.5),
];

function tree() {
  // The third number picks the foliage colours: 1 for the yellow crown with light leaves, 0 for
  // the orange crown with ochre ones.
  const crowns = [[70, 160, 0], [130, 104, 1], [214, 66, 0], [306, 62, 1], [396, 92, 0], [470, 130, 1], [516, 190, 0]];
  // Dark foliage lies behind the wood and the bright crowns in front of it. The leaf tilt asks
  // chance with the leaf's own x, 130 - 26 = 104 for the first leaf of the second crown, so moving
  // a crown can also change how its leaves lie. The long bough crosses x 262 near y 170, where
  // Odin's rope loops over it, and two lower branches carry the ravens; these positions must stay
  // in step.
  return [
    cloud([[50, 150, 54], [120, 96, 60], [220, 60, 62], [330, 56, 62], [430, 96, 64], [510, 170, 66]], '#b8582e'),
    body([
      [brush([[500, 830], [486, 620], [496, 420], [480, 250], [490, 80]], [150, 96, 88, 96, 60]), bark],
      [brush([[480, 290], [420, 196], [300, 166], [170, 176], [16, 226]], [70, 50, 40, 28, 12]), bark],
      [brush([[360, 170], [330, 110], [280, 70]], [24, 8]), bark], [brush([[180, 174], [150, 130], [110, 110]], [16, 6]), bark],
      [brush([[470, 470], [420, 440], [372, 436]], [30, 14, 8]), bark],
      [brush([[20, 480], [80, 452], [142, 450]], [24, 14, 6]), bark], [brush([[490, 720], [420, 786], [320, 806]], [70, 44, 16]), bark],
    ], { ...pen, depth: 16 }),
    dabs([[[456, 330], [462, 420], [456, 520]], [[520, 300], [524, 440], [518, 600]], [[452, 600], [452, 700], [410, 776]],
      [[450, 230], [400, 186], [320, 168]], [[230, 166], [170, 176], [110, 194]]], 5, '#3c2430', { opacity: 0.55 }),
    crowns.map(([x, y, pale]) => [
      cloud([[x - 30, y + 6, 26], [x, y - 8, 36], [x + 32, y + 4, 27], [x + 2, y + 16, 26]], pale ? '#f3b648' : '#e98c38', { width: 1.4, depth: 10 }),
      [[-26, 2, 140], [-2, 10, 96], [20, 0, 40]].map(([u, v, turn]) => leaf(x + u, y + v, 32, turn + chance(x + u) * 24, pale ? '#ffdc80' : paint.ochre)),
    ]),
    [[84, 270, 60], [138, 452, -20], [70, 462, 70], [392, 270, 100], [376, 438, 140]].map(([x, y, turn]) => leaf(x, y, 26, turn, paint.ochre)),
    cloud([[40, 800, 46], [110, 824, 42], [190, 842, 44]], '#1f5a54'),
  ];
}

/** A raven perched at x, y, looking to the right or (`way` -1) the left. */
function raven(x, y, way) {
  // Mirroring happens around the bird's own x 0, before it is moved into place. The beak tip 55,
  // -56 therefore lands at 159, 390 for the raven at 104, 446, and at 345, 374 for the one facing
  // left at 400, 430. The feet are at local y 0, so x, y is the perch itself.
  const at = points => put(way > 0 ? points : flip(points), x, y), plumage = { ...fine, ink: '#120c30' };
  // The helper at works on lists of points, so the eye wraps its single centre in a list and takes
  // element 0 back out. Legs and beak precede the body, which hides where they join it.
  return [
    [-5, 7].map(u => stroke(at([[u, -18], [u, 0, 0], [u + 7, 2]]), '#3c2f4a', 3)),
    solid(at([[26, -74, 0.2], [44, -68], [55, -56, 0.1], [26, -57, 0.2]]), '#8f8aa8', plumage),
    solid(at([[12, -84], [29, -76], [30, -56], [26, -32], [6, -14], [-20, -14], [-50, 4, 0.1], [-54, -8, 0.1], [-22, -40], [-6, -60], [-3, -76]]), '#2f2c55',
      plumage),
    solid(at([[10, -50], [6, -28], [-18, -18], [-40, -16, 0.1], [-14, -46]]), '#454a86', plumage),
    dabs([[[-2, -40], [-12, -28], [-26, -21]]].map(at), 2, '#8fa0d8'),
    fill(circle(...at([[17, -68]])[0], 6), '#fff3d0'), eye(...at([[18, -67]])[0], 4.4),
  ];
}

/** His head, drawn upright around 0, 0: the hair streams away from the crown. */
function sleepingHead() {
  // The locks rise to negative y here because odin() turns the head by 180 degrees, after which
  // they hang. With the scale of 1.16, the tip 6, -134 ends near 255, 791 on the card.
  const locks = [
    [[36, -14], [52, -48], [50, -80], [70, -104]], [[-36, -14], [-44, -52], [-26, -84], [-28, -116]], [[16, -36], [28, -70], [26, -100], [46, -128]],
    [[-10, -36], [-10, -72], [6, -102], [6, -134]],
  ];
  // The hair mass goes behind the face and the beard in front. The moustache strokes and the small
  // outline from y 8 to 28 come after the beard so that it cannot cover them.
  return [
    body([[ellipse(0, -34, 52, 56), grey], ...locks.map(lock => [brush(lock, [28, 38, 26, 2]), grey])], pen), dabs(locks, 3, '#a99cc4'),
    head({ skin, hair: grey, eyes: 'closed', mouth: null, brows: 0 }), beard(grey, { length: 162 }),
    [-1, 1].map(side => solid(brush([[side * 8, -12], [side * 20, -13], [side * 34, -4]], [5, 7, 1]), grey, { width: 0.9, depth: 2 })),
    solid(brush([[-43, -16], [-30, -38], [0, -46], [30, -38], [43, -16]], [5, 9, 9, 5]), leather, fine), solid(circle(0, -45, 6), gold, { width: 1, depth: 2 }),
    solid([[0, 8], [5, 14], [9, 23], [0, 28], [-9, 23], [-5, 14]], '#eea07c', { width: 0.9, depth: 3 }),
  ];
}

function odin() {
  const boot = (x, y, turn) => solid(put([[-13, -26, 0.2], [13, -26, 0.2], [12, 2], [34, 12], [34, 23], [-13, 22, 0.4]], x, y, turn), leather, fine);
  // The sides of tunic and arms are mirrored around x 262. One wrist at 296, 456 becomes 228, 456
  // on the other side, and both lie within the tunic's outline, so his hands disappear behind his
  // back once it is painted.
  const tunic = mirrored([[262, 382], [300, 376], [324, 386, 0.2], [306, 452], [324, 520], [334, 564], [284, 586], [262, 588]], 262),
    elbow = [[326, 552], [362, 490], [296, 456]];
  // The bent leg comes first so that its shin passes behind the straight one. The rope is painted
  // after the boughs and the upper boot, which lets it wrap around both. The belt follows the head
  // because the beard, upside down, reaches over the tunic.
  return [
    boot(314, 294, -100), body([...limb([[240, 400], [170, 322]], [46, 35], hose), ...limb([[170, 322], [286, 298]], [35, 24], hose)], pen),
    body(limb([[280, 400], [268, 310], [262, 232]], [48, 35, 24], hose), pen), boot(262, 220, 186),
    [254, 264].map(x => thread([[x, 146], [x + 3, 166], [x, 188]], null, 4)), thread([[258, 186], [274, 204], [275, 226]], null, 4),
    thread([[248, 224], [262, 229], [276, 226]], [262, 229, 6], 5),
    [elbow, flip(elbow, 262)].map(([shoulder, bend, wrist]) => body([...limb([bend, wrist], [30, 24], '#2c4f9c'), ...limb([shoulder, bend], [36, 31], blue)],
      pen)),
    drape(tunic, blue, { hems: [[[198, 396], [226, 386], [262, 392], [298, 386], [326, 396]]],
      folds: [-28, 0, 28].map(d => [[262 + d * 1.3, 396], [262 + d, 424], [262 + d * 0.8, 450]]) }),
    move(262, 636, sleepingHead(), 1.16, 180),
    // His belt keeps the beard from falling over his face.
    solid(brush([[217, 456], [262, 460], [307, 456]], [17, 17]), leather, fine), solid(ellipse(262, 460, 12, 11), gold, fine),
  ];
}

/**
 * Six runes ring the head in mirrored pairs, since 180 - 198 = -18, 180 - 172 = 8 and 180 - 147 =
 * 33. The column on the trunk adds 6 to its index, so together they use runes 0 to 9 once. Another
 * entry in either list would repeat a rune or run past the end.
 */
export default () => card(12,
  mist(), tree(), fill(circle(262, 656, 98), '#ffc94f'), halo(262, 656, 104, '#ffe9a6'),
  [198, 172, 147, 33, 8, -18].map((turn, i) => rune(i, ...polar(262, 656, turn, 158), 1.25)), [340, 440, 540, 640].map((y, i) => rune(i + 6, 490, y, 1.4)),
  odin(), raven(104, 446, 1), raven(400, 430, -1));
