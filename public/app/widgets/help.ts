import './help.css';
import { cnNorm, wordsIn } from '../../concern.ts';
import { HELP as en } from '../../lang/en_help.ts';
import { HELP as ja } from '../../lang/ja_help.ts';
import { type Distress, HELP as ko } from '../../lang/ko_help.ts';
import { type Html, html } from '../shell/html.ts';
import { LANG } from '../shell/language.ts';

// Wherever the user may write freely, a wish to die or violence is answered by who helps, before any reading.
// People don't always write in the language of the app, so the texts of all three come together.

const HELP = { ko, ja, en };

export const helpTexts = (): typeof ko => HELP[LANG()];

/** Blanks and punctuation; Latin letters also stand apart without them, as in これってDV. */
const BETWEEN_WORDS = /[\s\p{P}]+|(?<=[^a-z])(?=[a-z])/iu;

/** Whatever the case, the blanks and the punctuation. What it gives is in the language of the app. */
export function distressIn(line: string, languages = Object.values(HELP)): Distress | undefined {
  const spoken = line.normalize('NFKC').split(BETWEEN_WORDS).map(cnNorm);
  const tellsOf = ({ words, starts, harmless }: Distress): boolean => {
    const rest = (text: string): string => harmless.reduce((left, phrase) => left.replaceAll(phrase, ' '), text);
    const begins = (start: string): boolean => spoken.some(word => rest(word).startsWith(start));
    return wordsIn(rest(spoken.join('')), words).length > 0 || starts.some(begins);
  };
  const kind = (['life', 'violence'] as const).find(kind => languages.some(texts => tellsOf(texts[kind])));
  return kind && helpTexts()[kind];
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
