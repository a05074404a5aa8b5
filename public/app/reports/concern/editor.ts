import { cnQin5, rqRead } from '../../shop/questions.ts';
import './look.css';
import { answerTexts, reportTexts } from '../../concern/texts.ts';
import { cnSt, keyOf } from '../../orders/lookup.ts';
import { type Html, html } from '../../shell/html.ts';
import { redraw } from '../../shell/router.ts';
import { commit, data } from '../../shell/state.ts';
import { type ConcernOrder, concernOrder } from './order.ts';

const texts = () => reportTexts().CN_REPORT.T;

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
