/*
 * Supplies the Korean texts of the daily briefing, its longer personal reading, and the guided
 * tours of the home screen and the chart. The caller works out scores, stars and elements, then
 * picks entries by key or index and passes names into the sentence functions. Korean particles
 * depend on whether a word ends in a consonant, so two helpers choose them: `josa` gives the word
 * with its particle, while `ending` gives the particle alone, for words already set in brackets.
 * The tour steps for the chart contain markup and the other texts are plain.
 */
import type { God } from '../fortune.ts';
import { MASCOT } from './ko_home.ts';
import { ending, josa } from './particles.ts';

export const APPINTRO = {
  // The word isn't written out separately because `josa` includes it: 나비 gives 나비가. Adding `cat`
  // before the call would print it twice.
  sub: (cat: string) => `${josa(cat, '이', '가')} 수정구슬로 오늘의 운을 비춰 드려요`,
  skip: '건너뛰기',
};

export const BRIEF = {
  hi: (part: string, name: string) => `${part}, ${name}님!`,
  parts: {
    morning: '좋은 아침이에요',
    noon: '좋은 오후예요',
    evening: '좋은 저녁이에요',
    night: '편안한 밤이에요',
  },
  // The streak appears from the second day on: 10 beans on day 1 end at +10, while day 3 adds 3일
  // 연속.
  attend: (beans: number, streak: number) => `🫘 오늘 출석 사주콩 +${beans}${streak >= 2 ? ` · ${streak}일 연속` : ''}`,
  bonus: (beans: number) => `🎉 7일 연속 보너스 +${beans}`,
  score: (score: number, title: string) => `오늘은 ${score}점, 「${title}」이에요.`,
  bestT: '오늘 가장 밝은 운',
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

/**
 * `stars` is a `Record` over these keys, so a key added here must get an entry there before the
 * code compiles.
 */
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

/**
 * In `fill` and `over` the name is a function of the element, so a caller must check its type
 * before showing it: 목 gives 목 보충. The first argument of each line is the person's name, not the
 * star's. Lines that take only `n` ignore the element, so every line can be called with both
 * arguments.
 */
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
  hap: ['🧲', '육합', n => `땅의 글자가 ${n}님이 태어난 날과 짝이 맞아요. 약속도 만남도 화해도 매끄럽게 풀려요.`],
  samhap: ['🫱', '삼합', n => `${n}님이 태어난 날과 한편인 글자가 왔어요. 여럿이 달려들면 금방 끝나요.`],
  same: ['🪞', '같은 자리', n => `${n}님이 태어난 날과 똑같은 글자예요. 제 방에 들어온 것처럼 하던 대로 하면 돼요.`],
  chung: [
    '🌪️',
    '충',
    n => `${n}님이 태어난 날과 마주 선 글자라 계획이 밀리기 쉬워요. 약속 사이에 30분씩 비워 두면 넉넉해요.`,
  ],
  dohwa: ['🌸', '도화', n => `매력의 별이 떴어요. ${n}님은 구석에 앉아도 눈에 띄고, 한마디만 해도 점수를 따네요.`],
  yeokma: ['🐎', '역마', n => `움직임의 별이 떴어요. ${n}님이 밖으로 나서는 만큼 운이 따라와요.`],
  fill: [
    '🧩',
    element => `${element} 보충`,
    (n, element) => `${n}님 사주에 제일 적은 ${element} 기운이 들어와요. 빈자리가 채워져 균형이 잡혀요.`,
  ],
  over: [
    '🌊',
    element => `${element} 넘침`,
    (n, element) => `이미 넉넉한 ${element} 기운이 더해져요. ${n}님, 무슨 일이든 셋을 세고 시작하면 딱 좋아요.`,
  ],
};

