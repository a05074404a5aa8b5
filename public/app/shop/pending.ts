import { keepOwner, PURCHASE } from '../orders/orders.ts';
import { fields, maybe, number, type Shaped, text } from '../shell/shape.ts';
import { readStored, writeStored } from '../shell/state.ts';

// The order that was handed to the gateway. The page is gone meanwhile, so it waits in the storage, beside the state.

const KEY = 'tavik.pending';

const PENDING = fields({
  ...PURCHASE,
  /** What the gateway reported on the return. While it is here, the server's word on it is still owed. */
  paymentKey: maybe(text),
  paidAmount: maybe(number),
});

export type PendingPayment = Shaped<typeof PENDING>;

export function readPending(): PendingPayment | undefined {
  try {
    return maybe(PENDING)(JSON.parse(readStored(KEY) ?? ''));
  } catch {
    return undefined;
  }
}

/** False when it failed; `null` removes the record. */
export const writePending = (pending: PendingPayment | null): boolean =>
  writeStored(KEY, pending && JSON.stringify(pending));

export function keepPendingOwner(id: string): void {
  const pending = readPending();
  if (pending?.who !== id) return;
  keepOwner(id, [pending]);
  writePending(pending);
}

/** A payment that is under way outlasts a wipe; a deleted person's birth doesn't. */
export function dropPendingOwner(): void {
  const pending = readPending();
  if (pending?.kept) writePending({ ...pending, kept: undefined });
}
