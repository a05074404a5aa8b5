// The coats of the mascot's family. `markings(at)` draws on the head: at(x, y) is a place on the face, wherever the head turns.
import { curl, ellipse, flip } from '../kit/path.mjs';
import { dabs, fill, lit } from '../kit/draw.mjs';
import { stars } from '../kit/parts.mjs';

const both = points => [points, flip(points)];
const on = (at, points) => points.map(([x, y, ...soft]) => [...at(x, y), ...soft]);
const whiskerSpots = (at, ink) => dabs([...both([[22, -52], [30, -65]]), ...both([[37, -44], [48, -55]])].map(points => on(at, points)),
  5, ink, { opacity: 0.35 });

/** Colours of a coat: fur, white (muzzle and paws), ink, iris, robe; `lash` where closed eyes need another colour than ink. */
export const coats = {
  dusk: {
    fur: '#9f8dd0', white: '#fff2e6', ink: '#3a2462', iris: '#ffc94d', robe: '#3a4a9c',
    markings: at => [fill(on(at, [[0, -64, 0.2], [8, -46], [0, -34], [-8, -46]]), '#fff2e6'), whiskerSpots(at, '#3a2462')], // a flame, as over a candle
  },
  cheese: {
    fur: '#f8b04e', white: '#fff3df', ink: '#7a3a2c', iris: '#7cc06a', robe: '#2f8a80',
    tail: dabs([[[16, 276], [60, 292]], [[16, 318], [62, 322]], [[34, 362], [62, 332]], [[84, 394], [84, 342]]], [13, 13], '#dd7a35'),
    markings: at => dabs([[[0, -80], [0, -62], [0, -42]], ...both([[26, -80], [22, -62], [18, -46]]), ...both([[50, -72], [44, -58], [38, -46]]),
      ...both([[118, 20], [98, 18], [82, 24]]), ...both([[122, 44], [102, 38], [84, 40]])].map(points => on(at, points)), 9, '#dd7a35'),
  },
  gureum: {
    fur: '#efecfb', white: '#ffffff', ink: '#6a62a0', iris: '#6fb8ea', robe: '#5b8fd6', fluffy: true,
    markings: at => dabs([curl(0, -56, 13, { turn: 90 }), ...both(curl(34, -58, 9, { turn: 60 }))].map(points => on(at, points)), 4.5, '#b3a9e0'),
  },
  kkamang: {
    fur: '#4b4170', white: '#b3a6d6', ink: '#1d1535', iris: '#ffd34d', robe: '#5a3fa8', lash: '#d9ccf5', starry: true,
    markings: at => stars([[...at(0, -56), 11], [...at(-22, -50), 6], [...at(22, -50), 6]], '#ffd978'),
  },
  samsaek: {
    fur: '#fff3e4', white: '#fffdf8', ink: '#6a3f52', iris: '#8fbf5a', robe: '#8d4f9c', ears: ['#5a4664', '#f3a04a'],
    tail: fill(ellipse(78, 262, 28, 28), '#5a4664') + fill(ellipse(32, 334, 32, 28), '#f3a04a'),
    markings: at => [
      [[[10, -100], [28, -60], [24, -20], [50, 18], [84, 26], [130, 20], [110, -100]], '#f3a04a'],
      [[[-14, -100], [-30, -58], [-66, -44], [-76, -16], [-130, 0], [-110, -100]], '#5a4664'],
    ].map(([patch, colour]) => lit(fill(on(at, patch), colour), { depth: 16, warm: 0.8, dark: 0.25 })),
  },
};
