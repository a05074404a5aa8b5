/*
 * Puts the home screen together from ranked blocks and lets today's score count up once it is
 * drawn. The blocks made here are merged by the slot with those of other features, so the hit card
 * at 60 lands between the quick menu and the info bar. The score is drawn with its final value,
 * and scoreCount then animates that text, so the number is right even when no animation runs.
 */
import { clamp } from '../../clamp.ts';
import { vmHomeAnchor } from '../cat/home.ts';
import { fortuneShare } from '../sharing/offer.ts';
import { type Html, html, later } from '../shell/html.ts';
import { art, picture } from '../shell/icons.ts';
import { L, UI } from '../shell/language.ts';
import { covered, inFront } from '../shell/layers.ts';
import { rdOn } from '../shell/offers.ts';
import type { ViewResult } from '../shell/owner.ts';
import { $, reduceMotion } from '../shell/page.ts';
import { disc, naming } from '../shell/parts.ts';
import { fortuneOf, type Person, periodPillar, someone } from '../shell/person.ts';
import { slot } from '../shell/slots.ts';
import { bigMenus } from './bigmenu.ts';
import { goodDaysCard } from './days.ts';
import { infoBar } from './info.ts';
import { homeLine } from './line.ts';

/* --- the blocks, from top to bottom --- */

/** Sparkles or shooting stars, which the style sheet places and moves. */
const STARS = later(() => html`<i></i><i></i><i></i><i></i>`);

const greeting = (person: Person): Html =>
  html`<div class="hsky"><section class="hgreet dawn"><h1>${naming(L.HOME.hi, person)} 👋</h1><p class="hline">${homeLine(person)}</p>
    ${STARS}</section>${later(() => vmHomeAnchor(person))}</div>`;

function todayCard(person: Person): Html {
  const { fortuneT, more, total, money, love, career } = L.HOME3;
  const { score, god, cats } = fortuneOf(person, periodPillar('today'));
  const { title, text } = L.DAY[god];
  // The label comes translated from the texts; the total repeats the big score above, and the
  // other three are scores of single categories.
  const chip = (label: string, points: number) => html`<li>${label}<b>${points}</b></li>`;
  return html`<div class="day"><a class="today" href="#fortune-today">
      <span class="today-b">${picture('home/ball.png', 84)}${STARS}</span>
      <h2>✨ ${fortuneT}</h2><p class="score"><b>${score}</b>${UI.points}</p>
      <h3 class="say">${title}</h3><p>${text}</p>
      <ul>${chip(total, score)}${chip(money, cats.money.score)}${chip(love, cats.love.score)}${chip(career, cats.career.score)}</ul></a>
    <a class="today-more" href="#fortune-today">${more} ›</a></div>`;
}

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
  // The key picks both the label and the picture. The entries of QUICK have three parts, so their
  // tiles get no tag.
  const tile = (key: QuickKey, route: string, icon: string, soon?: Html) =>
    html`<a href="#${route}">${art(`quick/q_${key}.png`, icon)}<span>${q[key]}</span>${soon}</a>`;
  // The extra tile for the reading that is still to come appears just while rdOn() is false.
  return html`<div class="head"><h2>${quick}</h2><a class="more" href="#all">${all} ›</a></div>
    <nav class="tiles qgrid" aria-label="${quick}">${QUICK.map(entry => tile(...entry))}
      ${!rdOn() && tile('reading', 'soon-face', 'magnifier', html`<em class="tag">${L.ALLP.soon}</em>`)}</nav>`;
}

/** The ranks between these are for the other features' blocks. */
const own = { 10: greeting, 20: todayCard, 40: quickMenu, 80: infoBar, 100: bigMenus, 130: goodDaysCard };

export const vHome = (): ViewResult => ({
  logo: true,
  html: html`${slot('home', [someone()], { own, below: 50 })}${later(disc)}`,
  drawn: scoreCount,
  share: fortuneShare,
});

/* --- today's score counts up --- */

const COUNTING = 1_100;

/**
 * Start of the current count in performance.now() time, kept outside the function so that it
 * outlives a redraw.
 */
let began = 0;

/** Counts from zero for a new screen; a redraw goes on where the old one was. */
function scoreCount(anew: boolean): void {
  if (anew) began = performance.now();
  const number = $('.today .score b');
  // Leaving here keeps the final score as it was drawn.
  if (!number || performance.now() - began > COUNTING || reduceMotion()) return;
  // The target has to be read before the first frame, which overwrites the text.
  const score = Number(number.textContent);
  const frame = (now: number): void => {
    // Under the app's intro nobody would see it, and a tour speaks of the number.
    if (inFront()) began = now;
    // While inFront() holds, began moves along with now, so the count waits at 0; under any other
    // cover it jumps to the end. The clamp also catches a frame time that lies slightly before
    // began.
    const part = covered() && !inFront() ? 1 : clamp((now - began) / COUNTING, 0, 1);
    // Fast at first, then slowing down: for a score of 80, half of the time gives 1 - 0.125 =
    // 0.875, so 70 is shown.
    number.textContent = String(Math.round(score * (1 - (1 - part) ** 3)));
    // The loop ends at the full score, or when a redraw has taken this element off the page, so an
    // old count doesn't run on beside the new one.
    if (part === 1) number.parentElement!.classList.add('pop');
    else if (number.isConnected) requestAnimationFrame(frame);
  };
  frame(performance.now());
}
