/*
 * Holds the titles, subtitles and prices of the reports, of the all-in-one bundle and of the
 * report on one question, and sorts the reports into four groups. Each Concern has its product
 * here; match and newyear have only a hook line, yet are listed in the groups. The ten concerns
 * and these two make the 12 that the texts speak of, and the three under extra bring the total to
 * 15. These counts are written into the strings, so adding or dropping a report means editing them
 * by hand.
 */
import type { Concern, ExtraReport, ReportGroup } from '../concern.ts';

/** Prices are in won. */
export const CN_CATALOGUE = {
  products: {
    reunion: { title: '재회 리포트', sub: '그 사람과 다시 이어질 수 있을까 · 연락하기 좋은 때', price: 29_900 },
    newlove: { title: '새 인연 리포트', sub: '언제, 어디서, 어떤 사람이 올까', price: 29_900 },
    marriage: { title: '결혼 시기 리포트', sub: '결혼하기 좋은 해와 달 · 나의 배우자 자리', price: 29_900 },
    breakup: {
      title: '이별·이혼 고민 리포트',
      sub: '이 관계, 이어 갈까 정리할까 · 마음을 정하기 좋은 때',
      price: 29_900,
    },
    jobchange: { title: '이직·퇴사 타이밍 리포트', sub: '옮길까 버틸까 · 지원하기 좋은 달', price: 29_900 },
    exam: { title: '시험·합격운 리포트', sub: '입시·자격증·공무원·취업 시험 · 집중이 잘되는 달', price: 29_900 },
    startup: { title: '사업·창업 타이밍 리포트', sub: '시작할까 기다릴까 · 계약·개업하기 좋은 달', price: 29_900 },
    wealth: { title: '재물 흐름 리포트', sub: '돈이 모이는 때와 새는 때 · 나의 돈 그릇', price: 29_900 },
    move: { title: '이사·계약 타이밍 리포트', sub: '옮기기 좋은 달 · 올해 이사 방위 · 손 없는 날', price: 29_900 },
    people: { title: '인간관계 리포트', sub: '사람 때문에 힘들 때 · 그 사람과 나의 거리', price: 29_900 },
  } satisfies Record<Concern, unknown>,
  all: {
    title: '올인원 — 리포트 15종 전부',
    sub: '약 40쪽 신년운세 분석서를 포함한 리포트 12종에 올인원 전용 3종을 더해, 15종 모두 금장으로 열어 드려요.',
    price: 99_900,
    pages: '리포트 15종 전부 · 금장 템플릿',
    badge: '가장 많이 아껴요',
    listT: '들어 있는 리포트 12종',
    sumT: '하나씩 따로 사면',
    nowT: '올인원으로 사면',
    // The percentage comes as a bare number and the amount as finished text with its unit: 70 and
    // "230,000원" give "230,000원 절약 (약 70% 할인)".
    save: (pct: number, won: string) => `${won} 절약 (약 ${pct}% 할인)`,
    hubT: '내 리포트 15종',
    hubLead: '읽고 싶은 리포트를 누르세요. 질문과 상대는 리포트 안에서 고르고, 상대는 5명까지 바꿔 볼 수 있어요.',
    note: '15종은 모두 리포트 주인 한 사람의 사주로 만들어요. 상대가 필요한 리포트는 연 뒤에 상대를 고르고, 5명 안에서 언제든 바꿀 수 있어요.',
  },
  mini: {
    title: '한 가지 질문 리포트',
    sub: '고른 질문 하나의 답과 근거 · 열두 달 풀이 · 좋은 날 (PDF 약 10쪽)',
    price: 9_900,
    // Takes the price as formatted text, since mini.price is a plain number without separator or
    // unit.
    btn: (won: string) => `질문 하나만 보기 · ${won}`,
    note: '첫 번째 질문의 답과 근거, 열두 달 풀이, 달마다 좋은 날을 담아요. 10년 그래프, 사주 속 고민의 자리, 대운, 처방, 이어 묻기는 전체 리포트에만 있어요.',
    upT: (t: string) => `「${t}」 전체 보기`,
    upSub: '약 20쪽 · 10년 그래프 · 내 사주 속 고민의 자리 · 대운 · 처방 · Velmo에게 25가지 더 묻기',
  },
  extra: {
    astro: {
      title: '나의 별자리 · 출생 차트 리포트',
      sub: '태어난 순간의 하늘 — 행성 열 개·세 별·하우스·행성의 대화까지',
      only: '올인원 전용',
    },
    tti: {
      title: '2027 띠별 운세 리포트',
      sub: '내 띠로 보는 한 해·열두 달·잘 맞는 띠·올해 해도 될 일',
      only: '올인원 전용',
    },
    group: {
      title: '가족·지인 궁합 지도',
      sub: '저장한 사람들끼리 서로 얼마나 잘 맞는지 한 장에',
      only: '올인원 전용',
    },
  } satisfies Record<ExtraReport, unknown>,
  hook: {
    match: '우리는 어디서 통하고 어디서 부딪칠까 · 둘 다 좋은 달',
    newyear: '2027년, 나아갈 달과 쉬어 갈 달 · 약 40쪽 분석서 한 권',
  },
  groups: [
    ['love', '💞 연애·결혼', ['reunion', 'newlove', 'marriage', 'match', 'breakup']],
    ['work', '💼 일·시험·사업', ['jobchange', 'exam', 'startup']],
    ['money', '💰 돈·집', ['wealth', 'move']],
    ['self', '🌿 사람·한 해', ['people', 'newyear']],
  ] as ReportGroup[],
  // The particle 부터 is the same after any sound, so the price text needs no check.
  from: (won: string) => `${won}부터`,
};
