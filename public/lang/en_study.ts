/*
 * Contains the English text of a ten-lesson course on reading a Saju chart, with its quizzes,
 * glossary, reference tables and the sentences that apply a lesson to the reader's own chart.
 * Lessons, terms, groups and gods are built as separate constants and then gathered into LEARN,
 * the one export. Nothing here calculates a chart: callers pass in characters, readings, ages and
 * counts, and the functions arrange them into a line. Much of the data is tied together by
 * position or by key, so the tables for stems, branches, relations and groups have to keep their
 * order.
 */
import type * as ko from './ko_study.ts';

/**
 * The order of the lessons is part of the text: a later one refers to the map “from the first
 * lesson”, the last says “nine lessons ago”, and allDone speaks of ten. Moving, adding or removing
 * a lesson means editing those sentences. The body strings contain bold tags and must be rendered
 * as markup, or the tags show up as text. In a quiz, ok is the zero-based index of the right
 * option, so 1 in the first question means “Eight characters”; shuffling the options requires
 * changing ok as well.
 */
const LESSONS = [
  {
    key: 'basics',
    title: 'What is Saju?',
    sub: 'Your birthday in eight characters',
    body: [
      'Every birth has a year, a month, a day, and an hour. Old East Asian calendars wrote each one with two characters, one above the other, like a short column. Four columns make four pillars: in Korean, <b>Saju</b>. Two in each make eight characters: <b>palja</b>. In Chinese those eight are BaZi, a name you’ll meet in many English books.',
      'The upper character of a pillar is its <b>heavenly stem</b>, the lower one its <b>earthly branch</b>. Together they name a stretch of time. The year 2024 is Jia Chen, better known as the Year of the Dragon.',
      'Read the chart below <b>from right to left</b>: year, month, day, hour. Old books ran that way. Everybody starts at the wrong end once.',
      'Saju keeps its own New Year: the <b>Start of Spring</b>, around February 4. Its months start a few days after ours, at the solar terms, which mark the sun’s progress through the year. So if you were born in January or early February, your animal may surprise you. 2000 was a Dragon year, but babies born that January are Rabbits.',
      'Use the chart as <b>a map of yourself</b>. It can show you a lake. Whether you swim, sail, or walk around it is up to you. Schools read some corners of the map differently, so these lessons stay with the basics they share.',
    ],
    quiz: [
      { q: 'What does “palja” mean?', a: ['Eight pillars', 'Eight characters', 'Eight blessings'], ok: 1 },
      {
        q: 'When does the Saju year begin, and a new animal with it?',
        a: ['On January 1', 'At Lunar New Year', 'At the Start of Spring'],
        ok: 2,
      },
    ],
  },
  {
    key: 'yinyang',
    title: 'Yin and yang',
    sub: 'Two sides of one hill',
    body: [
      'Picture a hill in the morning, half in the sun and half in the shade. That’s where the words come from: <b>yang</b> is the sunny side, <b>yin</b> the shady one. Neither is the good side, as anyone with a hot car will tell you. And no hill comes with only one.',
      'On your chart, yang is <b>+</b> and yin is <b>−</b>. Think of the two ends of a battery. Nothing lights up without the minus.',
      'Among the stems, <b>Jia, Bing, Wu, Geng, and Ren</b> are yang, and Yi, Ding, Ji, Xin, and Gui are yin. The branches take turns, and Zi, the first, is yang. That makes the branch called Yin a yang one: same spelling, different word. In every pillar, you’ll find either two pluses or two minuses. Go ahead, check yours.',
      'A chart with more yang is said to reach outward, one with more yin to build inward. It’s <b>a figure of speech</b>, and all we did was count characters. There are people with eight yang ones who leave the party by nine.',
    ],
    quiz: [
      { q: 'Which of these stems is yang?', a: ['Yi (乙)', 'Bing (丙)', 'Gui (癸)'], ok: 1 },
      {
        q: 'Which of these is true?',
        a: [
          'The more yang, the better the chart',
          'Yin and yang belong together as a pair',
          'Yin is what’s left when yang runs out',
        ],
        ok: 1,
      },
    ],
  },
  {
    key: 'oheng',
    title: 'The five elements',
    sub: 'Wood, fire, earth, metal, water',
    body: [
      'Think of the <b>five elements</b> as five ways to move. Wood grows, fire spreads, earth holds, metal hardens, and water flows. On your chart they’re green, red, yellow, gray, and blue. Tradition paints metal white and water black.',
      'Each element produces the next. That’s the <b>generating cycle</b>: wood feeds fire, fire leaves ash, and ash is earth. Earth holds metal, cold metal gathers drops of water, and water grows wood. You’re back where you started.',
      'Skip one element each time and you get the <b>controlling cycle</b>: wood breaks up earth, earth dams water, water puts out fire, fire melts metal, and metal cuts wood. It’s rock, paper, scissors with two more hands.',
      'There are no winners, though. To control something, in Saju, is to <b>give it shape</b>. Between two banks, water is a river. Without them, it’s a wet field.',
    ],
    quiz: [
      { q: 'What does water generate?', a: ['Wood', 'Fire', 'Metal'], ok: 0 },
      { q: 'What controls fire?', a: ['Wood', 'Water', 'Metal'], ok: 1 },
    ],
  },
  {
    key: 'stems',
    title: 'The ten stems',
    sub: 'Five elements, two of each',
    body: [
      'Give each element a yang and a yin version, and you have the <b>ten heavenly stems</b>. Wood, for one, comes as Jia, a tall tree, and as Yi, a wildflower that bends in the wind. We use the Chinese names, as most English books do. In Korean, the same two are Gap and Eul.',
      'Ten names are a lot for one sitting, so go by the <b>pictures</b>. In the table below, start with the stems tagged “My chart.” Those came with you. The others will still be there next week.',
    ],
    quiz: [
      { q: 'Which picture belongs to Bing (丙)?', a: ['A candle', 'The sun', 'A jewel'], ok: 1 },
      { q: 'How many stems are there?', a: ['Ten', 'Twelve', 'Eight'], ok: 0 },
    ],
  },
  {
    key: 'branches',
    title: 'The twelve branches',
    sub: 'Twelve animals with several jobs',
    body: [
      'You know the <b>earthly branches</b> as the animals of the Chinese zodiac: Zi is the Rat, Chou the Ox, and so on to Hai, the Pig. They name months, days, and hours as well as years, so you can have up to four animals. Watch out for Wu. The branch Wu (午) is the Horse, the stem Wu (戊) is a mountain, and only the spelling is the same.',
      'Each branch covers <b>two hours</b> of the day, told by the sun. The Wu hour runs from 11 AM to 1 PM, with the sun at its highest around the middle. Clocks see it differently. In Korea they’re about 30 minutes ahead of the sun, so when the Wu hour starts there, they say 11:30. That’s why the app corrects your birth time for your birthplace.',
      '<b>Chen, Wei, Xu, and Chou</b> are earth. Each one closes a season, the time of year when coats and sandals share the hall. And inside every branch sit one to three stems, the <b>hidden stems</b>. The table gives the main one. You’ll need it for the Ten Gods.',
    ],
    quiz: [
      { q: 'Which animal is Chen (辰)?', a: ['The Snake', 'The Dragon', 'The Goat'], ok: 1 },
      { q: 'When is the Wu hour, by the sun?', a: ['11 AM to 1 PM', '5 AM to 7 AM', '11 PM to 1 AM'], ok: 0 },
    ],
  },
  {
    key: 'daymaster',
    title: 'The day master is you',
    sub: 'Find the lead among the eight',
    body: [
      'One of the eight characters stands for you: the upper one of the day you were born. It’s called the <b>day master</b>, or day stem. On your chart, look for the orange frame and the word “You.”',
      'Remember the map from the first lesson? This is the dot that says <b>“You are here.”</b> The lake is ahead of you or behind you, depending on the dot. The other characters get their names the same way: by what they are to your day master.',
      'The day master changes daily, so two people born in the same Horse year usually have different ones. It’s why Saju and a zodiac column can disagree about you. Now introduce yourself with a name, an element, and a picture. <b>“My day master is Bing, yang fire: the sun.”</b> Yours is right below. Try it on somebody at dinner.',
    ],
    quiz: [
      {
        q: 'Which character stands for you?',
        a: ['The lower one of your birth year', 'The upper one of your birth day', 'The lower one of your birth month'],
        ok: 1,
      },
    ],
  },
  {
    key: 'tengods',
    title: 'The Ten Gods',
    sub: 'The small names on your chart',
    body: [
      'Every other character on your chart has a small name above it. These names are the <b>Ten Gods</b>, and nobody prays to them. They say what a character is to your day master, the way “aunt” and “neighbor” say what people are to you. A few are louder than their meaning. Hurting Officer is mostly about talking back.',
      'First, compare elements. The same as yours: <b>peers</b>. The one you produce: <b>output</b>. The one you control: <b>wealth</b>. The one that controls you: <b>authority</b>. The one that produces you: <b>resource</b>. So if you’re fire, wood is your resource, because wood feeds fire.',
      'Then compare yin and yang. If you and a wealth character are both plus or both minus, it’s Indirect Wealth. One of each makes it Direct Wealth. <b>Neither is better</b>: one is a good morning at the flea market, the other a paycheck. The rest of the groups split in two the same way.',
      'A branch goes by its <b>main hidden stem</b>. Take Zi. In the order of the branches it’s yang, but the stem inside is Gui, which is yin. For the Ten Gods, the inside counts, so Zi is yin. Si, Wu, and Hai switch sides, too.',
      'Old books read the gods as family: resource was the mother, wealth a man’s wife, authority a woman’s husband. Homes come in more kinds now, so many people read them as <b>roles</b>. Whoever looks after you and teaches you things is resource, even if it’s the neighbor with the ladder.',
    ],
    quiz: [
      {
        q: 'Which gods belong to the element that produces you?',
        a: ['Eating God and Hurting Officer', 'Indirect and Direct Resource', 'Seven Killings and Direct Officer'],
        ok: 1,
      },
      {
        q: 'What are the two wealth gods about?',
        a: ['Money and managing it', 'Words and making things', 'Study and being helped'],
        ok: 0,
      },
    ],
  },
  {
    key: 'pillars',
    title: 'What each place means',
    sub: 'Root, stem, flower, fruit',
    body: [
      'Picture a tomato plant. The year pillar is its <b>root</b>, the month pillar its <b>stem</b> (the green kind), the day pillar its <b>flower</b>, and the hour pillar its <b>fruit</b>. You come from a family, grow out into the world, open up as yourself, and leave something behind.',
      'The eight places are named by pillar and row: year stem, year branch, month stem, and so on. Two of them do extra work. The <b>month branch</b> is your season of birth and weighs the most. The <b>day branch</b> shares a pillar with your day master, so it’s read as the spouse position.',
      'The same god is read differently from place to place. Eating God, for one, likes to make things. In the month pillar, that’s your work; in the hour pillar, it’s what you tinker with once you’ve retired. The pillars also stand for ages. Some schools give each one 15 years and others 20, so think in <b>rough stages</b>.',
      'If nobody wrote down the time, there’s no hour pillar, and you read <b>six characters</b>. Gardeners manage that, too. They know a tomato plant long before there’s a tomato.',
    ],
    quiz: [
      { q: 'Which is the spouse position?', a: ['The month stem', 'The day branch', 'The hour branch'], ok: 1 },
      {
        q: 'Which place counts the most, being your season of birth?',
        a: ['The year stem', 'The month branch', 'The hour stem'],
        ok: 1,
      },
    ],
  },
  {
    key: 'hapchung',
    title: 'Combinations and clashes',
    sub: 'How the characters get along',
    body: [
      'Characters react to each other, too. Some pull together in twos or threes, which is a <b>combination</b>. Others collide, which is a <b>clash</b>. Put the twelve branches around a clock, with Zi at 12 and Wu at 6. Branches straight across from each other clash. Your daily score takes both into account.',
      'A clash means <b>movement</b>. Ketchup stays in the bottle until somebody thumps it, and some plans are like that. So a clash is read as a time when things get going: a new address, a new job, the couch on the other wall.',
      'A combination means closeness and teamwork. With a lot of them, the thing to watch is <b>hesitation</b>, as when six good friends order one pizza. Some schools also let a combined pair turn into a new element. Others hardly ever do, so we stop at the pull.',
    ],
    quiz: [
      {
        q: 'Zi and Wu sit straight across from each other. What are they?',
        a: ['A pair that combines', 'A pair that clashes', 'Part of a team of three'],
        ok: 1,
      },
    ],
  },
  {
    key: 'daeun',
    title: 'Luck cycles',
    sub: 'What stays and what passes through',
    body: [
      'Your eight characters, the <b>natal chart</b>, stay the same for life. What changes is the weather around them. Its longest spells last ten years each and are called <b>luck cycles</b>. Luck here means whatever blows in, sun or rain. Every cycle has a pillar of its own, the luck pillar.',
      'Luck pillars carry on from your month pillar, one step at a time through the cycle of 60. They go forward for a man born in a yang year or a woman born in a yin year, and backward for the others. To find the first one, count the days from your birth to the nearest <b>change of Saju month</b> in that direction. Three days make a year, so 12 days mean age 4. Apps round differently and can be a year apart.',
      'Years, months, and days bring pillars, too, and that’s what the app’s fortunes are made of. They compare the stem of the day, month, or year with your day master. So when tomorrow says “Direct Wealth,” you can tell why: it’s the element you control, and one of you is yin, the other yang. Nine lessons ago, that was gibberish.',
    ],
    quiz: [
      { q: 'How often does the luck pillar change?', a: ['Every year', 'Every 10 years', 'Every 60 years'], ok: 1 },
    ],
  },
] satisfies typeof ko.LEARN.LESSONS;

