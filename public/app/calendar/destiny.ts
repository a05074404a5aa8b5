import type { Category, CategoryScore, PeriodFortune } from '../../fortune.ts';
import { ring } from '../saju/widgets.ts';
import { type DeviceDate, today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { CAT_ICON, ic } from '../shell/icons.ts';
import { L, UI } from '../shell/language.ts';
import { gzBoth } from '../shell/names.ts';
import type { ViewResult } from '../shell/owner.ts';
import { disc, phoneSwitch, row } from '../shell/parts.ts';
import { dayOf, fortuneOf, type Person, someone } from '../shell/person.ts';
import { canNotify } from '../shell/phone.ts';
import { render } from '../shell/router.ts';
import { openSheet } from '../shell/sheet.ts';
import { data } from '../shell/state.ts';
import { weeks } from './grid.ts';

/* --- thirty days of one category --- */

export interface DestinyDay extends CategoryScore {
  t: DeviceDate;
  /** Days from today. */
  i: number;
  f: PeriodFortune;
}

const LENGTH = 30;

export const destinyDays = (person: Person, cat: Category): DestinyDay[] =>
  Array.from({ length: LENGTH }, (_, i) => {
    const t = today(i);
    const f = fortuneOf(person, dayOf(t).pillars.day);
    return { t, i, f, ...f.cats[cat] };
  });

/** The best first; of equal days the earlier one. */
export const ranked = (days: readonly DestinyDay[]): DestinyDay[] => days.toSorted((a, b) => b.score - a.score);

const byDate = (days: DestinyDay[]): DestinyDay[] => days.sort((a, b) => a.i - b.i);

export const bestDays = (days: readonly DestinyDay[]): DestinyDay[] => byDate(ranked(days).slice(0, 3));

export function careDays(days: readonly DestinyDay[]): DestinyDay[] {
  const careful = days.filter(({ level }) => level === 'caution');
  return byDate(careful.sort((a, b) => a.score - b.score).slice(0, 2));
}

/* --- the screen --- */

export let destCat: Category = 'total';

/** As they stand on the page, so that a tap after midnight still opens the day that it hit. */
let shown: DestinyDay[] = [];

export function vDestiny(): ViewResult {
  const { title, lead, cats, legend, best, care, none, notify, notifySub, premium } = L.DESTINY;
  shown = destinyDays(someone(), destCat);
  const careful = careDays(shown);
  return {
    back: 'home',
    title,
    html: html`<p class="fine">${lead}</p>
      <div class="strip">${cats.map(
        cat =>
          html`<button class="chip ${cat === destCat && 'on'}" data-dcat="${cat}" aria-pressed="${String(cat === destCat)}">${ic(CAT_ICON[cat], 'xs')}${L.CAT_SHORT[cat]}</button>`,
      )}</div>
      <section class="card dest">${weeks(shown[0]!.t.wd, shown.map(cell))}
        <p class="chips">${(['good', 'normal', 'caution'] as const).map(
          level => html`<em class="lv ${level}">${legend[level]}</em>`,
        )}</p></section>
      <section class="card"><h2>${best} · ${L.CAT_NAMES[destCat]}</h2>
        ${bestDays(shown).map(day => dayRow(day, html`<b class="say">${L.DAY[day.f.god].title}</b>`))}
        <h2>${care}</h2>
        ${careful.map(day => dayRow(day, html`<span>${L.DAY[day.f.god].tip}</span>`))}${!careful.length && html`<p>${none}</p>`}</section>
      <section class="card list">
        ${phoneSwitch('s-dest', data.settings.destNotify === destCat, {
          icon: 'bell',
          title: notify,
          sub: canNotify() ? notifySub : UI.notifyWebOnly,
        })}
        ${row({ route: 'premium', icon: 'gem_stone', title: UI.menu.premium, sub: premium })}</section>${disc()}`,
  };
}

const dayTitle = ({ m, d, wd }: DeviceDate): string => L.DESTINY.dayTitle(m, d, UI.weekdays[wd]!);

function cell({ t, i, score, level }: DestinyDay): Html {
  const label = `${dayTitle(t)} ${score}${UI.points} ${L.DESTINY.legend[level]}`;
  const date = i === 0 || t.d === 1 ? html`<b class="md">${t.m}/${t.d}</b>` : html`<b>${t.d}</b>`;
  return html`<button class="${level}" data-dday="${i}" ${!i && html`aria-current="date"`} aria-label="${label}">${date}${score}</button>`;
}

const dayRow = ({ t, i, score }: DestinyDay, text: Html): Html =>
  html`<button class="gd" data-dday="${i}"><time><b>${t.m}.${t.d}</b>${UI.weekdays[t.wd]}</time>${text}<span>${score}<small>${UI.points}</small></span></button>`;

/* --- what its controls do --- */

export function chooseCat(cat: string): void {
  destCat = cat as Category;
  render();
}

export function destDaySheet(i: number): void {
  const { t, score, level, f } = shown[i]!;
  const { title, text } = L.DAY[f.god];
  const lines = destCat !== 'total' && L.LUCK[destCat];
  openSheet(html`<h2>${dayTitle(t)}</h2><p class="fine">${gzBoth(dayOf(t).pillars.day)}</p>
    <div class="fort-t">${ring(score, 88)}<div><em class="lv ${level}">${L.CAT_NAMES[destCat]} · ${UI.levels[level]}</em>
      <h3 class="say">${title}</h3></div></div>
    <p>${lines ? lines[level][f.pick] : text}</p>
    ${lines && html`<p class="tip"><b>${UI.advice}</b> ${lines.tip[level]}</p>`}`);
}
