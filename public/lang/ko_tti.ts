/*
 * Words the Korean fortunes by zodiac animal and by birth year, along with the daily lucky draw
 * and the collection of animals. Most tables are read by position, and `satisfies` with a
 * fixed-length tuple makes the compiler refuse a missing or extra row. Where a particle depends on
 * the last sound of a word, `josa` returns the word with its particle and `ending` returns the
 * particle alone. Summaries are written once, for a day, and `TTI2.stretch` rewords them for
 * longer periods with a pattern built while the module loads, so `FMT` must be ready by then.
 */
import type { TtiField } from '../features.ts';
import type { Level } from '../fortune.ts';
import { FMT } from './ko_ui.ts';
import { ending, josa } from './particles.ts';
import type { Tuple } from './shape.ts';

type Summary = [headline: string, body: string];
/**
 * The three answers stand from best to worst, so a caller that picks by position relies on this
 * order.
 */
type Question = [field: TtiField, question: string, answers: [good: string, normal: string, caution: string]];
/**
 * One row for each element from wood to water, with three choices in each.
 */
type ByElement = Tuple<Tuple<string, 3>, 5>;

/** What an ending after a vowel becomes after a consonant. */
const AFTER_CONSONANT: Record<string, string> = { 예요: '이에요', 가: '이', 를: '을', 는: '은', 와: '과', 로: '으로' };
/**
 * The optional group catches a particle right after the unit word, so that `stretch` can replace
 * both at once. `stretch` reads the first captured group as that particle, so `FMT.unitRe` must
 * not contain a capturing group of its own. For a matched 하루 and the unit '한 달', 하루예요 becomes 한
 * 달이에요, because the new word ends in a consonant; with no listed particle behind it, the word
 * alone is swapped. The `g` flag is needed because a summary can name the day more than once.
 */
const DAY_WITH_ENDING = new RegExp(`${FMT.unitRe.source}(${Object.keys(AFTER_CONSONANT).join('|')})?`, 'g');

/**
 * `sum` has four summaries for each level, each a headline and a body. They are phrased around 하루
 * so that `stretch` can turn them into a week or a month; a new one that names the day in another
 * way may stay tied to a single day.
 */
