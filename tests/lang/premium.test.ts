/*
 * Checks the New-Year texts of three languages for the joints where other sentences and reports
 * take them up. The shared cases run once per language; after them come forms peculiar to Japanese
 * and English, and the Korean book. Offending texts are gathered into lists that must be empty.
 */
import { describe, expect, test } from 'vitest';
import { PREM as en } from '../../public/lang/en_premium.ts';
import { PREM as ja } from '../../public/lang/ja_premium.ts';
import { EASY } from '../../public/lang/ko_book_easy.ts';
import { PREM as ko } from '../../public/lang/ko_premium.ts';

/**
 * Numbers and other plain values are skipped; a null would throw in Object.values.
 */
const texts = (value: unknown): string[] =>
  typeof value === 'string' ? [value] : typeof value === 'object' ? Object.values(value!).flatMap(texts) : [];

describe.each(Object.entries({ ko, ja, en }))('the New-Year texts in %s', (_, PREM) => {
  test('a phrase has two halves, and what another sentence follows has no stop', () => {
    for (const { phrase } of PREM.DM) expect(phrase.split(' — ')).toHaveLength(2);
    const open = [
      Object.values(PREM.POS).map(pair => pair[1]),
      PREM.GOD.map(pair => pair[0]),
      PREM.EL.map(el => el.nature),
    ];
    expect(open.flat().filter(text => /[.。]$/.test(text))).toEqual([]);
  });

  test('what other reports quote of any year names no year, and no reading stands twice', () => {
    // `why` is left out before the search, so it alone in a Y27 entry may name the year.
    const anyYear = texts([PREM.MG, PREM.Y27.map(({ why, ...rest }) => rest)]);
    expect(anyYear.filter(text => /2027|[丁未]/.test(text))).toEqual([]);
    // Texts of 24 characters or fewer may repeat.
    const readings = texts(PREM).filter(text => text.length > 24);
    expect(readings.filter((text, i) => readings.indexOf(text) !== i)).toEqual([]);
  });

  test('the dates of the months are the same in every language', () => {
    // Takes the last number in the text, whatever the language writes after it.
    const days = PREM.MONTHS.map(([, start]) => Number(/(\d+)\D*$/.exec(start)![1]));
    expect(days).toEqual([4, 6, 5, 6, 6, 7, 8, 8, 8, 8, 7, 6]);
  });
});

test('each language has its own forms', () => {
  const head = (read: string) => ja.cellLine(['年干', ''], '甲', read, '', '', '', '')[0];
  // A reading that is empty or equal to the character adds no brackets.
  expect(['甲', '', 'きのえ'].map(head)).toEqual(['年干 甲', '年干 甲', '年干 甲（きのえ）']);
  expect([0, 1, 2].map(n => /appears?/.exec(en.starLine.f(n))![0])).toEqual(['appear', 'appears', 'appear']);
  expect(en.letter('Jun', 'A lamp — the one', 'a, b, and c', 'May')[1]).toContain('“a lamp.”');
});

test('the book has no questions for the months and the closing chapter, and names its reader in each portrait', () => {
  // Positions count from 0, so the empty boxes are the eighth and the tenth.
  for (const boxes of [EASY.think, EASY.more])
    expect(boxes.flatMap((box, i) => (box.length ? [] : [i]))).toEqual([7, 9]);
  for (const { s } of EASY.me) expect(s).toContain('{n}');
});
