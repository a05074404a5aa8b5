/*
 * Holds the course to one plan in three languages, then checks the Korean endings and Japanese
 * readings in its sentences. A lesson is compared by key, paragraph count and answer positions, so
 * wording is free but order is not.
 */
import { expect, test } from 'vitest';
import { LEARN as en } from '../../public/lang/en_study.ts';
import { LEARN as ja } from '../../public/lang/ja_study.ts';
import { LEARN, TOUR } from '../../public/lang/ko.ts';
import { LEARN as ko } from '../../public/lang/ko_study.ts';

/** Lesson, number of paragraphs, places of the right answers. Progress and quizzes survive a change of language by these. */
const PLAN = [
  ['basics', 5, [1, 2]],
  ['yinyang', 4, [1, 1]],
  ['oheng', 4, [0, 1]],
  ['stems', 2, [1, 0]],
  ['branches', 3, [1, 0]],
  ['daymaster', 3, [1]],
  ['tengods', 5, [1, 0]],
  ['pillars', 4, [1, 1]],
  ['hapchung', 3, [1]],
  ['daeun', 3, [1]],
];

test.each([
  ['ko', ko],
  ['ja', ja],
  ['en', en],
])('keeps the plan of the course in %s', (_, { LESSONS, TERMS }) => {
  expect(LESSONS.map(({ key, body, quiz }) => [key, body.length, quiz.map(({ ok }) => ok)])).toEqual(PLAN);
  // A set drops duplicates, so a size of 3 means that each question offers three different
  // answers.
  for (const { a } of LESSONS.flatMap(({ quiz }) => quiz)) expect(new Set(a).size).toBe(3);
  expect(TERMS).toHaveLength(14);
});

test('counts the lessons without loading them', () => {
  // The count stands in the general pack as a number of its own and must follow when a lesson is
  // added.
  expect(LEARN.count).toBe(ko.LESSONS.length);
});

test('fits Korean endings to what they follow', () => {
  expect(TOUR.saju.s8('편재')).toContain('<b>편재</b>예요');
  expect(TOUR.saju.s8('정관')).toContain('<b>정관</b>이에요');
  expect(ko.answer('나무')).toBe('정답은 「나무」예요.');
  expect(ko.answer('용')).toBe('정답은 「용」이에요.');
});

test('gives a Japanese reading only where it says more than the character', () => {
  // きのえね adds the sound of 甲子 and is shown; 甲 read as 甲 would add nothing.
  expect(ja.ex.pillarRead('年柱', '甲子', 'きのえね')).toBe('年柱 甲子（きのえね）');
  expect(ja.ex.godFrom('甲', '甲')).toBe('基準は自分、甲');
  expect(ja.cell.hidden('癸', '癸', '水', '−')).toBe('中の代表の文字（蔵干の本気）癸（水・−）');
});
