import { paidOff } from './build.ts';
import { type Html, html } from './html.ts';
import { ic } from './icons.ts';
import { UI } from './language.ts';

/** The line that closes most screens. */
export const disc = (): Html => html`<p class="disc">${UI.disclaimer}</p>`;

interface Row {
  route: string;
  icon: string;
  title: string;
  sub?: string;
  /** In place of the arrow. */
  end?: Html;
}

/** A row of a list that leads to a route; none where the build leaves that screen out. */
export const row = ({ route, icon, title, sub, end }: Row): Html | false =>
  !paidOff(route) &&
  html`<a class="row" href="#${route}">${ic(icon, 's')}<span><b>${title}</b>${sub && html`<small>${sub}</small>`}</span><span class="end">${end ?? '›'}</span></a>`;
