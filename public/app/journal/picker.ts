import { lastDay } from '../../engine/manse.ts';
import { fromIso, iso, today, weekday } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { $ } from '../shell/page.ts';
import { choice } from '../shell/parts.ts';
import { goodDays, someone } from '../shell/person.ts';
import { reshow } from '../shell/redraw.ts';
import { closeSheet, openSheet } from '../shell/sheet.ts';
import { dayColor, weeks } from '../widgets/month.ts';
import { jDate, jPick } from './form.ts';
import { journalTexts } from './texts.ts';

// The months for which there are charts, and the one that is shown, counted from the year 0.
const FIRST = 1900 * 12;
const LAST = 2100 * 12 + 11;
let shown = 0;

/** The sheet in which the day of an entry is chosen. */
export function jCalSheet(): void {
  const { calToday, calClose } = journalTexts().JOURNAL;
  const { y, m } = fromIso(jDate());
  shown = y * 12 + m - 1;
  openSheet(html`<div class="jcal">${month()}</div><div class="two">
    <button class="btn sub" data-act="jcald" data-v="${iso(today())}">${calToday}</button>
    <button class="btn sub" data-act="close">${calClose}</button></div>`);
}

function month(): Html {
  const y = Math.floor(shown / 12);
  const m = (shown % 12) + 1;
  const person = someone();
  const good = person.example ? [] : goodDays(y, m, person).map(({ d }) => d);
  const days = Array.from({ length: lastDay(y, m) }, (_, i) => day(iso({ y, m, d: i + 1 }), good.includes(i + 1)));
  const arrow = (step: number, sign: string) =>
    html`<button data-act="jcalm" data-m="${step}" aria-label="${sign}">${sign}</button>`;
  return html`<div class="head">${arrow(-1, '‹')}<h2 aria-live="polite">${journalTexts().JOURNAL.month(y, m)}</h2>${arrow(1, '›')}</div>
    ${weeks(weekday({ y, m, d: 1 }), days)}<p class="fine">${good.length > 0 && `★ ${journalTexts().JOURNAL.calGood}`}</p>`;
}

function day(date: string, good: boolean): Html {
  const { d, wd } = fromIso(date);
  const action = html`data-act="jcald" data-v="${date}" ${date === iso(today()) && html`aria-current="date"`}`;
  return choice(action, html`${d}${good && html`<i>★</i>`}`, date === jDate(), dayColor(wd));
}

export function turnMonth(_: string, arrow: HTMLElement): void {
  const step = Number(arrow.dataset.m);
  if (shown + step < FIRST || shown + step > LAST) return;
  shown += step;
  reshow($('.jcal')!, month());
}

export function pickDate(_: string, day: HTMLElement): void {
  closeSheet();
  jPick({ date: day.dataset.v! });
}
