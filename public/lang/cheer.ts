import type { Category, God } from '../fortune.ts';

/** A title and its body. */
export type Cheer = { t: string; b: string };
type Row<T, N extends number, Made extends T[] = []> = Made['length'] extends N ? Made : Row<T, N, [...Made, T]>;

export type CheerKind = 'god' | 'best' | 'me' | 'lucky' | 'mission' | 'good' | 'word' | 'night';

/** "{n}" is the person's name. The lists run in step in all languages, so that a pick keeps its thought. */
export interface CheerTexts {
  title: string;
  swipe: string;
  heads: Record<Exclude<CheerKind, 'me'>, string> & { me: (n: string) => string };
  count: (i: number, n: number) => string;
  god: Record<God, Row<Cheer, 4>>;
  /** By the stem of the day master. */
  me: Row<Row<Cheer, 3>, 10>;
  best: Record<Exclude<Category, 'total'>, Row<string, 2>> & { t: (cat: string, score: number) => string };
  lucky: {
    t: (color: string) => string;
    /** By element. */
    els: Row<{ items: string; act: string }, 5>;
    b: (n: string, items: string, act: string, num: number, dir: string) => string;
  };
  missionB: (xp: number) => string;
  goodT: (m: number, d: number, title: string) => string;
  goodToday: (n: string) => string;
  goodSoon: (n: string, days: number) => string;
  goodNoneT: string;
  goodNone: string;
  words: Row<[line: string, source?: string], 60>;
  night: Row<Cheer, 12>;
}
