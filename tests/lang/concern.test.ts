/*
 * Checks the texts on ten concerns in Korean and Japanese with one set of tests. The modules of a
 * language are spread into one pack, and `describe.each` runs the tests on each pack with that
 * language's own limits and patterns. `CONCERNS` gives the order in which questions and options
 * are visited, so the expected lists depend on it. Other tests hold the keywords against `cnNorm`
 * and the catalogue against `cnAllList`.
 */
import { describe, expect, test } from 'vitest';
import { CN_EXTRA, CONCERNS, cnAllList, cnNorm } from '../../public/concern.ts';
import * as jaAnswers from '../../public/lang/ja_concern_answers.ts';
import * as jaCatalogue from '../../public/lang/ja_concern_catalogue.ts';
import * as jaReading from '../../public/lang/ja_concern_reading.ts';
import * as jaReport from '../../public/lang/ja_concern_report.ts';
import * as jaWords from '../../public/lang/ja_concern_words.ts';
import * as jaTemper from '../../public/lang/ja_temper.ts';
import * as jaRoom from '../../public/lang/ja_vmchat.ts';
import * as koAnswers from '../../public/lang/ko_concern_answers.ts';
import * as koCatalogue from '../../public/lang/ko_concern_catalogue.ts';
import { CN_CHAT } from '../../public/lang/ko_concern_chat.ts';
import * as koReading from '../../public/lang/ko_concern_reading.ts';
import * as koReport from '../../public/lang/ko_concern_report.ts';
import * as koWords from '../../public/lang/ko_concern_words.ts';
import * as koTemper from '../../public/lang/ko_temper.ts';
import * as koRoom from '../../public/lang/ko_vmchat.ts';

/**
 * Where two modules export the same name, the later one in the spread wins.
 */
const ko = { ...koAnswers, ...koCatalogue, ...koReading, ...koReport, ...koWords, ...koTemper, ...koRoom };
const ja = { ...jaAnswers, ...jaCatalogue, ...jaReading, ...jaReport, ...jaWords, ...jaTemper, ...jaRoom };

