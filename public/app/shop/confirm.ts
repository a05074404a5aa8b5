import { CONFIG } from '../../config.ts';
import { addOrder, ORDER_VERSION } from '../orders/orders.ts';
import { orderTexts } from '../orders/texts.ts';
import { sentences, UI } from '../shell/language.ts';
import { go } from '../shell/router.ts';
import { askServer, Refusal } from '../shell/server.ts';
import { fields, maybe, oneOf, text } from '../shell/shape.ts';
import { toast } from '../shell/sheet.ts';
import { data } from '../shell/state.ts';
import { type PendingPayment, readPending, writePending } from './pending.ts';

// From the gateway's return to a stored order. Only the server's yes makes an order, and only its no ends the asking.

/** `open`: nobody knows yet, or the order couldn't be saved. The server may be asked about a payment any number of times. */
type Outcome = 'stored' | 'refused' | 'open';

const YES = fields({ ok: oneOf([true]) });
const NO = fields({ ok: oneOf([false]), message: maybe(text) });
/** Request timeout and too many requests: like a server's own failure, they say nothing about the payment. */
const TRY_AGAIN = [408, 429];

function refusalIn(error: unknown): { message?: string } | undefined {
  if (!(error instanceof Refusal) || error.status >= 500 || TRY_AGAIN.includes(error.status)) return undefined;
  return maybe(NO)(error.answer);
}

async function confirm({ paymentKey, paidAmount, ...order }: PendingPayment): Promise<Outcome> {
  const { orderId, prod, email, gift } = order;
  const { confirming, paid, payFail, payLater } = orderTexts().REPORT;
  /** Another open page may have moved on to the next payment. */
  const replacePending = (by: PendingPayment | null) => readPending()?.orderId === orderId && writePending(by);

  toast(confirming);
  try {
    await askServer('/api/pay/confirm', YES, { body: { paymentKey, orderId, amount: paidAmount, product: prod } });
  } catch (error) {
    console.error(error);
    const refusal = refusalIn(error);
    if (refusal) replacePending(order);
    toast(sentences(payFail, refusal ? refusal.message || 'confirm' : payLater));
    return refusal ? 'refused' : 'open';
  }

  const record = { ...order, at: Date.now(), test: CONFIG.TEST_PAYMENT, tv: ORDER_VERSION };
  const keepEmail = (): void => {
    if (email) data.email = email;
  };
  if (!addOrder(record, keepEmail)) return 'open';
  replacePending(null);
  toast(paid);
  go(`${gift ? 'giftsend' : 'mine'}-${orderId}`);
  return 'stored';
}

let asking: Promise<Outcome> | undefined;

/** Settles the payment that still waits for the server's word; none without one. It goes on whatever screen is shown. */
export function settlePayment(): Promise<Outcome> | undefined {
  const pending = readPending();
  if (pending?.paymentKey)
    asking ??= confirm(pending).finally(() => {
      asking = undefined;
    });
  return asking;
}

/** At start-up: takes what the gateway's return has put into the address, and sees to what is unsettled. */
export async function handlePayReturn(): Promise<void> {
  const query = new URLSearchParams(location.search);
  if (query.has('pay')) {
    const pending = readPending();
    const paymentKey = query.get('paymentKey');
    const ours = pending && paymentKey && query.get('pay') === 'ok' && query.get('orderId') === pending.orderId;
    // An earlier key of this order may have been charged already, so it is never replaced.
    const noted = !ours || writePending({ paymentKey, paidAmount: Number(query.get('amount')) || 0, ...pending });
    // Nothing is confirmed, and so nothing charged, before the key is safe. The address keeps it for another try.
    if (!noted) return toast(UI.saveFail);
    history.replaceState(null, '', location.pathname + location.hash);
    if (!ours) toast(orderTexts().REPORT.payFail);
  }
  await settlePayment();
}
