import type * as ko from './ko_people.ts';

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
  ziNote: 'Born between 11 pm and midnight? Pick the exact time above, since the date may change.',
  approx: name => `around ${name}`,
  formOpt: 'Pick a time of day instead',
  addT: 'Add time',
  addS: 'A rough time is fine',
  mid: block => (block === 0 ? { h: 0, mi: 10 } : { h: 2 * block, mi: 0 }),
};

export const REGION = {
  step1: 'First pick a region',
  step2: name => `${name} — pick a city or district`,
  back: 'Pick another region',
  count: 'places',
} satisfies typeof ko.REGION;

export const GUEST = { name: 'Guest' } satisfies typeof ko.GUEST;
