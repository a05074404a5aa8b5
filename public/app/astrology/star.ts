import { jdnFromYmd } from '../../engine/manse.ts';
import { moonSignAt } from '../../features.ts';
import { moonAspect, moonTurn } from '../../fortune.ts';
import { today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { NAMES, UI } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import { sajuOf, someone } from '../shell/person.ts';
import { SIGN_ORDER, signGlyph, signLabel } from './symbols.ts';
import { signTexts } from './texts.ts';

const elementOf = (sign: number): string => NAMES.signElements[sign % 4]!;

/** The person's sun sign, and how the Moon of this very moment meets each sign. */
export function vStar(): ViewResult {
  const { SIGNS, MOON_ASPECT } = signTexts();
  const own = sajuOf(someone()).sunSign;
  const moon = moonSignAt(Date.now() / 1000);
  const { keys, text } = SIGNS[own]!;
  const { y, m, d } = today();
  const moonLine = (sign: number): string => {
    const lines = MOON_ASPECT[moonAspect(sign, moon)];
    const turn = moonTurn(sign, moon, jdnFromYmd(y, m, d));
    return lines[turn % lines.length]!(NAMES.signs[moon]!, elementOf(sign));
  };
  const signRow = (sign: number): Html =>
    html`<li class="row ${sign === own && 'mine'}">${signGlyph(sign, 'disc-g')}<span>
      <b>${NAMES.signs[sign]} ${sign === own && html`<em class="tag new">${UI.mine}</em>`} <small>${NAMES.signDates[sign]}</small></b>
      <small>${moonLine(sign)}</small></span></li>`;
  return {
    back: 'home',
    title: UI.starPageTitle,
    html: html`<section class="card as-hero">${ic('milky_way', 'm')}<h2>${signLabel(own)}</h2>
        <p class="meta">${NAMES.signDates[own]} · ${elementOf(own)}</p>
        <p class="chips">${keys.map(key => html`<span class="tag">${key}</span>`)}</p>
        <p>${text}</p><p class="fine">${UI.starExact}</p></section>
      <h2 class="head">${UI.moonToday(NAMES.signs[moon]!)}</h2>
      <ul class="card list as-signs">${[own, ...SIGN_ORDER.filter(sign => sign !== own)].map(signRow)}</ul>${disc()}`,
  };
}
