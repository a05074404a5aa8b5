import { type Html, html } from './html.ts';
import { ic, picture } from './icons.ts';
import { isKo, UI } from './language.ts';
import type { Owner, ViewResult } from './owner.ts';
import { keep, part } from './page.ts';
import { active } from './person.ts';

/* --- the bar at the top --- */

const logoBar = (owners: readonly Owner[]): Html =>
  html`<a class="logo" href="#home">${picture('logo_flat.webp', 34)}${
    isKo() ? UI.appShort : UI.appName
  }</a><span class="sp"></span>${active() && owners.map(owner => owner.bar?.())}`;

const backBar = ({ back, title }: ViewResult): Html =>
  html`<a class="back" href="#${back}" aria-label="${UI.back}">‹</a><h1 class="ttl">${title}</h1><span class="sp"></span>`;

export const drawTop = (view: ViewResult, owners: readonly Owner[]): void =>
  keep(part('top'), view.logo || !view.back ? logoBar(owners) : backBar(view));

/* --- the tab bar --- */

const TABS = [
  { key: 'home', icon: 'house', route: 'home' },
  { key: 'fortune', icon: 'crystal_ball', route: 'all' },
  { key: 'saju', icon: 'scroll', route: 'saju' },
  { key: 'match', icon: 'two_hearts', route: 'match' },
  { key: 'more', icon: 'busts_in_silhouette', route: 'more' },
] as const;

/** The routes of each tab; all others belong to home. */
const TAB_ROUTES = {
  saju: 'why lifegraph timemachine turning learn saju oheng',
  fortune:
    'kaiun tenchu kyusei ask natal tti lucky zodiac tarot5 destiny cards3 all samjae direction sonday big3 name iching tarot dream bio lifenum soon fortune luck',
  match: 'starmatch namematch match',
  more: 'rpt pay mine doc more people person',
};
const TAB_OF = new Map(
  Object.entries(TAB_ROUTES).flatMap(([tab, names]) => names.split(' ').map(name => [name, tab] as const)),
);

/** Marks the tab to which a route name belongs. */
export function drawTabs(name: string, hidden: boolean): void {
  const bar = part('tabbar');
  bar.hidden = hidden;
  const tabs = TABS.map(({ key, icon, route: target }) =>
    key === 'saju'
      ? html`<a href="#${target}" class="mid"><span class="midbox">${ic(icon, 't')}</span>${UI.tabs[key]}</a>`
      : html`<a href="#${target}">${ic(icon, 't')}${UI.tabs[key]}</a>`,
  );
  keep(bar, html`${tabs}`);
  const here = TAB_OF.get(name) ?? 'home';
  for (const [i, { key }] of TABS.entries()) {
    if (key === here) bar.children[i]!.setAttribute('aria-current', 'page');
    else bar.children[i]!.removeAttribute('aria-current');
  }
}
