// The fortune-teller's room, 540 × 960. Everything stands at the far edge of the table: the cloth stays quiet for the cards and the text.
import { paint } from '../../kit/palette.mjs';
import { circle, curl, ellipse, flip, polygon, star } from '../../kit/path.mjs';
import { backdrop, dab, dabs, fade, fill, glow, group, inside, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { around, coin, crescent, polar } from '../../kit/emblems.mjs';
import { stars, thread } from '../../kit/parts.mjs';
import { peak } from '../home.mjs';
import { orb } from './orb.mjs';

/**
 * Paints one frame of the room from back to front: wall and window, curtains, table, ball,
 * candles, mist, and what lies at the near edge. `room` turns the phase into the ball's spin and
 * light, the candles' sway and the mist's drift, while the other parts stay still. The room is
 * symmetric about x = 270 where `both` is used, though window and ball sit slightly to the right
 * of that.
 */
const pen = { ...pens.scene, width: 1.5, depth: 8, ink: '#170d35' }, { gold } = paint, timber = '#3c2140', both = points => [points, flip(points, 270)];
// The screen lays its touch area here: 51 % of the width across, 21 % of it down, 30 % of it wide.
const ball = [275.4, 113.4, 81];

function wall() {
  // Used as sky, as clip and as frame. The hills run wider than the opening, so they rely on the
  // clip.
  const window = circle(275, 118, 138);
  // Uprights at 0, 18 and so on to 540, with seven rails across. The lattice covers the whole
  // wall, and the window is painted over it.
  const bars = Array.from({ length: 31 }, (_, i) => `M${i * 18} 0V240`).join('') + [24, 38, 52, 108, 122, 136, 192].map(y => `M0 ${y}H540`).join('');
  return [
    fill('M0 0H540V260H0Z', fade([[0, '#2e2260'], [1, '#6a4478']])), stroke(bars, timber, 2.6),
    inside(window, fill(window, fade([[0, '#0f0c34'], [0.7, '#34307e']])),
      stars([[176, 62, 4], [204, 24, 3], [160, 108, 2.4], [350, 26, 4], [384, 74, 3], [372, 112, 2.4], [240, 12, 2], [312, 14, 2.4]]),
      [[160, 142], [392, 134], [204, 160], [350, 162]].map(([x, top]) => peak(x, top, 84, 240, '#262064', { width: 0, depth: 8 }))),
    stroke(window, pen.ink, 14), stroke(window, '#6e3c50', 10), stroke(circle(275, 118, 133), gold, 1.2, { opacity: 0.7 }),
  ];
}

const curtains = () => [0, 1].map(side => {
  // Picks the left shape for side 0 and its reflection for side 1, so both curtains come from one
  // set of points.
  const of = points => both(points)[side];
  // The tassel's point goes through `of` by itself and gets its radius of 4.5 afterwards, because
  // the thread wants x, y and size in one list.
  return [
    solid(of([[-10, -10, 0], [112, -10, 0], [92, 44], [54, 98], [22, 126, 0.3], [34, 190], [40, 260, 0], [-10, 260, 0]]), '#74284f', { ...pen, depth: 14 }),
    dabs([[[84, -6], [62, 60], [16, 122]], [[52, -6], [38, 60], [10, 120]], [[20, -6], [14, 60], [4, 118]], [[12, 132], [18, 190], [20, 250]]].map(of), 7, '#38143e',
      { opacity: 0.6 }),
    stroke(of([[106, -8], [87, 42], [51, 94], [20, 121]]), gold, 1.6), thread(of([[-4, 122], [12, 129], [25, 125]]), [...of([[24, 128]])[0], 4.5], 3.5),
  ];
});

function table() {
  // The table's far edge, lowered by `drop`. The cloth and its trims at 12 and 19 share this
  // curve, so they stay parallel when it is changed.
  const edge = drop => [[-20, 250 + drop], [110, 208 + drop], [270, 196 + drop], [430, 208 + drop], [560, 250 + drop]];
  // The cloth runs on to y 980 and past both sides, which keeps its outline outside the 540 by 960
  // picture.
  const cloth = [...edge(0), [560, 980, 0], [-20, 980, 0]], faint = { opacity: 0.13 };
  return [
    fill(cloth, fade([[0, '#4a2c7c'], [0.2, '#2f1d5e'], [0.6, '#20144a'], [1, '#130c2e']])), stroke(edge(0), '#9a6cc0', 2),
    stroke(edge(12), gold, 1.4, { opacity: 0.55 }), stroke(edge(19), gold, 2.4, { opacity: 0.45, strokeDasharray: '0 9' }),
    group(faint, [236, 228, 176, 96].map(r => stroke(circle(270, 590, r), gold, 1.4)), stroke(star(270, 590, 172, { points: 8, waist: 0.56 }), gold, 1.2),
      around(270, 590, 202, 16).map(([x, y], i) => fill(i % 2 ? star(x, y, 8) : crescent(x, y, 13, i * 22.5 - 90), gold)),
      Array.from({ length: 24 }, (_, i) => dab([40, 60, i % 2 ? 72 : 88].map(far => polar(270, 590, i * 15, far)), 3, gold)), stroke(circle(270, 590, 30), gold, 2),
      [[44, 350, 20], [76, 338, 13], [40, 800, 18]].flatMap(([x, y, r]) => both(curl(x, y, r))).map(points => dab(points, [1, 3, 2], gold))),
    fill(ellipse(282, 238, 92, 12), '#170d35', { opacity: 0.55 }),
  ];
}

/** A candle in a brass dish, its foot at x, y; `sway` is -1 to 1. */
function candle(x, y, height, sway) {
  // A sway of -1 to 1 makes the flame 24 to 30 high.
  const top = y - height, tall = 27 + 3 * sway;
  // Offsets from the wick, scaled by `size`. The tip moves three times as far as the sides and the
  // foot not at all, so the flame leans instead of sliding: at sway 1 the tip is 3 to the right,
  // and 1.86 in the inner flame of 0.62. `soft` carries a corner's optional third number through
  // unchanged.
  const flame = size => [[0, 0], [-6, -7], [-3.5 + sway, -tall * 0.6], [sway * 3, -tall, 0.1], [4.5 + sway, -tall * 0.55], [6, -7]]
    .map(([dx, dy, ...soft]) => [x + dx * size, top - 3 + dy * size, ...soft]);
  return [
    solid([[x - 20, y - 5, 0.3], [x + 20, y - 5, 0.3], [x + 11, y + 5], [x - 11, y + 5]], '#d9a24f', { ...pen, depth: 4 }),
    solid([[x - 9, top, 0.4], [x, top + 2], [x + 9, top - 1, 0.4], [x + 10, y - 4, 0.3], [x - 10, y - 4, 0.3]], '#f8e2c0', { ...pen, depth: 6, ink: '#6a3a50' }),
    dabs([[[x - 5, top + 1], [x - 5, top + 9], [x - 5, top + 17]], [[x + 3, top + 1], [x + 3, top + 6], [x + 3, top + 10]]], 4.5, '#fffaf0'),
    glow(x, top - 14, 84 + 5 * sway, '#ff9a4a', 0.55 + 0.06 * sway), stroke(`M${x} ${top + 1}v-7`, timber, 1.4),
    fill(flame(1), '#ffb64f'), fill(flame(0.62), '#fff8dc'),
  ];
}

/**
 * One crystal drawn three times about a common foot. The nearly upright one is the largest and
 * comes last, so it stands in front of the two that lean aside.
 */
const crystals = (x, y, colour, size) => move(x, y, [[-34, 0.7], [30, 0.78], [-3, 1]].map(([turn, scale]) => move(0, 0, [
  solid(polygon([[-6, 0], [-9, -28], [0, -42], [9, -28], [6, 0]]), colour, { ...pen, width: 1, depth: 5 }),
  fill(polygon([[-6, 0], [-9, -28], [0, -42], [-1, -26]]), '#fff', { opacity: 0.4 }),
], scale, turn)), size);

const nearEdge = () => group({ opacity: 0.8 },
  thread([[-10, 880], [40, 900], [96, 934], [140, 922], [126, 902], [110, 924], [170, 948], [300, 940], [400, 950], [470, 926], [550, 930]], [300, 940, 5], 2.4),
  crystals(34, 950, paint.violet, 1.5), coin(492, 898, 15), coin(516, 874, 13));

/** The room; `phase`, 0 to 1, goes once through the film's loop. */
export default function room(phase = 0) {
  // `beats` must be whole for the loop to close, while `late` may be any fraction as it shifts the
  // start alone.
  const wave = (beats, late = 0) => Math.sin(2 * Math.PI * (beats * phase + late));
  // Each wisp fades in, drifts and fades out within one loop.
  const mist = [[70, 232], [330, 252], [170, 262], [440, 226], [250, 244], [20, 276]].map(([x, y], i) => {
    // The six wisps are a sixth of the loop apart, so they do not fade together.
    const age = (phase + i / 6) % 1;
    // The opacity is 0 at age 0 and at age 1, which hides the jump back after a drift of 56 to the
    // right and 8 up.
    return fill(ellipse(x + 56 * age, y - 8 * age, 110, 17),
      fade([[0, '#e4d8ff', 0.24 * Math.sin(Math.PI * age) ** 2], [1, '#e4d8ff', 0]], { ball: [0.5, 0.5, 0.5] }));
  });
  // The ball turns 120 degrees per loop, which is enough because its three arms are alike, and its
  // light swings between 0.2 and 0.8. The candles' two waves have weights of 0.6 and 0.4, so the
  // sway stays within -1 to 1, and their beats of 4 to 6 and 11 are whole. The dark fade comes
  // last to cover everything towards the edges.
  return [
    backdrop('#130c2e'), wall(), curtains(), table(), glow(275, 250, 260, '#8a58d0', 0.3),
    orb(...ball, 120 * phase, 0.5 + 0.3 * wave(1)),
    [[92, 228, 84], [56, 246, 52], [124, 238, 36], [452, 230, 76], [488, 248, 46]]
      .map(([x, y, height], i) => candle(x, y, height, 0.6 * wave(4 + i % 3, i * 0.37) + 0.4 * wave(11, i * 0.61))),
    crystals(410, 238, '#a98ae6', 0.95), crystals(166, 234, paint.celadon, 0.6), mist, nearEdge(),
    fill('M0 0H540V960H0Z', fade([[0.55, '#0c0818', 0], [1, '#0c0818', 0.6]], { ball: [0.5, 0.36, 0.8] })),
  ];
}
