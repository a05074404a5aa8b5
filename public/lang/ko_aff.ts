/**
 * Holds the Korean texts for partner links, each slot being a sign, a title and a subtitle in that
 * order. The cast to `Slot` keeps the three positions in the type. The commission notices are
 * separate strings, so code that shows a slot has to add the notice itself.
 */
type Slot = readonly [sign: string, title: string, sub: string];

export const AFF = {
  coupangT: '오늘의 행운 색 소품',
  coupangTag: '이 포스팅은 쿠팡 파트너스 활동의 일환으로, 이에 따른 일정액의 수수료를 제공받습니다.',
  tag: '제휴 링크예요. 신청·구매하면 앱이 수수료를 받을 수 있어요.',
  slots: {
    move: ['🚚', '이사 견적 한 번에 비교하기', '손 없는 날 이사, 견적부터 받아 보세요'] as Slot,
    yeogi: ['🏨', '여기어때에서 숙소 보기', '이동운 좋은 날, 가까운 곳으로 떠나 볼까요?'] as Slot,
    marriage: ['💍', '결혼정보 무료 상담 받기', '궁합이 궁금하다면, 좋은 인연도 함께 찾아보세요'] as Slot,
    study: ['📚', '학습 무료 체험 신청', '공부운이 오른 날, 가볍게 시작해 보세요'] as Slot,
  },
};
