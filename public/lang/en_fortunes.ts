/*
 * Holds the English wording of the fortune readings: element descriptions, day master portraits,
 * readings for a day, month and year, and luck by area of life. Nearly everything is a table that
 * the caller reads by position or by key, and three small functions build the sentences about
 * element balance. The tables depend on one another through shared order and shared keys, so an
 * entry moved or renamed in one can break the match with another. Types come from the Korean
 * module through a type-only import, and satisfies checks each table against them while it keeps
 * its own inferred type.
 */
import type * as ko from './ko.ts';

/**
 * Rows have no name, so position is the only link to an element. The colors and directions follow
 * the traditional order wood, fire, earth, metal, water, and the rows must stay that way. The two
 * numbers in a row always differ by five, as in 3 and 8 for wood, and across the five rows the
 * numbers 1 to 10 appear once each. The values of color and dir are dropped into the sentence
 * built by balanceTip, so they must read naturally after "wear something" and "favor the".
 */
export const ELEMENT_INFO = [
  { power: 'the power to grow and reach out', color: 'green', dir: 'east', nums: [3, 8] },
  { power: 'the power to shine and express', color: 'red', dir: 'south', nums: [2, 7] },
  { power: 'the power to hold steady and embrace', color: 'yellow', dir: 'center', nums: [5, 10] },
  { power: 'the power to decide and refine', color: 'white', dir: 'west', nums: [4, 9] },
  { power: 'the power to think and flow', color: 'black or navy', dir: 'north', nums: [1, 6] },
] satisfies typeof ko.ELEMENT_INFO;

/**
 * Arguments alternate name and amount: the strongest element and its amount, then the weakest and
 * its amount. balanceLine('Wood', 4, 'Metal', 0) gives "Wood is strongest with 4 and Metal is
 * weakest with 0." Nothing is compared here, so the caller has already found both ends and settled
 * any tie, since each side has room for one name. The parentheses around the arrow function
 * matter: without them satisfies would apply to the returned string instead of the function, and
 * the parameters would lose their types.
 */
export const balanceLine = ((strong, most, weak, least) =>
  `${strong} is strongest with ${most} and ${weak} is weakest with ${least}.`) satisfies typeof ko.balanceLine;

/**
 * Takes the two names without amounts, so weak is the second argument here but the third in
 * balanceLine; arguments can't be passed straight across from one to the other. With Wood and
 * Metal it gives "You have plenty of Wood. Build up Metal, and the two even out." The text assumes
 * two different elements, and passing the same one twice would tell the reader to build up what
 * they already have plenty of.
 */
export const balanceMore = ((strong, weak) =>
  `You have plenty of ${strong}. Build up ${weak}, and the two even out.`) satisfies typeof ko.balanceMore;

/**
 * The info argument is a row of ELEMENT_INFO, and it has to be the row for the element named in
 * weak, because the function can't tell whether they agree. With Water and the last row the result
 * is "To strengthen Water, wear something black or navy and favor the north." Only color and dir
 * are read; power and nums don't affect this sentence.
 */
export const balanceTip = ((weak, info) =>
  `To strengthen ${weak}, wear something ${info.color} and favor the ${info.dir}.`) satisfies typeof ko.balanceTip;

/**
 * Ten portraits in the order of the ten heavenly stems, two for each element with the yang one
 * first: tree and wildflower for wood, sun and candle for fire, and so on to river and rain for
 * water. Halving the index and dropping the remainder therefore gives the matching row of
 * ELEMENT_INFO: the crop field is index 5, which leads to row 2, earth. Each image is a lowercase
 * noun phrase that can sit inside a sentence, text is made of complete sentences, and keys always
 * holds three words.
 */
