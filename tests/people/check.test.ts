import { beforeAll, expect, test, vi } from 'vitest';
import { soundPerson, validate } from '../../public/app/people/check.ts';
import { bindLang } from '../../public/app/shell/language.ts';
import { fakePage } from '../device.ts';
import { MINA } from '../mina.ts';

beforeAll(() => vi.setSystemTime('2025-12-10T12:00'));

const INVALID = '없는 날짜예요. 날짜를 다시 확인해 주세요.';
const RANGE = '1900년부터 오늘까지의 날짜만 넣을 수 있어요.';

// Lunar facts: 1990 had a leap 5th month and a first month of 29 days; the 12th month of 2025 began on 19 January 2026.
test.each([
  ['solar', 1989, 12, 3, false, null],
  ['solar', 2025, 12, 10, false, null],
  ['solar', 2025, 12, 11, false, RANGE],
  ['solar', 1899, 12, 30, false, RANGE],
  ['solar', 1999, 2, 29, false, INVALID],
  ['solar', 1990, 4, 31, true, INVALID],
  ['lunar', 1990, 5, 29, true, null],
  ['lunar', 1990, 3, 1, true, '1990년에는 윤3월이 없습니다'],
  ['lunar', 1990, 1, 30, false, '그달은 29일까지입니다'],
  ['lunar', 2025, 12, 1, false, RANGE],
  ['lunar', 1850, 1, 1, false, RANGE],
] as const)('a birth on %s %i-%i-%i, leap month %s: %s', (calendar, y, m, d, leap, answer) => {
  expect(validate({ ...MINA, calendar, y, m, d, leap })).toBe(answer);
});

test('a wrong lunar date is explained in the reader’s language', async () => {
  fakePage();
  await bindLang('en');
  expect(validate({ ...MINA, calendar: 'lunar', y: 1990, m: 1, d: 30 })).toBe('That lunar month ends on day 29.');
  await bindLang('ko');
});

test('of somebody from outside only the fields of a person are taken', () => {
  expect(soundPerson({ ...MINA, example: true, __proto__: { admin: 1 } })).toEqual(MINA);
  const { interest, ...least } = MINA;
  expect(soundPerson(least)).toEqual(least);
});

test.each([
  null,
  'p1',
  [MINA],
  { ...MINA, id: 'a-b' },
  { ...MINA, name: ' ' },
  { ...MINA, name: '가'.repeat(21) },
  { ...MINA, rel: 'boss' },
  { ...MINA, gender: null },
  { ...MINA, leap: 1 },
  { ...MINA, y: '1989' },
  { ...MINA, m: 4, d: 31 },
  { ...MINA, y: 2030 },
  { ...MINA, h: 24 },
  { ...MINA, mi: 7.5 },
  { ...MINA, timeApprox: 12 },
  { ...MINA, city: '<b>' },
])('nobody is taken from %j', from => {
  expect(soundPerson(from)).toBeNull();
});
