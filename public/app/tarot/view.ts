/*
 * Shows a single card in a layer of its own, and the album of cards in a sheet. A card of today's
 * spread and a card as such both go through t5ViewOpen, which keeps the open layer in `view` so
 * that t5CloseView can reach it.
 */
import { html } from '../shell/html.ts';
import { type Layer, openLayer } from '../shell/layers.ts';
import { closeSheet, openSheet } from '../shell/sheet.ts';
import { stopRead } from '../shell/speech.ts';
import { SFX } from '../sound/effects.ts';
import { ROMAN22 } from './cards.ts';
import { type CardPair, DECK_SIZE } from './deck.ts';
import { t5Stars } from './decor.ts';
import { type InSpread, t5Deep } from './deep.ts';
import { CARD_BACK, faceOf, miniCard, SPEAKER } from './parts.ts';
import { t5Today, tarotSeen } from './record.ts';
import { busy } from './run.ts';
import { roomTexts } from './texts.ts';
import { cardOf, positionLine } from './words.ts';

/* --- one card, as large as the screen --- */

let view: Layer | undefined;

export const t5CloseView = (): void => view?.close();

function t5ViewOpen(head: string, pick: CardPair, where?: InSpread): void {
  const { T5, DEEPUI } = roomTexts();
  // The earlier layer has to be closed before `view` takes the new one, because afterwards nothing
  // here would refer to it.
  t5CloseView();
  closeSheet();
  stopRead();
  view = openLayer(html`<div id="t5view" role="dialog" aria-modal="true" aria-label="${cardOf(pick).name}">${t5Stars()}
    <button class="t5round close" data-act="t5close" aria-label="${T5.close}">×</button>
    <p class="t5head">${head}</p>${!!pick[1] && html`<p class="tag turned">↻ ${DEEPUI.rvBadge}</p>`}
    <div class="t5big" aria-hidden="true"><div>${faceOf(pick, 'big')}</div></div>
    <div id="t5vlines" data-fairy="1">${t5Deep(pick, where)}</div>
    <button class="t5round t5spk" data-act="t5readv" aria-label="${T5.readBtn}">${SPEAKER}</button></div>`);
  const { element, signal } = view;
  // Runs when the layer's signal aborts: reading from this element stops, and with `view` emptied
  // a later t5CloseView does nothing.
  signal.addEventListener('abort', () => {
    stopRead(element);
    view = undefined;
  });
  SFX.flip();
}

/** A card of today's spread, once it lies face up. */
export function t5View(slot: string, control: HTMLElement): void {
  const [reading, place] = [t5Today(), Number(slot)];
  const pick = reading?.picks[place];
  // Nothing opens without a reading, for a place with no card, or during the shuffle and the
  // reveal. A control that is itself a card must also have the class 'flip'; other controls pass
  // that test.
  if (pick && !busy() && !control.matches('.t5card:not(.flip)'))
    t5ViewOpen(positionLine(place), pick, { place, theme: reading.theme });
}

/** A card as such, upright. */
export const t5CardView = (card: string): void =>
  t5ViewOpen(`${roomTexts().T5.dexTitle} · ${ROMAN22[Number(card)]}`, [Number(card), 0]);

/* --- the album --- */

export function t5Dex(): void {
  const { dexTitle, dexLead } = roomTexts().T5;
  const seen = tarotSeen();
  // The array index serves as the card's number. A card not yet seen is drawn as a plain back
  // without data-t5card, so it doesn't tell which card it is.
  const cards = Array.from({ length: DECK_SIZE }, (_, card) =>
    seen.includes(card) ? miniCard([card, 0], html`data-t5card="${card}"`) : CARD_BACK,
  );
  openSheet(
    html`<h2>${dexTitle} · ${seen.length}/${DECK_SIZE}</h2><p class="fine">${dexLead}</p><div class="t5dex">${cards}</div>`,
  );
}