export const DAY_MASTER = [
  {
    image: 'a tall tree',
    keys: ['Drive', 'Responsibility', 'Leadership'],
    text: 'You pick a direction and grow straight toward it, and people fall in behind you. Bending comes hard, which is also why they trust your word.',
  },
  {
    image: 'a bending wildflower',
    keys: ['Tact', 'Charm', 'Staying power'],
    text: 'You take root almost anywhere and get along with whoever is there. People mistake that for softness, but you’re the one still standing after the storm.',
  },
  {
    image: 'the sun',
    keys: ['Warmth', 'Openness', 'Energy'],
    text: 'Warm and open, you lift the mood of any room. Every feeling shows on your face, and since you hold no grudges, people stay close.',
  },
  {
    image: 'a candle',
    keys: ['Care', 'Focus', 'Insight'],
    text: 'There’s a steady flame under your calm, and you give it to one person or one task at a time. You’re sensitive to every draft, so you notice what others miss.',
  },
  {
    image: 'a mountain',
    keys: ['Steadiness', 'Patience', 'Trust'],
    text: 'Very little shakes you, and others lean on that. You’re slow to move, but once you take on a job or a friend, it’s for good.',
  },
  {
    image: 'a crop field',
    keys: ['Generosity', 'Good sense', 'Thrift'],
    text: 'You have a gift for tending people and plans until they bear fruit. You do worry, and it makes you the best prepared person around.',
  },
  {
    image: 'raw ore',
    keys: ['Decisiveness', 'Loyalty', 'Grit'],
    text: 'You decide fast, speak plainly, and stand by your own. The bluntness can bruise, but hard times only forge you into something stronger.',
  },
  {
    image: 'a jewel',
    keys: ['Precision', 'Taste', 'Pride'],
    text: 'You have a fine eye and high standards, and whatever you finish is polished. Flaws bother you more than they should, and that’s where your taste comes from.',
  },
  {
    image: 'a great river',
    keys: ['Curiosity', 'Big ideas', 'Freedom'],
    text: 'You think big and find your way in unfamiliar country. Staying put makes you restless, yet every detour adds to what you know.',
  },
  {
    image: 'soaking rain',
    keys: ['Intuition', 'Empathy', 'Imagination'],
    text: 'You sense what people feel before they say it. You keep your own depths private and work like rain, unnoticed until things start to grow.',
  },
] satisfies typeof ko.DAY_MASTER;

/**
 * Keyed by the ten gods, the relation between a person's day master and the stem of the period.
 * The keys come in pairs by element: same as self, produced by self, controlled by self,
 * controlling self, producing self. For the tall tree, index 0 in DAY_MASTER, stems 0 to 9 give
 * the keys in exactly the order written here, so a day with the sun stem, index 2, is siksin. For
 * a yin day master the two in each pair trade places, so the key has to be worked out from the
 * relation and not taken from the stem's index.
 */
export const DAY = {
  bigyeon: {
    title: 'A day for allies',
    text: 'Friends and equals bring you luck. A job that’s heavy for one goes quickly once it’s shared.',
    tip: 'Invite someone into a task you meant to do alone.',
  },
  geopjae: {
    title: 'A day to keep your pace',
    text: 'Rivalry runs high, and money slips away when you try to keep up. You come out ahead by going at your own speed.',
    tip: 'Sleep on any promise that involves money.',
  },
  siksin: {
    title: 'A day for simple joys',
    text: 'Luck is in whatever you cook, make, or do for fun. The things you enjoy turn out better than the things you force.',
    tip: 'Make one meal the thing you really want to eat.',
  },
  sanggwan: {
    title: 'A day for bright ideas',
    text: 'Ideas come fast, and you have the words for them. Frank remarks cut deeper than you mean, so a kind tone wins.',
    tip: 'Turn one criticism into a suggestion before you say it.',
  },
  pyeonjae: {
    title: 'A day of open doors',
    text: 'Offers and money leads turn up through the people you run into. The luck holds as long as you don’t chase them all.',
    tip: 'Pick the most promising lead and follow it up.',
  },
  jeongjae: {
    title: 'A day when effort pays',
    text: 'Steady work is what brings in the reward. Sticking to the plan leaves more in your pocket than any long shot.',
    tip: 'List three jobs and finish them in order.',
  },
  pyeongwan: {
    title: 'A day for fewer yeses',
    text: 'Demands pile up, and most of them sound urgent. Taken one at a time, they’re well within your strength.',
    tip: 'Take a five-minute break after each thing you finish.',
  },
  jeonggwan: {
    title: 'A day for earning trust',
    text: 'Doing things properly gets you noticed and respected. Timing favors applications, meetings, and anything official.',
    tip: 'Show up ten minutes early for whatever matters most.',
  },
  pyeonin: {
    title: 'A day for good hunches',
    text: 'Your intuition is sharp, and your thinking runs deep. The clue to a stubborn problem comes when you’re alone.',
    tip: 'Write down the stray thought before it fades.',
  },
  jeongin: {
    title: 'A day when help comes',
    text: 'Luck comes through people who know more than you do. What you’ve been stuck on gives way once you ask.',
    tip: 'Take one question to someone with experience.',
  },
} satisfies typeof ko.DAY;