/**
 * Each entry is a pair, the term first and its explanation second, in plain text without the bold
 * tags used in the lessons. The numbers inside follow from the calendar: ten stems and twelve
 * branches stepping together repeat after 60, the least common multiple of 10 and 12. A round of
 * ten that begins at Zi runs to You and leaves Xu and Hai as its void. “Calculation” names a
 * setting of the app, so two of the explanations depend on that label staying the same.
 */
const TERMS = [
  [
    'Ten-thousand-year calendar',
    'A calendar that gives the stem and branch of every year, month, and day. Before apps, people looked their charts up in one.',
  ],
  [
    'Sexagenary cycle (60 Jiazi)',
    'Ten stems and twelve branches, paired in turn, make 60 names before the first one comes back. Your birth year’s name returns when you turn 60, and in Korea that calls for a party.',
  ],
  ['Solar terms', 'The sun’s yearly path in 24 steps. A Saju month begins at every second one.'],
  [
    'Lichun (Start of Spring)',
    'The solar term around February 4. It opens the Saju year, and the zodiac animal changes with it.',
  ],
  [
    'Natal chart',
    'The eight characters you’re born with. The name sets them apart from luck pillars and years, which come and go.',
  ],
  [
    'Hidden stems',
    'Stems that sit inside a branch, one to three in each. The main one decides which of the Ten Gods the branch counts as.',
  ],
  [
    'True solar time',
    'Time by the real sun: it’s noon when the sun stands highest over the place. The app corrects clock time for your birthplace, and “Calculation” lets you choose how closely.',
  ],
  [
    'Late Zi · early Zi hour',
    'Midnight cuts the Zi hour in two: late Zi from 11 PM, early Zi until 1 AM. Schools disagree on whether late Zi belongs to that day or the next, so you can choose under “Calculation.”',
  ],
  [
    'Strong · weak day master',
    'Strong means your day master has plenty of help on the chart, weak that it has little. Neither is better: one has energy to spend, the other fills up first.',
  ],
  [
    'Useful god',
    'The energy a chart needs most for balance. There are several ways to find it, and all eight characters have a say, so it’s left to the in-depth reading.',
  ],
  [
    'Peach Blossom',
    'Zi, Wu, Mao, and You, the branches of charm and popularity. Heads turn, as they do for a tree in bloom.',
  ],
  [
    'Traveling Horse',
    'Yin, Shen, Si, and Hai. They’re named after the horses that carried the mail and stand for moving, travel, and change.',
  ],
  [
    'Void (空亡)',
    'The cycle of 60 goes in rounds of ten, and each round uses only ten of the twelve branches. The two left over are its void, like empty seats at a table.',
  ],
  [
    'Samjae',
    'Three years out of every twelve in which Koreans traditionally take extra care. It’s a folk custom that looks at the animal alone, not at the rest of the chart.',
  ],
] satisfies typeof ko.LEARN.TERMS;

