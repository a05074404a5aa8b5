/*
 * Holds the wording of the reports on a concern: whom each one is for, its closing words, the
 * summary of the year, the labels of the page and the headings over the parts of the chart. A name
 * gets in by two ways. The functions of T put it in at once, while products, ys and rxLead may
 * leave "{n}" in their text, which has to be replaced before it is shown. Scores, years and months
 * arrive already worked out; the code here only chooses between sentences and fits particles.
 */
import type { AnswerLevel, Concern } from '../concern.ts';
import { ending } from './particles.ts';
import type { Tuple } from './shape.ts';

/** Whom each report is for, and its last words. */
const products: Record<Concern, { for3: Tuple<string, 3>; close: string }> = {
  reunion: {
    for3: [
      '헤어진 사람이 자꾸 떠오르는 분',
      '연락할지 말지, 한다면 언제일지 망설이는 분',
      '기다림을 이어 갈지 정하고 싶은 분',
    ],
    close:
      '좋은 달과 날은 말을 꺼내기 편한 때일 뿐, 상대의 답까지 정해 주지는 않아요. 연락한다면 그 가운데 하루를 골라 한 번만 건네고, 나머지 좋은 날은 {n}님 자신을 위해 쓰세요. 다시 만나든 각자의 길을 가든, 그동안 되찾은 일상은 그대로 남아요.',
  },
  newlove: {
    for3: ['새 인연이 언제 올지 궁금한 분', '만남은 있는데 연애로 이어지지 않는 분', '나와 맞는 사람을 알고 싶은 분'],
    close:
      '인연운이 높은 달은 문이 잘 열리는 때이고, 그 문을 나서는 건 {n}님이에요. 좋은 날을 달력에 옮겨 두고 소개와 모임을 그날에 맞춰 보세요. 한 번의 만남이 기대와 달라도 괜찮아요. 누구와 있을 때 편한지 알아 가는 것도 인연의 한 부분이에요.',
  },
  marriage: {
    for3: [
      '결혼하기 좋은 해와 달을 알고 싶은 분',
      '지금 만나는 사람과의 결혼을 고민하는 분',
      '내 배우자 자리가 궁금한 분',
    ],
    close:
      '좋은 해와 달은 청혼, 양가 인사, 예식처럼 큰 자리를 잡을 때 참고하세요. 형편과 맞지 않으면 두 사람이 준비된 때가 먼저예요. 날짜가 결혼 생활을 정하지는 않아요. 살살 다룰 달에는 결정을 줄이고 서로의 이야기를 더 들어 주세요.',
  },
  breakup: {
    for3: ['이어 갈지 정리할지 마음이 오가는 분', '같은 다툼이 되풀이되어 지친 분', '헤어진 뒤의 생활이 두려운 분'],
    close:
      '좋은 달은 차분히 생각하고 이야기하기 나은 때예요. 그때까지 참아야 한다는 뜻도, 헤어지거나 남으라는 뜻도 아니에요. 이혼 절차와 재산, 아이 문제는 변호사와 상의하세요. 폭력이나 위협이 있다면 때를 기다리지 말고 여성긴급전화 1366이나 경찰 112에 연락하세요.',
  },
  jobchange: {
    for3: ['옮길지 버틸지 정하지 못한 분', '지원과 면접의 때를 잡고 싶은 분', '지금 일이 내게 맞는지 궁금한 분'],
    close:
      '좋은 달에는 지원과 면접, 처우 협의를 놓고, 살살 다룰 달에는 경력을 정리하세요. 운이 합격을 정해 주지는 않지만, 준비에 마감을 붙여 주는 데는 쓸모가 있어요. 옮기든 남든 조건은 문서로 확인하고, 사표는 맨 마지막에 쓰세요.',
  },
  exam: {
    for3: [
      '입시, 자격증, 채용 시험을 앞둔 분',
      '공부가 잘되는 때에 맞춰 계획을 짜고 싶은 분',
      '내게 맞는 공부법을 찾는 분',
    ],
    close:
      '좋은 달에는 어려운 과목을, 살살 다룰 달에는 복습과 휴식을 놓으세요. 시험 날이 좋은 날에 들지 않아도 걱정하지 마세요. 답안지에 적히는 것은 그날의 운이 아니라 {n}님이 쌓아 온 공부예요.',
  },
  startup: {
    for3: ['시작할지 더 준비할지 고민하는 분', '개업과 계약의 때를 고르고 싶은 분', '동업과 사업 적성이 궁금한 분'],
    close:
      '좋은 달은 개업, 출시, 계약의 날짜를 고를 때 쓰고, 살살 다룰 달에는 장부와 현금을 살피세요. 때가 좋아도 숫자가 맞지 않는 사업은 어려워요. 임대차, 대출, 지분처럼 큰돈이 걸린 결정은 세무사나 변호사와 확인한 뒤에 하세요.',
  },
  wealth: {
    for3: ['버는데도 돈이 모이지 않는 분', '돈이 들어오는 때와 새는 때를 알고 싶은 분', '큰 지출을 앞둔 분'],
    close:
      '좋은 달에는 받을 돈을 챙기고 저축을 늘리고, 살살 다룰 달에는 큰 결제를 한 번 더 따져 보세요. 이 리포트는 투자 조언이 아니고 수익을 약속하지도 않아요. 투자와 대출, 큰 계약은 전문가와 상의하고, 빚이 버겁다면 신용회복위원회에 문의하세요.',
  },
  move: {
    for3: ['이사할 달과 날을 고르는 분', '집 계약을 앞두고 망설이는 분', '이사 방위와 손 없는 날이 궁금한 분'],
    close:
      '좋은 달 안에서 형편에 맞는 날을 고르세요. 방위와 손 없는 날은 마음을 편하게 하려는 옛 풍습이라, 맞추지 못해도 탈이 나는 것은 아니에요. 보증금과 매매 대금이 걸린 계약은 등기부등본을 확인하고 공인중개사나 법무사와 함께 진행하세요.',
  },
  people: {
    for3: ['한 사람 때문에 마음이 무거운 분', '말을 꺼낼 때를 찾는 분', '사람을 만나면 쉽게 지치는 분'],
    close:
      '좋은 달에는 미뤄 둔 대화를 꺼내고, 살살 다룰 달에는 약속을 줄여 쉬세요. 관계는 두 사람의 일이라 내 노력만으로 풀리지 않을 때도 있어요. 괴롭힘이나 따돌림이라면 참지 말고 회사의 고충 상담 창구나 학교 상담실에 알리세요.',
  },
};

