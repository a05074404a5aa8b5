/*
 * Checks the two decisions behind a full-screen ad: whether this viewer may be interrupted at all,
 * and whether a move between two screens is a pause that allows it. Both tables run each case
 * twice, once as usual and once in testing mode, which loosens some limits but not others.
 */
import { expect, test } from 'vitest';
import { isPause, mayInterrupt } from '../../public/app/ads/pauses.ts';

const today = '2026-03-02';
/**
 * The baseline passes every limit: nothing shown today, a full day in milliseconds since the last
 * ad, a visit before today and no orders. Each row overrides only the facts it names.
 */
const regular = { shown: 0, since: 86_400_000, today, visits: ['2026-03-01', today], orders: [] };
/**
 * Leaving out the second argument gives an order without a gift; false and true both give one,
 * sent or received.
 */
const order = (amount: number, received?: boolean) => ({
  amount,
  gift: received === undefined ? null : { from: '', msg: '', received },
});

test.each([
  ['a regular', {}, true, true],
  ['on the first day', { visits: [today] }, false, true],
  ['without any visit', { visits: [] }, false, true],
  ['after two of the day', { shown: 2 }, true, true],
  ['after three', { shown: 3 }, false, true],
  ['after twenty', { shown: 20 }, false, false],
  ['59 seconds after the last', { since: 59_000 }, false, false],
  ['two minutes after', { since: 120_000 }, false, true],
  ['three minutes after', { since: 180_000 }, true, true],
  ['after one that a wrong clock has dated next year', { since: -3e10 }, true, true],
  ['a buyer', { orders: [order(0), order(9_900)] }, false, true],
  ['who gave a gift', { orders: [order(9_900, false)] }, false, true],
  ['with a test order and a received gift', { orders: [order(0), order(9_900, true)] }, true, true],
])('a full-screen ad: %s', (_, facts, usually, testing) => {
  const viewer = { ...regular, ...facts };
  expect([mayInterrupt(viewer, false), mayInterrupt(viewer, true)]).toEqual([usually, testing]);
});

test.each([
  ['fortune-today', 'home', false, true, true],
  ['luck-love-month', 'home', false, true, true],
  ['tti-all', 'home', false, true, true],
  ['tti', 'home', false, false, true],
  ['saju', 'home', false, false, true],
  ['fortune-today', 'saju', true, false, false],
  ['pay-newyear', 'home', false, false, false],
  ['giftsend-qz1', 'home', false, false, false],
  ['tarot5', 'more', true, true, true],
  ['tarot5', 'more', false, false, false],
  ['tarot5', 'tarot5', true, false, false],
  ['', 'home', true, false, false],
])('from "%s" to "%s", cards laid: %s', (last, route, spread, usually, whenTesting) => {
  expect([false, true].map(testing => isPause(last, route, { testing, spread }))).toEqual([usually, whenTesting]);
});
