/*
 * Holds the texts of the question chat that comes with a report: prepared answers first, then the
 * AI for questions they do not cover, with its limits, its errors and the consent to sending data.
 */
import { josa } from './particles.ts';
import type { Tuple } from './shape.ts';

/**
 * Joined to its particle once, for the three sentences below in which Velmo is the subject.
 */
const VELMO = josa('Velmo', '이', '가');

export const CN_CHAT = {
  // The name is printed twice and has no fallback, so it must not be empty, unlike in
  // VELMO.chat.hello.
  hello: (n: string) =>
    `${n}님, 리포트는 읽어 봤냥? 더 궁금한 건 질문을 누르거나 아래에 적어 보라냥. ${n}님 사주로 바로 답해 주겠다냥.`,
  more: (n: number) => `물어볼 수 있는 질문이 ${n}개 남았어요`,
  done: '준비된 질문에 모두 답해 드렸어요. 「오늘은 어때요?」 같은 질문은 내일 다시 물어보면 답이 달라져요.',
  moreBtn: (n: number) => `질문 더 보기 (＋${n})`,
  typing: `${VELMO} 사주를 살펴보는 중…`,
  matched: (q: string) => `「${q}」 질문으로 답할게요`,
  typeHint: '궁금한 것을 적어 보세요. 준비된 답에서 찾아 드려요.',
  notFound: '그 질문에 꼭 맞는 답은 아직 준비하지 못했어요. 혹시 이런 질문인가요?',
  aiMore: '✨ AI Velmo에게 더 자세히 묻기',
  aiT: 'Velmo에게 직접 물어보기',
  aiPh: '예) 다음 주에 먼저 연락해도 될까요?',
  aiSend: '보내기',
  // n is what is left and max the limit, though the sentence names max first: 3 and 10 read as ten
  // per report, three left.
  aiLeft: (n: number, max: number) =>
    `준비된 답이 없는 질문에는 AI ${VELMO} 답해요. AI 질문은 리포트마다 ${max}번, 지금 ${n}번 남았어요.`,
  aiUsed: '이 리포트의 AI 질문을 모두 썼어요. 준비된 답은 계속 물어볼 수 있어요.',
  aiBusy: `${VELMO} 사주를 살펴보며 답을 쓰는 중…`,
  aiNote: 'AI가 앱이 계산한 사주 자료를 바탕으로 쓰는 답이에요. 참고로만 써 주세요.',
  aiErr: {
    off: 'AI 상담은 준비 중이에요.',
    used_up: '이 리포트의 AI 질문을 모두 썼어요.',
    busy: '지금 질문이 몰려 있어요. 잠시 뒤에 다시 물어봐 주세요.',
    no_order: '결제한 리포트에서만 AI 상담을 쓸 수 있어요.',
    refusal: '이 질문에는 답해 드리기 어려워요. 고민과 사주 이야기로 다시 물어봐 주세요.',
    net: '인터넷 연결을 확인하고 다시 물어봐 주세요.',
    other: '답을 가져오지 못했어요. 잠시 뒤에 다시 물어봐 주세요.',
  },
  consentT: 'AI 상담을 시작할까요?',
  /** The provider's name is empty while none is set. */
  consentB: (provider: string): Tuple<string, 3> => [
    `질문과 사주 계산 결과(여덟 글자와 점수)가 AI 제공업체${provider && `(${provider})`}의 서버로 전송되고, 그곳에서 답을 써요.`,
    '이름과 생년월일은 보내지 않아요.',
    '대화는 이 기기에만 저장돼요. 질문에 이름이나 연락처 같은 개인정보는 적지 마세요.',
  ],
  consentOk: '동의하고 물어보기',
  consentNo: '취소',
};
