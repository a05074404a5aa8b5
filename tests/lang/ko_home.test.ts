/*
 * Fills Korean home-screen texts with values and compares the finished sentences whole, so a wrong
 * particle or space fails. Quotes and wishes are held by their counts alone, not by their wording.
 * The cases share no state.
 */
import { expect, test } from 'vitest';
import { BRIEF, BRIEFX, HOME4, HOMELINE, LIFE, TURN } from '../../public/lang/ko.ts';

// 산 ends in a consonant and takes 으로, 달 ends in ㄹ and takes 로 as a vowel would. 태양 takes 이에요 and 비
// takes 예요.
test.each([
  ['듬직한 산', '한낮의 태양', '「듬직한 산」으로 태어났어요. 오늘 찾아온 글자는 「한낮의 태양」이에요.'],
  ['곱게 뜬 달', '땅을 적시는 비', '「곱게 뜬 달」로 태어났어요. 오늘 찾아온 글자는 「땅을 적시는 비」예요.'],
  [
    '땅을 적시는 비',
    '바람에 눕는 들꽃',
    '「땅을 적시는 비」로 태어났어요. 오늘 찾아온 글자는 「바람에 눕는 들꽃」이에요.',
  ],
])('fits the particles to the birth image %s', (mine, day, line) => {
  expect(BRIEFX.born('민서', mine, day)).toBe(`민서님은 ${line}`);
});

test.each([
  [3, '내일은 「제때 딱 되는 날」. 오늘보다 기운이 올라가요.'],
  [0, '내일은 「제때 딱 되는 날」. 오늘의 흐름이 그대로 이어져요.'],
  [-3, '내일은 「제때 딱 되는 날」. 오늘보다 잔잔해져요. 쉬어 가기 좋아요.'],
])('previews a tomorrow that differs by %i points', (difference, line) => {
  expect(BRIEFX.tm('제때 딱 되는 날', difference)).toBe(line);
});

test('words counts at their edges', () => {
  expect([0, 12, -3].map(TURN.dday)).toEqual(['오늘', 'D-12', '3일 지남']);
  expect([0, 10].map(LIFE.decade)).toEqual(['0~9세', '10대']);
  // A streak of 1 is left unsaid; the suffix begins with the second day.
  expect([1, 2].map(streak => BRIEF.attend(10, streak))).toEqual([
    '🫘 오늘 출석 사주콩 +10',
    '🫘 오늘 출석 사주콩 +10 · 2일 연속',
  ]);
  expect(HOME4.toneRate(0, 0)).toBe('아직 없어요');
});

test('a home line stays on its entry when the language changes, so the lists keep their order and length', () => {
  const runs = new Map<string, number>();
  for (const [, author] of HOMELINE.quotes) runs.set(author, (runs.get(author) ?? 0) + 1);
  expect([...runs]).toEqual([
    ['공자', 20],
    ['노자', 14],
    ['맹자', 10],
    ['장자', 2],
    ['순자', 1],
  ]);
  // Lines with {n} are counted apart, so one that loses its place for the name is noticed.
  const named = (lines: string[]) => lines.filter(line => line.includes('{n}')).length;
  expect([HOMELINE.cheer.length, named(HOMELINE.cheer)]).toEqual([50, 21]);
  expect([HOMELINE.bless.length, named(HOMELINE.bless)]).toEqual([50, 22]);
});
