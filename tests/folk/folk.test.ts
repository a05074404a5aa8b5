/*
 * Holds the folk texts of three languages against the calculations that go with them. A hexagram
 * is known by its number, so the order of the names and the lines behind each number are checked
 * separately. dreamsFor is tried with queries in each language, and cyclePhase with biorhythm
 * values of neighbouring days.
 */
import { expect, test } from 'vitest';
import { biorhythm, cyclePhase, dreamsFor, hexagramFor } from '../../public/features.ts';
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
  // Equal names drop out as empty lists; a different one leaves its number, counted from 1.
  const simplified = hanjaOf(ja).flatMap((hanja, i) => (hanja === hanjaOf(ko)[i] ? [] : i + 1));
  expect(simplified).toEqual([17, 20, 23, 34, 35, 54, 55, 63, 64]);
});

test('every hexagram has the lines that its full name gives', () => {
  // Upper trigram, then lower, as in 水雷屯; a trigram's lines run from the bottom up.
  const names = (
    '天天 地地 水雷 山水 水天 天水 地水 水地 風天 天澤 地天 天地 天火 火天 地山 雷地 ' +
    '澤雷 山風 地澤 風地 火雷 山火 山地 地雷 天雷 山天 山雷 澤風 水水 火火 澤山 雷風 ' +
    '天山 雷天 火地 地火 風火 火澤 水山 雷水 山澤 風雷 澤天 天風 澤地 地風 澤水 水風 ' +
    '澤火 火風 雷雷 山山 風山 雷澤 雷火 火山 風風 澤澤 風水 水澤 風澤 雷山 水火 火水'
  ).split(' ');
  const trigrams: Record<string, string> = {
    天: '111',
    澤: '110',
    火: '101',
    雷: '100',
    風: '011',
    水: '010',
    山: '001',
    地: '000',
  };
  const drawn: string[] = [];
  for (let seed = 1; seed <= 2000; seed++) {
    const { lines, num } = hexagramFor(seed);
    drawn[num - 1] = lines.join('');
  }
  // The name gives the upper trigram first, but lines start at the bottom: 水雷 becomes 100 + 010. A
  // hexagram that no seed reached would leave a gap and fail here.
  expect(drawn).toEqual(names.map(([upper, lower]) => trigrams[lower!]! + trigrams[upper!]));
});

// Case and outer spaces, the wide one too, don't matter. Results need not follow the query: the
// snake is typed first, yet pig is returned first. The beginning of a word is enough for fl, but
// newclothes and 개구리 must find nothing.
test.each([
  [en, ' A SNAKE bit my Pig\u3000', ['pig', 'snake']],
  [en, 'fl', ['flower', 'flying']],
  [en, 'newclothes', []],
  [en, 'I saw my ex again', ['my ex']],
  [ja, '追われる', ['追われる場面']],
  [ko, '선물', ['물']],
  [ko, '물', ['물고기', '물']],
  [ja, '死んだ夢', ['死']],
  [ja, '服に火がついた', ['火', '服']],
  [ko, '하늘을 나는 꿈', ['날아가는']],
  [ko, '이 빠지는 꿈', ['이빨']],
  [ko, '죽은 사람', ['조상']],
  [ko, '개', ['강아지']],
  [ko, '개구리', []],
  [ko, '내가 죽었어', ['죽는']],
  [ja, '落ちる夢', ['落下']],
  [ja, '追いかけられる', ['追われる場面']],
  [ja, 'へび', ['蛇']],
  [en, 'I died', ['death']],
  [en, 'someone was chasing me', ['chase']],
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
  // A phase needs the day before as well: p goes from −27 to 0 on day 0 and from 0 to 27 on day 1,
  // and both count as zero.
  const [before, now] = [biorhythm(0, day - 1), biorhythm(0, day)];
  expect((['p', 'e', 'i'] as const).map(cycle => cyclePhase(before[cycle], now[cycle])).join(' ')).toBe(phases);
});
