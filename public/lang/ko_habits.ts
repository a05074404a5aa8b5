/*
 * Holds the Korean wording for the daily habits of the app: missions, levels, the three cards of
 * the day, bean points, the check on yesterday's fortune and the share texts. Fixed lines are
 * plain strings, and lines with a value in them are small functions that only insert what they are
 * given. Nothing here counts, scores or looks up a name, so the caller passes finished numbers and
 * display names. Tables typed by `God` must have an entry for every ten god, or the build fails.
 */
import type { God } from '../fortune.ts';

/** Three everyday tasks for each ten god. */
const missions: Record<God, [string, string, string]> = {
  bigyeon: [
    '한 달 넘게 못 본 친구에게 한 줄 보내요.',
    '아는 얼굴을 보면 먼저 손을 흔들어요.',
    '먹을 게 생기면 반을 뚝 떼어 나눠 먹어요.',
  ],
  geopjae: [
    '부러운 사람이 잘하는 걸 그대로 따라 해 봐요.',
    '살 뻔한 물건을 집에 있는 걸로 때워요.',
    '빌려 놓고 못 돌려준 게 있는지 방을 둘러봐요.',
  ],
  siksin: [
    '첫 숟가락은 눈을 감고 맛봐요.',
    '5분 동안 아무거나 그려요. 못 그릴수록 좋아요.',
    '좋아하는 노래 한 곡을 끝까지 따라 불러요.',
  ],
  sanggwan: [
    '오늘 하루에 일곱 글자짜리 제목을 붙여요.',
    '엉뚱한 생각 세 개를 적어요. 쓸모는 안 따져요.',
    '속으로만 하던 칭찬을 입 밖에 내요.',
  ],
  pyeonjae: [
    '지난주에 제일 잘 쓴 돈을 꼽아 봐요.',
    '지도에서 못 가 본 동네를 골라 이름을 적어 둬요.',
    '동네를 10분 돌면서 처음 보는 간판을 세어요.',
  ],
  jeongjae: [
    '지갑에서 쓸모없는 종이를 다 빼내요.',
    '집 안에 흩어진 동전으로 탑을 쌓아요.',
    '안 나오는 펜을 골라서 떠나보내요.',
  ],
  pyeongwan: [
    '자꾸 미루는 일을 5분만 붙잡아요.',
    '기지개를 세 번 켜요. 소리를 내도 돼요.',
    '걱정거리를 종이에 적고 반으로 접어 둬요.',
  ],
  jeonggwan: [
    '정한 시간보다 5분 먼저 시작해요.',
    '아무도 안 보는 구석을 한 군데 닦아요.',
    '‘고마워요’ 앞에 이유를 한마디 얹어요.',
  ],
  pyeonin: [
    '모르던 낱말을 찾아서 한 번 써먹어요.',
    '알림이 울리면 누군지 맞혀 보고 확인해요.',
    '휴대폰 없이 10분 동안 창밖을 봐요.',
  ],
  jeongin: [
    '책을 15분 읽어요. 만화책도 책이에요.',
    '나를 키워 준 분의 말버릇을 한 번 흉내 내요.',
    '굴러다니는 서류 세 장에 제집을 찾아 줘요.',
  ],
};

/**
 * A mission is picked in two steps: `list` by the key of the day's god, then one of its three
 * lines.
 */
export const MISSION = {
  title: '오늘의 운명 미션',
  btn: (xp: number) => `했어요 · 경험치 +${xp}`,
  done: (xp: number) => `완료! 경험치 +${xp}`,
  // Takes the god's display name, not its key: '비견' reads well, while 'bigyeon' would be printed
  // as it stands.
  why: (god: string) => `오늘은 ${god}의 날이라 고른 미션이에요.`,
  list: missions,
};

/** The last name stands for every level past the end of the list. */
const levels = [
  '씨앗',
  '갓 튼 싹',
  '떡잎',
  '어린나무',
  '그늘 드리운 나무',
  '꽃 핀 나무',
  '열매 맺는 나무',
  '마을 당산나무',
  '작은 숲',
  '깊은 숲',
  '숲을 품은 산',
];

