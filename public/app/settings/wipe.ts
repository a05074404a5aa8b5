/*
 * Erases the user's data after a question, and lets testers reset the day. The wipe cancels
 * notifications first, then empties the state, and only then lets the screens and looks follow it.
 */
import { ordersOf } from '../orders/orders.ts';
import { ALARM_IDS, inTurn } from '../shell/alarms.ts';
import { html } from '../shell/html.ts';
import { L, UI } from '../shell/language.ts';
import { applyTheme } from '../shell/looks.ts';
import { tell } from '../shell/owner.ts';
import { clearCharts } from '../shell/person.ts';
import { canNotify, disarm } from '../shell/phone.ts';
import { go, render } from '../shell/router.ts';
import { closeSheet, openSheet, toast } from '../shell/sheet.ts';
import { saveData, wipeData } from '../shell/state.ts';
import { within } from '../shell/wait.ts';

/** Milliseconds: the user's data goes, whatever the phone does. */
const PATIENCE = 3_000;

export const askWipe = (): void =>
  openSheet(html`<h2>${UI.wipeConfirm}</h2>${ordersOf().length > 0 && html`<p>${UI.wipeReports}</p>`}<div class="two">
    <button class="btn sub" data-act="close">${UI.cancel}</button>
    <button class="btn" data-act="wipeyes">${UI.wipeYes}</button></div>`);

/** Leaves nothing but the language. */
export async function wipe(): Promise<void> {
  // It queues behind any arming still under way, which could otherwise put notifications back
  // after they were cancelled. A failure is only logged, so the wipe goes on.
  if (canNotify())
    await within(
      inTurn(() => disarm(Object.values(ALARM_IDS).flat())),
      PATIENCE,
    ).catch(console.error);
  const wiped = wipeData();
  // The others hear of it only once the state has been wiped.
  tell('wiped');
  clearCharts();
  applyTheme();
  closeSheet();
  // Success is announced only if `wipeData` reports it, but the way home is taken regardless.
  if (wiped) toast(UI.wiped);
  go('home');
}

/** For testers: what happens once a day can happen again today. */
export function testReset(): void {
  tell('testReset');
  if (saveData()) toast(L.TESTM.done);
  render();
}
