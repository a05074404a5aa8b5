export const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);

/** 0 for no values. */
export const mean = (values: readonly number[]): number => sum(values) / (values.length || 1);

/** The highest first; equal ones keep their order. */
export const ranked = <T>(all: readonly T[], score: (one: T) => number): T[] =>
  all.toSorted((one, other) => score(other) - score(one));

/** Of at least one; the first of equal ones. */
export const highest = <T>(all: readonly T[], score: (one: T) => number): T =>
  all.reduce((best, one) => (score(one) > score(best) ? one : best));
