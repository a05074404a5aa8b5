/*
 * Words a five-card tarot reading in Korean, from the greeting and the choice of cards to the
 * summary and the close view of one card. Fixed labels are plain strings, while lines that need a
 * name, a count or a keyword are functions that return finished text. `pos` and `lead` share one
 * order of positions, so a change in one must be made in the other. Only `T5.key` depends on the
 * last sound of a word, which it checks through `ending`; the other templates are phrased so that
 * no particle has to change.
 */
import { ending } from './particles.ts';

type Position = [name: string, meaning: string];
/**
 * Writing out five slots makes a missing or sixth entry a type error.
 */
type Five<T> = [T, T, T, T, T];

/** The tarot room. In it speaks vu, the starlight fairy. */
export const T5 = {
  title: '별빛 타로점집',
  focus: '마음을 모으고 카드를 골라 보세요',
  faceDown: '엎어 놓은 카드 22장 중 한 장',
  close: '닫기',
  sound: '소리',
  soundOn: '소리 켜짐',
  soundOff: '소리 꺼짐',
  music: '배경 음악',
  musicOn: '배경 음악 켜짐',
  musicOff: '배경 음악 꺼짐',
  readTitle: 'vu가 읽어 줄게요',
  readSub: '목소리에 맞춰 한 줄씩 밝혀 드려요',
  readBtn: '듣기',
  readStop: '멈춤',
  // `n` counts from 1. 1, '현재', '별' and '정방향' give '1번째 현재 카드, 별, 정방향.'
  sayCard: (n: number, pos: string, name: string, side: string) => `${n}번째 ${pos} 카드, ${name}, ${side}.`,
  themes: { total: '오늘 전체', love: '연애', money: '금전', career: '일·직장', people: '인간관계' },
  pos: [
    ['현재', '지금 나의 상황'],
    ['장애', '나를 막는 것'],
    ['뿌리', '이 일의 시작'],
    ['조언', '해 보면 좋은 것'],
    ['흐름', '가까운 앞날'],
  ] satisfies Five<Position> as Five<Position>,
  say: {
    hi: (name: string) => `어서 오세요, ${name}님! 별빛 요정 vu예요. 오늘은 무엇이 궁금하세요?`,
    theme: (theme: string) => `「${theme}」, 좋아요. 질문을 마음에 품고 카드를 섞어 주세요.`,
    shuffle: '카드에 마음이 스며들고 있어요. 별빛도 한 줌 섞을게요.',
    // `chosen` is how many cards are already taken: 0 gives the instructions and 4 asks for the
    // last card. The list ends there, and the `!` only quiets the type checker, so this must not
    // be called once all five are chosen.
    pick: (chosen: number): string =>
      [
        '카드에 손가락을 얹고 좌우로 밀다가, 끌리는 카드에서 떼세요.',
        '첫 장부터 망설임이 없네요! 4장 더 골라 주세요.',
        '좋아요, 카드가 손끝을 따라와요. 3장 더 골라 주세요.',
        '벌써 절반을 넘었어요. 그 느낌대로 2장 더요!',
        '잘 고르셨어요. 이제 마지막 1장만 골라 주세요.',
      ][chosen]!,
    reveal: '이제 vu가 잠든 카드를 한 장씩 깨울게요. 반짝반짝!',
    done: '다섯 장이 모두 깨어났어요. 아래에서 카드의 이야기를 천천히 읽어 보세요.',
    again: '오늘의 카드는 펼쳐 둔 그대로예요. 새 카드는 내일 섞어 드릴게요.',
  },
  shuffleBtn: '카드 섞기',
  replay: '다시 펼쳐 보기',
  upright: '정방향',
  reversed: '역방향',
  // Takes the remaining time already split into hours and minutes: 3 and 5 give '새 카드까지 3시간 5분'.
  next: (h: number, m: number) => `새 카드까지 ${h}시간 ${m}분`,
  oncePerDay: '타로점은 하루에 한 번 볼 수 있어요. 자정이 지나면 새 카드가 기다려요.',
  /** How the reading of each position opens, around the card's keywords. */
  lead: [
    key => `지금은 「${key}」의 기운 속에 있어요.`,
    key => `「${key}」에 발목이 잡히기 쉬워요. 지나친 데가 없는지 살펴보세요.`,
    key => `이 일은 「${key}」에서 시작됐어요.`,
    () => '카드가 건네는 조언은 이래요.',
    key => `머지않아 「${key}」의 기운이 다가와요.`,
  ] as Five<(key: string) => string>,
  sum: 'vu의 오늘 한마디',
  // `ending` is used because the closing quote mark stands between the word and its verb ending,
  // so only the ending is wanted. A flow of '사랑' ends in a consonant and takes 이에요; '변화' ends in a
  // vowel and takes 예요.
  key: (card: string, flow: string) =>
    `오늘의 열쇠는 「${card}」 카드, 다가오는 흐름은 「${flow}」${ending(flow, '이에요', '예요')}.`,
  rv: {
    0: '거꾸로 나온 카드가 한 장도 없어요. 흐름이 막힘없이 트여 있어요.',
    // No limit between `few` and `many` is set here; the caller decides which one a count gets.
    // Zero has its own plain string above, not a function.
    few: (n: number) => `역방향 카드가 ${n}장 있어요. 그 자리에서만 속도를 조금 늦추면 돼요.`,
    many: (n: number) => `역방향 카드가 ${n}장이에요. 밀어붙이기보다 정리와 점검에 운이 따라요.`,
  },
  bye: [
    '카드는 길을 비출 뿐, 걸음은 직접 정하는 거예요.',
    '다섯 장을 다 지킬 필요는 없어요. 오늘은 하나만 해 봐요.',
    '망설여지는 순간이 오면 네 번째, 조언 카드를 떠올려요.',
    '밝은 카드는 응원으로, 어려운 카드는 점검표로 챙겨 가세요.',
    '내일은 또 다른 별빛이 떠요. 카드를 닦아 놓고 기다릴게요.',
    '이 다섯 장을 골라낸 그 감을 오늘 하루 믿어 보세요.',
  ],
  save: '운명 기록장에 남기기',
  saved: '운명 기록장에 남겼어요',
  share: '친구에게 타로 보내기',
  journalText: (theme: string, cards: string) => `별빛 타로 5장(${theme}) · ${cards}`,
  shareImg: {
    btn: '친구에게 내 카드 보내기',
    making: '카드 사진을 만들고 있어요…',
    saved: '카드 사진을 저장하고 글을 복사했어요',
    sub: (name: string, theme: string) => `${name}님의 오늘 카드 · ${theme}`,
    cta: '너도 오늘의 카드 5장 뽑아 봐!',
    tag: 'Tavik · 매일 보는 사주와 타로',
    // The address comes last, after a space, so that no Korean syllable can run into the link.
    text: (name: string, theme: string, cards: string, url: string) =>
      `🔮 ${name}님의 오늘 타로(${theme})\n${cards}\n너도 오늘의 카드 뽑아 봐 👉 ${url}`,
  },
  ball: [
    '망설이던 그 일, 첫걸음에 운이 붙어 있어요',
    '문득 떠오르는 얼굴이 오늘의 귀인이에요',
    '오후에 행운 하나가 숨어 있어요. 눈을 크게 떠요',
    '가장 눈이 가는 카드가 오늘의 답에 가까워요',
    '숨 한 번 고르면 안 보이던 길이 보여요',
    '오늘 들은 칭찬은 사양 말고 그대로 받아 두세요',
    '서랍 한 칸을 비우면 새 운이 들어올 자리가 나요',
    '오늘의 부적은 먼저 웃어 보이는 얼굴이에요',
    '미뤄 둔 연락 끝에 반가운 소식이 따라오기 쉬워요',
    '바라는 것을 반만 내려놓으면 나머지가 술술 풀려요',
  ],
  ballSay: (line: string) => `수정구슬이 속삭여요… 「${line}」`,
  ballLabel: '수정구슬 만지기',
  guest: { cta: '내 사주로 오늘 운세까지 보기', ctaSub: '생년월일만 넣으면 오늘·이달·올해 운세가 열려요' },
  // The deck size is written out here and also in `faceDown` and `dexLead`, so the three must
  // change together.
  dex: (n: number) => `카드 도감 ${n}/22`,
  dexTitle: '카드 도감',
  dexLead: '지금까지 만난 카드예요. 22장을 모두 모아 보세요!',
  note: '타로는 마음을 비춰 보는 놀이이니, 중요한 결정은 스스로 내려 주세요. 카드의 뜻은 1909년 덱의 전통 해석을 우리말로 새로 풀어 썼어요.',
};

