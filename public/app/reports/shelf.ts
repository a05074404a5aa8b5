import { coverTexts } from '../concern/texts.ts';
import { PROD } from '../orders/catalogue.ts';
import { orderOf } from '../orders/lookup.ts';
import { type OrderRecord, ordersOf } from '../orders/orders.ts';
import { type Html, html, verbatim } from '../shell/html.ts';
import { shopTexts } from '../shop/texts.ts';
import { bookPages } from './book/record.ts';
import { subjectOf } from './contents/subject.ts';
import { tplPages, tplVars } from './template.ts';

const MOST_COVERS = 12;

function smallCover({ orderId, prod }: OrderRecord): Html | false {
  const view = orderOf(orderId);
  if (!view) return false;
  const owner = subjectOf(view);
  const { cls, style, tier } = tplVars(view);
  return html`<a class="mr-book ${cls}" style="${style}" href="#mine-${orderId}"><em>${coverTexts().CN_COVER.tier[tier]}</em>
    <b>${PROD(prod)!.title}</b><small>${verbatim(owner.name)} · ${tplPages(view, bookPages(owner))}</small></a>`;
}

export function shelfHtml(): Html {
  const { shelfT, shelfMore, shelfNote, shelfNone, shelfGo } = shopTexts().CN_SHOP;
  const known = ordersOf().filter(({ prod }) => PROD(prod));
  const covers = known.slice(0, MOST_COVERS).map(smallCover).filter(Boolean);
  const add = html`<a class="mr-book add" href="#premium"><b aria-hidden="true">＋</b><small>${shelfMore}</small></a>`;
  return html`<section class="card"><h2>${shelfT}</h2>${
    covers.length
      ? html`<div class="mr-shelf">${covers}${add}</div><p class="fine">${shelfNote}</p>`
      : html`<p class="fine">${shelfNone}</p><a class="btn sub wide" href="#premium">${shelfGo}</a>`
  }</section>`;
}
