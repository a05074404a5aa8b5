/*
 * Names the entries of the menu and lists the words by which a search can find them. Labels and
 * keywords sit in paired tables with the same keys, split by feature; `MenuKey` joins the keys of
 * the label tables into one type. `ALL_GROUPS` hands the group headings to `menuGroups`, and the
 * two `SOON` tables describe announced readings under the same labels as the menu.
 */
import { menuGroups } from './menu_groups.ts';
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

/**
 * Uses the same keys as `MENU`, but no type here enforces that, so a new entry has to be added to
 * both by hand. A word may stand under several keys: 가족 belongs to both `family` and `friends`,
 * and 일진 to `today` and `calendar`.
 */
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

export const MENU_DAILY = {
  learn: '사주 공부',
  destiny: '운명 캘린더',
  cards3: '하루 세 번 카드',
  journal: '운명 기록장',
  level: '운명 레벨',
};

/**
 * Keywords for `MENU_DAILY`, key by key. `learn` lists the terms of the subject itself, so that
 * asking for one of them, such as 비견, can lead to the lessons.
 */
export const MENU_KEYS_DAILY = {
  learn:
    '사주 공부 배우기 강의 입문 초보 기초 용어 뜻 천간 지지 오행 음양 십신 비견 겁재 식신 상관 편재 정재 편관 정관 편인 정인 일간 지장간 대운 신살',
  destiny: '캘린더 달력 30일 한 달 좋은 날 길일 날짜 택일 미리 보기 알림',
  cards3: '카드 하루 세 번 아침 오후 저녁 뽑기 기회 조심',
  journal: '기록 일기 메모 목표 소망 소원 추억 박물관 적기',
  level: '레벨 경험치 업적 배지 미션 출석 할 일 운명 나무',
};

export const MENU_LIFE = {
  lifegraph: '인생 운명 그래프',
  timemachine: '운명 타임머신',
  turning: '인생 전환점',
};

export const MENU_KEYS_LIFE = {
  lifegraph: '인생 그래프 평생 100세 흐름 대운 20대 30대 40대 50대',
  timemachine: '타임머신 과거 미래 10년 연도 해마다 세운',
  turning: '전환점 대운 바뀌는 해 입춘 절기 변화 준비 알림',
};

/**
 * Kept as a constant of its own so that `typeof more` yields the exact keys, and so that `SOON`
 * can reuse the labels as plain strings.
 */
const more = {
  samjae: '삼재',
  direction: '이사 방위',
  sonday: '손 없는 날',
  big3: '내 별자리 3개',
  starmatch: '별자리 궁합',
  name: '이름 풀이',
  namematch: '이름 궁합',
  naming: '이름·닉네임 짓기',
  iching: '오늘의 괘',
  tarot: '오늘의 타로',
  dream: '꿈해몽',
  bio: '바이오리듬',
  lifenum: '생명수',
  tojeong: '토정비결',
  dangsaju: '당사주',
  jami: '자미두수',
  face: '관상·손금',
  rpt_newyear: '신년운세 PDF',
  rpt_match: '궁합 PDF',
  all: '모든 운세',
};

/** The Japanese almanac has its screens in Japanese only. */
interface Almanac {
  kaiun?: string;
  tenchu?: string;
  kyusei?: string;
}

/**
 * The wider type adds the three optional keys without giving them a value. In Korean
 * `MENU_MORE.kaiun` is therefore undefined although the key belongs to `MenuKey`, and code that
 * walks over all keys must allow for a missing label.
 */
export const MENU_MORE: typeof more & Almanac = more;

/**
 * Many names appear both with and without a space, as in '이름 풀이 이름풀이', since people type them
 * either way.
 */
