import './look.css';
import { CONFIG } from '../../config.ts';
import { LANDING } from '../../lang/ko_landing.ts';
import { ORDER_ID, ORDER_VERSION } from '../orders/orders.ts';
import { soundPerson } from '../people/check.ts';
import { html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import type { View } from '../shell/owner.ts';
import { redraw, replaceRoute } from '../shell/router.ts';
import { screenSignal } from '../shell/screen.ts';
import { askServer, Refusal } from '../shell/server.ts';
import { fields, flag, maybe, number, oneOf, or, type Shape, such, text, UNSOUND, whole } from '../shell/shape.ts';
import { data, type PersonRecord } from '../shell/state.ts';
import { timeDigits } from './purchase.ts';
import { receiveOrder } from './receive.ts';

// A report that was bought on the landing page comes by a link: "lp-", the order's id, "." and its key.

type Phase = 'loading' | 'bad' | 'offline' | 'full';

/** Of the screen that stands; each visit asks anew. */
let LPO: { phase: Phase; screen: AbortSignal } | undefined;

export const vLpOpen: View = code => {
  if (LPO?.screen !== screenSignal()) LPO = { phase: 'loading', screen: screenSignal() };
  const visit = LPO;
  return {
    back: 'home',
    title: LANDING.title,
    html: html`<section class="card sh-hero" lang="ko">${ic('gem_stone')}<p class="sh-sub" role="status">${LANDING[visit.phase]}</p>
      ${visit.phase === 'bad' && html`<a class="btn sub wide" href="${CONFIG.WEB_BASE}/lp/find">${LANDING.find}</a>`}</section>`,
    async drawn(anew) {
      if (!anew) return;
      visit.phase = await lpOpen(code, visit.screen);
      if (!visit.screen.aborted) redraw();
    },
  };
};

const buyer: Shape<PersonRecord> = value => {
  const given = maybe(such<Partial<PersonRecord>>(person => typeof person === 'object'))(value) ?? {};
  const { gender, leap, timeUnknown, h, mi, timeApprox, city } = given;
  const person = soundPerson({
    ...given,
    id: `l${timeDigits()}`,
    rel: 'family',
    gender: gender ?? '',
    leap: !!leap,
    timeUnknown: !!timeUnknown,
    ...(timeUnknown ? { h: 12, mi: 0 } : { h, mi: mi ?? 0 }),
    timeApprox: timeApprox ?? undefined,
    city: city || 'seoul',
  });
  return person ?? UNSOUND;
};

const LANDING_ORDER = fields({
  ok: oneOf([true]),
  order: fields({
    orderId: ORDER_ID,
    prod: text,
    amount: or(whole(), 0),
    at: maybe(number),
    test: or(flag, false),
    person: buyer,
  }),
});

const TELLING = ['name', 'y', 'm', 'd', 'gender', 'calendar'] as const;

async function lpOpen(code: string, signal: AbortSignal): Promise<Phase> {
  const [o = '', t = ''] = code.split('.');
  try {
    const { order } = await askServer(`/api/lp/order?${new URLSearchParams({ o, t })}`, LANDING_ORDER, { signal });
    const { orderId, prod, amount, at = Date.now(), test, person } = order;
    const known = data.people.find(saved => TELLING.every(field => saved[field] === person[field]));
    const blank = { partnerId: null, q: 0, qs: [], email: '' };
    if (!receiveOrder({ ...blank, orderId, prod, amount, at, test, tv: ORDER_VERSION, lp: true }, known ?? person))
      return 'full';
    // In the link's place, or the back button would lead here and on to the report again.
    replaceRoute(`mine-${orderId}`);
    return 'loading';
  } catch (error) {
    return error instanceof Refusal ? 'bad' : 'offline';
  }
}
