import { today } from '../shell/date.ts';
import { type Html, html, later } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import type { ViewResult } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import { someone } from '../shell/person.ts';
import { render } from '../shell/router.ts';
import { entriesOf, type JournalEntry, type Kind, memoryDates, moodStat, newestFirst } from './entries.ts';
import { jEntry } from './entry.ts';
import { choices, jForm, keepText } from './form.ts';
import { journalTexts } from './texts.ts';

let jFilter: Kind | 'all' = 'all';

/** After so many entries the older months stand folded, since years of them would make each tap wait. */
const OPEN = 30;
const opened = new Set<string>();

export function vJournal(): ViewResult {
  const { title, lead } = journalTexts().JOURNAL;
  const entries = entriesOf(someone());
  return {
    back: 'home',
    title,
    html: html`<p class="fine">${lead}</p>${memories(entries)}${jForm()}${statistic(entries)}${museum(entries)}${disc()}`,
    drawn: anew => anew && keepText(),
  };
}

function memories(entries: readonly JournalEntry[]): Html[] {
  const dates = Object.entries(memoryDates(today())) as ['y1' | 'm1', string][];
  return dates.flatMap(([ago, date]) => {
    const then = entries.filter(entry => entry.date === date);
    return then.length
      ? html`<section class="card"><h2>${ic('spiral_calendar', 'xs2')}${journalTexts().JOURNAL.memory[ago]}</h2>${then.map(jEntry)}</section>`
      : [];
  });
}

function statistic(entries: readonly JournalEntry[]): Html | false {
  const { n, same } = moodStat(entries);
  const { stat, statNote } = journalTexts().JOURNAL;
  return n > 0 && html`<section class="card"><h2>${stat(n, same)}</h2><p class="fine">${statNote}</p></section>`;
}

function museum(entries: readonly JournalEntry[]): Html {
  const { museum, all, kinds, empty } = journalTexts().JOURNAL;
  const kept = entries.filter(({ kind }) => jFilter === 'all' || kind === jFilter);
  return html`<section class="card museum"><h2>${museum} · ${entries.length}</h2>
    <div class="chips">${choices('jfilter', { all, ...kinds }, jFilter, 'chip')}</div>
    ${kept.length ? later(() => byMonth(kept)) : html`<p>${empty}</p>`}</section>`;
}

function byMonth(entries: readonly JournalEntry[]): Html[] {
  const months = new Map<string, JournalEntry[]>();
  for (const entry of newestFirst(entries)) {
    const month = entry.date.slice(0, 7);
    months.set(month, [...(months.get(month) ?? []), entry]);
  }
  let above = 0;
  return Array.from(months, ([month, written]) => {
    const recent = above < OPEN;
    above += written.length;
    return recent ? html`${heading(month)}${written.map(jEntry)}` : olderMonth(month, written);
  });
}

function heading(month: string): Html {
  const [y, m] = month.split('-').map(Number);
  return html`<h3>${journalTexts().JOURNAL.month(y!, m!)}</h3>`;
}

function olderMonth(month: string, written: readonly JournalEntry[]): Html {
  const open = opened.has(month);
  return html`<details ${open && html`open`}><summary data-jmonth="${month}">${heading(month)}</summary>${open && written.map(jEntry)}</details>`;
}

/** The browser unfolds the old markup, and this draws the new. */
export function toggleMonth(month: string): void {
  if (!opened.delete(month)) opened.add(month);
  render();
}

export function filterMuseum(filter: string): void {
  jFilter = filter as typeof jFilter;
  render();
}
