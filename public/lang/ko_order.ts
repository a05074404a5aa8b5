/*
 * Carries the Korean texts and prices for ordering reports, from the product page through payment
 * to saving, sharing and mailing the PDF. A price is stored as a number, `won` turns it into text,
 * and `payBtn` takes that text. The `Tuple` casts give the two contents lists fixed lengths of 11
 * and 6.
 */
import { josa } from './particles.ts';
import type { Tuple } from './shape.ts';

/** Prices are in won. */
export const REPORT = {
  products: {
    newyear: {
      title: '2027 정미년 신년운세',
      sub: '사주명리 분석서 한 권(사주마다 40~42쪽 · 한지 책 PDF) + 앱 안 리포트',
      price: 29_900,
      pages: [
        '표지 · 차례 · 읽는 법',
        '나의 사주 원국: 여덟 글자, 지장간, 합과 충, 신살',
        '타고난 기질: 일간, 일주, 태어난 계절',
        '오행과 강약: 다섯 기운의 균형과 채우는 법',
        '십신: 재능의 지도와 적성',
        '평생의 경향: 연애와 결혼, 일, 돈, 사람',
        '대운: 10년마다 바뀌는 운',
        '2027년 운세: 열 가지 분야와 앞으로 10년',
        '2027년 열두 달: 달마다 한 쪽, 좋은 날 달력',
        '개운 처방, 건강운, 오래 건강한 습관',
        '맺음말: 편지와 용어 풀이',
      ] as Tuple<string, 11>,
    },
    match: {
      title: '정밀 궁합 리포트',
      sub: '두 사람의 여덟 글자 · 오행 · 띠 · 별자리 · 이름까지',
      price: 29_900,
      pages: [
        '표지',
        '두 사람의 사주',
        '궁합 점수와 풀이',
        '오행 비교와 서로 채워 주는 기운',
        '띠 · 별자리 · 이름 궁합',
        '마무리와 계산 근거',
      ] as Tuple<string, 6>,
    },
  },
  priceNote: '가격은 정식 출시 때 달라질 수 있어요.',
  /** Follows the note on prices while no money moves. */
  testNote: '지금은 시험 결제라 실제로 돈이 나가지 않아요.',
  // The locale is fixed, so the grouping doesn't depend on the device: 29900 gives '29,900원'.
  won: (n: number) => `${n.toLocaleString('ko-KR')}원`,
  toc: '리포트에 들어가는 내용',
  who: '누구 리포트예요?',
  partner: '궁합 볼 상대',
  email: '받을 이메일',
  emailPh: 'name@example.com',
  buy: '결제하고 PDF 받기',
  payTitle: '결제',
  // Wants the text from `won`, not the bare number, which would lack both comma and currency.
  payBtn: (price: string) => `${price} 결제하기`,
  paying: '결제 창을 여는 중…',
  payWebOnly: '이 미리 보기에서는 결제 창을 열 수 없어요. 앱이나 웹사이트에서 결제해 주세요.',
  payOffline: '결제 창을 열 수 없어요. 인터넷 연결을 확인하고 다시 열어 주세요.',
  refund:
    '결제하면 리포트가 바로 열려요. 열린 뒤에는 디지털 콘텐츠라 환불이 제한될 수 있으니, 무엇이 담기는지 먼저 살펴보세요.',
  confirming: '결제를 확인하는 중…',
  paid: '결제가 끝났어요!',
  payFail: '결제가 끝나지 않았어요.',
  /** Follows `payFail` when the server gave no answer. */
  payLater: '앱을 다시 열면 이어서 확인해요. 다시 결제하지 않아도 돼요.',
  waiting: {
    title: '확인 중인 결제',
    text: '확인이 끝나면 리포트가 ‘내 리포트’에 들어와요. 같은 리포트를 다시 결제하지 않아도 돼요.',
    check: '지금 확인하기',
    /** Leaves the earlier payment to be settled. */
    anew: '새로 결제하기',
  },
  needOwner: '누구의 리포트인지 알 수 있게 생년월일을 먼저 넣어 주세요.',
  mailing: '이메일로 보내는 중…',
  making: 'PDF를 만드는 중…',
  // Page first, then total: (3, 41) shows '3 / 41쪽'. The total is passed in because the length
  // varies from one chart to another.
  makingBook: (i: number, n: number) =>
    `분석서 PDF를 만드는 중… ${i} / ${n}쪽 (1~2분 걸려요 · 화면을 끄지 말아 주세요)`,
  pdfSlow: '분석서 PDF를 만들지 못했어요. 인터넷 연결을 확인하고 다시 눌러 주세요.',
  save: 'PDF 저장',
  share: 'PDF 보내기·공유',
  mail: '이메일로 받기',
  mailSoon: '이메일 자동 발송은 준비 중이에요. 지금은 저장이나 공유를 써 주세요.',
  // The particle depends on how the address ends. 로 follows a vowel and also a final ㄹ, unlike the
  // pair 을 and 를, where ㄹ counts as any other consonant.
  mailSent: (address: string) => `${josa(address, '으로', '로', true)} 보냈어요.`,
  mine: '내 리포트',
  none: '아직 구매한 리포트가 없어요.',
  needPartner: '궁합 볼 상대를 먼저 추가해 주세요.',
  // `max` is the limit on different partners; the text sends the buyer back to those already
  // chosen.
  partnerFull: (max: number) => `상대 ${max}명을 모두 골랐어요. 이미 고른 사람 가운데서 선택해 주세요.`,
  badEmail: '이메일 주소를 확인해 주세요.',
  test: '시험 결제',
  sellerSoon: '판매자 정보(상호, 사업자등록번호, 통신판매업 신고번호, 주소, 연락처)는 정식 출시 때 여기에 적어요.',
  footer:
    '이 리포트는 재미로 읽고 나를 돌아보는 데 쓰는 참고 자료예요. 만세력은 천문 이론으로 직접 계산하고, 다른 역법 자료와 견줘 확인했어요.',
};
