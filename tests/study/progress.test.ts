import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { gameOf } from '../../public/app/habits/xp.ts';
import { go } from '../../public/app/shell/router.ts';
import { learnDone } from '../../public/app/study/done.ts';
import { learnBadge, studyOf } from '../../public/app/study/progress.ts';
import { lessonTexts } from '../../public/app/study/texts.ts';
import { LEARN } from '../../public/lang/ko_study.ts';
import { fillStorage, freshDevice } from '../device.ts';

vi.mock('../../public/app/shell/sheet.ts', () => ({ toast: vi.fn() }));
vi.mock('../../public/app/shell/router.ts', () => ({ go: vi.fn() }));

beforeAll(async () => {
  await lessonTexts.load();
});
beforeEach(() => {
  freshDevice('2026-10-21');
  vi.mocked(go).mockClear();
});

test('a lesson is read once, pays once and leads on every time', () => {
  learnDone('oheng');
  learnDone('basics');
  learnDone('oheng');
  expect(studyOf().done).toEqual(['oheng', 'basics']);
  expect(gameOf().xp).toBe(30);
  expect(vi.mocked(go).mock.calls.flat()).toEqual(['learn-stems', 'learn-yinyang', 'learn-stems']);
  expect(learnBadge().text).toContain('2/10');
});

test('the last lesson completes the course and leads back to the list', () => {
  for (const { key } of LEARN.LESSONS) learnDone(key);
  expect(go).toHaveBeenLastCalledWith('learn');
  expect(gameOf().badges).toContain('learnAll');
});

test('a lesson that can’t be stored stays unread and pays nothing', () => {
  fillStorage();
  learnDone('basics');
  expect(studyOf().done).toEqual([]);
  expect(gameOf().xp).toBe(0);
});