const moreKeys = {
  samjae: '삼재 들삼재 눌삼재 날삼재 삼재풀이 띠',
  direction: '이사 방위 방향 나침반 동서남북 새집 대장군',
  sonday: '손없는날 이사 이삿날 이사날짜 길일 택일 음력',
  big3: '별자리 태양별자리 달별자리 상승궁 어센던트 빅쓰리',
  starmatch: '별자리 궁합 별자리궁합 열두별자리 커플 연인',
  name: '이름 풀이 이름풀이 성명학 획수 소리오행 한글이름',
  namematch: '이름 궁합 이름궁합 이름점 획수 커플 짝사랑',
  naming: '이름 닉네임 작명 개명 별명 아기이름 영어이름 반려동물 강아지이름 고양이이름 아이디',
  iching: '주역 역경 점괘 64괘 육십사괘 팔괘 오늘의괘',
  tarot: '타로 타로카드 한장 메이저 아르카나',
  dream: '꿈 해몽 꿈해몽 꿈풀이 태몽 길몽 악몽 돼지꿈',
  bio: '바이오리듬 신체 감성 지성 리듬 주기',
  lifenum: '생명수 수비학 운명수 숫자 생일숫자',
  tojeong: '토정비결 토정 이지함 신년 새해 설날 정초',
  dangsaju: '당사주 그림사주 그림책 초년 중년 말년',
  jami: '자미두수 자미 자미성 명반 십이궁 별점',
  face: '관상 손금 얼굴 손바닥 인상 생명선 감정선 두뇌선 카메라',
  rpt_newyear: '신년운세 신년 새해 2027 내년 정미년 리포트 보고서 pdf',
  rpt_match: '궁합 커플 결혼 연인 리포트 보고서 pdf',
};

/**
 * Widened just like `MENU_MORE`, so the optional keys lack keywords here as well as labels.
 */
export const MENU_KEYS_MORE: typeof moreKeys & Almanac = moreKeys;

export const MENU_TAROT = { tarot5: '별빛 타로점집' };

export const MENU_KEYS_TAROT = {
  tarot5: '타로 타로카드 타로점 다섯장 5장 별빛 점집 요정 vu Velmo 벨모 고양이 냥이 야옹이',
};

export const MENU_TTI = { lucky: '오늘의 행운 뽑기', zodiac: '나의 12간지 수집' };

export const MENU_KEYS_TTI = {
  lucky: '행운 뽑기 룰렛 돌림판 행운색 행운숫자 럭키',
  zodiac: '12간지 십이지 띠 동물 수집 모으기 도감',
};

/**
 * Must stay above `SOON_ASTRO`, which reads these labels while the module loads; the other way
 * round, loading would throw a ReferenceError.
 */
export const MENU_ASTRO = {
  natal: '출생 차트',
  transit: '행성 이동 월별 운세',
  astroyear: '올해의 별 흐름',
  synastry: '별 궁합 비교',
  astroai: 'AI 점성술사 상담',
  astromission: '매일 별자리 미션',
};

export const MENU_KEYS_ASTRO = {
  natal: '출생차트 네이탈 점성술 별지도 천궁도 행성 하우스 상승궁 birth chart',
  transit: '트랜짓 행성 월별 달마다 점성술 역행 수성역행',
  astroyear: '올해 한해 점성술 목성 토성 별흐름',
  synastry: '시너스트리 별궁합 차트비교 점성술 커플 연인',
  astroai: 'ai 인공지능 점성술사 점성술 상담 채팅',
  astromission: '별자리 미션 매일 달별자리 할일',
};

export const MENU_ASK = { ask: '지금 고민 한 줄' };

export const MENU_KEYS_ASK = { ask: '고민 질문 한줄 예아니오 할까말까 망설임 결정 선택' };

/**
 * A new label table counts only once its keys are added to this union. Keys have to differ between
 * the tables, because a repeated one would merge here without an error.
 */
export type MenuKey =
  | keyof typeof MENU
  | keyof typeof MENU_MORE
  | keyof typeof MENU_DAILY
  | keyof typeof MENU_LIFE
  | keyof typeof MENU_TAROT
  | keyof typeof MENU_TTI
  | keyof typeof MENU_ASTRO
  | keyof typeof MENU_ASK;

/**
 * These keys name groups, not menu entries, even where they look the same: `study` is the heading
 * '사주 공부' here but the label '학업운' in `MENU`.
 */
