/*
 * Checks the Korean texts, mainly the particles, whose form depends on how the word before them
 * ends. `josa` chooses between two forms, and many text functions have to make the same choice for
 * names, characters in brackets and images. Other tests fix the bounds of scores and counts. The
 * last one fixes the lists of home lines, which the English and Japanese tests use as their
 * measure.
 */
import { expect, test } from 'vitest';
import {
  BRIEF,
  BRIEFX,
  balanceLine,
  DAY,
  FMT,
  HOME4,
  HOMELINE,
  LIFE,
  MONTH,
  TURN,
  UI,
  WIZ,
  YEAR,
} from '../../public/lang/ko.ts';
import { josa } from '../../public/lang/particles.ts';

test.each([
  ['vu', 'vu가'],
  ['별', '별이가'],
  ['루나', '루나가'],
  ['Max 2', 'Max 2가'],
  ['', '가'],
])('makes the fairy "%s" a subject', (name, subject) => {
  // A name that ends in a consonant first gets 이, so 별 becomes 별이가. The digit 2 is read 이, which
  // ends in a vowel, and an empty name still yields the particle.
  expect(FMT.subj(name)).toBe(subject);
});

test.each([
  ['갑자', '갑자로'],
  ['경진', '경진으로'],
  ['갑술', '갑술로'],
])('says where %s changes to', (reading, direction) => {
  // With the last argument true, a final ㄹ counts like a vowel: 갑술 takes 로, while 경진 with its ㄴ
  // takes 으로.
  expect(josa(reading, '으로', '로', true)).toBe(direction);
});

test('puts only the particle behind the characters in brackets', () => {
  // The particle stands behind the bracket but follows the reading before it: 경진 ends in ㄴ, hence
  // 으로.
  expect(UI.ziAlt('경진', '庚辰', '다음 날로 봄(기본)')).toBe(
    '밤 11시대 출생이라 「다음 날로 봄(기본)」 방식이면 일주가 경진(庚辰)으로 바뀌어요.',
  );
  expect(UI.relation('갑술(甲戌)', '정인 正印')).toBe('갑술(甲戌)의 기운은 나에게 「정인 正印」이에요.');
  expect(UI.relation('병오(丙午)', '겁재 劫財')).toBe('병오(丙午)의 기운은 나에게 「겁재 劫財」예요.');
});

test('fits the particles to the elements of the balance line', () => {
  // 목 ends in a consonant and takes 이, 화 in a vowel and takes 는. A count of 0 is put into words
  // instead of a number.
  expect(balanceLine('목', 4, '화', 0)).toMatch(/^목이 4개.*화는 하나도 없어요/);
});

test.each([
  [90, '아주 좋아요'],
  [89, '좋아요'],
  [70, '괜찮아요'],
  [60, '무난해요'],
  [59, '차분하게'],
])('calls a score of %i "%s"', (score, word) => {
  // 90 and 60 are the lowest scores of their words, as 89 and 59 already get the next one.
  expect(UI.scoreWord(score)).toBe(word);
});

test('writes signs, leap months and missing values as told', () => {
  expect(UI.correction(7, '08:07')).toBe('시각 보정 +7분 → 태양시 08:07');
  expect(UI.correction(-32, '07:28')).toBe('시각 보정 -32분 → 태양시 07:28');
  expect(UI.dateLine(7, 25, '금', 6, 1, true, '甲子')).toBe('7월 25일 (금) · 음력 윤6월 1일 · 甲子일');
  expect(UI.ttiLine('말')).toBe('말띠');
  expect(UI.promoSub()).toContain('40~42쪽');
  // The leap flag is set, but a solar date has no leap month, so it must not show.
  expect(WIZ.dateText(1990, 5, 1, false, true)).toBe('1990년 5월 1일 (양력)');
});

test.each([
  ['날', DAY],
  ['달', MONTH],
  ['해', YEAR],
])('gives every title one line that ends in %s', (word, table) => {
  const titles = Object.values(table).map(reading => reading.title);
  expect(titles).toHaveLength(10);
  for (const title of titles) expect(title).toMatch(new RegExp(`^.{1,11}${word}$`));
});

test.each([
  ['듬직한 산', '한낮의 태양', '「듬직한 산」으로 태어났어요. 오늘 찾아온 글자는 「한낮의 태양」이에요.'],
  ['곱게 뜬 달', '땅을 적시는 비', '「곱게 뜬 달」로 태어났어요. 오늘 찾아온 글자는 「땅을 적시는 비」예요.'],
  [
    '땅을 적시는 비',
    '바람에 눕는 들꽃',
    '「땅을 적시는 비」로 태어났어요. 오늘 찾아온 글자는 「바람에 눕는 들꽃」이에요.',
  ],
])('fits the particles to the birth image %s', (mine, day, line) => {
  // Two endings vary with the image: 산 takes 으로, 달 and 비 take 로, and the closing word is 이에요 after
  // a consonant and 예요 after a vowel.
  expect(BRIEFX.born('민서', mine, day)).toBe(`민서님은 ${line}`);
});

test.each([
  [3, '내일은 「제때 딱 되는 날」. 오늘보다 기운이 올라가요.'],
  [0, '내일은 「제때 딱 되는 날」. 오늘의 흐름이 그대로 이어져요.'],
  [-3, '내일은 「제때 딱 되는 날」. 오늘보다 잔잔해져요. 쉬어 가기 좋아요.'],
])('previews a tomorrow that differs by %i points', (difference, line) => {
  // The sign of the difference picks the sentence; the number of points isn't shown.
  expect(BRIEFX.tm('제때 딱 되는 날', difference)).toBe(line);
});

test('words counts at their edges', () => {
  expect([0, 12, -3].map(TURN.dday)).toEqual(['오늘', 'D-12', '3일 지남']);
  expect([0, 10].map(LIFE.decade)).toEqual(['0~9세', '10대']);
  expect([1, 2].map(streak => BRIEF.attend(10, streak))).toEqual([
    '🫘 오늘 출석 사주콩 +10',
    '🫘 오늘 출석 사주콩 +10 · 2일 연속',
  ]);
  // With nothing counted there is no rate to work out, so words stand in for it.
  expect(HOME4.toneRate(0, 0)).toBe('아직 없어요');
});

test('a home line stays on its entry when the language changes, so the lists keep their order and length', () => {
  const runs = new Map<string, number>();
  for (const [, author] of HOMELINE.quotes) runs.set(author, (runs.get(author) ?? 0) + 1);
  // A Map keeps the order of first insertion, so this fixes the order of the authors as well as
  // their counts. The other languages number their authors by it.
  expect([...runs]).toEqual([
    ['공자', 20],
    ['노자', 14],
    ['맹자', 10],
    ['장자', 2],
    ['순자', 1],
  ]);
  const named = (lines: string[]) => lines.filter(line => line.includes('{n}')).length;
  // Adding or moving a line here means doing the same in the other languages, or a saved position
  // would show a different line there.
  expect([HOMELINE.cheer.length, named(HOMELINE.cheer)]).toEqual([50, 21]);
  expect([HOMELINE.bless.length, named(HOMELINE.bless)]).toEqual([50, 22]);
});
