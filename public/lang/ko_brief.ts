import type { God } from '../fortune.ts';
import { MASCOT } from './ko_home.ts';
import { ending, josa } from './particles.ts';

export const APPINTRO = { sub: 'Velmo가 수정구슬로 오늘의 운을 비춰 드려요', skip: '건너뛰기' };

export const BRIEF = {
  hi: (part: string, name: string) => `${part}, ${name}님!`,
  parts: {
    morning: '좋은 아침이에요',
    noon: '좋은 오후예요',
    evening: '좋은 저녁이에요',
    night: '편안한 밤이에요',
  },
  attend: (beans: number, streak: number) => `🫘 오늘 출석 사주콩 +${beans}${streak >= 2 ? ` · ${streak}일 연속` : ''}`,
  bonus: (beans: number) => `🎉 7일 연속 보너스 +${beans}`,
  score: (score: number, title: string) => `오늘은 ${score}점, 「${title}」이에요.`,
  bestT: '오늘 빛나는 운',
  timeT: '오늘 좋은 시간',
  luckyT: '오늘의 행운',
  missionT: '오늘의 한 가지',
  careT: '살짝 조심',
  time: (block: string, hours: string) => `${block}(${hours})`,
  lucky: (color: string, n: number, dir: string) => `${color} · 숫자 ${n} · ${dir}`,
  listen: '🔊 읽어 줘요',
  more: '자세히 보기',
  close: '좋아요!',
  noFairy: '요정 집에서 나만의 수호 요정을 골라 보세요 ›',
};

/** A day's mark on a chart: emoji, name and line. Marks of an element are told its name. */
type Star = [
  emoji: string,
  name: string | ((element: string) => string),
  line: (name: string, element: string) => string,
];

type StarKey =
  | 'birthday'
  | 'myday'
  | 'gwiin'
  | 'stemhap'
  | 'hap'
  | 'samhap'
  | 'same'
  | 'chung'
  | 'dohwa'
  | 'yeokma'
  | 'fill'
  | 'over';

const stars: Record<StarKey, Star> = {
  birthday: ['🎂', '생일', n => `${n}님, 생일 축하해요! 새로 받은 한 살의 첫 장은 하고 싶은 일로 채워요.`],
  myday: ['👑', '나의 날', n => `태어난 날의 두 글자가 60일 만에 돌아왔어요. ${n}님다운 게 제일 잘 통하는 날이죠.`],
  gwiin: [
    '🤝',
    '귀인',
    n => `도움을 부른다는 귀인 자리에 불이 켜졌어요. 열이틀에 이틀쯤이니 ${n}님, 부탁은 이럴 때 꺼내 보세요.`,
  ],
  stemhap: [
    '💞',
    '천간합',
    n => `열흘에 한 번, 하늘의 글자가 ${n}님과 짝을 이뤄요. 뜻 맞는 사람과 짜는 계획이 착 붙네요.`,
  ],
  hap: ['🧲', '육합', n => `땅의 글자가 ${n}님 자리와 짝이 맞아요. 약속도 만남도 화해도 매끄럽게 풀리죠.`],
  samhap: ['🫱', '삼합', n => `${n}님 자리와 한편인 글자가 왔어요. 여럿이 달려들면 금방 끝나요.`],
  same: ['🪞', '같은 자리', n => `${n}님 자리와 똑같은 글자예요. 제 방에 들어온 것처럼 하던 대로 하면 돼요.`],
  chung: ['🌪️', '충', n => `${n}님 자리와 마주 선 글자라 계획이 밀리기 쉬워요. 약속 사이에 30분씩 비워 두면 넉넉해요.`],
  dohwa: ['🌸', '도화', n => `매력의 별이 떴어요. ${n}님은 구석에 앉아도 눈에 띄고, 한마디만 해도 점수를 따네요.`],
  yeokma: ['🐎', '역마', n => `움직임의 별이 떴어요. ${n}님 운은 신발 신는 소리를 듣고 따라나서요.`],
  fill: [
    '🧩',
    element => `${element} 보충`,
    (n, element) => `${n}님 사주에 제일 적은 ${element} 기운이 들어와요. 안 보이던 퍼즐 조각을 찾은 셈이죠.`,
  ],
  over: [
    '🌊',
    element => `${element} 넘침`,
    (n, element) => `이미 넉넉한 ${element} 기운이 더해져요. ${n}님, 무슨 일이든 셋을 세고 시작하면 딱 좋아요.`,
  ],
};

