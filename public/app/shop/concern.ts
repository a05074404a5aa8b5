/*
 * Draws the offer and the order form for one concern's report or for the all-in-one. `vReportCn`
 * takes the product's draft, settles who it is for, and hands draft and owner to `concernOffer` or
 * `allInOne`. Both put their hero at the top and leave the order form to `later`. The draft is one
 * shared object that is changed in place, so the chips, the form and `keepTyped` work on the same
 * state.
 */
import { CN, CN_EXTRA, type Concern, cnAllList, isConcern } from '../../concern.ts';
import { cnCalcFor } from '../concern/calc.ts';
import { answerTexts, reportTexts } from '../concern/texts.ts';
import { monthList } from '../concern/wording.ts';
import { allSaving, PROD, priceOf, won } from '../orders/catalogue.ts';
import { savedPerson } from '../orders/orders.ts';
import { catalogueTexts } from '../orders/texts.ts';
import { type Html, html, later, type Piece } from '../shell/html.ts';
import { UI } from '../shell/language.ts';
import type { View, ViewResult } from '../shell/owner.ts';
import { choice, disc } from '../shell/parts.ts';
import { type Person, someone } from '../shell/person.ts';
import { screenSignal } from '../shell/screen.ts';
import { data } from '../shell/state.ts';
import { addPersonChip, personChip } from '../widgets/chips.ts';
import { ring } from '../widgets/ring.ts';
import { cmpCard } from './compare.ts';
import { draftFor, type OrderDraft } from './draft.ts';
import { keepTyped } from './form.ts';
import { checked, emailField, ownerFirst, productHero, productRow, tocCard } from './parts.ts';
import { cnQin5 } from './questions.ts';
import { shopTexts } from './texts.ts';

// What a report on a concern or the all-in-one offers, and its order form.

const texts = () => reportTexts().CN_REPORT.T;

/** The place of the section on two people among the contents. */
const DUO_ENTRY = 7;

/* --- view --- */

export const vReportCn: View = prod => {
  const draft = draftFor(prod);
  // People may have been deleted since the draft was begun.
  const owner = savedPerson(draft.who) ?? someone();
  // The owner is written back, so that the chips and the partner list agree with the person shown.
  // `someone()` may give a person who isn't saved; `orderForm` then shows `ownerFirst`.
  draft.who = owner.id;
  // Nobody is their own partner: when the owner becomes the person chosen as partner, the partner
  // is dropped, as is one who has been deleted.
  if (draft.partnerId === owner.id || !savedPerson(draft.partnerId)) draft.partnerId = null;
  return {
    back: 'premium',
    ...(isConcern(prod) ? concernOffer(prod, draft, owner) : allInOne(draft, owner)),
    // Whoever goes to add a person finds the questions again.
    drawn: anew => anew && screenSignal().addEventListener('abort', () => keepTyped(draft)),
  };
};

function concernOffer(prod: Concern, draft: OrderDraft, owner: Person): ViewResult {
  const T = texts();
  const { mini } = catalogueTexts().CN_CATALOGUE;
  // This decides two things: without a partner, the contents lose the entry at index 7, the
  // eighth, and the form has no row of partner chips.
  const forTwo = !!CN[prod].partner;
  // Buttons without a type submit their form, so both of these do; `data-tier` is what tells the
  // one-question order from the full report.
  const buttons = html`<button class="btn wide">${T.buy} · ${won(priceOf(prod))}</button>
    <button class="btn sub wide" data-tier="mini">${mini.btn(won(priceOf('mini')))}</button><p class="fine">${mini.note}</p>`;
  // The function given to `later` holds the calculation and the form. It reads the draft when it
  // is called, not when this view is returned.
  return {
    title: PROD(prod)!.title,
    html: html`${productHero(prod, { line: T.pagesFull })}
      <section class="card"><h2>${T.forT}</h2>${checked(reportTexts().CN_REPORT.products[prod].for3)}</section>
      ${questions(prod, draft)}
      ${later(() => [
        preview(prod, owner, savedPerson(draft.partnerId)),
        tocCard(T.toc.filter((_, i) => forTwo || i !== DUO_ENTRY)),
        orderForm(draft, owner, forTwo && partnerChips(draft), buttons),
        disc(),
      ])}`,
  };
}

function questions(prod: Concern, { qs }: OrderDraft): Html {
  const T = texts();
  // The list needs at least one question, since the first is read unchecked and goes to `cnQin5`
  // with the draft's own.
  const prepared = answerTexts().CN_ANSWERS.products[prod].qs;
  // These chips stand outside the order form, so a press submits nothing; `addExample` copies
  // `data-q` into a field.
  const examples = prepared.map(({ q }) => html`<button class="chip" data-act="rqadd" data-q="${q}">${q}</button>`);
  return html`<section class="card cn-ask"><h2>${T.qPick}</h2><p class="sh-sub">${T.qPickSub}</p>${cnQin5(qs, prepared[0].q)}
    <p class="label">${T.qEx}</p><div class="chips">${examples}</div><p class="fine">${T.qAi}</p></section>`;
}

