import { type Html, html } from '../shell/html.ts';
import { rowBody } from '../shell/parts.ts';
import { PROD } from './catalogue.ts';
import { ordersOf } from './orders.ts';
import { orderTexts, rptTexts } from './texts.ts';

/** Home's way to the newest report. */
export function latestOrder(): Html | false {
  const [order] = ordersOf();
  if (!order) return false;
  const { today, todayNote } = rptTexts().RPT;
  const title = PROD(order.prod)?.title ?? orderTexts().REPORT.mine;
  return html`<a class="card row" href="#mine-${order.orderId}">${rowBody({ icon: 'gem_stone', title, sub: `${today} · ${todayNote}` })}</a>`;
}
