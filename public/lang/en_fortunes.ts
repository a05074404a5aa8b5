import type * as ko from './ko.ts';

export const ELEMENT_INFO = [
  { power: 'the power to grow and reach out', color: 'green', dir: 'east', nums: [3, 8] },
  { power: 'the power to shine and express', color: 'red', dir: 'south', nums: [2, 7] },
  { power: 'the power to hold steady and embrace', color: 'yellow', dir: 'center', nums: [5, 10] },
  { power: 'the power to decide and refine', color: 'white', dir: 'west', nums: [4, 9] },
  { power: 'the power to think and flow', color: 'black or navy', dir: 'north', nums: [1, 6] },
] satisfies typeof ko.ELEMENT_INFO;

export const balanceLine = ((strong, most, weak, least) =>
  `${strong} is strongest with ${most} and ${weak} is weakest with ${least}.`) satisfies typeof ko.balanceLine;

export const balanceMore = ((strong, weak) =>
  `You have plenty of ${strong}. Build up ${weak}, and the two even out.`) satisfies typeof ko.balanceMore;

export const balanceTip = ((weak, info) =>
  `${weak} likes ${info.color} and the ${info.dir}. A mug in that color or a seat over there will do.`) satisfies typeof ko.balanceTip;

export const DAY_MASTER = [
  {
    image: 'a tall tree',
    keys: ['Drive', 'Responsibility', 'Leadership'],
    text: 'Low ceilings bother you, and so do long talks about who goes first. Your hand is already in the air.',
  },
  {
    image: 'a bending wildflower',
    keys: ['Tact', 'Charm', 'Staying power'],
    text: 'You bend, and people take it for a yes. A week later there you are, flowering in the crack you picked.',
  },
  {
    image: 'the sun',
    keys: ['Warmth', 'Openness', 'Energy'],
    text: 'Rooms get louder when you walk in. You’re bad at secrets, and just as bad at holding a grudge past lunch.',
  },
  {
    image: 'a candle',
    keys: ['Care', 'Focus', 'Insight'],
    text: 'Who takes oat milk, who’s waiting for a call: you remember. You shine up close, one person at a time.',
  },
  {
    image: 'a mountain',
    keys: ['Steadiness', 'Patience', 'Trust'],
    text: 'People set their worries down beside you and go home lighter. You take your time, and shouting has never hurried you.',
  },
  {
    image: 'a crop field',
    keys: ['Generosity', 'Good sense', 'Thrift'],
    text: 'There’s a snack in your bag and a chair for one more. Everybody’s plans grow well near you, so keep a row for your own.',
  },
  {
    image: 'raw ore',
    keys: ['Decisiveness', 'Loyalty', 'Grit'],
    text: 'You’ve ordered while the others are still reading the menu. Blunt, sure, and the first one they call when a door is stuck.',
  },
  {
    image: 'a jewel',
    keys: ['Precision', 'Taste', 'Pride'],
    text: 'You straighten a crooked picture, then say hello. Friends like your eye best when it’s on the picture.',
  },
  {
    image: 'a great river',
    keys: ['Curiosity', 'Big ideas', 'Freedom'],
    text: 'Ask you about soup and the talk ends up in Portugal. Wide water likes a bank or two, so put the plan on paper.',
  },
  {
    image: 'soaking rain',
    keys: ['Intuition', 'Empathy', 'Imagination'],
    text: 'What people don’t say, you hear anyway. You soak in without a sound, and later on everything’s green.',
  },
] satisfies typeof ko.DAY_MASTER;

