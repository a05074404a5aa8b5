/*
 * Supplies the English words for the guardian fairy: choosing and caring for one, its daily lines,
 * the evening mood check-in, and the morning and evening notifications. Fixed text is stored as
 * strings and lists, while sentences with changing parts are small arrow functions that only
 * insert their arguments and return a string. Scores, levels, remaining points and the choice of
 * line are all worked out by the caller. Each export is checked with satisfies, which also gives
 * the untyped parameters their types from the Korean object.
 */
import type * as ko from './ko_fairy.ts';

/**
 * LIST is keyed by fairy id, and those ids are lookup keys, so they stay untranslated. An entry
 * has a tag and three lines but no display name, which is why the functions here take the name as
 * an argument.
 */
export const FAIRY = {
  title: 'My guardian fairy',
  pickT: 'Choose your guardian fairy',
  pickSub: 'Say hi and share a star candy each day, and your fairy grows along with your bond.',
  // The element is the first argument although the name comes first in the sentence. rec('Wood',
  // 'Mir') gives "Mir fills in the Wood energy your chart has least of" after the label.
  rec: (element, name) => `⭐ Recommended — ${name} fills in the ${element} energy your chart has least of`,
  recTag: 'Recommended',
  // The level is the one required to meet the fairy, not the user's current one.
  locked: lv => `Meet at level ${lv}`,
  hi: 'Say hi',
  candy: 'Give a star candy',
  fortune: '🔮 See today’s fortune together',
  done: 'Done for today',
  love: 'Bond',
  // Expects the points still to go, since nothing is subtracted here: at 70 of 100 the caller
  // passes 30 and gets "30 bond to" plus the stage name.
  next: (points, stage) => `${points} bond to ${stage}`,
  max: 'Fully grown!',
  PET: [
    'Hee hee, that tickles!',
    'Your hand is so warm.',
    'Right there! A little more?',
    'My wings are flapping all by themselves.',
    'I might fall asleep like this…',
    'My hair’s a mess and I don’t mind!',
  ],
  // The +3 is fixed text. The points really added are set elsewhere, so the two must be changed
  // together.
  gotPet: name => `${name} is happy (+3 bond)`,
  petHint: 'Gently stroke your fairy with your finger',
  // Greeting is announced as +5, again as literal text that has to match the points awarded.
  gotHi: name => `${name} waves back happily (+5 bond)`,
  // The candy is announced as +10, the largest of the three gains, so all three messages together
  // promise 18.
  gotCandy: name => `${name} loved the star candy (+10 bond)`,
  // The article is always "a", so a stage name should begin with a consonant sound to read
  // correctly.
  grew: (name, stage) => `🎉 ${name} has grown into a ${stage}!`,
  coll: 'Fairy collection',
  // The total of 10 is written by hand and equals the number of entries in LIST; adding a fairy
  // means raising it.
  collSub: count => `Fairies met ${count}/10`,
  dayLine: {
    // In all four lines el is the element of the day, never the fairy's own. This one is for when
    // the two are equal.
    same: el => `Today’s element is ${el}, same as mine. I feel twice as strong!`,
    // For a day element that the fairy's element produces. In the usual cycle wood feeds fire, so
    // a wood fairy says this on a fire day.
    gen: el => `My element feeds today’s ${el}. I’ll give you a push from behind!`,
    // The reverse direction: the day's element produces the fairy's, as water does for a wood
    // fairy. Swapping this with gen would turn the meaning around.
    genMe: el => `Today’s ${el} feeds my element. I’ll share what I get with you!`,
    // Covers the two elements left over, where one controls the other. For a wood fairy those are
    // earth and metal, which completes the five cases.
    other: el => `Today’s ${el} is quite unlike me. I’ll stay close and keep things even.`,
  },
  LIST: {
    chorong: {
      tag: 'Tree fairy',
      lines: [
        'I grew a leaf. Want to see?',
        'I caught some dew in my bellflower. First sip’s yours.',
        'On days I don’t get taller, I’m working on roots.',
      ],
    },
    harang: {
      tag: 'Flame fairy',
      lines: [
        'My lantern’s lit. I’ll go first in the dark bits!',
        'Cold hands? Come here, I’m always toasty.',
        'A tiny ember is plenty. One puff and it’s back.',
      ],
    },
    nuri: {
      tag: 'Earth fairy',
      lines: [
        'My honey pot is full. You get the first spoon!',
        'Have you eaten? That’s my favorite question.',
        'It’s okay to trip. I fluffed up the ground.',
      ],
    },
    eunbi: {
      tag: 'Moonlight fairy',
      lines: [
        'Ting! My bell only rings when I’m glad.',
        'I polished my crown with moonlight. Too shiny?',
        'When your head gets loud, just listen to my bell.',
      ],
    },
    ara: {
      tag: 'Sea fairy',
      lines: [
        'I picked you the roundest drop in the sea!',
        'Hold my shell to your ear. I packed a wave.',
        'Hand me a worry. I’ll send it out with the tide.',
      ],
    },
    daon: {
      tag: 'Spring blossom fairy',
      lines: [
        'Everything’s blooming, and I only sneezed!',
        'My wreath has a spare flower. Shall I pin it on you?',
        'I keep spring in my pocket. Say when.',
      ],
    },
    chaeni: {
      tag: 'Rainbow-stripe fairy',
      lines: [
        'My pinwheel’s spinning. A good wind is coming!',
        'Pick a color from my sleeve. It’s yours till bedtime.',
        'When there’s no wind, I run. It works!',
      ],
    },
    tori: {
      tag: 'Moon rabbit fairy',
      lines: [
        'Rice cakes, fresh from the moon. Still soft!',
        'With ears like these, I hear even little sighs.',
        'Thump, thump! The best rice cakes take many tries.',
      ],
    },
    seola: {
      tag: 'Snowflake fairy',
      lines: [
        'There’s only one snowflake like this. It’s for you!',
        'I laid fresh snow all night. You get the first footprint.',
        'My hands are cold, but I’m so glad you came.',
      ],
    },
    mir: {
      tag: 'Baby dragon fairy',
      lines: [
        'This is my dragon pearl. You can touch it!',
        'I flew one whole cloud today. Did you see?',
        'My horns grew a bit. When I’m big, you get a ride!',
      ],
    },
  },
} satisfies typeof ko.FAIRY;

