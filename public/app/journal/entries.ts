import { CATS, type Category, GODS, type God, LEVELS, type Level } from '../../fortune.ts';
import { type DeviceDate, fromIso, iso, today } from '../shell/date.ts';
import { dayOf, fortuneOf, type Person } from '../shell/person.ts';
import { fields, isoDate, listOf, number, oneOf, or, text } from '../shell/shape.ts';
import { commit, data, record } from '../shell/state.ts';

export type Kind = 'event' | 'goal' | 'wish';
export type Mood = 'good' | 'soso' | 'hard';

/** How a day was foretold in one category; written with an entry and never computed again. */
interface FortuneSnap {
  score: number;
  level: Level;
  god: God;
}

export interface JournalEntry {
  id: string;
  /** Whose day it was. */
  pid: string;
  /** What it is about, as YYYY-MM-DD; it may be written on another day. */
  date: string;
  kind: Kind;
  cat: Category;
  /** Only of an event. */
  mood: Mood | null;
  text: string;
  snap: FortuneSnap;
  /** Time of writing in ms since 1970. */
  at: number;
  /** Written by the evening's check-in with the fairy. */
  fy?: 1;
}

declare module '../shell/state.ts' {
  interface Data {
    /** Of all persons, in the order of writing. */
    journal?: JournalEntry[];
  }
}

const ENTRY = fields({
  id: text,
  pid: text,
  date: isoDate,
  kind: oneOf(['event', 'goal', 'wish']),
  cat: oneOf(CATS),
  mood: or(oneOf(['good', 'soso', 'hard']), null),
  text,
  snap: fields({ score: number, level: oneOf(LEVELS), god: oneOf(GODS) }),
  at: or(number, 0),
});

const journal: () => JournalEntry[] = record('journal', listOf(ENTRY));

export const entriesOf = ({ id }: Person): JournalEntry[] => journal().filter(({ pid }) => pid === id);

export function snapOf(person: Person, date: string, cat: Category): FortuneSnap {
  const { cats, god } = fortuneOf(person, dayOf(fromIso(date)).pillars.day);
  return { ...cats[cat], god };
}

/* --- writing and deleting; both say whether it was stored, else all stays as it was --- */

const store = (change: (entries: readonly JournalEntry[]) => JournalEntry[]): boolean =>
  commit(() => {
    data.journal = change(journal());
  });

type Written = Pick<JournalEntry, 'date' | 'kind' | 'cat' | 'mood' | 'text'>;

export function addEntry(person: Person, written: Written): boolean {
  const at = Date.now();
  const id = at.toString(36) + Math.floor(Math.random() * 10_000).toString(36);
  const snap = snapOf(person, written.date, written.cat);
  return store(entries => [...entries, { id, pid: person.id, ...written, snap, at }]);
}

/** Puts in today's check-in in place of the person's earlier one, as a part of the caller's `commit`. */
export function fileCheckIn(person: Person, mood: Mood, text: string): void {
  const [at, date, pid] = [Date.now(), iso(today()), person.id];
  const others = journal().filter(entry => !(entry.fy && entry.pid === pid && entry.date === date));
  const snap = snapOf(person, date, 'total');
  data.journal = [
    ...others,
    { id: `${at.toString(36)}fy`, pid, date, kind: 'event', cat: 'total', mood, text, snap, at, fy: 1 },
  ];
}

export const deleteEntry = (id: string): boolean => store(entries => entries.filter(entry => entry.id !== id));

/* --- looking back --- */

/** The newest days first, and of one day what was written last. */
export const newestFirst = (entries: readonly JournalEntry[]): JournalEntry[] =>
  entries.toSorted((a, b) => (a.date === b.date ? b.at - a.at : a.date < b.date ? 1 : -1));

/** This day a year and a month ago. Where that month is too short, nothing was ever written on it. */
export const memoryDates = ({ y, m, d }: DeviceDate): { y1: string; m1: string } => ({
  y1: iso({ y: y - 1, m, d }),
  m1: iso(m === 1 ? { y: y - 1, m: 12, d } : { y, m: m - 1, d }),
});

/** The level of a day that feels so. */
export const MOOD_LV: Record<Mood, Level> = { good: 'good', soso: 'normal', hard: 'caution' };

/** Of the `n` entries with a mood, `same` felt as foretold. */
export function moodStat(entries: readonly JournalEntry[]): { n: number; same: number } {
  const felt = entries.filter(({ mood }) => mood);
  return { n: felt.length, same: felt.filter(({ mood, snap }) => MOOD_LV[mood!] === snap.level).length };
}

/* --- the entry that is being written; it lasts as long as the page --- */

export type Typed = Pick<Written, 'date' | 'text'>;

const BLANK: Omit<Written, 'text'> & { left: Typed } = {
  kind: 'event',
  cat: 'total',
  mood: null,
  /** Empty for today. */
  date: '',
  /** What the form held when its screen was left. */
  left: { date: '', text: '' },
};

export const jDraft = { ...BLANK };
export const forgetDraft = (): unknown => Object.assign(jDraft, BLANK);
