/*
 * Checks the daily brief's choices against a plain recount: today's rank in the week, the week's
 * best day and the best time of day. The expected values come from the same fortune scores, so
 * only the choosing is tested.
 */
import { beforeEach, expect, test } from 'vitest';
import { bestBlock, dayFor, weekOf } from '../../public/app/brief/day.ts';
import { fortuneOf } from '../../public/app/shell/person.ts';
import { gz } from '../../public/engine/manse.ts';
import { freshDevice, moveTo } from '../device.ts';
import { MINA } from '../mina.ts';

beforeEach(() => freshDevice('2026-10-21'));

test('the week is that of the seven days, and today wins a tie', () => {
  for (let day = 1; day <= 28; day++) {
    moveTo(`2026-11-${String(day).padStart(2, '0')}`);
    const scores = Array.from({ length: 7 }, (_, i) => dayFor(MINA, i).fortune.score);
    const { rank, best } = weekOf(MINA);
    const sorted = scores.toSorted((a, b) => b - a);
    // Searching for the first match gives equal scores the better rank and the earlier day, which
    // is how today wins.
    expect(rank).toBe(1 + sorted.indexOf(scores[0]!));
    expect(best.date.d).toBe(new Date(2026, 10, day + scores.indexOf(sorted[0]!)).getDate());
  }
});

test('the best time is that of the highest score among the waking hours', () => {
  // October 21 is a 戊 day: its hours begin with 壬子, the 49th pair.
  const scores = Array.from({ length: 12 }, (_, block) => fortuneOf(MINA, gz(48 + block)).score);
  // The first three double hours are cut off, so the index found needs 3 added back.
  const waking = scores.slice(3);
  expect(bestBlock(MINA).block).toBe(3 + waking.indexOf(Math.max(...waking)));
});
