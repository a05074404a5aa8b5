/*
 * Holds the English wording for the daily reading, a short intro and two guided tours, as objects
 * whose values are either finished strings or functions that fill in a name, score or date. Each
 * exported object is checked against its counterpart in ko.ts with `satisfies`, so a missing,
 * extra or differently typed key stops the type check. The larger tables (stars, mean, act, meet)
 * are declared first and then gathered into BRIEFX. No state is kept: a caller picks an entry by
 * key or index and passes in words already in display form.
 */
import { MASCOT } from './en_home.ts';
import { FMT } from './en_ui.ts';
import type * as ko from './ko.ts';

/**
 * The argument opens the sentence, so it must be a name that can stand there unchanged, capital
 * included.
 */
export const APPINTRO = { sub: cat => `${cat} reads your fortune today`, skip: 'Skip' } satisfies typeof ko.APPINTRO;

export const BRIEF = {
  // Takes a greeting from `parts`, not its key: 'Good morning' gives “Good morning, Mina!”. Each
  // greeting therefore has to read well before a comma and a name. The night entry differs in form
  // because “Good night” is a farewell in English.
  hi: (part, name) => `${part}, ${name}!`,
  parts: {
    morning: 'Good morning',
    noon: 'Good afternoon',
    evening: 'Good evening',
    night: 'Good to see you',
  },
  // The streak is added only from the second day on: a streak of 1 ends after “stopping by”, while
  // 3 appends “ · ” and FMT.streak(3).
  attend: (beans, streak) => `🫘 +${beans} beans for stopping by${streak >= 2 ? ` · ${FMT.streak(streak)}` : ''}`,
  // Only the amount varies. The 7 is part of the text, so a different streak length needs a new
  // string here.
  bonus: beans => `🎉 +${beans} for 7 days in a row`,
  // The full stop is added inside the quotes, so the title must arrive without one: (82, 'Steady
  // steps') gives “Steady steps.” after the score.
  score: (score, title) => `Today scores ${score} points: “${title}.”`,
  bestT: 'Strongest today',
  timeT: 'Best time of day',
  luckyT: 'Lucky today',
  missionT: 'One thing to do',
  careT: 'Go easy here',
  time: (block, hours) => `${block}, ${hours}`,
  // “the” is already written before the direction, so `dir` is a bare noun such as “east”.
  lucky: (color, n, dir) => `The color ${color}, the number ${n}, and the ${dir}`,
  listen: '🔊 Listen',
  more: 'Read more',
  close: 'Great!',
  noFairy: 'Pick a guardian fairy of your own at the fairy house ›',
} satisfies typeof ko.BRIEF;

/**
 * Each entry is [emoji, title, text]. The title is a plain string for most stars but a function of
 * the element for `fill` and `over`, so a reader of the table must handle both. The text functions
 * share one argument order, name first and element second, which is why `fill` and `over` skip the
 * first with `_`, and stars that need neither take no arguments.
 */
const stars: typeof ko.BRIEFX.stars = {
  birthday: ['🎂', 'Birthday', n => `Happy birthday, ${n}! You get the first slice and a year nobody has touched yet.`],
  myday: [
    '👑',
    'My day',
    n => `Both characters of your birth day come around every 60 days, and here they are. Do things the ${n} way.`,
  ],
  gwiin: [
    '🤝',
    'Noble helper',
    () => 'The helper’s seat is lit, about two days in every twelve. Is there a favor you’ve been too polite to ask?',
  ],
  stemhap: [
    '💞',
    'Stem pair',
    () => 'One day in ten, the upper character pairs up with yours. Talk plans with somebody who gets your jokes.',
  ],
  hap: [
    '🧲',
    'Perfect click',
    () =>
      'Today’s lower character and yours click like a seat belt. Meeting up, agreeing, and making up all go smoothly.',
  ],
  samhap: [
    '🫱',
    'Same team',
    () => 'The day just joined your team. What takes one person an afternoon takes three of you an hour.',
  ],
  same: [
    '🪞',
    'Same seat',
    () => 'Today brings your own lower character. Stick with the jobs your hands know by heart.',
  ],
  chung: [
    '🌪️',
    'Crosswind',
    () => 'The lower character sits straight across from yours, and plans slide. Leave 30 minutes between things.',
  ],
  dohwa: [
    '🌸',
    'Peach Blossom',
    () => 'The charm star is out. Even a plain “hi” from you goes over well, so spread a few around.',
  ],
  yeokma: [
    '🐎',
    'Traveling Horse',
    () => 'The moving star is out, and your luck is waiting by the door. Go in person instead of calling.',
  ],
  fill: [
    '🧩',
    element => `${element} delivery`,
    (_, element) =>
      `Your chart could use some ${element}, and here it comes. With the missing piece in place, you’re better balanced.`,
  ],
  over: [
    '🌊',
    element => `Extra ${element}`,
    (_, element) => `You have plenty of ${element}, and today adds to the pile. Give everything one extra beat.`,
  ],
};

