import { catTexts } from '../cat/texts.ts';
import { PROD } from '../orders/catalogue.ts';
import { ordersOf } from '../orders/orders.ts';
import { type Html, html } from '../shell/html.ts';
import { linkChips } from './menus.ts';

/** The newest three reports, where the talk can go on. */
export function myReports(): Html | false {
  const links = ordersOf().flatMap(({ orderId, prod, concern }) => {
    const product = PROD(concern ?? prod);
    return product ? [{ route: `mine-${orderId}`, name: product.title }] : [];
  });
  const { mineT } = catTexts().VELMO.chat;
  return (
    links.length > 0 &&
    html`<section class="card"><h2 class="label">${mineT}</h2>${linkChips(links.slice(0, 3), 'vmmine')}</section>`
  );
}
