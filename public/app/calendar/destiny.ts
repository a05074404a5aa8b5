import './look.css';
import { type Category, LEVELS } from '../../fortune.ts';
import { ranked } from '../../tally.ts';
import { ALARM_IDS, type Alarm, alarmSwitch, MORNING, onTime, setAlarm, showAlarm } from '../shell/alarms.ts';
import type { DeviceDate } from '../shell/date.ts';
import { type Html, html, later } from '../shell/html.ts';
import { CAT_ICON, ic } from '../shell/icons.ts';
import { L, UI } from '../shell/language.ts';
import { gzBoth } from '../shell/names.ts';
import type { ViewResult } from '../shell/owner.ts';
import { choice, dayMark, disc, row, ticked } from '../shell/parts.ts';
import { dayOf, someone } from '../shell/person.ts';
import { render } from '../shell/router.ts';
import { openSheet } from '../shell/sheet.ts';
import { data } from '../shell/state.ts';
import { weeks } from '../widgets/month.ts';
import { ring } from '../widgets/ring.ts';
import { bestDays, careDays, type DestinyDay, destinyDays } from './days.ts';

declare module '../shell/state.ts' {
  interface Settings {
    /** The category whose good days were armed last. */
    destNotify?: Category | null;
  }
}

let destCat: Category = 'total';

/** As they stand on the page, so that a tap after midnight still opens the day that it hit. */
let shown: DestinyDay[] = [];

export function vDestiny(): ViewResult {
  const { title, lead, cats, legend, best } = L.DESTINY;
  shown = destinyDays(someone(), destCat);
  const tops = bestDays(shown);
  return {
    back: 'home',
    title,
    html: html`<p class="fine">${lead}</p><div class="strip">${cats.map(catChip)}</div>
      <section class="card dest">${weeks(
        shown[0]!.t.wd,
        shown.map(day => cell(day, tops.includes(day))),
      )}
        <p class="chips">${LEVELS.map(level => html`<em class="lv ${level}">${legend[level]}</em>`)}</p></section>
      <section class="card"><h2>${best} · ${L.CAT_NAMES[destCat]}</h2>
        ${tops.map(day => dayRow(day, html`<b class="say">${L.DAY[day.f.god].title}</b>`))}
        ${later(carefulRows)}</section>${later(offers)}${disc()}`,
    drawn: () => showAlarm(dayAlarm()),
  };
}

function carefulRows(): Html {
  const days = careDays(shown);
  return html`<h2>${L.DESTINY.care}</h2>
    ${days.map(day => dayRow(day, html`<span>${L.DAY[day.f.god].tip}</span>`))}${!days.length && html`<p>${L.DESTINY.none}</p>`}`;
}

const offers = (): Html =>
  html`<section class="card list">${alarmSwitch(dayAlarm(), L.DESTINY.notify)}
    ${row({ route: 'premium', icon: 'gem_stone', title: UI.menu.premium, sub: L.DESTINY.premium })}</section>`;

const catChip = (cat: Category): Html =>
  choice(html`data-dcat="${cat}"`, html`${ic(CAT_ICON[cat], 'xs')}${L.CAT_SHORT[cat]}`, cat === destCat, 'chip');

const dayTitle = ({ m, d, wd }: DeviceDate): string => L.DESTINY.dayTitle(m, d, UI.weekdays[wd]!);

function cell({ t, i, score, level }: DestinyDay, best: boolean): Html {
  const withMonth = !i || t.d === 1;
  const date = withMonth ? `${t.m}/${t.d}` : t.d;
  const heard = `${date} ${score} ${UI.points} ${L.DESTINY.legend[level]}`;
  return html`<button class="${level} ${best && 'best'}" data-dday="${i}" aria-label="${heard}" ${!i && html`aria-current="date"`}><b class="${withMonth && 'md'}">${date}</b> ${score}</button>`;
}

const dayRow = ({ t, i, score }: DestinyDay, text: Html): Html =>
  html`<button class="gd" data-dday="${i}">${dayMark(t)}${text}<span>${score}<small>${UI.points}</small></span></button>`;

/* --- what its controls do --- */

export function chooseCat(cat: string): void {
  destCat = cat as Category;
  render();
}

export function destDaySheet(day: string): void {
  const { t, score, level, f } = shown[Number(day)]!;
  const { title, text } = L.DAY[f.god];
  const lines = destCat !== 'total' && L.LUCK[destCat];
  openSheet(html`<h2>${dayTitle(t)}</h2><p class="fine">${gzBoth(dayOf(t).pillars.day)}</p>
    <div class="fort-t">${ring(score, 88)}<div><em class="lv ${level}">${L.CAT_NAMES[destCat]} · ${UI.levels[level]}</em>
      <h3 class="say">${title}</h3></div></div>
    <p>${lines ? lines[level][f.pick] : text}</p>
    ${lines && html`<p class="tip"><b>${UI.advice}</b> ${lines.tip[level]}</p>`}`);
}

/* --- notifications --- */

export const switchDayAlarm = (field: HTMLElement): Promise<void> => setAlarm(dayAlarm(), ticked(field));

/** The best coming days of the category that is chosen now. Today's morning may be over, so they begin tomorrow. */
function dayAlarm(): Alarm {
  const cat = destCat;
  return {
    id: 's-dest',
    ids: ALARM_IDS.goodDays,
    hint: () => L.DESTINY.notifySub,
    // When the phone answers, another category may be on the screen.
    on: () => data.settings.destNotify === destCat,
    file(armed) {
      data.settings.destNotify = armed ? cat : null;
    },
    fresh() {
      const coming = ranked(destinyDays(someone(), cat).slice(1), ({ score }) => score);
      return ALARM_IDS.goodDays.map((id, rank) => {
        const { t, score, f } = coming[rank]!;
        return {
          id,
          title: L.DESTINY.notifyTitle,
          body: L.DESTINY.notifyBody(L.CAT_NAMES[cat], score, L.DAY[f.god].title),
          schedule: onTime(new Date(t.y, t.m - 1, t.d, MORNING)),
        };
      });
    },
    news: armed => (armed === null ? L.DESTINY.notifyOff : L.DESTINY.notifyOn(armed)),
  };
}
