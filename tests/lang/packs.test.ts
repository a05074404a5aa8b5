/*
 * Holds the Korean, Japanese and English packs to one structure and to the limits that the screens
 * set. Korean is the reference where structures are compared; other cases run once per language on
 * length, repetition, sentence count or wording. Most cases collect the offending texts and expect
 * an empty list, so a failure prints the texts themselves. One case reads the source files instead
 * of the loaded packs.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import * as en from '../../public/lang/en.ts';
import * as ja from '../../public/lang/ja.ts';
import * as ko from '../../public/lang/ko.ts';

const PACKS = { ko, ja, en };
const LANGS = ['ko', 'ja', 'en'] as const;

type Texts = Record<string, unknown>;
/**
 * Arrays pass this check too. `shape` therefore asks for arrays first, while `texts` relies on it
 * to walk lists and records alike through Object.values.
 */
const isRecord = (value: unknown): value is Texts => typeof value === 'object' && value !== null;

/** Keys and list lengths, with the kind of value in place of each text. */
const shape = (value: unknown): unknown =>
  Array.isArray(value)
    ? value.map(shape)
    : isRecord(value)
      ? Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, shape(inner)]))
      : typeof value;

/** All texts within a value. */
const texts = (value: unknown): string[] => (isRecord(value) ? Object.values(value).flatMap(texts) : [String(value)]);

/**
 * A Latin stop ends a sentence only before white space, so "3.5" stays whole, while a full-width
 * stop ends one by itself: "あ。い。" gives two. The filter drops the empty piece left by an empty
 * text or a trailing space.
 */
const sentencesOf = (text: string) => text.split(/(?<=[.?!])\s|(?<=[。？！])/).filter(Boolean);

test.each([
  'ELEMENT_INFO',
  'DAY_MASTER',
  'DAY',
  'MONTH',
  'YEAR',
  'BRANCH_LINE',
  'CAT_NAMES',
  'CAT_SHORT',
  'LUCK',
  'GOD_KEYWORD',
] as const)('%s has the same entries in every language', section => {
  // The order of keys is not compared, but list lengths and the kind of each value are.
  expect(shape(PACKS.ja[section])).toEqual(shape(PACKS.ko[section]));
  expect(shape(PACKS.en[section])).toEqual(shape(PACKS.ko[section]));
});

test('the lucky numbers are those of the River Chart in every language', () => {
  for (const lang of LANGS) {
    const numbers = PACKS[lang].ELEMENT_INFO.map(({ nums }) => nums);
    // One pair for each element, in the order wood, fire, earth, metal, water; the second number
    // is the first plus five.
    expect(numbers).toEqual([
      [3, 8],
      [2, 7],
      [5, 10],
      [4, 9],
      [1, 6],
    ]);
  }
});

/** Characters with spaces that still fit their place on the screen. */
const LONGEST = {
  ko: { title: 12, text: 70, tip: 35, line: 55 },
  ja: { title: 12, text: 60, tip: 35, line: 50 },
  en: { title: 24, text: 125, tip: 70, line: 100 },
};

test.each(LANGS)('no reading in %s is empty or too long', lang => {
  const { DAY, MONTH, YEAR, LUCK } = PACKS[lang];
  const readings = [DAY, MONTH, YEAR].flatMap(table => Object.values(table));
  const lucks = Object.values(LUCK);
  const most = LONGEST[lang];
  // Texts under four characters count as empty. Returning the misfits rather than a boolean shows
  // them in the failure.
  const fits = (all: string[], longest: number) =>
    expect(all.filter(text => text.length < 4 || text.length > longest)).toEqual([]);
  fits(
    readings.map(({ title }) => title),
    most.title,
  );
  fits(
    readings.map(({ text }) => text),
    most.text,
  );
  // The tip of a LUCK entry is itself a record of texts, unlike the single tip of a reading.
  fits([...readings.map(({ tip }) => tip), ...lucks.flatMap(({ tip }) => Object.values(tip))], most.tip);
  fits(
    lucks.flatMap(({ good, normal, caution, watch }) => [good, normal, caution, watch].flat()),
    most.line,
  );
});

test.each(LANGS)('no sentence in %s is read twice', lang => {
  const { DAY_MASTER, DAY, MONTH, YEAR, BRANCH_LINE, LUCK } = PACKS[lang];
  const portraits = DAY_MASTER.map(({ text }) => text);
  const sentences = texts([portraits, DAY, MONTH, YEAR, BRANCH_LINE, LUCK]).flatMap(sentencesOf);
  // Without a minimum, a selection that came out empty would pass the check for repeats.
  expect(sentences.length).toBeGreaterThan(250);
  // indexOf finds the first place of a sentence, so just the later copies remain in the list.
  expect(sentences.filter((sentence, i) => sentences.indexOf(sentence) !== i)).toEqual([]);
});

