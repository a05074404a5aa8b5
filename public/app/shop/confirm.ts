import { CONFIG } from '../../config.ts';
import { addOrder, findOrder, ORDER_VERSION } from '../orders/orders.ts';
import { type PendingPayment, readPending, unsettled, writePending } from '../orders/pending.ts';
import { orderTexts } from '../orders/texts.ts';
import { sentences, UI } from '../shell/language.ts';
import { go, render, shownRoute } from '../shell/router.ts';
import { askServer, Refusal } from '../shell/server.ts';
import { fields, filled, flag, maybe, oneOf, text } from '../shell/shape.ts';
import { closeSheet, toast } from '../shell/sheet.ts';
import { data } from '../shell/state.ts';

// From the gateway's return to a stored order. Only the server's yes makes an order, and only its no ends the asking.

/** `open`: nobody knows yet; the server may be asked about a payment any number of times. `unsaved`: the phone is full. */
type Outcome = 'stored' | 'unsaved' | 'open' | 'refused';

const YES = fields({ ok: oneOf([true]) });
const ANSWER = filled({ ok: maybe(flag), message: maybe(text) });
/** Request timeout and too many requests: they say nothing about the payment. */
const TRY_AGAIN = [408, 429];

/** The server's no. A no or a reason is enough, but from a server that has failed only both are its word on the payment. */
function refusalIn(error: unknown): { message?: string } | undefined {
  if (!(error instanceof Refusal) || TRY_AGAIN.includes(error.status)) return undefined;
  const { ok, message } = ANSWER(error.answer);
  const [no, reason] = [ok === false, !ok && !!message];
  return (error.status < 500 ? no || reason : no && reason) ? { message } : undefined;
}

/** Puts something in a payment's place, or nothing. Another open page may have settled it meanwhile. */
const replacePending = (orderId: string, ...by: PendingPayment[]): boolean =>
  writePending(readPending().flatMap(pending => (pending.orderId === orderId ? by : pending)));

async function settle({ paymentKey, paidAmount, ...order }: PendingPayment): Promise<Outcome> {
  const { orderId, prod, email } = order;
  const { paid, payFail } = orderTexts().REPORT;
  try {
    await askServer('/api/pay/confirm', YES, { body: { paymentKey, orderId, amount: paidAmount, product: prod } });
  } catch (error) {
    console.error(error);
    const refusal = refusalIn(error);
    if (!refusal) return 'open';
    replacePending(orderId, order);
    toast(sentences(payFail, refusal.message || 'confirm'));
    return 'refused';
  }

  const record = { ...order, at: Date.now(), test: CONFIG.TEST_PAYMENT, tv: ORDER_VERSION };
  const keepEmail = (): void => {
    if (email) data.email = email;
  };
  if (!addOrder(record, keepEmail)) return 'unsaved';
  replacePending(orderId);
  toast(paid);
  return 'stored';
}

interface Settled {
  /** The best of all, or the least certain. */
  outcome?: Outcome;
  /** The newest of the stored orders. */
  stored?: PendingPayment;
}

async function settleAll(): Promise<Settled> {
  const outcomes = new Map<Outcome, PendingPayment>();
  for (const payment of unsettled().reverse()) outcomes.set(await settle(payment), payment);
  const outcome = (['stored', 'unsaved', 'open', 'refused'] as const).find(one => outcomes.has(one));
  return { outcome, stored: outcomes.get('stored') };
}

let asking: Promise<Settled> | undefined;

/** Whoever is here has nothing to lose by being led to the report, and on its pay screen might buy it again. */
const waitsFor = (prod: string): boolean => ['home', 'mine', `pay-${prod}`].includes(shownRoute());

/** Asks the server for its word on all payments that wait for it; no outcome without one. `lead`: to the report in any case. */
export async function settlePayments(lead = false): Promise<Outcome | undefined> {
  asking ??= settleAll().finally(() => {
    asking = undefined;
  });
  const { outcome, stored } = await asking;
  if (stored && (lead || waitsFor(stored.prod))) go(`${stored.gift ? 'giftsend' : 'mine'}-${stored.orderId}`);
  else if (outcome && shownRoute() === 'mine') render();
  return outcome;
}

/** The same for somebody who looks on. */
export async function checkPayments(): Promise<Outcome | undefined> {
  const { confirming, payFail, payLater } = orderTexts().REPORT;
  if (unsettled().length) toast(confirming);
  const outcome = await settlePayments(true);
  if (outcome === 'open') toast(sentences(payFail, payLater));
  return outcome;
}

export function pressCheck(): Promise<unknown> {
  closeSheet();
  return checkPayments();
}

/** At start-up: takes what the gateway's return has put into the address, and sees to what is unsettled. */
export async function handlePayReturn(): Promise<unknown> {
  const query = new URLSearchParams(location.search);
  if (!query.has('pay')) return settlePayments();
  const [pending, ...earlier] = readPending();
  const [orderId, paymentKey] = [query.get('orderId') ?? '', query.get('paymentKey')];
  const ours = pending && paymentKey && query.get('pay') === 'ok' && orderId === pending.orderId;
  // An earlier key of this order may have been charged already, so it is never replaced.
  const paid = { paymentKey, paidAmount: Number(query.get('amount')) || 0, ...pending };
  // Nothing is confirmed, and so nothing charged, before the key is safe. The address keeps it for another try.
  if (ours && !writePending([paid as PendingPayment, ...earlier])) return toast(UI.saveFail);
  history.replaceState(null, '', location.pathname + location.hash);
  if (ours) return checkPayments();
  // Whoever opens the address once more, from the browser's history say, must not take a paid order for a failed one.
  if (findOrder(orderId)) return go(`mine-${orderId}`);
  if (!earlier.some(payment => payment.orderId === orderId)) toast(orderTexts().REPORT.payFail);
  return settlePayments();
}