/**
 * These lines follow directly after “today is your “…” day.” in BRIEFX.god. Their “It”, “That” and
 * “This” point back to that sentence, so they don't stand well alone.
 */
const mean: typeof ko.BRIEFX.mean = {
  bigyeon: 'It’s the energy of equals: you work best shoulder to shoulder.',
  geopjae: 'That’s the energy of competing for a share: what others have looks bigger than it is.',
  siksin: 'It stands for ease and a full table: you relax, and your appetite for life picks up.',
  sanggwan: 'This is wit that won’t follow the script: you see things differently and want to say so.',
  pyeonjae: 'It means money in motion: the more you get out, the more openings you spot.',
  jeongjae: 'It means money earned and kept: you have a good head for figures and details.',
  pyeongwan: 'The name stands for pressure that trains you: the load grows, and so does your nerve.',
  jeonggwan: 'It’s the energy of order and honor: people who keep their word stand out.',
  pyeonin: 'This is the energy of the lone scholar: you notice what everyone else walks past.',
  jeongin: 'It stands for a parent’s kind of care: lessons sink in, and paperwork goes well.',
};

/**
 * Uses the same ten keys as `mean`, so one key finds both the meaning and the advice. `d` holds
 * two imperatives that suit the doT heading; `h` holds one noun phrase that suits holdT. Keep
 * those forms, or the items stop fitting under their headings.
 */
const act: typeof ko.BRIEFX.act = {
  bigyeon: { d: ['Eat with a friend', 'Say where you stand'], h: 'Carrying it all yourself' },
  geopjae: { d: ['Set a spending limit', 'Stick to your own list'], h: 'Shopping to keep up' },
  siksin: { d: ['Spend ten minutes on a hobby', 'Cook something simple'], h: 'A packed schedule' },
  sanggwan: { d: ['Jot down your ideas', 'Try a routine in a new order'], h: 'Winning the argument' },
  pyeonjae: { d: ['Talk to someone new', 'Run errands in person'], h: 'Treating the whole table' },
  jeongjae: { d: ['Update your budget', 'Check a bill'], h: 'Any sudden change of plan' },
  pyeongwan: { d: ['Do the urgent thing first', 'Eat your meals on time'], h: 'Favors you can decline' },
  jeonggwan: { d: ['Send in a form', 'Dress the part'], h: 'Your quarrel with the rules' },
  pyeonin: { d: ['Take a walk alone', 'Read outside your field'], h: 'The loud party' },
  jeongin: { d: ['Review something you learned', 'Thank a teacher'], h: 'Any decision you’d make alone' },
};

/**
 * A 5 × 5 grid looked up by position: the row is the reader's element, the column the day's, both
 * in the order wood, fire, earth, metal, water. meet[3][0] is a metal reader on a wood day, “Sharp
 * metal cuts wood”, and the diagonal holds the same-element pairs. Reordering either level would
 * attach texts to the wrong pair. {n} is literal text here, to be replaced with the name after
 * lookup.
 */
