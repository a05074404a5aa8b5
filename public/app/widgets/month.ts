import { today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { UI } from '../shell/language.ts';

/** Sundays and Saturdays have colours of their own in every Korean calendar. */
export const dayColor = (weekday: number): string => ({ 0: 'fire', 6: 'water' })[weekday] ?? '';

/** Days in rows of a week; the first of them falls on `weekday`, 0 = Sunday. */
export const weeks = (weekday: number, days: readonly Html[]): Html =>
  html`<div class="weeks">${UI.weekdays.map((name, i) => html`<small class="${dayColor(i)}">${name}</small>`)}${Array.from(
    { length: weekday },
    () => html`<i></i>`,
  )}${days}</div>`;

export interface Month {
  y: number;
  m: number;
}

/** The month after or before; it stays where it is at either end of the years for which there are charts. */
export function stepMonth({ y, m }: Month, step: number): Month {
  const count = y * 12 + m - 1 + step;
  const year = Math.floor(count / 12);
  return year < 1900 || year > 2100 ? { y, m } : { y: year, m: (count % 12) + 1 };
}

/** The month that a screen shows: today's when it is first asked for, and then the one that it was turned to. */
export function shownMonth(): { get(): Month; turn(step: number): void } {
  let month: Month | undefined;
  const get = (): Month => (month ??= today());
  return {
    get,
    turn(step) {
      month = stepMonth(get(), step);
    },
  };
}

/**
 * A month's name between two arrows, which are called by the months they lead to; `action` gives the attributes of the
 * arrow that goes a step.
 */
export function monthBar(month: Month, action: (step: number) => Html, [back, on]: string[] = []): Html {
  const arrow = (step: number, sign: string, label?: string): Html => {
    const { y, m } = stepMonth(month, step);
    return html`<button ${action(step)} aria-label="${UI.calMonth(y, m)}${label && ` ${label}`}" ${m === month.m && html`aria-disabled="true"`}>${sign}</button>`;
  };
  return html`<div class="monthbar">${arrow(-1, '‹', back)}<h2 aria-live="polite">${UI.calMonth(month.y, month.m)}</h2>${arrow(1, '›', on)}</div>`;
}
