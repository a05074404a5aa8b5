/*
 * Gives the short name of each concern and the few labels around it; satisfies makes the compiler
 * demand a name for every Concern.
 */
import type { Concern } from '../concern.ts';

/** The little that home needs. */
export const CN_CARD = {
  names: {
    reunion: '재회',
    newlove: '새 인연',
    marriage: '결혼',
    breakup: '이별·이혼',
    jobchange: '이직·퇴사',
    exam: '시험·합격',
    startup: '사업·창업',
    wealth: '돈·재물',
    move: '이사·집',
    people: '인간관계',
  } satisfies Record<Concern, string>,
  menuLabel: '무료 · 매일',
  menuT: '내 고민 넣고 매일 운세 보기',
  menuOn: (c: string) => `내 고민 · ${c}`,
  // The name stands before 기운 without a particle, so any concern fits.
  menuScore: (c: string, sc: number) => `오늘의 ${c} 기운 ${sc}점`,
  homeLabel: '고민 리포트 12종',
  homeT: '고민 하나를 깊이 읽어요',
};
