import { clamp } from '../clamp.ts';
import { type Birth, type BranchRelation, branchRelation, elementStep, stemsCombine } from './relations.ts';

export type MatchType = 'same' | 'iGen' | 'iCtl' | 'ctlMe' | 'genMe';

export interface MatchResult {
  /** The partner's element as the first person's day stem sees it. */
  type: MatchType;
  /** The two day stems form one of the five stem combinations. */
  stemHap: boolean;
  dayRel: BranchRelation | null;
  /** Relation of the year branches, the two animal signs. */
  ttiRel: BranchRelation | null;
  /** 50 … 98. */
  score: number;
}

/** By element step; being fed or feeding counts differently, so the score depends on who asks. */
const TYPES: readonly (readonly [MatchType, number])[] = [
  ['same', 72],
  ['iGen', 84],
  ['iCtl', 66],
  ['ctlMe', 64],
  ['genMe', 86],
];

const DAY_BONUS: Record<BranchRelation, number> = { hap: 8, samhap: 5, same: 2, chung: -10 };
const YEAR_BONUS: Record<BranchRelation, number> = { hap: 6, samhap: 4, same: 0, chung: -6 };

/** How two people fit together, seen from `a`. */
export function matchOf(a: Birth, b: Birth): MatchResult {
  const [mine, theirs] = [a.pillars, b.pillars];
  const [type, base] = TYPES[elementStep(mine.day.stem, theirs.day.stem)]!;
  const stemHap = stemsCombine(mine.day.stem, theirs.day.stem);
  const dayRel = branchRelation(mine.day.branch, theirs.day.branch);
  const ttiRel = branchRelation(mine.year.branch, theirs.year.branch);
  const bonus = (stemHap ? 12 : 0) + (dayRel ? DAY_BONUS[dayRel] : 0) + (ttiRel ? YEAR_BONUS[ttiRel] : 0);
  return { type, stemHap, dayRel, ttiRel, score: clamp(base + bonus, 50, 98) };
}
