import type * as ko from './ko_people.ts';

export const SIJIN: ko.Sijin = {
  t: 'Not sure of the exact time?',
  sub: 'The hour pillar covers two hours, so a rough time of day is enough',
  list: [
    ['Zi hour', 'about 11 PM – 1 AM'],
    ['Chou hour', 'about 1 – 3 AM'],
    ['Yin hour', 'about 3 – 5 AM'],
    ['Mao hour', 'about 5 – 7 AM'],
    ['Chen hour', 'about 7 – 9 AM'],
    ['Si hour', 'about 9 – 11 AM'],
    ['Wu hour', 'about 11 AM – 1 PM'],
    ['Wei hour', 'about 1 – 3 PM'],
    ['Shen hour', 'about 3 – 5 PM'],
    ['You hour', 'about 5 – 7 PM'],
    ['Xu hour', 'about 7 – 9 PM'],
    ['Hai hour', 'about 9 – 11 PM'],
  ],
  ziNote: 'Born before midnight? Pick the time above instead. The Zi hour is counted from just after midnight.',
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
