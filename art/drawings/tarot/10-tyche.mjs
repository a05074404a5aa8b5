// X: Tyche, blindfolded, turns the wheel of the zodiac; a sphinx rides on top and the horn of plenty spills below.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, polygon, star } from '../../kit/path.mjs';
import { backdrop, body, dab, fill, glow, inside, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { around, coin, field, polar } from '../../kit/emblems.mjs';
import { leaf } from '../../kit/land.mjs';
import { cloud, halo, stars, thread } from '../../kit/parts.mjs';
import { bodice, drape, sleeve } from './parts/cloth.mjs';
import { head, longHair, neck, skins } from './parts/head.mjs';
import { arm, fist, limb, toes } from './parts/limbs.mjs';
import { starfield } from './parts/scenery.mjs';
import { sphinx } from './parts/sphinx.mjs';

/**
 * Spreading pen into fine keeps the scene outline settings and overrides width and depth alone, so
 * a change to pens.scene still reaches the small parts. The point hub is spread as x and y into
 * the sky and the wheel. The sphinx, the arms and the gripping fist use their own fixed
 * coordinates, so they must be shifted by hand if hub moves.
 */
const pen = pens.scene, fine = { ...pen, width: 1.5, depth: 5 }, { gold } = paint, skin = skins.warm, hair = '#7a3430', mint = '#5fcdb8', white = '#fff6e6',
  hub = [328, 410];

// The twelve signs from the Ram to the Fishes, each about 22 across.
const signs = [
  'M0 11V0C0 -14 -12 -12 -10 -3M0 0C0 -14 12 -12 10 -3', `${circle(0, 4, 7)}M-10 -11Q-6 -3 0 -3T10 -11`, 'M-10 -10Q0 -6 10 -10M-10 10Q0 6 10 10M-4 -8V8M4 -8V8',
  `${circle(-6, -3, 3.6)}${circle(6, 3, 3.6)}M-7 -7Q2 -11 11 -5M7 7Q-2 11 -11 5`, `${circle(-6, 3, 3.8)}M-3 1C-9 -14 9 -14 5 -2S5 13 10 8`,
  'M-11 -8q2 0 2 4V7M-9 -4q3 -8 6 0V7M-3 -4q3 -8 6 0V6q0 4 6 6M3 -1c9 -7 9 8 -3 12', 'M-11 9H11M-11 3H-4A7 7 0 1 1 4 3H11',
  'M-12 -8q2 0 2 4V8M-10 -4q3 -8 6 0V8M-4 -4q3 -8 6 0V5q0 4 9 2m-3 -3l3 3l-2 4', 'M-9 9L9 -9M0 -9H9V0M-7 -1L1 7',
  'M-11 -8Q-7 -8 -6 4Q-3 -14 0 -7C2 16 13 8 9 2S1 8 -3 11',
  'M-11 -2l5 -5l3 5l5 -5l3 5l5 -5M-11 7l5 -5l3 5l5 -5l3 5l5 -5', 'M-9 -10Q0 0 -9 10M9 -10Q0 0 9 10M-8 0H8',
];

/**
 * The inner rows are radius, start and end angle in degrees. Four points are spaced evenly along
 * each arc, so 206, -150, -112 gives roughly -150, -137, -125 and -112. The radii start at 204
 * because the wheel's outer ring reaches 187.5, and smaller arcs would vanish beneath it.
 */
const sky = () => [
  backdrop('#3a0f3c', '#7a1c52', '#b02f5c', '#e0627a'), starfield([40, 50, 524, 660], 70, '#ffe0d0'), glow(...hub, 290, '#ffa86a', 0.7),
  [[206, -150, -112], [222, -68, -24], [204, -62, -36],
    [206, 24, 66]].map(([r, from, to]) => dab([0, 1, 2, 3].map(i => polar(...hub, from + (to - from) * i / 3, r)), 4, '#ffd9b0', { opacity: 0.7 })),
  cloud([[40, 250, 40, 200], [90, 246, 28, 120], [126, 258, 18]], '#b8507c', { curls: '#f0a4b0' }),
  cloud([[250, 690, 44], [330, 664, 46, 200], [410, 670, 42], [490, 640, 50, 160], [50, 690, 50, 200], [90, 730, 50], [290, 730, 50], [440, 720, 60]],
    '#c4628c', { curls: '#f6b4c0' }),
];

/**
 * Paint order hides the joins. The inner ring, 9 wide at radius 128, covers 123.5 to 132.5 and so
 * caps the disc and spokes that end at 130, while the outer ring spans 174.5 to 187.5 over the
 * sectors' edge at 180. Sign i sits mid-sector: the first field runs from -195 to -165, its sign
 * at -180, and 154 is halfway between 128 and 180. The stars start at 17.5 and the spokes at 130,
 * which puts the stars midway between spokes set 45 degrees apart. The darker ring strokes come
 * first, shifted and 3 wider, to leave a shaded edge.
 */
const wheel = () => [
  fill(circle(...hub, 130), '#2a1a5e'), inside(circle(...hub, 130), glow(...hub, 140, '#7d8cf0', 0.8)),
  around(...hub, 98, 8, 17.5).map(([x, y]) => fill(star(x, y, 10), '#fff3d0')),
  body(around(...hub, 130, 8, 130).flatMap(end => limb([hub, end], [15, 10], gold)), fine),
  signs.map((sign, i) => [
    fill(field(...hub, 128, 180, -195 + i * 30, -165 + i * 30), i % 2 ? '#1f7f8a' : '#2c3f8f', { stroke: gold, strokeWidth: 3 }),
    move(...polar(...hub, -180 + i * 30, 154), stroke(sign, '#ffe9a6', 2.3), 1.25),
  ]),
  [[128, 9], [181, 13]].map(([r, width]) => stroke(circle(hub[0] + 1, hub[1] + 1.5, r), '#8a4a2c', width + 3) + stroke(circle(...hub, r), gold, width)),
  around(...hub, 181, 36).map(stud => fill(circle(...stud, 2.2), '#b8642a')), solid(circle(...hub, 34), gold, pen),
  solid(star(...hub, 26, { points: 8, waist: 0.55 }), paint.vermilion, { width: 1, depth: 4 }),
];

/**
 * Coordinates are local to the face, and tyche() places and tilts the result. The two loose ends
 * of the blindfold come first so the head overlaps them; the knot at -47, 2 with radius 8 then
 * hides where they start, at x -44. The band has to follow the head, or the face would cover it.
 */
function blindfoldedHead() {
  // The lowest notches of this crown sit at y -76. The arched windows rise from -56 by 9 plus a
  // 3.5 radius, to -68.5, so they stay inside the gold; lower battlements would need shorter
  // windows.
  const battlements = polygon([[-34, -46], [-40, -84], [-26, -86], [-25, -76], [-9, -77], [-9, -88], [9, -88], [9, -77], [25, -76], [26, -86], [40, -84],
    [34, -46], [0, -52]]);
  return [
    [[[-44, 0], [-72, -8], [-88, 6], [-106, -4]], [[-44, 4], [-64, 26], [-84, 34], [-96, 58]]].map(end => solid(brush(end, [9, 18, 15, 2]), white, fine)),
    head({ skin, hair, fringe: 'parted', lip: '#d04a5e', turn: 0.7, eyes: 'closed', brows: 0 }),
    drape([[-46, -10, 0.2], [8, -12], [46, -11, 0.2], [45, 13, 0.2], [26, 16], [10, 12], [-12, 16], [-45, 11, 0.2]], white,
      { ...fine, folds: [[[-40, 1], [0, 3], [42, 1]]] }), solid(circle(-47, 2, 8), white, fine),
    solid(battlements, gold, fine), [-20, 0, 20].map(x => fill(`M${x - 3.5} -56v-9a3.5 3.5 0 0 1 7 0v9z`, '#a8562e')),
  ];
}

function tyche() {
  const skirt = [[132, 560], [196, 560], [226, 640], [236, 700], [250, 756, 0.2], [190, 764], [130, 756], [84, 762], [46, 730, 0.2], [92, 680], [114, 616]];
  // The order here is depth. The arm to the hub is painted before skirt and bodice, which cover
  // its shoulder, while the nearer arm comes after them. Each sleeve follows its own arm, and the
  // toes precede the skirt so the hem falls over them. The fist at 245, 511 lies about 131 from
  // the hub, on the inner ring of radius 128, and the other hand ends about 38 away, just outside
  // the boss of radius 34.
  return [
    move(160, 386, [longHair(hair, { length: 130, width: 54, sway: -40 }), neck(skin)]),
    arm([[204, 470], [256, 456], [294, 428]], { skin, pose: 'rest', size: 0.95 }), sleeve([202, 472], [230, 466], mint, { width: 36 }),
    toes(170, 762, skin, 24),
    drape(skirt, mint, { pattern: stars([[140, 636, 7], [184, 616, 6], [176, 680, 8], [112, 706, 8], [214, 716, 7], [156, 724, 6]], white),
      folds: [[[140, 580], [118, 670], [78, 744]], [[160, 580], [152, 670], [134, 750]], [[182, 580], [198, 670], [196, 756]]],
      hems: [[[44, 718], [86, 751], [130, 745], [190, 753], [252, 745]]] }),
    drape(bodice(162, 386, 48, 34), mint, { hems: [[[132, 450], [146, 474], [162, 483], [178, 474], [192, 450]]] }),
    thread([[128, 568], [162, 575], [196, 568]], null, 6), thread([[150, 574], [130, 606], [100, 618]], [150, 574, 7], 4),
    arm([[120, 480], [166, 546], [230, 516]], { skin }), sleeve([118, 476], [140, 520], mint), fist(245, 511, { skin, turn: 40, way: -1 }),
    move(160, 386, blindfoldedHead(), 1, 6),
  ];
}

function hornOfPlenty() {
  // The widths fall from 92 at the mouth to 4 at the tip. The mouth ellipse is centred on the
  // first point, 384, 700, and is 100 tall, enough to cover the blunt 92-wide end, so the two must
  // move together.
  const horn = [[384, 700], [440, 722], [486, 700], [492, 656], [470, 642]];
  // Neighbouring grapes sit about 15 apart with a radius of 8, so they overlap slightly and later
  // ones lie in front.
  const grapes = [[340, 722], [354, 716], [348, 734], [334, 736], [362, 730], [340, 748], [354, 747]];
  return [
    solid(brush(horn, [92, 62, 36, 18, 4]), '#f3b04f', pen),
    [[[424, 686], [426, 720], [412, 750]], [[450, 696], [458, 716], [456, 740]], [[474, 690], [486, 698], [494, 710]]].map(ring => dab(ring, 4, '#a8562e')),
    move(384, 700, [solid(ellipse(0, 0, 22, 50), '#ffe3a0', fine), fill(ellipse(-1, 0, 15, 42), '#6a2f3c')], 1, 20),
    leaf(378, 676, 40, -130, '#5fae7c'), solid(circle(382, 682, 16), paint.apricot, fine), solid(circle(360, 698, 17), '#e4503f', fine),
    solid(circle(380, 718, 16), '#b4d468', fine),
    grapes.map(grape => solid(circle(...grape, 8), '#8a5cd0', { width: 1, depth: 4 })),
    [[316, 716, 11], [306, 752, 13], [280, 736, 10], [376, 756, 12], [334, 772, 11]].map(piece => coin(...piece)),
  ];
}

/**
 * Layers are listed from back to front. The wheel covers part of the halo, Tyche must follow the
 * wheel for her arms to cross it, and the pale clouds come before her so that her toes and hem
 * rest on top of them.
 */
export default () => card(10,
  sky(), halo(156, 376, 84, '#ffe9a6'), wheel(), move(328, 116, sphinx('#f6cf94', '#2c3f8f'), 0.58),
  cloud([[50, 780, 50, 200], [130, 780, 56], [220, 786, 52], [300, 780, 52], [390, 782, 50], [480, 770, 54, 200]], '#fbd3d0',
    { curls: '#e68ca4', ink: '#a8507c' }),
  tyche(), hornOfPlenty());