export const T5SUM = {
  title: '다섯 장 총평',
  read: '총평 듣기',
  stop: '멈춤',
  stars: '오늘의 기운',
  tone: {
    bright: '밝은 카드가 많아 운이 등을 밀어 줘요. 마음먹은 일을 미루지 않고 밀고 나가기 좋은 날이에요.',
    mixed: '밝은 카드와 숙제 카드가 고루 섞였어요. 좋은 흐름은 타고, 걸리는 곳만 한 번 더 살피세요.',
    care: '쉬어 가며 살피라는 카드가 많아요. 지금 정리하고 준비해 두면 다음 흐름이 한결 밝아져요.',
  },
  storyH: '다섯 장이 들려주는 이야기',
  // `advice` must be a whole sentence with its own full stop, since it stands between two others;
  // the remaining arguments are short words set in quotes. All six are strings, so the type
  // checker won't notice two that are swapped.
  story: (now: string, block: string, root: string, card: string, advice: string, flow: string) =>
    `지금 나를 둘러싼 것은 「${now}」의 기운이에요. 걸림돌은 「${block}」 쪽에 있으니, 이것 하나만 조심하면 돼요. 거슬러 올라가면 이 일의 뿌리는 「${root}」에 닿아 있어요. 여기서 「${card}」 카드가 건네는 열쇠는 이거예요. ${advice} 그렇게 걷다 보면 가까운 앞날에 「${flow}」의 기운이 다가와요.`,
  // An empty theme gives the general heading, and '연애' gives '연애 쪽으로 보면'.
  fieldsH: (theme: string): string => (theme ? `${theme} 쪽으로 보면` : '분야별로 보면'),
  fieldNames: { love: '연애', money: '금전', career: '일·직장', people: '인간관계' },
  oneH: '오늘의 한 가지',
  qH: '오늘 나에게 묻는 질문',
  byeH: 'vu의 맺음말',
};

export const T5INTRO = {
  title: '별빛 타로점집',
  sub: '수정구슬이 아까부터 기다리고 있어요',
  enter: '들어가기',
  skip: '건너뛰기',
};

/** The big view of one card. */
export const DEEPUI = {
  here: '지금 이 자리에서',
  hidden: '숨은 의미',
  up: '정방향일 때',
  rv: '역방향일 때',
  now: '지금 카드',
  fields: '분야별로 보면',
  love: '연애',
  money: '금전',
  career: '일·직장',
  people: '인간관계',
  advice: '카드의 조언',
  sym: '전통 카드의 상징',
  symNote: '전통 타로 덱의 그림 속에 숨어 있는 뜻이에요.',
  god: '이 카드의 신',
  q: '오늘 나에게 묻는 질문',
  act: '오늘 해 볼 작은 일',
  star: '별·원소',
  num: '숫자',
  yn: '예·아니요로 묻는다면',
  yesno: '역방향이면 한 박자 늦게 보세요',
  more: '이 카드 깊이 보기',
  rvBadge: '역방향 카드 — 거꾸로 나왔어요',
};
