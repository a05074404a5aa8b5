import { computeSaju, mod } from '../../engine/manse.ts';
import { clock } from '../shell/date.ts';
import { esc, type Html, html, later, raw } from '../shell/html.ts';
import { FMT, L, UI } from '../shell/language.ts';
import { gzBoth } from '../shell/names.ts';
import type { View } from '../shell/owner.ts';
import { isOwn, type Person, type PersonChart, sajuOf, someone } from '../shell/person.ts';
import { sunTime } from './sun.ts';

/** Why the calculation is precise: for the person's own chart, then in general. */
export const vWhy: View = () => {
  const { TRUST } = L;
  return {
    back: 'saju',
    title: TRUST.title,
    html: html`<section class="card why"><span>🛰️</span><h2>${raw(TRUST.h)}</h2><p>${TRUST.lead}</p>
        <p class="chips">${TRUST.badges.map(badge => html`<span class="tag">${badge}</span>`)}</p></section>
      ${personCard(someone())}${later(inGeneral)}`,
  };
};

function inGeneral(): Html {
  const { cmpT, cmpA, cmpB, cmp, cmpNote, why, srcT, src, srcNote, limit } = L.TRUST;
  return html`<section class="card"><h2>${cmpT}</h2>
      <table class="cmp"><thead><tr><td></td><th>${cmpA}</th><th>${cmpB}</th></tr></thead>
        <tbody>${cmp.map(([what, usual, ours]) => html`<tr><th>${what}</th><td>${usual}</td><td>${ours}</td></tr>`)}</tbody></table>
      <p class="fine">${cmpNote}</p></section>
    ${why.map(
      ([title, tag, text], i) =>
        html`<section class="card"><small class="fine">${i + 1} · ${tag}</small><h2>${title}</h2><p>${text}</p></section>`,
    )}
    <section class="card facts"><h2>${srcT}</h2>
      <ul>${src.map(([name, text]) => html`<li><b>${name}</b>${text}</li>`)}</ul><p class="fine">${srcNote}</p></section>
    <section class="card"><p>${limit}</p></section>`;
}

const personCard = (person: Person): Html =>
  html`<section class="card facts"><h2>${L.TRUST.meT(FMT.hon(person.name))}</h2>
    <ul>${whyMine(sajuOf(person)).map(fact => html`<li>${raw(fact)}</li>`)}</ul>
    ${isOwn(person) && html`<a class="btn sub wide" href="#saju">${UI.sajuTitle(person.name)} ›</a>`}</section>`;

/** How a chart was set, fact by fact, as markup. */
export function whyMine(chart: PersonChart): string[] {
  const { me } = L.TRUST;
  if (chart.localSolarTime) return [...clockFacts(chart), resultFact(chart), termFact(chart)];
  return chart.warnings.some(code => code.endsWith('change_on_this_day')) ? [me.unknown, me.jeolDay] : [me.unknown];
}

const KOREAN_STANDARD_TIME = 9 * 3600;

/** From the clock on the wall to the sun over the birthplace. */
function clockFacts(chart: PersonChart): string[] {
  const { me } = L.TRUST;
  const { solar, utcOffset, dst, city, options } = chart;
  const { minutes, time } = sunTime(chart);
  const behind = city.tz === 'Asia/Seoul' ? Math.round((KOREAN_STANDARD_TIME - (utcOffset - dst)) / 60) : 0;
  return [
    options.timeRule !== 'clock' &&
      minutes !== 0 &&
      me.place(esc(city.name), clock(solar.h!, solar.mi!), time, minutes),
    dst !== 0 && me.dst,
    behind !== 0 && me.std(behind),
  ].filter(fact => fact !== false);
}

/** What the corrections change: most calendars take the clock, summer time included, for the sun. */
function resultFact({ pillars, solar, localSolarTime, utcOffset, options }: PersonChart): string {
  const { me } = L.TRUST;
  const { ziRule, lon } = options;
  const tz = { offsetMinutes: Math.round(utcOffset / 60) };
  const plain = computeSaju({ ...solar, tz, lon, ziRule, timeRule: 'clock' }).pillars;
  const sameDay = plain.day.idx === pillars.day.idx;
  if (!sameDay || plain.hour!.idx !== pillars.hour!.idx) {
    return me.diff(
      gzBoth(plain.hour!),
      gzBoth(pillars.hour!),
      sameDay ? undefined : [gzBoth(plain.day), gzBoth(pillars.day)],
    );
  }
  // The hour pillar changes at every odd hour of the sun.
  const since = mod(60 * localSolarTime!.h + localSolarTime!.mi - 60, 120);
  return me.same(gzBoth(pillars.hour!), Math.min(since, 120 - since));
}

/** How far the birth lies from a change of the month pillar. */
function termFact({ utc, prevJeol, nextJeol }: PersonChart): string {
  const { me } = L.TRUST;
  const minutes = Math.floor(Math.min(utc - prevJeol.utc, nextJeol.utc - utc) / 60);
  return minutes < 1440 ? me.jeolNear(Math.floor(minutes / 60), minutes % 60) : me.jeolFar(Math.floor(minutes / 1440));
}
