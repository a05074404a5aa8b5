// The back of every card, 560 × 920: a gold sun among stars and moons. It must not betray a reversed card, so it is flat gilding without lamplight,
// and whatever is off the middle is drawn once and repeated upside down.
import { paint } from '../../kit/palette.mjs';
import { circle, curl, flip, polygon, star, tongue } from '../../kit/path.mjs';
import { dab, fade, fill, glow, group, move, stroke } from '../../kit/draw.mjs';
import { around, crescent, polar, put } from '../../kit/emblems.mjs';
import { stars } from '../../kit/parts.mjs';

/**
 * Builds the card's back around 0, 0, its middle, and moves it into place in the last step. `sun`
 * fills the centre and `end` the upper half, which is used a second time turned by 180 degrees.
 * Since x is counted from the middle line, `both` can pair a shape on the right with its
 * reflection on the left.
 */
const { gold } = paint, copper = '#dd9a4a', night = '#1c1448', both = points => [points, flip(points)];
/**
 * Evenly spaced angles from 0, without 360: a count of 12 gives 0, 30 and so on to 330.
 */
const turns = count => Array.from({ length: count }, (_, i) => i * 360 / count);

function sun() {
  // Two slim halves that meet along the ray's axis, one copper and one gold, so the ray looks
  // ridged.
  const ray = (turn, long, wide) => [-1, 1].map(side =>
    fill(polygon(put([[70, 0], [84, side * wide], [long, 0]], 0, 0, turn)), side > 0 ? copper : gold));
  // The sun is drawn once, so it must look the same upside down; that is why its counts, 48, 24
  // and 12, have to stay even. Rays at multiples of 90 degrees reach 236, past the ring at 204,
  // and the others 168. Rays and flames start at 70, and the disc of 80 painted after them hides
  // their feet.
  return [
    fill(circle(0, 0, 204), night, { opacity: 0.55 }), glow(0, 0, 250, '#b06ad0', 0.75), glow(0, 0, 170, '#ffb25e', 0.7),
    stroke(circle(0, 0, 204), gold, 4), stroke(circle(0, 0, 182), gold, 1.6), around(0, 0, 193, 48).map((dot, i) => fill(circle(...dot, i % 2 ? 2 : 3.6), gold)),
    turns(24).map(turn => dab([110, 140, 170].map(far => polar(0, 0, turn + 7.5, far)), 3, gold, { opacity: 0.8 })),
    turns(12).map(turn => fill(tongue(...polar(0, 0, turn + 15, 70), 70, 19, turn + 20), paint.apricot)),
    turns(12).map(turn => ray(turn, turn % 90 ? 168 : 236, turn % 90 ? 14 : 19)),
    fill(circle(0, 0, 80), fade([[0.5, '#ffe9a8'], [1, '#f0b24e']], { ball: [0.5, 0.5, 0.5] })), stroke(circle(0, 0, 80), '#8a4a3c', 2.5),
    stroke(circle(0, 0, 66), paint.thread, 4), fill(circle(0, 0, 56), '#3a2770'),
    fill(star(0, 0, 36, { turn: 45 }), copper), fill(star(0, 0, 52, { waist: 0.26 }), '#ffe9a8'), fill(circle(0, 0, 6), paint.thread),
  ];
}

/** The upper half, seen from the middle of the card. */
function end() {
  // Right side only; `both` adds the left, so eight entries give sixteen stars.
  const sky = [[196, -262, 15], [128, -232, 7], [214, -176, 8], [166, -316, 6], [92, -388, 8], [222, -128, 4], [70, -246, 5], [136, -368, 4]];
  const scrolls = [[[112, -418], [146, -420], ...curl(180, -402, 17, { turn: -80 })], [[238, -292], [240, -326], ...curl(222, -360, 17, { turn: -10, way: -1 })]];
  return [
    scrolls.flatMap(both).map(points => dab(points, [1, 4, 5.5, 5, 4, 3], gold)), stars(both([[226, -406, 17]]).flat(), gold), stars(both(sky).flat(), '#ffe9b8'),
    both([[0, -436], [22, -408], [0, -384], [-40, -366], [-60, -322], [-42, -280], [0, -262], [12, -248], [0, -236]])
      .map(points => stroke(points, paint.thread, 3)),
    glow(0, -322, 90, '#b58cf0', 0.5), fill(crescent(0, -322, 42, -90), gold), fill(star(0, -338, 19), '#fff3d0'),
    [-384, -262].map(y => fill(circle(0, y, 6.5), gold)),
    [[-1, 180], [1, 0]].map(([side, turn]) => [fill(crescent(side * 98, -306, 20, turn), gold), fill(circle(side * 142, -282, 5), gold)]),
  ];
}

export default () => [
  fill('M0 0H560V920H0Z', fade([[0, '#4a2f8e'], [0.6, '#2c1f62'], [1, '#191142']], { ball: [0.5, 0.5, 0.7] })),
  stroke('M36 16H524Q544 16 544 36V884Q544 904 524 904H36Q16 904 16 884V36Q16 16 36 16Z', gold, 5),
  stroke('M40 26H520Q534 26 534 40V880Q534 894 520 894H40Q26 894 26 880V40Q26 26 40 26Z', paint.thread, 2.5),
  move(280, 460, [sun(), end(), group({ transform: 'rotate(180)' }, end())]),
];
