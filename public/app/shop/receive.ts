import { addOrder, type OrderRecord, savedPerson } from '../orders/orders.ts';
import { data, type PersonRecord } from '../shell/state.ts';

/**
 * Stores an order that was bought elsewhere together with its person, or neither; whether it is stored now. `firstUser`
 * changes more for somebody who is new to the app.
 */
export const receiveOrder = (order: Omit<OrderRecord, 'who'>, person: PersonRecord, firstUser?: () => void): boolean =>
  addOrder({ ...order, who: person.id }, () => {
    const first = !data.people.length;
    if (!savedPerson(person.id)) data.people.push({ ...person, rel: first ? 'me' : 'family' });
    if (!data.active || data.demo) data.active = person.id;
    data.demo = false;
    if (first) firstUser?.();
  });
