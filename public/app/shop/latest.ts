import { PROD } from '../orders/catalogue.ts';
import { ordersOf } from '../orders/orders.ts';
import { orderTexts } from '../orders/texts.ts';
import { type Html, html } from '../shell/html.ts';
import { rowBody } from '../shell/parts.ts';
import { rptTexts } from './texts.ts';

/** Home's way to the newest report. */
export function latestOrder(): Html | false {
  const [order] = ordersOf();
  if (!order) return false;
  const { today, todayNote } = rptTexts().RPT;
  const title = PROD(order.prod)?.title ?? orderTexts().REPORT.mine;
  return html`<a class="card row" href="#mine-${order.orderId}">${rowBody({ icon: 'gem_stone', title, sub: `${today} · ${todayNote}` })}</a>`;
}
