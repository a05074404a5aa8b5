/** Tools for testers, which only a test build shows. */
export const TESTM = {
  orderBtn: '🧪 시험용 — 결제 없이 리포트 바로 받기(PDF 확인용)',
  order: '시험 주문을 만들었어요(결제 없음)',
  redo: '새로 뽑기 (시험용)',
  lucky: '다시 돌리기 (시험용)',
  reset: '시험용 초기화',
  resetSub: '오늘 본 타로·행운 뽑기·카드·미션·입장 영상을 지우고 처음부터',
  done: '처음 상태로 돌렸어요',
  inter: '전면 광고 바로 보기 (시험용)',
  interSub: '시험 광고 하나를 바로 띄워요. 시험 모드에서는 홈으로 돌아올 때마다 1분 간격으로도 나와요',
  interWait: '전면 광고를 불러오는 중…',
  interApp: '전면 광고는 앱에서만 나와요',
  interFail: '전면 광고를 못 불러왔어요',
};
