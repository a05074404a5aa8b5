import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { type PersonChart, sajuOf } from '../../public/app/shell/person.ts';
import { charOf, godWhy, whyLine } from '../../public/app/study/chars.ts';
import { groupCounts, LEARN_EXTRA, meetings } from '../../public/app/study/extras.ts';
import { lessonTexts } from '../../public/app/study/texts.ts';
import { BRANCH_HANJA, STEM_HANJA } from '../../public/engine/manse.ts';
import { LEARN } from '../../public/lang/ko_study.ts';
import { chartOf } from '../charts.ts';
import { MINA } from '../mina.ts';

beforeAll(async () => {
  await lessonTexts.load();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/** The words of a lesson's part on the person's chart. */
const mine = (lesson: keyof typeof LEARN_EXTRA, chart: PersonChart, person = {}) =>
  LEARN_EXTRA[lesson]({ ...MINA, ...person }, chart)
    .mine.source.replace(/<[^>]+>|\s+/g, ' ')
    .replace(/ +/g, ' ');

test.each([
  // The rat counts as yang among the branches, but what hides in it is yin.
  ['丁', 'branch', '子', '대표 속글자 癸(계 · 수−) · 나를 다스리는 오행 · 음양이 같아서 → 편관'],
  ['甲', 'branch', '午', '대표 속글자 丁(정 · 화−) · 내가 낳는 오행 · 음양이 달라서 → 상관'],
  ['庚', 'stem', '己', '나를 낳는 오행 · 음양이 달라서 → 정인'],
  ['癸', 'stem', '丁', '내가 다스리는 오행 · 음양이 같아서 → 편재'],
  ['戊', 'stem', '己', '나와 같은 오행 · 음양이 달라서 → 겁재'],
] as const)('for %s the %s %s is told as %s', (me, kind, hanja, line) => {
  const char = charOf(kind, (kind === 'stem' ? STEM_HANJA : BRANCH_HANJA).indexOf(hanja));
  expect(whyLine(char, godWhy(STEM_HANJA.indexOf(me), char))).toBe(line);
});

test.each([
  ['丙子 丁丑 甲子', ['year-month hap', 'year-day same', 'month-day hap']],
  ['甲子 丙寅 庚午 甲申', ['year-day chung', 'year-hour samhap', 'month-day samhap', 'month-hour chung']],
  ['己丑 甲子 癸卯 戊午', ['year-month hap', 'year-month stemHap', 'month-hour chung', 'day-hour stemHap']],
  ['甲子 丙寅 乙卯', []],
])('in %s the characters meet as %s', (text, expected) => {
  expect(meetings(chartOf(text)).map(({ of, rel }) => `${of.join('-')} ${rel}`)).toEqual(expected);
});

test('the lesson on combinations says so when there is none', () => {
  expect(mine('hapchung', chartOf('甲子 丙寅 乙卯'))).toContain(LEARN.ex.relNone);
});

test.each([
  ['甲寅 丙寅 甲寅 丙寅', LEARN.ex.yyMore],
  ['乙亥 丁亥 甲子 丙寅', LEARN.ex.yyEven],
  ['乙亥 丁亥 甲子', LEARN.ex.yyLess],
])('yin and yang are weighed in %s', (text, verdict) => {
  expect(mine('yinyang', chartOf(text))).toContain(verdict);
});

test('the groups of gods are counted without the day master, the fullest and the missing ones named', () => {
  expect(groupCounts(sajuOf(MINA))).toEqual([1, 2, 2, 1, 1]);
  expect(groupCounts(sajuOf({ ...MINA, timeUnknown: true }))).toEqual([1, 1, 1, 1, 1]);
  expect(mine('tengods', sajuOf(MINA))).toContain('식상·재성이 가장 많아요. ');
  expect(mine('tengods', chartOf('甲寅 丙寅 甲寅 丙寅'))).toContain(
    '비겁이 가장 많아요. 재성·관성·인성은 타고난 글자에 없어서',
  );
});

// Spring began on 4 February 2026 at 5:02 in Korea.
test.each([
  ['2026-02-03', '2025년은 乙巳(을사)년이죠. 일간에서 보면 윗글자는 편인, 아랫글자는 겁재예요.'],
  ['2026-02-04', '2026년은 丙午(병오)년이죠. 일간에서 보면 윗글자는 겁재, 아랫글자는 비견이에요.'],
])('on %s the lesson on luck names the year in force', (date, line) => {
  vi.stubEnv('TZ', 'Asia/Seoul');
  vi.setSystemTime(`${date}T09:00+09:00`);
  expect(mine('daeun', sajuOf(MINA))).toContain(line);
});

test('the first luck pillar needs a gender', () => {
  expect(mine('daeun', sajuOf(MINA))).toContain('1세 무렵부터');
  expect(mine('daeun', sajuOf(MINA), { gender: '' })).toContain(LEARN.ex.daeunNoGender);
});
