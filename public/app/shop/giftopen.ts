import { html, verbatim } from '../shell/html.ts';
import { L } from '../shell/language.ts';
import type { View } from '../shell/owner.ts';
import { go, redraw } from '../shell/router.ts';
import { screenSignal } from '../shell/screen.ts';
import { askServer, Refusal } from '../shell/server.ts';
import { fields, oneOf } from '../shell/shape.ts';
import { toast } from '../shell/sheet.ts';
import { data } from '../shell/state.ts';
import { GIFT_BOX } from './giftbox.ts';
import { giftIn, quoted } from './giftlink.ts';
import { receiveOrder } from './receive.ts';
import { giftTexts } from './texts.ts';

type Phase = 'closed' | 'checking' | 'bad' | 'offline';

/** The box on the screen; the next visit finds it closed again. */
let GIFTO: { code: string; phase: Phase; screen: AbortSignal } | undefined;

export const vGiftOpen: View = code => {
  const { GIFT } = giftTexts();
  const frame = { back: 'home', title: L.GIFT.menuT, noTabs: !data.people.length };
  const link = giftIn(code);
  if (!link)
    return {
      ...frame,
      html: html`<section class="card sh-gift">${GIFT_BOX}<p class="sh-msg">${GIFT.badLink}</p></section>`,
    };
  if (GIFTO?.screen !== screenSignal()) GIFTO = { code, phase: 'closed', screen: screenSignal() };
  const { phase } = GIFTO;
  const { gift } = link;
  return {
    ...frame,
    html: html`<section class="card dawn sh-gift sh-open"><h2>${GIFT.openT(gift.from)}</h2>
      <button class="sun ${phase === 'checking' && 'sh-shake'}" data-act="giftopen" aria-label="${GIFT.tapOpen}">${GIFT_BOX}</button>
      ${
        phase === 'bad' || phase === 'offline'
          ? html`<p class="err" role="alert">${GIFT[phase]}</p>`
          : html`<p class="sh-hint" role="status">${phase === 'checking' ? GIFT.checking : GIFT.tapOpen}</p>`
      }
      ${gift.msg && html`<figure>${quoted(gift)}<figcaption>— ${verbatim(gift.from)}</figcaption></figure>`}</section>`,
  };
};

async function checkGift(orderId: string, signal: AbortSignal): Promise<'ok' | Phase> {
  try {
    await askServer(`/api/gift/check?o=${encodeURIComponent(orderId)}`, fields({ ok: oneOf([true]) }), { signal });
    return 'ok';
  } catch (error) {
    return error instanceof Refusal && error.answer !== undefined ? 'bad' : 'offline';
  }
}

/** A parent who is new to the app reads in the largest letters. */
function largestText(): void {
  data.settings.size = 2;
}

export async function giftOpen(): Promise<void> {
  const box = GIFTO;
  const link = box && giftIn(box.code);
  if (!link || box.phase === 'checking') return;
  box.phase = 'checking';
  redraw();

  const { orderId, person, gift } = link;
  const answer = await checkGift(orderId, box.screen);
  if (box.screen.aborted) return;
  box.phase = answer === 'ok' ? 'closed' : answer;
  const order = { orderId, prod: 'newyear', partnerId: null, email: '', amount: 0, at: Date.now(), gift };
  if (answer !== 'ok' || !receiveOrder(order, person, largestText)) return redraw();
  toast(giftTexts().GIFT.opened);
  go(`mine-${orderId}`);
}
