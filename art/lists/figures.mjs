// Animal portraits, the mascot, fairies, cards and the large pictures.
import * as dog from '../drawings/animals/dog.mjs';
import * as dragon from '../drawings/animals/dragon.mjs';
import * as goat from '../drawings/animals/goat.mjs';
import * as horse from '../drawings/animals/horse.mjs';
import * as monkey from '../drawings/animals/monkey.mjs';
import * as ox from '../drawings/animals/ox.mjs';
import * as pig from '../drawings/animals/pig.mjs';
import * as rabbit from '../drawings/animals/rabbit.mjs';
import * as rat from '../drawings/animals/rat.mjs';
import * as rooster from '../drawings/animals/rooster.mjs';
import * as snake from '../drawings/animals/snake.mjs';
import * as tiger from '../drawings/animals/tiger.mjs';
import * as fairies from '../drawings/fairies.mjs';
import { moods } from '../drawings/fairy.mjs';
import { hovering, raze } from '../drawings/raze.mjs';
import { coats } from '../drawings/coats.mjs';
import * as gift from '../drawings/gift.mjs';
import * as home from '../drawings/home.mjs';
import { scene } from '../drawings/intro.mjs';
import { cat, catLayer, flatLogo, logo, portrait as headAlone } from '../drawings/mascot.mjs';
import * as reading from '../drawings/reading.mjs';
import back from '../drawings/room/back.mjs';
import entry from '../drawings/room/entry.mjs';
import room from '../drawings/room/room.mjs';
import { fairy, mascot, portrait } from './make.mjs';

const mark = (name, draw) => ({ file: `img/${name}.webp`, canvas: [400, 400], width: 512, draw });

/** A living cat in layers, and its head alone. */
const family = (folder, coat, head) => [
  mascot(folder + head, () => headAlone(coat)), mascot(`${folder}vm_idle`, () => cat('ball', coat)),
  ...['look', 'talk', 'blink'].map(layer => mascot(`${folder}vm_${layer}`, () => catLayer(layer, coat))),
];

/** Fairies that live in the fairy house have moods. */
const fairyMoods = { ara: ['talk', 'blush', 'candy', 'wave'], chaeni: ['talk', 'blush', 'wave'], eunbi: ['talk', 'blush', 'candy', 'wave'] };

export const figures = [
  mark('logo', logo), mark('logo_flat', flatLogo),
  ...Object.entries({ box: gift.box, lid: gift.lid }).map(([part, draw]) => ({ file: `img/gift/${part}.webp`, canvas: [240, 240], width: 600, draw })),
  { file: 'img/home/ball.png', canvas: [400, 400], width: 760, draw: () => home.ball() },
  { file: 'img/home/night.jpg', canvas: [540, 320], width: 1080, draw: home.night },
  { file: 'img/home/peaks.png', canvas: [360, 96], width: 1080, draw: home.peaks },
  { file: 'img/intro/velmo.jpg', canvas: [540, 960], width: 1080, draw: () => scene() },
  ...Object.entries({ face: reading.face, hand: reading.hand }).map(([name, draw]) => ({ file: `img/reading/${name}.jpg`, canvas: [480, 480], width: 600, draw })),
  ...[rat, ox, tiger, rabbit, dragon, snake, horse, goat, monkey, rooster, dog, pig].map((animal, branch) => portrait(branch, animal.portrait)),
  { file: 'img/tarot/fairy_sm.png', canvas: [400, 480], width: 200, draw: () => raze({ simple: true }) },
  { file: 'img/tarot/fairy.png', canvas: [340, 610], width: 680, draw: hovering },
  { file: 'img/tarot/back.jpg', canvas: [560, 920], width: 560, draw: back },
  { file: 'img/tarot/room.jpg', canvas: [540, 960], width: 1080, draw: room },
  { file: 'img/tarot/intro.jpg', canvas: [540, 960], width: 1080, draw: entry },
  ...['ball', 'point', 'amazed', 'cheer', 'console', 'think'].map((pose, i) => mascot(`k${i + 1}`, () => cat(pose))),
  ...family('', coats.dusk, 'k7'), ...['cheese', 'gureum', 'kkamang', 'samsaek'].flatMap(name => family(`${name}/`, coats[name], 'face')),
  ...Object.entries(fairies).flatMap(([name, draw]) => [
    fairy(name, () => draw()), { ...fairy(`${name}_sm`, () => draw({ simple: true })), width: 200 },
    ...(fairyMoods[name] ?? []).map(mood => fairy(`${name}_${mood}`, () => draw(moods[mood]))),
  ]),
];
