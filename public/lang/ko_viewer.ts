/** The card that opens the analysis book, and its viewer. */
export const BOOKV = {
  btn: '사주명리 분석서 · 책으로 보기',
  sub: (name: string, pages: number) => `${name}님 사주를 한지 책 한 권으로${pages ? ` · ${pages}쪽` : ''}`,
  test: '시험',
  title: (name: string) => `${name}님의 사주명리 분석서`,
  close: '닫기',
  loading: '분석서를 펼치는 중이에요…',
  loadingSub: '처음에는 글꼴과 한지 그림을 받느라 조금 더 걸려요.',
  hint: '두 손가락으로 벌리면 커져요 · 두 번 톡 치면 크게/맞춤',
  fail: '분석서를 불러오지 못했어요. 인터넷 연결을 확인하고 다시 열어 주세요.',
};
