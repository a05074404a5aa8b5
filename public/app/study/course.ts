/*
 * Draws the list of lessons with the reader's progress, and the glossary with its sheets. What has
 * been read comes from the `done` keys of studyOf, which are only read here. The list, the meter
 * and the button to the next lesson are all derived from them on each drawing.
 */
import { type Html, html, later } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { ARROW, disc } from '../shell/parts.ts';
import { openSheet } from '../shell/sheet.ts';
import { studyOf } from './progress.ts';
import { learn } from './texts.ts';

/** All lessons, and the glossary. */
export function vLearn(): ViewResult {
  const { LESSONS } = learn();
  const { done } = studyOf();
  const { title } = L.LEARN;
  return {
    back: 'saju',
    title,
    html: html`${progressCard()}
      <section class="card list">${LESSONS.map(({ key, title, sub }, i) => {
        const read = done.includes(key);
        return html`<a class="row" href="#learn-${key}"><span class="nth ${read && 'on'}">${read ? '✓' : i + 1}</span>
          <span><b>${title}</b><small>${sub}</small></span>${ARROW}</a>`;
      })}</section>
      ${later(glossaryCard)}${disc()}`,
  };
}

function glossaryCard(): Html {
  const { TERMS, glossary, glossaryLead } = learn();
  // Each chip carries its position in TERMS, which termSheet uses to find the entry again.
  return html`<section class="card"><h2>${glossary}</h2><p class="fine">${glossaryLead}</p>
    <div class="chips">${TERMS.map(([term], i) => html`<button class="chip" data-term="${i}">${term}</button>`)}</div></section>`;
}

function progressCard(): Html {
  const { LESSONS, lead, progress, cont, allDone, again } = learn();
  const { title } = L.LEARN;
  const { done } = studyOf();
  const all = LESSONS.length;
  // Counted over the lessons, not as the length of `done`, so a stored key that belongs to no
  // lesson can't push the meter past its end.
  const n = LESSONS.filter(({ key }) => done.includes(key)).length;
  // The first gap, not the lesson after the last one read: with lessons 1 and 3 read this is 1,
  // and the button offers number 2. It is -1 once nothing is left, which brings the link back to
  // the first lesson.
  const next = LESSONS.findIndex(({ key }) => !done.includes(key));
  return html`<section class="card course">${ic('books', 'm')}<h2>${title}</h2><p>${lead}</p>
    <div class="meter" role="progressbar" aria-label="${title}" aria-valuemin="0" aria-valuemax="${all}" aria-valuenow="${n}">
      <i style="inline-size:${(100 * n) / all}%"></i></div>
    <p class="fine">${progress(n, all)}</p>
    ${
      next < 0
        ? html`<p>${allDone}</p><a class="btn ghost wide" href="#learn-${LESSONS[0]!.key}">${again}</a>`
        : html`<a class="btn wide" href="#learn-${LESSONS[next]!.key}">${cont(next + 1, LESSONS[next]!.title)} ›</a>`
    }</section>`;
}

/**
 * Expects the position as text, as a chip holds it, and within TERMS; there is no fallback for
 * another value.
 */
export function termSheet(index: string): void {
  const [term, text] = learn().TERMS[Number(index)]!;
  openSheet(html`<h2>${term}</h2><p>${text}</p>`);
}
