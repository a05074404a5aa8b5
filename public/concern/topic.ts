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
  /** Whole lines on each concern, one a row. */
  lines?: Lists;
}

const POINTS = {
  sure: () => 6,
  kwc: word => word.length + 1,
  near: () => 2,
} satisfies Partial<Record<keyof TopicWords, (word: string) => number>>;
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

/* --- likeness to known lines --- */

interface Known {
  concern: Concern;
  pieces: Set<string>;
}

/** The letters of a line and its pairs of letters. */
function piecesOf(text: string): Set<string> {
  const line = cnNorm(text);
  return new Set(Array.from(line, (letter, i) => [letter, line.slice(i, i + 2)]).flat());
}

interface Example {
  known: Known[];
  /** How many lines hold a piece. */
  count: Map<string, number>;
}

const examples = new WeakMap<Lists, Example>();

function examplesIn(lines: Lists): Example {
  const found = examples.get(lines);
  if (found) return found;
  const known = CONCERNS.flatMap(concern =>
    lines[concern]
      .trim()
      .split('\n')
      .map(line => ({ concern, pieces: piecesOf(line) })),
  );
  const count = new Map<string, number>();
  for (const { pieces } of known) for (const piece of pieces) count.set(piece, (count.get(piece) ?? 0) + 1);
  const example = { known, count };
  examples.set(lines, example);
  return example;
}

/** How much of a line's likeness to the known ones falls to each concern; all of them make 1. Rare pieces say more. */
function likeness(text: string, lines: Lists): Points {
  const { known, count } = examplesIn(lines);
  const typed = [...piecesOf(text)].filter(piece => count.has(piece));
  const shares: Points = {};
  let all = 0;
  for (const { concern, pieces } of known) {
    const shared = sum(typed.map(piece => (pieces.has(piece) ? count.get(piece)! ** -0.5 : 0)));
    const like = shared ** 2 / pieces.size;
    shares[concern] = (shares[concern] ?? 0) + like;
    all += like;
  }
  return Object.fromEntries(Object.entries(shares).map(([concern, like]) => [concern, all && like / all]));
}

/** Points of a concern to which all likeness falls. */
const LIKENESS = 15;
/** In letters: what is shorter is no sentence, but a few keywords. */
const SENTENCE = 8;

/* --- the concern --- */

/**
 * The listed words say whether a line speaks of a concern at all, then likeness has a say in which. With `firm`, one
 * leaning word isn't enough; `home` is the concern that is being talked about.
 */
export function topicOf(
  text: string,
  words: TopicWords,
  { firm = false, home }: { firm?: boolean; home?: Concern } = {},
): Concern | null {
  const listed = pointsByWord(words);
  const said = [...wordsSaid(text, listed)].map(word => listed.get(word)!);
  const points = (concern: Concern): number => sum(said.map(word => word[concern] ?? 0));
  if (Math.max(...CONCERNS.map(points)) < LEAST + (firm ? 1 : 0)) return null;
  const like = words.lines && cnNorm(text).length >= SENTENCE ? likeness(text, words.lines) : {};
  const total = (concern: Concern): number =>
    points(concern) + LIKENESS * (like[concern] ?? 0) + (concern === home && points(concern) ? AT_HOME : 0);
  return ranked([...CONCERNS], total)[0]!;
}
