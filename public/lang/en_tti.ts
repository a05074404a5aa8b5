/*
 * Holds the English wording for the zodiac fortunes, the birth-year readings, the daily lucky spin
 * and the animal collection. Each exported object mixes fixed strings, lists that are read by
 * position, and functions that build a sentence from values the caller has already chosen. No
 * fortune is drawn here and no state is kept; the code only orders, lowercases and joins words.
 * Month names come from monthName, and the pattern for swapping units comes from FMT. TTI3 reuses
 * the period names of TTI2, so TTI2 has to be declared first.
 */
import { monthName } from './en_months.ts';
import { FMT } from './en_ui.ts';
import type * as ko from './ko_tti.ts';

/**
 * Lists here are positional: sum holds four headline and detail pairs for each mood, while items
 * and foods have five rows of three. Reordering rows changes which text an index picks, even
 * though the type check still passes.
 */
export const TTI2 = {
  title: 'Chinese zodiac',
  record: 'My fortune journal',
  lead: 'Pick the animal of your birth year to see how its luck runs.',
  // English uses the animal name as it comes, but the function stays because the shared type asks
  // for one.
  name: a => a,
  banner: 'Fresh fortunes arrive by dawn, every day',
  bannerSub: 'Look up your family’s and friends’ animals too.',
  periods: { today: 'Today', tomorrow: 'Tomorrow', week: 'This week', month: 'This month' },
  // Arguments run from year to weekday, while the English sentence starts with the weekday and
  // ends with the year.
  dateLine: (y, m, d, wd) => `${wd}, ${monthName(m)} ${d}, ${y}`,
  // Both ends name their month even when it is the same one, and no year is shown, so a week
  // across New Year reads like any other.
  weekLine: (m1, d1, m2, d2) => `${monthName(m1)} ${d1} – ${monthName(m2)} ${d2}`,
  monthLine: (y, m) => `${monthName(m)} ${y}`,
  cats: { total: 'Overall', love: 'Love', money: 'Money', career: 'Work' },
  // The period opens the title, so it keeps its capital, as in "This week at a glance". Templates
  // that use it in mid-sentence lowercase it instead.
  sumTitle: p => `${p} at a glance`,
  tipTitle: 'Lucky tip',
  // The item and food phrases bring their own article where they need one, such as "a potted
  // plant" but "hand cream". Adding an article here would double it.
  tip: (color, num, dir, item, food) =>
    `Your lucky color is ${color}, your number is ${num}, and luck comes from the ${dir}. Keep ${item} nearby, and refuel with ${food}.`,
  // The weekday comes last in the arguments but first in the sentence.
  weekBest: (m, d, wd) => `Your luck this week peaks on ${wd}, ${monthName(m)} ${d}.`,
  share: 'Share',
  next: { today: 'See tomorrow', tomorrow: 'See this week', week: 'See this month', month: 'See today' },
  // Period names are stored capitalized, so this one is lowercased to follow the comma: "Today"
  // turns into "today". The fortune text t goes inside curly quotes unchanged.
  shareText: (a, p, t) => `${a}, ${p.toLowerCase()}: “${t}” Read on Velmo`,
  listen: 'Listen',
  collected: (a, n) => `You met today’s animal, the ${a}! (${n}/12)`,
  // The replacement is a function so that a dollar sign in unit is inserted literally; as a plain
  // string, sequences such as $& would be read as replacement patterns. Whether one match or all
  // are swapped depends on the flags of FMT.unitRe, and text without a match comes back unchanged.
  stretch: (text, unit) => text.replace(FMT.unitRe, () => unit),
  sum: {
    good: [
      [
        'It’s a day when stalled things start to move.',
        'Answers come back and delays clear. Begin with whatever you’ve put off longest.',
      ],
      [
        'Luck comes through other people all day.',
        'Favors and introductions go through with little effort. Get out among people and say what you need.',
      ],
      [
        'This is a day when effort pays off.',
        'Work you did out of sight gets noticed. Take the credit without arguing, since the next chance tends to follow it.',
      ],
      [
        'The day favors a fresh start.',
        'Your instincts are quick and your timing is good. Mostly ready is ready enough, so take the first step.',
      ],
    ],
    normal: [
      [
        'Your luck holds steady through the day.',
        'The usual way of doing things works best. Finish what’s in hand, and the day ends with nothing hanging over you.',
      ],
      [
        'The day gets luckier as it goes.',
        'A slow start means little. Use the first half to prepare, and save what matters for the second.',
      ],
      [
        'It’s a day when small talk turns up chances.',
        'Luck is fair, and the useful news comes from someone close by. Ask how things are going, then hear the whole answer.',
      ],
      [
        'A day of catching up clears the way for luck.',
        'There’s little to win or lose, which makes room for the backlog. Set three goals for the day and you’ll have time to spare.',
      ],
    ],
    caution: [
      [
        'It’s a day when slower is luckier.',
        'Details slip when you hurry. Check dates and numbers twice, and the day should pass without a hitch.',
      ],
      [
        'The day goes best with fewer words.',
        'Even a kind remark can land wrong. Listen first, and have the big conversations face to face.',
      ],
      [
        'This is a day for keeping what you have.',
        'Unplanned costs and requests tend to cut in line. Don’t answer on the spot, and your share stays yours.',
      ],
      [
        'An easy pace is your best luck all day.',
        'Effort buys less progress than usual, through no fault of yours. Trim your plans so you have strength left when the wind turns.',
      ],
    ],
  },
  items: [
    ['a potted plant', 'a wooden pencil', 'a paperback'],
    ['a scented candle', 'a red pen', 'a pocket mirror'],
    ['a ceramic mug', 'a leather wallet', 'a yellow notepad'],
    ['a wristwatch', 'a silver ring', 'a key chain'],
    ['a water bottle', 'a dark umbrella', 'hand cream'],
  ],
  foods: [
    ['a green salad', 'pesto pasta', 'lemonade'],
    ['a bowl of chili', 'tomato soup', 'cinnamon tea'],
    ['pumpkin soup', 'a baked sweet potato', 'cornbread'],
    ['chicken and rice', 'tofu stir-fry', 'a ripe pear'],
    ['miso soup', 'black beans', 'blueberries'],
  ],
} satisfies typeof ko.TTI2;

