import './chat.css';
import { type Html, html, type Piece, verbatim } from '../shell/html.ts';
import { UI } from '../shell/language.ts';
import { glideTo, show, showLast } from '../shell/page.ts';

/* --- bubbles --- */

export const chatBox = (attributes: Html, lines: Piece): Html =>
  html`<div class="chat" role="log" ${attributes}>${lines}</div>`;

/** What the other side says, beside its face; a face that doesn't load goes. */
export const bubble = (face: string, content: Piece, look = ''): Html =>
  html`<div class="bub ${look}" tabindex="-1"><img src="${face}" alt="" data-icon=""><div class="bub-in">${content}</div></div>`;

export const vmMeBub = (text: string): Html =>
  html`<div class="bub me" role="group" aria-label="${UI.form.rels.me}"><div class="bub-in">${verbatim(text)}</div></div>`;

/** A long answer is read from its beginning. */
function reveal(line: Element): void {
  const block = line.clientHeight > innerHeight / 2 ? 'start' : 'center';
  glideTo(line, block);
}

/** Gives the last of the new lines. */
export function addToChat(box: Element, lines: Html): Element {
  const last = showLast(box, lines);
  reveal(last);
  return last;
}

/** Puts the answer into a bubble that has been typing. */
export function rewrite(bub: Element, content: Html): void {
  bub.classList.remove('typing');
  show(bub.querySelector('.bub-in')!, content);
  if (!bub.nextElementSibling) reveal(bub);
}

/* --- one line to type --- */

interface LineForm {
  id: string;
  label: string;
  placeholder: string;
  /** The name of the button, for those who don't see its sign. */
  button: string;
  hint: string;
  most?: number;
  /** For a line that is saved and stays in its field, in place of being sent. */
  kept?: string;
}

export function lineForm({ id, label, placeholder, button, hint, most = 300, kept }: LineForm): Html {
  const [key, sign] = kept === undefined ? ['send', '↑'] : ['done', '✓'];
  return html`<form class="lineform" id="${id}"><label class="label" for="${id}-line">${label}</label>
    <input class="field" id="${id}-line" maxlength="${most}" value="${kept}" placeholder="${placeholder}" enterkeyhint="${key}" autocomplete="off" aria-describedby="${id}-hint">
    <button class="btn" aria-label="${button}">${sign}</button><p class="fine" id="${id}-hint">${hint}</p></form>`;
}

export function typedLine(form: HTMLFormElement): string {
  const { value, maxLength } = form.querySelector('input')!;
  return [...value.trim()].slice(0, maxLength).join('');
}

/** The same, and the field is empty for the next. */
export function takeLine(form: HTMLFormElement): string {
  const line = typedLine(form);
  form.reset();
  return line;
}
