import { CONFIG } from '../../config.ts';
import { linkBirth, linkPerson, linkText } from '../people/link.ts';
import { b64d, b64e } from '../shell/link.ts';
import type { PersonRecord } from '../shell/state.ts';
import { firstLetters } from '../shell/typeset.ts';
import { clampS } from './scores.ts';

// An invitation and its result travel inside their links; no server hears of either.

export const LONGEST_NAME = 12;

/** The app's own codes are not half as long. */
const LONGEST_CODE = 1_000;

const linkTo = (route: string, payload: object): string => `${CONFIG.WEB_BASE}/#${route}-${b64e(payload)}`;
const payloadOf = (code: string) => (code.length > LONGEST_CODE ? null : b64d(code));

export const shortName = (name: unknown): string => firstLetters(linkText(name, LONGEST_CODE), LONGEST_NAME);

/* --- the invitation --- */

export const inviteLink = (person: PersonRecord, name: string, withTime: boolean): string =>
  linkTo('invite', { ...linkBirth(person), n: name, ci: person.city, ...(withTime && { h: person.h, mi: person.mi }) });

/** Null unless the code holds somebody who could be saved. */
export function inviterOf(code: string): PersonRecord | null {
  const link = payloadOf(code);
  return link && invPerson(link, 'inv-them');
}

function invPerson(link: Record<string, unknown>, id: string): PersonRecord | null {
  const timeUnknown = link.h == null;
  return linkPerson(
    { ...link, n: shortName(link.n), g: link.g === 'f' ? 'f' : 'm' },
    { id, rel: 'friend', h: link.h, mi: timeUnknown ? 0 : link.mi, timeUnknown, city: link.ci },
  );
}

/* --- its result --- */

export interface Result {
  /** The names of the inviter and of who answered. */
  a: string;
  b: string;
  s: number;
  /** Love, friendship, family, work. */
  cats: number[];
}

export const resultLink = ({ a, b, s, cats }: Result): string => linkTo('mres', { a, b, s, c: cats });

const scoreOf = (value: unknown): number =>
  typeof value === 'number' || (typeof value === 'string' && value.trim()) ? clampS(Number(value)) : Number.NaN;

export function resultOf(code: string): Result | null {
  const { a = '', b = '', s: total, c } = payloadOf(code) ?? {};
  if (typeof a !== 'string' || typeof b !== 'string' || !Array.isArray(c)) return null;
  const [s, cats] = [scoreOf(total), c.slice(0, 4).map(scoreOf)];
  return [s, ...cats].some(Number.isNaN) ? null : { a, b, s, cats };
}
