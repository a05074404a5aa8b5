import type { Category } from '../../fortune.ts';
import { rearm, showAlarm } from '../shell/alarms.ts';
import { STORE } from '../shell/build.ts';
import { L } from '../shell/language.ts';
import { someone } from '../shell/person.ts';
import type { NotificationRecord } from '../shell/phone.ts';
import { toast } from '../shell/sheet.ts';
import { data, saveData } from '../shell/state.ts';
import { destinyDays, ranked } from './days.ts';
import { destCat } from './destiny.ts';

declare module '../shell/state.ts' {
  interface Settings {
    /** The category whose good days were armed last. */
    destNotify?: Category | null;
  }
}

/** Of the best coming day, the second and the third. */
const IDS = [101, 102, 103];
const HOUR = 8;

/** Today's morning may be over, so the days begin tomorrow. */
function alertsFor(cat: Category): NotificationRecord[] {
  const { notifyTitle, notifyBody } = L.DESTINY;
  const coming = ranked(destinyDays(someone(), cat).slice(1));
  return IDS.map((id, rank) => {
    const { t, score, f } = coming[rank]!;
    return {
      id,
      title: notifyTitle,
      body: notifyBody(L.CAT_NAMES[cat], score, L.DAY[f.god].title),
      schedule: { at: new Date(t.y, t.m - 1, t.d, HOUR), allowWhileIdle: !STORE },
    };
  });
}

export async function destNotify(on: boolean): Promise<void> {
  const cat = destCat;
  const armed = await rearm(IDS, on ? () => alertsFor(cat) : null);
  if (armed !== undefined) {
    data.settings.destNotify = armed ? cat : null;
    const saved = saveData();
    if (saved && armed === on) toast(on ? L.DESTINY.notifyOn(IDS.length) : L.DESTINY.notifyOff);
  }
  await showAlerts();
}

export const showAlerts = (): Promise<void> =>
  showAlarm('s-dest', () => data.settings.destNotify === destCat, L.DESTINY.notifySub);
