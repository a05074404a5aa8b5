// Things of the house, the shop and the road.
import { line, mix, paint } from '../../kit/palette.mjs';
import { circle, ellipse } from '../../kit/path.mjs';
import { body, dab, dabs, fill, inside, solid, stroke } from '../../kit/draw.mjs';
import { bead, cloud, thread } from '../../kit/parts.mjs';
import { coin, leaf, luckyStar, moon, put } from '../../kit/emblems.mjs';

/** A silk pouch so full that its coins spill. */
export function spill() {
  const silk = '#3fa88f', folds = [[[26, 40], [19, 52], [16, 64]], [[52, 40], [62, 52], [66, 64]], [[34, 41], [32, 50], [32, 58]]];
  // The first three coins come before the pouch, so its mouth covers their lower parts; the last
  // four come after it and lie in front. The thread runs over the place where ruffle and bag meet.
  return [
    coin(28, 17, 10), coin(52, 18, 10), coin(40, 11, 10),
    body([
      [[[40, 38], [24, 38], [12, 28, 0.4], [14, 18], [24, 24, 0.4], [32, 19], [41, 25, 0.4], [50, 19], [57, 24, 0.4], [67, 18], [69, 28, 0.4], [56, 38]], silk],
      [[[40, 34], [55, 38], [72, 54], [77, 74], [67, 87], [40, 91], [14, 87], [4, 73], [9, 54], [26, 38]], silk],
    ]),
    folds.map(points => dab(points, 3.2, '#1b4f63', { opacity: 0.6 })),
    thread([[20, 37], [30, 41], [40, 42], [50, 41], [61, 37]], [40, 43, 5.5], 6),
    coin(74, 60, 9), coin(56, 78, 11), coin(82, 78, 11), coin(69, 84, 10.5),
  ];
}

/** A briefcase before an office tower. */
export function office() {
  const tower = leaf(63, 44, 44, 82, 0, 3), hide = '#b8683f', windows = [49, 60, 71].flatMap(x => [14, 26, 38, 50].map(y => [x, y]));
  // Windows are counted down each column of four, so `i % 5 === 1` lights 1, 6 and 11: a diagonal
  // from the second row of the first column to the last row of the third. The handle comes before
  // the case, whose top edge at y 56 hides its ends at 58.
  return [
    solid(tower, '#6f9bd6'), windows.map(([x, y], i) => fill(leaf(x + 1.5, y, 7, 7.5), i % 5 === 1 ? '#ffe08a' : '#dff0fb')),
    stroke([[26, 58], [26, 48, 0.4], [47, 47, 0.4], [48, 58]], line(hide), 7.5, { transform: 'translate(0.8 1)' }),
    stroke([[26, 58], [26, 48, 0.4], [47, 47, 0.4], [48, 58]], '#d98a4e', 4.5),
    solid(leaf(37, 74, 64, 36, 0, 6), hide),
    inside(leaf(37, 74, 64, 36, 0, 6), fill([[4, 54, 0], [70, 54, 0], [70, 68], [37, 76], [4, 68]], '#d98a4e'),
      dab([[4, 69], [37, 77], [70, 69]], [2, 2, 2], '#7a3a2c')),
    thread([[37, 77], [44, 84], [41, 90]], null, 3.6), bead(37, 76, 6.5),
  ];
}

