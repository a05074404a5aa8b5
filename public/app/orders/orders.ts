import { CONFIG } from '../../config.ts';
import { active, type Person } from '../shell/person.ts';
import {
  fields,
  filled,
  flag,
  ifThere,
  listOf,
  matching,
  maybe,
  number,
  or,
  type Shape,
  tableOf,
  text,
  whole,
} from '../shell/shape.ts';
import { commit, data, PERSON, type PersonRecord, record } from '../shell/state.ts';

/** What belongs to one report. An order has one; an all-in-one has one for each report in it. */
export interface ChatState {
  partnerId?: string | null;
  /** The prepared question that is answered while none is written. */
  q?: number;
  /** The questions that the buyer wrote. */
  qs?: string[];
  /** The AI's answers by question; they hold for one partner only. */
  qa?: Record<string, { a: string; at: number }>;
}

export interface Gift {
  /** The recipient's id, on the giver's phone. */
  to?: string;
  from: string;
  msg: string;
  /** On the recipient's phone. */
  received?: boolean;
}

export interface OrderRecord extends ChatState {
  orderId: string;
  prod: string;
  /** What a one-question order is about. */
  concern?: string;
  /** The id of the person whom the report is about. */
  who: string;
  /** That person, once deleted from the list. */
  kept?: PersonRecord;
  partnerId: string | null;
  email: string;
  /** Won. */
  amount: number;
  /** Unix milliseconds, like `opened`. */
  at: number;
  test?: boolean;
  /** The version of this record. */
  tv?: number;
  gift?: Gift | null;
  /** Bought on the landing page. */
  lp?: boolean;
  opened?: number;
  /** Of an all-in-one: its partner places, and the state of each report in it. */
  partners?: string[];
  sub?: Record<string, ChatState>;
}

declare module '../shell/state.ts' {
  interface Data {
    /** Newest first. */
    orders?: OrderRecord[];
    /** The address of the last order. */
    email?: string;
  }
}

export const ORDER_VERSION = 2;

/** It stands in routes, where a full stop ends it. */
export const ORDER_ID = matching(/^[\w-]{1,64}$/);

const CHAT = {
  partnerId: or(text, null),
  q: maybe(whole()),
  qs: ifThere(listOf(text)),
  qa: ifThere(tableOf(fields({ a: text, at: or(number, 0) }))),
};

/** What is settled before the payment. Only an id and a product are needed, so that nothing paid for gets lost. */
export const PURCHASE = {
  ...CHAT,
  orderId: ORDER_ID,
  prod: text,
  concern: maybe(text),
  who: or(text, ''),
  kept: maybe(PERSON),
  email: or(text, ''),
  amount: or(whole(), 0),
  gift: or(fields({ to: maybe(text), from: or(text, ''), msg: or(text, ''), received: maybe(flag) }), null),
};

const ORDER: Shape<OrderRecord> = fields({
  ...PURCHASE,
  at: or(number, 0),
  test: maybe(flag),
  opened: maybe(number),
  partners: ifThere(listOf(text)),
  sub: ifThere(tableOf(filled(CHAT))),
});

const stored = record('orders', listOf(ORDER));

export const ordersOf = (): OrderRecord[] => (CONFIG.NO_PAY ? [] : stored());

export const findOrder = (id: string): OrderRecord | undefined => ordersOf().find(({ orderId }) => orderId === id);

export const lastEmail = (): string => or(text, '')(data.email);

/** Whether the order is stored now. `along` changes what is to be saved with it, or not at all. */
export const addOrder = (order: OrderRecord, along?: () => void): boolean =>
  !!findOrder(order.orderId) ||
  commit(() => {
    // Another open page may have stored it just now.
    if (findOrder(order.orderId)) return;
    along?.();
    ordersOf().unshift(order);
  });

/* --- whose report it is --- */

type Owned = Pick<OrderRecord, 'who' | 'kept'>;

export const savedPerson = (id: string | null | undefined): PersonRecord | undefined =>
  data.people.find(person => person.id === id);

/** Those whom the active person can be compared with, or give a report to. */
export const otherPeople = (): PersonRecord[] => data.people.filter(({ id }) => id !== active()?.id);

/** None where the order was made for the example person. */
export const boughtFor = ({ who, kept }: Owned): PersonRecord | undefined => savedPerson(who) ?? kept;

export const ownerOf = (order: Owned): Person | null => boughtFor(order) ?? active();

/** A report stays that of the person it was bought for, also when that person is deleted. */
export function keepOwner(id: string, orders: Owned[] = ordersOf()): void {
  for (const order of orders) if (order.who === id) order.kept = savedPerson(id);
}
