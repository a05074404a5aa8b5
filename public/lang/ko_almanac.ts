/*
 * Supplies the Korean texts for three almanac customs: the three-year samjae, the directions for
 * moving house and the days held to be good for moving. Years, directions and dates are worked out
 * by the caller and only placed into sentences here.
 */
import type { Tuple } from './shape.ts';

/**
 * `stage` and `stageText` run in parallel, so one index from 0 to 2 picks both the name and its
 * advice. The `Tuple` checks hold each to three entries.
 */
export const SAMJAE = {
  title: '삼재',
  stage: ['들삼재', '눌삼재', '날삼재'] satisfies Tuple<string, 3>,
  now: (stage: string) => `올해는 ${stage}예요`,
  stageText: [
    '삼재가 들어오는 첫해라 변화가 잦기 쉬우니, 새 일은 작게 시작해 보고 키우세요.',
    '삼재가 머무는 가운데 해라 일이 더디게 느껴지지만, 하던 일을 지키면 그만큼 실력이 쌓여요.',
    '삼재가 나가는 마지막 해라, 미뤄 둔 일을 매듭지을수록 다음 운이 가볍게 들어와요.',
  ] satisfies Tuple<string, 3>,
  none: (from: number, to: number) => `올해는 삼재가 아니에요. 다음 삼재는 ${from}년부터 ${to}년까지예요.`,
  table: '올해 띠별 삼재',
};

export const DIRECTION = {
  title: '올해 이사 방위',
  dirs: { E: '동쪽', W: '서쪽', S: '남쪽', N: '북쪽' },
  daejang: '대장군 방위',
  samsal: '삼살 방위',
  // Compares the two direction words as text, so both should come from `dirs`. If both are 동쪽 they
  // share one sentence; 동쪽 and 서쪽 are named separately.
  line: (year: number, pillar: string, daejang: string, samsal: string) =>
    daejang === samsal
      ? `${year}년(${pillar})에는 대장군과 삼살이 모두 ${daejang}에 있어요.`
      : `${year}년(${pillar})에는 대장군이 ${daejang}, 삼살이 ${samsal}에 있어요.`,
  advice:
    '지금 사는 집에서 볼 때 표시가 없는 쪽이 이사하기 편한 방위예요. 표시된 쪽으로 가야 한다면, 예부터 손 없는 날을 골라 옮겼어요.',
  note: '이사 방위는 그해의 띠로 정하는 옛 풍속이에요. 집은 형편과 조건을 먼저 보고 고르세요.',
};

export const SONDAY = {
  title: '손 없는 날',
  lead: '음력 날짜가 9나 0으로 끝나는 날은 훼방꾼 ‘손’이 하늘로 올라가고 없다고 해서, 예부터 이사와 개업 날로 골랐어요.',
  list: (m: number) => `${m}월의 손 없는 날`,
  // Month and day are joined by a point without padding: 3 and 9 give 음력 3.9.
  lunar: (m: number, d: number) => `음력 ${m}.${d}`,
  mine: '나에게도 좋은 날',
  note: '음력 날짜는 한국 표준시를 기준으로 한 만세력을 따라요.',
};