describe.each([
  { lang: 'ko', pack: ko, flow: /때예요\.$/, longest: 120, helpLines: /1366.*112/ },
  { lang: 'ja', pack: ja, flow: /^(?!.*(?:日|月|年|時期)(?:です|に|は)).*。$/, longest: 110, helpLines: /#8008.*110/ },
])('the texts on concerns in $lang', ({ pack, flow, longest, helpLines }) => {
  const { CN_ANSWERS, CN_CATALOGUE, CN_READING, CN_REPORT, CN_WORDS, TEMPER, VMQ } = pack;

  test('ask their four questions by kind', () => {
    // A question of kind `grp` is shown by its group, with `pre` behind a plus: `jae` with `money`
    // becomes `jae+money`. The rows follow `CONCERNS`, so the fourth is `breakup` and the eighth
    // `wealth`. Tests below pick questions by index, so a changed order here moves their targets
    // too.
    const kinds = CONCERNS.map(key =>
      CN_ANSWERS.products[key].qs
        .map(one => (one.k === 'grp' ? `${one.g}${one.pre ? `+${one.pre}` : ''}` : one.k))
        .join(' '),
    );
    expect(kinds).toEqual([
      'can when can how',
      'when can who where',
      'when can who how',
      'can can when how',
      'can when how job',
      'can when study how',
      'can when bi jae',
      'can when jae+money can',
      'can when dir can',
      'can when others bi+stress',
    ]);
  });

  test('answer briefly, and say nothing twice', () => {
    const answers = Object.values(CN_ANSWERS.products).flatMap(({ qs }) => qs.flatMap(({ a }) => Object.values(a)));
    const rows = Object.values(CN_READING.CG).flat();
    expect(answers.filter(text => text.length > longest)).toEqual([]);
    // Only the first text of a row has to fit the pattern. The Japanese one also refuses a day,
    // month, year or period followed directly by です, に or は.
    expect(rows.filter(([first]) => !flow.test(first))).toEqual([]);
    const all = [...answers, ...rows.flat()];
    // Answers and rows are pooled, so a sentence may not occur in both either.
    expect(new Set(all).size).toBe(all.length);
  });

  test('carry the help lines where a couple is in trouble', () => {
    const { breakup } = CN_ANSWERS.products;
    // Index 1 is the second question in both tables. The pattern wants both numbers in this order
    // and without a line break between them.
    const texts = [
      CN_REPORT.products.breakup.close,
      ...Object.values(breakup.qs[1].a),
      ...VMQ.fu.breakup[1].opts.map(([, line]) => line),
    ];
    for (const text of texts) expect(text).toMatch(helpLines);
  });

  test('name who helps with debt and with harassment, however good the luck', () => {
    const { wealth, jobchange } = CN_ANSWERS.products;
    // One pattern serves both languages. Every answer to the question is tested, so the favourable
    // ones must name the help as well.
    for (const text of Object.values(wealth.qs[0].a)) expect(text).toMatch(/신용회복위원회|法テラス/);
    for (const text of Object.values(jobchange.qs[2].a)) expect(text).toMatch(/1350|総合労働相談/);
  });

  test('have 64 options, of which 13 name the best month', () => {
    const options = CONCERNS.flatMap(key =>
      VMQ.fu[key].flatMap(({ opts }, n) => opts.map(([, line], v) => ({ place: `${key} ${n + 1}.${v + 1}`, line }))),
    );
    expect(options).toHaveLength(64);
    expect(
      options
        .filter(({ line }) => line.includes('{m}'))
        .map(({ place }) => place)
        .join(', '),
    ).toBe(
      'reunion 1.1, reunion 1.2, newlove 1.1, newlove 2.1, marriage 1.1, marriage 1.3, breakup 2.2, jobchange 1.2, exam 1.2, startup 1.2, wealth 1.3, move 1.2, people 1.2',
    );
  });

  test('have only keywords that a line in normal form can hold', () => {
    const { kwc, sure, near, kw } = CN_WORDS;
    const lists = [kwc, sure, near, kw].flatMap(table => Object.values(table).flat());
    lists.push(...Object.values(CN_READING.xq).map(([, words]) => words));
    // Each list is one string of words parted by blanks. Without the trim a leading blank would
    // yield an empty word, and an empty list still does, which the next line reports.
    const words = lists.flatMap(list => list.trim().split(/\s+/));
    // A word that `cnNorm` would change, other than in its case, can't occur in a line that went
    // through `cnNorm`, so it would never be found.
    expect(words.filter(word => !word || cnNorm(word) !== word.toLowerCase())).toEqual([]);
  });

  test('put every report into the all-in-one once', () => {
    // Sorting makes the order irrelevant, but a report listed twice still fails because the
    // lengths differ.
    expect(cnAllList(CN_CATALOGUE.groups).sort()).toEqual([...CONCERNS, 'match', 'newyear'].sort());
    expect(Object.keys(CN_CATALOGUE.extra)).toEqual(CN_EXTRA);
  });

  test('can be told apart and taken apart by the reports', () => {
    // Only keys with a small `s` before a capital count as titles here.
    const titles = Object.entries(CN_REPORT.T).flatMap(([key, title]) => (/^s[A-Z]/.test(key) ? [title] : []));
    expect(new Set(titles).size).toBe(13);
    expect(TEMPER.DM.map(({ phrase }) => phrase.split(' — ').length)).toEqual(Array(10).fill(2));
    // From 2 and 5 the text must name the 3 that remain; with nothing left it must not speak of 0.
    expect(CN_REPORT.T.partnerCnt(2, 5)).toContain('3');
    expect(CN_REPORT.T.partnerCnt(5, 5)).not.toContain('0');
  });
});

test("the cat's name takes the particle of a vowel", () => {
  // Korean takes 가 after a vowel and 이 after a consonant. The text is a fixed string, so another
  // name may need another particle.
  expect(CN_CHAT.typing).toBe('Velmo가 사주를 살펴보는 중…');
});
