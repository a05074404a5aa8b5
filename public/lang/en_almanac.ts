/*
 * Supplies the English wording for three almanac topics: samjae years, moving directions and
 * spirit-free days. Fixed text is kept as strings, while functions put years, pillars, directions
 * and dates into sentences. The satisfies clauses check each object against its Korean counterpart
 * and give the function parameters their types, so a change of shape there must be followed here.
 */
import { monthName } from './en_months.ts';
import type * as ko from './ko_almanac.ts';

export const SAMJAE = {
  title: 'Samjae',
  stage: ['Entering year', 'Middle year', 'Leaving year'],
  // The stage names are capitalized to stand alone, so they are lowered mid-sentence: "Middle
  // year" gives "This is the middle year of your samjae".
  now: stage => `This is the ${stage.toLowerCase()} of your samjae`,
  stageText: [
    'The first of the three years tends to bring changes, so try new things small before you build on them.',
    'Progress feels slow in the second year, and sticking with what you’ve started is what pays.',
    'The three years are on their way out, and every loose end you tie up makes for a lighter start afterward.',
  ],
  none: (from, to) => `You’re not in samjae this year. Your next one runs from ${from} to ${to}.`,
  table: 'This year’s samjae by animal',
} satisfies typeof ko.SAMJAE;

export const DIRECTION = {
  title: 'Moving directions',
  dirs: { E: 'east', W: 'west', S: 'south', N: 'north' },
  daejang: 'Great General',
  samsal: 'Three Killings',
  // Both spirits can fall in one direction, and then a single clause names it once: west and west
  // give "both sit in the west".
  line: (year, pillar, daejang, samsal) =>
    daejang === samsal
      ? `In ${year} (${pillar}), the Great General and the Three Killings both sit in the ${daejang}.`
      : `In ${year} (${pillar}), the Great General sits in the ${daejang} and the Three Killings in the ${samsal}.`,
  advice:
    'Seen from where you live now, any unmarked direction favors a move. The marked ones belong to two spirits who like to be left in peace, so if you’re headed that way, custom says to pick a spirit-free day.',
  note: 'Moving directions are an old Korean custom, set by the animal of the year. Choose a home by what you need first.',
} satisfies typeof ko.DIRECTION;

export const SONDAY = {
  title: 'Spirit-free days',
  lead: 'In Korean custom, a meddling spirit is away on lunar dates that end in 9 or 0, so people pick those days to move house or open a shop.',
  list: m => `Spirit-free days in ${monthName(m)}`,
  lunar: (m, d) => `Lunar ${m}/${d}`,
  mine: 'A good day for you too',
  note: 'Lunar dates follow the Korean calendar, on Korea Standard Time.',
} satisfies typeof ko.SONDAY;
