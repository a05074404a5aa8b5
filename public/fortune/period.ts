import { clamp } from '../clamp.ts';
import { type ChartResult, type Pillar, STEM_ELEMENT } from '../engine/manse.ts';
import {
  type Birth,
  type BranchRelation,
  balance,
  branchRelation,
  DOHWA,
  GODS,
  type God,
  tenGod,
  YEOKMA,
} from './relations.ts';

/** "total" comes first; the position of each category enters its score. */
export const CATS = [
  'total',
  'love',
  'money',
  'business',
  'career',
  'study',
  'people',
  'family',
  'travel',
  'condition',
] as const;
export type Category = (typeof CATS)[number];
/** The categories that are read by themselves. */
export const SCORED = CATS.filter(cat => cat !== 'total');

/** Good days, those without a mark, and those that ask for care. */
export const LEVELS = ['good', 'normal', 'caution'] as const;
export type Level = (typeof LEVELS)[number];

export interface CategoryScore {
  score: number;
  level: Level;
}

export interface PeriodFortune {
  god: God;
  /** 52 … 97; the categories besides "total" lie in 50 … 97. */
  score: number;
  /** Relation of the chart's day branch to the period's branch. */
  relDay: BranchRelation | null;
  cats: Record<Category, CategoryScore>;
  dohwa: boolean;
  yeokma: boolean;
  /** Which of two text variants to show: 0 or 1. */
  pick: number;
}

export interface LuckyPick {
  element: number;
  /** Which of the element's two lucky numbers. */
  numIdx: number;
}

/** By ten god, in the order of GODS. */
const withLove = (love: readonly number[]): Record<Category, readonly number[]> => ({
  total: [74, 66, 86, 72, 80, 84, 68, 83, 73, 85],
  love,
  money: [-5, -12, 8, 4, 12, 14, 0, 2, 0, 0],
  business: [-2, -10, 8, 8, 14, 6, 4, 3, -3, 0],
  career: [0, -4, 2, -10, 0, 4, 6, 14, 4, 10],
  study: [0, -2, 6, 2, -6, -4, 0, 8, 10, 14],
  people: [10, -8, 6, -4, 0, 0, -6, 2, 0, 4],
  family: [2, -6, 6, -6, 0, 6, -4, 6, 0, 10],
  travel: [0, 0, 6, 4, 6, 0, 0, -2, 6, -2],
  condition: [6, -4, 6, -6, 0, 0, -12, 0, 4, 10],
});

/** The wealth gods stand for a man's partner, the officer gods for a woman's. */
const GOD_WEIGHTS = {
  f: withLove([-2, -8, 6, 2, 2, 4, 7, 14, 0, 0]),
  m: withLove([-2, -8, 6, 2, 7, 14, 0, 4, 0, 0]),
  any: withLove([-2, -8, 6, 2, 4, 8, 4, 8, 0, 0]),
};

const DAY_RELATION: Record<BranchRelation, Partial<Record<Category, number>>> = {
  hap: { total: 8, love: 10, business: 4, career: 4, people: 10, family: 12 },
  samhap: { total: 5, love: 5, people: 8, family: 6 },
  same: { total: 2, people: 2 },
  chung: {
    total: -9,
    love: -10,
    money: -4,
    business: -4,
    career: -6,
    people: -10,
    family: -12,
    travel: 8,
    condition: -8,
  },
};

const REL_YEAR: Record<BranchRelation, number> = { hap: 3, samhap: 2, same: 0, chung: -3 };

export function levelOf(score: number): Level {
  if (score >= 82) return 'good';
  return score >= 66 ? 'normal' : 'caution';
}

/** The fortune of a day, month or year, told by its pillar alone. */
export function periodFortune(
  { pillars, elements }: Birth & Pick<ChartResult, 'elements'>,
  period: Pillar,
  gender?: string,
): PeriodFortune {
  const { day, year } = pillars;
  const god = tenGod(day.stem, period.stem);
  const relDay = branchRelation(day.branch, period.branch);
  const relYear = branchRelation(year.branch, period.branch);
  const pointsHere = (star: readonly number[]) =>
    star[day.branch % 4] === period.branch || star[year.branch % 4] === period.branch;
  const dohwa = pointsHere(DOHWA);
  const yeokma = pointsHere(YEOKMA);

  const { strong, weak } = balance(elements);
  const element = STEM_ELEMENT[period.stem];
  const supplement = element === weak ? 6 : element === strong ? -4 : 0;

  const godWeights = GOD_WEIGHTS[gender === 'f' || gender === 'm' ? gender : 'any'];
  const extras: Partial<Record<Category, number>> = {
    total: supplement + (relYear ? REL_YEAR[relYear] : 0),
    love: dohwa ? 6 : 0,
    money: element === weak ? 3 : 0,
    business: yeokma ? 3 : 0,
    travel: yeokma ? 14 : 0,
    condition: supplement,
  };
  const godIndex = GODS.indexOf(god);
  const cats = {} as PeriodFortune['cats'];
  for (const [k, cat] of CATS.entries()) {
    const [base, low] = cat === 'total' ? [0, 52] : [70, 50];
    const spread = ((7 * period.idx + 3 * k) % 5) - 2;
    const related = (relDay && DAY_RELATION[relDay][cat]) ?? 0;
    const score = clamp(base + godWeights[cat][godIndex]! + related + (extras[cat] ?? 0) + spread, low, 97);
    cats[cat] = { score, level: levelOf(score) };
  }
  return { god, score: cats.total.score, relDay, cats, dohwa, yeokma, pick: period.idx % 2 };
}

const STRENGTHENING: readonly God[] = ['bigyeon', 'geopjae', 'pyeonin', 'jeongin'];

/** On a day that strengthens the day master, the element that spends its strength; else the one that feeds it. */
export function luckyOf({ pillars }: Birth, period: Pillar): LuckyPick {
  const self = pillars.day.stem;
  const step = STRENGTHENING.includes(tenGod(self, period.stem)) ? 1 : 4;
  return { element: (STEM_ELEMENT[self]! + step) % 5, numIdx: period.idx % 2 };
}
