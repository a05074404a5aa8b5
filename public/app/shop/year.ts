import { REPORT_YEAR } from '../../ys/year.ts';
import { today } from '../shell/date.ts';

/** Only until then can the report be called next year's. */
export const reportYearBegun = (): boolean => today().y >= REPORT_YEAR;
