/*
 * Supplies the English wording of the menu: labels, keyword strings, group titles and the notes
 * for readings still to come. Labels are split over several tables, and a `MENU_KEYS` table pairs
 * with each by using the same menu keys, so a key has to be spelled alike in both. `satisfies`
 * compares the tables with their Korean counterparts, while the `ko` import is type-only and
 * vanishes at run time. The label tables must stay above `SOON` and `SOON_ASTRO`, which read from
 * them while the module loads.
 */
import type * as ko from './ko.ts';
import { menuGroups } from './menu_groups.ts';

/**
 * `satisfies` checks the object against the Korean type yet keeps its own inferred type, so
 * `MENU.love` stays a known property. The left side is an identifier shared with the keyword
 * table; only the right side may be reworded freely.
 */
export const MENU = {
  today: 'Today',
  tomorrow: 'Tomorrow',
  month: 'This month',
  year: 'This year',
  love: 'Love',
  money: 'Money',
  business: 'Business',
  career: 'Career',
  study: 'Study',
  people: 'Relationships',
  family: 'Family',
  travel: 'Travel',
  condition: 'Wellbeing',
  saju: 'My Saju',
  oheng: 'Five elements',
  tti: 'Chinese zodiac',
  star: 'Star sign',
  match: 'Compatibility',
  calendar: 'Saju calendar',
  friends: 'Family & friends',
  premium: 'Premium',
} satisfies typeof ko.MENU;

/**
 * One string per menu entry, its keywords separated by spaces. With no hyphens here, a phrase
 * doesn’t hold together: split at the spaces, `star sign` is `star` and `sign`. Words may repeat
 * between entries, as `partner` does under `love` and `match`, so one word doesn’t identify one
 * entry.
 */
export const MENU_KEYS = {
  today: 'today daily',
  tomorrow: 'tomorrow',
  month: 'month monthly',
  year: 'year yearly new year',
  love: 'love dating marriage romance partner crush',
  money: 'money wealth salary rich lottery invest',
  business: 'business shop startup deal contract',
  career: 'career job work promotion office',
  study: 'study exam test school certificate',
  people: 'people friends relationships coworkers',
  family: 'family home parents children husband wife',
  travel: 'travel trip move moving',
  condition: 'wellbeing energy tired condition',
  saju: 'saju bazi four pillars eight characters day master',
  oheng: 'five elements wood fire earth metal water',
  tti: 'chinese zodiac animal rat ox tiger',
  star: 'star sign horoscope astrology',
  match: 'compatibility couple partner match',
  calendar: 'calendar lunar solar terms good day',
  friends: 'family friends people saved',
  premium: 'premium new year luck cycle paid',
} satisfies typeof ko.MENU_KEYS;

export const MENU_DAILY = {
  learn: 'Saju basics',
  destiny: 'Destiny calendar',
  cards3: 'Three cards a day',
  journal: 'Destiny journal',
  level: 'Destiny level',
} satisfies typeof ko.MENU_DAILY;

// A hyphen keeps a term together; its single words would turn up in any sentence.
export const MENU_KEYS_DAILY = {
  learn:
    'learn lesson course beginner basics glossary heavenly-stem earthly-branch five-elements yin-yang ten-gods friend-star rob-wealth eating-god hurting-officer indirect-wealth direct-wealth seven-killings direct-officer indirect-resource direct-resource day-master hidden-stem luck-cycle',
  destiny: 'calendar 30-days good-day lucky-day best-day pick-a-date ahead alert',
  cards3: 'three-cards daily-card morning-card afternoon-card evening-card draw-a-card',
  journal: 'journal diary entry write-down goals wish memories museum',
  level: 'level points badge achievement mission streak to-do destiny-tree',
} satisfies typeof ko.MENU_KEYS_DAILY;

export const MENU_LIFE = {
  lifegraph: 'Life destiny graph',
  timemachine: 'Destiny time machine',
  turning: 'Life turning points',
} satisfies typeof ko.MENU_LIFE;

/**
 * `luck-cycle` also appears under `learn`, and `next-year` under `rpt_newyear`, so these terms
 * point to more than one entry. Spell such a term the same way in both tables, hyphen included.
 */
export const MENU_KEYS_LIFE = {
  lifegraph: 'graph chart-of-life lifetime my-20s my-30s my-40s my-50s decade old-age luck-cycle',
  timemachine: 'time-machine past future ten-years years-ago next-year last-year',
  turning: 'turning-point change new-cycle start-of-spring solar-term prepare',
} satisfies typeof ko.MENU_KEYS_LIFE;

/**
 * `tojeong`, `dangsaju`, `jami`, `naming` and `face` are read again by `SOON` below, so a new
 * label here changes the first string there too. `all` has a label but no keywords in
 * `MENU_KEYS_MORE`.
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

/**
 * Close neighbors are told apart by joined terms: `name-reading`, `name-match` and `new-name`
 * belong to three entries, where a bare `name` would fit them all. Some terms are still shared,
 * such as `house-move` under `direction` and `sonday`, or `couple` under `starmatch` and
 * `namematch`.
 */
