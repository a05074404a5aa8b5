import { isConcern } from '../../concern.ts';
import { findOrder, type Gift, lastEmail, savedPerson } from '../orders/orders.ts';
import { active } from '../shell/person.ts';

/** The order that is being prepared. It lives in memory only. */
export interface OrderDraft {
  prod: string;
  /** Without one, the active person is meant. */
  who?: string;
  partnerId: string | null;
  q: number;
  qs: string[];
  email: string;
  gift?: Gift;
  /** Set once its form has been accepted: "mini" for one question alone, else empty. */
  tier?: 'mini' | '';
  /** Of the order that was last made of it. */
  orderId?: string;
}

export let rptDraft: OrderDraft | null = null;

export function startDraft(prod: string, given: Partial<OrderDraft> = {}): OrderDraft {
  rptDraft = { prod, partnerId: null, q: 0, qs: [], email: lastEmail(), ...given };
  return rptDraft;
}

export function dropDraft(): void {
  rptDraft = null;
}

/** The draft that a product's form goes on with, or a fresh one made of `given`. */
export const draftFor = (prod: string, given?: Partial<OrderDraft>): OrderDraft =>
  rptDraft?.prod === prod && !rptDraft.gift ? rptDraft : startDraft(prod, given);

/** The draft, if it can be paid for as this product: its form was accepted, its people are still there, and it isn't bought. */
export function payable(prod: string): OrderDraft | null {
  if (rptDraft?.tier === undefined) return null;
  const { tier, who, partnerId, gift, orderId = '' } = rptDraft;
  const fits = tier === 'mini' ? prod === 'mini' && isConcern(rptDraft.prod) : prod === rptDraft.prod;
  // The example person stands for everybody, and so can't own a report.
  const there = savedPerson(gift?.to ?? who ?? active()?.id) && (!partnerId || savedPerson(partnerId));
  return fits && there && !findOrder(orderId) ? rptDraft : null;
}
