/*
 * Chooses the day's mission for a person, draws its card and rewards its completion. The card's
 * button carries the date it was drawn on, and the tap hands that date back to missionDone, which
 * passes it on to gainXp if it still holds.
 */
import { seedOf } from '../../features.ts';
import { type God, tenGod } from '../../fortune.ts';
import { iso, today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import { godName } from '../shell/names.ts';
import { type Person, periodPillar, sajuOf } from '../shell/person.ts';
import { levelBar, todoState } from './todo.ts';
import { dayLog, gainXp, gameOf, levelOf, lvName, XP } from './xp.ts';

/** The day's task for a person, from the theme of the ten god that the day is to them. */
export function missionOf(person: Person): { god: God; text: string } {
  const god = tenGod(sajuOf(person).pillars.day.stem, periodPillar('today').stem);
  const texts = L.MISSION.list[god];
  // Date and person id form the seed, with "x" for a person without an id, and the remainder is
  // the index: a seed of 17 with 5 texts gives index 2. Each god needs at least one text, since a
  // remainder by 0 is NaN and finds nothing.
  return { god, text: texts[seedOf(`${iso(today())}|${person.id || 'x'}`) % texts.length]! };
}

export function missionCard(person: Person): Html {
  const { title, why, done, btn } = L.MISSION;
  const { god, text } = missionOf(person);
  const { lv } = levelOf(gameOf().xp);
  const tasks = todoState();
  return html`<section class="card mission">
    <div class="head"><h2>${ic('sparkles', 'xs2')}${title}</h2><a class="more" href="#level">${L.LEVEL.lv(lv, lvName(lv))} ›</a></div>
    <p class="what">${text}</p>
    <p class="fine">${why(godName(god))}</p>
    ${
      dayLog().mission
        ? html`<p class="did">${ic('check_mark', 'xs2')}${done(XP.mission)}</p>`
        : html`<button class="btn sub wide" data-act="mission" data-d="${iso(today())}">${btn(XP.mission)}</button>`
    }
    <a class="grow" href="#level">${levelBar(L.LEVEL.todoCount(tasks.filter(task => task.done).length, tasks.length))}</a>
  </section>`;
}

/** Only for the mission that was shown: one left over from before midnight is not today's. */
export function missionDone(date: string): void {
  // A second tap on the same day is harmless, because gainXp finds the mission in the day's log
  // and returns false.
  if (date === iso(today())) gainXp('mission', XP.mission);
}
