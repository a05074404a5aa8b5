// The films. `draw` is told how far the film has gone, as a part of the whole (0 to 1) and in seconds; a higher `crf` makes a smaller, coarser file.
import { scene } from '../drawings/intro.mjs';
import { hovering } from '../drawings/raze.mjs';
import entry from '../drawings/room/entry.mjs';
import room from '../drawings/room/room.mjs';

const screen = { canvas: [540, 960], width: 1080 };

export const films = [
  { file: 'img/intro/velmo.mp4', ...screen, seconds: 3.5, crf: 22, draw: (_, time) => scene(time) },
  { file: 'img/tarot/fairy.webm', canvas: [340, 610], width: 340, seconds: 2.5, crf: 32, draw: hovering },
  { file: 'img/tarot/room.mp4', ...screen, seconds: 6, crf: 23, draw: room },
  { file: 'img/tarot/intro.mp4', ...screen, seconds: 7, crf: 28, draw: entry },
];
