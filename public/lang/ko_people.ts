/** The twelve two-hour blocks of a day; block 0 is the rat hour. */
export interface Sijin {
  t: string;
  sub: string;
  /** Name and clock range. */
  list: string[][];
  ziNote: string;
  approx: (name: string) => string;
  formOpt: string;
  addT: string;
  addS: string;
  /** The time that stands for a block, where it isn't the Korean one. */
  mid?: (block: number) => { h: number; mi: number };
}

export const SIJIN: Sijin = {
  t: '정확한 시각을 몰라도 괜찮아요',
  sub: '시주는 2시간 단위라 대략 언제쯤인지만 골라도 돼요',
  list: [
    ['자시', '밤 11:30 ~ 새벽 1:30'],
    ['축시', '새벽 1:30 ~ 3:30'],
    ['인시', '새벽 3:30 ~ 5:30'],
    ['묘시', '아침 5:30 ~ 7:30'],
    ['진시', '아침 7:30 ~ 9:30'],
    ['사시', '오전 9:30 ~ 11:30'],
    ['오시', '낮 11:30 ~ 1:30'],
    ['미시', '오후 1:30 ~ 3:30'],
    ['신시', '오후 3:30 ~ 5:30'],
    ['유시', '저녁 5:30 ~ 7:30'],
    ['술시', '저녁 7:30 ~ 9:30'],
    ['해시', '밤 9:30 ~ 11:30'],
  ],
  ziNote: '밤 11시 반부터 자정 사이에 태어났다면 위에서 시각을 골라 주세요. 날짜가 달라질 수 있어요.',
  approx: name => `${name} 무렵`,
  formOpt: '대략 시간대로 고르기',
  addT: '시각 넣기',
  addS: '대략이라도 OK',
};

export const REGION = {
  step1: '먼저 시·도를 골라 주세요',
  step2: (name: string) => `${name} — 시·군·구를 골라 주세요`,
  back: '시·도 다시 고르기',
  count: '곳',
};

export const GUEST = { name: '손님' };
