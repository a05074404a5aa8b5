/*
 * Turns an order draft into the payment record, with a fresh order id and the price of what is
 * sold.
 */
import { priceOf, type Sold } from '../orders/catalogue.ts';
import type { PendingPayment } from '../orders/pending.ts';
import { someone } from '../shell/person.ts';
import type { OrderDraft } from './draft.ts';
import { MOST_QUESTIONS } from './questions.ts';

/** So many random digits of base 36. */
export const randomDigits = (count: number): string =>
  Math.random()
    .toString(36)
    .slice(2, 2 + count);

export const timeDigits = (): string => Date.now().toString(36);

/** What an accepted draft buys. */
export function purchaseOf({ prod, tier, who, partnerId, q, qs, email, gift }: OrderDraft): PendingPayment {
  const mini = tier === 'mini';
  // A mini is sold as 'mini' whatever its subject, so the draft's prod moves to `concern`, the
  // partner is dropped and only the first question is kept.
  const sold = (mini ? 'mini' : prod) as Sold;
  return {
    orderId: `qz${timeDigits()}${randomDigits(6)}`,
    prod: sold,
    ...(mini && { concern: prod }),
    who: gift?.to ?? who ?? someone().id,
    partnerId: mini ? null : partnerId,
    q,
    qs: qs.slice(0, mini ? 1 : MOST_QUESTIONS),
    email,
    amount: priceOf(sold),
    gift: gift ?? null,
  };
}