/**
 * Uses the same ten keys as DAY, so one calculation of the relation works for either table once it
 * is given the month's stem instead of the day's. Every title already says "A month", and a
 * heading that adds the period again would repeat it. The advice is sized to the period too: tips
 * ask for a weekend, a budget or a meeting, where those in DAY can be done within hours. Text
 * copied from one table to the other would need its time span changed.
 */
export const MONTH = {
  bigyeon: {
    title: 'A month for teaming up',
    text: 'People who want what you want are in your corner. Keep your own opinions, split the load, and a stalled plan gets moving.',
    tip: 'Sit down with a partner and agree on who does what.',
  },
  geopjae: {
    title: 'A month to spend less',
    text: 'Comparing yourself with others gets expensive. Stop spending for show, and the competitive itch becomes useful fuel.',
    tip: 'Set a limit for outings and gifts before the invitations come.',
  },
  siksin: {
    title: 'A month for your talents',
    text: 'Life loosens up, and what you do for love of it goes well. A casual hobby grows into something worth showing.',
    tip: 'Give a free weekend to something you’ve wanted to make.',
  },
  sanggwan: {
    title: 'A month for new methods',
    text: 'You keep seeing better ways to do things. Take the sting out of your honesty, and those ideas get a real hearing.',
    tip: 'Put the change you want on one page, with how it would work.',
  },
  pyeonjae: {
    title: 'A month of wider circles',
    text: 'Invitations multiply, and chances and money follow you around town. Plenty goes out as well as in, so be choosy.',
    tip: 'Meet the new people, but start two new things at most.',
  },
  jeongjae: {
    title: 'A month of steady gains',
    text: 'Patient effort adds up to something you can count. The tidier your budget and your plans, the better your money luck.',
    tip: 'Spend an afternoon going through your regular bills.',
  },
  pyeongwan: {
    title: 'A month to pace yourself',
    text: 'Duties grow and deadlines crowd together. Catch your breath between the hard stretches, and you finish more capable.',
    tip: 'Mark your days off on the calendar before anything else.',
  },
  jeonggwan: {
    title: 'A month of good standing',
    text: 'The promises you’ve kept come back as a good name. Reviews, approvals, and anything done by the book run smoothly.',
    tip: 'Clear your overdue forms and renewals in one sitting.',
  },
  pyeonin: {
    title: 'A month for deep thought',
    text: 'Your attention turns inward, and unfamiliar subjects pull at you. It looks slow from outside, but a new direction is forming.',
    tip: 'Keep one weekend unbooked and follow your curiosity.',
  },
  jeongin: {
    title: 'A month for learning',
    text: 'Good teachers are within reach, and what they show you sticks. A word from the right person gets paperwork moving, too.',
    tip: 'Ask someone you’d like to learn from to lunch.',
  },
} satisfies typeof ko.MONTH;

/**
 * The yearly counterpart, again under the same ten keys, with each title starting "A year". The
 * theme of a key stays the same across the three tables while the scale grows: jeongjae is effort
 * that pays on a day, steady gains in a month and a harvest in a year. A reader may see all three
 * at once, and the same key can come up for more than one period, so the wording differs enough
 * not to repeat itself. A change to one key's theme should be carried through all three.
 */
