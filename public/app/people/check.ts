import { jdnFromYmd, lunarToSolar, ManseError, solarToLunar, type Ymd, ymdFromJdn } from '../../engine/manse.ts';
import { iso, today } from '../shell/date.ts';
import { L, UI } from '../shell/language.ts';
import { sajuOf } from '../shell/person.ts';
import { data, type PersonRecord } from '../shell/state.ts';

/** Why somebody's birth can't be used, in words for the user; null when it can. */
export function validate(person: PersonRecord): string | null {
  const { calendar, leap, y, m, d } = person;
  try {
    const date = calendar === 'lunar' ? lunarToSolar(y, m, d, leap) : ymdFromJdn(jdnFromYmd(y, m, d));
    if (calendar === 'solar' && (date.m !== m || date.d !== d)) return UI.errors.invalidDate;
    sajuOf(person);
    return iso(date) > iso(today()) ? UI.errors.range : null;
  } catch (error) {
    return reason(error, person);
  }
}

function reason(error: unknown, { y, m, leap }: Ymd & { leap: boolean }): string {
  const code = error instanceof ManseError && error.code;
  if (code === 'noLeapMonth') return L.PICK.noLeapMonth(y, m);
  if (code === 'noMonth') return UI.errors.invalidDate;
  if (code !== 'noDay') return UI.errors.range;
  const first = lunarToSolar(y, m, 1, leap);
  return L.PICK.noDay(solarToLunar(first.y, first.m, first.d).monthDays);
}

/** The id of somebody who is about to be saved: the time, moved on past those that are taken. */
export function freshId(time = Date.now()): string {
  const id = `p${time.toString(36)}`;
  return data.people.some(person => person.id === id) ? freshId(time + 1) : id;
}

/* --- people from outside --- */

type Check = (value: unknown) => boolean;

const oneOf =
  (...all: unknown[]): Check =>
  value =>
    all.includes(value);
const whole =
  (from: number, to: number): Check =>
  value =>
    Number.isInteger(value) && Number(value) >= from && Number(value) <= to;
const text =
  (pattern: RegExp): Check =>
  value =>
    typeof value === 'string' && pattern.test(value);

const FIELDS: Record<keyof PersonRecord, Check> = {
  // The two people of an invitation get other ids when they are saved.
  id: text(/^(\w{1,40}|inv-them|inv-me)$/),
  name: value => typeof value === 'string' && value.trim() !== '' && [...value].length <= 20,
  rel: oneOf('me', 'family', 'friend'),
  gender: oneOf('f', 'm', ''),
  calendar: oneOf('solar', 'lunar'),
  leap: oneOf(true, false),
  y: whole(1900, 2100),
  m: whole(1, 12),
  d: whole(1, 31),
  h: whole(0, 23),
  mi: whole(0, 59),
  timeUnknown: oneOf(true, false),
  timeApprox: value => value == null || whole(0, 11)(value),
  city: text(/^\w{1,40}$/),
  interest: oneOf('love', 'money', 'work', 'self', null, undefined),
};

/**
 * Somebody out of a link, a gift or an import, with nothing but the fields of a person; null unless every one of them
 * can be used. Nobody from outside is stored without it.
 */
export function soundPerson(from: unknown): PersonRecord | null {
  if (typeof from !== 'object' || from === null) return null;
  const value = from as Record<string, unknown>;
  const names = Object.keys(FIELDS) as (keyof PersonRecord)[];
  if (!names.every(name => FIELDS[name](value[name]))) return null;
  const person = Object.fromEntries(names.map(name => [name, value[name]])) as unknown as PersonRecord;
  return validate(person) === null ? person : null;
}
