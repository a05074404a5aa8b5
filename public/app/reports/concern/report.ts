import { KOREAN_ONLY } from '../../../lang/en_concern_notice.ts';
import { type Html, html } from '../../shell/html.ts';
import { cnOn } from '../../shell/offers.ts';
import { screenSignal } from '../../shell/screen.ts';
import { after } from '../../shell/wait.ts';
import { keyOf, type OrderView } from '../../shop/lookup.ts';
import { cnAiPing } from './ai/ask.ts';
import { cnAiFill } from './ai/fill.ts';
import { questionEditor } from './editor.ts';
import type { ConcernOrder } from './order.ts';
import { watchTrends } from './trend.ts';
import { noteFits } from './written.ts';

// What the reader and the PDF maker take of a report on a concern.

export { askByChip, askConsented } from './ai/ask.ts';
export { contextForTest } from './ai/context.ts';
export { saveQuestions } from './editor.ts';
export { concernSections as reportSections } from './sections.ts';

const languageNotice = (): Html =>
  html`<section class="card"><p>${KOREAN_ONLY.text}</p><button class="btn sub wide" data-act="lang">${KOREAN_ONLY.change}</button></section>`;

export const aboveBody = (view: ConcernOrder): Html => html`${!cnOn() && languageNotice()}${questionEditor(view)}`;

export function shown(view: OrderView, anew: boolean): void {
  if (anew) watchTrends();
  noteFits(keyOf(view));
  after(60, screenSignal(), cnAiPing);
  after(400, screenSignal(), () => cnAiFill(keyOf(view)));
}
