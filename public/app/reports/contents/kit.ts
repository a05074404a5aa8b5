import './kit.css';
import type { YearSummary } from '../../../ys/plan.ts';
import { type Html, html, type Piece } from '../../shell/html.ts';
import { sentences, UI } from '../../shell/language.ts';
import { listItems } from '../../shell/parts.ts';
import { ring } from '../../widgets/ring.ts';
import { ysTexts } from '../../widgets/ystexts.ts';

// The blocks that every paid report is made of. They stand in an element of class "rp-body", on screen as in print.

export interface ReportSection {
  /** Plain text; whoever shows it puts the number in front. */
  t: string;
  /** A printed page may end between any two of its outermost elements. */
  h: Html;
}

export const section = (t: string, ...blocks: Piece[]): ReportSection => ({ t, h: html`${blocks}` });

export const heading = (words: Piece): Html => html`<h3>${words}</h3>`;
export const para = (words: Piece): Html | false => !!words && html`<p>${words}</p>`;
export const fine = (words: Piece): Html | false => !!words && html`<p class="fine">${words}</p>`;
export const tip = (words: Piece): Html | false => !!words && html`<p class="tip">${words}</p>`;

export const motto = (words: Piece): Html => html`<p class="rp-motto">${words}</p>`;

/** A definition line. */
export const term = (name: Piece, meaning: Piece, look = ''): Html =>
  html`<p class="rp-term ${look}"><b>${name}</b> — ${meaning}</p>`;

export const bullets = (all: readonly Piece[]): Html => html`<ul class="rp-list">${listItems(all)}</ul>`;
export const numbered = (all: readonly Piece[]): Html => html`<ol class="rp-list">${listItems(all)}</ol>`;

export const facts = (rows: readonly (readonly [label: Piece, value: Piece])[]): Html =>
  html`<dl class="rp-facts">${rows.map(([label, value]) => html`<div><dt>${label}</dt><dd>${value}</dd></div>`)}</dl>`;

export const points = (score: number): Html => html`<span class="rp-points"><b>${score}</b>${UI.points}</span>`;

interface Beside {
  over?: Piece;
  title: Piece;
  under?: Piece;
}

/** A score ring with a heading beside it. */
export const scoreHead = (score: number, { over, title, under }: Beside, size = 128): Html =>
  html`<div class="rp-head">${ring(score, size)}<div>${!!over && html`<p class="rp-over">${over}</p>`}${heading(title)}${para(under)}</div></div>`;

interface PanelHead {
  title: Piece;
  note?: Piece;
  end?: Piece;
}

/** One of a run of like entries, such as months. */
export const panel = ({ title, note, end }: PanelHead, ...blocks: Piece[]): Html =>
  html`<div class="rp-panel"><div class="rp-panel-t">${heading(title)}<span>${end}</span>${!!note && html`<small>${note}</small>`}</div>${blocks}</div>`;

/** A report's closing summary. */
export function ysSum({ good, care, end }: YearSummary): Html {
  const { sumGood, sumCare } = ysTexts().YS;
  return html`<div class="rp-sum"><h3 class="good">✓ ${sumGood}</h3><p>${sentences(...good)}</p>
    <h3 class="care">△ ${sumCare}</h3><p>${care}</p><p class="rp-end"><b>${end}</b></p></div>`;
}
