/*
 * Carries the English text for the daily features: menu entries, missions, levels and badges,
 * three cards a day, a calendar of lucky days and a journal. Missions and cards are drawn from
 * pools that share one set of ten keys, so a single key finds a text in any of them. Exports are
 * checked with satisfies, which holds them to the Korean shape but keeps their own types. The
 * Korean import is type-only and gone at run time; FMT is a real import, used for dates and the
 * streak line.
 */
import { FMT } from './en_ui.ts';
import type * as ko from './ko.ts';

/**
 * These five keys return in MENU_KEYS_DAILY, which gives each entry its search words, so an entry
 * added here needs a line there too.
 */
export const MENU_DAILY = {
  learn: 'Saju basics',
  destiny: 'Destiny calendar',
  cards3: 'Three cards a day',
  journal: 'Destiny journal',
  level: 'Destiny level',
} satisfies typeof ko.MENU_DAILY;

// A hyphen keeps a term together; its single words would turn up in any sentence.
export const MENU_KEYS_DAILY = {
  learn:
    'learn lesson course beginner basics glossary heavenly-stem earthly-branch five-elements yin-yang ten-gods friend-star rob-wealth eating-god hurting-officer indirect-wealth direct-wealth seven-killings direct-officer indirect-resource direct-resource day-master hidden-stem luck-cycle',
  destiny: 'calendar 30-days good-day lucky-day best-day pick-a-date ahead alert',
  cards3: 'three-cards daily-card morning-card afternoon-card evening-card draw-a-card',
  journal: 'journal diary entry write-down goals wish memories museum',
  level: 'level points badge achievement mission streak to-do destiny-tree',
} satisfies typeof ko.MENU_KEYS_DAILY;

/**
 * Each of the ten keys has three missions, and the card pools further down use the same keys.
 * Renaming one means renaming it in all four places, or the type check fails.
 */
const missions: typeof ko.MISSION.list = {
  bigyeon: [
    'Send an old photo to someone who’s in it.',
    'Tell a friend which of their habits you’ve picked up.',
    'Hold the door for someone who’s still a little too far away.',
  ],
  geopjae: [
    'Borrow, swap, or fix one thing instead of buying it.',
    'Let somebody else have the last word, once.',
    'Do one dull chore against the clock and set a house record.',
  ],
  siksin: [
    'Put something on your toast that’s never been there.',
    'Dance to one whole song. Nodding counts.',
    'Hunt down three good smells. Your own soap is one.',
  ],
  sanggwan: [
    'Give an appliance a name. The vacuum has waited long enough.',
    'Sum up this week in six words, and not one more.',
    'Think up three terrible uses for a paper clip.',
  ],
  pyeonjae: [
    'Walk down a street you’ve never had a reason to be on.',
    'Pick out the cheapest thing you own that you’d never give up.',
    'Put a finger on a map, eyes shut, and read about the place for ten minutes.',
  ],
  jeongjae: [
    'Clear out one pocket of your bag, back to the oldest crumb.',
    'Match lids to containers for five minutes, then forgive the rest.',
    'Delete ten photos from your phone. Start with the ones of your thumb.',
  ],
  pyeongwan: [
    'Do five minutes of what you’re dreading, then stop, even if it’s going well.',
    'Complain about something small for five full minutes. The weather will do.',
    'Run warm water over your hands for as long as you like.',
  ],
  jeonggwan: [
    'Pick up one piece of litter that isn’t yours.',
    'Turn one “we should, sometime” into a date on the calendar.',
    'Thank someone whose work you’d only notice if it stopped.',
  ],
  pyeonin: [
    'Guess the time before you check it, three times in a row.',
    'Find out how your street got its name.',
    'Play a song in a language you don’t speak and guess the plot.',
  ],
  jeongin: [
    'Get one recipe out of somebody’s head and onto paper.',
    'Read for fifteen minutes. The back of the cereal box gets you started.',
    'Evict one piece of paper from the kitchen table.',
  ],
};

/**
 * list points at the pool above, so missions has to be declared before this object is built.
 */
export const MISSION = {
  title: 'Today’s mission',
  // The plus sign is part of the text here, in done and in LEVEL.gain, so xp is passed as a bare
  // positive number: 20 gives “Did it · +20 XP”.
  btn: xp => `Did it · +${xp} XP`,
  done: xp => `Done! +${xp} XP`,
  // god lands inside the quotation marks unchanged, so it has to be the name a reader sees and not
  // a key such as bigyeon.
  why: god => `Saju files today under “${god},” so we picked this.`,
  list: missions,
} satisfies typeof ko.MISSION;

