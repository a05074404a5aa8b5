import { today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { L, UI } from '../shell/language.ts';
import { type GoodDay, goodDays, type Person } from '../shell/person.ts';

/** The best of a month's good days that are still to come, in the order of the calendar. */
export const bestDays = (days: readonly GoodDay[], from: number): GoodDay[] =>
  days
    .filter(({ d }) => d >= from)
    .toSorted((a, b) => b.score - a.score)
    .slice(0, 3)
    .toSorted((a, b) => a.d - b.d);

export function goodDaysCard(person: Person): Html {
  const { y, m, d } = today();
  const days = bestDays(goodDays(y, m, person), d);
  return html`<section class="card"><div class="head"><h2>${UI.goodDaysTitle}</h2><a class="more" href="#calendar">${UI.goodDaysMore} ›</a></div>
    ${days.map(
      day =>
        html`<div class="gd"><time><b>${m}.${day.d}</b>${UI.weekdays[day.wd]}</time><b class="say">${L.DAY[day.god].title}</b><span>${day.score}<small>${UI.points}</small></span></div>`,
    )}${!days.length && html`<p>${UI.goodDaysNone}</p>`}</section>`;
}
