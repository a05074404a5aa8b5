import { CONFIG } from '../../config.ts';
import { sum } from '../../tally.ts';
import { fromIso, iso, today } from '../shell/date.ts';
import { type Html, html, later } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { L, UI } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { apart, disc } from '../shell/parts.ts';
import { data } from '../shell/state.ts';
import { streak } from '../shell/visits.ts';
import { kongOf } from './kong.ts';

const SHOWN = 12;

export function vKong(): ViewResult {
  const { pageT, totalT, todayT, streakT, weekT, lead, leadFree, howT, how } = L.KONG;
  const { n, log } = kongOf();
  const date = iso(today());
  const gain = sum(log.map(credit => (credit.d === date ? credit.n : 0)));
  return {
    back: 'home',
    title: pageT,
    html: html`<section class="card beans">${ic('beans', 'm')}<p class="score"><b>${n}</b></p><h2>${totalT}</h2>
        <p class="fine">${todayT} +${gain} · ${streakT(streak())}</p></section>
      <section class="card"><h2>${weekT}</h2><ol class="week">${[-6, -5, -4, -3, -2, -1, 0].map(weekDay)}</ol>
        <p class="fine">${CONFIG.NO_PAY ? leadFree : lead}</p></section>
      <section class="card list"><h2>${howT}</h2>${how.map(([title, when, beans]) => credit(title, when, beans))}</section>
      ${later(() => [useCard(), logCard(), disc()])}`,
  };
}

function useCard(): Html {
  const { useT, use } = L.KONG;
  return html`<section class="card list"><h2>${useT}</h2>${(CONFIG.NO_PAY ? use.slice(0, 1) : use).map(
    ([emoji, title, text]) =>
      html`<div class="row"><i class="emoji">${emoji}</i><span><b>${title}</b><small>${apart(text)}</small></span></div>`,
  )}</section>`;
}

function logCard(): Html {
  const { logT, logK, none } = L.KONG;
  const credits = kongOf().log.slice(0, SHOWN);
  return html`<section class="card list"><h2>${logT}</h2>
    ${credits.map(({ k, d, n }) => credit(logK[k] ?? k, shortDate(d), n))}${!credits.length && html`<p>${none}</p>`}</section>`;
}

function weekDay(offset: number): Html {
  const day = today(offset);
  const here = data.visits.includes(iso(day));
  return html`<li class="${here && 'on'}" ${!offset && html`aria-current="date"`}><small>${UI.weekdays[day.wd]}</small><b>${here ? ic('beans', 'xs2') : day.d}</b></li>`;
}

function shortDate(date: string): string {
  const { m, d, wd } = fromIso(date);
  return UI.daySheet(m, d, UI.weekdays[wd]!);
}

const credit = (title: string, sub: string, beans: number): Html =>
  html`<div class="row credit"><span><b>${title}</b><small>${sub}</small></span><b class="plus">+${beans}</b></div>`;
