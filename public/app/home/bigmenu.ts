/*
 * Shows the big menu cards that the features offer and lets the user rearrange them in a sheet.
 * The order lives in the settings as a list of keys. The sheet doesn't read that list but the
 * cards on the page behind it, so every change is saved, redrawn on the page and then shown in the
 * sheet, in that sequence.
 */
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import { joined } from '../shell/owner.ts';
import { $ } from '../shell/page.ts';
import type { Person } from '../shell/person.ts';
import { reshow } from '../shell/redraw.ts';
import { render } from '../shell/router.ts';
import { screenWhole } from '../shell/screen.ts';
import { openSheet } from '../shell/sheet.ts';
import { soundBlock } from '../shell/slots.ts';
import { data, saveData } from '../shell/state.ts';
import { plain } from '../shell/typeset.ts';

declare module '../shell/state.ts' {
  interface Settings {
    /** Keys of the big menu in the user's own order. */
    bigOrder?: string[];
  }
}

/* --- the cards --- */

/** What the features offer, in the user's own order; cards that it doesn't name follow by their rank. */
function bigSorted() {
  const { bigOrder } = data.settings;
  // A damaged order must not take the menu away, since only there can it be mended.
  const order = Array.isArray(bigOrder) ? bigOrder : [];
  // Unnamed cards share the place after the last named one, so their rank decides among them. With
  // the order c, a and the cards a, b, c, d, the places are 1, 2, 0, 2, which gives c, a, then b
  // and d by rank.
  const place = (key: string): number => (order.includes(key) ? order.indexOf(key) : order.length);
  return [...joined(owner => owner.cards)].sort(
    ([a, first], [b, second]) => place(a) - place(b) || first.rank - second.rank,
  );
}

export const bigMenus = (person: Person): Html =>
  html`<section class="bigms">${bigSorted().map(([key, { card }]) => html`<div data-key="${key}">${soundBlock(() => card(person))}</div>`)}
    <button class="bm-order" data-act="bigorder">⇅ ${L.HOME5.orderBtn}</button></section>`;

/* --- their order --- */

interface BigMenu {
  key: string;
  label: string;
  title: string;
}

/** The cards as they stand under the sheet. */
const sortedNow = (): BigMenu[] =>
  Array.from(document.querySelectorAll('.bigms .bigm'), card => ({
    key: card.parentElement!.dataset.key!,
    label: plain(card.querySelector('small')!.textContent),
    title: plain(card.querySelector('b')!.textContent),
  }));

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

export async function bigOrderSheet(): Promise<void> {
  // The rows are read from the cards on the page, so the screen has to be complete before the
  // sheet is built.
  await screenWhole();
  const { orderT, orderSub, orderReset, orderDone } = L.HOME5;
  openSheet(html`<h2>${orderT}</h2><p class="fine">${orderSub}</p><ul class="bo-list">${orderRows()}</ul>
    <div class="two"><button class="btn sub" data-act="boreset">${orderReset}</button>
      <button class="btn" data-act="close">${orderDone}</button></div>`);
}

/**
 * Without keys the user's order is dropped, and the cards fall back to their ranks.
 */
function reorder(keys?: string[]): void {
  if (keys) data.settings.bigOrder = keys;
  else delete data.settings.bigOrder;
  saveData();
  render();
  // Must follow the redraw, as orderRows takes the new order from the page.
  reshow($('.bo-list')!, orderRows());
}

export function moveBig(key: string, step: number): void {
  const keys = sortedNow().map(item => item.key);
  const from = keys.indexOf(key);
  const other = keys[from + step];
  // A step past either end finds undefined and stops here. An unknown key needs its own test: with
  // from at -1, a step of 1 would reach the first card.
  if (from < 0 || !other) return;
  // Swaps two neighbours in a copy: in a, b, c, moving b by 1 first gives a, c, c and then a, c,
  // b.
  reorder(keys.with(from, other).with(from + step, key));
}

export const resetBig = (): void => reorder();
