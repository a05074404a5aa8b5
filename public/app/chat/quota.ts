import { CN_CORE, type Concern } from '../../concern.ts';
import { rewardAd, rewardPrep } from '../ads/reward.ts';
import { vmSpeak } from '../cat/figure.ts';
import { answerHtml, onScreen } from '../concern/talk.ts';
import { iso, today } from '../shell/date.ts';
import { buzz } from '../shell/haptics.ts';
import { type Html, html } from '../shell/html.ts';
import { show } from '../shell/page.ts';
import { hasAds } from '../shell/phone.ts';
import { filled, flag, isoDate, maybe, or, type Shaped, whole } from '../shell/shape.ts';
import { toast } from '../shell/sheet.ts';
import { record, saveData } from '../shell/state.ts';
import { rewrite } from '../widgets/chat.ts';
import { chatOn, vmOf } from './record.ts';
import { vmchatTexts } from './texts.ts';

// Where there are ads, a few full answers a day are free, and each video brings a few more.

const VM_FREE_N = 3;
const VM_AD_N = 3;
const NO_LIMIT = 99;

/** On day `d`: `n` full answers taken, `ad` videos watched, and `open` once no video was to be had. */
const VMQ = filled({ d: or(isoDate, ''), n: or(whole(), 0), ad: or(whole(), 0), open: maybe(flag) });

declare module '../shell/state.ts' {
  interface Data {
    vmq?: Shaped<typeof VMQ>;
  }
}

const counters = record('vmq', VMQ);

function vmQ(): Shaped<typeof VMQ> {
  const d = iso(today());
  return counters().d === d ? counters() : Object.assign(counters(), { d, n: 0, ad: 0, open: false });
}

function vmLeft(): number {
  const { n, ad, open } = vmQ();
  return !hasAds() || open ? NO_LIMIT : Math.max(0, VM_FREE_N + VM_AD_N * ad - n);
}

export const locked = (concern: Concern, i: number): boolean => !!chatOn(concern).lock?.includes(i);

/** Spends a full answer on the question, or locks it when none is left. */
export function vmTake(concern: Concern, i: number): void {
  const chat = chatOn(concern);
  const left = vmLeft();
  const lock = [...(chat.lock ?? []).filter(other => other !== i), ...(left ? [] : [i])];
  chat.lock = lock.length ? lock : undefined;
  if (left) vmQ().n++;
  saveData();
  if (left && vmLeft() <= 1) rewardPrep();
}

/* --- view --- */

export function lockedRest(i: number): Html {
  const { moreBtn, moreSub } = vmchatTexts().VMQ;
  return html`<button class="btn wide vm-more" data-act="vmmore" data-i="${i}">${moreBtn}</button><p class="fine">${moreSub}</p>`;
}

/* --- the video --- */

/** Other locked answers have buttons too, and a redraw makes this one anew. */
let watching = false;

/** False when the user has closed it early. */
async function watch(button: HTMLButtonElement): Promise<boolean> {
  const { moreBtn, moreWait, moreSkip, moreFail, moreOk } = vmchatTexts().VMQ;
  const wait = (on: boolean): void => {
    watching = on;
    button.disabled = on;
    show(button, html`${on ? moreWait : moreBtn}`);
  };
  wait(true);
  const outcome = await rewardAd();
  wait(false);
  if (outcome === 'ok') vmQ().ad++;
  if (outcome === 'fail') vmQ().open = true;
  toast({ ok: moreOk, skip: moreSkip, fail: moreFail }[outcome]);
  return outcome !== 'skip';
}

function reveal(concern: Concern, i: number): void {
  const talk = onScreen();
  if (talk?.key !== `vm.${concern}`) return;
  for (const bubble of document.querySelectorAll<HTMLElement>(`.bub:has(.vm-more[data-i="${i}"])`)) {
    rewrite(bubble, answerHtml(talk, i));
    bubble.focus({ preventScroll: true });
  }
  buzz();
  vmSpeak();
}

export async function vmMore(_: string, button: HTMLElement): Promise<void> {
  const concern = vmOf().c;
  const i = CN_CORE.find(id => String(id) === button.dataset.i);
  if (watching || !concern || i === undefined) return;
  // Asked again since, it may have been answered in full further down.
  if (locked(concern, i)) {
    if (!vmLeft() && !(await watch(button as HTMLButtonElement))) return button.focus({ preventScroll: true });
    vmTake(concern, i);
  }
  reveal(concern, i);
}
