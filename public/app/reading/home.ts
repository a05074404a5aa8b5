import { type Html, html } from '../shell/html.ts';
import { art } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import { ARROW } from '../shell/parts.ts';
import { bigCard } from '../widgets/bigcard.ts';
import { readingCardTexts } from './texts.ts';

export const banner = (): Html =>
  html`<a class="card row rdban" href="#reading"><span class="pics">${art('reading/face.jpg', 'magnifier')}${art('reading/hand.jpg', 'magnifier')}</span>
    <span><b>${L.HOME3.q.reading} <em class="tag new">NEW</em></b><small>${readingCardTexts().READING_CARD.homeSub}</small></span>${ARROW}</a>`;

export function card(): Html {
  const { title, homeSub } = readingCardTexts().READING_CARD;
  return bigCard({ to: 'reading', label: title, title: homeSub, picture: 'quick/q_reading.png', icon: 'magnifier' });
}
