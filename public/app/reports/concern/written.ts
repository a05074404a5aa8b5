import { CN_NEAR, CN_SURE, type QuestionId } from '../../../concern.ts';
import { cnAnswer } from '../../concern/answers.ts';
import type { ConcernCalc } from '../../concern/calc.ts';
import { cnMatch } from '../../concern/matcher.ts';
import { reportTexts } from '../../concern/texts.ts';
import type { ConcernAnswer } from '../../concern/wording.ts';
import { withName } from './ai/names.ts';
import { type ConcernOrder, cnQs } from './order.ts';

// The answers to the questions that the buyer wrote.

export interface QuestionAnswer extends ConcernAnswer {
  /** The prepared question whose answer it is, and its text. */
  i?: QuestionId;
  canon?: string;
  ai?: true;
  /** The prepared answer only comes near. */
  needAi?: boolean;
}

/** `used` are the prepared questions that earlier ones have taken. */
export function cnQA(
  { qa = {} }: Pick<ConcernOrder, 'qa'>,
  calc: ConcernCalc,
  text: string,
  used: readonly (QuestionId | undefined)[] = [],
): QuestionAnswer {
  // There are always more questions to choose from than can be written.
  const best = cnMatch(calc, text).find(({ i }) => !used.includes(i))!;
  const needAi = best.score < CN_SURE;
  if (needAi && Object.hasOwn(qa, text)) {
    const label = reportTexts().CN_REPORT.T.aiLabel;
    return { q: text, label, lv: null, body: withName(qa[text]!.a, calc.p.name), ai: true };
  }
  const i = best.score >= CN_NEAR ? best.i : 0;
  const prepared = cnAnswer(calc, i)!;
  return { ...prepared, q: text, canon: prepared.q, i, needAi };
}

export function writtenAnswers(view: ConcernOrder, calc: ConcernCalc): QuestionAnswer[] {
  const answers: QuestionAnswer[] = [];
  for (const text of cnQs(view)) {
    const used = answers.map(({ i }) => i);
    answers.push(cnQA(view, calc, text, used));
  }
  return answers;
}
