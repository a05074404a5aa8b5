// The tarot room's crystal ball: a whirl of mist and stars around one bright star.
import { paint } from '../../kit/palette.mjs';
import { circle, curl, sample, star } from '../../kit/path.mjs';
import { dab, fade, fill, glow, group, move } from '../../kit/draw.mjs';
import { polar } from '../../kit/emblems.mjs';
import { crystalBall } from '../../kit/parts.mjs';
import { onStand } from '../home.mjs';

const arms = [0, 120, 240];

/** The ball on its stand. The whirl has three like arms, so it looks the same again when `turn` has grown by 120 degrees. `light`: 0 to 1. */
export function orb(x, y, radius, turn, light) {
  const arm = (from, r) => curl(0, 0, r, { turn: from, rounds: 0.7 });
  const whirl = [
    group({ style: 'filter:blur(13px)' }, arms.map(from => dab(arm(from, 150), 40, '#f08fd0', { opacity: 0.6 }))),
    arms.map(from => [dab(arm(from, 136), 2.4, '#ffe6f4', { opacity: 0.5 }),
      sample(arm(from + 30, 146), 26).map(([dx, dy], i) => fill(circle(dx + 7 * Math.sin(i * 2.4), dy + 7 * Math.cos(i * 1.3), 0.8 + i % 3 * 0.5), '#d6efff'))]),
  ];
  const sparks = arms.flatMap(from => [[10, 116, 9], [62, 84, 6], [96, 126, 5], [34, 58, 4]]
    .map(([at, far, r]) => fill(star(...polar(0, 0, from + at + turn, far), r), '#fff6da')));
  const view = [
    fill(circle(200, 160, 148), fade([[0, '#c9a4fa'], [0.5, '#5c42c0'], [1, '#221a6c']], { ball: [0.5, 0.5, 0.5] })),
    move(200, 160, whirl, 1, turn), move(200, 160, sparks), glow(200, 160, 90 + 50 * light, '#ffe2b0', 0.6 + 0.4 * light),
    fill(star(200, 160, 22 + 8 * light, { turn: 45 }), paint.gold), fill(star(200, 160, 40 + 16 * light, { waist: 0.2 }), '#fffdf0'),
  ];
  const scale = radius / 148;
  return [
    glow(x, y, radius * 2.6, '#a070f0', 0.5 + 0.3 * light), move(x - 200 * scale, y - 160 * scale, onStand(crystalBall(200, 160, 148, { view })), scale),
    glow(x, y, radius * 1.5, '#e8c0ff', 0.12 + 0.16 * light),
  ];
}
