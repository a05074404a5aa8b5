import { clamp } from '../clamp.ts';
import { BRANCH_ELEMENT, mod, type Pillar, STEM_ELEMENT } from '../engine/manse.ts';
import { branchRelation } from '../fortune/relations.ts';

const MEETING = { hap: 88, samhap: 84, same: 76, chung: 56, none: 72 };

/** The period's element is the animal's own, fed by it, ruled by it, rules it, feeds it. */
const ELEMENT_BONUS = [3, -1, 2, -6, 6];

/** How a period goes for an animal sign, from 50 to 94; the same for everybody born under it. */
export function ttiScore(animal: number, { stem, branch }: Pick<Pillar, 'stem' | 'branch'>): number {
  const step = mod(STEM_ELEMENT[stem]! - BRANCH_ELEMENT[animal]!, 5);
  return MEETING[branchRelation(animal, branch) ?? 'none'] + ELEMENT_BONUS[step]!;
}

/** One to five stars for an animal's score. */
export const starN = (score: number): number => clamp(Math.round((score - 30) / 14), 1, 5);
