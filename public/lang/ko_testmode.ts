/** Tools for testers, which only a test build shows. */
export const TESTM = {
  redo: '새로 뽑기 (시험용)',
  lucky: '다시 돌리기 (시험용)',
  reset: '시험용 초기화',
  resetSub: '오늘 본 타로·행운 뽑기·카드·미션·입장 영상을 지우고 처음부터',
  done: '처음 상태로 돌렸어요',
};
