import './gcbox.css';
import { type Html, html, type Piece } from '../shell/html.ts';
import { L } from '../shell/language.ts';

/** What goes well, what asks for care and, where there is one, a step to take. */
export function gcBox(good: Piece, care: Piece, action?: Piece): Html {
  const half = (kind: keyof typeof L.RPT, words: Piece): Html =>
    html`<div class="gc-${kind}"><dt>${L.RPT[kind]}</dt><dd>${words}</dd></div>`;
  return html`<dl class="gc">${half('good', good)}${half('caution', care)}${!!action && half('action', action)}</dl>`;
}
