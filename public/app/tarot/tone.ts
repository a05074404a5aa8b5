import { sum } from '../../tally.ts';
import type { CardPair } from './deck.ts';

/** By card: 2 bright, 1 neutral, 0 a lesson. */
const T5_TONE = [2, 2, 1, 2, 1, 1, 2, 2, 2, 1, 2, 1, 1, 1, 2, 0, 0, 2, 0, 2, 2, 2];

type Tone = 'bright' | 'mixed' | 'care';

/** Reversed, a card loses a step; a lesson loosens its hold and gains one. */
export const turned = (level: number, reversed: 0 | 1): number => (reversed ? Math.abs(level - 1) : level);

/** 0 to 10 */
const scoreOf = (picks: readonly CardPair[]): number =>
  sum(picks.map(([card, reversed]) => turned(T5_TONE[card]!, reversed)));

export function t5ToneOf(picks: readonly CardPair[]): Tone {
  const score = scoreOf(picks);
  return score >= 7 ? 'bright' : score >= 4 ? 'mixed' : 'care';
}

/** 1 to 5 */
export const starsOf = (picks: readonly CardPair[]): number => 1 + Math.round((scoreOf(picks) * 4) / 10);
