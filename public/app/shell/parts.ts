import type { DeviceDate } from './date.ts';
import { type Html, html, type Piece, raw, verbatim } from './html.ts';
import { ic } from './icons.ts';
import { UI } from './language.ts';
import { NATIVE } from './phone.ts';
import { paidOff } from './routes.ts';
import { typeset } from './typeset.ts';

/** The line that closes most screens. */
export const disc = (): Html => html`<p class="disc">${UI.disclaimer}</p>`;

/**
 * Lets a line end between the parts of an enumeration sooner than within one; parentheses hold together. The dot or dash
 * between them is painted on the blank that follows it, and so goes with that blank where a line ends.
 */
export function apart(text: string): Html {
  const parts = typeset(text).split(/(?<=[·→—] |・)(?![^（(]*[）)])/);
  if (parts.length === 1) return html`${text}`;
  return html`${parts.map(part => {
    const [, words, mark] = /^(.*)\u00a0([·—]) $/s.exec(part) ?? [];
    if (mark)
      return html`<span class="part">${words}<soft-mark>\u00a0${mark}</soft-mark></span><soft-mark class="${mark === '—' ? 'dash' : 'dot'}"> </soft-mark>`;
    return html`<span class="part">${part.trim()}</span>${part.endsWith(' ') && ' '}`;
  })}`;
}

/** A text of the pack around somebody's name, which stays as it was typed. */
export const naming = (line: (name: string) => string, { name }: { name: string }): Html =>
  raw(line(verbatim(name).source));

export const listItems = (all: readonly Piece[]): Html[] => all.map(item => html`<li>${item}</li>`);

export const meter = (percent: number): Html =>
  html`<span class="meter"><i style="inline-size:${percent}%"></i></span>`;

/** The date at the start of a row of days. */
export const dayMark = ({ m, d, wd }: Omit<DeviceDate, 'y'>): Html =>
  html`<time><b>${m}.${d}</b>${UI.weekdays[wd]}</time>`;

/** Ends a row that leads somewhere. A screen reader would call it a quotation mark. */
export const ARROW = html`<span class="end" aria-hidden="true">›</span>`;

interface RowBody {
  icon: string;
  title: string;
  sub?: string | Html | false;
  /** In place of the arrow. */
  end?: Html;
}

/** What a row of a list holds, be the row a link, a button or the label of a switch. */
export const rowBody = ({ icon, title, sub, end }: RowBody): Html =>
  html`${ic(icon, 's')}<span><b>${apart(title)}</b>${sub && html`<small>${typeof sub === 'string' ? apart(sub) : sub}</small>`}</span>${end ? html`<span class="end">${end}</span>` : ARROW}`;

/** A row that leads to a route; none where the build leaves that screen out. */
export const row = ({ route, ...body }: RowBody & { route: string }): Html | false =>
  !paidOff(route) && html`<a class="row" href="#${route}">${rowBody(body)}</a>`;

/** A row that carries out an action. */
export const pressRow = (act: string, body: RowBody): Html =>
  html`<button class="row" data-act="${act}">${rowBody(body)}</button>`;

/** A switch that only the phone can carry out rests in the browser. */
export const phoneSwitch = (id: string, on: boolean, body: Omit<RowBody, 'end'>): Html => {
  const end = html`<input type="checkbox" class="switch" id="${id}" ${on && html`checked`} ${!NATIVE && html`disabled`}>`;
  return html`<label class="row">${rowBody({ ...body, end })}</label>`;
};

export const ticked = (field: HTMLElement): boolean => (field as HTMLInputElement).checked;

/** Links to the variants of a screen, one for each of the labels and in their order. */
export const tabLinks = <Key extends string>(
  labels: Record<Key, string>,
  current: Key,
  route: (key: Key) => string,
  look = '',
): Html =>
  html`<nav class="seg ${look}">${(Object.keys(labels) as Key[]).map(
    key => html`<a href="#${route(key)}" ${key === current && html`class="on" aria-current="page"`}>${labels[key]}</a>`,
  )}</nav>`;

/** One of several buttons of which the chosen one is marked. */
export const choice = (action: Html, label: Html | string, on: boolean, look = ''): Html =>
  html`<button type="button" ${action} class="${look} ${on && 'on'}" aria-pressed="${String(on)}">${label}</button>`;
