import type { Tuple } from './shape.ts';

/** Screens take these by position. */
export const PRODUCTS = [
  { icon: 'scroll', name: '정밀 사주 풀이', text: '여덟 글자에 담긴 기질과 재물, 일, 인연을 하나씩 풀어요.' },
  { icon: 'goat', name: '2027 정미년 신년운세', text: '한 해의 큰 흐름과 열두 달 운세, 좋은 날을 담았어요.' },
  { icon: 'two_hearts', name: '정밀 궁합', text: '두 사람의 사주를 맞대어 잘 맞는 점과 맞춰 갈 점을 짚어요.' },
  { icon: 'chart_increasing', name: '대운 10년 흐름', text: '10년마다 바뀌는 운에서 나아갈 때와 다질 때를 살펴요.' },
  { icon: 'crescent_moon', name: '월간 운세 노트', text: '달마다 그달의 운과 챙길 날짜를 정리해 드려요.' },
] satisfies Tuple<unknown, 5>;
