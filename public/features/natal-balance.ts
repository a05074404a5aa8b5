import { balance } from '../fortune/relations.ts';
import { sum } from '../tally.ts';

export interface Shares {
  /** In percent: how much of its track each bar fills, and its part of the whole. */
  bars: { fill: number; share: number }[];
  strong: number;
  /** The lightest entry, where it is light enough to be worth a word. */
  weak: number | null;
}

const SCARCE = 0.15;
/** Percent of the track that an empty bar keeps. */
const SLIVER = 4;

/** The weights of a natal chart's elements or modes, side by side. */
export function sharesOf(weights: readonly number[]): Shares {
  const { strong, weak } = balance(weights);
  const total = sum(weights);
  return {
    bars: weights.map(weight => ({
      fill: Math.round(Math.max(SLIVER, (100 * weight) / weights[strong]!)),
      share: Math.round((100 * weight) / total),
    })),
    strong,
    weak: weights[weak]! < SCARCE * total ? weak : null,
  };
}
