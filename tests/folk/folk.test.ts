import { expect, test } from 'vitest';
import { biorhythm, cyclePhase, dreamsFor } from '../../public/features.ts';
import * as en from '../../public/lang/en_folk.ts';
import * as ja from '../../public/lang/ja_folk.ts';
import * as ko from '../../public/lang/ko_folk.ts';

const hanjaOf = ({ ICHING }: typeof ko): string[] => ICHING.names.map(([, hanja]) => hanja);

test('the hexagrams stand in the order of the old mnemonic verse', () => {
  const verse =
    '乾坤屯蒙需訟師 比小畜履泰否 同人大有謙豫隨 蠱臨觀噬嗑賁 剝復无妄大畜頤 大過坎離 ' +
    '咸恒遯大壯 晉明夷家人睽 蹇解損益夬姤萃 升困井革鼎震 艮漸歸妹豐旅巽 兌渙節中孚 小過既濟未濟';
  expect(hanjaOf(ko).join('')).toBe(verse.replaceAll(' ', ''));
  expect(hanjaOf(en)).toEqual(hanjaOf(ko));
  const simplified = hanjaOf(ja).flatMap((hanja, i) => (hanja === hanjaOf(ko)[i] ? [] : i + 1));
  expect(simplified).toEqual([17, 20, 23, 34, 35, 54, 55, 63, 64]);
});

test.each([
  [en, ' A SNAKE bit my Pig\u3000', ['pig', 'snake']],
  [en, 'fl', ['flower', 'flying']],
  [en, 'newclothes', []],
  [ko, '선물', ['물']],
  [ko, '물', ['물고기', '물']],
  [ja, '死んだ夢', ['死']],
])('dream %#', ({ DREAM }, query, found) => {
  expect(dreamsFor(query, DREAM.items).map(([keyword]) => keyword)).toEqual(found);
});

test('a blank query finds every dream', () => expect(dreamsFor(' ', ko.DREAM.items)).toHaveLength(31));

test.each([
  [0, 'zero zero zero'],
  [1, 'zero zero zero'],
  [6, 'high high high'],
  [23, 'zero low low'],
])('%i days after birth the cycles are %s', (day, phases) => {
  const [before, now] = [biorhythm(0, day - 1), biorhythm(0, day)];
  expect((['p', 'e', 'i'] as const).map(cycle => cyclePhase(before[cycle], now[cycle])).join(' ')).toBe(phases);
});
