import { orderTitle, PROD, priceOf, prodIcon, type Sold, won } from '../orders/catalogue.ts';
import { addOrder, ORDER_VERSION } from '../orders/orders.ts';
import { unsettled, writePending } from '../orders/pending.ts';
import { orderTexts } from '../orders/texts.ts';
import { TESTM } from '../shell/build.ts';
import { html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { FMT, isKo, L, UI } from '../shell/language.ts';
import type { View } from '../shell/owner.ts';
import { $, show } from '../shell/page.ts';
import { apart, disc } from '../shell/parts.ts';
import { someone } from '../shell/person.ts';
import { NATIVE } from '../shell/phone.ts';
import { go, redraw } from '../shell/router.ts';
import { screenSignal } from '../shell/screen.ts';
import { closeSheet, openSheet, toast } from '../shell/sheet.ts';
import { within } from '../shell/wait.ts';
import { checkPayments } from './confirm.ts';
import { payable } from './draft.ts';
import { newWidgets, type Widgets, wayBack } from './gateway.ts';
import { priceNote, priceTag } from './parts.ts';
import { purchaseOf, timeDigits } from './purchase.ts';
import { waitingPayments } from './waiting.ts';

/** The router shows it only for a draft that is `payable`. */
export const vPay: View = argument => {
  const prod = argument as Sold;
  const draft = payable(prod)!;
  const { payTitle, payBtn, paying, refund, sellerSoon } = orderTexts().REPORT;
  return {
    back: `rpt-${draft.prod}`,
    title: payTitle,
    html: html`${
      TESTM() &&
      html`<button class="btn sub wide" data-act="testorder" data-prod="${prod}">${L.TESTM.orderBtn}</button>`
    }
      <section class="card"><div class="sh-what">${ic(prodIcon(draft.prod), 'm')}
        <h2>${apart(orderTitle({ prod, concern: draft.prod })!)}</h2></div>${priceTag(priceOf(prod))}${priceNote()}</section>
      <section class="card sh-pay"><div id="payment-method"></div><div id="agreement"></div>
        <p id="pay-msg" role="status">${isKo() ? paying : FMT.payNotYet}</p>
        ${
          isKo() &&
          html`<button class="btn wide" id="pay-btn" data-act="paynow" data-prod="${prod}" disabled>${payBtn(won(priceOf(prod)))}</button>
          <p class="fine">${refund}</p>`
        }</section>
      <p class="fine sh-note">${sellerSoon}</p>${disc()}`,
    holds: () => true,
    drawn(anew) {
      // The browser's back button may bring the page back as it left for the gateway, with its button at rest.
      if (anew) addEventListener('pageshow', ({ persisted }) => persisted && redraw(), { signal: screenSignal() });
      if (isKo()) mountToss(prod);
    },
  };
};

/* --- the gateway's widgets --- */

/** Milliseconds for each step of the gateway. */
const PATIENCE = 30_000;

/** Those of the pay screen that was drawn last, once they stand. */
let tossWidgets: Widgets | null = null;

async function mountToss(prod: Sold): Promise<void> {
  const status = $('#pay-msg')!;
  const button = $<HTMLButtonElement>('#pay-btn')!;
  // The next pay screen has the same places, and may have another price.
  const left = (): boolean => !button.isConnected;
  tossWidgets = null;
  try {
    const widgets = await newWidgets();
    if (left()) return;
    await within(widgets.setAmount({ currency: 'KRW', value: priceOf(prod) }), PATIENCE);
    if (left()) return;
    const methods = widgets.renderPaymentMethods({ selector: '#payment-method', variantKey: 'DEFAULT' });
    const agreement = widgets.renderAgreement({ selector: '#agreement', variantKey: 'AGREEMENT' });
    await within(Promise.all([methods, agreement]), PATIENCE);
    if (left()) return;
    tossWidgets = widgets;
    status.hidden = true;
    button.disabled = false;
  } catch (error) {
    console.error(error);
    const { payOffline, payWebOnly } = orderTexts().REPORT;
    if (!left()) show(status, html`${NATIVE || !navigator.onLine ? payOffline : payWebOnly}`);
  }
}

/* --- paying --- */

async function payNow(prod: string): Promise<void> {
  const draft = payable(prod);
  if (!draft || !tossWidgets) return redraw();

  const pending = purchaseOf(draft);
  if (!writePending([pending, ...unsettled()])) return toast(UI.saveFail);
  draft.orderId = pending.orderId;
  await tossWidgets.requestPayment({
    orderId: pending.orderId,
    orderName: PROD(prod)!.title,
    successUrl: wayBack('ok'),
    failUrl: wayBack('fail'),
    ...(pending.email && { customerEmail: pending.email }),
    customerName: someone().name,
  });
}

/** While an earlier payment may have been charged, nobody pays again without knowing of it. */
async function settledBefore(button: HTMLElement): Promise<boolean> {
  const earlier = await checkPayments();
  if (!button.isConnected) return false;
  if (earlier === 'open')
    openSheet(
      waitingPayments(
        html`<button class="btn ghost wide" data-act="payanew">${orderTexts().REPORT.waiting.anew}</button>`,
      ),
    );
  return !earlier || earlier === 'refused';
}

async function press(settled: (button: HTMLElement) => Promise<boolean> | true): Promise<void> {
  const button = $<HTMLButtonElement>('#pay-btn')!;
  button.disabled = true;
  try {
    if (await settled(button)) await payNow(button.dataset.prod!);
  } catch (error) {
    toast((error as Error | undefined)?.message || orderTexts().REPORT.payFail);
  } finally {
    button.disabled = false;
  }
}

export const pressPay = (): Promise<void> => press(settledBefore);

/** The earlier payments stay to be settled. */
export function payAnew(): Promise<void> {
  closeSheet();
  return press(() => true);
}

/** For testers: the report without the payment. */
export function testOrder(_: string, { dataset }: HTMLElement): void {
  const draft = TESTM() && payable(dataset.prod!);
  if (!draft) return;
  const orderId = `qzt${timeDigits()}`;
  if (!addOrder({ ...purchaseOf(draft), orderId, email: '', amount: 0, at: Date.now(), test: true, tv: ORDER_VERSION }))
    return;
  toast(L.TESTM.order);
  go(`mine-${orderId}`);
}
