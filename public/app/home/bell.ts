import { missionOf } from '../habits/mission.ts';
import { type Html, html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import { row } from '../shell/parts.ts';
import { active, fortuneOf, periodPillar } from '../shell/person.ts';
import { openSheet } from '../shell/sheet.ts';

export const bell = (): Html =>
  html`<button class="topic" data-act="bell" aria-label="${L.HOME3.bell.title}">${ic('bell', 'xs2')}<i></i></button>`;

/** What today has in store. */
export function bellSheet(): void {
  const person = active();
  if (!person) return;
  const { title, fortune, tarot, tarotNew, mission, notify, notifySub } = L.HOME3.bell;
  const { score, god } = fortuneOf(person, periodPillar('today'));
  openSheet(html`<h2>${title}</h2><div class="list">
    ${row({ route: 'fortune-today', icon: 'crystal_ball', title: fortune(score), sub: L.DAY[god].title })}
    ${row({ route: 'tarot5', icon: 'sparkles', title: tarot, sub: tarotNew })}
    ${row({ route: 'level', icon: 'glowing_star', title: mission, sub: missionOf(person).text })}
    ${row({ route: 'destiny', icon: 'spiral_calendar', title: notify, sub: notifySub })}</div>`);
}