/** What the energy of a day means for the person it meets. */
const mean: Record<God, string> = {
  bigyeon: '나와 어깨를 나란히 하는 기운 — 대등한 사이에서 손발이 잘 맞아요.',
  geopjae: '같은 몫을 두고 겨루는 기운 — 남의 것이 커 보여 마음이 급해지기 쉬워요.',
  siksin: '여유와 먹을 복의 기운 — 마음이 느긋해지고 입도 손도 즐거워요.',
  sanggwan: '틀을 벗어나려는 재치의 기운 — 남다른 생각이 떠오르고 할 말이 많아져요.',
  pyeonjae: '돌고 도는 큰 재물의 기운 — 바깥으로 움직일수록 기회가 눈에 띄어요.',
  jeongjae: '땀 흘려 모으는 재물의 기운 — 셈이 밝아지고 살림이 야무져져요.',
  pyeongwan: '나를 몰아붙여 단련하는 기운 — 부담이 커지는 만큼 배짱도 나와요.',
  jeonggwan: '질서와 명예의 기운 — 원칙과 약속을 지키는 사람이 돋보여요.',
  pyeonin: '안으로 파고드는 탐구의 기운 — 남들이 지나친 것이 눈에 들어와요.',
  jeongin: '어머니처럼 보살피는 기운 — 배우는 일과 문서에 복이 따라요.',
};

/** Two things to do (`d`) and one that can wait (`h`). */
const act: Record<God, { d: [string, string]; h: string }> = {
  bigyeon: { d: ['친구와 같이 밥 먹기', '내 의견 분명히 말하기'], h: '혼자 다 떠맡기' },
  geopjae: { d: ['쓸 돈 미리 정하기', '내 할 일에만 집중하기'], h: '남과 비교하며 하는 쇼핑' },
  siksin: { d: ['취미에 10분 쓰기', '간단한 요리 해 보기'], h: '빡빡한 계획 짜기' },
  sanggwan: { d: ['아이디어 적어 두기', '하던 순서 바꿔 보기'], h: '말싸움에서 이기기' },
  pyeonjae: { d: ['새로운 사람과 인사하기', '볼일은 나가서 보기'], h: '기분에 내는 한턱' },
  jeongjae: { d: ['가계부 정리하기', '받을 돈 챙기기'], h: '즉흥적인 계획 변경' },
  pyeongwan: { d: ['급한 일부터 끝내기', '끼니 제때 챙기기'], h: '거절해도 되는 부탁' },
  jeonggwan: { d: ['서류와 신청 처리하기', '옷차림 단정히 하기'], h: '규칙을 바꾸자는 얘기' },
  pyeonin: { d: ['혼자 산책하기', '낯선 분야 글 읽기'], h: '떠들썩한 모임' },
  jeongin: { d: ['배운 것 복습하기', '고마운 분께 연락하기'], h: '혼자 끙끙대며 내리는 결정' },
};

