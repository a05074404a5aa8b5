/*
 * Draws the bars at the top and the bottom of the page. Both go through `keep` into fixed parts of
 * the page; the top follows the view's result, the tabs follow the tab and the flag they are
 * given.
 */
import { type Html, html } from './html.ts';
import { ic, picture } from './icons.ts';
import { isKo, UI } from './language.ts';
import type { Tab, ViewResult } from './owner.ts';
import { keep, part } from './page.ts';
import { active } from './person.ts';
import { slot } from './slots.ts';

/* --- the bar at the top --- */

const logoBar = (): Html =>
  html`<a class="logo" href="#home">${picture('logo_flat.webp', 34)}${
    isKo() ? UI.appShort : UI.appName
  }</a><span class="sp"></span>${slot('bar', [active()])}`;

const backBar = ({ back, title }: ViewResult): Html =>
  html`<a class="back" href="#${back}" aria-label="${UI.back}">‹</a><h1 class="ttl">${title}</h1><span class="sp"></span>`;

/**
 * A view without a way back gets the logo bar even if it didn't ask for it, since the back link
 * needs a route.
 */
export const drawTop = (view: ViewResult): void =>
  keep(part('top'), view.logo || !view.back ? logoBar() : backBar(view));

/* --- the tab bar --- */

const TABS = [
  { key: 'home', icon: 'house', route: 'home' },
  { key: 'fortune', icon: 'crystal_ball', route: 'all' },
  { key: 'saju', icon: 'scroll', route: 'saju' },
  { key: 'match', icon: 'two_hearts', route: 'match' },
  { key: 'more', icon: 'busts_in_silhouette', route: 'more' },
] as const;

export function drawTabs(here: Tab, hidden: boolean): void {
  const bar = part('tabbar');
  bar.hidden = hidden;
  const tabs = TABS.map(({ key, icon, route: target }) =>
    key === 'saju'
      ? html`<a href="#${target}" class="mid"><span class="midbox">${ic(icon, 't')}</span>${UI.tabs[key]}</a>`
      : html`<a href="#${target}">${ic(icon, 't')}${UI.tabs[key]}</a>`,
  );
  keep(bar, html`${tabs}`);
  // The markup is the same for every tab, so the current one is marked on the elements afterwards.
  // The mark is also taken off the others, where an earlier drawing may have left it. This relies
  // on the bar's children standing in the order of `TABS`.
  for (const [i, { key }] of TABS.entries()) {
    if (key === here) bar.children[i]!.setAttribute('aria-current', 'page');
    else bar.children[i]!.removeAttribute('aria-current');
  }
}