/**
 * The order is the ladder itself, lowest first. Level n sits at index n - 1, as the level5 badge
 * shows by taking index 4, “Shade for one”. A name inserted above that one would change the
 * badge's title as well.
 */
const levels = [
  'Seed',
  'Sprout',
  'Two leaves',
  'Sapling',
  'Shade for one',
  'Tree in bloom',
  'Fruit tree',
  'Tree with a swing',
  'Small grove',
  'Deep forest',
  'Forest mountain',
];

/**
 * streak copies FMT.streak while this object is being built, so en_ui.ts must have finished
 * loading by then; an import cycle between the two files would break it. FMT.month, further down,
 * is only looked up when a date is written. The exclamation mark after levels[4] tells the type
 * checker that the entry exists, which holds as long as the list keeps at least five names.
 */
export const LEVEL = {
  title: 'Destiny level',
  lead: 'Every visit, fortune, and mission earns points. Your destiny tree drinks them like rain.',
  names: levels,
  // The name is passed in, not looked up from n, so the caller has to pair them: 1 goes with
  // “Seed”, 5 with “Shade for one”.
  lv: (n, name) => `Lv.${n} ${name}`,
  xp: n => `${n} XP`,
  // n is the number of points still missing, not the running total that xp shows.
  toNext: n => `${n} to the next level`,
  // This writes the “Lv.” form out again instead of calling lv, so a change to one needs the same
  // change in the other.
  up: (n, name) => `Level up! Lv.${n} ${name}`,
  gain: n => `+${n} XP`,
  streak: FMT.streak,
  todo: 'Today’s list',
  // n is the number of tasks finished and all the length of the list, so 3 and 7 give “3 of 7 on
  // today’s list”.
  todoCount: (n, all) => `${n} of ${all} on today’s list`,
  tasks: {
    visit: 'Stop by',
    fortune: 'Read today’s fortune',
    tarot: 'Draw five tarot cards',
    mission: 'Do the mission',
    cards: 'Three cards a day',
    journal: 'Write in the journal',
    learn: 'Take a Saju lesson',
  },
  badgesTitle: 'Trophy shelf',
  badges: {
    first: ['First step', 'Earned the first points'],
    streak7: ['Regular', 'Stopped by 7 days in a row'],
    streak30: ['Part of the furniture', 'Stopped by 30 days in a row'],
    mission10: ['Can-do', 'Did 10 missions'],
    cards30: ['Good hand', 'Drew 30 cards'],
    journal10: ['Keeper of days', 'Wrote 10 journal entries'],
    learnAll: ['Saju graduate', 'Finished every lesson'],
    level5: [levels[4]!, 'Reached level 5'],
  },
  note: 'Points are stored on this device only.',
} satisfies typeof ko.LEVEL;

/**
 * Every card is a pair, title first and text second, and the order matters because nothing labels
 * the two. Morning cards point to a chance, in line with the slot's subtitle “Today’s chance”.
 */
const morning: typeof ko.CARD3.am = {
  bigyeon: [
    'Good company',
    'The best company at breakfast talks little and passes the butter. Ask somebody like that to come along.',
  ],
  geopjae: [
    'A pace to borrow',
    'You walk faster when someone’s just ahead of you. Find a pacesetter for the job you’ve been strolling through.',
  ],
  siksin: [
    'The good part first',
    'The middle of a cinnamon roll is the best part, and no law says it comes last. Which job is your middle?',
  ],
  sanggwan: [
    'Words that land',
    'Some mornings, even the voicemail you leave is charming. Make the call you keep rehearsing.',
  ],
  pyeonjae: [
    'An early find',
    'At any yard sale, the good lamp is gone by nine. Go have a look while the others are finding their shoes.',
  ],
  jeongjae: [
    'Slow and worth it',
    'A slow cooker seems to do nothing, and then everyone wants the recipe. Put one job on low and leave the lid alone.',
  ],
  pyeongwan: ['Nerve to spare', 'Wading into a cold lake takes forever, and jumping takes a second. Pick your lake.'],
  jeonggwan: [
    'The spare key',
    'Spare keys go to the neighbor who waters the plants. If somebody wants to leave something in your care, say yes.',
  ],
  pyeonin: [
    'A good nose',
    'You can smell rain before the forecast changes its mind. Trust a hunch on something small and check it at dinner.',
  ],
  jeongin: [
    'Someone who knows',
    'Somebody near you knows exactly where to thump the machine. Ask, and leave the manual in the drawer.',
  ],
};

