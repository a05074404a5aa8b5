import { clamp } from '../../clamp.ts';
import type { MatchResult } from '../../fortune.ts';

export const clampS = (score: number): number => clamp(Math.round(score), 40, 98);

const FAMILY = { iGen: 6, genMe: 6, same: 2, iCtl: -4, ctlMe: -4 };
const WORK = { iGen: 1, genMe: 1, same: -3, iCtl: 5, ctlMe: 5 };

const tie = (relation: MatchResult['dayRel'], clash: number): number =>
  relation === 'hap' || relation === 'samhap' ? 8 : relation === 'chung' ? clash : 0;

/** Love goes by the day branches, friendship by the animal signs, family and work by the two elements. */
export const matchCats = ({ score, type, stemHap, dayRel, ttiRel }: MatchResult): number[] =>
  [
    tie(dayRel, -10) + (stemHap ? 6 : 0),
    tie(ttiRel, -8) + (type === 'same' ? 4 : 0),
    FAMILY[type],
    WORK[type] + (stemHap ? 3 : 0),
  ].map(change => clampS(score + change));
