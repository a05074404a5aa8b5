import { type Pillar, yearPillarOf } from '../engine/manse.ts';

/** The year that the New-Year report is about, whatever today's date. Its texts name it too. */
export const REPORT_YEAR = 2027;

export const reportPillar = (): Pillar => yearPillarOf(REPORT_YEAR);
