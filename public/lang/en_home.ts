/*
 * Collects the English text for the home screen and its menu entries: the cat mascot, fairies,
 * music switch, profile card, fortune summary, shortcuts and alerts. The exports are independent
 * of one another, and each is checked against its Korean counterpart. Names, scores and counts are
 * passed in when a label is shown.
 */
import type * as ko from './ko.ts';

export const MASCOT: typeof ko.MASCOT = {
  name: 'Velmo',
  tag: 'Crystal-ball fortune cat',
  cats: {
    cheese: ['Cheesenyang', 'Sunny cheerleader'],
    kkamang: ['Kuronyang', 'Reader of the night sky'],
    samsaek: ['Mikenyang', 'Lucky calico'],
    gureum: ['Cloudnyang', 'Easygoing cloud cat'],
  },
  homeTap: 'Chat with Velmo',
  hint: 'Tap to chat',
  menuLabel: 'Chat with Velmo',
  menuT: 'Ask for what you want to see and get guided there',
};

/**
 * STAGES has no keys, so growth is expressed by order alone, from baby to legendary. The fairies
 * in names are looked up by key, and their order carries no such meaning.
 */
export const FAIRIES = {
  names: {
    chorong: 'Chorong',
    harang: 'Harang',
    nuri: 'Nuri',
    eunbi: 'Eunbi',
    ara: 'Ara',
    daon: 'Daon',
    chaeni: 'Chaeni',
    tori: 'Tori',
    seola: 'Seola',
    mir: 'Mir',
  },
  STAGES: ['Baby fairy', 'Little fairy', 'Guardian fairy', 'Legendary fairy'],
  menuSub: 'Care for it every day and watch it grow',
  homeNone: '🧚 Meet my guardian fairy',
  homeMeet: '🧚 Meet a fairy',
  homeTap: 'Tap to care for it',
} satisfies typeof ko.FAIRIES;

export const BGM = {
  label: 'Background music',
  on: '🎵 Background music on',
  off: '🔇 Background music off',
} satisfies typeof ko.BGM;

export const HOME = { hi: n => `Hello, ${n}` } satisfies typeof ko.HOME;

/**
 * Text for the profile card. The need hints cover just the last three of the five steps, birth
 * time, birthplace and interest, because a name and a birthday are already enough to start, as
 * startSub tells the user. A gap in those first two has no hint here.
 */
export const HOME2 = {
  infoT: 'My details',
  acc: percent => `${percent}% complete`,
  edit: 'Edit',
  steps: ['Name and gender', 'Birthday', 'Birth time', 'Birthplace', 'Main interest'],
  need: {
    time: 'A birth time adds the hour pillar and the rising sign',
    city: 'A birthplace makes the birth time more exact',
    interest: 'Pick an interest, and its readings come first',
  },
  needBtn: 'Fill in the gap',
  done: 'All filled in, so your readings are made to measure',
  add: 'Add family or friends',
  // Only 1 takes the singular: "1 saved person", but "0 saved people" and "2 saved people".
  people: n => `${n} saved ${n === 1 ? 'person' : 'people'}`,
  lock: 'What you enter stays on this device',
  startT: 'Your Four Pillars and stars,\nopen in a minute',
  startSub:
    'A name and a birthday are enough for today’s fortune, this year’s, your eight characters, and your birth chart',
  startBtn: 'Add my details',
  startNote: 'You’re looking at a sample profile',
} satisfies typeof ko.HOME2;

/**
 * The q labels are keyed by shortcut, so their order can change freely. In bell, tarotNew and
 * tarotDone are two states of one row, before and after the day's draw.
 */
export const HOME3 = {
  fortuneT: 'Today’s fortune',
  more: 'Read today in detail',
  total: 'Overall',
  money: 'Money',
  love: 'Love',
  career: 'Career',
  quick: 'Shortcuts',
  all: 'See all',
  q: {
    today: 'Today',
    saju: 'My Saju',
    tarot: 'Tarot',
    astro: 'Astrology',
    tti: 'Chinese zodiac',
    money: 'Money',
    love: 'Love',
    career: 'Career',
    match: 'Compatibility',
    reading: 'Face & palm reading',
  },
  bell: {
    title: 'Today’s news',
    fortune: score => `Today’s fortune is here · ${score} pts`,
    tarot: 'Starlight Tarot',
    tarotNew: 'Today’s 5 cards are waiting',
    tarotDone: 'Today’s cards are still on the table',
    mission: 'Today’s mission',
    notify: 'Good-day alerts',
    notifySub: 'A morning note on good days, for the next 30 days',
  },
} satisfies typeof ko.HOME3;

/**
 * Menu rows are arrays whose first item is the title. The second is a subtitle, or a function
 * where it needs live values, as in natal and tti. Only tarot has a third, for the time after the
 * cards are drawn.
 */
export const HOME5 = {
  orderBtn: 'Reorder menu',
  orderT: 'Reorder menu',
  orderSub: 'Tap ▲ ▼ to move items. Your order is saved on this device.',
  orderReset: 'Reset to default',
  orderDone: 'Done',
  natal: ['Western astrology · birth chart', (sun, moon) => `Sun ${sun} · Moon ${moon} — open my star map`],
  tti: ['Zodiac animals', (animal, stars) => `${animal} today ${stars}`],
  tarot: ['Starlight Tarot', 'Draw today’s 5 cards', 'See today’s cards again'],
  ask: ['One worry right now', 'Get a yes-or-no answer'],
  naming: ['Names · nicknames · pets', '✍️ Find a name that suits your Saju'],
} satisfies typeof ko.HOME5;

export const GROUP: typeof ko.GROUP = {
  title: 'Group chat compatibility map',
  menuSub: 'Who in our group gets along best?',
};
/**
 * Just the menu entry for the gift. en_gift.ts exports a different object under the same name, so
 * a module that imports both has to rename one; GROUP has the same twin in en_group.ts.
 */
export const GIFT: typeof ko.GIFT = {
  menuT: 'Gift for your parents',
  menuSub: 'Give your parents next year’s fortune report',
  menuSubDated: 'Give your parents their 2027 fortune report',
};
export const INV: typeof ko.INV = {
  makeT: 'Compatibility with a friend',
  makeBtn: 'Send a compatibility invite',
};
