import type { PersonRecord } from '../shell/state.ts';
import { soundPerson } from './check.ts';

// Somebody in a link. All links give name and date the same keys; time and place each kind keys in its own way.

export const linkBirth = ({ name, gender, calendar, leap, y, m, d }: PersonRecord) => ({
  n: name,
  g: gender,
  c: calendar,
  l: leap ? 1 : 0,
  y,
  m,
  d,
});

/** The first characters of a link's text; anything but a text is an empty one. */
export const linkText = (value: unknown, most: number): string =>
  typeof value === 'string' ? [...value.trim()].slice(0, most).join('') : '';

const numberOf = (value: unknown): unknown => (typeof value === 'string' && value !== '' ? Number(value) : value);

interface Rest extends Pick<PersonRecord, 'id' | 'rel' | 'timeUnknown'> {
  h: unknown;
  mi: unknown;
  city: unknown;
}

/** Null unless the birth would pass the person form. */
export const linkPerson = (link: Record<string, unknown>, rest: Rest, longestName = 20): PersonRecord | null =>
  soundPerson({
    ...rest,
    name: linkText(link.n, longestName),
    gender: link.g === 'f' || link.g === 'm' ? link.g : '',
    calendar: link.c === 'lunar' ? 'lunar' : 'solar',
    leap: !!link.l,
    y: numberOf(link.y),
    m: numberOf(link.m),
    d: numberOf(link.d),
    h: numberOf(rest.h ?? 12),
    mi: numberOf(rest.mi ?? 0),
    city: rest.city || 'seoul',
  });
