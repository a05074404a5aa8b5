import { otherPeople } from '../orders/orders.ts';
import { orderTexts } from '../orders/texts.ts';
import { type Html, html, verbatim } from '../shell/html.ts';
import { UI } from '../shell/language.ts';
import type { View } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import { ownPerson } from '../shell/person.ts';
import { addPersonChip, personChip } from '../widgets/chips.ts';
import { cmpCard } from './compare.ts';
import { draftFor, type OrderDraft } from './draft.ts';
import { emailField, ownerFirst, productHero, tocCard } from './parts.ts';

/** The order form of the New-Year or the compatibility report; the router lets no other product through. */
export const vReport: View = argument => {
  const prod = argument as 'newyear' | 'match';
  const { products } = orderTexts().REPORT;
  const draft = draftFor(prod);
  // The person whom the form names, whoever is active by the time it is paid.
  const owner = ownPerson();
  draft.who = owner?.id;
  return {
    back: 'premium',
    title: products[prod].title,
    html: html`${productHero(prod)}${tocCard(products[prod].pages)}${prod === 'newyear' && cmpCard()}
      ${owner ? orderForm(draft, owner.name) : ownerFirst()}${disc()}`,
  };
};

function orderForm(draft: OrderDraft, name: string): Html {
  const { who, buy } = orderTexts().REPORT;
  return html`<form class="card sh-form" id="rptform" novalidate><p class="pair">${who} <b>${verbatim(name)}</b></p>
    ${draft.prod === 'match' && partnerChips(draft)}${emailField(draft)}<button class="btn wide">${buy}</button></form>`;
}

function partnerChips(draft: OrderDraft): Html {
  const { partner, needPartner } = orderTexts().REPORT;
  const others = otherPeople();
  // People may have come, gone or become the active one since the draft was begun.
  if (!others.some(({ id }) => id === draft.partnerId)) draft.partnerId = others[0]?.id ?? null;
  const chips = others.map(other => personChip(html`data-partner="${other.id}"`, other, other.id === draft.partnerId));
  return html`<p class="label">${partner}</p>${!others.length && html`<p class="fine">${needPartner}</p>`}
    <div class="chips">${others.length ? chips : addPersonChip(UI.matchAdd)}</div>`;
}