/**
 * The nine rows of qa each hold an area key, a question and three answers, ordered from go ahead,
 * through a careful yes, to hold back. That order carries the meaning, so new answers must keep
 * it. Because periodWord is the very object in TTI2.periods, editing those names changes both.
 */
export const TTI3 = {
  mine: 'My sign',
  other: 'Other animals',
  // Without a calendar label the date is spelled out with the month name. With one, it turns
  // numeric and the label follows in lowercase: 1990, 5, 3 and "Lunar" give "Born 5/3/1990
  // (lunar)". The empty default means callers can simply leave the label off.
  birthNote: (y, m, d, a, calendar = '') =>
    `Born ${calendar ? `${m}/${d}/${y} (${calendar.toLowerCase()})` : `${monthName(m)} ${d}, ${y}`}, in the year of the ${a}`,
  ipchun: 'In Saju the animal changes at the start of spring, around February 4, rather than at the Lunar New Year.',
  needT: 'Start with your own details',
  needSub:
    'Your birth date is all it takes to find your animal and its luck for today, tomorrow, the week, and the month.',
  needBtn: 'Enter my details',
  orPick: 'Or pick an animal yourself',
  qaT: p => `Should I do it ${p.toLowerCase()}?`,
  qa: [
    [
      'love',
      'Say how I feel?',
      ['Yes, plain words land well', 'Start with something light', 'Wait for a calmer moment'],
    ],
    [
      'money',
      'Buy what I’ve been eyeing?',
      ['Yes, if it’s in the budget', 'Compare prices first', 'Wait for a better price'],
    ],
    ['career', 'Speak up at work?', ['Yes, you’re being noticed', 'Bring facts to back it', 'Listening pays better']],
    ['business', 'Start something new?', ['The timing is with you', 'Run a small trial', 'Shore up what you have']],
    [
      'study',
      'Tackle the hard subject?',
      ['Go ahead, it will stick', 'Take it in short rounds', 'Review gets you further'],
    ],
    ['travel', 'Take a longer trip?', ['Luck is on the road', 'Fine, with time to spare', 'Close to home is better']],
    [
      'people',
      'Say yes to an invitation?',
      ['Yes, it’s good company', 'If it’s an easy crowd', 'Drop by and leave early'],
    ],
    [
      'family',
      'Raise it with the family?',
      ['Yes, talk comes easily', 'Try it over a meal', 'Sort out your thoughts first'],
    ],
    ['condition', 'Take on more?', ['You have the energy', 'One more thing will fit', 'Book some rest instead']],
  ],
  cautionT: p => `What to look out for ${p.toLowerCase()}`,
  // The day's animal is the second argument yet is named first; a is the animal it clashes with.
  // Swapping them still compiles but reverses the meaning.
  chung: (a, b) =>
    `The day belongs to the ${b}, which clashes with the ${a}, so expect plans to shift and go slow on big decisions.`,
  // The count of nine is written into the sentence and matches the rows of qa, so adding or
  // removing an area means changing this text too.
  weak: c => `Of the nine areas, luck runs thinnest in ${c.toLowerCase()}, where a modest goal works best.`,
  pool: [
    'Check your calendar before you say yes, because plans tend to overlap.',
    'It’s the small charges that drain your wallet now.',
    'Let any gossip you hear stop with you.',
    'Keys and umbrellas get left behind unless you glance back.',
    'A favor promised in a good mood can turn into a chore.',
    'Reread a rushed message before it gets misread.',
    'Getting places takes longer than you think, so leave 10 minutes early.',
    'The better an offer sounds, the more its fine print matters.',
    'Anything decided late at night deserves a second look in the morning.',
    'Teasing stings more than you intend, most of all with people close to you.',
    'Finish one thing before you start two more.',
    'The surer you feel, the more a second opinion is worth.',
  ],
  fieldsT: 'Luck by area',
  fieldsSub: 'Tap for more',
  timeT: 'Good hours',
  timeSub: 'The hours of the animals in harmony with this one',
  hours: [
    '11 PM–1 AM',
    '1–3 AM',
    '3–5 AM',
    '5–7 AM',
    '7–9 AM',
    '9–11 AM',
    '11 AM–1 PM',
    '1–3 PM',
    '3–5 PM',
    '5–7 PM',
    '7–9 PM',
    '9–11 PM',
  ],
  matchT: 'Matches',
  good: 'Gets along with',
  bad: 'Tends to clash with',
  periodWord: TTI2.periods,
} satisfies typeof ko.TTI3;

