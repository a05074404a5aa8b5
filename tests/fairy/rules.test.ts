/*
 * Checks how a fairy grows, which one suits a chart, and what she says. Numbers and stored records
 * go in as tables of cases, and the lines that come out are compared with the language's own
 * texts. Each test starts on a fresh device with Korean bound and its fairy texts loaded. A test
 * in another language has to call `speak` again before it asks for a line.
 */
import { beforeEach, expect, test } from 'vitest';
import { FAIRIES, fairyRec, fairyStage, growth } from '../../public/app/fairy/fairies.ts';
import { fairyDay, fairyLine, fyMemLine, fyReply } from '../../public/app/fairy/lines.ts';
import { fairyCur, loveOf } from '../../public/app/fairy/record.ts';
import { fairyTexts } from '../../public/app/fairy/texts.ts';
import { bindLang } from '../../public/app/shell/language.ts';
import { data } from '../../public/app/shell/state.ts';
import type { LangCode } from '../../public/lang/index.ts';
import { FYPOS, VELMO } from '../../public/lang/ko_cat.ts';
import { FAIRY, FYCHK } from '../../public/lang/ko_fairy.ts';
import { fakePage, freshDevice } from '../device.ts';

/**
 * The language comes first, so that the texts loaded after it are those of that language.
 */
async function speak(code: LangCode): Promise<void> {
  await bindLang(code);
  await fairyTexts.load();
}

// Returning the promise makes the runner wait for the texts. The page must be faked before that,
// because `bindLang` writes to it.
beforeEach(() => {
  freshDevice('2026-10-21');
  fakePage();
  return speak('ko');
});

const ara = FAIRIES[4];

test.each([
  [0, 0, 0, 30],
  [29, 0, 97, 1],
  [30, 1, 0, 60],
  [89, 1, 98, 1],
  [90, 2, 0, 120],
  [105, 2, 13, 105],
  [209, 2, 99, 1],
  [210, 3, 100, 0],
  [999, 3, 100, 0],
])('affection %i is stage %i at %i percent, with %i to go', (love, stage, percent, missing) => {
  // Stages begin at 30, 90 and 210, and the percentage is that of the current stage, rounded: 105
  // is 15 of the 120 points from 90 to 210, or 12.5, shown as 13. The last stage is full and lacks
  // nothing.
  expect([fairyStage(love), growth(love)]).toEqual([stage, { percent, missing }]);
});

test.each([
  [[1, 2, 2, 1, 2], 'chorong'],
  [[2, 2, 0, 2, 2], 'nuri'],
  [[3, 2, 1, 2, 0], 'ara'],
])('a chart with %j is recommended %s', (elements, id) => {
  // The element the chart has least of decides. Where wood and metal are equally few, the first in
  // order wins.
  expect(fairyRec({ elements }).id).toBe(id);
});

test('an unknown pick is no fairy, and damaged affection is none', () => {
  // `Object.assign` gets a record past the types that could not be written directly, as a damaged
  // save might hold.
  Object.assign(data, { fairy: { pick: 'nobody', love: { ara: 'much' } } });
  expect([fairyCur(), loveOf(ara)]).toEqual([undefined, 0]);
});

test.each([
  [1, 1, 2],
  [1, 2, 0],
  [12, 31, 1],
])('on %i/%i she says line %i', (m, d, line) => {
  expect(fairyLine(ara, { y: 2026, m, d })).toBe(FAIRY.LIST.ara.lines[line]);
});

test('water feeds wood, is fed by metal, and is strange to fire and earth', () => {
  const { same, gen, genMe, other } = FAIRY.dayLine;
  // The numbers stand for wood, fire, earth, metal and water, in that order.
  const lines = [0, 1, 2, 3, 4].map(element => fairyDay(ara, element));
  expect(lines).toEqual([gen('목'), other('화'), other('토'), genMe('금'), same('수')]);
});

const { bad, good, note } = FYCHK.MEM;

// Good news goes before the quoted note and sympathy after it. A note about wanting to die is not
// quoted, and even on a day marked good it gets the line for a bad one. Long notes are cut at 30
// characters, with an emoji as one although it takes two units in a string, and at a word's end
// where there is one.
test.each([
  [undefined, ''],
  [{ v: 2, t: '' }, ''],
  [{ v: 2, t: '산책' }, note('산책')],
  [{ v: 3, t: '' }, bad],
  [{ v: 4, t: '야근' }, `${note('야근')} ${bad}`],
  [{ v: 1, t: '합격' }, `${good} ${note('합격')}`],
  [{ v: 1, t: '죽고 싶다' }, bad],
  [{ v: 2, t: '🌧'.repeat(45) }, note(`${'🌧'.repeat(30)}…`)],
  [
    { v: 2, t: '회의가 길어져서 저녁도 못 먹고 밤늦게까지 야근, 새벽에야 집에 왔어요' },
    '어제 들려준 「회의가 길어져서 저녁도 못 먹고 밤늦게까지 야근…」이라는 말, 기억하고 있어요.',
  ],
])('what she remembers of %j', (yesterday, line) => {
  expect(fyMemLine(yesterday)).toBe(line);
});

test.each([
  [80, 0],
  [79, 1],
  [62, 1],
  [61, 2],
])('her reply before a day of %i points', (score, outlook) => {
  // Fairy, mood and date are fixed, so only the middle sentence changes: from 80 points the first
  // outlook, from 62 the second, below that the third.
  expect(fyReply(ara, 1, { y: 2026, m: 3, d: 5 }, score)).toBe(
    `${FYCHK.REPLY[1][0]} ${FYCHK.tmr[outlook]} ${FYCHK.CLOSE[4]}`,
  );
});

test('Korean endings follow the name', () => {
  // The ending depends on the last sound: 가 after the vowel of Velmo, 이 after the consonant of
  // 치즈냥.
  expect([VELMO.pick.picked('Velmo'), VELMO.pick.picked('치즈냥')]).toEqual([
    '이제 Velmo가 함께해요!',
    '이제 치즈냥이 함께해요!',
  ]);
  expect(FYPOS.reset('구름냥')).toMatch(/^구름냥을 /);
  expect(FAIRY.grew('아라', '꼬마 요정')).toBe('🎉 아라가 꼬마 요정으로 자랐어요!');
});

test.each([
  [
    'ja',
    'きのうは会議が長引いて帰りが遅くなりましたが、夕ごはんがおいしかったです',
    'きのうは会議が長引いて帰りが遅くなりましたが',
  ],
  ['en', 'Missed the bus, spilled my coffee, and still got the job', 'Missed the bus, spilled my'],
] as const)('a long note in %s is quoted up to its last whole phrase', async (code, t, quoted) => {
  await speak(code);
  // The expected text comes from `fairyTexts()`, since the imported `FYCHK` is Korean. In English
  // "coffee," would bring the quotation to 34 characters, so it stops before it. Japanese has no
  // spaces and breaks at the comma.
  expect(fyMemLine({ v: 2, t })).toBe(fairyTexts().FYCHK.MEM.note(`${quoted}…`));
});
