import { moonSignAt, starN, ttiScore } from '../../features.ts';
import { paidOff } from '../shell/build.ts';
import { type Html, html } from '../shell/html.ts';
import { ANIMAL_ICON, art } from '../shell/icons.ts';
import { L, NAMES } from '../shell/language.ts';
import { cnOn, rdOn, shopOn } from '../shell/offers.ts';
import { $ } from '../shell/page.ts';
import { type Person, periodPillar, sajuOf, someone } from '../shell/person.ts';
import { reshow } from '../shell/redraw.ts';
import { render } from '../shell/router.ts';
import { openSheet } from '../shell/sheet.ts';
import { data, saveData } from '../shell/state.ts';
import { ttiArt } from './menu.ts';

declare module '../shell/state.ts' {
  interface Settings {
    /** Keys of the big menu in the user's own order. */
    bigOrder?: string[];
  }
}

/* --- the cards --- */

interface BigMenu {
  key: string;
  label: string;
  title: string;
  card: Html;
}

function bigMenu(key: string, [label, title]: readonly [string, string, ...unknown[]], file: string, icon: string) {
  const card = html`<a class="bigm" href="#${key}"><span class="bm-ic">${art(file, icon)}</span>
    <span class="bm-t"><small>${label}</small><b>${title}</b></span><span class="end">›</span></a>`;
  return { key, label, title, card };
}

/** Korean names of the signs all end in the word for constellation. */
const signName = (sign: number): string => NAMES.signs[sign]!.replace(/자리$/, '');

/** The cards of this language and this build, in the order in which they first stand. */
function bigMenuItems(person: Person): BigMenu[] {
  const { CARDS, COURSE, HOME5 } = L;
  const { pillars, sunSign, utc } = sajuOf(person);
  const animal = pillars.year.branch;
  const stars = starN(ttiScore(animal, periodPillar('today')));
  const [natal, skyOf] = HOME5.natal;
  const [tti, dayOf] = HOME5.tti;
  const items = [
    CARDS.kaiun && bigMenu('kaiun', CARDS.kaiun, 'menu/kaiun.png', 'spiral_calendar'),
    bigMenu('vmchat', CARDS.vmchat, 'velmo/k7.webp', 'sparkles'),
    cnOn() && bigMenu('counsel', CARDS.counsel, 'velmo/k5.webp', 'sparkles'),
    shopOn() && bigMenu('premium', CARDS.premium, 'menu/premium.png', 'gem_stone'),
    bigMenu('learn', [COURSE.title, COURSE.sajuRowSub], 'menu/learn.png', 'books'),
    rdOn() && bigMenu('reading', CARDS.reading, 'quick/q_reading.png', 'magnifier'),
    bigMenu('tarot5', HOME5.tarot, 'quick/q_tarot.png', 'sparkles'),
    bigMenu('fairy', CARDS.fairy, 'spirit/harang_sm.png', 'sparkles'),
    bigMenu('natal', [natal, skyOf(signName(sunSign), signName(moonSignAt(utc)))], 'menu/natal.png', 'milky_way'),
    bigMenu(
      'tti',
      [tti, dayOf(NAMES.animals[animal]!, '★'.repeat(stars).padEnd(5, '☆'))],
      ttiArt(animal),
      ANIMAL_ICON[animal]!,
    ),
    bigMenu('ask', HOME5.ask, 'menu/ask.png', 'crystal_ball'),
    bigMenu('naming', HOME5.naming, 'menu/naming.png', 'scroll'),
    bigMenu('group', CARDS.group, 'menu/friends.png', 'busts_in_silhouette'),
    !paidOff('gift') && bigMenu('gift', CARDS.gift, 'menu/rpt_newyear.png', 'gem_stone'),
    bigMenu('invite', CARDS.invite, 'quick/q_match.png', 'two_hearts'),
  ];
  return items.filter(item => !!item);
}

/** The user's own order; cards that it doesn't name follow in theirs. */
function bigSorted(items: readonly BigMenu[]): BigMenu[] {
  const { bigOrder } = data.settings;
  // A damaged order must not take the menu away, since only there can it be mended.
  const order = Array.isArray(bigOrder) ? bigOrder : [];
  const place = ({ key }: BigMenu): number => (order.includes(key) ? order.indexOf(key) : order.length);
  return items.toSorted((a, b) => place(a) - place(b));
}

export const bigMenus = (person: Person): Html =>
  html`<section class="bigms">${bigSorted(bigMenuItems(person)).map(({ card }) => card)}
    <button class="bm-order" data-act="bigorder">⇅ ${L.HOME5.orderBtn}</button></section>`;

/* --- their order --- */

const sortedNow = (): BigMenu[] => bigSorted(bigMenuItems(someone()));

function orderRows(): Html {
  const items = sortedNow();
  const arrow = ({ key, title }: BigMenu, step: number, sign: string, off: boolean) =>
    html`<button data-act="bomv" data-k="${key}" data-d="${step}" aria-label="${title} ${sign}" ${off && html`disabled`}>${sign}</button>`;
  return html`${items.map(
    (item, i) =>
      html`<li class="bo-row"><span><b>${item.title}</b><small>${item.label}</small></span>
        ${arrow(item, -1, '▲', i === 0)}${arrow(item, 1, '▼', i === items.length - 1)}</li>`,
  )}`;
}

export function bigOrderSheet(): void {
  const { orderT, orderSub, orderReset, orderDone } = L.HOME5;
  openSheet(html`<h2>${orderT}</h2><p class="fine">${orderSub}</p><ul class="bo-list">${orderRows()}</ul>
    <div class="two"><button class="btn sub" data-act="boreset">${orderReset}</button>
      <button class="btn" data-act="close">${orderDone}</button></div>`);
}

function reorder(keys?: string[]): void {
  if (keys) data.settings.bigOrder = keys;
  else delete data.settings.bigOrder;
  saveData();
  render();
  reshow($('.bo-list')!, orderRows());
}

export function moveBig(key: string, step: number): void {
  const keys = sortedNow().map(item => item.key);
  const from = keys.indexOf(key);
  const other = keys[from + step];
  if (from < 0 || !other) return;
  reorder(keys.with(from, other).with(from + step, key));
}

export const resetBig = (): void => reorder();
