// The opening scene, 540 × 960: Velmo reads its crystal ball by night. Phones crop the sides; the foot and the upper right stay quiet for text.
import { paint } from '../kit/palette.mjs';
import { star } from '../kit/path.mjs';
import { backdrop, dab, fade, fill, glow, move, pens, solid } from '../kit/draw.mjs';
import { orb } from '../kit/land.mjs';
import { cloud, stars } from '../kit/parts.mjs';
import { ball, peak } from './home.mjs';
import { cat } from './mascot.mjs';

const ease = t => t <= 0 ? 0 : t >= 1 ? 1 : t * t * (3 - 2 * t);

/** The low table and the ball on it, in the cat's own measures. */
const table = light => (x, y, r) => [
  solid([[-30, 392, 0.1], [0, 384, 0.3], [196, 376], [392, 384, 0.3], [422, 392, 0.1], [430, 462, 0.2], [-38, 462, 0.2]], '#8a4a62', { ...pens.figure,
    ink: '#2a123a', depth: 14 }),
  glow(x, 416, 170, '#ffb066', 0.2 + 0.6 * light), dab([[x - 74, 440], [x, 446], [x + 84, 440]], 16, '#3a1844', { opacity: 0.5 }),
  solid([[-40, 456, 0.1], [432, 456, 0.1], [432, 482, 0.1], [-40, 482, 0.1]], '#6a3558', { ...pens.figure, ink: '#2a123a', depth: 8 }),
  move(x - r * 200 / 148, y - r * 160 / 148, ball(light), r / 148),
];

/** Sparks that rise from the ball: [x, y, size, seconds until they appear]. */
const sparks = [[110, 590, 13, 0.7], [430, 560, 15, 0.85], [78, 500, 9, 1.05], [470, 470, 10, 1.2], [52, 420, 13, 1.5], [448, 380, 8, 1.6], [492, 610, 8, 1],
  [64, 650, 8, 0.9]];

/** The scene at `time` seconds: the ball lights up, the cat blinks and looks at us. */
export function scene(time = 0) {
  const light = 0.46 + 0.54 * ease((time - 0.2) / 0.9), up = ease((time - 1) / 0.25);
  const blink = Math.max(0, ...[1.1, 2.7].map(at => 1 - Math.abs(time - at) / 0.13));
  const eyes = blink > 0.6 ? { lids: 'closed' } : { wide: 1 - blink };
  return [
    backdrop('#0f0a2c', '#2c2057', '#6a4c9c', '#b56f9c'),
    stars([[70, 70, 6], [150, 40, 4], [262, 96, 5], [330, 50, 3], [440, 190, 4], [500, 100, 3], [30, 160, 4], [400, 120, 3], [500, 280, 4], [214, 30, 3]]),
    orb(146, 190, 84, '#fbe3b0', '#ffd9a0'), cloud([[40, 256, 30, 200], [84, 264, 24, 60, -1], [6, 268, 28]], '#8f74c4', { curls: '#e3cff2' }),
    [[30, 440, 210, '#5d4aa2'], [510, 430, 220, '#5d4aa2'], [150, 390, 210, '#4c3d90'], [400, 400, 210, '#4c3d90']]
      .map(([x, top, width, colour]) => peak(x, top, width, 760, colour, { ...pens.scene, depth: 22, ink: '#2a1f62' })),
    glow(270, 560, 380, '#ffb27a', 0.6 * light),
    move(-8, 126, cat('seer', undefined, { ...eyes, turn: [0, 1 - up], glass: table(light) }), 1.42),
    glow(270, 584, 320, '#ffc98a', 0.5 * light ** 2), glow(262, 620, 130, '#ffe0a8', 0.6 * light ** 2),
    sparks.map(([x, y, size, from]) => fill(star(x, y - 26 * ease((time - from) / 2), size * ease((time - from) / 0.5)), paint.gold)),
    fill('M0 780H540V960H0Z', fade([[0, '#43203f'], [0.5, '#1b1238'], [1, '#0c0818']])),
  ];
}
