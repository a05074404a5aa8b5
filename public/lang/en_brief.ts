import { MASCOT } from './en_home.ts';
import { FMT } from './en_ui.ts';
import type * as ko from './ko.ts';

export const APPINTRO = { sub: 'Velmo reads your fortune today', skip: 'Skip' } satisfies typeof ko.APPINTRO;

export const BRIEF = {
  hi: (part, name) => `${part}, ${name}!`,
  parts: {
    morning: 'Good morning',
    noon: 'Good afternoon',
    evening: 'Good evening',
    night: 'Good to see you',
  },
  attend: (beans, streak) => `🫘 +${beans} beans for stopping by${streak >= 2 ? ` · ${FMT.streak(streak)}` : ''}`,
  bonus: beans => `🎉 +${beans} for 7 days in a row`,
  score: (score, title) => `Today gets ${score} points and the headline “${title}.”`,
  bestT: 'Shining today',
  timeT: 'Best time of day',
  luckyT: 'Lucky today',
  missionT: 'One thing to do',
  careT: 'Go easy here',
  time: (block, hours) => `${block}, ${hours}`,
  lucky: (color, n, dir) => `The color ${color}, the number ${n}, and the ${dir}`,
  listen: '🔊 Listen',
  more: 'Read more',
  close: 'Great!',
  noFairy: 'Pick a guardian fairy of your own at the fairy house ›',
} satisfies typeof ko.BRIEF;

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
      `Your chart could use some ${element}, and here it comes. The missing puzzle piece was under the couch.`,
  ],
  over: [
    '🌊',
    element => `Extra ${element}`,
    (_, element) => `You have plenty of ${element}, and today adds to the pile. Give everything one extra beat.`,
  ],
};

const mean: typeof ko.BRIEFX.mean = {
  bigyeon: 'Picture a second oar in the water: you pull, and somebody keeps the stroke.',
  geopjae: 'Somebody has to take the last slice, and you find out fast what you want and what you’ll share.',
  siksin: 'It ties an apron on you and takes the clock off the wall.',
  sanggwan: 'Think of a shaken soda: ideas come out fizzing, and a few hit the ceiling.',
  pyeonjae: 'Wear something with pockets. Odds and ends come your way, and a few are keepers.',
  jeongjae: 'It works like a piggy bank: nothing big goes in, and the rattle keeps getting deeper.',
  pyeongwan: 'Scary name, kettle energy: first the pressure, then something hot to drink.',
  jeonggwan: 'Things like to be done in order, and for once they let you.',
  pyeonin: 'Like a flashlight in an attic, it finds what everybody walked past in daylight.',
  jeongin: 'It’s a hand on the back of your bicycle seat: you can wobble and still get there.',
};

const act: typeof ko.BRIEFX.act = {
  bigyeon: { d: ['Eat with somebody', 'Swap a chore with a friend'], h: 'Solo heroics' },
  geopjae: { d: ['Set a spending limit', 'Name your share out loud'], h: 'Keeping score' },
  siksin: { d: ['Eat sitting down', 'Hum while you work'], h: 'Reading the reviews' },
  sanggwan: { d: ['Write down the odd idea', 'Ask “why not?” once'], h: 'Winning the argument' },
  pyeonjae: { d: ['Run errands on foot', 'Chat with whoever’s in line'], h: 'The sock drawer' },
  jeongjae: { d: ['Refill what’s nearly empty', 'Check one bill'], h: 'Window-shopping' },
  pyeongwan: { d: ['Cut the list to three', 'Turn in early'], h: 'Favors you can decline' },
  jeonggwan: { d: ['Arrive with time to spare', 'Return what you borrowed'], h: 'Bending the rules' },
  pyeonin: { d: ['Follow one “I wonder”', 'Read the footnotes'], h: 'The loud party' },
  jeongin: { d: ['Ask the beginner’s question', 'Take notes by hand'], h: 'Guessing your way through' },
};

