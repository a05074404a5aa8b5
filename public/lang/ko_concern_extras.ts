/*
 * Builds the sentences of the three reports sold only with the bundle: the birth chart, the year
 * by zodiac animal and the map of how well a circle of people match. The functions take finished
 * names, keywords and scores and add only the wording, and CN_XSEC gathers the three sets for
 * export. Where a quoted word is followed by a form of "to be", ending supplies just the suffix,
 * because the word itself is already printed inside its brackets.
 */
import { ending } from './particles.ts';
import type { Tuple } from './shape.ts';

/**
 * Some lines come in pairs of which one applies: harm with a count or harm0 without, careLow for a
 * scarce element or careEven when none is scarce.
 */
const astro = {
  chartT: '태어난 순간의 하늘',
  big3T: '나를 이루는 세 별자리',
  planetsT: '열 행성이 들려주는 이야기',
  balT: '원소와 성질의 균형',
  aspT: '행성들의 대화',
  housesT: '열두 하우스',
  matchT: '별자리로 보는 내 곁의 사람들',
  // The suffix depends on k, not on the closing bracket before it: 용기 takes 예요, 열정 takes 이에요.
  sun: (s: string, k: string) => `태양이 ${s}에 있어, 삶을 이끄는 힘은 「${k}」${ending(k, '이에요', '예요')}.`,
  moon: (s: string, k: string) => `달은 ${s}에 있어, 마음이 쉴 때는 「${k}」의 결이 드러나요.`,
  // 라서 is fixed and fits after a vowel, as in sign names that end in 자리.
  asc: (s: string, k: string) => `상승궁이 ${s}라서, 처음 만난 사람에게는 「${k}」의 인상을 줘요.`,
  el: (e: string, line: string) => `가장 넉넉한 원소는 「${e}」${ending(e, '이에요', '예요')}. ${line}`,
  harm: (n: number) => `행성끼리 서로 돕는 각이 ${n}개 있어, 애쓰지 않아도 풀리는 재능이 있어요.`,
  harm0: '행성들이 저마다 제 목소리를 내는 차트라, 직접 익힌 것이 그대로 실력이 돼요.',
  careLow: (e: string, line: string) => `다만 「${e}」 원소가 적은 편이에요. ${line}`,
  careEven: '다만 크게 모자란 원소가 없는 만큼, 두루 맞추다 내 색을 잊기 쉬워요. 가장 끌리는 것 하나를 앞에 두세요.',
  end: '출생 차트는 타고난 재료의 목록이에요. 무엇을 만들지는 앞으로의 선택에 달려 있어요.',
};

/**
 * The keys hap, samhap, same, chung and none recur in yrel, mrel and fam, for the year, a month
 * and another person; a relation added to one needs its line in the others. The year 2027 is
 * written into several strings.
 */
