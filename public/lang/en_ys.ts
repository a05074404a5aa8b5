/*
 * Builds the English sentences of a yearly reading for one person or a pair. Callers pass finished
 * words, and the functions put them into fixed sentences; the two summaries return an object with
 * good lines, one caution and an ending chosen by a flag. Parameter types come from the Korean
 * object through satisfies, and the type-only import loads no Korean text at run time.
 */
import type * as ko from './ko_ys.ts';

/** A title or a list entry within a sentence. */
export const lc = (words: string): string => words.charAt(0).toLowerCase() + words.slice(1);

export const YS = {
  cat: (name, score, points) => `${name} (${score} ${points})`,
  t: y => `${y}: what looks good and what to watch`,
  lead: n => `Here is your year in brief, ${n}. Make the most of the good points, and keep just one caution in mind.`,
  goodT: 'What looks good',
  careT: 'The one thing to watch',
  sumT: 'Overall',
  sumGood: 'The good',
  sumCare: 'To watch',
  gYear: (god, chance) => `The year brings the energy that saju calls “${god}.” ${chance}`,
  gCats: (list, line) => `Your luck is brightest in ${list}. ${line}`,
  gMonths: list => `Your best months are ${list}. Save important meetings and fresh starts for then.`,
  // Only the first letter is lowered, so “Steady Hand” reads “steady Hand”; a proper noun at the
  // start would lose its capital.
  gArm: arm => `Your natural advantage is “${lc(arm)}.” The more you lead with it, the better the year goes.`,
  // The caution itself follows in the year's own section and in the summary.
  cYear: (_, cat, month) =>
    `Luck runs thinnest in ${cat}, so take your time there. Give any big decision in ${month} a second look.`,
  // The year 2027 is part of the wording, not an argument, so these lines fit that year alone.
  sumNy: (n, title, score, kw, cats, months, arm, care, hi) => ({
    good: [
      `For ${n}, 2027 is “${lc(title)},” and it scores ${score} points.`,
      `Three words lead it: “${kw}.”`,
      `Results come most readily in ${cats}, and the timing is best in ${months}.`,
      `Lead with “${lc(arm)},” and the chances you get will grow.`,
    ],
    care: `One thing to watch: ${care}`,
    end: hi
      ? 'The good in this year outweighs the rest. Go ahead with confidence.'
      : 'Whatever you build now makes your next good run bigger.',
  }),
  mGoodM: list => `Your luck rises together in ${list}. Plan the things you want to share for then.`,
  mGoodMNone: 'Your good months take turns, so when one of you is tired, the other has strength to lend.',
  // The underscore holds the place of an argument English leaves out; without it, type, months and
  // life would each take the wrong value. Those three must be whole sentences, since they become
  // entries of good unchanged.
  sumMt: (a, b, score, _, type, months, life, care, hi) => ({
    good: [`${a} and ${b} match at ${score} points.`, type, months, life],
    care: `One thing to watch: ${care}`,
    end: hi
      ? 'Value the differences too, and 2027 will be a warm year for the two of you.'
      : 'Knowing where you differ is the quickest way to grow close.',
  }),
} satisfies typeof ko.YS;
