/*
 * Supplies the English copy that explains how a birth chart is calculated, as plain strings,
 * tables of strings and small template functions. The templates do no astronomy: callers pass in
 * finished clock times, pillars and distances, and the code here only adds a sign, a plural or an
 * optional clause. The ko module is imported for its types alone, so it sets the shape of the copy
 * and adds nothing at run time.
 */
import type * as ko from './ko.ts';

/**
 * Writes the sign itself and takes the digits from Math.abs, so a negative offset gets the
 * typographic minus rather than a hyphen: -32 becomes −32 and 5 becomes +5. Zero counts as not
 * negative and reads +0.
 */
const signed = (minutes: number) => `${minutes < 0 ? '−' : '+'}${Math.abs(minutes)}`;

/**
 * Kept as a constant because it appears twice, as TRUST.line and as the first entry of TRUST.home,
 * and both must read the same.
 */
const line = 'We timed 4,896 turns of the season to the second, then checked every one.';

/**
 * The satisfies check at the end makes a missing or extra key a compile error, and it also gives
 * the untyped template parameters their types. The figure 4,896 is typed out again in several
 * strings below, so a change to it has to be made in each.
 */
export const TRUST = {
  line,
  more: 'Why is it more precise?',
  title: 'Why our calculation is more precise',
  h: 'One birthday, two apps, two different charts',
  lead: 'That happens because a chart goes by the sun, not the clock. Velmo works out where the sun stood over your birthplace, to the second.',
  badges: [
    '4,896 solar terms, to the second',
    '55,152 lunar dates compared',
    'Two planetary theories',
    'Time zone and daylight saving history',
  ],

  meT: name => `How we set the chart for ${name}`,
  me: {
    // The sentences in this group carry literal bold tags and need to be output as HTML. Here m is
    // the signed gap from clock to solar time: with -32 the line ends in (−32 min).
    place: (city, clock, sun, m) =>
      `<b>Birthplace</b>Set by the sun over ${city}. Clock ${clock} → solar time ${sun} (${signed(m)} min)`,
    dst: '<b>Daylight saving</b>The clocks had been put forward that day. We put them back.',
    // The wording already says "behind", so m is expected as a positive count and is printed
    // without a sign.
    std: m => `<b>Old standard time</b>Clocks ran ${m} minutes behind today’s back then, so we used theirs.`,
    // Here a is the hour pillar by the clock and b the one by the sun. The day argument is an
    // optional pair, old pillar first; when it is falsy the whole last sentence drops out.
    diff: (a, b, day) =>
      `<b>Result</b>By the clock alone, your hour pillar would be ${a}. By the sun, it’s <b>${b}</b>.${
        day ? ` The day pillar moves, too: ${day[0]} → <b>${day[1]}</b>` : ''
      }`,
    // Counterpart of diff for when both readings give one pillar, so it takes that pillar once,
    // plus the minutes to the nearest change.
    same: (b, m) =>
      `<b>Result</b>Your hour pillar is <b>${b}</b>. The nearest change is ${m} min away, so clock and sun agree.`,
    // Zero hours are left out, but minutes are printed even at zero: 0 and 12 give "12 min", 2 and
    // 0 give "2 h 0 min".
    jeolNear: (h, m) =>
      `<b>Solar term</b>You were born ${h ? `${h} h ` : ''}${m} min from the moment the month pillar changes. This is what the seconds are for.`,
    // Only exactly 1 takes the singular, so 0 and 2 both read "days".
    jeolFar: d =>
      `<b>Solar term</b>The nearest change of month pillar is ${d} ${d === 1 ? 'day' : 'days'} off, so yours is safe.`,
    unknown: '<b>Birth time</b>We don’t have one, so the hour pillar stays empty. No guessing.',
    jeolDay: '<b>Solar term</b>The month pillar changed on your birthday, so yours depends on the hour.',
  },

  cmpT: 'Side by side with the usual way',
  cmpA: 'Usual way',
  cmpB: 'Velmo',
  cmp: [
    ['Solar terms', 'To the day or minute', 'To the second'],
    ['Birthplace', 'One time for all', 'The sun where you were born'],
    ['Old clocks, daylight saving', 'Today’s clock', 'The clock of that day'],
    ['Lunar dates', 'Copied from a table', '55,152 days compared'],
    ['Born around 11 PM', 'One answer', 'Both answers'],
    ['Time unknown', 'Call it noon', 'Hour left empty'],
  ],
  cmpNote: '“Usual way” sums up common methods. No particular app is meant.',

  why: [
    [
      'Saju months don’t start on the 1st',
      'Solar terms',
      'The sun passes 24 marked points a year, and every second one opens a new month. We worked out all 4,896 from 1898 to 2101, to the second. Born within 30 minutes of a change? The chart says so.',
    ],
    [
      'Noon is hardly ever at noon',
      'Your birthplace',
      'A time zone is wide, and the sun crosses it slowly. In most places it runs 10 to 40 minutes off the clock. Hour pillars change every two hours, so that gap alone can hand you a different character.',
    ],
    [
      'Clocks have a past, too',
      'That day’s clock',
      'From 1954 to 1961, Korea’s clocks ran 30 minutes behind today’s. Daylight saving time came and went in 1948–1951, 1955–1960, and 1987–1988. We use the clock that hung on the wall the day you were born.',
    ],
    [
      'A month that turned on two minutes',
      'Cross-checks',
      'We compared 55,152 lunar dates with Unicode’s Korean calendar. One month differed: its new moon came on February 26, 2017, at 11:58 PM in Seoul. That’s still the 26th. We also worked out the solar terms a second way, and none moved by even 2 seconds.',
    ],
    [
      'Is 11:30 PM today or tomorrow?',
      'Two schools',
      'Some schools start the next day at 11 PM, others wait for midnight. When that changes your day pillar, we show you both. Pick yours under “Calculation.”',
    ],
    [
      'Blank beats made up',
      'Unknown time',
      'Without a birth time, the hour pillar stays empty and we read the other six characters. Does anyone remember “around dinner”? Choose a two-hour block and the hour fills in.',
    ],
  ],

  srcT: 'What we used, and how it compared',
  src: [
    ['VSOP87', 'A theory of how the planets move. All 4,896 solar terms come from it.'],
    [
      'Moshier’s planetary theory',
      'We ran the same solar terms through this one. The largest difference was 1.9 seconds.',
    ],
    [
      'Unicode ICU',
      'Its Korean lunar calendar, 1900 to 2050: 55,152 days, 30 of them different, all in that one month of 2017.',
    ],
    [
      'ELP/MPP02',
      'A theory of the moon. We held your birth chart’s sun, moon, and planets against it and its planetary cousins: all within 0.006 degrees.',
    ],
    ['IANA time zone database', 'When clocks changed, and where. Edition 2025b.'],
  ],
  srcNote: 'None of these sources certifies Velmo or works with us.',
  limit: 'Precise math doesn’t make a fortune come true. Read it for fun, and for a look at yourself.',
  home: [
    line,
    'Your birth certificate goes by the clock. Your chart goes by the sun.',
    'Born at 11:30 PM? You may have a choice of birthdays.',
    'Noon is hardly ever at noon. Your chart knows by how much.',
  ],
} satisfies typeof ko.TRUST;
