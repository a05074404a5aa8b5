// The way into the tarot room, 540 × 960: the crystal ball on a bank of cloud, cards rising around it. The foot and the upper right stay quiet for text.
import { paint } from '../../kit/palette.mjs';
import { circle, star } from '../../kit/path.mjs';
import { backdrop, fade, fill, glow, group, move, stroke } from '../../kit/draw.mjs';
import { around, crescent, polar } from '../../kit/emblems.mjs';
import { cloud, thread } from '../../kit/parts.mjs';
import back from './back.mjs';
import { orb } from './orb.mjs';

/**
 * Paints one frame of the approach to the crystal ball. The art is sorted into planes from the sky
 * to the nearest cloud, and `plane` enlarges each about this point, the ball's centre, so the ball
 * stays in place while the rest spreads outward. All movement comes from `phase`, and nothing is
 * kept between frames.
 */
const x = 270, y = 400;

/** The scene when the film has gone `phase`, 0 to 1, of its way towards the ball. */
export default function entry(phase = 0) {
  // Eases in and out: a phase of 0.25 gives about 0.16 and 0.5 gives 0.5, with no speed at either
  // end. `twinkle` stays within 0.5 to 1, so no star vanishes.
  const near = phase * phase * (3 - 2 * phase), twinkle = i => 0.75 + 0.25 * Math.sin(phase * 22 + i * 2.3);
  // What is nearer to the eye grows faster.
  const plane = (growth, ...art) => group({ transform: `translate(${x} ${y}) scale(${1 + growth * near}) translate(${-x} ${-y})` }, art);
  const bank = (puffs, drift, colour, curls) => move(drift * near, 0, cloud(puffs, colour, { curls, ink: '#221650', grain: 0.2 }));
  // The remainders scatter the stars but give the same places in every frame; random numbers would
  // make them flicker. The filter empties the corner right of 360 and above 120.
  const sky = Array.from({ length: 70 }, (_, i) => [(i * 333.7) % 540, (i * 232.3) % 560 - 20, i % 7 ? 1.8 + i % 3 : 6.5]).filter(([sx, sy]) =>
    sx < 360 || sy > 120);
  // From the outermost to the middle, so that the middle card is painted last and lies on top.
  const cards = [-2, 2, -1, 1, 0].map(place => {
    const turn = place * (29 + 5 * near);
    // Shifting the back by -280, -460 puts its middle at 0, 0, so the card shrinks and turns about
    // its own centre. The -90 makes place 0 stand straight above the ball.
    return move(...polar(x, y, turn - 90, 190 + 8 * near + 3 * Math.sin(phase * 9 + place * 2)), move(-280, -460, back()), 0.12, turn);
  });
  const scene = [
    plane(0.04, sky.map(([sx, sy, r], i) => fill(star(sx, sy, r * twinkle(i)), '#fff3d0', { opacity: 0.85 })),
      glow(112, 104, 90, '#ffe2b0', 0.4), fill(crescent(112, 104, 30, -30), '#fbe3b0')),
    plane(0.12, group({ opacity: 0.45 }, [178, 244].map(r => stroke(circle(x, y, r), paint.gold, 1)),
      around(x, y, 252, 72, 14 * near).map((dot, i) => fill(circle(...dot, i % 3 ? 1 : 2.2), paint.gold))), glow(x, y - 60, 300, '#c070d0', 0.45), cards),
    plane(0.16, bank([[-10, 500, 54], [54, 520, 46, 200], [116, 552, 40], [170, 580, 44], [30, 590, 60], [100, 610, 50]], -14, '#6a4cac', '#b9a0ea'),
      bank([[550, 490, 54], [488, 520, 48, 60, -1], [424, 552, 40], [370, 582, 44], [510, 590, 60], [440, 610, 50]], 14, '#6a4cac', '#b9a0ea')),
    plane(0.26, orb(x, y, 122, 150 * phase, 0.3 + 0.7 * near),
      bank([[130, 606, 36, 200], [186, 616, 38], [244, 626, 40, 90, -1], [304, 624, 38], [358, 614, 38, 180], [412, 608, 32], [270, 670, 60]], 0, '#9874cc',
        '#ecd8fa'),
      thread([[-20, 580], [50, 566], [96, 590], [84, 610], [70, 590], [116, 548], [190, 508]], null, 2.6),
      thread([[352, 508], [420, 540], [462, 580], [446, 596], [440, 574], [490, 556], [560, 572]], null, 2.6)),
    plane(0.36, bank([[-6, 640, 56], [64, 664, 48, 200], [136, 690, 46], [206, 712, 46]], -26, '#46307f', '#8468c0'),
      bank([[546, 636, 56], [476, 664, 48, 60, -1], [404, 692, 46], [334, 714, 46]], 26, '#46307f', '#8468c0')),
  ];
  return [backdrop('#0c0824', '#241858', '#4a2c84', '#1b1238', '#0c0818'), move(0, 24, scene),
    fill('M0 610H540V960H0Z', fade([[0, '#170f36', 0], [0.42, '#150d30'], [1, '#0c0818']]))];
}