/** What the energy of a day means for the person it meets. */
const mean: Record<God, string> = {
  bigyeon: '나와 나란히 걷는 기운 — 손발이 맞아서 일이 가벼워져요.',
  geopjae: '같은 것을 두고 겨루는 기운 — 어디까지가 내 몫인지 또렷해져요.',
  siksin: '손끝이 즐거운 기운 — 먹는 것도 만드는 것도 제맛이 나요.',
  sanggwan: '틀을 살짝 벗어나는 기운 — 톡톡 튀는 말과 꾀가 나오죠.',
  pyeonjae: '바깥에서 부르는 기운 — 돌아다닐수록 건수가 생겨요.',
  jeongjae: '차근차근 거두는 기운 — 꾸준히 한 일에서 하나둘 티가 나죠.',
  pyeongwan: '고삐를 바짝 당기는 기운 — 버거운 일에 맞설 배짱이 나와요.',
  jeonggwan: '옷깃을 반듯하게 여미는 기운 — 약속 잘 지키는 사람이 돋보이죠.',
  pyeonin: '안으로 파고드는 기운 — 남들이 지나친 데서 실마리를 찾아요.',
  jeongin: '뒤에서 받쳐 주는 기운 — 배우기도 기대기도 한결 쉬워요.',
};

/** Two things to do (`d`) and one that can wait (`h`). */
const act: Record<God, { d: [string, string]; h: string }> = {
  bigyeon: { d: ['같이 걷자고 하기', '반씩 나눠 맡기'], h: '혼자 결론 내기' },
  geopjae: { d: ['내 속도로 걷기', '쓸 돈 정해 놓기'], h: '남의 자랑 구경하기' },
  siksin: { d: ['제철 음식 먹기', '아끼던 컵 꺼내 쓰기'], h: '맛집 순위 따지기' },
  sanggwan: { d: ['농담 하나 던지기', '안 입던 색 걸치기'], h: '말싸움에서 이기기' },
  pyeonjae: { d: ['모르는 얼굴과 인사하기', '볼일은 나가서 보기'], h: '서랍 정리' },
  jeongjae: { d: ['헐거운 나사 조이기', '가방 미리 싸 두기'], h: '새로 나온 물건 구경' },
  pyeongwan: { d: ['급한 불부터 끄기', '끼니 거르지 않기'], h: '거절해도 되는 부탁' },
  jeonggwan: { d: ['하겠다고 한 일 마치기', '인사 또박또박 하기'], h: '규칙 바꾸자는 얘기' },
  pyeonin: { d: ['조용한 자리 찾기', '느낌 오는 쪽 고르기'], h: '떠들썩한 모임' },
  jeongin: { d: ['배운 건 바로 적기', '챙겨 주면 고맙게 받기'], h: '아는 척하기' },
};