/**
 * The order follows the generating cycle counted from the day master, and REL in LEARN uses the
 * same order, so one index serves both. Number wood, fire, earth, metal and water from 0 to 4: for
 * a fire day master, wood is (0 − 1 + 5) mod 5 = 4, which is Resource here and “The element that
 * produces you” in REL. Within gods, the first key is the god with the same yin–yang as the day
 * master and the second the one with the opposite. The keys must exist in GOD.
 */
const GROUP = [
  {
    name: 'Peers (比劫)',
    gods: ['bigyeon', 'geopjae'],
    what: 'On your side',
    text: 'Siblings, friends, coworkers: the people who walk next to you.',
  },
  {
    name: 'Output (食傷)',
    gods: ['siksin', 'sanggwan'],
    what: 'What you create',
    text: 'Whatever starts in you and ends up in front of others, from a joke to a chair.',
  },
  {
    name: 'Wealth (財星)',
    gods: ['pyeonjae', 'jeongjae'],
    what: 'What you manage',
    text: 'Money and belongings, and the knack for getting a result out of a job.',
  },
  {
    name: 'Authority (官星)',
    gods: ['pyeongwan', 'jeonggwan'],
    what: 'What manages you',
    text: 'Work, rules, and duties, or anything that expects you at nine sharp.',
  },
  {
    name: 'Resource (印星)',
    gods: ['pyeonin', 'jeongin'],
    what: 'What supports you',
    text: 'Learning, certificates, and the care of people who want you to do well.',
  },
] satisfies typeof ko.LEARN.GROUP;

