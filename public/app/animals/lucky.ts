import { seedOf } from '../../features.ts';
import { luckyOf } from '../../fortune.ts';
import { gainXp, XP } from '../habits/xp.ts';
import { TESTM } from '../shell/build.ts';
import { type DeviceDate, iso, today } from '../shell/date.ts';
import { buzz } from '../shell/haptics.ts';
import { type Html, html } from '../shell/html.ts';
import { EL_CLASS, ic } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import type { Tap, ViewResult } from '../shell/owner.ts';
import { $, glideTo, reduceMotion, show } from '../shell/page.ts';
import { disc } from '../shell/parts.ts';
import { active, dayOf, sajuOf, someone } from '../shell/person.ts';
import { redraw } from '../shell/router.ts';
import { screenSignal } from '../shell/screen.ts';
import { slot } from '../shell/slots.ts';
import { data, saveData } from '../shell/state.ts';
import { after, pause } from '../shell/wait.ts';
import { SFX } from '../sound/effects.ts';
import { luckyRes } from './draw.ts';
import { allTexts } from './parts.ts';
import { t5luckyDone } from './records.ts';
import { ttiTexts } from './texts.ts';
import { turnWheel, wheelSvg } from './wheel.ts';

const ICONS = {
  number: 'input_numbers',
  color: 'artist_palette',
  dir: 'compass',
  food: 'house_with_garden',
  item: 'gem_stone',
  time: 'spiral_calendar',
  place: 'airplane',
  word: 'sparkles',
};

/** In milliseconds: how long the wheel turns, and when the cards come. */
const SPIN = { turns: 5, turning: 4_200, end: 4_300, ticks: 26 };
const CALM_SPIN = { turns: 0, turning: 100, end: 150, ticks: 0 };

/** A spin outlasts its screen, so that leaving and coming back starts no second one. */
let spinning = false;

function luckyCards(date: DeviceDate): Html {
  const texts = allTexts();
  const person = someone();
  const result = luckyRes(texts, luckyOf(sajuOf(person), dayOf(date).pillars.day), iso(date), person.id);
  const card = (kind: keyof typeof ICONS, i: number): Html =>
    html`<li class="card" style="--i:${i}">${ic(ICONS[kind], 'c')}<small>${texts.LUCKY.labels[kind]}</small>
      <b>${kind === 'color' && html`<i class="${EL_CLASS[result.el]}"></i>`}${result[kind]}</b></li>`;
  return html`<ul class="two lk-cards">${(Object.keys(ICONS) as (keyof typeof ICONS)[]).map(card)}</ul>${slot('lucky', [result.el])}`;
}

function spinButton(): Html {
  const { LUCKY } = ttiTexts();
  return html`<button class="btn wide lk-spin" data-act="luckyspin" ${spinning && html`disabled`}>${
    spinning ? LUCKY.spinning : `✦ ${LUCKY.spin} ✦`
  }</button>`;
}

export function vLucky(): ViewResult {
  const { LUCKY } = ttiTexts();
  const done = t5luckyDone();
  return {
    back: 'tti',
    title: LUCKY.title,
    html: html`<p class="when lk-lead">${done ? LUCKY.again : LUCKY.lead}</p><div class="lk-wheel">${wheelSvg()}</div>
      ${done ? TESTM() && html`<button class="btn ghost" data-act="luckyredo">${L.TESTM.lucky}</button>` : spinButton()}
      <div class="lk-out" id="luckyout" tabindex="-1">${done && luckyCards(today())}</div>
      <p class="fine lk-note">${LUCKY.saveNote}</p>${disc()}`,
    holds: () => spinning,
  };
}

/** The gaps widen as the wheel slows. */
function tick(count: number): void {
  for (let i = 0, at = 0; i < count; i++) {
    at += 40 + 0.55 * i ** 2;
    after(at, screenSignal(), SFX.deal);
  }
}

/** Writes only the changed parts, so that the wheel stays where it stopped. */
function showResult(date: DeviceDate): void {
  const area = $('#luckyout');
  if (!area) return;
  show($('.lk-lead')!, html`${ttiTexts().LUCKY.again}`);
  show(area, luckyCards(date));
  $('.lk-spin')?.remove();
  area.focus({ preventScroll: true });
  after(250, screenSignal(), () => glideTo(area));
}

export const luckySpin: Tap = async (_, button) => {
  if (spinning || t5luckyDone()) return;
  const date = today();
  const { turns, turning, end, ticks } = reduceMotion() ? CALM_SPIN : SPIN;
  const angle = 360 * turns + (seedOf(iso(date) + someone().id) % 360);
  spinning = true;
  button.toggleAttribute('disabled', true);
  show(button, html`${ttiTexts().LUCKY.spinning}`);
  turnWheel(angle, turning);
  tick(ticks);

  await pause(end);
  spinning = false;
  if (!active()) return;
  data.lucky = { date: iso(date) };
  saveData();
  SFX.chime();
  buzz();
  showResult(date);
  gainXp('lucky', XP.lucky);
};

export function luckyRedo(): void {
  if (!TESTM()) return;
  data.lucky = null;
  saveData();
  redraw();
}
