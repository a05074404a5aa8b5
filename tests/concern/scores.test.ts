/*
 * Pins the figures and rules of readings by concern with hand-worked numbers. Before each test the
 * device is set to nine in the morning of 1 March 2026 with two people stored. A test then changes
 * the shared `data` or moves the clock, and asks `cnCalc` for a reading. That reading carries
 * years, months and days, which are checked directly or handed on to `cnXKeys`. Nothing is passed
 * in for today or the people, so changes to `data` and the clock have to come before the call.
 */
import { beforeEach, expect, test } from 'vitest';
import { cnCalc } from '../../public/app/concern/calc.ts';
import { cnPKey, cnPUse } from '../../public/app/orders/places.ts';
import { data } from '../../public/app/shell/state.ts';
import {
  type Concern,
  cnLevel,
  cnScore,
  cnXKeys,
  whenLevel,
  withDecade,
  withMatch,
  yearShare,
} from '../../public/concern.ts';
import type { PeriodFortune } from '../../public/fortune.ts';
import { freshDevice, moveTo } from '../device.ts';
import { MINA } from '../mina.ts';

const JUN = { ...MINA, id: 'p2', name: '준', gender: 'm', y: 1988, m: 5, d: 20 } as const;

// `freshDevice` wipes the data and stores one person, so the second is added after it. The other
// way round he would be lost.
beforeEach(() => {
  freshDevice('2026-03-01');
  data.people = [MINA, JUN];
});

// The mean of 81 and 78 is 79.5 and becomes 80. `withDecade` gives 76 for 80 and 70, as six tenths
// of the first and four tenths of the second do. Levels count downwards: 76 is still level 0, 75
// to 71 are level 1, and 70 is level 2. `whenLevel` changes after 2 and after 7 months.
test('means and weighted sums round as they are meant to', () => {
  const cats = { love: { score: 81 }, family: { score: 78 } } as PeriodFortune['cats'];
  expect([cnScore('marriage', { cats }), cnScore('reunion', { cats })]).toEqual([80, 81]);
  expect(withDecade(80, 70)).toBe(76);
  expect(withMatch(53, 58)).toBe(54);
  expect([76, 75, 71, 70].map(cnLevel)).toEqual([0, 1, 1, 2]);
  expect([0, 2, 3, 7, 8, 11].map(whenLevel)).toEqual([0, 0, 1, 1, 2, 2]);
});

// Worked by hand for 丁酉: career is 65, 71 and 58 in 丙午, 丁未 and 戊申, and 66 in her decade 己卯.
test('a change of job, for somebody whose scores are known', () => {
  const calc = cnCalc({ prod: 'jobchange' });
  // `a` is the year's score with the decade mixed in: 0.6 × 71 + 0.4 × 66 = 69 for 2027, and 0.6 ×
  // 58 + 0.4 × 66 = 61.2, so 61, for 2028.
  expect(calc.years.slice(0, 3).map(({ Y, god, a }) => [Y, god, a])).toEqual([
    [2026, 'geopjae', 65],
    [2027, 'bigyeon', 69],
    [2028, 'sanggwan', 61],
  ]);
  expect(calc).toMatchObject({ S: 65, lv: 2, best: { i: 1, y: 2026, m: 4, god: 'jeonggwan', j: 89 } });
  expect(calc.gg).toEqual({ bi: 1, sik: 2, jae: 2, gwan: 1, in: 1 });

  // With no gender there is no decade to mix in, so the years keep their plain scores of 65, 71
  // and 58.
  data.people = [{ ...MINA, gender: '' }];
  expect(
    cnCalc({ prod: 'jobchange' })
      .years.slice(0, 3)
      .map(({ a }) => a),
  ).toEqual([65, 71, 58]);
});

// Spring begins on 4 February 2026 at 05:02 and on 4 February 2028 at 16:31, Korean time.
test.each([
  ['2026-01-10', 2025, 2026, 25],
  ['2026-02-03', 2025, 2026, 1],
  ['2026-02-04', 2026, 2026, 365],
  ['2026-02-05', 2026, 2026, 364],
  ['2026-03-01', 2026, 2026, 340],
  ['2026-08-05', 2026, 2026, 183],
  ['2026-08-06', 2026, 2027, 182],
  ['2026-12-31', 2026, 2027, 35],
  ['2028-02-04', 2027, 2028, 0],
])('on %s the saju year is %i and the main year %i', (date, Y0, main, daysLeft) => {
  // The clock goes to nine in the morning. On 4 February 2026 spring has begun by then, on 4
  // February 2028 it has not, which is why the second still counts as 2027 with no days left.
  moveTo(date);
  const [y, m, d] = date.split('-').map(Number) as [number, number, number];
  const calc = cnCalc({ prod: 'wealth' });
  // The main year is the current one while at least half of it remains. 183 of 365 days keep 2026,
  // 182 hand over to 2027.
  expect(calc).toMatchObject({ Y0, main: { Y: main }, next: main > Y0 });
  expect(yearShare(Y0, { y, m, d })).toBe(daysLeft / 365);
  expect([calc.years[0]!.Y, calc.years[9]!.Y]).toEqual([Y0, Y0 + 9]);
  expect(calc.bestYear.Y - main).toSatisfy(n => n >= 0 && n < 5);
  // The twelve months start with the current one, so the last is the month before it, a year on.
  // From January that is December of the same year, hence the special case.
  expect([calc.months[0], calc.months[11]]).toMatchObject([{ y, m }, m === 1 ? { y, m: 12 } : { y: y + 1, m: m - 1 }]);
});

