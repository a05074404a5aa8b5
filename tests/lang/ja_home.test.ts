/*
 * Checks the Japanese texts of the home page, the beans and the life pages. Counts and dates are
 * tested at their edges, and sentences after they have been joined. The lists of home lines must
 * agree with Korean position by position. `ja.test.ts` holds the same expectations, so a change of
 * wording belongs in both.
 */
import { expect, test } from 'vitest';
import { BRIEF, BRIEFX, HOMELINE, KONG, LIFE, MISSION, TURN } from '../../public/lang/ja.ts';
import * as ko from '../../public/lang/ko.ts';

test('words counts and dates at their edges', () => {
  // Zero has a word of its own, and the sign decides between days to come and days gone.
  expect([0, 12, -3].map(TURN.dday)).toEqual(['今日', 'あと12日', '3日前']);
  expect([0, 10].map(LIFE.decade)).toEqual(['0〜9歳', '10代']);
  expect([1, 8].map(LIFE.sheetBefore)).toEqual([
    expect.stringContaining('（0歳）'),
    expect.stringContaining('（0〜7歳）'),
  ]);
  expect([1, 2].map(streak => BRIEF.attend(10, streak))).toEqual([
    expect.stringMatching(/\+10$/),
    expect.stringMatching(/\+10・2日連続$/),
  ]);
});

test('the bean page names the button of the mission card', () => {
  // If the text quotes no button, the match is null and the test stops here with an error.
  const button = KONG.how[2]![1].match(/「(.+)」/)![1]!;
  expect(MISSION.btn(20).startsWith(button)).toBe(true);
});

test('sentences of the brief join without a blank', () => {
  // `sp` is what the pack puts between two sentences; a blank there would break the pattern below.
  const brief = [BRIEFX.born('さくら', '山', '太陽'), BRIEFX.meet[2]![1]!].join(BRIEFX.sp);
  expect(brief).toMatch(/^さくらさんは「山」.+「太陽」です。\S+。$/);
});

test('a home line keeps its place when the language changes, and with it the name and the author', () => {
  const names = (lines: string[]) => lines.map(line => line.split('{n}').length - 1);
  expect(names(HOMELINE.cheer)).toEqual(names(ko.HOMELINE.cheer));
  expect(names(HOMELINE.bless)).toEqual(names(ko.HOMELINE.bless));
  const korean = [...new Set(ko.HOMELINE.quotes.map(([, author]) => author))];
  // The five names must follow the order in which Korean first quotes them; the comparison also
  // fails if a list is longer.
  expect(HOMELINE.quotes.map(([, author]) => ['孔子', '老子', '孟子', '荘子', '荀子'].indexOf(author))).toEqual(
    ko.HOMELINE.quotes.map(([, author]) => korean.indexOf(author)),
  );
});
