import { seedOf } from '../../features.ts';
import type { LuckyPick } from '../../fortune.ts';
import { bySeed, type TtiTexts } from './reading.ts';

type LuckyResult = { el: number } & Record<keyof TtiTexts['LUCKY']['labels'], string>;

/** The eight lucky things of a person on an ISO date. They are fixed before the wheel turns. */
export function luckyRes(
  { TTI2, LUCKY, ELEMENT_INFO }: TtiTexts,
  { element: el, numIdx }: LuckyPick,
  date: string,
  personId: string,
): LuckyResult {
  const key = `${date}|${personId || 'x'}`;
  const { color, dir, nums } = ELEMENT_INFO[el]!;
  return {
    el,
    number: `${nums[numIdx]}, ${10 + (seedOf(`${key}n`) % 36)}`,
    color,
    dir,
    food: bySeed(TTI2.foods[el]!, `${key}f`),
    item: bySeed(TTI2.items[el]!, `${key}i`),
    time: bySeed(LUCKY.times, `${key}t`),
    place: bySeed(LUCKY.places[el]!, `${key}p`),
    word: bySeed(LUCKY.words, `${key}w`),
  };
}
