/*
 * Puts one of two objects on the global `Ads`: a working one where the shell lists the AdMob
 * plugin, an idle one elsewhere. The working object hands calls on to the ad modules and reads
 * their shared state when asked; the idle one takes the same calls without doing anything. `init`
 * passes on the page's options before it starts the consent request, which depends on them.
 */
import { overlayCheck, replace, route, standIn } from './ads/banner.ts';
import { boot } from './ads/boot.ts';
import { native, offered } from './ads/bridge.ts';
import { consent, privacyRow, ready } from './ads/consent.ts';
import { fallbackOn, hideFallback } from './ads/fallback.ts';
import { pause, unpause } from './ads/pause.ts';
import { credits } from './ads/photos.ts';
import { configure, options, pauseLeftMs, state, store } from './ads/state.ts';
import type { AdModule } from './ads/types.ts';
import { watchPage } from './ads/watch.ts';

// A plain script that runs before the app, and serves any page with a tab bar at its foot.

const working: AdModule = {
  native,
  active: true,
  init(given) {
    configure(given);
    store(given.pauseKey, null);
    watchPage();
    // Not awaited: `init` returns while consent is still being asked.
    ready();
    return working;
  },
  route,
  replace,
  overlayCheck,
  ready,
  boot,
  busy: () => state.welBusy,
  credits,
  privacyRow,
  pause,
  unpause,
  paused: () => pauseLeftMs() > 0,
  pauseLeftMs,
  pauseEnabled: () => !!options.adPauseEnabled,
  fallback: {
    show: () => state.shown && standIn(),
    hide: hideFallback,
    get on() {
      return fallbackOn();
    },
  },
  // A getter, since `consent` is reassigned later; a plain property would keep the false it had at
  // load.
  get consent() {
    return consent;
  },
  get shown() {
    return state.shown;
  },
  get lastRoute() {
    return state.lastRoute;
  },
};

/**
 * Gives the object back as the working `init` does, so chained calls hold in both cases.
 */
const nothing = (): AdModule => idle;
const no = (): boolean => false;

/** Where there is no ad service, so that a page needn't ask. */
const idle: AdModule = {
  native,
  active: false,
  init: nothing,
  route: nothing,
  replace: nothing,
  overlayCheck: nothing,
  ready: async () => false,
  boot: no,
  busy: no,
  credits: () => '',
  privacyRow: nothing,
  pause: no,
  unpause: nothing,
  paused: no,
  pauseLeftMs: () => 0,
  pauseEnabled: no,
};

globalThis.Ads ??= offered('AdMob') ? working : idle;