export const YEAR = {
  bigyeon: {
    title: 'A year of good company',
    text: 'You grow more independent and find equals to walk beside you. Friendships with fair give and take are the ones that last.',
    tip: 'Name your big goal, then look for people who share it.',
  },
  geopjae: {
    title: 'A year to guard your own',
    text: 'Competition picks up, and money tends to leave through friends. Be clear about your share, and a rival brings out your best.',
    tip: 'Put the terms of any partnership or loan in writing first.',
  },
  siksin: {
    title: 'A year when talent pays',
    text: 'What you’ve done for pleasure starts to bear fruit, and daily life is comfortable. A skill grown at leisure becomes an asset.',
    tip: 'Choose one hobby and take it far enough to share.',
  },
  sanggwan: {
    title: 'A year to break the mold',
    text: 'Your own voice gets stronger, and old rules start to pinch. Stay courteous with those in charge, and change works for you.',
    tip: 'Decide on one project to put out under your own name.',
  },
  pyeonjae: {
    title: 'A year of big chances',
    text: 'Your world widens, with offers and larger sums moving through it. The gains stay when you back one or two, not all.',
    tip: 'Decide early how much you’ll put into anything new.',
  },
  jeongjae: {
    title: 'A year of harvest',
    text: 'Long, careful work comes back as income and security. Money luck builds row by row, with no need for a bold stroke.',
    tip: 'Set a savings goal and pay into it first.',
  },
  pyeongwan: {
    title: 'A year to build strength',
    text: 'Heavy tasks and real pressure put you in training. Like iron at the forge, you toughen best with time to cool between rounds.',
    tip: 'Sort the duties you must carry from those you can set down.',
  },
  jeonggwan: {
    title: 'A year of recognition',
    text: 'The trust you’ve built turns into standing. Luck favors titles, public roles, and making things official.',
    tip: 'Put your name forward for one position of responsibility.',
  },
  pyeonin: {
    title: 'A year to change course',
    text: 'You take stock of the road so far and reset your direction. Intuition guides you well in a field few others choose.',
    tip: 'Commit to exploring the subject that keeps calling you back.',
  },
  jeongin: {
    title: 'A year of mentors',
    text: 'Someone wiser is ready to back you, and study and documents go your way. The help you accept becomes your foundation.',
    tip: 'Enroll in the course or certificate you’ve been considering.',
  },
} satisfies typeof ko.YEAR;

/**
 * Each value starts in lowercase with a noun phrase and then adds a full sentence, so the caller
 * has to put the opening words in front; shown alone, it would look cut off. The keys name how the
 * period's branch meets the day branch. For a rat day branch, ox is hap, dragon and monkey are
 * samhap, horse is chung, and rat itself is same. That accounts for five of the twelve branches;
 * the other seven have no entry, so a lookup must allow for finding nothing and leave the line
 * out.
 */
export const BRANCH_LINE = {
  hap: 'energy that pairs with your day branch, your own seat in the chart. You and those closest to you fall into step.',
  samhap:
    'energy that sides with your day branch, your own seat in the chart. Support for your plans is easier to find.',
  chung:
    'energy that clashes with your day branch, your own seat in the chart. Things get rearranged, so have a backup for what matters.',
  same: 'energy that matches your day branch, your own seat in the chart. Your strengths show more clearly, and so does your stubborn side.',
} satisfies typeof ko.BRANCH_LINE;

/**
 * Full labels for ten areas. The keys are the identifiers shared with CAT_SHORT and, apart from
 * total, with LUCK, so only the text on the right is meant for readers. The total entry is an
 * overall heading and has no readings of its own. Code that walks these keys to fetch readings
 * must therefore leave total out, or it will look up an entry that doesn't exist.
 */
export const CAT_NAMES = {
  total: 'Overall',
  love: 'Love',
  money: 'Money',
  business: 'Business',
  career: 'Career',
  study: 'Study & exams',
  people: 'Relationships',
  family: 'Family',
  travel: 'Travel & moving',
  condition: 'Wellbeing',
} satisfies typeof ko.CAT_NAMES;

/**
 * Shorter labels for tight spaces, under the same keys and in the same order as CAT_NAMES. Only
 * three differ: Study for "Study & exams", People for "Relationships" and Travel for "Travel &
 * moving". The other seven are repeated word for word, so renaming one of those means changing it
 * in both tables. A new area needs a label in each of them as well.
 */
export const CAT_SHORT = {
  total: 'Overall',
  love: 'Love',
  money: 'Money',
  business: 'Business',
  career: 'Career',
  study: 'Study',
  people: 'People',
  family: 'Family',
  travel: 'Travel',
  condition: 'Wellbeing',
} satisfies typeof ko.CAT_SHORT;

/**
 * Nine areas, each with three levels, and two interchangeable sentences per level, which makes 54
 * readings. The caller decides the level and which of the two to show; no score limits are kept
 * here. Each level has one tip, chosen by the same level key. The watch line is separate from the
 * levels and always opens with "If", so it holds true whatever the reading was. It gives the same
 * advice as the caution tip, such as the separate account under money, so showing both together
 * would say it twice, and an edit to one usually calls for the other.
 */
