import { iso, today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { ANIMAL_ICON, ic } from '../shell/icons.ts';
import { NAMES } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { apart, disc, meter } from '../shell/parts.ts';
import { active } from '../shell/person.ts';
import { toast } from '../shell/sheet.ts';
import { data, saveData } from '../shell/state.ts';
import { ANIMALS, animalName, todaysAnimal, ttiPic } from './parts.ts';
import { zodiacOf } from './records.ts';
import { ttiTexts } from './texts.ts';

const OUTFITS = ['basic', 'silver', 'gold'];
const tierOf = (met: number): number => (met >= 7 ? 2 : met >= 3 ? 1 : 0);

const meetings = (animal: number): number => zodiacOf()?.got[animal] ?? 0;
export const animalsMet = (): number => ANIMALS.filter(meetings).length;

function cell(animal: number): Html {
  const { ZODIAC } = ttiTexts();
  const met = meetings(animal);
  const tier = tierOf(met);
  return html`<li class="${met ? OUTFITS[tier] : 'locked'} ${animal === todaysAnimal() && 'tt-today'}">${ttiPic(animal)}
    ${tier > 0 && html`<span class="tt-crown" aria-hidden="true">♛</span>`}
    <b>${animalName(animal)}</b><small>${met ? apart(`${ZODIAC.tiers[tier]} · ${ZODIAC.met(met)}`) : ZODIAC.locked}</small></li>`;
}

export function vZodiac(): ViewResult {
  const { ZODIAC } = ttiTexts();
  const count = animalsMet();
  const animal = todaysAnimal();
  return {
    back: 'tti',
    title: ZODIAC.title,
    html: html`<p class="when">${ZODIAC.lead}</p>
      <section class="card"><h2>${ZODIAC.count(count)}</h2>
        ${meter((100 * count) / ANIMALS.length)}
        <p class="fine">${ZODIAC.tierRule}</p></section>
      <ul class="card tt-grid tt-album">${ANIMALS.map(cell)}</ul>
      <a class="card row" href="#tti">${ic(ANIMAL_ICON[animal]!, 's')}
        <span><b>${ZODIAC.todayAnimal(NAMES.animals[animal]!)}</b><small>${ZODIAC.goTti}</small></span></a>
      ${disc()}`,
  };
}

/** Counts a meeting with the animal of the day, once a day. */
export async function zodiacMeet(): Promise<void> {
  const { TTI2 } = await ttiTexts.load();
  const last = iso(today());
  const zodiac = zodiacOf();
  if (!active() || zodiac?.last === last) return;
  const animal = todaysAnimal();
  data.zodiac = { ...zodiac, last, got: { ...zodiac?.got, [animal]: meetings(animal) + 1 } };
  if (saveData()) toast(TTI2.collected(NAMES.animals[animal]!, animalsMet()));
}
