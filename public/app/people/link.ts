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

/** A link's text up to `most` code points, and never half an emoji; anything but a text is an empty one. */
export function linkText(value: unknown, most: number): string {
  if (typeof value !== 'string') return '';
  const text = value.trim();
  const end = [...text].slice(0, most).join('').length;
  return text.slice(0, new Intl.Segmenter().segment(text).containing(end)?.index);
}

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
