import { type ChartResult, gz, type Pillar, type Pillars } from '../../engine/manse.ts';
import { type DaeunStart, daeunStart } from '../../fortune.ts';
import { today } from '../shell/date.ts';

// The pillars of ten-year luck.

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

/** Full years since the birth date, on the device's calendar. */
export function ageNow({ solar }: Pick<ChartResult, 'solar'>): number {
  const { y, m, d } = today();
  const before = m < solar.m || (m === solar.m && d < solar.d);
  return y - solar.y - (before ? 1 : 0);
}

interface DecadeNow {
  /** None before the first period. */
  cur: Pillar | null;
  from: number;
  to: number;
  next: Pillar;
  /** Age at which the next period begins. */
  nfrom: number;
}

export function daeunNow(chart: ChartResult, gender?: string): DecadeNow | null {
  const start = daeunStart(chart, gender);
  const now = daeunAt(chart, start, ageNow(chart));
  if (!start || !now) return null;
  const { k, pil, from, to } = now;
  return { cur: k ? pil : null, from, to, next: pilAt(chart, k + 1, start.fwd), nfrom: to + 1 };
}
