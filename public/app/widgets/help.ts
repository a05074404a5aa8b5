import './help.css';
import { cnNorm, wordsIn } from '../../concern.ts';
import type { Distress } from '../../lang/ko_help.ts';
import { type Html, html } from '../shell/html.ts';
import { helpTexts } from './helptexts.ts';

// Wherever the user may write freely, a wish to die or violence is answered by who helps, before any reading.

/** Whatever the case, the blanks and the punctuation. */
export function distressIn(line: string): Distress | undefined {
  const spoken = line
    .normalize('NFKC')
    .split(/[\s\p{P}]+/u)
    .map(cnNorm);
  const begins = (start: string): boolean => spoken.some(word => word.startsWith(start));
  return Object.values(helpTexts().HELP).find(({ words, starts, harmless }) => {
    const rest = harmless.reduce((left, phrase) => left.replaceAll(phrase, ' '), spoken.join(''));
    return wordsIn(rest, words).length > 0 || starts.some(begins);
  });
}

/** The numbers, each a link that dials it, under the words of whoever speaks. */
export function helpLines({ text, lines }: Distress, words = text): Html {
  const call = ([name, number]: Distress['lines'][number]): Html =>
    html`<a href="tel:${encodeURIComponent(number)}"><span>${name}</span> <b>${number}</b></a>`;
  return html`<div class="helplines"><p>${words}</p>${lines.map(call)}</div>`;
}

export function helpFor(line: string): Html | undefined {
  const distress = distressIn(line);
  return distress && helpLines(distress);
}
