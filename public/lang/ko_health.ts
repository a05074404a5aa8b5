/*
 * Supplies the Korean wording of the health chapter. The table `el` describes the five elements,
 * `seasons` points into it by number, and the functions in `HEALTH` set its phrases into sentences
 * for the plentiful and the scarce element. The caller chooses the elements and months; `josa`
 * fits the particle where a phrase's ending decides it.
 */
import { josa } from './particles.ts';
import type { Tuple } from './shape.ts';

/**
 * `strong` and `care` are whole sentences, the other fields bare phrases that the templates
 * finish, so those take no full stop.
 */
interface ElementHealth {
  parts: string;
  strong: string;
  care: string;
  /**
   * The last syllable decides the particle: '숲길 걷기·요가' takes 를, '등산·근력 운동' takes 을.
   */
  move: string;
  food: string;
  habit: string;
}

/**
 * The order is wood, fire, earth, metal, water, the numbering that `seasons` relies on.
 */
const el: Tuple<ElementHealth, 5> = [
  {
    parts: '간·눈·근육',
    strong: '몸을 움직일수록 생기가 돌고, 쉬고 나면 금세 다시 일어서요.',
    care: '눈이 피로하고 어깨가 굳어도 그냥 넘기는 편이라면 틈틈이 풀어 주세요.',
    move: '숲길 걷기·요가',
    food: '봄나물, 푸른 잎채소, 매실',
    habit: '한 시간에 한 번 먼 곳을 보며 기지개 켜기',
  },
  {
    parts: '심장·혈액 순환',
    strong: '활기가 빨리 오르고, 웃고 어울리는 동안 기운이 차요.',
    care: '온기가 모자라면 몸도 기분도 가라앉으니, 자주 일어나 움직여 몸을 데워 주세요.',
    move: '춤·자전거·배드민턴',
    food: '토마토, 팥, 대추차',
    habit: '오전에 햇볕을 받으며 15분 걷기',
  },
  {
    parts: '위장·소화',
    strong: '잘 먹고 꾸준히 버티는 뒷심이 있어 생활 리듬이 쉽게 흔들리지 않아요.',
    care: '바쁘거나 걱정이 많을 때 끼니부터 흐트러지기 쉬우니 식사 시간을 지켜 주세요.',
    move: '둘레길 걷기·텃밭 가꾸기',
    food: '단호박, 고구마, 잡곡밥',
    habit: '같은 시간에 앉아서 꼭꼭 씹어 먹기',
  },
  {
    parts: '폐·코·피부',
    strong: '절제가 몸에 배어 있어 한번 들인 좋은 습관을 오래 지켜요.',
    care: '공기가 건조하고 탁한 곳에서는 환기와 보습부터 챙겨야 덜 지쳐요.',
    move: '등산·근력 운동',
    food: '배, 무, 도라지',
    habit: '아침마다 창을 열고 깊은숨 열 번 쉬기',
  },
  {
    parts: '신장·뼈·귀',
    strong: '힘을 아껴 쓸 줄 알고, 푹 자고 나면 기운이 깊이 채워져요.',
    care: '남은 힘까지 끌어 쓰지 않도록, 바쁠수록 잘 시간부터 떼어 두세요.',
    move: '수영·태극권',
    food: '검은콩, 미역, 흑임자',
    habit: '물을 가까이 두고 마시고 자정 전에 눕기',
  },
];

/**
 * The number is an index into `el`. The change of seasons stands third because earth is 2, so this
 * is not calendar order.
 */
const seasons: Tuple<[label: string, element: number], 5> = [
  ['봄', 0],
  ['여름', 1],
  ['환절기', 2],
  ['가을', 3],
  ['겨울', 4],
];

const long: Tuple<string, 5> = [
  '잠 — 일어나는 시각을 정해 두고 일곱 시간쯤 자요.',
  '걷기 — 하루 30분, 옆 사람과 이야기할 수 있는 빠르기로 걸어요.',
  '식사 — 채소부터 먹고, 배가 다 차기 전에 수저를 놓아요.',
  '사람 — 일주일에 한 번은 마음 편한 사람과 얼굴을 봐요.',
  '검진 — 생일이 든 달처럼 잊지 않을 때를 정해 해마다 받아요.',
];

/** Habits, and the parts of the body that tradition ties to each element: never an illness or a span of life. */
export const HEALTH = {
  t: '건강 — 오래 건강하게 사는 법',
  lead: (n: string) =>
    `${n}님의 사주에 비친 몸과 마음의 결이에요. 2027년의 컨디션을 지키고, 그 뒤로도 오래 건강하게 지낼 습관을 골랐어요.`,
  note: '생활 습관을 돌아보는 참고 자료예요. 병을 진단하거나 수명을 말하지 않아요. 몸이 불편하면 의사와 상담하세요.',
  bodyT: '타고난 몸의 결',
  yearT: '2027년 컨디션 흐름',
  seasonT: '계절마다 챙길 것',
  longT: '오래 건강하게 사는 습관',
  mindT: '마음 건강',
  moveT: '잘 맞는 운동',
  foodT: '잘 맞는 음식',
  habitT: '나를 위한 습관',
  el,
  bodyLine: (s: string, w: string) =>
    `${s} 기운이 넉넉하고 ${w} 기운은 적은 편이에요. 넉넉한 쪽은 몸의 밑천이 되고, 적은 쪽은 습관으로 채우면 돼요.`,
  strongT: (e: string, parts: string) => `넉넉한 「${e}」 — ${parts}`,
  weakT: (e: string, parts: string) => `조금 더 돌볼 「${e}」 — ${parts}`,
  // The particle 에 has one form after any noun, so the month label needs no `josa` here.
  goodM: (l: string) => `몸을 위한 새 습관은 ${l}에 시작하세요. 기운이 받쳐 주어 자리 잡기 좋아요.`,
  restM: (l: string) => `${l}에는 일정을 채우기보다 잠과 휴식을 먼저 챙기세요.`,
  seasons,
  seasonGood: (move: string) => `몸이 가볍게 움직이는 철이에요. ${josa(move, '을', '를')} 즐기기 좋아요.`,
  seasonCare: (habit: string) =>
    `내게 적은 기운을 쓰는 철이라 힘이 달리기 쉬워요. 일정을 덜고, 이것만은 지켜 주세요: ${habit}`,
  seasonMid: (food: string) => `식탁에 올리기 좋은 것: ${food}`,
  long,
  longMine: (n: string, h: string) => `${n}님에게 특히 잘 맞는 습관 — ${h}`,
  sum: {
    // `line` must be a full sentence that can follow '덕분에', as `strong` does. The fixed 이에요 after
    // `l` suits a label ending in a consonant, such as '5월'.
    good: (e: string, line: string, l: string, move: string): Tuple<string, 4> => [
      `타고난 「${e}」 기운 덕분에 ${line}`,
      `컨디션이 가장 밝은 달은 ${l}이에요.`,
      `${josa(move, '을', '를')} 꾸준히 하면 몸이 오래 가벼워요.`,
      '푹 자고, 자주 웃고, 가까운 사람과 이야기하는 것이 가장 오래가는 보약이에요.',
    ],
    care: (c: string) => `다만 ${c}`,
    end: '건강은 하루하루의 습관이 쌓인 결과예요. 오늘 하나만 시작해 보세요.',
  },
};
