/*
 * Words the life graph, the time machine and the turning points, along with advice for each ten
 * god. The functions receive years, ages and pillar names already worked out and only arrange
 * them. The few that decide something handle edge cases: the first decade of life, the time before
 * the first ten-year period, and days that are today or past.
 */
import type { God } from '../fortune.ts';
import { josa } from './particles.ts';

export const LIFE = {
  title: '인생 운명 그래프',
  lead: '태어나서 100세까지, 사랑·직업·재물·대인의 흐름을 선으로 그려 드려요.',
  series: { love: '사랑', career: '직업', money: '재물', people: '대인' },
  all: '모두',
  now: (age: number) => `지금 ${age}세`,
  // Age comes first here, while `yearLine` and `daeunLine` take the year before the age. All are
  // numbers, so the compiler won't notice a swap.
  age: (age: number, y: number) => `${age}세 · ${y}년`,
  touch: '그래프를 누르거나 밀어서 나이별 점수를 보세요.',
  how: '대운 70%와 그해 운 30%를 내 사주에 비춰 보고 5년 단위로 고르게 다듬은, 재미로 보는 점수예요.',
  noGender: '성별을 넣으면 대운까지 그려 드려요. 지금은 해마다의 운만으로 그렸어요.',
  decades: '나이대별 흐름',
  // Expects the first age of a decade: 20 gives '20대'. Zero has its own text, as '0대' is not how
  // the first ten years are named.
  decade: (from: number) => (from === 0 ? '0~9세' : `${from}대`),
  best: (series: string) => `${josa(series, '이', '가')} 가장 좋은 시기`,
  daeunTick: '▲ 대운이 바뀌는 나이',
  sheetDaeun: (gz: string, read: string, from: number, to: number) => `${from}~${to}세 · ${gz}(${read}) 대운`,
  // `start` is the age at which the first period begins, so the time before it ends one year
  // earlier: 8 gives '0~7세'. For 1 or less it shows '0세', which avoids a range such as '0~0'.
  sheetBefore: (start: number) => `첫 대운 전(${start > 1 ? `0~${start - 1}` : 0}세) · 타고난 월주의 기운`,
  // Only the second name ends the sentence and needs a fitted ending: 비견 becomes '비견이에요', 편재
  // becomes '편재예요'.
  sheetGod: (stem: string, branch: string) => `대운 천간은 나에게 ${stem}, 지지는 ${josa(branch, '이에요', '예요')}.`,
  sheetIn: (god: string, word: string) => `이 10년은 ${god}(${word})의 기운이 들어오는 시기예요.`,
  premium: '10년마다의 자세한 대운 풀이는 프리미엄 리포트에서 볼 수 있어요.',
  turningRow: '다가오는 인생 전환점',
  tmRow: '운명 타임머신 · 과거·미래 10년',
};

export const TM = {
  title: '운명 타임머신',
  lead: '지난 10년과 다가올 10년, 해마다 어떤 운이 드는지 살펴보세요.',
  yearLine: (y: number, gz: string, read: string, animal: string, age: number) =>
    `${y}년 ${gz}(${read})년 · ${animal}의 해 · ${age}세`,
  daeunAt: (gz: string, read: string) => `그때 대운 ${gz}(${read})`,
  before: '첫 대운 전',
  past: '지난 해',
  future: '다가올 해',
  thisYear: '올해',
  myRecords: (n: number) => `그해 내 기록 ${n}개`,
  noRecords: '이 해에 남긴 기록이 없어요.',
  addPast: '그해 있었던 일 기록하기 ›',
  addGoal: '이 해의 목표 적어 두기 ›',
  cats: '분야별 그해 점수',
};

