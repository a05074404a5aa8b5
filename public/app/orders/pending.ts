import { fields, ifThere, listOf, maybe, number, type Shaped, text } from '../shell/shape.ts';
import { readStored, writeStored } from '../shell/state.ts';
import { keepOwner, PURCHASE } from './orders.ts';

// Orders that were handed to the gateway. The page is gone meanwhile, so they wait in the storage, beside the state.

const KEY = 'tavik.pending';

const PAYMENT = {
  ...PURCHASE,
  /** What the gateway reported on the return. While it is here, the server's word on it is still owed. */
  paymentKey: maybe(text),
  paidAmount: maybe(number),
};

const PENDING = fields({ ...PAYMENT, earlier: ifThere(listOf(fields(PAYMENT))) });

export type PendingPayment = Omit<Shaped<typeof PENDING>, 'earlier'>;

/** The newest first, then those on which the server's word was owed when it was begun. */
export function readPending(): PendingPayment[] {
  try {
    const { earlier = [], ...newest } = maybe(PENDING)(JSON.parse(readStored(KEY)!))!;
    return [newest, ...earlier];
  } catch {
    return [];
  }
}

/** False when it failed. */
export const writePending = ([newest, ...earlier]: PendingPayment[]): boolean =>
  writeStored(KEY, newest ? JSON.stringify({ ...newest, ...(earlier.length && { earlier }) }) : null);

/** Paid at the gateway, and neither confirmed nor refused by the server. */
export const unsettled = (): PendingPayment[] => readPending().filter(({ paymentKey }) => paymentKey);

export function keepPendingOwner(id: string): void {
  const pending = readPending();
  keepOwner(id, pending);
  writePending(pending);
}

/** A payment that is under way outlasts a wipe; a deleted person's birth doesn't. */
export const dropPendingOwner = (): unknown => writePending(readPending().map(({ kept, ...pending }) => pending));
