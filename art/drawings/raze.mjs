// Raze, the guide fairy: yellow hair in a bun, an orange dress, a wand with a star.
import { paint } from '../kit/palette.mjs';
import { brush, circle, sample, star } from '../kit/path.mjs';
import { body, dab, dabs, fill, move, solid } from '../kit/draw.mjs';
import { bead, stars, thread } from '../kit/parts.mjs';
import { fairy, pen } from './fairy.mjs';

/**
 * Dresses the figure that `fairy` draws and sets it in motion. `raze` passes on colours, hair and
 * wand together with a mood; `hovering` works out wings, eyelids, height, dust and glints from the
 * phase alone and calls `raze` for that one frame.
 */
const hair = '#ffd04e', thin = { ...pen, width: 2.6, depth: 6 };

/**
 * `mood` is spread after the colours but before the hair and the wand, so it can replace the
 * former and not the latter.
 */
export const raze = mood => fairy({
  hair, jacket: '#fff4dc', trim: '#f0803c', skirt: '#f7994a', hem: '#ffe2b0', iris: '#c7772e', wing: '#d8dcf7', ...mood,
  behind: [solid(circle(200, 52, 46), hair, pen), dabs([[[172, 44], [196, 24], [226, 34]], [[178, 64], [200, 48], [224, 56]]], 5, '#e0a22e')],
  sides: s => body([[98, 244, 21], [88, 264, 16]].map(([x, y, r]) => [circle(200 + s * x, y, r), hair]), pen),
  pattern: stars([[146, 392, 10], [186, 360, 8], [234, 384, 10], [200, 420, 8], [266, 414, 8], [122, 422, 6]], '#fff0c4'),
  held: [
    solid(brush([[314, 302], [328, 240], [346, 172]], [8, 8]), '#b5704a', thin), thread([[340, 196], [352, 208], [350, 226]], [350, 232, 7], 4),
    solid(star(350, 148, 40, { points: 5, waist: 0.52, soft: 0.5 }), paint.gold, pen), dab([[336, 140], [346, 128], [352, 126]], 6, '#fff8dc'),
  ],
  crown: thread([[157, 48], [178, 57], [200, 60], [222, 57], [243, 48]], null, 9),
  wreath: bead(200, 92, 10),
});

/** 340 × 610: Raze hovers over a trail of star dust. `phase`, 0 to 1, goes once through the loop. */
export function hovering(phase = 0) {
  // `beats` must be whole, or the wave at phase 1 would not meet its start and the loop would
  // jump.
  const wave = (beats, late = 0) => Math.sin(2 * Math.PI * (beats * phase - late)), rise = 9 * wave(1);
  const trail = sample([[170, 450], [206, 496], [176, 540], [116, 560], [84, 590]], 100);
  const dust = Array.from({ length: 14 }, (_, i) => {
    // The remainder stays below 1, so the index never passes 99, the last of the 100 samples.
    const age = (i / 14 + phase) % 1, [x, y] = trail[Math.floor(age * 100)];
    // The size is 0 at both ends of the trail, which hides a grain's jump back to the start.
    return fill(star(x + 34 * Math.sin(i * 2.4), y + 9 * Math.cos(i * 1.7), (7 + i % 3 * 4) * Math.sin(Math.PI * age)), i % 2 ? paint.gold : '#fff3d0');
  });
  // The wave's negative half is cut to 0, so a glint is gone for half of the time and never gets a
  // negative radius.
  const glints = [[322, 104, 22, 0.75], [386, 116, 13, 0.1], [372, 84, 10, 0.45]].map(([x, y, r, late]) => [x, y, r * Math.max(0, wave(2, late))]);
  return [dust, move(6, 76 + rise, [raze({ folded: (1 - wave(6, 0.75)) / 2, lids: Math.abs(phase - 0.6) < 0.025 ? 'closed' : 'open' }), stars(glints)], 0.82)];
}