/**
 * Takes two sentence endings now and the period word later, returning a function that prefixes
 * both. With "a." and "b.", then "Today", the result is "Today: a." and "Today: b." The tuple type
 * requires exactly two endings, and they start in lowercase because they follow a colon.
 */
const about =
  (...lines: [string, string]) =>
  (pw: string) =>
    lines.map(line => `${pw}: ${line}`);

/**
 * GOD holds ten functions that must be called with the period word, whereas AGE holds seven ready
 * pairs of sentences, running from childhood to old age. Both are read by index, so their order
 * matters.
 */
export const TTIY = {
  title: pw => `📅 ${pw} by birth year`,
  sub: 'The same animal reads differently depending on the element of your birth year.',
  mine: 'My year',
  yr: y => `Born ${y}`,
  GOD: [
    about('good company is your best luck.', 'you know what you want, and it goes well.'),
    about('everyone wants the same thing, so take turns.', 'what’s yours stays yours when you don’t compare.'),
    about('good food and good laughs come your way.', 'you’re at your best doing what you enjoy.'),
    about('your wit is quick, so watch how it lands.', 'you see a new way to do it, and it works.'),
    about('the more you get out, the more luck you meet.', 'nice surprises come easily and go just as fast.'),
    about('a little at a time adds up.', 'taking good care of your things brings luck.'),
    about('there’s a lot to do, so take one thing at a time.', 'something hard leaves you stronger than it found you.'),
    about('keeping a promise earns you trust.', 'doing your part well gets noticed.'),
    about('your hunches are good, so go with the first one.', 'something you’ve never tried turns out to suit you.'),
    about('someone in your corner gives you a hand.', 'learning comes easily, and so do good answers.'),
  ],
  AGE: [
    ['Plenty of play and a long sleep do the most good.', 'A word of praise from a grown-up goes a long way.'],
    [
      'Go at your own pace, whatever your friends are doing.',
      'Ask the question nobody dares to ask. The others want to know, too.',
    ],
    [
      'Whatever you try now counts as experience later.',
      'When you’re starting out, someone a few years ahead is your best guide.',
    ],
    [
      'While you’re busy getting established, keep an hour that’s yours.',
      'The skills you’ve picked up are starting to earn their keep.',
    ],
    [
      'With older and younger both leaning on you, hand off what you can.',
      'A colleague or friend from your early days is your best ally.',
    ],
    [
      'When in doubt, go with the judgment that decades have given you.',
      'An old hobby could be the start of your second act.',
    ],
    [
      'Call a friend from the old days, and the years drop away.',
      'A kind word to someone younger comes back as good luck.',
    ],
  ],
} satisfies typeof ko.TTIY;

