/** The major arcana, numbered from the Fool to the World. */
export const DECK_SIZE = 22;

/** A card as it was drawn. */
export type CardPair = [card: number, reversed: 0 | 1];

const REVERSED_PERCENT = 30;

/** Unsigned 32-bit words, from the best source of chance that the page has. */
export function randomWords(count: number): number[] {
  const words = new Uint32Array(count);
  return [...(globalThis.crypto?.getRandomValues?.(words) ?? words.map(() => Math.random() * 2 ** 32))];
}

export const sideOf = (word: number): 0 | 1 => (word % 100 < REVERSED_PERCENT ? 1 : 0);

/** Fisher–Yates by the first half of the words; the second half turns cards round. */
export function shuffledDeck(words = randomWords(2 * DECK_SIZE)): CardPair[] {
  const cards = Array.from({ length: DECK_SIZE }, (_, card) => card);
  for (let i = DECK_SIZE - 1; i > 0; i--) {
    const j = words[i]! % (i + 1);
    [cards[i], cards[j]] = [cards[j]!, cards[i]!];
  }
  return cards.map((card, i) => [card, sideOf(words[DECK_SIZE + i]!)]);
}
