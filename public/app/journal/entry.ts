import './entry.css';
import { fromIso } from '../shell/date.ts';
import { type Html, html, verbatim } from '../shell/html.ts';
import { L, UI } from '../shell/language.ts';
import { dayMark } from '../shell/parts.ts';
import { render } from '../shell/router.ts';
import { closeSheet, openSheet, toast } from '../shell/sheet.ts';
import { deleteEntry, type JournalEntry, MOOD_LV } from './entries.ts';
import { journalTexts } from './texts.ts';

/** An entry as it stands in every list. */
export function jEntry({ id, date, kind, cat, mood, text, snap }: JournalEntry): Html {
  const { kinds, moods, del } = journalTexts().JOURNAL;
  const then = journalTexts().JOURNAL.snap(L.CAT_SHORT[cat], snap.score, UI.levels[snap.level], L.DAY[snap.god].title);
  return html`<article class="gd entry">${dayMark(fromIso(date))}
    <div><p class="chips"><span class="tag">${kinds[kind]}</span><span class="tag">${L.CAT_SHORT[cat]}</span>${
      mood && html`<em class="lv ${MOOD_LV[mood]}">${moods[mood]}</em>`
    }</p><p class="lines">${verbatim(text)}</p><small>${then}</small></div>
    <button data-jdel="${id}" aria-label="${del}">×</button></article>`;
}

export const askDelete = (id: string): void =>
  openSheet(html`<h2>${journalTexts().JOURNAL.delAsk}</h2><div class="two">
    <button class="btn sub" data-act="close">${UI.cancel}</button>
    <button class="btn" data-act="jdelyes" data-id="${id}">${journalTexts().JOURNAL.delYes}</button></div>`);

export function confirmDelete(_: string, button: HTMLElement): void {
  closeSheet();
  if (deleteEntry(button.dataset.id!)) toast(journalTexts().JOURNAL.deleted);
  render();
}
