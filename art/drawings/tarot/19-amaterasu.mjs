// XIX: Amaterasu steps out of the rock cave and lifts her mirror to the sun; a child on a white horse greets her among the sunflowers.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, polygon, sample, star, tongue } from '../../kit/path.mjs';
import { backdrop, body, dab, fade, fill, glow, inside, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { around, polar, put } from '../../kit/emblems.mjs';
import { leaf } from '../../kit/land.mjs';
import { blush, cloud, halo, thread } from '../../kit/parts.mjs';
import { drape } from './parts/cloth.mjs';
import { head, longHair, neck, skins } from './parts/head.mjs';
import { horse } from './parts/horse.mjs';
import { arm, hand, leg } from './parts/limbs.mjs';

/**
 * `silk` and `ink` belong to the robe, but `silk` also colours the paper strips on the cave's
 * rope, so a change shows in both places.
 */
const pen = pens.scene, fine = { ...pen, width: 1.3, depth: 4 }, { gold, vermilion } = paint, skin = skins.fair, hair = '#2c1c3c', silk = '#fff8ec', ink = '#8a4a58';
/**
 * The one centre for the sun's light, flames, rays, disc and face. The mirror and the halo have
 * coordinates of their own and don't follow it.
 */
const sun = [356, 178];

// The sun is gold and has a face: a red disc with beams would recall a war flag to Korean eyes.
const sunFace = () => [
  [-1, 1].map(side => [
    blush(side * 54, 24, 20), dab([[side * 18, -2], [side * 29, 9], [side * 45, 9], [side * 58, -4]], 6, '#a8502c'),
    dab([[side * 18, -28], [side * 38, -35], [side * 58, -26]], 4, '#e0902c'),
  ]),
  dab([[3, 8], [7, 22], [-4, 27]], 3.5, '#e0902c'), dab([[-24, 42], [-12, 54], [0, 57], [12, 54], [24, 42]], 6, '#c8502c'),
];

/**
 * The three pale circles overlap, so the light builds up towards the sun: one layer covers 22
 * percent, two about 39, three about 52. Sixteen turns of 22.5 degrees fill the circle with pairs
 * of flame and ray. Flames start at radius 88 and rays at 90, and the disc of radius 100 is
 * painted after them to hide those bases.
 */
const day = () => [
  backdrop('#f8a838', '#fdd058', '#fff2b8', '#fff2b8'), [340, 280, 220].map(r => fill(circle(...sun, r), '#fff6c8', { opacity: 0.22 })),
  Array.from({ length: 16 }, (_, i) => i * 22.5).map(turn => [
    fill(tongue(...polar(...sun, turn + 8, 88), 70, 24, turn + 16), '#f5872c'), fill(polygon(put([[90, -13], [172, 0], [90, 13]], ...sun, turn)), '#fffbe4'),
  ]),
  fill(circle(...sun, 100), fade([[0, '#fff6b0'], [1, '#ffc430']], { ball: [0.4, 0.38, 0.66] })), stroke(circle(...sun, 100), '#e0782c', 3.5),
  move(...sun, sunFace(), 1, -8),
  cloud([[440, 372, 16], [470, 360, 25, 200], [504, 368, 22], [532, 360, 24]], '#fffdf4', { curls: '#f8c878', ink: '#e0a050', width: 1.2, depth: 7, dark: 0.3 }),
  solid([[200, 560, 0], [340, 520], [440, 500], [540, 520, 0], [540, 700, 0], [200, 700, 0]], '#b4d478', { ...pen, width: 0, dark: 0.4 }),
];

function cave() {
  // The paper strips and the twists of the rope are both sampled from this line, so reshaping it
  // moves them together.
  const rope = [[24, 236], [80, 238], [140, 222], [190, 194]];
  // A folded strip hung from its top at 0, 0. It takes a single point, so it can be handed
  // straight to `map`.
  const paper = ([x, y]) => fill(polygon(put([[-3, 0], [5, 0], [2, 14], [12, 12], [8, 28], [17, 26], [12, 46], [0, 46], [3, 36], [-5, 37], [-2, 22], [-9, 23]],
    x, y)), silk);
  // The lit facets reuse corners of the rock outline, such as 112, 128 and 188, 186, so a change
  // to the outline needs the same change there. `slice(1, 3)` keeps the samples at index 1 and 2,
  // which hangs two strips away from the rope's start, and the rope is painted after them to cover
  // their tops. Each twist is an ellipse drawn at 0, 0 because `move` then tilts it by -58. The
  // grass comes last and hides the foot of the cave at y 700.
  return [
    solid([[20, 104, 0], [84, 100, 0.1], [112, 128, 0.1], [160, 140, 0.1], [188, 186, 0.1], [222, 216, 0.1], [232, 290, 0.1], [262, 340, 0.1], [268, 470, 0.1],
      [300, 580, 0.1], [312, 700, 0], [20, 700, 0]], '#7c6490', { ...pen, depth: 20 }),
    [[[112, 128], [160, 140], [188, 186], [140, 176]], [[40, 150], [84, 100], [112, 128], [90, 170]], [[268, 560], [300, 580], [308, 650], [280, 630]]]
      .map(facet => fill(polygon(facet), '#a88cb0', { opacity: 0.6 })),
    stroke('M90 170L104 204M140 176L128 200M90 170L52 196M140 176L90 170', '#4a3468', 2, { opacity: 0.6 }),
    fill([[40, 700, 0], [52, 520, 0.2], [44, 400, 0.2], [58, 290, 0.2], [96, 236, 0.2], [170, 222, 0.2], [214, 290, 0.2], [242, 370, 0.2], [250, 700, 0]],
      fade([[0, '#1c1038'], [1, '#4a2450']])),
    sample(rope, 4).slice(1, 3).map(paper), sample(rope, 13).map(([x, y]) => move(x, y, solid(ellipse(0, 0, 11, 6.5), '#ecc878', { ...fine, depth: 2 }), 1, -58)),
    solid([[20, 680, 0], [200, 664], [380, 650], [540, 660, 0], [540, 820, 0], [20, 820, 0]], '#74b058', { ...pen, width: 1 }),
  ];
}

/**
 * Eight lobes of radius 15 centred 31 out reach to 46, so they show as a scalloped gold rim 13
 * wide beyond the glass of radius 33. The shine lines are longer than the glass: the first begins
 * 34 from the centre, so they're given to `inside` with a circle of 32 to keep them off the rim.
 */
const mirror = (x, y) => [
  glow(x, y, 96, '#ffffff', 0.8), body([[circle(x, y, 38), gold], ...around(x, y, 31, 8).map(lobe => [circle(...lobe, 15), gold])],
    { ...pen, width: 1.8, depth: 6 }),
  fill(circle(x, y, 33), fade([[0, '#ffffff'], [1, '#8fd0ec']], { to: [1, 1] }), { stroke: '#a8562e', strokeWidth: 2 }),
  inside(circle(x, y, 32), stroke(`M${x - 30} ${y + 16}l46 -46`, '#ffffff', 10), stroke(`M${x - 14} ${y + 26}l46 -46`, '#ffffff', 4)),
  fill(star(x + 20, y - 22, 22, { waist: 0.18 }), '#ffffff'),
];

function amaterasu() {
  // Takes a list of spots, not a single one, and gives each a dot of radius 5 ringed by ten small
  // dots at radius 9.
  const suns = spots => spots.map(spot => [around(...spot, 9, 10).map(dot => fill(circle(...dot, 1.7), paint.ochre)), fill(circle(...spot, 5), paint.ochre)]);
  // Shared look of the silk pieces. `more` is spread last, so a piece can add hems, folds or a
  // pattern and can also override the ink, trim or shading set here.
  const robe = (shape, more) => drape(shape, silk, { ink, trim: vermilion, dark: 0.55, ...more });
  // Five points fanned about 4, -56. The middle one has turn 0, which counts as false and so gets
  // height 42 in place of 34. Each is paired with its colour, the form `body` is given below.
  const crown = [-50, -25, 0, 25, 50].map(turn => [polygon(put([[-6, -8], [0, turn ? -34 : -42], [6, -8]], 4, -56, turn)), gold]);
  // Layers go from back to front: hair, skirt, neck, the arm that lifts the mirror and its sleeve,
  // the bodice, the belt, then the near sleeve over the belt. The mirror is painted between the
  // two hands so that the lifting hand, at the arm's end of 320, 374, lies over its rim. On the
  // collar, jade 4 wide over red 12 wide leaves 4 of red on each side. The crown's points precede
  // the head, and the band and disc follow it to cover their bases.
  return [
    move(180, 318, longHair(hair, { length: 230, sway: -66, width: 58 })),
    solid([[232, 716], [256, 712], [282, 730], [272, 739], [232, 738]], silk, { ...fine, ink }),
    drape([[152, 470], [220, 470], [250, 570], [262, 650], [268, 720, 0.2], [200, 734], [130, 722], [40, 716, 0.2], [92, 660], [128, 570]], vermilion, {
      folds: [[[166, 500], [140, 620], [90, 716]], [[184, 500], [176, 620], [156, 724]], [[200, 500], [214, 620], [214, 732]]], depth: 18,
      hems: [[[36, 708], [130, 714], [200, 726], [272, 712]]],
    }),
    move(184, 322, neck(skin)), arm([[268, 430], [300, 412], [320, 374]], { skin, widths: [24, 21, 15] }),
    robe([[214, 392], [250, 400], [292, 396, 0.2], [310, 430], [306, 500], [280, 550, 0.3], [244, 520], [216, 460]], {
      hems: [[[289, 392], [306, 430], [302, 500], [278, 550]]], folds: [[[232, 420], [256, 460], [268, 524]]], pattern: suns([[276, 446], [258, 500]]),
    }),
    robe([[166, 382, 0.3], [184, 408, 0.2], [202, 382, 0.3], [230, 398], [226, 450], [222, 494, 0.2], [150, 494, 0.2], [142, 450], [138, 398]],
      { pattern: [[vermilion, 12], [paint.jade, 4]].map(([colour, width]) => stroke('M164 380L186 416M204 380L164 456', colour, width)) }),
    solid(brush([[146, 482], [186, 488], [226, 482]], [24, 24]), gold, fine), thread([[147, 482], [186, 488], [226, 482]], [190, 488, 7], 5),
    robe([[146, 392], [156, 410], [152, 446, 0.3], [174, 440, 0.2], [172, 480], [146, 556], [96, 590], [48, 580, 0.2], [84, 530], [104, 460], [122, 410]], {
      hems: [[[171, 436], [168, 480], [142, 554], [96, 585], [46, 575]]], folds: [[[134, 420], [124, 466], [146, 470]], [[124, 490], [112, 536], [84, 566]]],
      pattern: suns([[134, 520], [126, 436]]),
    }),
    hand(176, 456, -26, { skin, pose: 'rest', size: 0.82 }), mirror(338, 318), hand(320, 374, -30, { skin, pose: 'rest', size: 0.92 }),
    move(184, 318, [
      body(crown, fine), head({ skin, hair, fringe: 'parted', lip: '#dc3c44', turn: 0.55, look: [0.9, -0.4] }),
      solid(brush([[-36, -42], [4, -56], [40, -40]], [5, 10, 5]), gold, fine), solid(circle(4, -58, 12), gold, fine), fill(circle(4, -58, 6.5), vermilion),
    ], 1.05, -5),
  ];
}

/** The child astride, in the measure of the horse. */
const child = () => {
  // The same skin goes to both arms, the leg and the head, so the parts match where they meet.
  const tan = skins.warm, shirt = '#48a8d8';
  // The raised arm and the leg come before the shirt, which hides the shoulder at 30, -132 and the
  // hip at 8, -56. The other arm follows the shirt and crosses in front of it.
  return [
    arm([[30, -132], [66, -150], [84, -186]], { skin: tan, pose: 'open', widths: [25, 22, 17], size: 0.9 }),
    leg([[8, -56], [-22, -22], [-14, 22]], { skin: tan, way: -1, turn: 24, widths: [40, 30, 20] }),
    drape([[-14, -150], [10, -144], [34, -150], [44, -110], [52, -54, 0.3], [10, -38], [-32, -46, 0.3], [-24, -110]], shirt,
      { hems: [[[-36, -52], [10, -43], [56, -60]]] }),
    arm([[-12, -130], [-32, -102], [-54, -98]], { skin: tan, pose: 'rest', way: -1, widths: [25, 22, 17], size: 0.8 }),
    move(8, -198, head({ skin: tan, hair: '#8a4a2c', fringe: 'curls', eyes: 'happy', mouth: 'laugh', turn: -0.4, brows: 2.4 }), 1.15, 6),
  ];
};

/**
 * Petals come in two rings of fourteen. The darker ring is painted first and turned by 13 degrees,
 * about half the step of 25.7, so it shows in the gaps of the bright one. The centre of 0.44 r
 * hides the petal roots at 0.3 r. Seeds turn by 137.5 degrees each time and move out with the
 * square root of their number, which spreads them evenly; the last sits at about 0.37 r, so all
 * stay within the centre. With r 40 that is 14.9 inside 17.6. The stem's length of 170 doesn't
 * scale with r.
 */
const sunflower = ([x, y, r]) => [
  stroke([[x, y], [x + 3, y + 60], [x, y + 170]], '#3f8a4a', r * 0.16), leaf(x + 2, y + r * 1.5, r * 1.1, -24, '#4f9f52'),
  leaf(x + 2, y + r * 1.7, r * 1.1, 204, '#4f9f52'),
  [[13, '#f5a42c'], [0, '#ffd640']].map(([first, colour]) => Array.from({ length: 14 }, (_, i) =>
    fill(put([[0.3, 0], [0.66, -0.15], [1, 0, 0.1], [0.66, 0.15]], x, y, first + i * 360 / 14, r), colour, { stroke: '#b8641c', strokeWidth: 1 }))),
  solid(circle(x, y, r * 0.44), '#7c4428', fine), Array.from({ length: 26 },
    (_, i) => fill(circle(...polar(x, y, i * 137.5, r * 0.073 * Math.sqrt(i + 1)), r * 0.03), '#e0a050')),
];

/**
 * Two sunflowers are painted before the goddess and so stand behind her, while the other five come
 * last and form the foreground. Horse and child share one `move` at 0.56, so they shrink together
 * and the child keeps its seat, 14 along in the horse's measure. Their ground shadow is painted
 * just before them, in card coordinates, and has to be moved separately. The row of leaves at y
 * 808 follows the horse and fills in the foot of the card between the front stems.
 */
export default () => card(19,
  day(), cave(), glow(184, 330, 150, '#ff9a40', 0.7), halo(184, 308, 80, '#ffe9a6'), [[500, 450, 30], [404, 470, 24]].map(sunflower), amaterasu(),
  dab([[340, 746], [420, 750], [500, 746]], 14, '#3f8a4a', { opacity: 0.6 }),
  move(430, 640, [horse({ hair: '#fbd070', way: -1, foal: true, cloth: vermilion, width: 3 }), move(14, 0, child())], 0.56),
  [[40, -70], [104, -110], [110, -50], [190, -120], [200, -40], [262, -130], [350, -60], [400, -110], [450, -130]]
    .map(([x, turn]) => leaf(x, 808, 54, turn, '#3f8a4a')),
  [[62, 748, 40], [146, 772, 32], [232, 784, 26], [312, 768, 32], [504, 774, 34]].map(sunflower));
