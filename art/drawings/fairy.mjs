// The figure of every guardian fairy, 400 × 480.
import { line, paint, shade } from '../kit/palette.mjs';
import { brush, circle, ellipse, flip, mirrored, star } from '../kit/path.mjs';
import { body, dab, dabs, fade, fill, inside, pens, solid, stroke } from '../kit/draw.mjs';
import { bigEye, blush, thread } from '../kit/parts.mjs';

export const pen = pens.figure;
/**
 * Starts from the shared pen and overrides it, so the overrides must stay after the spread. Skin
 * thus gets a thinner outline with its own ink and shadow colour.
 */
const skin = '#ffdcc2', skinPen = { ...pen, width: 2.8, depth: 12, dark: 0.5, grain: 0.25, shadow: '#e79a9a', ink: '#9a4f58' };
/**
 * Returns the points and their mirror image about x = 200, the middle of the figure, so (250, 240)
 * is paired with (150, 240).
 */
export const both = points => [points, flip(points, 200)];

function wings(colour, simple, folded = 0) {
  // Folding draws a point towards the middle and lifts it by its distance from x = 200. With
  // folded = 1, (380, 258) becomes (326, 236.4). The points must lie right of the middle, since on
  // the left the same sum would lower them; that is why mirroring comes afterwards.
  const pair = points => both(points.map(([x, y, ...soft]) => [x - (x - 200) * 0.3 * folded, y - (x - 200) * 0.12 * folded, ...soft]));
  const upper = [[206, 300], [250, 240], [330, 190], [388, 196, 0.3], [380, 258], [318, 318], [240, 330]],
    lower = [[206, 310], [270, 322], [334, 356], [356, 402, 0.3], [300, 412], [236, 376]];
  // Veins pass through the same `pair` as the wings, so they fold along with them.
  const veins = [[[210, 306], [290, 252], [378, 204]], [[270, 266], [290, 230], [322, 206]], [[280, 260], [316, 274], [352, 272]], [[210, 314], [280, 346],
    [346, 396]], [[262, 338], [296, 338], [322, 350]]];
  const glass = fade([[0, '#fbfff2', 0.96], [0.6, colour, 0.92], [1, shade(colour, 0.3), 0.95]], { from: [0.2, 0], to: [0.7, 1] });
  // Gives four wings, the upper pair first. The outline returns to its first point to close, and
  // is shifted slightly, so that its edge shows unevenly from under the glass. All ten veins are
  // offered to each wing, and `inside` keeps what falls within it.
  return [pair(upper), pair(lower)].flat().map(wing => [
    stroke([...wing, wing[0]], line(colour), 4.5, { transform: 'translate(1 1.5)' }), fill(wing, glass),
    !simple && inside(wing, dabs(veins.flatMap(pair), 4.5, '#fffdf0', { opacity: 0.9 })),
  ]);
}

/** An arm from the shoulder to the wrist, in a sleeve; `stripes` colour the sleeve, `open` spreads the fingers. */
function arm(points, { jacket, trim, stripes = [] }, open) {
  // The last two points, elbow and wrist, give the forearm's direction. `on` measures from the
  // wrist along it: positive `d` goes out to the hand, negative back up the sleeve, and `side`
  // swings the point in radians. For the waving arm, on(16) is about (70.2, 200).
  const [[ex, ey], [x, y]] = points.slice(-2), turn = Math.atan2(y - ey, x - ex), on = (d, side = 0) => [x + Math.cos(turn + side) * d, y + Math.sin(turn +
    side) * d];
  const sleeve = brush(points, [28, 34, 40]), fingers = [-0.62, -0.2, 0.22, 0.9];
  // The hand comes first so that the sleeve covers its base. Stripes are 10 long at steps of 9, so
  // neighbours overlap by 1 and leave no gap: with three, they run from -35 to -25, -26 to -16 and
  // -17 to -7. They are 44 wide against a sleeve of at most 40, hence the cut by `inside`. The
  // trim goes last, over the end of the last stripe.
  return [
    open ? body([...fingers.flatMap(side => [brush([on(16), on(37, side)], [10, 10]), circle(...on(37, side), 5)]), circle(...on(15), 14)]
      .map(shape => [shape, skin]), skinPen) : solid(circle(...on(9), 12), skin, skinPen),
    body([[sleeve, jacket], [circle(...points[0], 13), jacket]], pen),
    inside(sleeve, stripes.map((colour, i) => dab([on(-9 * (stripes.length - i) - 8), on(-9 * (stripes.length - i) + 2)], [44, 44], colour))),
    dab([on(-10), on(-1)], [38, 39.5], trim),
  ];
}

