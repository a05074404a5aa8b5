import type { ChartResult } from '../../engine/manse.ts';
import { type DecadeNow, daeunOn } from '../../fortune.ts';
import { today } from '../shell/date.ts';

/** Ten-year luck on the device's calendar. */
export const daeunNow = (chart: ChartResult, gender?: string): DecadeNow | null => daeunOn(chart, gender, today());