/** The meeting of two elements: first that of the person, then that of the day, from wood to water. */
const meet = [
  [
    '나무가 나무를 만나 함께 숲을 이루고 키를 다퉈요. 곁에 선 사람이 자극이 되어 {n}님의 추진력이 세져요.',
    '나무가 불을 지펴 주위를 환히 밝혀요. {n}님이 속에 품어 둔 재능이 밖으로 드러나요.',
    '나무가 흙에 뿌리를 내려 제 땅을 넓혀요. {n}님이 손을 뻗는 곳에 거둘 몫이 있어요.',
    '쇠가 나무를 다듬어 재목으로 만들어요. 맡은 책임이 {n}님을 한층 반듯하게 세워 줘요.',
    '물이 나무의 뿌리를 적셔 새잎을 틔워요. 보고 듣는 것이 모두 {n}님의 양분이 돼요.',
  ],
  [
    '나무가 땔감이 되어 불을 살려 줘요. 새로 깨치는 것이 {n}님의 의욕에 불을 붙여요.',
    '불과 불이 만나 불길이 더 높아져요. 비슷한 사람들 틈에서 {n}님의 열정도 승부욕도 커져요.',
    '불이 타고 난 자리에 기름진 흙이 남아요. {n}님의 열정이 말과 솜씨가 되어 나와요.',
    '불이 쇠를 녹여 값진 그릇을 빚어요. {n}님이 공들인 일이 손에 잡히는 이득으로 바뀌는 흐름이에요.',
    '물이 불길을 눌러 알맞게 다스려요. 지켜야 할 선이 생기면서 {n}님의 열기가 한곳에 모여요.',
  ],
  [
    '나무뿌리가 흙을 단단히 붙들어요. 주어진 역할이 묵직한 만큼 {n}님의 자리도 굳어져요.',
    '불이 언 땅을 녹여 포근하게 데워요. {n}님은 받는 것과 깨닫는 것이 많아져 속이 든든해요.',
    '흙에 흙이 쌓여 언덕이 높아져요. 남들과 나란히 서도 밀리지 않는 뚝심이 {n}님에게 붙어요.',
    '흙이 품고 있던 금을 세상에 내놓아요. 묻혀 있던 {n}님의 재주를 보여 줄 차례예요.',
    '흙이 둑이 되어 흐르는 물을 담아요. {n}님 앞을 지나던 재물과 기회를 붙잡기 좋아요.',
  ],
  [
    '잘 벼린 쇠가 나무를 베어 거둬요. {n}님의 결단이 눈에 보이는 소득으로 이어지기 좋아요.',
    '불이 쇠를 달궈 쓸모 있는 연장으로 만들어요. 긴장되는 자리에서 {n}님의 진가가 나와요.',
    '흙이 쇠를 품어 안에서 길러요. {n}님은 서두르지 않고 받아들이는 만큼 속이 여물어요.',
    '쇠와 쇠가 맞닿아 서로 날을 세워요. 벗이든 맞수든 곁에 있는 사람이 {n}님을 분발하게 해요.',
    '쇠를 품은 바위에서 맑은 물이 솟아요. {n}님의 생각이 막힘없이 표현으로 흘러나와요.',
  ],
  [
    '물이 나무를 길러 꽃을 피워요. {n}님의 상상이 무언가를 지어내는 힘으로 자라요.',
    '물 위에 불빛이 내려 금빛으로 반짝여요. 무엇이 이득인지 {n}님 눈에 환히 보여요.',
    '흙이 둑을 쌓아 물길을 잡아 줘요. 규칙과 기한이 답답해도 {n}님을 목적지로 이끌어요.',
    '쇠가 물을 낳아 샘이 마르지 않아요. 새로 알게 되는 것들이 {n}님의 지혜를 채워 줘요.',
    '물과 물이 합쳐 물살이 세져요. 앞서거니 뒤서거니 하는 사람들 덕에 {n}님도 힘이 나요.',
  ],
];

/** What stands between two sentences, where that isn't a space. */
const between: { sp?: string } = {};

/**
 * Collects the tables above with the sentences that surround them. Read `meet` as person first,
 * then day, both counted from 0 for wood to 4 for water: `meet[0][1]` is a wood person on a fire
 * day. Its sentences contain `{n}` as literal text, which the caller must replace with the name.
 * Spreading `between` adds no value here, but it gives the type an optional `sp`, so a language
 * that sets no space between sentences can supply its own joint.
 */
export const BRIEFX = {
  ...between,
  // `fairySubject` must arrive with its particle attached, since none is added here; 나비가 fits, 나비
  // alone doesn't.
  lead: (fairySubject: string, n: string) => `${fairySubject} ${n}님 한 사람만을 위한 오늘 풀이를 가져왔어요.`,
  up: (points: number) => `어제보다 ▲${points}점`,
  // Expects the size of the drop as a positive number, because the arrow already shows the
  // direction. An unchanged score has its own text in `flat`.
  down: (points: number) => `어제보다 ▼${points}점`,
  flat: '어제와 같은 점수',
  weekBest: '앞으로 7일 가운데 오늘이 가장 좋은 날',
  // Needs the short weekday, as 요일 is added here: 금 gives 금요일. Rank 1 is covered by `weekBest`,
  // which needs no comparison with a better day.
  weekRank: (rank: number, weekday: string, best: number) =>
    `앞으로 7일 가운데 ${rank}번째 · 가장 좋은 날은 ${weekday}요일(${best}점)`,
  whyT: (n: string) => `왜 이런 날일까요? — ${n}님 사주로 본 오늘`,
  meL: (n: string) => `나 · ${n}님`,
  dayL: (m: number, d: number) => `오늘 · ${m}월 ${d}일`,
  // The closing bracket stands between word and particle, so `ending` looks at the bare word and
  // returns only what follows the bracket. The extra `true` goes with the 으로/로 pair, where Korean
  // uses 로 after a final ㄹ as well as after a vowel.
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
  // `difference` is tomorrow's score minus today's: 5 says the energy rises, -5 says the day is
  // calmer, and 0 says the flow continues. Only the sign matters, so the size of the change isn't
  // shown.
  tm: (title: string, difference: number) =>
    `내일은 「${title}」. ${
      difference > 0
        ? '오늘보다 기운이 올라가요'
        : difference < 0
          ? '오늘보다 잔잔해져요. 쉬어 가기 좋아요'
          : '오늘의 흐름이 그대로 이어져요'
    }.`,
  // `star` must be a finished name. For `fill` and `over`, the name function has to be called with
  // the element first, or there is no word from which to choose the particle.
  tmStar: (n: string, star: string) => `${n}님에게 「${star}」${ending(star, '이', '가')} 드는 날이에요.`,
  tmEnd: (fairySubject: string, n: string) => `내일 아침에도 ${fairySubject} ${n}님 풀이를 들고 올게요.`,
};