export const TURN = {
  title: '인생 전환점',
  lead: '큰 흐름(대운)과 해, 달(절기)이 바뀌는 때를 미리 알려 드려요. 바뀌기 전에 준비해 두면 마음이 한결 놓여요.',
  // Days still to come are positive: 5 gives 'D-5', 0 gives '오늘'. A past date is negative and its
  // sign is turned, so -3 gives '3일 지남'.
  dday: (days: number) => (days === 0 ? '오늘' : days > 0 ? `D-${days}` : `${-days}일 지남`),
  /** In place of the days where it is more than a year away. */
  inYears: (years: number) => `${years}년 뒤`,
  daeun: '대운이 바뀌어요 (10년 흐름)',
  seun: '해의 운이 바뀌어요 (입춘)',
  month: '달의 운이 바뀌어요 (절기)',
  chung: '변화가 많은 해',
  samjae: '삼재가 시작돼요',
  daeunLine: (y: number, age: number, gz: string, read: string) => `${y}년 무렵 · ${age}세 · ${gz}(${read}) 대운 시작`,
  seunLine: (m: number, d: number, y: number, gz: string, read: string) =>
    `${m}월 ${d}일 입춘 · ${y}년 ${gz}(${read})년 시작`,
  monthLine: (m: number, d: number, term: string, gz: string) => `${m}월 ${d}일 ${term} · ${gz}월 시작`,
  chungLine: (y: number, gz: string) => `${y}년 ${gz}년 · 해의 지지가 내 일지와 마주 봐요(충)`,
  // `y` is the first of the three years: 2025 covers 2025 to 2027.
  samjaeLine: (y: number) => `${y}년부터 3년 · 민간 풍속으로 전해 오는 조심하는 해`,
  godLine: (stem: string, branch: string) => `들어오는 기운 · 천간 ${stem} · 지지 ${branch}`,
  prep: '준비하면 좋은 일',
  noGender: '성별을 넣으면 대운이 바뀌는 때도 알려 드려요.',
  notify: '전환점 알림 받기',
  notifySub: '입춘·절기 아침, 대운이 바뀌기 30일 전 아침 8시에 알려 드려요.',
  notifyOn: (n: number) => `전환점 ${n}곳에 알림을 걸었어요.`,
  notifyOff: '전환점 알림을 껐어요.',
  nTitle: '인생 전환점 알림',
  nBody: (what: string, line: string) => `${what} · ${line}`,
  chungNote:
    '충은 나쁘기만 한 운이 아니라 자리가 움직이는 운이에요. 이사나 이직 같은 변화는 미리 계획해 두면 기회가 돼요.',
};

/** What to prepare before a year or a decade that brings this ten god. */
export const PREP: Record<God, string> = {
  bigyeon: '사람과 함께 커 가는 운이니, 큰일을 나눠 맡을 동료를 골라 미리 손발을 맞춰 보세요.',
  geopjae: '내 몫이 새지 않도록 동업, 보증, 돈 빌려주기의 원칙을 미리 세워 두세요.',
  siksin: '재주가 복이 되는 때를 앞두고, 오래 즐길 기술이나 취미 하나를 꾸준히 익혀 두세요.',
  sanggwan: '떠오른 생각을 모아 두고 말과 글을 다듬어 놓으면, 내 목소리를 낼 때 큰 힘이 돼요.',
  pyeonjae: '큰 기회와 거래가 오가기 전에, 받아들일 조건과 거절할 조건부터 적어 놓으세요.',
  jeongjae: '모으는 만큼 불어나는 재물운이라, 적은 돈이라도 다달이 저축하는 습관이 가장 좋은 준비예요.',
  pyeongwan: '짐이 무거워질 때를 대비해, 쉬는 시간과 힘들 때 기댈 곳을 먼저 마련하세요.',
  jeonggwan: '자리와 책임이 커지는 흐름에 맞춰, 바라는 역할에 필요한 경력과 자격을 채워 가세요.',
  pyeonin: '혼자 깊이 파고들 분야를 하나 골라 두면, 방향을 바꿀 때 그 공부가 길이 돼요.',
  jeongin: '문서운을 제대로 쓰려면, 자격증 공부 계획을 세우고 계약에 필요한 서류를 갖춰 두세요.',
};

export const SAMJAE = {
  note: '삼재는 띠의 삼합 무리로 3년씩 정하는 민간 풍속이에요. 재미로 참고하세요.',
};
