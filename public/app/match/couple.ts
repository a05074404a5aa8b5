import './look.css';

import { dayElement, matchOf } from '../../fortune.ts';
import { invSheet } from '../invite/offer.ts';
import { type Html, html } from '../shell/html.ts';
import { ANIMAL_ICON, ic } from '../shell/icons.ts';
import { NAMES, UI } from '../shell/language.ts';
import type { View } from '../shell/owner.ts';
import { $ } from '../shell/page.ts';
import { disc, row } from '../shell/parts.ts';
import { type Person, sajuOf, someone } from '../shell/person.ts';
import { slot } from '../shell/slots.ts';
import { seal } from '../widgets/chart.ts';
import { bullets, duo, othersOf, partnerCard } from '../widgets/duo.ts';
import { matchLines } from '../widgets/matchlines.ts';
import { productTexts } from './texts.ts';

const animalOf = (person: Person): Html => ic(ANIMAL_ICON[sajuOf(person).pillars.year.branch]!, 'm');

function resultCard(person: Person, partner: Person): Html {
  const match = matchOf(sajuOf(person), sajuOf(partner));
  const element = NAMES.elements[dayElement(sajuOf(person))]!;
  const side = (who: Person) => ({ name: who.name, mark: seal(sajuOf(who).pillars.day.stem) });
  return html`<section class="card fort couple">${duo(side(person), match.score, side(partner))}
    <h2>${UI.matchScore} · ${UI.scoreWord(match.score)}</h2>
    ${bullets(matchLines(match, element, [person.name, partner.name]))}</section>`;
}

function lockedReport(): Html | false {
  const { icon, name } = productTexts().PRODUCTS[2];
  const link = row({ route: 'premium', icon, title: name, sub: UI.matchLock, end: ic('locked', 'xs') });
  return link && html`<section class="card list">${link}</section>`;
}

/** The active person with the one whose id the route names; nobody is chosen beforehand. */
export const vMatch: View = partnerId => {
  const person = someone();
  const others = othersOf(person);
  const partner = others.find(({ id }) => id === partnerId);
  const own = {
    30: () => partnerCard(UI.matchPick, 'match', others, animalOf, partner),
    40: () => partner && resultCard(person, partner),
    50: () => partner && lockedReport(),
  };
  return {
    back: 'home',
    title: UI.matchTitle,
    share: invSheet,
    html: html`${slot('match', [person], { own })}${disc()}`,
    // A new screen begins at its top, which would leave the answer to the tap below the window.
    drawn: anew => anew && partner && $('.facing')?.scrollIntoView({ block: 'center' }),
  };
};