/**
 * These have the same keys and pair order as the morning pool, but each describes a small snag and
 * a way through it, to suit “What to watch for”.
 */
const afternoon: typeof ko.CARD3.pm = {
  bigyeon: [
    'Both of you are right',
    'Two of you carry a table, and both of you say “left.” Agree on who calls the turns.',
  ],
  geopjae: [
    'A pinch of envy',
    'Someone’s good news can pinch a little. Say “congratulations” right away and mean it by dinner.',
  ],
  siksin: [
    'The break that grew',
    'One video about a man restoring a toaster, and it’s five o’clock. Give the break an end time and press play.',
  ],
  sanggwan: [
    'The urge to correct',
    'You’ll spot the typo before anyone else does. Wait for the applause, then mention it to one person.',
  ],
  pyeonjae: [
    'The wandering errand',
    'You went out for tape and came back with a fern. Say what you came for out loud at the door.',
  ],
  jeongjae: ['A costly bargain', 'Crossing town to save forty cents on tuna is a hobby. Add your time to the price.'],
  pyeongwan: [
    'Everything’s urgent',
    'Three people need it by five, and it’s ten to four. Ask each one which half can wait.',
  ],
  jeonggwan: [
    'Form, desk, form',
    'The form sends you to a desk, and the desk sends you for a form. Stay polite and write down who said what.',
  ],
  pyeonin: [
    'Between the lines',
    '“Ok” with a period can fill a whole afternoon. Ask what it meant, or decide they were typing on a bus.',
  ],
  jeongin: ['Everyone has a cure', 'Get the hiccups, and everyone near you knows a cure. Try one and thank the rest.'],
};

/**
 * Evening titles are questions, and the text may carry on from them: “Or didn’t say, or didn’t
 * join” makes sense only under “What didn’t you buy?”. Title and text therefore have to be shown
 * together.
 */
const evening: typeof ko.CARD3.ev = {
  bigyeon: ['Who made it lighter?', 'Text them, or just write the name down. “Took the heavy end” is reason enough.'],
  geopjae: [
    'What didn’t you buy?',
    'Or didn’t say, or didn’t join. Leaving things alone is work, so take credit for one.',
  ],
  siksin: [
    'What would you reorder?',
    'It can be a peach, a joke, or ten minutes on a bench. Note it down the way a waiter would.',
  ],
  sanggwan: ['What did you nearly say?', 'Write it out in full, capital letters and all. Paper has heard worse.'],
  pyeonjae: ['Where did you end up?', 'Trace the day on the table with one finger. Which turn wasn’t planned?'],
  jeongjae: ['What did you keep going?', 'The plants, the dishes, the dog. Give each a check mark, and the dog two.'],
  pyeongwan: [
    'Which part was hardest?',
    'Draw the day as one line with a bump in it. You’re standing on the far side.',
  ],
  jeonggwan: [
    'Who counted on you?',
    'Think of one person whose day ran better because you showed up. Put a star next to your own name.',
  ],
  pyeonin: [
    'What keeps coming back?',
    'A face, a sentence, a tune from an ad. Put it on a sticky note and ask it again next week.',
  ],
  jeongin: ['What do you know now?', 'One thing you hadn’t heard at breakfast is enough. Jot down who told you.'],
};

/**
 * am, pm and ev are the keys of slots, of opens and of the three pools, so one slot key reaches
 * its heading, its opening time and its cards. The opening times are plain text, and whatever
 * decides when a card opens has to agree with them.
 */
export const CARD3 = {
  title: 'Three cards a day',
  lead: 'Draw a card in the morning, the afternoon, and the evening, each from the energy of its own hour.',
  slots: {
    am: ['Morning', 'Today’s chance'],
    pm: ['Afternoon', 'What to watch for'],
    ev: ['Evening', 'Looking back'],
  },
  opens: { am: 'Opens at 5 am', pm: 'Opens at noon', ev: 'Opens at 6 pm' },
  tap: 'Tap to draw',
  // The total of 3 is fixed in the text and matches the three slots; a fourth slot would need a
  // new number here and in the title.
  drawn: n => `${n} of 3 drawn today`,
  hourLine: (hour, gz, god) => `${hour} ${gz} · to you, “${god}”`,
  toJournal: 'Put today in the journal ›',
  am: morning,
  pm: afternoon,
  ev: evening,
} satisfies typeof ko.CARD3;

