/*
 * Provides the English text for the daily habits: missions, levels, the three daily cards, beans
 * and the check on yesterday's fortune. Longer tables are built first as constants and then placed
 * in the exported objects, whose shapes are compared with the Korean ones at compile time. Unlike
 * the type import, FMT is needed at run time. FMT.streak is read while this module loads, so
 * en_ui.ts has to be evaluated before it; the FMT calls inside arrow functions wait until the text
 * is shown.
 */
import { FMT } from './en_ui.ts';
import type * as ko from './ko.ts';

/**
 * Three missions for each of the ten Saju god keys, the same keys the card tables below use. The
 * annotation checks this literal on the spot, so a key the Korean type lacks is reported here. The
 * satisfies on MISSION would let such an extra key pass, because there the list is a variable and
 * no longer a fresh literal.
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
 * Wording around the mission list. Nothing here picks a mission or adds points: the caller chooses
 * an entry and passes the amount in.
 */
export const MISSION = {
  title: 'Today’s mission',
  btn: xp => `Did it · +${xp} XP`,
  // Takes the amount again instead of remembering it from btn, so both calls need the same number
  // for the promise and the result to agree.
  done: xp => `Done! +${xp} XP`,
  // The god's display name belongs here, not its table key, as it is printed inside the quotation
  // marks.
  why: god => `Saju files today under “${god},” so we picked this.`,
  list: missions,
} satisfies typeof ko.MISSION;

/**
 * Level names in rising order, counted from zero: index 0 is level 1, "Seed", and index 10 is
 * level 11, "Forest mountain". Adding or removing a name near the start shifts every later level,
 * and the level5 badge along with it.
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
 * Texts for points, levels, daily tasks and badges. The level5 badge takes its title from
 * levels[4], "Shade for one", so the badge and the level share one name. The exclamation mark
 * there tells the compiler the entry exists, which matters when indexed reads count as possibly
 * undefined; it does no check at run time. The other badge goals, such as 7 or 30 days, are plain
 * text.
 */