/**
 * What ys.sum needs for the summary. Several fields are set into the middle of a sentence, so
 * their form matters as much as their content.
 */
interface Summed {
  topic: string;
  score: number;
  /**
   * Ends the first sentence right after the score and gets the full stop there, so it comes
   * without one.
   */
  word: string;
  /**
   * Followed by a fixed 이, so the list should end in a consonant, as "3월, 5월" does.
   */
  months: string;
  /**
   * A whole sentence, used unchanged as the third good point; the result of bestS has this form.
   */
  best: string;
  /**
   * The bare name; weapon adds the brackets and the particle.
   */
  arm: string;
  /**
   * Gets 다만 put in front, so it must not begin with that word itself.
   */
  care: string;
  /**
   * Chooses the closing words: 0 and 1 count as favourable, 2 and above as a time to prepare.
   */
  lv: AnswerLevel;
}

/**
 * Gives the start of a sentence, with the topic particle already on it, so arm and sum must each
 * carry on with a predicate. The particle follows the sound of arm itself, not the bracket after
 * it.
 */
const weapon = (arm: string): string => `타고난 무기 「${arm}」${ending(arm, '은', '는')}`;

/** The year in four good points and one of care. */
const ys = {
  // pts is the highest score among the listed months, not their average.
  gMonths: (list: string, pts: number) =>
    `${list}에 이 고민의 운이 가장 밝아요(최고 ${pts}점). 중요한 일은 이 달들에 잡으세요.`,
  // For the case in which the best of the five years is the current one; best is its counterpart
  // for a later year, and says that the larger chance is still to come.
  bestNow: (y: number, pts: number) =>
    `앞으로 5년 가운데 가장 좋은 해가 바로 ${y}년(${pts}점)이에요. 지금 움직이면 보람을 얻기 쉬워요.`,
  // Leaves "{n}" in the result, so this sentence needs the name filled in while bestNow does not.
  best: (y: number, gz: string, pts: number) =>
    `5년 안에서는 ${y}년(${gz} · ${pts}점)이 가장 좋아요. 길게 보면 {n}님에게 더 큰 기회가 남아 있어요.`,
  // act is a sentence of its own and is added after the full stop.
  arm: (arm: string, act: string) => `${weapon(arm)} 이 고민에서 가장 믿을 만한 힘이에요. ${act}`,
  duoN: (score: number, line: string) => `두 사람의 궁합은 ${score}점이에요. ${line}`,
  // Joins the two cases of bestNow and best in a shorter form, without the advice and without
  // "{n}". With 2028, 81 and now false it reads "5년 안에서는 2028년(81점)이 가장 좋아, …".
  bestS: (y: number, pts: number, now: boolean) =>
    now
      ? `5년 가운데 가장 좋은 해가 바로 ${y}년(${pts}점)이에요.`
      : `5년 안에서는 ${y}년(${pts}점)이 가장 좋아, 더 큰 기회가 남아 있어요.`,
  // Returns four good points in a fixed order (score, months, best year, strength), then one
  // caution and one closing line. The first point and both closings still hold "{n}".
  sum: ({ topic, score, word, months, best, arm, care, lv }: Summed) => ({
    good: [
      `{n}님의 「${topic}」 고민은 앞으로 1년 ${score}점, ${word}.`,
      `${months}이 가장 밝으니 중요한 일은 이때 잡으세요.`,
      best,
      `${weapon(arm)} 이 고민의 가장 든든한 밑천이에요.`,
    ],
    care: `다만 ${care}`,
    end:
      lv < 2
        ? '흐름은 {n}님 편에 더 가까워요. 좋은 때를 골라 한 걸음씩 나아가세요.'
        : '지금 다진 바탕이 다음의 좋은 때를 더 크게 만들어요. 서두르지 말고 한 걸음씩 가세요.',
  }),
};

