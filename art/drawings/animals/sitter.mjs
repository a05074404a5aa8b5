// What all animal portraits share: shoulders at the lower edge, the thread with its bell, and the head of the icon.
import { inside, move, pens, solid } from '../../kit/draw.mjs';
import { jingle, thread } from '../../kit/parts.mjs';

const shoulders = [[160, 300], [238, 276], [320, 300], [374, 384], [398, 500, 0.3], [80, 500, 0.3], [104, 384]];

/** `marks` lie on the shoulders, `head` on top; `at` [x, y, scale] places the head, drawn on 96 × 96. */
export const sitter = ({ fur, ink, marks = [], head, at = [74, 50, 3.42], neck = [[136, 318], [184, 344], [238, 353], [292, 344], [340, 318]],
  bell = [236, 370, 25] }) => [
  solid(shoulders, fur, { ...pens.figure, depth: 30, ink }), inside(shoulders, marks),
  thread(neck, null, 15), jingle(...bell), move(at[0], at[1], head, at[2]),
];
