import { type ChartResult, mod } from '../../engine/manse.ts';
import { clock } from '../shell/date.ts';

/**
 * How many minutes the sun over the birthplace was ahead of the clock, and what time it had. Both are rounded the same
 * way, so that whoever adds them up is right.
 */
export function sunTime({ solar: { h, mi }, correctionSeconds }: ChartResult): { minutes: number; time: string } {
  const minutes = Math.round((correctionSeconds ?? 0) / 60);
  const time = mod(60 * h! + mi! + minutes, 1440);
  return { minutes, time: clock(Math.floor(time / 60), time % 60) };
}
