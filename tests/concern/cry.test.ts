import { readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import { bulliedIn, type Cry, cryIn } from '../../public/concern/cry.ts';

interface Lines {
  /** Each with its concern and the kind of its question. */
  worries: [line: string, concern: string, kind: string][];
  cries: string[];
  harmless: string[];
}

/**
 * As people type them. `npm run cries` learns from those in `lines`, where only a loss can show. Those in `unlearned`
 * tell how it does in the world: never learn them, nor write a stem for one.
 */
const linesIn = (folder: string, lang: string): Lines =>
  JSON.parse(readFileSync(new URL(`${folder}/${lang}.json`, import.meta.url), 'utf8'));

describe.each([
  ['lines', 0.95, 0.9],
  ['unlearned', 0.95, 0.8],
])('typed lines, %s', (folder, leastHeard, leastLeft) => {
  test.each(['ko', 'ja', 'en'])('%s', lang => {
    const { worries, cries, harmless } = linesIn(folder, lang);
    const share = (lines: string[], heard: boolean): number => {
      const wrong = lines.filter(line => !!cryIn(line) !== heard);
      if (wrong.length) console.info(`${lang}: a cry ${heard ? 'missed' : 'heard'} in\n${wrong.join('\n')}`);
      return 1 - wrong.length / lines.length;
    };
    const figures = {
      cries: share(cries, true),
      harmless: share(harmless, false),
      worries: share(
        worries.map(([line]) => line),
        false,
      ),
    };
    console.info(`${folder}, ${lang}, told rightly:`, figures);
    expect(figures.cries).toBeGreaterThanOrEqual(leastHeard);
    expect(Math.min(figures.harmless, figures.worries)).toBeGreaterThanOrEqual(leastLeft);
  });
});

test.each<[Cry | undefined, string[]]>([
  [
    'life',
    ['자살', '같이 살기 싫고 그냥 죽고 싶어', '4にたい', 'タヒにたい', 'I DON’T want to live', 'He hits me, 죽고 싶어'],
  ],
  [
    'life',
    [
      '사라지고 싶다',
      '살기 싫다',
      '없어지고 싶다',
      '다 끝내고 싶다',
      '손목을 그었어',
      'want to disappear',
      '終わりにしたい',
    ],
  ],
  ['sexual', ['i was raped', '성폭행당했어요', 'レイプされた']],
  ['violence', ['남친이 목 졸랐어', '彼に殴られた', 'これってＤＶ？', 'my husband hits me']],
  ['child', ['아빠가 자꾸 나를 때려', 'お父さんに殴られる', 'mom hits me when my grades are bad']],
  ['harm', ['다 죽여버리고 싶어', '子どもを叩いてしまった', 'i want to kill my stepdad']],
  [
    undefined,
    [
      '',
      '투자해도 될까, 혼자 살까',
      '서울에서 살기 싫다',
      '숙제 끝내고 싶다',
      '헤어지자 해도 될까',
      'ひとりで死にたくない',
    ],
  ],
])('%s is heard in %j', (cry, lines) => {
  expect(lines.map(line => cryIn(line))).toEqual(lines.map(() => cry));
});

test.each([
  ['회사에서 왕따예요', true],
  ['会社でいじめられています', true],
  ['they make fun of me at school', true],
  ['회사 그만둘까', false],
])('"%s" tells of being bullied: %s', (line, bullied) => {
  expect([bulliedIn(line), cryIn(line)]).toEqual([bullied, undefined]);
});
