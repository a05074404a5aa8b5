/*
 * Provides the English texts for star signs: a portrait of each sign, daily lines chosen by where
 * the Moon stands, the Sun, Moon and rising sign summary, and the verdicts for a pair of signs.
 * The exports hold wording only; positions and angles are worked out by the caller, which then
 * picks an entry by index or key. Sentences with variable parts are functions, and the rest are
 * strings, except in the Moon lines, where all entries are functions.
 */
import type * as ko from './ko_signs.ts';

/**
 * Entries carry no sign name as a field, so position is what identifies them: 0 is Aries, 6 is
 * Libra, 11 is Pisces. Reordering would attach portraits to the wrong signs. The three keywords
 * are lower-case nouns, which lets them be dropped into the middle of a sentence.
 */
export const SIGNS = [
  {
    keys: ['courage', 'drive', 'candor'],
    text: 'Aries goes first while others hesitate, and your luck is strongest at the start of things.',
  },
  {
    keys: ['patience', 'steadiness', 'taste'],
    text: 'Taurus builds slowly and keeps what it builds, so people trust you with things that have to last.',
  },
  {
    keys: ['curiosity', 'wit', 'conversation'],
    text: 'Quick to learn and fun to listen to, Gemini is often the first to hear of a good chance.',
  },
  {
    keys: ['warmth', 'devotion', 'memory'],
    text: 'Cancer looks after its own, and you’re at your bravest when there’s a home to come back to.',
  },
  {
    keys: ['confidence', 'generosity', 'flair'],
    text: 'Born for center stage, Leo wins the most hearts by sharing the spotlight.',
  },
  {
    keys: ['precision', 'insight', 'diligence'],
    text: 'Virgo spots what everyone missed and fixes it, which is why the important jobs find you.',
  },
  {
    keys: ['fairness', 'charm', 'style'],
    text: 'Libra hears both sides and finds the graceful answer, a knack that makes you lucky in partnerships.',
  },
  {
    keys: ['focus', 'depth', 'loyalty'],
    text: 'Scorpio sees beneath the surface and commits all the way, so hard stretches leave you stronger.',
  },
  {
    keys: ['optimism', 'daring', 'freedom'],
    text: 'The Archer aims far, which puts your luck in new places and new subjects.',
  },
  {
    keys: ['discipline', 'endurance', 'realism'],
    text: 'Capricorn climbs one sure step at a time, and the years are on your side.',
  },
  {
    keys: ['originality', 'independence', 'friendship'],
    text: 'With the right friends around, Aquarius turns “why not?” into something that works.',
  },
  {
    keys: ['empathy', 'imagination', 'intuition'],
    text: 'Pisces picks up what goes unsaid, a gift you can turn into art or comfort.',
  },
] satisfies typeof ko.SIGNS;

/**
 * Each line is a function of the Moon's sign and the element, even when it uses neither, so
 * callers can invoke any of them the same way. The trine lines skip the first argument and
 * lower-case the element because it lands mid-sentence: “Fire” becomes “fire”. The lists differ in
 * length, eight lines under minor and four under the others, so an index has to be limited by the
 * chosen list's own length.
 */
