import type * as ko from './ko.ts';

export const HOME = { hi: n => `Hello, ${n}` } satisfies typeof ko.HOME;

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

export const APPINTRO = { sub: 'Velmo reads your fortune today', skip: 'Skip' } satisfies typeof ko.APPINTRO;
