import { cnNorm, wordsIn } from '../../concern.ts';
import { type Html, html } from '../shell/html.ts';
import { helpTexts } from './texts.ts';

/** Who helps, for a line that speaks of violence or of a wish to die. That comes before any reading. */
export function helpFor(text: string): Html | undefined {
  const need = helpTexts().HELP.find(({ words }) => wordsIn(cnNorm(text), words).length);
  const call = ([name, number]: readonly string[]): Html =>
    html`<a class="chip" href="tel:${encodeURIComponent(number!)}">${name} ${number}</a>`;
  return need && html`<p>${need.text}</p><div class="chips">${need.lines.map(call)}</div>`;
}