export const DAY = {
  bigyeon: {
    title: 'A day for extra hands',
    text: 'A bedsheet wins every fight against one person. Free hands are close by, so hold out a corner.',
    tip: 'Ask for company on one errand you usually run alone.',
  },
  geopjae: {
    title: 'Stay-in-your-line day',
    text: 'The other checkout line speeds up when you look at it. Stay in yours; the milk gets home either way.',
    tip: 'Read the receipt while you’re still at the counter.',
  },
  siksin: {
    title: 'A good-sandwich day',
    text: 'A sandwich tastes better cut corner to corner. Whatever you make for fun comes out well, crumbs and all.',
    tip: 'Make something nobody asked for, just to see it.',
  },
  sanggwan: {
    title: 'A day to speak up',
    text: 'The perfect reply usually arrives on the stairs, an hour late. Yours comes on time, if a little sharp.',
    tip: 'Start with what you like, then say what you’d change.',
  },
  pyeonjae: {
    title: 'A day for chance finds',
    text: 'Guitar lessons, lost cat, free piano. Offers turn up in passing, on boards you’ve walked by for years.',
    tip: 'Follow up on the offer you like best and let the others go.',
  },
  jeongjae: {
    title: 'A keep-at-it day',
    text: 'Nobody claps for stamp six on a coffee card. Steady going suits you, and ten is the free one.',
    tip: 'Do the chore you keep copying onto new lists.',
  },
  pyeongwan: {
    title: 'A day to make two trips',
    text: 'All the groceries in one go: you’ve tried it, and so have the eggs. Requests pile up, so walk twice.',
    tip: 'Drink a glass of water between one job and the next.',
  },
  jeonggwan: {
    title: 'A day they count on you',
    text: 'Strangers ask you to watch their bags, and they’re right to. Your word is good, even at a front desk.',
    tip: 'Keep one promise a little earlier than you said.',
  },
  pyeonin: {
    title: 'A window-seat day',
    text: 'What did you work out the last time you missed your stop? Bus windows are good for thinking.',
    tip: 'Keep your phone in your pocket for one whole ride.',
  },
  jeongin: {
    title: 'A day to ask the way',
    text: 'Ask one person for directions and the whole corner joins in. Help comes easily, with plenty of pointing.',
    tip: 'Thank someone for a thing they taught you long ago.',
  },
} satisfies typeof ko.DAY;

export const MONTH = {
  bigyeon: {
    title: 'A side-by-side month',
    text: 'Two cooks get along in one kitchen if each has a pot. Work near good people, and stir your own.',
    tip: 'Have dinner with the same good company every week.',
  },
  geopjae: {
    title: 'Name-on-the-yogurt month',
    text: 'In a shared fridge, yogurt belongs to the hungriest. Label what’s yours, starting with your evenings.',
    tip: 'Ask for one thing back that you lent out long ago.',
  },
  siksin: {
    title: 'Month of the good cups',
    text: 'The good cups are saved for someone important. Use one yourself, then see what else you’ve been saving.',
    tip: 'Leave your half-finished hobby where you can see it.',
  },
  sanggwan: {
    title: 'A month to move the bed',
    text: 'Turn the bed around and the whole room is new, dust included. Your ideas want that kind of space.',
    tip: 'Let a sharp message sit overnight with no address on it.',
  },
  pyeonjae: {
    title: 'A month to pick a color',
    text: 'Six paint samples on the wall, and it’s still beige. Offers keep coming, so pick one and get a roller.',
    tip: 'For every new yes, decide what you’ll drop.',
  },
  jeongjae: {
    title: 'A put-it-back month',
    text: 'Where do the scissors live? Give each thing an address, and the work nearly does itself.',
    tip: 'Plan the week on one sheet of paper and stick it up.',
  },
  pyeongwan: {
    title: 'A second-pancake month',
    text: 'The first pancake flops, and breakfast goes on. Deadlines sit close together, so do the bad draft early.',
    tip: 'Cross out one square on the calendar and rest in it.',
  },
  jeonggwan: {
    title: 'A month to open the mail',
    text: 'Official matters run smoothly. The envelope with the window is rarely as bad as a week of avoiding it.',
    tip: 'Put your important papers in one folder and label it.',
  },
  pyeonin: {
    title: 'A mystery-key month',
    text: 'You own a key that fits nothing, and you’ll never throw it out. Treat a stray interest the same way.',
    tip: 'Look up one thing you’ve always pretended to know.',
  },
  jeongin: {
    title: 'A month of good teachers',
    text: 'The best recipe has a note from someone who burned it first. Teachers like that are easy to find.',
    tip: 'Take the class, or at least borrow the book.',
  },
} satisfies typeof ko.MONTH;

