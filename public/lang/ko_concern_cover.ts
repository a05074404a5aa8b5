/**
 * Holds the cover texts of the reports, by edition and length.
 */
export const CN_COVER = {
  tier: { mini: '기본', std: '정본', gold: '금장' },
  pg: {
    mini: '약 10쪽',
    std: '약 20쪽',
    all: '리포트 15종 전부',
    // Without a page count the range 40~42 stands in; ?? would still print a 0.
    book: (n?: number) => `분석서 ${n ?? '40~42'}쪽 포함`,
  },
  coverApp: '날마다 바뀌는 ‘이 고민으로 보는 오늘’은 앱 「Tavik」 › 사주 탭 › 내 리포트 책장에서 볼 수 있어요.',
  coverMini: '생년월일로 세운 사주를 바탕으로, 한 사람을 위해 만든 리포트예요.',
};
