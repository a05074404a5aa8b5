import { STORE } from '../shell/build.ts';
import { UI } from '../shell/language.ts';
import { $ } from '../shell/page.ts';
import { active } from '../shell/person.ts';
import { arm, canNotify, disarm, mayNotify, type NotificationRecord, notifyAllowed } from '../shell/phone.ts';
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

/** Arms or cancels the daily reminder; false when it isn't as asked now. */
export async function setNotify(on: boolean): Promise<boolean> {
  if (!canNotify()) {
    if (on) toast(UI.notifyWebOnly);
    return false;
  }
  let allowed = true;
  try {
    await disarm([ID]);
    if (on) allowed = await mayNotify();
    if (on && allowed) await arm([reminder()]);
  } catch (error) {
    console.error(error);
    toast(UI.notifyDenied);
    return false;
  }
  data.settings.notify = on && allowed;
  const saved = saveData();
  if (!allowed) toast(UI.notifyDenied);
  else if (saved) toast(on ? UI.notifyOn : UI.notifyOff);
  return allowed;
}

/* --- the switch --- */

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

export async function switchReminder(on: boolean): Promise<void> {
  await setNotify(on);
  await showReminder();
}
