/*
 * Holds the English wording of affiliate links, with disclosures and, for each slot, an icon, a
 * heading and a teaser; the import is type-only, so it loads no Korean text at run time.
 */
import type * as ko from './ko_aff.ts';

/**
 * Each slot is read by position: icon, heading, teaser.
 */
export const AFF: typeof ko.AFF = {
  coupangT: 'Things in today’s lucky color',
  coupangTag: 'These are Coupang Partners links. We earn a commission when you buy.',
  tag: 'This is an affiliate link. The app may earn a commission if you sign up or buy.',
  slots: {
    move: ['🚚', 'Compare moving quotes', 'Found your day? Get a price for it'],
    yeogi: ['🏨', 'Find a place to stay', 'Good travel luck suits a short trip'],
    marriage: ['💍', 'Talk to a matchmaker for free', 'Still looking for the other half of the chart?'],
    study: ['📚', 'Try a free lesson', 'A good study day is a good day to start'],
  },
};
