import type { ChartResult } from '../../engine/manse.ts';
import { clock } from '../shell/date.ts';

/**
 * About how many minutes the sun over the birthplace was ahead of the time that was typed, be it one that the clock
 * skipped, and what time it had. That time is never rounded up, since it would then name an hour that hadn't begun.
 */
export function sunTime({ solar, localSolarTime, correctionSeconds, utc, utcOffset }: ChartResult) {
  if (!localSolarTime) return { minutes: 0, time: '' };
  const typed = Date.UTC(solar.y, solar.m - 1, solar.d, solar.h!, solar.mi!) / 1000;
  const skipped = utc + utcOffset - typed;
  return {
    minutes: Math.round((correctionSeconds! + skipped) / 60),
    time: clock(localSolarTime.h, localSolarTime.mi),
  };
}
