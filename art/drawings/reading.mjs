// Face and palm reading, 480 × 480.
import { paint } from '../kit/palette.mjs';
import { brush, circle, flip, mirrored } from '../kit/path.mjs';
import { backdrop, body, dab, dabs, fill, glow, pens, solid, stroke } from '../kit/draw.mjs';
import { orb } from '../kit/land.mjs';
import { bigEye, blush, stars, thread } from '../kit/parts.mjs';

/**
 * Two still pictures, a face and a palm, with the reader's lines laid over them. Both are painted
 * from back to front: sky and glow, then the body, then the lines and the jewellery. The face is
 * symmetric about x = 240, so much of it is given as a right half and mirrored, or as one shape
 * that `both` pairs with its reflection.
 */
const pen = pens.figure, skin = '#ffd9bb', skinInk = '#9a4f58', both = points => [points, flip(points, 240)];

/** A calm face from the front; fine lines part it as a reader does: forehead, middle, chin. */
export function face() {
  const hair = '#3a2350', robe = '#3d9f86';
  // A half outline that starts and ends on x = 240, so that the mirrored half joins it there
  // without a step.
  const back = mirrored([[240, 60], [318, 76], [366, 140], [368, 230], [346, 300], [300, 330], [240, 334]], 240);
  // The right lock. It begins at x 238, just across the middle, so it and its reflection overlap
  // and no skin shows through the parting.
  const fringe = [[238, 74], [290, 76], [340, 116], [356, 190], [346, 252, 0.3], [334, 196], [306, 150], [262, 122]];
  // Height and half the length of each line. The first runs at y 150 from x 120 to 360 if its
  // numbers were swapped, but they are read as y 120 and half 150, so from x 90 to 390.
  const guides = [[120, 150], [184, 166], [262, 166], [333, 128]];
  return [
    backdrop('#211a56', '#4a3a92', '#9a6cae'), stars([[50, 60, 7], [110, 30, 4], [430, 70, 7], [390, 28, 4], [40, 190, 4], [446, 200, 4], [66, 300, 5],
      [420, 310, 5]]),
    glow(240, 210, 250, '#ffcf9a', 0.6), stroke(circle(240, 212, 196), paint.gold, 2, { opacity: 0.5 }),
    solid(circle(240, 62, 40), hair, pen), solid(back, hair, pen),
    solid(mirrored([[240, 360], [300, 366], [380, 398], [424, 500, 0.2], [240, 500]], 240), robe, { ...pen, depth: 24 }),
    solid(mirrored([[240, 290], [278, 300], [282, 346], [294, 372, 0.4], [240, 452, 0.3]], 240), skin, { ...pen, ink: skinInk }),
    [[[296, 352], [266, 412], [222, 470]], [[184, 352], [220, 414], [278, 500]]].map(collar => solid(brush(collar, [26, 30, 30]), '#fffaf0', { ...pen,
      depth: 6, ink: '#6a5a8c' })),
    both([[136, 214], [122, 206], [118, 226], [126, 250], [140, 254]]).map(ear => solid(ear, skin, { ...pen, ink: skinInk, depth: 6 })),
    solid(mirrored([[240, 96], [304, 108], [338, 166], [336, 232], [312, 290], [272, 326], [240, 333]], 240), skin, { ...pen, ink: skinInk, shadow: '#e79a9a',
      dark: 0.6 }),
    [-1, 1].map(side => [blush(240 + side * 62, 268, 20), bigEye(240 + side * 42, 226, { rx: 19, ry: 18, iris: '#a8683f', pupil: 0.62 }),
      dab([[240 + side * 20, 188], [240 + side * 44, 178], [240 + side * 70, 188]], 7, hair)]),
    dab([[244, 236], [250, 258], [238, 264]], 5, '#d98a80'), dab([[218, 288], [229, 295], [240, 296], [251, 295], [262, 288]], 7, '#b8434f'), dab([[232, 306],
      [240, 308], [248, 306]], 4, '#e59a92'),
    both(fringe).map(lock => solid(lock, hair, pen)),
    thread([[203, 70], [220, 77], [240, 79], [260, 77], [277, 70]], [240, 80, 9], 9),
    guides.map(([y, half]) => stroke(`M${240 - half} ${y}H${240 + half}`, paint.ochre, 2, { opacity: 0.85 }) + [-half, half].map(x => fill(circle(240 + x, y,
      4.5), paint.gold)).join('')),
    stroke('M240 104V352', paint.ochre, 2, { opacity: 0.85 }),
  ];
}

