/*
 * Checks the animal fortunes on a fixed date: scores for a day, a week and a month, the nine
 * fields drawn from them, and the birth years and partners of an animal. The device clock is reset
 * before each test, and a test that needs another day moves it before asking for a record.
 */
import { beforeEach, expect, test } from 'vitest';
import { ttiNow } from '../../public/app/animals/period.ts';
import { gzHanja } from '../../public/engine/manse.ts';
import {
  birthYearFortunes,
  fieldScore,
  myTtiYear,
  TTI_FIELDS,
  ttiField,
  ttiLv,
  ttiMates,
  ttiYears,
  weakestField,
} from '../../public/features.ts';
import { freshDevice, moveTo } from '../device.ts';

/**
 * Animals are numbered as the branches are, from the rat at 0 to the pig at 11.
 */
const [RAT, OX, SNAKE, HORSE, DOG, PIG] = [0, 1, 5, 6, 10, 11];

// A 戊戌 day.
beforeEach(() => freshDevice('2026-11-20'));

test('scores the snake’s day in every field', () => {
  const record = ttiNow(SNAKE, 'today');
  expect(record).toMatchObject({ key: '2026-11-20', cats: { total: 71, love: 62, money: 72, career: 70 } });
  // The first three fields repeat love, money and career from the record.
  expect(TTI_FIELDS.map(field => ttiField(record, field))).toEqual([62, 72, 70, 66, 65, 70, 65, 73, 67]);
});

test('a week is the mean of the seven days from today', () => {
  const week = ttiNow(SNAKE, 'week');
  expect(week).toMatchObject({
    key: 'w2026-11-20',
    cats: { total: 71, love: 68, money: 74, career: 74 },
    from: { d: 20 },
    best: { d: 23, wd: 1 },
    to: { d: 26 },
  });
  // Three days after 戊戌 comes 辛丑, the pillar of the 23rd, here both the best day and the middle of
  // the week.
  expect(gzHanja(week.pillar)).toBe('辛丑');
  expect(ttiField(week, 'love')).toBe(68);
});

test('of two equally good days the earlier is the best', () => {
  // The dog has 90 on the 25th and again on the 28th.
  moveTo('2026-11-22');
  expect(ttiNow(DOG, 'week')).toMatchObject({ best: { d: 25 } });
});

test('tomorrow reads as it will the next day', () => {
  const { cats, key } = ttiNow(HORSE, 'tomorrow');
  moveTo('2026-11-21');
  expect(ttiNow(HORSE, 'today')).toMatchObject({ cats, key });
});

// Both dates share the key of calendar month 3, but the pillar changes between them, when the
// solar term arrives.
test.each([
  ['2026-03-02', '庚寅'],
  ['2026-03-09', '辛卯'],
])('the month of %s has the calendar’s key and the solar term’s pillar', (date, pillar) => {
  moveTo(date);
  const month = ttiNow(RAT, 'month');
  expect([month.key, gzHanja(month.pillar)]).toEqual(['m2026-3', pillar]);
});

test('fields stay between 40 and 98, and the first of equally low ones is the weakest', () => {
  const scores = (base: number) => TTI_FIELDS.map(field => fieldScore(SNAKE, base, '2026-11-20', field));
  expect([Math.min(...scores(45)), Math.max(...scores(98))]).toEqual([40, 98]);
  const cats = { total: 90, love: 70, money: 55, career: 55 };
  expect(weakestField({ ...ttiNow(SNAKE, 'today'), cats })).toBe('money');
});

test('levels change at 62 and 80', () => {
  expect([61, 62, 79, 80].map(ttiLv)).toEqual(['caution', 'normal', 'normal', 'good']);
});

// The band is the decade of the plain difference in years: 2026 - 1977 = 49 gives 4. 1965 and 2025
// have the same stem, hence the same god.
test('reads each birth year up to this one by its own stem', () => {
  const years = birthYearFortunes(ttiNow(SNAKE, 'today'), 2026);
  expect(years.map(({ year, god, score, band }) => [year, god, score, band])).toEqual([
    [1965, 'jeongjae', 77, 6],
    [1977, 'sanggwan', 67, 4],
    [1989, 'geopjae', 69, 3],
    [2001, 'jeongin', 74, 2],
    [2013, 'jeonggwan', 74, 1],
    [2025, 'jeongjae', 76, 0],
  ]);
  expect(ttiYears(PIG)).toEqual([1971, 1983, 1995, 2007, 2019, 2031]);
  // The list of pig years runs on to 2031, but fortunes stop at the last one not after the given
  // year.
  expect(birthYearFortunes(ttiNow(PIG, 'today'), 2026).at(-1)!.year).toBe(2019);
});

// The animal may belong to the year before or after the stated one, as the year turns at different
// dates by sun and moon; -1 means that no neighbour fits.
test.each([
  ['in summer', 1990, HORSE, 1990],
  ['before the start of spring', 1990, SNAKE, 1989],
  ['late in the lunar year, after it', 1989, HORSE, 1990],
  ['under no such animal', 1990, RAT, -1],
])('finds the animal’s year of somebody born %s', (_, born, animal, year) => {
  expect(myTtiYear(born, animal)).toBe(year);
});

// The opposite is six places on. Of the partners' hours, 1 and 2 are dropped as sleeping time,
// while 0 is kept.
test.each([
  [RAT, { good: [4, 8, 1], hours: [4, 8], bad: 6 }],
  [OX, { good: [5, 9, 0], hours: [5, 9, 0], bad: 7 }],
  [PIG, { good: [3, 7, 2], hours: [3, 7], bad: 5 }],
])('animal %i has its partners, their waking hours and its opposite', (animal, mates) => {
  expect(ttiMates(animal)).toEqual(mates);
});
