/*
 * Draws the screen on which a one-question order gets its concern, and handles its two presses.
 * `markConcern` only notes the chip in module state and redraws, which also enables the button.
 * `fixConcern` then writes the mark into the order, clears it and redraws. From then on
 * `undecided` no longer finds the order, so `concernChoice` returns nothing for it.
 */
import './look.css';
import { CONCERNS, isConcern } from '../../concern.ts';
import { LANDING } from '../../lang/ko_landing.ts';
import { PROD } from '../orders/catalogue.ts';
import { findOrder, type OrderRecord } from '../orders/orders.ts';
import { html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import type { ViewResult } from '../shell/owner.ts';
import { choice } from '../shell/parts.ts';
import { redraw } from '../shell/router.ts';
import { commit } from '../shell/state.ts';

// The landing page doesn't tell what a one-question order is about, so its buyer says it here, once.

/** Marked, and not confirmed yet. */
let marked: string | undefined;

function undecided(orderId: string | undefined): OrderRecord | undefined {
  const order = findOrder(orderId ?? '');
  // The concern must be a known one, so an order with an unknown concern counts as undecided too.
  return order?.prod === 'mini' && !isConcern(order.concern) ? order : undefined;
}

/** None for an order that needs no choice. */
export function concernChoice(orderId: string): ViewResult | undefined {
  if (!undecided(orderId)) return undefined;
  const chips = CONCERNS.map(key =>
    choice(html`data-act="lpmark" data-id="${key}"`, PROD(key)!.title, key === marked, 'chip'),
  );
  return {
    back: 'mine',
    title: PROD('mini')!.title,
    html: html`<section class="card sh-hero" lang="ko">${ic('gem_stone')}<h2>${LANDING.which}</h2><p class="sh-sub">${LANDING.once}</p></section>
      <section class="card sh-form"><div class="chips">${chips}</div>
        <button class="btn wide" lang="ko" data-act="lpfix" data-order="${orderId}" ${!marked && html`disabled`}>${LANDING.fix}</button></section>`,
  };
}

export function markConcern(_: string, { dataset }: HTMLElement): void {
  marked = dataset.id;
  redraw();
}

export function fixConcern(_: string, { dataset }: HTMLElement): void {
  // The order is looked up afresh: if it is gone or already decided, the mark lands on a throwaway
  // object and no order changes. When `commit` reports failure, the mark stays for another press.
  if (!commit(() => Object.assign(undecided(dataset.order) ?? {}, { concern: marked }))) return;
  marked = undefined;
  redraw();
}
