import { type Html, html } from '../shell/html.ts';
import { art } from '../shell/icons.ts';
import { ARROW, apart } from '../shell/parts.ts';

interface BigCard {
  /** The route that it leads to, or the action of a card that is a button. */
  to: string | { act: string };
  label: string;
  title: string;
  /** A file of `img/`, and the icon that stands in for it. */
  picture: string;
  icon: string;
}

/** The height of a card in rem, for one that has to be loaded. */
export const BIG_CARD = 4.5;

/** A card of home's big menu. */
export function bigCard({ to, label, title, picture, icon }: BigCard): Html {
  const inside = html`<span class="bm-ic">${art(picture, icon)}</span>
    <span class="bm-t"><small>${apart(label)}</small><b>${apart(title)}</b></span>${ARROW}`;
  return typeof to === 'string'
    ? html`<a class="bigm" href="#${to}">${inside}</a>`
    : html`<button class="bigm" data-act="${to.act}">${inside}</button>`;
}
