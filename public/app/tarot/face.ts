import './face.css';
import type { TarotTexts } from '../../lang/tarot.ts';
import { type Html, html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { cardPicture, EMBLEMS, ROMAN22, T5_BAND } from './cards.ts';

/** The most characters that fit in the larger type: on the picture's band, and on the drawn face. */
const SHORT = { name: 4, english: 11 };

/**
 * A card's picture with its name, as wide as its parent. Without the picture a drawn face shows.
 * Mini faces stand in long lists and load when they come near; a big one floats.
 */
export function t5Face(
  cards: TarotTexts['cards'],
  card: number,
  reversed: boolean,
  size: '' | 'mini' | 'big' = '',
): Html {
  const [name, english] = cards[card]!;
  const numeral = ROMAN22[card];
  const band = reversed ? 100 - T5_BAND[card]! : T5_BAND[card]!;
  return html`<span class="t5face ${reversed && 't5face-rv'} ${size === 'big' && 't5face-big'}">
    <img src="img/${cardPicture(card)}" alt="" draggable="false" data-icon="" ${size === 'mini' && html`loading="lazy"`}>
    <span class="t5face-name ${name.length > SHORT.name && 't5face-long'}" style="top:${band.toFixed(1)}%">${numeral} · ${name}</span>
    <span class="t5face-drawn" lang="en"><b>${numeral}</b><span>${ic(EMBLEMS[card]!)}</span>
      <b class="${english.length > SHORT.english && 't5face-long'}">${english}</b></span></span>`;
}
