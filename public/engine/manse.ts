import { countElements, gz, gzFrom, gzHanja, mod, type Pillar, type Pillars, yearPillarOf } from './cycle.ts';
import { splitWall, type WallTime, wallJdn, wallSeconds, type Ymd } from './date.ts';
import { ManseError } from './error.ts';
import { type LunarDate, lunarToSolar, solarToLunar } from './lunar.ts';
import { equationOfTime } from './sun.ts';
import { LICHUN, type TermRef, termAt, termIndexAt, termK, termYear } from './terms.ts';
import { localToUtc, type Zone } from './zone.ts';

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
  yearPillarOf,
} from './cycle.ts';
export type { WallTime, Ymd } from './date.ts';
export { jdnFromYmd, lastDay, ymdFromJdn } from './date.ts';
export type { ManseErrorCode } from './error.ts';
export { ManseError } from './error.ts';
export type { LunarDate } from './lunar.ts';
export { leapMonthOf, lunarToSolar, solarToLunar } from './lunar.ts';
export { equationOfTime } from './sun.ts';
export type { TermRef } from './terms.ts';
export { LICHUN, TERM_HANJA, termsInYear } from './terms.ts';
export type { UtcConversion, Zone } from './zone.ts';
export { localToUtc } from './zone.ts';

/** Which clock gives day and hour: local mean solar time, apparent solar time, or the zone's standard time. */
type TimeRule = 'mean' | 'true' | 'clock';

/** From 23:00 "unified" turns to the next day's pillar; "split" keeps the day's and takes the next day's rat hour. */
type ZiRule = 'unified' | 'split';

interface ChartOptions {
  tz: Zone;
  /** Degrees, east positive. */
  lon: number;
  timeRule: TimeRule;
  ziRule: ZiRule;
}

export interface ChartInput extends Ymd, Partial<ChartOptions> {
  calendar?: 'solar' | 'lunar';
  leap?: boolean;
  /** Clock time at the birthplace; without an hour the time is unknown. */
  h?: number | null;
  mi?: number | null;
  timeUnknown?: boolean;
}

type Warning =
  | 'time_in_dst_gap'
  | 'time_ambiguous_dst'
  | 'year_month_change_on_this_day'
  | 'month_change_on_this_day'
  | 'within_30min_of_jeolip';

/** With an unknown birth time, what depends on it is null. */
export interface ChartResult {
  pillars: Pillars;
  hanja: Pillars<string>;
  /** Counts of wood, fire, earth, metal and water. */
  elements: number[];
  solar: Ymd & { h: number | null; mi: number | null };
  lunar: LunarDate;
  /** Unix seconds; of noon when the time is unknown. */
  utc: number;
  /** Seconds east of UTC, `dst` of them daylight saving. */
  utcOffset: number;
  dst: number;
  localSolarTime: WallTime | null;
  /** Local solar time less clock time. */
  correctionSeconds: number | null;
  /** The year that began with the last start of spring. */
  sajuYear: number;
  /** Slot of the last solar term. */
  sunTermK: number;
  /** 0 Aries … 11 Pisces. */
  sunSign: number;
  /** The month-opening terms around the instant. */
  prevJeol: TermRef;
  nextJeol: TermRef;
  options: ChartOptions;
  warnings: Warning[];
}

export const VERSION = '1.0.0';
export const RANGE = { from: '1900-01-01', to: '2100-12-31' } as const;
export const DEFAULTS = {
  tz: 'Asia/Seoul',
  lon: 126.978,
  timeRule: 'mean',
  ziRule: 'unified',
  calendar: 'solar',
} as const;

const DAY = 86400;

/** The range with a day of slack at each end, so that it holds in every time zone. */
const FIRST = Date.parse(RANGE.from) / 1000 - DAY;
const LAST = Date.parse(`${RANGE.to}T23:59Z`) / 1000 + DAY;

