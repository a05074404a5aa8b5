import type { Pillars } from '../engine/manse.ts';
import { highest } from '../tally.ts';
import { type God, tenGod, tenGodOfBranch } from './relations.ts';

/** Peers, output, wealth, officers, resources: the ten gods in pairs. */
export const GOD_GROUPS = ['bi', 'sik', 'jae', 'gwan', 'in'] as const;
export type GodGroup = (typeof GOD_GROUPS)[number];
export type GroupCounts = Record<GodGroup, number>;

export const GROUP_OF: Record<God, GodGroup> = {
  bigyeon: 'bi',
  geopjae: 'bi',
  siksin: 'sik',
  sanggwan: 'sik',
  pyeonjae: 'jae',
  jeongjae: 'jae',
  pyeongwan: 'gwan',
  jeonggwan: 'gwan',
  pyeonin: 'in',
  jeongin: 'in',
};

/** How many of a chart's characters fall into each group. The day stem is the person, and isn't counted. */
export function godGroups({ pillars: { year, month, day, hour } }: { pillars: Pillars }): GroupCounts {
  const counts = { bi: 0, sik: 0, jae: 0, gwan: 0, in: 0 };
  const others = hour ? [year, month, hour] : [year, month];
  for (const { stem } of others) counts[GROUP_OF[tenGod(day.stem, stem)]]++;
  for (const { branch } of [day, ...others]) counts[GROUP_OF[tenGodOfBranch(day.stem, branch)]]++;
  return counts;
}

export type GroupLevel = 'none' | 'some' | 'many';
export const groupLevel = (count: number): GroupLevel => (count >= 3 ? 'many' : count >= 1 ? 'some' : 'none');

/** The earlier of equal ones. */
export const strongestGroup = (counts: GroupCounts): GodGroup => highest(GOD_GROUPS, group => counts[group]);
