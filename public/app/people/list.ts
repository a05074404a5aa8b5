import { clock, dotted } from '../shell/date.ts';
import { type Html, html, verbatim } from '../shell/html.ts';
import { ANIMAL_ICON, ic } from '../shell/icons.ts';
import { UI } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import { active, chartOf } from '../shell/person.ts';
import { go } from '../shell/router.ts';
import { toast } from '../shell/sheet.ts';
import { data, type PersonRecord, saveData } from '../shell/state.ts';

function birthLine({ calendar, leap, y, m, d, timeUnknown, h, mi }: PersonRecord): string {
  const date = `${UI.form[calendar]} ${calendar === 'lunar' && leap ? `${UI.form.leap} ` : ''}${dotted({ y, m, d })}`;
  return timeUnknown ? date : `${date} · ${clock(h, mi)}`;
}

function personRow(person: PersonRecord, here: boolean): Html {
  const chart = chartOf(person);
  const icon = chart ? ANIMAL_ICON[chart.pillars.year.branch]! : 'busts_in_silhouette';
  const rel = UI.form.rels[person.rel];
  return html`<div class="who ${here && 'on'}"><button class="row" data-pick="${person.id}">${ic(icon, 'q')}
    <span><b>${verbatim(person.name)} ${rel && html`<em class="tag">${rel}</em>`}${here && html` <em class="tag new">${UI.current}</em>`}</b>
    <small>${birthLine(person)}</small></span></button>
    <a class="edit" href="#person-${person.id}" aria-label="${person.name} · ${UI.form.titleEdit}">${ic('pencil')}</a></div>`;
}

export function vPeople(): ViewResult {
  const shown = active()?.id;
  return {
    back: 'more',
    title: UI.moreMenu.people,
    html: html`${
      data.people.length
        ? html`<section class="card list">${data.people.map(person => personRow(person, person.id === shown))}</section>`
        : html`<section class="card soon">${ic('busts_in_silhouette', 'm')}<p>${UI.matchNeedPeople}</p></section>`
    }<a class="btn wide" href="#person-new">${UI.addPerson}</a>${disc()}`,
  };
}

/** From now on every fortune is this person's. A birth that can't be computed has to be put right first. */
export function pickPerson(id: string): void {
  const person = data.people.find(one => one.id === id);
  if (!person) return;
  if (!chartOf(person)) {
    go(`person-${id}`);
    return;
  }
  data.active = id;
  data.demo = false;
  if (saveData()) toast(UI.switched(person.name));
  go('home');
}
