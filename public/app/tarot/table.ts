/*
 * Builds the markup of the five-place spread and of the panel beneath it, and handles choices made
 * in that panel. The choices live in the shared T5S: chooseTheme and chooseQuestion write to it
 * first and then redraw, since the panel's markup is read back from it. With a reading, the spread
 * shows its cards and the panel its closing buttons; without one, the places are numbered blanks
 * and the panel offers themes and questions.
 */
import { TESTM } from '../shell/build.ts';
import { hapt } from '../shell/haptics.ts';
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { $ } from '../shell/page.ts';
import { choice } from '../shell/parts.ts';
import { reshow } from '../shell/redraw.ts';
import type { CardPair } from './deck.ts';
import { twoSides } from './parts.ts';
import type { TarotReading } from './record.ts';
import { say, T5S } from './run.ts';
import { roomTexts, tarotCardTexts } from './texts.ts';
import { cardOf, questionsOf, t5Keys, t5Name, themeOf, untilMidnight } from './words.ts';

/* --- the five places --- */

/** In degrees: cards laid by hand never lie straight. */
export const TILT = [-4, 2, -1, 3, -2.5];

/** Until a card is turned, not even a screen reader learns which it is. */
export function slotLabel(place: number, shown?: CardPair): string {
  // Without `shown` the name and side stay undefined and the filter drops them, so the label is
  // the place's name alone.
  const card = shown && cardOf(shown);
  return [roomTexts().T5.pos[place]![0], card?.name, card?.side].filter(Boolean).join(', ');
}

/**
 * A 'drop' card gets the label without its name, while a 'flip' card is named. The state is also
 * the class by which t5View tells whether a card may be opened.
 */
export const slotCard = (pick: CardPair, place: number, state: 'flip' | 'drop'): Html =>
  html`<button class="t5card ${state}" data-t5view="${place}" style="--tilt:${TILT[place]}deg;--place:${place}">${twoSides(slotLabel(place, state === 'flip' ? pick : undefined), pick)}</button>`;

export const t5Slots = (reading?: TarotReading): Html =>
  html`<div class="t5slots">${roomTexts().T5.pos.map(([name], place) => {
    const pick = reading?.picks[place];
    return html`<div class="t5slot">${pick ? slotCard(pick, place, 'flip') : html`<span class="t5card empty">${place + 1}</span>`}
      <b>${name}</b><small class="o">${pick && cardOf(pick).side}</small></div>`;
  })}</div>`;

/**
 * nth-child counts from 1, so place 0 is the first child. The spread must already be on the page,
 * or cardAt throws.
 */
export const slotAt = (place: number): HTMLElement => $(`.t5slot:nth-child(${place + 1})`)!;
export const cardAt = (place: number): HTMLElement => slotAt(place).querySelector('.t5card')!;

/* --- the panel below them, before the shuffle and after the reveal --- */

export const themeLine = (key: string): string => `${themeOf(key).icon} ${t5Name(key)}`;

function t5QsHtml(): Html | false {
  const questions = questionsOf(T5S.theme);
  const buttons = questions.map((question, i) => choice(html`data-t5q="${i}"`, question, i === T5S.q));
  return questions.length > 0 && html`<h3>${tarotCardTexts().T5CAT.qT}</h3>${buttons}`;
}

function choosing(): Html {
  // Drawing can change the state: a theme that the current language doesn't offer gives way to
  // 'total'. The question goes too, as its index belongs to the old theme's list.
  if (!t5Keys().includes(T5S.theme)) Object.assign(T5S, { theme: 'total', q: null });
  const chips = t5Keys().map(key => choice(html`data-t5theme="${key}"`, themeLine(key), key === T5S.theme, 'chip'));
  return html`<div class="t5panel"><div class="chips">${chips}</div><div id="t5qs">${t5QsHtml()}</div>
    <div class="t5next"><button class="btn t5go" data-act="t5shuffle">✦ ${roomTexts().T5.shuffleBtn} ✦</button></div></div>`;
}

function finished({ theme, q }: TarotReading): Html {
  const { shareImg, replay } = roomTexts().T5;
  return html`<div class="t5panel"><p class="t5theme"><b>${themeLine(theme)}</b>${q && html`<span>「${q}」</span>`}</p>
    <button class="btn t5go" data-act="t5share">✦ ${shareImg.btn} ✦</button>
    <div class="chips"><button class="chip" data-act="t5replay">${replay}</button>
      ${TESTM() && html`<button class="chip" data-act="t5redo">${L.TESTM.redo}</button>`}</div>
    <p class="fine">${untilMidnight()}</p></div>`;
}

export const t5Intro = (reading?: TarotReading): Html => (reading ? finished(reading) : choosing());

export function chooseTheme(theme: string): void {
  Object.assign(T5S, { theme, q: null });
  reshow($('#t5stage')!, choosing());
  say(roomTexts().T5.say.theme(t5Name(theme)), `f_th_${theme}`);
}

export function chooseQuestion(index: string): void {
  // The index comes as text. A second tap on the same question clears it: from null, "2" gives 2,
  // and "2" again gives null.
  T5S.q = T5S.q === Number(index) ? null : Number(index);
  reshow($('#t5qs')!, html`${t5QsHtml()}`);
  hapt('tick');
}
