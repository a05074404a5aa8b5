import { beforeEach, expect, test } from 'vitest';
import { cheerCards } from '../../public/app/cheer/cards.ts';
import { cheerTexts } from '../../public/app/cheer/texts.ts';
import type { Person } from '../../public/app/shell/person.ts';
import { CATS, type God, type PeriodFortune } from '../../public/fortune.ts';
import { CHEER as en } from '../../public/lang/en_cheer.ts';
import { CHEER as ja } from '../../public/lang/ja_cheer.ts';
import { DAY } from '../../public/lang/ko.ts';
import { CHEER as ko } from '../../public/lang/ko_cheer.ts';
import { freshDevice, moveTo } from '../device.ts';
import { MINA } from '../mina.ts';

beforeEach(async () => {
  freshDevice('2026-10-21');
  await cheerTexts.load();
});

interface Day {
  person?: Person;
  scores?: Record<string, number>;
  element?: number;
  good?: { d: number; god: God }[];
}

function deal({ person = MINA, scores = {}, element = 0, good = [] }: Day = {}) {
  const cats = Object.fromEntries(CATS.map(cat => [cat, { score: scores[cat] ?? 70 }])) as PeriodFortune['cats'];
  return cheerCards(person, { god: 'siksin', cats }, { element, numIdx: 1 }, good);
}

test('eight cards lead to their screens, the same all day and others tomorrow or for somebody else', () => {
  const cards = deal();
  expect(cards.map(({ k, href }) => `${k} ${href}`)).toEqual([
    'god fortune-today',
    'best luck-love-today',
    'me saju',
    'lucky lucky',
    'mission level',
    'good calendar',
    'word fortune-today',
    'night fairy',
  ]);
  expect(ko.god.siksin.map(({ t }) => t)).toContain(cards[0]!.t);
  expect(ko.me[3].map(({ t }) => t)).toContain(cards[2]!.t);
  moveTo('2026-10-21', '23:59:00');
  expect(deal()).toEqual(cards);
  expect(deal({ person: { ...MINA, id: 'p2' } })[6]).not.toEqual(cards[6]);
  moveTo('2026-10-22');
  expect(deal()[6]).not.toEqual(cards[6]);
});

test('of two best categories the earlier one shines, and the total never does', () => {
  const best = deal({ scores: { total: 97, career: 91, travel: 91 } })[1];
  expect(best).toMatchObject({ t: '직장운 91점', href: 'luck-career-today' });
});

test.each([
  [0, '행운의 숫자는 8, 방향은 동쪽이에요.'],
  [2, '행운의 숫자는 10, 방향은 가운데예요.'],
])('the lucky card of element %i', (element, end) => {
  expect(deal({ element })[3]!.b.slice(-end.length)).toBe(end);
});

test.each([
  [[], ko.goodNoneT, ko.goodNone],
  [[21, 30], `10월 21일 · ${DAY.jeongin.title}`, ko.goodToday('미나')],
  [[24], `10월 24일 · ${DAY.jeongin.title}`, ko.goodSoon('미나', 3)],
])('with good days on %j', (days, t, b) => {
  expect(deal({ good: days.map(d => ({ d, god: 'jeongin' })) })[5]).toMatchObject({ t, b });
});

test('any name stands as it was typed, on every day of a month', () => {
  const name = 'A$&B <i>';
  for (let d = 10; d <= 31; d++) {
    moveTo(`2026-10-${d}`);
    expect(JSON.stringify(deal({ person: { ...MINA, name } }))).toBe(JSON.stringify(deal()).split('미나').join(name));
  }
  expect(JSON.stringify(deal())).not.toContain('{n}');
});

test('English counts days and names months', () => {
  expect([en.goodSoon('Al', 1), en.goodSoon('Al', 2)].map(line => /\d days?/.exec(line)![0])).toEqual([
    '1 day',
    '2 days',
  ]);
  expect(en.goodT(12, 3, 'Luck')).toBe('Dec 3 · Luck');
});

test.each([ko, ja, en])(
  '$title name the person and their sources as often as planned, and say nothing twice',
  texts => {
    const { t, ...best } = texts.best;
    const cheers = [Object.values(texts.god).flat(), texts.me.flat(), texts.night];
    const tables = [
      ...cheers.map(list => list.map(({ b }) => b)),
      Object.values(best).flat(),
      texts.words.map(([line]) => line),
    ];
    expect(tables.map(lines => lines.filter(line => line.includes('{n}')).length)).toEqual([13, 26, 4, 4, 12]);
    expect(texts.words.map(line => line.length).join('')).toBe('2'.repeat(16) + '1'.repeat(44));
    const all = [...tables.flat(), ...cheers.flat().map(cheer => cheer.t)];
    expect(new Set(all).size).toBe(all.length);
  },
);
