import { today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { L } from '../shell/language.ts';

// What the wizard's sheets and the person form have in common.

/* --- the lists from which a birth date and a birth time are picked --- */

/** They bear the names of a person's fields. */
type Unit = 'y' | 'm' | 'd' | 'h' | 'mi';
type Moment = Record<Unit, number>;

const ranges = (): Record<Unit, [from: number, to: number]> => ({
  y: [1900, today().y],
  m: [1, 12],
  d: [1, 31],
  h: [0, 23],
  mi: [0, 59],
});

function list(unit: Unit, chosen: number): Html {
  const [from, to] = ranges()[unit];
  const numbers = Array.from({ length: to - from + 1 }, (_, i) => from + i);
  const option = (n: number): Html =>
    html`<option value="${n}" ${n === chosen && html`selected`}>${L.PICK[unit](n)}</option>`;
  return html`<select name="${unit}" aria-label="${L.PICK.labels[unit]}">${numbers.map(option)}</select>`;
}

export const dateLists = (date: Pick<Moment, 'y' | 'm' | 'd'>): Html =>
  html`<div class="lists">${L.PICK.order.map(unit => list(unit, date[unit]))}</div>`;

export const timeLists = (time: Pick<Moment, 'h' | 'mi'>): Html =>
  html`<div class="lists">${list('h', time.h)}${list('mi', time.mi)}</div>`;

/** The list of a unit in a form or a sheet. */
export const listIn = (place: Element, unit: Unit): HTMLSelectElement => place.querySelector(`select[name="${unit}"]`)!;

export const picked = (place: Element, unit: Unit): number => Number(listIn(place, unit).value);

/* --- a box to tick, and what is wrong --- */

export const tick = (name: string, label: string, on: boolean): Html =>
  html`<label class="tickbox"><input type="checkbox" name="${name}" ${on && html`checked`}>${label}</label>`;

export const errorLine = (): Html => html`<p class="err" role="alert" hidden></p>`;

/** Fills the error line; empties it when nothing is wrong. */
export function showError(place: Element, error: string | null): void {
  const line = place.querySelector<HTMLElement>('.err')!;
  line.textContent = error;
  line.hidden = !error;
}