const meet = [
  [
    'Wood beside wood makes a forest, each tree racing for the light. The people next to you spur you on, {n}.',
    'Wood feeds fire and lights up everything around it. The talent you’ve kept inside, {n}, is ready to show.',
    'Wood sends roots into earth and claims more ground. Reach a little farther, {n}, and there’s something to gain.',
    'Metal trims wood into good timber. Responsibility shapes you, {n}, and you stand straighter for it.',
    'Water soaks the roots, and wood puts out new leaves. Whatever you hear and read helps you grow, {n}.',
  ],
  [
    'Wood gives fire the fuel to keep burning. Something you learn, {n}, rekindles your drive.',
    'Fire joins fire, and the flames climb. Among people like you, {n}, both your passion and your will to win run higher.',
    'Fire leaves rich earth behind it. Your enthusiasm turns into words and handiwork, {n}.',
    'Fire melts metal into something of value. Where you apply the heat, {n}, there’s a profit to be had.',
    'Water keeps fire from running wild. Limits press on you, {n}, and they focus your strength.',
  ],
  [
    'The roots of wood hold earth in place. Your duties weigh something, {n}, but they make your position firm.',
    'Fire warms cold earth back to life. You’re on the receiving end, {n}, of both care and insight.',
    'Earth piles on earth, and the hill rises. You hold your ground beside anyone, {n}, friend or rival.',
    'Earth gives up the metal hidden inside it. It’s time to show a skill you’ve kept buried, {n}.',
    'Earth banks up around water and makes a reservoir. You’re well placed to catch the money and chances flowing by, {n}.',
  ],
  [
    'Sharp metal cuts wood and brings in the crop. Decide cleanly, {n}, and the gain is one you can count.',
    'Fire tempers metal into a fine tool. You show your worth when the pressure is on, {n}.',
    'Earth shelters metal while it forms. Take in what you’re offered, {n}, and you grow richer in understanding.',
    'Metal meets metal, and both come away sharper. Keep good company, {n}, and even your rivals raise your game.',
    'Clear water springs from rock that’s veined with metal. Your thoughts pour out freely, {n}, in what you say and make.',
  ],
  [
    'Water raises wood from seed to flower. Your imagination wants to create something, {n}, and it can.',
    'Firelight falls on water and turns it gold. You can see plainly where the profit lies, {n}.',
    'Banks of earth give water a course to follow. Rules and deadlines feel narrow, {n}, but they get you there.',
    'Metal feeds the spring, so water never runs dry. Each new thing you learn tops up your wisdom, {n}.',
    'Water joins water, and the current quickens. Running neck and neck with others gives you momentum, {n}.',
  ],
] satisfies typeof ko.BRIEFX.meet;

/**
 * The shorthand members read the constants above while this object is being built, so those
 * declarations must stay before it.
 */
export const BRIEFX = {
  lead: fairy => `${fairy} brought today’s reading, and it has your name on it.`,
  // Expects the size of the change, not a signed difference. The word carries the direction, so a
  // four-point drop is down(4), and no change has its own text in `flat`.
  up: points => `Up ${points} from yesterday`,
  down: points => `Down ${points} from yesterday`,
  flat: 'Same score as yesterday',
  weekBest: 'the best of the next 7 days',
  // Only 2 and 3 need their own suffix; within seven days the remaining ranks from 4 to 7 take
  // “th”, so 2 gives “2nd” and 5 gives “5th”. Rank 1 has no entry because weekBest words that
  // case.
  weekRank: (rank, weekday, best) =>
    `ranks ${rank}${{ 2: 'nd', 3: 'rd' }[rank] ?? 'th'} in the next 7 days · best is ${weekday} (${best} pts)`,
  // Stays a function although its text is fixed, so that callers can call it the same way in
  // either language. starsT does likewise.
  whyT: () => 'Why a day like this? It’s in your chart',
  meL: n => `You · ${n}`,
  dayL: (m, d) => `Today · ${FMT.month(m)} ${d}`,
  // Compares the two display strings, so both must be written in the same form for a match to be
  // found. When they are equal the day reads “your own kind” instead of repeating the name.
  born: (_, mine, day) => `You were born as ${mine}, and today ${day === mine ? 'your own kind' : day} comes to visit.`,
  // `god` is the display name, and `meaning` is a whole sentence with its own full stop, as in
  // `mean`.
  god: (_, god, meaning) => `In old Saju terms, today is your “${god}” day. ${meaning}`,
  meet,
  mean,
  starsT: () => 'Stars out for you today',
  starsNone: 'No special star, just a calm sky. On days like this, your usual routine does the heavy lifting.',
  stars,
  doT: 'Good to do today',
  holdT: 'Can wait until tomorrow',
  act,
  // A string pattern replaces only the first separator: “rest · focus” becomes “a time of rest and
  // focus”, and a single keyword passes through unchanged.
  timeWhy: keyword => `a time of ${keyword.replace(' · ', ' and ')}`,
  tmT: 'A peek at tomorrow',
  // Only the sign of `difference` matters, counted as tomorrow minus today: 5 says luck is rising,
  // -3 favors today, and 0 takes the last text.
  tm: (title, difference) =>
    `Tomorrow: “${title}.” ${
      difference > 0
        ? 'Luck is on the rise.'
        : difference < 0
          ? 'Today is the luckier of the two, so don’t put off what matters.'
          : 'It picks up right where today leaves off.'
    }`,
  // Needs a finished title. For `fill` and `over` the title function in `stars` has to be called
  // with the element first.
  tmStar: (_, star) => `The “${star}” star will be out.`,
  tmEnd: fairy => `${fairy} will bring you the whole story in the morning.`,
} satisfies typeof ko.BRIEFX;

