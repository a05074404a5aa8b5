import { type LunarDate, lastDay, mod, solarToLunar } from '../engine/manse.ts';

export type Direction = 'N' | 'E' | 'S' | 'W';

/** Branch of the first samjae year, by the triad group of the birth year: 申子辰, 巳酉丑, 寅午戌, 亥卯未. */
const SAMJAE_START = [2, 11, 8, 5];

/** By the season of the year's branch: 亥子丑, 寅卯辰, 巳午未, 申酉戌. */
const DAEJANG: Direction[] = ['W', 'N', 'E', 'S'];

/** By the triad group of the year's branch. */
const SAMSAL: Direction[] = ['S', 'E', 'N', 'W'];

interface Samjae {
  /** 0 entering, 1 staying, 2 leaving, −1 outside the three years. */
  stage: number;
  /** Branch of the first of the three years. */
  start: number;
  /** 0 during the three years. */
  yearsUntil: number;
}

export function samjae(birthBranch: number, yearBranch: number): Samjae {
  const start = SAMJAE_START[birthBranch % 4]!;
  const since = mod(yearBranch - start, 12);
  return since < 3 ? { stage: since, start, yearsUntil: 0 } : { stage: -1, start, yearsUntil: 12 - since };
}

/** The two directions to avoid when moving house in a year. */
export const directionOf = (yearBranch: number): { daejang: Direction; samsal: Direction } => ({
  daejang: DAEJANG[Math.floor(((yearBranch + 1) % 12) / 3)]!,
  samsal: SAMSAL[yearBranch % 4]!,
});

export interface SonDay {
  d: number;
  lu: LunarDate;
}

/** The spirit-free days of a Gregorian month: lunar days that end in 9 or 0. */
export function sonDays(y: number, m: number): SonDay[] {
  return Array.from({ length: lastDay(y, m) }, (_, i) => ({ d: i + 1, lu: solarToLunar(y, m, i + 1) })).filter(
    ({ lu }) => lu.d % 10 === 9 || lu.d % 10 === 0,
  );
}
