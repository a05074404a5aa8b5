import { type ChartResult, mod } from '../engine/manse.ts';

// Nine-star ki. A star is a number from 1 to 9.

/** Row by row, as a board is drawn: south on top, east on the left. Opposite directions mirror each other. */
export const KYU_DIRS = ['SE', 'S', 'SW', 'E', 'C', 'W', 'NE', 'N', 'NW'] as const;
type KyuDirection = (typeof KYU_DIRS)[number];

/** How far the star of a direction is ahead of the centre's: the Luo Shu square. */
const KYU_OFF = { SE: 8, S: 4, SW: 6, E: 7, C: 0, W: 2, NE: 3, N: 5, NW: 1 };

const KYU_BR: KyuDirection[] = ['N', 'NE', 'NE', 'E', 'SE', 'SE', 'S', 'SW', 'SW', 'W', 'NW', 'NW'];

/** The elements of the stars 1 to 9. */
export const KYU_EL = [4, 2, 0, 0, 2, 3, 3, 2, 1];

const KYU_MARKS = ['goo', 'anken', 'ha', 'honmei', 'teki'] as const;
type KyuMark = (typeof KYU_MARKS)[number];

export interface KyuCell {
  k: KyuDirection;
  s: number;
  bad: KyuMark[];
  /** 1 is good for the main star, 2 for the month star as well. */
  g: 0 | 1 | 2;
}

const kyuWrap = (n: number): number => mod(n - 1, 9) + 1;
const opposite = (direction: KyuDirection): KyuDirection => KYU_DIRS[8 - KYU_DIRS.indexOf(direction)]!;

export const kyuYear = (sajuYear: number): number => kyuWrap(11 - (sajuYear % 9));

/** The tiger month holds 8, 5 or 2, and each month after it one star less. */
export const kyuMonth = (yearBranch: number, monthBranch: number): number =>
  kyuWrap(8 - 3 * (yearBranch % 3) - mod(monthBranch - 2, 12));

/** Of one element, or one generates the other. */
export const kyuRel = (h: number, s: number): boolean => [0, 1, 4].includes(mod(KYU_EL[h - 1]! - KYU_EL[s - 1]!, 5));

const kyuGood = (h: number, s: number): boolean => s !== 5 && s !== h && kyuRel(h, s);

/** The saju year of a chart with its star, and the star of its month. */
export const kyuOf = ({ sajuYear, pillars }: ChartResult): { by: number; me: number; sub: number } => ({
  by: sajuYear,
  me: kyuYear(sajuYear),
  sub: kyuMonth(pillars.year.branch, pillars.month.branch),
});

/** The board of a year or month with this centre star and branch, as a person's main and month star meet it. */
export function kyuBoard(centre: number, branch: number, me: number, sub: number): KyuCell[] {
  const starAt = (direction: KyuDirection): number => kyuWrap(centre + KYU_OFF[direction]);
  return KYU_DIRS.map(k => {
    const s = starAt(k);
    if (k === 'C') return { k, s, bad: [], g: 0 };
    const across = starAt(opposite(k));
    const marked: Record<KyuMark, boolean> = {
      goo: s === 5,
      anken: across === 5,
      ha: opposite(k) === KYU_BR[branch],
      honmei: s === me,
      teki: across === me,
    };
    const bad = KYU_MARKS.filter(mark => marked[mark]);
    if (bad.length || !kyuGood(me, s)) return { k, s, bad, g: 0 };
    return { k, s, bad, g: sub !== me && kyuGood(sub, s) ? 2 : 1 };
  });
}
