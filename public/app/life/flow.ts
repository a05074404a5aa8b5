import { type ChartResult, gz, yearPillarOf } from '../../engine/manse.ts';
import { type DaeunStart, type DecadeLuck, daeunAt, daeunStart, periodFortune } from '../../fortune.ts';
import { mean } from '../../tally.ts';

/** Each is a category of the fortunes, and the name of a colour. */
export const LIFE_SERIES = ['love', 'career', 'money', 'people'] as const;
export type Series = (typeof LIFE_SERIES)[number];
export type Scores<T = number> = Record<Series, T>;

export const scoresOf = <T>(score: (series: Series) => T): Scores<T> =>
  Object.fromEntries(LIFE_SERIES.map(series => [series, score(series)])) as Scores<T>;

export const LAST_AGE = 100;

/** A life from birth to the age of 100, counted in calendar years since the year of birth. */
export interface LifeFlow {
  /** None without a gender. */
  st: DaeunStart | null;
  /** Year of birth. */
  by: number;
  /** Scores by age. */
  sm: Scores<number[]>;
  /** The ten-year luck by age. */
  dae: (DecadeLuck | null)[];
}

const ages = Array.from({ length: LAST_AGE + 1 }, (_, age) => age);

const wholeMean = (values: readonly number[]): number => Math.round(mean(values));

/** Each age with the two before and the two after it, as far as there are any. */
export const smooth = (raw: readonly number[]): number[] =>
  raw.map((_, age) => wholeMean(raw.slice(Math.max(0, age - 2), age + 3)));

/** Ten-year luck makes 70 % of a score and the year 30 %; without a gender the year makes all of it. */
export function lifeData(chart: ChartResult, gender?: string): LifeFlow {
  const st = daeunStart(chart, gender);
  const by = chart.solar.y;
  const dae = ages.map(age => daeunAt(chart, st, age));
  const cycle = Array.from({ length: 60 }, (_, i) => periodFortune(chart, gz(i), gender).cats);
  const raw = (series: Series) =>
    dae.map((decade, age) => {
      const year = cycle[yearPillarOf(by + age).idx]![series].score;
      return decade ? 0.7 * cycle[decade.pil.idx]![series].score + 0.3 * year : year;
    });
  return { st, by, sm: scoresOf(series => smooth(raw(series))), dae };
}

/** The ages of the ten years that begin at age `d`. */
export const decadeOf = <T>(byAge: readonly T[], d: number): T[] => byAge.slice(d, d + 10);

export const decAvg = ({ sm }: LifeFlow, d: number): Scores => scoresOf(series => wholeMean(decadeOf(sm[series], d)));
