import type { NatalChart } from '../../natal.ts';
import { MENU_DEF2, mic } from '../home/menu.ts';
import { type Html, html, later } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import type { Tap, ViewResult } from '../shell/owner.ts';
import { $, show } from '../shell/page.ts';
import { ARROW, apart, disc, naming } from '../shell/parts.ts';
import { type Person, someone } from '../shell/person.ts';
import { render } from '../shell/router.ts';
import { screenSignal } from '../shell/screen.ts';
import { openSheet } from '../shell/sheet.ts';
import { aspectRows, balanceCard, big3Card, housesCard, planetsCard } from './cards.ts';
import { birthLine, natalLast, natalMod, natalOf } from './chart.ts';
import { glyph, signLabel } from './symbols.ts';
import { natalTexts, signTexts } from './texts.ts';
import { natalWheel, pressPlanet, wheelLegend } from './wheel.ts';

const COMING = ['synastry', 'transit', 'astroyear', 'astromission', 'astroai'] as const;

function comingCard(): Html {
  const menu = MENU_DEF2();
  const link = (key: (typeof COMING)[number]): Html =>
    html`<a class="row" href="#soon-${key}">${mic(key, menu.get(key)![0])}<span>
      <b>${L.MENU_ASTRO[key]} <em class="tag">${L.ALLP.soon}</em></b><small>${L.SOON_ASTRO[key][1]}</small></span>${ARROW}</a>`;
  return html`<section class="card list"><h2>${natalTexts().ASTRO.sec.next}</h2>${COMING.map(link)}</section>`;
}

function natalHtml(chart: NatalChart, person: Person): Html {
  const { ASTRO } = natalTexts();
  return html`<section class="card as-sky"><h2>✦ ${naming(ASTRO.head, person)} ✦</h2>
      <p class="meta">${apart(birthLine(person))}</p><p class="fine">${ASTRO.lead}</p>
      ${natalWheel(chart)}${wheelLegend()}<p class="fine">${ASTRO.tapHint}</p></section>
    ${person.timeUnknown && html`<p class="when">${ASTRO.timeUnknown}</p>`}
    ${big3Card(chart, true, html`<a class="btn sub wide" href="#big3">${ASTRO.big3More} ›</a>`)}
    ${later(() => [
      planetsCard(chart),
      balanceCard(chart),
      html`<section class="card"><h2>${ASTRO.sec.aspects}</h2>${aspectRows(chart)}</section>`,
      housesCard(chart),
      comingCard(),
      html`<p class="when">${ASTRO.note}</p>${disc()}`,
    ])}`;
}

async function loadCalculator(): Promise<void> {
  const screen = screenSignal();
  try {
    await natalMod.load();
    if (!screen.aborted) render();
  } catch (error) {
    console.error(error);
    const box = $('#natalbox');
    if (box && !screen.aborted) show(box, html`${natalTexts().ASTRO.loadFail}`);
  }
}

export function vNatal(): ViewResult {
  const { title, loading } = natalTexts().ASTRO;
  const person = someone();
  const chart = natalOf(person);
  return {
    back: 'all',
    title,
    html: chart ? natalHtml(chart, person) : html`<p class="fine working" id="natalbox" role="status">${loading}</p>`,
    drawn: () =>
      chart ? document.addEventListener('keydown', pressPlanet, { signal: screenSignal() }) : loadCalculator(),
  };
}

export const natalSheet: Tap = value => {
  if (!natalLast) return;
  const { ASTRO } = natalTexts();
  const body = Number(value);
  const { n, g, what, line } = ASTRO.planets[body]!;
  const { sign, deg, house, retro } = natalLast.P[body]!;
  openSheet(html`<h2>${glyph(g)} ${n} · ${signLabel(sign)} ${ASTRO.deg(deg)}</h2>
    <p class="meta">${[what, ...signTexts().SIGNS[sign]!.keys].join(' · ')}</p>
    <p>${line[sign]}</p>
    ${house && html`<p>${ASTRO.houseLine(what, house, ASTRO.houses[house - 1]!)}</p>`}
    ${retro && html`<p class="tip"><b>${ASTRO.retro}</b>— ${ASTRO.retroWhat}</p>`}
    <h3>${ASTRO.sec.aspects}</h3>${aspectRows(natalLast, body)}`);
};
