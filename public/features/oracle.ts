import { rng } from './seed.ts';

/** Lines of the eight trigrams, bottom first, 1 = yang: 乾 震 坎 艮 坤 巽 離 兌. */
const TRI = ['111', '100', '010', '001', '000', '011', '101', '110'];

/** King Wen numbers; rows are the lower trigram, columns the upper one, both in the order of TRI. */
const KW = [
  [1, 34, 5, 26, 11, 9, 14, 43],
  [25, 51, 3, 27, 24, 42, 21, 17],
  [6, 40, 29, 4, 7, 59, 64, 47],
  [33, 62, 39, 52, 15, 53, 56, 31],
  [12, 16, 8, 23, 2, 20, 35, 45],
  [44, 32, 48, 18, 46, 57, 50, 28],
  [13, 55, 63, 22, 36, 37, 30, 49],
  [10, 54, 60, 41, 19, 61, 38, 58],
];

interface Hexagram {
  /** Six lines, bottom first: 1 yang, 0 yin. */
  lines: number[];
  /** King Wen number, 1–64. */
  num: number;
}

export function hexagramFor(seed: number): Hexagram {
  const draw = rng(seed);
  const lines = Array.from({ length: 6 }, () => (draw() < 0.5 ? 1 : 0));
  const trigram = (from: number) => TRI.indexOf(lines.slice(from, from + 3).join(''));
  return { lines, num: KW[trigram(0)]![trigram(3)]! };
}

/** A major arcana card, 0–21. */
export const tarotFor = (seed: number): number => Math.floor(22 * rng(seed)());

type Dream = readonly [keyword: string, reading: string, alsoSaid: RegExp];

/**
 * The entries of a dream dictionary whose keyword is in the query, or has a word that begins with it; an empty query
 * finds all. So do other words for the same thing, with or without blanks.
 */
export function dreamsFor<Entry extends Dream>(query: string, entries: readonly Entry[]): Entry[] {
  const q = query.trim().toLowerCase();
  const unspaced = q.replace(/\s+/g, '');
  return entries.filter(
    ([keyword, , alsoSaid]) =>
      q.includes(keyword) || ` ${keyword}`.includes(` ${q}`) || alsoSaid.test(q) || alsoSaid.test(unspaced),
  );
}
