import { clamp } from '../../clamp.ts';
import { yearPillarOf } from '../../engine/manse.ts';
import { hitCard } from '../habits/hits.ts';
import { missionCard } from '../habits/mission.ts';
import { paidOff } from '../shell/build.ts';
import { today } from '../shell/date.ts';
import { firstOf, type Html, html, later } from '../shell/html.ts';
import { ANIMAL_ICON, art, ic, picture } from '../shell/icons.ts';
import { L, NAMES, UI } from '../shell/language.ts';
import { gzHanja } from '../shell/names.ts';
import { rdOn } from '../shell/offers.ts';
import type { ViewResult } from '../shell/owner.ts';
import { $, reduceMotion } from '../shell/page.ts';
import { disc } from '../shell/parts.ts';
import { fortuneOf, type Person, periodPillar, someone } from '../shell/person.ts';
import { bigMenus } from './bigmenu.ts';
import { goodDaysCard } from './days.ts';
import { infoBar } from './info.ts';
import { homeLine } from './line.ts';

/* --- the blocks, from top to bottom --- */

/** Sparkles or shooting stars, which the style sheet places and moves. */
const STARS = later(() => html`<i></i><i></i><i></i><i></i>`);

/** The other layers lie over the first one for a moment now and then. */
const cat = (): Html =>
  html`<a class="hcat" href="#vmchat" aria-label="${L.CARDS.vmchat[0]}">${firstOf(1, ['idle', 'look', 'blink'], layer =>
    picture(`velmo/vm_${layer}.webp`, 132),
  )}</a>`;

const greeting = (person: Person): Html =>
  html`<section class="hgreet"><h1>${L.HOME.hi(person.name)} 👋</h1><p class="hline">${homeLine(person)}</p>
    ${cat()}${STARS}</section>`;

function todayCard(person: Person): Html {
  const { fortuneT, more, total, money, love, career } = L.HOME3;
  const { score, god, cats } = fortuneOf(person, periodPillar('today'));
  const { title, text } = L.DAY[god];
  const chip = (label: string, points: number) => html`<li>${label}<b>${points}</b></li>`;
  return html`<div class="day"><a class="today" href="#fortune-today">
      <span class="today-b">${picture('home/ball.png', 84)}${STARS}</span>
      <h2>✨ ${fortuneT}</h2><p class="score"><b>${score}</b>${UI.points}</p>
      <h3 class="say">${title}</h3><p>${text}</p>
      <ul>${chip(total, score)}${chip(money, cats.money.score)}${chip(love, cats.love.score)}${chip(career, cats.career.score)}</ul></a>
    <a class="today-more" href="#fortune-today">${more} ›</a></div>`;
}

const readingBanner = (): Html | false =>
  rdOn() &&
  html`<a class="card row rdban" href="#reading"><span class="pics">${art('reading/face.jpg', 'magnifier')}${art('reading/hand.jpg', 'magnifier')}</span>
    <span><b>${L.HOME3.q.reading} <em class="tag new">NEW</em></b><small>${L.CARDS.reading[2]}</small></span><span class="end">›</span></a>`;

type QuickKey = keyof typeof L.HOME3.q;

/** Label and picture, route, icon. */
const QUICK: readonly [QuickKey, string, string][] = [
  ['today', 'fortune-today', 'crystal_ball'],
  ['saju', 'saju', 'scroll'],
  ['tarot', 'tarot5', 'sparkles'],
  ['astro', 'natal', 'milky_way'],
  ['tti', 'tti', 'tiger'],
  ['money', 'luck-money-today', 'money_bag'],
  ['love', 'luck-love-today', 'red_heart'],
  ['career', 'luck-career-today', 'briefcase'],
  ['match', 'match', 'two_hearts'],
];

function quickMenu(): Html {
  const { quick, all, q } = L.HOME3;
  const tile = (key: QuickKey, route: string, icon: string, soon?: Html) =>
    html`<a href="#${route}">${art(`quick/q_${key}.png`, icon)}<span>${q[key]}</span>${soon}</a>`;
  return html`<div class="head"><h2>${quick}</h2><a class="more" href="#all">${all} ›</a></div>
    <nav class="tiles qgrid" aria-label="${quick}">${firstOf(4, QUICK, entry => tile(...entry))}
      ${!rdOn() && later(() => tile('reading', 'soon-face', 'magnifier', html`<em class="tag">${L.ALLP.soon}</em>`))}</nav>`;
}

/** Next year's report is announced all year round. */
function nextYear(): Html | false {
  if (paidOff('rpt')) return false;
  const y = today().y + 1;
  const pillar = yearPillarOf(y);
  return html`<a class="card row" href="#rpt-newyear">${ic(ANIMAL_ICON[pillar.branch]!, 'q')}
    <span><b>${UI.promo(y, gzHanja(pillar), NAMES.yearAnimal(pillar.branch))}</b><small>${UI.promoSub()}</small></span>
    <span class="end">›</span></a>`;
}

const BLOCKS: readonly ((person: Person) => Html | false)[] = [
  greeting,
  todayCard,
  readingBanner,
  quickMenu,
  hitCard,
  nextYear,
  infoBar,
  bigMenus,
  missionCard,
  goodDaysCard,
];

/** A block that fails is left out; the others stand. */
function sound(block: (typeof BLOCKS)[number], person: Person): Html | false {
  try {
    return block(person);
  } catch (error) {
    console.error(error);
    return false;
  }
}

export function vHome(): ViewResult {
  const person = someone();
  return { logo: true, html: html`${firstOf(4, BLOCKS, block => sound(block, person))}${later(disc)}` };
}

/* --- today's score counts up --- */

const COUNTING = 1_100;

let began = 0;

/** Counts from zero for a new screen; a redraw goes on where the old one was. */
export function scoreCount(anew: boolean): void {
  if (anew) began = performance.now();
  const number = $('.today .score b');
  if (!number || performance.now() - began > COUNTING || reduceMotion()) return;
  const score = Number(number.textContent);
  const frame = (now: number): void => {
    // Under the app's intro nobody would see it.
    if ($('#appintro:not(.gone)')) began = now;
    const part = clamp((now - began) / COUNTING, 0, 1);
    number.textContent = String(Math.round(score * (1 - (1 - part) ** 3)));
    if (part === 1) number.parentElement!.classList.add('pop');
    else if (number.isConnected) requestAnimationFrame(frame);
  };
  frame(performance.now());
}
