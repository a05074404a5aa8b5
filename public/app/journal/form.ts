import type { Category } from '../../fortune.ts';
import { gainXp, XP } from '../habits/xp.ts';
import { fromIso, iso, today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { L, UI } from '../shell/language.ts';
import { $ } from '../shell/page.ts';
import { choice } from '../shell/parts.ts';
import { someone } from '../shell/person.ts';
import { reshow } from '../shell/redraw.ts';
import { render } from '../shell/router.ts';
import { screenSignal } from '../shell/screen.ts';
import { toast } from '../shell/sheet.ts';
import { errorLine, showError } from '../widgets/fields.ts';
import { addEntry, jDraft, type Kind, type Mood, type Typed } from './entries.ts';
import { journalTexts } from './texts.ts';

const typedIn = (form: HTMLFormElement): Typed => Object.fromEntries(new FormData(form)) as unknown as Typed;
const standing = (): HTMLFormElement | null => $('#jform');

/** The day that the entry will be about. A text begun before midnight stays with its day. */
export function jDate(): string {
  const form = standing();
  const begun = form ? typedIn(form) : jDraft.left;
  return jDraft.date || (begun.text && begun.date) || iso(today());
}

/** A text in the making outlasts its screen. */
export function keepText(): void {
  standing()!.querySelector('textarea')!.value = jDraft.left.text;
  screenSignal().addEventListener('abort', () => {
    jDraft.left = typedIn(standing()!);
  });
}

function jDateLabel(date: string): string {
  const { y, m, d, wd } = fromIso(date);
  return journalTexts().JOURNAL.day(y, m, d, UI.weekdays[wd]!);
}

export const jForm = (): Html => html`<form class="card jform" id="jform" novalidate>${fields()}</form>`;

export const choices = (attr: string, labels: Record<string, string>, chosen: string | null, look?: string): Html[] =>
  Object.entries(labels).map(([value, label]) => choice(html`data-${attr}="${value}"`, label, value === chosen, look));

function fields(): Html {
  const { write, kinds, date, cat, mood, moods, text, ph, save, privacy } = journalTexts().JOURNAL;
  return html`<h2>${write}</h2>
    <div class="seg">${choices('jkind', kinds, jDraft.kind)}</div>
    <p class="label">${date}</p><input type="hidden" name="date" value="${jDate()}">
    <button type="button" class="field" data-act="jcal">📅 ${jDateLabel(jDate())}</button>
    <p class="label">${cat}</p><div class="chips">${choices('jcat', L.CAT_SHORT, jDraft.cat, 'chip')}</div>
    ${
      jDraft.kind === 'event' &&
      html`<p class="label">${mood}</p><div class="chips">${choices('jmood', moods, jDraft.mood, 'chip')}</div>`
    }
    <textarea class="field" name="text" rows="3" maxlength="500" aria-label="${text}" placeholder="${ph[jDraft.kind]}"></textarea>
    ${errorLine()}
    <button class="btn wide">${save}</button>
    <p class="fine">${privacy}</p>`;
}

/** Changes what is chosen; what is typed stays. */
export function jPick(choice: Partial<typeof jDraft>): void {
  Object.assign(jDraft, choice);
  reshow(standing()!, fields());
}

export const pickKind = (kind: string): void => jPick({ kind: kind as Kind });
export const pickCat = (cat: string): void => jPick({ cat: cat as Category });
/** A second tap takes a mood back. */
export const pickMood = (mood: string): void => jPick({ mood: mood === jDraft.mood ? null : (mood as Mood) });

/** Files the entry under the date that the form shows, though midnight may have passed since. */
export function saveJournal(form: HTMLFormElement): void {
  const typed = typedIn(form);
  const text = typed.text.trim();
  const { kind, cat, mood } = jDraft;
  const written = { date: typed.date, kind, cat, mood: kind === 'event' ? mood : null, text };
  if (!text) showError(form, journalTexts().JOURNAL.needText);
  else if (!addEntry(someone(), written)) showError(form, UI.saveFail);
  else {
    Object.assign(jDraft, { mood: null, date: '' });
    form.reset();
    if (!gainXp('journal', XP.journal)) toast(journalTexts().JOURNAL.saved);
    render();
  }
}
