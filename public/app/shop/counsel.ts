/*
 * Closes the free counsel with a button for the report on its concern, or with a plain link to the
 * shop when there is none. The button's press ends in `orderReport`, which begins a draft and then
 * opens that report's screen.
 */
import { CN, type Concern, isConcern } from '../../concern.ts';
import { csOf } from '../concern/record.ts';
import { counselTexts } from '../concern/texts.ts';
import { won } from '../orders/catalogue.ts';
import { catalogueTexts } from '../orders/texts.ts';
import { type Html, html } from '../shell/html.ts';
import { shopOn } from '../shell/offers.ts';
import { rowBody } from '../shell/parts.ts';
import { go } from '../shell/router.ts';
import { startDraft } from './draft.ts';
import { shopTexts } from './texts.ts';

// The way from the free counsel to the report on its concern.

const texts = () => counselTexts().CN_COUNSEL;

export const underCounsel = (concern: Concern | null): Html => (concern ? reportButton(concern) : shopLink());

const shopLink = (): Html =>
  html`<a class="card row" href="#premium">${rowBody({ icon: 'gem_stone', title: texts().toShop, sub: shopTexts().CN_SHOP.shopLead })}</a>`;

function reportButton(concern: Concern): Html {
  const { products, mini } = catalogueTexts().CN_CATALOGUE;
  const { ctaT, ctaSub } = texts();
  // The price named is the one-question order's, though the title is the full report's; the screen
  // behind the button sells both.
  const body = { icon: CN[concern].icon, title: ctaT(products[concern].title), sub: ctaSub(won(mini.price)) };
  return html`<button class="card row" data-act="csbuy" data-k="${concern}">${rowBody(body)}</button>`;
}

/** The written line becomes the report's first question. */
export function orderReport(_: string, { dataset: { k } }: HTMLElement): void {
  // `data-k` is a plain string, so it is checked before it serves as a product key.
  if (!isConcern(k) || !shopOn()) return;
  const memo = csOf().memo.trim();
  // The draft comes before `go`, because the report's screen reads it as it is drawn. A memo of
  // spaces alone gives an empty list, not a blank question.
  startDraft(k, { qs: memo ? [memo] : [] });
  go(`rpt-${k}`);
}
