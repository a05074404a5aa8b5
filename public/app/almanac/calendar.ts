import './look.css';
import { termsInYear, type Ymd } from '../../engine/manse.ts';
import { dateAt, weekday } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { L, NAMES, UI } from '../shell/language.ts';
import { gzBoth, gzHanja } from '../shell/names.ts';
import type { ViewResult } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import { dayOf, fortuneOf, someone } from '../shell/person.ts';
import { render } from '../shell/router.ts';
import { openSheet } from '../shell/sheet.ts';
import { dayColor, type Month, monthBar, shownMonth, weeks } from '../widgets/month.ts';
import { ring } from '../widgets/ring.ts';
import { daysOf, type MonthDay } from './days.ts';

const cal = shownMonth();

export function vCalendar(): ViewResult {
  const month = cal.get();
  const days = daysOf(month, someone());
  const terms = termsOf(month);
  const cells = days.map(day => cell(day, terms.get(day.d)));
  return {
    back: 'home',
    title: UI.calTitle,
    html: html`<section class="card al-cal">${monthBar(month, step => html`data-cal="${step}"`)}
      ${weeks(days[0]!.wd, cells)}<p class="fine al-key"><i></i>${UI.calGood}</p></section>${disc()}`,
  };
}

/** The names of a month's solar terms, by the day on which the device's clock sees them. */
function termsOf({ y, m }: Month): Map<number, string> {
  const dated = termsInYear(y).map(({ k, utc }) => ({ k, ...dateAt(utc) }));
  return new Map(dated.filter(term => term.m === m).map(({ k, d }) => [d, NAMES.terms[k]!]));
}

/** The lunar month is named where either calendar begins one. */
function lunarHint(date: Ymd): Html {
  const { m, d, leap } = dayOf(date).lunar;
  return html`<small>${d === 1 || date.d === 1 ? html`${leap && html`<i>${UI.calLeap.trim()}</i>`}${m}.${d}` : d}</small>`;
}

const cell = (day: MonthDay, term: string | undefined): Html =>
  html`<button class="${day.good && 'good'}" data-day="${day.d}" ${day.isToday && html`aria-current="date"`}>
    <b class="${dayColor(day.wd)}">${day.d}</b> <span>${gzHanja(dayOf(day).pillars.day)}</span>
    ${term ? html`<small class="term earth">${term}</small>` : lunarHint(day)}
    ${day.good && html`<em role="img" aria-label="${UI.calGood}">★</em>`}</button>`;

export function turnCalendar(step: string): void {
  cal.turn(Number(step));
  render();
}

export function daySheet(day: string): void {
  const date = { ...cal.get(), d: Number(day) };
  const { lunar, pillars } = dayOf(date);
  const { score, god } = fortuneOf(someone(), pillars.day);
  const { title, text } = L.DAY[god];
  openSheet(html`<h2>${UI.daySheet(date.m, date.d, UI.weekdays[weekday(date)]!)}</h2>
    <p class="fine">${UI.form.lunar} ${lunar.leap && UI.calLeap}${lunar.m}.${lunar.d} · ${gzBoth(pillars.day)}</p>
    <div class="fort-t">${ring(score, 88)}<div><small>${UI.scoreWord(score)}</small><h3 class="say">${title}</h3></div></div>
    <p>${text}</p>`);
}