/**
 * Some limits are part of the wording: five questions, and 9,900 won for the report on one
 * question. The latter repeats CN_CATALOGUE.mini.price, so the two have to change together.
 */
const T = {
  pagesFull: 'PDF 약 20쪽',
  forT: '이런 분께 권해요',
  qPick: '궁금한 것을 적어 주세요 (5개까지)',
  qPickSub: '적은 질문은 리포트 맨 앞에서 하나씩 답해 드려요. 한 가지 질문 리포트(9,900원)는 첫 번째 질문에만 답해요.',
  qPh: '질문 하나 더 (비워 둬도 돼요)',
  qEx: '예시를 누르면 빈칸에 들어가요',
  qAi: 'AI 상담이 켜져 있으면, 준비된 답이 없는 질문에는 AI Velmo가 답을 써요. 이때 질문과 사주 계산 결과가 이름과 생년월일 없이 AI 제공업체의 서버로 전송돼요. 결제하면 여기에 동의한 것으로 봐요.',
  teaseT: (n: string) => `${n}님 리포트 미리 보기`,
  teaseAvg: '앞으로 1년, 이 고민의 기운',
  bestYear: '가장 좋은 해',
  teaseLock: [
    '직접 적은 질문 5개의 답',
    '가장 좋은 달 셋과 좋은 날 아홉',
    '10년 그래프와 해마다의 풀이',
    'Velmo에게 25가지 더 묻기와 자유 질문',
  ] as Tuple<string, 4>,
  teaseNote: '가려진 내용도 이 사주로 이미 계산해 두었어요. 리포트에서 모두 열려요.',
  /** The eighth is left out for a concern without a partner. */
  toc: [
    '내 질문의 답 (5개까지, 하나씩)',
    '내 사주에서 이 고민을 보는 자리',
    '앞으로 10년 (그래프, 해마다 좋은 점과 조심할 점)',
    '한눈에 보는 열두 달 (좋은 달, 살살 다룰 달)',
    '달마다 풀이와 좋은 날',
    '좋은 날 달력 (석 달, 날마다 할 일)',
    '대운 (지금과 다음)',
    '두 사람의 흐름 (상대의 생일을 넣었을 때)',
    '이 고민의 처방 (할 일, 피할 일)',
    'Velmo에게 더 묻기 (준비된 질문 25가지, 직접 입력)',
    '맺는말',
  ] as Tuple<string, 11>,
  who: '누구의 리포트인가요?',
  partner: '함께 볼 상대 (선택)',
  partnerNone: '상대 없이',
  partnerAdd: '＋ 상대 추가',
  buy: '리포트 받기',
  buyAll: '15종 모두 받기',

  pickPartner: '궁합 볼 상대를 골라 주세요',
  // n is the place this person would take, counted from 1. After two partners it is 3, whereas
  // partnerCnt would be given 2.
  partnerAsk: (name: string, n: number, max: number) =>
    `${name}님을 상대 ${max}명 가운데 ${n}번째로 정할까요? 한번 쓴 자리는 되돌릴 수 없어요.`,
  partnerYes: '이 사람으로 보기',
  partnerNo: '취소',
  // The sentence on places left appears only while n is below max: 2 of 5 adds "3명 남았어요.", 5 of 5
  // adds nothing.
  partnerCnt: (n: number, max: number) =>
    `올인원에서는 상대를 ${max}명까지 볼 수 있어요. 지금까지 ${n}명을 봤어요.${n < max ? ` ${max - n}명 남았어요.` : ''} 이미 본 사람은 언제든 다시 볼 수 있고, 인원은 생년월일로 세요.`,
  partnerOnce: '상대는 한번 고르면 이 리포트에 고정돼요.',
  qsEditT: '이 리포트에 물어볼 것 (5개까지)',
  qsSave: '이 질문으로 답 받기',
  needPartner: '상대를 고르면 리포트가 열려요.',

  asked: (n: string) => `${n}님의 질문`,
  answer: '답',
  score: '앞으로 1년의 기운',
  evT: '이렇게 본 이유',
  nowDo: '지금 해 볼 한 가지',
  moreQ: '함께 물어본 질문',
  aiLabel: 'AI Velmo의 답',

  sAnswer: '질문에 대한 답',
  sLens: '내 사주에서 이 고민을 보는 자리',
  sMe: (n: string) => `${n}님의 타고난 기질과 이 고민`,
  sYears: '앞으로 10년의 흐름',
  sMonths: '한눈에 보는 열두 달',
  sCards: '달마다 풀이',
  sDays: '좋은 날 달력',
  sDaeun: '대운으로 보는 이 고민',
  sDuo: '두 사람의 흐름',
  sRx: '이 고민의 처방',
  sChat: 'Velmo에게 더 묻기',
  sQa: '더 궁금할 만한 질문과 답',
  sEnd: '맺는말',
  yearsLead: '점수는 그해의 기운에 대운을 더한 값이에요. 그래프를 누르면 해마다의 점수가 보여요.',
  monthsLead: '이번 달부터 열두 달이에요. 높은 달에는 중요한 일을 놓고, 낮은 달에는 쉬어 가세요.',
  cardsLead: '달마다 흐름과 할 일, 그달의 좋은 날 사흘을 적었어요.',
  daysLead:
    '앞으로 석 달, 달마다 좋은 날 닷새와 쉬어 갈 날 사흘을 골랐어요. 연락, 지원, 계약, 시작은 좋은 날에 맞춰 보세요.',
  daeunLead: '대운은 10년마다 바뀌는 인생의 큰 계절이에요.',
  // a and b are the first and last age of the current period; daeunNext gives only the age at
  // which the next one starts.
  daeunNow: (a: number, b: number, gz: string, god: string) => `지금 · ${a}~${b}세 · ${gz} · 「${god}」`,
  daeunNext: (a: number, gz: string, god: string) => `다음 · ${a}세부터 · ${gz} · 「${god}」`,
  me: '나',
  best: '가장 좋은 해',
  bestDuo: '함께 가장 좋은 해',
  avg: '두 사람 평균',
  top3: '가장 좋은 달',
  restDays: '쉬어 갈 날',
  sonDays: '손 없는 날',
  month: '달',
  gz: '간지 · 십신',
  doT: '할 일',
  dontT: '피할 일',
  rxT: '부족한 기운을 채우는 작은 의식',
  todayNote: '이 칸은 날마다 바뀌어요.',
};

