import { myTtiYear, starN, ttiYears } from '../../features.ts';
import { type Html, html } from '../shell/html.ts';
import { ANIMAL_ICON, art, ic, ttiArt } from '../shell/icons.ts';
import { L, NAMES } from '../shell/language.ts';
import { type Person, periodPillar, sajuOf } from '../shell/person.ts';
import type { TtiTexts } from './reading.ts';
import { ttiTexts } from './texts.ts';

export const ANIMALS = [...ANIMAL_ICON.keys()];

export const allTexts = (): TtiTexts => ({ ...L, ...ttiTexts() });

export const animalName = (animal: number): string => ttiTexts().TTI2.name(NAMES.animals[animal]!);

export const todaysAnimal = (): number => periodPillar('today').branch;

/** A person's animal and the year that carries it. */
export function signOfPerson(person: Person): { animal: number; year: number } {
  const animal = sajuOf(person).pillars.year.branch;
  return { animal, year: myTtiYear(person.y, animal) };
}

export const ttiPic = (animal: number, size: '' | 'hero' = ''): Html =>
  html`<span class="tt-pic ${size}">${art(ttiArt(animal), ANIMAL_ICON[animal]!)}</span>`;

/** With `breaks`, two years to a line. */
export function ttiYearsHtml(animal: number, myYear: number | undefined, breaks = false): Html {
  const before = (i: number) => i > 0 && (breaks && i % 2 === 0 ? html`<br>` : ', ');
  return html`${ttiYears(animal).map((year, i) => html`${before(i)}${year === myYear ? html`<b>${year}</b>` : year}`)}`;
}

export function starsHtml(score: number): Html {
  const n = starN(score);
  return html`<span class="tt-stars" role="img" aria-label="${n}/5">${'★'.repeat(n)}<i>${'★'.repeat(5 - n)}</i></span>`;
}

export const recordLink = (): Html =>
  html`<a class="more tt-record" href="#journal">${ic('pencil', 'xs')}${ttiTexts().TTI2.record}</a>`;
