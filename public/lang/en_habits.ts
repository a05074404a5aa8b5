import { FMT } from './en_ui.ts';
import type * as ko from './ko.ts';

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

export const MISSION = {
  title: 'Today’s mission',
  btn: xp => `Did it · +${xp} XP`,
  done: xp => `Done! +${xp} XP`,
  why: god => `Saju files today under “${god},” so we picked this.`,
  list: missions,
} satisfies typeof ko.MISSION;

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

export const LEVEL = {
  title: 'Destiny level',
  lead: 'Every visit, fortune, and mission earns points. Your destiny tree drinks them like rain.',
  names: levels,
  lv: (n, name) => `Lv.${n} ${name}`,
  xp: n => `${n} XP`,
  toNext: n => `${n} to the next level`,
  up: (n, name) => `Level up! Lv.${n} ${name}`,
  gain: n => `+${n} XP`,
  streak: FMT.streak,
  todo: 'Today’s list',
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
  drawn: n => `${n} of 3 drawn today`,
  hourLine: (hour, gz, god) => `${hour} ${gz} · to you, “${god}”`,
  toJournal: 'Put today in the journal ›',
  am: morning,
  pm: afternoon,
  ev: evening,
} satisfies typeof ko.CARD3;

// The report discount is offered in Korean only.
const lead =
  'Stop by, do a mission, or chat with your fairy, and the jar fills up. You’ll soon be able to spend beans in the guardian card shop.';

export const KONG = {
  pill: 'My Saju beans',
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

export const HOME4 = {
  checkT: 'Yesterday’s fortune: hit or miss?',
  checkSub: (score, title) => `Yesterday: ${score} pts · ${title}`,
  opts: [
    ['👍', 'Hit'],
    ['😐', 'Half'],
    ['👎', 'Miss'],
  ],
  doneT: 'Yesterday is in the log',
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
  toneRate: (rate, n) => (n > 0 ? `${rate}% · ${FMT.days(n)}` : 'None yet'),
  lastT: 'Last 14 days',
  marks: ['👎 Miss', '😐 Half', '👍 Hit'],
  empty: '—',
  note: 'A fortune is one way to look back on a day. Log the misses as well as the hits, and your own rhythm starts to show.',

  saved: 'Picture saved and text copied',
  share: 'Share',
  appShare: url =>
    `🔮 Velmo — today’s fortune, tarot, zodiac animals, and compatibility in one place!\nTry it 👉 ${url}`,
  making: 'Drawing the picture…',
  shareSub: (name, m, d) => `${name}’s fortune · ${FMT.month(m)} ${d}`,
  shareCta: 'Come and see yours!',
  shareText: (name, score, title, url) => `🔮 ${name}’s fortune today: ${score} pts — ${title}\nSee yours 👉 ${url}`,
} satisfies typeof ko.HOME4;
