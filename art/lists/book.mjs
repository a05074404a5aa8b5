// These lie on the web base, not in the app: the stand-in serves them.
import { cover, ELEMENTS, paper, SHEET, seal } from '../drawings/book.mjs';

const root = '../tools/stand-in/';
const sheet = (name, draw) => ({ root, file: `book/${name}.jpg`, canvas: SHEET, width: 1588, quality: 0.72, draw });

export const book = [
  ...Object.entries(ELEMENTS).flatMap(([name, element]) => [
    sheet(`paper_${name}`, () => paper(element)),
    sheet(`cover_${name}`, () => cover(element, false)),
    sheet(`cover_gold_${name}`, () => cover(element, true)),
  ]),
  { root, file: 'book/seal.png', canvas: [240, 240], width: 480, draw: seal },
];
