/*
 * Shows the person's coming good days, each with its mark, title and score, or a single line when
 * there are none.
 */
import { comingGoodDays } from '../calendar/days.ts';
import { today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { L, UI } from '../shell/language.ts';
import { dayMark } from '../shell/parts.ts';
import type { Person } from '../shell/person.ts';

export function goodDaysCard(person: Person): Html {
  // Today's month goes to every mark; it stands after the spread of the day and so wins over an m
  // in there.
  const { m } = today();
  const days = comingGoodDays(person);
  return html`<section class="card"><div class="head"><h2>${UI.goodDaysTitle}</h2><a class="more" href="#calendar">${UI.goodDaysMore} ›</a></div>
    ${days.map(
      day =>
        html`<div class="gd">${dayMark({ ...day, m })}<b class="say">${L.DAY[day.god].title}</b><span>${day.score}<small>${UI.points}</small></span></div>`,
    )}${!days.length && html`<p>${UI.goodDaysNone}</p>`}</section>`;
}
