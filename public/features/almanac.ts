import { computeSaju, type LunarDate, mod, type Pillar, type Ymd, yearPillarOf } from '../engine/manse.ts';

// The lucky days and the void branches of the Japanese almanac.

export const KAIUN_TAGS = ['tensha', 'ichiryu', 'tora', 'mi', 'tsuchimi', 'taian'] as const;
export type KaiunTag = (typeof KAIUN_TAGS)[number];

/** The two day branches of each solar month, from the tiger month on. */
const ICHIRYU = ['丑午', '酉寅', '子卯', '卯辰', '巳午', '酉午', '子未', '卯申', '酉午', '酉戌', '亥子', '卯子'];

/** The day pillar of each season, from spring on. */
const TENSHA = ['戊寅', '甲午', '戊申', '甲子'];

export interface JpDay {
  g: Pillar;
  tags: KaiunTag[];
  /** The rokuyo: 0 大安, 1 赤口, 2 先勝, 3 友引, 4 先負, 5 仏滅. */
  roku: number;
  lu: LunarDate;
}

export function jpDay({ y, m, d }: Ymd): JpDay {
  // Printed almanacs give the whole day of a solar term to the new month, however late the term comes.
  const { pillars, hanja, lunar } = computeSaju({ y, m, d, h: 23, mi: 59, timeRule: 'clock', ziRule: 'split' });
  const sinceSpring = mod(pillars.month.branch - 2, 12);
  const branch = hanja.day[1]!;
  const roku = (lunar.m + lunar.d) % 6;
  const holds: Record<KaiunTag, boolean> = {
    tensha: hanja.day === TENSHA[Math.floor(sinceSpring / 3)],
    ichiryu: ICHIRYU[sinceSpring]!.includes(branch),
    tora: branch === '寅',
    mi: branch === '巳' && hanja.day !== '己巳',
    tsuchimi: hanja.day === '己巳',
    taian: roku === 0,
  };
  return { g: pillars.day, tags: KAIUN_TAGS.filter(tag => holds[tag]), roku, lu: lunar };
}

/** A tiger or snake day never meets another of its kind, and 大安 alone doesn't lift it. */
export const isStrongest = (tags: readonly KaiunTag[]): boolean =>
  tags.includes('tensha') || (tags.includes('ichiryu') && tags.length > 1);

type Pair = [number, number];

/** The two branches that the ten days around the day pillar leave without a stem. */
export function tenchuOf({ pillars }: { pillars: { day: Pillar } }): Pair {
  const first = 10 - 2 * Math.floor(pillars.day.idx / 10);
  return [first, first + 1];
}

/** The two void years in which a saju year lies, if it does, and the two that come next. */
export function tenchuYears([first]: Pair, sajuYear: number): { now: Pair | null; next: Pair } {
  const since = mod(yearPillarOf(sajuYear).branch - first, 12);
  const last = sajuYear - since;
  return { now: since < 2 ? [last, last + 1] : null, next: [last + 12, last + 13] };
}
