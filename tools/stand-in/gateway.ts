/*
 * Takes a payment from the app's page to a hosted page and back, with the query string carrying
 * its details all the way. The browser script sends the visitor to the hosted page, whose links
 * lead on to the paid or the cancelled endpoint. Paying stores a record under a fresh key and
 * hands that key to the success address; shop.ts later looks the record up to confirm the order.
 * The records live in memory and are gone when the server stops.
 */
import { randomUUID } from 'node:crypto';
import { type Asked, type Endpoints, file, page, type Reply, script } from './endpoint.ts';

// Plays the payment gateway: its browser script with two widgets, and the page on which one pays or cancels.

/** How the app's server may answer the confirmation of a payment, beside the right way. */
export const TROUBLES = {
  reason: 'a 400 with a reason',
  failure: 'a 500 that says no',
  nothing: 'a 200 that says nothing, twice',
  page: 'a 404 page, twice',
};

/**
 * The amount is a number because the confirmation compares it strictly with the number posted by
 * the app. A null trouble means that the payment is confirmed in the ordinary way.
 */
interface Payment {
  orderId: string;
  amount: number;
  trouble: keyof typeof TROUBLES | null;
}

/** What was paid on that page, by payment key. */
export const payments = new Map<string, Payment>();

/**
 * Calls depend on their order: setAmount comes before renderPaymentMethods, which prints the
 * amount, and renderAgreement before requestPayment, which reads its checkbox. The promise of
 * requestPayment never settles, since the browser is leaving the page and the caller must not
 * carry on meanwhile. The origin is put in as a quoted JSON string, which is also a valid script
 * literal.
 */
const browserScript = (origin: string): string => `
globalThis.PaymentGateway = clientKey => {
  if (!clientKey.startsWith('test_ck_')) throw new Error('The stand-in takes test keys only');
  return {
    widgets: ({ customerKey }) => {
      let amount, agreed;
      const draw = (selector, markup) => Object.assign(document.querySelector(selector), { innerHTML: markup });
      const choice = (type, label, on) =>
        '<label class="tickbox"><input name="' + type + '" type="' + type + '" ' + (on ? 'checked' : '') + '>' + label + '</label>';
      return {
        async setAmount({ value }) { amount = value; },
        async renderPaymentMethods({ selector }) {
          draw(selector, '<p class="label">결제 수단 (대역) · ' + amount + ' KRW</p>' + choice('radio', '신용 · 체크카드', true) + choice('radio', '계좌 이체'));
        },
        async renderAgreement({ selector }) {
          agreed = draw(selector, choice('checkbox', '결제 약관에 동의해요 (필수)', true)).querySelector('input');
        },
        async requestPayment(payment) {
          if (!agreed.checked) throw new Error('필수 약관에 동의해 주세요.');
          location.assign(${JSON.stringify(origin)} + '/gateway/pay?' + new URLSearchParams({ ...payment, customerKey, amount }));
          return new Promise(() => {});
        },
      };
    },
  };
};`;

/**
 * Works for text and for quoted attributes alike. One pass replaces each character by its decimal
 * code, "&" by "&#38;" for instance, so the "&" of a reference isn't replaced again. A null turns
 * into the word "null".
 */
export const escaped = (words: unknown): string =>
  String(words).replace(/[&<>"']/g, char => `&#${char.charCodeAt(0)};`);

/** A page outside the app, which says what it stands in for. */
export const outsidePage = (title: string, markup: string): Reply =>
  page(`<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title}</title><link rel="icon" href="data:,">
    <style>
      body { max-width: 26rem; margin: 2rem auto; padding: 0 1rem; font: 1rem/1.5 system-ui; }
      a { display: block; margin-top: .5rem; padding: .9rem; border-radius: .6rem; background: #e8eaf0; color: #1d2333; text-align: center; }
    </style><h1>${title}</h1>${markup}`);

function hostedPage({ query }: Asked): Reply {
  // Hands the whole query on, so the next endpoint still finds the order, the amount and the
  // return addresses. The link is escaped because its "&" signs stand within an attribute.
  const way = (to: string, trouble = ''): string => escaped(`/gateway/${to}?${query}&trouble=${trouble}`);
  const troubles = Object.entries(TROUBLES).map(([name, label]) => `<a href="${way('paid', name)}">${label}</a>`);
  return outsidePage(
    'Stand-in payment page',
    `<p>This page stands in for the payment gateway. No money moves.</p>
    <p><b lang="ko">${escaped(query.get('orderName'))}</b><br>${escaped(query.get('amount'))} KRW</p>
    <a href="${way('paid')}">Pay</a><a href="${way('cancelled')}">Cancel</a>
    <p>Pay, and the app’s server answers with</p>${troubles.join('')}`,
  );
}

/**
 * Parameters already in the address are kept unless one of the same name is told. A missing or
 * relative address makes URL throw, which the server in index.ts answers with a 400. Status 303
 * has the browser fetch the target with GET.
 */
function backTo(address: string | null, told: Record<string, string> = {}): Reply {
  const url = new URL(address ?? '');
  for (const [name, value] of Object.entries(told)) url.searchParams.set(name, value);
  return { status: 303, headers: { Location: url.href }, body: '' };
}

function paid({ query }: Asked): Reply {
  const [paymentKey, orderId, amount] = [randomUUID(), query.get('orderId') ?? '', query.get('amount') ?? ''];
  // The plain "Pay" link sends an empty trouble, which becomes null here.
  const trouble = (query.get('trouble') || null) as Payment['trouble'];
  // Stored before the redirect, so that the record exists when the app asks for its confirmation.
  // Each visit makes a new key, even for the same order.
  payments.set(paymentKey, { orderId, amount: Number(amount), trouble });
  return backTo(query.get('successUrl'), { paymentKey, orderId, amount });
}

/**
 * The script and return paths match PAY_SCRIPT and PAY_RETURN of servedBy in profiles.ts, so they
 * have to change together. Cancelling stores nothing and adds nothing to the fail address.
 */
export const gateway: Endpoints = {
  '/v2/standard': ({ origin }) => script(browserScript(origin)),
  '/gateway/pay': hostedPage,
  '/gateway/paid': paid,
  '/gateway/return': () => file('tools/stand-in/pay-return.html'),
  '/gateway/cancelled': ({ query }) => backTo(query.get('failUrl')),
};
