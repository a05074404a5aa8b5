// What the compatibility report reads in two charts, beyond their match.

/** Rat and goat, ox and horse, tiger and rooster, rabbit and monkey, dragon and pig, snake and dog. */
const WONJIN = [7, 6, 9, 8, 11, 10, 1, 0, 3, 2, 5, 4];

export const isWonjin = (a: number, b: number): boolean => WONJIN[a] === b;

type Shared = 'none' | 'one' | 'both';

/** How many of the two have a ten-god group at least twice. */
export const sharedBy = (...counts: [number, number]): Shared =>
  (['none', 'one', 'both'] as const)[counts.filter(count => count >= 2).length]!;

const ELEMENTS = [0, 1, 2, 3, 4];

/** Of the first one's scarcest elements, those that the second has at least twice. */
export const filledBy = (mine: readonly number[], theirs: readonly number[]): number[] =>
  ELEMENTS.filter(el => mine[el] === Math.min(...mine) && theirs[el]! >= 2);

export const scarceInBoth = (mine: readonly number[], theirs: readonly number[]): number[] =>
  ELEMENTS.filter(el => mine[el]! <= 1 && theirs[el]! <= 1);

/** A month is as good for two as it is for the one who fares worse. */
export function monthTogether(...scores: [number, number]): 'good' | 'care' | null {
  const lower = Math.min(...scores);
  if (lower >= 80) return 'good';
  return lower <= 66 ? 'care' : null;
}
