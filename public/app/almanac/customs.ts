import './look.css';
import { type Direction, directionOf, type SonDay, samjae, sonDays } from '../../features.ts';
import { today, weekday } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { ANIMAL_ICON, ic } from '../shell/icons.ts';
import { L, NAMES, UI } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { dayMark, disc } from '../shell/parts.ts';
import { dayOf, goodDays, sajuOf, someone } from '../shell/person.ts';
import { render } from '../shell/router.ts';
import { monthBar, shownMonth } from '../widgets/month.ts';
import { customTexts } from './texts.ts';

// Three Korean customs. Their year is the saju year, which turns at the start of spring.

const bySentence = (text: string): Html[] => text.split(/(?<=\. |。)/).map(sentence => html`<span>${sentence}</span>`);

export function vSamjae(): ViewResult {
  const { title, stage, stageText, now, none, table } = customTexts().SAMJAE;
  const { sajuYear, pillars, hanja } = dayOf(today());
  const born = sajuOf(someone()).pillars.year.branch;
  const mine = samjae(born, pillars.year.branch);
  const next = sajuYear + mine.yearsUntil;
  const animalRow = (animal: string, branch: number): Html => {
    const name = stage[samjae(branch, pillars.year.branch).stage];
    return html`<li>${ic(ANIMAL_ICON[branch]!, 'c')}<span>${animal} ${branch === born && html`<em class="tag new">${UI.mine}</em>`}</span>
      <em class="${name ? 'lv caution' : 'fine'}">${name ?? '—'}</em></li>`;
  };
  return {
    back: 'all',
    title,
    html: html`<section class="card al-verdict">${ic('fire', 'm')}${
      mine.stage < 0
        ? html`<h2>${bySentence(none(next, next + 2))}</h2>`
        : html`<h2>${now(stage[mine.stage]!)}</h2><p>${stageText[mine.stage]}</p>`
    }</section>
      <section class="card"><h2>${table} (${sajuYear} ${hanja.year})</h2><ul class="al-animals">${NAMES.animals.map(animalRow)}</ul></section>
      <p class="fine">${L.SAMJAE.note}</p>${disc()}`,
  };
}

export function vDirection(): ViewResult {
  const { DIRECTION } = customTexts();
  const { title, dirs, line, advice, note } = DIRECTION;
  const { sajuYear, pillars, hanja } = dayOf(today());
  const seats = directionOf(pillars.year.branch);
  const point = (direction: Direction): Html => {
    const here = (['daejang', 'samsal'] as const).filter(spirit => seats[spirit] === direction);
    return html`<p class="${here.length > 0 && 'care'}" style="grid-area:${direction}"><b>${dirs[direction]}</b>
      ${here.map(spirit => html`<small>${DIRECTION[spirit]}</small>`)}</p>`;
  };
  return {
    back: 'all',
    title,
    html: html`<section class="card"><div class="al-compass">${(['N', 'W', 'E', 'S'] as const).map(point)}${ic('compass', 'm')}</div>
      <h2>${line(sajuYear, hanja.year, dirs[seats.daejang], dirs[seats.samsal])}</h2><p>${advice}</p></section>
      <p class="fine">${note}</p>${disc()}`,
  };
}

const sonMonth = shownMonth();

export function vSonday(): ViewResult {
  const { title, lead, list, lunar, mine, note } = customTexts().SONDAY;
  const { y, m } = sonMonth.get();
  const good = goodDays(y, m, someone()).map(({ d }) => d);
  const dayRow = ({ d, lu }: SonDay): Html =>
    html`<div class="gd al-son">${dayMark({ m, d, wd: weekday({ y, m, d }) })}
      <p><b>${lunar(lu.m, lu.d)}</b> ${good.includes(d) && html`<small>★ ${mine}</small>`}</p></div>`;
  return {
    back: 'all',
    title,
    html: html`<p class="fine">${lead}</p>${monthBar({ y, m }, step => html`data-son="${step}"`)}
      <section class="card"><h2>${list(m)}</h2>${sonDays(y, m).map(dayRow)}</section><p class="fine">${note}</p>${disc()}`,
  };
}

export function turnSonday(step: string): void {
  sonMonth.turn(Number(step));
  render();
}
