/**
 * Holds the Korean home-card text announcing the year's fortune review.
 */
export const WRAP = {
  homeT: (year: number) => `🎁 ${year} 운세 결산이 도착했어요`,
  homeSub: '함께한 날 · 적중률 · 행운의\u00a0달, 눌러서 열어 보세요',
};
