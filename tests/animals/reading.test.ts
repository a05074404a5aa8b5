/*
 * Checks how an animal's record becomes text: the address is parsed, then summary, tip, fields,
 * years, answers and cautions are picked from a language pack. The expected values point into the
 * packs themselves, so most wording can change freely while the choice of entry stays fixed. Other
 * tests compare literal words to check grammar in Korean, Japanese and English.
 */
import { beforeEach, expect, test } from 'vitest';
import { luckyRes } from '../../public/app/animals/draw.ts';
import { ttiNow } from '../../public/app/animals/period.ts';
import {
  answersOf,
  cautionsOf,
  fieldsOf,
  parseTti,
  summaryOf,
  tipOf,
  yearsOf,
} from '../../public/app/animals/reading.ts';
import * as enPack from '../../public/lang/en.ts';
import * as enTti from '../../public/lang/en_tti.ts';
import * as jaPack from '../../public/lang/ja.ts';
import * as jaTti from '../../public/lang/ja_tti.ts';
import * as koPack from '../../public/lang/ko.ts';
import * as koTti from '../../public/lang/ko_tti.ts';
import { freshDevice } from '../device.ts';

/**
 * The reading functions take one object, so each language's general pack and its animal texts are
 * merged.
 */
const ko = { ...koPack, ...koTti };
const ja = { ...jaPack, ...jaTti };
const en = { ...enPack, ...enTti };
const { TTI2, TTI3, TTIY, LUCKY, ZODIAC, LUCK } = ko;
const [DRAGON, SNAKE] = [4, 5];

// A day of the dog.
beforeEach(() => freshDevice('2026-11-20'));

// Bad input never fails: a word reads as animal 0, 14 is held to 11, an unknown period becomes
// today, and whatever follows the number or the period is ignored.
test.each([
  ['5', 5, 'today'],
  ['abc', 0, 'today'],
  ['14-week', 11, 'week'],
  ['3-year', 3, 'today'],
  ['7x-month-more', 7, 'month'],
])('reads the address %s', (argument, animal, period) => {
  expect(parseTti(argument)).toEqual({ animal, period });
});

test('picks the snake’s texts by the seeds of the day', () => {
  const record = ttiNow(SNAKE, 'today');
  expect(Object.values(summaryOf(ko, record))).toEqual(TTI2.sum.normal[2]);
  expect(tipOf(ko, record)).toBe(TTI2.tip('초록', 3, '동쪽', TTI2.items[0][2], TTI2.foods[0][2]));
  expect(fieldsOf(ko, record)[4]).toEqual({
    field: 'study',
    score: 65,
    line: LUCK.study.normal[1],
    more: LUCK.study.normal[0],
    tip: LUCK.study.tip.normal,
  });
  // Entry 4 is the year 2013, whose age of 13 falls in band 1 and so takes its line from the
  // second age group.
  expect(yearsOf(ko, record, 2026)[4]).toEqual({
    year: 2013,
    score: 74,
    line: TTIY.GOD[7]('오늘')[1],
    ageLine: TTIY.AGE[1][0],
  });
});

test('answers each question by the level of its field', () => {
  // The three scores sit on the edges of the levels: 80 is good, 62 normal and 61 caution, which
  // select answers 0, 1 and 2 in turn.
  const record = { ...ttiNow(SNAKE, 'today'), cats: { total: 70, love: 80, money: 62, career: 61 } };
  const answers = answersOf(ko, record).map(({ answer }) => answer);
  expect(answers.slice(0, 3)).toEqual([TTI3.qa[0][2][0], TTI3.qa[1][2][1], TTI3.qa[2][2][2]]);
});

