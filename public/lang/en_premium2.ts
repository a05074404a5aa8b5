/*
 * Provides the English text for the interpretive part of the premium report: chart strength,
 * talents, love, work, family, ten-year luck, and then the year 2027 with its months, a luck
 * prescription and a closing letter. Most of it is fixed prose filed under a key or a list
 * position, so the chart's results decide which passage is shown, and short functions fill in
 * names, counts and ages. The passages shared with other texts come from TEMPER. The yearly tables
 * are written for the pillar 丁未 and hold for no other year, even where a function takes the year
 * as an argument.
 */
import { TEMPER } from './en_temper.ts';
import { lc } from './en_ys.ts';
import type * as ko from './ko_premium2.ts';

/**
 * Builds the second half of the spouse-star sentence for both m and f in starLine. It starts in
 * lower case and ends with its own period, so the text before it must stop at a comma and a space.
 * A count of 1 gives “and 1 appears in your chart.”, 3 gives “and 3 appear in your chart.” Zero is
 * falsy and takes the other branch, which avoids printing “0” and adds a second sentence on where
 * a reader looks instead, so a chart without such stars still gets an answer.
 */
const starsShown = (n: number): string =>
  n
    ? `and ${n} ${n === 1 ? 'appears' : 'appear'} in your chart.`
    : 'and none appear in your chart. A reader then looks to the spouse position, and to the years that bring one.';

/**
 * The annotation checks the keys against the Korean table, while the match between a passage and
 * its situation rests on the wording. In peopleLine, calm says the branches neither combine nor
 * clash, so it is true only when neither hap nor chung applies. YREL depends on 未 as the year's
 * branch: a day branch 午 belongs to hap, 亥 or 卯 to samhap, 丑 to chung, 未 itself to same, and the
 * seven others to none. The hap and chung texts even name 午 and 丑, so they can't be reused for a
 * year with another branch.
 */
