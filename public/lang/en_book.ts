/*
 * Supplies the English wording of a long analysis book: strings for fixed text, lists picked by
 * position, tables picked by key, and functions that set names and numbers into a sentence.
 * Nothing here reads a chart or keeps state; callers pass in finished words and figures and get a
 * string back. The Korean module is imported for its type alone. The satisfies clause checks the
 * object against that type and gives the functions their parameter types, so a key or parameter
 * that changes there has to change here too.
 */
import type * as ko from './ko_book.ts';

// The deeper chapters of the analysis book. Nothing is told as certain and nothing frightens: the traditional reading
// stands in plain words, as advice on how to use a trait.

const times = (n: number): string => ['not at all', 'once', 'twice'][n] ?? `${n} times`;

/**
 * SEASON takes two positions: the outer rows run wood, fire, earth, metal, water, and the four
 * entries of each follow seasons, so SEASON[2][3] is earth in winter, "A seed store in winter".
 * Reordering either level would give people another text, because position is the sole link. Keys
 * of stem pairs put the lower number first: combining stems lie five apart, as in "0-5", and
 * clashing ones six apart, as in "0-6"; "5-0" would find nothing. Wu and Ji, 4 and 5, have no
 * entry in stemChung. The keys of brRel are the values of BranchRelation.
 */