/** The meeting of two elements: first that of the person, then that of the day, from wood to water. */
const meet = [
  [
    '숲에선 풀도 나무도 서로 바람을 막아 줘요. 같이 버텨 줄 사람이 {n}님 옆에도 있네요.',
    '장작 타는 소리가 나면 다들 둘러앉아요. {n}님이 꺼낸 얘기에도 귀가 모이고요.',
    '뿌리는 어두운 흙을 더듬다 물길을 찾아내요. 발품을 판 자리마다 {n}님 몫이 남아요.',
    '가지치기한 과일나무는 열매가 굵어요. {n}님도 일 하나를 덜어 내면 나머지가 살아나죠.',
    '비 맞은 대밭에선 죽순이 하룻밤 새 쑥 올라와요. {n}님을 키워 주는 손길이 가까이 있어요.',
  ],
  [
    '불씨에 솔가지를 얹으면 타닥타닥 다시 살아나요. 지칠 때쯤 {n}님한테 땔감을 보태는 손이 있고요.',
    '반딧불이는 모여 있으면 깜빡이는 박자가 맞아 가요. 죽이 맞는 사람을 만나면 {n}님 일도 환해지네요.',
    '무른 흙도 가마 속 불을 지나면 항아리가 돼요. {n}님 손에서 오래 두고 쓸 게 나와요.',
    '쇠는 벌겋게 달았을 때 모양이 잡혀요. 마음먹은 김에 두드리면 {n}님 일도 꼴을 갖추죠.',
    '무지개는 빛과 빗방울이 마주쳐야 떠요. {n}님이 긴장하는 자리에서 의외로 좋은 장면이 나와요.',
  ],
  [
    '모래 언덕은 풀이 덮어야 바람에 안 날려 가요. 성가시던 책임이 {n}님 자리를 지켜 주고요.',
    '아궁이 불이 꺼져도 구들은 새벽까지 따뜻해요. {n}님이 들은 응원도 그만큼 오래가죠.',
    '고갯마루 돌탑은 지나는 사람마다 하나씩 얹어 높아졌어요. {n}님 일에도 손 하나가 더 얹혀요.',
    '흙을 파다 보면 호미 끝에 반짝이는 게 걸려요. 묻어 둔 {n}님 솜씨도 슬슬 드러나네요.',
    '논에 물을 대면 하늘까지 담겨요. 물꼬를 터 둔 일에서 {n}님이 거둘 게 보이죠.',
  ],
  [
    '잘 벼린 톱은 힘을 안 줘도 나뭇결을 따라가요. {n}님이 재고 자른 일은 아귀가 딱 맞아요.',
    '종은 뜨거운 쇳물이던 때를 지나서 맑게 울려요. {n}님을 달구는 일도 끝나면 좋은 소리가 나고요.',
    '떠내려가던 사금은 강바닥 흙에 안겨서야 멈춰요. 마음 놓고 기댈 데가 {n}님한테도 보여요.',
    '수정은 바위 하나에 여럿이 모여 자라요. 결이 같은 사람 옆에서 {n}님이 더 빛나죠.',
    '바위틈에서 나온 샘물은 거를 게 없어요. {n}님 머릿속 생각도 나오는 대로 맑네요.',
  ],
  [
    '물가 버드나무는 남보다 먼저 연둣빛이 돼요. {n}님이 마음을 준 일에도 싹이 보여요.',
    '바닷물은 볕을 한참 쬐고 나서 소금을 남겨요. 공들인 데마다 {n}님한테 알맹이가 남죠.',
    '강은 둑이 있어서 바다까지 가요. 앞을 막는 줄 알았던 규칙이 {n}님 길잡이가 되고요.',
    '찬 쇠 난간에는 밤새 이슬이 맺혀요. 가만히 있어도 {n}님 곁에 모여드는 도움이 있어요.',
    '두물머리에선 어느 강물인지 따질 수가 없어요. {n}님 일도 네 일 내 일 없이 함께 흘러가네요.',
  ],
];

/** What stands between two sentences, where that isn't a space. */
const between: { sp?: string } = {};

export const BRIEFX = {
  ...between,
  lead: (fairySubject: string, n: string) => `${fairySubject} ${n}님 한 사람만을 위한 오늘 풀이를 가져왔어요.`,
  up: (points: number) => `어제보다 ▲${points}점`,
  down: (points: number) => `어제보다 ▼${points}점`,
  flat: '어제와 같은 점수',
  weekBest: '앞으로 7일 가운데 오늘이 가장 좋은 날',
  weekRank: (rank: number, weekday: string, best: number) =>
    `앞으로 7일 가운데 ${rank}번째 · 가장 좋은 날은 ${weekday}요일(${best}점)`,
  whyT: (n: string) => `왜 이런 날일까요? — ${n}님 사주로 본 오늘`,
  meL: (n: string) => `나 · ${n}님`,
  dayL: (m: number, d: number) => `오늘 · ${m}월 ${d}일`,
  born: (n: string, mine: string, day: string) =>
    `${n}님은 「${mine}」${ending(mine, '으로', '로', true)} 태어났어요. 오늘 찾아온 글자는 「${day}」${ending(day, '이에요', '예요')}.`,
  god: (n: string, god: string, meaning: string) => `오늘은 ${n}님에게 「${god}」의 날이에요. ${meaning}`,
  meet,
  mean,
  starsT: (n: string) => `오늘 ${n}님에게 뜬 별`,
  starsNone: '특별한 별 없이 잔잔한 날이에요. 날마다 하던 일이 이런 때 제일 힘을 써요.',
  stars,
  doT: '오늘 하면 좋은 일',
  holdT: '내일로 미뤄도 되는 일',
  act,
  timeWhy: (keyword: string) => `${keyword}의 기운이 드는 시간`,
  tmT: '내일 미리 보기',
  tm: (title: string, difference: number) =>
    `내일은 「${title}」. ${
      difference > 0
        ? '오늘보다 기운이 올라가요'
        : difference < 0
          ? '오늘보다 잔잔해져요. 쉬어 가기 좋아요'
          : '오늘의 흐름이 그대로 이어져요'
    }.`,
  tmStar: (n: string, star: string) => `${n}님에게 「${star}」 별이 뜨는 날이에요.`,
  tmEnd: (fairySubject: string, n: string) => `내일 아침에도 ${fairySubject} ${n}님 풀이를 들고 올게요.`,
};

