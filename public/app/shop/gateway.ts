import { CONFIG } from '../../config.ts';
import { ANDROID, NATIVE } from '../shell/phone.ts';
import { loadScript } from '../shell/script.ts';
import { matching, maybe } from '../shell/shape.ts';
import { data, saveData } from '../shell/state.ts';
import { randomDigits } from './purchase.ts';

// As much of the payment gateway's browser interface as the app uses.

interface Place {
  selector: string;
  variantKey: string;
}

export interface Widgets {
  setAmount(amount: { currency: 'KRW'; value: number }): Promise<unknown>;
  renderPaymentMethods(place: Place): Promise<unknown>;
  renderAgreement(place: Place): Promise<unknown>;
  /** Leaves for the gateway's own page, which returns to one of the two addresses. */
  requestPayment(payment: {
    orderId: string;
    orderName: string;
    successUrl: string;
    failUrl: string;
    customerEmail?: string;
    customerName: string;
  }): Promise<unknown>;
}

type Gateway = (clientKey: string) => { widgets(customer: { customerKey: string }): Widgets };

declare module '../shell/state.ts' {
  interface Data {
    /** By which the gateway knows this phone again; it tells nothing about the user. */
    uid?: string;
  }
}

function customerKey(): string {
  if (!maybe(matching(/^\w+$/))(data.uid)) {
    data.uid = randomDigits(10);
    saveData();
  }
  return `u_${data.uid}`;
}

/** Where the gateway sends the buyer afterwards, with its answer. A phone's app is reached by a page outside. */
export function wayBack(pay: 'ok' | 'fail'): string {
  const address = new URL(NATIVE ? CONFIG.PAY_RETURN : location.origin + location.pathname);
  address.searchParams.set('pay', pay);
  if (NATIVE) address.searchParams.set('app', ANDROID ? 'android' : 'ios');
  return address.href;
}

export async function newWidgets(): Promise<Widgets> {
  await loadScript(CONFIG.PAY_SCRIPT);
  const gateway: Gateway = Reflect.get(globalThis, CONFIG.PAY_GLOBAL);
  return gateway(CONFIG.TOSS_CLIENT_KEY).widgets({ customerKey: customerKey() });
}
