import { iso, today } from './date.ts';
import { data, saveData } from './state.ts';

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
