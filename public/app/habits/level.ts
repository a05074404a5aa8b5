import { type Html, html, later } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { ARROW, disc } from '../shell/parts.ts';
import { streak } from '../shell/visits.ts';
import { levelBar, type Task, todoState } from './todo.ts';
import { type BadgeKey, gameOf, levelOf, lvName } from './xp.ts';

export function vLevel(): ViewResult {
  const { title, lead, lv, todo, note } = L.LEVEL;
  const level = levelOf(gameOf().xp).lv;
  const tasks = todoState();
  return {
    back: 'home',
    title,
    html: html`<section class="card mylevel">${ic('glowing_star', 'm')}<p class="fine">${L.LEVEL.streak(streak())}</p>
      <h2>${lv(level, lvName(level))}</h2><div class="grow">${levelBar()}</div><p>${lead}</p></section>
      <section class="card list"><h2>${todo} · ${tasks.filter(({ done }) => done).length}/${tasks.length}</h2>${tasks.map(taskRow)}</section>
      ${later(badgesCard)}<p class="fine">${note}</p>${disc()}`,
  };
}

function badgesCard(): Html {
  // The earned keys come from the stored game, while the full list and its order come from the
  // texts, so locked badges are listed too.
  const earned = gameOf().badges;
  const all = Object.entries(L.LEVEL.badges) as [BadgeKey, [string, string]][];
  return html`<section class="card"><h2>${L.LEVEL.badgesTitle} · ${earned.length}/${all.length}</h2>
    <ul class="badges">${all.map(([key, words]) => badge(words, earned.includes(key)))}</ul></section>`;
}

/**
 * A finished task shows the tick even if it has progress. The cards task therefore goes from "0/3"
 * to "2/3" as a tag and then to the tick, and the arrow is left for open tasks without steps.
 */
const taskRow = ({ key, icon, route, done, points, progress }: Task): Html =>
  html`<a class="row" href="#${route}">${ic(icon, 's')}<span><b>${L.LEVEL.tasks[key]}</b><small>${L.LEVEL.gain(points)}</small></span>${
    done ? html`<span class="tick">✓</span>` : progress ? html`<span class="tag">${progress}</span>` : ARROW
  }</a>`;

const badge = ([title, condition]: [string, string], earned: boolean): Html =>
  html`<li class="${earned && 'on'}">${ic(earned ? 'glowing_star' : 'locked', 's')}<b>${title}</b><small>${condition}</small></li>`;
