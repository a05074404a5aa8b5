/*
 * Checks the journal: storing and erasing entries, sorting them and comparing moods with the
 * fortune of the day. `addEntry` stores the text together with a snapshot from `snapOf`, and
 * `entriesOf` reads back the entries of one person. The storage tests need the fresh device set up
 * before each test, while sorting and `moodStat` work on plain lists made by the helper `entry`.
 */
import { beforeEach, expect, test } from 'vitest';
import {
  addEntry,
  deleteEntry,
  entriesOf,
  type JournalEntry,
  memoryDates,
  moodStat,
  newestFirst,
  snapOf,
} from '../../public/app/journal/entries.ts';
import { fromIso } from '../../public/app/shell/date.ts';
import { fillStorage, freshDevice } from '../device.ts';
import { MINA } from '../mina.ts';

const written = { date: '2026-10-20', kind: 'event', cat: 'love', mood: 'good', text: 'first' } as const;

beforeEach(() => freshDevice('2026-10-21'));

// Days of 甲戌, 戊辰 and 丁未; her own stem is 丁.
test.each([
  ['1900-01-01', 'jeongin'],
  ['2026-10-21', 'sanggwan'],
  ['2100-12-31', 'bigyeon'],
])('the fortune of %s', (date, god) => {
  // The god follows from the day's stem against 丁, yin fire: 甲 is yang wood that feeds fire, 戊 is
  // yang earth that fire feeds, and 丁 is the same stem.
  expect(snapOf(MINA, date, 'total').god).toBe(god);
});

test('what can’t be stored isn’t written, and what can’t be erased stays', () => {
  expect(addEntry(MINA, written)).toBe(true);
  const [entry] = entriesOf(MINA);
  expect(entry).toMatchObject({ ...written, pid: 'p1', snap: snapOf(MINA, '2026-10-20', 'love') });
  fillStorage();
  // Both calls report failure by returning false, so a caller has to look at the result. The
  // stored list must still hold the one entry, neither doubled nor gone.
  expect([addEntry(MINA, written), deleteEntry(entry!.id)]).toEqual([false, false]);
  expect(entriesOf(MINA)).toEqual([entry]);
  expect(entriesOf({ ...MINA, id: 'p2' })).toEqual([]);
});

test.each([
  ['2026-10-21', '2025-10-21', '2026-09-21'],
  ['2027-01-15', '2026-01-15', '2026-12-15'],
])('on %s one remembers %s and %s', (date, y1, m1) => {
  // In January the month before lies in the previous year, so both year and month have to change.
  expect(memoryDates(fromIso(date))).toEqual({ y1, m1 });
});

/**
 * `more` is spread last, so its fields win over those of `written`. The cast allows entries with
 * only the fields that a test needs.
 */
const entry = (text: string, more: object): JournalEntry => ({ ...written, text, ...more }) as JournalEntry;

test('the newest days come first, and what was written last of one day', () => {
  const entries = [
    entry('old', { date: '2025-12-31', at: 4 }),
    entry('morning', { date: '2026-10-20', at: 1 }),
    entry('evening', { date: '2026-10-20', at: 2 }),
    entry('next year', { date: '2027-01-01', at: 3 }),
  ];
  // The date outranks `at`: the oldest entry has the highest `at`, 4, and still comes last. Within
  // 2026-10-20 the higher `at` goes first.
  expect(newestFirst(entries).map(({ text }) => text)).toEqual(['next year', 'evening', 'morning', 'old']);
});

test('a mood is compared with the level that the day had', () => {
  const felt = (mood: string | null, level: string) => entry('', { mood, snap: { level } });
  const entries = [
    felt('good', 'good'),
    felt('soso', 'normal'),
    felt('hard', 'caution'),
    felt('hard', 'good'),
    felt(null, 'good'),
  ];
  // `soso` matches `normal` and `hard` matches `caution`. The entry without a mood isn't counted,
  // so of five entries four count and three agree.
  expect(moodStat(entries)).toEqual({ n: 4, same: 3 });
});
