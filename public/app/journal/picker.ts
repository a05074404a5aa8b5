import { lastDay } from '../../engine/manse.ts';
import { fromIso, iso, today, weekday } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { $ } from '../shell/page.ts';
import { choice } from '../shell/parts.ts';
import { goodDays, someone } from '../shell/person.ts';
import { reshow } from '../shell/redraw.ts';
import { closeSheet, openSheet } from '../shell/sheet.ts';
import { dayColor, type Month, monthBar, stepMonth, weeks } from '../widgets/month.ts';
import { jDate, jPick } from './form.ts';
import { journalTexts } from './texts.ts';

let shown: Month;

/** The sheet in which the day of an entry is chosen. */
export function jCalSheet(): void {
  const { calToday, calClose } = journalTexts().JOURNAL;
  shown = fromIso(jDate());
  openSheet(html`<div class="jcal">${month()}</div><div class="two">
    <button class="btn sub" data-act="jcald" data-v="${iso(today())}">${calToday}</button>
    <button class="btn sub" data-act="close">${calClose}</button></div>`);
}

function month(): Html {
  const { y, m } = shown;
  const person = someone();
  const good = person.example ? [] : goodDays(y, m, person).map(({ d }) => d);
  const days = Array.from({ length: lastDay(y, m) }, (_, i) => day(iso({ y, m, d: i + 1 }), good.includes(i + 1)));
  return html`${monthBar(shown, step => html`data-act="jcalm" data-m="${step}"`)}
    ${weeks(weekday({ y, m, d: 1 }), days)}<p class="fine">${good.length > 0 && `★ ${journalTexts().JOURNAL.calGood}`}</p>`;
}

function day(date: string, good: boolean): Html {
  const { d, wd } = fromIso(date);
  const action = html`data-act="jcald" data-v="${date}" ${date === iso(today()) && html`aria-current="date"`}`;
  return choice(action, html`${d}${good && html`<i>★</i>`}`, date === jDate(), dayColor(wd));
}

export function turnMonth(_: string, arrow: HTMLElement): void {
  shown = stepMonth(shown, Number(arrow.dataset.m));
  reshow($('.jcal')!, month());
}

export function pickDate(_: string, day: HTMLElement): void {
  closeSheet();
  jPick({ date: day.dataset.v! });
}
