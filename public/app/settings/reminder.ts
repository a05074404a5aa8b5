import { rearm } from '../shell/alarms.ts';
import { STORE } from '../shell/build.ts';
import { UI } from '../shell/language.ts';
import { $ } from '../shell/page.ts';
import { active } from '../shell/person.ts';
import { canNotify, type NotificationRecord, notifyAllowed } from '../shell/phone.ts';
import { toast } from '../shell/sheet.ts';
import { data, saveData } from '../shell/state.ts';

const ID = 1;

/** The phone shows it as it was armed, whoever is active later. */
const reminder = (): NotificationRecord => ({
  id: ID,
  title: UI.notifyTitle,
  body: UI.notifyBody(active()?.name ?? ''),
  schedule: { on: { hour: 8, minute: 0 }, allowWhileIdle: !STORE },
});

/** Arms or cancels the daily reminder; the switch then shows what came of it. */
export async function setNotify(on: boolean): Promise<void> {
  const armed = await rearm([ID], on ? () => [reminder()] : null);
  if (armed !== undefined) {
    data.settings.notify = armed;
    const saved = saveData();
    if (saved && armed === on) toast(on ? UI.notifyOn : UI.notifyOff);
  }
  await showReminder();
}

export const notifyHint = (): string => (canNotify() ? UI.notifyHint : UI.notifyWebOnly);

/** Shows how things stand. The user may have taken the permission back in the phone's settings. */
export async function showReminder(): Promise<void> {
  const { notify } = data.settings;
  const blocked = notify && canNotify() && !(await notifyAllowed().catch(() => true));
  const box = $<HTMLInputElement>('#s-notify');
  if (!box) return;
  box.checked = data.settings.notify && !blocked;
  box.closest('.row')!.querySelector('small')!.textContent = blocked ? UI.notifyDenied : notifyHint();
}