const meet = [
  [
    'Redwoods have shallow roots and stand by holding on to each other. Somebody’s roots are close to yours, {n}.',
    'Some pinecones open only in the heat. Whatever you’ve been sitting on, {n}, say it out loud.',
    'Jays bury acorns, forget a few, and there’s your oak grove. Check the spots you’ve stopped thinking about, {n}.',
    'Given time, a tree grows right around the fence wire. No need to push at what’s in your way, {n}.',
    'Leave a willow twig in a jar of water, and it grows its own roots. What you need is already in the jar, {n}.',
  ],
  [
    'Birch bark lights even when it’s wet. Whatever you’re trying to start, {n}, there’s good kindling around.',
    'Any camper knows that one log goes out and two keep burning. Go sit by your second log, {n}.',
    'The vines on Mount Etna grow in what the volcano threw out. Even your leftovers make good soil, {n}.',
    'Morning sun makes a tin roof tick and stretch. Stubborn things loosen up around you, {n}.',
    'The sun never argues with fog, and by eleven the fog is gone. Just keep shining at it, {n}.',
  ],
  [
    'A tree root lifts the sidewalk an inch at a time. Give a little early, {n}, and nothing has to crack.',
    'A stone wall stays warm for hours after sunset. Old kindness keeps like that, {n}, so lean back.',
    'It takes two hills to make a valley, and that’s where people build the town. Stand near someone solid, {n}.',
    'Now and then, a plowed field hands up a Roman coin. Turn over some old ground, {n}, and see what shines.',
    'Dig a hollow, and the rain finds it, and then the ducks do. Make the room first, {n}.',
  ],
  [
    'Let an ax fall along the grain, and the log opens by itself. Look before you swing, {n}.',
    'Every iron meteorite in a museum got there through fire. You’re tougher than the trip, {n}.',
    'Garnets grow in the dark, with a whole mountain to keep them safe. Somebody has your back like that, {n}.',
    'One pipe of a wind chime can’t play a thing. Hang around with the others, {n}, and wait for a breeze.',
    'A cold tin cup pulls water out of plain air. You do that with ideas, {n}, so keep a napkin handy.',
  ],
  [
    'On the plains, you find the creek by its line of cottonwoods. People can tell where you’ve been, {n}: things grow.',
    'A hot spring is plain water that went near a fire, and even monkeys climb in. Go where it’s warm, {n}.',
    'When a river meets a hill, it bends, and the bend is where everyone picnics. Going around is fine, {n}.',
    'Nobody looks at a gutter until the rain barrel is full. You have people like that behind you, {n}.',
    'Two raindrops on a window touch and run down twice as fast. Find someone headed your way, {n}.',
  ],
] satisfies typeof ko.BRIEFX.meet;

export const BRIEFX = {
  lead: fairy => `${fairy} brought today’s reading, and it has your name on it.`,
  up: points => `Up ${points} from yesterday`,
  down: points => `Down ${points} from yesterday`,
  flat: 'Same score as yesterday',
  weekBest: 'the best of the next 7 days',
  weekRank: (rank, weekday, best) =>
    `ranks ${rank}${{ 2: 'nd', 3: 'rd' }[rank] ?? 'th'} in the next 7 days · best is ${weekday} (${best} pts)`,
  whyT: () => 'Why a day like this? It’s in your chart',
  meL: n => `You · ${n}`,
  dayL: (m, d) => `Today · ${FMT.month(m)} ${d}`,
  born: (_, mine, day) => `You were born as ${mine}, and today ${day === mine ? 'your own kind' : day} comes to visit.`,
  god: (_, god, meaning) => `In old Saju terms, today is your “${god}” day. ${meaning}`,
  meet,
  mean,
  starsT: () => 'Stars out for you today',
  starsNone: 'No special star, just a calm sky. On days like this, your usual routine does the heavy lifting.',
  stars,
  doT: 'Good to do today',
  holdT: 'Can wait until tomorrow',
  act,
  timeWhy: keyword => `a time of ${keyword.replace(' · ', ' and ')}`,
  tmT: 'A peek at tomorrow',
  tm: (title, difference) =>
    `Tomorrow’s headline: “${title}.” ${
      difference > 0
        ? 'It has more go in it than today.'
        : difference < 0
          ? 'It’s calmer than today, with room for a rest.'
          : 'It picks up right where today leaves off.'
    }`,
  tmStar: (_, star) => `The “${star}” star will be out.`,
  tmEnd: fairy => `${fairy} will bring you the whole story in the morning.`,
} satisfies typeof ko.BRIEFX;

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

export const TOUR = {
  again: '? Show guide',
  skip: 'Skip',
  next: 'Next ›',
  done: 'Got it',
  end: 'You can see this again anytime with "? Show guide"',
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
    s6: animal =>
      `The zodiac’s <b>twelve animals</b> live down here. The one on the far right is yours: the <b>${animal}</b>.`,
    s7h: '“You” = the day master (日干)',
    s7: (name, hanja, stem, image) =>
      `The upper character of the birth day plays the lead. For ${name}, that’s <b>${hanja} (${stem})</b>: ${image}.`,
    s8h: 'Small print = the Ten Gods (十神)',
    s8: god =>
      `What this character is to you. Here, it’s <b>${god}</b>. All ten names come down to five things: peers, self-expression, money, duty, and support.`,
    s9h: 'Colors and + / − = elements and yin–yang',
    s9: 'Green is wood, red is fire, yellow is earth, gray is metal, and blue is water. <b>+</b> means yang, <b>−</b> means yin.',
    s10h: 'Tap to learn more',
    s10: 'Tap any character for its meaning and its place. If this is all new, the <b>ten lessons</b> start from zero.',
  },
} satisfies typeof ko.TOUR;
