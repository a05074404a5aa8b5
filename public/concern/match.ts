import { ranked, sum } from '../tally.ts';
import type { QuestionId } from './questions.ts';

// What a typed line means. Keywords come as one text, with blanks between them.

/** Digits, Latin letters, Hangul syllables, kana and ideographs alone. */
export const cnNorm = (text: string): string => text.toLowerCase().replace(/[^0-9a-z가-힣ぁ-ゖァ-ヺー一-鿿々]/g, '');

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

/**
 * The nearest first. Weak words occur in almost any question and earn a single point; `asked` are the points of the
 * questions that answer what kind of thing was asked.
 */
export function rankQuestions(
  questions: readonly Question[],
  text: string,
  weak: ReadonlySet<string>,
  asked: ReadonlyMap<QuestionId, number> = new Map(),
): MatchCandidate[] {
  const line = cnNorm(text);
  const typed = pairsOf(line);
  const scored = questions.map(question => {
    const pairs = pairsOf(cnNorm(question.q));
    const shared = [...pairs].filter(pair => typed.has(pair)).length;
    const likeness = shared / Math.max(1, pairs.size + typed.size - shared);
    const points = sum(wordsIn(line, question.kw).map(word => (weak.has(word) ? 1 : weight(word))));
    return { ...question, score: points + 6 * likeness + (asked.get(question.i) ?? 0) };
  });
  return ranked(scored, ({ score }) => score);
}
