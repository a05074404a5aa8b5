import { cnNorm, wordsSaid } from '../../concern.ts';
import { catTexts } from '../cat/texts.ts';
import { MENU_ALL, MENU_DEF2, type MenuKey } from '../home/menu.ts';
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';

interface MenuHint {
  k: MenuKey;
  route: string;
  name: string;
}

/** The menus of this language and build. */
function menus(): MenuHint[] {
  const offered = MENU_DEF2();
  return Object.entries(MENU_ALL()).flatMap(([k, name]) => {
    const route = offered.get(k)?.[1];
    return route ? [{ k: k as MenuKey, route, name }] : [];
  });
}

const searchWords = (): Partial<Record<MenuKey, string>> => ({
  ...L.MENU_KEYS,
  ...L.MENU_KEYS_MORE,
  ...L.MENU_KEYS_DAILY,
  ...L.MENU_KEYS_LIFE,
  ...L.MENU_KEYS_TAROT,
  ...L.MENU_KEYS_TTI,
  ...L.MENU_KEYS_ASTRO,
  ...L.MENU_KEYS_ASK,
});

/** Up to four menus that a line names, by their name or a search word. A single character is no word. */
export function vmMenuHits(text: string): MenuHint[] {
  const words = searchWords();
  const named = ({ k, name }: MenuHint): boolean => {
    const listed = [name, ...(words[k]?.split(/[\s,·]+/) ?? [])].map(cnNorm).filter(word => word.length >= 2);
    return wordsSaid(text, new Set(listed)).size > 0;
  };
  return menus().filter(named).slice(0, 4);
}

/** Nothing but a menu's name. */
export const namesMenu = (text: string): boolean => menus().some(({ name }) => cnNorm(text) === cnNorm(name));

export const menusOf = (keys: readonly MenuKey[]): MenuHint[] => {
  const all = menus();
  return keys.flatMap(key => all.find(({ k }) => k === key) ?? []);
};

export const holdsMenuName = (text: string): boolean => menus().some(({ name }) => cnNorm(text).includes(cnNorm(name)));

const QUICK = ['fortune-today', 'tarot5', 'tti', 'saju', 'match'];

export function quickMenus(): MenuHint[] {
  const all = menus();
  return QUICK.flatMap(route => all.find(menu => menu.route === route) ?? []);
}

export const linkChips = (links: readonly Omit<MenuHint, 'k'>[], id?: string): Html =>
  html`<div class="chips" ${id && html`id="${id}"`}>${links.map(({ route, name }) => html`<a class="chip" href="#${route}">${name}</a>`)}</div>`;

/** What the cat says to a line that names a menu. */
export function menuReply(text: string): Html | undefined {
  const hits = vmMenuHits(text);
  return hits.length ? html`<p>${catTexts().VELMO.chat.menuHit}</p>${linkChips(hits)}` : undefined;
}
