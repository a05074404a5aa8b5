/*
 * Draws suggested names out of a person's chart and weak element: nicknames, English names and pet
 * names. Each tab takes its wording from namingTexts, builds its cards or rows with small local
 * helpers, and marks its name buttons with nm('copy', name), so that a button carries the name
 * itself. The tabs only read nmS: nickTab its roll, englishTab its chosen element and gender. A
 * change there shows once the tab is drawn again.
 */
import { nmSeed } from '../../features.ts';
import type { PoolName } from '../../lang/name_pools.ts';
import { iso, today } from '../shell/date.ts';
import { type Html, html, raw, verbatim } from '../shell/html.ts';
import { EL_CLASS } from '../shell/icons.ts';
import { L, NAMES } from '../shell/language.ts';
import { elSub } from '../shell/names.ts';
import { apart, choice, naming } from '../shell/parts.ts';
import { sajuOf } from '../shell/person.ts';
import { nicknames, stemWithElement } from './nicknames.ts';
import { COPY_MARK, genderStrip, type Named, nm, ofGender } from './parts.ts';
import { nmS } from './state.ts';
import { namingTexts } from './texts.ts';

// The three tabs whose names are copied with a tap.

export function nickTab({ person, weak }: Named): Html {
  const { NAMING, NICK } = namingTexts();
  const { day, year } = sajuOf(person).pillars;
  const { color, nums } = L.ELEMENT_INFO[weak]!;
  // The person, the date and the roll count go into the seed, so a redraw on the same day starts
  // from the same values, while another roll or a new day changes them.
  const draw = nmSeed(person.id, iso(today()), nmS.roll);
  const lists = nicknames(NICK, { stem: day.stem, branch: year.branch, weak, nums }, draw);
  const card = (kind: keyof typeof lists): Html =>
    html`<section class="card"><h2>${NAMING.nickSec[kind]}</h2><div class="nm-nicks">${lists[kind].map(
      name => html`<button ${nm('copy', name)}>${verbatim(name)}${COPY_MARK}</button>`,
    )}</div></section>`;
  const [image] = NICK.stemImg[day.stem]!;
  return html`<p class="fine">${naming(NAMING.nickLead, person)}</p>${card('ko')}${card('en')}${card('game')}
    <button class="btn wide" ${nm('roll')}>${NAMING.roll}</button>
    <p class="fine">${apart(NAMING.from(stemWithElement(day.stem), image, NAMES.animals[year.branch]!, color, nums.join('·')))}</p>`;
}

export function englishTab({ weak }: Named): Html {
  const { NAMING, ENG_NAMES } = namingTexts();
  // Element 0 can be picked too, so this needs ??: with || a picked 0 would fall back to the weak
  // element.
  const chosen = nmS.engEl ?? weak;
  // The index from map serves as the element, so elementHanja must be in the same order as
  // ENG_NAMES. The star stays on the weak element while the highlight follows the chosen one;
  // blank parts drop out before the join.
  const chip = (hanja: string, el: number): Html =>
    choice(nm('engEl', el), [hanja, elSub(el), el === weak && '★'].filter(Boolean).join(' '), el === chosen, 'chip');
  const nameRow = ({ name, reading, meaning }: PoolName): Html =>
    html`<button class="row" ${nm('copy', name)}><span class="seal" aria-hidden="true">${name[0]}</span>
      <span><b>${name} ${reading && html`<small>${reading}</small>`}</b><small>${meaning}</small></span>${COPY_MARK}</button>`;
  // The lead speaks of what the chart lacks, whichever element is being looked at.
  return html`<p class="fine">${raw(NAMING.engLead(NAMES.elements[weak]!, NAMES.elementHanja[weak]!))}</p>
    <section class="card"><h2>${NAMING.engPick}</h2><div class="chips nm-elements">${NAMES.elementHanja.map(chip)}</div>
      ${genderStrip('engG', nmS.engG)}</section>
    <section class="card list nm-english ${EL_CLASS[chosen]}">${ofGender(ENG_NAMES[chosen]!, nmS.engG).map(nameRow)}</section>
    <p class="fine">${NAMING.engNote}</p>`;
}

export function petTab({ person, weak }: Named): Html {
  const { NAMING, PET_NAMES } = namingTexts();
  // The element one step before the weak one in the circle of five. Adding 4 keeps the result
  // within 0 to 4: 3 gives 2, and 0 gives 4, where subtracting 1 would give -1.
  const feeding = (weak + 4) % 5;
  const element = NAMES.elements[weak]!;
  const card = (title: string, el: number): Html =>
    html`<section class="card"><h2>${title}</h2><div class="nm-pets ${EL_CLASS[el]}">${PET_NAMES[el]!.map(
      ([name, meaning]) => html`<button ${nm('copy', name)}><b>${name}</b> <small>${meaning}</small></button>`,
    )}</div></section>`;
  return html`<p class="fine">${naming(name => NAMING.petLead(name, element), person)}</p>
    ${card(NAMING.petSec.need(element), weak)}${card(NAMING.petSec.mom(element, NAMES.elements[feeding]!), feeding)}
    <p class="fine">${NAMING.petNote}</p>`;
}
