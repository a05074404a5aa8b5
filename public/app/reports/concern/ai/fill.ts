import { cnCalc } from '../../../concern/calc.ts';
import { cnSt, keyOf } from '../../../orders/lookup.ts';
import { $ } from '../../../shell/page.ts';
import { render, shownRoute } from '../../../shell/router.ts';
import { data, saveData } from '../../../shell/state.ts';
import { helpFor } from '../../../widgets/help.ts';
import { type ConcernOrder, concernOrder } from '../order.ts';
import { writtenAnswers } from '../written.ts';
import { cnAiPing } from './ask.ts';
import { aiStatus, askAi, cnAi, whileSame } from './server.ts';

// The AI answers those written questions that no prepared answer fits, each of them once.

/** Each try may be counted, and would be refused again. Kept as long as the app runs. */
const refused = new Set<string>();

/** Who speaks of violence or of a wish to die gets help lines, and no reading. */
function openQuestions(view: ConcernOrder | undefined): string[] {
  if (!view) return [];
  const answers = writtenAnswers(view, cnCalc(view));
  const firsts = answers.filter(({ q }, n) => answers.findIndex(other => other.q === q) === n);
  return firsts.filter(({ q, needAi }) => needAi && !helpFor(q) && !refused.has(q)).map(({ q }) => q);
}

/** An empty text on any failure. */
async function cnAiFetch(view: ConcernOrder, question: string): Promise<string> {
  const { answer, error } = await askAi(view, question);
  if (error === 'refusal') refused.add(question);
  return error ? '' : answer;
}

/** Whether the report is another one now. Each answer is stored as it comes, since the app may be closed any time. */
async function answerInTurn(view: ConcernOrder, most: number): Promise<boolean> {
  const same = whileSame(view);
  let stored = 0;
  for (let asked = 0; asked < most; asked++) {
    const [question] = openQuestions(same());
    if (!question) break;
    const a = await cnAiFetch(same()!, question);
    const report = same();
    if (!report) return true;
    if (refused.has(question)) continue;
    if (!a) break;
    const state = cnSt(report);
    state.qa = { ...state.qa, [question]: { a, at: Date.now() } };
    saveData();
    stored++;
  }
  return stored > 0;
}

/** Another open page of the app may be asking the same questions. Where there are no locks, there is one page. */
const inOnePage = (view: ConcernOrder, run: () => Promise<boolean>): Promise<boolean> =>
  navigator.locks?.request(`tavik.ai.${keyOf(view)}`, { ifAvailable: true }, async lock => !!lock && run()) ?? run();

/** Whoever has read past the answers stays on the same line, however much they grow. */
function showAnswers(): void {
  const end = (): number => $('.card:has(> .cn-written)')?.getBoundingClientRect().bottom ?? 0;
  const before = end();
  render();
  if (before < 0) scrollBy(0, end() - before);
}

export async function cnAiFill(key: string): Promise<void> {
  const due = (): ConcernOrder | undefined => {
    const view = concernOrder(key);
    return !cnAi.busy && data.aiOk && openQuestions(view).length ? view : undefined;
  };
  const orderId = due()?.orderId;
  if (!orderId) return;
  const { on, left } = await aiStatus(orderId);
  const view = due();
  if (!view || !on || left <= 0) return;

  cnAi.busy = true;
  const changed = await inOnePage(view, () => answerInTurn(view, left)).finally(() => {
    cnAi.busy = false;
  });
  const shown = /^mine-(.+)/.exec(shownRoute())?.[1];
  if (changed && shown === key) return showAnswers();
  await cnAiPing();
  // A report that was opened meanwhile has found the AI busy.
  if (shown && shown !== key) await cnAiFill(shown);
}