/**
 * Steps come in pairs: s1h is the heading and s1 its body. MASCOT.name is read while this module
 * loads, so en_home.ts must be initialized by then; FMT, by contrast, is read only when a function
 * runs. The 10 and 30 beans and the eight cards are written into the text and don't follow values
 * passed elsewhere.
 */
export const HOMETOUR = {
  s1h: 'Today’s fortune',
  s1: 'There’s a new score and a short reading every day. Tap it for love, money, and work in detail.',
  s2h: 'Saju beans',
  s2: 'Stop by once a day for 10 beans. Seven days in a row bring 30 more, to spend in a shop that opens soon.',
  s3h: MASCOT.name,
  s3: 'Tap to chat. Press and hold to carry the cat to a spot you like better.',
  s4h: 'Shortcuts',
  s4: 'Today’s fortune, your chart, money, love, work, compatibility, tarot, and zodiac animals, each one tap away.',
  s5h: 'Cheer cards',
  s5: 'Swipe sideways. There are eight a day, and they’re all on your side.',
  s6h: 'My Saju',
  s6: 'The middle button opens your own eight characters.',
} satisfies typeof ko.HOMETOUR;

/**
 * Several bodies contain <b> tags, so they have to be shown as markup, not plain text. `end`
 * quotes the label in `again`; change the two together.
 */
export const TOUR = {
  again: '? Show guide',
  skip: 'Skip',
  next: 'Next ›',
  done: 'Got it',
  end: 'You can see this again anytime with “? Show guide”',
  saju: {
    s1h: 'This is your Saju chart',
    s1: '<b>Four pillars</b> with two characters each make eight. “Saju” is simply Korean for “four pillars.”',
    s2h: 'Your birth details',
    s2: 'Birthday by the solar and the lunar calendar, birth time, and birthplace. All eight characters come out of this line.',
    s3h: 'Time correction',
    s3: 'One clock serves a whole time zone. We turned its time into <b>solar time</b> at your birthplace, so the two are some minutes apart.',
    s4h: 'Names of the four pillars',
    s4: 'Read them <b>from the right</b>. Year: roots and childhood. Month: parents and society. Day: you and your spouse. Hour: children and later life.',
    s5h: 'Upper row = heavenly stems (天干)',
    s5: 'The energy of heaven, and your <b>outer side</b>: what people notice before they know you.',
    s6h: 'Lower row = earthly branches (地支)',
    // “Far right” relies on the layout given in s4, where the pillars run from the right starting
    // with the year, so `animal` must be the one for the birth year.
    s6: animal =>
      `The zodiac’s <b>twelve animals</b> live down here. The one on the far right is yours: the <b>${animal}</b>.`,
    s7h: '“You” = the day master (日干)',
    // `image` follows a colon and gets the closing full stop, so pass a phrase without one.
    s7: (name, hanja, stem, image) =>
      `The upper character of the birth day plays the lead. For ${name}, that’s <b>${hanja} (${stem})</b>: ${image}.`,
    s8h: 'Small print = the Ten Gods (十神)',
    // The five themes follow the key order of `mean` in pairs: bigyeon and geopjae are peers,
    // siksin and sanggwan self-expression, and so on.
    s8: god =>
      `What this character is to you. Here, it’s <b>${god}</b>. All ten names come down to five things: peers, self-expression, money, duty, and support.`,
    s9h: 'Colors and + / − = elements and yin–yang',
    s9: 'Green is wood, red is fire, yellow is earth, gray is metal, and blue is water. <b>+</b> means yang, <b>−</b> means yin.',
    s10h: 'Tap to learn more',
    s10: 'Tap any character for its meaning and its place. If this is all new, the <b>ten lessons</b> start from zero.',
  },
} satisfies typeof ko.TOUR;
