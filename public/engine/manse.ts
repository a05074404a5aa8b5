import type { Pillars } from './cycle.ts';
import type { Ymd } from './date.ts';

export type { Pillar, Pillars } from './cycle.ts';
export {
  BRANCH_ELEMENT,
  BRANCH_HANJA,
  countElements,
  gz,
  gzFrom,
  gzHanja,
  mod,
  STEM_ELEMENT,
  STEM_HANJA,
  STEM_YANG,
} from './cycle.ts';
export type { Ymd } from './date.ts';
export { jdnFromYmd, ymdFromJdn } from './date.ts';
export type { ManseErrorCode } from './error.ts';
export { ManseError } from './error.ts';

/** "Asia/Seoul" (or empty), another IANA zone name, or a fixed offset east of UTC. */
export type Zone = string | { offsetMinutes: number };

/** Which clock gives day and hour: local mean solar time, apparent solar time, or the zone's standard time. */
export type TimeRule = 'mean' | 'true' | 'clock';

/** From 23:00: "unified" turns to the next day's pillar, "split" keeps the day and takes the next day's rat hour. */
export type ZiRule = 'unified' | 'split';

/** A solar term: slot `k` at 15·k° of solar longitude, its instant in Unix seconds. */
export interface TermRef {
  k: number;
  utc: number;
  hanja: string;
}

/** A Korean lunar date; `leap` marks the leap month that follows month `m`. */
export interface LunarDate extends Ymd {
  leap: boolean;
  monthDays: number;
}

export interface ChartOptions {
  tz: Zone;
  /** Degrees, east positive. */
  lon: number;
  timeRule: TimeRule;
  ziRule: ZiRule;
}

export interface ChartInput extends Ymd, Partial<ChartOptions> {
  calendar?: 'solar' | 'lunar';
  leap?: boolean;
  h?: number | null;
  mi?: number | null;
  timeUnknown?: boolean;
}

export type Warning =
  | 'time_in_dst_gap'
  | 'time_ambiguous_dst'
  | 'year_month_change_on_this_day'
  | 'month_change_on_this_day'
  | 'within_30min_of_jeolip';

/** With an unknown birth time every field that needs it is null. */
export interface ChartResult {
  pillars: Pillars;
  hanja: Pillars<string>;
  /** Counts of wood, fire, earth, metal and water. */
  elements: number[];
  solar: Ymd & { h: number | null; mi: number | null };
  lunar: LunarDate;
  /** Unix seconds. */
  utc: number;
  /** Seconds east of UTC, daylight saving included. */
  utcOffset: number;
  dst: number;
  localSolarTime: (Ymd & { h: number; mi: number; s: number }) | null;
  correctionSeconds: number | null;
  sajuYear: number;
  sunTermK: number;
  /** 0 Aries … 11 Pisces. */
  sunSign: number;
  prevJeol: TermRef;
  nextJeol: TermRef;
  options: ChartOptions;
  warnings: Warning[];
}

export interface UtcConversion {
  utc: number;
  offset: number;
  dst: number;
  note: 'gap' | 'ambiguous' | '';
}

export declare const TERM_HANJA: readonly string[];
export declare const DEFAULTS: Readonly<ChartOptions & { calendar: 'solar' | 'lunar' }>;
export declare const RANGE: { readonly from: string; readonly to: string };
export declare const VERSION: string;
export declare function computeSaju(input: ChartInput): ChartResult;
export declare function solarToLunar(y: number, m: number, d: number): LunarDate;
export declare function lunarToSolar(y: number, m: number, d: number, leap?: boolean): Ymd;
export declare function leapMonthOf(lunarYear: number): number;
export declare function termsInYear(y: number): TermRef[];
export declare function localToUtc(wallSeconds: number, zone: Zone): UtcConversion;
export declare function equationOfTime(utc: number): number;
