/*
 * Shows a stored person's data as a form, keeps answers that depend on each other in step, and
 * saves or deletes the person. vPerson draws the markup without the place name and the locks;
 * settleForm adds these afterwards and must run after each redraw. Until savePerson runs, changes
 * live only in the form's controls, and formChanged settles conflicts among them. Saving reads the
 * controls into a new record, checks it, and only then replaces the old one in data.people.
 */
import { type Html, html, later } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { L, UI } from '../shell/language.ts';
import { sjMid } from '../shell/names.ts';
import { tell, type ViewResult } from '../shell/owner.ts';
import { $ } from '../shell/page.ts';
import { clearCharts } from '../shell/person.ts';
import { placeOf } from '../shell/places.ts';
import { go } from '../shell/router.ts';
import { toast } from '../shell/sheet.ts';
import { data, type PersonRecord, saveData } from '../shell/state.ts';
import { dateLists, errorLine, listIn, picked, showError, tick, timeLists } from '../widgets/fields.ts';
import { validate } from './check.ts';
import { vPeople } from './list.ts';
import { endWiz } from './wizard.ts';

/** The form in which a stored person is changed; an unknown id leads to the list. */
export function vPerson(id: string): ViewResult {
  const person = data.people.find(one => one.id === id);
  return person ? { back: 'people', title: UI.form.titleEdit, html: personForm(person) } : vPeople();
}

/**
 * With a null or unknown choice no button is checked, and the form then has no entry under that
 * name; filledIn falls back to a default for rel, gender and interest.
 */
const radios = (name: string, labels: Record<string, string>, chosen: string | null | undefined): Html[] =>
  Object.entries(labels).map(
    ([value, label]) =>
      html`<label><input type="radio" name="${name}" value="${value}" ${value === chosen && html`checked`}>${label}</label>`,
  );

const group = (legend: string, inside: Html): Html =>
  html`<fieldset><legend class="label">${legend}</legend>${inside}</fieldset>`;

/**
 * The id travels in data-id, since no field holds it; filledIn takes it from there to find the
 * record again.
 */
function personForm(person: PersonRecord): Html {
  const { form } = UI;
  // An interest's entry is a list that starts with its label, while radios needs plain pairs of
  // value and label.
  const interests = Object.fromEntries(Object.entries(L.WIZ.interests).map(([value, [label]]) => [value, label]));
  return html`<form class="card pf" id="pf" data-id="${person.id}" novalidate>
    <h2>${form.titleEdit}</h2>
    <label class="label" for="pfname">${form.name}</label>
    <input class="field" id="pfname" name="name" maxlength="20" placeholder="${form.namePh}" value="${person.name}" autocomplete="off">
    ${group(form.rel, html`<div class="seg">${radios('rel', form.rels, person.rel)}</div>`)}
    ${group(form.gender, html`<div class="seg">${radios('gender', { f: form.female, m: form.male }, person.gender)}</div>`)}
    ${group(L.WIZ.interestTitle, html`<div class="seg four">${radios('interest', interests, person.interest)}</div>`)}
    ${group(
      form.date,
      html`<div class="seg">${radios('calendar', { solar: form.solar, lunar: form.lunar }, person.calendar)}</div>
        ${dateLists(person)}${later(() => tick('leap', form.leap, person.leap))}`,
    )}
    ${later(() => [timeGroup(person), formFoot(person)])}</form>`;
}

function timeGroup(person: PersonRecord): Html {
  const { timeUnknown, timeApprox } = person;
  const { formOpt, list } = L.SIJIN;
  // A time marked unknown wins over a stored block, so no option is selected then and the blank
  // one shows. Block 0 is a real block, hence the strict comparison.
  const block = ([name, hours]: string[], i: number) =>
    html`<option value="${i}" ${!timeUnknown && i === timeApprox && html`selected`}>${name} · ${hours}</option>`;
  return group(
    UI.form.time,
    html`${timeLists(person)}${tick('timeUnknown', UI.form.timeUnknown, timeUnknown)}
      <select name="sj" aria-label="${formOpt}"><option value="">${formOpt}</option>${list.map(block)}</select>`,
  );
}

/** The birthplace and the buttons. */
const formFoot = ({ id, city }: PersonRecord): Html =>
  html`<p class="label">${UI.form.place}</p>
    <input name="city" value="${city}" hidden>
    <button type="button" class="wz-pick on" data-act="pickplacef"></button>
    <p class="wz-lock">${ic('locked', 'xs')}${UI.form.agree}</p>
    ${errorLine()}
    <button class="btn wide">${UI.form.saveOnly}</button>
    <button type="button" class="btn ghost wide" data-del="${id}">${UI.form.delete}</button>`;

/* --- while it is filled in --- */

