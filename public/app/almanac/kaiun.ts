import './look.css';
import { isStrongest, type JpDay, jpDay, KAIUN_TAGS, type KaiunTag } from '../../features.ts';
import { JP } from '../../lang/ja_jp.ts';
import { tagNames } from '../../lang/ja_kaiun.ts';
import { today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { UI } from '../shell/language.ts';
import { gzHanja } from '../shell/names.ts';
import type { ViewResult } from '../shell/owner.ts';
import { apart, disc } from '../shell/parts.ts';
import { someone } from '../shell/person.ts';
import { render } from '../shell/router.ts';
import { dayColor, monthBar, shownMonth } from '../widgets/month.ts';
import { daysOf, type MonthDay } from './days.ts';

const T = JP.kaiun;
const kcal = shownMonth();

type Day = MonthDay & JpDay;

export function vKaiun(): ViewResult {
  const month = kcal.get();
  const person = someone();
  const days = daysOf(month, person.example ? null : person).map(day => ({ ...day, ...jpDay(day) }));
  const strongest = days.filter(({ tags }) => isStrongest(tags));
  const listed = days.filter(({ tags, good }) => tags.length || good);
  return {
    back: 'all',
    title: T.title,
    html: html`<p class="fine">${T.lead}</p>${todayBox()}
      ${monthBar(month, step => html`data-act="kaiunmv" data-d="${step}"`, [T.prev, T.next])}
      <section class="card al-best"><h2>🌟 ${T.bestT}</h2>${strongest.length ? strongest.map(bestLine) : html`<p>${T.bestNone}</p>`}</section>
      <section class="card"><h2>${T.listT(month.y, month.m)}</h2>${listed.length ? listed.map(dayRow) : html`<p>${T.none}</p>`}</section>
      <section class="card al-tags">${KAIUN_TAGS.map(tag => html`<p>${chip(tag)} ${T.tags[tag][1]}</p>`)}<p class="fine">${T.mineNote}</p></section>
      <p class="fine">${T.how}</p><p class="fine">${T.note}</p>${disc()}`,
  };
}

const chip = (tag: KaiunTag): Html => html`<em class="tag al-tag ${tag}">${T.tags[tag][0]}</em>`;
const pillarAndRoku = ({ g, roku }: JpDay): string => `${gzHanja(g)} · ${T.roku[roku]}`;

function todayBox(): Html {
  const date = today();
  const day = jpDay(date);
  return html`<section class="card al-today">
    <h2>${apart(`${T.todayT} · ${T.dayLine(date.m, date.d, UI.weekdays[date.wd]!)} · ${pillarAndRoku(day)}`)}</h2>
    ${day.tags.length ? html`<p class="say">✨ ${T.todayIs(tagNames(day.tags))}</p>` : html`<p>${T.todayNone}</p>`}
    ${day.tags.map(tag => html`<p><b>${T.tags[tag][0]}</b> — ${T.tags[tag][1]}</p>`)}</section>`;
}

const bestLine = ({ m, d, wd, tags, good }: Day): Html =>
  html`<p><b>${apart(T.bestLine(m, d, UI.weekdays[wd]!, tagNames(tags)) + (good ? ' · ' : ''))}</b>${good && html`<small class="part">★ ${T.mine}</small>`}</p>`;

const dayRow = (day: Day): Html =>
  html`<div class="gd al-day" ${day.isToday && html`aria-current="date"`}>
    <time class="${dayColor(day.wd)}"><b>${day.d}</b>${UI.weekdays[day.wd]}</time>
    <div><p class="chips">${day.tags.map(chip)}${day.good && html`<em class="tag new">★ ${T.mine}</em>`}</p>
      <small>${pillarAndRoku(day)}</small></div></div>`;

export function turnKaiun(_: string, arrow: HTMLElement): void {
  kcal.turn(Number(arrow.dataset.d));
  render();
}