/**
 * Keyed by the same ten names that GROUP lists, so a group can look up its two entries directly.
 * The English names of the gods aren't stored here, yet some texts explain them: “officer” belongs
 * to Hurting Officer, and “the seven” to Seven Killings. A change of those names elsewhere would
 * leave these sentences without their point. The seven counts inclusively: with Jia as the first
 * stem, Geng is the seventh, and it is the yang metal that controls yang wood.
 */
const GOD = {
  bigyeon: {
    word: 'shoulder to shoulder',
    text: 'The Chinese name is about shoulders at the same height. This energy would rather walk beside people than ahead of them or behind, and it carries its own bag.',
    good: 'Independence · self-respect',
    care: 'Turning down help you could use',
  },
  geopjae: {
    word: 'a rival for the same prize',
    text: 'Nobody runs their best time alone. Money is trickier: with a rival around, it’s hard to say whose share is whose.',
    good: 'Drive · competitive spirit',
    care: 'Money lost through partnerships or loans you co-sign',
  },
  siksin: {
    word: 'good food, skilled hands',
    text: 'This is the god of eating well. It takes its time, enjoys the work, and one day turns out to be very good at it.',
    good: 'Ease · a craft that keeps improving',
    care: 'Sticking to the pleasant jobs',
  },
  sanggwan: {
    word: 'words that break the mold',
    text: 'The “officer” stands for rules, and this god asks who wrote them. It says what the whole table was thinking, only funnier.',
    good: 'Expression · quick wit',
    care: 'Run-ins with superiors and rules',
  },
  pyeonjae: {
    word: 'money on the move',
    text: 'Deals, side jobs, chances spotted from across the street. This money arrives with its coat on and may not stay for dinner.',
    good: 'Business sense · a wide circle',
    care: 'Spending it as easily as it came',
  },
  jeongjae: {
    word: 'money saved up properly',
    text: 'Wealth that comes on payday and stays. It grows because somebody keeps the receipts.',
    good: 'Diligence · thrift',
    care: 'Worrying about bills that haven’t come',
  },
  pyeongwan: {
    word: 'a hard push',
    text: 'The seven is a count: this is the seventh stem if yours is the first. The killings are old-time drama for pressure, the kind that gets you on your feet.',
    good: 'Leadership · nerve in a crisis',
    care: 'Pushing on when it’s time to rest',
  },
  jeonggwan: {
    word: 'order that leads the right way',
    text: 'Think of a good referee: the same rules for both teams. Whoever plays by them gets trusted with the keys.',
    good: 'Trust · a good name',
    care: 'Feeling boxed in',
  },
  pyeonin: {
    word: 'learning off the beaten path',
    text: 'Nobody assigned this homework. It follows a hunch, reads until two in the morning, and comes out an expert.',
    good: 'Intuition · expertise',
    care: 'Thinking so long that you never start',
  },
  jeongin: {
    word: 'support all around you',
    text: 'The teacher who’s glad you asked and explains it twice. It stands for learning, and for having someone to lean on.',
    good: 'Love of learning · help at hand',
    care: 'Waiting for others to do it for you',
  },
} satisfies typeof ko.LEARN.GOD;

