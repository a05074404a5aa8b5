import { expect, test } from 'vitest';
import { balanceLine, DAY, FMT, josa, MONTH, UI, WIZ, YEAR } from '../../public/lang/ko.ts';

test.each([
  ['vu', 'vu가'],
  ['별', '별이가'],
  ['루나', '루나가'],
  ['Max 2', 'Max 2가'],
  ['', '가'],
])('makes the fairy "%s" a subject', (name, subject) => {
  expect(FMT.subj(name)).toBe(subject);
});

test.each([
  ['갑자', '갑자로'],
  ['경진', '경진으로'],
  ['갑술', '갑술로'],
])('says where %s changes to', (reading, direction) => {
  expect(josa(reading, '으로', '로', true)).toBe(direction);
});

test('puts only the particle behind the characters in brackets', () => {
  expect(UI.ziAlt('경진', '庚辰', '다음 날로 봄(기본)')).toBe(
    '밤 11시대 출생이라 「다음 날로 봄(기본)」 방식이면 일주가 경진(庚辰)으로 바뀌어요.',
  );
  expect(UI.relation('갑술(甲戌)', '정인 正印')).toBe('갑술(甲戌)의 기운은 나에게 「정인 正印」이에요.');
  expect(UI.relation('병오(丙午)', '겁재 劫財')).toBe('병오(丙午)의 기운은 나에게 「겁재 劫財」예요.');
});

test('fits the particles to the elements of the balance line', () => {
  expect(balanceLine('목', 4, '화', 0)).toMatch(/^목이 4개.*화가 0개/);
});

test.each([
  [90, '아주 좋아요'],
  [89, '좋아요'],
  [70, '괜찮아요'],
  [60, '무난해요'],
  [59, '차분하게'],
])('calls a score of %i "%s"', (score, word) => {
  expect(UI.scoreWord(score)).toBe(word);
});

test('writes signs, leap months and missing values as told', () => {
  expect(UI.correction(7, '08:07')).toBe('시각 보정 +7분 → 태양시 08:07');
  expect(UI.correction(-32, '07:28')).toBe('시각 보정 -32분 → 태양시 07:28');
  expect(UI.dateLine(7, 25, '금', 6, 1, true, '甲子')).toBe('7월 25일 (금) · 음력 윤6월 1일 · 甲子일');
  expect(UI.ttiLine('말')).toBe('말띠');
  expect(UI.promoSub()).toContain('40~42쪽');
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
