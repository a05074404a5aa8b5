// III: Demeter, crowned with rays, sits in the ripe wheat with a sheaf in her arm; behind her a forest and a waterfall.
import { light, paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, mirrored, polygon } from '../../kit/path.mjs';
import { backdrop, body, dabs, fade, fill, glow, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { polar, put } from '../../kit/emblems.mjs';
import { cloud, halo, thread } from '../../kit/parts.mjs';
import { bodice, drape, lap, sleeve } from './parts/cloth.mjs';
import { head, longHair, neck, skins } from './parts/head.mjs';
import { arm, bangle, hand, toes } from './parts/limbs.mjs';
import { blossom, chance } from './parts/scenery.mjs';

/**
 * `ink` is handed by its own name to the linen pieces, so lap, bodice and sleeves share one brown
 * outline in place of the default.
 */
const pen = pens.scene, { gold } = paint, skin = skins.warm, hair = '#b85a2e', linen = '#fff4e0', ink = '#a8604c', rose = '#d9566a', straw = '#b8742a';

/**
 * The three parts are strings joined with `+`. The fruits come from `map` and need `join('')`,
 * because adding an array to a string would put commas into the markup. Puffs and fruits scale
 * with `r`, a fruit being 4 in radius at `r` 50, but the leaf marks keep their width of 18 in
 * small trees too.
 */
const tree = (x, y, r, colour) => cloud([[x, y - r * 0.7, r * 0.7], [x - r * 0.6, y, r * 0.7], [x + r * 0.6, y, r * 0.7], [x, y + r * 0.7, r]], colour,
  { width: 1.2 })
  + dabs([[-0.2, -0.8], [-0.7, 0], [0.3, -0.1]].map(([u, v]) => put([[-9, 3], [0, -3], [9, 3]], x + u * r, y + v * r)), 3.5, light(colour, 0.4))
  + [[0.4, -0.7], [-0.3, -0.3], [0.8, 0.2], [-0.9, 0.4]].map(([u, v]) => fill(circle(x + u * r, y + v * r, r * 0.08), paint.apricot)).join('');

/**
 * The three rows of crowns go from the highest and palest to the lowest and darkest, and the lower
 * ones overlap those behind. The tall trees give their right half and are mirrored across their
 * own `x`, so they come out 44 wide and 180 high.
 */
const forest = () => [
  backdrop('#f6b84a', '#fdeaa0', '#fbe08a', '#fbe08a'),
  [[96, 130], [136, 168], [430, 160], [466, 118]].map(([x, y]) => solid(mirrored([[x, y, 0.1], [x + 17, y + 56], [x + 22, y + 130], [x, y + 180]], x),
    '#2a7a5e', { ...pen, width: 1.2 })),
  [[60, 220, 56], [150, 262, 50], [410, 250, 50], [500, 200, 56], [280, 340, 70]].map(crown => tree(...crown, '#8ab85a')),
  [[40, 330, 56], [200, 370, 56], [370, 350, 56], [110, 350, 50]].map(crown => tree(...crown, '#3f9460')),
  [[60, 440, 54], [150, 450, 50], [380, 450, 50]].map(crown => tree(...crown, '#1f6e5c')),
];

/**
 * The white streaks are given as x, y and length: 458, 296, 110 becomes a line through 458, 351 to
 * 459, 406. The two small trees come last and cover the upper corners of the rock.
 */
const waterfall = () => [
  solid([[424, 300], [470, 280], [540, 276, 0], [540, 540, 0], [404, 540, 0], [412, 400]], '#6f7f94', pen),
  fill([[450, 286, 0.3], [496, 280, 0.3], [504, 380], [512, 500, 0], [440, 500, 0], [446, 380]], fade([[0, '#6cc4e6'], [1, '#e3f8fb']])),
  dabs([[458, 296, 110], [474, 330, 140], [490, 292, 100], [456, 410, 70],
    [496, 400, 80]].map(([x, y, long]) => [[x, y], [x, y + long / 2], [x + 1, y + long]]), 4, '#ffffff'),
  tree(526, 282, 26, '#2f8a66'), tree(424, 292, 22, '#2f8a66'),
];

/**
 * Has to follow `waterfall`: the ground, from about y 490 down, covers the foot of the rock, and
 * the foam at y 492 to 498 hides the straight end of the falling water at 500. The dark streaks
 * belong to the rock on either side of the water.
 */
const field = () => [
  fill([[20, 506, 0], [140, 490], [300, 500], [540, 506, 0], [540, 800, 0], [20, 800, 0]], fade([[0, '#fbdc7a'], [0.5, '#eeab3f'], [1, '#b8682a']])),
  solid([[420, 500], [540, 496, 0], [540, 610, 0], [484, 590], [466, 556], [424, 534]], '#62bde2', { ...pen, width: 1.2, dark: 0.3 }),
  dabs([[[462, 530], [486, 535], [512, 530]], [[490, 560], [506, 566], [524, 563]]], 3.5, '#ffffff'),
  dabs([[[432, 330], [428, 370], [432, 410]], [[424, 420], [420, 450], [424, 480]], [[516, 330], [520, 380], [518, 420]]], 4, '#4a5478'),
  cloud([[440, 498, 13], [462, 492, 17], [488, 496, 15], [512, 492, 16]], '#f6fdff', { width: 1, depth: 5, ink: '#74b4e0' }),
];

/** An ear of wheat from x, y, leaning by `turn`, on a stalk down to `root`. */
function ear(x, y, turn, size, root, colour = '#ffdf80') {
  // `grain` builds one grain whose base is at height `v` on the stem; `side` is -1 or 1 and
  // mirrors it by changing the sign of its x values.
  const at = points => put(points, x, y, turn, size),
    grain = (v, side) => at([[0, v, 0.3], [side * 7.5, v - 5], [side * 9, v - 15, 0.2], [side * 1.5, v - 10]]);
  // One grain at the tip and a pair at each of four heights make nine. `flatMap` keeps them in a
  // single flat list, as the fill below expects one outline per entry.
  const grains = [at([[0, -38], [4, -46], [0, -56, 0.2], [-4, -46]]), ...[-30, -20, -10, 0].flatMap(v => [grain(v, -1), grain(v, 1)])];
  // `at` works on lists, so a single point is wrapped and then taken out again with `[0]`. `root`
  // is not passed through it: it is a point on the page, and the foot of the stalk stays put
  // however the ear leans. The stalk goes first so that the grains cover it.
  return [
    stroke([at([[0, -10]])[0], at([[0, 24]])[0], root], straw, 2.4 * size), [-7, 0, 7].map(u => stroke(at([[u, -44], [u * 1.7, -70]]), colour, 1)),
    grains.map(shape => fill(shape, colour, { stroke: straw, strokeWidth: 1.1 })),
  ];
}

/**
 * Height and lean vary with `chance`: a value of 0.5 would lower the ear by 13 and lean it by 3.
 * The foot is reckoned from the plain `y`, so a row at 516 has its feet level at 626.
 */
const wheat = (places, y, size) => places.map(x => ear(x, y + chance(x) * 26, chance(x + y) * 26 - 10, size, [x - 4, y + 110]));

/**
 * Takes the point as one array, so it can be handed straight to `map`. The little crown starts at
 * y - 8, inside the fruit's radius of 9.5, and has the same colour, so the two merge without a
 * gap.
 */
const pomegranate = ([x, y]) => [
  dabs([-1, 1].map(side => [[x, y + 9], [x + side * 10, y + 12], [x + side * 17, y + 5]]), 5, '#4f9f62'), fill(circle(x, y, 9.5), '#cf3f4f'),
  fill(polygon(put([[-3, -8], [-5, -15], [0, -12], [5, -15], [3, -8]], x, y)), '#cf3f4f'), fill(ellipse(x - 3, y - 3, 2.6, 2), '#ffc0a8'),
];
const daisy = ([x, y]) => blossom(x, y, 7.5, paint.peony);

function seat() {
  // The gold line repeats the outline of the back 7 to 12 further in, so a change to one calls for
  // the same change to the other. The seat is drawn last and covers the lower end of both.
  return [
    solid(mirrored([[276, 330], [350, 346], [384, 420], [380, 560, 0], [276, 560]], 276), rose, { ...pen, depth: 18 }),
    stroke(mirrored([[276, 342], [343, 357], [372, 422], [368, 560, 0], [276, 570]], 276), gold, 3),
    solid([[160, 560], [276, 540], [392, 560], [398, 610], [388, 720, 0.2], [164, 720, 0.2], [154, 610]], '#b8445c', pen),
  ];
}

function crownedHead() {
  // Odd places in the list get the long spike, so long and short alternate and the middle one, at
  // turn 0, is long: its tip is at -96 - 8 = -104.
  const spikes = [-60, -40, -20, 0, 20, 40, 60].map((turn, i) => [polygon(put([[-9, -44], [0, i % 2 ? -96 : -84], [9, -44]], 0, -8, turn)), gold]);
  // The spikes come before the head and band, which hide their bases. The jewels change colour by
  // `turn % 60`: -120 and -60 leave zero and become jade, while -150, -90 and -30 leave -30 and
  // become rose.
  return [
    body(spikes, { ...pen, width: 1.6, depth: 4 }), head({ skin, hair, fringe: 'parted', lip: '#d9566a', turn: -0.3, look: [0, 0], iris: '#5fae7c' }),
    solid(brush([[-48, -24], [-28, -47], [0, -54], [28, -47], [48, -24]], [8, 12, 12, 8]), gold, { ...pen, width: 1.4, depth: 4 }),
    [-150, -120, -90, -60, -30].map(turn => fill(circle(...polar(0, -6, turn, 49), 3.2), turn % 60 ? rose : paint.jade)),
  ];
}

function demeter() {
  // Position and lean of the ears. The list is used twice, for the thick stalks and for the ears
  // on them, so both stay matched.
  const sheaf = [[350, 336, -8], [414, 372, 40], [372, 326, 6], [398, 340, 24], [362, 366, 2], [388, 370, 22]];
  // The stalks meet near 338, 456 and spread again below: the first ends at 336, 520, the last at
  // 301, 505. The ears are given that same meeting point as their root. The hand comes after the
  // sheaf to hold it, the hair goes first to fall behind the shoulders, and the head goes last,
  // over neck and bodice.
  return [
    move(276, 250, longHair(hair, { length: 160, width: 64 }), 1.05), move(276, 254, neck(skin)),
    toes(276, 726, skin),
    lap(276, 460, 724, linen, {
      width: 104, ink, trim: '#5fae7c',
      pattern: [[[214, 530], [338, 530], [276, 570], [216, 612], [336, 612], [276, 654], [206, 680], [346, 680]].map(pomegranate),
        [[276, 514], [240, 572], [312, 572], [276, 612], [244, 650], [308, 650], [192, 570], [360, 570], [244, 692], [308, 692]].map(daisy)],
    }),
    drape([[240, 410], [312, 410], [330, 474, 0.3], [276, 486], [222, 474, 0.3]], linen,
      { ink, trim: '#5fae7c', hems: [[[220, 468], [276, 481], [332, 468]]],
      folds: [-24, 0, 24].map(d => [[276 + d * 0.7, 420], [276 + d, 454], [276 + d * 1.3, 488]]) }),
    arm([[228, 346], [180, 410], [140, 350]], { skin, pose: 'open', way: -1, bend: 12, size: 1.05 }), bangle(146, 362, -120, 21),
    sleeve([230, 344], [200, 386], linen, { ink, trim: '#5fae7c', width: 46 }),
    drape(bodice(276, 254, 50, 38), linen, { ink, hems: [[[246, 318], [260, 343], [276, 351], [292, 343], [306, 318]]],
      pattern: [pomegranate([276, 390]), [[248, 376], [304, 376]].map(daisy)] }),
    thread([[238, 430], [276, 438], [314, 430]], [276, 438, 7], 6),
    arm([[326, 346], [368, 430], [352, 466]], { skin }), sleeve([324, 344], [348, 390], linen, { ink, trim: '#5fae7c', width: 46 }),
    sheaf.map(([x, y], i) => body([[brush([[x, y], [338 + i, 456], [336 - i * 7, 520 - i * 3]], [5, 6]), '#f3c25a']], { width: 1, depth: 2 })),
    sheaf.map(([x, y, turn], i) => ear(x, y, turn, 1.05, [338 + i, 456])), hand(360, 468, 196, { skin, pose: 'rest', way: -1 }),
    move(276, 250, crownedHead(), 1.05, -4),
  ];
}

/**
 * Wheat, seat and figure alternate to give depth, and from row to row the ears grow with `y`, from
 * 0.55 at 516 to 1.15 at 712. The places leave x 156 to 398 free, so the rows in front of Demeter
 * frame her and don't cross her dress.
 */
export default () => card(3,
  forest(), waterfall(), field(), glow(276, 230, 170, '#fff6c0', 0.7), halo(276, 236, 104, '#fffbe0'),
  wheat([44, 60, 76, 92, 108, 124, 140, 156, 402, 418], 516, 0.55), wheat([50, 72, 96, 120, 142, 428], 564, 0.7), seat(),
  wheat([52, 84, 116, 146, 412, 442], 616, 0.85), demeter(),
  wheat([48, 84, 120, 156, 398, 434, 470, 506], 712, 1.15), wheat([478, 510], 650, 0.9),
  [[100, 746, 17], [452, 748, 17], [186, 752, 12], [366, 752, 12], [66, 690, 11], [494, 700, 11]].map(poppy => blossom(...poppy, '#e4463a', '#5a3440')));
