/*
 * Supplies the longer English text for the same 22 cards, in the same 0 to 21 order as CARDS5,
 * again as data without logic. An entry adds background on the card, four picture details with
 * their meanings, a further upright and reversed paragraph, a question, a small task, an
 * astrological or elemental label, a number note and a yes-or-no style answer. The two arrays
 * share no key and do not refer to each other, so a change of order in one has to be made in the
 * other too. Only types are imported, so nothing is loaded from tarot.ts at run time on this
 * module's account.
 */
import type { Deck, DeepText } from './tarot.ts';

/**
 * Each num string repeats its entry's index before the dash, which gives a quick check on order:
 * DEEP5[8].num starts with 8 and DEEP5[21].num with 21. A moved entry would show a number that
 * disagrees with its position. Every sym holds four pairs, with the picture detail first and its
 * meaning second, so swapping the two reverses the sense. Code should not read a verdict from the
 * start of yn: many begin with Yes, No or Not yet, but 11 opens with a condition and 13 has none
 * of these words. In star, ' · ' joins element and planet at 0, 12 and 20; elsewhere it is a
 * single name.
 */
export const DEEP5: Deck<DeepText> = [
  // 0 The Fool
  {
    hidden:
      'The Fool’s number is zero because nothing about him is settled yet. He isn’t ashamed of not knowing, and that makes him the fastest learner in the deck.',
    sym: [
      ['The cliff edge', 'The unknown, one step ahead'],
      ['The white rose', 'A heart with no agenda'],
      ['The small bundle', 'Traveling light, with little baggage'],
      ['The white dog', 'Instinct, barking a warning'],
    ],
    up2: 'New places and new faces are where your luck is today. Just have a go, and leave being good at it for later.',
    rv2: 'Excitement makes it easy to skip the basics. Know the time, the cost, and the way home, and you’re ready enough.',
    q: 'What would you start if you were allowed to be bad at it?',
    act: 'Walk for ten minutes down a street you’ve never taken.',
    star: 'Air · Uranus',
    num: '0 — the blank that can become anything',
    yn: 'Yes — start light',
  },
  // 1 The Magician
  {
    hidden:
      'The Magician’s secret is concentration. He has the same four tools as everyone else, and it looks like magic because he points them all at one thing.',
    sym: [
      ['One hand up, one down', 'An idea brought down to earth'],
      ['Four tools on the table', 'Will, feeling, thought, and means'],
      ['The infinity sign', 'Ability that grows with use'],
      ['Roses and lilies', 'Strong desire, clean intent'],
    ],
    up2: 'Explaining, persuading, and making things all go well today. Boil your point down to one sentence and it lands even harder.',
    rv2: 'Too many projects have spread your talent thin. When someone else sounds this smooth, ask to see the proof.',
    q: 'Which of your skills is still sitting in the drawer?',
    act: 'Give ten minutes to step one of a plan you’ve only thought about.',
    star: 'Mercury',
    num: '1 — the will taking its first shape',
    yn: 'Yes — make the first move',
  },
  // 2 The High Priestess
  {
    hidden:
      'The High Priestess is silent because she knows when to speak. Her strength is being able to hold a question without rushing it to an answer.',
    sym: [
      ['The black and white pillars', 'Light and dark, held in balance'],
      ['The half-hidden scroll', 'A truth that is read in its own time'],
      ['The pomegranate veil', 'Riches behind the surface'],
      ['The crescent at her feet', 'Feelings that wax and wane'],
    ],
    up2: 'Study, observation, and unhurried talk are favored today. Listen to the pauses as closely as to the words.',
    rv2: 'On frayed nerves, a worry can pass for a hunch. Switch off and rest, and trust the feeling that’s still there afterward.',
    q: 'What do you already know and keep pretending not to?',
    act: 'Silence your phone for as long as one cup of tea lasts.',
    star: 'Moon',
    num: '2 — listening between two sides',
    yn: 'Not yet — watch a little longer',
  },
  // 3 The Empress
  {
    hidden:
      'Nothing in the Empress’s garden was forced; it grew because it was cared for. She treats herself well first, which is why she never runs out.',
    sym: [
      ['The crown of twelve stars', 'The turning year'],
      ['The ripe wheat', 'What care brings to harvest'],
      ['The shield of Venus', 'Love as protection'],
      ['The forest and stream', 'Life that keeps renewing itself'],
    ],
    up2: 'Cooking, making, and hosting all repay you today. When someone offers a kindness, take it without arguing.',
    rv2: 'Too much care is like watering a plant every hour. Leave people and projects some room to grow on their own.',
    q: 'What are you growing that deserves more of your time?',
    act: 'Eat a piece of fruit that’s in season, off your nicest plate.',
    star: 'Venus',
    num: '3 — two meeting to make something new',
    yn: 'Yes — it will grow',
  },
  // 4 The Emperor
  {
    hidden:
      'The Emperor is strict because he has something to protect. He knows that people can only relax inside walls that will hold.',
    sym: [
      ['The stone throne', 'A base that doesn’t shift'],
      ['The rams’ heads', 'The drive to go first'],
      ['Armor under the robe', 'Always ready to defend'],
      ['The bare mountains', 'Responsibility carried alone'],
    ],
    up2: 'It’s a good day to decide, schedule, and set terms. Give your reasons along with your ruling and people follow gladly.',
    rv2: 'Even the right answer loses force when it sounds like an order. Ask for one opinion before you give yours.',
    q: 'What is the one rule you’d keep if you dropped the rest?',
    act: 'List three tasks and write a finishing time next to each.',
    star: 'Aries',
    num: '4 — standing firm on four corners',
    yn: 'Yes — if you have a plan',
  },
  // 5 The Hierophant
  {
    hidden:
      'The Hierophant is an interpreter, passing on what earlier people learned the hard way. His comfort is that you don’t have to work everything out from scratch.',
    sym: [
      ['The triple crown', 'Learning for body, mind, and spirit'],
      ['The hand raised in blessing', 'Permission to go ahead'],
      ['The crossed keys', 'The plain meaning and the deeper one'],
      ['Two kneeling students', 'Knowledge handed on'],
    ],
    up2: 'Lessons, ceremonies, and official business go well today. The sooner you admit what you don’t know, the sooner help comes.',
    rv2: 'Advice is a starting point, and you’re allowed to alter it. Keep the part that works and tailor the rest to your life.',
    q: 'Who has already solved the problem you’re facing?',
    act: 'Send a short thank-you to someone who once taught you something.',
    star: 'Taurus',
    num: '5 — widening your world by learning',
    yn: 'Yes — if you do it properly',
  },
  // 6 The Lovers
  {
    hidden:
      'The Lovers is as much about choosing as about romance. Whom and what you say yes to, day after day, turns into who you are.',
    sym: [
      ['The angel above', 'A blessing on an honest choice'],
      ['The unclothed pair', 'Nothing to hide from each other'],
      ['The serpent in the tree', 'The temptation in every choice'],
      ['The mountain between them', 'What they have to climb together'],
    ],
    up2: 'Talk flows today, and anything done as a pair goes better. When you like something, say so on the spot.',
    rv2: 'A passing attraction is arguing with a lasting wish. Compare what each of you wants, out loud, and the choice gets easier.',
    q: 'Which would you choose if nobody were watching?',
    act: 'Tell someone close to you one thing you like about them.',
    star: 'Gemini',
    num: '6 — two different notes in harmony',
    yn: 'Yes — if your heart is in it',
  },
  // 7 The Chariot
  {
    hidden:
      'What really steers the Chariot is will. The hardest contest is getting your own mixed feelings to pull the same way.',
    sym: [
      ['The black and white sphinxes', 'Urges that pull apart'],
      ['The starry canopy', 'A larger aim to steer by'],
      ['Moons on his shoulders', 'Feelings under the armor'],
      ['The city behind him', 'The comfort he has left'],
    ],
    up2: 'Contests, trips, and deadlines bring out your best today. Put the hardest job first, while you have the speed.',
    rv2: 'When the wheels are spinning, more gas only digs you in. Unload one commitment and you’ll start moving again.',
    q: 'Where is all this hurry taking you?',
    act: 'Set a ten-minute timer and start the job you’ve put off longest.',
    star: 'Cancer',
    num: '7 — pressing on through a test',
    yn: 'Yes — keep going',
  },
  // 8 Strength
  {
    hidden:
      'The lion is your own anger and fear. Strength means stroking it until it’s on your side, which takes more nerve than caging it.',
    sym: [
      ['The calmed lion', 'Instinct that helps once it’s tamed'],
      ['The woman in white', 'A clear, unafraid heart'],
      ['The infinity sign', 'Patience that doesn’t run out'],
      ['The chain of flowers', 'Kindness that holds better than iron'],
    ],
    up2: 'You’re up to an awkward conversation or a long slog today. Stop trying to win and the other side tends to ease off too.',
    rv2: 'You’re tired, and that can feel a lot like being weak. Talk to yourself the way you’d talk to a friend.',
    q: 'What has your lion been growling about lately?',
    act: 'The next time you bristle, breathe out slowly three times.',
    star: 'Leo',
    num: '8 — power that keeps flowing',
    yn: 'Yes — if you’re patient',
  },
  // 9 The Hermit
  {
    hidden:
      'The Hermit climbed the mountain to get a better view. A light found alone ends up guiding everyone who comes after.',
    sym: [
      ['The star in the lantern', 'Wisdom enough for the next step'],
      ['The long staff', 'Experience to lean on'],
      ['The gray cloak', 'No need to show off'],
      ['The snowy peak', 'A height reached slowly'],
    ],
    up2: 'Reading, sorting, and looking back all turn something up today. You only need to see one step ahead to keep going.',
    rv2: 'If the same thought is on its third lap, you’ve done all you can alone. Say it aloud and you’ll hear where the knot is.',
    q: 'With everyone else’s opinion set aside, what’s yours?',
    act: 'Leave your phone behind and walk once around the block.',
    star: 'Virgo',
    num: '9 — looking back just before the end',
    yn: 'Not yet — think it over',
  },
  // 10 Wheel of Fortune
  {
    hidden:
      'The Wheel says that neither good times nor bad ones stay put. The rim rises and falls while the hub keeps still, so steady people ride it best.',
    sym: [
      ['The turning wheel', 'Luck’s rise and fall'],
      ['The sphinx on top', 'Balance in the middle of change'],
      ['The descending snake', 'An old run of luck on its way out'],
      ['Four creatures in the corners', 'The things that never change'],
    ],
    up2: 'Your timing is good today, and coincidence takes your side. If events wander off the plan, follow them a little way.',
    rv2: 'Don’t blame yourself for what was only chance. Fix the one mistake that keeps repeating, and the next round goes differently.',
    q: 'What coincidence keeps turning up lately?',
    act: 'Message the next person who pops into your head.',
    star: 'Jupiter',
    num: '10 — one full turn and a new start',
    yn: 'Yes — catch the moment',
  },
  // 11 Justice
  {
    hidden:
      'Justice simply draws the line from cause to effect. If today came from earlier choices, then today’s choices can change what comes next.',
    sym: [
      ['The level scales', 'Both sides weighed alike'],
      ['The upright sword', 'The decision after the weighing'],
      ['The uncovered eyes', 'The nerve to look at facts'],
      ['The purple veil', 'Mercy behind the verdict'],
    ],
    up2: 'Negotiations, bills, and paperwork wrap up cleanly today. Bring your evidence and ask plainly for your share.',
    rv2: 'When something feels unfair, notes help more than indignation. Own your part first and the conversation opens up.',
    q: 'What would you say if this were a friend’s problem?',
    act: 'Write three pros and three cons for one open decision.',
    star: 'Libra',
    num: '11 — two sides standing level',
    yn: 'If it’s fair, yes',
  },
  // 12 The Hanged Man
  {
    hidden:
      'The Hanged Man’s face is calm because he chose to stop. Some things only come into view once you’ve quit struggling.',
    sym: [
      ['Hanging upside down', 'The view from the other side'],
      ['The halo', 'Insight that comes from stillness'],
      ['The living tree', 'Growth that goes on while you wait'],
      ['Hands behind his back', 'Choosing not to struggle'],
    ],
    up2: 'Your best ideas come while you’re waiting today. Treat any delay as extra time to polish your plan.',
    rv2: 'Suffering in silence is what keeps things stuck. You’re allowed to say how much you can do and no more.',
    q: 'What has this wait made possible?',
    act: 'Describe your problem in three lines from the other person’s side.',
    star: 'Water · Neptune',
    num: '12 — a rest at the end of a cycle',
    yn: 'Not yet — this is a time to wait',
  },
  // 13 Death
  {
    hidden:
      'Death in the tarot is a change of season. A tree that drops its leaves is getting ready to bud, and people who finish things properly start the lightest.',
    sym: [
      ['The rider on the white horse', 'Change, which comes to everyone'],
      ['The white rose banner', 'New life after an ending'],
      ['The sun between two towers', 'The next day already dawning'],
      ['The river', 'Life flowing on'],
    ],
    up2: 'Quitting, clearing out, and switching over are easier than you expect today. If it stings, close with a thank-you.',
    rv2: 'Being used to something is different from wanting it. You don’t have to say goodbye to all of it at once.',
    q: 'What’s already over that you’re still carrying?',
    act: 'Give away or toss one thing you haven’t used in a year.',
    star: 'Scorpio',
    num: '13 — shedding an old skin',
    yn: 'Let this one end, and begin anew',
  },
  // 14 Temperance
  {
    hidden:
      'Temperance is the craft of mixing, like running hot and cold until the bath is right. Keep making small corrections and you arrive at a recipe of your own.',
    sym: [
      ['Water between two cups', 'The skill of blending'],
      ['One foot in water, one on land', 'In touch with feelings and facts'],
      ['The irises', 'Good news after rain'],
      ['The path to the light', 'A goal reached by steady walking'],
    ],
    up2: 'Compromises and repairs go well today. If you can’t choose between two options, try half of each.',
    rv2: 'Swinging between overwork and collapse spoils both the work and the rest. Find what’s overflowing and pour a bit off.',
    q: 'What does your day have too much of, and too little?',
    act: 'Eat one meal slowly, with no screen in sight.',
    star: 'Sagittarius',
    num: '14 — two things mixed into a better one',
    yn: 'Yes — take your time',
  },
  // 15 The Devil
  {
    hidden:
      'The Devil’s chains are loose enough to slip. The card doesn’t scold you for wanting things; it says that seeing what holds you gives the choice back.',
    sym: [
      ['The loose chains', 'A bond you could slip'],
      ['The upside-down star', 'Priorities in the wrong order'],
      ['The lowered torch', 'Passion burning in the wrong place'],
      ['The pair with horns and tails', 'Habits that grew unnoticed'],
    ],
    up2: 'You can get deeply absorbed today, which is useful if you pick the object well. Set a stopping time before the fun starts.',
    rv2: 'Slipping back once or twice doesn’t undo your progress. Fill the gap with something you like better and the change lasts.',
    q: 'What do you keep doing while saying you’ll stop?',
    act: 'Move your most-opened app off your home screen.',
    star: 'Capricorn',
    num: '15 — face to face with desire',
    yn: 'No — if you’re just being pulled along',
  },
  // 16 The Tower
  {
    hidden:
      'The lightning only brings down a tower that was built wrong to begin with. Once the dust settles, you can see the sky and the solid ground the walls were hiding.',
    sym: [
      ['The lightning', 'Truth, all at once'],
      ['The toppled crown', 'Pride brought down to earth'],
      ['Two figures leaving the tower', 'Release from a closed room'],
      ['The scattered flames', 'Sparks to start again with'],
    ],
    up2: 'When a plan falls through, it shows you a fault you’ve been hunting for ages. Before you react, count what’s still standing.',
    rv2: 'The big jolt may pass you by, but its cause is still there. Changing it yourself is far easier than having it changed for you.',
    q: 'If every plan changed, what would you still have?',
    act: 'Back up the photos and files you’d hate to lose.',
    star: 'Mars',
    num: '16 — a hard shell breaking',
    yn: 'No — check the foundations first',
  },
  // 17 The Star
  {
    hidden:
      'The Star comes right after the Tower. This is the hope of someone who has been through it and goes back to the well anyway, so it doesn’t blow out easily.',
    sym: [
      ['The great eight-pointed star', 'A wish to steer by'],
      ['Seven smaller stars', 'Help from many sides'],
      ['The two jugs', 'Care for both feelings and daily life'],
      ['The bird in the tree', 'Thought waking up again'],
    ],
    up2: 'Inspiration comes freely today, and your reserves refill. Mention your dream out loud, since that’s how helpers find you.',
    rv2: 'Clouds don’t move the stars. If you have to compare, compare yourself with who you were a year ago.',
    q: 'What would you wish for if you believed it could happen?',
    act: 'Open a window before bed and look at the night sky.',
    star: 'Aquarius',
    num: '17 — finding light after the dark',
    yn: 'Yes — take the long view',
  },
  // 18 The Moon
  {
    hidden:
      'The Moon stands for things only half seen. The imagination that feeds your worries is the same gift that reads a room and makes up stories.',
    sym: [
      ['The face in the moon', 'Light that shows only half'],
      ['The dog and the wolf', 'Tame thoughts and wild fears'],
      ['The crayfish', 'A feeling rising from the deep'],
      ['The path between the towers', 'A way that goes on, however dim'],
    ],
    up2: 'It’s a rich day for writing, drawing, and music. Just give any conclusion you reach at night a second look in the morning.',
    rv2: 'What you dreaded tends to look smaller up close. It’s a good moment for the question you’ve been avoiding.',
    q: 'How much of this worry have you actually checked?',
    act: 'Write your worries down and circle only the facts.',
    star: 'Pisces',
    num: '18 — the road just before dawn',
    yn: 'Not yet — get the facts first',
  },
  // 19 The Sun
  {
    hidden:
      'The child on the horse wears no armor. The Sun’s real joy is the lightness of having come through the night with nothing left to hide.',
    sym: [
      ['The great sun', 'Warmth for everyone alike'],
      ['The child on the white horse', 'Confidence without pretense'],
      ['The sunflowers', 'Effort in full bloom'],
      ['The red banner', 'The joy of being alive'],
    ],
    up2: 'Presenting, meeting, and celebrating all go your way today. Share the credit and the good run lasts longer.',
    rv2: 'Sky-high expectations can make a good day look ordinary. Skip the forced cheer and rest somewhere bright.',
    q: 'What made you lose track of time as a child?',
    act: 'Step outside for ten minutes while it’s light.',
    star: 'Sun',
    num: '19 — everything out in the light',
    yn: 'Yes — go with confidence',
  },
  // 20 Judgement
  {
    hidden:
      'The trumpet in Judgement is a wake-up call. Once you forgive the person you used to be, you can hear what you wanted to do all along.',
    sym: [
      ['The angel’s trumpet', 'A call that can’t be put off'],
      ['The rising figures', 'Possibilities coming back to life'],
      ['The open coffins', 'A past left behind'],
      ['The distant snowy peaks', 'A higher point of view'],
    ],
    up2: 'It’s a good day to hear results or pick up a dropped thread. If something keeps coming to mind, that’s your cue to answer it.',
    rv2: 'You’re a harsher judge of yourself than of anyone else. Allow that you did your best with what you knew then.',
    q: 'What would you do with one more try?',
    act: 'Look through old notes or photos for a goal you forgot.',
    star: 'Fire · Pluto',
    num: '20 — waking up, with the past behind you',
    yn: 'Yes — try again',
  },
  // 21 The World
  {
    hidden:
      'The World is where the Fool’s road ends and the next one starts. It counts as complete because everything that happened, mistakes included, has found its place.',
    sym: [
      ['The laurel wreath', 'Victory at the end of the round'],
      ['The dancer', 'The freedom of having finished'],
      ['The two wands', 'Skill in both hands'],
      ['Four creatures in the corners', 'Every element in its place'],
    ],
    up2: 'Submitting, publishing, and signing off are lucky today. Thank the people who helped before you run to the next thing.',
    rv2: 'Polishing can be a way of never finishing. Decide what counts as done, and stop when you reach it.',
    q: 'What have you achieved and never celebrated?',
    act: 'Write down three things you’ve finished lately, and take the credit.',
    star: 'Saturn',
    num: '21 — every step gathered into one',
    yn: 'Yes — see it through',
  },
];
