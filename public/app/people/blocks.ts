import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';

/** The twelve blocks of a day, for somebody who knows the birth time only roughly. */
export const sjGrid = (chosen?: number | null): Html =>
  html`<p class="sjhead"><b>${L.SIJIN.t}</b><small>${L.SIJIN.sub}</small></p>
    <div class="sjgrid">${L.SIJIN.list.map(
      ([name, hours], i) =>
        html`<button type="button" data-act="sj" data-i="${i}" ${i === chosen && html`class="on"`} aria-pressed="${String(i === chosen)}"><b>${name}</b><small>${hours}</small></button>`,
    )}</div>
    <p class="fine">${L.SIJIN.ziNote}</p>`;
