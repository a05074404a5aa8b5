import './concern.css';
import { reportTexts } from '../concern/texts.ts';
import { linkText } from '../people/link.ts';
import { type Html, html } from '../shell/html.ts';
import { rptDraft } from './draft.ts';

// The questions that a report is to answer, as they are written before or after it is bought.

export const MOST_QUESTIONS = 5;
export const LONGEST_QUESTION = 80;

/** The fields for a report's questions; `example` shows in the first while it is empty. */
export function cnQin5(questions: readonly string[], example: string): Html {
  const field = (_: unknown, i: number): Html =>
    html`<label><span>${i + 1}</span><input class="field cn-qin" id="cn-q${i + 1}" maxlength="${LONGEST_QUESTION}"
      value="${questions[i]}" placeholder="${i ? reportTexts().CN_REPORT.T.qPh : example}" autocomplete="off"></label>`;
  return html`<div class="cn-fields" role="group" aria-label="${reportTexts().CN_REPORT.T.qPick}">${Array.from({ length: MOST_QUESTIONS }, field)}</div>`;
}

/** The questions written on the screen; where it has no fields for them, the draft's. */
export function rqRead(): string[] {
  const inputs = [...document.querySelectorAll<HTMLInputElement>('.cn-qin')];
  if (!inputs.length) return rptDraft?.qs ?? [];
  const written = inputs.map(({ value }) => linkText(value, LONGEST_QUESTION));
  return written.filter(Boolean).slice(0, MOST_QUESTIONS);
}
