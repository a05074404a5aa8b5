// XVII: under the great star Astraea kneels and pours one jug into the pool, the other onto the land.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, mirrored, polygon, star } from '../../kit/path.mjs';
import { backdrop, body, dab, dabs, fade, fill, glow, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { polar, put } from '../../kit/emblems.mjs';
import { grass } from '../../kit/land.mjs';
import { cloud, eye, halo, stars, thread } from '../../kit/parts.mjs';
import { bodice, drape, sleeve } from './parts/cloth.mjs';
import { head, longHair, neck, skins } from './parts/head.mjs';
import { arm, bangle, fist, leg } from './parts/limbs.mjs';
import { ripples, stream } from './parts/props.mjs';
import { blossom, rays, starfield } from './parts/scenery.mjs';

/**
 * `gown` and `ink` go together: each gown piece, from skirt to sleeves, is given both, so the
 * white cloth keeps one blue outline.
 */
const pen = pens.scene, fine = { ...pen, width: 1.3, depth: 4 }, { gold } = paint, skin = skins.fair, hair = '#f6cf7a', gown = '#eef0ff', ink = '#5a5aa8';

/** A star of eight rays, each with a bright and a dark side. */
const octagram = ([x, y, r]) => [
  glow(x, y, r * 2, '#ffe9b0', 0.6),
  [45, 135, 225, 315, 0, 90, 180, 270].map(turn => [-1, 1].map(side =>
    fill(polygon(put([[0, 0], [0.24, side * 0.15], [turn % 90 ? 0.68 : 1, 0]], x, y, turn, r)), side > 0 ? '#f6c050' : '#fff6d0'))),
];

/**
 * The great star and the rays behind it share the centre 280, 152, which the card's last circle
 * repeats, so all three must move together. `octagram` lists the diagonal turns first; their rays
 * are 0.68 long and lie under the full-length upright ones. The nearer ground is painted over the
 * farther, and both run down past the join, so no sky shows between them.
 */
const night = () => [
  backdrop('#0c1454', '#1c3ca0', '#58a4e0', '#58a4e0'), starfield([44, 50, 520, 500], 70), rays(280, 152, 300, 16, '#bcdcff', 0.26), octagram([280, 152, 104]),
  [[140, 130, 24], [420, 130, 24], [82, 222, 21], [170, 250, 19], [388, 232, 19], [92, 340, 22], [480, 196, 17]].map(octagram),
  solid([[20, 540, 0], [110, 516], [260, 556], [420, 524], [540, 540, 0], [540, 700, 0], [20, 700, 0]], '#3468b0', { ...pen, width: 0, warm: 0 }),
  solid([[20, 596, 0], [200, 590], [400, 574], [540, 590, 0], [540, 820, 0], [20, 820, 0]], '#1f6a78', { ...pen, width: 1 }),
];

/**
 * The glow and the largest star share 170, 756, so they read as one reflection in the water. The
 * ripples are centred on 84, 700, exactly where the left jug's stream ends.
 */
const pool = () => [
  fill([[20, 628, 0], [120, 622], [200, 650], [250, 712], [330, 752], [340, 820, 0], [20, 820, 0]], fade([[0, '#6cbcf0'], [1, '#1c3ca0']]),
    { stroke: '#a8e0e8', strokeWidth: 2.4 }),
  glow(170, 756, 70, '#ffe9b0', 0.5), stars([[170, 756, 16], [70, 764, 7], [254, 770, 8], [140, 652, 5]]), ripples(84, 700, [18, 36, 58]),
];

function treeAndBird() {
  // The bird is drawn round its own origin, facing left. Its legs end at y 23, so `move` to y 402
  // sets the feet at 425, on the branch that runs at about 426 to 428. Tail, legs and beak precede
  // the body so that it covers their roots; the wing and eye lie on top.
  const bird = [
    solid([[10, 2], [40, 20, 0.2], [34, 26, 0.2], [4, 12]], '#e8583f', fine), stroke('M-4 14v9M4 14v9', gold, 2),
    fill(polygon([[-20, -20], [-32, -16], [-20, -12]]), gold),
    solid([[-22, -18], [-12, -28], [0, -20], [6, -8], [20, 4], [6, 16], [-14, 10], [-21, -4]], '#f8905c', fine),
    solid([[-4, -4], [10, -4], [22, 10, 0.2], [2, 8]], '#e8583f', fine), eye(-13, -18, 3),
  ];
  // The branch begins at 502, 452, inside the trunk, so its thick end leaves no visible joint. The
  // foliage comes after the trunk and hides its cut top at y 350.
  return [
    solid(brush([[506, 600], [498, 500], [508, 420], [500, 350]], [30, 18, 14, 10]), '#4a3c70', pen),
    solid(brush([[502, 452], [468, 428], [420, 426]], [11, 8, 3]), '#4a3c70', fine),
    cloud([[470, 322, 30], [510, 296, 38], [530, 350, 36], [490, 352, 24]], '#2a8a88', { width: 1.2 }),
    [[466, 316], [500, 284], [514, 330], [488, 354]].map(spot => fill(star(...spot, 6, { points: 5, waist: 0.6, soft: 1 }), '#d8f6ff')), move(450, 402, bird),
  ];
}

/** A jug whose mouth is 50 above its middle at x, y, before it is turned; its handle is on the `side` -1 or 1. */
function jug(x, y, turn, colour, side) {
  // Places any list of points given in the jug's own upright frame, so body, bands, handle and
  // star all tip together.
  const at = points => put(points, x, y, turn);
  // `side` mirrors the handle before the jug is turned, so left and right here mean those of an
  // upright jug. Both ends touch the body's outline.
  const handle = at([[side * 11, -38], [side * 36, -34], [side * 42, -10], [side * 26, 12]]);
  // The handle goes first so that the body hides its ends. The mouth is an ellipse and not a list
  // of points, so it can't go through `at`; `move` gives it the same place and turn instead.
  return [
    solid(brush(handle, [7, 7]), colour, fine),
    solid(at(mirrored([[0, -50], [17, -50, 0.2], [11, -34], [25, -16], [28, 6], [14, 30], [16, 36, 0.2], [0, 36]], 0)), colour, { ...pen, width: 1.7, depth: 9 }),
    [[[-24, -14], [0, -10], [24, -14]], [[-22, 17], [0, 21], [22, 17]]].map(band => stroke(at(band), paint.powder, 2.4)),
    fill(star(...at([[0, 5]])[0], 9), paint.powder),
    move(x, y, fill(ellipse(0, -50, 16, 4.5), '#27407e'), 1, turn),
  ];
}

function astraea() {
  // Seven stars on an arc of radius 57, symmetric about the top. Index 3 is the middle one at -90,
  // drawn at 15 against 10.5 for its neighbours, so adding a star means changing that index.
  const crown = [-160, -137, -114, -90, -66, -43, -20]
    .map((turn, i) => solid(star(...polar(0, -6, turn, 57), i === 3 ? 15 : 10.5, { points: 5, waist: 0.5, turn: turn + 90 }), '#fff8dc', fine));
  // These centre lines are used twice, for the locks themselves and for the highlights along them,
  // so the shine follows any change of shape. The last brush width of 1 draws each lock to a
  // point.
  const tresses = [[[326, 330], [356, 384], [392, 412], [410, 462]], [[322, 380], [350, 440], [350, 490], [376, 532]]];
  // Painted from back to front: hair, legs, skirt, bodice, then a belt at about y 532 over the
  // seam between the two. Each pouring side runs stream, jug, arm, bangle, fist, sleeve, so the
  // jug covers the start of the water and the sleeve the shoulder. A stream must start at its
  // jug's mouth: for the jug at 138, 526 turned by -124, the mouth 50 above the middle lands near
  // 97, 554, and the stream starts at 98, 553. Change a jug's place or turn and its stream and
  // fist must follow.
  return [
    move(294, 352, longHair(hair, { length: 110, sway: 10 })), body(tresses.map(lock => [brush(lock, [30, 36, 26, 1]), hair]), fine), dabs(tresses, 3, '#fff2c4'),
    move(296, 356, neck(skin)),
    ripples(204, 708, [28, 44]), leg([[214, 590], [212, 650], [214, 692]], { skin, way: -1, turn: 8 }),
    leg([[340, 700], [380, 700], [420, 698]], { skin, turn: 24, size: 0.9 }),
    drape([[264, 520], [330, 520], [358, 574], [364, 640], [358, 672, 0.3], [408, 680], [410, 716, 0.3], [330, 724], [282, 712], [254, 664], [228, 672],
      [184, 664, 0.3], [184, 606],
      [196, 568], [230, 552]], gown, {
      ink, depth: 16, shadow: '#9aa4e4', hems: [[[180, 658], [226, 665], [252, 657]], [[402, 676], [405, 698], [403, 720]]],
      folds: [[[212, 580], [262, 604], [326, 566]], [[216, 606], [266, 634], [336, 596]], [[250, 640], [256, 664], [284, 706]],
        [[330, 620], [318, 670], [322, 712]], [[358, 672], [344, 684], [332, 686]]],
      pattern: stars([[206, 630, 7], [290, 660, 8], [340, 640, 6], [300, 696, 6], [376, 700, 6], [246, 574, 6], [300, 570, 7]], '#e8b44c'),
    }),
    drape(bodice(296, 356, 47, 33), gown, { ink, shadow: '#9aa4e4', hems: [[[266, 420], [280, 445], [296, 453], [312, 445], [326, 420]]],
      folds: [-16, 16].map(d => [[296 + d * 1.4, 464], [296 + d, 500], [296 + d, 534]]) }),
    thread([[262, 532], [296, 540], [330, 532]], [296, 540, 7], 6),
    stream([[98, 553], [86, 590], [84, 640], [84, 700]], [17, 12, 10, 13]), jug(138, 526, -124, '#e8a048', 1),
    arm([[252, 444], [200, 476], [134, 484]], { skin }), bangle(146, 484, -4, 20), fist(116, 492, { skin, turn: -24, size: 0.9 }),
    sleeve([252, 442], [224, 464], gown, { ink }),
    stream([[471, 614], [482, 650], [484, 690], [482, 730]], [17, 12, 10, 13]), jug(436, 578, 136, '#9a8ce0', -1),
    arm([[340, 444], [394, 494], [456, 542]], { skin }), bangle(446, 534, 38, 20), fist(472, 556, { skin, way: -1, turn: 40, size: 0.9 }),
    sleeve([340, 442], [366, 468], gown, { ink }),
    move(292, 352, [head({ skin, hair, fringe: 'parted', lip: '#e0707c', eyes: 'lowered', turn: -0.55, look: [-0.9, 0.9], iris: '#4a84d8',
      browColour: '#b07840' }), crown], 1.05, -8),
  ];
}

/**
 * The puddle at 482, 732 lies where the right stream ends at 482, 730, and the runnel thins from
 * 12 to 2 on its way to 334, 764, the pool's edge. These and the shadow come before the figure so
 * that she stands over them, while grass and blossoms come after and may overlap her hem. The
 * final white dot hides the point where the sixteen ray halves of the great star meet.
 */
export default () => card(17,
  night(), pool(), treeAndBird(), halo(292, 344, 78, '#e6f2ff'), fill(ellipse(356, 722, 84, 9), '#12405c', { opacity: 0.6 }),
  glow(482, 736, 80, '#8fe0a0', 0.5), dab([[482, 732], [452, 748], [410, 746], [376, 762], [334, 764]], [12, 8, 7, 2], '#6cbcf0'),
  fill(ellipse(482, 732, 30, 9), '#6cbcf0'), ripples(482, 732, [14, 24]),
  astraea(), grass([[372, 802, 30], [510, 690, 30], [410, 650, 22], [492, 606, 24], [516, 606, 24], [500, 796, 30]], '#3fa08c'),
  [[410, 776, 13], [470, 772, 12], [512, 752, 10], [444, 684, 8], [348, 744, 8]].map(spot => blossom(...spot, '#fff0f4')), fill(circle(280, 152, 7), '#ffffff'));
