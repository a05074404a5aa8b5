// Pictures of the home screen.
import { mix, paint } from '../kit/palette.mjs';
import { circle, curl, ellipse, flip, mirrored } from '../kit/path.mjs';
import { backdrop, dab, dabs, fade, fill, glow, move, pens, solid, stroke } from '../kit/draw.mjs';
import { cloud, crystalBall, stars, thread } from '../kit/parts.mjs';

const pen = pens.figure, wood = '#b5654a', both = points => [points, flip(points, 200)];

/** A peak as in the old paintings of sun, moon and five peaks: steep, round at the top. */
export function peak(x, top, width, foot, colour, pen) {
  // Points are shares of the peak: `across` counts widths from the middle, `down` runs from 0 at
  // the top to 1 at the foot. With x 0, top -40, width 64 and foot 62, at(-0.36, 0.4) is [-23.04,
  // 0.8]. The foot spans 1.24 widths; a third value goes through unscaled.
  const at = (across, down, ...soft) => [x + across * width, top + down * (foot - top), ...soft];
  return solid([at(-0.62, 1, 0.2), at(-0.36, 0.4), at(-0.17, 0.05), at(0, -0.02), at(0.19, 0.07), at(0.34, 0.42), at(0.62, 1, 0.2)], colour, pen);
}

/**
 * Drawn around 0, 0, with the tip 30 above and the trunk's foot 12 below before scaling. The trunk
 * comes first, so the boughs hide all but its last 6 units.
 */
const pine = (x, y, size) => move(x, y, [stroke('M0 0V12', '#4a2348', 3.5), fill([[0, -30], [11, -12, 0.3], [6, -12, 0.3], [15, 4, 0.3], [0, 6], [-15, 4, 0.3],
  [-6, -12, 0.3], [-11, -12, 0.3]], '#2f7f7a')], size);

const house = (x, y, size) => move(x, y, [
  fill('M-19 0H19V20H-19Z', '#ffe2a0'), dabs([[[-18, 0], [-18, 20]], [[-6, 0], [-6, 20]], [[6, 0], [6, 20]], [[18, 0], [18, 20]]], [3.5, 3.5], '#8a4660'),
  solid([[-31, 1, 0.2], [-18, -8], [-11, -17, 0.6], [11, -17, 0.6], [18, -8], [31, 1, 0.2], [0, 4]], '#46639a', { width: 1.6, depth: 5, ink: '#231a55' }),
], size);

/** The moonlit valley in the crystal ball; `light`, 0 to 1, is how bright the lamp in the house burns. */
function valleyBall(x, y, r, light = 1) {
  // The valley is laid out for a ball of radius 100 around 0, 0 and scaled at the end by r / 100,
  // which is 1.48 for `ball`. The hill runs to 110 on either side, so its upright sides fall
  // outside the globe.
  const globe = circle(0, 0, 100), hill = [[-110, 40, 0.2], [-50, 30], [0, 40], [50, 52], [110, 38, 0.2], [110, 110, 0.2], [-110, 110, 0.2]];
  // The weight given to `mix` climbs from 0.45 at `light` 0 to 1 at `light` 1; a light of 0.46
  // gives 0.703. Pines and house take fixed colours and don't darken with the rest.
  const dim = colour => mix('#2b1f66', colour, 0.45 + 0.55 * light), quiet = { width: 1.2, depth: 9 };
  return move(x, y, crystalBall(0, 0, 100, {
    view: [
      fill(globe, fade([[0, dim('#5a43b4')], [0.42, dim('#a98ae6')], [0.66, dim('#ffcdb0')]])),
      glow(36, -38, 62, '#fff0d0', 0.4 + 0.4 * light), fill(circle(36, -38, 21), '#fff3cb'),
      stars([[-36, -56, 9], [-10, -74, 5], [-64, -22, 5], [2, -30, 4]], '#fff6da'),
      [[-84, -8, 52, '#6f57c0'], [84, -10, 54, '#6f57c0'], [-45, -22, 58, '#5a45ab'], [46, -14, 54, '#5a45ab'], [0, -40, 64, '#48379a']]
        .map(([px, top, width, colour]) => peak(px, top, width, 62, dim(colour), { ...quiet, ink: '#2b1c66' })),
      glow(-22, 42, 92, '#ffc36b', light), solid(hill, dim('#c9739a'), { ...quiet, ink: '#5a2a66', depth: 12 }),
      pine(-66, 28, 0.9), pine(-52, 34, 0.66), house(-18, 27, 0.92), pine(30, 42, 0.9), pine(46, 44, 0.66), glow(-18, 36, 44, '#ffd27a', 0.85 * light),
      dab([[-8, 48], [10, 62], [-10, 78], [16, 104]], [5, 9, 13, 22], dim('#ffe0b8'), { opacity: 0.8 }),
      fill(globe, fade([[0.72, '#2c1a6e', 0], [1, '#2c1a6e', 0.62]], { ball: [0.42, 0.4, 0.64] })),
    ],
  }), r / 100);
}

