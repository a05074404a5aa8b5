import { type ChartResult, computeSaju, lastDay, type Pillar, type Ymd } from '../../engine/manse.ts';
import { type God, periodFortune } from '../../fortune.ts';
import { iso, today, weekday } from './date.ts';
import { L, UI } from './language.ts';
import { gzHanja, gzRead } from './names.ts';
import { type PlaceRecord, placeOf } from './places.ts';
import { data, type PersonRecord } from './state.ts';

export type Person = PersonRecord & { example?: true; guest?: true };

/** Stands in until the user has entered somebody. */
const EXAMPLE = (): Person => ({
  id: 'example',
  example: true,
  name: UI.exampleName,
  rel: 'me',
  gender: 'm',
  calendar: 'solar',
  leap: false,
  y: 1989,
  m: 12,
  d: 3,
  h: 21,
  mi: 30,
  timeUnknown: false,
  city: 'seoul',
});

/** Whoever came by a shared link and has entered nothing. */
const guestPerson = (): Person => {
  const { example, ...person } = EXAMPLE();
  return { ...person, id: 'guest', guest: true, name: L.GUEST.name };
};

/** The user has entered nobody and isn't looking round with the example. */
export const nobody = (): boolean => !data.people.length && !data.demo;

let guestMode = false;
export const setGuest = (on: boolean): void => {
  guestMode = on;
};

/** The person whose fortunes are shown. Where a stored birth can't be computed, the next sound person stands in. */
export function active(): Person | null {
  if (data.active && data.people.length) {
    const chosen = data.people.filter(({ id }) => id === data.active);
    return [...chosen, ...data.people].find(chartOf) ?? EXAMPLE();
  }
  return data.demo ? EXAMPLE() : guestMode ? guestPerson() : null;
}

/** Somebody whom the user has entered: neither the example nor a guest. */
export const isOwn = (person: Person): boolean => !person.example && !person.guest;

export function ownPerson(): Person | null {
  const person = active();
  return person && isOwn(person) ? person : null;
}

/** For screens that the router shows only when there is somebody. */
export function someone(): Person {
  const person = active();
  if (!person) throw new Error('nobody is active');
  return person;
}

export interface PersonChart extends ChartResult {
  city: PlaceRecord;
  /** The day pillar under the other rule for births in the last hour before midnight, where it differs. */
  ziAlt?: { hj: string; rd: string; rule: string };
}

const cache = new Map<string, PersonChart>();
export const clearCharts = (): void => cache.clear();

export function sajuOf(person: PersonRecord): PersonChart {
  const { timeRule, ziRule } = data.settings;
  const key = JSON.stringify([person, timeRule, ziRule]);
  const known = cache.get(key);
  if (known) return known;

  const city = placeOf(person.city);
  const { y, m, d, calendar, leap, h, mi, timeUnknown } = person;
  const birth = { y, m, d, calendar, leap, h, mi, timeUnknown, tz: city.tz, lon: city.lon, timeRule };
  const chart: PersonChart = { ...computeSaju({ ...birth, ziRule }), city };
  if (chart.localSolarTime?.h === 23) {
    const rule = ziRule === 'split' ? 'unified' : 'split';
    const { day } = computeSaju({ ...birth, ziRule: rule }).pillars;
    if (day.idx !== chart.pillars.day.idx)
      chart.ziAlt = { hj: gzHanja(day), rd: gzRead(day), rule: UI.calc.ziRules[rule] };
  }
  cache.set(key, chart);
  return chart;
}

/** All that a chart depends on, and so not the name. */
export function bookKey({ y, m, d, h, mi, timeUnknown, gender, calendar, leap, city }: PersonRecord): string {
  const { timeRule, ziRule } = data.settings;
  return [y, m, d, timeUnknown ? 'x' : `${h}:${mi}`, gender, calendar, leap ? 1 : 0, city, timeRule, ziRule].join('|');
}

/** The chart of somebody whose stored birth may be impossible. */
export function chartOf(person: PersonRecord): PersonChart | null {
  try {
    return sajuOf(person);
  } catch {
    return null;
  }
}

const dayCache = new Map<string, ChartResult>();

/** The chart of a date at noon in Seoul. */
export function dayOf({ y, m, d }: Ymd): ChartResult {
  const key = iso({ y, m, d });
  const known = dayCache.get(key) ?? computeSaju({ y, m, d, h: 12, mi: 0 });
  dayCache.set(key, known);
  return known;
}

export const PERIODS = ['today', 'tomorrow', 'month', 'year'] as const;
export type Period = (typeof PERIODS)[number];

/** The pillar in force; month and year turn with the solar terms. */
export function periodPillar(period: Period): Pillar {
  const { pillars } = dayOf(today(period === 'tomorrow' ? 1 : 0));
  return period === 'month' ? pillars.month : period === 'year' ? pillars.year : pillars.day;
}

/** How a period goes for a person. */
export const fortuneOf = (person: PersonRecord, pillar: Pillar) => periodFortune(sajuOf(person), pillar, person.gender);

/** From here on a day counts as a good one. */
const GOOD_DAY = 87;

interface GoodDay {
  d: number;
  wd: number;
  score: number;
  god: God;
}

export function goodDays(y: number, m: number, person: PersonRecord): GoodDay[] {
  const month = Array.from({ length: lastDay(y, m) }, (_, i) => i + 1);
  return month.flatMap(d => {
    const { score, god } = fortuneOf(person, dayOf({ y, m, d }).pillars.day);
    return score < GOOD_DAY ? [] : [{ d, wd: weekday({ y, m, d }), score, god }];
  });
}
