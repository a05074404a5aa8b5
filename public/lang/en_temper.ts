/*
 * Holds the English text of a temperament reading built on the ten heavenly stems: portraits,
 * partner descriptions, group readings, job lists and lucky suggestions. The portraits sit in
 * their own array and join the rest inside the single exported object, which is the one way other
 * modules reach them. Some tables are looked up by position and others by group key, so both the
 * order of entries and the spelling of keys carry meaning. Nothing is calculated here; the one
 * function just fits two strings into a sentence. The Korean module provides the shape and is
 * imported for its type alone, so this import loads none of its text at run time.
 */
import type * as ko from './ko_temper.ts';

/**
 * Takes the shape from the Korean constant itself, so there is no separate interface to maintain.
 * If a field is added, renamed or removed there, the compiler reports the mismatch here until this
 * text follows. The check covers structure, not meaning: two portraits swapped by mistake still
 * compile. Array length is checked only if the source type is a tuple; with ordinary arrays, a
 * dropped entry would also pass unnoticed, so compare the number and order of entries by hand
 * after editing.
 */
type Temper = typeof ko.TEMPER;

/**
 * Order is the only link between a portrait and its stem, because no entry has an id. The sequence
 * runs Jia, Yi, Bing, Ding, Wu, Ji, Geng, Xin, Ren, Gui, in pairs of one element with yang before
 * yin: index 6 is Geng, yang metal, and index 7 is Xin, yin metal. Inserting or sorting entries
 * would give readers someone else's portrait. Each entry keeps the same layout: two core
 * paragraphs, the first on character and the second on its difficult side and how to turn it to
 * advantage, then five strengths and three growth tips.
 */
