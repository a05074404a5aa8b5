import type { OrderView } from '../../orders/lookup.ts';
import { watchTrends } from '../concern/trend.ts';
import type { ReportSection } from './kit.ts';
import { matchSections } from './match.ts';
import { newYearSections } from './newyear.ts';
import { partnerOf, subjectOf } from './subject.ts';

/** What a report says, made anew each time. None while a compatibility report lacks its partner. */
export function reportSections(view: OrderView): ReportSection[] {
  const subject = subjectOf(view);
  if (view.prod !== 'match') return newYearSections(subject);
  const partner = partnerOf(view);
  return partner ? matchSections([subject, partner]) : [];
}

export const shown = (_: OrderView, anew: boolean): unknown => anew && watchTrends();
