/*
 * Checks the figures and bar heights of the yearly wrap, and the form of its texts in three
 * languages. Each test of `wrapData` first sets the day with `freshDevice`, then may put records
 * into the shared `data`, which `wrapData` reads besides the person it is given. January still
 * tells of the old year, while the first of February already tells of the new one.
 */
import { expect, test } from 'vitest';
import { data } from '../../public/app/shell/state.ts';
import { barHeights, wrapData } from '../../public/app/wrap/figures.ts';
import { WRAP as en } from '../../public/lang/en_wrap.ts';
import { WRAP as ja } from '../../public/lang/ja_wrap.ts';
import { WRAP as ko } from '../../public/lang/ko_wrap.ts';
import { freshDevice } from '../device.ts';
import { MINA } from '../mina.ts';

const spread = (...cards: number[]) => ({ theme: 'love', picks: cards.map(card => [card, 0]) });

test('in January it counts what is stored of the old year', () => {
  freshDevice('2027-01-10');
  // Of 2026 there are five different days, as 28 February counts once. The longest run is 27
  // February to 1 March; the one over New Year would be four if it weren't cut. The hits make 5 of
  // 8 possible points, 62.5 %, rounded to 63. Cards 19 and 0 both lie in two spreads of 2026, and
  // 0 is expected; with the spread of 2027, 19 would lead.
  Object.assign(data, {
    visits: '2025-12-31 2026-03-01 2026-02-27 2026-02-28 2026-02-28 2026-12-30 2026-12-31 2027-01-01 2027-01-02'.split(
      ' ',
    ),
    hits: Object.fromEntries(
      Object.entries({ '2026-05-01': 2, '2026-05-02': 2, '2026-05-03': 1, '2026-05-04': 0, '2027-01-01': 0 }).map(
        ([date, v]) => [date, { v, g: 'siksin' }],
      ),
    ),
    tarot5: {
      '2026-12-01': spread(19, 0, 1, 2, 3),
      '2026-12-02': spread(19, 4, 5, 6, 0),
      '2027-01-01': spread(19, 7, 8, 9, 10),
    },
    tarotSeen: [19, 0, 21],
  });
  // To a 丁 day stem, 丙午 (2026) is the rival and 丁未 (2027) the friend.
  expect(wrapData(MINA)).toMatchObject({
    Y: 2026,
    days: 5,
    best: 3,
    hitN: 4,
    hitRate: 63,
    card: 0,
    cardN: 2,
    seen: 3,
    g: 'geopjae',
    ng: 'bigyeon',
  });
});

test('a year without records has nothing but its fortune', () => {
  // The visits of the test before would give 2027 two days, so this one needs `data` to be
  // emptied.
  freshDevice('2027-02-01');
  expect(wrapData(MINA)).toMatchObject({
    Y: 2027,
    days: 0,
    best: 0,
    hitN: 0,
    hitRate: 0,
    card: null,
    cardN: 0,
    g: 'bigyeon',
    ng: 'sanggwan',
  });
});

test.each([
  [
    [60, 70, 80],
    [18, 59, 100],
  ],
  [
    [75, 75],
    [18, 18],
  ],
])('months of %j have bars of %j', (months, heights) => {
  // The lowest month gets 18 and the highest 100: 70 lies halfway between 60 and 80, so 18 + 82 /
  // 2 = 59. Equal months have no span to divide by and all get 18.
  expect(barHeights(months)).toEqual(heights);
});

test('every year is told by a headline and a sentence', () => {
  // A single dash parts headline and sentence, so neither may hold another.
  for (const { YEAR, NEXT } of [ko, ja, en])
    for (const text of [...YEAR, ...NEXT]) expect(text).toMatch(/^[^—]+ — [^—]+[.。]$/);
});