/** An open palm with the lines of life, head, heart and fate. */
export function hand() {
  // Root, middle and tip of each finger. The roots lie inside the palm's outline, which hides
  // their blunt ends. The small creases are set at 0.1 and 0.56 of the way from middle to tip: for
  // the second finger, y 140 to 64, that is about 132 and 97, before the shift of a few units that
  // bends them.
  const fingers = [[[176, 250], [160, 170], [150, 104]], [[218, 236], [214, 140], [212, 64]], [[262, 236], [272, 146], [280, 78]], [[304, 252], [330, 180],
    [346, 124]]];
  const palm = [[152, 236], [240, 214], [326, 244], [336, 310], [318, 380], [292, 424], [196, 424], [152, 370], [146, 300]];
  // The last brush width is 38, and the circle of 19 at the same point is half of it, so it rounds
  // the tip; the fingers do the same with 36 and 18. The wrist's end is hidden by the sleeve
  // painted later.
  const thumb = [[196, 356], [130, 324], [82, 252]], wrist = [[244, 400], [244, 500]];
  // Four points each, to match the four widths that taper the line at both ends. The gold dot goes
  // on the first point, so the second and third lines, which both start at 162, 298, share one
  // spot.
  const creases = [ // heart, head, life, fate
    [[[322, 290], [284, 306], [236, 294], [206, 258]], '#e0567c'], [[[162, 298], [214, 304], [266, 330], [312, 362]], '#2f8f86'],
    [[[162, 298], [208, 318], [232, 362], [214, 420]], '#e8583f'], [[[252, 414], [256, 350], [248, 268]], '#6a4cc0'],
  ];
  return [
    backdrop('#17205a', '#3d3a92', '#8a62b8'), stars([[50, 70, 7], [104, 34, 4], [430, 60, 7], [398, 200, 4], [40, 340, 5], [440, 330, 5], [60, 200, 4]]),
    orb(244, 214, 178, '#ffe2a0', '#ffcf9a'),
    body([...fingers.map(points => [brush(points, [44, 42, 36]), skin]), ...fingers.map(points => [circle(...points[2], 18), skin]),
      [brush(thumb, [104, 62, 38]), skin], [circle(...thumb[2], 19), skin], [palm, skin], [brush(wrist, [100, 108]), skin]],
      { ...pen, ink: skinInk, depth: 18, shadow: '#e79a9a', dark: 0.6 }),
    dabs(fingers.flatMap(([, [x, y], [tx, ty]]) => [0.1, 0.56].map(t => [[x - 11 + (tx - x) * t, y + (ty - y) * t + 2],
      [x + (tx - x) * t, y + (ty - y) * t + 5], [x + 11 + (tx - x) * t, y + (ty - y) * t + 1]])), 3, '#d98a80'),
    creases.map(([points, colour]) => dab(points, [4, 9, 9, 4], colour) + fill(circle(...points[0], 5.5), paint.gold)),
    solid(brush([[244, 456], [244, 520]], [150, 170]), '#3a4a9c', { ...pen, ink: paint.ink }), dab([[244, 460], [244, 470]], [148, 150], paint.gold),
    thread([[190, 436], [216, 446], [246, 449], [276, 446], [300, 434]], [228, 452, 10], 8),
  ];
}
