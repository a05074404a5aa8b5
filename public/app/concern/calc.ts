import { CN, type Concern, type ConcernScores, concernScores } from '../../concern.ts';
import { type OrderRecord, ownerOf, savedPerson } from '../orders/orders.ts';
import { iso, today } from '../shell/date.ts';
import { bookKey, chartOf, dayOf, type Person, sajuOf, someone } from '../shell/person.ts';

/** An order, or as much of one as says whom it is for; without that, it is for the active person. */
type ConcernRequest = { prod: Concern } & Partial<Pick<OrderRecord, 'who' | 'kept' | 'partnerId'>>;

/** The scores with the people whom they are for: the person and the partner. */
export interface ConcernCalc extends ConcernScores {
  p: Person;
  q: Person | null;
}

/** By concern, births and day. It holds no names, so a new name shows at once. */
const cnCache = new Map<string, ConcernScores>();

export function cnCalcFor(prod: Concern, p: Person, partner: Person | null = null): ConcernCalc {
  const q = CN[prod].partner && partner && partner.id !== p.id && chartOf(partner) ? partner : null;
  const key = [prod, bookKey(p), q ? bookKey(q) : '', iso(today())].join('#');
  const subject = (person: Person) => ({ chart: sajuOf(person), gender: person.gender });
  const scores = cnCache.get(key) ?? concernScores(prod, subject(p), q && subject(q), { today: today(), dayOf });
  cnCache.set(key, scores);
  return { ...scores, p, q };
}

export const cnCalc = (order: ConcernRequest): ConcernCalc =>
  cnCalcFor(order.prod, ownerOf({ who: '', ...order }) ?? someone(), savedPerson(order.partnerId));
