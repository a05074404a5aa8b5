import { type Concern, isConcern } from '../../../concern.ts';
import { answerTexts } from '../../concern/texts.ts';
import { type OrderView, orderOf } from '../../orders/lookup.ts';
import { MOST_QUESTIONS } from '../../shop/questions.ts';

export type ConcernOrder = OrderView & { prod: Concern };

export const isConcernOrder = (view: OrderView | undefined): view is ConcernOrder => isConcern(view?.prod);

/** Look it up anew after every wait: its partner may have changed, or all may be deleted. */
export function concernOrder(key: string | undefined): ConcernOrder | undefined {
  const view = orderOf(key);
  return isConcernOrder(view) ? view : undefined;
}

/** The questions that a report answers: those that were written, or else a prepared one. */
export function cnQs({ prod, mini, qs = [], q = 0 }: ConcernOrder): string[] {
  const written = qs.filter(text => text.trim()).slice(0, mini ? 1 : MOST_QUESTIONS);
  if (written.length) return written;
  const prepared = answerTexts().CN_ANSWERS.products[prod].qs;
  return [(prepared[q] ?? prepared.at(-1)!).q];
}