export const BOOKX = {
  seasonT: 'You in your birth season',
  seasonLead:
    'A tree needs different things in April and in January. So Saju sets your day master, the character that stands for you, in the season of your birth month, and asks what it has plenty of and what it’s short on.',
  seasons: ['Spring', 'Summer', 'Autumn', 'Winter'],
  SEASON: [
    [
      {
        t: 'A tree in its own season',
        b: 'You were born when wood grows fastest, and you start things without being asked. Tradition says a spring tree needs sun to flower, so your luck opens when you show your work. When the projects multiply, prune them to one or two.',
      },
      {
        t: 'A shade tree in summer',
        b: 'Summer wood pours its strength into leaves. You’re expressive, and people gather around you. All that giving dries the roots, which is why water, meaning study and rest, helps you most. Put both on the calendar before a busy stretch.',
      },
      {
        t: 'Good timber in autumn',
        b: 'In the season of metal a tree drops its leaves and hardens. You improve where standards are clear, and you earn trust by delivering. It’s easy to be too strict with yourself. Find a mentor who also tells you what went well.',
      },
      {
        t: 'Deep roots in winter',
        b: 'Water is plentiful in winter, so you take in a lot and think it through. Much of your progress happens out of sight. Fire is what thaws this tree: chances tend to come through cheerful company and ideas said out loud.',
      },
    ],
    [
      {
        t: 'A well-fed fire in spring',
        b: 'Spring wood keeps your fire supplied. You learn fast, and older hands like to help you. Too many logs at once make smoke, though, and preparing can replace doing. Use each new skill as soon as you have it.',
      },
      {
        t: 'High noon in summer',
        b: 'Fire in its own season has drive and presence, and you do well out in front. The old books prize it most when it meets water. For you that means deadlines, rules, and a calm colleague. Let a heated decision cool overnight.',
      },
      {
        t: 'Harvest light in autumn',
        b: 'Yours is the fire that ripens things. You’re practical, and you turn effort into results. The days are shortening, so taking every offer tires you early. Keep learning and keep an adviser, and the gains last.',
      },
      {
        t: 'A hearth in winter',
        b: 'Even a small fire matters in the cold. You’re dependable, and people look for you when things get hard. Heating the whole house alone wears you down. Count asking for help as part of the job.',
      },
    ],
    [
      {
        t: 'A seedbed in spring',
        b: 'Everything takes root in spring soil, and you have a gift for bringing along people and projects. With so many leaning on you, your own reserves run low. Sun enriches this ground: build your qualifications first, then add duties.',
      },
      {
        t: 'Sun-baked ground in summer',
        b: 'Summer has fired you firm. You have staying power and don’t rattle. Dry land needs rain to yield, so your money luck improves when you let in news and other opinions. The surer you are, the more a second view is worth.',
      },
      {
        t: 'A field at harvest',
        b: 'Autumn earth hands over what it has grown. You’re skilled and generous, and careful work gets you noticed. A field needs feeding after the crop is in. Follow each big job with time that restores you.',
      },
      {
        t: 'A seed store in winter',
        b: 'Winter earth holds back the water and guards the seed. You manage resources well and plan ahead. Caution can run past the right moment. Sun softens frozen ground, so tell a friend your plan and name a starting date.',
      },
    ],
    [
      {
        t: 'A busy blade in spring',
        b: 'There’s wood to shape everywhere, and you have an eye for an opening. The work can outgrow a young edge, so earth, meaning solid backing, suits you. Get the basics and the team in place before you expand.',
      },
      {
        t: 'In the forge in summer',
        b: 'Heat turns ore into something useful. You grow by holding responsibility, and people trust your principles. Tempering takes cold water too. When the pressure runs long, speak your mind and keep a hobby far from work.',
      },
      {
        t: 'A keen edge in autumn',
        b: 'Metal in its own season decides quickly and finishes cleanly. Tradition says fire gives it purpose and water gives it shine, so your luck rises with a hard goal or an audience. When you’re right, say it kindly.',
      },
      {
        t: 'Rinsed bright in winter',
        b: 'Winter metal is clearheaded and exact with words. You catch what others miss, which can be mistaken for coldness. Fire is your best ally. Lead with thanks before a critique, and your talent wins you friends as well.',
      },
    ],
    [
      {
        t: 'Rain on new leaves',
        b: 'Spring water makes things grow. You’re full of ideas and suited to teaching or caring. Split into too many channels, the main stream runs thin. One specialty and a regular routine protect the source.',
      },
      {
        t: 'A well in summer',
        b: 'Everyone wants water in the heat, and your instincts are sharpest where people and money move. Answer every call and you’ll soon see the bottom. Set aside part of your income and one day a week before anything else.',
      },
      {
        t: 'A clear spring in autumn',
        b: 'Autumn water rises from rock. You understand things deeply, and study and paperwork tend to go your way. Knowing can feel like enough. Water finds its use in feeding wood, so teach what you know or write it down.',
      },
      {
        t: 'A deep river in winter',
        b: 'Water in its own season runs strong, and you find your way in unfamiliar places. A big river needs banks to go far and sun to stay open. A clear goal and one close confidant bring your strength together.',
      },
    ],
  ],

  // Expects the pillar as text that is ready to print, not a Pillar object, which a template would
  // turn into "[object Object]".
  iljuT: gz => `${gz}: the pillar of your birth day`,
  // The arguments go upper character first, then lower: stem, its reading and element, then
  // branch, its reading and animal, and last the god. Since they are all put in as text, two
  // swapped ones would still give a fluent but false sentence. The words "the" before the element
  // and the animal are fixed here, while the god gets no article and must read well straight after
  // "it is".
  ilju: (sHj, sRd, el, bHj, bRd, ani, god) =>
    `${sHj} (${sRd}), the ${el} character that stands for you, sits on ${bHj} (${bRd}), the sign of the ${ani}. That lower character is where your heart is at home, and the place of a spouse. To you it is ${god}, a side that shows most with the people closest to you.`,
  // The stage name ends a sentence, and its meaning follows the full stop, so mean has to be a
  // whole sentence with its own capital and punctuation.
  iljuStage: (st, mean) => `Of the twelve stages in the life of an energy, yours stands here at ${st}. ${mean}`,

  jijT: 'Hidden stems: what the branches hold',
  jijLead:
    'Each character in the lower row carries two or three from the upper row inside it. They’re read as talents and motives that don’t show at first. The last one listed is the strongest.',
  jijNote:
    'An element missing from your eight characters may turn up here. It’s said to come forward in years that bring the same character.',
  // The result contains bold tags, so it has to be rendered as markup; set as plain text, it would
  // show the tags. The order within list matters, because jijLead tells the reader that the last
  // hidden stem is the strongest.
  jijLine: (pos, hj, rd, list) => `<b>${pos} ${hj} (${rd})</b>: ${list}`,
  // One hidden stem with the god it stands for, in the same character-then-brackets form that
  // jijLine uses for a character and its reading.
  jijGod: (hj, god) => `${hj} (${god})`,

  relT: 'Combinations and clashes',
  relLead:
    'Some characters pull together and some push apart. A combination stands for ties and stability, a clash for change and movement. Neither is good or bad by itself.',
  stemChungTx:
    'Two ways of thinking face each other. Decisions can take you longer, and because you’ve weighed both sides they have fewer holes.',
  relNone:
    'Your chart has no marked combination or clash. Each character keeps its place, so your nature shows steadily.',
  stemHap: {
    '0-5': ['Jia with Ji', 'A tall tree in a good field. You keep your word, and your standing grows with the years.'],
    '1-6': ['Yi with Geng', 'A wildflower beside iron. Tact and resolve come together, and your loyalties last.'],
    '2-7': ['Bing with Xin', 'Sunlight on a jewel. You carry yourself well and stand out when people are watching.'],
    '3-8': [
      'Ding with Ren',
      'A lamp on a lake. You feel things keenly, which helps in any work that deals with people.',
    ],
    '4-9': ['Wu with Gui', 'Rain on a mountain. You judge with a cool head and team up well with people unlike you.'],
  },
  stemChung: {
    '0-6': 'Jia against Geng',
    '1-7': 'Yi against Xin',
    '2-8': 'Bing against Ren',
    '3-9': 'Ding against Gui',
  },
  brRel: {
    hap: ['A close pair', 'These two back each other. When one part of life settles, the other gets easier.'],
    samhap: ['Allies', 'They belong to a trio with one aim, which favors anything you do as a team.'],
    chung: ['A clash', 'Opposite signs mean movement. Plan a move or a job change early, and it becomes momentum.'],
    same: ['Twins', 'One energy is doubled, so its traits are plain to see. That favors mastering a single field.'],
  },
  // The two names are printed in the order given; nothing is sorted here, unlike the keys of
  // stemHap and stemChung, which need the lower stem first.
  relPair: (a, b) => `${a} · ${b}`,

  sumT: 'Your chart at a glance',
  sumNote: 'The chapters that follow unpack this table line by line. Come back to it when a term slips your mind.',
  sumK: {
    dm: 'You (day master)',
    ilju: 'Day pillar',
    el: 'Elements',
    str: 'Strength',
    help: 'Helping element',
    grp: 'Strongest arena',
    sal: 'Birth stars',
    arms: 'Best tools',
  },
  // Names and counts alternate: the most frequent element with its count, then the least frequent
  // with its own. Only one name fits on each side, so a tie has to be settled before the call.
  sumEl: (a, n, b, m) => `Most: ${a} (${n}). Least: ${b} (${m})`,

  // The element stands mid-sentence here but opens the sentence in elMid, elZero and elMany. None
  // of them changes the case, so the name is printed with whatever capital it comes with.
  helpFillT: e => `Keeping ${e}, your helping element, close`,
  helpFillLead:
    'Your helping element is the one that evens out your chart. There’s nothing to buy. Turning one daily habit toward it is enough.',

  matchT: 'People who suit you',
  matchLead: 'Animal signs tell how you get along in company. Day masters tell how it feels one on one.',
  mTtiGood: 'Signs that pull with you',
  mSamhap: 'Three signs form a team that faces the same way. You work well together when there’s a goal.',
  mYukhap: 'Each sign also has one natural partner. Little needs explaining, so it’s easy to confide.',
  mTtiChung: 'The sign with a different pace',
  mChung:
    'Your opposite does things in another order and at another speed. Split the roles, and they cover your blind side.',
  mStemT: 'Ties by day master',
  mHap: 'Drawn to each other',
  mHapTx: 'Their day master combines with yours. Differences read as charm, and you get close quickly.',
  mHelp: 'Someone who lifts you',
  mHelpTx: 'Their element feeds yours. Call them when you’re tired or need advice.',
  mMine: 'Someone you lift',
  mMineTx: 'Your element feeds theirs. Looking after them brings out your talents. Let them return the favor.',
  mSame: 'Two of a kind',
  mSameTx: 'You share an element, so talk comes easily. You also want the same things: agree on shares early.',
  matchNote:
    'Sign and day master are two characters out of eight. The compatibility report compares both charts in full.',
  // Labels a group by animal sign, the branch side of a match; mByDay does the same for the day
  // master, the stem side.
  mBy: a => `For the ${a}`,
  // The words "day master" are already here, so h carries just the name.
  mByDay: h => `For day master ${h}`,

  elTableT: 'The five elements in daily life',
  elTableLead: 'These are the traditional pairings. Use them lightly, when you pick a shirt, a lunch, or a walk.',
  elTableCols: ['Color', 'Direction', 'Numbers', 'Food', 'Place'],
  // The red frame and the gold ground describe how the table marks its rows, so a change of those
  // colors has to be made in this sentence too. The first argument is the scarcest element and the
  // second the helping one; swapped, the legend would contradict the table.
  elTableNote: (w, h) => `The red frame marks ${w}, your scarcest element. The gold ground marks ${h}, your helper.`,

  qT: '2027 by season',
  qLead: 'Here are the months of 2027 in four groups of three. The Saju year begins in early February.',
  qName: ['Spring', 'Summer', 'Autumn', 'Winter'],
  qRange: ['February–April', 'May–July', 'August–October', 'November–January'],
  // The month stands before the bracketed t, and c must read well after "gathers in". The seasons
  // follow qRange, whose winter runs into January, so the last month of the 2027 book lies in the
  // calendar year 2028. The year itself is written into strings such as qT, qLead and catsT, not
  // passed in.
  qLine: (m, t, c) => `The brightest month is ${m} (${t}), and luck gathers in ${c}.`,
  // Turns a season's score into one of three remarks by testing from the top down, so the first
  // bound that is met decides. The bounds are this text's own: a 70 counts as "normal" in levelOf,
  // yet it gets the resting remark here.
  qTone(n) {
    // The bound is inclusive and nothing is rounded: 82 gets this line, while a mean of 81.6 falls
    // through to the next.
    if (n >= 82) return 'The wind is behind you this season. Start what you’ve been putting off.';
    // Reached only below 82, so this covers 74 up to just under 82. It would swallow the top band
    // if it were tested first.
    if (n >= 74) return 'An even season. Steady work adds up.';
    // The fallback for everything under 74, and also for NaN, which fails both comparisons.
    return 'A season to catch your breath. Clear the decks and prepare for the next one.';
  },

  el5T: 'The five elements, one by one',
  // The helper times words the count: 1 gives "once", 2 gives "twice", and from 3 on the list has
  // no entry, so the number is printed, as in "3 times". A zero would read "appears not at all, a
  // balanced share", which is why elZero has its own sentence.
  elMid: (e, n) => `${e} appears ${times(n)}, a balanced share. It’s there when you need it.`,
  // Takes no count, as the sentence itself says that the element is absent. It speaks of visible
  // characters because, as jijNote explains, the element may still be hidden in a branch.
  elZero: e =>
    `${e} isn’t among your visible characters. You gain it through habits and people, and you notice the years that bring it.`,
  // Has no threshold of its own: the caller decides what counts as plenty. With 4 it reads
  // "appears 4 times, which is plenty".
  elMany: (e, n) =>
    `${e} appears ${times(n)}, which is plenty. It’s your most familiar strength, and it works best with a job to do.`,

  godEachT: 'Your ten gods, one by one',
  // Adds just the brackets; a god found in several places needs its positions joined beforehand.
  godAt: pos => `(${pos})`,

  daeEachT: 'Each decade: what helps and what to prepare',
  daeNowMark: 'Now',

  seunT: 'The next ten years',
  seunLead:
    'If a decade is a season, a year is its weather. Expand in the high-scoring years and consolidate in the low ones.',
  // The parameter gz is the year's pillar as printed text, and y goes in as a bare number, so 2027
  // gets no thousands separator.
  seunRow: (y, gz, ani) => `${y} ${gz} · Year of the ${ani}`,

  monthsAllT: 'The twelve months of 2027',
  monthsAllLead:
    'A Saju month turns with the solar terms, about a week in. For the first few days, read the month before too.',
  monthCats: 'Luck by area',
  monthLo: 'Handle with care',
  careTip: 'What helps',
  monthCare: 'Days to double-check',
  monthGood: 'Good days',
  // The unit is always plural, which suits scores well above one.
  monthsAllBest: (c, n) => `Brightest area: ${c}, ${n} points`,
  // Takes months as 1 to 12, while Date counts from 0, hence the subtraction: 2027 and 1 give
  // "January 2027". The date is built and formatted in the same local time zone, so the first of
  // the month stays in its month; building it in UTC would name the month before for readers west
  // of Greenwich. The locale is fixed, so the heading stays English on any device.
  monthCal: (y, m) => new Date(y, m - 1).toLocaleDateString('en-US', { month: 'long', year: 'numeric' }),
  // The possessive ending is added here, so nm is the bare name.
  calNote: nm => `Each day was compared with ${nm}’s chart. The good days and the days to double-check are marked.`,

  catsT: '2027 by area of life',
  bestMonthsT: 'Months to push in 2027',
  careMonthsT: 'Months to ease off in 2027',

  termsT: 'Glossary',
  endNote:
    'This book follows the traditional way of reading a chart, and it’s meant for enjoyment and reflection. For decisions about health, money, or law, talk to a professional.',
  cont: 'continued',
} satisfies typeof ko.BOOKX;
