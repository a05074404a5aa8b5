// Heads of deities and mortals, drawn around 0, 0: the face is 84 wide and 96 high. Place one with `move`.
import { light, line, mix, paint, shade } from '../../../kit/palette.mjs';
import { brush, circle, curl, ellipse, flip, mirrored, sample } from '../../../kit/path.mjs';
import { body, dab, dabs, fill, inside, pens, solid, stroke } from '../../../kit/draw.mjs';
import { put } from '../../../kit/emblems.mjs';
import { blush } from '../../../kit/parts.mjs';

const pen = { ...pens.scene, width: 1.8, depth: 8 }, { ink } = paint, shine = '#fffaf0';

export const skins = { fair: '#fbd3b4', warm: '#f2b88f', olive: '#dfa272', brown: '#bd7f58' };

/** Points of a face seen from the front, as they lie when it turns to the left (-1) or the right (1). */
export const turned = (points, turn) => points.map(([x, ...rest]) => [x + turn * 13 * Math.max(0, 1 - (x / 46) ** 2), ...rest]);

function eye(side, at, { eyes, look, iris, lashes }) {
  const half = points => at(points.map(([x, y]) => [side * x, y]));
  const flick = (from, to) => lashes && dab(half([from, to]), [2.6, 0.6], ink);
  if (eyes === 'closed') return [dab(half([[9, 6], [14, 11], [21, 11], [29, 4]]), 3.8, ink), flick([26, 7], [32, 9])];
  if (eyes === 'happy') return dab(half([[10, 9], [14, 3], [22, 2], [28, 9]]), 4, ink);
  const top = eyes === 'lowered' ? 2.6 : -2.4, lid = [[9, 7.5], [13, top + 1.2], [20, top], [26, top + 2], [29.5, 6]];
  const white = half([...lid, [26, 11.5], [19, 13.4], [12.5, 12]]), [[middle]] = half([[18.5, 0]]), x = middle + look[0] * 3, y = 5.6 + look[1] * 2.6;
  return [
    fill(white, shine),
    inside(white, fill(ellipse(x, y, 6.6, 7.6), ink), fill(ellipse(x, y + 3.6, 4.6, 3.2), iris), fill(ellipse(x, y + 0.4, 3.3, 3.8), ink),
      fill(circle(x - 2.3, Math.max(y - 2.6, top + 3.6), 2), shine)),
    dab(half(lid), [1, 3, 3.6, 3.4, 2], ink), flick([27, 5], [33.5, 1.5]),
  ];
}

function lips(mouth, at, lip) {
  const dark = mix(lip ?? '#a8484c', ink, 0.4);
  if (mouth === 'laugh') {
    const open = at([[-10, 28, 0.2], [0, 29.5], [10, 28, 0.2], [6, 36.5], [0, 39], [-6, 36.5]]);
    return [fill(open, '#7c2a3e'), inside(open, fill(ellipse(at([[0, 0]])[0][0], 39, 7, 4.5), '#f08a8a'),
      stroke(at([[-9, 28.5], [0, 30], [9, 28.5]]), shine, 3.5))];
  }
  const corner = mouth === 'smile' ? 28.6 : 31;
  return [
    lip && fill(at([[-7.5, corner + 1.2, 0.2], [-2.8, 29.2], [0, 30.2, 0.3], [2.8, 29.2], [7.5, corner + 1.2, 0.2], [4, 35.6], [-4, 35.6]]), lip),
    dab(at([[-10, corner], [-5, 31.8], [0, 32.6], [5, 31.8], [10, corner]]), lip ? 1.8 : 2.6, dark),
  ];
}

// What of the hair lies over the forehead.
const fringes = {
  parted(hair, turn) {
    const at = points => turned(points, turn), strands = [[[6, -50], [24, -38], [40, -12]], [[14, -54], [34, -42], [45, -20]]];
    return [
      solid(at(mirrored([[0, -62], [28, -55], [46, -31], [49, 0], [43, 20, 0.2], [38, -4], [28, -21], [11, -29], [0, -39, 0.1]], 0)), hair, pen),
      dabs([...strands, ...strands.map(points => flip(points))].map(at), 2.6, light(hair, 0.4), { opacity: 0.7 }),
    ];
  },
  swept: (hair, turn) => [
    solid(turned([[0, -63], [31, -54], [48, -28], [46, 2], [41, 10, 0.2], [36, -12], [22, -32, 0.1], [10, -22], [-10, -17, 0.1], [-4, -26, 0.1], [-22, -17],
      [-37, -12, 0.3],
      [-41, 10, 0.2], [-47, 0], [-49, -28], [-31, -54]], turn), hair, pen),
    dabs([[[18, -48], [-4, -36], [-32, -26]], [[8, -54], [-18, -46], [-40, -30]], [[26, -46], [38, -32], [42, -14]]], 2.6, light(hair, 0.4), { opacity: 0.7 }),
  ],
  curls(hair, turn) {
    const locks = turned([[-44, -6, 9], [-41, -23, 13], [-27, -35, 14], [-9, -37, 14], [10, -38, 14], [28, -35, 14], [41, -23, 13], [44, -6, 9]], turn * 0.6);
    return [
      body([[ellipse(0, -42, 38, 20), hair], ...locks.map(lock => [circle(...lock), hair])], pen),
      locks.map(([x, y, r], i) => dab(curl(x, y, r * 0.66, { turn: 200 + i * 20, rounds: 1 }), 2.4, line(hair), { opacity: 0.5 })),
    ];
  },
};