export const TTI2 = {
  title: '띠별 운세',
  record: '내 운세 기록',
  lead: '태어난 해의 동물을 골라 운세를 확인해 보세요.',
  name: (a: string) => `${a}띠`,
  banner: '띠별 운세는 매일 새벽 새로 나와요',
  bannerSub: '가족과 친구의 띠도 함께 봐 주세요.',
  periods: { today: '오늘', tomorrow: '내일', week: '이번 주', month: '이번 달' },
  // `wd` is the short weekday, since 요일 is added here: '월' becomes '월요일'.
  dateLine: (y: number, m: number, d: number, wd: string) => `${y}년 ${m}월 ${d}일 ${wd}요일`,
  // Both ends carry their month because a week can cross into the next one, as in '1월 29일 ~ 2월
  // 4일'.
  weekLine: (m1: number, d1: number, m2: number, d2: number) => `${m1}월 ${d1}일 ~ ${m2}월 ${d2}일`,
  monthLine: (y: number, m: number) => `${y}년 ${m}월`,
  cats: { total: '전체 운세', love: '사랑 운세', money: '금전 운세', career: '직장 운세' },
  sumTitle: (p: string) => `${p}의 운세 총평`,
  tipTitle: '행운의 TIP',
  // The `true` goes with the pair 으로 and 로, where a final ㄹ counts like a vowel: 봄나물로, but 호박죽으로.
  // The colour and the number are followed by a comma and need no particle.
  tip: (color: string, num: number, dir: string, item: string, food: string) =>
    `행운의 색은 ${color}, 숫자는 ${num}, 방향은 ${josa(dir, '이에요', '예요')}. ${josa(item, '을', '를')} 곁에 두고, ${josa(food, '으로', '로', true)} 기운을 채워 보세요.`,
  weekBest: (m: number, d: number, wd: string) => `이번 주에 운이 가장 좋은 날은 ${m}월 ${d}일 ${wd}요일이에요.`,
  share: '공유하기',
  next: { today: '내일 운세 보기', tomorrow: '이번 주 운세 보기', week: '이번 달 운세 보기', month: '오늘 운세 보기' },
  shareText: (a: string, p: string, t: string) => `${a}띠 ${p} 운세 · 「${t}」 — 「Tavik」에서 확인했어요`,
  listen: '듣기',
  // The particle stands outside the quotes, hence `ending` and not `josa`: 「말」을, but 「쥐」를. `n` is
  // how many of the twelve have been met.
  collected: (a: string, n: number) => `오늘의 12간지 「${a}」${ending(a, '을', '를')} 만났어요! (${n}/12)`,
  /** A summary written for a day, said of a week or a month. */
  stretch: (text: string, unit: string) =>
    text.replace(DAY_WITH_ENDING, (_, end?: string) =>
      end ? josa(unit, AFTER_CONSONANT[end]!, end, end === '로') : unit,
    ),
  sum: {
    good: [
      [
        '막혔던 일에 물꼬가 트이는 하루예요.',
        '기다리던 답을 듣기 좋고, 미뤄 둔 일에도 속도가 붙어요. 가장 오래 묵힌 일부터 꺼내 보세요.',
      ],
      [
        '귀인의 도움이 따르는 하루예요.',
        '혼자 애쓸 때보다 손을 내밀 때 일이 술술 풀려요. 부탁도 소개도 잘 통하니, 하루를 사람들 속에서 보내세요.',
      ],
      [
        '애쓴 만큼 결실을 거두는 하루예요.',
        '그동안 들인 공이 눈에 띄고 좋은 평이 돌아와요. 칭찬은 사양하지 말고 받으세요. 다음 기회가 거기서 이어져요.',
      ],
      [
        '새로 시작하는 일에 운이 붙는 하루예요.',
        '판단이 빠르고 때도 잘 맞아요. 준비가 조금 모자라도 첫발을 떼면 하루가 알차게 채워져요.',
      ],
    ],
    normal: [
      [
        '큰 굴곡 없이 순하게 흘러가는 하루예요.',
        '늘 하던 일에서 실속이 나와요. 새로 벌이기보다 손에 든 것을 마무리하면 하루가 개운하게 끝나요.',
      ],
      [
        '뒤로 갈수록 운이 풀리는 하루예요.',
        '출발이 더뎌도 조급해할 것 없어요. 초반에는 준비를 해 두고, 중요한 약속은 후반에 잡으세요.',
      ],
      [
        '오가는 말 속에 기회가 있는 하루예요.',
        '운은 무난하고, 쓸 만한 소식은 가까운 사람에게서 와요. 안부를 묻고 끝까지 들어 보세요.',
      ],
      [
        '정리한 만큼 운이 들어오는 하루예요.',
        '크게 얻는 것도 잃는 것도 없는 흐름이라 밀린 일을 털기 좋아요. 하루의 계획을 세 가지로 줄이면 여유까지 남아요.',
      ],
    ],
    caution: [
      [
        '한 박자 늦춰야 이로운 하루예요.',
        '마음이 앞서 빠뜨리는 것이 생기기 쉬워요. 날짜와 숫자만 다시 확인해도 하루를 무난히 넘겨요.',
      ],
      [
        '말을 아끼면 구설을 피하는 하루예요.',
        '좋은 뜻으로 한 말도 다르게 전해지곤 해요. 먼저 듣고, 중요한 이야기는 얼굴을 보고 하세요.',
      ],
      [
        '넓히기보다 지킬 때 득을 보는 하루예요.',
        '계획에 없던 지출과 부탁이 끼어드는 흐름이에요. 그 자리에서 답하지 않고 따져 보면 내 몫은 그대로 남아요.',
      ],
      [
        '쉬어 가며 힘을 모으는 하루예요.',
        '애쓰는 데 비해 진도가 더딘 때예요. 실력 탓이 아니니 일정을 덜어 내세요. 아껴 둔 힘은 흐름이 바뀔 때 쓰여요.',
      ],
    ],
  } satisfies Record<Level, Tuple<Summary, 4>>,
  items: [
    ['작은 화분', '나무 연필', '종이책'],
    ['향초', '빨간 펜', '손거울'],
    ['도자기 컵', '가죽 지갑', '노란 메모지'],
    ['손목시계', '은반지', '열쇠고리'],
    ['물병', '검은 우산', '핸드크림'],
  ] satisfies ByElement,
  foods: [
    ['봄나물', '샐러드', '매실차'],
    ['떡볶이', '토마토 파스타', '대추차'],
    ['호박죽', '군고구마', '된장찌개'],
    ['설렁탕', '두부 요리', '배 한 조각'],
    ['미역국', '검은콩 두유', '김밥'],
  ] satisfies ByElement,
};

