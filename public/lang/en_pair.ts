import type * as ko from './ko_pair.ts';

export const PAIR = {
  quarrel: 'Arguing and making up',
  same: [
    {
      like: 'You’re two trees that grow side by side. There’s always another plan to make, and each of you is the first to see how far the other has come.',
      quarrel: 'Neither of you likes to bend, so small differences can drag on.',
      mend: 'Don’t wait for an apology. Bring up the next thing you want to do together.',
    },
    {
      like: 'Two fires light up any room. When you agree, you act the same day, and you share good news and bad at full volume.',
      quarrel: 'One remark can set you both off, and out come words that nobody means.',
      mend: 'You also cool down fast. Take a short break, then start again with a light joke.',
    },
    {
      like: 'Earth with earth is comfortable without any hurry. You trust each other’s word, and the years give you more to lean on.',
      quarrel: 'You both put up with things, so when it does come out, it goes back years.',
      mend: 'Eat together first and talk after. One complaint is enough for one evening.',
    },
    {
      like: 'Metal with metal means clear standards. You don’t flatter and you do what you say, so you’re a good pair for anything important.',
      quarrel: 'Once it’s about who’s right, the words get sharp.',
      mend: 'Agree that whoever wins reaches out first. “I was too hard on you” will do.',
    },
    {
      like: 'Like two streams that meet, you understand each other without much explaining. You can talk all night and still have more to say.',
      quarrel: 'You drift apart without a word, and the reason gets lost on the way.',
      mend: 'One short message opens the door. Save the reasons for when you meet.',
    },
  ],
  feeds: [
    {
      like: '{n} brings the wood and {q} makes the fire. What {n} thinks up becomes something worth showing once {q} takes hold of it.',
      quarrel: 'When {q} races ahead, {n} can end up feeling left behind.',
      mend: 'Let {q} name one thing that {n} made possible. That’s the next log on the fire.',
    },
    {
      like: 'The warmth of {n} gives {q} firm ground. What {n} starts for fun, {q} turns into something that lasts.',
      quarrel: '{n} wants an answer now, and {q} feels rushed.',
      mend: 'Let {q} say when the answer will come, and {n} not ask until then.',
    },
    {
      like: '{n} gives shelter and {q} shines. With that trust behind them, the skills of {q} keep getting better.',
      quarrel: 'Worry from {n} can sound like nagging, and short answers from {q} can sound cold.',
      mend: '{n} can ask one question less, and {q} can say one sentence more.',
    },
    {
      like: '{n} sets the direction and {q} finds the way. Principles meet quick wits, and things that would stop one of you don’t stop two.',
      quarrel: 'It often begins when {n} has settled something and {q} quietly changes it.',
      mend: 'Write down what has to stay and what may change. You’ll argue less over the same thing.',
    },
    {
      like: '{n} waters and {q} grows. Being understood by {n} gives {q} the courage to begin new things.',
      quarrel: 'When {q} gets busy, what {n} has to say waits too long.',
      mend: 'It’s the turn of {q} to listen, without solving anything, until {n} is done.',
    },
  ],
  holds: [
    {
      like: '{n} puts down roots and {q} holds them. One gets things moving and the other makes them last, so you build well together.',
      quarrel: 'When {n} pushes, {q} puts off answering.',
      mend: 'Let {n} explain why, and let {q} say first what won’t work. The middle is easier to see then.',
    },
    {
      like: 'The heat of {n} shapes the firmness of {q} into something useful. Each of you brings out a side that others haven’t seen.',
      quarrel: '{n} talks faster, {q} stops talking, and the gap grows.',
      mend: 'Agree on it in good times: {n} lowers the volume, and {q} restarts the talk.',
    },
    {
      like: '{n} is the bank and {q} is the river. Ideas that ran in all directions gather when {q} has {n} around.',
      quarrel: 'When {n} makes too many rules, {q} slips away without a word.',
      mend: 'Two or three firm promises are enough. Leave the rest to the way {q} does things.',
    },
    {
      like: '{n} holds the shears and {q} is the tree that keeps growing. Out of many plans, the honest eye of {n} finds the branch that will bear fruit.',
      quarrel: 'A fair point from {n} can sound to {q} like a cut.',
      mend: '{n} can start with what’s good, and {q} can say when advice is welcome.',
    },
    {
      like: 'The calm of {n} meets the heat of {q}. One starts the fire and the other keeps it at the right size, and the result is more than either could do alone.',
      quarrel: '{q} comes with exciting news, {n} answers with a worry, and the evening is spoiled.',
      mend: 'Cheer first, worry second. The order makes all the difference.',
    },
  ],
  tides: {
    bigyeon: {
      lead: [
        '{n} knows what to go for. Let {n} bring up the decision you’ve both put off.',
        '{n} manages alone and likes it. Let {q} watch, and celebrate together.',
      ],
      care: [
        '{n} gets stubborn more easily, so settle differences a day later.',
        'It’s hard for {n} to give way, so leave what isn’t urgent for next month.',
      ],
    },
    geopjae: {
      lead: [
        '{n} feels competitive. Choose one goal to go after together.',
        '{n} has drive to spare. Set a limit on shared spending, and think big.',
      ],
      care: [
        '{n} may feel behind others, so leave out comparisons.',
        '{n} spends more easily, so agree on a limit first.',
      ],
    },
    siksin: {
      lead: [
        '{n} is relaxed, and it rubs off. Talk things over with good food.',
        '{n} has a lucky hand. Make or decorate something together.',
      ],
      care: [
        '{n} lets things slide, so write down the dates you agree on.',
        '{n} goes for what’s comfortable, so pick a day to finish old chores together.',
      ],
    },
    sanggwan: {
      lead: [
        '{n} finds the right words. If there’s a favor to ask, let {n} do the talking.',
        '{n} is full of ideas. Let {q} choose one, and it’ll get done.',
      ],
      care: [
        'Words from {n} come out sharper than meant, so go easy on the jokes.',
        '{n} is short on patience, so take complaints one at a time.',
      ],
    },
    pyeonjae: {
      lead: [
        '{n} brings home news from outside. It’s a good time for a trip together.',
        '{n} meets more people. Introduce your friends to each other.',
      ],
      care: [
        '{n} is busy elsewhere, so block out your time together first.',
        'Tempting offers reach {n}, so hear them out together before money moves.',
      ],
    },
    jeongjae: {
      lead: [
        '{n} has a good head for money. Let {n} plan what you spend together.',
        '{n} keeps every promise. Start something that you both want to last.',
      ],
      care: [
        '{n} is touchy about money, so split shared costs right away.',
        'Small losses weigh on {n}, so say thank you often.',
      ],
    },
    pyeongwan: {
      lead: [
        '{n} takes on the hard part. If {q} lifts one thing off the pile, you grow closer.',
        '{n} decides quickly. Settle what you’ve both been unsure about.',
      ],
      care: [
        'A lot lands on {n}, so let {q} make room for a rest.',
        '{n} is on edge, so keep heavy talks for a day off.',
      ],
    },
    jeonggwan: {
      lead: [
        'People trust {n}. It’s a good time to meet family or friends together.',
        '{n} is well thought of. Agree on who does what.',
      ],
      care: [
        '{n} tries to please everyone, so keep your time together easy.',
        'Duties tie {n} down, so make rest a date for two.',
      ],
    },
    pyeonin: {
      lead: [
        '{n} thinks deeply. Find a quiet hour to talk about what’s ahead.',
        '{n} has good hunches. Look together at what’s been bothering you both.',
      ],
      care: [
        '{n} needs time alone, so don’t read much into a late reply.',
        '{n} thinks too much, so share your plans early.',
      ],
    },
    jeongin: {
      lead: [
        '{n} has helpers. If you’re both stuck, ask someone older whom {n} knows.',
        '{n} has care to give. It’s a good time for {q} to talk about what’s hard.',
      ],
      care: [
        '{n} leans on others more, so let {q} say early how much help there can be.',
        '{n} puts off decisions, so let {q} help set a date.',
      ],
    },
  },
  years: {
    t: 'Ten years for the two of you',
    best: year =>
      `Of the next five years, ${year} is the best for both of you taken together. Aim your big plans there.`,
    ahead: years => `{n} has the better luck in ${years}. Let {n} go first, with {q} as backup.`,
    rest: years => `You both rest in ${years}. Keep up what you have, and start less.`,
    year: y => `${y}`,
  },
  months: 'The two of you, month by month',
} satisfies typeof ko.PAIR;
