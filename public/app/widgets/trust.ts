import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';

/** What the calculation rests on; as a link it leads to the whole story. */
export const trustLine = (link = true): Html =>
  link
    ? html`<a class="trustline" href="#why">🛰️ ${L.TRUST.line} <b>${L.TRUST.more} ›</b></a>`
    : html`<p class="trustline">🛰️ ${L.TRUST.line}</p>`;
