/*
 * Supplies the English wording for collecting a person's birth details: a rough birth hour, a
 * region, the date picker and the questions of the setup steps. Plain strings sit beside small
 * functions that set values into a sentence. PICK and WIZ both take month names from FMT.month, so
 * a month reads the same while it is picked and in the finished date. The ko import is type-only:
 * it ties the tables to the Korean ones at compile time and adds nothing at run time.
 */
import { FMT } from './en_ui.ts';
import type * as ko from './ko_people.ts';

/**
 * The entries of list stand in the same order as the blocks that mid takes, starting with the Rat
 * hour at 0. Moving one would pair a label with another block's time.
 */
export const SIJIN: ko.Sijin = {
  t: 'Not sure of the exact time?',
  sub: 'The hour pillar covers two hours, so a rough time of day is enough',
  list: [
    ['Rat hour (Zi)', 'about 11 PM – 1 AM'],
    ['Ox hour (Chou)', 'about 1 – 3 AM'],
    ['Tiger hour (Yin)', 'about 3 – 5 AM'],
    ['Rabbit hour (Mao)', 'about 5 – 7 AM'],
    ['Dragon hour (Chen)', 'about 7 – 9 AM'],
    ['Snake hour (Si)', 'about 9 – 11 AM'],
    ['Horse hour (Wu)', 'about 11 AM – 1 PM'],
    ['Goat hour (Wei)', 'about 1 – 3 PM'],
    ['Monkey hour (Shen)', 'about 3 – 5 PM'],
    ['Rooster hour (You)', 'about 5 – 7 PM'],
    ['Dog hour (Xu)', 'about 7 – 9 PM'],
    ['Pig hour (Hai)', 'about 9 – 11 PM'],
  ],
  ziNote: 'Born between 11 PM and midnight? Pick the exact time above, since the date may change.',
  approx: name => `around ${name}`,
  formOpt: 'Pick a time of day instead',
  addT: 'Add time',
  addS: 'A rough time is fine',
  // Gives the middle of a two-hour block numbered 0 to 11: block 6, the Horse hour, becomes 2 * 6
  // = 12, so 12:00. Block 0 would land exactly on midnight, where the Rat hour crosses from one
  // date to the next, so 0:10 puts it clearly after the change.
  mid: block => (block === 0 ? { h: 0, mi: 10 } : { h: 2 * block, mi: 0 }),
};

export const REGION = {
  step1: 'First pick a region',
  step2: name => `${name} — pick a city or district`,
  abroad: 'Pick the closest city in your birthplace’s time zone. None there? Your chart is truer without a birth time.',
  back: 'Pick another region',
  count: 'places',
} satisfies typeof ko.REGION;

export const GUEST = { name: 'Traveler' } satisfies typeof ko.GUEST;

/** The app writes times by the 24-hour clock, so that number is added where the two clocks differ. */
const hour = (h: number) => `${h % 12 || 12} ${h < 12 ? 'AM' : 'PM'}${h % 12 === h || h === 12 ? '' : ` (${h})`}`;

/**
 * Month comes first in order, as English dates are written. The hour label for 15 is “3 PM (15)”,
 * and 9 gives plain “9 AM”.
 */
export const PICK = {
  order: ['m', 'd', 'y'],
  labels: { y: 'Year', m: 'Month', d: 'Day', h: 'Hour', mi: 'Minute' },
  y: String,
  m: FMT.month,
  d: String,
  h: hour,
  mi: n => String(n).padStart(2, '0'),
  noLeapMonth: (y, m) => `Lunar ${y} has no leap month ${m}. Uncheck “Leap month,” or check the year.`,
  noDay: days => `That lunar month ends on day ${days}.`,
} satisfies typeof ko.PICK;

export const WIZ = {
  welcome: 'Welcome! Just add your birthday to begin',
  interestTitle: 'What are you most curious about?',
  interestSub: 'Pick one · you can change it later in “My details”',
  nameTitle: 'What should we call you?',
  nameSub: 'A name or nickname is fine',
  namePh: 'e.g. Alex',
  relTitle: 'How are you related?',
  relSub: 'Used for family fortunes and compatibility',
  genderTitle: 'Your gender',
  genderSub: 'Used to count your 10-year luck cycles',
  birthTitle: 'When is your birthday?',
  birthSub: 'If it is a lunar birthday, choose Lunar first',
  timeTitle: 'What time were you born?',
  timeSub: 'Not sure? That’s fine · knowing it completes your hour pillar',
  placeTitle: 'Where were you born?',
  placeSub: 'We correct the time to your birthplace',
  pick: 'Tap to choose',
  timePick: 'Time (optional)',
  unknownTime: 'I don’t know the time',
  confirm: 'OK',
  doneSub: 'Let’s start with today’s fortune from your eight characters',
  later: 'Later',
  next: 'Next',
  prev: 'Back',
  home: 'Home',
  ready: 'Ta-da! Here are your Eight Characters, meow!',
  go: 'See today’s fortune',
  privacy: 'Your details stay on this phone only',
  needName: 'Please enter a name or nickname',
  needDate: 'Please choose your birthday',
  interests: {
    love: ['Love · marriage', 'Love, compatibility, family'],
    money: ['Money · business', 'Wealth and business luck'],
    work: ['Work · study', 'Career, study, exams'],
    self: ['Know myself', 'Four Pillars, elements, cycles'],
  },
  doneTitle: n => `All set, ${n}!`,
  step: (i, n) => `${i} / ${n}`,
  // The leap flag counts only together with lunar; a solar date is labeled “solar” whatever leap
  // holds.
  dateText: (y, m, d, lunar, leap) =>
    `${FMT.month(m)} ${d}, ${y} (${lunar ? (leap ? 'lunar leap month' : 'lunar') : 'solar'})`,
  // Both parts are padded to two digits, so 7 and 5 give “07:05”.
  timeText: (h, mi) => `${String(h).padStart(2, '0')}:${String(mi).padStart(2, '0')}`,
} satisfies typeof ko.WIZ;
