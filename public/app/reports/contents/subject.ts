import type { ChartResult } from '../../../engine/manse.ts';
import type { OrderView } from '../../orders/lookup.ts';
import { ownerOf, savedPerson } from '../../orders/orders.ts';
import { FMT, NAMES } from '../../shell/language.ts';
import { chartOf, type Person, sajuOf, someone } from '../../shell/person.ts';
import { othersOf } from '../../widgets/duo.ts';
import { premiumTexts } from './texts.ts';

/** Somebody whom a report is about. */
export type Subject = Person & { chart: ChartResult };

const charted = (person: Person): Subject => ({ ...person, chart: sajuOf(person) });

export const subjectOf = (view: OrderView): Subject => charted(ownerOf(view) ?? someone());

/** None where the partner was deleted since, or is the owner. */
export function partnerOf(view: OrderView): Subject | undefined {
  const partner = savedPerson(view.partnerId);
  return partner && partner.id !== subjectOf(view).id && chartOf(partner) ? charted(partner) : undefined;
}

/** All other saved people, in their stored order. */
export const othersBeside = (person: Person): Subject[] => othersOf(person).map(charted);

export const dayMasterOf = ({ chart }: Subject) => premiumTexts().PREM.DM[chart.pillars.day.stem]!;

export const elementNames = (elements: readonly number[]): string => FMT.list(elements.map(el => NAMES.elements[el]!));