const pf = (): HTMLFormElement | null => $<HTMLFormElement>('#pf');
/**
 * Gives the first control of that name, which suits a single input or list; of a radio group it
 * would be just the first button, whether checked or not.
 */
const field = (form: HTMLFormElement, name: string): HTMLInputElement => form.querySelector(`[name="${name}"]`)!;

/** The answers as texts; none for what isn't ticked or chosen. */
const answers = (form: HTMLFormElement): Partial<Record<string, string>> =>
  Object.fromEntries([...new FormData(form)].map(([name, value]) => [name, String(value)]));

/** Shows and locks what depends on other answers; also after a redraw, which keeps only the answers. */
export function settleForm(): void {
  const form = pf();
  if (!form) return;
  const { calendar, timeUnknown, city } = answers(form);
  field(form, 'leap').parentElement!.hidden = calendar !== 'lunar';
  // FormData leaves out disabled lists, so h and mi are missing from answers while the time is
  // unknown. filledIn reads them with picked instead.
  for (const unit of ['h', 'mi'] as const) listIn(form, unit).disabled = !!timeUnknown;
  form.querySelector('[data-act="pickplacef"]')!.textContent = placeOf(city!).name;
}

/** An exact time, one of the twelve blocks and "unknown" rule each other out. */
export function formChanged({ name, value }: { name: string; value: string }): void {
  const form = pf()!;
  // Block 0 arrives as the text "0", which counts as true. Only the blank option is empty, and
  // choosing it leaves the hour, the minute and the tick as they are.
  if (name === 'sj' && value) {
    // Setting a value from code fires no change event, so filling the lists here doesn't come back
    // through the other branch and clear the block just chosen.
    const { h, mi } = sjMid(Number(value));
    listIn(form, 'h').value = String(h);
    listIn(form, 'mi').value = String(mi);
    field(form, 'timeUnknown').checked = false;
  } else if (['h', 'mi', 'timeUnknown'].includes(name)) field(form, 'sj').value = '';
  // Needed after the tick was removed from code as well: this unlocks the hour and minute lists
  // again.
  settleForm();
}

/**
 * Empty when no person's form is on the page.
 */
export const formCity = (): string => $<HTMLInputElement>('#pf [name="city"]')?.value ?? '';

/**
 * The hidden input fires no event when set from code, so settleForm is called to put the new
 * place's name on the button.
 */
export function setFormCity(id: string): void {
  const form = pf();
  if (!form) return;
  field(form, 'city').value = id;
  settleForm();
}

/* --- saving and deleting --- */

function filledIn(form: HTMLFormElement): PersonRecord {
  // What isn't ticked has no entry, so leap and timeUnknown become false. A block "3" is stored as
  // 3 and the blank option as null; a ticked timeUnknown gives null whatever block is selected.
  const { name, rel, gender, calendar, leap, timeUnknown, sj, city, interest } = answers(form);
  return {
    id: form.dataset.id!,
    name: name!.trim(),
    rel: (rel ?? 'friend') as PersonRecord['rel'],
    gender: (gender ?? '') as PersonRecord['gender'],
    calendar: calendar as PersonRecord['calendar'],
    leap: !!leap,
    y: picked(form, 'y'),
    m: picked(form, 'm'),
    d: picked(form, 'd'),
    h: picked(form, 'h'),
    mi: picked(form, 'mi'),
    timeUnknown: !!timeUnknown,
    timeApprox: timeUnknown || !sj ? null : Number(sj),
    city: city!,
    interest: (interest ?? null) as PersonRecord['interest'],
  };
}

export function savePerson(form: HTMLFormElement): void {
  const person = filledIn(form);
  const error = person.name ? validate(person) : UI.errors.nameNeeded;
  // Called with null as well, so that a message from an earlier attempt doesn't stay.
  showError(form, error);
  if (error) return;
  // Replaces the record in its place, so the order of the list holds. An id that is no longer in
  // the list adds nobody.
  data.people = data.people.map(one => (one.id === person.id ? person : one));
  // Must read demo before the next line clears it: in demo mode the person just saved becomes the
  // active one, even if another id was set.
  if (!data.active || data.demo) data.active = person.id;
  data.demo = false;
  clearCharts();
  // The message depends on saveData reporting success; the way back to the list doesn't.
  if (saveData()) toast(UI.saved);
  go('people');
}

export function deletePerson(id: string): void {
  // Comes first, while the record is still in data.people: anything that copies it, as keepOwner
  // does, would find nothing after the filter.
  tell('deleting', id);
  data.people = data.people.filter(person => person.id !== id);
  // The first person left takes over, or null when the list is now empty.
  if (data.active === id) data.active = data.people[0]?.id ?? null;
  saveData();
  clearCharts();
  // Finished questions may still show whoever is gone.
  endWiz();
  go(data.people.length ? 'people' : 'home');
}
