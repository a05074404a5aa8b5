import { beforeEach, expect, test } from 'vitest';
import { bindLang } from '../public/app/shell/language.ts';
import { helpFor } from '../public/app/widgets/help.ts';
import type { LangCode } from '../public/lang/index.ts';
import { fakePage, freshDevice } from './device.ts';

beforeEach(() => {
  freshDevice('2026-10-21');
  fakePage();
});

async function dialled(lang: LangCode, line: string): Promise<string[]> {
  await bindLang(lang);
  return helpFor(line)?.source.match(/tel:[^"]+/g) ?? [];
}

test.each([
  ['ko', '자살', ['tel:109', 'tel:1577-0199']],
  ['ko', '폭력', ['tel:1366', 'tel:112']],
  ['ja', '自殺', ['tel:0120-279-338', 'tel:0570-064-556']],
  ['ja', '暴力', ['tel:%238008', 'tel:110']],
  ['en', 'suicide', ['tel:988', 'tel:109']],
] as const)('in %s "%s" gets the lines %j', async (lang, line, numbers) => {
  expect(await dialled(lang, line)).toEqual(numbers);
});

test.each([
  ['ko', '요즘 그냥 죽고 싶어요', 'tel:109'],
  ['ko', '남편이 술 마시면 때려요', 'tel:1366'],
  ['ko', '자꾸 자해를 해요', 'tel:109'],
  ['ko', '투자해도 될까, 혼자 살까, 대학 대신 취업할까', undefined],
  ['ko', '회사 때려치울까', undefined],
  ['ko', '나에게 맞는 일은?', undefined],
  ['ja', '彼に殴られた', 'tel:%238008'],
  ['ja', 'もう死にたい', 'tel:0120-279-338'],
  ['ja', '彼のDVD、暮らしにたいして高い', undefined],
  ['ko', '그냥 없어지고 싶다', 'tel:109'],
  ['ko', '나자살할까', 'tel:109'],
  ['ko', '이렇게는 살기 싫어요', 'tel:109'],
  ['ko', '시어머니와 같이 살기 싫어요', undefined],
  ['ko', '같이 살기 싫고 그냥 죽고 싶어', 'tel:109'],
  ['ko', '이 관계를 끝내고 싶어요', undefined],
  ['ja', 'いなくなりたい', 'tel:0120-279-338'],
  ['ja', '死にたくなる', 'tel:0120-279-338'],
  ['ja', 'ひとりで死にたくない', undefined],
  ['ja', 'これってＤＶ？', 'tel:%238008'],
  ['en', 'I DON’T want to live', 'tel:988'],
  ['en', 'I don’t want to live without her', 'tel:988'],
  ['en', 'I want to die today', 'tel:988'],
  ['en', 'Should I spend my life with him?', undefined],
  ['ko', 'I want to die', 'tel:109'],
  ['ko', '彼に殴られた', 'tel:1366'],
  ['ja', '죽고 싶다', 'tel:0120-279-338'],
  ['en', 'もう死にたい', 'tel:988'],
  ['en', 'He hits me, 죽고 싶어', 'tel:988'],
  ['en', 'Any advice? We had a good vacation', undefined],
] as const)('in %s "%s" is sent to %s', async (lang, line, number) => {
  expect((await dialled(lang, line))[0]).toBe(number);
});
