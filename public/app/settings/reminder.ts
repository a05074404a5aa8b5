import { ALARM_IDS, type Alarm, MORNING, onTime } from '../shell/alarms.ts';
import { UI } from '../shell/language.ts';
import { active } from '../shell/person.ts';
import { data } from '../shell/state.ts';

/** Every morning. The phone shows it as it was armed, whoever is active later. */
export const reminder: Alarm = {
  id: 's-notify',
  ids: ALARM_IDS.daily,
  hint: () => UI.notifyHint,
  on: () => data.settings.notify,
  file(armed) {
    data.settings.notify = armed;
  },
  fresh: () =>
    ALARM_IDS.daily.map(id => ({
      id,
      title: UI.notifyTitle,
      body: UI.notifyBody(active()?.name ?? ''),
      schedule: onTime({ on: { hour: MORNING, minute: 0 } }),
    })),
  news: armed => (armed === null ? UI.notifyOff : UI.notifyOn),
};
