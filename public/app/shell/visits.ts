import { dayAfter, iso, outdated, today } from './date.ts';
import { data, saveSoon } from './state.ts';

const KEPT = 90;

/** The last of the days in a row that `visits` has dropped. */
const runEnd = (): string => data.visitsUntil ?? dayAfter(data.visits[0] ?? iso(today()), -1);

function drop(date: string): void {
  const next = dayAfter(runEnd());
  const rest = data.visits.filter(other => other !== date);
  // A stray day that a wrong clock has written doesn't end the run.
  const goesOn = date === next;
  if (goesOn || !rest.includes(next)) {
    data.visitsBefore = goesOn ? (data.visitsBefore ?? 0) + 1 : 1;
    data.visitsUntil = date;
  }
  data.visits = rest;
}

/** The caller sees to it that the day is soon stored. */
export function recordVisit(): void {
  const date = iso(today());
  if (data.visits.includes(date)) return;
  const until = runEnd();
  data.visits = [...data.visits, date].sort();
  if (data.visitsBefore) data.visitsUntil = until;
  outdated(data.visits, KEPT).forEach(drop);
  saveSoon();
}

/** Days in a row up to today; 0 when today is missing. */
export function streak(): number {
  const days = new Set(data.visits);
  let n = 0;
  while (days.has(iso(today(-n)))) n++;
  return n && iso(today(-n)) === runEnd() ? n + (data.visitsBefore ?? 0) : n;
}