/**
 * The span of 30 days is spelled out in both lead and premium, and notifySub promises 8 am and
 * three days. These are words only, so they have to follow any change in the calendar or the
 * alerts.
 */
export const DESTINY = {
  title: 'Destiny calendar',
  lead: 'The next 30 days, colored by your luck. Tap a date to read it.',
  cats: ['total', 'money', 'love', 'career', 'people', 'condition'],
  legend: { good: 'Good', normal: 'Fair', caution: 'Careful' },
  best: 'Best days',
  care: 'Days to go easy',
  none: 'No day in this stretch needs extra care.',
  // The weekday is the last argument but comes first in the text: 3, 5 and “Friday” give “Friday,
  // ”, then FMT.month(3), then “ 5”.
  dayTitle: (m, d, weekday) => `${weekday}, ${FMT.month(m)} ${d}`,
  notify: 'Tell me when it’s a good day',
  notifySub: 'At 8 am on the three best days in the area you picked.',
  // Here n counts the alerts that were set, which need not be three: 1 gives “1 good day”, 2 gives
  // “2 good days”.
  notifyOn: n => `Alerts set for ${n} good ${n === 1 ? 'day' : 'days'}.`,
  notifyOff: 'Good-day alerts are off.',
  notifyTitle: 'Today’s a good one',
  notifyBody: (category, score, title) => `${category} · ${score} pts · “${title}”`,
  premium: 'The premium report goes through all 30 days, area by area.',
} satisfies typeof ko.DESTINY;

/**
 * event, goal and wish key both kinds and ph, so each kind of entry has its own prompt in the
 * empty field. A new kind needs a line in both.
 */
export const JOURNAL = {
  title: 'Destiny journal',
  lead: 'Keep what really happened next to that day’s fortune. In time, you’ll have a museum of your own.',
  write: 'New entry',
  kinds: { event: 'What happened', goal: 'Goal', wish: 'Wish' },
  moods: { good: 'Good', soso: 'So-so', hard: 'Rough' },
  date: 'Date',
  cat: 'Area',
  mood: 'Mood that day',
  text: 'Entry',
  ph: {
    event: 'What happened? A line or two is plenty',
    goal: 'What would you like to pull off?',
    wish: 'What are you wishing for?',
  },
  save: 'Save entry',
  saved: 'Entry saved',
  needText: 'Write at least one line.',
  museum: 'Destiny museum',
  all: 'All',
  empty: 'No entries yet. The first one can be about lunch.',
  // Category, level and title arrive as finished words, and only the title gets quotation marks.
  // DESTINY.notifyBody has the same pattern without the level.
  snap: (category, score, level, title) => `That day’s fortune · ${category} ${score} pts, ${level} · “${title}”`,
  // n covers only entries that have a mood, and same is the part of them that matched, so it can't
  // be more than n. With 5 and 3 it reads “Of 5 entries with a mood, 3 went the way of that day’s
  // fortune.”
  stat: (n, same) =>
    `Of ${n} ${n === 1 ? 'entry' : 'entries'} with a mood, ${same} went the way of that day’s fortune.`,
  statNote: 'We compare them for fun. A fortune doesn’t run the day, but it’s a handy mirror for looking back on one.',
  memory: { y1: 'One year ago today', m1: 'One month ago today' },
  del: 'Delete',
  delAsk: 'Delete this entry?',
  delYes: 'Delete',
  deleted: 'Entry deleted',
  privacy: 'Entries are stored on this device only.',
  month: (y, m) => `${FMT.month(m)} ${y}`,
  // Unlike DESTINY.dayTitle, this takes the year as its first argument and prints it last, since
  // an entry may be from an earlier year. Swapping the two functions would shift every argument by
  // one.
  day: (y, m, d, weekday) => `${weekday}, ${FMT.month(m)} ${d}, ${y}`,
  calGood: 'Good days for you this month',
  calToday: 'Today',
  calClose: 'Close',
} satisfies typeof ko.JOURNAL;
