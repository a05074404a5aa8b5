import { beforeEach, expect, test } from 'vitest';
import { data } from '../../public/app/shell/state.ts';
import type { CardPair } from '../../public/app/tarot/deck.ts';
import { storeReading, t5Today, tarot5, tarotSeen } from '../../public/app/tarot/record.ts';
import { freshDevice, moveTo } from '../device.ts';

const spread = (first: number) => ({
  theme: 'total',
  picks: [0, 1, 2, 3, 4].map((i): CardPair => [(first + i) % 22, 0]),
});

beforeEach(() => freshDevice('2026-01-01'));

test('thirty days are kept, and every card that was ever met', () => {
  for (let day = 1; day <= 31; day++) {
    moveTo(`2026-01-${String(day).padStart(2, '0')}`);
    storeReading(spread(day === 1 ? 10 : 2));
  }
  expect([Object.keys(tarot5()).length, tarot5()['2026-01-01']]).toEqual([30, undefined]);
  expect(tarotSeen()).toEqual([10, 11, 12, 13, 14, 2, 3, 4, 5, 6]);

  moveTo('2025-06-01');
  storeReading(spread(0));
  expect([Object.keys(tarot5()).length, t5Today()]).toEqual([30, spread(0)]);
});

test.each([
  ['four cards', spread(0).picks.slice(1)],
  ['a card that doesn’t exist', spread(0).picks.with(2, [22, 0])],
  ['no list', 'cards'],
])('a stored reading with %s counts as none', (_, picks) => {
  Object.assign(data, { tarot5: { '2026-01-01': { theme: 'total', picks } } });
  expect(t5Today()).toBeUndefined();
});
