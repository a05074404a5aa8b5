import { CN_EXTRA, cnAllList } from '../../concern.ts';
import { KOREAN_ONLY } from '../../lang/en_concern_notice.ts';
import { cnHook, orderTitle, PROD, prodIcon, won } from '../orders/catalogue.ts';
import { type OrderRecord, ordersOf } from '../orders/orders.ts';
import { unsettled } from '../orders/pending.ts';
import { catalogueTexts, orderTexts } from '../orders/texts.ts';
import { type Html, html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import type { ViewResult } from '../shell/owner.ts';
import { ARROW, apart, disc, row } from '../shell/parts.ts';
import { waitingPayments } from '../shop/waiting.ts';
import { untranslated } from './kinds.ts';
import { orderDate } from './titles.ts';

function orderRow(order: OrderRecord): Html | false {
  const { orderId, prod, concern, amount, test } = order;
  const title = orderTitle(order);
  const icon = prodIcon((prod === 'mini' && concern) || prod);
  const sub = [orderDate(order), won(amount), test && orderTexts().REPORT.test].filter(Boolean).join(' · ');
  return !!title && row({ route: `mine-${orderId}`, icon, title, sub });
}

export function orderList(): ViewResult {
  const { mine, none } = orderTexts().REPORT;
  const rows = ordersOf().map(orderRow).filter(Boolean);
  const waiting = unsettled().length > 0 && html`<section class="card">${waitingPayments()}</section>`;
  const list = rows.length
    ? html`<section class="card list">${rows}</section>`
    : !waiting && html`<section class="card mr-none">${ic('books', 'm')}<p>${none}</p></section>`;
  return { back: 'more', title: mine, html: html`${waiting}${list}${disc()}` };
}

/** The reports of an all-in-one. */
export function hubList({ orderId }: OrderRecord): Html {
  const { all, groups, extra } = catalogueTexts().CN_CATALOGUE;
  const reportRow = (key: string, tag?: string): Html =>
    html`<a class="row" href="#mine-${orderId}.${key}">${ic(prodIcon(key), 's')}<span>
      <b>${PROD(key)!.title} ${tag && html`<em class="tag new">${tag}</em>`}</b><small>${untranslated(key) ? KOREAN_ONLY.tag : apart(cnHook(key))}</small></span>${ARROW}</a>`;
  return html`<section class="card list mr-hub"><h2>${all.hubT}</h2><p class="fine">${all.hubLead}</p>
    ${cnAllList(groups).map(key => reportRow(key))}${CN_EXTRA.map(key => reportRow(key, extra[key].only))}</section>`;
}
