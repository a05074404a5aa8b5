import { html } from './html.ts';
import { ic } from './icons.ts';
import { UI } from './language.ts';
import type { Route } from './owner.ts';

/** For a screen that is announced: its links lead to a plain card until it is there. */
export const coming: Route = {
  view: () => ({
    back: 'home',
    title: UI.soon,
    html: html`<section class="card coming">${ic('sparkles', 'm')}<h2>${UI.langSoon}</h2>
      <a class="btn sub" href="#home">${UI.tabs.home}</a></section>`,
  }),
};
