import { clamp } from '../../clamp.ts';
import {
  birthYearFortunes,
  clashOf,
  feedingElement,
  seedOf,
  TTI_FIELDS,
  TTI_P,
  type TtiPeriod,
  type TtiRecord,
  ttiField,
  ttiLv,
  weakestField,
} from '../../features.ts';
import { GODS, LEVELS } from '../../fortune.ts';
import type { Pack } from '../../lang/index.ts';
import type * as ko from '../../lang/ko_tti.ts';

// The words of an animal's fortune: which text each score and seed picks.

export type TtiTexts = typeof ko & Pick<Pack, 'NAMES' | 'FMT' | 'ELEMENT_INFO' | 'CAT_SHORT' | 'LUCK'>;

export const bySeed = <T>(list: readonly T[], seed: string): T => list[seedOf(seed) % list.length]!;

/** Reads "5-week". What names no animal is the rat or the pig, what names no period is today. */
export function parseTti(argument: string): { animal: number; period: TtiPeriod } {
  const [animal = '', period] = argument.split('-');
  return {
    animal: clamp(Number.parseInt(animal, 10) || 0, 0, 11),
    period: TTI_P.find(known => known === period) ?? 'today',
  };
}

export function summaryOf({ TTI2, FMT }: TtiTexts, { animal, period, cats, key }: TtiRecord) {
  const [headline, body] = bySeed(TTI2.sum[ttiLv(cats.total)], `${key}|${animal}`);
  const fitted = (text: string) =>
    period === 'week' || period === 'month' ? TTI2.stretch(text, FMT.unit[period]) : text;
  return { headline: fitted(headline), body: fitted(body) };
}

export function tipOf({ TTI2, ELEMENT_INFO }: TtiTexts, { animal, key }: TtiRecord): string {
  const element = feedingElement(animal);
  const { color, nums, dir } = ELEMENT_INFO[element]!;
  const item = bySeed(TTI2.items[element]!, `${key}|${animal}|i`);
  const food = bySeed(TTI2.foods[element]!, `${key}|${animal}|f`);
  return TTI2.tip(color, bySeed(nums, `${key}${animal}`), dir, item, food);
}

export const answersOf = ({ TTI3 }: TtiTexts, record: TtiRecord) =>
  TTI3.qa.map(([field, question, answers]) => {
    const level = ttiLv(ttiField(record, field));
    return { field, question, level, answer: answers[LEVELS.indexOf(level)]! };
  });

export function cautionsOf({ TTI3, NAMES, CAT_SHORT }: TtiTexts, record: TtiRecord): string[] {
  const { animal, key } = record;
  const clash = clashOf(record);
  const seed = seedOf(`${key}|${animal}|c1`);
  return [
    ...(clash === null ? [] : [TTI3.chung(NAMES.animals[animal]!, NAMES.animals[clash]!)]),
    TTI3.weak(CAT_SHORT[weakestField(record)]),
    ...[seed, seed + 5].map(n => TTI3.pool[n % TTI3.pool.length]!),
  ].slice(0, 3);
}

export const fieldsOf = ({ LUCK }: TtiTexts, record: TtiRecord) =>
  TTI_FIELDS.map(field => {
    const score = ttiField(record, field);
    const level = ttiLv(score);
    const lines = LUCK[field][level];
    const first = seedOf(`${record.key}|${field}|${record.animal}`) % 2;
    return { field, score, line: lines[first]!, more: lines[1 - first]!, tip: LUCK[field].tip[level] };
  });

export const yearsOf = ({ TTI3, TTIY }: TtiTexts, record: TtiRecord, thisYear: number) =>
  birthYearFortunes(record, thisYear).map(({ year, god, score, band, seed }) => ({
    year,
    score,
    line: TTIY.GOD[GODS.indexOf(god)]!(TTI3.periodWord[record.period])[seed % 2]!,
    ageLine: TTIY.AGE[band]![Math.floor(seed / 2) % 2]!,
  }));
