import type { ChartResult } from '../../engine/manse.ts';
import { ageOn, type DecadeNow, daeunOn } from '../../fortune.ts';
import { today } from '../shell/date.ts';

// Age and ten-year luck on the device's calendar.

export const ageNow = (chart: Pick<ChartResult, 'solar'>): number => ageOn(chart, today());
export const daeunNow = (chart: ChartResult, gender?: string): DecadeNow | null => daeunOn(chart, gender, today());
