import { expect, test } from 'vitest';
import { DAY, FMT, MONTH, NAMES, UI, WIZ, YEAR } from '../../public/lang/en.ts';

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
  expect(line.replace(FMT.unitRe, FMT.unit.week)).toBe(
    'A good week to calmly firm things up. See today, two days, one week.',
  );
});

test('names pillars and years', () => {
  expect(NAMES.gzRead(0, 0)).toBe('Jia Zi');
  expect(NAMES.stemEl('Jia', 'Wood')).toBe('Jia Wood');
  expect(NAMES.yearAnimal(6)).toBe('Red Horse');
  expect(NAMES.yearAnimal(7)).toBe('Yellow Goat');
});

test('writes dates, signs and missing values as told', () => {
  expect(UI.dateLine(7, 25, 'Fri', 6, 1, true, '甲子')).toBe('Fri, Jul 25 · Lunar leap 6/1 · 甲子 day');
  expect(UI.correction(7, '08:07')).toBe('Time correction +7 min → solar time 08:07');
  expect(UI.correction(-12, '07:48')).toBe('Time correction -12 min → solar time 07:48');
  expect(UI.promoSub(0)).toContain('38–40');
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
  for (const title of titles) expect(title).toMatch(new RegExp(`^(?=.*\\b${word}\\b).{1,24}$`, 'i'));
});
