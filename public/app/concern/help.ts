import { cnNorm, wordsIn } from '../../concern.ts';
import { type Html, html } from '../shell/html.ts';
import { helpTexts } from './texts.ts';

/** Who helps, for a line that speaks of violence or of a wish to die. That comes before any reading. */
export function helpFor(text: string): Html | undefined {
  const spoken = text.split(/[\s\p{P}]+/u).map(cnNorm);
  const begins = (start: string): boolean => !!start && spoken.some(word => word.startsWith(start));
  const need = helpTexts().HELP.find(
    ({ words, starts }) => wordsIn(spoken.join(''), words).length || starts.split(' ').some(begins),
  );
  const call = ([name, number]: readonly string[]): Html =>
    html`<a class="chip" href="tel:${encodeURIComponent(number!)}">${name} ${number}</a>`;
  return need && html`<p>${need.text}</p><div class="chips">${need.lines.map(call)}</div>`;
}
