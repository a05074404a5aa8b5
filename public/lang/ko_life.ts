import type { God } from '../fortune.ts';
import { josa } from './particles.ts';

export const LIFE = {
  title: '인생 운명 그래프',
  lead: '태어나서 100세까지, 사랑·직업·재물·대인의 흐름을 선으로 그려 드려요.',
  series: { love: '사랑', career: '직업', money: '재물', people: '대인' },
  all: '모두',
  now: (age: number) => `지금 ${age}세`,
  age: (age: number, y: number) => `${age}세 · ${y}년`,
  touch: '그래프를 누르거나 밀어서 나이별 점수를 보세요.',
  how: '대운 70%에 그해 운 30%를 섞고 5년씩 고르게 다듬었어요. 재미로 보는 점수예요.',
  noGender: '성별을 넣으면 대운까지 그려 드려요. 지금은 해마다의 운만으로 그렸어요.',
  decades: '나이대별 흐름',
  decade: (from: number) => (from === 0 ? '0~9세' : `${from}대`),
  best: (series: string) => `${josa(series, '이', '가')} 가장 좋은 시기`,
  daeunTick: '▲ 대운이 바뀌는 나이',
  sheetDaeun: (gz: string, read: string, from: number, to: number) => `${from}~${to}세 · ${gz}(${read}) 대운`,
  sheetBefore: (start: number) => `첫 대운 전(${start > 1 ? `0~${start - 1}` : 0}세) · 타고난 월주의 기운`,
  sheetGod: (stem: string, branch: string) => `대운 천간은 나에게 ${stem}, 지지는 ${josa(branch, '이에요', '예요')}.`,
  sheetIn: (god: string, word: string) => `이 10년은 ${god}(${word})의 기운이 들어오는 시기예요.`,
  premium: '10년마다의 자세한 대운 풀이는 프리미엄 리포트에서 볼 수 있어요.',
  turningRow: '다가오는 인생 전환점',
  tmRow: '운명 타임머신 · 과거·미래 10년',
};

export const TM = {
  title: '운명 타임머신',
  lead: '지난 10년을 되짚고 다가올 10년을 미리 봐요. 해마다 어떤 기운인지 나와요.',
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
  lead: '큰 흐름(대운)과 해, 달(절기)이 바뀌는 때를 미리 알려 드려요. 알고 맞으면 짐도 마음도 먼저 챙기게 되죠.',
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
  chungNote: '충은 나쁜 일이라기보다 움직임이에요. 이사나 이직처럼 자리를 옮길 일은 미리 날을 잡아 두세요.',
};

/** What to prepare before a year or a decade that brings this ten god. */
export const PREP: Record<God, string> = {
  bigyeon: '큰일을 반씩 나눠 질 사람을 두엇 골라 미리 손발을 맞춰 보세요.',
  geopjae: '동업, 보증, 돈 빌려주기에는 미리 선을 긋고, 가까운 사람에게도 그 선을 말해 두세요.',
  siksin: '악기든 요리든 오래 갖고 놀 재주 하나를 느긋하게 시작해요.',
  sanggwan: '떠오른 생각을 적을 공책을 마련하고, 말과 글은 다듬어서 내보내요.',
  pyeonjae: '큰 거래 앞에서 흔들리지 않게, 받아들일 조건과 거절할 조건을 먼저 적어 놓아요.',
  jeongjae: '날마다 쓴 돈을 적고, 적은 돈이라도 거르지 않고 모으는 버릇을 들여요.',
  pyeongwan: '쉬는 요일을 달력에 박아 두고, 힘들 때 전화할 사람을 한 명 떠올려 둬요.',
  jeonggwan: '맡을 일이 늘기 쉬우니 자격과 경력을 한 칸씩 채워 두세요.',
  pyeonin: '혼자 파고들 분야를 하나 골라 책장 한 칸을 내주세요.',
  jeongin: '따고 싶은 자격증의 공부 순서를 짜고, 계약은 서류부터 꼼꼼히 읽어요.',
};

export const SAMJAE = {
  note: '삼재는 띠의 삼합 무리로 3년씩 정하는 민간 풍속이에요. 재미로 참고하세요.',
};
