import { expect, test } from 'vitest';
import { around, firstOf, type Html, html, later } from '../../public/app/shell/html.ts';

/** What stands at once, with "…" for what is left for later. */
const atOnce = ({ stretches }: Html): string =>
  stretches.map(stretch => (typeof stretch === 'string' ? stretch : '…')).join('');

const LETTERS = [...'abcde'];
const numbered = (letter: string, i: number): string => letter + i;

test.each([
  [firstOf(2, LETTERS, numbered), 'a0b1…'],
  [firstOf(5, LETTERS, numbered), 'a0b1c2d3e4'],
  [firstOf(9, LETTERS, numbered), 'a0b1c2d3e4'],
  [around('c', 1, LETTERS, numbered), '…b1c2d3…'],
  [around('a', 1, LETTERS, numbered), 'a0b1…'],
  [around('e', 0, LETTERS, numbered), '…e4'],
  [around('z', 0, LETTERS, numbered), 'a0…'],
])('a list that is seen in part keeps all its entries in order: %#', (list, seen) => {
  expect(atOnce(list)).toBe(seen);
  expect(list.source).toBe('a0b1c2d3e4');
});

test('what is left for later is escaped like the rest, however deep it lies', () => {
  const markup = html`<p>${'<'}${[html`<b>${later(() => ['&', html`<i>${later(() => '>')}</i>`])}</b>`]}</p>`;
  expect(atOnce(markup)).toBe('<p>&lt;<b>…</b></p>');
  expect(markup.source).toBe('<p>&lt;<b>&amp;<i>&gt;</i></b></p>');
});