/**
 * `periodWord` reads `TTI2.periods` while this object is being built, so `TTI2` has to stay above
 * it.
 */
export const TTI3 = {
  mine: '내 띠',
  other: '다른 띠 보기',
  /** `calendar` names the calendar of a date that isn't a solar one. */
  birthNote: (y: number, m: number, d: number, a: string, calendar = '') =>
    `${calendar && `${calendar} `}${y}.${m}.${d}생 · 생일로 본 내 띠는 ${a}띠예요`,
  ipchun: '사주에서 띠는 설날이 아니라 입춘(2월 4일 무렵)에 바뀌어요.',
  needT: '먼저 내 정보를 넣어 주세요',
  needSub: '생년월일만 넣으면 내 띠를 찾아 오늘, 내일, 이번 주, 이번 달 운세를 보여 드려요.',
  needBtn: '내 정보 넣기',
  orPick: '띠를 직접 골라 볼 수도 있어요',
  // The period word is followed by a space and not by a particle, so '오늘' and '이번 주' both fit.
  qaT: (p: string) => `${p} 이거 해도 될까?`,
  qa: [
    ['love', '마음을 표현해도 될까?', ['좋아요, 솔직할수록 통해요', '가벼운 안부부터 건네요', '분위기부터 더 살펴요']],
    ['money', '갖고 싶던 걸 사도 될까?', ['예산 안이라면 좋아요', '값을 견줘 보고 정해요', '장바구니에만 담아 둬요']],
    ['career', '내 의견을 내도 될까?', ['네, 인정받기 좋은 때예요', '근거를 챙기면 통해요', '먼저 듣는 편이 이로워요']],
    ['business', '새 일을 벌여도 될까?', ['첫발을 떼기 좋아요', '작게 시험부터 해 봐요', '하던 일을 다질 때예요']],
    [
      'study',
      '어려운 공부에 도전할까?',
      ['머리에 쏙쏙 들어와요', '분량을 나누면 해낼 만해요', '복습이 더 남는 때예요'],
    ],
    ['travel', '멀리 다녀와도 될까?', ['길에서 운이 트여요', '일정만 넉넉히 잡아요', '가까운 곳이 더 편해요']],
    ['people', '모임에 나가도 될까?', ['반가운 인연이 따라요', '편한 자리라면 괜찮아요', '얼굴만 비추고 와요']],
    ['family', '가족에게 말을 꺼낼까?', ['이야기가 술술 풀려요', '밥 먹으면서 꺼내 봐요', '할 말부터 정리해 둬요']],
    ['condition', '일정을 더 잡아도 될까?', ['기운이 받쳐 줘요', '하나쯤은 괜찮아요', '쉬는 시간부터 잡아요']],
  ] satisfies Tuple<Question, 9>,
  cautionT: (p: string) => `${p} 주의할 점`,
  // `a` is the reader's animal and `b` the animal of the day: '쥐' and '말' give '쥐띠와 마주 부딪치는 말의
  // 날이라'.
  chung: (a: string, b: string) =>
    `${a}띠와 마주 부딪치는 ${b}의 날이라 계획이 바뀌기 쉬우니, 큰 결정은 한 번 더 살피세요.`,
  // The sentence says nine fields in words, in step with the nine questions of `qa`, so a change
  // in their number touches both.
  weak: (c: string) => `아홉 분야 가운데 운이 가장 약한 ${c} 쪽은 욕심을 조금 덜어 내는 게 좋아요.`,
  pool: [
    '약속이 겹치기 쉬운 때라, 대답은 달력을 본 다음이에요.',
    '돈은 큰 데보다 자잘한 결제에서 새기 쉬워요.',
    '남의 이야기는 들은 데서 멈춰야 구설을 피해요.',
    '소지품을 흘리기 쉬우니 일어설 때 자리를 돌아보세요.',
    '기분 좋게 덜컥 받은 부탁이 나중에 짐이 되곤 해요.',
    '급히 쓴 메시지는 보내기 전에 다시 읽어야 오해가 없어요.',
    '길에서 시간이 새는 때라 십 분 먼저 나서는 게 이로워요.',
    '솔깃한 제안일수록 조건을 끝까지 읽어야 탈이 없어요.',
    '늦은 밤에 내린 결정은 아침에 한 번 더 보세요.',
    '가까운 사이일수록 농담이 서운하게 들리곤 해요.',
    '벌인 일의 끝이 흐려지지 않게 하나씩 매듭지으세요.',
    '내 말이 맞다 싶을수록 다른 의견 하나는 들어 두세요.',
  ] satisfies Tuple<string, 12>,
  fieldsT: '분야별 운세',
  fieldsSub: '눌러서 자세히 보기',
  timeT: '좋은 시간',
  timeSub: '삼합·육합 띠의 시간',
  hours: [
    '밤 11시~새벽 1시',
    '새벽 1~3시',
    '새벽 3~5시',
    '아침 5~7시',
    '아침 7~9시',
    '오전 9~11시',
    '오전 11시~오후 1시',
    '오후 1~3시',
    '오후 3~5시',
    '저녁 5~7시',
    '저녁 7~9시',
    '밤 9~11시',
  ] satisfies Tuple<string, 12>,
  matchT: '띠 궁합',
  good: '잘 맞는 띠',
  bad: '부딪히기 쉬운 띠',
  periodWord: TTI2.periods,
};

