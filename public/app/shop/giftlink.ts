import './look.css';
import { CONFIG } from '../../config.ts';
import { rewardShare } from '../habits/xp.ts';
import { boughtFor, findOrder, type Gift, ORDER_ID, type OrderRecord } from '../orders/orders.ts';
import { linkBirth, linkPerson, linkText } from '../people/link.ts';
import { type Html, html, verbatim } from '../shell/html.ts';
import { UI } from '../shell/language.ts';
import { b64d, b64e } from '../shell/link.ts';
import { maybe } from '../shell/shape.ts';
import { shareText } from '../shell/share.ts';
import type { PersonRecord } from '../shell/state.ts';
import { timeDigits } from './purchase.ts';
import { giftTexts, giftWords } from './texts.ts';

export const LONGEST_MESSAGE = 80;
/** A sender who types nothing signs with a saved name, which may be this long. */
export const LONGEST_NAME = 20;

/** Empty for an order that is no gift, or whose recipient is unknown. */
export function giftLink(order: OrderRecord): string {
  const person = boughtFor(order);
  if (!order.gift || !person) return '';
  const { h, mi, timeUnknown, city } = person;
  const { from, msg } = order.gift;
  const link = { o: order.orderId, ...linkBirth(person), h, i: mi, u: timeUnknown ? 1 : 0, t: city, f: from, s: msg };
  return `${CONFIG.WEB_BASE}/#gift-${b64e(link)}`;
}

/** What a link's code holds; null unless all of it can be used. */
export function giftIn(code: string): { orderId: string; person: PersonRecord; gift: Gift } | null {
  const link = b64d(code);
  if (!link) return null;
  const orderId = maybe(ORDER_ID)(link.o);
  const person = linkPerson(link, {
    id: `g${timeDigits()}`,
    rel: 'family',
    h: link.h,
    mi: link.i,
    timeUnknown: !!link.u,
    city: link.t,
  });
  const gift = { from: linkText(link.f, LONGEST_NAME), msg: linkText(link.s, LONGEST_MESSAGE), received: true };
  return orderId && person ? { orderId, person, gift } : null;
}

export async function giftSend(_: string, { dataset }: HTMLElement): Promise<void> {
  const order = findOrder(dataset.order!);
  const link = order && giftLink(order);
  if (!link) return;
  rewardShare('link');
  await shareText(UI.appName, giftWords().shareText(boughtFor(order)!.name, order.gift!.from, link), link);
}

export const quoted = ({ msg }: Gift): Html | '' => msg && html`<p class="sh-msg"><q>${verbatim(msg)}</q></p>`;

/** Stands under the cover of a gift's report. */
export function giftBanner(order: OrderRecord): Html | false {
  const { gift, orderId } = order;
  if (!gift) return false;
  const { fromLine, sentLine, resend } = giftTexts().GIFT;
  return gift.received
    ? html`<section class="card sh-gift"><b>${fromLine(gift.from)}</b>${quoted(gift)}</section>`
    : html`<section class="card sh-gift"><b>${sentLine(boughtFor(order)?.name ?? '')}</b>
        <button class="btn sub wide" data-act="giftsend" data-order="${orderId}">${resend}</button></section>`;
}
