import { type ChartResult, computeSaju, type Pillar, type Ymd } from '../engine/manse.ts';
import { type PeriodFortune, periodFortune } from '../fortune.ts';
import { ranked } from '../tally.ts';
import { REPORT_YEAR } from './year.ts';

/** A day within each month of a saju year: the 15th, from February to the next January. */
export const monthDates = (year: number): Ymd[] =>
  Array.from({ length: 12 }, (_, i) => (i < 11 ? { y: year, m: i + 2, d: 15 } : { y: year + 1, m: 1, d: 15 }));

export interface ReportMonth extends Ymd {
  /** 0 is February. */
  i: number;
  pillar: Pillar;
}

export const reportMonths = (): ReportMonth[] =>
  monthDates(REPORT_YEAR).map((date, i) => ({
    ...date,
    i,
    pillar: computeSaju({ ...date, h: 12, mi: 0 }).pillars.month,
  }));

export type MonthFortune = ReportMonth & PeriodFortune;

export const monthFortunes = (chart: ChartResult, gender?: string): MonthFortune[] =>
  reportMonths().map(month => ({ ...month, ...periodFortune(chart, month.pillar, gender) }));

/** A month's label for lists and titles, without the Korean word for the solar calendar. */
export const shortLabel = (label: string): string => label.replace('양력 ', '');

/** Each month's label, solar term and season line. */
export type MonthTexts = readonly (readonly [label: string, start: string, line: string])[];

/** The months' labels in the order of the calendar. */
export const monthNames = (texts: MonthTexts, months: readonly ReportMonth[]): string[] =>
  ranked(months, ({ i }) => -i).map(({ i }) => shortLabel(texts[i]![0]));