test('of equal months the earlier is the better', () => {
  let ties = 0;
  for (let month = 1; month <= 12; month++) {
    moveTo(`2026-${String(month).padStart(2, '0')}-01`);
    const { months, top3, care2 } = cnCalc({ prod: 'move' });
    // `includes` compares by identity, so `top3` and `care2` must hold the very objects of
    // `months`. Copies would stay among the others and fail when compared with themselves.
    for (const other of months.filter(one => !top3.includes(one) && !care2.includes(one))) {
      for (const top of top3) expect(top.j > other.j || (top.j === other.j && top.i < other.i)).toBe(true);
      for (const low of care2) expect(low.j < other.j || (low.j === other.j && low.i > other.i)).toBe(true);
      ties += [...top3, ...care2].filter(({ j }) => j === other.j).length;
    }
  }
  // Without one tie in the twelve starting months, the rule for equal scores would pass untested.
  expect(ties).toBeGreaterThan(0);
});

test('neither days that have passed nor low ones are good days', () => {
  moveTo('2026-03-30');
  const { daysOf, dayAll, months } = cnCalc({ prod: 'exam' });
  // Only the 30th and 31st of March are left. The 31st stands first, so the list is not in order
  // of date. `wd` is 2 for that Tuesday, counting from Sunday as 0.
  expect(dayAll(months[0]!).map(({ d, wd }) => [d, wd])).toEqual([
    [31, 2],
    [30, 1],
  ]);
  expect(daysOf(months[0]!).map(({ d }) => d)).toEqual([31]);
  expect([daysOf(months[1]!).length, dayAll(months[1]!).length]).toEqual([3, 30]);
});

test.each<[Concern, string, boolean]>([
  ['reunion', 'p2', true],
  ['people', 'p2', true],
  ['newlove', 'p2', false],
  ['reunion', 'p1', false],
  ['reunion', 'gone', false],
])('%s with partner %s is read for two: %s', (prod, partnerId, two) => {
  // Three things must hold for a reading for two: the concern takes a partner, the partner is
  // somebody else, and the id is found among the people.
  const calc = cnCalc({ prod, who: 'p1', partnerId });
  expect([calc.q, calc.mt, calc.months[0]!.b].map(Boolean)).toEqual([two, two, two]);
  expect(cnXKeys(calc).includes('xboth')).toBe(two);
  // The partner's scores have to be the ones he would get in a reading of his own.
  if (two) expect(calc.years.map(({ b }) => b)).toEqual(cnCalc({ prod, who: 'p2' }).years.map(({ a }) => a));
});

test('a new name shows at once, a new birth or day is scored anew', () => {
  const before = cnCalc({ prod: 'wealth' });
  data.people = [{ ...MINA, name: '민아' }];
  expect(cnCalc({ prod: 'wealth' }).p.name).toBe('민아');
  // `toBe` asks for the same array, not an equal one: a change of name must reuse the scores
  // already worked out, while the person in the reading is the new one.
  expect(cnCalc({ prod: 'wealth' }).months).toBe(before.months);
  data.people = [{ ...MINA, d: 4 }];
  expect(cnCalc({ prod: 'wealth' }).months).not.toEqual(before.months);
  // Her true birth date is put back first, so that only the date of the device differs from the
  // first reading.
  data.people = [MINA];
  moveTo('2026-03-02');
  expect(cnCalc({ prod: 'wealth' }).dayIn(0).d).toBe(2);
});

test.each([
  ['wealth', {}, ['xdaeun', 'xndaeun', 'xinvest']],
  ['exam', { timeUnknown: true }, ['xdaeun', 'xndaeun', 'xtime']],
  ['move', { gender: '' }, ['xinvest']],
  ['reunion', { y: 2026, m: 1 }, []],
] as const)('%s for %o offers %o besides the 21 for everybody', (prod, change, more) => {
  data.people = [{ ...MINA, ...change }];
  const keys = cnXKeys(cnCalc({ prod }));
  expect(keys).toEqual(expect.arrayContaining([...more]));
  // The length catches a question offered by mistake, which `arrayContaining` would let through.
  expect(keys).toHaveLength(21 + more.length);
});

test('an all-in-one has five places for partners, counted by birth date', () => {
  const born = (d: number) => ({ ...MINA, y: 1990, m: 1, d });
  expect([cnPKey(born(1)), cnPKey({ ...born(1), calendar: 'lunar', leap: true })]).toEqual([
    'S1990-1-1f',
    'Ll1990-1-1f',
  ]);
  // One `order` is shared by the calls, and their sequence matters. The repeated 1 takes no second
  // place, 2 to 5 fill the rest, 6 is turned away, and 3 is still welcome because it already has a
  // place.
  const order = {};
  expect([1, 1, 2, 3, 4, 5, 6, 3].map(d => cnPUse(order, born(d)))).toEqual([
    true,
    true,
    true,
    true,
    true,
    true,
    false,
    true,
  ]);
});

// Of December 2026 a good day for Mina's money is left until the 30th.
test.each([
  ['2026-12-30', 0],
  ['2026-12-31', 10],
])('on %s the best month for money is the one %i months ahead', (date, i) => {
  moveTo(date);
  // `i` counts from the current month, so 10 from December 2026 is October 2027.
  expect(cnCalc({ prod: 'wealth' }).best.i).toBe(i);
});
