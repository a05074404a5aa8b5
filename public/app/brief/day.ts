import { computeSaju, type Pillar } from '../../engine/manse.ts';
import type { God, PeriodFortune } from '../../fortune.ts';
import { highest } from '../../tally.ts';
import { type DeviceDate, today } from '../shell/date.ts';
import { sjMid } from '../shell/names.ts';
import { dayOf, fortuneOf, sajuOf } from '../shell/person.ts';
import type { PersonRecord } from '../shell/state.ts';
import { type DayStar, dayStars } from './stars.ts';

export interface Day {
  date: DeviceDate;
  pillar: Pillar;
  fortune: PeriodFortune;
}

/** How a day goes for a person; `offset` counts from today. */
export function dayFor(person: PersonRecord, offset = 0): Day {
  const date = today(offset);
  const pillar = dayOf(date).pillars.day;
  return { date, pillar, fortune: fortuneOf(person, pillar) };
}

export const starsOf = (person: PersonRecord, { date, pillar, fortune }: Day): DayStar[] =>
  dayStars(person, sajuOf(person), pillar, fortune, date);

/** Where today stands among the seven days that begin with it. */
export function weekOf(person: PersonRecord): { rank: number; best: Day } {
  const days = Array.from({ length: 7 }, (_, i) => dayFor(person, i));
  const score = days[0]!.fortune.score;
  return {
    rank: 1 + days.filter(day => day.fortune.score > score).length,
    best: highest(days, day => day.fortune.score),
  };
}

/** The waking hours: 卯, from about half past five, to 亥. */
const WAKING = [3, 4, 5, 6, 7, 8, 9, 10, 11];

/** The two-hour block of today that suits a person best, the first of equal ones. */
export function bestBlock(person: PersonRecord): { block: number; god: God } {
  const { y, m, d } = today();
  const blocks = WAKING.map(block => {
    const { hour } = computeSaju({ y, m, d, ...sjMid(block) }).pillars;
    const { score, god } = fortuneOf(person, hour!);
    return { block, score, god };
  });
  return highest(blocks, ({ score }) => score);
}
