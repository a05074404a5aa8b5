import { LEVELS } from '../../fortune.ts';
import { iso, today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { picture } from '../shell/icons.ts';
import { L, UI } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { dayMark, disc } from '../shell/parts.ts';
import { type HitStats, hitStats, hitsOf } from './hits.ts';

const SHOWN = 14;

export function vHits(): ViewResult {
  const { pageT, lead, none, note } = L.HOME4;
  const stats = hitStats();
  return {
    back: 'home',
    title: pageT,
    html: html`<section class="card dawn hithero"><span class="sun">${picture('menu/hit_badge.png', 88)}</span><p>${lead}</p></section>
      ${stats.n ? figures(stats) : html`<p class="card">${none}</p>`}${lastDays()}
      <p class="fine">${note}</p>${disc()}`,
  };
}

function figures({ n, rate, streak, tone }: HitStats): Html {
  const { rateT, daysT, days, streakT, toneT, tones, toneRate } = L.HOME4;
  return html`<dl class="card trio"><div><dt>${rateT}</dt><dd>${rate}%</dd></div><div><dt>${daysT}</dt><dd>${days(n)}</dd></div>
      <div><dt>${streakT}</dt><dd>${days(streak)}</dd></div></dl>
    <section class="card"><h2>${toneT}</h2>${tone.map(
      (part, kind) =>
        html`<p class="pair">${tones[kind]}<em class="lv ${LEVELS[kind]}">${toneRate(part.p, part.n)}</em></p>`,
    )}</section>`;
}

const lastDays = (): Html =>
  html`<section class="card hitlog"><div class="head"><h2>${L.HOME4.lastT}</h2></div>${Array.from({ length: SHOWN }, (_, i) => dayRow(-1 - i))}</section>`;

function dayRow(offset: number): Html {
  const day = today(offset);
  const hit = hitsOf()[iso(day)];
  const { marks, empty } = L.HOME4;
  return html`<div class="gd ${!hit && 'open'}">${dayMark(day)}<span>${
    hit ? [hit.s + UI.points, L.DAY[hit.g]?.title].filter(Boolean).join(' · ') : empty
  }</span><span>${hit && marks[hit.v]}</span></div>`;
}
