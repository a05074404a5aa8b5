import type { Page } from '@playwright/test';
import { MINA } from '../mina.ts';
import { known, openApp, type Start } from './app.ts';

/** Mina and up to eight others, "p2" and on, born a year apart from the rat's year 1984. */
export const family = (count: number) => [
  MINA,
  ...['<b>&', '준', '서연', '지호', '하늘', '도윤', '수아', '민재']
    .slice(0, count - 1)
    .map((name, i) => ({ ...MINA, id: `p${i + 2}`, name, rel: 'family', y: 1984 + i, m: 6, d: 3 + i })),
];

export const order = (orderId: string, prod: string, more: object = {}) => ({
  orderId,
  prod,
  who: 'p1',
  email: 'mina@example.com',
  amount: 29_900,
  at: Date.parse('2026-11-05T10:00+09:00'),
  ...more,
});

export const openOrders = (page: Page, route: string, orders: object[], state: object = {}, more: Start = {}) =>
  openApp(page, { route, state: known({ orders, people: family(3), ...state }), ...more });