function preview(prod: Concern, owner: Person, partner?: Person): Html {
  const T = texts();
  // Calculated for this very owner, and for the partner if one is chosen. The ring is shown
  // plainly, while the best months and year go through `blurred`, whose `aria-hidden` keeps screen
  // readers from reading them out.
  const { S, top3, bestYear } = cnCalcFor(prod, owner, partner);
  const blurred = (name: string, value: Piece): Html =>
    html`<p><small>${name}</small><b class="cn-blur" aria-hidden="true">${value}</b></p>`;
  return html`<section class="card cn-tease"><h2>${T.teaseT(owner.name)}</h2>
    <div class="cn-glimpse">${ring(S, 96)}<div><p class="label">${T.teaseAvg}</p>${blurred(T.top3, monthList(top3))}${blurred(T.bestYear, bestYear.Y)}</div></div>
    <ul>${T.teaseLock.map(line => html`<li>🔒 ${line}</li>`)}</ul><p class="fine">${T.teaseNote}</p></section>`;
}

function allInOne(draft: OrderDraft, owner: Person): ViewResult {
  const { all, extra, groups } = catalogueTexts().CN_CATALOGUE;
  const { sum, saved, percent } = allSaving();
  // Made once, so that the total and the button name the same price.
  const price = won(priceOf('all'));
  // A concern's row carries its own price and the route to its own offer. An extra isn't priced
  // here: its row has a text in that place and no route. The form gets `false` for partners, as
  // the all-in-one asks for none.
  const listAndForm = (): Html =>
    html`<section class="card list cn-all"><h2>${all.listT}</h2>${cnAllList(groups).map(key => productRow(key, won(priceOf(key)), `rpt-${key}`))}
        ${CN_EXTRA.map(key => productRow(key, extra[key].only))}
        <div class="cn-total"><p class="pair">${all.sumT} <s>${won(sum)}</s></p><p class="pair">${all.nowT} <b>${price}</b></p></div></section>
      <p class="fine sh-note">${all.note}</p>
      ${orderForm(draft, owner, false, html`<button class="btn wide">${texts().buyAll} · ${price}</button>`)}${disc()}`;
  return {
    title: shopTexts().CN_SHOP.shopTitle,
    html: html`${productHero('all', { badge: all.badge, line: `${all.pages} · ${all.save(percent, won(saved))}` })}${cmpCard(true)}
      ${later(listAndForm)}`,
  };
}

const choosing = (act: string, id: string): Html => html`data-act="${act}" data-id="${id}"`;

/**
 * The label is both shown and given to the group as its name, so a screen reader can say what the
 * chips choose.
 */
const chipRow = (label: string, chips: Html[], add: string): Html =>
  html`<p class="label">${label}</p><div class="chips" role="group" aria-label="${label}">${chips}${addPersonChip(add)}</div>`;

function partnerChips({ who, partnerId }: OrderDraft): Html {
  const { partner, partnerNone, partnerAdd } = texts();
  // Without the owner, who can't be chosen as partner.
  const others = data.people.filter(({ id }) => id !== who);
  const chips = others.map(other => personChip(choosing('rpn', other.id), other, other.id === partnerId));
  // The chip for no partner has an empty id and is marked while the draft's `partnerId` is null.
  return chipRow(partner, [choice(choosing('rpn', ''), partnerNone, !partnerId, 'chip'), ...chips], partnerAdd);
}

function orderForm(draft: OrderDraft, owner: Person, partners: Piece, buttons: Html): Html {
  // Without a saved owner there is no form at all, so neither chips nor buy buttons appear until a
  // person is stored.
  if (!savedPerson(owner.id)) return ownerFirst();
  const owners = data.people.map(one => personChip(choosing('rwho', one.id), one, one.id === owner.id));
  // `novalidate` switches off the browser's own checks and messages on submit.
  return html`<form class="card sh-form cn-order" id="rptform" novalidate>${chipRow(texts().who, owners, UI.addPerson)}
    ${partners}${emailField(draft)}${buttons}</form>`;
}

/* --- actions --- */

export function addExample(_: string, chip: HTMLElement): void {
  // Spaces count as empty: with fields holding "a", two spaces and nothing, the second takes the
  // example. Typed words are not overwritten, and with all fields full the press does nothing.
  const empty = [...document.querySelectorAll<HTMLInputElement>('.cn-qin')].find(({ value }) => !value.trim());
  if (!empty) return;
  // Setting `value` from code fires no input event, so a listener for typing doesn't hear of it.
  empty.value = chip.dataset.q!;
  empty.focus();
}
