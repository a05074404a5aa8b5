import { ranked, sum } from '../tally.ts';
import { CONCERNS, type Concern } from './catalogue.ts';
import type { QuestionId } from './questions.ts';

// What a typed line means. Keywords come as one text, with blanks between them.

/** Digits, Latin letters, Hangul syllables, kana and ideographs alone. */
export const cnNorm = (text: string): string => text.toLowerCase().replace(/[^0-9a-z가-힣ぁ-ゖァ-ヺー一-鿿々]/g, '');

/** Without blanks and punctuation; signs that a menu's name may hold stay. U+200B marks where a label may break. */
export const vmNorm = (text: string): string =>
  text.toLowerCase().replace(/[\s\u200b.,!?~·…'"()「」『』\-、。！？（）・〜]/g, '');

/** The keywords that a line in normal form holds. */
export const wordsIn = (line: string, keywords: string): string[] =>
  keywords.split(/\s+/).filter(word => word && line.includes(word.toLowerCase()));

/** A longer word says more. */
const weight = (word: string): number => word.length + 1;

/* --- which question --- */

interface Question {
  i: QuestionId;
  q: string;
  kw: string;
}

export interface MatchCandidate extends Question {
  score: number;
}

/** From these scores on a line surely means a question, or probably. */
export const CN_SURE = 4;
export const CN_NEAR = 2;

const pairsOf = (line: string): Set<string> => new Set(Array.from(line.slice(1), (letter, i) => line[i] + letter));

/** The nearest first. Weak words occur in almost any question and earn a single point. */
export function rankQuestions(
  questions: readonly Question[],
  text: string,
  weak: ReadonlySet<string>,
): MatchCandidate[] {
  const line = cnNorm(text);
  const typed = pairsOf(line);
  const scored = questions.map(question => {
    const pairs = pairsOf(cnNorm(question.q));
    const shared = [...pairs].filter(pair => typed.has(pair)).length;
    const likeness = shared / Math.max(1, pairs.size + typed.size - shared);
    const points = sum(wordsIn(line, question.kw).map(word => (weak.has(word) ? 1 : weight(word))));
    return { ...question, score: points + 6 * likeness };
  });
  return ranked(scored, ({ score }) => score);
}

/* --- which concern --- */

export interface TopicWords {
  /** The words by which a concern is called. */
  kwc: Record<Concern, string>;
  /** How people put it: words that settle the concern, and words that only lean towards it. */
  sure: Record<Concern, string>;
  near: Record<Concern, string>;
}

/** One sure word outweighs the names of people that stand beside it: a quarrel with a boyfriend is no new love. */
const SURE_WORD = 6;
const NEAR_WORD = 2;

/** The concern that a line in normal form speaks of. With `firm`, one leaning word isn't enough. */
export function topicOf(line: string, { kwc, sure, near }: TopicWords, firm = false): Concern | null {
  const weighed = CONCERNS.map(concern => ({
    concern,
    points:
      sum(wordsIn(line, kwc[concern]).map(weight)) +
      SURE_WORD * wordsIn(line, sure[concern]).length +
      NEAR_WORD * wordsIn(line, near[concern]).length,
  }));
  const { concern, points } = ranked(weighed, ({ points }) => points)[0]!;
  return points >= NEAR_WORD + (firm ? 1 : 0) ? concern : null;
}
