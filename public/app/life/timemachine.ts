import { yearPillarOf } from '../../engine/manse.ts';
import { daeunAt, daeunStart, type PeriodFortune } from '../../fortune.ts';
import { entriesOf, jDraft, type Kind, newestFirst } from '../journal/entries.ts';
import { jEntry } from '../journal/entry.ts';
import { iso, today } from '../shell/date.ts';
import { type Html, html, later } from '../shell/html.ts';
import { FMT, L, NAMES, sentences, UI } from '../shell/language.ts';
import { godBoth, gzBoth, gzHanja, gzRead } from '../shell/names.ts';
import type { ViewResult } from '../shell/owner.ts';
import { choice, disc } from '../shell/parts.ts';
import { dayOf, fortuneOf, type Person, sajuOf, someone } from '../shell/person.ts';
import { go, render } from '../shell/router.ts';
import { yearNote } from '../widgets/period.ts';
import { ring } from '../widgets/ring.ts';
import { LIFE_SERIES } from './flow.ts';

/** As far back and ahead, but never to before the birth. */
const YEARS = 10;
/** Of a year's journal entries, the newest. */
const SHOWN = 5;

/** The chosen year. */
let tmYear = 0;

/** The years on offer around the current one. */
function tmYears(born: number, thisYear: number): number[] {
  const first = Math.max(born, thisYear - YEARS);
  return Array.from({ length: thisYear + YEARS - first + 1 }, (_, i) => first + i);
}

export function vTimemachine(): ViewResult {
  const { title, lead } = L.TM;
  const person = someone();
  const thisYear = dayOf(today()).sajuYear;
  const years = tmYears(sajuOf(person).solar.y, thisYear);
  // Before the start of spring somebody may be born in a year that hasn't begun.
  if (!years.includes(tmYear)) tmYear = Math.max(years[0]!, thisYear);
  const fortune = fortuneOf(person, yearPillarOf(tmYear));
  return {
    back: 'saju',
    title,
    html: html`<p class="fine">${sentences(lead, yearNote())}</p>
      <div class="strip years">${years.map(year => yearButton(person, year, thisYear))}</div>
      ${yearCard(person, fortune, Math.sign(tmYear - thisYear))}${seriesCard(fortune)}
      ${later(() => entriesCard(person, tmYear > thisYear))}${disc()}`,
  };
}

function yearButton(person: Person, year: number, thisYear: number): Html {
  const { score, level } = fortuneOf(person, yearPillarOf(year)).cats.total;
  const now = year === thisYear;
  const label = now ? L.TM.thisYear : FMT.age(year - sajuOf(person).solar.y);
  const inside = html`<small>${label}</small><b>${year}</b><span class="${level}">${score}</span>`;
  return choice(html`data-tmy="${year}"`, inside, year === tmYear, now ? 'now' : '');
}

/** What the chosen year brings; `side` tells whether it is past, current or to come. */
function yearCard(person: Person, { god, score }: PeriodFortune, side: number): Html {
  const { yearLine, daeunAt: then, before, past, thisYear, future } = L.TM;
  const chart = sajuOf(person);
  const pillar = yearPillarOf(tmYear);
  const age = tmYear - chart.solar.y;
  const luck = daeunAt(chart, daeunStart(chart, person.gender), age);
  const line = [
    yearLine(tmYear, gzHanja(pillar), gzRead(pillar), NAMES.animals[pillar.branch]!, age),
    luck && (luck.k ? then(gzHanja(luck.pil), gzRead(luck.pil)) : before),
  ];
  const { title, text, tip } = L.YEAR[god];
  return html`<article class="card fort"><p class="meta">${line.filter(Boolean).join(' · ')}</p>
    <div class="fort-t">${ring(score)}<div><small>${[past, thisYear, future][side + 1]} · ${UI.scoreWord(score)}</small>
      <h2 class="say">${title}</h2></div></div>
    <p>${text}</p><p class="tip"><b>${UI.advice}</b> ${tip}</p>
    <p class="fine">${UI.relation(gzBoth(pillar), godBoth(god))}</p></article>`;
}

const seriesCard = ({ cats }: PeriodFortune): Html =>
  html`<section class="card"><h2>${L.TM.cats}</h2><div class="bars">${LIFE_SERIES.map(
    series => html`<div class="bar" style="--el-fill:var(--${series})"><small>${L.LIFE.series[series]}</small>
      <span class="track"><i style="inline-size:${cats[series].score}%"></i></span><span>${cats[series].score}</span></div>`,
  )}</div></section>`;

/** What the person wrote about the chosen calendar year. */
function entriesCard(person: Person, ahead: boolean): Html {
  const { myRecords, noRecords, addGoal, addPast } = L.TM;
  const entries = newestFirst(entriesOf(person).filter(({ date }) => date.startsWith(`${tmYear}-`)));
  return html`<section class="card"><h2>${myRecords(entries.length)}</h2>
    ${entries.slice(0, SHOWN).map(jEntry)}${!entries.length && html`<p class="fine">${noRecords}</p>`}
    <button class="btn sub wide" data-jgo="${ahead ? 'goal' : 'event'}">${ahead ? addGoal : addPast}</button></section>`;
}

/* --- what its controls do --- */

export function travel(year: string): void {
  tmYear = Number(year);
  render();
}

/** Opens the journal for today, or for the same day of the chosen year; every month has a 28th. */
export function writeThen(kind: string): void {
  const now = today();
  const date = tmYear === dayOf(now).sajuYear ? now : { y: tmYear, m: now.m, d: Math.min(now.d, 28) };
  Object.assign(jDraft, { kind: kind as Kind, date: iso(date) });
  go('journal');
}
