import { type Html, html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { L, UI } from '../shell/language.ts';
import type { View, ViewResult } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import { MENU_ALL, MENU_DEF2, type MenuKey, mic } from './menu.ts';

/** Lets a Japanese label break before a word in katakana, which would stick out of its tile. */
const breakable = (label: string): string => label.replace(/(?<=\p{sc=Han})(?=\p{sc=Kana})/gu, '\u200b');

/** One that ends in a single kanji after katakana, as コンディション運: rather too wide than with that kanji on a line alone. */
const whole = (label: string): boolean => /^\p{scx=Kana}+\p{sc=Han}$/u.test(label);

/** Every reading of the app, in groups. */
export function vAll(): ViewResult {
  const { title, lead, soon } = L.ALLP;
  const menu = MENU_DEF2();
  const labels = MENU_ALL();
  const tile = (key: MenuKey) => {
    const [icon, route] = menu.get(key)!;
    return html`<a href="#${route}">${mic(key, icon)}<span class="${whole(labels[key]!) && 'whole'}">${breakable(labels[key]!)}</span>${
      route.startsWith('soon-') && html`<em class="tag">${soon}</em>`
    }</a>`;
  };
  const group = ({ title: name, keys }: (typeof L.ALL_GROUPS)[number]): Html | false => {
    const there = keys.filter(key => menu.has(key));
    return (
      there.length > 0 &&
      html`<section class="card"><h2>${name}</h2><nav class="tiles" aria-label="${name}">${there.map(tile)}</nav></section>`
    );
  };
  return { back: 'home', title, html: html`<p class="when">${lead}</p>${L.ALL_GROUPS.map(group)}${disc()}` };
}

/** What an announced reading will do, and how far its making has come. */
export const vSoon: View = key => {
  const announced = new Map<string, readonly string[]>(Object.entries({ ...L.SOON, ...L.SOON_ASTRO }));
  const [title = '', what = UI.langSoon, status = ''] = announced.get(key) ?? [];
  const [icon] = MENU_DEF2().get(key) ?? ['scroll'];
  return {
    back: 'all',
    title,
    html: html`<section class="card soon">${announced.has(key) ? mic(key, icon) : ic(icon, 'q')}
      <h2>${title} <em class="tag">${L.ALLP.soon}</em></h2><p>${what}</p><p class="fine">${status}</p></section>${disc()}`,
  };
};
