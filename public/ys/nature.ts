import { BRANCH_ELEMENT, type ChartResult, STEM_ELEMENT } from '../engine/manse.ts';
import { balance, branchRelation } from '../fortune.ts';
import { sum } from '../tally.ts';

interface Strength {
  kind: 'strong' | 'mid' | 'weak';
  /** The elements that do the chart good. */
  helps: number[];
}

/** By the share of characters that are the day master's element or feed it; the month of birth counts twice. */
export function strengthOf({ pillars, elements }: Pick<ChartResult, 'pillars' | 'elements'>): Strength {
  const own = STEM_ELEMENT[pillars.day.stem]!;
  const feeding = (own + 4) % 5;
  const inSeason = [own, feeding].includes(BRANCH_ELEMENT[pillars.month.branch]!);
  const supporters = elements[own]! + elements[feeding]! + (inSeason ? 1 : 0);
  const share = supporters / (1 + sum(elements));
  if (share >= 0.56) return { kind: 'strong', helps: [(own + 1) % 5, (own + 2) % 5] };
  return share <= 0.4 ? { kind: 'weak', helps: [feeding, own] } : { kind: 'mid', helps: [balance(elements).weak] };
}

/** Whether any two branches of a chart combine or clash; calm when none do. */
export function innerTies({ pillars }: Pick<ChartResult, 'pillars'>): ('hap' | 'chung' | 'calm')[] {
  const branches = Object.values(pillars).flatMap(pillar => (pillar ? [pillar.branch] : []));
  const found = new Set(branches.flatMap((a, i) => branches.slice(i + 1).map(b => branchRelation(a, b))));
  const ties = (['hap', 'chung'] as const).filter(tie => found.has(tie) || (tie === 'hap' && found.has('samhap')));
  return ties.length ? ties : ['calm'];
}