/**
 * `names` counts from 0 and levels count from 1, so level 5 is `levels[4]`. The `level5` badge
 * borrows its title from that same entry, so putting a name in front of it renames the badge too.
 * There are eleven names, so from level 12 on the index has to be held at 10.
 */
export const LEVEL = {
  title: '운명 레벨',
  lead: '날마다 들러 운세를 보고 미션을 하면 경험치가 쌓여요. 그만큼 내 운명 나무가 자라요.',
  names: levels,
  // Number and name come separately and nothing checks that they belong together; the name should
  // be the one for level `n`.
  lv: (n: number, name: string) => `Lv.${n} ${name}`,
  xp: (n: number) => `경험치 ${n}`,
  toNext: (n: number) => `다음 레벨까지 ${n}`,
  up: (n: number, name: string) => `레벨 업! Lv.${n} ${name}`,
  gain: (n: number) => `경험치 +${n}`,
  streak: (n: number) => `${n}일 연속 출석 중`,
  todo: '오늘 할 일',
  // The total is passed in, not taken from `tasks`: with 3 of the seven tasks done, (3, 7) gives
  // '오늘 할 일 3/7'.
  todoCount: (n: number, all: number) => `오늘 할 일 ${n}/${all}`,
  tasks: {
    visit: '앱에 들르기',
    fortune: '오늘 운세 보기',
    tarot: '타로 다섯 장 뽑기',
    mission: '오늘의 미션 하기',
    cards: '하루 세 번 카드',
    journal: '기록 남기기',
    learn: '사주 한 강 배우기',
  },
  badgesTitle: '업적',
  /** Title and condition. */
  badges: {
    first: ['첫걸음', '첫 경험치를 받았어요'],
    streak7: ['일주일 단골', '7일을 내리 들렀어요'],
    streak30: ['한 달 단골', '30일을 내리 들렀어요'],
    mission10: ['실천가', '미션을 10번 해냈어요'],
    cards30: ['카드 수집가', '카드를 30장 뽑았어요'],
    journal10: ['기록가', '기록을 10개 남겼어요'],
    learnAll: ['사주 책거리', '사주 공부를 다 마쳤어요'],
    level5: [levels[4]!, '레벨 5에 올랐어요'],
  } satisfies Record<string, [string, string]>,
  note: '경험치는 이 기기 안에만 저장돼요.',
};

/**
 * One card for each god; the tuple order matters, since title and text are both strings and a swap
 * would compile.
 */
type Cards = Record<God, [title: string, text: string]>;

/**
 * Morning cards name a chance and end with a step to take, which fits the subtitle of the `am`
 * slot.
 */
const morning: Cards = {
  bigyeon: ['손발 맞는 동료', '같이 하는 일에 운이 붙는 아침이에요. 함께할 사람에게 점심 전에 말을 걸어 보세요.'],
  geopjae: ['약이 되는 승부욕', '경쟁심이 좋은 연료가 돼요. 잘하는 사람 하나를 목표로 삼고 시작하세요.'],
  siksin: ['즐거운 출발', '좋아하는 일에서 솜씨가 잘 나와요. 아침을 맛있게 먹고 재미있는 일부터 잡으세요.'],
  sanggwan: ['트이는 말문', '생각이 재치 있는 말로 바로 나와요. 아껴 둔 아이디어는 오전에 꺼내세요.'],
  pyeonjae: ['뜻밖의 제안', '예상 밖의 곳에서 기회가 와요. 아침에 온 연락과 소식을 흘려보내지 마세요.'],
  jeongjae: ['착실한 소득', '꼼꼼히 챙긴 만큼 이득이 남아요. 돈 계산과 정리는 머리가 맑을 때 끝내세요.'],
  pyeongwan: ['정면으로 맞설 용기', '어려운 일에 맞설 배짱이 생겨요. 가장 피하고 싶던 일을 맨 먼저 해치우세요.'],
  jeonggwan: ['인정받을 기회', '성실한 모습이 눈에 띄는 아침이에요. 믿고 맡기는 일에는 시원하게 답하세요.'],
  pyeonin: ['잘 맞는 첫 느낌', '직감이 맑은 시간이에요. 조용한 틈에 떠오른 답을 눈여겨보세요.'],
  jeongin: ['귀인의 한마디', '먼저 겪어 본 사람의 조언이 길을 열어 줘요. 시작하기 전에 한 번 물어보세요.'],
};