export const YEAR = {
  bigyeon: {
    title: 'A year to share the ride',
    text: 'On a long drive, one steers, one picks songs, and one eats the chips. You’ll want company for this one.',
    tip: 'Call the friend you’d phone from a broken-down car.',
  },
  geopjae: {
    title: 'Year of the good rival',
    text: 'You play better tennis against someone who hits back. Enjoy the rival, and go home with your own racket.',
    tip: 'Put every money promise between friends in writing.',
  },
  siksin: {
    title: 'A bumper-crop year',
    text: 'Plant a few tomatoes and you end up leaving bags on doorsteps. What you like doing grows the same way.',
    tip: 'Give away the first thing you make.',
  },
  sanggwan: {
    title: 'A year to cut across',
    text: 'Every park has a path made by people who ignored the paved one. Go your way, and say sorry to the grass.',
    tip: 'Try the idea first and explain it afterward.',
  },
  pyeonjae: {
    title: 'A year for a bigger map',
    text: 'The map in your head has three roads and a supermarket. More turns up the farther you go, so add a road.',
    tip: 'Say hello in a place where nobody knows you.',
  },
  jeongjae: {
    title: 'The year the boots fit',
    text: 'New boots pinch, and then one morning you forget you’re wearing them. Good routines wear in the same way.',
    tip: 'Keep one habit going past the boring part.',
  },
  pyeongwan: {
    title: 'A year to pack light',
    text: 'Uphill, you notice every spoon you didn’t need to bring. Take less on, and the climb does you good.',
    tip: 'Plan the rest stops first, then the climb.',
  },
  jeonggwan: {
    title: 'Your front-row year',
    text: 'In group photos you stand at the back or hold the camera. There’s a place for you up front, so take it.',
    tip: 'Sign your name to work you’re proud of.',
  },
  pyeonin: {
    title: 'A change-of-course year',
    text: 'Sailors change course all day, and nobody calls it quitting. Turn a little toward what puzzles you.',
    tip: 'Drop one plan you only keep out of habit.',
  },
  jeongin: {
    title: 'A year of good shade',
    text: 'The tree you sit under was planted by someone you never met. Lean back. That’s what it’s for.',
    tip: 'Learn one thing well enough to teach it.',
  },
} satisfies typeof ko.YEAR;

export const BRANCH_LINE = {
  hap: 'energy that pulls its chair up to yours. Write to someone you miss; it’s been long enough.',
  samhap: 'energy that joins your side of the table. There’s backing for what you want to do.',
  chung: 'energy that wants the seat you’re in. Plans get moved around, so leave some elbow room.',
  same: 'energy cut from the same cloth as yours. Your own colors show, a little brighter than usual.',
} satisfies typeof ko.BRANCH_LINE;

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