/**
 * Keeps two lines until the period word is known, then puts that word and its topic particle
 * before each. Called with '이번 주', the line '먹을 복과 웃을 일이 따라요.' becomes '이번 주는 먹을 복과 웃을 일이 따라요.',
 * while '오늘' takes 은. A line must therefore still make sense after such an opening.
 */
const about =
  (...lines: [string, string]) =>
  (pw: string) =>
    lines.map(line => `${josa(pw, '은', '는')} ${line}`);

/**
 * An entry of `GOD` is a function to be called with the period word, while `AGE` holds finished
 * sentences. The caller turns an age into a row of `AGE`: 12 is row 0, 13 is row 1, 35 is row 3,
 * and 60 or more is row 6.
 */
export const TTIY = {
  title: (pw: string) => `📅 년생별 ${pw} 운세`,
  sub: '같은 띠라도 태어난 해의 천간에 따라 풀이가 달라져요.',
  mine: '내 해',
  // Cutting the text and not the number keeps a leading zero: 2005 gives '05년생' and 1988 gives
  // '88년생'.
  yr: (y: number) => `${String(y).slice(-2)}년생`,
  /** In the order of the ten gods. */
  GOD: [
    about('뜻이 맞는 친구가 힘이 돼요.', '내 소신대로 밀고 나갈 때 운이 따라요.'),
    about('경쟁이 붙기 쉬우니 내 몫부터 챙겨 두세요.', '주고받을 것을 분명히 해야 내 몫이 새지 않아요.'),
    about('먹을 복과 웃을 일이 따라요.', '좋아서 하는 일에서 솜씨가 살아나요.'),
    about('재치가 빛나지만 말끝은 둥글게 하는 게 좋아요.', '틀을 깨는 생각이 떠오르니 때를 보아 꺼내세요.'),
    about('밖으로 움직일수록 기회가 늘어요.', '뜻밖의 이득이 따르지만 씀씀이도 커지기 쉬워요.'),
    about('차곡차곡 모은 것이 보람으로 돌아와요.', '꼼꼼히 챙긴 만큼 재물운이 붙어요.'),
    about('할 일이 몰리니 순서부터 정하는 게 좋아요.', '버거운 숙제가 생겨도 넘고 나면 실력이 돼요.'),
    about('약속을 지킨 만큼 믿음을 얻어요.', '맡은 자리에서 인정받는 운이에요.'),
    about('직감이 밝아 혼자 궁리할 때 답이 보여요.', '낯선 분야에서 뜻밖의 실마리를 얻어요.'),
    about('나를 아끼는 사람의 도움이 따라요.', '배움과 문서에 운이 들어 반가운 소식을 기대할 만해요.'),
  ] satisfies Tuple<unknown, 10>,
  /** To 12, the teens, each decade to the fifties, 60 and over. */
  AGE: [
    ['실컷 놀고 푹 자는 게 제일 큰 복이에요.', '어른의 칭찬 한마디에 쑥쑥 자랄 때예요.'],
    ['반 친구와 견주기보다 내 속도를 믿어 보세요.', '수업에서 궁금한 건 바로 묻는 쪽이 앞서가요.'],
    ['해 본 일은 무엇이든 밑천이 되는 나이예요.', '첫 진로가 고민이면 먼저 겪은 선배가 귀인이에요.'],
    ['자리 잡느라 바쁠수록 내 시간을 한 칸 남기세요.', '그동안 익힌 요령이 슬슬 제값을 해요.'],
    ['위아래를 다 챙길 나이, 나눌 짐은 나누세요.', '사회 초년에 만난 오랜 동료 가운데 귀인이 있어요.'],
    ['망설여질 땐 반평생 쌓은 안목을 믿어도 좋아요.', '인생 2막의 실마리는 미뤄 둔 취미에 있어요.'],
    ['옛 벗에게 먼저 안부를 전하면 웃을 일이 늘어요.', '젊은 사람에게 건넨 덕담이 복이 되어 돌아와요.'],
  ] satisfies Tuple<Tuple<string, 2>, 7>,
};

