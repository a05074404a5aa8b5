/*
 * Draws the bell button and fills the sheet that it opens. The sheet's rows come from the "bell"
 * slot, where the fortune row has rank 10 and other features add theirs, such as the mission at
 * 30.
 */
import { type Html, html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import { row } from '../shell/parts.ts';
import { active, fortuneOf, type Person, periodPillar } from '../shell/person.ts';
import { openSheet } from '../shell/sheet.ts';
import { slot } from '../shell/slots.ts';

export const bell = (): Html =>
  html`<button class="topic" data-act="bell" aria-label="${L.HOME3.bell.title}">${ic('bell', 'xs2')}<i></i></button>`;

function fortuneRow(person: Person): Html | false {
  // The same call as in home's card for today, so both show one score.
  const { score, god } = fortuneOf(person, periodPillar('today'));
  return row({
    route: 'fortune-today',
    icon: 'crystal_ball',
    title: L.HOME3.bell.fortune(score),
    sub: L.DAY[god].title,
  });
}

/** What today has in store. */
export function bellSheet(): void {
  const person = active();
  // The rows are made for a person, so without an active one no sheet opens.
  if (!person) return;
  openSheet(
    html`<h2>${L.HOME3.bell.title}</h2><div class="list">${slot('bell', [person], { own: { 10: fortuneRow } })}</div>`,
  );
}
