// Raze, the guide fairy: yellow hair in a bun, an orange dress, a wand with a star.
import { paint } from '../kit/palette.mjs';
import { brush, circle, star } from '../kit/path.mjs';
import { body, dab, dabs, solid } from '../kit/draw.mjs';
import { bead, stars, thread } from '../kit/parts.mjs';
import { fairy, pen } from './fairy.mjs';

const hair = '#ffd04e', thin = { ...pen, width: 2.6, depth: 6 };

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