/**
 * The eight slices and the eight labels name the same things in the same order, so a new prize
 * needs an entry in both. The times list has only seven daytime slots and starts at 7 AM: times[0]
 * equals TTI3.hours[4], so an index into one doesn't fit the other.
 */
export const LUCKY = {
  title: 'Today’s lucky spin',
  lead: 'Spin the wheel for today’s lucky picks. You get one spin a day, matched to your chart.',
  spin: 'Spin',
  spinning: 'Here it comes…',
  again: 'Today’s luck is drawn, so come back tomorrow for another spin.',
  slices: ['Number', 'Color', 'Direction', 'Food', 'Item', 'Time', 'Place', 'Words'],
  labels: {
    number: 'Lucky numbers',
    color: 'Lucky color',
    dir: 'Lucky direction',
    food: 'Lucky food',
    item: 'Lucky item',
    time: 'Lucky time',
    place: 'Lucky place',
    word: 'A word for today',
  },
  times: ['7–9 AM', '9–11 AM', '11 AM–1 PM', '1–3 PM', '3–5 PM', '5–7 PM', '7–9 PM'],
  places: [
    ['A leafy park', 'A bookstore', 'A flower shop'],
    ['A sunny window', 'A movie theater', 'A busy street'],
    ['A farmers’ market', 'Your usual diner', 'A dirt trail'],
    ['An art museum', 'A place with a view', 'A tidy desk'],
    ['A riverside path', 'A quiet café', 'A fountain'],
  ],
  words: [
    'Say hello first, and luck says it back.',
    'If it’s kind and you’re wavering, do it.',
    'Luck sides with whoever’s five minutes early.',
    'A thank-you costs nothing and comes back with interest.',
    'Good days start with a decent meal.',
    'Luck likes a finished job.',
    'Ask. It’s easier than you think.',
    'Good luck gathers where people are laughing.',
  ],
  saveNote: 'Your spin is saved on this device only.',
} satisfies typeof ko.LUCKY;

/**
 * The thresholds of 3 and 7 meetings exist here only as words in tierRule. Editing them changes
 * what readers are told, not when an outfit is given. The tiers run from lowest to highest.
 */
export const ZODIAC = {
  title: 'My zodiac collection',
  lead: 'Read a zodiac fortune each day to meet that day’s animal. Meet one often enough and it puts on silver, then gold.',
  // The total of 12 is fixed in the text, here and in TTI2.collected; n is the only part that
  // varies.
  count: n => `${n}/12 collected`,
  // Only exactly 1 drops the plural ending: "Met 1 time", but "Met 0 times".
  met: n => `Met ${n} time${n === 1 ? '' : 's'}`,
  locked: 'Not met yet',
  tiers: ['Basic', 'Silver outfit', 'Gold outfit'],
  tierRule: 'Silver outfit at 3 meetings, gold at 7',
  todayAnimal: a => `Today’s animal is the ${a}`,
  goTti: 'Read the zodiac fortunes ›',
} satisfies typeof ko.ZODIAC;
