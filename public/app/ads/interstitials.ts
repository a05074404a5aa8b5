import { ordersOf } from '../orders/orders.ts';
import { TESTM } from '../shell/build.ts';
import { iso, today } from '../shell/date.ts';
import { L } from '../shell/language.ts';
import { hasAds, prepareInterstitial, showInterstitial } from '../shell/phone.ts';
import { filled, isoDate, number, or, type Shaped, whole } from '../shell/shape.ts';
import { toast } from '../shell/sheet.ts';
import { data, record, saveData } from '../shell/state.ts';
import { t5Today } from '../tarot/record.ts';
import { isPause, mayInterrupt } from './pauses.ts';
import { adsAllowed, unitOf } from './units.ts';

/** `n` ads were shown on `day`; the last one, on whatever day, at `last` in Unix milliseconds. */
const ADLOG = filled({ day: or(isoDate, ''), n: or(whole(), 0), last: or(number, 0) });

declare module '../shell/state.ts' {
  interface Data {
    adlog?: Shaped<typeof ADLOG>;
  }
}

const adlog = record('adlog', ADLOG);

/** One is loaded ahead of time, so that it comes without a wait. */
let interReady = false;
let interBusy = false;

export async function interPrep(): Promise<void> {
  if (!hasAds() || interReady || interBusy) return;
  interBusy = true;
  try {
    if (!(await adsAllowed('inter'))) return;
    await prepareInterstitial(unitOf('inter'));
    interReady = true;
  } catch (error) {
    console.warn(error);
  } finally {
    interBusy = false;
  }
}

const prepareNext = (): unknown => setTimeout(interPrep, 5_000);

function interOk(): boolean {
  const [log, date] = [adlog(), iso(today())];
  if (log.day !== date) Object.assign(log, { day: date, n: 0 });
  const since = Date.now() - log.last;
  return mayInterrupt({ shown: log.n, since, today: date, visits: data.visits, orders: ordersOf() }, TESTM());
}

async function interShow(): Promise<boolean> {
  if (!interReady || !interOk()) return false;
  interReady = false;
  try {
    await showInterstitial();
    Object.assign(adlog(), { n: adlog().n + 1, last: Date.now() });
    saveData();
    return true;
  } catch (error) {
    console.warn(error);
    return false;
  } finally {
    prepareNext();
  }
}

export function interAt(last: string, route: string): void {
  if (hasAds() && isPause(last, route, { testing: TESTM(), spread: !!t5Today() })) interShow();
}

/** For testers: no limit holds, and nothing is counted. */
export async function interTest(): Promise<void> {
  const { interApp, interWait, interFail } = L.TESTM;
  if (!hasAds()) return toast(interApp);
  toast(interWait);
  try {
    if (!(await adsAllowed('inter'))) return toast(interFail);
    if (!interReady) await prepareInterstitial(unitOf('inter'));
    interReady = false;
    await showInterstitial();
  } catch (error) {
    toast(`${interFail} ${String((error as Error | null)?.message ?? error).slice(0, 60)}`);
  } finally {
    prepareNext();
  }
}
