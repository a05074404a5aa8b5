/*
 * Holds the texts of the map that shows how well a group of two to eight people match, with its
 * levels, roles, balance of elements and the message for sharing it.
 */
import type { Tuple } from './shape.ts';

type Pair = [string, string];

/**
 * The bands in legend are only text and meet without a gap for whole scores (71, 72 to 84, 85), so
 * they must agree with the code that picks the level.
 */
export const GROUP = {
  lead: '저장해 둔 가족과 친구로 지도를 그려요. 선이 굵고 밝을수록 잘 맞는 사이예요.',
  pick: '지도에 넣을 사람 (나 포함 최대 8명)',
  me: '나',
  add: '＋ 사람 추가',
  invite: '💌 궁합 초대장 보내기',
  need: '두 명부터 지도를 그릴 수 있어요. 가족이나 친구를 추가하거나 초대장을 보내 보세요.',
  full: '지도에는 나까지 여덟 명이 들어가요. 한 명을 빼면 자리가 나요.',
  /** Label and band of each level, the best first. */
  legend: [
    ['찰떡', '85점 이상'],
    ['잘 맞아요', '72~84점'],
    ['서로 배우는 사이', '71점 이하'],
  ] as Tuple<Pair, 3>,
  best: '🏆 최고의 짝꿍',
  learn: '🤝 서로 배우는 사이',
  learnTip: '다른 점이 많은 만큼 배울 것도 많은 사이예요. 의견이 갈리면 ‘너는 어떻게 해?’ 하고 먼저 물어보세요.',
  roles: '🎭 우리 모임 속 역할',
  pairs: '💞 짝꿍 순위',
  balance: '🌈 우리 모임 오행 균형',
  /** Title and line, by the element of the day stem. */
  ROLE: [
    ['🌱 아이디어 뱅크', '‘우리 이거 해 볼까?’를 제일 먼저 꺼내요.'],
    ['🔥 분위기 메이커', '들어오는 순간 조용하던 방이 달아올라요.'],
    ['⛰️ 든든한 중재자', '모두의 말을 끝까지 듣고 뜻을 하나로 모아요.'],
    ['⚔️ 결단의 해결사', '다들 ‘아무거나’ 할 때 딱 정해 줘요.'],
    ['💧 전략가 브레인', '말수는 적어도 큰 그림은 벌써 그려 뒀어요.'],
  ] as Tuple<Pair, 5>,
  balOk: '다섯 기운이 다 모였어요. 서로 빈 데를 채워 주는 균형 잡힌 모임이에요.',
  // For at least one absent element, several being joined into one string beforehand; balOk is for
  // none.
  balMiss: (elements: string) =>
    `우리 모임에는 「${elements}」 기운이 없어요. 그 기운을 가진 친구가 오면 더 탄탄해져요.`,
  // count is a number of people, as 명 shows.
  balMany: (element: string, count: number) => `가장 많은 기운은 「${element}」, ${count}명이에요.`,
  share: '단톡방에 지도 보내기',
  shareTitle: '우리 단톡방 궁합 지도',
  shareFoot: '너희 모임도 그려 봐!',
  shareText: (url: string) => `👥 우리 모임 궁합 지도가 나왔어요!\n누가 찰떡인지 확인해 봐 👉 ${url}`,
  pt: (score: number) => `${score}점`,
};
