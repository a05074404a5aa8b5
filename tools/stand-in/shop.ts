import { CN_CATALOGUE } from '../../public/lang/ko_concern_catalogue.ts';
import { REPORT } from '../../public/lang/ko_order.ts';
import { type Asked, type Endpoints, json, page, type Reply } from './endpoint.ts';
import { outsidePage, payments } from './gateway.ts';

const { products, all, mini } = CN_CATALOGUE;
const PRODUCTS: Record<string, { price: number }> = { ...products, all, mini, ...REPORT.products };

/** The product of each confirmed order, until the server stops. */
const confirmed = new Map<string, string>();

/** How often each payment met an answer that tells nothing. */
const untold = new Map<string, number>();

function troubled(paymentKey: string): Reply | undefined {
  const trouble = payments.get(paymentKey)?.trouble;
  if (trouble === 'reason') return json({ message: '한도를 넘었어요.' }, 400);
  if (trouble === 'failure') return json({ ok: false, message: '카드사가 거절했어요.' }, 500);
  const before = untold.get(paymentKey) ?? 0;
  if (!trouble || before === 2) return undefined;
  untold.set(paymentKey, before + 1);
  return trouble === 'nothing' ? json({}) : { ...page('<!doctype html>Not found'), status: 404 };
}

/** Asked again about a payment, it says the same. */
function confirm({ body }: Asked): Reply {
  const { paymentKey, orderId, amount, product } = body as { amount: number } & Record<
    'paymentKey' | 'orderId' | 'product',
    string
  >;
  const payment = payments.get(paymentKey);
  const trouble = troubled(paymentKey);
  if (trouble) return trouble;
  const refuse = (message: string): Reply => json({ ok: false, message }, 400);
  if (payment?.orderId !== orderId) return refuse('결제 내역을 찾지 못했어요.');
  if (payment.amount !== amount || PRODUCTS[product]?.price !== amount) return refuse('결제 금액이 맞지 않아요.');
  if ((confirmed.get(orderId) ?? product) !== product) return refuse('다른 상품의 주문이에요.');
  confirmed.set(orderId, product);
  return json({ ok: true });
}

/** The one order of the landing page, and the key that it was handed out with. */
const LANDING = {
  key: 'sample',
  order: {
    orderId: 'lp1001',
    prod: 'newyear',
    amount: REPORT.products.newyear.price,
    at: Date.UTC(2026, 10, 20),
    test: true,
    person: { name: '서연', gender: 'f', calendar: 'solar', leap: false, y: 1992, m: 5, d: 14, h: 0, mi: 30 },
  },
};

function landingOrder({ query }: Asked): Reply {
  const { key, order } = LANDING;
  return json(query.get('o') === order.orderId && query.get('t') === key ? { ok: true, order } : { ok: false });
}

export const shop: Endpoints = {
  '/api/pay/confirm': confirm,
  // A confirmation doesn't tell whether it is for a gift; only the New-Year report can be one.
  '/api/gift/check': ({ query }) => json({ ok: confirmed.get(query.get('o') ?? '') === 'newyear' }),
  '/api/lp/order': landingOrder,
  '/lp/find': () =>
    outsidePage(
      'Stand-in landing page',
      `<p>This page stands in for the landing page. It knows one order.</p>
      <a href="/#lp-${LANDING.order.orderId}.${LANDING.key}">Open it in the app</a>`,
    ),
};