/**
 * Afternoon cards name a pitfall and then a way round it, to match the `pm` subtitle about taking
 * care.
 */
const afternoon: Cards = {
  bigyeon: ['맞서는 고집', '가까운 동료와 서로 제 방식을 내세우기 쉬워요. 맡을 부분을 나누고 각자 하세요.'],
  geopjae: ['홧김에 쓰는 돈', '남이 부러워지면 지갑이 먼저 열려요. 사고 싶은 것은 장바구니에만 담아 두세요.'],
  siksin: ['길어지는 휴식', '배부르고 편안해서 자꾸 늘어져요. 간식도 쉬는 시간도 끝을 정해 두세요.'],
  sanggwan: ['가시 돋친 한마디', '맞는 말도 따지는 투로 나가는 오후예요. 보내기 전에 한 번 다시 읽으세요.'],
  pyeonjae: ['너무 벌여 놓은 일', '솔깃한 일이 많아 힘이 흩어져요. 새 약속은 하던 일을 끝내고 잡으세요.'],
  jeongjae: ['지나친 꼼꼼함', '푼돈과 잔일을 따지다 시간을 놓치기 쉬워요. 이만하면 됐다 싶을 때 넘어가세요.'],
  pyeongwan: ['한꺼번에 오는 재촉', '급하다는 일이 겹쳐 숨이 가빠져요. 진짜 기한을 물어보고 순서를 매기세요.'],
  jeonggwan: ['무거운 체면', '반듯해 보이려다 못 한다는 말을 삼키게 돼요. 어려운 것은 정중하게 어렵다고 하세요.'],
  pyeonin: ['꼬리를 무는 생각', '혼자 하는 짐작이 걱정으로 번져요. 자리에서 일어나 5분만 걷고 오세요.'],
  jeongin: ['기대고 싶은 마음', '누가 도와주겠지 하다 일이 밀려요. 조언은 한 사람에게만 듣고 직접 시작하세요.'],
};

/**
 * Evening titles are questions and the texts invite the reader to look back, so they also lead
 * into the journal link of `CARD3`.
 */
const evening: Cards = {
  bigyeon: ['누가 내 편이었나요?', '짐을 나눠 든 사람을 떠올려 보세요. 같이 해서 좋았다는 문자 한 통이면 충분해요.'],
  geopjae: [
    '누구와 나를 견줬나요?',
    '부러웠던 것은 내가 바라는 것의 힌트예요. 그 옆에 내가 이미 가진 것도 하나 적어 보세요.',
  ],
  siksin: [
    '무엇이 즐거웠나요?',
    '가장 맛있던 한 입, 가장 재미있던 순간을 꼽아 보세요. 그 즐거움은 내일도 한 번 더 챙겨요.',
  ],
  sanggwan: [
    '고치고 싶은 말이 있나요?',
    '지나쳤던 말이나 삼킨 말을 떠올려 보세요. 하고 싶던 대로 고쳐 쓰면 속이 풀려요.',
  ],
  pyeonjae: [
    '어떤 기회를 만났나요?',
    '새로 만난 사람과 들은 제안을 되짚어 보세요. 아직도 마음이 가는 하나에만 표시해 둬요.',
  ],
  jeongjae: ['무엇을 차곡차곡 쌓았나요?', '쓴 돈과 끝낸 일을 한 줄씩 적어 보세요. 거르지 않은 일은 모두 저축이에요.'],
  pyeongwan: [
    '어떤 고비를 넘겼나요?',
    '가장 힘들었던 순간도 이제 지나갔어요. 어깨 힘을 빼고 나에게 수고했다고 말해 주세요.',
  ],
  jeonggwan: ['어떤 약속을 지켰나요?', '책임을 다한 일 하나에 동그라미를 쳐 보세요. 신뢰는 그런 날이 모여서 생겨요.'],
  pyeonin: ['자꾸 떠오른 생각은요?', '까닭 없이 마음에 남은 것을 적어 두세요. 답은 자고 일어나서 찾아도 돼요.'],
  jeongin: ['무엇을 배웠나요?', '새로 알게 된 것과 가르쳐 준 사람을 함께 적어 보세요. 고마움은 전할 때 복이 돼요.'],
};