const DM: Temper['DM'] = [
  {
    phrase: 'A tall, straight tree — the one who goes first',
    core: [
      'Jia, yang wood, is the first of the ten stems: the shoot that breaks frozen ground. Once you have a goal you hardly hesitate, and you raise your hand for jobs that nobody else wants. You do what you said you would, so more people lean on you every year.',
      'A trunk can’t turn, and you find it hard to change course or ask a favor. When something gives, it gives all at once. Learn to ask early and share the load, and that stubbornness becomes a beam that holds up a whole house.',
    ],
    strengths: [
      'The drive to start',
      'Seeing a duty through',
      'Firm convictions',
      'A gift for growing people',
      'The long view',
    ],
    growth: ['Ask one person before you decide', 'Keep a second plan ready', 'Say when it’s getting heavy'],
    others: 'People see someone they can count on, and someone they can’t talk out of anything.',
    stress: 'You wear out fastest when there’s no way up and every move is decided for you.',
    recharge: 'A walk among trees and a fresh goal bring your strength back.',
    love: 'You commit to one person and show love by taking responsibility. You also tend to lead without noticing. Ask what pace suits your partner, and the bond lasts.',
    work: 'You shine where something has to be built from nothing and people have to be led. Planning, teaching, architecture, and new ventures suit you, since you can watch them grow.',
    money:
      'To you money is a means to a goal, and you spend boldly on big ones. Long-term savings with a named purpose fit you best.',
  },
  {
    phrase: 'A wildflower that bends and never breaks — the one who finds a way',
    core: [
      'Yi, yin wood, is grass and climbing vine. Where others hit a wall, you grow over it. You read a room quickly and connect the people in it, so a strange place soon feels like home.',
      'You adapt so well that your own wishes slip to the back, and it’s tempting to let others decide. Name the one thing you won’t give up, and your softness turns out to be tougher than anyone’s force.',
    ],
    strengths: [
      'Adaptability',
      'Gentle persuasion',
      'Wiry persistence',
      'A knack for connecting people',
      'A fine sense of style',
    ],
    growth: ['Say no while it’s still easy', 'Make more choices alone', 'Let other people own their moods'],
    others: 'You seem sweet and easy to talk to, and the firm core comes as a surprise.',
    stress: 'Being caught between two sharp-tongued people drains you like nothing else.',
    recharge: 'A long chat with an easy friend, or an hour with your plants, straightens you out.',
    love: 'You weave yourself into a partner’s life and notice every need. Giving way all the time breeds resentment, so your best match is someone you can tell what you want.',
    work: 'You do your best work between people, where tact and taste count. Design, counseling, marketing, and writing all fit.',
    money:
      'You have a nose for value and a talent for small side incomes. Modest amounts, saved regularly in a few places, suit you.',
  },
  {
    phrase: 'The sun in an open sky — the one who lights the room',
    core: [
      'Bing, yang fire, is sunlight, which falls on everyone alike. You hide little and respond at once, and people feel more awake around you. Showing the big picture and rallying others to it comes naturally.',
      'You cool as fast as you heat, and you dim when nobody notices. Build a habit that carries you through the stretches without applause, and a burst of enthusiasm becomes lasting influence.',
    ],
    strengths: ['Contagious enthusiasm', 'Plain honesty', 'Quick action', 'Generosity', 'No grudges'],
    growth: ['Check the calendar before you promise', 'Let people finish', 'Complete one thing you began'],
    others: 'You look so bright and sure that people assume you have no worries.',
    stress: 'Routine with no response to your effort is what puts your light out.',
    recharge: 'Daylight, exercise, and a good laugh revive you in no time.',
    love: 'When you like someone, everyone knows, and you give without counting. Love deepens when you learn to enjoy the ordinary days after the first blaze.',
    work: 'You belong out front, informing and encouraging. Publicity, sales, broadcasting, and teaching give you the instant response you thrive on.',
    money:
      'You earn freely and spend happily. Automatic savings that leave your account before you see them work best.',
  },
  {
    phrase: 'A lamp in the dark — the one who sees people up close',
    core: [
      'Ding, yin fire, is the flame that shows best at night. You catch the expressions and gaps that others pass over, and you can stay with one thing for a very long time. You look quiet, but this is the fire that melts metal.',
      'Lighting the way for others, you forget your own wick, and swallowed words can flare up all at once. Set aside time for yourself first, and your sensitivity ripens into insight.',
    ],
    strengths: [
      'A feel for what people need',
      'Deep concentration',
      'Steady devotion',
      'An eye for the heart of things',
      'Natural courtesy',
    ],
    growth: ['Mention a hurt while it’s small', 'Save night worries for the morning', 'Accept help when it’s offered'],
    others: 'People find you calm and kind, and sense there’s more than you show.',
    stress: 'It tires you most when someone takes your care for granted.',
    recharge: 'Low light and a favorite book or record restore you.',
    love: 'You catch slowly and burn long, remembering things said in passing. Put your feelings into words instead of waiting to be read, and love gets much easier.',
    work: 'You excel at going deep into one subject or properly helping one person. Research, counseling, teaching, precision work, and the arts suit you.',
    money:
      'You’re thrifty until it comes to people and things you love. Give that spending a limit of its own, and lock the rest away.',
  },
  {
    phrase: 'A great, unmoving mountain — the one everyone leans on',
    core: [
      'Wu, yang earth, is the mountain that stays put while the seasons change. Little startles you, and a promise from you holds. You have room for very different people, so in a quarrel you’re the one both sides trust.',
      'You take so long to move that the moment can pass, and your silence gets mistaken for indifference. Share your thinking a little sooner, and that weight becomes the soundest judgment in the room.',
    ],
    strengths: ['Staying power', 'Broad tolerance', 'A word that holds', 'Fairness between sides', 'Calm in a crisis'],
    growth: ['Put a date on decisions', 'Say thanks out loud', 'Try one unfamiliar method'],
    others: 'You come across as solid and discreet, and people wonder what you’re thinking.',
    stress: 'Plans that keep changing before you’re ready grind you down.',
    recharge: 'A wide view or a day with nothing scheduled fills you up again.',
    love: 'Your love makes little noise and is always in the same place. Say what you assume goes without saying, and your partner can relax.',
    work: 'You’re at your best as the center of a large operation. Management, public administration, construction, property, and logistics fit well.',
    money:
      'Money that reaches you tends to stay. Long, undisturbed saving suits you, with a yearly look at whether it’s still in the right place.',
  },
  {
    phrase: 'A fertile field full of seeds — the one who helps things grow',
    core: [
      'Ji, yin earth, is garden soil, which raises whatever is planted in it. You know who needs what, and you turn scattered tasks into something that runs. You rarely take the stage, but everyone notices when you’re away.',
      'Taking everything in, you collect worries too, and the credit often goes elsewhere. Choose what you agree to tend, and your care brings in a harvest of your own every year.',
    ],
    strengths: ['Thorough care', 'Practical sense', 'Patience with learners', 'A talent for order', 'A good ear'],
    growth: ['Turn down one request', 'Report your own good work', 'Write a worry down and leave it there'],
    others: 'You strike people as modest, capable, and safe to tell anything.',
    stress: 'Cleaning up after others, unable to object, is what exhausts you.',
    recharge: 'Putting your home in order and cooking what you like sets you right.',
    love: 'You love through meals, errands, and checking in. It’s easy to slide into being the caretaker, so look for someone you can lean on too.',
    work: 'You shine wherever people and details need looking after. Human resources, accounting, care work, food, and operations are natural fields.',
    money:
      'You run a good household and make a little go far. Separate accounts for separate purposes suit you. Just watch what you spend out of kindness.',
  },
  {
    phrase: 'Solid rock and iron — the one who decides and defends',
    core: [
      'Geng, yang metal, is iron, which gets more useful with every blow. Right and wrong are clear to you, and you make the calls that others put off. Once people are yours, you’ll take a loss to protect them.',
      'You can say a true thing so directly that it cuts. Ask about the other side before you give the verdict, and your edge becomes a standard that everyone trusts.',
    ],
    strengths: [
      'Decisiveness',
      'Lasting loyalty',
      'Grit under pressure',
      'Clear principles',
      'The force to follow through',
    ],
    growth: ['Ask why before you correct', 'Allow for answers in between', 'Rest before you’re spent'],
    others: 'You’re a little daunting at first, and warmer the longer people know you.',
    stress: 'Having to let something unfair slide eats at you.',
    recharge: 'A hard workout and one overdue job finished clear your head.',
    love: 'You play no games, and you protect with actions. When your partner is hurting, offer sympathy before the solution, and things soften between you.',
    work: 'You do well where standards are set and results are measured. Engineering, manufacturing, law, public safety, and sports suit you.',
    money:
      'You know what’s worth paying for and decide fast. Saving by a fixed rule fits you. Lending out of loyalty is the thing to avoid.',
  },
  {
    phrase: 'A polished jewel — the one whose work speaks',
    core: [
      'Xin, yin metal, is the gem that has already been cut. You see fine differences, and you can’t rest until what leaves your hands is clean. You say little, and it’s exact.',
      'You’re your own hardest critic, and one careless remark can stay with you for years. Get used to showing unfinished work, and your exactness becomes a quality no one can copy.',
    ],
    strengths: ['A discerning eye', 'Precise judgment', 'A clean finish', 'Self-respect', 'Elegant expression'],
    growth: ['Hand it in at 80 percent', 'Stop replaying old remarks', 'Count what went well first'],
    others: 'People see poise and taste, and they mind their manners around you.',
    stress: 'Rudeness, or careful work carelessly handled, gets under your skin.',
    recharge: 'A long shower, a tidy room, and something beautiful to look at make you clear again.',
    love: 'You open up slowly and then give your very best. You need someone who treats you as precious, and you’ll be happier for overlooking a few scratches.',
    work: 'You shine where precision and taste set the price. Finance, analysis, editing, medical technology, beauty, and fine crafts all fit.',
    money:
      'You’d rather have one good thing than five fair ones. Carefully compared savings suit you, with a separate budget for pleasures.',
  },
  {
    phrase: 'A great river bound for the sea — the one who sees far',
    core: [
      'Ren, yang water, is the river that takes in every stream. You know a bit of everything and think on a large scale, so you sense where things are heading before others do. You mix with all kinds and have a friend in every port.',
      'You hate being penned in, and your projects can overflow. Find deadlines and colleagues to serve as your banks, and that freedom becomes a current that carries a long way.',
    ],
    strengths: [
      'A sense of where things are going',
      'Nerve for big plans',
      'Resourcefulness',
      'A wide circle',
      'Fast learning',
    ],
    growth: ['Cut the list to three', 'Write down small promises too', 'Tell one person how you really feel'],
    others: 'You seem relaxed and well informed, and hard to fully fathom.',
    stress: 'Narrow rules and someone watching every step leave you stagnant.',
    recharge: 'Time by the water or in an unfamiliar town gets your thoughts flowing.',
    love: 'You’re an accepting partner, drawn to good conversation. You need room to roam, and trust grows when you say where you’re going.',
    work: 'You need a wide stage with people and information on the move. Trade, distribution, travel, strategy, and media suit you.',
    money:
      'You have a feel for keeping money moving, and plenty flows both ways. Dam up a reserve first, and work only with the rest.',
  },
  {
    phrase: 'Sweet rain on dry land — the one who quietly changes things',
    core: [
      'Gui, yin water, is rain and dew, which reach every corner. You pick up what goes unsaid, watch for a while, and then offer the answer that everyone missed. You change people without ever pushing.',
      'You soak up the moods around you, and with so much to consider, you’re slow to begin. Note ideas as they come and act on them drop by drop, and your sensitivity becomes the patience that wears through stone.',
    ],
    strengths: ['Deep empathy', 'Sharp intuition', 'A rich imagination', 'Quiet persistence', 'Close observation'],
    growth: ['Stop mulling and start for five minutes', 'Ask instead of guessing', 'Guard your time alone'],
    others: 'You’re the thoughtful, quiet one whom people want to tell their secrets.',
    stress: 'Loud rooms full of other people’s feelings use you up.',
    recharge: 'A long sleep, a cup of tea, and a page of your journal refill the well.',
    love: 'You feel a partner’s mood first and look after it without a word. You’re happiest where you can ask, when you’re uneasy, and needn’t reach conclusions alone.',
    work: 'You shine where observing and understanding are the job. Psychology, research, writing, and advising suit you.',
    money:
      'You put away a little at a time until it’s suddenly a lot. Small daily amounts fit you. Just keep an eye on shopping when you’re low.',
  },
];