export const LEVEL = {
  title: 'Destiny level',
  lead: 'Every visit, fortune, and mission earns points. Your destiny tree drinks them like rain.',
  names: levels,
  // Number and name are separate arguments with no lookup between them, so the caller has to
  // subtract one when reading names: level 5 goes with names[4] and gives "Lv.5 Shade for one".
  lv: (n, name) => `Lv.${n} ${name}`,
  xp: n => `${n} XP`,
  // Wants the points still missing, not the total so far.
  toNext: n => `${n} to the next level`,
  up: (n, name) => `Level up! Lv.${n} ${name}`,
  gain: n => `+${n} XP`,
  streak: FMT.streak,
  todo: 'Today’s list',
  // The total is passed in, so the sentence has no fixed count of its own; with the seven tasks
  // below and three finished it reads "3 of 7 on today's list".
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
 * Each god key maps to a pair, card title first and reading second, and swapping them would still
 * compile because both are strings. The morning texts point to a chance, in line with the slot's
 * caption "Today's chance".
 */
const morning: typeof ko.CARD3.am = {
  bigyeon: ['A willing partner', 'Joint efforts are lucky this morning. Line up your teammate before lunch.'],
  geopjae: [
    'A competitive edge',
    'A little rivalry gets you moving. Pick someone who’s good at it and try to match them.',
  ],
  siksin: [
    'A happy start',
    'You’re at your best doing what you like. Have a good breakfast and begin with the fun part.',
  ],
  sanggwan: [
    'The right words',
    'Your thoughts come out quick and clever. Share the idea you’ve been saving before noon.',
  ],
  pyeonjae: [
    'A surprise offer',
    'Opportunity comes from an unexpected side. Read the morning’s messages with that in mind.',
  ],
  jeongjae: ['A sure gain', 'Attention to detail pays. Do the sums and the sorting while your head is clear.'],
  pyeongwan: ['Nerve to spare', 'You have the courage for something hard. Tackle the job you dread most first.'],
  jeonggwan: [
    'A chance to be trusted',
    'Your reliability is on display. If someone hands you a responsibility, give a clear yes.',
  ],
  pyeonin: [
    'A true first impression',
    'Your instincts are clearest early. Notice the answer that comes before you start reasoning.',
  ],
  jeongin: ['A word of good advice', 'Someone who’s done it before knows the shortcut. Ask before you begin.'],
};

/**
 * Same keys and pair order as the morning table, but the tone turns to caution, to suit the
 * caption "What to watch for". One god therefore reads differently by time of day: siksin is a
 * happy start in the morning and a break that grows here.
 */
const afternoon: typeof ko.CARD3.pm = {
  bigyeon: [
    'A battle of wills',
    'You and a peer each want it done your way. Split the job and leave each other to it.',
  ],
  geopjae: [
    'Envy spending',
    'Someone else’s good thing makes you reach for your wallet. Put it on a wish list instead.',
  ],
  siksin: ['The break that grows', 'Comfort makes it hard to get going again. Give snacks and breaks an end time.'],
  sanggwan: ['A sharp tongue', 'Being right comes out sounding harsh. Reread the message before you send it.'],
  pyeonjae: ['Too many irons', 'Tempting options scatter your effort. Finish one thing before agreeing to another.'],
  jeongjae: ['Penny-wise fussing', 'Pennies and details can eat the afternoon. Move on when it’s good enough.'],
  pyeongwan: [
    'Everything at once',
    'Urgent requests arrive in a bunch. Ask for the real deadlines and put them in order.',
  ],
  jeonggwan: [
    'Keeping up appearances',
    'Wanting to look dependable makes it hard to say no. A polite refusal costs you no respect.',
  ],
  pyeonin: ['Overthinking', 'A guess left alone turns into a worry. Get up and walk for five minutes.'],
  jeongin: [
    'Waiting for rescue',
    'Counting on help lets the work slide. Take one person’s advice and start by yourself.',
  ],
};

/**
 * The evening titles are all questions, since this slot looks back on the day. New entries should
 * keep that form, or they will clash with the "Looking back" caption.
 */
const evening: typeof ko.CARD3.ev = {
  bigyeon: ['Who was on your side?', 'Think of someone who shared the load. A one-line text is enough to tell them.'],
  geopjae: ['Whom did you envy?', 'Envy is a clue to what you want. Write it down next to something you already have.'],
  siksin: [
    'What did you enjoy?',
    'Recall the best bite or the most absorbing minute. Plan a second helping for tomorrow.',
  ],
  sanggwan: [
    'What would you rephrase?',
    'Find the remark that went too far or never came out. Say it properly on paper and let it go.',
  ],
  pyeonjae: [
    'Which door opened?',
    'Go back over the people you met and the offers you heard. Star the one that still excites you.',
  ],
  jeongjae: ['What added up?', 'Note what you spent and what you finished. Every routine you kept counts as savings.'],
  pyeongwan: [
    'What did you get through?',
    'The hardest part is behind you now. Drop your shoulders and give yourself the credit.',
  ],
  jeonggwan: ['Which promise did you keep?', 'Circle one duty you saw through. A good name is made of days like this.'],
  pyeonin: [
    'What keeps coming back?',
    'Jot down the thought that won’t leave. The answer can wait until you’ve slept.',
  ],
  jeongin: [
    'What did you learn?',
    'Put one new thing in writing, along with who taught you. Thank them when you next meet.',
  ],
};

/**
 * The codes am, pm and ev appear in slots, in opens and as the keys of the three reading tables,
 * so one slot code finds the caption, the opening time and the card text. A reading takes two
 * steps: slot, then god key. The opening times are only wording, so they have to be kept in step
 * by hand with whatever unlocks a slot.
 */
export const CARD3 = {
  title: 'Three cards a day',
  lead: 'Draw a card in the morning, the afternoon, and the evening, each from the energy of its own hour.',
  slots: {
    am: ['Morning', 'Today’s chance'],
    pm: ['Afternoon', 'What to watch for'],
    ev: ['Evening', 'Looking back'],
  },
  opens: { am: 'Opens at 5 AM', pm: 'Opens at noon', ev: 'Opens at 6 PM' },
  tap: 'Tap to draw',
  // The 3 is fixed text that matches the three slots; a fourth slot would need this sentence
  // changed too.
  drawn: n => `${n} of 3 drawn today`,
  // All three parts arrive as finished display text. The god is the one belonging to that hour,
  // which may differ from the god of the day behind the mission.
  hourLine: (hour, gz, god) => `${hour} ${gz} · to you, “${god}”`,
  toJournal: 'Put today in the journal ›',
  am: morning,
  pm: afternoon,
  ev: evening,
} satisfies typeof ko.CARD3;

// The report discount is offered in Korean only.
const lead =
  'Stop by, do a mission, or chat with your fairy, and the jar fills up. You’ll soon be able to spend beans in the guardian card shop.';

/**
 * Text for the bean jar. Each row of how ends in a number, not a string, so the amount can be
 * formatted or styled apart from its label. Doing everything on an ordinary day comes to 10 + 5 +
 * 5 + 5 = 25, and a seventh day in a row adds 30 for 55. The logK names cover the same five
 * sources in the same order, so a new source needs both a row and a log name. Both lead keys stay
 * because the Korean shape is matched key by key.
 */
export const KONG = {
  pill: 'My Saju beans',
  // Always prints a plus sign, so it suits beans earned and not beans spent.
  gain: n => `+${n} Saju beans 🫘`,
  pageT: 'My Saju beans',
  totalT: 'Beans in the jar',
  todayT: 'Picked today',
  streakT: FMT.streak,
  lead,
  leadFree: lead,
  weekT: 'This week',
  howT: 'How to pick beans',
  how: [
    ['Stopping by', 'Open the app once a day', 10],
    ['7-day bonus', 'For every 7 days in a row', 30],
    ['Today’s mission', 'Tap “Did it” on the home screen', 5],
    ['Yesterday’s check', 'Answer “hit or miss?” on the home screen', 5],
    ['Fairy check-in', 'Answer “How was your day?” at the fairy house', 5],
  ],
  useT: 'What beans buy',
  use: [['🃏', 'Guardian card shop', 'Golden wealth, good fortune, and goddess cards. Opens soon']],
  logT: 'Latest beans',
  logK: {
    attend: 'Stopping by',
    streak7: '7-day bonus',
    mission: 'Today’s mission',
    check: 'Yesterday’s check',
    fairychk: 'Fairy check-in',
  },
  none: 'The jar is empty so far. Come back tomorrow for the first beans!',
} satisfies typeof ko.KONG;

/**
 * Covers the hit-or-miss question, its log and the sharing texts. Mind the two answer lists: opts
 * runs Hit, Half, Miss while marks runs Miss, Half, Hit. Index 0 is therefore a hit in one and a
 * miss in the other, and a button position can't be used directly to read marks. The tones split
 * scores at 80 and 62, which leaves 62 to 79 for ordinary days.
 */
export const HOME4 = {
  checkT: 'Yesterday’s fortune: hit or miss?',
  checkSub: (score, title) => `Yesterday: ${score} pts · ${title}`,
  opts: [
    ['👍', 'Hit'],
    ['😐', 'Half'],
    ['👎', 'Miss'],
  ],
  doneT: 'Yesterday is in the log',
  // Expects a rate already scaled to a percentage, so 75 and not 0.75; the streak wording comes
  // from FMT so that it matches the other screens.
  doneLine: (rate, streak) => `${rate}% hit rate · ${FMT.streak(streak)}`,
  more: 'See the log',
  pageT: 'My hits and misses',
  lead: 'Each morning, tap whether yesterday’s fortune was a hit. The more days you log, the better you can tell if the fortunes fit.',
  none: 'Nothing in the log yet. Tomorrow morning, the home screen will ask you about yesterday.',
  rateT: 'Hit rate',
  daysT: 'Logged',
  streakT: 'In a row',
  days: FMT.days,
  toneT: 'Which days hit most often?',
  tones: ['Good days (80 and up)', 'Ordinary days', 'Careful days (under 62)'],
  // With no logged days there is nothing to divide by, so the rate is ignored and "None yet" is
  // shown. A real 0% still appears once n is at least 1.
  toneRate: (rate, n) => (n > 0 ? `${rate}% · ${FMT.days(n)}` : 'None yet'),
  lastT: 'Last 14 days',
  marks: ['👎 Miss', '😐 Half', '👍 Hit'],
  empty: '—',
  note: 'A fortune is one way to look back on a day. Log the misses as well as the hits, and your own rhythm starts to show.',

  saved: 'Image saved and text copied',
  share: 'Share',
  appShare: url =>
    `🔮 Velmo — today’s fortune, tarot, zodiac animals, and compatibility in one place!\nTry it 👉 ${url}`,
  making: 'Drawing the picture…',
  // The month goes through FMT while the day is printed as it comes, so d should be a plain day
  // number.
  shareSub: (name, m, d) => `${name}’s fortune · ${FMT.month(m)} ${d}`,
  shareCta: 'Come and see yours!',
  shareText: (name, score, title, url) => `🔮 ${name}’s fortune today: ${score} pts — ${title}\nSee yours 👉 ${url}`,
} satisfies typeof ko.HOME4;
