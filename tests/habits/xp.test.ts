/*
 * Checks the points, levels and badges that actions earn, and the kongOf balance that grows beside
 * them. gainXp is the way in: it refuses an action already paid, else adds points, logs the day,
 * looks for badges and, once this is stored, tells of it by one toast. gameOf and kongOf show what
 * was kept. All of it lives in shared data, so device and toast calls are reset before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { kongOf } from '../../public/app/habits/kong.ts';
import { gainXp, gameOf, levelOf, lvName } from '../../public/app/habits/xp.ts';
import { dayAfter } from '../../public/app/shell/date.ts';
import { toast } from '../../public/app/shell/sheet.ts';
import { data } from '../../public/app/shell/state.ts';
import { recordVisit } from '../../public/app/shell/visits.ts';
import { fillStorage, freshDevice, moveTo } from '../device.ts';

vi.mock('../../public/app/shell/sheet.ts', () => ({ toast: vi.fn() }));
const told = vi.mocked(toast);

beforeEach(() => {
  freshDevice('2026-10-21');
  told.mockClear();
});

test('levels begin at their points', () => {
  const starts = [0, 100, 220, 360, 520, 700, 900, 1120, 1360, 1620, 1900, 2200];
  for (const [i, start] of starts.entries()) {
    expect(levelOf(start)).toEqual({ lv: i + 1, cur: 0, need: 100 + 20 * i });
    // One point short stays in the level below: 219 is level 2 with 119 of 120.
    if (i) expect(levelOf(start - 1)).toEqual({ lv: i, cur: 99 + 20 * (i - 1), need: 100 + 20 * (i - 1) });
  }
  expect([lvName(12), lvName(40)]).toEqual([lvName(11), lvName(11)]);
});

test('an action pays once a day, a lesson once for ever', () => {
  expect([
    gainXp('fortune', 5),
    gainXp('fortune', 5),
    gainXp('learn-basics', 15),
    gainXp('learn-elements', 15),
  ]).toEqual([true, false, true, true]);
  moveTo('2026-10-22', '00:00:01');
  expect([gainXp('fortune', 5), gainXp('learn-basics', 15)]).toEqual([true, false]);
  // The two lessons are paid under their own keys but share one `learn` mark in the log of the
  // day.
  expect(gameOf()).toMatchObject({
    xp: 40,
    days: { '2026-10-21': { fortune: 1, learn: 1 }, '2026-10-22': { fortune: 1 } },
  });
  expect(told).toHaveBeenCalledTimes(4);
});

test('a reward tells of the new level, else of the first new badge, else of the points', () => {
  gainXp('visit', 10);
  gainXp('lucky', 5);
  // gameOf hands out the live object, so this prepares 95 + 5 = 100, the start of level 2.
  gameOf().xp = 95;
  gainXp('ask', 5);
  // One short of the badges for 10 missions and 30 cards.
  gameOf().cnt = { mission: 9, cards: 29 };
  gainXp('card-am', 5);
  expect(told.mock.calls.flat()).toEqual([
    '업적 · 첫걸음 · 경험치 +10 · 사주콩 +10 🫘',
    '경험치 +5',
    `레벨 업! Lv.2 ${lvName(2)}`,
    '업적 · 카드 수집가 · 경험치 +5',
  ]);
  const lessons = 'basics stems branches elements daymaster tengods pillars hapchung luck read'.split(' ');
  Object.assign(data, { study: { done: lessons }, journal: Array(10).fill({}) });
  // One action can bring several badges: the tenth mission also finds ten journal entries and all
  // ten lessons.
  gainXp('mission', 20);
  expect(gameOf().badges).toEqual(['first', 'cards30', 'mission10', 'journal10', 'learnAll']);
});

test('a reward that can’t be stored leaves everything as it was and says nothing', () => {
  gainXp('visit', 10);
  // gainXp changes data in place, so only a copy can show what it was.
  const before = structuredClone(data);
  told.mockClear();
  fillStorage();
  expect(gainXp('mission', 20)).toBe(false);
  expect(data).toEqual(before);
  expect(told).not.toHaveBeenCalled();
});

test('a reward adds to what another page has earned', () => {
  gainXp('visit', 10);
  const theirs = { ...data, game: { ...gameOf(), xp: 500 } };
  // The next read of storage finds what another page saved. 505 shows that the reward was added to
  // that and not to the 10 points held here.
  vi.spyOn(localStorage, 'getItem').mockReturnValueOnce(JSON.stringify(theirs));
  expect(gainXp('ask', 5)).toBe(true);
  expect(gameOf()).toMatchObject({ xp: 505, days: { '2026-10-21': { visit: 1, ask: 1 } } });
});

test('the logs of the sixty newest days are kept', () => {
  for (let day = 1; day <= 61; day++) {
    moveTo(`2026-${day > 31 ? '11' : '10'}-${String(day > 31 ? day - 31 : day).padStart(2, '0')}`);
    gainXp('ask', 5);
  }
  expect(Object.keys(gameOf().days)).toHaveLength(60);
  expect(gameOf().days).not.toHaveProperty('2026-10-01');
  expect(gameOf().xp).toBe(305);
});

test('with the clock behind the log, an action still pays once a day', () => {
  // These sixty days are all later than today, so keeping just the newest would drop today's mark
  // and pay the second visit too.
  const ahead = Array.from({ length: 60 }, (_, i) => [dayAfter('2027-03-01', i), { visit: 1 } as const]);
  gameOf().days = Object.fromEntries(ahead);
  expect([gainXp('visit', 10), gainXp('visit', 10)]).toEqual([true, false]);
  moveTo('2026-10-22');
  gainXp('visit', 10);
  expect(gameOf().days).toMatchObject({ '2026-10-21': { visit: 1 }, '2026-10-22': { visit: 1 } });
});

test('every seventh day in a row brings a bonus, for good', () => {
  const bonusDays: number[] = [];
  for (let day = 1; day <= 106; day++) {
    // 7 March to 20 June 2026.
    vi.setSystemTime(new Date(2026, 2, 6 + day, 9));
    // The visit is recorded first, so that the streak already includes today when the reward is
    // worked out.
    recordVisit();
    const before = kongOf().n;
    gainXp('visit', 10);
    if (kongOf().n - before === 40) bonusDays.push(day);
    else expect(kongOf().n - before).toBe(10);
  }
  // Days 91, 98 and 105 still pay though only 90 visits are kept, so the streak can't be the
  // length of that list.
  expect(bonusDays).toEqual([7, 14, 21, 28, 35, 42, 49, 56, 63, 70, 77, 84, 91, 98, 105]);
  expect(data.visits).toHaveLength(90);
  expect(kongOf().log).toHaveLength(60);
  expect(gameOf().badges).toEqual(['first', 'streak7', 'streak30', 'level5']);
});
