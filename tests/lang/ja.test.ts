import { expect, test } from 'vitest';
import { DAY, FMT, MONTH, NAMES, UI, WIZ, YEAR } from '../../public/lang/ja.ts';

test('gives characters their kana reading', () => {
  expect(NAMES.gzBoth(NAMES.gzRead(6, 2), '庚寅')).toBe('庚寅（かのえとら）');
  expect(NAMES.gzRead(0, 0)).toBe('きのえね');
  expect(NAMES.godBoth(NAMES.tenGods.jeongin)).toBe('印綬（いんじゅ）');
  expect(NAMES.yearAnimal(6)).toBe('赤いうま');
});

test('turns every day of a line into a week or a month', () => {
  const line = '落ち着いた一日。一日の終わりに、お茶を。';
  expect(line.replace(FMT.unitRe, FMT.unit.week)).toBe('落ち着いた一週間。一週間の終わりに、お茶を。');
});

test('writes dates, signs and missing values as told', () => {
  expect(UI.dateLine(7, 25, '金', 6, 1, true, '甲子')).toBe('7月25日（金）・旧暦閏6月1日・甲子の日');
  expect(UI.correction(7, '08:07')).toBe('時刻補正 +7分 → 太陽時 08:07');
  expect(UI.correction(-12, '07:48')).toBe('時刻補正 -12分 → 太陽時 07:48');
  expect(UI.ttiLine('うま', 'へび')).toBe('立春基準ではうま年・一般的な数え方ではへび年');
  expect(UI.promoSub(0)).toContain('38〜40ページ');
  expect(WIZ.dateText(1990, 5, 1, true, true)).toBe('1990年5月1日（旧暦・閏月）');
});

test.each([
  ['日', DAY],
  ['月', MONTH],
  ['年', YEAR],
])('gives every title one short line that ends in %s', (word, table) => {
  const titles = Object.values(table).map(reading => reading.title);
  expect(titles).toHaveLength(10);
  for (const title of titles) expect(title).toMatch(new RegExp(`^.{1,11}${word}$`));
});
