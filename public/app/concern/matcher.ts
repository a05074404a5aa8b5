import { askedPoints, CN_CORE, cnXKeys, kindOf, type MatchCandidate, rankQuestions, topicOf } from '../../concern.ts';
import { questionText } from './answers.ts';
import type { ConcernCalc } from './calc.ts';
import { concernReadingTexts, wordTexts } from './texts.ts';

const cnWeakW = (): Set<string> => new Set(wordTexts().CN_WORDS.weakw.split(' '));

/** Every question that this person may ask, the nearest to a typed line first. */
export function cnMatch(calc: ConcernCalc, text: string): MatchCandidate[] {
  const words = wordTexts().CN_WORDS;
  const { xq } = concernReadingTexts().CN_READING;
  const questions = [...CN_CORE, ...cnXKeys(calc)].map(i => ({
    i,
    q: questionText(calc, i),
    kw: typeof i === 'number' ? words.kw[calc.prod][i] : xq[i][1],
  }));
  const topic = topicOf(text, words, { home: calc.prod });
  return rankQuestions(questions, text, cnWeakW(), askedPoints(calc.prod, kindOf(text, words.kinds), topic));
}
