/*
 * Checks that the book texts of the three languages have the same shape and that their small
 * wording functions fit the grammar. The Korean book is the yardstick: the others must have its
 * keys in its order.
 */
import { expect, test } from 'vitest';
import { BOOKX as en } from '../../public/lang/en_book.ts';
import { BOOKX as ja } from '../../public/lang/ja_book.ts';
import { BOOKX as ko } from '../../public/lang/ko_book.ts';

test.each([
  ['이어서', ko],
  ['続き', ja],
  ['continued', en],
])('the book that says "%s" has what the book page reads', (cont, book) => {
  expect(book.cont).toBe(cont);
  expect(Object.keys(book)).toHaveLength(82);
  expect(Object.keys(book)).toEqual(Object.keys(ko));
  expect(new Set(book.SEASON.flat().map(({ b }) => b)).size).toBe(20);
  const tones = [82, 81, 74, 73].map(book.qTone);
  // Each tone is replaced by the place of its first occurrence, which tests the bounds without
  // naming the words: 81 and 74 share a tone, 82 and 73 each have another.
  expect(tones.map(tone => tones.indexOf(tone))).toEqual([0, 1, 1, 3]);
});

test('readings and months are written as each language does', () => {
  // A reading equal to the character adds nothing, so no brackets are written.
  expect(ja.jijLine('年柱', '子', '子', '癸')).toBe('<b>年柱 子</b> — 癸');
  expect(ja.jijLine('年柱', '子', 'ね', '癸')).toContain('子（ね）');
  expect(en.monthCal(2027, 1)).toBe('January 2027');
  expect(ko.sumEl('목', 3, '수', 0)).toMatch(/^목이 .* 수가 /);
});
