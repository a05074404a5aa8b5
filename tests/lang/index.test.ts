/*
 * Checks how a language is chosen and how its pack is put together: `detectLang` picks the code,
 * and `pack` lays a language over the Korean texts in the way that `merge` shows.
 */
import { expect, test } from 'vitest';
import { detectLang, merge, pack } from '../../public/lang/index.ts';

test.each([
  ['ja', ['en-US'], 'ja'],
  [null, ['fr-FR', 'en-US'], 'en'],
  [null, ['zh-Hant-TW'], 'ko'],
  [null, ['in-ID', 'ja-JP'], 'ja'],
  ['th', ['ko-KR'], 'ko'],
  [null, [], 'ko'],
])('saved %s, device %s: %s', (saved, device, code) => {
  // A saved language wins only if it is supported: `th` is passed over. Then the first supported
  // device language counts, and Korean is the last resort.
  expect(detectLang(saved, device)).toBe(code);
});

test('records merge key by key, everything else is taken whole', () => {
  const lower = { a: { x: 1, y: [1, 2, 3] }, b: 'b', c: 'c' };
  const shout = () => 'B';
  expect(merge(lower, { a: { y: [4] }, b: shout, c: null, d: /x/ })).toEqual({
    a: { x: 1, y: [4] },
    b: shout,
    c: null,
    d: /x/,
  });
  // The lower record must stay as it was, or one language would leak into the next.
  expect(lower.a.y).toEqual([1, 2, 3]);
});

test('a pack keeps the Korean entries that a language leaves out, and its own patterns', async () => {
  const ja = await pack('ja');
  expect(ja.UI.appShort).toBe('Tavik');
  expect('一日だけ'.replace(ja.FMT.unitRe, '一週間')).toBe('一週間だけ');
});
