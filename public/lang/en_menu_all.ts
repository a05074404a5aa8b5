/*
 * Gathers the English text for a page that lists the readings in groups: labels, the group table,
 * the page’s title and lead, and the notes for entries still to come. Groups hold menu keys, not
 * labels, so a key has to be looked up to get its name; some, such as `today` and `lifegraph`,
 * have no label in the tables here. The label tables and notes exist under the same names and with
 * the same wording in `en_menu.ts`, so a change in one has to be made in the other to keep them
 * alike.
 */
import type * as ko from './ko.ts';

/**
 * Stands above `SOON` because that table reads five of these labels when the module loads; placed
 * below it, the `const` would not be initialized yet and loading would throw.
 */
export const MENU_MORE = {
  samjae: 'Samjae (three hard years)',
  direction: 'Moving directions',
  sonday: 'Spirit-free days',
  big3: 'My Big Three',
  starmatch: 'Star-sign match',
  name: 'Name reading',
  namematch: 'Name match',
  naming: 'Names & nicknames',
  iching: 'I Ching of the day',
  tarot: 'Tarot of the day',
  dream: 'Dream meanings',
  bio: 'Biorhythm',
  lifenum: 'Life path number',
  tojeong: 'Tojeong Bigyeol',
  dangsaju: 'Dangsaju',
  jami: 'Zi Wei Dou Shu',
  face: 'Face & palm reading',
  rpt_newyear: 'New Year reading PDF',
  rpt_match: 'Compatibility PDF',
  all: 'All fortunes',
} satisfies typeof ko.MENU_MORE;

export const MENU_TAROT = { tarot5: 'Starlight Tarot House' } satisfies typeof ko.MENU_TAROT;

export const MENU_TTI = { lucky: 'Lucky spin', zodiac: 'My zodiac collection' } satisfies typeof ko.MENU_TTI;

/**
 * A key renamed here has to be renamed in the “Western astrology” group as well, and in
 * `SOON_ASTRO` if it has a note there.
 */
export const MENU_ASTRO = {
  natal: 'Birth chart',
  transit: 'Monthly transits',
  astroyear: 'This year’s stars',
  synastry: 'Synastry (chart match)',
  astroai: 'AI astrologer',
  astromission: 'Daily star mission',
} satisfies typeof ko.MENU_ASTRO;

export const MENU_ASK = { ask: 'One worry right now' } satisfies typeof ko.MENU_ASK;

/**
 * Written out in full, where `en_menu.ts` gets its groups from `menuGroups`. A key may stand in
 * more than one group: `saju`, `oheng` and `calendar` are under both “Learn Saju” and “Saju from
 * your birthday”, and `starmatch` and `namematch` come again under “Compatibility”. Code that
 * counts readings, or uses a key as a unique id across groups, must allow for that. `friends` and
 * `all` are in no group. The annotation gives the export exactly the Korean type, not one inferred
 * from these literals.
 */
export const ALL_GROUPS: typeof ko.ALL_GROUPS = [
  { title: 'Daily stops', keys: ['destiny', 'cards3', 'journal', 'level'] },
  { title: 'Learn Saju', keys: ['learn', 'saju', 'oheng', 'calendar'] },
  { title: 'My life flow', keys: ['lifegraph', 'timemachine', 'turning'] },
  {
    title: 'Saju from your birthday',
    keys: [
      'today',
      'tomorrow',
      'month',
      'year',
      'saju',
      'oheng',
      'love',
      'money',
      'business',
      'career',
      'study',
      'people',
      'family',
      'travel',
      'condition',
      'calendar',
      'tojeong',
      'dangsaju',
      'jami',
    ],
  },
  { title: 'Chinese zodiac', keys: ['tti', 'lucky', 'zodiac', 'samjae', 'direction', 'sonday'] },
  {
    title: 'Western astrology',
    keys: ['natal', 'star', 'big3', 'starmatch', 'synastry', 'transit', 'astroyear', 'astromission', 'astroai'],
  },
  { title: 'Names', keys: ['name', 'namematch', 'naming'] },
  { title: 'Compatibility', keys: ['match', 'starmatch', 'namematch'] },
  { title: 'Oracle · cards · dreams', keys: ['ask', 'tarot5', 'tarot', 'iching', 'dream'] },
  { title: 'Just for fun', keys: ['bio', 'lifenum', 'face'] },
  { title: 'Premium reports (PDF)', keys: ['rpt_newyear', 'rpt_match', 'premium'] },
];

export const ALLP = {
  title: 'All fortunes',
  lead: 'Every reading in the app, laid out on one big table.',
  soon: 'Coming soon',
} satisfies typeof ko.ALLP;

/**
 * An entry is read by position: name, description, closing remark. Few of the grouped keys have
 * one: `tojeong` does and `iching` doesn’t, so test the lookup before reading its strings.
 */
export const SOON = {
  tojeong: [
    MENU_MORE.tojeong,
    'Korean families have pulled out this old book every New Year for generations. Your lunar birthday picks one of its hexagrams, for the year and for each month.',
    'There are 144 of them, and each one needs a reading of its own.',
  ],
  dangsaju: [
    MENU_MORE.dangsaju,
    'Year, month, day, and hour of birth each find a star, and together they show your life as a row of pictures.',
    'It reads like a picture book, so we’re still drawing.',
  ],
  jami: [
    MENU_MORE.jami,
    'Purple Star astrology seats the stars in 12 palaces by your lunar birthday and birth hour, then reads who lives where.',
    'Schools disagree on where some stars sit, and we’re settling on one.',
  ],
  naming: [
    MENU_MORE.naming,
    'Finds names, nicknames, and pet names that bring in the energy your chart is short of.',
    'We’re collecting names and checking each one for meaning and sound.',
  ],
  face: [
    MENU_MORE.face,
    'Take a photo of a face or a palm, and hear what tradition says about its lines, one by one.',
    'Photos will be analyzed on your phone, and neither stored nor sent.',
  ],
} satisfies typeof ko.SOON;

/**
 * Kept apart from `SOON`, so a key has to be sought in both objects. The “Western astrology” group
 * mixes the five keys found here with `natal`, `star`, `big3` and `starmatch`, which have a note
 * in neither.
 */
export const SOON_ASTRO = {
  transit: [
    MENU_ASTRO.transit,
    'Shows which part of your birth chart the planets are crossing, month by month.',
    'The planets are in place. The words for each month aren’t yet.',
  ],
  astroyear: [
    MENU_ASTRO.astroyear,
    'Follows Jupiter and Saturn, the slow walkers, for the big lines of your year.',
    'Each sign gets its own text, and that takes a while.',
  ],
  synastry: [
    MENU_ASTRO.synastry,
    'Lays two birth charts on top of each other to show where you click and where you bump.',
    'We’re working out how to draw two charts so you can read both.',
  ],
  astroai: [
    MENU_ASTRO.astroai,
    'A place to ask anything about your birth chart, in your own words.',
    'It opens once we’re sure it doesn’t make things up.',
  ],
  astromission: [
    MENU_ASTRO.astromission,
    'One short thing to do each day, picked by the sign the moon is in.',
    'We’re writing plenty, so the same one won’t be back next week.',
  ],
} satisfies typeof ko.SOON_ASTRO;
