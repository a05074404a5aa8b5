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

export const MISSION = {
  title: '오늘의 운명 미션',
  btn: (xp: number) => `했어요 · 경험치 +${xp}`,
  done: (xp: number) => `완료! 경험치 +${xp}`,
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

export const LEVEL = {
  title: '운명 레벨',
  lead: '날마다 들러 운세를 보고 미션을 하면 경험치가 쌓여요. 그만큼 내 운명 나무가 자라고요.',
  names: levels,
  lv: (n: number, name: string) => `Lv.${n} ${name}`,
  xp: (n: number) => `경험치 ${n}`,
  toNext: (n: number) => `다음 레벨까지 ${n}`,
  up: (n: number, name: string) => `레벨 업! Lv.${n} ${name}`,
  gain: (n: number) => `경험치 +${n}`,
  streak: (n: number) => `${n}일 연속 출석 중`,
  todo: '오늘 할 일',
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

type Cards = Record<God, [title: string, text: string]>;

const morning: Cards = {
  bigyeon: ['둘이면 더 쉬워요', '젓가락도 한 짝으로는 콩을 못 집죠. 같이할 사람을 점심 전에 정해 두세요.'],
  geopjae: [
    '승부욕이 약이에요',
    '혼자 뛸 때보다 옆에 누가 있을 때 기록이 좋대요. 어제의 나라도 불러내 한 판 붙어 보세요.',
  ],
  siksin: ['노는 게 남는 거예요', '고양이는 빈 상자 하나로 반나절을 놀죠. 제일 재미있는 일부터 손대 보세요.'],
  sanggwan: ['말문이 술술 트여요', '첫마디만 꺼내면 나머지는 줄줄 따라 나와요. 아껴 둔 얘기를 한 사람한테 해 보세요.'],
  pyeonjae: ['둘러본 만큼 건져요', '가게 앞만 지나가도 뭐가 새로 나왔는지 알게 되죠. 눈에 띈 것 하나를 기억해 두세요.'],
  jeongjae: ['도장 한 칸이 차요', '도장 열 개면 한 잔이 공짜잖아요. 날마다 하던 일에 도장 하나를 더 찍어요.'],
  pyeongwan: ['꽉 닫힌 게 열려요', '병뚜껑은 뜨거운 물에 잠깐 대면 돌아가요. 막힌 일도 살살 달래서 다시 돌려 보세요.'],
  jeonggwan: ['내 이름이 불려요', '맡길 사람을 찾을 때 먼저 떠오르는 이름이 있죠. 불리면 대답부터 시원하게 해요.'],
  pyeonin: [
    '첫 느낌을 믿어 봐요',
    '우산을 챙길까 말까 싶으면 챙기는 게 맞더라고요. 느낌을 적어 두고 저녁에 맞춰 봐요.',
  ],
  jeongin: ['해 본 사람이 있어요', '설명서 없이 조립하면 꼭 나사가 남아요. 먼저 해 본 사람한테 물어보고 시작해요.'],
};

const afternoon: Cards = {
  bigyeon: ['고집이 마주 앉아요', '둘 다 맞는 말이라 끝이 안 나요. 가위바위보로 정하면 3초면 되고요.'],
  geopjae: ['새치기에 욱해요', '끼어든 사람은 벌써 잊었는데 나만 기억하죠. 속으로 별명을 지어 주고 보내요.'],
  siksin: ['딱 한 개가 안 돼요', '과자는 봉지 바닥이 보여야 끝나죠. 먹을 만큼 접시에 덜고 봉지는 넣어 둬요.'],
  sanggwan: ['말이 앞질러 가요', '보내기 단추가 생각보다 빨라요. 다 쓴 글은 손을 씻고 와서 보내도 안 늦어요.'],
  pyeonjae: ['볼일이 가지를 쳐요', '하나 보러 나갔다가 셋을 보고 오기 쉬워요. 첫 볼일을 손바닥에 적고 나서요.'],
  jeongjae: ['다듬다가 해가 져요', '줄 간격만 고치는데 한 시간이 가네요. 알람을 맞추고, 울리면 손을 떼세요.'],
  pyeongwan: ['할 일이 줄을 서요', '은행처럼 번호표를 나눠 주면 돼요. 한 번에 한 번호만 부르는 거죠.'],
  jeonggwan: ['격식이 무거워요', '반듯하게 하려다 시작을 못 해요. 첫 줄은 버릴 종이에 써 보세요.'],
  pyeonin: ['생각이 뱅뱅 돌아요', '같은 생각이 세 바퀴째면 내릴 때예요. 일어나서 창문까지 걸어갔다 와요.'],
  jeongin: ['훈수가 쏟아져요', '셋이 도와주면 길도 셋이 돼요. 한 사람 말만 끝까지 듣고 해 보세요.'],
};

const evening: Cards = {
  bigyeon: ['누구랑 웃었나요?', '그 얼굴을 한 번 더 떠올려 봐요. 왜 웃었는지는 까먹어도 괜찮고요.'],
  geopjae: ['끝까지 지킨 건요?', '시간이든 지갑이든 마음이든 하나는 있어요. 잘 지켰다고 별표를 쳐 주세요.'],
  siksin: ['제일 맛있던 한 입은?', '그 맛을 세 낱말로 말해 보세요. ‘짭짤’도 한 낱말로 쳐요.'],
  sanggwan: ['못 한 말이 있나요?', '부치지 않을 편지로 써 봐요. 마침표까지 찍으면 속이 시원하거든요.'],
  pyeonjae: ['처음 본 게 있나요?', '간판이든 얼굴이든 하나만 꼽아요. 없으면 지금 천장 무늬라도 봐 두고요.'],
  jeongjae: ['빠짐없이 한 일은요?', '양치질도 세어 줘요. 날마다 하는 일이 제일 억울하게 빠지잖아요.'],
  pyeongwan: ['어디가 고됐나요?', '거기를 지나온 나한테 한마디 해 주세요. 반말도 괜찮아요.'],
  jeonggwan: ['무슨 약속을 지켰나요?', '사소한 것까지 동그라미를 쳐요. 못 지킨 건 내일 칸으로 옮기면 되죠.'],
  pyeonin: ['자꾸 떠오른 건요?', '까닭은 몰라도 적어 두세요. 며칠 뒤에 보면 무릎을 칠 때가 있어요.'],
  jeongin: ['누구한테 기댔나요?', '의자 등받이도 좋은 대답이에요. 사람이라면 다음에 볼 때 귤이라도 하나 건네고요.'],
};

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
  toneRate: (rate: number, n: number) => (n > 0 ? `${rate}% · ${n}일` : '아직 없어요'),
  lastT: '최근 14일',
  /** Indexed by the answer. */
  marks: ['👎 아니에요', '😐 반반', '👍 맞았어요'],
  empty: '—',
  note: '운세는 지난 하루를 돌아보는 참고예요. 맞은 날도 빗나간 날도 적어 두면 내 흐름이 보여요.',

  saved: '사진을 저장하고 글을 복사했어요',
  share: '공유',
  appShare: (url: string) => `🔮 Tavik — 오늘 운세·타로·띠별 운세·궁합까지 한 번에!\n너도 해 봐 👉 ${url}`,
  making: '오늘 운세 사진을 만들고 있어요…',
  shareSub: (name: string, m: number, d: number) => `${name}님의 오늘 운세 · ${m}월 ${d}일`,
  shareCta: '너도 오늘 운세 보러 와!',
  shareText: (name: string, score: number, title: string, url: string) =>
    `🔮 ${name}님의 오늘 운세 ${score}점 — ${title}\n너도 오늘 운세 봐 👉 ${url}`,
};
