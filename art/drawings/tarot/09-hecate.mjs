// IX: Hecate, hooded in violet, holds her star lantern over a winding path from a snowy peak; her black dog keeps watch.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, ellipse, mirrored, polygon, star } from '../../kit/path.mjs';
import { backdrop, body, dab, dabs, fill, glow, inside, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { crescent, polar } from '../../kit/emblems.mjs';
import { halo, stars, thread } from '../../kit/parts.mjs';
import { drape } from './parts/cloth.mjs';
import { dogHead } from './parts/dog.mjs';
import { head, skins } from './parts/head.mjs';
import { arm, fist, hand, limb } from './parts/limbs.mjs';
import { peaks, starfield } from './parts/scenery.mjs';

const pen = pens.scene, fine = { ...pen, width: 1.5, depth: 5 }, { gold } = paint, skin = skins.fair, violet = '#6f48bd', silver = '#dcd6f0',
  moonlight = '#f6f0d8', snow = '#eef2fd';

/** Seven moons in an arc, waxing to full and waning again. */
const moons = () => [-3, -2, -1, 0, 1, 2, 3].map(step => {
  // The moons stand 13.5 degrees apart, with the full one on top at y = 380 - 286 = 94. Radii
  // shrink from 27 to 18 at the ends. A sweep of 1 lights the right side of the waxing moons, and
  // 0 the left side of the waning ones.
  const [x, y] = polar(280, 380, step * 13.5 - 90, 286), r = 27 - Math.abs(step) * 3, away = Math.abs(step), sweep = step < 0 ? 1 : 0;
  // One half circle runs down the lit edge and a half ellipse returns along the shadow line. Next
  // to the full moon it keeps the same sweep and bulges into the dark side, for a gibbous moon.
  // Two steps away its width is 0.02 of r, nearly a straight line, for a half moon. Three steps
  // away the sweep is reversed and cuts into the light, leaving a crescent. Step 0 needs a plain
  // circle.
  const shining = step ? `M${x} ${y - r}A${r} ${r} 0 0 ${sweep} ${x} ${y + r}A${r * (away === 2 ? 0.02 : 0.5)} ${r} 0 0 ${away === 1 ? sweep : 1 - sweep} ${x} ${y - r}Z` : circle(x, y, r);
  // The spots are fractions of r and are clipped to the lit part, so none shows on the dark disc
  // beneath.
  return [
    glow(x, y, r * 2.6, '#a9c4ff', 0.7 - away * 0.15), fill(circle(x, y, r), '#39447f'), fill(shining, moonlight),
    inside(shining, [[-0.35, -0.25, 0.22], [0.35, 0.3, 0.28],
      [0.3, -0.45, 0.12]].map(([u, v, size]) => fill(circle(x + u * r, y + v * r, size * r), '#dcd6c8'))),
  ];
});

/**
 * Half the outline, mirrored at x, with two tiers. For h = 60 the upper one spreads 12 to a side
 * at 33 above the foot, steps in to 6, and the lower one spreads to 19.2 at the foot.
 */
const pine = (x, y, h) => fill(polygon(mirrored([[x, y - h], [x + h * 0.2, y - h * 0.55], [x + h * 0.1, y - h * 0.55], [x + h * 0.32, y], [x, y]], x)),
  '#182258');

/**
 * The path widens from 2 to 26 as it comes nearer. The pines follow it and may overlap its edges,
 * and the snowy ledge comes after them because it lies in front. The last ellipse is the shadow
 * under Hecate's hem.
 */
const land = () => [
  backdrop('#080c2c', '#141e58', '#2c4a8c', '#5a86b8', '#5a86b8'), starfield([40, 50, 524, 480], 64, '#dfe9ff'), moons(),
  peaks([[76, 440, 150], [500, 466, 140], [396, 496, 130]], 620, '#7f98d6', { mist: '#3f5fa4', snow: '#e3ebfc' }),
  fill([[20, 620, 0], [300, 600], [440, 578], [540, 592, 0], [540, 800, 0], [20, 800, 0]], '#2f4486'),
  dab([[446, 580], [424, 596], [484, 616], [416, 648], [492, 690], [440, 740], [380, 760]], [2, 7, 12, 18, 26], '#f6dfae'),
  [[396, 622, 28], [508, 650, 36], [384, 690, 40], [512, 770, 60], [490, 790, 50], [496, 600, 20]].map(tree => pine(...tree)),
  solid([[20, 730, 0], [70, 694], [200, 684], [330, 690], [376, 716, 0.3], [396, 756, 0.2], [440, 800, 0], [20, 800, 0]], snow,
    { ...pen, depth: 22, ink: '#3a4a8c' }),
  [[[330, 800], [352, 748], [366, 766], [380, 742], [412, 800]],
    [[40, 800], [62, 760], [76, 774], [90, 764], [112, 800]]].map(rock => fill(polygon(rock), '#7f8cc8')),
  dabs([[[120, 762], [160, 768], [200, 762]], [[230, 752], [280, 758], [326, 750]]], 7, '#b4bfe8'),
  fill(ellipse(214, 722, 150, 13), '#8f94d6', { opacity: 0.5 }),
];

function lantern(x, y) {
  const glass = polygon(mirrored([[x, y - 36], [x + 28, y - 36], [x + 38, y], [x + 26, y + 38], [x, y + 38]], x));
  // The ring hangs from y - 102 to y - 54, and the roof that follows covers its lower end. In the
  // card its top falls at 392 - 102 = 290, where the fist at 292 holds it.
  return [
    glow(x, y, 120, '#ffc85a', 0.9), stroke(ellipse(x, y - 78, 11, 24), '#b8742a', 4),
    fill(glass, '#ffc85a'), glow(x, y, 44, '#ffffff', 0.6),
    fill(star(x, y, 27, { points: 6, waist: 0.577 }), '#fffef6', { stroke: '#e08a2c', strokeWidth: 1.6 }), stroke(glass, '#8a4a2c', 4),
    solid([[x, y - 60], [x + 16, y - 50], [x + 36, y - 34, 0.1], [x - 36, y - 34, 0.1], [x - 16, y - 50]], '#c9853f', fine),
    solid(brush([[x - 30, y + 41], [x + 30, y + 41]], [9, 9]), '#c9853f', fine),
  ];
}

function hecate() {
  const cloak = [[200, 330], [280, 336], [304, 400], [318, 540], [344, 716, 0.2], [280, 726], [210, 720], [150, 728], [92, 704, 0.2], [142, 600], [160, 470],
    [170, 380]];
  // Relative to the head, like the rest of the last group in the list, and not to the card as the
  // cloak is.
  const hood = [[-8, -84], [36, -68], [60, -24], [60, 30], [40, 68], [0, 80], [-48, 66], [-68, 16], [-66, -40], [-54, -84, 0.4]];
  // Both sleeves come after the arm or hand they clothe, so the cuffs cover the wrists. The dark
  // gap in the cloak and its two silver edges repeat the same points, so they have to be changed
  // together. In the head group the hood comes first, then its dark hollow, the locks and the
  // face.
  return [
    drape(cloak, violet, {
      folds: [[[190, 480], [176, 600], [140, 716]], [[216, 520], [208, 620], [196, 716]]], hems: [[[88, 694], [150, 717], [210, 709], [280, 715], [346, 705]]],
      trim: silver, depth: 22,
      pattern: [stars([[180, 560, 7], [158, 660, 8], [222, 600, 6], [206, 674, 6], [228, 530, 5]], silver),
        fill([[256, 370, 0], [286, 500], [312, 730, 0], [244, 730, 0], [250, 520]], '#2f2268'), stroke([[256, 370], [250, 520], [244, 730]], silver, 4),
        stroke([[256, 370], [286, 500], [312, 730]], silver, 4)],
    }),
    arm([[300, 390], [350, 360], [392, 306]], { skin }),
    drape([[274, 356], [318, 356], [358, 322, 0.2], [380, 352], [374, 420], [346, 486, 0.2], [304, 450]], violet,
      { trim: silver, hems: [[[354, 320], [375, 354], [369, 420], [341, 486]]], folds: [[[300, 384], [326, 410], [340, 456]]] }),
    // The key of the crossroads hangs on the thread.
    thread([[226, 364], [256, 398], [280, 364]], null, 4), stroke(`${circle(257, 408, 8)}M257 416v32h10m-10 -9h8`, gold, 4),
    hand(212, 452, -38, { skin, pose: 'rest', size: 0.95 }),
    drape([[172, 376], [196, 390], [200, 432], [216, 436, 0.2], [226, 470], [208, 530, 0.2], [166, 490], [156, 430]], violet,
      { trim: silver, hems: [[[211, 432], [221, 470], [203, 530]]], folds: [[[176, 410], [178, 460], [198, 496]]] }),
    move(244, 292, [
      solid(hood, violet, { ...pen, depth: 14 }), fill(ellipse(4, 0, 52, 62), '#26185a'), stroke(ellipse(4, 0, 53, 63), '#a98ae8', 5),
      solid([[-8, 40, 0], [20, 40, 0], [22, 58], [7, 70, 0.3], [-10, 58]], '#e9b49c', fine),
      [[[-34, 0], [-38, 44], [-28, 76], [-34, 108]], [[42, 0], [42, 44], [34, 72], [40, 96]]].map(lock => solid(brush(lock, [16, 20, 16, 2]), silver, fine)),
      move(4, 4, head({ skin, hair: silver, fringe: 'parted', lip: '#b8507a', turn: 0.7, eyes: 'lowered', look: [1, 0.6], iris: paint.lilac }), 0.96),
      solid(crescent(10, -50, 12, -90), gold, { width: 1, depth: 3 }),
    ], 1.04, 4),
  ];
}

function dog() {
  const coat = '#37335a', fur = { ...pen, width: 1.8, depth: 10, ink: '#0e0a2a' };
  // The tail and the far foreleg form a darker-edged group of their own behind the body, and the
  // second group overlaps their roots. The collar thread precedes the head, which is tilted over
  // it.
  return [
    body([[brush([[84, 722], [54, 706], [50, 666]], [14, 18, 3]), coat], ...limb([[142, 660], [150, 696], [150, 730]], [22, 16, 15], '#2a2648'),
      [ellipse(157, 733, 14, 8), '#2a2648']], fur),
    body([...limb([[128, 664], [128, 700], [128, 734]], [26, 17, 15], coat), [ellipse(135, 738, 15, 8), coat],
      [[[104, 596], [140, 600], [154, 646], [136, 700], [110, 734], [74, 728], [70, 688], [92, 644]], coat], [ellipse(102, 735, 22, 8), coat]], fur),
    dabs([[[82, 682], [102, 688], [108, 718]], [[114, 670], [119, 700], [120, 736]]], 3, fur.ink, { opacity: 0.7 }),
    dab([[142, 636], [146, 654], [138, 680]], 7, '#8f86b8'),
    thread([[100, 614], [122, 626], [146, 616]], [130, 630, 6]), move(122, 584, dogHead(coat, { ink: fur.ink }), 1, -12),
  ];
}

/**
 * The three faint discs share the lantern's centre at 424, 392 and lie behind Hecate, so they
 * light the landscape and not her. The lantern follows her arm, and the fist comes last to close
 * over the ring.
 */
export default () => card(9, land(), [70, 104, 146].map(r => fill(circle(424, 392, r), '#ffc86a', { opacity: 0.13 })), halo(244, 284, 100, '#c9c4ff'), hecate(),
  dog(), lantern(424, 392), fist(412, 292, { skin, turn: 60, way: -1 }));
