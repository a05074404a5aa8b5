import { ranked, sum } from '../tally.ts';
import { CONCERNS, type Concern } from './catalogue.ts';
import { cnNorm } from './match.ts';

// Which concern a typed line speaks of.

type Lists = Record<Concern, string>;

export interface TopicWords {
  /** The words by which a concern is called. */
  kwc: Lists;
  /** How people put it: words that settle the concern, and words that only lean towards it. */
  sure: Lists;
  near: Lists;
}

const POINTS: Record<keyof TopicWords, (word: string) => number> = {
  sure: () => 6,
  kwc: word => word.length + 1,
  near: () => 2,
};
const LEAST = 2;
/** For the concern that is being talked about, if the line holds any word of it. */
const AT_HOME = 3;

type Points = Partial<Record<Concern, number>>;

/** By the texts of a language, since thousands of words are too many to sort for each line. */
const indexes = new WeakMap<TopicWords, Map<string, Points>>();

function pointsByWord(words: TopicWords): Map<string, Points> {
  const known = indexes.get(words);
  if (known) return known;
  const points = new Map<string, Points>();
  for (const list of ['near', 'kwc', 'sure'] as const) {
    for (const concern of CONCERNS) {
      for (const word of words[list][concern].split(/\s+/).filter(Boolean)) {
        points.set(word, { ...points.get(word), [concern]: POINTS[list](word) });
      }
    }
  }
  indexes.set(words, points);
  return points;
}

/** No listed word is longer. */
const LONGEST = 24;
const LATIN = /[a-z]/;
const PARTICLE = /[가이은는의도와과]/;

/**
 * The listed words that a line holds, the longest that begins at each place. None begins within a typed word and ends
 * in the next: 참고 사는 speaks of no 고사, and 그만 기다려 of no 만기. Nor does it take the next one's first letter for
 * its particle, as 엄마가 in 엄마 가게 would. Latin letters make whole words: no ex is in "next".
 */
export function wordsSaid(text: string, listed: { has(word: string): boolean }): Set<string> {
  const typed = text.split(/\s+/).map(cnNorm);
  const line = typed.join('');
  const begins = new Set<number>();
  let length = 0;
  for (const word of typed) {
    begins.add(length);
    length += word.length;
  }
  const splitsWord = (at: number): boolean =>
    !begins.has(at) && LATIN.test(line[at - 1] ?? '') && LATIN.test(line[at] ?? '');
  const takesParticle = (start: number, end: number): boolean =>
    start < end - 1 && begins.has(end - 1) && !begins.has(end) && PARTICLE.test(line[end - 1]!);
  const isSaid = (start: number, end: number): boolean =>
    listed.has(line.slice(start, end)) && !splitsWord(end) && !takesParticle(start, end);
  const said = new Set<string>();
  for (let start = 0; start < line.length; start++) {
    if (splitsWord(start)) continue;
    let end = start + 1;
    while (end < line.length && end < start + LONGEST && (begins.has(start) || !begins.has(end))) end++;
    while (end > start && !isSaid(start, end)) end--;
    if (end === start) continue;
    said.add(line.slice(start, end));
    start = end - 1;
  }
  return said;
}

/** With `firm`, one leaning word isn't enough; `home` is the concern that is being talked about. */
export function topicOf(
  text: string,
  words: TopicWords,
  { firm = false, home }: { firm?: boolean; home?: Concern } = {},
): Concern | null {
  const listed = pointsByWord(words);
  const said = [...wordsSaid(text, listed)].map(word => listed.get(word)!);
  const weighed = CONCERNS.map(concern => {
    const points = sum(said.map(word => word[concern] ?? 0));
    return { concern, points: points && points + (concern === home ? AT_HOME : 0) };
  });
  const { concern, points } = ranked(weighed, ({ points }) => points)[0]!;
  return points >= LEAST + (firm ? 1 : 0) ? concern : null;
}
