import { type Html, html } from '../shell/html.ts';
import { L, UI } from '../shell/language.ts';
import { citiesAbroad, placeOf, regionSet } from '../shell/places.ts';
import { render } from '../shell/router.ts';
import { closeSheet, openSheet } from '../shell/sheet.ts';
import { formCity, setFormCity } from './form.ts';
import { wizOnScreen } from './wizard.ts';

// The birthplace picker: first the province or region, then the place. English has no regions, only a list of cities.

interface Group {
  /** Also the value of its button. */
  name: string;
  title: string;
  /** What to choose by, above the places. */
  hint: string;
  places: { id: string; name: string }[];
}

/** The group of the cities beside the regions. */
const ABROAD = '__abroad';

function groups(): Group[] {
  const rows = regionSet()?.rows ?? [];
  const regions = [...new Set(rows.map(([, region]) => region))].map(name => ({
    name,
    title: name,
    hint: L.REGION.step2(name),
    places: rows.filter(([, region]) => region === name).map(([id, , place]) => ({ id, name: place })),
  }));
  const cities = citiesAbroad().map(id => ({ id, name: placeOf(id).name }));
  return [...regions, { name: ABROAD, title: UI.form.abroad, hint: L.REGION.abroad, places: cities }];
}

const source = (): Html => html`<p class="fine">${UI.regionSource}</p>`;

function groupSheet(all: Group[], current: string): Html {
  const button = ({ name, title, places }: Group) => {
    const chosen = places.find(({ id }) => id === current);
    return html`<button class="${chosen && 'on'}" data-sido="${name}"><b>${title}</b><small>${chosen?.name ?? places.length + L.REGION.count}</small></button>`;
  };
  return html`<h2>${L.WIZ.placeTitle}</h2><p class="label">${L.REGION.step1}</p>
    <div class="sjgrid">${all.map(button)}</div>${source()}`;
}

const placeSheet = ({ hint, places }: Group, current: string, back: boolean): Html =>
  html`<h2>${L.WIZ.placeTitle}</h2>
    ${back && html`<button class="more" data-sido="__top">‹ ${L.REGION.back}</button>`}
    <p class="label">${hint}</p>
    <div class="chips">${places.map(({ id, name }) => html`<button class="chip ${id === current && 'on'}" data-city="${id}">${name}</button>`)}</div>
    ${source()}`;

/** Without the name of a group the user chooses one first. */
export function regionSheet(current: string, name?: string): void {
  const all = groups();
  const only = all.length === 1;
  const group = only ? all[0] : all.find(one => one.name === name);
  if (!group) openSheet(groupSheet(all, current));
  else if (group.places.length === 1) pickCity(group.places[0]!.id);
  else openSheet(placeSheet(group, current, !only));
}

/** The place that is being changed, in the wizard or in the form. */
export const curCity = (): string => wizOnScreen()?.draft.city ?? formCity();

export function pickCity(id: string): void {
  const wizard = wizOnScreen();
  if (wizard) wizard.draft.city = id;
  else setFormCity(id);
  closeSheet();
  if (wizard) render();
}
