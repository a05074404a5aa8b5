import type { GaugeText, Pair } from '../../lang/reading.ts';
import { rdBand, rdLean, rdPct } from '../../vision.ts';
import { type Html, html, type Piece } from '../shell/html.ts';
import { meter } from '../shell/parts.ts';
import { words } from './texts.ts';

export function privacy(): Html {
  const [first, ...others] = words().privacy;
  return html`<div class="rd-privacy"><p><b>${first}</b></p>${others.map(line => html`<p>${line}</p>`)}</div>`;
}

interface Extras {
  /** Between the heading and the text, and below the text. */
  figure?: Piece;
  below?: Piece;
}

/** One thing that was read. */
export const card = (icon: string, title: string, [label, text]: Pair, { figure, below }: Extras = {}): Html =>
  html`<div class="rg"><div class="rg-h"><b><span aria-hidden="true">${icon}</span> ${title}</b>${!!label && html`<em>${label}</em>`}</div>
    ${figure}<p>${text}</p>${below}</div>`;

/** How much of a line was found. */
export function foundShare(share: number): Html {
  const caption = `${words().FINE.found} ${rdPct(share)}%`;
  return html`<div class="rd-found" role="img" aria-label="${caption}">${meter(Math.max(4, rdPct(share)))}<small class="rd-mt">${caption}</small></div>`;
}

function labelAt(gauge: GaugeText, place: number): string {
  const step = rdLean(place);
  if (step === 'low2') return gauge.lean?.[0] ?? words().slightly(gauge.lo);
  if (step === 'high2') return gauge.lean?.[1] ?? words().slightly(gauge.hi);
  return gauge[step][0];
}

export const readingAt = (gauge: GaugeText, place: number): string => gauge[rdBand(place)][1];

export function rdGauge(gauge: GaugeText, place: number, value: string): Html {
  const label = labelAt(gauge, place);
  const figure = html`<div class="rg-bar" role="img" aria-label="${gauge.T} ${label}"><i style="left:${rdPct(place)}%"></i></div>
    <div class="rg-ends"><span>${gauge.lo}</span><b>${value}</b><span>${gauge.hi}</span></div>`;
  return card(gauge.ic, gauge.T, [label, readingAt(gauge, place)], { figure });
}

export const fine = (text: string): Html => html`<p class="fine">${text}</p>`;

export const list = (lines: readonly Piece[], look = ''): Html =>
  html`<ul class="rd-list ${look}">${lines.map(line => !!line && html`<li>${line}</li>`)}</ul>`;
