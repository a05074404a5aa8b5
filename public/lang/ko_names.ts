/**
 * Provides the Korean names of the stems, branches, elements, ten gods, zodiac signs and solar
 * terms, and the `Names` shape that describes such a set. The engine works in numbers and these
 * lists turn them into words, so the order of each list is part of its meaning. Each ten god is a
 * pair, the Korean reading first and the Chinese characters second.
 */
const tenGods = {
  bigyeon: ['비견', '比肩'],
  geopjae: ['겁재', '劫財'],
  siksin: ['식신', '食神'],
  sanggwan: ['상관', '傷官'],
  pyeonjae: ['편재', '偏財'],
  jeongjae: ['정재', '正財'],
  pyeongwan: ['편관', '偏官'],
  jeonggwan: ['정관', '正官'],
  pyeonin: ['편인', '偏印'],
  jeongin: ['정인', '正印'],
} satisfies Record<string, [string, string]>;

/** Lists are indexed by the engine's numbers. The optional entries say how a language joins names where it doesn't do it the Korean way. */
export interface Names {
  /**
   * Plain arrays, so the compiler checks no lengths: ten stems, twelve branches and animals, five
   * elements.
   */
  stems: string[];
  branches: string[];
  animals: string[];
  elements: string[];
  elementHanja: string[];
  tenGods: typeof tenGods;
  signs: string[];
  signDates: string[];
  /**
   * Four entries for twelve signs, repeating in order: sign 4, Leo, has 4 % 4 = 0, fire.
   */
  signElements: string[];
  signSymbols: string[];
  /**
   * Starts at the spring equinox in steps of 15 degrees of solar longitude: entry 21, 입춘, lies at
   * 315.
   */
  terms: string[];
  yearAnimal: (branch: number) => string;
  stemsRead?: string[];
  branchesRead?: string[];
  stemEl?: (stem: string, element: string) => string;
  gzRead?: (stem: number, branch: number) => string;
  gzBoth?: (read: string, hanja: string) => string;
  godBoth?: (pair: [string, string]) => string;
  /**
   * Either absent or true, so test it for truth.
   */
  sameAsHanja?: true;
}

/**
 * The colour follows the branch's own element, not the stem of the year.
 */
const yearAnimals = [
  '검은 쥐',
  '누런 소',
  '푸른 호랑이',
  '푸른 토끼',
  '누런 용',
  '붉은 뱀',
  '붉은 말',
  '누런 양',
  '흰 원숭이',
  '흰 닭',
  '누런 개',
  '검은 돼지',
];

export const NAMES: Names = {
  stems: ['갑', '을', '병', '정', '무', '기', '경', '신', '임', '계'],
  branches: ['자', '축', '인', '묘', '진', '사', '오', '미', '신', '유', '술', '해'],
  animals: ['쥐', '소', '호랑이', '토끼', '용', '뱀', '말', '양', '원숭이', '닭', '개', '돼지'],
  elements: ['목', '화', '토', '금', '수'],
  elementHanja: ['木', '火', '土', '金', '水'],
  tenGods,
  signs: [
    '양자리',
    '황소자리',
    '쌍둥이자리',
    '게자리',
    '사자자리',
    '처녀자리',
    '천칭자리',
    '전갈자리',
    '사수자리',
    '염소자리',
    '물병자리',
    '물고기자리',
  ],
  signDates: [
    '3.21–4.19',
    '4.20–5.20',
    '5.21–6.21',
    '6.22–7.22',
    '7.23–8.22',
    '8.23–9.22',
    '9.23–10.22',
    '10.23–11.22',
    '11.23–12.21',
    '12.22–1.19',
    '1.20–2.18',
    '2.19–3.20',
  ],
  signElements: ['불', '흙', '공기', '물'],
  signSymbols: ['♈', '♉', '♊', '♋', '♌', '♍', '♎', '♏', '♐', '♑', '♒', '♓'],
  terms: [
    '춘분',
    '청명',
    '곡우',
    '입하',
    '소만',
    '망종',
    '하지',
    '소서',
    '대서',
    '입추',
    '처서',
    '백로',
    '추분',
    '한로',
    '상강',
    '입동',
    '소설',
    '대설',
    '동지',
    '소한',
    '대한',
    '입춘',
    '우수',
    '경칩',
  ],
  // Expects 0 to 11: 6 gives '붉은 말', while 12 would give undefined.
  yearAnimal: branch => yearAnimals[branch]!,
};
