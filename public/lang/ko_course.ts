/** What other screens say of the study course; its lessons are loaded on first use. */
export const LEARN = {
  title: '사주 첫걸음',
  menuSub: '내 사주를 펴 놓고 배우는 10강',
  sajuRowSub: '천간, 지지, 오행, 십신이 무슨 말인지 열 번에 나눠 배워요',
  tapHint: '글자를 누르면 뜻과 자리를 풀어 드려요.',
  tapHintMore: '처음이라면 사주 첫걸음부터',
  /** Number of lessons. */
  count: 10,
};
