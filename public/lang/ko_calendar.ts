/*
 * Holds the Korean texts of a 30-day luck calendar and of its reminder for good days. The import
 * is erased at run time; it lets the compiler reject a category in cats that is no key of
 * CAT_NAMES.
 */
import type { CAT_NAMES } from './ko_fortunes.ts';

export const DESTINY = {
  title: '운명 캘린더',
  lead: '앞으로 30일의 운을 색으로 미리 봐요. 날짜를 누르면 그날 풀이가 나와요.',
  cats: ['total', 'money', 'love', 'career', 'people', 'condition'] satisfies (keyof typeof CAT_NAMES)[],
  legend: { good: '좋음', normal: '보통', caution: '조심' },
  best: '이 분야 좋은 날',
  care: '조심할 날',
  none: '이 기간에는 눈에 띄게 조심할 날이 없어요.',
  // The month is printed as given, so it must count from 1.
  dayTitle: (m: number, d: number, weekday: string) => `${m}월 ${d}일 (${weekday})`,
  notify: '좋은 날 아침에 알려 주기',
  notifySub: '고른 분야의 좋은 날 3일, 아침 8시에 알려 드려요.',
  notifyOn: (n: number) => `좋은 날 ${n}일에 알림을 걸었어요.`,
  notifyOff: '좋은 날 알림을 껐어요.',
  notifyTitle: '오늘은 좋은 날이에요',
  notifyBody: (category: string, score: number, title: string) => `${category}이 좋은 날 · ${score}점 · 「${title}」`,
  premium: '분야별 30일 상세 풀이는 프리미엄 리포트에서 이어서 볼 수 있어요.',
};
