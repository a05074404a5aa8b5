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
