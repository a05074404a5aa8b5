import type { BannerAdOptions } from '@capacitor-community/admob';
import { diag, errorText, listen, quietly, service } from './bridge.ts';
import { ready } from './consent.ts';
import { fallbackForced, fallbackOn, hideFallback, placeFallback, showFallback } from './fallback.ts';
import { margin, overlaid, slotColour } from './place.ts';
import { giveUp, isTest, options, screenName, setHeight, state, store, wanted } from './state.ts';

/** In ms: until an overlay that came with a screen has risen, and until the page is at rest after one has gone. */
const RISEN = 300;
const AT_REST = 50;

/** Those of the last request; none after a removal. */
let placed: { margin: number; bgColor: string } | undefined;
let fresh = true;
/** The plugin has one banner, so a request waits for the removal before it. */
let removal = Promise.resolve();

const hide = (): Promise<void> => quietly(() => service().hideBanner());

function takeDown(): Promise<void> {
  removal = quietly(() => service().removeBanner());
  return removal;
}

function unit(): { id: string | undefined; size: string; test: boolean } {
  const test = isTest();
  const [id, size] = test ? [options.testBanner, options.testSize] : [options.real, options.size];
  return { id, size: size ?? 'ADAPTIVE_BANNER', test };
}

/* --- requests --- */

export const standIn = (): boolean => showFallback(askNetwork);

function failed(): void {
  if (!(state.shown && wanted() && standIn())) giveUp();
}

async function askNetwork(): Promise<void> {
  const asked = placed;
  await removal;
  if (!state.shown || asked !== placed) return;
  const { id, size, test } = unit();
  const banner = { adId: id, adSize: size, position: 'BOTTOM_CENTER', isTesting: test, testFit: test, ...asked };
  try {
    await service().showBanner(banner as BannerAdOptions);
  } catch (error) {
    diag('banner', `showERR ${errorText(error)}`);
    if (asked === placed) failed();
    return;
  }
  // An overlay that opened meanwhile has found no banner to hide.
  if (state.hiddenOv) hide();
  overlayCheck();
}

function request(): void {
  placed = { margin: margin(), bgColor: slotColour() };
  Object.assign(state, { shown: true, hiddenOv: false });
  store(options.shareKey, JSON.stringify(unit()));
  diag('banner', `request m=${placed.margin}`);
  const forced = fallbackForced();
  if (forced || (fresh && options.removeStaleFirst)) takeDown();
  fresh = false;
  if (forced) failed();
  else askNetwork();
  setTimeout(overlayCheck, RISEN);
}

export function remove(): void {
  const { shown } = state;
  state.hiddenOv = false;
  placed = undefined;
  hideFallback();
  giveUp();
  if (shown) takeDown();
}

/* --- what the plugin reports --- */

let listening = false;

function onSize({ width, height }: { width?: number; height?: number }): void {
  diag('size', `${width ?? '?'}x${height ?? '?'} m=${placed?.margin ?? '?'}`);
  const told = Number(height) || 0;
  // No banner is that high: some phones tell device pixels.
  const px = told > 200 ? told / (devicePixelRatio || 1) : told;
  if (px > 0) hideFallback();
  if (!fallbackOn()) setHeight(state.shown && !state.hiddenOv ? px : 0);
}

function listenOnce(): void {
  if (listening) return;
  listening = true;
  listen('bannerAdSizeChanged', onSize);
  listen('bannerAdFailedToLoad', error => {
    diag('banner', `FAIL ${errorText(error)}`);
    failed();
  });
  listen('bannerAdLoaded', () => {
    diag('banner', 'loaded');
    // An iPhone can't remove a banner that is still loading, and puts it up all the same.
    if (!state.shown) return takeDown();
    hideFallback();
    if (state.hiddenOv) hide();
  });
}

/* --- what the page reports --- */

/** A banner that is up stays from screen to screen. */
export async function route(shown = state.lastRoute): Promise<void> {
  state.lastRoute = shown;
  if (!(await ready())) return;
  const want = wanted();
  diag('screen', `${screenName()}(${state.welBusy ? 'welcome' : want ? 'ad' : 'no ad here'})`);
  if (!want) return remove();
  listenOnce();
  if (!state.shown) return request();
  overlayCheck();
  replace();
}

/** The plugin can neither move nor recolour a banner, so a new one takes its place. */
export async function replace(force = false): Promise<void> {
  placeFallback();
  if (!state.shown || state.hiddenOv) return;
  if (!force && placed?.margin === margin() && placed.bgColor === slotColour()) return;
  state.shown = false;
  await takeDown();
  if (!state.shown && wanted()) request();
}

export function overlayCheck(): void {
  if (!state.shown || overlaid() === state.hiddenOv) return;
  state.hiddenOv = !state.hiddenOv;
  diag('banner', state.hiddenOv ? 'hidden(overlay)' : 'shown');
  placeFallback();
  if (state.hiddenOv) hide();
  else {
    quietly(() => service().resumeBanner());
    setTimeout(() => replace(), AT_REST);
  }
}
