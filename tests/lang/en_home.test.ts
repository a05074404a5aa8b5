/*
 * Checks the English texts of the home page and the pages around it, all taken from `en.ts`, the
 * journal included. Text functions are called with counts and dates at their edges, and tables are
 * checked for shape and placeholders. The home lines are compared with the Korean ones by
 * position. The same expectations stand in `en.test.ts`, so new wording has to be entered in both.
 */
import { expect, test } from 'vitest';
import { BRIEF, BRIEFX, DESTINY, HOME2, HOME4, HOMELINE, JOURNAL, LIFE, TM, TURN } from '../../public/lang/en.ts';
import * as ko from '../../public/lang/ko.ts';

test.each([
  [HOME2.people, '1 saved person', '2 saved people'],
  [HOME4.days, '1 day', '2 days'],
  [DESTINY.notifyOn, 'Alerts set for 1 good day.', 'Alerts set for 2 good days.'],
  [TURN.notifyOn, 'Alerts set for 1 turning point.', 'Alerts set for 2 turning points.'],
  [TM.myRecords, '1 journal entry that year', '2 journal entries that year'],
])('counts one and two: %#', (say, one, two) => {
  // The functions are called through the table, so each must work without its object as `this`.
  expect([say(1), say(2)]).toEqual([one, two]);
});

test('words counts and dates at their edges', () => {
  // Positive numbers lie ahead and negative ones in the past; -1 also needs the singular.
  expect([0, 12, -1, -3].map(TURN.dday)).toEqual(['Today', 'D-12', '1 day ago', '3 days ago']);
  expect([0, 10].map(LIFE.decade)).toEqual(['Ages 0–9', 'Your 10s']);
  expect(LIFE.sheetBefore(1)).toContain('(age 0)');
  // The pattern is tied to the end, so on the first day nothing about a streak may follow.
  expect(BRIEF.attend(10, 1)).toMatch(/stopping by$/);
  expect(JOURNAL.month(2026, 1)).toBe('Jan 2026');
  expect(DESTINY.dayTitle(12, 3, 'Thu')).toBe('Thu, Dec 3');
});

test('a meeting of elements names the person once', () => {
  expect(BRIEFX.meet.map(row => row.length)).toEqual([5, 5, 5, 5, 5]);
  for (const text of BRIEFX.meet.flat()) expect(text.split('{n}')).toHaveLength(2);
});

test('a home line keeps its place when the language changes, and with it the name and the author', () => {
  const named = (lines: string[]) => lines.map(line => line.includes('{n}'));
  // Only whether a line has the name is compared, not how often.
  expect(named(HOMELINE.cheer)).toEqual(named(ko.HOMELINE.cheer));
  expect(named(HOMELINE.bless)).toEqual(named(ko.HOMELINE.bless));
  const authors = ['Confucius', 'Lao Tzu', 'Mencius', 'Zhuangzi', 'Xunzi'];
  const korean = [...new Set(ko.HOMELINE.quotes.map(([, author]) => author))];
  expect(HOMELINE.quotes.map(([, author]) => authors.indexOf(author))).toEqual(
    ko.HOMELINE.quotes.map(([, author]) => korean.indexOf(author)),
  );
});
