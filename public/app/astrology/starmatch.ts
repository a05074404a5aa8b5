import { STAR_MATCH_SCORE, starRelation } from '../../features.ts';
import { type Html, html } from '../shell/html.ts';
import { NAMES } from '../shell/language.ts';
import type { View } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import { type Person, sajuOf, someone } from '../shell/person.ts';
import { duo, othersOf, partnerCard } from '../widgets/duo.ts';
import { signGlyph } from './symbols.ts';
import { signTexts } from './texts.ts';

const glyphOf = (person: Person): Html => signGlyph(sajuOf(person).sunSign);

function resultCard(person: Person, partner: Person): Html {
  const { STARMATCH } = signTexts();
  const relation = starRelation(sajuOf(person).sunSign, sajuOf(partner).sunSign);
  const side = (who: Person) => {
    const { sunSign } = sajuOf(who);
    return { name: who.name, mark: signGlyph(sunSign, 'disc-g large'), sub: NAMES.signs[sunSign]! };
  };
  return html`<section class="card fort">${duo(side(person), STAR_MATCH_SCORE[relation], side(partner))}
    <p>${STARMATCH[relation]}</p><p class="fine">${STARMATCH.note}</p></section>`;
}

/** The active person with the one whose id the route names, else with the first of the others. */
export const vStarMatch: View = partnerId => {
  const { title, pick } = signTexts().STARMATCH;
  const person = someone();
  const others = othersOf(person);
  const partner = others.find(({ id }) => id === partnerId) ?? others[0];
  return {
    back: 'all',
    title,
    html: html`${partnerCard(pick, 'starmatch', others, glyphOf, partner)}${partner && resultCard(person, partner)}${disc()}`,
  };
};
