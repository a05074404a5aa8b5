import { orderTitle, prodIcon, won } from '../orders/catalogue.ts';
import { unsettled } from '../orders/pending.ts';
import { orderTexts } from '../orders/texts.ts';
import { type Html, html, type Piece } from '../shell/html.ts';
import { rowBody } from '../shell/parts.ts';

/** The payments that wait for the server's word, with a way to ask for it now and `more` ways out. */
export function waitingPayments(more?: Piece): Html {
  const { title, text, check } = orderTexts().REPORT.waiting;
  const rows = unsettled().map(payment => {
    const icon = prodIcon(payment.concern ?? payment.prod);
    return html`<div class="row">${rowBody({ icon, title: orderTitle(payment) ?? '', sub: won(payment.amount), end: html`` })}</div>`;
  });
  return html`<h2>${title}</h2>${rows}<p>${text}</p><button class="btn wide" data-act="paycheck">${check}</button>${more}`;
}
