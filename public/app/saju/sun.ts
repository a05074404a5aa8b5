import type { ChartResult } from '../../engine/manse.ts';
import { clock } from '../shell/date.ts';

/**
 * About how many minutes the sun over the birthplace was ahead of the clock, and what time it had. That time is never
 * rounded up, since it would then name an hour that hadn't begun.
 */
export const sunTime = ({ localSolarTime, correctionSeconds }: ChartResult): { minutes: number; time: string } => ({
  minutes: Math.round((correctionSeconds ?? 0) / 60),
  time: localSolarTime ? clock(localSolarTime.h, localSolarTime.mi) : '',
});