export const LUCK = {
  love: {
    good: [
      'Love is on a good run. Making the first move goes well, with someone new or someone longtime.',
      'Your charm is at its brightest, and affection lands just as you mean it. Romance has room to grow.',
    ],
    normal: [
      'Love is calm and comfortable. Listening brings you closer than any grand gesture.',
      'Affection grows on ordinary things: a shared meal, a kept plan, an old joke.',
    ],
    caution: [
      'In love, a passing remark can sting more than it should. Ask what was meant before you guess.',
      'Romance loses its timing when your heart runs ahead. Don’t press for an answer.',
    ],
    watch: 'If something stings, let your feelings settle before you decide anything about love.',
    tip: {
      good: 'Say how you feel in plain words.',
      normal: 'Give someone you’re fond of your full attention.',
      caution: 'Let feelings settle before you decide anything about love.',
    },
  },
  money: {
    good: [
      'Money luck is strong. Effort turns into income, and saving feels rewarding for once.',
      'Cash flows your way. It’s a fine time to collect what you’re owed or ask for a better price.',
    ],
    normal: [
      'Income and spending are about even. A budget decides which one comes out ahead.',
      'Money luck favors a careful eye. Find one leak, and you’ve found your savings.',
    ],
    caution: [
      'Impulse buys are tempting. Leave things in the cart for a day.',
      'Generosity can outrun your wallet. Know your limit before you lend or pick up the check.',
    ],
    watch: 'If a surprise bill would worry you, keep some money in a separate account.',
    tip: {
      good: 'Move part of whatever comes in straight to savings.',
      normal: 'Cancel a subscription you’ve stopped using.',
      caution: 'Keep your emergency money in a separate account.',
    },
  },
  business: {
    good: [
      'Business has the wind behind it. Customers bring customers, and new deals open up.',
      'The timing is right for a venture you’ve prepared. Pitches and negotiations go your way.',
    ],
    normal: [
      'Business is steady, and repeat customers are your best luck.',
      'Sales hold level. You gain more by improving what you offer than by adding to it.',
    ],
    caution: [
      'Handshake deals get remembered two different ways. Write the terms down, even between friends.',
      'Grow a business too fast, and the costs arrive first. Test on a modest scale before you commit.',
    ],
    watch: 'If you’re about to sign, have a professional explain any clause you don’t follow.',
    tip: {
      good: 'Take your strongest offer to the client in person.',
      normal: 'Fix the one thing customers mention most.',
      caution: 'Have a professional explain any clause you don’t follow.',
    },
  },
  career: {
    good: [
      'Your work gets noticed by the right people. Speak up with the proposal you’ve been holding back.',
      'Career luck is rising. You have credit with those above you, so reach for the role you want.',
    ],
    normal: [
      'Work goes as planned. You earn more credit by finishing things than by starting new ones.',
      'You’re on firm ground at work. The routine jobs you do well are building your name.',
    ],
    caution: [
      'Friction with a boss is the snag at work. An early progress report heads off most of it.',
      'The workload swells, and mistakes creep in. Confirm the scope and the deadline before you agree.',
    ],
    watch: 'If you disagree at work, raise it in private with your facts ready.',
    tip: {
      good: 'Make known what you’ve achieved and what you want next.',
      normal: 'Keep a running list of the work you’ve completed.',
      caution: 'Raise objections at work in private, with your facts ready.',
    },
  },
  study: {
    good: [
      'Studying clicks. Your focus lasts, and hard material goes in on the first or second try.',
      'What you’ve learned is there when you need it. The timing is excellent for an exam or a license.',
    ],
    normal: [
      'You get back from study about what you put in. Short, regular sessions beat cramming.',
      'You learn at your usual speed. Review is where the extra points are.',
    ],
    caution: [
      'Your mind wanders off the page when you study. Break the material into short pieces.',
      'On tests, careless slips cost more than hard questions do. Save time to check your answers.',
    ],
    watch: 'If your mind wanders, leave your phone in another room while you study.',
    tip: {
      good: 'Start with the subject you’ve been avoiding.',
      normal: 'Redo only the questions you got wrong.',
      caution: 'Leave your phone in another room while you study.',
    },
  },
  people: {
    good: [
      'You’re lucky in people. Conversation flows, and one introduction leads to the next.',
      'Friends gather around you. It’s a good time to mend a friendship or ask a favor.',
    ],
    normal: [
      'Friendships are easy and familiar. Old friends do more for you than new contacts.',
      'People are easy to talk to. Say hello first, and the conversation looks after itself.',
    ],
    caution: [
      'Words get twisted as they pass among friends. Hear the gossip if you must, but don’t carry it.',
      'A joke can land badly with a friend. Clear it up face to face, and it’s soon forgotten.',
    ],
    watch: 'If a rumor reaches you, check it with the person it’s about.',
    tip: {
      good: 'Be the one who gets everyone together.',
      normal: 'Send a short note to a friend you’ve lost track of.',
      caution: 'Check a secondhand story with the person it’s about.',
    },
  },
  family: {
    good: [
      'Home is a happy place to be. The more the family gathers, the more there is to laugh about.',
      'Family is a real source of strength. A household decision you’ve put off comes together well.',
    ],
    normal: [
      'Home is peaceful, and meals together are what keep it that way.',
      'Everyone in the family is busy, and the bond holds. Ask a question, and they’ll talk.',
    ],
    caution: [
      'With family, concern comes out sounding like nagging. Start with thanks, and voices stay low.',
      'Chores fall unevenly at home, and resentment builds. Divide them again before anyone boils over.',
    ],
    watch: 'If voices rise at home, leave old grievances out of it.',
    tip: {
      good: 'Set a date for a family meal.',
      normal: 'Call a relative when there’s nothing to discuss.',
      caution: 'Leave old grievances out of a family argument.',
    },
  },
  travel: {
    good: [
      'The road is lucky for you. It’s a great time to plan a trip or a move.',
      'Fortune improves the farther you roam. Unfamiliar places hold welcome surprises.',
    ],
    normal: [
      'Trips go to plan if there is one. Familiar places are luckier than new ones.',
      'Travel goes well with a little slack. Start early, and getting there is half the fun.',
    ],
    caution: [
      'Delays and changed connections are the snag in travel. Leave early, and they cost you little.',
      'A rushed trip or move leaves things behind. Pack from a list.',
    ],
    watch: 'If you’re going away, look twice at the dates and times on your bookings.',
    tip: {
      good: 'Choose a place you’ve wanted to see and pick the dates.',
      normal: 'Book the way back along with the way there.',
      caution: 'Look twice at the dates and times on your bookings.',
    },
  },
  condition: {
    good: [
      'You feel light and full of energy. A new exercise habit takes hold well.',
      'Your stamina is high, and a short rest brings a second wind.',
    ],
    normal: [
      'Your energy is even. Regular sleep keeps it so.',
      'You have the strength for what you need to do. Meals on time keep it from dipping.',
    ],
    caution: [
      'Tiredness builds before you notice it. Rest ahead of needing to.',
      'Overfill the calendar, and tiredness catches up with you. Drop the late nights first.',
    ],
    watch: 'If you’re often tired, move your bedtime up by half an hour.',
    tip: {
      good: 'Choose one kind of exercise and keep its time free.',
      normal: 'Put a walk on the calendar like any other date.',
      caution: 'Move your bedtime up by half an hour.',
    },
  },
} satisfies typeof ko.LUCK;

/**
 * A pair of keywords for each of the ten gods, lowercase and joined by a middle dot, short enough
 * to stand beside a label where the full readings would not fit. The keys are those of DAY, MONTH
 * and YEAR, so the value that picks a reading also picks its keywords: pyeonjae gives "big deals ·
 * activity" along with "A day of open doors". The dot is part of the string, so code that wants
 * the two words separately has to split on it, and a changed separator would break that.
 */
export const GOD_KEYWORD = {
  bigyeon: 'peers · independence',
  geopjae: 'rivalry · sharing',
  siksin: 'joy · creation',
  sanggwan: 'expression · change',
  pyeonjae: 'big deals · activity',
  jeongjae: 'diligence · saving',
  pyeongwan: 'challenge · pressure',
  jeonggwan: 'honor · duty',
  pyeonin: 'intuition · turning points',
  jeongin: 'learning · support',
} satisfies typeof ko.GOD_KEYWORD;
