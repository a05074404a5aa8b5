import { bestDays } from '../calendar/days.ts';
import { today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { L, UI } from '../shell/language.ts';
import { dayMark } from '../shell/parts.ts';
import { goodDays, type Person } from '../shell/person.ts';

/** The best of this month's good days that are still to come. */
export function goodDaysCard(person: Person): Html {
  const { y, m, d } = today();
  const days = bestDays(goodDays(y, m, person).filter(day => day.d >= d));
  return html`<section class="card"><div class="head"><h2>${UI.goodDaysTitle}</h2><a class="more" href="#calendar">${UI.goodDaysMore} ›</a></div>
    ${days.map(
      day =>
        html`<div class="gd">${dayMark({ ...day, m })}<b class="say">${L.DAY[day.god].title}</b><span>${day.score}<small>${UI.points}</small></span></div>`,
    )}${!days.length && html`<p>${UI.goodDaysNone}</p>`}</section>`;
}