const tti = {
  yearT: (a: string) => `${a}띠의 2027년`,
  monthsT: '띠로 보는 열두 달',
  matchT: '잘 맞는 띠와 살살 다가갈 띠',
  luckT: '좋은 시간과 행운',
  qaT: '2027년, 이 일 해도 될까요?',
  famT: '내 곁의 사람들과는',
  yrel: {
    hap: (y: string) => `${y}의 해와 「육합」을 이루어, 귀인과 좋은 인연이 따르는 해예요.`,
    samhap: (y: string) => `${y}의 해와 「삼합」이라, 여럿이 함께하는 일에 운이 붙는 해예요.`,
    // Here y is the reader's own animal as well as the year's.
    same: (y: string) => `내 띠인 ${y}의 해예요. 열두 해를 돌아보고 새 판을 짜기 좋아요.`,
    // Opens with 다만 (however), so it reads best after a favourable sentence.
    chung: (y: string) => `다만 ${y}의 해와 「충」이라 자리와 계획이 바뀌기 쉬워요. 큰 결정에는 여유를 두세요.`,
    none: (y: string) => `${y}의 해와 부딪치는 데가 없어, 내 계획대로 꾸려 가기 좋은 해예요.`,
  },
  /** For scores from 80, 74, 68 and 62, and below; the months of one band take its lines in turn. */
  mband: [
    [
      '운이 활짝 열리는 달이에요. 미뤄 둔 큰일을 꺼내세요.',
      '하는 일마다 힘이 실려요. 바라던 자리에 나서 보세요.',
      '기운이 높게 뜬 달이에요. 중요한 약속을 잡으세요.',
    ],
    [
      '순풍이 부는 달이에요. 하던 일을 한 단계 넓혀 보세요.',
      '돕는 사람이 늘어나는 달이에요. 혼자 하던 일을 함께해 보세요.',
      '노력이 눈에 띄기 좋은 달이에요. 해낸 일을 알리세요.',
    ],
    [
      '무난하게 흐르는 달이에요. 계획한 만큼 거둬요.',
      '큰 굴곡 없이 지나가요. 늘 하던 습관이 힘이 돼요.',
      '안정된 달이에요. 집과 일을 고르게 돌보세요.',
    ],
    [
      '속도가 조금 더딘 달이에요. 새 일보다 마무리에 힘쓰세요.',
      '답이 늦게 오는 달이에요. 재촉하지 말고 준비를 더 하세요.',
      '한 번에 끝나지 않는 일이 많아요. 날짜에 여유를 두세요.',
    ],
    [
      '쉬어 가는 달이에요. 일정을 덜고 다음을 준비하세요.',
      '기운을 아낄 달이에요. 큰 결정은 다음 달로 옮기세요.',
      '빈틈이 생기기 쉬운 달이에요. 중요한 것은 두 번 확인하세요.',
    ],
  ] as Tuple<Tuple<string, 3>, 5>,
  mrel: {
    hap: '내 띠와 합이 드는 달이라 부탁과 만남이 잘 풀려요.',
    samhap: '내 띠와 삼합인 달이라 힘을 모으는 일에 성과가 나요.',
    same: '내 띠와 같은 달이라 주관이 또렷해져요. 내 일부터 챙기세요.',
    chung: '내 띠와 충인 달이라 일정이 바뀌기 쉬워요. 약속은 한 번 더 확인하세요.',
    none: '내 띠와 얽힘이 없는 달이라 평소의 속도가 잘 맞아요.',
  },
  // Only the direction ends a clause with a form of "to be", so it alone needs ending.
  lucky: (color: string, num: number, dir: string) =>
    `한 해 내내 힘이 되는 색은 ${color}, 숫자는 ${num}, 방향은 ${dir}${ending(dir, '이에요', '예요')}. 날마다 쓰는 물건 하나를 그 색으로 골라 보세요.`,
  field: (f: string, s: number, line: string) => `이달의 으뜸은 ${f}(${s}점). ${line}`,
  top: (f: string, s: number, line: string) => `${f} ${s}점 — ${line}`,
  // The fixed 이에요 suits a list that ends in a consonant, such as "3월, 9월"; sumBest relies on the
  // same.
  bestM: (l: string) => `가장 좋은 달은 ${l}이에요. 중요한 일은 이때 잡으세요.`,
  goodWith: '뜻이 잘 통하는 띠라, 의논하거나 함께 일을 벌이기 좋아요.',
  careWith: '보는 방향이 반대인 띠예요. 역할을 나누면 서로의 빈 곳을 채워 줘요.',
  fam: {
    hap: '단짝인 육합이라 곁에 있으면 서로 편안해요.',
    samhap: '한 무리인 삼합이라 같은 목표를 두면 손발이 맞아요.',
    same: '같은 띠라 좋을 때와 힘들 때를 함께 지나요.',
    chung: '마주 보는 띠라 의견이 갈리기 쉬워요. 먼저 들어 주면 풀려요.',
    none: '띠로는 걸리는 데가 없어, 함께한 시간만큼 가까워져요.',
  },
  sum: (a: string, s: number) => `${a}띠의 2027년 운은 ${s}점이에요.`,
  sumTop: (l: string) => `${l} 쪽의 운이 가장 밝아요.`,
  sumBest: (l: string) => `힘을 낼 달은 ${l}이에요.`,
  sumGood: (l: string) => `${l}인 사람과 함께하면 일이 수월해요.`,
  end: '띠 운세는 같은 해에 태어난 모두의 큰 흐름이에요. 나만의 때는 신년운세 리포트와 함께 보세요.',
};

const group = {
  mapT: '한눈에 보는 궁합 지도',
  pairsT: '한 쌍씩 자세히',
  need: '가족이나 지인을 더 저장하면 지도가 넓어져요. 나를 포함해 8명까지 담겨요.',
  best: (a: string, b: string, s: number) => `가장 잘 맞는 짝은 ${a}님과 ${b}님, ${s}점이에요.`,
  // n counts people but k counts pairs, so k can be larger: 5 people form 10 pairs. The bound of
  // 72 is only worded here and must agree with the test that yields k.
  many: (n: number, k: number) => `지도에 오른 ${n}명 가운데 72점 이상인 짝은 ${k}쌍이에요.`,
  hub: (a: string) => `누구와도 두루 잘 맞는 사람은 ${a}님이에요.`,
  mix: '서로 다른 기운이 모인 만큼, 한 사람에게 없는 것을 다른 사람이 채워 줘요.',
  low: (a: string, b: string, s: number) =>
    `다만 ${a}님과 ${b}님(${s}점)은 속도가 달라요. 서로의 방식을 먼저 물어보면 편해져요.`,
  end: '점수는 출발점일 뿐이에요. 자주 안부를 묻는 사이가 가장 좋은 궁합이 돼요.',
};

/** The reports that only the all-in-one has, and a section of the report on a couple. */
export const CN_XSEC = {
  duoMe: '두 사람의 타고난 기질',
  but: (line: string) => `다만 ${line}`,
  astro,
  tti,
  group,
};
