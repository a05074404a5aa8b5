/*
 * Holds the lines a cat speaks in the card room, under a tap, after a reading and in the chat,
 * with the labels for choosing a cat and for moving it about the home screen. The cat's name, its
 * tag and the chat title are taken from MASCOT, so a change there shows here too. Where a name
 * needs a particle that depends on its last sound, josa joins the two.
 */
import { MASCOT } from './ko_home.ts';
import { josa } from './particles.ts';

/**
 * A tuple, not string[], so that a literal cast to it with a line too many or too few does not
 * compile.
 */
type Two = [string, string];
/**
 * Spreading Two twice gives four places; tap spreads Four twice in the same way and so must have
 * eight lines.
 */
type Four = [...Two, ...Two];

/**
 * The keys bright, mixed and care occur both in room and in sum, so one outcome can pick its line
 * from either; keep them the same.
 */
export const VELMO = {
  name: MASCOT.name,
  tapLabel: 'Velmo 쓰다듬기',
  room: {
    hi: ['어서 오라냥. 이 방 점술가는 나다냥!', '오늘 카드, 나랑 같이 보자냥.'] as Two,
    again: ['오늘 카드는 벌써 나와 있다냥.', '내일 또 오라냥. 자리 데워 둔다냥.'] as Two,
    shuffle: ['별빛을 골고루 섞는 중이다냥.', '네 마음도 한 줌 넣었다냥.'] as Two,
    pick: ['자꾸 눈이 가는 카드를 고르라냥.', '천천히, 마음 가는 대로 하라냥.'] as Two,
    picked: [
      '오, 괜찮은 카드다냥.',
      '방금 반짝했다냥. 봤냥?',
      '보는 눈이 제법이다냥.',
      '이제 마지막 한 장이다냥!',
    ] as Four,
    reveal: ['두구두구… 짜잔이다냥!', '쉿, 카드가 깨어난다냥.'] as Two,
    bright: ['반짝반짝한 날이다냥!', '좋은 카드다냥. 꼬리가 절로 선다냥!'] as Two,
    mixed: ['반반이면 괜찮은 거다냥.', '밝은 쪽을 키우면 된다냥.'] as Two,
    care: ['천천히 가도 된다냥.', '오늘은 쉬는 날이다냥. 옆에 있겠다냥.'] as Two,
  },
  tap: [
    '간지럽다냥. 계속하라냥.',
    '방금 수정구슬이 반짝했다냥!',
    '오늘도 잘하고 있다냥. 내가 봤다냥.',
    '물 한 잔 마시고 오라냥.',
    '수염이 떨린다냥. 좋은 일이 오려나 보다냥.',
    '웃어 보라냥. 복이 따라온다냥.',
    '숨 한번 크게 쉬라냥. 후우.',
    '나는 늘 네 편이다냥. 영광인 줄 알라냥.',
  ] as [...Four, ...Four],
  sumH: 'Velmo의 한마디',
  sum: {
    bright: '기운이 환하다냥. 미뤄 둔 일 하나를 이참에 해치우라냥!',
    mixed: '밝은 카드부터 믿어 보라냥. 나머지는 하나씩 하면 된다냥.',
    care: '겁낼 것 없다냥. 주변을 정리하고 푹 쉬라는 카드다냥.',
  },
  ask: {
    pick: '너를 부르는 카드를 톡 누르라냥.',
    /** By verdict, the lowest first. */
    v: [
      '지금은 멈추는 게 상책이다냥.',
      '조금만 더 기다려 보라냥. 사냥도 기다림이 반이다냥.',
      '차근차근 가면 통한다냥.',
      '흐름이 좋다냥! 한 발 내디뎌 보라냥.',
    ] as Four,
  },
  cats: MASCOT.cats,
  pick: {
    title: '고양이 고르기',
    h: '곁에 둘 고양이를 골라 주세요',
    sub: '고른 고양이가 홈 화면과 대화에 나와요. 언제든 바꿀 수 있어요.',
    velmoTag: MASCOT.tag,
    now: '함께하는 중',
    // josa gives back the name together with its particle, so the name is not printed a second
    // time: 나비 becomes 나비가.
    picked: (n: string) => `이제 ${josa(n, '이', '가')} 함께해요!`,
    btn: '🐾 고양이 바꾸기',
  },
  chat: {
    title: MASCOT.homeTap,
    sub: '수정구슬 점술가 · 뭐든 물어보라냥',
    // With an empty n the && yields the empty string, and the greeting starts at 어서 without a
    // stray 님.
    hello: (n: string) => `${n && `${n}님, `}어서 오라냥! 아래에서 주제를 고르거나 궁금한 걸 적어 보라냥.`,
    helloTopic: (n: string, t: string) => `${n && `${n}님, `}「${t}」 이야기를 해 보자냥. 사주를 보고 답해 주겠다냥.`,
    today: (s: number, t: string) => `오늘 운세는 ${s}점이다냥. 「${t}」`,
    todayBtn: '오늘 운세 자세히 보기',
    example: '지금은 예시 사주를 보고 답하는 중이다냥. 생일을 알려 주면 네 사주로 봐 주겠다냥.',
    exampleBtn: '내 정보 넣기',
    pickT: '무슨 이야기를 하고 싶냥?',
    quickT: '바로가기',
    typeT: 'Velmo에게 묻기',
    typePh: '예: 타로, 궁합',
    send: '보내기',
    typeHint: '질문을 적으면 준비된 답 가운데 내 사주에 가장 가까운 것을 찾아 드려요.',
    typeHintLite: '보고 싶은 메뉴 이름을 적으면 그리로 데려다 드려요.',
    pickFirst: '들려줘서 고맙다냥. 아래에서 가장 가까운 이야기를 고르면 바로 답해 주겠다냥.',
    menuHit: '그건 여기서 볼 수 있다냥!',
    topicT: (t: string) => `이야기 주제 · ${t}`,
    change: '다른 주제 ›',
    mineT: '내 리포트에서 이어 가기',
  },
};

/** After the cat has been carried about the home screen. */
export const FYPOS = {
  saved: (name: string) => `${name} — 여기 있을게요 · 꾹 누르면 다시 옮길 수 있어요`,
  // The name is an object here and takes 을 or 를, while resetDone makes it the subject with 이 or 가.
  reset: (name: string) => `${josa(name, '을', '를')} 처음 자리로 돌려보내기`,
  hint: (name: string) => `홈에서 ${josa(name, '을', '를')} 꾹 누르면 원하는 자리로 옮길 수 있어요`,
  resetDone: (name: string) => `${josa(name, '이', '가')} 처음 자리로 돌아갔어요`,
};
