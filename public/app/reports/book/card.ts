import { ordersOf } from '../../orders/orders.ts';
import { TESTM } from '../../shell/build.ts';
import { type Html, html } from '../../shell/html.ts';
import { ARROW } from '../../shell/parts.ts';
import type { Person } from '../../shell/person.ts';
import { hasBook } from '../template.ts';
import { bookOffered, bookPages } from './record.ts';
import { viewerTexts } from './texts.ts';

const BOOK_ICON = html`<span class="bk-icon" aria-hidden="true"><i></i><i></i><i></i></span>`;

const bookOk = ({ id }: Person): boolean => TESTM() || ordersOf().some(order => order.who === id && hasBook(order));

/** `always` where the order on the screen comes with the book. */
export function bookBtn(person: Person, always = false, gold = false): Html | false {
  if (!bookOffered(person) || !(always || bookOk(person))) return false;
  const { btn, sub, test } = viewerTexts().BOOKV;
  return html`<button class="card row bk-card" data-act="bookopen" data-who="${person.id}" ${gold && html`data-gold="1"`}>${BOOK_ICON}
    <span><b>${btn}</b><small>${sub(person.name, bookPages(person))}${TESTM() && !always && ` · ${test}`}</small></span>${ARROW}</button>`;
}