export const P2: typeof ko.P2 = {
  STR: {
    strong: [
      'A chart with strength to spare',
      'Many of your characters side with the day master, so you can push ahead without help. A chart like this gets lucky when its strength has somewhere to go. Pour it into showing your skills and producing results.',
    ],
    mid: [
      'A chart close to balance',
      'The characters that support your day master and those that draw on it are about even. Changes of luck don’t throw you, and you can lead or assist as needed. Add a little of your scarcest element, and things run smoother still.',
    ],
    weak: [
      'A delicate chart',
      'More of your characters draw on the day master than support it. That says nothing about your body or your will. It means you read your surroundings well and grow by drawing on them. With training and good allies in place, you can carry a great deal.',
    ],
  },
  // The element names go into the middle of a sentence followed by a period, so els must already
  // read as one phrase without end punctuation: “wood and fire” gives “this chart is helped by
  // wood and fire.” These elements follow from the strength of the chart, the same result that the
  // strong, mid and weak texts of STR describe. As strNote tells the reader, they may include an
  // element the chart already has in plenty, so this line and the “Scarcest” line of P1 can name
  // different elements without contradicting each other.
  helpLine: els =>
    `By the traditional reading, this chart is helped by ${els}. Bring the matching colors, places, and habits into your days.`,
  strNote:
    'Strength is only a guide, worked out from your birth season and the share of characters that support the day master. The helpful elements follow from it, so they can include one you already have plenty of.',
  GRP: TEMPER.GRP,
  groups: TEMPER.groups,
  grpT: 'The ten gods: a map of your talents',
  grpLv: { many: 'high', some: 'medium', none: 'absent' },
  JOB: TEMPER.JOB,
  lifeT: 'Lifelong tendencies',
  loveT: 'Love and marriage',
  workT: 'Work and aptitude',
  moneyT: 'Money',
  bodyLifeT: 'Wellbeing habits',
  peopleT: 'People and family',
  SPOUSE: TEMPER.SPOUSE,
  starLine: {
    // For a man's chart the count is that of the Wealth stars, which covers both the direct and
    // the indirect kind in the traditional reading. With n = 2 the result is “Tradition reads the
    // Wealth stars as a man’s spouse, and 2 appear in your chart.” The comma and space before the
    // call matter, because starsShown continues the same sentence in lower case. With n = 0 the
    // line grows to two sentences and points to the spouse position, which is the day branch in
    // the POS table of P1.
    m: n => `Tradition reads the Wealth stars as a man’s spouse, ${starsShown(n)}`,
    // For a woman's chart the count is that of the Authority stars, the Seven Killings and the
    // Direct Officer. It differs from m in the star group and the word for the person, and the
    // count wording is shared, so a change in starsShown alters both. Passing the Wealth count
    // here would still give a fluent sentence, only a false one, and the types can't catch that.
    f: n => `Tradition reads the Authority stars as a woman’s spouse, ${starsShown(n)}`,
    note: 'Today the tie is read more widely, whatever your gender.',
  },
  workLine: TEMPER.workLine,
  peopleLine: {
    yearMonth:
      'The year and month pillars show the family and world you grew up in, and the day and hour show the home you make.',
    hap: 'Some of your branches combine (合), so your ties last and things get done through people. Just watch that affection doesn’t delay a needed no.',
    chung:
      'Two of your branches clash (沖), so you need your own space even with those you love, and a change of scene makes you grow. A little distance keeps family life warm.',
    calm: 'Your branches neither combine nor clash, so your friendships are uncomplicated and nobody pulls you around. They deepen as often as you’re the first to call.',
  },
  daeunT: 'Luck pillars: the ten-year seasons of your life',
  daeunNow: 'Where you are now',
  // Prints both ages as given and does no arithmetic. A luck pillar lasts ten years, so with both
  // ends counted b has to be a + 9: 33 and 42 with 甲子 and Friend give “Age 33–42 · 甲子 · Friend”.
  // Passing 43 would make the row overlap the next one, which starts at that age. The order of the
  // rows has to be settled earlier too, since the pillars run forward or backward from the birth
  // month, as daeunNote explains, and a single row shows nothing of that direction.
  daeunRow: (a, b, gz, god) => `Age ${a}–${b} · ${gz} · ${god}`,
  daeunNote:
    'Luck pillars start from your birth month and run forward or backward according to your birth year and gender. Read the current one as the climate behind its ten years.',
  // With 2027, 丁未 and Goat this gives “2027 as a whole: 丁未, Year of the Goat”. The Y27 list under
  // it is ordered by what the stem 丁 is to the day master, not by the usual order of the stems.
  // Yin fire comes first because 丁 is its Friend, then yang fire with Rob Wealth, yin wood with
  // the Eating God, and so on to yang earth with Direct Resource. An index counted from 甲 would
  // therefore pick wrong texts: 甲, yang wood, stands at position 3, the place of the Hurting
  // Officer.
  yT: (y, gz, ani) => `${y} as a whole: ${gz}, Year of the ${ani}`,
  Y27: [
    {
      kw: ['independence', 'allies', 'confidence'],
      why: 'Your day master, yin fire, meets its twin in 2027. The year’s stem 丁 is your Friend, an equal at your side, and its branch 未 is your Eating God, the star of skill. That branch holds both embers and firewood, so the lamp has fuel of its own to shine by.',
      flow: 'Luck favors independence, and decisions you used to leave to others pass into your hands.',
      chance:
        'It’s a good time to go solo, put your name on your work, or team up with a kindred spirit. A private plan picks up speed once you tell a colleague.',
      care: 'Confidence can harden into stubbornness, so put roles and shares in writing before any joint effort.',
    },
    {
      kw: ['contest', 'negotiation', 'substance'],
      why: 'Your day master is yang fire. The stem of 2027, 丁, is a second fire that wants its share, known as Rob Wealth, and its branch 未 is your Hurting Officer, the star of display. Sun and lamp share one sky, so expect a rival. The year’s earth absorbs the heat, which means you win by what you make, more than by arguing.',
      flow: 'Your luck is in competition: you find the nerve for a contest you’ve avoided, and money moves faster both ways.',
      chance:
        'You outdo yourself in competitions, tryouts, and negotiations. What was too much for you alone comes within reach of a team.',
      care: 'Loyalty and pride can run up your spending, so draw a firm line at lending and cosigning.',
    },
    {
      kw: ['talent', 'ease', 'fruit'],
      why: 'Your day master is yin wood. The stem of 2027, 丁, is your Eating God, which brings talent into flower, and its branch 未 is Indirect Wealth, money on the move. Saju calls this pattern “skill giving birth to wealth.” Yin wood also takes root in that branch, so what you do for love is well placed to earn.',
      flow: 'Good living and creative luck arrive together, so the rush lets up and there’s time for what you do well.',
      chance:
        'Making, teaching, and hosting are all lucky. It’s a good time to put a price on a hobby or to master one craft properly.',
      care: 'Comfort loosens deadlines and routines, so tell someone the date you mean to finish.',
    },
    {
      kw: ['voice', 'change', 'attention'],
      why: 'Your day master is yang wood. The stem of 2027, 丁, is your Hurting Officer, the fire that shows off what wood can do, and its branch 未 is Direct Wealth, steady income. So there’s a straight road from talent to pay. That branch is also your Nobleman star (天乙貴人), the traditional sign of help when you’re stuck.',
      flow: 'Change is on your side, and your own ideas start to replace the methods you used to put up with.',
      chance:
        'Talks, writing, videos, and new proposals get noticed. If you’ve wanted a different way or place to work, an opening appears.',
      care: 'Being right out loud can come back as gossip, so bring an alternative with every complaint.',
    },
    {
      kw: ['opportunity', 'reach', 'contacts'],
      why: 'Your day master is yin water. The stem of 2027, 丁, is your Indirect Wealth, money in large circulation, and its branch 未 is the Seven Killings, the star of heavy duty. You’re rain on dry summer ground, wanted everywhere. Each chance has an obligation attached and water runs low in such a year, so you keep more by choosing.',
      flow: 'Money luck is out among people, so you gain more by making the rounds than by waiting at your desk.',
      chance:
        'New clients, side work, and offers from far away carry money luck. A casual gathering can hand you the thread of your next project.',
      care: 'It’s tempting to spend money that hasn’t arrived, so set a limit before you start anything new.',
    },
    {
      kw: ['diligence', 'savings', 'security'],
      why: 'Your day master is yang water. The stem of 2027, 丁, is your Direct Wealth, steady income, and its branch 未 is the Direct Officer, position and good name. What’s more, 丁 and your own 壬 are one of the five pairs of stems that attract each other. Saju reads that as money and partnership seeking you out, a wide river gaining banks.',
      flow: 'Money luck steadies, and an uneven budget settles into something you can plan around.',
      chance:
        'The timing is good for discussing pay or adding a regular income. Lasting commitments, like sharing or improving a home, are favored too.',
      care: 'Counting every penny can make you stingy with people and learning, so pick one thing you won’t economize on.',
    },
    {
      kw: ['challenge', 'duty', 'breakthrough'],
      why: 'Your day master is yin metal. The stem of 2027, 丁, is your Seven Killings, the star that tests, and its branch 未 is Indirect Resource, specialized learning. A jewel is uneasy near a flame, but here earth takes the heat and passes it to you as strength. Answer pressure with study, and you come out a level higher.',
      flow: 'Work asks more of you: a bigger role comes first, and your ability grows to fill it.',
      chance:
        'You can make your name on the problem nobody else wants. The higher the bar, as with a hard exam or a lead role, the more there is to gain.',
      care: 'Toughing it out alone piles up fatigue, so line up rest days and a helper whenever you say yes.',
    },
    {
      kw: ['recognition', 'trust', 'commitment'],
      why: 'Your day master is yang metal. 2027 brings fire (丁), your Direct Officer, which shapes metal, and earth (未), your Direct Resource, which supports it. Saju reads that as recognition with backing. The branch is also your Nobleman star (天乙貴人), the sign of a well-placed helper. It’s the year when iron meets the forge and becomes a tool.',
      flow: 'Your reputation is on the rise, and loose arrangements at work or in love get made official.',
      chance:
        'Promotions, qualifications, and agreements go well through official channels. If there’s a post you want, get your papers in order and use the front door.',
      care: 'It’s easy to carry too much in order to meet expectations, so promise only what you can keep.',
    },
    {
      kw: ['inquiry', 'intuition', 'redirection'],
      why: 'Your day master is yin earth. The stem of 2027, 丁, is your Indirect Resource, the star of unusual learning, and its branch 未 is your Friend, more soil like your own. The field gets both sun and acreage, so your reserves grow. It’s a dry summer field, though, and ideas sprout only when you bring them out to others.',
      flow: 'Luck favors study, and although daily business slows, you find the subject worth going deep on.',
      chance:
        'Your openings are in work that rewards depth, such as research, planning, or a technical skill. A subject you begin now can support you for years.',
      care: 'Long deliberation lets the moment pass, so give each question a deadline and a small trial.',
    },
    {
      kw: ['backing', 'learning', 'credentials'],
      why: 'Your day master is yang earth. The stem of 2027, 丁, is your Direct Resource, the warmth that nurtures, and its branch 未 is Rob Wealth, a peer who wants a share. The mountain grows warmer and broader. That branch is also your Nobleman star (天乙貴人), so help is plentiful, and it stays yours when you pass some along.',
      flow: 'Helpful people are your best luck, and with their backing you get time to catch your breath.',
      chance:
        'Anything that puts your name on paper goes smoothly: admissions, licenses, leases, contracts. References and advice come readily when you ask.',
      care: 'Good help makes it easy to hand over the decision too, so read the documents and make the last call yourself.',
    },
  ],
  sumArmsT: 'Your three great assets',
  flowT: 'How the year runs',
  chanceT: 'Chances to take',
  careT: 'One thing to mind',
  kwT: 'Keywords for 2027',
  YREL: {
    hap: 'The Goat (未) of 2027 pairs with the Horse (午) in your day branch, one of the six harmonies. That’s the position of spouse and home, so the year favors meeting someone and making promises firm.',
    samhap:
      'The Goat (未) of 2027 belongs to the same trio as your day branch. Like-minded people gather, and whatever you build as a group has extra force.',
    chung:
      'The Goat (未) of 2027 stands opposite the Ox (丑) in your day branch, which saju calls a clash. Home and close ties are prone to change. It’s also a chance to replace what’s worn out, so plan a move or a clear-out on your own terms.',
    same: 'The Goat (未) of 2027 is the same character as your day branch. Familiar situations return, and your own traits run stronger. It’s a good year to finish what you once left undone.',
    none: 'The Goat (未) of 2027 neither combines nor clashes with your day branch. Your home ground stays steady, so you can follow your plans at your own speed.',
  },
  MONTHS: [
    [
      'February',
      'From Start of Spring (about Feb 4)',
      'The saju year begins here, so a resolution that slipped in January gets a second start.',
    ],
    [
      'March',
      'From Awakening of Insects (about Mar 6)',
      'Wood is at its height and the days lengthen fast. Whatever needs growing time should go in now.',
    ],
    [
      'April',
      'From Clear and Bright (about Apr 5)',
      'This is the month of damp soil and spring cleaning. Thin out your projects and keep the strongest.',
    ],
    [
      'May',
      'From Start of Summer (about May 6)',
      'Fire begins to rise, along with weddings and graduations. Divide up your weekends and budget early.',
    ],
    [
      'June',
      'From Grain in Ear (about Jun 6)',
      'Both of this month’s characters are fire, the hottest pair of the year. Take your midyear review slowly.',
    ],
    [
      'July',
      'From Minor Heat (about Jul 7)',
      'This is the month of the Goat (未), with the very same pillar as 2027. Watch what happens now, since it shows the year’s theme.',
    ],
    [
      'August',
      'From Start of Autumn (about Aug 8)',
      'Autumn’s metal stirs under the late heat. Use the end of vacation to put the fall in order.',
    ],
    [
      'September',
      'From White Dew (about Sep 8)',
      'Fruit firms up and routines resume, which makes it a natural time to polish and deliver.',
    ],
    [
      'October',
      'From Cold Dew (about Oct 8)',
      'The harvest goes into the barn. Anything due by year’s end needs its push now.',
    ],
    [
      'November',
      'From Start of Winter (about Nov 8)',
      'The water season opens and the holidays draw near. Thank the people who carried you this far.',
    ],
    [
      'December',
      'From Major Snow (about Dec 7)',
      'The nights are longest and the calendar fullest. Keep one evening free to look back.',
    ],
    [
      'January 2028',
      'From Minor Cold (about Jan 6)',
      'The calendar says 2028, but the Goat’s year runs until early February. Tie up loose ends before you launch anything.',
    ],
  ],
  MG: [
    [
      {
        good: 'Your Friend star brings back your staying power. A job that stalled for lack of hands can find a partner.',
        care: 'If you both insist on your own method, the work goes in circles.',
        act: 'Invite one person into something you want to do.',
      },
      {
        good: 'The Friend star firms up your own standards. You can settle a question on which everyone has had an opinion.',
        care: 'You tire yourself out sooner than ask for help.',
        act: 'Set a date with a friend you haven’t seen in a while.',
      },
    ],
    [
      {
        good: 'Rob Wealth, the star of rivalry, gives you nerve. It’s a good time to enter something you’ve been eyeing.',
        care: 'In a lively crowd you pick up the check, or buy what they’re buying.',
        act: 'Decide your limit for outings and shopping in advance.',
      },
      {
        good: 'Rob Wealth sends a worthy opponent. You learn the tricks fast next to someone who’s good.',
        care: 'Fuzzy credit and fuzzy shares leave a sore spot, even between friends.',
        act: 'Settle small debts and return what you borrowed.',
      },
    ],
    [
      {
        good: 'The Eating God, star of talent and good living, is with you. What you do without straining gets the best reviews.',
        care: 'Pleasant plans multiply and crowd out the necessary ones.',
        act: 'Show someone a thing you made.',
      },
      {
        good: 'The Eating God makes you easy to approach. A difficult conversation goes well over food.',
        care: 'Treats and late mornings can knock your routine loose.',
        act: 'Thank someone by treating them to lunch.',
      },
    ],
    [
      {
        good: 'The Hurting Officer puts an edge on your words and ideas. A presentation or a pitch gets you remembered.',
        care: 'Correct someone in public, and only your tone is recalled.',
        act: 'Write up one annoyance as a proposal.',
      },
      {
        good: 'The Hurting Officer wakes up your sense of style. People respond to whatever you refresh, from a résumé to a haircut.',
        care: 'Quitting in a temper leaves a long cleanup.',
        act: 'Read important messages aloud before sending.',
      },
    ],
    [
      {
        good: 'Indirect Wealth sets money moving. People you meet out and about have useful tips and work to offer.',
        care: 'The better a deal sounds, the likelier a condition was left out.',
        act: 'Go to one gathering you’ve never tried.',
      },
      {
        good: 'Indirect Wealth widens your view. An unused possession or skill may be worth more than you thought.',
        care: 'Start several things at once, and you’re busy with little to show.',
        act: 'List the offers in front of you and pick one.',
      },
    ],
    [
      {
        good: 'Direct Wealth, the star of earned income, arrives. It favors being paid properly and closing overdue accounts.',
        care: 'Haggling over small sums costs you time and goodwill.',
        act: 'Go through your fixed costs and cut one.',
      },
      {
        good: 'Direct Wealth brings order to daily life. Something you’ve done a little of each day begins to show.',
        care: 'The slightest change of plan makes you fret.',
        act: 'Give one savings goal an amount and a date.',
      },
    ],
    [
      {
        good: 'The Seven Killings, the star that tests you, tightens your focus. Clear one hard task, and people see you differently.',
        care: 'Urgent requests overlap, and rest is the first thing you give away.',
        act: 'Put your days off on the calendar first.',
      },
      {
        good: 'The Seven Killings lends you resolve. You have the force to drop a habit or face a problem you’ve dodged.',
        care: 'Carry the tension home, and you get short with the wrong people.',
        act: 'Do the most daunting job before noon.',
      },
    ],
    [
      {
        good: 'The Direct Officer, star of good name, is in. You inspire trust at interviews, reviews, and first meetings with the family.',
        care: 'To keep up a good impression, you accept requests you shouldn’t.',
        act: 'Send in the application you’ve been sitting on.',
      },
      {
        good: 'The Direct Officer makes vague things definite. It’s a good time to confirm a role or a promise that was only talk.',
        care: 'More eyes are on you, so even slight lateness stands out.',
        act: 'Sum up what you’ve achieved on one page.',
      },
    ],
    [
      {
        good: 'Indirect Resource sharpens your hunches. Time spent digging alone turns up the answer to an old puzzle.',
        care: 'You read too much into a remark and invent a worry.',
        act: 'Finish one book on a subject that intrigues you.',
      },
      {
        good: 'Indirect Resource shows you familiar things from a new angle. It suits quietly redrawing a plan.',
        care: 'Each extra round of preparation moves the start further off.',
        act: 'Try one idea out on someone you trust.',
      },
    ],
    [
      {
        good: 'Direct Resource, the star of mentors, is on your side. Someone senior smooths the way, and study comes with less effort.',
        care: 'You assume someone will remind you, and a deadline slips by.',
        act: 'Bring your hardest question to an old hand.',
      },
      {
        good: 'Direct Resource refills a tired heart. Family and former teachers do you good, and so does going back to basics.',
        care: 'Too much advice blurs what you think yourself.',
        act: 'Check the expiration dates on your contracts and IDs.',
      },
    ],
  ],
  MREL: {
    hap: 'Still, the month pairs with your day branch, so someone close takes your side.',
    samhap: 'The month is in your day branch’s trio, so talking it over as a group helps.',
    chung: 'The month also clashes with your day branch. Plans shift, so leave slack in them.',
    same: 'The month repeats your day branch, which brings out your usual habits.',
  },
  // The saju year starts in February, so MONTHS ends with “January 2028”, which carries its own
  // year because the title opens with 2027: the first and last names give “2027 month by month:
  // February to January 2028”. MG follows the ten gods in the order of GOD, with two versions for
  // each. Twelve months pass through ten stems, so the stems of the first two months return in the
  // last two, and a second version lets a returning star read differently. MREL has no none entry,
  // unlike YREL, so a month without a tie adds no sentence.
  monthsT: (a, b) => `2027 month by month: ${a} to ${b}`,
  goodDays: 'Good days',
  noGood: 'No day stands out in this even month.',
  monthTip: 'One thing this month',
  luckT: 'Your luck prescription for 2027',
  // The element named here is a separate value from the ones in helpLine. Those follow from the
  // strength of the birth chart and hold for life, while this one is chosen for 2027 from the way
  // 丁未 meets the day master, and the sentence says so in case the two differ. The name stands
  // between “the” and “element”, so it should be a single bare word: “water” gives “Keep the water
  // element close in 2027”. The year and its pillar are part of the string, so the text can't
  // serve another year by argument alone.
  luckSub: e =>
    `Keep the ${e} element close in 2027, and the year runs more smoothly. It’s chosen for this year alone, from the way 丁未 meets your day master.`,
  luckRows: TEMPER.luckRows,
  habits5: [
    'Open a window each morning and let the night’s air out.',
    'Before bed, write one line about something you’re thankful for.',
    'Once a week, tidy your wallet, your desk, and your entryway.',
    'As each month begins, copy its good days from this report to your calendar.',
    'Once a month, get in touch with someone you’ve lost track of.',
  ],
  habitsT: 'Five habits that help all year',
  // Takes the same name that letter greets in its first paragraph. Both should get the identical
  // value, or the heading and the greeting would address the reader differently. The name is
  // printed as given, without trimming or a fallback for an empty one.
  letterT: nm => `A letter to ${nm}`,
  // Returns four paragraphs in reading order. The phrase is cut at the first “ — ”, so “A lamp —
  // warm and steady” leaves “A lamp”, which goes through lc before it enters the quotes. The dash
  // must have a space on both sides to count. Without one, split returns the whole phrase as its
  // single element, so index 0 exists in either case and the non-null assertion holds. A period is
  // added after the phrase and after kw, so neither should end with one. The verb after best is
  // plural, which suits a joined value such as “March and May”.
  letter: (nm, phrase, kw, best) => [
    `Thank you for reading all the way to the end, ${nm}. Some of it will have made you nod, and some will have raised an eyebrow.`,
    `You are like “${lc(phrase.split(' — ')[0]!)}.” The energy you were born with is neither good nor bad. It’s your own color, and there’s no need to trade it for anyone else’s.`,
    `The words to take into 2027 are “${kw}.” If there’s something you’ve set your heart on, ${best} are the months to begin.`,
    'A chart can only tell you the weather. You’re the one who sets out. Go far in the clear months and rest in the rainy ones, and may you reread this at the year’s end with a smile.',
  ],
  familyT: 'Read it with your family',
  family:
    'Put the charts of parents, siblings, and children side by side, and old differences start to make sense. With “Gift for your parents” in the app, you can send them a large-print report of their own.',
  disclaimer:
    'This report follows the traditional way of reading a chart and is meant for enjoyment and self-reflection. For important decisions on health, investments, or legal matters, consult a professional.',
};
