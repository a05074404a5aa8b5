import { CN_NEAR, CN_SURE, type QuestionId } from '../../../concern.ts';
import { cnAnswer } from '../../concern/answers.ts';
import { type ConcernCalc, cnCalc } from '../../concern/calc.ts';
import { cnMatch } from '../../concern/matcher.ts';
import { reportTexts } from '../../concern/texts.ts';
import type { ConcernAnswer } from '../../concern/wording.ts';
import { saveData } from '../../shell/state.ts';
import { withName } from './ai/names.ts';
import { type ConcernOrder, cnQs, concernOrder } from './order.ts';
import { chatOf } from './record.ts';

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
  view: ConcernOrder,
  calc: ConcernCalc,
  text: string,
  used: readonly (QuestionId | undefined)[] = [],
): QuestionAnswer {
  const { qa = {} } = view;
  // There are always more questions to choose from than can be written.
  const open = cnMatch(calc, text).filter(({ i }) => !used.includes(i));
  const best = open[0]!;
  const sure = best.score >= CN_SURE ? best : open.find(({ i }) => i === chatOf(view).fits[text]);
  const needAi = !sure;
  if (needAi && Object.hasOwn(qa, text)) {
    const label = reportTexts().CN_REPORT.T.aiLabel;
    return { q: text, label, lv: null, body: withName(qa[text]!.a, calc.p.name), ai: true };
  }
  const i = sure?.i ?? (best.score >= CN_NEAR ? best.i : 0);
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

/**
 * Only the words of the app's language are matched. In another one a question would lose its answer, and be put to the
 * AI at the buyer's cost.
 */
export function noteFits(key: string): void {
  const view = concernOrder(key);
  if (!view?.qs?.length) return;
  const answered = writtenAnswers(view, cnCalc(view)).filter(({ needAi }) => needAi === false);
  const fits = Object.fromEntries(answered.map(({ q, i }) => [q, i!]));
  const chat = chatOf(view);
  if (JSON.stringify(fits) === JSON.stringify(chat.fits)) return;
  chat.fits = fits;
  saveData();
}
