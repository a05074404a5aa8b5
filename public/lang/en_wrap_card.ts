/*
 * Supplies a yearly notice in English, its keys checked against the Korean entry.
 */
import type * as ko from './ko_wrap_card.ts';

export const WRAP = {
  homeT: year => `🎁 Your ${year} wrap-up is here`,
  homeSub: 'Days together, hit rate, and your luckiest month. Tap to open.',
} satisfies typeof ko.WRAP;