/**
 * Pairs a heading, ending in `h`, with the text of the same step. Declaring the shape by hand
 * keeps `s6Book` optional; a type taken from the object below would make it required.
 */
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
  /**
   * Must read as complete without `s6Book`, which is added only in some cases.
   */
  s6h: string;
  s6: string;
  /** Follows `s6` where the analysis book is offered. */
  s6Book?: string;
}

/**
 * The amounts in the texts, such as 10 and 30 beans or eight cards, are written out and don't
 * follow the values passed to `BRIEF`. The third heading comes from `MASCOT`, so a new name there
 * shows up here too.
 */
export const HOMETOUR: HomeTour = {
  s1h: '오늘의 운세',
  s1: '점수와 한 줄 풀이가 날마다 바뀌어요. 누르면 연애, 돈, 일까지 자세히 나와요.',
  s2h: '사주콩',
  s2: '하루 한 번 들르면 10개, 7일을 이으면 30개를 더 드려요. 곧 열리는 상점에서 쓸 콩이에요.',
  s3h: MASCOT.name,
  s3: '톡 누르면 수다가 시작돼요. 꾹 누르면 마음에 드는 자리로 옮길 수 있어요.',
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
    s5: '하늘의 기운을 적은 글자예요. 남들 눈에 먼저 띄는 <b>겉모습</b>을 여기서 읽어요.',
    s6h: '아랫줄은 지지(地支)',
    // Takes the bare animal name, since 띠 is added inside the bold part: 양 gives 양띠.
    s6: (animal: string) => `열두 띠 동물이 사는 줄이에요. 맨 오른쪽 글자가 내 띠, <b>${animal}띠</b>예요.`,
    s7h: '여기가 「나」, 일간(日干)',
    // Only the character and its reading are bold. `image` passes through `josa`, so it should be
    // a noun without a particle: 나무 gives 나무예요.
    s7: (name: string, hj: string, stem: string, image: string) =>
      `태어난 날의 윗글자가 여덟 글자의 주인공이에요. ${name}님은 <b>${hj}(${stem})</b>, ${josa(image, '이에요', '예요')}.`,
    s8h: '작은 글자는 십신(十神)',
    // The closing bold tag is part of both endings, so `josa` can judge the bare word while the
    // ending stays outside the bold text. 비견 ends in a consonant and takes 이에요; 겁재 ends in a vowel
    // and takes 예요. Closing the tag after the call would make the ending bold as well.
    s8: (god: string) =>
      `나와 그 글자의 <b>사이</b>를 말해요. 여기는 <b>${josa(god, '</b>이에요', '</b>예요')}. 비견과 겁재는 내 편, 식신과 상관은 표현, 편재와 정재는 돈, 편관과 정관은 책임, 편인과 정인은 배움이에요.`,
    s9h: '색은 오행, + −는 음양',
    s9: '초록은 목, 빨강은 화, 노랑은 토, 회색은 금, 파랑은 수예요. <b>+</b>는 양, <b>−</b>는 음이에요.',
    s10h: '누르면 더 나와요',
    s10: '아무 글자나 눌러 보세요. 뜻과 자리가 나와요. 처음이라면 10강짜리 <b>사주 첫걸음</b>부터 보면 편해요.',
  },
};