/**
 * Both spoken replies leave out names and points, so they are plain strings rather than functions
 * like the messages in FAIRY.
 */
export const SPV = {
  hiAgain: 'Say hi again',
  candyAgain: 'One more candy',
  sayHi: 'Hello! Let’s have a good day!',
  sayYum: 'Yummy! Thank you!',
} satisfies typeof ko.SPV;

/**
 * moods and REPLY are tied together only by position: five moods from best to worst, and five
 * groups of three replies in the same order. The fourth mood, Hard, belongs with the group that
 * opens "It was hard, and you still came by." Reordering one list without the other would answer
 * sadness with cheer. CLOSE has five lines whose images run leaf, lantern, honey, bell, water, the
 * same order as the first five fairies in LIST. The 9 PM in eveNotify and eveOn is literal text
 * and must match the scheduled hour.
 */
export const FYCHK = {
  // Here n is the person being spoken to, while name in the functions below is the fairy.
  eveQ: n => `${n}, how was your day?`,
  eveSub: 'Pick a mood and tell me one line — your fairy will answer',
  moods: [
    ['😄', 'The best'],
    ['🙂', 'Good'],
    ['😐', 'So-so'],
    ['😔', 'Hard'],
    ['😢', 'Upset'],
  ],
  notePh: 'One line is enough (optional)',
  send: 'Tell my fairy',
  again: 'Tell again',
  saved: 'Saved to your journal too',
  doneT: 'I heard all about your day',
  REPLY: [
    [
      'Wow, my wings are fluttering just hearing it!',
      'The best? Hold on, I have to do a loop!',
      'Let’s keep this one in a jar!',
    ],
    [
      'A good day for you is a good day for me.',
      'I thought your footsteps sounded light.',
      'Days like this are my favorite to collect.',
    ],
    [
      'So-so still got you all the way to evening.',
      'I like hearing about the plain days too.',
      'A quiet day gives your heart a rest.',
    ],
    [
      'It was hard, and you still came by.',
      'You carried a lot today. You can put it down now.',
      'That sounds heavy. Let’s sit together a while.',
    ],
    [
      'That must have hurt. Thank you for telling me.',
      'It’s okay to cry. I’m right here.',
      'You don’t have to act fine with me.',
    ],
  ],
  CLOSE: [
    'I’ll grow you a new leaf while you sleep 🌱',
    'I’ll keep the lantern lit all night 🔥',
    'I’ll leave some warm honey tea by your bed 🍯',
    'I’ll ring my bell softly until you drift off 🔔',
    'I’ll hush you to sleep with the sound of water 💧',
  ],
  tmr: ['Tomorrow’s luck looks bright.', 'Tomorrow looks calm and even.', 'Let’s take tomorrow slowly, you and I.'],
  breathe: '🫧 Breathe for 30 seconds',
  breatheIn: 'Breathe in…',
  breatheOut: 'Breathe out…',
  breatheDone: 'Well done, keep breathing just like that.',
  care: 'I can keep you company, but I’m not a counselor. If it hurts a lot, please don’t carry it alone. Trained people are there to listen, day and night.',
  MEM: {
    bad: 'Yesterday was rough. How are you today?',
    good: 'Yesterday was a good one. I’m still smiling!',
    // Only suits a note written the day before, because the sentence says yesterday. The note is
    // optional, and an empty one would leave bare quotation marks, so bad or good is the line to
    // use then.
    note: note => `I remember what you told me yesterday: “${note}”`,
  },
  alarmT: '☀️ Fairy morning call',
  alarmSub: 'Your fairy wakes you at the time you choose (app only)',
  alarmAt: 'Wake-up time',
  // Values are printed as given, with no padding and no AM or PM. A minute passed as 5 would show
  // as 7:5, so it has to arrive as 05.
  alarmOn: (hour, minute, name) => `${name} will wake you every day at ${hour}:${minute}`,
  alarmOff: 'Morning call is off',
  eveNotify: '🌙 9 PM “How was your day?”',
  eveNotifySub: 'Your fairy asks first as your day ends (app only)',
  eveOn: 'Your fairy will ask at 9 PM',
  eveOff: 'Evening reminder is off',
  webOnly: 'Notifications work only in the phone app',
  denied: 'Notifications are turned off — please enable them in Settings',
  needFairy: 'Choose a guardian fairy first',
  alarmNote: 'It’s one notification sound, so it won’t keep ringing like an alarm clock.',
  exactBtn: '⏰ Ring at the exact time',
  exactNote: 'For now the call can come a few minutes late. Allow “Alarms & reminders” in Settings to get it on time.',
  // The fairy's name and a colon make the notification read as if the fairy were speaking.
  nTitle: name => `☀️ ${name}: Good morning!`,
  // Takes the user first, then a complete sentence with its own punctuation, because nothing is
  // added after line.
  nBody: (n, line) => `${n}, time to get up. ${line}`,
  // Asks the same question as eveNotify, so the setting and the notification it produces match.
  eTitle: name => `🌙 ${name}: How was your day?`,
  // Addresses the user, whereas the title above it carries the fairy's name.
  eBody: n => `${n}, you worked hard today. Will you tell me about it?`,
  // Greets the user by name; the fairy is not mentioned.
  mornT: n => `Good morning, ${n}!`,
  // The score is inserted without rounding: mornScore(82, 'A day for allies') ends in "82 pts · A
  // day for allies".
  mornScore: (score, title) => `Today’s fortune ${score} pts · ${title}`,
  listen: '🔊 Listen in my fairy’s voice',
  readStop: '⏸ Stop reading',
  toFortune: 'See today’s fortune in detail',
} satisfies typeof ko.FYCHK;
