import './back.ts';
import './parts.css';
import { type Html, html, type Piece } from '../shell/html.ts';
import { rowBody } from '../shell/parts.ts';
import type { Person } from '../shell/person.ts';
import type { CardPair } from './deck.ts';
import { t5Face } from './face.ts';
import { roomTexts, tarotCardTexts } from './texts.ts';

// What the room, the big card and the question card have in common.

/* --- pictures and films that have a drawing behind them --- */

/** One with `data-marks` gives its parent that class once it can be seen; one that fails leaves. */
function mediaCame({ type, target }: Event): void {
  if (!(target instanceof HTMLElement) || !target.dataset.marks) return;
  const failed = type === 'error';
  target.parentElement?.classList.toggle(target.dataset.marks, !failed);
  if (failed) target.remove();
}
for (const type of ['load', 'loadeddata', 'error']) document.addEventListener(type, mediaCame, true);

export const still = (file: string, mark: string): Html =>
  html`<img src="img/tarot/${file}" data-marks="${mark}" alt="" draggable="false">`;

export const film = (file: string, poster: string, loop: boolean): Html =>
  html`<video src="img/tarot/${file}" poster="img/tarot/${poster}" data-marks="hasv" aria-hidden="true" autoplay muted playsinline disablepictureinpicture disableremoteplayback ${loop && 'loop'}></video>`;

/* --- the fairy --- */

export const FAIRY_SVG = html`<svg class="t5drawn" viewBox="0 0 60 64" aria-hidden="true">
  <path class="wings" fill="#dcd6ff" opacity=".7" d="M27 34C15 16 1 20 4 30s15 8 23 4zM27 36C15 38 8 47 13 51s12-6 14-15zM29 34c12-18 26-14 23-4s-15 8-23 4zM29 36c12 2 19 11 14 15s-12-6-14-15z"/>
  <path d="M25 54v7M31 54v7M24 36l-6 7M32 36l10-2" stroke="#ffdcc0" stroke-width="3" stroke-linecap="round"/>
  <path d="M24 31h8l8 23q-12 6-24 0z" fill="#f58a3c"/><circle cx="28" cy="7" r="5" fill="#f6c343"/>
  <circle cx="28" cy="20" r="12" fill="#f6c343"/><path d="M18 22q8-2 10-8 2 6 10 8a10 10 0 0 1-20 0z" fill="#ffdcc0"/>
  <path d="M24 22.5v1.5M32 22.5v1.5" stroke="#4a2c2a" stroke-width="2.4" stroke-linecap="round"/>
  <path d="M21 26.5h1M34 26.5h1" stroke="#ff9f9f" stroke-width="2.4" stroke-linecap="round"/>
  <path d="M26 27.5q2 2 4 0" fill="none" stroke="#b5533c" stroke-linecap="round"/><path d="M42 36l8-19" stroke="#d8b25a" stroke-width="1.5"/>
  <path d="M51 8l1.8 4.5 4.9.3-3.8 3.1 1.2 4.8-4.1-2.7-4.1 2.7 1.2-4.8-3.8-3.1 4.9-.3z" fill="#ffe27a"/></svg>`;

export const FAIRY_MINI = (): Html => html`<span class="t5mini">${still('fairy_sm.png', 'hasimg')}${FAIRY_SVG}</span>`;

/* --- cards --- */

export const faceOf = ([card, reversed]: CardPair, size?: 'mini' | 'big'): Html =>
  t5Face(tarotCardTexts().TAROT.cards, card, !!reversed, size);

export const CARD_BACK = html`<span class="t5back"></span>`;

/** Both sides of a card, for an element of the class "t5card": it turns when that gets the class "flip". */
export const twoSides = (label: string, pick?: CardPair): Html =>
  html`<span class="t5turn" role="img" aria-label="${label}">${CARD_BACK}<span class="t5front">${pick && faceOf(pick)}</span></span>`;

/** A small face that opens the big view. */
export const miniCard = (pick: CardPair, action: Html): Html =>
  html`<button class="t5open" ${action}>${faceOf(pick, 'mini')}</button>`;

export const keywordTags = (keywords: string): Html[] =>
  keywords.split(' · ').map(word => html`<span class="tag">${word}</span>`);

/* --- lines that are read aloud --- */

/** A text under a label, which is spoken before it. */
export const labelled = (label: string, text: string, shown: Piece = label, clips?: string): Html =>
  html`<p class="t5line" data-say="${label}. ${text}" ${clips && html`data-vc="${clips}"`}><b>${shown}</b> ${text}</p>`;

/** Leads whoever came by a link on to the first questions. */
export function guestCard({ guest }: Person): Piece {
  const { cta, ctaSub } = roomTexts().T5.guest;
  return (
    guest && html`<a class="card row" href="#home">${rowBody({ icon: 'crystal_ball', title: cta, sub: ctaSub })}</a>`
  );
}

export const SPEAKER = html`<svg viewBox="0 0 24 24" aria-hidden="true"><path d="M4 9.5h3.5L12 5.5v13l-4.5-4H4z" fill="currentColor"/><path class="waves" d="M15.5 9a4 4 0 0 1 0 6M18 6.5a7.5 7.5 0 0 1 0 11"/></svg>`;