test('warns of a clash first, and only for a single day', () => {
  expect(cautionsOf(ko, ttiNow(SNAKE, 'today'))).toEqual([TTI3.weak('연애'), TTI3.pool[10], TTI3.pool[3]]);
  const record = ttiNow(DRAGON, 'today');
  expect(cautionsOf(ko, record)).toEqual([TTI3.chung('용', '개'), expect.any(String), TTI3.pool[11]]);
  // The month is given the day's clashing pillar on purpose, so only its period can keep the
  // warning away.
  const month = { ...ttiNow(DRAGON, 'month'), pillar: record.pillar };
  expect(cautionsOf(ko, month)).not.toContain(TTI3.chung('용', '개'));
});

// Korean particles must follow the new noun: 하루 ends in a vowel and takes 가, 를 and 는, 한 달 ends in
// a consonant and takes 이, 을 and 은. After ㄹ the ending 로 stays as it is.
test.each([
  [
    ko,
    '좋은 하루예요. 하루가 하루를 하루는 하루로 하루의',
    '한 달',
    '좋은 한 달이에요. 한 달이 한 달을 한 달은 한 달로 한 달의',
  ],
  [ko, '좋은 하루예요. 하루가 하루를', '한 주', '좋은 한 주예요. 한 주가 한 주를'],
  [ja, 'いい一日です。', 'ひと月', 'いいひと月です。'],
  [en, 'A day like today, all day.', 'week', 'A week like today, all week.'],
])('says a day’s summary of a longer time (%#)', (texts, day, unit, longer) => {
  expect(texts.TTI2.stretch(day, unit)).toBe(longer);
});

test.each([
  [ko, '한 주', '한 달'],
  [ja, '一週間', 'ひと月'],
  [en, 'week', 'month'],
])('every headline names its span (%#)', (texts, week, month) => {
  const headlines = Object.values(texts.TTI2.sum).flatMap(pairs => pairs.map(([headline]) => headline));
  // A headline without a word for the span would still speak of a day, or of no time at all, in a
  // week's reading.
  expect(headlines.filter(headline => !headline.match(texts.FMT.unitRe))).toEqual([]);
  expect(summaryOf(texts, ttiNow(SNAKE, 'week')).headline).toContain(week);
  expect(summaryOf(texts, ttiNow(SNAKE, 'month')).headline).toContain(month);
  // Questions must keep one order in all three languages.
  expect(texts.TTI3.qa.map(([field]) => field)).toEqual(TTI3.qa.map(([field]) => field));
});

test('words and endings follow each language', () => {
  expect([ko, ja, en].map(({ TTI2, NAMES }) => TTI2.name(NAMES.animals[0]!))).toEqual(['쥐띠', 'ねずみ年', 'Rat']);
  expect([1984, 2008].map(TTIY.yr)).toEqual(['84년생', '08년생']);
  expect([1, 2].map(en.ZODIAC.met)).toEqual(['Met 1 time', 'Met 2 times']);
  expect(TTI2.tip('노랑', 5, '가운데', '컵', '나물')).toContain('가운데예요. 컵을 곁에 두고, 나물로 기운을');
  expect(TTI2.tip('초록', 3, '동쪽', '향초', '김밥')).toContain('동쪽이에요. 향초를 곁에 두고, 김밥으로 기운을');
  expect([TTI2.collected('뱀', 3), ZODIAC.todayAnimal('뱀')]).toEqual([
    '오늘의 12간지 「뱀」을 만났어요! (3/12)',
    '오늘의 12간지는 「뱀」이에요',
  ]);
  // Only the opening up to the word 뜻 is compared, enough to see 은 after a consonant and 는 after a
  // vowel.
  expect(['오늘', '이번 주'].map(word => TTIY.GOD[0](word)[0]!.split(' 뜻')[0])).toEqual(['오늘은', '이번 주는']);
});

test('draws a person’s lucky things from the element, the date and the id', () => {
  expect(luckyRes(ko, { element: 3, numIdx: 1 }, '2026-11-20', 'p1')).toEqual({
    el: 3,
    number: '9, 24',
    color: '하양',
    dir: '서쪽',
    food: TTI2.foods[3][0],
    item: TTI2.items[3][1],
    time: LUCKY.times[0],
    place: LUCKY.places[3][1],
    word: LUCKY.words[5],
  });
});
