import './look.css';
import { BRANCH_HANJA } from '../../engine/manse.ts';
import { tenchuOf, tenchuYears } from '../../features.ts';
import { JP } from '../../lang/ja_jp.ts';
import { today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { UI } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { disc, naming } from '../shell/parts.ts';
import { dayOf, sajuOf, someone } from '../shell/person.ts';
import { learn } from '../study/texts.ts';
import { bullets } from '../widgets/duo.ts';

const T = JP.tenchu;

export function vTenchu(): ViewResult {
  const person = someone();
  const chart = sajuOf(person);
  const pair = tenchuOf(chart);
  const [first, second] = pair;
  const { sajuYear } = dayOf(today());
  const { now, next } = tenchuYears(pair, sajuYear);
  const month = (branch: number): Html =>
    html`<p>${T.monthLine(BRANCH_HANJA[branch]!, learn().BRANCH_MONTH[branch]!)}</p>`;
  return {
    back: 'all',
    title: T.title,
    html: html`<p class="fine">${T.lead}</p>
      <section class="card"><h2>${naming(T.typeT, person)}</h2>
        <p class="say al-name">${T.typeName(BRANCH_HANJA[first]!, BRANCH_HANJA[second]!)}</p>
        <p class="meta">${T.from(chart.hanja.day)}</p><p>${T.types[first / 2]}</p></section>
      <section class="card"><h2>${T.yearT}</h2>
        ${now && html`<p><b>${T.yearNow(sajuYear)}</b>${T.yearPair(...now)}</p>`}
        <p>${T.yearNext(...next)}</p><p class="fine">${T.yearNote}</p></section>
      <section class="card"><h2>${T.monthT}</h2>${pair.map(month)}</section>
      <section class="card"><h2>${T.dayT}</h2>${comingDays(pair)}</section>
      <section class="card"><h2>${T.tipsT}</h2>${bullets(T.tips)}</section>
      <p class="fine">${T.note}</p>${disc()}`,
  };
}

/** Among today and the thirty days after it. Each branch comes round in twelve, so there always are some. */
function comingDays(branches: number[]): Html {
  const days = Array.from({ length: 31 }, (_, i) => today(i)).filter(day =>
    branches.includes(dayOf(day).pillars.day.branch),
  );
  return html`<p class="chips al-chips">${days.map(
    day =>
      html`<span class="tag">${JP.kaiun.dayLine(day.m, day.d, UI.weekdays[day.wd]!)}${dayOf(day).hanja.day}</span>`,
  )}</p>`;
}
