/*
 * Words the Korean texts about star signs: a portrait of each sign, the moon's influence, the sun,
 * moon and rising trio, and the match between two signs. Portraits are found by position, while
 * the moon and match lines are found by key, so the caller must first work out how the signs stand
 * to each other. The functions take sign names and keywords as finished Korean text and only set
 * them into sentences. `BIG3.keys` joins two keywords into the text that the three line functions
 * take as `keys`.
 */
import { josa } from './particles.ts';
import type { Tuple } from './shape.ts';

/**
 * The order of `keys` counts, because `BIG3.keys` is meant for the first two.
 */
type Sign = { keys: Tuple<string, 3>; text: string };

/** From Aries to Pisces. */
export const SIGNS = [
  {
    keys: ['용기', '추진력', '솔직함'],
    text: '남들이 망설일 때 먼저 뛰어드는 개척자라, 새로 시작하는 자리에서 운이 트여요.',
  },
  {
    keys: ['끈기', '안정감', '감각'],
    text: '서두르지 않고 모은 것을 오래 지키는 뚝심 덕에, 시간이 갈수록 재물과 믿음이 붙어요.',
  },
  {
    keys: ['호기심', '재치', '소통'],
    text: '빨리 배우고 재미있게 전하는 이야기꾼에게는 기회도 사람과 소식을 타고 와요.',
  },
  {
    keys: ['다정함', '보살핌', '기억력'],
    text: '내 사람을 끝까지 품는 정 많은 별자리로, 마음 둘 곳이 있을 때 가장 강해져요.',
  },
  {
    keys: ['자신감', '너그러움', '표현력'],
    text: '어디서든 눈에 띄는 타고난 주인공이고, 그 빛을 나눌수록 따르는 사람이 늘어요.',
  },
  {
    keys: ['섬세함', '분석력', '성실함'],
    text: '남이 놓친 것을 찾아 반듯하게 고쳐 놓는 눈썰미로, 중요한 일일수록 신임을 얻어요.',
  },
  {
    keys: ['균형감', '사교성', '안목'],
    text: '양쪽 말을 다 듣고 어울리는 답을 찾는 중재자라, 좋은 짝과 함께할 때 운이 커져요.',
  },
  {
    keys: ['집중력', '통찰', '의리'],
    text: '겉보다 속을 보고 한번 정하면 끝까지 가며, 고비를 넘을 때마다 더 깊어져요.',
  },
  { keys: ['자유', '낙천성', '모험심'], text: '늘 먼 과녁을 겨누는 궁수답게 낯선 곳과 새로운 배움에서 행운을 만나요.' },
  {
    keys: ['책임감', '인내', '현실 감각'],
    text: '한 걸음씩 올라 끝내 정상에 서는 대기만성형으로, 세월이 내 편이에요.',
  },
  {
    keys: ['독창성', '독립심', '우정'],
    text: '당연한 것에 왜냐고 묻는 남다른 발상은 뜻이 맞는 동료를 만날 때 현실이 돼요.',
  },
  {
    keys: ['공감', '상상력', '직감'],
    text: '말하지 않은 마음까지 읽는 몽상가로, 그 감수성이 예술과 위로의 재능이 돼요.',
  },
] satisfies Tuple<Sign, 12>;

/**
 * `conj` and `minor` need no sign name but are still functions, so that every entry is used by
 * calling it.
 */
export const MOON_ASPECT = {
  conj: () => '달이 바로 이 별자리에 머물러 직감이 밝아요. 마음이 가는 일을 시작하기 좋아요.',
  // Signs in trine share an element, so one element word covers both: '사자자리' and '불' give '사자자리의
  // 달이 같은 불 기운을 보태'.
  trine: (moon: string, element: string) => `${moon}의 달이 같은 ${element} 기운을 보태, 일이 술술 풀려요.`,
  sextile: (moon: string) => `${moon}의 달이 거들어 사람 운이 좋아요. 먼저 연락해 보세요.`,
  square: (moon: string) => `${moon}의 달과 엇갈려 마음이 급해져요. 한 박자 쉬고 답하세요.`,
  opp: (moon: string) => `달이 맞은편 ${moon}에 있어 관계가 중심에 놓여요. 상대 말부터 들어 보세요.`,
  minor: () => '달의 영향이 적어 잔잔해요. 하던 일을 이어 가기 좋아요.',
};

export const BIG3 = {
  title: '내 별자리 3개',
  sun: '태양 별자리',
  moon: '달 별자리',
  rising: '상승궁',
  sunWhat: '타고난 중심',
  moonWhat: '속마음',
  risingWhat: '첫인상',
  // The particle follows the last keyword of the joined text: '용기·추진력' ends in a consonant and
  // takes 을.
  sunLine: (sign: string, keys: string) => `${sign}답게 ${josa(keys, '을', '를')} 밑천 삼아 길을 열어 가는 사람이에요.`,
  // The particle 를 is fixed because Korean sign names end in 자리, which ends in a vowel.
  moonLine: (sign: string, keys: string) => `마음속은 ${sign}를 닮아, 편한 사람 앞에서 ${keys} 같은 면이 드러나요.`,
  risingLine: (sign: string, keys: string) => `처음 만난 사람에게는 ${sign}의 ${keys}부터 눈에 들어와요.`,
  needTime: '상승궁은 태어난 시각과 장소가 있어야 알 수 있어요.',
  moonNoTime: '시각을 몰라 정오로 계산했어요. 달은 하루에 13°쯤 움직여서, 경계 근처라면 별자리가 다를 수 있어요.',
  /** The sign's first two keywords, as the lines take them. */
  keys: (first: string, second: string) => `${first}·${second}`,
  note: '태어난 순간의 태양과 달 위치를 천문 계산으로 구했어요.',
};

/**
 * The lines describe the relation and not who is who, so they read the same whichever person comes
 * first. `other` takes the pairs that fit none of the four kinds above it.
 */
export const STARMATCH = {
  title: '별자리 궁합',
  pick: '누구와 볼까요?',
  same: '같은 원소의 별자리라 아주 잘 맞아요. 좋아하는 것과 사는 속도가 닮아 함께 있으면 편해요.',
  good: '서로를 북돋는 좋은 궁합이에요. 한 사람이 꺼낸 생각을 다른 사람이 키워 줘요.',
  opp: '마주 보는 별자리라 달라서 끌려요. 내게 없는 면을 배우려 들면 든든한 짝이 돼요.',
  square: '방식이 달라 부딪치지만 그만큼 자극이 되는 사이예요. 누가 무엇을 정할지 미리 나눠 두세요.',
  other: '알아 갈수록 나아지는 궁합이에요. 닮은 데가 적으니 짐작하기보다 물어보세요.',
  note: '두 사람의 태양 별자리만으로 본 궁합이에요.',
};