export const ALL_GROUPS = menuGroups({
  daily: '매일 들르는 곳',
  study: '사주 공부',
  flow: '내 인생 흐름',
  birth: '생년월일로 보는 사주',
  animals: '띠로 보는 운',
  stars: '서양 점성술 · 별자리',
  names: '이름으로 보는 운',
  match: '궁합',
  cards: '괘·카드·꿈',
  fun: '재미로 보는 것',
  reports: '프리미엄 리포트(PDF)',
});

export const ALLP = {
  title: '모든 운세',
  lead: '운세 종류 지도에 있는 메뉴를 한곳에 모았어요.',
  soon: '준비 중',
};

/** A reading to come: its menu label, what it will do, what is still missing. */
type Announced = [title: string, what: string, status: string];

/**
 * Titles come from `more`, so renaming a menu entry renames its announcement too. `satisfies`
 * checks that each entry has its three strings and still keeps the exact keys for whoever reads
 * the table.
 */
export const SOON = {
  tojeong: [
    more.tojeong,
    '설날이면 온 식구가 둘러앉아 보던 그 책이에요. 음력 생일로 괘를 뽑아 한 해와 열두 달을 풀어 드려요.',
    '괘가 144가지라 풀이도 그만큼 새로 써야 해요.',
  ],
  dangsaju: [
    more.dangsaju,
    '태어난 해, 달, 날, 시에서 별을 하나씩 찾아 초년부터 말년까지 그림으로 펼쳐 드려요.',
    '그림책처럼 보는 사주라 그림을 한 장씩 새로 그려야 해요.',
  ],
  jami: [
    more.jami,
    '음력 생일과 태어난 시로 열두 궁에 별을 앉히고, 궁마다 어떤 별이 사는지 읽어 드려요.',
    '유파마다 별을 놓는 법이 달라서 어느 쪽을 따를지부터 정해야 해요.',
  ],
  naming: [
    more.naming,
    '사주에 모자란 기운을 채우는 이름, 닉네임, 영어 이름, 반려동물 이름을 지어 드려요.',
    '이름감마다 뜻과 소리를 맞춰 봐야 해서 품이 좀 들어요.',
  ],
  face: [
    more.face,
    '얼굴이나 손을 찍으면 선을 그어\u00a0가며 전해 오는 관상과 손금 이야기를 들려 드려요.',
    '사진은 휴대폰 안에서만 살펴보고, 저장하거나 보내지 않을 거예요.',
  ],
} satisfies Record<string, Announced>;

/**
 * Built like `SOON`, with titles from `MENU_ASTRO`.
 */
export const SOON_ASTRO = {
  transit: [
    MENU_ASTRO.transit,
    '지금 하늘의 행성이 내 출생 차트 어디를 지나는지 달마다 짚어 드려요.',
    '행성 자리는 계산해 뒀고, 달마다 붙일 풀이가 남았어요.',
  ],
  astroyear: [
    MENU_ASTRO.astroyear,
    '걸음이 느린 목성과 토성을 따라가며 올 한 해의 큰 줄기를 읽어 드려요.',
    '별자리마다 글을 따로 써야 해서 시간이 걸려요.',
  ],
  synastry: [
    MENU_ASTRO.synastry,
    '두 사람의 출생 차트를 겹쳐 놓고 어디서 통하고 어디서 부딪히는지 봐요.',
    '차트 두 장을 한눈에 보여 줄 그림이 아직 남았어요.',
  ],
  astroai: [
    MENU_ASTRO.astroai,
    '내 출생 차트를 펴 놓고 궁금한 걸 편하게 물어보는 자리예요.',
    '엉뚱한 대답을 하지 않는지 확인하고 나서 열 거예요.',
  ],
  astromission: [
    MENU_ASTRO.astromission,
    '그날 달이 머무는 별자리에 맞춰 짧은 할 일을 하나씩 드려요.',
    '같은 미션이 금방 돌아오지 않게 넉넉히 써 둬야 해요.',
  ],
} satisfies Record<string, Announced>;
