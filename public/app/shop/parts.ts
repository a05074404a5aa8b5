import { orderTexts } from '../orders/texts.ts';
import './look.css';
import { CONFIG } from '../../config.ts';
import { allSaving, cnHook, PROD, priceOf, prodIcon, type Sold, won } from '../orders/catalogue.ts';
import { type Html, html, type Piece } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { sentences, UI } from '../shell/language.ts';
import { ARROW, apart, listItems } from '../shell/parts.ts';
import { errorLine } from '../widgets/fields.ts';
import type { OrderDraft } from './draft.ts';

// What the screens that sell have in common.

/** That no money moves is said only where it is true. */
export const testTag = (): string | false => CONFIG.TEST_PAYMENT && orderTexts().REPORT.test;

/** `was` is struck through. */
export function priceTag(amount: number, was?: number): Html {
  const test = testTag();
  return html`<p class="sh-price">${was && html`<s>${won(was)}</s>`}<b>${won(amount)}</b>${test && html`<em class="tag">${test}</em>`}</p>`;
}

export function priceNote(look = ''): Html {
  const { priceNote, testNote } = orderTexts().REPORT;
  return html`<p class="fine ${look}">${sentences(priceNote, CONFIG.TEST_PAYMENT && testNote)}</p>`;
}

/** The top of a product's screen; `line` stands under the price. */
export function productHero(key: Sold, { badge, line }: { badge?: string; line?: Piece } = {}): Html {
  const { title, sub } = PROD(key)!;
  return html`<section class="card sh-hero">${ic(prodIcon(key))}${badge && html`<em class="tag new">${badge}</em>`}
    <h2>${apart(title)}</h2><p class="sh-sub">${apart(sub)}</p>${priceTag(priceOf(key), key === 'all' ? allSaving().sum : undefined)}
    ${line && html`<p class="sh-sub">${line}</p>`}${priceNote()}</section>`;
}

export const numbered = (lines: readonly string[]): Html => html`<ol class="sh-steps">${listItems(lines)}</ol>`;

export const checked = (lines: readonly string[]): Html => html`<ul class="sh-has">${listItems(lines)}</ul>`;

export const tocCard = (lines: readonly string[]): Html =>
  html`<section class="card"><h2>${orderTexts().REPORT.toc}</h2>${numbered(lines)}</section>`;

interface Offer {
  icon: string;
  title: string;
  sub: string;
  /** A price, or what stands in its place. */
  price?: Piece;
  /** Without one the row is only read. */
  route?: string;
}

export function offerRow({ icon, title, sub, price, route }: Offer): Html {
  const body = html`${ic(icon, 's')}<span><b>${title}</b><small>${apart(sub)}</small>${price && html`<span class="sh-cost">${price}</span>`}</span>`;
  return route ? html`<a class="row" href="#${route}">${body}${ARROW}</a>` : html`<div class="row">${body}</div>`;
}

export const productRow = (key: string, price?: Piece, route?: string): Html =>
  offerRow({ icon: prodIcon(key), title: PROD(key)!.title, sub: cnHook(key), price, route });

/** In place of the order form while nobody real is there to read for. */
export const ownerFirst = (): Html =>
  html`<section class="card"><p>${orderTexts().REPORT.needOwner}</p><a class="btn wide" href="#wiz" data-act="newme">${UI.exampleCta}</a></section>`;

/** With the form's error line. */
export function emailField(draft: OrderDraft): Html {
  const { email, emailPh } = orderTexts().REPORT;
  return html`<label class="label" for="rpt-email">${email}</label>
    <input class="field" id="rpt-email" type="email" autocomplete="email" value="${draft.email}" placeholder="${emailPh}">${errorLine()}`;
}
