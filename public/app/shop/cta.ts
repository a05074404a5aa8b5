/*
 * Builds the offer card that stands beneath a free reading. The key settles its price, line and
 * link together, and the card gives way to `false` when the shop is off or when the active person
 * is missing or a guest.
 */
import { shopTexts } from './texts.ts';
import './look.css';
import { isConcern } from '../../concern.ts';
import { fromPrice, PROD, priceOf, prodIcon, type Sold, won } from '../orders/catalogue.ts';
import { type Html, html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { shopOn } from '../shell/offers.ts';
import { active } from '../shell/person.ts';

/** The offer at the foot of a free reading: of one report, or without a key of the shop. */
export function rptCta(key: Exclude<Sold, 'mini'> | '' = ''): Html | false {
  const person = active();
  if (!shopOn() || !person || person.guest) return false;
  const { ctaK, ctaT, ctaAllT, ctaSub, ctaSubOf, ctaAllSub, ctaBtn, ctaOther, ctaNote } = shopTexts().CN_SHOP;
  // A concern's card and the general one name `fromPrice()`; other keys name their own price. So
  // "match" shows `priceOf('match')`, the line `ctaSubOf.match` and a link to `#rpt-match`, while
  // no key gives `ctaAllSub` and `#premium`.
  const price = !key || isConcern(key) ? fromPrice() : won(priceOf(key));
  const line = !key ? ctaAllSub : isConcern(key) ? ctaSub : ctaSubOf[key];
  return html`<section class="card sh-cta"><div class="sh-what">${ic(prodIcon(key), 'q')}
      <div><small>${ctaK}</small><h2>${key ? ctaT(PROD(key)!.title) : ctaAllT}</h2></div></div>
    <p class="sh-sub">${line}</p>
    <a class="btn wide" href="#${key ? `rpt-${key}` : 'premium'}">${ctaBtn(price)}</a>
    ${key && html`<a class="btn sub wide" href="#premium">${ctaOther}</a>`}
    <p class="fine">${ctaNote}</p></section>`;
}
