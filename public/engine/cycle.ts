/** One pillar of the sixty-pillar cycle; `idx` 0 is 甲子. */
export interface Pillar {
  stem: number;
  branch: number;
  idx: number;
}

/** A value for each pillar of a chart; no hour when the birth time is unknown. */
export interface Pillars<T = Pillar> {
  year: T;
  month: T;
  day: T;
  hour: T | null;
}

export const STEM_HANJA: readonly string[] = [...'甲乙丙丁戊己庚辛壬癸'];
export const BRANCH_HANJA: readonly string[] = [...'子丑寅卯辰巳午未申酉戌亥'];

/** Elements: 0 wood, 1 fire, 2 earth, 3 metal, 4 water; each generates the next. */
export const STEM_ELEMENT: readonly number[] = [0, 0, 1, 1, 2, 2, 3, 3, 4, 4];
export const BRANCH_ELEMENT: readonly number[] = [4, 2, 0, 0, 2, 1, 1, 2, 3, 3, 2, 4];
export const STEM_YANG: readonly number[] = [1, 0, 1, 0, 1, 0, 1, 0, 1, 0];

/** The remainder that is never negative. */
export const mod = (n: number, m: number): number => ((n % m) + m) % m;

/** The pillar at any whole cycle position, negative ones included. */
export const gz = (n: number): Pillar => ({ stem: mod(n, 10), branch: mod(n, 12), idx: mod(n, 60) });

/** The pillar of the year that begins with the start of spring in `year`. The year 4 opened a cycle. */
export const yearPillarOf = (year: number): Pillar => gz(year - 4);

/** The pillar of a stem and a branch of the same parity. */
export const gzFrom = (stem: number, branch: number): Pillar => ({ stem, branch, idx: mod(6 * stem - 5 * branch, 60) });

export function gzHanja(pillar: Pillar): string;
export function gzHanja(pillar: Pillar | null): string | null;
export function gzHanja(pillar: Pillar | null): string | null {
  return pillar && STEM_HANJA[pillar.stem]! + BRANCH_HANJA[pillar.branch]!;
}

/** How often each element stands in the visible stems and branches. */
export function countElements({ year, month, day, hour }: Pillars): number[] {
  const counts = [0, 0, 0, 0, 0];
  for (const pillar of [year, month, day, hour]) {
    if (!pillar) continue;
    counts[STEM_ELEMENT[pillar.stem]!]!++;
    counts[BRANCH_ELEMENT[pillar.branch]!]!++;
  }
  return counts;
}
