// IV: Zeus on a stone throne with rams' heads, sceptre and orb in his hands, his eagle above him in the storm.
import { paint } from '../../kit/palette.mjs';
import { bolt, brush, circle, curl, ellipse, flip, mirrored, star } from '../../kit/path.mjs';
import { backdrop, body, dab, dabs, fill, glow, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { wing } from '../../kit/figure.mjs';
import { cloud, eye, halo, thread } from '../../kit/parts.mjs';
import { bodice, drape, lap, sleeve } from './parts/cloth.mjs';
import { beard, head, laurel, skins } from './parts/head.mjs';
import { arm, bangle, fist, hand, limb, toes } from './parts/limbs.mjs';
import { block, peaks } from './parts/scenery.mjs';

/**
 * `fine` is a copy of `pen` with a thinner line and less depth; changing it leaves the large
 * shapes alone.
 */
const pen = pens.scene, fine = { ...pen, width: 1.5, depth: 5 }, { gold } = paint, skin = skins.olive, silver = '#f4f0f6', stone = '#7a84ac',
  purple = '#b02f66',
  linen = '#fbeedb', brown = '#8a5236';
/**
 * Gives the shape and its mirror image across x 280, in that order: a point at x 30 has its
 * partner at 530. `eagle` relies on the order, as it tells the wings apart by their index.
 */
const both = points => [points, flip(points, 280)];

function storm() {
  // These two are drawn separately and not mirrored with `both`, so the sides of the sky differ a
  // little.
  const flashes = [[[66, 236], [82, 290], [56, 304], [80, 364], [60, 376], [74, 440]],
    [[478, 236], [456, 296], [486, 308], [462, 368], [482, 380], [470, 446]]];
  // The bolts start at y 236 and are drawn before the lower clouds, which cover their upper ends,
  // so they seem to break out of them. The glows at x 90 and 470 lie behind the bolts.
  return [
    backdrop('#1c2c54', '#24487a', '#4a6a9c', '#f6a868', '#f08a4a'), glow(90, 300, 130, '#8fd0ff', 0.8), glow(470, 300, 130, '#8fd0ff', 0.8),
    glow(280, 130, 210, '#bfe0ff', 1),
    flashes.map(flash => fill(bolt(flash, 17), '#fff8d0')),
    both([[30, 160, 44], [84, 110, 40, 200], [140, 64, 38, 120]]).map(puffs => cloud(puffs, '#34466e', { curls: '#6f8cba' })),
    both([[36, 240, 34, 160], [86, 226, 34, 220], [132, 246, 26, 90], [164, 256, 20]]).map(puffs => cloud(puffs, '#5a7099', { curls: '#ffe9b8' })),
    peaks([[74, 462, 170], [490, 456, 170]], 680, '#c9623f', { mist: '#f0a060', snow: '#f6b888' }), peaks([[50, 590, 190], [512, 580, 190]], 800, '#8a3f44'),
  ];
}

/** The eagle, its feet at 280, 196. */
function eagle() {
  // The head turns to the left and so is drawn whole, while the trunk is mirrored across x 280.
  // The toes end at y 191, just at the upper edge of the throne's top slab at 190; raise the slab
  // and the eagle has to move too.
  return [
    both([[296, 134], [326, 108], [358, 98], [388, 98]]).map((edge, left) => {
      // `left` is the index from `map`: 0 for the right wing, 1 for the mirrored one. The
      // feathers' angles need mirroring as well, by 180 - a: 76 and 4 stay as they are on the
      // right and become 104 and 176 on the left.
      const angle = (...list) => list.map(a => left ? 180 - a : a);
      // The brown stroke along the edge comes after the feathers and covers their roots.
      return [
        wing(edge, [{ count: 9, width: 17, colours: ['#6a3c30', '#7c4832'], length: [48, 70], angle: angle(76, 4) },
          { count: 9, width: 16, colours: ['#b8763f', '#c98a4c'], length: [26, 34], angle: angle(76, 8) }]),
        solid(brush(edge, [20, 20, 16, 10]), brown, fine),
      ];
    }),
    solid(mirrored([[280, 104], [302, 120], [305, 150], [294, 180], [280, 184]], 280), brown, pen),
    dabs([[272, 146], [288, 146], [280, 160]].map(([x, y]) => [[x - 6, y], [x, y + 5], [x + 6, y]]), 2.6, '#e0a860'),
    [268, 292].map(x => body([-6, 0, 6].flatMap(d => limb([[x, 178], [x + d, 191]], [6, 5], gold)), { width: 1, depth: 2 })),
    solid([[262, 84], [280, 68], [298, 78], [302, 106], [304, 128, 0.1], [292, 122, 0.1], [282, 136, 0.1], [272, 122, 0.1], [258, 128, 0.1], [262, 104]],
      '#dca458', { ...fine, ink: '#4a3a5a' }),
    solid([[266, 83, 0.3], [250, 84], [242, 94], [245, 105, 0.1], [252, 98], [268, 99, 0.3]], '#ffe9a6', { ...fine, depth: 3 }), eye(276, 87, 4.2),
    dab([[268, 82], [276, 80], [285, 81]], 2.8, '#4a3a5a'),
  ];
}

/** A ram's head carved in stone, around 0, 0. */
const ram = () => [
  [-1, 1].map(side => {
    // The right horn starts at -140 and the left at -40, which are mirror images across the
    // vertical, and `way` reverses the winding to match. The face is drawn later and covers the
    // inner side of both.
    const horn = curl(side * 27, -2, 24, { turn: side > 0 ? -140 : -40, way: side, rounds: 1.15 });
    return solid(brush(horn, [17, 15, 11, 6]), '#e9bd6c', fine);
  }),
  solid(mirrored([[0, -26], [17, -20], [21, 0], [14, 22], [10, 36], [0, 40]], 0), '#d3d2e2', fine),
  body([[-10, -22, 8], [0, -25, 9], [10, -22, 8], [0, -16, 7]].map(tuft => [circle(...tuft), '#ecebf4']), { ...fine, width: 1, depth: 3 }),
  [-1, 1].map(side => dab([[side * 5, 2], [side * 10, 6], [side * 17, 1]], 2.8, '#4a4470')),
  stroke('M-5 23l5 4l5 -4M0 27v5m-5 1q5 2 5 -1q0 3 5 1', '#4a4470', 1.8),
];

/**
 * One repeat of the key pattern moves 14 - 6 + 15.5 = 23.5 to the right and returns to its height,
 * so ten lead from x 164 to 399, within the slab that ends at 406. Block and grooves of a post are
 * strings joined with `+`. The grooves start at y 610 to leave room for the rams' heads above
 * them.
 */
const throne = () => [
  block(164, 204, 396, 740, stone, { depth: 20 }), block(154, 190, 406, 218, '#9ca2c0'),
  stroke(`M164 211${'v-13h14v8h-6v5h15.5'.repeat(10)}`, '#3c4068', 2),
  [104, 386].map(x => block(x, 520, x + 70, 740, stone, { depth: 14 }) + stroke(`M${x + 20} 610v104m15 0v-104m15 0v104`, '#3c4068', 3, { opacity: 0.6 })),
  block(90, 730, 470, 758, '#9ca2c0'), block(70, 756, 490, 790, stone),
];

function zeus() {
  const mane = [[-46, -20, 20], [-52, 10, 19], [-50, 40, 19], [46, -20, 20], [52, 10, 19], [50, 40, 19]];
  // The left spray alone; its flipped copy makes the right one. They stop at x -10 and 10, which
  // leaves a gap over the brow.
  const wreath = [[-54, -14], [-42, -42], [-10, -56]];
  // The purple cloth lies over bodice, lap and the arm with the orb, so it has to follow them.
  // Sceptre and orb come before the hands that hold them. The bolts on the lap stand 32 apart from
  // x 200 to 360, evenly about 280. Head, mane and beard are built around 0, 0 and moved as one;
  // the mouth is left out, and the beard goes on after the head.
  return [
    toes(280, 722, skin, 34),
    arm([[216, 392], [176, 462], [136, 440]], { skin, widths: [38, 31, 20] }), sleeve([220, 388], [196, 432], linen, { width: 52 }),
    drape(bodice(280, 300, 68, 52), linen, { folds: [[[236, 400], [246, 450], [250, 490]], [[260, 440], [266, 470], [268, 490]]] }),
    lap(280, 490, 720, purple, { width: 100, pattern: [200, 232, 264, 296, 328,
      360].map(x => fill(bolt([[x + 4, 664], [x - 4, 677], [x + 4, 679], [x - 4, 694]], 8), gold)) }),
    arm([[344, 392], [384, 470], [404, 474]], { skin, widths: [38, 30, 19] }),
    drape([[312, 362], [350, 368], [376, 404], [388, 450, 0.2], [346, 470], [320, 504], [226, 506, 0.2], [226, 480, 0.2], [284, 440]], purple,
      { folds: [[[340, 390], [310, 452], [250, 492]], [[356, 400], [346, 446], [316, 484]]], hems: [[[314, 366], [288, 442], [224, 486]]] }),
    body(limb([[121, 530], [120, 330]], [9, 9], gold), { ...fine, depth: 3 }), glow(120, 314, 44, '#fff0b8', 0.7),
    solid(star(120, 312, 28, { points: 8, waist: 0.5 }), gold, fine), solid(circle(120, 312, 9), paint.sky, fine),
    bangle(148, 450, 34, 27), fist(121, 434, { skin, size: 1.15 }), thread([[114, 350], [126, 352], [136, 372], [132, 394]], [132, 396, 5], 3.5),
    glow(420, 436, 70, '#ffe08a', 0.6), solid(circle(420, 438, 28), gold, { ...pen, depth: 12 }), stroke('M393 440q27 12 54 0M420 411v34', '#b8742a', 3),
    fill(ellipse(409, 426, 6, 4), '#fffaf0'),
    solid(circle(420, 405, 6), gold, fine), hand(398, 474, -10, { skin, pose: 'rest', size: 1.05 }),
    move(280, 300, [
      body(mane.map(lock => [circle(...lock), '#dcd8ea']), pen),
      head({ skin, hair: silver, fringe: 'parted', mouth: null, brows: 7, browColour: '#8f88ac', eyes: 'lowered', look: [0, 0.3], iris: paint.sky }),
      beard(silver, { length: 136 }), [wreath, flip(wreath)].map(spray => laurel(spray, { count: 4, size: 28, colours: [paint.ochre, gold] })),
    ], 1.08),
  ];
}

/**
 * The halo shares the head's centre at 280, 300. The rams come last, in front of the posts: at
 * 1.08 a head set at y 556 reaches down to about 599, clear of the grooves at 610.
 */
export default () => card(4, storm(), throne(), halo(280, 300, 80, '#ffe9a6'), eagle(), zeus(), [136, 424].map(x => move(x, 556, ram(), 1.08)));
