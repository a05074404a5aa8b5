import { isConcern } from '../../../concern.ts';
import { coverTexts } from '../../concern/texts.ts';
import type { OrderView } from '../../orders/lookup.ts';
import { dateAt } from '../../shell/date.ts';
import { type Html, html } from '../../shell/html.ts';
import { UI } from '../../shell/language.ts';
import { addToPage } from '../../shell/page.ts';
import { untypeset } from '../../shell/typeset.ts';
import { rptTexts } from '../../shop/texts.ts';
import type { ReportSection } from '../contents/kit.ts';
import { tplVars } from '../template.ts';
import { coverOf, reportTitle, sectionHeading } from '../titles.ts';

function closingNote({ mini, prod }: OrderView): string {
  const { coverMini, coverApp } = coverTexts().CN_COVER;
  if (mini) return coverMini;
  return isConcern(prod) ? coverApp : rptTexts().RPT.coverApp;
}

/** The cover, and a page for each section, however long that is. */
function reportHtml(view: OrderView, sections: readonly ReportSection[]): Html {
  const { y, m, d } = dateAt(view.at / 1000);
  const footer = html`<footer>${UI.appName} · ${reportTitle(view)}</footer>`;
  return html`<div class="pdf-cover">${coverOf(view, tplVars(view), `${y}. ${m}. ${d}`)}<p>${closingNote(view)}</p></div>
    ${sections.map(({ t, h }, i) => html`<div class="pdf-page rp-body tp-paper">${sectionHeading(t, i)}${h}${footer}</div>`)}`;
}

/** Lays a report out beside the screen. Whoever asks for it removes it. */
export function pageBox(view: OrderView, sections: readonly ReportSection[]): HTMLElement {
  const { cls, style } = tplVars(view);
  const box = addToPage(
    html`<div class="pdf-box ${cls}" style="${style}" aria-hidden="true" inert>${reportHtml(view, sections)}</div>`,
  );
  // The renderer would print the marks that hold words together.
  const texts = document.createTreeWalker(box, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) texts.currentNode.nodeValue = untypeset(texts.currentNode.nodeValue!);
  return box;
}
