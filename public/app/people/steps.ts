import { vmCatId, vmName } from '../cat/cats.ts';
import { vmBlock } from '../cat/figure.ts';
import { type Html, html } from '../shell/html.ts';
import { ic, picture } from '../shell/icons.ts';
import { L, UI } from '../shell/language.ts';
import { timeLabel } from '../shell/names.ts';
import type { ViewResult } from '../shell/owner.ts';
import { $ } from '../shell/page.ts';
import { choice } from '../shell/parts.ts';
import { sajuOf, someone } from '../shell/person.ts';
import { placeOf } from '../shell/places.ts';
import { data } from '../shell/state.ts';
import { pillarsCard } from '../widgets/chart.ts';
import { trustLine } from '../widgets/trust.ts';
import { STEPS, type Step, stepOf, type Wizard, wizard } from './wizard.ts';

/* --- pieces of a step --- */

const title = (icon: Html | null, text: string, sub?: string | false): Html =>
  html`<div class="wz-t">${icon}<h1 tabindex="-1">${text}</h1>${sub && html`<p>${sub}</p>`}</div>`;

interface Card {
  value: string;
  icon: string;
  label: string;
  sub?: string;
}

const cards = (chosen: string | null | undefined, all: readonly Card[]): Html =>
  html`<div class="wz-cards">${all.map(({ value, icon, label, sub }) => {
    const text = html`${ic(icon, 's')}<b>${label}</b>${sub && html`<small>${sub}</small>`}`;
    return choice(html`data-wz="${value}"`, text, value === chosen, 'wz-card');
  })}</div>`;

/** Opens the sheet in which the answer is picked. */
const picker = (act: string, icon: string, label: string, text: string, set: boolean): Html =>
  html`<div><p class="label">${ic(icon, 'xs')}${label}</p>
    <button class="wz-pick ${set && 'on'}" data-act="${act}">${text}</button></div>`;

/* --- the steps --- */

const INTERESTS = { love: 'red_heart', money: 'money_bag', work: 'briefcase', self: 'scroll' } as const;

const STEP: Record<Step, (wizard: Wizard) => Html> = {
  interest({ draft }) {
    const logo = picture('logo.webp', 76);
    const all = Object.entries(L.WIZ.interests).map(([value, [label, sub]]) => ({
      value,
      icon: INTERESTS[value as keyof typeof INTERESTS],
      label,
      sub,
    }));
    return html`${title(logo, L.WIZ.interestTitle, L.WIZ.interestSub)}${cards(draft.interest, all)}
      <button class="btn ghost" data-act="demo">${UI.start.demo} ›</button>`;
  },

  name: ({ draft }) =>
    html`${title(ic('pencil', 'm'), L.WIZ.nameTitle, L.WIZ.nameSub)}
      <form id="wzform" novalidate><input class="field" id="wzname" maxlength="20" placeholder="${L.WIZ.namePh}" value="${draft.name}" autocomplete="off" enterkeyhint="next" aria-label="${L.WIZ.nameTitle}"></form>`,

  rel: ({ draft }) =>
    html`${title(ic('busts_in_silhouette', 'm'), L.WIZ.relTitle, L.WIZ.relSub)}
      ${cards(draft.rel, [
        { value: 'family', icon: 'house_with_garden', label: UI.form.rels.family },
        { value: 'friend', icon: 'two_hearts', label: UI.form.rels.friend },
      ])}`,

  // Yin and yang: the ten-year cycles are counted by them.
  gender: ({ draft }) =>
    html`${title(ic('busts_in_silhouette', 'm'), L.WIZ.genderTitle, L.WIZ.genderSub)}
      ${cards(draft.gender, [
        { value: 'f', icon: 'crescent_moon', label: UI.form.female },
        { value: 'm', icon: 'sunrise', label: UI.form.male },
      ])}`,

  birth({ draft: { y, m, d, calendar, leap } }) {
    const radio = (value: string, label: string) =>
      html`<label><input type="radio" name="wzcal" value="${value}" ${value === calendar && html`checked`}>${label}</label>`;
    const text = y === null ? L.WIZ.pick : L.WIZ.dateText(y, m, d, calendar === 'lunar', leap);
    return html`${title(ic('spiral_calendar', 'm'), L.WIZ.birthTitle, L.WIZ.birthSub)}
      <div class="seg" role="radiogroup" aria-label="${UI.form.date}">${radio('solar', UI.form.solar)}${radio('lunar', UI.form.lunar)}</div>
      ${picker('pickdate', 'spiral_calendar', UI.form.date, text, y !== null)}`;
  },

  time: wizard =>
    html`${title(ic('bell', 'm'), L.WIZ.timeTitle, L.WIZ.timeSub)}
      ${picker('picktime', 'bell', UI.form.time, timeText(wizard), wizard.timeSet)}`,

  place: ({ draft }) =>
    html`${title(ic('compass', 'm'), L.WIZ.placeTitle, L.WIZ.placeSub)}
      ${picker('pickplace', 'compass', UI.form.place, placeOf(draft.city).name, true)}`,

  done({ savedId }) {
    const person = data.people.find(({ id }) => id === savedId) ?? someone();
    // Home tells the day of whoever is active: not of somebody who was only added.
    const here = person.id === someone().id;
    return html`${vmBlock(vmCatId() === 'velmo' ? 'wow' : 'face', vmName(), L.WIZ.ready, 'vmready')}
      ${title(null, L.WIZ.doneTitle(person.name), here && L.WIZ.doneSub)}
      <section class="card">${pillarsCard(sajuOf(person))}${trustLine(false)}</section>
      <a class="btn wide" href="#${here ? 'home' : 'people'}" data-act="wizend">${here ? `${L.WIZ.go} ›` : L.WIZ.confirm}</a>`;
  },
};

function timeText({ draft, timeSet }: Wizard): string {
  if (!timeSet) return L.WIZ.timePick;
  if (draft.timeUnknown) return L.WIZ.unknownTime;
  return typeof draft.timeApprox === 'number' ? timeLabel(draft) : L.WIZ.timeText(draft.h, draft.mi);
}

/* --- the frame around a counted step --- */

function top({ kind, i }: Wizard): Html {
  const first = STEPS[kind].indexOf('name');
  const n = i - first + 1;
  const total = STEPS[kind].length - 1 - first;
  return html`<div class="wz-top"><button data-act="wzprev">‹ ${n === 1 ? L.WIZ.home : L.WIZ.prev}</button><span>${L.WIZ.step(n, total)}</span>
    <div class="wz-bar"><i style="inline-size:${(n / total) * 100}%"></i></div></div>
    ${n === 1 && html`<p class="wz-hi">${ic('red_heart', 'xs')}${L.WIZ.welcome}</p>`}`;
}

const foot = (): Html =>
  html`<div class="wz-foot"><button class="btn ghost" data-act="wzlater">${L.WIZ.later}</button><button class="btn" data-act="wznext">${L.WIZ.next} ›</button></div>`;

export function vWiz(): ViewResult {
  const now = wizard();
  const step = stepOf(now);
  const counted = step !== 'interest' && step !== 'done';
  return {
    logo: true,
    noTabs: true,
    html: html`<section class="wz">${counted && top(now)}${STEP[step](now)}
      <p class="wz-lock">${ic('locked', 'xs')}${L.WIZ.privacy}</p>${counted && foot()}</section>`,
    // Where there is only a name to type, one can begin at once.
    drawn: anew => anew && $('#wzname')?.focus({ preventScroll: true }),
  };
}
