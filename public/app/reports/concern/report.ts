import { keyOf, type OrderView } from '../../orders/lookup.ts';
import { screenSignal } from '../../shell/screen.ts';
import { after } from '../../shell/wait.ts';
import { cnAiPing } from './ai/ask.ts';
import { cnAiFill } from './ai/fill.ts';
import { watchTrends } from './trend.ts';
import { noteFits } from './written.ts';

// What the reader and the PDF maker take of a report on a concern.

export { askByChip, askConsented } from './ai/ask.ts';
export { contextForTest } from './ai/context.ts';
export { questionEditor as aboveBody, saveQuestions } from './editor.ts';
export { concernSections as reportSections } from './sections.ts';

export function shown(view: OrderView, anew: boolean): void {
  if (anew) watchTrends();
  noteFits(keyOf(view));
  after(60, screenSignal(), cnAiPing);
  after(400, screenSignal(), () => cnAiFill(keyOf(view)));
}
