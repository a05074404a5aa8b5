/*
 * Supplies the English text for a daily set of cheer cards, gathered in one object typed as
 * CheerTexts. Some values are fixed strings, some are pools of variants found by key or position,
 * and some are functions that build a line from the day's values. A reader's name gets in by two
 * routes: pooled texts carry a literal {n} that has to be replaced after one is chosen, while
 * functions take the name as an argument and return finished text. Nothing here chooses a card or
 * remembers one; that is left to the caller.
 */
import type { CheerTexts } from './cheer.ts';

/**
 * Splitting on spaces gives twelve entries at indexes 0 to 11, so a calendar month from 1 to 12
 * needs 1 taken off before the lookup, as goodT does. The order is what ties a number to its name.
 * The list is built once, when the module loads.
 */
const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

/**
 * The eight keys in `heads` stand for the eight cards, the number the home tour also mentions.
 * `god` has four variants under each of its ten keys. `me` is found by position instead: ten
 * groups of three in stem order, from Jia Wood at 0 to Gui Water at 9, so moving a group would
 * describe the wrong person. An entry in `words` is a line with its source, or a line alone, so
 * the second element may be absent. Many texts have no {n}, and replacing it must leave those
 * unchanged.
 */
export const CHEER: CheerTexts = {
  title: 'Today’s cheer cards',
  swipe: 'Swipe sideways',
  heads: {
    god: 'Today’s cheer',
    best: 'Your brightest luck today',
    // The one heading that needs a value, so it must be called while its neighbors are read as
    // strings. “Mina” gives “Mina’s own light”. The ending is added to whatever comes in, so pass
    // the bare name, without a possessive of its own.
    me: n => `${n}’s own light`,
    lucky: 'Today’s lucky prescription',
    mission: 'Today’s destiny mission',
    good: 'A good day coming up',
    word: 'Today’s line of hope',
    night: 'To myself, tonight',
  },
  // Here `n` is the number of cards, not the reader's name as in most other functions of this
  // object. Both numbers are printed as received, so a zero-based index needs 1 added first: the
  // first of eight cards is count(1, 8), which gives “1 / 8”, while count(0, 8) would show “0 /
  // 8”.
  count: (i, n) => `${i} / ${n}`,
  god: {
    bigyeon: [
      {
        t: 'You’re not on your own',
        b: 'People are in your corner today, {n}. Text the first friend who comes to mind.',
      },
      {
        t: 'It goes faster with two',
        b: 'Teamwork is lucky now. Add “want to join me?” to a chore you’ve been dodging.',
      },
      {
        t: 'Be your own first ally',
        b: 'Your opinion carries weight today. When asked about lunch, skip the “anything’s fine.”',
      },
      { t: 'Somebody gets it', b: 'Help comes from people on the same road. Compare notes on one worry.' },
    ],
    geopjae: [
      {
        t: 'Your pace is the right one',
        b: 'The next lane always looks faster, {n}. Decide how much is enough for today.',
      },
      {
        t: 'Envy makes a good teacher',
        b: 'Your competitive streak is useful fuel. Borrow one trick from someone good.',
      },
      { t: 'Race yesterday’s you', b: 'You have fight to spare. Five minutes more than yesterday wins on points.' },
      { t: 'Clap first', b: 'A good rival raises your game. Pay the compliment, then get back to your own work.' },
    ],
    siksin: [
      { t: 'Luck is on the menu', b: 'Eating well counts as improving your fortune, {n}. Make one meal a favorite.' },
      {
        t: 'A fine day to begin',
        b: 'What you start for fun tends to grow. Give that thing you’re curious about ten minutes.',
      },
      {
        t: 'Fun belongs on the list',
        b: 'Your luck loosens up when you laugh, {n}. Write one pleasure in among the chores.',
      },
      {
        t: 'It tastes better shared',
        b: 'Good food brings more luck when it’s shared. Buy two snacks and give one away.',
      },
    ],
    sanggwan: [
      { t: 'Go on, say the idea', b: 'Your words have extra sparkle, {n}. Try that saved-up thought on one person.' },
      {
        t: 'Talent likes an outing',
        b: 'It’s a lucky day for making things. Leave a sketch, a photo, or a paragraph behind.',
      },
      { t: 'Different is useful', b: 'You notice what others walk past. Fix one small annoyance your own way.' },
      {
        t: 'You have the lead role',
        b: 'The performer in you is in good form. Sing one whole song, audience optional.',
      },
    ],
    pyeonjae: [
      {
        t: 'Chances are out and about',
        b: 'Your luck grows with the ground you cover, {n}. Go a little past your usual block.',
      },
      { t: 'Keep an ear out', b: 'Offers turn up from odd directions. Try “tell me more” before “no, thanks.”' },
      {
        t: 'Your circle is widening',
        b: 'Opportunity travels with people. Be first to say hello to someone you’ve missed.',
      },
      { t: 'Draw it big', b: 'You can see a long way today. Imagining is free, so write down the largest version.' },
    ],
    jeongjae: [
      {
        t: 'What you built stays built',
        b: 'Steady work gets its due today, {n}. Finish the usual things in the usual way.',
      },
      { t: 'Small change adds up', b: 'Saving has luck behind it. Treat your piggy bank to the price of a coffee.' },
      {
        t: 'Showing up is a talent',
        b: 'Not everyone could keep up what you do daily, {n}. List three things you got done this week.',
      },
      {
        t: 'You have an eye for value',
        b: 'It’s a good day to collect what’s yours. Dig out a forgotten coupon or gift card.',
      },
    ],
    pyeongwan: [
      { t: 'Shaky still counts', b: 'Pressure makes you stronger today, {n}. Give the scariest job five minutes.' },
      { t: 'One hill at a time', b: 'Your staying power is up. Cut the big task in three and finish the first piece.' },
      {
        t: 'Courage takes three seconds',
        b: 'Decisions have the wind behind them. Count to three and make that call.',
      },
      {
        t: 'You’ve done hard things',
        b: 'Each try adds to your nerve. Recall one thing you got through. You come with experience.',
      },
    ],
    jeonggwan: [
      { t: 'People do notice', b: 'It’s a good day for recognition, {n}. Meet a compliment with a plain “thank you.”' },
      {
        t: 'Reliable looks good on you',
        b: 'Trust builds quickly now. Turn up five minutes early and let that introduce you.',
      },
      { t: 'Shoulders back', b: 'Luck favors a tidy entrance. Straighten your collar on the way out.' },
      {
        t: 'The finish is your signature',
        b: 'What you wrap up today becomes your good name. Send one overdue reply.',
      },
    ],
    pyeonin: [
      { t: 'That hunch has a point', b: 'Your intuition is sharp, {n}. Write the thought down before it wanders off.' },
      { t: 'Detours are lessons too', b: 'Hints turn up in unfamiliar subjects. Read one thing you’d normally skip.' },
      {
        t: 'Book some time alone',
        b: 'Quiet deepens your thinking today. Mute the phone and keep a ten-minute date with yourself.',
      },
      {
        t: 'Odd questions welcome',
        b: 'Curiosity brings you luck today. Look up something you’ve always wondered about.',
      },
    ],
    jeongin: [
      { t: 'It’s fine to lean', b: 'Help is close at hand, {n}. Ask one favor and leave out the apology.' },
      {
        t: 'A day to be looked after',
        b: 'Kindness tends to find you now. Send news to someone who raised or taught you.',
      },
      { t: 'It all sinks in', b: 'Your mind is a sponge today, {n}. Read three pages of the book you set aside.' },
      { t: 'There’s time', b: 'Things go smoothly when you’re calm. Drink one whole cup sitting down.' },
    ],
  },
  me: [
    [
      {
        t: 'A tall, straight tree',
        b: 'You’re Jia Wood, {n}, the tree that grows toward the sky. Put one goal at the top of the page.',
      },
      { t: 'The nerve to go first', b: 'When others hesitate, you step out, {n}. Be the one who speaks first today.' },
      {
        t: 'You give good shade',
        b: 'People catch their breath around you, {n}. Sit in that shade yourself for a minute.',
      },
    ],
    [
      {
        t: 'A flower that bends',
        b: 'You’re Yi Wood, {n}, upright again after every gust. Try a side door on whatever’s stuck.',
      },
      {
        t: 'You take root anywhere',
        b: 'Strange places soon become yours. Greet one new face, and that’s a root down.',
      },
      { t: 'Soft and persistent', b: 'Ivy clears the wall without a sound, {n}. Grow your project one more inch.' },
    ],
    [
      {
        t: 'The sun in the room',
        b: 'You’re Bing Fire, {n}, and it’s brighter when you’re there. Make your first hello a big one.',
      },
      {
        t: 'Nothing up your sleeve',
        b: 'Your frankness puts people at ease, {n}. When you like something, say so on the spot.',
      },
      {
        t: 'You rise fresh every day',
        b: 'Shaking off yesterday is your specialty, {n}. Open a window and start a new round.',
      },
    ],
    [
      {
        t: 'A candle in the dark',
        b: 'You’re Ding Fire, {n}, light right where it’s needed. Check on one person who looks tired.',
      },
      { t: 'A focused flame', b: 'You shine most when you’re absorbed, {n}. Give one thing ten unbroken minutes.' },
      { t: 'Warmth that spreads', b: 'One candle lights another and loses nothing, {n}. Send a short thank-you.' },
    ],
    [
      {
        t: 'A great, calm mountain',
        b: 'You’re Wu Earth, {n}, and people steer by you. When you’re rushed, wait a beat to answer.',
      },
      { t: 'Room for everyone', b: 'A mountain turns no tree away. Hear out someone you disagree with.' },
      { t: 'Your word has weight', b: 'When you say “it’s okay,” people believe it, {n}. Say it to yourself today.' },
    ],
    [
      {
        t: 'Soil where things grow',
        b: 'You’re Ji Earth, {n}, the field that raises whatever is sown. Plant one habit today.',
      },
      {
        t: 'Care is a skill',
        b: 'You pack what everyone else forgets, {n}. First on today’s care list is your own lunch.',
      },
      { t: 'Stories come to you', b: 'People open up around you, {n}. Take a turn and tell one of your own.' },
    ],
    [
      {
        t: 'Steel, well tempered',
        b: 'You’re Geng Metal, {n}, stronger for all you’ve been through. Settle one open decision.',
      },
      { t: 'A clean cut', b: 'Knowing when to say no is a gift. Strike one needless job off the list.' },
      {
        t: 'Loyal to the end',
        b: 'Your loyalty has no expiration date, {n}. Spend some on a promise you made to yourself.',
      },
    ],
    [
      {
        t: 'A polished jewel',
        b: 'You’re Xin Metal, {n}, the gem that catches the eye. Use something you’ve been saving for best.',
      },
      {
        t: 'An eye for the last detail',
        b: 'Things leave your hands better finished, {n}. Turn that eye on one of your strengths.',
      },
      { t: 'Already shining', b: 'Your 80 percent is a very high 80, {n}. Stop polishing and send it out.' },
    ],
    [
      {
        t: 'The wide, deep sea',
        b: 'You’re Ren Water, {n}, with room for every river. Look at one worry from a year away.',
      },
      {
        t: 'You find a way around',
        b: 'Flowing past obstacles is your kind of wisdom, {n}. If your thoughts pool, take a walk.',
      },
      { t: 'Eyes on the horizon', b: 'The long view gives you energy, {n}. Pin a place you’d like to see on the map.' },
    ],
    [
      {
        t: 'A soft, welcome rain',
        b: 'You’re Gui Water, {n}, the rain that revives dry ground. Do one kindness nobody will trace.',
      },
      {
        t: 'You know without being told',
        b: 'Few people read a room as you do. Read your own mood today, and write it in a line.',
      },
      { t: 'Drop by drop', b: 'You get there a little at a time, {n}. One drop is enough for today.' },
    ],
  ],
  best: {
    // Builds the card's title from a display label and a score: ('Love', 88) gives “Love 88 pts”.
    // It sits in the same object as the nine areas, each of which holds two body texts, so code
    // that walks the keys will meet this function among the arrays. The lookup key is the area,
    // such as `love`, not the label shown in the title. There is no `total` entry, although the
    // calendar's `cats` list has one, so the best area must be picked from the nine listed here.
    t: (cat, s) => `${cat} ${s} pts`,
    love: [
      'Your charm comes across well today, {n}. Start the conversation with someone you like.',
      'Feelings find words easily now. Tell someone one exact thing you like about them.',
    ],
    money: [
      'You have a clear eye for money. Drop one unused subscription and give yourself a raise.',
      'Money luck is on your side. Pick a sum you’d like to save and write it down.',
    ],
    business: [
      'Proposals have a tailwind. Boil yours down to three lines and show one person.',
      'Luck comes through customers and partners. Thank one who keeps coming back.',
    ],
    career: [
      'Your head is clear for work. Put the most important job first.',
      'Your skill is easy to spot today, {n}. When you finish something, say so.',
    ],
    study: [
      'Focus comes readily. Offer a rematch to the page you skipped.',
      'What you learn now tends to stay. Explain it out loud. A houseplant will do as the class.',
    ],
    people: [
      'People gravitate to you today, {n}. Put a date on “we should get lunch.”',
      'Words land kindly now. It’s a good time to greet someone who’s drifted.',
    ],
    family: [
      'Home is your charging station. Call family, or someone who feels like it.',
      'There’s warmth in the house. Clear the table and sit down to a proper meal.',
    ],
    travel: [
      'Luck opens up as you move. Get off a stop early, walk, and call it a trip.',
      'The road is on your side. Pick a date for your next outing.',
    ],
    condition: [
      'Your body is up for it today. Give it a stretch and a ten-minute walk.',
      'Rest pays back well now, {n}. Turn in a little earlier than usual.',
    ],
  },
  lucky: {
    // The color falls at the end of the phrase, so it should be in lower case: “Your lucky color
    // is green”. The list after it is found by position, in the order wood, fire, earth, metal,
    // water, which matches the colors named in its items and the order of the `meet` table in
    // en_brief.ts. Index 0 is the green entry and index 4 the navy one. Each entry pairs things to
    // carry with something to do, so both should be taken from the same index.
    t: color => `Your lucky color is ${color}`,
    els: [
      { items: 'A plant or something green', act: 'Take a walk among trees' },
      { items: 'Warm light or something red', act: 'Get some sun and a good laugh' },
      { items: 'A ceramic cup or something yellow', act: 'Sit down to a warm meal' },
      { items: 'A shiny watch or a white handkerchief', act: 'Tidy your desk and wallet' },
      { items: 'A bottle of water or something navy', act: 'Drink up and rest your eyes' },
    ],
    // Joins one `els` entry with the day's number and direction. With index 1, 7 and “south” it
    // reads “Warm light or something red tops you up today, Mina. Get some sun and a good laugh.
    // Lucky number: 7. Direction: south.” `items` opens a sentence, so it starts with a capital,
    // and its alternatives are singular because the verb is “tops”. `act` has no full stop of its
    // own, since the template adds one. The name comes in as an argument, so the result has no {n}
    // left to replace.
    b: (n, items, act, num, dir) =>
      `${items} tops you up today, ${n}. ${act}. Lucky number: ${num}. Direction: ${dir}.`,
  },
  // Only the reward varies, and the mission itself isn't named, so that text has to be shown
  // separately. The plus sign is written in, so pass a bare positive number: 20 gives “Do it for
  // +20 XP!”.
  missionB: xp => `One small action grows today’s luck. Do it for +${xp} XP!`,
  // `m` counts from 1: (3, 14, 'Open road') reads MONTHS[2] and gives “Mar 14 · Open road”. A
  // month from JavaScript's getMonth() counts from 0 and needs 1 added first, or March would be
  // shown as “Feb”. Outside 1 to 12 the lookup finds nothing, and the word “undefined” ends up in
  // the title.
  goodT: (m, d, title) => `${MONTHS[m - 1]} ${d} · ${title}`,
  // Body text for when the good day is today, the case goodSoon can't word naturally, since it
  // would say “in 0 days”. The caller has to tell the two apart before choosing. Both put the name
  // straight into the sentence, so neither result needs the {n} replacement that the pooled texts
  // do.
  goodToday: n => `Today is one of this month’s good days, ${n}. Start something you’ve been putting off.`,
  // For a good day still ahead, with `days` counting from 1. Only 1 takes the singular: 1 gives
  // “in 1 day” and 3 gives “in 3 days”. The name comes first and the count second; swapped, they
  // would print in each other's place. When no good day is left this month, goodNoneT and goodNone
  // take over both title and body, because there is then no date for goodT to show.
  goodSoon: (n, days) =>
    `A lucky day comes in ${days} ${days === 1 ? 'day' : 'days'}, ${n}. Plan something important for it.`,
  goodNoneT: 'This month is evenly steady',
  goodNone: 'The rest of the month runs calm. Next month’s good days are already in the calendar.',
  words: [
    ['A journey of a thousand miles begins beneath your feet.', 'Lao Tzu'],
    ['Basket by basket, a mountain can be moved.', 'Liezi'],
    ['When the bitter runs out, the sweet begins.', 'Old saying'],
    ['Who says this won’t turn out to be a blessing?', 'Huainanzi'],
    ['A great vessel takes a long time to finish.', 'Lao Tzu'],
    ['Dripping water wears through stone.', 'Caigentan'],
    ['New each day, and new again.', 'The Great Learning'],
    ['Goodness is never alone. It always has neighbors.', 'The Analects'],
    ['At a dead end, things change. Changing, they get through.', 'I Ching'],
    ['The ground is firmer after rain.', 'Korean proverb'],
    ['Well begun is half done.', 'Proverb'],
    ['Sunshine reaches even a mouse hole someday.', 'Korean proverb'],
    ['Luck comes to a house that laughs.', 'Old saying'],
    ['Many hands make light work.', 'Proverb'],
    ['Gather enough dust and you have a mountain.', 'Korean proverb'],
    ['Even if the sky falls, there’s a hole to climb out of.', 'Korean proverb'],
    ['Whatever didn’t get done, {n}, we’ll file under “rested.”'],
    ['Today is brand new. Nobody has used it yet.'],
    ['Feeling clumsy means you’re trying something new.'],
    ['Try ending “I can’t” with “yet.”'],
    ['Up and dressed, {n}. That’s two wins already.'],
    ['A late bloomer is right on time for that flower.'],
    ['Half done is a whole half more than nothing.'],
    ['“Can you help me?” is a brave sentence.'],
    ['Nobody saw you hold the elevator, {n}. It still counts.'],
    ['You get to keep the views from the detour.'],
    ['Moods pass like weather. Just bring an umbrella.'],
    ['You don’t need a Monday to start over.'],
    ['You’ve made it through every hard day so far, {n}.'],
    ['You may not have heard your favorite song yet.'],
    ['Rest stops are part of the route.'],
    ['Today’s hard thing is next year’s “oh, that’s easy.”'],
    ['Your speed gets there too, {n}.'],
    ['A crooked first line goes further than a perfect plan.'],
    ['Most worries book a table and never show up.'],
    ['One thing you love can carry a whole day.'],
    ['That kind thing you’d tell a friend, {n}? It goes for you.'],
    ['The days start growing right after the longest night.'],
    ['A no is only one person’s answer.'],
    ['While nothing shows, the roots are busy.'],
    ['Somebody is glad they met you, {n}.'],
    ['Any conclusion reached hungry gets a retrial after lunch.'],
    ['Everything you know, you once didn’t.'],
    ['Some of your best friends are still strangers.'],
    ['Your younger self would be amazed at you, {n}.'],
    ['Enjoy small things and you’ll seldom run short.'],
    ['If you change direction, the strength you built comes along.'],
    ['A thin moon is a full one getting started.'],
    ['Seventy percent is a pass today, {n}.'],
    ['Stretch out a sigh and it’s a deep breath.'],
    ['Courage usually catches up after you’ve started.'],
    ['This blunder will be your best story someday.'],
    ['You’re only in the middle chapters, {n}.'],
    ['Kindness circulates like small change. Some comes back.'],
    ['You can love a thing without being good at it.'],
    ['The sun clocks in on cloudy days too.'],
    ['You’re worth just as much on a do-nothing day, {n}.'],
    ['Ten minutes planted today is shade later on.'],
    ['You only need to see the next stair.'],
    ['Save a seat for something good, {n}.'],
  ],
  night: [
    { t: 'Name one thing you did well', b: 'The smaller the better, {n}. Getting up on time qualifies.' },
    { t: 'Think of someone to thank', b: 'Who made today a bit easier? Pick the words you’ll tell them tomorrow.' },
    { t: 'A line for tomorrow’s you', b: 'Leave a note by the bed. Morning you is a soft touch for encouragement.' },
    { t: 'Leave the worries here', b: 'Write them down and turn the page over, {n}. They’re closed for the night.' },
    { t: 'Order a good dream', b: 'Picture somewhere you’d love to go and close your eyes. There’s no fare.' },
    { t: 'Thank your shoulders', b: 'Lift them to your ears, then let them drop. They’ve carried things all day.' },
    { t: 'That was enough', b: 'The rest belongs to tomorrow, {n}. Fold up the list.' },
    { t: 'Today’s best scene', b: 'Rewind to a moment that made you smile. Reruns are unlimited.' },
    { t: 'Mistakes expire at midnight', b: 'Take one lesson from the thing you keep replaying, and let the rest go.' },
    { t: 'Lights out, one by one', b: 'Put the screen to bed too, {n}. When the room dims, the mind lies down.' },
    {
      t: 'Something to wake up for',
      b: 'Choose tomorrow’s breakfast or first song. That’s one more reason to get up.',
    },
    {
      t: 'Give the day’s mood a name',
      b: 'Proud, sore, or just tired: one word will do. Your fairy would like to hear it.',
    },
  ],
};
