/*
 * Holds the English sentences for three readings: a birth chart, a year by animal sign, and a
 * match map of saved people. Each reading is its own constant, and one exported object gathers
 * them at the end. Fixed lines are strings, while lines with a name, score or list in them are
 * functions that place the caller's words as they come. The constants take the Korean table's
 * types, so a missing key or a wrong argument shows up when types are checked.
 */
import type * as ko from './ko_concern_extras.ts';

const astro: typeof ko.CN_XSEC.astro = {
  chartT: 'The sky at your birth',
  big3T: 'Your Big Three',
  planetsT: 'The ten planets, one by one',
  balT: 'Your balance of elements',
  aspT: 'How your planets get along',
  housesT: 'The twelve houses',
  matchT: 'Your people, by star sign',
  // k follows “led by”, so it has to be a noun phrase that brings any article it needs.
  sun: (s, k) => `With the Sun in ${s}, you’re led by ${k}.`,
  // The verb is “shows”, so k has to be singular here; “feelings” would give “your feelings
  // shows”.
  moon: (s, k) => `Your Moon is in ${s}, so your ${k} shows when you relax.`,
  asc: (s, k) => `${s} is rising, so people first notice your ${k}.`,
  // e opens the sentence and needs its capital. line must be a whole sentence with its own period,
  // since nothing is added after it.
  el: (e, line) => `${e} is your strongest element. ${line}`,
  // The noun follows the count: 1 gives “at 1 angle”, 3 gives “at 3 angles”. Zero would read “at 0
  // angles”, so harm0 has a sentence for that case.
  harm: n =>
    `Your planets help each other at ${n === 1 ? '1 angle' : `${n} angles`}, which marks talents that come without strain.`,
  harm0: 'Each planet speaks for itself in your chart, so your best skills are the ones you practice.',
  // “though” leans on something good said just before, so this line can't open a passage. careEven
  // is the wording for a chart that lacks no element.
  careLow: (e, line) => `${e} is scarce in your chart, though. ${line}`,
  careEven:
    'With no element lacking, it’s easy to suit everyone and lose your own color. Put your favorite thing first.',
  end: 'A birth chart lists the materials you were born with. What you build from them is your choice.',
};

/**
 * The rows of mband run from wide-open luck down to a month of rest, with three wordings in each,
 * so their order carries meaning.
 */
const tti: typeof ko.CN_XSEC.tti = {
  yearT: a => `2027 for the ${a}`,
  monthsT: 'Your sign, month by month',
  matchT: 'Easy signs, and one to take gently',
  luckT: 'Good hours and lucky things',
  qaT: 'Should I do it in 2027?',
  famT: 'With the people around you',
  yrel: {
    // The keys hap, samhap, same, chung and none come back in mrel and fam, so a new relation
    // needs a line in all three. These take the year's animal; the other two are fixed text.
    hap: y => `The ${y} is your sign’s closest ally, so its year brings helpers and good connections.`,
    samhap: y => `The ${y} is on your sign’s team of three, so its year favors what you do with others.`,
    same: y => `The year of the ${y} is your own. It suits looking back over twelve years and making a fresh plan.`,
    chung: y =>
      `But the ${y} clashes with your sign, so plans and places tend to shift. Leave room around big decisions.`,
    none: y => `Nothing in the year of the ${y} works against your sign, so you can run it by your own plan.`,
  },
  mband: [
    [
      'Luck is wide open this month. Bring out the big thing you’ve put off.',
      'Whatever you touch has momentum. Put your name forward.',
      'Your luck runs high. Book the meeting that matters.',
    ],
    [
      'The wind is behind you. Take what you’re doing one step further.',
      'More people want to help. Share something you’ve been doing alone.',
      'Effort gets noticed this month. Tell people what you’ve finished.',
    ],
    [
      'An even month, which returns about what you plan for.',
      'No big swings here. Your usual habits carry you.',
      'Steady going. Split your time evenly between home and work.',
    ],
    [
      'Things move a little slowly. Finishing pays better than starting.',
      'Answers come late. Use the wait to prepare more.',
      'Few things get done in one try. Leave slack in your dates.',
    ],
    [
      'A month for rest. Thin out your calendar and prepare for the next.',
      'Save your strength. Move big decisions to next month.',
      'Details slip easily. Check what matters twice.',
    ],
  ],
  mrel: {
    hap: 'This month pairs with your sign, so favors and meetings go well.',
    samhap: 'This month is on your sign’s team, so what you do with others gets results.',
    same: 'This is your sign’s own month, and you know your mind. See to your own affairs first.',
    chung: 'This month clashes with your sign, so schedules tend to change. Confirm plans twice.',
    none: 'This month leaves your sign alone, and your usual pace suits it.',
  },
  // dir comes after “the”, so pass a bare word such as “east”.
  lucky: (color, num, dir) =>
    `For your sign, the year’s color is ${color}, its number is ${num}, and luck comes from the ${dir}. Choose one thing you use every day in that color.`,
  field: (f, s, line) => `Best this month: ${f} (${s}). ${line}`,
  top: (f, s, line) => `${f} (${s}): ${line}`,
  // l is a finished list in one string, such as “March and May”. The plural wording expects at
  // least two months.
  bestM: l => `Your best months are ${l}. Put what matters there.`,
  goodWith: 'You understand each other quickly, which makes them good for advice and shared plans.',
  careWith: 'This sign looks the other way from yours. Split the roles, and you cover each other’s gaps.',
  fam: {
    hap: 'Your signs are closest allies, so you’re at ease together.',
    samhap: 'Your signs are teammates, and you work well toward one goal.',
    same: 'You share a sign, and so you share the good years and the slow ones.',
    chung: 'Your signs face each other, so opinions often split. Listening first settles it.',
    none: 'Your signs leave each other free, so how close you get is up to the two of you.',
  },
  sum: (a, s) => `The ${a} scores ${s} in 2027.`,
  sumTop: l => `Luck is brightest in ${l}.`,
  sumBest: l => `The months to push are ${l}.`,
  sumGood: l => `Things go more smoothly with ${l} people.`,
  end: 'An animal sign tells the broad trend for everyone born in your year. The New Year reading has your own timing.',
};

const group: typeof ko.CN_XSEC.group = {
  mapT: 'The map at a glance',
  pairsT: 'Pair by pair',
  need: 'Save more family or friends, and the map grows. It holds 8 people, counting you.',
  best: (a, b, s) => `${a} and ${b} are the best match, at ${s} points.`,
  // The 72 is written into the text, so k has to be counted with that same limit. With n = 4 and k
  // = 1 it reads “Among the 4 people on the map, 1 pair scores 72 or more.”
  many: (n, k) => `Among the ${n} people on the map, ${k === 1 ? '1 pair scores' : `${k} pairs score`} 72 or more.`,
  hub: a => `${a} gets along best with everyone.`,
  mix: 'Different natures meet here, so what one of you lacks, another brings.',
  low: (a, b, s) =>
    `The lowest score, ${s} points, goes to ${a} and ${b}. It helps to ask how the other likes things done.`,
  end: 'A score is only where you start. The best match is the pair who keep in touch.',
};

/**
 * The three constants are read as this object is built, so they have to stay above it.
 */
export const CN_XSEC: typeof ko.CN_XSEC = {
  duoMe: 'The nature each of you was born with',
  but: line => `One caution. ${line}`,
  astro,
  tti,
  group,
};