/**
 * The keys `am`, `pm` and `ev` recur in `slots`, in `opens` and as the three card tables, so one
 * slot key finds the label, the opening hint and the card. Keep them alike in all three places.
 * The hours in `opens` are only words: the code that opens a slot has to agree with 5, 12 and 18
 * o'clock.
 */
export const CARD3 = {
  title: '하루 세 번 운명 카드',
  lead: '아침, 오후, 저녁에 그 시간의 기운으로 카드를 한 장씩 뽑아요.',
  /** Label and subtitle. */
  slots: {
    am: ['아침', '오늘의 기회'],
    pm: ['오후', '조심할 상황'],
    ev: ['저녁', '하루 돌아보기'],
  } satisfies Record<string, [string, string]>,
  opens: { am: '아침 5시에 열려요', pm: '낮 12시에 열려요', ev: '저녁 6시에 열려요' },
  tap: '눌러서 뽑기',
  // The 3 is written into the text and stands for the three slots, so a change in their number has
  // to be made here as well.
  drawn: (n: number) => `오늘 ${n}/3장 뽑음`,
  hourLine: (hour: string, gz: string, god: string) => `${hour}의 기운 ${gz} · 나에게 ${god}`,
  toJournal: '오늘 하루를 운명 기록장에 적기 ›',
  am: morning,
  pm: afternoon,
  ev: evening,
};

/** Bean points. */
export const KONG = {
  pill: '내 사주콩',
  // The plus sign is part of the text, so `n` is meant to be positive; -5 would read '+-5'. The
  // amounts in `how` below are separate literals and must be kept equal to what is really
  // credited.
  gain: (n: number) => `사주콩 +${n} 🫘`,
  pageT: '내 사주콩',
  totalT: '모은 사주콩',
  todayT: '오늘 받은 콩',
  streakT: (n: number) => `${n}일 연속 출석`,
  lead: '날마다 들르고, 미션을 하고, 요정과 얘기하면 콩이 쌓여요. 모은 콩은 곧 열리는 수호 카드 상점과 리포트 할인에 쓰면 돼요.',
  /** For a build that sells nothing. */
  leadFree:
    '날마다 들르고, 미션을 하고, 요정과 얘기하면 콩이 쌓여요. 모은 콩은 곧 열리는 수호 카드 상점에서 쓰면 돼요.',
  weekT: '이번 주 출석',
  howT: '콩 모으는 법',
  /** Title, condition and beans. */
  how: [
    ['출석', '하루 한 번 앱을 열면', 10],
    ['7일 연속 출석 보너스', '7일·14일·21일… 이어질 때마다', 30],
    ['오늘의 운명 미션', '첫 화면 미션에서 「했어요」를 누르면', 5],
    ['어제 운세 체크', '「어제 운세, 맞았나요?」에 한 번 답하면', 5],
    ['요정 체크인', '요정 집 「오늘 하루 어땠어요?」에 답하면', 5],
  ] satisfies [string, string, number][],
  useT: '콩 쓰는 곳',
  /** Emoji, title and text; the second is for builds that sell reports. */
  use: [
    ['🃏', '수호 카드 상점', '황금 재물 카드 · 복 카드 · 여신 카드 — 곧 열려요'],
    ['💎', '프리미엄 리포트 할인', '모은 콩으로 리포트를 더 가볍게 — 곧 열려요'],
  ] satisfies [string, string, string][],
  logT: '최근 받은 콩',
  logK: {
    attend: '출석',
    streak7: '7일 연속 보너스',
    mission: '오늘의 운명 미션',
    check: '어제 운세 체크',
    fairychk: '요정 체크인',
  },
  none: '아직 받은 콩이 없어요. 내일 또 와 주세요!',
};

