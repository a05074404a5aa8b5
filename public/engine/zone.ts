import { STANDARD_TIME } from './data_standard_time.ts';
import { TZ_KR } from './data_tz_kr.ts';
import { splitWall, wallSeconds } from './date.ts';
import { lastAtMost } from './search.ts';

/** "Asia/Seoul" (or empty), another IANA zone name, or a fixed offset east of UTC. */
export type Zone = string | { offsetMinutes: number };

/** Seconds east of UTC at a Unix second: in force, and without daylight saving. */
interface ZoneOffsets {
  off(utc: number): number;
  std(utc: number): number;
}

export interface UtcConversion {
  /** Unix seconds. */
  utc: number;
  /** Seconds east of UTC in force then, `dst` of them daylight saving. */
  offset: number;
  dst: number;
  note: 'gap' | 'ambiguous' | '';
}

const DAY = 86400;

const rowAt = <Row extends readonly [from: number, ...rest: number[]]>(rows: readonly Row[], utc: number): Row =>
  rows[lastAtMost(utc, rows.length, i => rows[i]![0])]!;

const seoul: ZoneOffsets = {
  off: utc => rowAt(TZ_KR, utc)[1],
  std: utc => {
    const [, offset, dst] = rowAt(TZ_KR, utc);
    return offset - dst;
  },
};

function namedZone(timeZone: string): ZoneOffsets {
  const clock = new Intl.DateTimeFormat('en-US', {
    timeZone,
    hourCycle: 'h23',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    second: 'numeric',
  });
  const off = (utc: number): number => {
    const [m, d, y, h, mi, s] = clock
      .format(utc * 1000)
      .match(/\d+/g)!
      .map(Number);
    return wallSeconds(y!, m!, d!, h!, mi!, s!) - utc;
  };
  const standard = STANDARD_TIME[timeZone];
  if (standard) return { off, std: utc => rowAt(standard, utc)[1] };
  // Daylight saving falls in one half of the year, north or south of the equator.
  const std = (utc: number): number => {
    const { y } = splitWall(utc);
    return Math.min(off(wallSeconds(y, 1, 15, 0, 0)), off(wallSeconds(y, 7, 15, 0, 0)), off(utc));
  };
  return { off, std };
}

/** Making a formatter takes a hundred times longer than using it. */
const zones = new Map<string, ZoneOffsets>([
  ['', seoul],
  ['Asia/Seoul', seoul],
]);

function offsetFnFor(zone: Zone): ZoneOffsets {
  if (typeof zone !== 'string') {
    const fixed = Math.round(60 * zone.offsetMinutes);
    return { off: () => fixed, std: () => fixed };
  }
  let offsets = zones.get(zone);
  if (!offsets) {
    offsets = namedZone(zone);
    zones.set(zone, offsets);
  }
  return offsets;
}

/**
 * The instant of a clock reading. One that the clock skipped is read with the offset of the day before; of two
 * instants with the same reading the earlier one counts.
 */
export function localToUtc(wall: number, zone: Zone): UtcConversion {
  const { off, std } = offsetFnFor(zone);
  const near = [off(wall - DAY), off(wall + DAY), off(wall)];
  const fitting = near.filter((offset, i) => near.indexOf(offset) === i && off(wall - offset) === offset);
  const utc = wall - (fitting.length ? Math.max(...fitting) : near[0]!);
  const offset = off(utc);
  const note = fitting.length === 0 ? 'gap' : fitting.length > 1 ? 'ambiguous' : '';
  return { utc, offset, dst: offset - std(utc), note };
}
