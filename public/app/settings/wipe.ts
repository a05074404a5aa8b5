import { gameOf } from '../habits/xp.ts';
import { endWiz } from '../people/wizard.ts';
import { ALARM_IDS } from '../shell/alarms.ts';
import { iso, today } from '../shell/date.ts';
import { html } from '../shell/html.ts';
import { L, UI } from '../shell/language.ts';
import { applyTheme } from '../shell/looks.ts';
import { clearCharts } from '../shell/person.ts';
import { canNotify, disarm, within } from '../shell/phone.ts';
import { go, render } from '../shell/router.ts';
import { closeSheet, openSheet, toast } from '../shell/sheet.ts';
import { data, saveData, wipeData } from '../shell/state.ts';

/** Milliseconds: the user's data goes, whatever the phone does. */
const PATIENCE = 3_000;

export const askWipe = (): void =>
  openSheet(html`<h2>${UI.wipeConfirm}</h2><div class="two">
    <button class="btn sub" data-act="close">${UI.cancel}</button>
    <button class="btn" data-act="wipeyes">${UI.wipeYes}</button></div>`);

/** Leaves nothing but the language. */
export async function wipe(): Promise<void> {
  if (canNotify()) await within(disarm(Object.values(ALARM_IDS).flat()), PATIENCE).catch(console.error);
  const wiped = wipeData();
  endWiz();
  clearCharts();
  applyTheme();
  closeSheet();
  if (wiped) toast(UI.wiped);
  go('home');
}

/** For testers: what happens once a day can happen again today. */
export function testReset(): void {
  const { days } = gameOf();
  const date = iso(today());
  if (days[date]) days[date] = { visit: 1 };
  Object.assign(data, { appIntro: null, coach: null });
  if (saveData()) toast(L.TESTM.done);
  render();
}
