import { clamp } from '../clamp.ts';
import { BRANCH_ELEMENT, mod, type Pillar, type Pillars, type Ymd, yearPillarOf } from '../engine/manse.ts';
import type { Level } from '../fortune/period.ts';
import { branchRelation, type God, tenGod } from '../fortune/relations.ts';
import { highest, mean } from '../tally.ts';
import { seedOf } from './seed.ts';
import { ttiScore } from './tti.ts';

// An animal sign's fortune depends on the animal and the date alone, so that everybody reads the same one.

export const TTI_P = ['today', 'tomorrow', 'week', 'month'] as const;
export type TtiPeriod = (typeof TTI_P)[number];

export const TTI_C = ['total', 'love', 'money', 'career'] as const;
type TtiCats = Record<(typeof TTI_C)[number], number>;

export const TTI_FIELDS = [
  'love',
  'money',
  'career',
  'business',
  'study',
  'people',
  'family',
  'travel',
  'condition',
] as const;
export type TtiField = (typeof TTI_FIELDS)[number];

interface TtiDay extends Ymd {
  /** 0 = Sunday */
  wd: number;
  iso: string;
  pillars: Pick<Pillars, 'month' | 'day'>;
}

export type TtiRecord = {
  animal: number;
  cats: TtiCats;
  /** Seeds every choice of the period. */
  key: string;
  /** What the birth years are read against: a week goes by its best day. */
  pillar: Pillar;
} & (
  | { period: 'today' | 'tomorrow' | 'month'; t: TtiDay }
  | { period: 'week'; best: TtiDay; from: TtiDay; to: TtiDay }
);

export const ttiLv = (score: number): Level => (score >= 80 ? 'good' : score >= 62 ? 'normal' : 'caution');

const bounded = (score: number): number => clamp(score, 40, 98);

/** A field's score: within nine points of the base. */
export const fieldScore = (animal: number, base: number, key: string, field: TtiField): number =>
  bounded(base + (seedOf(`${key}|${animal}|${field}`) % 19) - 9);

const eachCat = (score: (cat: keyof TtiCats) => number) =>
  Object.fromEntries(TTI_C.map(cat => [cat, score(cat)])) as TtiCats;

export const ttiCats = (animal: number, base: number, key: string): TtiCats =>
  eachCat(cat => (cat === 'total' ? bounded(base) : fieldScore(animal, base, key, cat)));

/** `dayAt` gives the day that lies so many days after today. A week is the seven days from today on. */
export function ttiData(animal: number, period: TtiPeriod, dayAt: (offset: number) => TtiDay): TtiRecord {
  const scored = (pillar: Pillar, key: string) => ({
    animal,
    key,
    pillar,
    cats: ttiCats(animal, ttiScore(animal, pillar), key),
  });
  const daily = (t: TtiDay) => ({ ...scored(t.pillars.day, t.iso), t });

  const now = dayAt(0);
  if (period === 'month') return { ...scored(now.pillars.month, `m${now.y}-${now.m}`), period, t: now };
  if (period !== 'week') return { ...daily(period === 'today' ? now : dayAt(1)), period };

  const days = Array.from({ length: 7 }, (_, offset) => daily(dayAt(offset)));
  const best = highest(days, day => day.cats.total);
  const cats = eachCat(cat => Math.round(mean(days.map(day => day.cats[cat]))));
  return { animal, period, cats, key: `w${now.iso}`, pillar: best.pillar, best: best.t, from: now, to: dayAt(6) };
}

/** The fields that head the screen keep their score there, which for a week is a mean. */
export const ttiField = ({ animal, cats, key }: TtiRecord, field: TtiField): number =>
  field in cats ? cats[field as keyof TtiCats] : fieldScore(animal, cats.total, key, field);

export const weakestField = (record: TtiRecord): TtiField => highest(TTI_FIELDS, field => -ttiField(record, field));

/** The day's animal, where it clashes with the sign. A week or a month has none. */
export function clashOf({ animal, period, pillar }: TtiRecord): number | null {
  const single = period === 'today' || period === 'tomorrow';
  return single && branchRelation(animal, pillar.branch) === 'chung' ? pillar.branch : null;
}

/** A year of the rat. */
const FIRST_YEAR = 1960;

export const ttiYears = (animal: number): number[] => Array.from({ length: 6 }, (_, i) => FIRST_YEAR + animal + 12 * i);

/** The year that carries a person's animal, which turns at the start of spring; −1 where none is near. */
export const myTtiYear = (birthYear: number, animal: number): number =>
  [birthYear, birthYear - 1, birthYear + 1].find(year => yearPillarOf(year).branch === animal) ?? -1;

const GOD_BONUS: Record<God, number> = {
  bigyeon: 1,
  geopjae: -4,
  siksin: 5,
  sanggwan: -2,
  pyeonjae: 3,
  jeongjae: 5,
  pyeongwan: -5,
  jeonggwan: 4,
  pyeonin: 0,
  jeongin: 4,
};

/** The ages at which the next band of life begins. */
const AGE_BANDS = [13, 20, 30, 40, 50, 60];

interface BirthYearFortune {
  year: number;
  god: God;
  score: number;
  /** 0 (children) to 6 (60 and over). */
  band: number;
  seed: number;
}

/** The period as each of the animal's years meets it, with the year's stem as the self. */
export const birthYearFortunes = ({ animal, cats, key, pillar }: TtiRecord, thisYear: number): BirthYearFortune[] =>
  ttiYears(animal)
    .filter(year => year <= thisYear)
    .map(year => {
      const god = tenGod(yearPillarOf(year).stem, pillar.stem);
      const seed = seedOf(`${key}|${year}`);
      const score = bounded(cats.total + GOD_BONUS[god] + (seed % 5) - 2);
      return { year, god, score, seed, band: AGE_BANDS.filter(age => thisYear - year >= age).length };
    });

/** The element that generates the animal's own. */
export const feedingElement = (animal: number): number => (BRANCH_ELEMENT[animal]! + 4) % 5;

/** The hours of ox and tiger, one to five at night, are of no use to anybody. */
const ASLEEP = [1, 2];

/** The two partners of the three harmonies and that of the six, their waking hours, and the animal that clashes. */
export function ttiMates(animal: number): { good: number[]; hours: number[]; bad: number } {
  const good = [animal + 4, animal + 8, 1 - animal].map(branch => mod(branch, 12));
  return { good, hours: good.filter(branch => !ASLEEP.includes(branch)), bad: (animal + 6) % 12 };
}
