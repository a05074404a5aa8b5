import './look.css';
import { luckyOf } from '../../fortune.ts';
import { comingGoodDays } from '../calendar/days.ts';
import { type Html, html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { $ } from '../shell/page.ts';
import { fortuneOf, type Person, periodPillar, sajuOf } from '../shell/person.ts';
import { type CheerCard, cheerCards } from './cards.ts';
import { cheerTexts } from './texts.ts';

export function carousel(person: Person): Html {
  const { title, swipe, count } = cheerTexts().CHEER;
  const day = periodPillar('today');
  const cards = cheerCards(person, fortuneOf(person, day), luckyOf(sajuOf(person), day), comingGoodDays(person));
  const card = ({ k, icn, href, head, t, b }: CheerCard, i: number): Html =>
    html`<a class="card cheer-${k}" href="#${href}"><span>${ic(icn)}<small>${head}</small><small>${count(i + 1, cards.length)}</small></span>
      <b>${t}</b>${b && html`<p>${b}</p>`}</a>`;
  return html`<section class="cheer"><div class="head"><h2>${title}</h2><small class="fine">${swipe} ›</small></div>
    <div id="advtrack">${cards.map(card)}</div>
    <div id="advdots" aria-hidden="true">${cards.map((_, i) => html`<i class="${!i && 'on'}"></i>`)}</div></section>`;
}

/** The dots follow the track. */
export function advBind(): void {
  const [track, dots] = [$('#advtrack'), $('#advdots')];
  if (!track || !dots) return;
  track.onscroll = () => {
    const shown = Math.round(track.scrollLeft / Math.max(1, track.clientWidth));
    for (const [i, dot] of [...dots.children].entries()) dot.classList.toggle('on', i === shown);
  };
}
