// VII: winged Nike lifts the laurel wreath on a golden chariot, drawn by a black and a white sphinx away from the city walls.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, flip, mirrored, polygon, star } from '../../kit/path.mjs';
import { backdrop, dabs, fade, fill, glow, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { polar } from '../../kit/emblems.mjs';
import { wing } from '../../kit/figure.mjs';
import { cloud, halo, thread } from '../../kit/parts.mjs';
import { bodice, drape } from './parts/cloth.mjs';
import { head, laurel, longHair, neck, skins } from './parts/head.mjs';
import { arm, bangle, fist } from './parts/limbs.mjs';
import { block } from './parts/scenery.mjs';
import { sphinx } from './parts/sphinx.mjs';

const pen = pens.scene, fine = { ...pen, width: 1.5, depth: 5 }, { gold } = paint, skin = skins.olive, hair = '#4a2a3c', white = '#fffaf2', coral = '#ee6a4a',
  wall = '#f0cfae',
  lapis = '#2f4fa8';
/**
 * Mirrors across the card's middle, x = 280, so 40 becomes 520. The order of the pair matters,
 * since wings() takes index 1 to be the left-hand copy.
 */
const both = points => [points, flip(points, 280)];

function city() {
  const tower = (x, top) => [
    block(x - 20, top, x + 20, 600, wall), solid(polygon([[x - 27, top + 2], [x, top - 40], [x + 27, top + 2]]), coral, fine),
    fill(`M${x - 5} ${top + 40}v-16a5 5 0 0 1 10 0v16z`, '#8a5a6a'),
  ];
  // One merlon and its gap take 14 + 12 = 26, and 20 of them fill the 520 from x = 20 to 540. A
  // brick with its joint takes 34, so the middle row starts 17 further right to stagger the
  // joints. The ground starts at 590 and covers the foot of the wall.
  return [
    backdrop('#1746b0', '#2f86e0', '#9fdcf4', '#fff0cf', '#fff0cf'),
    cloud([[330, 110, 18], [360, 98, 26, 200], [394, 108, 22, 120], [420, 116, 14]], '#eef8ff', { curls: '#8fc0f0', ink: '#5a94e0', dark: 0.3 }),
    both([[40, 470, 40, 200], [96, 480, 34], [150, 490, 34]]).map(puffs => cloud(puffs, '#f6fbff', { curls: '#b4d4f0', ink: '#74a4e0' })),
    solid(`M20 600V500${'h14v12h12v-12'.repeat(20)}V600Z`, '#e6b894', fine), [[66, 462], [494, 462]].map(place => tower(...place)),
    stroke([530, 552, 574].map((y, row) => `M${20 + row % 2 * 17} ${y}${'h22m12 0'.repeat(16)}`).join(''), '#b8846c', 2.5, { opacity: 0.6 }),
    fill('M20 590H540V800H20Z', fade([[0, '#e9b872'], [1, '#b8683f']])), fill(ellipse(280, 760, 240, 26), '#6a3450', { opacity: 0.35 }),
  ];
}

const wings = () => both([[306, 340], [364, 304], [392, 232], [440, 186]]).map((edge, left) => {
  // Angles do not pass through flip, so the left wing mirrors them here: 76 becomes 104 and -34
  // becomes 214.
  const angle = (...list) => list.map(a => left ? 180 - a : a);
  // The rows go from the longest feathers to the shortest, so that each shorter row lies over the
  // one before. The gold band along the edge then covers their roots.
  return [
    wing(edge, [
      { count: 15, width: 27, colours: [white, '#e9eefb'], length: [100, 100], angle: angle(76, -34) },
      { count: 16, width: 22, colours: ['#fff3dc'], length: [66, 62], angle: angle(76, -36) },
      { count: 20, width: 18, colours: ['#ffe3a0'], length: [36, 34], angle: angle(76, -38) },
    ]),
    solid(brush(edge, [22, 20, 17, 9]), gold, fine),
  ];
});

/** The wreath of victory, open at the top. */
const wreath = (x, y, r) => [
  glow(x, y, r * 2.2, '#bfe8ff', 0.9),
  [1, -1].map(side => laurel([0, 40, 80, 120, 160].map(turn => polar(x, y, 90 + side * turn, r)), { count: 7, size: 22, colours: ['#5fae5c', '#b4d468'] })),
];

function nike() {
  // The head group is split into three so that the hair falls behind the arms and the bodice lies
  // over them. All three calls must keep the same 280, 262 and 0.92, or the head leaves the neck.
  // The wreath's lowest point is 136 + 42 = 178, and the fist at 184 is drawn after it to grip it
  // there.
  return [
    move(280, 262, [longHair(hair, { length: 110, width: 54, sway: 34 }), neck(skin)], 0.92),
    arm([[240, 340], [198, 278], [188, 200]], { skin, widths: [27, 22, 15] }), bangle(190, 216, -96, 21),
    drape([[248, 410], [312, 410], [338, 500, 0], [222, 500, 0]], coral,
      { folds: [-24, 0, 24].map(d => [[280 + d * 0.7, 430], [280 + d, 460], [280 + d * 1.5, 500]]) }),
    move(280, 262, drape(bodice(0, 0, 48, 35), coral, {
      hems: [[[-30, 64], [-16, 88], [0, 97], [16, 88], [30, 64]]],
      folds: [[[-36, 96], [-20, 136], [-14, 176]], [[36, 96], [20, 136], [14, 176]], [[0, 110], [0, 140], [0, 176]]],
    }), 0.92),
    solid(brush([[246, 424], [280, 430], [314, 424]], [12, 12]), gold, fine),
    arm([[322, 344], [356, 404], [310, 440]], { skin, widths: [26, 22, 15] }), solid(circle(320, 333, 9), gold, fine), solid(circle(246, 328, 9), gold, fine),
    wreath(190, 136, 42), fist(186, 184, { skin, turn: 80, size: 0.95 }),
    move(280, 262, [
      head({ skin, hair, fringe: 'parted', lip: '#cf4a56', brows: 3.2 }),
      solid(brush([[-46, -22], [-26, -42], [0, -48], [26, -42], [46, -22]], [6, 10, 10, 6]), gold, fine),
      solid(star(0, -54, 17, { points: 5, waist: 0.5 }), gold, { ...fine, depth: 3 }),
    ], 0.92),
  ];
}

function chariot() {
  const front = mirrored([[280, 486], [330, 480], [382, 458, 0.2], [388, 540], [366, 630], [280, 668]], 280);
  // The wheels precede the car, which overlaps them. A spoke is a full diameter, from -86 to 86
  // along its turn, so four turns give eight arms; 0.36 squeezes them to 31 across, to fit the rim
  // of 32 by 90. The sun's feathers are flattened into one list for both() and then cut back into
  // strokes of three points.
  return [
    [142, 418].map(x => [
      [0, 45, 90, 135].map(turn => [-1, 1].map(end => polar(0, 0, turn, end * 86)).map(([u, v]) => [x + u * 0.36, 596 + v])).map(spoke => stroke(spoke,
        '#a8562e', 5)),
      stroke(ellipse(x, 596, 32, 90), '#8a4a2c', 15), stroke(ellipse(x - 1, 595, 32, 90), gold, 9),
    ]),
    solid(front, '#f6bd4a', { ...pen, depth: 20 }), solid(brush([[176, 458], [230, 480], [280, 487], [330, 480], [384, 458]], [14, 14]), '#ffe3a0', fine),
    stroke([[184, 484], [232, 504], [280, 510], [328, 504], [376, 484]], lapis, 7),
    // A winged sun on the shield of the car.
    both([0, 1, 2].flatMap(i => [[298, 548 + i * 8], [326 - i * 4, 546 + i * 11], [356 - i * 12, 532 + i * 17]])).map(points => dabs([0, 3,
      6].map(i => points.slice(i, i + 3)), 10, lapis)),
    solid(circle(280, 556, 20), coral, fine), stroke(circle(280, 556, 14), gold, 2), fill(star(280, 616, 18), '#fff3cf'),
  ];
}

/**
 * The chariot hides the hem of the dress, so it follows nike(). The reins run over the car, the
 * fist covers the place where they start, and the sphinxes come last, in front of everything.
 */
export default () => card(7,
  city(), halo(280, 254, 72, '#fff3c4'), wings(), nike(), chariot(),
  [[[298, 446], [250, 520], [196, 640]], [[300, 446], [332, 530], [366, 640]]].map(rein => thread(rein, null, 4)), fist(297, 444, { skin, size: 0.95 }),
  move(160, 604, sphinx('#3c3560', lapis, { marks: gold, ink: '#170d35', way: -1 }), 0.86),
  move(400, 604, sphinx('#fff3e3', '#2fa596', { ink: '#8a5560' }), 0.86));