/**
 * SPOUSE and FILL are positional. SPOUSE runs from the Friend at index 0 through Direct Wealth at
 * 5 to Direct Resource at 9; FILL's colors follow the traditional element order wood, fire, earth,
 * metal, water, so index 3 is white and silver for metal. GRP, groups and JOB share the keys bi,
 * sik, jae, gwan and in, letting one key fetch the reading, label and jobs. Each none text says
 * that nothing of the group shows, so it fits only a count of zero. luckRows also labels number
 * and dir, whose values FILL does not hold.
 */
export const TEMPER: Temper = {
  DM,
  SPOUSE: [
    'The Friend, the star of equals, sits in your spouse position, so you’re drawn to a partner who is also a pal. Things are easiest when each of you has a territory.',
    'A lively, competitive partner suits you: your spouse position holds Rob Wealth, the star of rivalry. Settle money and roles early, and you make a formidable team.',
    'The Eating God stands for good living, and in your spouse position it points to someone easygoing and affectionate. Shared meals and lazy days are what feed this love.',
    'Your spouse position holds the Hurting Officer. The name only means a mind that questions rules, so look for a witty, original partner. Talk brings you together, which is why words matter in a quarrel.',
    'Indirect Wealth is money on the move, and in your spouse position it suggests someone active and openhanded. You grow closest when you’re trying something new together.',
    'You have luck with a diligent, sensible partner, since Direct Wealth, the star of steady earnings, keeps your spouse position. Building a home toward one goal is your kind of happiness.',
    'Your spouse position holds the Seven Killings, an old name for pressure that makes you stronger. You’re drawn to firm, responsible people. Agree on limits, so that neither does all the enduring.',
    'The Direct Officer, the star of order and good name, is in your spouse position and points to someone upright who keeps promises. Trust grows as long as courtesy stays.',
    'A deep thinker with a private world appeals to you. That comes from Indirect Resource, the star of intuition, in your spouse position. Allowing time apart brings you closer.',
    'Direct Resource is the star that looks after you, so in your spouse position it favors a generous, nurturing partner. Say thank you for that care, and the bond holds firm.',
  ],
  GRP: {
    bi: {
      many: 'With many Peers, you know your own mind and rise by your own effort. Company brings rivals and things to divide, so settle money and roles at the start.',
      some: 'You have enough Peers to hold your ground and still join hands with others.',
      none: 'No Peers show, so you’d rather adapt than fight. You can end up carrying things alone. Make a point of finding allies or a club.',
    },
    sik: {
      many: 'With plenty of Output, you overflow with talent and things to say. Your energy scatters across it all, so finish one piece before the next.',
      some: 'Your Output is in good measure, and ideas turn into words and work without strain.',
      none: 'No Output shows, so you know more than you let on. Regular time for writing, speaking, or making gets your skill its due.',
    },
    jae: {
      many: 'With a lot of Wealth, you’re practical and quick to spot an opening. There’s always something to manage, so take on only what you can carry and keep your days off.',
      some: 'You have enough Wealth to keep earning, spending, and saving in proportion.',
      none: 'No Wealth shows, so meaning moves you more than money. That doesn’t spell poor money luck. Automate your saving, and name your price clearly.',
    },
    gwan: {
      many: 'With strong Authority, you take duty seriously and are often handed what matters. Living up to it builds tension, so mark where your responsibility ends.',
      some: 'Your Authority is moderate, so you earn trust within the rules and aren’t crushed by them.',
      none: 'No Authority shows, and you value freedom over titles. Roles with a lot of discretion suit you, and deadlines of your own keep results steady.',
    },
    in: {
      many: 'With ample Resource, you absorb knowledge and help with ease. Preparation can run long, so practice as much as you read.',
      some: 'You have enough Resource to learn what you need in time and to accept a hand.',
      none: 'No Resource shows, so you learn by doing more than from books. Dive in, fill the gaps as you go, and keep one mentor you can ask.',
    },
  },
  groups: {
    bi: 'Peers (energy like yours)',
    sik: 'Output (expression and talent)',
    jae: 'Wealth (money and results)',
    gwan: 'Authority (duty and standing)',
    in: 'Resource (learning and support)',
  },
  JOB: {
    bi: 'independent professions · freelancing · small business · sports',
    sik: 'the arts · teaching · cooking · product development',
    jae: 'sales · finance · retail · management',
    gwan: 'public service · administration · law · safety',
    in: 'education · research · counseling · publishing',
  },
  // Expects the display texts for one group, both taken under the same key, not the key itself.
  // With jae, groups gives 'Wealth (money and results)' and JOB gives 'sales · finance · retail ·
  // management', producing: The strongest group in your chart is “Wealth (money and results).”
  // Fields that suit it: sales · finance · retail · management. The template adds both periods,
  // the first inside the closing quote, so labels and job lists must not end in punctuation.
  // Parameter types come from Temper, which is why none are written here.
  workLine: (grp, jobs) => `The strongest group in your chart is “${grp}.” Fields that suit it: ${jobs}.`,
  FILL: [
    {
      color: 'green and lime',
      food: 'leafy greens and citrus',
      place: 'parks and wooded trails',
      habit: 'a morning walk',
    },
    { color: 'red and orange', food: 'tomatoes and dark chocolate', place: 'a sunny spot', habit: 'daytime exercise' },
    {
      color: 'yellow and beige',
      food: 'squash and whole grains',
      place: 'gardens and low hills',
      habit: 'meals at regular times',
    },
    {
      color: 'white and silver',
      food: 'pears and radishes',
      place: 'an uncluttered room',
      habit: 'clearing out one thing a day',
    },
    {
      color: 'black and navy',
      food: 'black beans and seafood',
      place: 'riverbanks and the shore',
      habit: 'an early bedtime',
    },
  ],
  luckRows: { color: 'Color', number: 'Numbers', dir: 'Direction', food: 'Food', place: 'Place', habit: 'Habit' },
};
