import { iso, today } from './date.ts';
import { data, saveData } from './state.ts';

const KEPT = 90;

export function recordVisit(): void {
  const date = iso(today());
  if (data.visits.includes(date)) return;
  data.visits = [...data.visits, date].slice(-KEPT);
  saveData();
}

/** Days in a row up to today; 0 when today is missing. */
export function streak(): number {
  const days = new Set(data.visits);
  let n = 0;
  while (days.has(iso(today(-n)))) n++;
  return n;
}
