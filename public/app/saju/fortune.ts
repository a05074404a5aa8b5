import { type PeriodFortune, SCORED } from '../../fortune.ts';
import { fortuneShare } from '../sharing/offer.ts';
import { type Html, html } from '../shell/html.ts';
import { CAT_ICON, ic } from '../shell/icons.ts';
import { L, UI } from '../shell/language.ts';
import { godBoth, gzBoth } from '../shell/names.ts';
import type { View } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import { fortuneOf, type Period, type Person, periodPillar, sajuOf, someone } from '../shell/person.ts';
import { slot } from '../shell/slots.ts';
import { seal } from '../widgets/chart.ts';
import { periodHead, periodOf, periodTabs } from '../widgets/period.ts';
import { ring } from '../widgets/ring.ts';

const TABLE = { today: 'DAY', tomorrow: 'DAY', month: 'MONTH', year: 'YEAR' } as const;

export const vFortune: View = argument => {
  const period = periodOf(argument);
  const person = someone();
  const pillar = periodPillar(period);
  const fortune = fortuneOf(person, pillar);
  const own = { 40: () => fortuneCard(person, period, fortune), 60: () => catsList(fortune, period) };
  return {
    back: 'home',
    title: UI.tabs.fortune,
    share: fortuneShare,
    html: html`${periodTabs(period, name => `fortune-${name}`)}
      ${periodHead(period, pillar)}
      ${slot('fortune', [person, period], { own, below: 50 })}${disc()}`,
  };
};

function fortuneCard(person: Person, period: Period, { god, score, relDay }: PeriodFortune): Html {
  const pillar = periodPillar(period);
  const { title, text, tip } = L[TABLE[period]][god];
  const label = UI.periods[period];
  return html`<article class="card fort">
    <div class="fort-t">${ring(score)}<div><small>${label} · ${UI.scoreWord(score)}</small><h2 class="say">${title}</h2></div></div>
    <p>${text}</p>
    ${relDay && html`<p>${UI.branchLine(label, L.BRANCH_LINE[relDay])}</p>`}
    <p class="tip"><b>${UI.advice}</b> ${tip}</p>
    <p class="fine meet">${seal(pillar.stem)}${seal(sajuOf(person).pillars.day.stem)}
      <span>${UI.relation(gzBoth(pillar), godBoth(god))}</span></p></article>`;
}

const catsList = ({ cats, pick }: PeriodFortune, period: Period): Html =>
  html`<section class="card list"><h2>${UI.catsAll(UI.periods[period])}</h2>${SCORED.map(cat => {
    const { score, level } = cats[cat];
    return html`<a class="row rated" href="#luck-${cat}-${period}">${ic(CAT_ICON[cat], 's')}
      <b>${L.CAT_NAMES[cat]} <em class="lv ${level}">${UI.levels[level]}</em></b>
      <span class="sc ${level}"><b>${score}</b><i style="--v:${score}%"></i></span><small>${L.LUCK[cat][level][pick]}</small></a>`;
  })}</section>`;