/** A cup of herb tea. */
export const tea = () => {
  const cup = [[14, 42, 0.3], [44, 45], [74, 42, 0.3], [71, 66], [58, 84], [44, 86], [30, 84], [17, 66]];
  // The handle is stroked twice, a wider dark line under the coloured one, to give it an outline.
  // The cup follows and covers its roots. The tea's ellipse spans x 14 to 74, just the width of
  // the cup's mouth.
  return [
    solid([[8, 82, 0.4], [44, 80], [80, 82, 0.4], [70, 92], [44, 94], [18, 92]], '#d99a5c', { depth: 4 }),
    stroke([[70, 52], [88, 50], [84, 68], [66, 70]], line('#8fcdbb'), 9, { transform: 'translate(0.8 1)' }),
    stroke([[70, 52], [88, 50], [84, 68], [66, 70]], '#a5d8c6', 5.6),
    solid(cup, '#a5d8c6', { depth: 10 }), solid(ellipse(44, 43, 30, 7.5), '#e2a54a', { width: 1.8, depth: 3, ink: '#3f7a78' }),
    solid([[36, 45, 0.1], [40, 34], [55, 28], [66, 30, 0.1], [62, 42], [50, 48]], '#7cc25a', { width: 1.8, depth: 4 }),
    stroke([[38, 44], [50, 39], [61, 32]], '#e6f6b8', 1.8),
    dabs([[[28, 32], [22, 24], [30, 16], [25, 6]], [[42, 26], [37, 18], [45, 11], [41, 3]]], 5, '#b9aed8'),
    thread([[18, 66], [30, 71], [44, 72.5], [58, 71], [70, 66]], [44, 73, 5], 4),
  ];
};

/** A dream over an embroidered pillow. */
export const dream = () => [
  solid([[10, 68, 0.6], [26, 62], [48, 67], [70, 62], [86, 68, 0.6], [89, 79], [84, 90, 0.6], [68, 93], [28, 93], [12, 90, 0.6], [7, 79]], '#f7c1c4',
    { depth: 8 }),
  solid(ellipse(81, 78.5, 8, 11.5), '#5fb3a2', { width: 1.8, depth: 3 }), stroke(circle(81, 78.5, 4), '#ffe08a', 2),
  dab([[17, 72], [34, 68], [54, 68]], 3.4, '#fffaf0'),
  thread([[66, 64], [69, 78], [66, 92]], null, 4),
  cloud([[24, 34, 17], [44, 24, 20], [66, 30, 18], [76, 40, 12], [48, 40, 17]], '#8d9be6', { depth: 8, width: 2.2 }),
  [[40, 58.5, 3.6], [33, 63, 2.4]].map(puff => solid(circle(...puff), '#8d9be6', { width: 1.4, depth: 2 })), moon(50, 31, 15, -35), luckyStar(23, 33, 7),
  luckyStar(74, 34, 5.5),
];

/** A shop with its awning out. */
export function shop() {
  // Each stripe is 12.4 wide at the top and 17 at the bottom, so the awning spreads. The steps
  // must equal those widths to keep neighbours joined: the first ends at 29.4 above and 18 below,
  // where the second begins. Even stripes are red, so both outer ones are.
  const awning = Array.from({ length: 5 }, (_, i) => [[[17 + i * 12.4, 14, 0], [29.4 + i * 12.4, 14, 0], [26 + i * 17 - 8, 38, 0.3], [17.5 + i * 17 - 8, 44],
    [9 + i * 17 - 8, 38, 0.3]], i % 2 ? '#fff3dc' : '#f0674e']);
  // The awning follows the wall and hides its upper edge at y 34; the board after it covers the
  // tops of the stripes at 14.
  return [
    solid([[9, 34, 0.1], [83, 34, 0.1], [83, 90, 0.1], [9, 90, 0.1]], '#fbe0b0', { ink: '#7a4638' }),
    solid(leaf(28, 60, 28, 24, 0, 2), '#8fd0e6', { width: 2, depth: 4, ink: '#7a3a2c' }), dab([[19, 64], [28, 52]], 3, '#fff'),
    solid([[50, 49, 0.3], [74, 49, 0.3], [74, 90, 0], [50, 90, 0]], '#4f9a8c', { width: 2, depth: 5 }), fill(circle(54, 70, 2.2), paint.gold),
    body(awning, { ink: '#8a2f3c', depth: 6 }), solid(leaf(47, 12, 70, 8, 0, 2), '#b0603f', { depth: 2 }),
    solid(leaf(46, 92, 84, 6, 0, 2), '#a9a1bd', { width: 1.8, depth: 2 }), coin(26, 82, 11), coin(10, 86, 9), coin(80, 82, 12),
  ];
}