/** Two braids, tied with the thread. */
export const braids = hair => s => [
  body([[94, 262, 17], [102, 286, 15], [104, 307, 12]].map(([x, y, r]) => [circle(200 + s * x, y, r), hair]), pen),
  thread([[200 + s * 94, 318], [200 + s * 104, 321], [200 + s * 113, 317]], null, 6),
  solid([[200 + s * 104, 322], [200 + s * 114, 334], [200 + s * 104, 346, 0.2], [200 + s * 95, 334]], hair, { ...pen, depth: 6 }),
];

/** Loose hair on both sides, along points counted from the middle. */
export const tresses = (hair, points, width) => s => solid(brush(points.map(([x, y]) => [200 + s * x, y]), width), hair, pen);

/** What a mood changes: `lifted` is the arm at the left, held before the face. */
export const moods = {
  talk: { mouth: 'open' },
  blush: { lids: 'closed', flushed: true },
  candy: { lids: 'happy', mouth: 'full', lifted: [[160, 282], [118, 292], [146, 262]] },
  wave: { mouth: 'open', lifted: [[162, 280], [106, 264], [78, 214]], waving: true },
};

/**
 * Depends on no colour or option, so it is built once and shared by the figures that have a full
 * mouth.
 */
const candy = star(176, 248, 17, { points: 5, waist: 0.6, soft: 0.8 });

/**
 * The figure. Colours: hair, jacket, trim, skirt, hem, iris, wing, stripes (of the sleeves).
 * Art: `crown` behind the parting, `wreath` on the hair, `sides` of the hair (1 right, -1 left),
 * `held` in the right hand, `behind` the figure, `pattern` on the gown.
 * `lids`: 'open', 'closed' or 'happy'; `mouth`: 'smile', 'open' or 'full'. `simple` leaves out fine lines; `folded`, 0 to 1, is the beat of the wings.
 */
