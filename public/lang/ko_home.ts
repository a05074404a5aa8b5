/** The mascot's own name, whatever cat the user has chosen. */
export const MASCOT = {
  name: 'Velmo',
  tag: '수정구슬 점술가',
  /** Name and tag of the other cats, by id. */
  cats: {
    cheese: ['치즈냥', '햇살 같은 응원 담당'],
    kkamang: ['까망냥', '밤하늘을 읽는 고양이'],
    samsaek: ['삼색냥', '복을 부르는 삼색 고양이'],
    gureum: ['구름냥', '느긋한 구름 고양이'],
  } as Record<string, [name: string, tag: string]>,
  homeTap: 'Velmo랑 이야기하기',
  hint: '톡 눌러 대화',
  menuLabel: 'Velmo랑 이야기하기',
  menuT: '보고 싶은 걸 말하면 데려다줘요',
};

/** What home and the brief tell of the guardian fairies. */
export const FAIRIES = {
  names: {
    chorong: '초롱',
    harang: '하랑',
    nuri: '누리',
    eunbi: '은비',
    ara: '아라',
    daon: '다온',
    chaeni: '채니',
    tori: '토리',
    seola: '설아',
    mir: '미르',
  },
  STAGES: ['아기 요정', '꼬마 요정', '수호 요정', '전설의 요정'] as [string, string, string, string],
  menuSub: '매일 돌보면 쑥쑥 자라요',
  homeNone: '🧚 내 수호 요정 만나기',
  homeMeet: '🧚 요정 만나기',
  homeTap: '눌러서 돌봐 주세요',
};

export const BGM = { label: '배경 음악', on: '🎵 배경 음악을 켰어요', off: '🔇 배경 음악을 껐어요' };

export const HOME = { hi: (n: string) => `반가워요, ${n}님` };

export const HOME2 = {
  infoT: '내 정보',
  acc: (percent: number) => `정확도 ${percent}%`,
  edit: '고치기',
  steps: ['이름·성별', '생년월일', '태어난 시각', '태어난 곳', '궁금한 운'],
  need: {
    time: '태어난 시각을 넣으면 시주·상승궁까지 정확해져요',
    city: '태어난 곳을 넣으면 시각 보정이 더 정확해져요',
    interest: '궁금한 운을 고르면 맞춤 메뉴가 먼저 나와요',
  },
  needBtn: '빠진 정보 넣기',
  done: '내 정보로 맞춤 풀이 중이에요',
  add: '가족·친구 추가',
  people: (n: number) => `저장한 사람 ${n}명`,
  lock: '입력한 내용은 이 기기에만 저장해요',
  startT: '내 사주·별자리,\n1분이면 펼쳐져요',
  startSub: '이름과 생년월일만 넣으면 오늘·올해 운세, 사주 여덟 글자, 출생 차트가 바로 열려요',
  startBtn: '내 정보 넣고 보기',
  startNote: '지금은 예시(홍길동)로 보여 드리고 있어요',
};

export const HOME3 = {
  fortuneT: '오늘의 운세',
  more: '오늘의 운세 자세히 보기',
  total: '총운',
  money: '재물운',
  love: '연애운',
  career: '직장운',
  quick: '바로가기',
  all: '전체보기',
  q: {
    today: '오늘의 운세',
    saju: '평생 사주',
    tarot: '타로',
    astro: '점성술',
    tti: '띠별 운세',
    money: '재물운',
    love: '연애운',
    career: '직장·사업운',
    match: '궁합',
    reading: '관상·손금 보기',
  },
  bell: {
    title: '오늘의 소식',
    fortune: (score: number) => `오늘의 운세가 도착했어요 · ${score}점`,
    tarot: '별빛 타로점집',
    tarotNew: '오늘의 카드 5장이 기다려요',
    tarotDone: '오늘의 카드를 다시 볼 수 있어요',
    mission: '오늘의 운명 미션',
    notify: '좋은 날 알림',
    notifySub: '앞으로 30일 좋은 날을 아침에 알려 드려요',
  },
};

type SunAndMoon = (sun: string, moon: string) => string;

type AnimalAndStars = (animal: string, stars: string) => string;

/** The big menu: small label, then title. */
export const HOME5 = {
  orderBtn: '메뉴 순서 바꾸기',
  orderT: '메뉴 순서 바꾸기',
  orderSub: '▲ ▼ 를 눌러 자리를 옮겨요. 바꾼 순서는 이 기기에 저장돼요.',
  orderReset: '처음 순서로',
  orderDone: '다 했어요',
  natal: ['서양 점성술 · 출생 차트', (sun, moon) => `태양 ${sun} · 달 ${moon} — 내\u00a0별\u00a0지도 보기`] satisfies [
    string,
    SunAndMoon,
  ],
  tti: ['띠별 운세', (animal, stars) => `${animal} 오늘 ${stars}`] satisfies [string, AnimalAndStars],
  /** The second title stands once the day's cards are drawn. */
  tarot: ['별빛 타로점집', '오늘의 카드 5장 뽑기', '오늘의 카드 다시 보기'] satisfies [string, string, string],
  ask: ['지금 고민 한 줄', '예·아니요로 바로 답해 드려요'] satisfies [string, string],
  naming: ['이름 · 닉네임 · 영어 이름 · 반려동물', '✍️ 내 사주에 맞는 이름 지어 보기'] satisfies [string, string],
};

/* What the big menu says of features whose other texts come with their screens. */

// What home and the match screen say of three features; the rest of each section comes with its screens.
export const GROUP = { title: '단톡방 궁합 지도', menuSub: '우리 모임, 누가 누구랑 잘 맞을까?' };
export const GIFT = {
  menuT: '효도 선물하기',
  menuSub: '부모님께 내년 운세 리포트를 선물해요',
  menuSubDated: '부모님께 2027년 운세 리포트를 선물해요',
};
export const INV = { makeT: '친구와 궁합 보기', makeBtn: '궁합 초대장 보내기' };
