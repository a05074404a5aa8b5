import type { OrderRecord } from '../orders/orders.ts';
import { routeName } from '../shell/routes.ts';

// When an ad may take the whole screen.

/** How many a day, and how many ms apart. */
const LIMITS = { usual: { cap: 3, gap: 180_000 }, testing: { cap: 20, gap: 60_000 } };

interface Viewer {
  /** Ads shown today, and the ms since the last one on whatever day; negative once the clock was set back. */
  shown: number;
  since: number;
  today: string;
  visits: readonly string[];
  orders: readonly Pick<OrderRecord, 'amount' | 'gift'>[];
}

export function mayInterrupt({ shown, since, today, visits, orders }: Viewer, testing: boolean): boolean {
  const { cap, gap } = LIMITS[testing ? 'testing' : 'usual'];
  if (shown >= cap || Math.abs(since) < gap) return false;
  const newcomer = (visits.toSorted()[0] ?? today) === today;
  const buyer = orders.some(({ amount, gift }) => amount > 0 && !gift?.received);
  return testing || !(newcomer || buyer);
}

/** Even testers come home from these in peace. */
const UNDISTURBED = ['wiz', 'person', 'premium', 'rpt', 'pay', 'mine', 'gift', 'giftsend'];

/** Whether a reading has just ended. `spread`: today's five cards have been laid. */
export function isPause(
  last: string,
  route: string,
  { testing, spread }: { testing: boolean; spread: boolean },
): boolean {
  if (!last || last === route) return false;
  if (last === 'tarot5' && spread) return true;
  return route === 'home' && (testing ? !UNDISTURBED.includes(routeName(last)) : /^(fortune|luck|tti)-/.test(last));
}
