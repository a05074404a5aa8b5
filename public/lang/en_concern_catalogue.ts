import type * as ko from './ko_concern_catalogue.ts';
import type { Gaps } from './shape.ts';

/** What an all-in-one that was bought in Korean shows in English. The reports on a concern keep their Korean titles. */
export const CN_CATALOGUE: Gaps<typeof ko.CN_CATALOGUE> = {
  all: {
    title: 'The all-in-one collection',
    pages: '12 reports and 3 extras · gold edition',
    hubT: 'My 15 reports',
    hubLead: 'Tap a report to read it. Partners are chosen inside, and you can try up to 5.',
  },
  extra: {
    astro: {
      title: 'My star sign and birth chart',
      sub: 'The sky at your birth: ten planets, your Big Three, houses, and aspects',
      only: 'All-in-one only',
    },
    tti: {
      title: '2027 by your animal sign',
      sub: 'The year, its twelve months, the signs that suit you, and what to go ahead with',
      only: 'All-in-one only',
    },
    group: {
      title: 'Family and friends match map',
      sub: 'How well the people you’ve saved suit one another',
      only: 'All-in-one only',
    },
  },
  hook: {
    match: 'Where you click, where you clash, and the months that suit you both',
    newyear: 'The months of 2027 to push ahead, and the months to rest',
  },
};
