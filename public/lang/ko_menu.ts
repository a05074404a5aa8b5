export const HOME = { hi: (n: string) => `반가워요, ${n}님` };

// The order is that of the menu; the chat's search gives its hits in it.
export const MENU = {
  today: '오늘 운세',
  tomorrow: '내일 운세',
  month: '이달 운세',
  year: '올해 운세',
  love: '연애운',
  money: '금전운',
  business: '사업운',
  career: '직장운',
  study: '학업운',
  people: '대인운',
  family: '가정운',
  travel: '이동운',
  condition: '컨디션운',
  saju: '내 사주',
  oheng: '오행 분석',
  tti: '띠별 운세',
  star: '별자리',
  match: '궁합',
  calendar: '만세력',
  friends: '가족·친구',
  premium: '프리미엄',
};

export const MENU_KEYS = {
  today: '오늘 일진',
  tomorrow: '내일',
  month: '이달 이번 달',
  year: '올해 신년 한해',
  love: '연애 결혼 사랑 이성 애인 썸',
  money: '돈 재물 금전 부자 월급 로또 재테크',
  business: '사업 장사 창업 거래 계약 가게',
  career: '직장 회사 승진 이직 취업 일',
  study: '공부 시험 합격 학업 자격증 수능',
  people: '사람 친구 인간관계 대인 동료',
  family: '가족 집 부모 자녀 가정 남편 아내',
  travel: '여행 이사 이동 출장',
  condition: '건강 컨디션 피로 체력 기운',
  saju: '사주 팔자 여덟 글자 일간',
  oheng: '오행 목 화 토 금 수 기운',
  tti: '띠 십이지 동물',
  star: '별자리 황도',
  match: '궁합 커플 연인 짝',
  calendar: '달력 일진 음력 절기 길일 좋은 날 만세력',
  friends: '가족 친구 저장 사람',
  premium: '신년운세 대운 정밀 유료',
};

export const APPINTRO = { sub: 'Velmo가 수정구슬로 오늘의 운을 비춰 드려요', skip: '건너뛰기' };
