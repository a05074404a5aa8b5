import './look.css';
import { seedOf, tarotFor } from '../../features.ts';
import { iso, today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { UI } from '../shell/language.ts';
import type { Tap, ViewResult } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import { someone } from '../shell/person.ts';
import { redraw } from '../shell/router.ts';
import { ROMAN22 } from '../tarot/cards.ts';
import { t5Face } from '../tarot/face.ts';
import { tarotTexts } from '../tarot/texts.ts';

/** Person and date of the card last turned. It is not stored: each start of the app finds the card face down. */
let tarotOpen = '';

const cardButton = (key: string, side: Html): Html =>
  html`<button type="button" data-act="tarot" data-key="${key}">${side}</button>`;

/** 八 stands for the eight characters of the four pillars. */
const faceDown = (key: string): Html =>
  cardButton(
    key,
    html`<span class="tday-back dawn"><b class="sun" aria-hidden="true">八</b>${tarotTexts().TAROT.draw}</span>`,
  );

function faceUp(key: string): Html {
  const { cards } = tarotTexts().TAROT;
  const card = tarotFor(seedOf(`${key}tarot`));
  const [name, english, keywords, advice] = cards[card]!;
  const face = html`<span class="tday-face" aria-hidden="true">${t5Face(cards, card, false, 'big')}</span>
    <span class="tday-name">${ROMAN22[card]} <b>${name}</b> ${english !== name && html`<small lang="en">${english}</small>`}</span>`;
  return html`${cardButton(key, face)}
    <h2 class="say">${keywords}</h2>
    <p class="tip"><b>${UI.advice}</b> ${advice}</p>`;
}

export function vTarot(): ViewResult {
  const { title, lead, note } = tarotTexts().TAROT;
  const date = iso(today());
  const key = someone().id + date;
  return {
    title,
    back: 'all',
    html: html`<p class="tday-lead">${lead}</p>
      <section class="card tday">${key === tarotOpen ? faceUp(key) : faceDown(key)}</section>
      <p class="fine">${note}</p>${disc()}`,
    // A card that is being read stays past midnight.
    holds: () => key === tarotOpen && date !== iso(today()),
  };
}

export const turnCard: Tap = (_, button) => {
  if (tarotOpen === button.dataset.key) return;
  tarotOpen = button.dataset.key!;
  redraw();
};