export const MENU_KEYS_MORE = {
  samjae: 'samjae three-hard-years entering-year middle-year leaving-year',
  direction: 'moving-direction house-move which-way compass new-home relocate',
  sonday: 'spirit-free moving-day moving-date house-move korean-custom',
  big3: 'big-three sun-sign moon-sign rising-sign ascendant',
  starmatch: 'star-sign-match sign-compatibility zodiac-match horoscope-match couple',
  name: 'name-reading name-meaning my-name strokes surname',
  namematch: 'name-match name-compatibility two-names couple crush',
  naming: 'nickname username baby-name pet-name new-name rename',
  iching: 'i-ching book-of-changes hexagram trigram yijing',
  tarot: 'tarot one-card daily-tarot major-arcana',
  dream: 'dream nightmare dreamt asleep',
  bio: 'biorhythm physical emotional intellectual rhythm',
  lifenum: 'life-path numerology life-number birthday-number master-number',
  tojeong: 'tojeong korean-new-year lunar-new-year old-book hexagram',
  dangsaju: 'dangsaju picture-saju picture-book early-years later-years',
  jami: 'zi-wei purple-star twelve-palaces star-palace',
  face: 'face-reading palm palmistry life-line heart-line head-line selfie',
  rpt_newyear: 'new-year next-year 2027 yearly-report pdf',
  rpt_match: 'compatibility-report couple-report marriage pdf',
} satisfies typeof ko.MENU_KEYS_MORE;

export const MENU_TAROT = { tarot5: 'Starlight Tarot House' } satisfies typeof ko.MENU_TAROT;

/**
 * Written with spaces and no hyphens, so `five card spread` is three keywords and not one term.
 * Several are common words that other tables hold too: `today`, `love` and `money` in `MENU_KEYS`,
 * `tarot` in `MENU_KEYS_MORE`. One of them alone doesn’t settle on `tarot5`.
 */
export const MENU_KEYS_TAROT = {
  tarot5: 'tarot reading cards five card spread fairy raze today love money velmo cat kitty reader',
} satisfies typeof ko.MENU_KEYS_TAROT;

/**
 * Two keys are easy to mix up: `zodiac` is the collection, while the entry labelled “Chinese
 * zodiac” is `tti` in `MENU`.
 */
export const MENU_TTI = { lucky: 'Lucky spin', zodiac: 'My zodiac collection' } satisfies typeof ko.MENU_TTI;

export const MENU_KEYS_TTI = {
  lucky: 'lucky-spin lucky-color lucky-number roulette spin-the-wheel',
  zodiac: 'zodiac-collection collect twelve-animals animal-cards',
} satisfies typeof ko.MENU_KEYS_TTI;

/**
 * Every entry but `natal` comes back in `SOON_ASTRO`, which takes its label from here.
 */
export const MENU_ASTRO = {
  natal: 'Birth chart',
  transit: 'Monthly transits',
  astroyear: 'This year’s stars',
  synastry: 'Synastry (chart match)',
  astroai: 'AI astrologer',
  astromission: 'Daily star mission',
} satisfies typeof ko.MENU_ASTRO;

export const MENU_KEYS_ASTRO = {
  natal: 'birth-chart natal astrology planets houses ascendant star-map',
  transit: 'transit monthly-horoscope planets retrograde mercury',
  astroyear: 'yearly-horoscope year-ahead jupiter saturn',
  synastry: 'synastry chart-match two-charts couple',
  astroai: 'astrologer ask-the-stars ai-chat',
  astromission: 'star-mission daily-star moon-sign small-task',
} satisfies typeof ko.MENU_KEYS_ASTRO;

export const MENU_ASK = { ask: 'One worry right now' } satisfies typeof ko.MENU_ASK;

export const MENU_KEYS_ASK = {
  ask: 'worry question yes no should I text confess job change decision one card ask',
} satisfies typeof ko.MENU_KEYS_ASK;

/**
 * Passes titles only. Which entries a group holds is settled by `menuGroups`, so an entry can’t be
 * moved between groups from here. The property names are group names, not menu keys, even where
 * they look alike: `study` here is “Learn Saju”, while `MENU.study` is “Study”. The call runs
 * while the module loads, so `menu_groups.ts` is a real import, unlike `ko`.
 */
export const ALL_GROUPS = menuGroups({
  daily: 'Daily stops',
  study: 'Learn Saju',
  flow: 'My life flow',
  birth: 'Saju from your birthday',
  animals: 'Chinese zodiac',
  stars: 'Western astrology',
  names: 'Names',
  match: 'Compatibility',
  cards: 'Oracle · cards · dreams',
  fun: 'Just for fun',
  reports: 'Premium reports (PDF)',
});

export const ALLP = {
  title: 'All fortunes',
  lead: 'Every reading in the app, laid out on one big table.',
  soon: 'Coming soon',
} satisfies typeof ko.ALLP;

/**
 * Position carries the meaning: the label, what the reading will offer, then a remark on the state
 * of the work or, for `face`, on the photos. `SOON.jami[0]` is “Zi Wei Dou Shu”, taken from
 * `MENU_MORE` so that the name can’t drift from the menu. Take care with the order, since two
 * swapped sentences are both still strings.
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
 * Same three positions as `SOON`, with labels from `MENU_ASTRO`. `natal` has no entry, so code
 * that goes through the keys of `MENU_ASTRO` has to allow for a lookup that finds nothing.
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
