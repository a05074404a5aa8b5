import { iso, today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import { $, show } from '../shell/page.ts';
import { fields, filled, isoDate, listOf, or, such, whole } from '../shell/shape.ts';
import { record } from '../shell/state.ts';
import { streak } from '../shell/visits.ts';

/** What beans are given for, as the texts name it. */
type BeanKind = keyof typeof L.KONG.logK;

interface Credit {
  /** Date of the credit. */
  d: string;
  k: BeanKind;
  n: number;
}

interface Wallet {
  /** The total, which only grows. */
  n: number;
  /** The newest credits first; older ones drop off, their beans stay. */
  log: Credit[];
}

declare module '../shell/state.ts' {
  interface Data {
    kong?: Wallet;
  }
}

const KEPT = 60;

/** Every seventh day in a row brings more. */
const WEEK = 7;
const WEEK_BONUS = 30;

export const ATTENDANCE: [BeanKind, number] = ['attend', 10];
/** The rewarded actions that bring beans too. */
const KONG_EARN: Record<string, [BeanKind, number]> = {
  visit: ATTENDANCE,
  mission: ['mission', 5],
  check: ['check', 5],
  fairychk: ['fairychk', 5],
};

export const kongOf = record(
  'kong',
  filled({
    n: or(whole(), 0),
    log: listOf(fields({ d: isoDate, k: such<BeanKind>(kind => typeof kind === 'string'), n: whole() })),
  }),
);

/** Credits beans; the caller saves. */
export function kongAdd(kind: BeanKind, beans: number): number {
  const wallet = kongOf();
  wallet.n += beans;
  wallet.log = [{ d: iso(today()), k: kind, n: beans }, ...wallet.log].slice(0, KEPT);
  return beans;
}

/** Credits the beans of a rewarded action and returns their number; the caller saves. */
export function kongEarn(action: string): number {
  const entry = KONG_EARN[action];
  if (!entry) return 0;
  const days = streak();
  const bonus = action === 'visit' && days > 0 && days % WEEK === 0;
  return kongAdd(...entry) + (bonus ? kongAdd('streak7', WEEK_BONUS) : 0);
}

/* --- the pill in the logo bar --- */

const label = (): string => `${L.KONG.pill} ${kongOf().n}`;
const inPill = (popped: boolean): Html =>
  html`<span class="${popped && 'pop'}">${ic('beans', 'xs2')}<b>${kongOf().n}</b></span>`;

export const pill = (): Html => html`<a class="kongpill" href="#kong" aria-label="${label()}">${inPill(false)}</a>`;

/** Lets the pill show new beans, once the redraw that follows most rewards is over. */
export function kongPill(): void {
  setTimeout(() => {
    const link = $('.kongpill');
    if (!link) return;
    link.ariaLabel = label();
    show(link, inPill(true));
  }, 50);
}
