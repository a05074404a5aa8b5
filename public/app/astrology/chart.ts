import type { NatalChart } from '../../natal.ts';
import { dotted } from '../shell/date.ts';
import { lazy } from '../shell/lazy.ts';
import { calendarLabel, timeLabel } from '../shell/names.ts';
import { type Person, sajuOf } from '../shell/person.ts';

/** The calculator with its ephemeris, which weighs more than any screen. */
export const natalMod = lazy(() => import('../../natal.ts'));

/** The chart computed last, which a tap on a planet explains. */
export let natalLast: NatalChart | undefined;

/** None until the calculator has loaded. */
export const natalOf = natalMod.ifLoaded(({ natalChart }) => (person: Person) => {
  const { utc, city } = sajuOf(person);
  natalLast = natalChart(utc, city.lat, city.lon, !person.timeUnknown);
  return natalLast;
});

/** Date and time as they were entered, and the place. */
export function birthLine(person: Person): string {
  const moment = [calendarLabel(person), dotted(person), !person.timeUnknown && timeLabel(person)];
  return `${moment.filter(Boolean).join(' ')} · ${sajuOf(person).city.name}`;
}