interface HomeTour {
  s1h: string;
  s1: string;
  s2h: string;
  s2: string;
  s3h: string;
  s3: string;
  s4h: string;
  s4: string;
  s5h: string;
  s5: string;
  s6h: string;
  s6: string;
  /** Follows `s6` where the analysis book is offered. */
  s6Book?: string;
}

export const HOMETOUR: HomeTour = {
  s1h: '오늘의 운세',
  s1: '점수와 한 줄 풀이가 날마다 바뀌어요. 누르면 연애, 돈, 일까지 자세히 나오고요.',
  s2h: '사주콩',
  s2: '하루 한 번 들르면 10개, 7일을 이으면 30개를 더 드려요. 곧 열리는 상점에서 쓸 콩이에요.',
  s3h: MASCOT.name,
  s3: '톡 누르면 수다가 시작돼요. 꾹 누르면 마음에 드는 자리로 옮겨 줄 수 있고요.',
  s4h: '바로가기',
  s4: '오늘 운세, 평생 사주, 재물, 연애, 직장, 궁합, 타로, 띠별 운세까지 한 번에 가요.',
  s5h: '응원 카드',
  s5: '옆으로 밀어 보세요. 그날의 응원 카드 여덟 장이 차례로 나와요.',
  s6h: '내 사주',
  s6: '가운데 단추를 누르면 내 여덟 글자가 펼쳐져요.',
  s6Book: '사주명리 분석서도 여기서 열려요.',
};

/** Buttons of every tour, and the steps of the chart's own; `s1` to `s10` carry markup. */
export const TOUR = {
  again: '? 설명 보기',
  skip: '건너뛰기',
  next: '다음 ›',
  done: '다 봤어요',
  end: '언제든 「? 설명 보기」로 다시 볼 수 있어요',
  saju: {
    s1h: '이게 사주팔자예요',
    s1: '기둥이 <b>네 개</b>, 기둥마다 글자가 <b>두 개</b>. 그래서 사주(四柱), 팔자(八字)라고 불러요.',
    s2h: '태어난 정보',
    s2: '양력과 음력 생일, 태어난 시각과 장소예요. 여덟 글자는 모두 여기서 나와요.',
    s3h: '시각 보정',
    s3: '시계가 가리킨 시각을 태어난 곳의 <b>태양시</b>로 고쳤어요. 해를 보고 재는 시각이라 시계와 몇십 분까지 달라지죠.',
    s4h: '네 기둥의 이름',
    s4: '<b>오른쪽부터</b> 읽어요. 연주는 뿌리와 어린 시절, 월주는 부모와 사회, 일주는 나와 배우자, 시주는 자녀와 노년이에요.',
    s5h: '윗줄은 천간(天干)',
    s5: '하늘의 기운을 적은 글자예요. 남들 눈에 먼저 띄는 <b>겉모습</b>을 여기서 읽죠.',
    s6h: '아랫줄은 지지(地支)',
    s6: (animal: string) => `열두 띠 동물이 사는 줄이에요. 맨 오른쪽 글자가 내 띠, <b>${animal}띠</b>고요.`,
    s7h: '여기가 「나」, 일간(日干)',
    s7: (name: string, hj: string, stem: string, image: string) =>
      `태어난 날의 윗글자가 여덟 글자의 주인공이에요. ${name}님은 <b>${hj}(${stem})</b>, ${josa(image, '이에요', '예요')}.`,
    s8h: '작은 글자는 십신(十神)',
    s8: (god: string) =>
      `나와 그 글자의 <b>사이</b>를 말해요. 여기는 <b>${josa(god, '</b>이에요', '</b>예요')}. 비견과 겁재는 내 편, 식신과 상관은 표현, 편재와 정재는 돈, 편관과 정관은 책임, 편인과 정인은 배움이고요.`,
    s9h: '색은 오행, + −는 음양',
    s9: '초록은 목, 빨강은 화, 노랑은 토, 회색은 금, 파랑은 수예요. <b>+</b>는 양, <b>−</b>는 음이고요.',
    s10h: '누르면 더 나와요',
    s10: '아무 글자나 눌러 보세요. 뜻과 자리가 나와요. 처음이라면 10강짜리 <b>사주 첫걸음</b>부터 보면 편해요.',
  },
};
