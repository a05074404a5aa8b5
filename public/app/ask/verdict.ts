import { clamp } from '../../clamp.ts';
import type { Category } from '../../fortune.ts';
import { type CardPair, DECK_SIZE, randomWords, sideOf } from '../tarot/deck.ts';
import { turned } from '../tarot/tone.ts';

/** By card, as tradition answers: 2 yes, 1 not yet, 0 no. */
const ASK_LV = [2, 2, 1, 2, 2, 2, 2, 2, 2, 1, 2, 2, 1, 1, 2, 0, 0, 2, 1, 2, 2, 2];

/** The part of today's fortune that has a say in each kind of worry. */
export const ASK_CAT = {
  love: 'love',
  money: 'money',
  work: 'career',
  people: 'people',
  family: 'family',
  self: 'total',
} as const satisfies Record<string, Category>;
export type Worry = keyof typeof ASK_CAT;

/** From "better to pause" to "go for it". */
export type Verdict = 0 | 1 | 2 | 3;

/** The card's answer, moved a step by a strong or a weak day. A guest has no score. */
export function askVerdict([card, reversed]: CardPair, score: number | null): Verdict {
  const push = score === null ? 0 : score >= 80 ? 1 : score < 62 ? -1 : 0;
  return clamp(turned(ASK_LV[card]!, reversed) + push, 0, 3) as Verdict;
}

/** Three different cards. Steps of 7 reach every card, since 7 and 22 share no factor. */
export function dealThree(words = randomWords(6)): CardPair[] {
  const cards: number[] = [];
  for (const word of words.slice(0, 3)) {
    let card = word % DECK_SIZE;
    while (cards.includes(card)) card = (card + 7) % DECK_SIZE;
    cards.push(card);
  }
  return cards.map((card, i) => [card, sideOf(words[3 + i]!)]);
}

/** In UTF-16 code units, as a text field counts. */
export const LONGEST_QUESTION = 60;

/** What is kept of a typed question; a character that would be cut in two is left out. */
export const questionOf = (typed: string): string =>
  typed
    .trim()
    .slice(0, LONGEST_QUESTION)
    .replace(/\p{Surrogate}$/u, '');
