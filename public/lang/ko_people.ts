/** The twelve two-hour blocks of a day; block 0 is the rat hour. */
export interface Sijin {
  /**
   * Heading and line that introduce the choice of a rough birth time.
   */
  t: string;
  sub: string;
  /** Name and clock range. */
  list: string[][];
  /**
   * Block 0 runs over midnight, so this line sends people born from 11:30 pm to midnight to the
   * exact time instead. Their date can depend on it.
   */
  ziNote: string;
  approx: (name: string) => string;
  formOpt: string;
  addT: string;
  addS: string;
  /** The time that stands for a block, where it isn't the Korean one. */
  mid?: (block: number) => { h: number; mi: number };
}

/**
 * A block is known by its place in `list`, so the rows must stay in this order: row 0 starts at
 * 11:30 pm, row 1 at 1:30 am, and so on in steps of two hours. The edges fall on the half hour,
 * unlike those in `TTI3.hours`, so the two tables can't stand in for each other. `mid` is left out
 * because the Korean times apply here.
 */
export const SIJIN: Sijin = {
  t: '정확한 시각을 몰라도 괜찮아요',
  sub: '시주는 2시간 단위라 대략 언제쯤인지만 골라도 돼요',
  list: [
    ['자시', '밤 11:30 ~ 새벽 1:30'],
    ['축시', '새벽 1:30 ~ 3:30'],
    ['인시', '새벽 3:30 ~ 5:30'],
    ['묘시', '아침 5:30 ~ 7:30'],
    ['진시', '아침 7:30 ~ 9:30'],
    ['사시', '오전 9:30 ~ 11:30'],
    ['오시', '낮 11:30 ~ 1:30'],
    ['미시', '오후 1:30 ~ 3:30'],
    ['신시', '오후 3:30 ~ 5:30'],
    ['유시', '저녁 5:30 ~ 7:30'],
    ['술시', '저녁 7:30 ~ 9:30'],
    ['해시', '밤 9:30 ~ 11:30'],
  ],
  ziNote: '밤 11시 반부터 자정 사이에 태어났다면 위에서 시각을 골라 주세요. 날짜가 달라질 수 있어요.',
  // Given '축시', this returns '축시 무렵'.
  approx: name => `${name} 무렵`,
  formOpt: '대략 시간대로 고르기',
  addT: '시각 넣기',
  addS: '대략이라도 OK',
};

export const REGION = {
  step1: '먼저 시·도를 골라 주세요',
  // The name is followed by a dash and not by a particle, so it fits whatever its last sound is.
  step2: (name: string) => `${name} — 시·군·구를 골라 주세요`,
  abroad: '태어난 곳과 가깝고 시간대가 같은 도시를 골라 주세요. 없으면 태어난 시각은 비워 두는 쪽이 더 정확해요.',
  back: '시·도 다시 고르기',
  count: '곳',
};

export const GUEST = { name: '여행자' };

/** The lists from which a birth date and time are picked. */
export const PICK = {
  order: ['y', 'm', 'd'] as ('y' | 'm' | 'd')[],
  labels: { y: '연도', m: '월', d: '일', h: '시', mi: '분' },
  y: (n: number) => `${n}년`,
  m: (n: number) => `${n}월`,
  d: (n: number) => `${n}일`,
  // The hour is shown as it comes, with no word for morning or afternoon: 15 gives '15시'.
  h: (n: number) => `${n}시`,
  mi: (n: number) => `${n}분`,
  // This only words the message; the caller has to know that the lunar year lacks that leap month.
  // For 2027 and 4 it reads '2027년에는 윤4월이 없습니다'.
  noLeapMonth: (y: number, m: number) => `${y}년에는 윤${m}월이 없습니다`,
  // `days` is the length of the month, not the day that was picked.
  noDay: (days: number) => `그달은 ${days}일까지입니다`,
};

export const WIZ = {
  welcome: '환영해요! 생일만 넣으면 바로 시작돼요',
  interestTitle: '어떤 운이 가장 궁금하세요?',
  interestSub: '하나만 골라 주세요 · 나중에 「내 정보」에서 바꿀 수 있어요',
  nameTitle: '뭐라고 불러 드릴까요?',
  nameSub: '이름이나 별명이면 돼요',
  namePh: '예: 홍길동',
  relTitle: '어떤 사이예요?',
  relSub: '가족·친구 운세와 궁합에 써요',
  genderTitle: '성별을 알려 주세요',
  genderSub: '대운(10년 흐름)을 셀 때 써요',
  birthTitle: '생일이 언제예요?',
  birthSub: '음력 생일이면 음력을 먼저 골라 주세요',
  timeTitle: '몇 시에 태어났어요?',
  timeSub: '몰라도 괜찮아요 · 알면 시주까지 정확해져요',
  placeTitle: '어디서 태어났어요?',
  placeSub: '태어난 곳에 맞춰 시각을 바로잡아요',
  pick: '눌러서 고르기',
  timePick: '시각 (몰라도 돼요)',
  unknownTime: '시각을 몰라요',
  confirm: '확인',
  doneSub: '여덟 글자로 오늘의 운세부터 봐 드릴게요',
  later: '나중에 할게요',
  next: '다음',
  prev: '이전',
  home: '홈',
  ready: '짜잔! 여덟 글자가 나왔다냥!',
  go: '오늘 운세 보러 가기',
  privacy: '입력한 정보는 이 휴대폰 안에만 저장해요',
  needName: '이름이나 별명을 넣어 주세요',
  needDate: '생일을 골라 주세요',
  interests: {
    love: ['연애·결혼', '연애운·궁합·가정운'],
    money: ['돈·사업', '금전운·사업운'],
    work: ['일·학업', '직장운·학업·시험운'],
    self: ['나를 알기', '사주팔자·오행·대운'],
  } satisfies Record<string, [string, string]>,
  doneTitle: (n: string) => `${n}님, 준비됐어요!`,
  // `i` is shown without adding one, so the caller counts from 1.
  step: (i: number, n: number) => `${i} / ${n}`,
  // `leap` matters only when `lunar` is true. 1990, 5, 3 with both set ends in '(음력 윤달)', while a
  // solar date reads '(양력)' whatever `leap` says.
  dateText: (y: number, m: number, d: number, lunar: boolean, leap: boolean) =>
    `${y}년 ${m}월 ${d}일 (${lunar ? (leap ? '음력 윤달' : '음력') : '양력'})`,
  // Numbers aren't padded: 9 and 5 give '9시 5분'.
  timeText: (h: number, mi: number) => `${h}시 ${mi}분`,
};
