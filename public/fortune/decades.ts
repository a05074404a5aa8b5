import { type ChartResult, gz, type Pillar, type Pillars, STEM_YANG, type Ymd } from '../engine/manse.ts';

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

type Month = { pillars: Pick<Pillars, 'month'> };

/** The pillar `n` steps from the chart's month, in the direction in which its ten-year luck runs. */
export const pilAt = ({ pillars }: Month, n: number, forward: boolean): Pillar =>
  gz(pillars.month.idx + (forward ? n : -n));

export interface DecadeLuck {
  /** 0 before the first period, whose place the month pillar takes, then 1, 2, 3 … */
  k: number;
  pil: Pillar;
  /** First and last age. */
  from: number;
  to: number;
}

/** None without a start, which depends on the gender. */
export function daeunAt(chart: Month, start: DaeunStart | null, age: number): DecadeLuck | null {
  if (!start) return null;
  if (age < start.age) return { k: 0, pil: chart.pillars.month, from: 0, to: start.age - 1 };
  const k = Math.floor((age - start.age) / 10) + 1;
  const from = start.age + 10 * (k - 1);
  return { k, pil: pilAt(chart, k, start.fwd), from, to: from + 9 };
}

/** Full years since the birth date. */
export function ageOn({ solar }: Pick<ChartResult, 'solar'>, { y, m, d }: Ymd): number {
  const before = m < solar.m || (m === solar.m && d < solar.d);
  return y - solar.y - (before ? 1 : 0);
}

export interface DecadeNow {
  /** None before the first period. */
  cur: Pillar | null;
  from: number;
  to: number;
  next: Pillar;
  /** Age at which the next period begins. */
  nfrom: number;
}

export function daeunOn(chart: ChartResult, gender: string | undefined, day: Ymd): DecadeNow | null {
  const start = daeunStart(chart, gender);
  const now = daeunAt(chart, start, ageOn(chart, day));
  if (!start || !now) return null;
  const { k, pil, from, to } = now;
  return { cur: k ? pil : null, from, to, next: pilAt(chart, k + 1, start.fwd), nfrom: to + 1 };
}
