/*
 * Holds the English text for the group compatibility map: picking people, the legend, pair
 * rankings, roles and the element balance. Scores, counts and element names arrive as arguments
 * already worked out; the score bands in the legend are display text and decide nothing here.
 */
import type * as ko from './ko_group.ts';

export const GROUP = {
  lead: 'A map of the family and friends you’ve saved. The thicker and brighter the line, the better the match.',
  pick: 'People on the map (up to 8 including you)',
  me: 'Me',
  add: '＋ Add someone',
  invite: '💌 Send a compatibility invite',
  need: 'It takes at least two to make a map. Add family or friends, or send an invite.',
  full: 'The map holds eight people, you included. Take someone off to make room.',
  legend: [
    ['Perfect pair', '85+'],
    ['Good match', '72–84'],
    ['Learn from each other', '71 or less'],
  ],
  best: '🏆 Best pair',
  learn: '🤝 Learning from each other',
  learnTip: 'These two differ the most, so they have the most to teach each other. Start with “How would you do it?”',
  roles: '🎭 Roles in our group',
  pairs: '💞 Pair ranking',
  balance: '🌈 Our group’s Five Elements balance',
  ROLE: [
    ['🌱 Idea bank', 'Always the first to say “What if we…”'],
    ['🔥 Mood maker', 'Walks in, and the whole room warms up.'],
    ['⛰️ Steady mediator', 'Hears everyone out and finds the middle.'],
    ['⚔️ Decisive fixer', 'Picks the restaurant when nobody else will.'],
    ['💧 Strategist', 'Says little and already has the big picture.'],
  ],
  balOk: 'All five energies are here. It’s a balanced group, where one covers what another lacks.',
  // A caller's list such as "Wood and Fire" becomes "no Wood or Fire energy", since "no" needs
  // "or". A string pattern replaces just the first " and "; a single element has none and passes
  // through unchanged.
  balMiss: elements =>
    `Your group has no ${elements.replace(' and ', ' or ')} energy. A friend who brings some would make it stronger.`,
  // Expects the highest count in the group: a top count of 1 means nobody shares an element, hence
  // the separate sentence. "No element is more common" stays true when two elements tie for first
  // place.
  balMany: (element, count) =>
    count === 1
      ? 'Each of you brings a different one.'
      : `No element is more common than ${element}, with ${count} people.`,
  share: 'Send the map to the group chat',
  shareTitle: 'Our group chat compatibility map',
  shareFoot: 'Draw your group’s map too!',
  shareText: url => `👥 Our group’s compatibility map is here!\nSee who the perfect pair is 👉 ${url}`,
  pt: score => `${score} pts`,
} satisfies typeof ko.GROUP;
