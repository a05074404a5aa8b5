/*
 * Words the long-range views: the life graph, the time machine, the turning points and the advice
 * for preparing. Ages, dates and cycle names are worked out by the caller, and the functions here
 * settle the grammar and the edge cases such as zero, one or a past date. FMT supplies the shared
 * month and day wording when those functions run.
 */
import { FMT } from './en_ui.ts';
import type * as ko from './ko.ts';

export const LIFE = {
  title: 'Life destiny graph',
  lead: 'From birth to 100, see love, career, money, and people as four lines.',
  series: { love: 'Love', career: 'Career', money: 'Money', people: 'People' },
  all: 'All',
  now: age => `Now, ${age}`,
  age: (age, y) => `Age ${age} · ${y}`,
  touch: 'Tap the graph or slide along it to read any age.',
  how: 'A score for fun: 70% from your 10-year luck cycles and 30% from each year, smoothed over 5 years.',
  noGender: 'Add a gender to include the 10-year luck cycles. For now, the lines follow the yearly luck alone.',
  decades: 'Decade by decade',
  // The first decade has no natural "Your 0s", so 0 becomes "Ages 0–9"; 30 gives "Your 30s". It
  // expects the first year of the decade, as 34 would print "Your 34s".
  decade: from => (from === 0 ? 'Ages 0–9' : `Your ${from}s`),
  // Lowercases the series label because it lands mid-sentence: "Career" becomes "Best for career".
  best: series => `Best for ${series.toLowerCase()}`,
  daeunTick: '▲ A new luck cycle begins',
  // The ages come last in the argument list though they are printed first.
  sheetDaeun: (gz, read, from, to) => `Ages ${from}–${to} · ${gz} (${read}) cycle`,
  // start is the age at which the first cycle begins, so the stretch before it ends one year
  // earlier: 4 gives "ages 0–3". A start of 1 leaves a single year, and "age 0" avoids the odd
  // range "0–0".
  sheetBefore: start =>
    `Before the first cycle (${start > 1 ? `ages 0–${start - 1}` : 'age 0'}) · the energy of your month pillar`,
  sheetGod: (stem, branch) => `To you, the cycle’s stem is “${stem}” and its branch is “${branch}.”`,
  sheetIn: (god, word) => `These ten years bring in the energy of “${god}” (${word}).`,
  premium: 'The premium report reads every 10-year cycle in detail.',
  turningRow: 'Your next turning point',
  tmRow: 'Destiny time machine · 10 years back and ahead',
} satisfies typeof ko.LIFE;

export const TM = {
  title: 'Destiny time machine',
  lead: 'Go back ten years or ahead ten, and see what kind of year each one is.',
  yearLine: (y, gz, read, animal, age) => `${y} · ${gz} (${read}) · Year of the ${animal} · age ${age}`,
  // Begins in lower case, like before below, so that either can sit inside a longer line.
  daeunAt: (gz, read) => `luck cycle ${gz} (${read})`,
  before: 'before the first luck cycle',
  past: 'A past year',
  future: 'A year to come',
  thisYear: 'This year',
  // Zero is falsy, so it turns into "No journal entries that year"; 1 gives "1 journal entry that
  // year".
  myRecords: n => `${n || 'No'} journal ${n === 1 ? 'entry' : 'entries'} that year`,
  noRecords: 'One line is enough to start.',
  addPast: 'Add something that happened that year ›',
  addGoal: 'Set a goal for that year ›',
  cats: 'That year by area',
} satisfies typeof ko.TM;

export const TURN = {
  title: 'Life turning points',
  lead: 'See when your 10-year cycle, the year, and the month change over. A change is easier to meet when you’ve prepared for it.',
  // Counts down to a date: 30 gives "D-30" and 0 gives "Today". A negative number means the date
  // has passed, and its sign is flipped so that FMT.days receives 3 for -3.
  dday: days => (days === 0 ? 'Today' : days > 0 ? `D-${days}` : `${FMT.days(-days)} ago`),
  // Meant for whole years from 1 up; 0 would read "in 0 years".
  inYears: years => (years === 1 ? 'in a year' : `in ${years} years`),
  daeun: 'A new 10-year luck cycle',
  seun: 'A new Saju year (Start of Spring)',
  month: 'A new Saju month (solar term)',
  chung: 'A year with a lot of movement',
  samjae: 'Samjae begins',
  daeunLine: (y, age, gz, read) => `Around ${y} · age ${age} · the ${gz} (${read}) cycle begins`,
  // The Saju year turns at Start of Spring, not on January 1, so the line names the date as well
  // as the year. Month and day come first here, then the year.
  seunLine: (m, d, y, gz, read) => `${FMT.month(m)} ${d}, Start of Spring · ${y}, the year ${gz} (${read}), begins`,
  monthLine: (m, d, term, gz) => `${FMT.month(m)} ${d}, ${term} · the month ${gz} begins`,
  chungLine: (y, gz) => `${y} (${gz}) · the year’s branch sits across from your day branch (a clash)`,
  // Both ends count, so adding 2 covers three years: 2025 gives "2025 to 2027". That agrees with
  // the three years described in SAMJAE.
  samjaeLine: y => `${y} to ${y + 2} · years for extra care, by Korean folk custom`,
  godLine: (stem, branch) => `Coming in · stem: ${stem} · branch: ${branch}`,
  prep: 'How to get ready',
  noGender: 'Add a gender to see when your 10-year luck cycle changes, too.',
  notify: 'Turning-point alerts',
  notifySub: 'At 8 AM: when a new Saju year or month begins, and 30 days before a new 10-year cycle.',
  // The singular is used for 1 alone, so 0 reads "0 turning points".
  notifyOn: n => `Alerts set for ${n} turning ${n === 1 ? 'point' : 'points'}.`,
  notifyOff: 'Turning-point alerts are off.',
  nTitle: 'A turning point in your life',
  nBody: (what, line) => `${what} · ${line}`,
  chungNote: 'A clash means movement more than trouble. If you’re thinking of a new home or job, start planning early.',
} satisfies typeof ko.TURN;

/**
 * One piece of advice per Saju god, under the same ten keys as the mission and card tables in
 * en_habits.ts. The advice looks ahead to a period that hasn't begun, so new wording should
 * suggest something to do beforehand.
 */
export const PREP = {
  bigyeon: 'You’ll go further with company, so choose who could share the load and try working together now.',
  geopjae: 'Protect your share by setting rules in advance for partnerships, cosigning, and loans.',
  siksin: 'Talent is what pays in this stretch, so start a skill or hobby you’d enjoy practicing for years.',
  sanggwan: 'Collect your ideas and polish how you speak and write, ready for when people start listening.',
  pyeonjae: 'Before the big offers come, write down what would make you say yes and what would make you walk away.',
  jeongjae: 'This kind of money luck rewards savers, and a regular deposit of any size is the best preparation.',
  pyeongwan: 'Arrange regular rest and someone to turn to before the load gets heavy.',
  jeonggwan: 'A bigger role is in the wind, so build up the experience and credentials it calls for.',
  pyeonin: 'Pick a field to explore on your own, because it can become the path when you change direction.',
  jeongin: 'Make the most of lucky timing for certificates and contracts with a study plan and your papers in order.',
} satisfies typeof ko.PREP;

export const SAMJAE = {
  note: 'In Korean folk custom, samjae is three years out of twelve that call for extra care, set by your zodiac animal’s group. Keep your papers in order and your evenings free, and take the rest lightly.',
} satisfies typeof ko.SAMJAE;
