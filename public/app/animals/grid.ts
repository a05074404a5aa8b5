import { type Html, html } from '../shell/html.ts';
import { ANIMAL_ICON, ic } from '../shell/icons.ts';
import type { ViewResult } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import { someone } from '../shell/person.ts';
import { animalsMet } from './album.ts';
import { ANIMALS, animalName, recordLink, signOfPerson, todaysAnimal, ttiPic, ttiYearsHtml } from './parts.ts';
import { t5luckyDone } from './records.ts';
import { ttiTexts } from './texts.ts';

function fillInCard(): Html {
  const { needT, needSub, needBtn, orPick } = ttiTexts().TTI3;
  return html`<section class="card tt-need"><h2>${ic('pencil')}${needT}</h2><p>${needSub}</p>
    <a class="btn wide" href="#wiz" data-act="newme">${needBtn} ›</a><p class="fine">${orPick}</p></section>`;
}

const sideLink = (route: string, icon: string, title: string, state: string): Html =>
  html`<a class="card tt-side" href="#${route}">${ic(icon, 's')}<b>${title}</b><small>${state}</small></a>`;

/** The twelve animals with their years. */
export function vTti(): ViewResult {
  const { TTI2, TTI3, LUCKY, ZODIAC } = ttiTexts();
  const person = someone();
  const own = signOfPerson(person);
  const cell = (animal: number): Html => {
    const mine = animal === own.animal;
    return html`<a class="${mine && 'mine'}" href="#tti-${animal}">${ttiPic(animal)}
      ${mine && html`<span class="tt-tick" role="img" aria-label="${TTI3.mine}">✓</span>`}
      <b>${animalName(animal)}</b><small class="tt-years">${ttiYearsHtml(animal, own.year, true)}</small></a>`;
  };
  return {
    back: 'home',
    title: TTI2.title,
    html: html`${person.example && fillInCard()}
      <div class="tt-head"><p class="when">${TTI2.lead}</p>${recordLink()}</div>
      <nav class="card tt-grid" aria-label="${TTI2.title}">${ANIMALS.map(cell)}</nav>
      <div class="two">${sideLink('lucky', 'four_leaf_clover', LUCKY.title, t5luckyDone() ? '✓' : LUCKY.spin)}
        ${sideLink('zodiac', ANIMAL_ICON[todaysAnimal()]!, ZODIAC.title, ZODIAC.count(animalsMet()))}</div>
      <p class="card row">${ic('crystal_ball', 's')}<span><b>${TTI2.banner}</b><small>${TTI2.bannerSub}</small></span></p>
      ${disc()}`,
  };
}
