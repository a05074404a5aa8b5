/*
 * Hands the shell's alarm code what it needs for one daily notification. The switch's state lives
 * in the settings, where `file` writes it and `on` reads it back; `fresh` builds the notifications
 * anew at each arming.
 */
import { ALARM_IDS, type Alarm, daily, MORNING, renew } from '../shell/alarms.ts';
import { UI } from '../shell/language.ts';
import { active } from '../shell/person.ts';
import { data } from '../shell/state.ts';

/** Every morning, for whoever was active when it was armed last. */
export const reminder: Alarm = {
  id: 's-notify',
  ids: ALARM_IDS.daily,
  hint: () => UI.notifyHint,
  on: () => data.settings.notify,
  file(armed) {
    data.settings.notify = armed;
  },
  fresh: () =>
    daily(ALARM_IDS.daily, [MORNING, 0], () => ({
      title: UI.notifyTitle,
      body: UI.notifyBody(active()?.name ?? ''),
    })),
  // Null means cancelled; any number armed gets the same words.
  news: armed => (armed === null ? UI.notifyOff : UI.notifyOn),
};

export const renewReminder = (): Promise<void> => renew(reminder);
