import type { Ymd } from '../../engine/manse.ts';
import { STORE } from './build.ts';
import { today } from './date.ts';
import { type Html, html } from './html.ts';
import { UI } from './language.ts';
import { $, show } from './page.ts';
import { phoneSwitch } from './parts.ts';
import { ANDROID, arm, canNotify, disarm, mayNotify, type NotificationRecord, notifyAllowed } from './phone.ts';
import { screenWhole } from './screen.ts';
import { toast } from './sheet.ts';
import { saveData } from './state.ts';

/** A daily notification's number on an iPhone, and those of its weekdays on Android, from Sunday on. */
const everyDay = (id: number, sunday: number): number[] => [id, ...[0, 1, 2, 3, 4, 5, 6].map(wd => sunday + wd)];

/** The numbers under which the phone knows the app's notifications. */
export const ALARM_IDS = {
  daily: everyDay(1, 11),
  goodDays: [101, 102, 103],
  turnings: [201, 202, 203],
  morningCall: everyDay(301, 311),
  evening: everyDay(302, 321),
};

/** The hour at which the phone tells of days, by its own clock. */
export const MORNING = 8;

/** When a notification of a single day comes. A store build doesn't wake a sleeping phone for it. */
export const onTime = (at: Date) => ({ at, allowWhileIdle: !STORE });

type Words = Omit<NotificationRecord, 'id' | 'schedule'>;

/**
 * Notifications that come every day, with the words of each day. Android's plugin wakes the phone only for the first
 * ring of each, and is silent while the last one still stands there: so each weekday has its own, and `renew` arms them
 * again. An iPhone repeats one by itself.
 */
export function daily(ids: readonly number[], [hour, minute]: [number, number], words: (day: Ymd) => Words) {
  return (ANDROID ? [1, 2, 3, 4, 5, 6, 7] : [1]).map((ahead): NotificationRecord => {
    const day = today(ahead);
    const on = { hour, minute, second: 0, ...(ANDROID && { weekday: day.wd + 1 }) };
    return { id: ids[ANDROID ? 1 + day.wd : 0]!, ...words(day), schedule: { on, allowWhileIdle: true } };
  });
}

let last: Promise<unknown> = Promise.resolve();

/** One after the other, so that the last tap decides. */
export function inTurn<T>(run: () => Promise<T>): Promise<T> {
  const done = last.then(run);
  last = done.catch(() => {});
  return done;
}

/** Arms again what is on, without a word. Nothing is lost while the user has taken the permission back. */
export const renew = ({ ids, on, fresh }: Pick<Alarm, 'ids' | 'on' | 'fresh'>): Promise<void> =>
  inTurn(async () => {
    if (!on() || !(await notifyAllowed())) return;
    await disarm(ids);
    await arm(fresh());
  });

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
  const armed = await inTurn(() => rearm(alarm, on));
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
