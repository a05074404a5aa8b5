import { priceOf, won } from '../orders/catalogue.ts';
import { boughtFor, findOrder, type Gift, otherPeople } from '../orders/orders.ts';
import { linkText } from '../people/link.ts';
import { html } from '../shell/html.ts';
import { FMT, L } from '../shell/language.ts';
import type { View, ViewResult } from '../shell/owner.ts';
import { $ } from '../shell/page.ts';
import { disc } from '../shell/parts.ts';
import { someone } from '../shell/person.ts';
import { go, redraw } from '../shell/router.ts';
import { screenSignal } from '../shell/screen.ts';
import { addPersonChip, personChip } from '../widgets/chips.ts';
import { errorLine, showError } from '../widgets/fields.ts';
import { openHelp } from '../widgets/help.ts';
import { startDraft } from './draft.ts';
import { GIFT_BOX } from './giftbox.ts';
import { LONGEST_MESSAGE, LONGEST_NAME, quoted } from './giftlink.ts';
import { checked, priceTag } from './parts.ts';
import { giftTexts, giftWords } from './texts.ts';

/* --- making a gift --- */

/** It stays for the next visit, as long as the app runs. */
let giftDraft: Gift | null = null;
/** The message whose writer has seen the help lines. It may be meant otherwise, so the second tap goes on. */
let helped = '';

export function forgetGift(): void {
  giftDraft = null;
  helped = '';
}

export function vGift(): ViewResult {
  const { heroT, heroPts, to, addParent, needPerson, from, msg, msgPh, privacy, pay } = giftWords();
  const others = otherPeople();
  giftDraft ??= { from: someone().name, msg: '' };
  const draft = giftDraft;
  if (!others.some(({ id }) => id === draft.to)) draft.to = others[0]?.id;
  const chips = others.map(other =>
    personChip(html`data-act="giftto" data-id="${other.id}"`, other, other.id === draft.to),
  );
  return {
    back: 'home',
    title: L.GIFT.menuT,
    html: html`<section class="card sh-hero">${GIFT_BOX}<h2>${heroT}</h2>${checked(heroPts)}${priceTag(priceOf('newyear'))}
      ${FMT.payNotYet && html`<p class="fine">${FMT.payNotYet}</p>`}</section>
      <section class="card sh-form" id="giftform"><h2>${to}</h2>
        <div class="chips">${chips}${addPersonChip(addParent)}</div>
        ${!others.length && html`<p class="fine">${needPerson}</p>`}
        <label class="label" for="gift-from">${from}</label>
        <input class="field" id="gift-from" maxlength="12" value="${draft.from}">
        <label class="label" for="gift-msg">${msg}</label>
        <textarea class="field" id="gift-msg" rows="2" maxlength="${LONGEST_MESSAGE}" placeholder="${msgPh}">${draft.msg}</textarea>
        <p class="fine">🔒 ${privacy}</p>${errorLine()}
        <button class="btn wide" data-act="giftpay">${pay(won(priceOf('newyear')))}</button></section>${disc()}`,
    // Whoever goes to add a parent finds the message again.
    drawn: anew => anew && screenSignal().addEventListener('abort', () => giftDraft && typedGift(giftDraft.from)),
  };
}

/** Takes what is typed into the draft. */
function typedGift(sender: string): Gift {
  const typed = (id: string, most: number): string => linkText($<HTMLInputElement>(id)!.value, most);
  giftDraft = {
    ...giftDraft,
    from: typed('#gift-from', LONGEST_NAME) || sender,
    msg: typed('#gift-msg', LONGEST_MESSAGE),
  };
  return giftDraft;
}

export function pickRecipient(_: string, { dataset }: HTMLElement): void {
  typedGift(giftDraft!.from).to = dataset.id;
  redraw({ reset: true });
}

export function payGift(): void {
  const gift = typedGift(someone().name);
  showError($('#giftform')!, gift.to ? null : giftTexts().GIFT.needTo);
  if (!gift.to) return;
  if (gift.msg !== helped && openHelp(gift.msg)) {
    helped = gift.msg;
    return;
  }
  startDraft('newyear', { gift: { ...gift }, tier: '' });
  go('pay-newyear');
}

/* --- sending it --- */

/** The router shows it only for a gift whose recipient is known. */
export const vGiftSend: View = orderId => {
  const order = findOrder(orderId)!;
  const { readyT, readySub, openT, send, preview } = giftTexts().GIFT;
  return {
    back: 'home',
    title: L.GIFT.menuT,
    html: html`<section class="card sh-hero"><h2>${readyT}</h2><p class="sh-sub">${readySub(boughtFor(order)!.name)}</p></section>
      <section class="card sh-gift">${GIFT_BOX}<b>${openT(order.gift!.from)}</b>${quoted(order.gift!)}</section>
      <button class="btn wide" data-act="giftsend" data-order="${orderId}">💬 ${send}</button>
      <a class="btn sub wide" href="#mine-${orderId}">${preview}</a>${disc()}`,
  };
};
