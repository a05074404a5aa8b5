/*
 * Checks the English texts, above all where English needs something that a fixed string can't
 * give: singular and plural, signs, and lines that are turned from a day into a week. Most tests
 * call a text function with values at its edges and compare the whole result. The last one holds
 * the home lines against the Korean lists, since the same index must mean the same line in each
 * language.
 */
import { expect, test } from 'vitest';
import {
  BRIEF,
  BRIEFX,
  DAY,
  DESTINY,
  FMT,
  HOME2,
  HOME4,
  HOMELINE,
  LIFE,
  MONTH,
  NAMES,
  TM,
  TURN,
  UI,
  WIZ,
  YEAR,
} from '../../public/lang/en.ts';
import { JOURNAL } from '../../public/lang/en_journal.ts';
import * as ko from '../../public/lang/ko.ts';

test.each([
  [0, '0 days', '0 people'],
  [1, '1 day', '1 person'],
  [2, '2 days', '2 people'],
])('counts %i', (n, days, people) => {
  expect(FMT.days(n)).toBe(days);
  expect(UI.peopleCount(n)).toBe(people);
});

test('turns a line about a day into one about a week, and leaves other words alone', () => {
  const line = 'A good day to calmly firm things up. See today, two days, one day.';
  // Two places change, so the pattern has to be global. It must stop at word ends, or `today` and
  // `days` would be hit too.
  expect(line.replace(FMT.unitRe, FMT.unit.week)).toBe(
    'A good week to calmly firm things up. See today, two days, one week.',
  );
});

test('names pillars and years', () => {
  expect(NAMES.gzRead(0, 0)).toBe('Jia Zi');
  expect(NAMES.stemEl('Jia', 'Wood')).toBe('Jia Wood');
  expect(NAMES.yearAnimal(6)).toBe('Red Horse');
  // The function gets the branch alone, counted from 0, so the colour can't depend on the year's
  // stem: 6 is red, 7 is yellow.
  expect(NAMES.yearAnimal(7)).toBe('Yellow Goat');
});

test('writes dates, signs and missing values as told', () => {
  expect(UI.dateLine(7, 25, 'Fri', 6, 1, true, '甲子')).toBe('Fri, Jul 25 · Lunar leap 6/1 · 甲子 day');
  // A minus comes with the number, but the plus has to be written by the function.
  expect(UI.correction(7, '08:07')).toBe('Time correction +7 min → solar time 08:07');
  expect(UI.correction(-12, '07:48')).toBe('Time correction -12 min → solar time 07:48');
  expect(UI.promoSub()).toContain('about 20 pages');
  expect(WIZ.dateText(1990, 5, 1, true, true)).toBe('May 1, 1990 (lunar leap month)');
  expect(WIZ.timeText(7, 5)).toBe('07:05');
});

test.each([
  ['day', DAY],
  ['month', MONTH],
  ['year', YEAR],
])('gives every title one short line that names its %s', (word, table) => {
  const titles = Object.values(table).map(reading => reading.title);
  expect(titles).toHaveLength(10);
  // The lookahead wants the word by itself, in either case, and the rest allows at most 24
  // characters. A line break fails, as the dot doesn't match it.
  for (const title of titles) expect(title).toMatch(new RegExp(`^(?=.*\\b${word}\\b).{1,24}$`, 'i'));
});

test.each([
  [HOME2.people, '1 saved person', '2 saved people'],
  [HOME4.days, '1 day', '2 days'],
  [DESTINY.notifyOn, 'Alerts set for 1 good day.', 'Alerts set for 2 good days.'],
  [TURN.notifyOn, 'Alerts set for 1 turning point.', 'Alerts set for 2 turning points.'],
  [TM.myRecords, '1 journal entry that year', '2 journal entries that year'],
])('counts one and two: %#', (say, one, two) => {
  expect([say(1), say(2)]).toEqual([one, two]);
});

test('words counts and dates at their edges', () => {
  expect([0, 12, -1, -3].map(TURN.dday)).toEqual(['Today', 'D-12', '1 day ago', '3 days ago']);
  // The first decade is a range because it has no tens to name.
  expect([0, 10].map(LIFE.decade)).toEqual(['Ages 0–9', 'Your 10s']);
  // The argument is the age at which something starts, so before 1 there is only age 0.
  expect(LIFE.sheetBefore(1)).toContain('(age 0)');
  expect(BRIEF.attend(10, 1)).toMatch(/stopping by$/);
  expect(JOURNAL.month(2026, 1)).toBe('Jan 2026');
  expect(DESTINY.dayTitle(12, 3, 'Thu')).toBe('Thu, Dec 3');
});

test('a meeting of elements names the person once', () => {
  expect(BRIEFX.meet.map(row => row.length)).toEqual([5, 5, 5, 5, 5]);
  // Splitting gives one part more than there are placeholders, so two parts mean exactly one
  // `{n}`.
  for (const text of BRIEFX.meet.flat()) expect(text.split('{n}')).toHaveLength(2);
});

test('a home line keeps its place when the language changes, and with it the name and the author', () => {
  const named = (lines: string[]) => lines.map(line => line.includes('{n}'));
  expect(named(HOMELINE.cheer)).toEqual(named(ko.HOMELINE.cheer));
  expect(named(HOMELINE.bless)).toEqual(named(ko.HOMELINE.bless));
  const authors = ['Confucius', 'Lao Tzu', 'Mencius', 'Zhuangzi', 'Xunzi'];
  const korean = [...new Set(ko.HOMELINE.quotes.map(([, author]) => author))];
  // Authors are numbered by their first appearance in Korean, so the names above must stand in
  // that order. An unknown author gives -1, which no Korean line has.
  expect(HOMELINE.quotes.map(([, author]) => authors.indexOf(author))).toEqual(
    ko.HOMELINE.quotes.map(([, author]) => korean.indexOf(author)),
  );
});
