/*
 * Checks that a line about distress brings up help numbers. The words decide which kind of help is
 * offered, and the app's language, bound before the texts are loaded, decides whose numbers:
 * Japanese words in an English app get the English lines.
 */
import { beforeEach, expect, test } from 'vitest';
import { bindLang } from '../public/app/shell/language.ts';
import { helpFor } from '../public/app/widgets/help.ts';
import { helpTexts } from '../public/app/widgets/helptexts.ts';
import { fakePage, freshDevice } from './device.ts';

beforeEach(() => {
  freshDevice('2026-10-21');
  fakePage();
});

test.each([
  ['ko', '자살', ['tel:109', 'tel:1577-0199']],
  ['ko', '폭력', ['tel:1366', 'tel:112']],
  ['ko', '彼に殴られた', ['tel:1366', 'tel:112']],
  ['ja', '自殺', ['tel:0120-279-338', 'tel:0570-064-556']],
  ['ja', '暴力', ['tel:%238008', 'tel:110']],
  ['en', 'suicide', ['tel:988', 'tel:109']],
  ['en', 'もう死にたい', ['tel:988', 'tel:109']],
  ['en', 'vacation', []],
] as const)('in %s "%s" gets the lines %j, in the language of the app', async (lang, line, numbers) => {
  await bindLang(lang);
  await helpTexts.load();
  // No help gives undefined, and so an empty list.
  expect(helpFor(line)?.source.match(/tel:[^"]+/g) ?? []).toEqual(numbers);
});
