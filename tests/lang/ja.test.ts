/*
 * Checks the Japanese texts: readings in kana, dates, counts and the sentences that are put
 * together from parts. Functions are called with values at their edges, and tables are tested for
 * number and form. Two tests tie texts to each other, the bean page to the mission button and the
 * home lines to the Korean lists, so one side can't be changed alone.
 */
import { expect, test } from 'vitest';
import {
  BRIEF,
  BRIEFX,
  DAY,
  FMT,
  HOMELINE,
  KONG,
  LIFE,
  MISSION,
  MONTH,
  NAMES,
  TURN,
  UI,
  WIZ,
  YEAR,
} from '../../public/lang/ja.ts';
import * as ko from '../../public/lang/ko.ts';

test('gives characters their kana reading', () => {
  // The reading is made from stem 6 and branch 2, both counted from 0, and then put in brackets
  // behind the characters.
  expect(NAMES.gzBoth(NAMES.gzRead(6, 2), '庚寅')).toBe('庚寅（かのえとら）');
  expect(NAMES.gzRead(0, 0)).toBe('きのえね');
  expect(NAMES.godBoth(NAMES.tenGods.jeongin)).toBe('印綬（いんじゅ）');
  expect(NAMES.yearAnimal(6)).toBe('赤いうま');
});

test('turns every day of a line into a week or a month', () => {
  const line = '落ち着いた一日。一日の終わりに、お茶を。';
  // The two words stand in neighbouring sentences, so a pattern that isn't global would leave the
  // second one a day.
  expect(line.replace(FMT.unitRe, FMT.unit.week)).toBe('落ち着いた一週間。一週間の終わりに、お茶を。');
});

test('writes dates, signs and missing values as told', () => {
  expect(UI.dateLine(7, 25, '金', 6, 1, true, '甲子')).toBe('7月25日（金）・旧暦閏6月1日・甲子の日');
  expect(UI.correction(7, '08:07')).toBe('時刻補正 +7分 → 太陽時 08:07');
  expect(UI.correction(-12, '07:48')).toBe('時刻補正 -12分 → 太陽時 07:48');
  // Two animals are given when the count from 立春 and the common count differ; that from 立春 comes
  // first.
  expect(UI.ttiLine('うま', 'へび')).toBe('立春基準ではうま年・一般的な数え方ではへび年');
  expect(UI.promoSub()).toContain('約20ページ');
  expect(WIZ.dateText(1990, 5, 1, true, true)).toBe('1990年5月1日（旧暦・閏月）');
});

test.each([
  ['日', DAY],
  ['月', MONTH],
  ['年', YEAR],
])('gives every title one short line that ends in %s', (word, table) => {
  const titles = Object.values(table).map(reading => reading.title);
  expect(titles).toHaveLength(10);
  // With the ending a title has at most twelve characters. The word must be the very last one, so
  // a full stop would fail.
  for (const title of titles) expect(title).toMatch(new RegExp(`^.{1,11}${word}$`));
});

test('words counts and dates at their edges', () => {
  expect([0, 12, -3].map(TURN.dday)).toEqual(['今日', 'あと12日', '3日前']);
  expect([0, 10].map(LIFE.decade)).toEqual(['0〜9歳', '10代']);
  // Before 1 there is a single age, before 8 a range that ends one year earlier, at 7.
  expect([1, 8].map(LIFE.sheetBefore)).toEqual([
    expect.stringContaining('（0歳）'),
    expect.stringContaining('（0〜7歳）'),
  ]);
  // A streak of 1 isn't mentioned; from the second day it follows the beans.
  expect([1, 2].map(streak => BRIEF.attend(10, streak))).toEqual([
    expect.stringMatching(/\+10$/),
    expect.stringMatching(/\+10・2日連続$/),
  ]);
});

test('the bean page names the button of the mission card', () => {
  // The match is greedy and runs to the last 」, so the text may hold just one quoted name.
  const button = KONG.how[2]![1].match(/「(.+)」/)![1]!;
  // Only the start is compared, as the button may go on after the quoted words.
  expect(MISSION.btn(20).startsWith(button)).toBe(true);
});

test('sentences of the brief join without a blank', () => {
  const brief = [BRIEFX.born('さくら', '山', '太陽'), BRIEFX.meet[2]![1]!].join(BRIEFX.sp);
  // `\S+` up to the end means that neither the joint nor the second sentence may hold a blank. The
  // unfilled `{n}` passes it.
  expect(brief).toMatch(/^さくらさんは「山」.+「太陽」です。\S+。$/);
});

test('a home line keeps its place when the language changes, and with it the name and the author', () => {
  // This counts the placeholders, so a line that names the person twice must do so in both
  // languages.
  const names = (lines: string[]) => lines.map(line => line.split('{n}').length - 1);
  expect(names(HOMELINE.cheer)).toEqual(names(ko.HOMELINE.cheer));
  expect(names(HOMELINE.bless)).toEqual(names(ko.HOMELINE.bless));
  const korean = [...new Set(ko.HOMELINE.quotes.map(([, author]) => author))];
  expect(HOMELINE.quotes.map(([, author]) => ['孔子', '老子', '孟子', '荘子', '荀子'].indexOf(author))).toEqual(
    ko.HOMELINE.quotes.map(([, author]) => korean.indexOf(author)),
  );
});
