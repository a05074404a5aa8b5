/*
 * Holds the English text about two people: how their elements meet, advice for a period, and the
 * outlook over the years. The element texts are arrays picked by position, while the advice under
 * `tides` is picked by a named key and then by `lead` or `care`, each with two alternatives.
 * Strings carry `{n}` and `{q}`, to be replaced by the two names later; the functions fill in the
 * years themselves and leave those marks alone. The two roles aren’t interchangeable, so the
 * caller has to decide who is who before it picks a text.
 */
import type * as ko from './ko_pair.ts';

/**
 * `same`, `feeds` and `holds` run in the order wood, fire, earth, metal, water, by the element of
 * `{n}`. In `feeds`, `{q}` has the next element: index 0 is wood making fire, and index 4 wraps
 * round to water growing wood. In `holds`, `{q}` is two steps on: index 2 is earth banking water,
 * and index 4 goes to (4 + 2) % 5 = 1, water calming fire. The opposite direction has no text, so
 * when `{q}` feeds or holds `{n}`, swap the names and index by the other person’s element.
 * Reordering an array gives wrong readings without a type error.
 */
export const PAIR = {
  dayMaster: 'Day master',
  quarrel: 'Arguing and making up',
  same: [
    {
      like: 'You’re two trees growing side by side. There’s always another plan, and each of you is the first to notice how far the other has come.',
      quarrel: 'Neither of you likes to bend, so a small difference can last for days.',
      mend: 'Skip the wait for an apology. Bring up the next thing you want to do together.',
    },
    {
      like: 'You’re two fires, and any room gets brighter when you walk in together. You decide on the spot, and you share good news and bad at full volume.',
      quarrel: 'One remark sets you both off, and out come words that nobody means.',
      mend: 'You cool down as fast as you flare up. Take ten minutes apart, and come back with a joke.',
    },
    {
      like: 'You’re solid ground for each other. Nobody has to hurry, a promise stays a promise, and the years only make it more comfortable.',
      quarrel: 'You both put up with things for too long, and then it all comes out at once.',
      mend: 'Eat first, talk after, and keep it to one complaint.',
    },
    {
      like: 'You two mean what you say. There’s no flattery between you, and what matters gets done, so you make a strong team.',
      quarrel: 'Once it’s about who’s right, the words get sharp.',
      mend: 'Agree now that whoever wins makes the first kind remark. “I was too hard on you” does it.',
    },
    {
      like: 'You understand each other without much explaining. You can talk half the night, and each of you feels it when the other’s mood turns.',
      quarrel: 'You drift apart without a word, and after a while nobody remembers why.',
      mend: 'One short message is enough to open the door. Save the reasons for when you meet.',
    },
  ],
  feeds: [
    {
      like: '{n} brings the wood, and {q} makes the fire. An idea of {n}’s becomes something people gather around once {q} takes hold of it.',
      quarrel: 'When {q} races ahead, {n} can feel left behind.',
      mend: '{q} can say in plain words what {n} made possible. That’s the next log on the fire.',
    },
    {
      like: '{n}’s warmth gives {q} something to build on. What {n} starts for fun, {q} turns into something that lasts.',
      quarrel: '{n} wants an answer now, and {q} feels rushed.',
      mend: 'Let {q} name the day the answer will come, and let {n} not ask until then.',
    },
    {
      like: '{n} gives shelter, and {q} gets to shine. With {n}’s trust behind it, {q}’s talent has time to become skill.',
      quarrel: '{n}’s worry sounds like nagging, and {q}’s short answers sound cold.',
      mend: 'It takes one question less from {n}, and one sentence more from {q}.',
    },
    {
      like: '{n} sets the direction, and {q} finds the way. What would stop either of you alone doesn’t stop the two of you.',
      quarrel: 'It tends to start when {n} has settled something and {q} quietly changes it.',
      mend: 'Write down what has to stay and what may change. It saves you the same argument next time.',
    },
    {
      like: '{n} waters, and {q} grows. Being understood by {n} gives {q} the courage to begin things.',
      quarrel: 'When {q} gets busy, {n}’s news waits too long, and it stings.',
      mend: 'It’s {q}’s turn to listen to the end, without solving anything.',
    },
  ],
  holds: [
    {
      like: '{n} puts down roots, and {q} holds them. One of you gets things moving and the other makes them last, so you build well together.',
      quarrel: 'When {n} pushes, {q} stops answering.',
      mend: 'Let {n} explain why, and let {q} say first what won’t work. The middle shows itself after that.',
    },
    {
      like: '{n}’s heat gives {q}’s strength a shape. You bring out sides of each other that nobody else has seen.',
      quarrel: '{n} talks faster, {q} goes silent, and the gap grows.',
      mend: 'Settle it on a good day: {n} lowers the volume, and {q} starts the talk again.',
    },
    {
      like: '{n} is the bank, and {q} is the river. Ideas that ran off in all directions come together when {n} is around.',
      quarrel: 'When {n} makes too many rules, {q} slips away without a word.',
      mend: 'Two or three firm promises are enough. Leave the rest to {q}’s way of doing things.',
    },
    {
      like: '{n} has the eye, and {q} has the ideas. Out of {q}’s many plans, {n} finds the one that will bear fruit.',
      quarrel: 'A fair point from {n} can feel to {q} like a cut.',
      mend: 'It helps when {n} starts with what’s good, and when {q} says that advice is welcome.',
    },
    {
      like: '{n}’s calm meets {q}’s heat. {q} gets things burning, {n} keeps them at the right size, and neither of you could do it alone.',
      quarrel: '{q} arrives with exciting news, {n} answers with a worry, and the mood is gone.',
      mend: 'Cheer first, worry second. The order makes all the difference.',
    },
  ],
  tides: {
    bigyeon: {
      lead: [
        '{n} knows what to go for, so let {n} raise the decision you’ve both put off.',
        'This is {n}’s time to do something solo, and {q}’s to cheer.',
      ],
      care: [
        '{n} digs in more easily, so sleep on any disagreement.',
        'Giving way comes hard to {n}, so leave what isn’t urgent for later.',
      ],
    },
    geopjae: {
      lead: [
        '{n} is in the mood to win. Pick one goal and go after it together.',
        '{n} has drive to spare. Agree on what you’ll spend, then think big.',
      ],
      care: [
        '{n} may feel behind everyone else, so leave comparisons out of it.',
        'Money slips through {n}’s fingers, so set your shared limit first.',
      ],
    },
    siksin: {
      lead: [
        '{n} is relaxed, and it rubs off on {q}. Talk things over with good food.',
        'Whatever {n} makes turns out well. Cook, plant, or decorate something together.',
      ],
      care: [
        '{n} lets things slide, so put the dates you agree on in writing.',
        'Comfort tempts {n}, so finish one old chore as a pair.',
      ],
    },
    sanggwan: {
      lead: [
        '{n} finds the right words. If there’s a favor to ask, let {n} do the talking.',
        'Ideas pour out of {n}. Let {q} choose one, and it gets done.',
      ],
      care: [
        '{n}’s words come out sharper than meant, so {q} does well to ask before taking offense.',
        '{n} is short on patience, so take complaints one at a time.',
      ],
    },
    pyeonjae: {
      lead: [
        '{n} is lucky out and about. It’s a good time for a trip together.',
        '{n}’s circle is growing. Introduce your friends to each other.',
      ],
      care: [
        '{n} is busy elsewhere, so block out your time together first.',
        'Tempting offers come {n}’s way. Hear them out together before any money moves.',
      ],
    },
    jeongjae: {
      lead: [
        '{n} has a good head for money, so let {n} plan what you’ll spend together.',
        '{n} keeps every promise. Start something you both want to last.',
      ],
      care: [
        'Money is a sore spot for {n}, so split shared costs right away.',
        'Small losses weigh on {n}. A thank-you from {q} lightens them.',
      ],
    },
    pyeongwan: {
      lead: [
        '{n} takes on the hard part. If {q} lifts one thing off the pile, you grow closer.',
        '{n} decides quickly, so settle what you’ve both been unsure about.',
      ],
      care: [
        'A lot lands on {n} at once, and {q} can make room for a rest.',
        '{n} is on edge, so keep heavy talks for a day off.',
      ],
    },
    jeonggwan: {
      lead: [
        'People trust {n}. It’s a good time to meet each other’s family or friends.',
        '{n}’s word carries weight. Settle who does what between you.',
      ],
      care: [
        '{n} is trying to please everyone, so let the time you share be easy.',
        'Duties tie {n} down. Put rest on the calendar like any other date.',
      ],
    },
    pyeonin: {
      lead: [
        '{n} is thinking things through. Find an hour to talk about what’s ahead.',
        '{n}’s hunches are good. Look together at what’s been bothering you both.',
      ],
      care: [
        '{n} needs time alone, so a late reply means very little.',
        '{n} is prone to guessing, so {q} saves trouble by sharing plans early.',
      ],
    },
    jeongin: {
      lead: [
        'Help comes to {n}. If you’re both stuck, let {n} ask around.',
        '{n} has time to listen, so {q} can bring up what’s been hard.',
      ],
      care: [
        '{n} leans on others more, so {q} does well to say how much help there is.',
        '{n} puts off decisions, so set the date together.',
      ],
    },
  },
  years: {
    t: 'Ten years for the two of you',
    // `year` goes into the text at once, so `best(2031)` says “your shared luck is best in 2031”.
    // The words “next five years” are fixed and not worked out from the argument, so the year
    // passed has to lie in that span. The sentence has room for a single year, which means a tie
    // has to be settled before the call. It speaks of both people and needs no names.
    best: year => `Over the next five years, your shared luck is best in ${year}. Aim your big plans there.`,
    // Two kinds of filling meet here: `${years}` is replaced during the call, while `{n}` and
    // `{q}` stay in the result. `ahead('2031 and 2033')` begins “{n}’s luck runs ahead in 2031 and
    // 2033”. To say the same of the other person, the names go in the other way round. `years` has
    // to arrive as readable text, since a bare array would be joined by commas without spaces, and
    // an empty string would leave a gap after “in”.
    ahead: years => `{n}’s luck runs ahead in ${years}, so {n} takes the lead and {q} lends support.`,
    // Covers years that count for both people, so unlike `ahead` it has no name marks and reads
    // the same whichever way round the two are. Skip the call when there are no such years: an
    // empty string would give “Both of you rest in .”
    rest: years => `Both of you rest in ${years}. Look after what you have, and start less.`,
    // Turns the year into a label such as “2031”, as a string with no separator and no added word.
    // It has to remain a function, though it seems to do nothing, because callers reach it through
    // the shape this table shares with the Korean one.
    year: y => `${y}`,
  },
  months: 'The two of you, month by month',
} satisfies typeof ko.PAIR;
