import { STORE } from './build.ts';
import { type Html, html } from './html.ts';
import { UI } from './language.ts';
import { $, show } from './page.ts';
import { phoneSwitch } from './parts.ts';
import { arm, canNotify, disarm, mayNotify, type NotificationRecord, notifyAllowed } from './phone.ts';
import { screenWhole } from './screen.ts';
import { toast } from './sheet.ts';
import { saveData } from './state.ts';

/** The numbers under which the phone knows the app's notifications. */
export const ALARM_IDS = {
  daily: [1],
  goodDays: [101, 102, 103],
  turnings: [201, 202, 203],
  morningCall: [301],
  evening: [302],
};

/** The hour at which the phone tells of days, by its own clock. */
export const MORNING = 8;

/** When a notification comes. A store build doesn't wake a sleeping phone for it. */
export const onTime = <When extends object>(when: When) => ({ ...when, allowWhileIdle: !STORE });

/** Notifications that the user turns on and off by one switch. */
export interface Alarm {
  /** Id of the switch. */
  id: string;
  ids: readonly number[];
  /** What stands under the switch. */
  hint: () => string;
  on: () => boolean;
  /** Puts down whether they are armed now; saved right after. */
  file: (armed: boolean) => void;
  fresh: () => NotificationRecord[];
  /** The good news: so many are armed, or none any more. */
  news: (armed: number | null) => string;
}

/** Arms the notifications anew, or cancels them; the switch then shows what came of it. */
export async function setAlarm(alarm: Alarm, on: boolean): Promise<void> {
  const armed = await rearm(alarm, on);
  if (armed !== undefined) {
    alarm.file(armed !== null);
    if (saveData() && (armed !== null) === on) toast(alarm.news(armed));
  }
  await showAlarm(alarm);
}

/** How many are armed now, null for none any more; nothing where all has stayed as it was. What went wrong is told. */
async function rearm({ ids, fresh }: Alarm, on: boolean): Promise<number | null | undefined> {
  if (!canNotify()) {
    toast(UI.notifyWebOnly);
    return;
  }
  let armed: number | null | undefined;
  try {
    const allowed = on && (await mayNotify());
    await disarm(ids);
    armed = null;
    if (on && !allowed) toast(UI.notifyDenied);
    else if (on) {
      const notifications = fresh();
      await arm(notifications);
      armed = notifications.length;
    }
  } catch (error) {
    console.error(error);
    toast(UI.notifyDenied);
  }
  return armed;
}

const hintOf = ({ hint }: Alarm): string => (canNotify() ? hint() : UI.notifyWebOnly);

export const alarmSwitch = (alarm: Alarm, title: string): Html =>
  phoneSwitch(alarm.id, alarm.on(), { icon: 'bell', title, sub: hintOf(alarm) });

/** Shows the switch as things stand: the user may have taken the permission back in the phone's settings. */
export async function showAlarm(alarm: Alarm): Promise<void> {
  const blocked = alarm.on() && canNotify() && !(await notifyAllowed().catch(() => true));
  await screenWhole();
  const box = $<HTMLInputElement>(`#${alarm.id}`);
  if (!box) return;
  box.checked = alarm.on() && !blocked;
  show(box.closest('.row')!.querySelector('small')!, html`${blocked ? UI.notifyDenied : hintOf(alarm)}`);
}
