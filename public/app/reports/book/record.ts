import { CONFIG } from '../../../config.ts';
import { isKo } from '../../shell/language.ts';
import { bookKey, isOwn, type Person } from '../../shell/person.ts';
import { tableOf, whole } from '../../shell/shape.ts';
import { record, saveData } from '../../shell/state.ts';

declare module '../../shell/state.ts' {
  interface Data {
    /** How long each analysis book turned out, by the key of its chart. */
    bookPages?: Record<string, number>;
  }
}

const lengths = record('bookPages', tableOf(whole(1)));

/** 0 until the book has been opened. */
export const bookPages = (person: Person): number => (person.example ? 0 : (lengths()[bookKey(person)] ?? 0));

export function bookPagesSet(person: Person, count: number | undefined): void {
  if (!count || count === bookPages(person)) return;
  lengths()[bookKey(person)] = count;
  saveData();
}

/** The book is written in Korean alone, and for somebody real. */
export const bookOffered = (person: Person): boolean => isKo() && !CONFIG.NO_PAY && isOwn(person);