/**
 * A head. `turn`: -1 (to the left) to 1; `look`: where the pupils go, -1 to 1 each way; `eyes`: 'open', 'lowered', 'closed' or 'happy';
 * `mouth`: 'smile', 'calm', 'laugh' or none; `lip`: a colour for painted lips, which brings lashes too; `fringe`: 'parted', 'swept', 'curls' or none.
 * Green skin wants no red `cheeks`.
 */
export function head({ skin = skins.warm, hair = '#5a3440', fringe, turn = 0, look = [turn * 0.6, 0], eyes = 'open', iris = '#a8683f', mouth = 'smile', lip,
  brows = lip ? 2.6 : 3.8, browColour = line(hair), cheeks = true }) {
  const at = points => turned(points, turn), jaw = lip ? 29 : 32;
  const outline = mirrored([[0, -50], [29, -44], [42, -18], [41, 12], [jaw, 35], [12, 46.5], [0, 48]], 0)
    .map(([x, y]) => [x + turn * Math.max(0, y - 8) * 0.19, y]);
  return [
    [-1, 1].filter(side => side * turn < 0.4).map(side => solid(ellipse(side * 42, 9, 6.5, 9.5), skin, { ...pen, depth: 3 })),
    solid(outline, skin, { ...pen, dark: 0.55, grain: 0.25 }),
    [-1, 1].map(side => [
      cheeks && inside(outline, blush(at([[side * 26, 0]])[0][0], 22, 9.5)), eye(side, at, { eyes, look, iris, lashes: Boolean(lip) }),
      brows > 0 && dab(at([[side * 9, -10], [side * 19, -13.5], [side * 30, -9]]), brows, browColour),
    ]),
    dab(at([[3, 12], [5, 19], [2.5, 22], [-2.5, 22]].map(([x, y]) => [x * (turn < 0 ? -1 : 1) + turn * 1.5, y])), 2.4, mix(skin, '#8a3f48', 0.6)),
    mouth && lips(mouth, at, lip), fringe && fringes[fringe](hair, turn),
  ];
}

/** Neck and collarbones, from behind the chin to the shoulders at y 72. Draw it after long hair and before dress and head. */
export const neck = (skin, width = 13) => [
  solid(mirrored([[0, 30], [width, 32, 0.3], [width + 1, 56], [width + 10, 66], [44, 74, 0.4], [40, 104, 0.4], [0, 110]], 0), skin, { ...pen, dark: 0.4 }),
  fill([[-width, 40, 0], [width, 40, 0], [width + 0.5, 54, 0], [2, 57], [-width, 50, 0]], mix(skin, '#a8485c', 0.35)),
];

/** Hair behind the head, falling in waves to `length`; `sway` blows its ends to one side. */
export function longHair(hair, { length = 130, width = 62, sway = 0 } = {}) {
  const blown = points => points.map(([x, y, ...rest]) => [x + sway * (Math.max(0, y) / length) ** 2, y, ...rest]);
  const wave = x => [[x - 10, -10], [x - 5, length * 0.25], [x - 6, length * 0.45], [x + 2, length * 0.7], [x - 6, length * 0.92]];
  return [
    solid(blown(mirrored([[0, -62], [33, -52], [53, -18], [width - 2, length * 0.22], [width - 2, length * 0.45], [width + 8, length * 0.72],
      [width - 6, length],
      [0, length]], 0)), hair, { ...pen, depth: 12 }),
    dabs([width - 4, width - 16].flatMap(x => [wave(x), flip(wave(x))]).map(blown), 3, light(hair, 0.35), { opacity: 0.6 }),
  ];
}

/** A full beard with its moustache, over a head without a mouth; it ends at y = `length`. */
export function beard(colour, { length = 120, turn = 0 } = {}) {
  const at = points => turned(points, turn), down = part => 40 + (length - 40) * part, sides = points => [points, flip(points)].map(at);
  return [
    solid(at(mirrored([[0, 27], [20, 27], [35, 18], [42, 2, 0.2], [48, 24], [46, down(0.15)], [40, down(0.3), 0.2], [39, down(0.48)], [27, down(0.64), 0.2],
      [22, down(0.8)], [0, length, 0.2]], 0)), colour, { ...pen, depth: 10 }),
    dabs([...sides([[36, 40], [33, down(0.25)], [24, down(0.52)]]), ...sides([[17, 52], [19, down(0.45)], [9, down(0.78)]]),
      at([[0, 54], [2, down(0.5)], [0, down(0.88)]])], 3, shade(colour, 0.35), { opacity: 0.6 }),
    fill(at([[-8, 33], [8, 33], [5, 40], [-5, 40]]), '#c9666a'),
    sides([[0, 25, 0.3], [12, 23.5], [24, 31], [36, 32, 0.1], [25, 40], [11, 37], [0, 31, 0.3]]).map(half => solid(half, light(colour, 0.25),
      { ...pen, width: 1.3, depth: 4 })),
  ];
}

/** A spray of laurel along `points`, its leaves in pairs and pointing on. */
export function laurel(points, { count = 6, size = 20, colours = ['#4f9f62', paint.leaf] } = {}) {
  const stem = sample(points, count), blade = [[0, 0, 0.2], [0.45, -0.21], [1, 0, 0.1], [0.45, 0.21]];
  return [
    fill(brush(points, [3, 2]), line(colours[0])),
    stem.slice(0, -1).map(([x, y], i) => {
      const along = Math.atan2(stem[i + 1][1] - y, stem[i + 1][0] - x) * 180 / Math.PI;
      return [-32, 32].map((side, k) => solid(put(blade, x, y, along + side, size), colours[k], { width: 1, depth: 3 }));
    }).reverse(),
  ];
}
