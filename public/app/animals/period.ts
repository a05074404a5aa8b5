import { type TtiPeriod, type TtiRecord, ttiData } from '../../features.ts';
import { iso, today } from '../shell/date.ts';
import { dayOf } from '../shell/person.ts';

/** An animal's fortune by the device's date. */
export const ttiNow = (animal: number, period: TtiPeriod): TtiRecord =>
  ttiData(animal, period, offset => {
    const date = today(offset);
    return { ...date, iso: iso(date), pillars: dayOf(date).pillars };
  });
