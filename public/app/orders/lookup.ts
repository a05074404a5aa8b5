import { CN_EXTRA, isConcern } from '../../concern.ts';
import { toast } from '../shell/sheet.ts';
import { saveData } from '../shell/state.ts';
import { type ChatState, findOrder, type OrderRecord, savedPerson } from './orders.ts';
import { CN_PMAX, cnPUse } from './places.ts';
import { orderTexts } from './texts.ts';

/** An order as one report: `prod` is the product whose contents are shown. Unless it is the record itself, it is a copy. */
export interface OrderView extends OrderRecord {
  /** A one-question order, and its stored record. */
  mini?: true;
  real?: OrderRecord;
  /** The stored all-in-one that holds this report, and the report's key in routes. */
  parent?: OrderRecord;
  key?: string;
}

export const keyOf = (view: OrderView): string => view.key ?? view.orderId;

/** The record as it is now: another open page may have replaced it since the view was made. */
export const storedOf = (view: OrderView): OrderRecord => findOrder(view.orderId) ?? view;

function entryOf(all: OrderRecord, prod: string): ChatState {
  all.sub ??= {};
  all.sub[prod] ??= {};
  return all.sub[prod];
}

/** Where changes to a report are written. */
export const cnSt = (view: OrderView): ChatState => (view.parent ? entryOf(storedOf(view), view.prod) : storedOf(view));

export const tellPlacesFull = (): Promise<void> =>
  orderTexts.load().then(({ REPORT }) => toast(REPORT.partnerFull(CN_PMAX)), console.error);

const inAllInOne = (prod: string): boolean => isConcern(prod) || ['newyear', 'match', ...CN_EXTRA].includes(prod);

function reportIn(all: OrderRecord, prod: string): OrderView {
  const state = entryOf(all, prod);
  // A partner whose birth was changed since is somebody new, and needs a place.
  const partner = savedPerson(state.partnerId);
  if (partner && !cnPUse(all, partner)) {
    delete state.partnerId;
    delete state.qa;
    saveData();
    tellPlacesFull();
  }
  const { partnerId = null, q = 0, qs = [] } = state;
  return { ...all, ...state, prod, partnerId, q, qs, parent: all, key: `${all.orderId}.${prod}` };
}

/** The key is an order's id; for a report of an all-in-one, "." and its product follow. */
export function orderOf(key: string | undefined): OrderView | undefined {
  const [id = '', prod = ''] = (key ?? '').split('.');
  const order = findOrder(id);
  if (order?.prod === 'mini')
    return isConcern(order.concern) ? { ...order, prod: order.concern, mini: true, real: order } : undefined;
  return order?.prod === 'all' && inAllInOne(prod) ? reportIn(order, prod) : order;
}
