import './help.css';
import { bulliedIn, cryIn } from '../../concern/cry.ts';
import type { Help } from '../../lang/ko_help.ts';
import { type Html, html } from '../shell/html.ts';
import { openSheet } from '../shell/sheet.ts';
import { helpTexts } from './helptexts.ts';

// Wherever the user may write freely, a cry for help is answered by who helps, without a reading and with nothing for
// sale below.

export function helpIn(line: string): Help | undefined {
  const cry = cryIn(line);
  return cry && helpTexts().HELP[cry];
}

/** The numbers, each a link that dials it, under the words of whoever speaks. */
export function helpLines({ text, lines }: Help, words = text): Html {
  const call = ([name, number]: Help['lines'][number]): Html =>
    html`<a href="tel:${encodeURIComponent(number)}"><span>${name}</span> <b>${number}</b></a>`;
  return html`<div class="helplines"><p>${words}</p>${lines.map(call)}</div>`;
}

export function helpFor(line: string): Html | undefined {
  const help = helpIn(line);
  return help && helpLines(help);
}

/** Whether the words are a cry for help. It is answered in a sheet, where the screen would go on with them. */
export function openHelp(...lines: string[]): boolean {
  const help = lines.map(helpFor).find(found => !!found);
  if (help) openSheet(html`<h2>${helpTexts().HELP_TITLE}</h2>${help}`);
  return !!help;
}

/** For somebody who is bullied: words and numbers that stand before the answer, not in place of it. */
export const supportFor = (line: string): Html | false => bulliedIn(line) && helpLines(helpTexts().HELP.bullied);