export function computeSaju(input: ChartInput): ChartResult {
  const { tz = DEFAULTS.tz, lon = DEFAULTS.lon, timeRule = DEFAULTS.timeRule, ziRule = DEFAULTS.ziRule } = input;
  const { y, m, d } = input.calendar === 'lunar' ? lunarToSolar(input.y, input.m, input.d, input.leap) : input;
  const timeKnown = !input.timeUnknown && input.h != null;
  const h = timeKnown ? input.h! : 12;
  const mi = timeKnown ? (input.mi ?? 0) : 0;

  const wall = wallSeconds(y, m, d, h, mi);
  const usable = [y, m, d, h, mi].every(Number.isInteger) && Number.isFinite(lon);
  // Far outside the range the platform's time zones fail in their own ways.
  if (!usable || wall < FIRST - DAY || wall > LAST + DAY) throw outOfRange();
  const { utc, offset, dst, note } = localToUtc(wall, tz);
  if (!(utc >= FIRST && utc <= LAST)) throw outOfRange();

  const term = termIndexAt(utc);
  const sunTermK = termK(term);
  const jeol = sunTermK % 2 ? term : term - 1;
  const prevJeol = termAt(jeol);
  const nextJeol = termAt(jeol + 2);
  const sajuYear = termYear(term - mod(sunTermK - LICHUN, 24));
  const year = yearPillarOf(sajuYear);

  const solarSeconds = utc + solarOffset(utc, offset - dst, lon, timeRule);
  const solarTime = splitWall(solarSeconds);
  const late = solarTime.h >= 23;
  const day = gz(wallJdn(solarSeconds) + (late && ziRule !== 'split' ? 1 : 0) + 49);
  const pillars = {
    year,
    month: monthPillar(year, prevJeol.k),
    day,
    hour: timeKnown ? hourPillar(solarTime, late && ziRule === 'split' ? day.stem + 1 : day.stem) : null,
  };

  const warnings: Warning[] = [];
  if (note) warnings.push(note === 'gap' ? 'time_in_dst_gap' : 'time_ambiguous_dst');
  if (timeKnown) {
    if (Math.min(utc - prevJeol.utc, nextJeol.utc - utc) < 1800) warnings.push('within_30min_of_jeolip');
  } else {
    const midnight = localToUtc(wallSeconds(y, m, d, 0, 0), tz).utc;
    const change = [prevJeol, nextJeol].find(jeol => jeol.utc >= midnight && jeol.utc < midnight + DAY);
    if (change) warnings.push(change.k === LICHUN ? 'year_month_change_on_this_day' : 'month_change_on_this_day');
  }

  return {
    pillars,
    hanja: {
      year: gzHanja(pillars.year),
      month: gzHanja(pillars.month),
      day: gzHanja(pillars.day),
      hour: gzHanja(pillars.hour),
    },
    elements: countElements(pillars),
    solar: { y, m, d, h: timeKnown ? h : null, mi: timeKnown ? mi : null },
    lunar: solarToLunar(y, m, d),
    utc,
    utcOffset: offset,
    dst,
    localSolarTime: timeKnown ? solarTime : null,
    correctionSeconds: timeKnown ? solarSeconds - (utc + offset) : null,
    sajuYear,
    sunTermK,
    sunSign: Math.floor(sunTermK / 2),
    prevJeol,
    nextJeol,
    options: { tz, lon, timeRule, ziRule },
    warnings,
  };
}

const outOfRange = (): ManseError => new ManseError('range', '1900~2100년만 계산합니다');

/** Seconds from UTC to the time that rules day and hour; the sun moves a degree in 240 seconds. */
function solarOffset(utc: number, standardOffset: number, lon: number, timeRule: TimeRule): number {
  if (timeRule === 'clock') return standardOffset;
  const mean = Math.round(240 * lon);
  return timeRule === 'true' ? mean + Math.round(equationOfTime(utc)) : mean;
}

/** 立春 opens the 寅 month, whose stem follows from the year's. */
function monthPillar(year: Pillar, jeolK: number): Pillar {
  const sinceSpring = mod(jeolK - LICHUN, 24) / 2;
  return gzFrom(mod(2 * year.stem + 2 + sinceSpring, 10), mod(sinceSpring + 2, 12));
}

/** Two hours each, 子 from 23:00. */
function hourPillar({ h }: WallTime, dayStem: number): Pillar {
  const branch = Math.floor((h + 1) / 2) % 12;
  return gzFrom(mod(2 * dayStem + branch, 10), branch);
}
