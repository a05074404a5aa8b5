/*
 * Checks how answers about yesterday's fortune are stored and counted. yFortune names the day,
 * hitSave files an answer under it, and hitStats works out rate, streak and tone from data.hits,
 * which `answered` fills directly. The clock decides which day can still be answered.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { type Answer, hitSave, hitStats, hitsOf, yFortune } from '../../public/app/habits/hits.ts';
import { iso, today } from '../../public/app/shell/date.ts';
import { toast } from '../../public/app/shell/sheet.ts';
import { data } from '../../public/app/shell/state.ts';
import { fillStorage, freshDevice, moveTo } from '../device.ts';
import { MINA } from '../mina.ts';

// Vitest lifts this above the imports, so the modules under test get the fake toast.
vi.mock('../../public/app/shell/sheet.ts', () => ({ toast: vi.fn() }));

beforeEach(() => freshDevice('2026-10-21'));

/** Answers for the days before today, yesterday first; null for none. */
const answered = (answers: (Answer | null)[], scores: number[] = []) => {
  const days = answers.flatMap((v, i) =>
    v === null ? [] : [[iso(today(-1 - i)), { v, s: scores[i] ?? 70, g: 'siksin', at: 0 } as const]],
  );
  data.hits = Object.fromEntries(days);
};

// Right counts 1, half 0.5 and wrong 0: [2, 0, null, 2] gives 2 of 3, or 67. The streak counts
// answered days back from yesterday, wrong ones too, and stops at the first gap.
test.each<[string, (Answer | null)[], { n: number; rate: number; streak: number }]>([
  ['no answer', [], { n: 0, rate: 0, streak: 0 }],
  ['one right and one half', [2, 1], { n: 2, rate: 75, streak: 2 }],
  ['one half of four, rounded up', [0, 0, 1, 0], { n: 4, rate: 13, streak: 4 }],
  ['yesterday still open', [null, 2, 2], { n: 2, rate: 100, streak: 0 }],
  ['a gap', [2, 0, null, 2], { n: 3, rate: 67, streak: 2 }],
])('%s', (_, answers, stats) => {
  answered(answers);
  expect(hitStats()).toMatchObject(stats);
});

test('days are good from 80 points and careful below 62', () => {
  answered([2, 1, 0, 2], [80, 79, 62, 61]);
  // 80 is good, 79 and 62 lie between and share half a point of two, and 61 is careful.
  expect(hitStats().tone).toEqual([
    { n: 1, p: 100 },
    { n: 2, p: 25 },
    { n: 1, p: 100 },
  ]);
});

test('an answer is filed under the day that was asked about, or not at all', () => {
  const { date, fortune } = yFortune(MINA);
  expect(date).toBe('2026-10-20');
  // Past midnight the 20th is no longer yesterday, so its answer is dropped.
  moveTo('2026-10-22', '00:00:10');
  hitSave(2, date);
  expect(hitsOf()).toEqual({});
  moveTo('2026-10-21', '23:59:59');
  hitSave(2, date);
  expect(hitsOf()).toEqual({ '2026-10-20': { v: 2, s: fortune.score, g: fortune.god, at: Date.now() } });
});

test('an answer that can’t be stored is not recorded', () => {
  vi.mocked(toast).mockClear();
  fillStorage();
  hitSave(2, '2026-10-20');
  expect(hitsOf()).toEqual({});
  expect(toast).not.toHaveBeenCalled();
});

test('the four hundred newest days are kept', () => {
  // Yesterday stays open in front of 400 answered days; filling it makes 401, and the oldest must
  // go.
  answered([null, ...Array<Answer>(400).fill(1)]);
  const oldest = Object.keys(hitsOf()).at(-1)!;
  hitSave(0, '2026-10-20');
  expect(Object.keys(hitsOf())).toHaveLength(400);
  expect(hitsOf()).toHaveProperty('2026-10-20');
  expect(hitsOf()).not.toHaveProperty(oldest);
});
