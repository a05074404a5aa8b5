import { ascendant, moonSignAt, signOf } from '../../features.ts';
import { type Html, html } from '../shell/html.ts';
import { NAMES } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import { sajuOf, someone } from '../shell/person.ts';
import { signLabel } from './symbols.ts';
import { signTexts } from './texts.ts';

function signCard(kind: 'sun' | 'moon' | 'rising', sign: number | null): Html {
  const { BIG3, SIGNS } = signTexts();
  const reading = (known: number): Html => {
    const [first, second] = SIGNS[known]!.keys;
    return html`<h2>${signLabel(known)}</h2><p>${BIG3[`${kind}Line`](NAMES.signs[known]!, BIG3.keys(first, second))}</p>`;
  };
  return html`<section class="card as-one"><p class="label">${BIG3[kind]} · ${BIG3[`${kind}What`]}</p>
    ${sign === null ? html`<p>${BIG3.needTime}</p>` : reading(sign)}</section>`;
}

/** Sun, moon and rising sign by the short formulas, so that no ephemeris has to load. */
export function vBig3(): ViewResult {
  const { BIG3 } = signTexts();
  const person = someone();
  const { sunSign, utc, city } = sajuOf(person);
  return {
    back: 'all',
    title: BIG3.title,
    html: html`${signCard('sun', sunSign)}${signCard('moon', moonSignAt(utc))}
      ${person.timeUnknown && html`<p class="when">${BIG3.moonNoTime}</p>`}
      ${signCard('rising', person.timeUnknown ? null : signOf(ascendant(utc, city.lat, city.lon)))}
      <p class="when">${BIG3.note}</p>${disc()}`,
  };
}