/** The headings over the places of the chart in which a concern is read, in their order. */
const lens = {
  love: {
    dm: '💞 사랑할 때의 나',
    spouse: '🏠 배우자 자리 (태어난 날의 지지)',
    star: '⭐ 인연의 별',
    dohwa: '🌸 도화',
  },
  career: {
    dm: '💼 일할 때의 나',
    gwan: '🏛 조직과 책임의 기운(관성)',
    in: '📜 배움과 문서의 기운(인성)',
    fit: '🧭 나에게 맞는 방향',
    yeokma: '🐎 역마',
  },
  study: { style: '📚 나에게 맞는 공부법', in: '📜 받아들이는 힘(인성)', sik: '✍️ 꺼내 쓰는 힘(식상)' },
  business: {
    dm: '💼 일할 때의 나',
    jae: '💰 돈과 시장의 기운(재성)',
    sik: '🛠 기술과 상품의 기운(식상)',
    bi: '🤝 동료와 경쟁의 기운(비겁)',
  },
  money: {
    dm: '💰 돈 앞에서의 나',
    jae: '💰 돈의 기운(재성)',
    sik: '🛠 돈을 만드는 재주(식상)',
    bi: '🤝 나누고 겨루는 기운(비겁)',
  },
  move: { yeokma: '🐎 역마', dir: '🧭 올해의 이사 방위 (옛 풍습)', fill: '🌿 나에게 좋은 방향' },
  people: {
    others: '👀 남들이 보는 나',
    bi: '🤝 어울리는 기운(비겁)',
    rel: '👨‍👩‍👧 타고난 관계의 모양',
    stress: '😮‍💨 사람에게 지칠 때',
  },
};

/** "{n}" stands for the name of the report's owner. */
export const CN_REPORT = {
  products,
  ys,
  T,
  lens,
  // Short label of a year, taken from its last two digits as text, so a leading zero is kept: 2027
  // gives '27 and 2005 gives '05.
  yy: (y: number) => `'${String(y).slice(-2)}`,
  yFull: (y: number, gz: string) => `${y}년 ${gz}`,
  // The suffix follows the sound of el, which is printed inside brackets just before; the name is
  // left as "{n}".
  rxLead: (el: string) =>
    `{n}님 사주에 가장 적은 기운은 「${el}」${ending(el, '이에요', '예요')}. 중요한 날에는 아래 가운데 하나로 조금 채워 보세요. 결과를 약속하는 방법은 아니고, 마음을 다잡는 작은 의식이에요.`,
  endNote:
    '이 리포트의 점수와 좋은 때는 사주 계산으로 고른 참고 지표이고, 결과를 약속하지 않아요. 건강, 투자, 법률 문제는 전문가와 상의하세요.',
};