/** 400 × 400: the stand, holding a `globe` of radius 148 drawn around 200, 160. */
export function onStand(globe) {
  // Half an outline, from the top middle to the bottom middle. Both ends must lie on x 200, where
  // the mirrored half joins on.
  const stand = mirrored([[200, 276], [262, 282, 0.4], [300, 290, 0.5], [296, 316], [282, 334], [300, 354], [330, 362, 0.5], [328, 386, 0.5], [270, 388],
    [240, 374], [200, 370]], 200);
  // The globe reaches down to y 308 and follows the stand, whose top is at 276, so it covers the
  // rim and seems to sit in it. The thread passes just beneath, at 320.
  return [
    solid(stand, wood, { ...pen, depth: 18 }),
    both([[314, 378], [286, 372], [266, 350], [262, 330]]).map(points => dab(points, 8, '#7a3748', { opacity: 0.6 })),
    both(curl(238, 348, 13, { turn: 200 })).map(points => dab(points, [2, 5, 4, 3], paint.gold)),
    globe,
    thread([[102, 290], [150, 313], [200, 320], [250, 313], [298, 290]], [200, 324, 17], 13),
  ];
}

export const ball = (light = 1) => onStand(valleyBall(200, 160, 148, light));

/** 540 × 320: the night sky over five peaks, quiet at the upper left, fading into the ground below. */
export function night() {
  const ground = '#0c0818', far = { width: 0, depth: 16, warm: 0.5 };
  // Order is depth: the peaks follow moon and cloud, and a later peak covers its neighbour where
  // they overlap. Their feet at 330 lie below the lower edge at 320. The last fill sinks the foot
  // of the scene into `ground`, which the backdrop uses too.
  return [
    backdrop(ground, '#1c1440', '#2c2057', '#3a2c70'),
    glow(438, 86, 300, '#8f74d8', 0.55), glow(438, 86, 110, '#ffe9b8', 0.5), fill(circle(438, 86, 42), '#f7e3b4'),
    [[424, 76, 9, 7], [446, 100, 12, 8], [452, 70, 5, 4]].map(crater => fill(ellipse(...crater), '#e9c98f', { opacity: 0.55 })),
    stars([[318, 40, 5], [362, 96, 3], [506, 34, 4], [336, 146, 3], [262, 24, 2.4], [196, 62, 2], [104, 30, 1.8], [286, 100, 2.2], [56, 92, 1.8], [150, 130, 2],
      [382, 28, 3]]),
    cloud([[530, 128, 24, 200], [500, 138, 18, 60, -1], [476, 143, 11]], '#6a57ad', { curls: '#cdb9f0', ink: '#1c1440' }),
    [[436, 166, 150, '#4a3b8e'], [336, 188, 140, '#54449c'], [530, 186, 140, '#54449c'], [236, 212, 140, '#4a3b8e'], [126, 226, 150, '#3c2f78']]
      .map(([x, top, width, colour]) => peak(x, top, width, 330, colour, far)),
    fill('M0 0H540V320H0Z', fade([[0.5, ground, 0], [0.98, ground]])),
  ];
}

/** 360 × 96: five peaks as a stencil, darker where they overlap. The style sheet gives them their colour. */
export const peaks = () => [
  'M96 96C138 79 144.7 2 180 2S222 79 264 96z', 'M22 96C60 83 66.1 26 98 26S136 83 174 96z', 'M186 96C224 83 230.1 26 262 26S300 83 338 96z',
  'M-50 96C-15 87 -9.4 46 20 46S55 87 90 96z', 'M270 96C305 87 310.6 46 340 46S375 87 410 96z',
].map(outline => fill(outline, '#000', { opacity: 0.34 }));
