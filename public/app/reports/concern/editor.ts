import './look.css';
import { answerTexts, reportTexts } from '../../concern/texts.ts';
import { type Html, html } from '../../shell/html.ts';
import { redraw } from '../../shell/router.ts';
import { commit, data } from '../../shell/state.ts';
import { LONGEST_QUESTION, rqRead } from '../../shop/form.ts';
import { cnSt, keyOf } from '../../shop/lookup.ts';
import { MOST_QUESTIONS } from '../../shop/purchase.ts';
import { type ConcernOrder, concernOrder } from './order.ts';

const texts = () => reportTexts().CN_REPORT.T;

/** The fields for a report's questions; `example` shows in the first while it is empty. */
export function cnQin5(questions: readonly string[], example: string): Html {
  const field = (_: unknown, i: number): Html =>
    html`<label><span>${i + 1}</span><input class="field cn-qin" id="cn-q${i + 1}" maxlength="${LONGEST_QUESTION}"
      value="${questions[i]}" placeholder="${i ? texts().qPh : example}" autocomplete="off"></label>`;
  return html`<div class="cn-fields" role="group" aria-label="${texts().qPick}">${Array.from({ length: MOST_QUESTIONS }, field)}</div>`;
}

/** The reports of an all-in-one are bought without questions, so they are asked here. */
export function questionEditor(view: ConcernOrder): Html | false {
  if (!view.parent) return false;
  const { qsEditT, qsSave, qsAi } = texts();
  return html`<section class="card cn-ask"><h2 class="label">${qsEditT}</h2>
    ${cnQin5(view.qs ?? [], answerTexts().CN_ANSWERS.products[view.prod].qs[0].q)}<p class="fine">${qsAi}</p>
    <button class="btn sub wide" data-act="cnqsave" data-order="${keyOf(view)}">${qsSave}</button></section>`;
}

export function saveQuestions(_: string, { dataset }: HTMLElement): void {
  const view = concernOrder(dataset.order);
  if (!view) return;
  const qs = rqRead();
  const saved = commit(() => {
    cnSt(view).qs = qs;
    if (qs.length) data.aiOk ||= Date.now();
  });
  if (!saved) return;
  redraw({ reset: true });
  scrollTo(0, 0);
}
