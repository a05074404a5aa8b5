import './gcbox.css';
import { type Html, html, type Piece } from '../shell/html.ts';
import { L } from '../shell/language.ts';

/** What goes well, or how things run where that may be hard too; what asks for care; and a step to take, if there is one. */
export function gcBox(first: Piece, care: Piece, action?: Piece, kind: 'good' | 'flow' = 'good'): Html {
  const half = (kind: keyof typeof L.RPT, words: Piece): Html =>
    html`<div class="gc-${kind}"><dt>${L.RPT[kind]}</dt><dd>${words}</dd></div>`;
  return html`<dl class="gc">${half(kind, first)}${half('caution', care)}${!!action && half('action', action)}</dl>`;
}
