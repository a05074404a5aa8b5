// Animal portraits, the mascot, fairies, cards and the large pictures.
import * as dragon from '../drawings/animals/dragon.mjs';
import * as tiger from '../drawings/animals/tiger.mjs';
import { chorong } from '../drawings/fairies.mjs';
import { cat, catLayer } from '../drawings/mascot.mjs';
import isis from '../drawings/tarot/02-isis.mjs';
import thor from '../drawings/tarot/16-thor.mjs';
import { fairy, mascot, portrait, tarot } from './make.mjs';

export const figures = [
  portrait(2, tiger.portrait), portrait(4, dragon.portrait),
  tarot(2, isis), tarot(16, thor),
  mascot('k1', () => cat('ball')), mascot('k4', () => cat('cheer')),
  mascot('vm_idle', () => cat('ball')), ...['look', 'talk', 'blink'].map(layer => mascot(`vm_${layer}`, () => catLayer(layer))),
  fairy('chorong', () => chorong()),
];