test('Japanese and English texts hold no Hangul', () => {
  // The path is relative, so the run must start at the project root. Only names beginning with ja_
  // or en_ are read, and as raw source, so Hangul in a comment fails as well.
  const files = readdirSync('public/lang').filter(file => /^(ja|en)_/.test(file));
  expect(files).toContain('ja_fortunes.ts');
  expect(files.filter(file => /\p{Script=Hangul}/u.test(readFileSync(`public/lang/${file}`, 'utf8')))).toEqual([]);
});

test('the texts on precision keep their counts', () => {
  const counts = LANGS.map(lang => {
    const { badges, cmp, why, src, home, line } = PACKS[lang].TRUST;
    // The home screen opens with the same line that stands alone elsewhere in TRUST.
    expect(home[0]).toBe(line);
    return [badges, cmp, why, src, home].map(list => list.length);
  });
  expect(counts).toEqual([
    [4, 6, 6, 6, 5],
    [4, 6, 6, 5, 4],
    [4, 6, 6, 5, 4],
  ]);
});

test.each(LANGS)('every menu in %s has search words, apart from the list of all', lang => {
  const sections = Object.entries<unknown>(PACKS[lang]);
  // Merges the sections whose export name matches into one record; on equal keys the later section
  // wins.
  const menu = (names: RegExp): Texts =>
    Object.assign({}, ...sections.filter(([name]) => names.test(name)).map(([, section]) => section));
  // The pattern takes MENU and names such as MENU_X but not MENU_KEYS, which would otherwise count
  // search words as labels. `all` is taken out because it needs no search words.
  const { all, ...labels } = menu(/^MENU(_(?!KEYS)|$)/);
  const words = menu(/^MENU_KEYS/);
  expect(Object.keys(words).sort()).toEqual(Object.keys(labels).sort());
  // Words must be parted by single spaces, with none at either end; an empty text fails too.
  expect(texts(words).filter(text => !/^\S+( \S+)*$/.test(text))).toEqual([]);
});

/** Words that tie a text to a length of time (`span`), or to the present (`now`). */
const SPANS = {
  ko: { span: /오늘|내일|하루|이번 달|올해/, now: /오늘|이번 달|올해/ },
  ja: { span: /今日|明日|一日|今月|今年/, now: /今日|今月|今年/ },
  en: { span: /\b(today|tonight|tomorrow|week|month|year)\b/i, now: /\b(today|this (month|year))\b/i },
};

test.each(LANGS)('category lines in %s serve any period, and period readings any date', lang => {
  const { DAY, MONTH, YEAR, BRANCH_LINE, LUCK } = PACKS[lang];
  const { span, now } = SPANS[lang];
  // LUCK and BRANCH_LINE may name no length of time at all, whereas the period readings below may
  // name their own length but not the present one.
  expect(texts([LUCK, BRANCH_LINE]).filter(text => span.test(text))).toEqual([]);
  expect(texts([DAY, MONTH, YEAR]).filter(text => now.test(text))).toEqual([]);
});

test.each(LANGS)('readings in %s have two sentences, since other screens quote the first alone', lang => {
  const { DAY_MASTER, DAY, MONTH, YEAR, BRANCH_LINE, BRIEFX } = PACKS[lang];
  const readings = [DAY_MASTER, DAY, MONTH, YEAR].flatMap(table => Object.values(table).map(({ text }) => text));
  expect(texts([readings, BRANCH_LINE, BRIEFX.meet]).filter(text => sentencesOf(text).length !== 2)).toEqual([]);
});

test.each([
  ['ko', ['금전운(80점)과 대인운(78점)', '2와 7', '목', '목, 화, 수', '3월과 5월']],
  ['ja', ['금전운(80점)と대인운(78점)', '2と7', '목', '목、화、수', '3月と5月']],
  ['en', ['금전운(80점) and 대인운(78점)', '2 and 7', '목', '목, 화, and 수', 'March and May']],
] as const)('%s lists things as its sentences do', (lang, expected) => {
  const { FMT } = PACKS[lang];
  // The Korean particle follows the last sound, even inside brackets: 점 takes 과, 2 (이) takes 와. A
  // single entry comes back unchanged, and English sets a comma before "and" from three entries
  // on.
  const lists = [['금전운(80점)', '대인운(78점)'], ['2', '7'], ['목'], ['목', '화', '수']].map(FMT.list);
  expect([...lists, FMT.months([3, 5])]).toEqual(expected);
});
