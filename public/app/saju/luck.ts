import { CATS, type Category, type PeriodFortune, SCORED } from '../../fortune.ts';
import { fortuneShare } from '../sharing/offer.ts';
import { type Html, html } from '../shell/html.ts';
import { CAT_ICON, ic } from '../shell/icons.ts';
import { L, sentences, UI } from '../shell/language.ts';
import { godName } from '../shell/names.ts';
import type { View } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import { fortuneOf, type Period, periodPillar, someone } from '../shell/person.ts';
import { slot } from '../shell/slots.ts';
import { periodHead, periodOf, periodTabs } from '../widgets/period.ts';
import { ring } from '../widgets/ring.ts';

/** The star that has a say in a category, where it shines. */
function starNote(cat: Category, { dohwa, yeokma }: PeriodFortune): string | false {
  if (cat === 'love') return dohwa && UI.dohwa;
  return (cat === 'travel' || cat === 'business') && yeokma && UI.yeokma;
}

/** One category; the argument is "love-today". */
export const vLuck: View = argument => {
  const [name, when] = argument.split('-');
  const cat = SCORED.find(scored => scored === name) ?? 'love';
  const period = periodOf(when);
  const pillar = periodPillar(period);
  const fortune = fortuneOf(someone(), pillar);
  const { score, level } = fortune.cats[cat];
  const lines = L.LUCK[cat];
  const reason = UI.reason(godName(fortune.god), L.GOD_KEYWORD[fortune.god]);
  return {
    back: `fortune-${period}`,
    title: L.CAT_NAMES[cat],
    share: fortuneShare,
    html: html`${periodTabs(period, other => `luck-${cat}-${other}`)}
      ${periodHead(period, pillar)}
      <article class="card fort">
        <div class="fort-t">${ring(score)}<div>${ic(CAT_ICON[cat], 'm')}<small>${UI.periods[period]}</small>
          <h2>${L.CAT_NAMES[cat]} <em class="lv ${level}">${UI.levels[level]}</em></h2></div></div>
        <p>${lines[level][fortune.pick]}</p><p>${lines[level][1 - fortune.pick]}</p>
        <p class="tip"><b>${UI.advice}</b> ${lines.tip[level]}</p>
        <p class="fine">${sentences(reason, starNote(cat, fortune))}</p>
        ${cat === 'condition' && html`<p class="fine">${UI.conditionNote}</p>`}
      </article>
      ${slot('luck', [someone(), cat, period], { own: { 50: () => otherCats(fortune, cat, period) }, below: 50 })}${disc()}`,
  };
};

function otherCats({ cats }: PeriodFortune, shown: Category, period: Period): Html {
  const tile = (cat: Category): Html => {
    const { level, score } = cats[cat];
    const route = cat === 'total' ? `fortune-${period}` : `luck-${cat}-${period}`;
    return html`<a class="${level}" href="#${route}">${ic(CAT_ICON[cat], 'c')}${L.CAT_SHORT[cat]}<b>${score}</b></a>`;
  };
  const others = CATS.filter(cat => cat !== shown);
  return html`<section class="card"><h2>${UI.otherCats}</h2><div class="cats">${others.map(tile)}</div></section>`;
}
