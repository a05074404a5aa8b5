/** The landing page sells in Korean alone, so its buyers read this in every language of the app. */
export const LANDING = {
  title: '내 리포트',
  loading: '구매한 리포트를 불러오는 중이에요…',
  bad: '주문을 찾지 못했어요. 결제 페이지의 「내 리포트 다시 찾기」에서 주문 번호와 생년월일로 찾아 주세요.',
  offline: '인터넷 연결을 확인한 뒤 다시 열어 주세요.',
  full: '저장 공간이 부족해 리포트를 넣지 못했어요. 공간을 비운 뒤 링크를 다시 열어 주세요.',
  find: '내 리포트 다시 찾기',
  which: '어떤 고민의 리포트를 열까요?',
  once: '한 가지 질문 리포트는 고민 하나를 풀어 드려요. 한 번 정하면 바꿀 수 없어요.',
  fix: '이 고민으로 리포트 열기',
};