/**
 * `slices` and `labels` name the same eight prizes in the same order, briefly on the wheel and in
 * full on the result, so a new prize belongs in both. `places` has a row for each element.
 */
export const LUCKY = {
  title: '오늘의 행운 뽑기',
  lead: '돌림판을 돌려 오늘의 행운을 받아 보세요. 하루에 한 번, 내 사주에 맞춰 뽑아 드려요.',
  spin: '돌리기',
  spinning: '두근두근…',
  again: '오늘의 행운은 다 뽑았으니 내일 또 돌려 보세요.',
  slices: ['숫자', '색', '방향', '음식', '아이템', '시간', '장소', '한마디'] satisfies Tuple<string, 8>,
  labels: {
    number: '행운의 숫자',
    color: '행운의 색',
    dir: '행운의 방향',
    food: '행운의 음식',
    item: '행운의 아이템',
    time: '행운의 시간',
    place: '행운의 장소',
    word: '오늘의 한마디',
  },
  times: [
    '아침 7~9시',
    '오전 9~11시',
    '오전 11시~오후 1시',
    '오후 1~3시',
    '오후 3~5시',
    '저녁 5~7시',
    '저녁 7~9시',
  ] satisfies Tuple<string, 7>,
  places: [
    ['나무 많은 공원', '동네 서점', '꽃집'],
    ['볕 드는 창가', '영화관', '북적이는 거리'],
    ['전통 시장', '단골 밥집', '흙길 산책로'],
    ['미술관', '전망대', '잘 정돈된 책상 앞'],
    ['강변 산책로', '조용한 찻집', '분수가 있는 광장'],
  ] satisfies ByElement,
  words: [
    '먼저 건넨 인사가 귀인을 불러요.',
    '좋은 일은 할까 말까 할 때 하는 거예요.',
    '행운은 5분 일찍 온 사람 편이에요.',
    '고맙다는 말은 쓸수록 불어나요.',
    '든든한 한 끼에서 오늘의 운이 시작돼요.',
    '하나를 끝내면 다음 운이 열려요.',
    '물어보면 생각보다 쉽게 풀려요.',
    '많이 웃는 쪽으로 복이 모여요.',
  ] satisfies Tuple<string, 8>,
  saveNote: '행운은 이 기기 안에만 저장돼요.',
};

/**
 * `tierRule` states the limits in words, so they must agree with the code that picks from `tiers`:
 * by this text two meetings still mean '기본', three mean '은빛 의상' and seven mean '금빛 의상'.
 */
export const ZODIAC = {
  title: '나의 12간지 수집',
  lead: '매일 띠별 운세를 보면 그날의 동물을 만나요. 자주 만날수록 은빛, 금빛 의상이 열려요.',
  // Counts different animals, whereas `met` below counts the meetings with a single one.
  count: (n: number) => `${n}/12 수집`,
  met: (n: number) => `${n}번 만남`,
  locked: '아직 못 만났어요',
  tiers: ['기본', '은빛 의상', '금빛 의상'] satisfies Tuple<string, 3>,
  tierRule: '3번 만나면 은빛 의상, 7번 만나면 금빛 의상',
  // 「용」 takes 이에요 and 「토끼」 takes 예요.
  todayAnimal: (a: string) => `오늘의 12간지는 「${a}」${ending(a, '이에요', '예요')}`,
  goTti: '띠별 운세 보러 가기 ›',
};