/**
 * `opts` and `marks` run in opposite directions. The button at position i stands for answer 2 - i,
 * while `marks` is indexed by the answer itself: the first button, 👍, is answer 2, and `marks[2]`
 * is 👍 again. The limits in `tones` are text too: 80 counts as good, 62 to 79 as normal and 61 as
 * careful.
 */
export const HOME4 = {
  checkT: '어제 운세, 맞았나요?',
  checkSub: (score: number, title: string) => `어제 ${score}점 · ${title}`,
  /** Emoji and label of the answers 2, 1 and 0, in this order. */
  opts: [
    ['👍', '맞았어요'],
    ['😐', '반반'],
    ['👎', '아니에요'],
  ] satisfies [string, string][],
  doneT: '어제 운세 기록 완료',
  // `rate` is a percentage, not a fraction: 75 gives '75%', but 0.75 would give '0.75%'.
  doneLine: (rate: number, streak: number) => `내 적중률 ${rate}% · ${streak}일 연속 기록`,
  more: '기록 보기',
  pageT: '내 운세 적중 기록',
  lead: '어제 운세가 맞았는지 아침마다 한 번만 눌러 주세요. 쌓일수록 나하고 얼마나 맞는지 또렷해져요.',
  none: '아직 기록이 없어요. 내일 아침 첫 화면에서 어제 운세를 확인해 주세요.',
  rateT: '내 적중률',
  daysT: '기록한 날',
  streakT: '연속 기록',
  days: (n: number) => `${n}일`,
  toneT: '어떤 날이 잘 맞았나요?',
  /** Good, normal and careful days. */
  tones: ['좋은 날 (80점 이상)', '보통 날', '조심하라던 날 (62점 미만)'],
  // Without days of this tone there is no rate to show, so `n` is tested first: (75, 4) gives '75%
  // · 4일', and with `n` 0 the rate is ignored.
  toneRate: (rate: number, n: number) => (n > 0 ? `${rate}% · ${n}일` : '아직 없어요'),
  lastT: '최근 14일',
  /** Indexed by the answer. */
  marks: ['👎 아니에요', '😐 반반', '👍 맞았어요'],
  empty: '—',
  note: '운세는 지난 하루를 돌아보는 참고예요. 맞은 날도 빗나간 날도 적어 두면 내 흐름이 보여요.',

  saved: '사진을 저장하고 글을 복사했어요',
  share: '공유',
  // The link comes last, after a space, so that an app which turns plain text into links doesn't
  // draw other words into it.
  appShare: (url: string) => `🔮 Tavik — 오늘 운세·타로·띠별 운세·궁합까지 한 번에!\n너도 해 봐 👉 ${url}`,
  making: '오늘 운세 사진을 만들고 있어요…',
  // The month is printed as given, so it must count from 1; the result of `getMonth()` needs 1
  // added.
  shareSub: (name: string, m: number, d: number) => `${name}님의 오늘 운세 · ${m}월 ${d}일`,
  shareCta: '너도 오늘 운세 보러 와!',
  shareText: (name: string, score: number, title: string, url: string) =>
    `🔮 ${name}님의 오늘 운세 ${score}점 — ${title}\n너도 오늘 운세 봐 👉 ${url}`,
};
