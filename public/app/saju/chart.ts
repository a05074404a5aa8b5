import { yearPillarOf } from '../../engine/manse.ts';
import { dotted } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { ANIMAL_ICON, ic } from '../shell/icons.ts';
import { L, LANG, NAMES, UI } from '../shell/language.ts';
import { stemEl, timeLabel } from '../shell/names.ts';
import type { View } from '../shell/owner.ts';
import { disc, listItems, row } from '../shell/parts.ts';
import { isOwn, type Person, type PersonChart, sajuOf, someone } from '../shell/person.ts';
import { slot } from '../shell/slots.ts';
import { barsCard, pillarsCard, portrait } from '../widgets/chart.ts';
import { trustLine } from '../widgets/trust.ts';
import { sunTime } from './sun.ts';

export const vSaju: View = () => {
  const person = someone();
  const chart = sajuOf(person);
  const own = {
    10: () => chartCard(person, chart),
    40: () => dayMasterCard(chart),
    50: () => barsCard(chart),
    60: () => signsCard(chart),
  };
  return {
    back: 'home',
    title: UI.tabs.saju,
    html: html`${slot('saju', [person], { own, below: 50 })}${disc()}`,
  };
};

/** The elements alone. */
export const vOheng: View = () => {
  const person = someone();
  const chart = row({ route: 'saju', icon: 'scroll', title: UI.sajuTitle(person.name) });
  return {
    back: 'home',
    title: UI.ohengTitle,
    html: html`${barsCard(sajuOf(person), false)}<section class="card list">${chart}</section>${disc()}`,
  };
};

/** Birth date by both calendars, time and place. */
function birthLine(person: Person, { solar, lunar, city }: PersonChart): string {
  const { form } = UI;
  const month = lunar.leap ? `${form.leap} ${lunar.m}` : lunar.m;
  return [`${form.solar} ${dotted(solar)}`, `${form.lunar} ${month}.${lunar.d}`, timeLabel(person), city.name].join(
    ' · ',
  );
}

/** Where the chart hangs on a minute or on a school's rule. */
function notesOf({ warnings, ziAlt }: PersonChart): string[] {
  const notes = warnings.map(code => UI.warnings[code]);
  return ziAlt ? [...notes, UI.ziAlt(ziAlt.rd, ziAlt.hj, ziAlt.rule)] : notes;
}

function chartCard(person: Person, chart: PersonChart): Html {
  const { minutes, time } = sunTime(chart);
  const notes = notesOf(chart);
  const addTime = isOwn(person) ? `#person-${person.id}` : '';
  return html`<section class="card">
    <div class="head"><h2>${UI.sajuTitle(person.name)}</h2><button class="tourbtn" data-act="sajutour">${L.TOUR.again}</button></div>
    <p class="meta">${birthLine(person, chart)}</p>
    ${minutes !== 0 && html`<p class="meta">${UI.correction(minutes, time)}</p>`}
    ${pillarsCard(chart, { taps: true, addTime })}
    ${notes.length > 0 && html`<ul class="notes">${listItems(notes)}</ul>`}
    <p class="taphint">${ic('light_bulb', 'xs')}<span>${L.LEARN.tapHint} <a href="#learn">${L.LEARN.tapHintMore} ›</a></span></p>
    ${trustLine()}</section>`;
}

function dayMasterCard({ pillars }: PersonChart): Html {
  const { stem } = pillars.day;
  return html`<section class="card"><h2>${UI.dayMasterTitle}</h2>
    ${portrait(stem, `${stemEl(stem)} · ${L.DAY_MASTER[stem]!.image}`)}</section>`;
}

/** Animal and sun sign. People count the animal by another new year than a chart does: both are told where they differ. */
function signsCard({ pillars, solar, lunar, sunSign }: PersonChart): Html {
  const { branch } = pillars.year;
  const animal = NAMES.animals[branch]!;
  const usual = NAMES.animals[yearPillarOf(LANG() === 'ja' ? solar.y : lunar.y).branch]!;
  return html`<section class="card duo">
    <div>${ic(ANIMAL_ICON[branch]!, 'q')}<h3>${UI.ttiTitle}</h3><p>${UI.ttiLine(animal, usual === animal ? undefined : usual)}</p>
      <p class="fine">${UI.ttiNote}</p></div>
    <div>${ic('milky_way', 'q')}<h3>${UI.quick.star}</h3><p>${NAMES.signSymbols[sunSign]} ${NAMES.signs[sunSign]}</p>
      <p class="fine">${NAMES.signDates[sunSign]}</p></div></section>`;
}
