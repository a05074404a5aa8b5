// XXI: Gaia dances before the round earth in a wreath of laurel; angel, eagle, bull and lion look on from the corners.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, flip, mirrored, sample, star, tongue } from '../../kit/path.mjs';
import { backdrop, body, dab, dabs, fade, fill, glow, inside, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { bow, polar } from '../../kit/emblems.mjs';
import { wing } from '../../kit/figure.mjs';
import { blush, cloud, eye, halo, snout, thread } from '../../kit/parts.mjs';
import { bodice, drape } from './parts/cloth.mjs';
import { head, laurel, longHair, neck, skins } from './parts/head.mjs';
import { arm, bangle, fist, leg } from './parts/limbs.mjs';
import { blossom, chance, starfield } from './parts/scenery.mjs';

/**
 * `middle` is the shared centre of globe and wreath. The wreath's bows, Gaia and her halo have
 * coordinates of their own and do not follow when it changes.
 */
const pen = pens.scene, fine = { ...pen, width: 1.5, depth: 5 }, { gold } = paint, skin = skins.brown, hair = '#4a2434', gown = '#fff0d0', middle = [280, 424];
/**
 * Mirrors about x 0, since the creatures are drawn around their own origin and placed on the card
 * afterwards.
 */
const both = points => [points, flip(points)];

/**
 * Roughens a coarse outline into a coast. Repeating the first corner makes the samples run along
 * the closing side too, and `slice(1)` drops the starting sample because the loop ends in the same
 * place. A `chance` of 0.5 leaves a coordinate where it was (18 * 0.5 - 9 = 0); other values push
 * it either way.
 */
const coast = land => sample([...land, land[0]], 26).slice(1).map(([x, y]) => [x + 18 * chance(x) - 9, y + 18 * chance(y) - 9]);

function earth() {
  const globe = circle(...middle, 200), lands = [
    [[90, 330], [150, 262], [216, 270], [200, 320], [164, 350], [176, 392], [140, 400], [112, 372]], [[130, 440], [184, 450], [204, 500], [176, 580], [146, 520]],
    [[330, 240], [420, 280], [480, 380], [440, 396], [404, 360], [366, 366], [350, 310]], [[380, 450], [440, 440], [456, 490], [410, 560], [376, 530]],
  ];
  // Lands may reach past the globe, since `inside` trims them: the corner 90, 330 lies about 212
  // from the centre, outside the radius of 200. The grid ellipses have 200 as their long radius,
  // so they just touch the rim; the two outlines are joined into one path per step.
  return [
    glow(...middle, 330, '#8fe3da', 0.7), fill(globe, fade([[0, '#b8f0f0'], [0.6, '#58b8e0'], [1, '#2c68b8']], { ball: [0.46, 0.42, 0.58] })),
    inside(globe, lands.map(land => fill(coast(land), '#8fd8a0', { opacity: 0.8, stroke: '#e6fbe0', strokeWidth: 1.6 })),
      [70, 140].map(r => stroke(ellipse(...middle, r, 200) + ellipse(...middle, 200, r), '#ffffff', 1.2, { opacity: 0.35 }))),
  ];
}

/**
 * The ring covers radii 197 to 223 and so hides the globe's edge at 200. The two sprays start at
 * the bottom (90 degrees) and climb 12 steps of 14.4, which is 172.8 degrees, so a gap of 14.4
 * stays open at the top. The upper bow covers it, and the lower one covers the stems' start.
 */
const wreath = () => [
  stroke(circle(...middle, 210), '#1f5c48', 26),
  [1, -1].map(way => laurel(Array.from({ length: 13 }, (_, i) => polar(...middle, 90 + way * i * 14.4, 210)), { count: 26, size: 42 })),
  Array.from({ length: 18 }, (_, i) => solid(circle(...polar(...middle, i * 20, 210), 5), gold, { width: 1, depth: 2 })),
  [192, 654].map(y => bow(280, y, 26)),
];

/** Gaia around the middle of her head: her body swings to the right, her face looks back over her shoulder. */
function gaia() {
  // x, y is the point of grip, so the fist drawn after it needs the same coordinates. The rod runs
  // 74 towards `turn` and 46 the other way, as a negative distance points backwards. For -152, 94
  // at -100 degrees the star's centre comes to about -166, 15.
  const wand = (x, y, turn) => [
    stroke([polar(x, y, turn, 74), polar(x, y, turn, -46)], '#8a4a3c', 7), stroke([polar(x, y, turn, 74), polar(x, y, turn, -46)], paint.powder, 4.4),
    solid(star(...polar(x, y, turn, 80), 15, { waist: 0.42 }), gold, { ...fine, depth: 3 }),
  ];
  // Three blades to a sprig, at -130, -90 and -50 degrees, so they fan out around straight up.
  // They are passed to the skirt as its pattern and get trimmed to its shape.
  const sprigs = [[-20, 240], [34, 226], [-60, 282], [10, 280], [66, 262]]
    .map(([x, y]) => dabs([-60, -20, 20].map(turn => [[x, y], polar(x, y, turn - 70, 8), polar(x, y, turn - 70, 17)]), 5.5, '#5fae7c'));
  // The same points serve twice: as tapering locks, and as the thin highlights along them, which
  // therefore stay in step.
  const tresses = [[[30, -20], [58, 24], [84, 36], [104, 8]], [[24, 30], [54, 90], [84, 112], [116, 106]], [[-34, 20], [-52, 60], [-50, 100], [-62, 138]]];
  // Blossoms sit 51 from 0, -6, in steps of 35 degrees over the crown of the head; the middle one
  // lands at 0, -57, just above the skull's top at -50. They are grouped with the head, so they
  // share its tilt and scale.
  const garland = [-160, -125, -90, -55, -20].map((turn, i) => blossom(...polar(0, -6, turn, 51), 13, i % 2 ? paint.powder : paint.peony));
  // From back to front: scarf, hair, neck, legs, skirt, arms, bodice, wands, fists, head. The
  // skirt hides where the legs begin at y 270, the bodice covers the skirt's top edge and the
  // shoulder ends of the arms, and the fists close over the wands.
  return [
    solid(brush([[-168, 250], [-128, 214], [-132, 150], [-70, 110], [60, 130], [128, 170], [124, 232], [176, 262]], [2, 30, 20, 30, 20, 32, 2]), '#a868d8',
      { ...pen, depth: 7 }),
    longHair(hair, { length: 70, width: 54, sway: 10 }), body(tresses.map(lock => [brush(lock, [30, 38, 26, 1]), hair]), fine), dabs(tresses, 3, '#8a5458'),
    neck(skin),
    leg([[30, 270], [74, 318], [8, 352]], { skin, way: -1, turn: 34, widths: [40, 30, 16] }), leg([[-2, 270], [0, 336], [-8, 392]], { skin, turn: 56 }),
    drape([[-26, 168], [38, 168], [72, 226], [112, 280, 0.2], [70, 304], [30, 300], [-10, 322], [-60, 310], [-112, 286, 0.2], [-60, 244]], gown, {
      ink: '#9a5a58', trim: '#5fae7c', pattern: sprigs,
      folds: [[[-12, 190], [-34, 254], [-70, 304]], [[6, 192], [2, 256], [-12, 318]], [[26, 190], [46, 246], [56, 300]]],
      hems: [[[-114, 280], [-60, 304], [-10, 316], [30, 294], [70, 298], [114, 274]]],
    }),
    arm([[-42, 88], [-92, 124], [-136, 100]], { skin }), arm([[42, 88], [98, 72], [122, 22]], { skin }), bangle(-126, 106, 28, 21), bangle(117, 34, -64, 21),
    move(0, 0, drape(bodice(0, 0, 43, 32), gown, { ink: '#9a5a58', trim: '#5fae7c', hems: [[[-30, 64], [-16, 89], [0, 97], [16, 89], [30, 64]]] }), 1, -2),
    thread([[-27, 177], [6, 183], [39, 174]], [6, 183, 7], 6),
    wand(-152, 94, -100), fist(-152, 94, { skin, turn: -10 }), wand(134, 8, -104), fist(134, 8, { skin, way: -1, turn: -22 }),
    move(-3, -2, [head({ skin, hair, fringe: 'parted', lip: '#b83c50', turn: -0.7, look: [-1, 0.1], iris: '#5fae7c' }), garland], 1.06, -8),
  ];
}

/**
 * `left` is the index in the pair: 0 for the wing on the right, 1 for its mirror image. Its angles
 * are the right ones taken from 180, so 30 and -56 become 150 and 236. The short row is drawn over
 * the long one, with feathers of 27.5 to 38.5 against 50 to 70.
 */
const wings = (long, short) => both([[30, 62], [48, 44], [58, 18]]).map((bone, left) => wing(bone, [[long, 1], [short, 0.55]].map(([colour, size]) =>
  ({ count: 7, width: 22, colours: [colour], length: [50 * size, 70 * size], angle: left ? [150, 236] : [30, -56] }))));

/**
 * Turned and looking to the right and down, towards Gaia from the upper left corner. The halo ring
 * goes before the head so that the hair can overlap it.
 */
const angel = () => [
  wings(paint.powder, '#ffe2a8'),
  solid(ellipse(0, 78, 44, 36), paint.sky, pen), stroke(ellipse(0, -72, 32, 8), gold, 5),
  head({ skin: skins.fair, hair: '#f3bc55', fringe: 'curls', turn: 0.5, look: [0.8, 0.8], brows: 2.6 }),
];

/**
 * The beak points left, towards the middle from the upper right corner, so only one eye is drawn.
 * The jagged lower edge of the head feathers lies over the darker body.
 */
const eagle = () => [
  wings('#a8683f', '#d8985a'),
  solid(ellipse(4, 72, 46, 44), '#8a5038', pen),
  solid([[-38, -24], [-14, -52], [24, -50], [46, -18], [50, 24], [52, 56, 0.1], [32, 46, 0.1], [22, 68, 0.1], [4, 50, 0.1], [-14, 66, 0.1], [-22, 44, 0.1],
    [-38, 52, 0.1], [-36, 14]], paint.powder, pen),
  solid([[-26, -18, 0.3], [-54, -18], [-72, 0], [-68, 22, 0.1], [-56, 10], [-18, 10, 0.2]], paint.ochre, fine), dab([[-58, 6], [-38, 2], [-18, 5]], 2.4, '#8a4a3c'),
  eye(-4, -16, 9.5, 1, gold), dab([[-18, -28], [-4, -31], [11, -27]], 3.6, paint.stone), blush(10, 6, 10),
];

/**
 * Horns and ears precede the head so that it hides their roots. Eyes, nostrils and muzzle sit 2 to
 * the right of the axis, a slight turn towards the middle from the lower left.
 */
const bull = () => [
  both([[26, -36], [56, -44], [66, -66], [56, -86]]).map(horn => solid(brush(horn, [20, 17, 11, 2]), paint.powder, fine)),
  both([[36, -24], [62, -32], [80, -18, 0.3], [60, -4], [38, -6]]).map(ear => solid(ear, '#a05840', fine)), solid(ellipse(0, 70, 52, 44), '#a05840', pen),
  solid(mirrored([[0, -52], [32, -44], [44, -12], [36, 26], [0, 50]], 0), '#b86848', pen),
  fill(mirrored([[0, -44], [13, -38], [7, -12], [12, 16], [0, 18]], 0), '#fbe6cc'),
  solid(ellipse(2, 32, 35, 24), '#f6c4b0', fine), [-1, 1].map(side => [eye(side * 22 + 2, -6, 8), fill(ellipse(side * 13 + 2, 26, 4, 5), '#8a4048')]),
  dab([[-12, 41], [2, 46], [16, 41]], 3, '#8a4048'),
  body([[-14, -48, 11], [0, -52, 13], [14, -48, 11]].map(tuft => [circle(...tuft), '#6a3434']), fine),
];

/**
 * The fourteen tufts of the mane start at radius 44, within the disc of 56, so no gap opens
 * between them and it; each leans 16 degrees past its spoke, which gives the mane a swirl. Face
 * parts are shifted 3 to the left, towards the middle.
 */
const lion = () => [
  body([[circle(0, 4, 56), '#d8702c'], ...Array.from({ length: 14 },
    (_, i) => [tongue(...polar(0, 4, i * 360 / 14, 44), 36, 26, i * 360 / 14 + 16), '#d8702c'])], pen),
  [-1, 1].map(side => solid(circle(side * 33, -36, 14), '#f8c060', fine) + fill(circle(side * 33, -36, 7), '#c8684c')),
  solid(mirrored([[0, -42], [32, -32], [44, 2], [32, 36], [0, 50]], 0), '#f8c060', pen), fill(ellipse(-3, 26, 23, 18), '#fff0d0'),
  [-1, 1].map(side => [eye(side * 19 - 3, -4, 7.6), blush(side * 30 - 2, 16, 8)]), snout(-3, 16, 9, { nose: '#8a4048' }),
];

/**
 * The creature is scaled by 0.66, but the cloud is in card units and only shifted. It is drawn
 * second to hide the cut lower end of the body: the eagle's, at 116, comes to about 77 below y,
 * where the puffs centred on 62 and 66 lie.
 */
const onCloud = (x, y, creature) => [
  move(x, y, creature, 0.66),
  cloud([[-56, 62, 18], [-30, 62, 22, 200], [2, 66, 22], [32, 62, 22, 60, -1], [58, 62, 17]].map(([u, v, ...rest]) => [x + u, y + v, ...rest]), '#c8b4f0',
    { width: 1.3, depth: 7, ink: '#3c2878' }),
];

/**
 * Earth and wreath come before Gaia, so she dances in front of both. The halo is placed by hand
 * behind her head, whose centre works out at about 274, 288 after `gaia` is scaled and moved, so
 * shift the two together.
 */
export default () => card(21,
  backdrop('#241058', '#4a2890', '#4a2890', '#1c0e48'), starfield([44, 44, 520, 800], 90), earth(), wreath(), halo(274, 286, 64, '#fff2c0'),
  move(276, 290, gaia(), 0.82),
  onCloud(146, 138, angel()), onCloud(414, 138, eagle()), onCloud(120, 712, bull()), onCloud(440, 712, lion()),
  [[280, 104], [280, 742]].map(([x, y]) =>
    [glow(x, y, 60, '#ffe9b0', 0.5), fill(star(x, y, 16, { turn: 45 }), gold), fill(star(x, y, 28, { waist: 0.22 }), '#fff6d0')]));