export const MOON_ASPECT = {
  conj: [
    () => 'The Moon is in this very sign, and hunches are good. Start what you’re drawn to.',
    () => 'The Moon puts you in view. It’s a good time to say what you’ve been meaning to.',
    () => 'Feelings run full, and anything you make or decorate turns out well.',
    () => 'Your mood sets the pace. Begin with what you like, and the rest follows.',
  ],
  trine: [
    (_, element) => `The Moon shares your element, ${element.toLowerCase()}, so things run smoothly.`,
    (_, element) => `There’s ${element.toLowerCase()} to spare, and people say yes more easily. Ask for what you need.`,
    (_, element) => `The Moon backs you with more ${element.toLowerCase()}. Finish what you’ve put off.`,
    (_, element) => `With ${element.toLowerCase()} on your side, people and money are both easy to deal with.`,
  ],
  sextile: [
    () => 'A friendly Moon brings luck with people. Reach out first.',
    () => 'Luck is with questions and lessons. Ask the one you’ve been saving.',
    () => 'Chances come through people you know. Listen for a passing remark.',
    () => 'Teamwork goes well, and shared chores are done in half the time.',
  ],
  square: [
    () => 'The Moon makes you hasty. Take a beat before you answer.',
    () => 'Plans overlap easily. Put them in order, and they all fit.',
    () => 'Words come out sharper than you mean. Ask rather than tell.',
    () => 'Impulse buys are tempting. Write down what you want, and wait.',
  ],
  opp: [
    moon => `The Moon is opposite, in ${moon}, and relationships come first. Hear the other side.`,
    () => 'The Moon lights up your partners. What two people do goes better than what one does.',
    () => 'Opinions differ. Give way on one point each, and it’s settled.',
    () => 'Other people’s business catches your eye. Help, but see to your own first.',
  ],
  minor: [
    () => 'The Moon leaves you in peace. It’s a good day to carry on with what you’ve started.',
    () => 'Money is steady. It’s a good time to look over your subscriptions.',
    () => 'Your eye for detail is sharp. Check a booking or a form.',
    () => 'Rest does you good, and an hour without plans goes a long way.',
    () => 'Deep talks go well. One person is better company than ten.',
    () => 'Tidying is lucky, and something lost may turn up.',
    () => 'Learning sticks. Go back to a book you put down.',
    () => 'You’re handy around the house. Fix one thing that needs it.',
  ],
} satisfies typeof ko.MOON_ASPECT;

/**
 * The noon fallback can be off by at most 12 hours, in which the Moon moves about 6.5°. Signs are
 * 30° wide, so the sign is in doubt only near an edge. The rising sign has no such fallback and
 * asks for time and place instead.
 */
export const BIG3 = {
  title: 'My Big Three',
  sun: 'Sun sign',
  moon: 'Moon sign',
  rising: 'Rising sign',
  sunWhat: 'Who you are',
  moonWhat: 'How you feel',
  risingWhat: 'How you come across',
  // Expects keys as one finished phrase. “Aries” with “courage and drive” ends in “you run on
  // courage and drive.”
  sunLine: (sign, keys) => `At heart you’re true to ${sign}, and you run on ${keys}.`,
  // Same arguments as sunLine, but they must describe the Moon's sign, which often differs from
  // the Sun's.
  moonLine: (sign, keys) => `In private you take after ${sign}, and those closest to you know your ${keys}.`,
  // Needs a known rising sign; without a birth time, needTime is the text that fits.
  risingLine: (sign, keys) => `Strangers meet the ${sign} in you first and come away remembering your ${keys}.`,
  needTime: 'Your rising sign needs your time and place of birth.',
  moonNoTime:
    'With no birth time, this is worked out for noon. The Moon moves about 13° a day, so near a boundary your sign may differ.',
  // Joins two keywords into the phrase the three lines above take, so “warmth” and “devotion”
  // become “warmth and devotion”.
  keys: (first, second) => `${first} and ${second}`,
  note: 'The positions of the Sun and Moon are calculated astronomically for the moment you were born.',
} satisfies typeof ko.BIG3;

/**
 * The verdicts sit beside the headings under the keys same, good, opp, square and other. Two
 * identical signs also share an element, so the wording of same holds for them. Aries and Leo,
 * both fire, fit it too, while Aries and Libra are opposites.
 */
export const STARMATCH = {
  title: 'Star-sign match',
  pick: 'You and who else?',
  same: 'Your signs share an element, and that’s an easy, lucky match. You like the same things at the same pace.',
  good: 'This is a good match that brings out the best in both. One of you has the idea, and the other makes it grow.',
  opp: 'Your signs are opposites, and the difference is the attraction. Borrow each other’s strengths and you’re hard to beat.',
  square: 'Your methods clash, and the friction keeps you both sharp. Agree early on who decides what.',
  other: 'This match improves with time. You start with little in common, so ask instead of guessing.',
  note: 'This match looks at your two Sun signs only.',
} satisfies typeof ko.STARMATCH;