/** A loaded cart on a day without spirits. */
export const movingDay = () => {
  // All parts are joined into one text. The spokes need `join('')`, since adding an array to text
  // would put commas between them. Three lines through the middle, 60 degrees apart, make six
  // spokes.
  const wheel = (x, y, r) => solid(circle(x, y, r), '#a5653f', { depth: 4 }) + fill(circle(x, y, r * 0.66), '#f3d3a0')
    + [0, 60, 120].map(turn => stroke(put([[-r * 0.66, 0], [r * 0.66, 0]], x, y, turn), '#a5653f', 2.4)).join('') + bead(x, y, r * 0.26);
  // The load comes before the cart's bed, which covers the foot of the chest, and the wheels come
  // last. The calendar's dots are placed with the same middle 57, 41 and turn 6 as its sheet and
  // must move with it. Dot 4 is the centre of the nine.
  return [
    stroke([[70, 68], [84, 62], [94, 48]], line('#a5653f'), 7, { transform: 'translate(0.7 1)' }), stroke([[70, 68], [84, 62], [94, 48]], '#c98a4c', 4.2),
    solid(leaf(22, 51, 30, 30, 0, 3), '#b8603f', { depth: 5 }), stroke([[9, 50], [35, 50]], '#7a3a2c', 2),
    [[22, 43], [22, 57]].map(([x, y]) => fill(circle(x, y, 2.4), paint.gold)),
    solid(leaf(21, 31, 30, 10, 0, 4), '#8fa2ea', { depth: 3 }), solid(leaf(22, 21.5, 26, 10, 0, 4), '#f7b9c0', { depth: 3 }),
    stroke([[13, 22], [29, 22]], '#fff0ee', 2),
    solid(leaf(57, 41, 36, 42, 6, 3), '#fff3dc', { ink: '#7b5b8c' }), fill(leaf(58.6, 25.6, 34, 9, 6, 2), '#3d9f86'),
    [0, 1, 2].flatMap(i => [0, 1, 2].map(j => put([[-10 + i * 10, -4 + j * 9]], 57, 41, 6)[0])).map(([x, y], i) => fill(circle(x, y, 3),
      i === 4 ? '#f0674e' : '#cdbcd8')),
    solid(leaf(42, 68, 78, 10, 0, 3), '#e0a05c', { depth: 3 }), thread([[5, 62], [24, 65], [44, 62], [64, 65], [79, 61]], null, 3.4), wheel(28, 79, 14),
    wheel(64, 79, 14),
  ];
};

/** Body, heart and mind: three waves through each other. */
export const waves = () => {
  const wave = (phase, colour) => {
    // The 17 points run from x 7 to 88.6 and swing 29 either way around y 47, over slightly more
    // than one full turn. With phase 0 the line starts at 47 and ends near 56.
    const points = Array.from({ length: 17 }, (_, i) => [7 + i * 5.1, 47 + Math.sin(i / 16 * Math.PI * 2.1 + phase) * 29]);
    // Three strokes from back to front: a dark one 15 wide, the colour 11 wide, and a thin light
    // one moved up and left as a shine.
    return stroke(points, line(colour), 15, { transform: 'translate(0.8 1.2)' }) + stroke(points, colour,
      11) + stroke(points.map(([x, y]) => [x - 0.8, y - 2.6]), mix(colour, '#fffaf0', 0.55), 2);
  };
  // The phases are about a third of a turn apart, which keeps the waves from running on top of
  // each other. Within this function `body` is a finished wave and hides the imported function of
  // that name.
  const [body, heart, mind] = [wave(0, '#f2805c'), wave(2.1, '#58b39c'), wave(4.2, '#7f8fe8')];
  // Drawn in turn, `mind` would lie over the others everywhere. Repeating `body` only between x 34
  // and 62 brings it to the front there, so the waves look interlaced.
  return [body, heart, mind, inside('M34 0H62V96H34Z', body)];
};