export const LUCK = {
  love: {
    good: [
      'Say the line you’d usually delete. Talk comes easily, and so does laughing at the same bad movie.',
      'You’re at your most charming when you forget to try. Wear the comfortable shoes.',
    ],
    normal: [
      'No grand gestures needed. A walk to the corner store counts as a date.',
      'Romance is in its slippers: comfortable, and not about to go dancing.',
    ],
    caution: [
      'If you’d like flowers, say “flowers.” Guessing games are for parties.',
      'A late reply can grow a whole novel in your head. Ask what happened before you write chapter two.',
    ],
    tip: {
      good: 'Send someone a song and say why it’s for them.',
      normal: 'Ask “what made you laugh lately?” and just listen.',
      caution: 'Leave the big talk until you’ve both eaten.',
    },
  },
  money: {
    good: [
      'Numbers behave, and so do you. It’s a good stretch for comparing prices and paying things off.',
      'Money in an old pocket is a gift from a younger you. Put something aside for the next one.',
    ],
    normal: [
      'What comes in about matches what goes out, and that’s a respectable kind of boring.',
      'How many of your loyalty cards are for shops that closed? Clear out the wallet and see what’s left.',
    ],
    caution: [
      'Impulse buys are tempting. Leave things in the cart for a day.',
      'Free trials have excellent memories and hope you don’t. Write the last day on the fridge.',
    ],
    tip: {
      good: 'Pay the smallest bill first and enjoy crossing it off.',
      normal: 'Guess what you spent last week and look it up.',
      caution: 'Carry the cash you need and leave the card at home.',
    },
  },
  business: {
    good: [
      'The shop bell keeps ringing. Deals move along, so have your prices and your pen ready.',
      'Word gets around faster than any ad. Follow up while people still remember your name.',
    ],
    normal: [
      'Trade is quiet, like a diner at three in the afternoon. Who’s low on ketchup?',
      'The regulars keep the lights on. Learn one more name and one more usual order.',
    ],
    caution: [
      '“We’ll work out the details later” is an expensive sentence. Work them out over the first coffee.',
      'A big order is flattering right up to the loading dock. Count the boxes first.',
    ],
    tip: {
      good: 'Call back one person who once said “maybe later.”',
      normal: 'Stand where your customers stand and look around.',
      caution: 'Read the small print out loud, all of it.',
    },
  },
  career: {
    good: [
      'You explain a thing once, and the nods are real. Put your name down for the job you’ve been eyeing.',
      'Your work speaks up for you. All you have to add is “yes, that was me.”',
    ],
    normal: [
      'Nothing is on fire. Enjoy the rare sound of a list getting shorter.',
      'It’s the kind of work you could do with the radio on, and maybe you should.',
    ],
    caution: [
      '“Quick question” is rarely either. Write it down, finish what you’re doing, then answer.',
      'Either two people think it’s their job, or nobody does. Ask out loud who’s doing it.',
    ],
    tip: {
      good: 'Tell your boss about one thing that went right.',
      normal: 'Leave yourself a note about where to start next.',
      caution: 'Look twice at who else gets the message.',
    },
  },
  study: {
    good: [
      'Things stick, even the names of rivers. Do the hard chapter while your head is in the mood.',
      'The question you skipped suddenly makes sense. Go back for it, and for its friends.',
    ],
    normal: [
      'A page, a yawn, another page. It’s going in all the same.',
      'Close the book and say it back. You know more than you think and less than the highlighter suggests.',
    ],
    caution: [
      'The desk has never been cleaner, which is a bad sign. Open the book first and tidy as a reward.',
      'Exam questions love the word “not.” Read each one twice, down to the last word.',
    ],
    tip: {
      good: 'Teach one idea to whoever’s in the room.',
      normal: 'Do five problems, then get up.',
      caution: 'Set a timer for ten minutes and start in the middle.',
    },
  },
  people: {
    good: [
      'Names stay in your head for once, and people light up when you use them.',
      'Conversations run long in the nicest way. Stay for the part after “well, I should go.”',
    ],
    normal: [
      'Small talk will do. The dog, the parking, the price of eggs: all good ground.',
      'The group chat is busy with nothing much. One thumbs-up from you keeps your chair warm.',
    ],
    caution: [
      'Save the joke for someone who can see your face. By text, it arrives without its eyebrows.',
      'Somebody wants you to take sides about a thing you missed. Offer coffee instead of an opinion.',
    ],
    tip: {
      good: 'Introduce two people who ought to know each other.',
      normal: 'Wave to one neighbor you’ve never spoken to.',
      caution: 'Ask “advice or company?” and go by the answer.',
    },
  },
  family: {
    good: [
      'Everyone ends up in the kitchen, as usual. It’s a good place to raise the plan you’ve been saving.',
      'An old family story gets told again, longer this time. Ask who else was there.',
    ],
    normal: [
      'The remote is missing and somebody’s sitting on it. Home is its usual self.',
      'Family news arrives in the wrong order, but it all arrives. Call back and get the middle part.',
    ],
    caution: [
      'The dishwasher can be loaded two ways, and both are correct. Let this one go.',
      'Old arguments know where you live. Change the subject, or better, change the room.',
    ],
    tip: {
      good: 'Phone a relative for no reason at all.',
      normal: 'Take over one chore that isn’t yours and keep it a secret.',
      caution: 'Say “you may be right” once, and mean it a little.',
    },
  },
  travel: {
    good: [
      'Green lights, empty seats, a short line at the counter. Go while things are moving.',
      'Getting lost goes well. The wrong street has the better view.',
    ],
    normal: [
      'You get there about when you said you would. The snacks won’t last the first half hour.',
      'Every suitcase holds one shirt that comes home unworn. Which one is it?',
    ],
    caution: [
      'The schedule has opinions of its own. Check the departure time twice and bring something to read.',
      'Moving anything big? Measure the door first, then the stairs, then the thing.',
    ],
    tip: {
      good: 'Pick a seat on the side you never sit on.',
      normal: 'Send your arrival time to whoever’s waiting.',
      caution: 'Take a photo of where you parked.',
    },
  },
  condition: {
    good: [
      'You’re up before the alarm and not even angry about it. Spend the extra energy on something silly.',
      'Second wind shows up early and brings friends. Walk the long way, if your shoes agree.',
    ],
    normal: [
      'Your battery sits at 60 percent, which is plenty for ordinary use.',
      'You’re neither a lion nor a sofa. Eat something warm and carry on.',
    ],
    caution: [
      'Everything feels harder on five hours of sleep and no lunch. Fix those two before the rest.',
      'Your shoulders are up by your ears again. Let them drop, and put down that bag.',
    ],
    tip: {
      good: 'Go outside for ten minutes while you feel like it.',
      normal: 'Stretch the way cats do, one end at a time.',
      caution: 'Lay out your pajamas before dinner.',
    },
  },
} satisfies typeof ko.LUCK;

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
