// The tarot cards: every file of drawings/tarot named NN-deity.mjs is card NN, drawn by its default export.
import { readdirSync } from 'node:fs';
import { tarot } from './make.mjs';

const folder = new URL('../drawings/tarot/', import.meta.url);

export const cards = await Promise.all(readdirSync(folder).filter(name => /^\d\d-.+\.mjs$/.test(name)).sort()
  .map(async name => tarot(Number(name.slice(0, 2)), (await import(new URL(name, folder))).default)));
