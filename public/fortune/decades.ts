import { type ChartResult, type Pillars, STEM_YANG } from '../engine/manse.ts';

export interface DaeunStart {
  /** Age in years at which the first ten-year luck begins, 1 … 10. */
  age: number;
  /** Whether the periods run forward through the cycle of sixty. */
  fwd: boolean;
}

/** Three days between birth and the month's edge count as one year. */
const SECONDS_PER_YEAR_OF_AGE = 3 * 86400;

type Moment = Pick<ChartResult, 'utc' | 'prevJeol' | 'nextJeol'> & { pillars: Pick<Pillars, 'year'> };

/** Null without a gender, on which the direction depends. */
export function daeunStart({ pillars, utc, prevJeol, nextJeol }: Moment, gender?: string): DaeunStart | null {
  if (gender !== 'm' && gender !== 'f') return null;
  const fwd = (STEM_YANG[pillars.year.stem] === 1) === (gender === 'm');
  const seconds = fwd ? nextJeol.utc - utc : utc - prevJeol.utc;
  return { age: Math.max(1, Math.round(seconds / SECONDS_PER_YEAR_OF_AGE)), fwd };
}
