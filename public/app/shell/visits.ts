import { iso, today } from './date.ts';
import { data, saveData } from './state.ts';

declare module './state.ts' {
  interface Data {
    /** Days in a row that led up to the oldest date of `visits` and are no longer in it. */
    visitsBefore?: number;
  }
}

const KEPT = 90;

/** Days in a row that end `back` days ago. */
function runUpTo(back: number): number {
  const days = new Set(data.visits);
  let n = 0;
  while (days.has(iso(today(-back - n)))) n++;
  return n && n === days.size ? n + (data.visitsBefore ?? 0) : n;
}

export function recordVisit(): void {
  const date = iso(today());
  if (data.visits.includes(date)) return;
  const before = runUpTo(1);
  data.visits = [...data.visits, date].slice(-KEPT);
  data.visitsBefore = Math.max(0, before + 1 - KEPT);
  saveData();
}

/** Days in a row up to today; 0 when today is missing. */
export const streak = (): number => runUpTo(0);
