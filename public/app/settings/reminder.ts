import { rearm, showAlarm } from '../shell/alarms.ts';
import { STORE } from '../shell/build.ts';
import { UI } from '../shell/language.ts';
import { active } from '../shell/person.ts';
import type { NotificationRecord } from '../shell/phone.ts';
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

export const showReminder = (): Promise<void> => showAlarm('s-notify', () => data.settings.notify, UI.notifyHint);
