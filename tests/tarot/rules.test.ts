/*
 * Checks the rules of the card fan and the reading: how the deck is shuffled, which card a finger
 * picks, and how a spread becomes stars and a tone. The shuffle is judged by counting over many
 * runs, the rest by exact cases on both sides of a limit.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { fanAngle, fanAt, takesCard } from '../../public/app/tarot/arc.ts';
import { type CardPair, shuffledDeck } from '../../public/app/tarot/deck.ts';
import { starsOf, t5ToneOf } from '../../public/app/tarot/tone.ts';

afterEach(() => void vi.unstubAllGlobals());

test.each([
  ['the cryptographic source', globalThis.crypto],
  ['the ordinary generator', undefined],
])('with %s every card lies everywhere equally often, three in ten reversed', (_, source) => {
  vi.stubGlobal('crypto', source);
  const SHUFFLES = 22_000;
  const counts = new Array<number>(22 * 22).fill(0);
  let reversed = 0;
  for (let n = 0; n < SHUFFLES; n++) {
    shuffledDeck().forEach(([card, side], place) => {
      // One row of 22 counters for each place; a side is 0 or 1, so adding it up counts the
      // reversed cards.
      counts[22 * place + card]!++;
      reversed += side;
    });
  }
  // 1,000 are expected, with a standard deviation of 31.
  expect(Math.min(...counts)).toBeGreaterThan(800);
  expect(Math.max(...counts)).toBeLessThan(1_200);
  expect(reversed / (22 * SHUFFLES)).toBeCloseTo(0.3, 2);
  expect(new Set(shuffledDeck().map(([card]) => card)).size).toBe(22);
});

test('the fan spans sixty degrees', () => {
  expect([0, 1, 20, 21].map(fanAngle)).toEqual([-30, -27.14, 27.14, 30]);
});

const FAN = { left: 20, width: 320, bottom: 600 };

test.each([
  ['on the leftmost card', -30, [], 0],
  ['between two cards', 0, [], 10],
  ['a little to the right of that', 0.1, [], 11],
  ['just past the last card', 36.9, [], 21],
  ['far past it', 37.1, [], null],
  ['on a taken card', 30, [21], 20],
  ['in a wide gap', 30, [19, 20, 21], null],
])('a finger %s', (_, degrees, taken, place) => {
  const angle = (degrees * Math.PI) / 180;
  // The fan's cards lie on a circle of radius 260 round a point 197.6 below its bottom, in the
  // middle at 20 + 320 / 2 = 180.
  const [x, y] = [180 + 260 * Math.sin(angle), 600 + 197.6 - 260 * Math.cos(angle)];
  // Cards stand 60 / 21 = 2.86 degrees apart, so 0 lies midway between 10 and 11 and the lower
  // wins. With 19 to 21 taken, card 18 at 21.43 is too far from 30 to be picked.
  expect(fanAt(FAN, x, y, new Set(taken))).toBe(place);
});

test('letting go below the fan takes no card', () => {
  expect([100, 607, 608].map(y => takesCard(FAN, y))).toEqual([true, true, false]);
});

/** A negative number is that card reversed. */
const spread = (cards: number[]): CardPair[] => cards.map(card => [Math.abs(card), card < 0 ? 1 : 0]);

// Card 0 can't be given reversed here, as -0 < 0 is false.
test.each([
  [0, [15, 16, 18, -2, -4], 1, 'care'],
  [1, [-15, 16, 18, -2, -4], 1, 'care'],
  [2, [15, 16, 18, 2, 4], 2, 'care'],
  [3, [15, 16, 18, 19, -21], 2, 'care'],
  [4, [15, 16, 18, 19, 21], 3, 'mixed'],
  [6, [2, 4, 5, 9, 19], 3, 'mixed'],
  [7, [2, 4, 5, 17, 19], 4, 'bright'],
  [8, [-16, 4, 1, 17, 19], 4, 'bright'],
  [9, [0, 1, 3, 6, -7], 5, 'bright'],
  [10, [0, 1, 3, 6, 7], 5, 'bright'],
])('a spread that scores %i', (_, cards, stars, tone) => {
  expect([starsOf(spread(cards)), t5ToneOf(spread(cards))]).toEqual([stars, tone]);
});
