import { type Html, html } from '../shell/html.ts';
import { rowBody } from '../shell/parts.ts';
import { wrapYear } from './season.ts';
import { wrapCardTexts } from './texts.ts';

export function wrapCard(): Html {
  const { homeT, homeSub } = wrapCardTexts().WRAP;
  return html`<a class="card row" href="#wrap">${rowBody({ icon: 'glowing_star', title: homeT(wrapYear()), sub: homeSub })}</a>`;
}