/**
 * LESSONS, TERMS, GROUP and GOD are read while this object is being built, so their declarations
 * have to stay above it; a const used before its declaration throws. STEM_NATURE runs from Jia to
 * Gui, and the three BRANCH tables from Zi to Hai, all indexed from 0. Index 6, Wu, therefore
 * gives midsummer, the month from Grain in Ear and 11 AM–1 PM. The hour table starts at 11 PM and
 * moves two hours per step: (23 + 2 × 6) mod 24 is 11.
 */
export const LEARN = {
  lead: 'Learn one thing at a time with your own chart open. A lesson takes about three minutes.',
  // The first number is how many lessons have been read, not which one is open: 3 and 10 give “3
  // of 10 lessons read”. The plural belongs to the total, so the line still reads correctly at 1.
  progress: (n, all) => `${n} of ${all} lessons read`,
  // The number is printed as it comes, so a zero-based position needs one added first. The fourth
  // lesson has index 3 and should arrive as 4, giving “Continue · Lesson 4: The ten stems”.
  cont: (n, title) => `Continue · Lesson ${n}: ${title}`,
  again: 'Start again from the beginning',
  allDone: 'That’s all ten lessons. What used to look like wallpaper is now a chart you can read.',
  // Counts from one like cont, so both show the same number for the same lesson.
  no: n => `Lesson ${n}`,
  // Takes the bare name, because the possessive ending is added here. When the chart on display
  // belongs to nobody in particular, the example string below is the wording that fits.
  mine: name => `See it in ${name}’s chart`,
  example: 'See it in an example chart',
  quiz: 'Quick check',
  right: 'Correct!',
  wrong: 'Not quite.',
  // Wants the text of the right option, not its index. For the first quiz that is the option at
  // position ok = 1, giving “The answer is “Eight characters”.” with the quotation marks supplied
  // here.
  answer: a => `The answer is “${a}”.`,
  doneNext: 'Finished · next lesson ›',
  doneLast: 'Finished · back to the list',
  prev: '‹ Previous',
  toList: 'List',
  glossary: 'Glossary',
  glossaryLead: 'Words that come up a lot in Saju. Tap one to look it up.',
  pending: 'Without a birth time, there’s no hour pillar, so we read six characters.',

  cell: {
    stem: 'Heavenly stem · upper character',
    branch: 'Earthly branch · lower character',
    place: 'What this position means',
    // Puts the Chinese characters after the English name, as in “Direct Wealth (正財)”, so that
    // readers can match the label with other books.
    god: (name, hj) => `${name} (${hj})`,
    // The reading, element and sign describe the stem inside the branch, not the branch itself,
    // and the two can differ in yin and yang. For Zi, a yang branch, the values are 癸, Gui, water
    // and −, which give “Main hidden stem 癸 (Gui · water −)”. Passing the branch's own sign would
    // contradict the god shown for it.
    hidden: (hj, rd, el, sign) => `Main hidden stem ${hj} (${rd} · ${el} ${sign})`,
    me: 'You · the day master (日干)',
    meText: 'This is the lead of your chart. Every other character is read by what it is to this one.',
    // True stands for yang. The minus in the yin label is the typographic sign also used in the
    // lessons, not a hyphen, so a comparison with a typed “-” would fail.
    yy: yang => (yang ? 'yang (+)' : 'yin (−)'),
    moreGods: 'More about the Ten Gods ›',
    moreMe: 'More about the day master ›',
    moreBranch: 'Study the twelve branches ›',
    moreStem: 'Study the ten stems ›',
  },

  PILLAR: {
    year: { name: 'Year pillar (年柱)', image: 'Root', text: 'Where you come from: ancestors, family, and childhood.' },
    month: {
      name: 'Month pillar (月柱)',
      image: 'Stem',
      text: 'Parents and siblings, your youth, and your first steps in the world.',
    },
    day: {
      name: 'Day pillar (日柱)',
      image: 'Flower',
      text: 'You yourself, your spouse, and the middle of your life.',
    },
    hour: {
      name: 'Hour pillar (時柱)',
      image: 'Fruit',
      text: 'Later life, what your work comes to, and what you pass on to children and younger people.',
    },
  },
  SPOT: {
    year: {
      stem: ['Year stem (年干)', 'How your family looks to people passing the house.'],
      branch: ['Year branch (年支)', 'It sets your zodiac animal and keeps the mood of your childhood home.'],
    },
    month: {
      stem: [
        'Month stem (月干)',
        'How you come across at work and around town, and your ties to parents and siblings.',
      ],
      branch: [
        'Month branch (月支)',
        'Your season of birth. It counts the most, because it makes all the others stronger or weaker.',
      ],
    },
    day: {
      stem: ['Day stem (日干)', 'The one place on the chart that’s about nobody but you.'],
      branch: [
        'Day branch (日支)',
        'The spouse position, and your private side: what you feel, and what you’re like at home.',
      ],
    },
    hour: {
      stem: ['Hour stem (時干)', 'Your children, the younger people you help along, and the things you dream of.'],
      branch: ['Hour branch (時支)', 'Later life, and how the things you’ve started turn out.'],
    },
  },

  STEM_NATURE: [
    'A tall tree in spring · grows straight up',
    'A wildflower or a vine · bends and spreads sideways',
    'The sun · shines on everyone alike',
    'A candle or a lamp · lights what’s near',
    'A mountain or a dam · blocks and endures',
    'A crop field · takes in and raises',
    'Raw ore or rock · cuts and decides',
    'A jewel or a needle · refines',
    'A great river or the sea · flows far and wide',
    'Soaking rain or dew · seeps in and softens',
  ],
  BRANCH_SEASON: [
    'midwinter',
    'late winter',
    'early spring',
    'mid-spring',
    'late spring',
    'early summer',
    'midsummer',
    'late summer',
    'early autumn',
    'mid-autumn',
    'late autumn',
    'early winter',
  ],
  BRANCH_MONTH: [
    'from Major Snow (around Dec 7)',
    'from Minor Cold (around Jan 6)',
    'from Start of Spring (around Feb 4)',
    'from Awakening of Insects (around Mar 6)',
    'from Clear and Bright (around Apr 5)',
    'from Start of Summer (around May 6)',
    'from Grain in Ear (around Jun 6)',
    'from Minor Heat (around Jul 7)',
    'from Start of Autumn (around Aug 8)',
    'from White Dew (around Sep 8)',
    'from Cold Dew (around Oct 8)',
    'from Start of Winter (around Nov 7)',
  ],
  /** By the sun of the birthplace. */
  BRANCH_HOUR: [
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
  // Season, month and hours come from the three BRANCH tables and must be taken at the same index.
  // For Zi, index 0, the result is “Rat · midwinter · from Major Snow (around Dec 7) · 11 PM–1
  // AM”. The hours are solar, so they can differ from what a clock at the birthplace shows.
  branchLine: (animal, season, month, hours) => `${animal} · ${season} · ${month} · ${hours}`,

  REL: [
    'The same element as you',
    'The element you produce',
    'The element you control',
    'The element that controls you',
    'The element that produces you',
  ],
  // Returns a phrase that continues a sentence, hence the leading “with”. It compares a character
  // with the day master; for a branch, the main hidden stem is what counts.
  sameYY: same => (same ? 'with the same yin–yang' : 'with opposite yin–yang'),
  GROUP,
  GOD,
  godGood: 'When used well',
  godCare: 'Watch out for',
  // Combines the two tests that decide a god, element first and yin–yang second. REL[2] with true
  // gives “The element you control · same yin–yang”, which is Indirect Wealth; false would make it
  // Direct Wealth. The wording is built here without the “with” of sameYY, because it stands after
  // a dot rather than inside a sentence.
  godHow: (rel, same) => `${rel} · ${same ? 'same yin–yang' : 'opposite yin–yang'}`,

  LESSONS,

  ex: {
    // Position, characters and reading must belong to one pillar. A birth in the Saju year 2024
    // gives 甲辰 and Jia Chen: 2024 − 4 is 2020, which leaves 40 in the cycle of 60, and 40 means
    // stem 0 (Jia) and branch 4 (Chen).
    pillarRead: (pos, hj, rd) => `${pos} ${hj} (${rd})`,
    // The numbers should add up to eight, or to six when the birth time is unknown. Each pillar
    // holds two of a kind, as the yin–yang lesson says, so counts by that rule are even: 6 and 2
    // call for yyMore, 2 and 6 for yyLess, 4 and 4 for yyEven. Three pillars can't tie, since 3
    // and 3 would split one of them. Counting branches by their hidden stems would break this.
    count: (yang, yin) => `${yang} yang · ${yin} yin`,
    yyMore: 'Yang has the lead, and that points outward: wave first, find your glasses later.',
    yyLess: 'There’s more yin, so the work is said to start on the inside, like bread rising under a towel.',
    yyEven: 'Half and half, so reaching out and building inward take turns with the remote.',
    diagramTitle: 'Generating and controlling cycles',
    diagram: 'Solid lines generate, dotted lines control.',
    // The colon keeps the sentence correct for one name or for several that tie, since no verb has
    // to agree with them. The names arrive already joined.
    godMost: names => `You have most of: ${names}.`,
    // Meant for names with a count of zero, and it needs at least one: with an empty string the
    // first sentence would stop right after the colon. It speaks of the natal chart only, because
    // a luck pillar or a year can still bring the absent energy.
    godZero: names =>
      `Not in your natal chart: ${names}. People say you notice a missing energy more when a luck pillar or a year brings it in.`,
    daeunMore: 'The premium shop has a reading of every ten-year cycle.',
    inMine: 'My chart',
    hiddenMain: 'Main stem',
    groups: 'Grouped by element',
    groupLine: 'water Zi, Hai · wood Yin, Mao · fire Si, Wu · metal Shen, You · earth Chen, Xu, Chou, Wei',
    // Introduces a stem with its element, polarity and picture. The sun example from the day
    // master lesson comes out as “丙 (Bing) · fire yang · the sun”. The element is placed before
    // yin or yang, the reverse of the lesson's “yang fire”, so the two arguments shouldn't be
    // swapped.
    dmLine: (hj, rd, el, yy, img) => `${hj} (${rd}) · ${el} ${yy} · ${img}`,
    godWalk: 'The Ten Gods of my chart, one by one',
    // States which stem the gods are measured from, since the same character changes its name with
    // the day master. 甲 is Indirect Resource to 丙, because yang wood feeds yang fire, but Eating
    // God to 壬, because yang water feeds yang wood.
    godFrom: (dmHj, dmRd) => `Reference: you, ${dmHj} (${dmRd})`,
    godCount: 'Count by group',
    godTable: 'The Ten Gods',
    rel: {
      hap: 'Six combination (pair) · attraction and cooperation',
      samhap: 'Three-combination partner (same team) · joining forces',
      chung: 'Clash (facing each other) · change and movement',
      same: 'Same character · that energy doubles',
      stemHap: 'Stem combination · a like-minded pair',
    },
    relNone: 'No combination or clash stands out here. It’s a clean, tidy chart.',
    hapList: [
      [
        'Six combinations · pairs',
        'Zi–Chou (子丑) · Yin–Hai (寅亥) · Mao–Xu (卯戌) · Chen–You (辰酉) · Si–Shen (巳申) · Wu–Wei (午未)',
      ],
      [
        'Three combinations · teams of three',
        'Shen–Zi–Chen (申子辰) water · Hai–Mao–Wei (亥卯未) wood · Yin–Wu–Xu (寅午戌) fire · Si–You–Chou (巳酉丑) metal',
      ],
      [
        'Clashes · face to face',
        'Zi–Wu (子午) · Chou–Wei (丑未) · Yin–Shen (寅申) · Mao–You (卯酉) · Chen–Xu (辰戌) · Si–Hai (巳亥)',
      ],
      [
        'Stem combinations · like-minded pairs',
        'Jia–Ji (甲己) · Yi–Geng (乙庚) · Bing–Xin (丙辛) · Ding–Ren (丁壬) · Wu–Gui (戊癸)',
      ],
    ],
    // The age is counted in the daeun lesson's way, three days to a year: 12 days to the change of
    // Saju month give 4. Rounding is why the text says “around”. The second argument is true for a
    // man born in a yang year or a woman born in a yin year. Without a gender the direction is
    // unknown, and so is the month change to count to; daeunNoGender covers that case.
    daeunStart: (age, fwd) =>
      `From around age ${age}, your luck pillar changes every 10 years (${fwd ? 'forward' : 'backward'}).`,
    daeunNoGender: 'Add a gender to your details to see at what age the first luck cycle starts.',
    // The year is the Saju year, which opens around February 4, so a date in January still belongs
    // to the number before. Both gods are relative to the day master, and the branch is judged by
    // its main hidden stem. For a Bing day master in 2024, Jia is yang wood feeding yang fire,
    // Indirect Resource; Chen holds Wu, yang earth that fire produces, so the branch is Eating
    // God.
    thisYear: (y, hj, rd, stemGod, branchGod) =>
      `This Saju year, ${y}, is ${hj} (${rd}). To your day master, its stem is ${stemGod} and its branch ${branchGod}.`,
  },

  TERMS,
} satisfies typeof ko.LEARN;
