// XI: Themis, crowned and robed in red, sits between red pillars with an upright sword and level scales, her eyes uncovered.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, mirrored, polygon, star } from '../../kit/path.mjs';
import { backdrop, body, fill, glow, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { halo, thread } from '../../kit/parts.mjs';
import { bodice, drape, lap } from './parts/cloth.mjs';
import { head, longHair, neck, skins } from './parts/head.mjs';
import { arm, fist, limb, toes } from './parts/limbs.mjs';
import { block, column, starfield } from './parts/scenery.mjs';

const pen = pens.scene, fine = { ...pen, width: 1.5, depth: 5 }, { gold } = paint, skin = skins.warm, hair = '#4a2a34', red = '#dd4438', ivory = '#f6ead8',
  jade = '#2f8f7a';
/**
 * Outlines passed here give just the right side, starting and ending on the centre line x 280. A
 * point such as 336, 274 gains a partner at 224, 274.
 */
const half = points => mirrored(points, 280);

function court() {
  // The tiles run towards a point on the horizon, 280, 520.
  const rows = [660, 682, 710, 746, 792], corner = (file, y) => [280 + file * (y - 520) * 0.3, y];
  // Because slice(1) drops the first row, y is a tile's lower edge and rows[row] its upper edge.
  // File 1 has its corner at x 322 when y is 660 and at 361.6 when y is 792, which makes the tiles
  // spread towards the viewer. Fourteen files from -7 to 7 reach from -14 to 574 even on the
  // narrowest line, so no gap shows at the sides.
  const tiles = rows.slice(1).flatMap((y, row) => Array.from({ length: 14 }, (_, i) =>
    fill(polygon([corner(i - 7, rows[row]), corner(i - 6, rows[row]), corner(i - 6, y), corner(i - 7, y)]), (i + row) % 2 ? '#3a2474' : '#cdbbe8')));
  return [
    backdrop('#22105a', '#4f2aa0', '#8a55cf', '#c48ae0'), starfield([90, 44, 470, 640], 110), glow(280, 240, 220, '#d9a8ff', 0.6), tiles,
    [66, 494].map(x => column(x, 176, 690, '#c93a3c', { width: 25 })),
  ];
}

const back = half([[280, 250], [336, 274], [364, 330], [364, 560, 0], [280, 560]]);
/**
 * The back outline is a list of points without a repeated start, so the gold stroke appends
 * back[0] to close it. The seat slab overlaps the top of the box, and the step at 716 overlaps its
 * foot at 724, which hides both joins.
 */
const throne = () => [
  solid(back, '#2a1a66', pen), stroke([...back, back[0]], gold, 6), block(160, 540, 400, 724, '#2a1a66', { depth: 16 }),
  stroke('M170 560V708M390 560V708', gold, 3), block(152, 528, 408, 550, gold),
  block(136, 716, 424, 750, ivory), stroke('M146 738H414', gold, 4),
];

/**
 * The darker polygon covers the right half of the blade from the axis x 146, giving it a ridge,
 * and stays a unit inside the edge so the outline remains visible. The fist belongs here and not
 * with her arm, because it has to be painted after the grip that it closes around.
 */
const sword = () => [
  glow(146, 230, 90, '#dfe9ff', 0.5), solid(mirrored([[146, 120, 0], [159, 150, 0.2], [158, 372, 0], [146, 372, 0]], 146), '#f0f4ff',
    { ...fine, ink: '#3a3470' }),
  fill(polygon([[146, 122], [158, 150], [157, 370], [146, 370]]), '#a9b4dc'), fill(star(138, 164, 17, { waist: 0.18 }), '#ffffff'),
  body([...limb([[146, 376], [146, 426]], [10, 10], gold), [circle(146, 432, 9), gold], ...limb([[114, 368], [146, 376], [178, 368]], [9, 12, 9], gold)], fine),
  fill(circle(146, 376, 4.5), jade),
  fist(145, 402, { skin }),
];

/**
 * The pivot at 414 is midway between the beam ends 368 and 460, and both pans share the same
 * heights, which keeps the scales level. The cords run down to 462, just past the rims at 460, so
 * the pans painted afterwards cover their ends.
 */
const scales = () => [
  thread([[414, 300], [414, 366]], null, 3.5),
  [368, 460].map(x => [stroke(`M${x - 23} 462L${x} 380L${x + 23} 462M${x} 380V462`, '#ffe9a6', 1.8),
    solid(`M${x - 27} 460h54a27 20 0 0 1 -54 0Z`, gold, fine)]),
  body([...limb([[368, 378], [414, 376], [460, 378]], [6, 9, 6], gold), [circle(368, 378, 6), gold], [circle(460, 378, 6), gold],
    [polygon([[408, 378], [420, 378], [414, 404]]), gold]], fine),
  solid(circle(414, 374, 10), gold, fine), fill(circle(414, 374, 4), jade), fist(413, 296, { skin, way: -1, turn: -16 }),
];

function themis() {
  const veil = mirrored([[0, -66], [48, -52], [64, 0], [74, 56], [92, 112, 0.3], [0, 120]], 0);
  // The pearls in the returned list repeat the five tips of this crown, such as 30, -86 and its
  // mirror -30, -86. Change a tip and its pearl must change too.
  const crown = mirrored([[0, -96, 0], [14, -70, 0], [30, -86, 0], [34, -64, 0], [50, -70, 0], [41, -38, 0.2], [0, -48]], 0);
  // Two groups share the origin 280, 240 and the scale 1.03: veil, hair and neck go behind the
  // dress, face and crown in front. Both need the same placement or the head drifts off the neck.
  // The seven stars on the lap run from x 202 to 358 in steps of 26, centred on 280.
  return [
    move(280, 240, [drape(veil, ivory, { ink: '#7d5a9a', folds: [-1, 1].map(side => [[side * 58, 0], [side * 64, 50], [side * 78, 100]]) }),
      longHair(hair, { length: 96, width: 42 }), neck(skin)], 1.03),
    toes(280, 714, skin),
    drape(half([[280, 400], [318, 404], [328, 490], [280, 500]]), red),
    lap(280, 462, 712, red, { width: 98, pattern: [0, 1, 2, 3, 4, 5, 6].map(i => fill(star(202 + i * 26, 674, 10, { waist: 0.45 }), gold)) }),
    arm([[232, 334], [204, 410], [164, 406]], { skin }), arm([[328, 332], [374, 346], [400, 306]], { skin }),
    drape([[240, 310], [244, 380], [232, 440], [196, 500, 0.2], [180, 440], [184, 388, 0.2], [202, 370], [214, 326]], red,
      { hems: [[[188, 384], [185, 440], [201, 502]]], folds: [[[226, 350], [220, 410], [206, 460]]] }),
    drape([[320, 310], [344, 318], [364, 324, 0.2], [368, 360], [344, 424, 0.2], [318, 380]], red, { hems: [[[359, 320], [363, 360], [339, 424]]] }),
    drape(bodice(280, 244, 50, 38), red, { hems: [[[250, 308], [264, 332], [280, 341], [296, 332], [310, 308]], [[280, 346], [280, 430]]],
      folds: [[[246, 350], [256, 390], [258, 426]], [[314, 350], [304, 390], [302, 426]]] }),
    solid(brush([[240, 430], [280, 436], [320, 430]], [18, 18]), gold, fine), block(271, 427, 289, 445, jade, { width: 1, depth: 3 }),
    move(280, 240, [
      head({ skin, hair, fringe: 'parted', lip: '#c43f4a', mouth: 'calm', iris: '#7d8cd0' }), solid(crown, gold, fine),
      [[0, -96], [-30, -86], [30, -86], [-50, -70], [50, -70]].map(pearl => solid(circle(...pearl, 4.5), ivory, { width: 0.9, depth: 2 })),
      block(-6, -68, 6, -56, jade, { width: 1, depth: 2 }),
    ], 1.03),
  ];
}

/**
 * Themis comes before the sword and the scales because those layers bring her fists, which must
 * cover the ends of her arms.
 */
export default () => card(11, court(), halo(280, 222, 92, '#ffe9a6'), throne(), themis(), sword(), scales());
