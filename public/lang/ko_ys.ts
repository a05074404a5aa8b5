/*
 * Words the good points and the cautions of a year in Korean, for one person or for a pair. The
 * summaries `sumNy` and `sumMt` return the same shape of good lines, one caution and a closing
 * line, so both can be shown in the same way. Lists arrive as finished text, and only `arm` needs
 * `ending`.
 */
import { ending } from './particles.ts';

/** A list of categories ends in "점)", one of months in "월": the particles after them are fixed. */
export const YS = {
  // '금전운', 82 and '점' give '금전운(82점)'.
  cat: (name: string, score: number, points: string) => `${name}(${score}${points})`,
  t: (y: number) => `${y}년의 좋은 점과 조심할 점`,
  lead: (n: string) =>
    `${n}님의 한 해를 좋은 점과 조심할 점으로 나눠 봤어요. 좋은 것은 마음껏 누리고, 조심할 것은 하나만 기억하세요.`,
  goodT: '이런 점이 좋아요',
  careT: '이것 하나만 조심하세요',
  sumT: '총평',
  sumGood: '좋은 점',
  sumCare: '조심할 점',
  gYear: (god: string, chance: string) => `「${god}」의 기운이 들어오는 해예요. ${chance}`,
  gCats: (list: string, line: string) => `운이 가장 밝은 분야는 ${list}이에요. ${line}`,
  gMonths: (list: string) => `기운이 가장 좋은 달은 ${list}이에요. 중요한 약속과 새 출발은 이때로 잡으세요.`,
  gArm: (arm: string) =>
    `타고난 무기는 「${arm}」${ending(arm, '이에요', '예요')}. 이 장점을 앞세울수록 한 해가 잘 풀려요.`,
  /** The care itself stands where the year is told, and in the summary. */
  cYear: (_care: string, cat: string, month: string) =>
    `${cat}은 조금 더 마음 써서 챙기고, ${month}에는 큰 결정을 한 번 더 살펴보세요.`,
  // `care` must be a sentence that still reads well after 다만. `hi` alone picks the closing line;
  // the score isn't compared here.
  sumNy: (
    n: string,
    title: string,
    score: number,
    kw: string,
    cats: string,
    months: string,
    arm: string,
    care: string,
    hi: boolean,
  ) => ({
    good: [
      `${n}님의 2027년은 「${title}」, 한 해의 기운은 ${score}점이에요.`,
      `「${kw}」, 이 세 낱말이 열두 달을 이끌어요.`,
      `분야로는 ${cats}이 가장 밝고, 운이 힘껏 밀어주는 때는 ${months}이에요.`,
      `「${arm}」${ending(arm, '을', '를')} 앞세우면 찾아온 기회가 더 크게 자라요.`,
    ],
    care: `다만 ${care}`,
    end: hi
      ? '조심할 일보다 좋은 흐름이 훨씬 큰 해예요. 믿고 나아가세요.'
      : '지금 다져 두는 만큼, 다음에 오는 좋은 운을 크게 받아요.',
  }),
  // Needs at least one month; `mGoodMNone` is the text for an empty list.
  mGoodM: (list: string) => `두 사람의 운이 함께 오르는 달은 ${list}이에요. 같이 하려던 일은 이때로 잡으세요.`,
  mGoodMNone: '두 사람의 좋은 달이 번갈아 와요. 한쪽이 지칠 때 다른 쪽이 받쳐 줄 수 있는 흐름이에요.',
  // `months` must be a whole sentence, such as `mGoodM` returns, and not a bare list as in
  // `sumNy`.
  sumMt: (
    a: string,
    b: string,
    score: number,
    word: string,
    type: string,
    months: string,
    life: string,
    care: string,
    hi: boolean,
  ) => ({
    good: [`${a}님과 ${b}님의 궁합은 ${score}점(${word})이에요.`, type, months, life],
    care: `다만 ${care}`,
    end: hi
      ? '다른 점까지 아껴 줄 때, 두 사람의 2027년은 한층 따뜻해져요.'
      : '어디가 다른지 아는 것이 가까워지는 가장 빠른 길이에요.',
  }),
};
