/*
 * Checks the yes-or-no card reading: the verdict from a card and a score, the deal of three cards,
 * the trimming of the question and the line that names the score.
 */
import { expect, test } from 'vitest';
import { askVerdict, dealThree, questionOf } from '../../public/app/ask/verdict.ts';
import * as en from '../../public/lang/en_ask.ts';
import * as ja from '../../public/lang/ja_ask.ts';
import * as ko from '../../public/lang/ko_ask.ts';

// Card and direction set a base that the score may shift by one: card 19 upright stays at 2 with
// 62 and rises to 3 with 80.
test.each([
  [15, 0, null, 0],
  [15, 0, 85, 1],
  [15, 0, 55, 0],
  [15, 1, null, 1],
  [15, 1, 61, 0],
  [19, 0, 80, 3],
  [19, 0, 95, 3],
  [19, 0, 62, 2],
  [19, 1, 79, 1],
  [9, 1, 70, 0],
] as const)('card %i, reversed %i, with a score of %s gives verdict %i', (card, reversed, score, verdict) => {
  expect(askVerdict([card, reversed], score)).toBe(verdict);
});

test('a card that is dealt already gives way to another', () => {
  // The first three numbers all leave 5 when divided by 22, so the second and third cards have to
  // move on.
  expect(dealThree([5, 27, 49, 29, 30, 129])).toEqual([
    [5, 1],
    [12, 0],
    [19, 1],
  ]);
});

// The limit is 60 UTF-16 units and a cat takes two. After the letter a, a thirtieth cat would be
// split, so 29 remain.
test.each([
  ['   ', ''],
  [` ${'가'.repeat(80)} `, '가'.repeat(60)],
  ['🐱'.repeat(40), '🐱'.repeat(30)],
  [`a${'🐱'.repeat(40)}`, `a${'🐱'.repeat(29)}`],
])('a question is trimmed and cut between characters: %s', (typed, kept) => {
  expect(questionOf(typed)).toBe(kept);
});

test('the line of the score says luck once', () => {
  expect([ko.ASK.todayLine('총운', 70), ko.ASK.todayLine('연애', 70)]).toEqual(['오늘 총운 70점', '오늘 연애 운 70점']);
  expect([ja.ASK.todayLine('金運', 70), ja.ASK.todayLine('恋愛', 70)]).toEqual([
    '今日の金運 70点',
    '今日の恋愛運 70点',
  ]);
  expect(en.ASK.todayLine('Money', 70)).toBe('Your money luck today: 70');
});
