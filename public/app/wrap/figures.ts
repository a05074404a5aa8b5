import { jdnFromYmd } from '../../engine/manse.ts';
import { type God, tenGod } from '../../fortune.ts';
import { hitsOf, rateOf } from '../habits/hits.ts';
import { fromIso } from '../shell/date.ts';
import { dayOf, fortuneOf, type Person, sajuOf } from '../shell/person.ts';
import { data } from '../shell/state.ts';
import { tarot5, tarotSeen } from '../tarot/record.ts';
import { wrapYear } from './season.ts';

/** Days, answers and cards are the device's, as far back as it keeps them; months and ten gods are the person's. */
export interface WrapFigures {
  Y: number;
  days: number;
  /** The most days in a row. */
  best: number;
  hitN: number;
  /** In whole percent. */
  hitRate: number;
  /** The scores of January to December, and the number of the best month. */
  months: number[];
  bestM: number;
  /** The tarot card met most often, and how often. */
  card: number | null;
  cardN: number;
  /** Different cards met in any year. */
  seen: number;
  /** The ten gods of the year and of the next. */
  g: God;
  ng: God;
}

function longestRun(dates: readonly string[]): number {
  const days = new Set(dates.map(fromIso).map(({ y, m, d }) => jdnFromYmd(y, m, d)));
  const runFrom = (day: number): number => (days.has(day) ? 1 + runFrom(day + 1) : 0);
  return Math.max(0, ...Array.from(days, runFrom));
}

export function wrapData(person: Person): WrapFigures {
  const Y = wrapYear();
  const inYear = (date: string): boolean => date.startsWith(`${Y}-`);
  const ofYear = <T>(byDate: Record<string, T>): T[] =>
    Object.entries(byDate).flatMap(([date, entry]) => (inYear(date) ? [entry] : []));
  const visits = [...new Set(data.visits.filter(inYear))];
  const hits = ofYear(hitsOf());
  // The middle of a month lies well inside its solar term.
  const months = Array.from(
    { length: 12 },
    (_, i) => fortuneOf(person, dayOf({ y: Y, m: i + 1, d: 15 }).pillars.month).score,
  );
  const cards = ofYear(tarot5()).flatMap(({ picks }) => picks.map(([card]) => card));
  const timesOf = (card: number | null): number => cards.filter(other => other === card).length;
  const [card = null] = cards.toSorted((a, b) => timesOf(b) - timesOf(a) || a - b);
  const godOf = (y: number): God =>
    tenGod(sajuOf(person).pillars.day.stem, dayOf({ y, m: 6, d: 15 }).pillars.year.stem);
  return {
    Y,
    days: visits.length,
    best: longestRun(visits),
    hitN: hits.length,
    hitRate: rateOf(hits),
    months,
    bestM: months.indexOf(Math.max(...months)) + 1,
    card,
    cardN: timesOf(card),
    seen: tarotSeen().length,
    g: godOf(Y),
    ng: godOf(Y + 1),
  };
}

/** In percent of the chart: the weakest month keeps a stub, the best fills it. */
export function barHeights(months: readonly number[]): number[] {
  const [low, high] = [Math.min(...months), Math.max(...months)];
  return months.map(score => Math.round(18 + ((score - low) / Math.max(1, high - low)) * 82));
}