export function fairy({ hair, jacket, trim, skirt, hem, iris, wing, stripes, crown, wreath, sides = braids(hair), held, behind, pattern,
  lids, mouth, flushed, lifted, waving, simple, folded }) {
  // A full mouth pushes two cheek points of `face` outwards by 11, for instance from x = 288 to
  // 299, and mirroring does the same to the other cheek.
  const full = mouth === 'full' ? 11 : 0, sleeve = { jacket, trim, stripes };
  const back = mirrored([[200, 62], [262, 72], [306, 118], [314, 176], [300, 232], [270, 262], [200, 268]], 200);
  // Unlike the outlines made with `mirrored`, this is one side strand, doubled later by `both`. It
  // runs from x = 206 to 196, across the middle, so the two strands overlap at the parting.
  const lock = [[206, 62], [252, 68], [298, 106], [312, 164], [302, 226, 0.2], [294, 194], [276, 170], [246, 152], [214, 124], [196, 80]];
  const face = mirrored([[200, 84], [258, 94], [294, 136], [300, 186], [288 + full, 222], [254 + full, 250], [218, 260], [200, 261]], 200);
  // Half an outline, from the middle at the top to the middle at the hem. Both ends lie on x =
  // 200, so the mirrored half joins without a step. It also cuts the folds and `pattern`.
  const gown = mirrored([[200, 312], [232, 316, 0.5], [260, 352], [288, 404], [282, 428, 0.3], [258, 424], [240, 444, 0.3], [220, 430], [200, 452, 0.3]], 200);
  // The list runs from back to front. The back hair covers the top of the gown, jacket and collar
  // follow, and the face comes after side hair and arms. A lifted arm replaces the resting left
  // one and is painted last, so it passes before the face. Gown folds bend between two x values:
  // 182 and 160 give (182, 316), (168.4, 380), (160, 452). A `mouth` other than 'open' gets the
  // curved line, and 'full' adds the candy over it.
  return [
    wings(wing, simple, folded), behind,
    body([[brush([[186, 430], [184, 452]], [16, 14]), skin], [brush([[216, 430], [222, 448]], [16, 14]), skin]], skinPen),
    body([[[[193, 448], [192, 468, 0.6], [166, 470, 0.3], [175, 454]], trim], [[[214, 444], [217, 464, 0.6], [243, 462, 0.3], [231, 448]], trim]],
      { ...pen, width: 2.8, depth: 6 }),
    solid(mirrored([[200, 400], [258, 404], [266, 436, 0.4], [234, 444], [218, 458, 0.4], [200, 446]], 200), hem, pen),
    solid(gown, skirt, { ...pen, depth: 20 }),
    inside(gown, !simple && dabs([[200, 200], [182, 160], [218, 240], [170, 124], [230, 276]].map(([x, to]) => [[x, 316], [x * 0.38 + to * 0.62, 380],
      [to, 452]]), 5,
      hem, { opacity: 0.85 }), pattern),
    solid(back, hair, pen),
    solid(mirrored([[200, 262], [236, 268], [242, 300], [238, 322, 0.4], [200, 328]], 200), jacket, pen),
    dab([[168, 260], [186, 284], [208, 308]], [13, 13, 12], trim), dab([[232, 260], [216, 282], [200, 300]], [13, 13, 12], trim),
    dab([[176, 258], [192, 280], [208, 299]], [5, 5], '#fffaf0'), dab([[224, 258], [212, 276], [203, 289]], [5, 5], '#fffaf0'),
    sides(-1), sides(1), held, !lifted && arm([[162, 278], [132, 296], [108, 320]], sleeve), arm([[238, 280], [280, 290], [312, 262]], sleeve),
    thread([[206, 306], [224, 330], [216, 374]], null, 8), thread([[202, 306], [190, 328], [195, 354]], [204, 306, 9], 8),
    solid(face, skin, { ...skinPen, width: 3.4 }),
    [-1, 1].map(s => [blush(200 + s * 68, 222, flushed ? 27 : 17, '#ff6f7c'), flushed && blush(200 + s * 68, 222, 22, '#ff5a6c'),
      bigEye(200 + s * 44, 194, { rx: 23, ry: 28, iris, ink: '#3b2a3c', lids, pupil: 0.6 })]),
    fill(ellipse(200, 221, 3.4, 2.2), '#e58f86'),
    mouth === 'open' ? [fill([[188, 232], [200, 235], [212, 232], [209, 246], [200, 251], [191, 246]], '#a3344c'), fill(ellipse(200, 246, 6, 4), paint.peony)]
      : dab([[188, 232], [194, 238], [200, 240], [206, 238], [212, 232]], 4.5, '#a3344c'),
    crown, both(lock).map(points => solid(points, hair, pen)), dabs(both([[222, 84], [262, 96], [292, 130]]), 9, '#fff', { opacity: 0.35 }), wreath,
    mouth === 'full' && [solid(candy, '#ffd978', { ...pen, width: 2.6, depth: 6 }), fill(circle(171, 243, 3), '#fffaf0')],
    lifted && arm(lifted, sleeve, waving),
  ];
}
