/*
 * Loads and shows the full-screen ad of an opening, and tells when the next one is due.
 * `loadAppOpen` waits for consent and resolves to the kind of ad to show; `showAppOpen` takes that
 * promise and settles through one `end` function, which plugin events, timers and errors all
 * reach. The time of the last attempt and the callback of the current show are kept here between
 * calls.
 */
import { ask, diag, errorText, listen, service } from './bridge.ts';
import { ready } from './consent.ts';
import { isTest, options, screenName } from './state.ts';

// The ad that opens the app; an interstitial takes its place where there is none.

export type Loaded = 'open' | 'inter' | 'none';

const settings = () => ({
  // The network's published test units.
  open: 'ca-app-pub-3940256099942544/9257395921',
  inter: 'ca-app-pub-3940256099942544/1033173712',
  gapMs: 4 * 3_600_000,
  loadTimeoutMs: 8_000,
  ...options.appOpen,
});

const unit = (kind: 'open' | 'inter') => ({ adId: settings()[kind], isTesting: isTest() });

const ENDS = [
  'appOpenAdClosed',
  'appOpenAdFailedToShow',
  'interstitialAdDismissed',
  'interstitialAdFailedToShow',
  'interstitialAdFailedToLoad',
];

/** Unix milliseconds. */
let lastAttempt = 0;
/** Ends the show that is under way. */
let waiting: ((reason: string) => void) | undefined;
let listening = false;

export function noteAttempt(): void {
  lastAttempt = Date.now();
}

export const attempted = (): boolean => lastAttempt > 0;
export const noAdScreen = (): boolean => !!ask(() => options.noAdScreen?.());
/**
 * Before the first attempt `lastAttempt` is 0, so the gap counts as long past.
 */
export const due = (): boolean => !noAdScreen() && Date.now() - lastAttempt >= settings().gapMs;

export async function loadAppOpen(): Promise<Loaded> {
  if (!(await ready())) return 'none';
  if (!service().loadAppOpen) {
    diag('open', 'no appOpen → inter');
    return 'inter';
  }
  try {
    diag('open', 'load');
    await service().loadAppOpen(unit('open'));
    diag('open', 'loaded');
    return 'open';
  } catch (error) {
    diag('open', `loadERR ${errorText(error)} → inter`);
    // Nothing is loaded yet in this case: `present` loads the interstitial when its turn comes.
    return 'inter';
  }
}

async function present(kind: 'open' | 'inter', stillOn: () => boolean): Promise<void> {
  diag('open', kind === 'open' ? 'show' : 'inter load');
  if (kind === 'open') return service().showAppOpen();
  await service().prepareInterstitial(unit('inter'));
  // The time limit may have run out during the load, and an ad shown now would cover an app that
  // has moved on.
  if (!stillOn()) return;
  diag('open', 'inter show');
  await service().showInterstitial();
}

/** Ends when the ad has been closed, or can't be shown. */
export function showAppOpen(load: Promise<Loaded>): Promise<void> {
  // Attached once for all shows; the handlers find the current one through `waiting`, and do
  // nothing between shows.
  if (!listening) for (const name of ENDS) listen(name, error => waiting?.(`${name} ${errorText(error)}`));
  listening = true;
  return new Promise(done => {
    const stillOn = (): boolean => waiting === end;
    const end = (reason: string): void => {
      // The first reason wins. Comparing with this very `end` also keeps a late timer or error of
      // an earlier show from ending a newer one.
      if (!stillOn()) return;
      waiting = undefined;
      clearTimeout(limit);
      diag('open', reason);
      done();
    };
    const { loadTimeoutMs } = settings();
    let limit = setTimeout(end, loadTimeoutMs, `timeout(no ad in ${Math.round(loadTimeoutMs / 1000)}s)`);
    waiting = end;
    load.then(kind => {
      if (!stillOn()) return;
      if (noAdScreen()) return end(`skip(${screenName()})`);
      clearTimeout(limit);
      // The first limit covered only the load, 8 s by default. This longer one covers the
      // interstitial's own load and the viewing, in case no closing event arrives.
      limit = setTimeout(end, 120_000, 'safety 120s');
      noteAttempt();
      if (kind === 'none') end('none');
      else present(kind, stillOn).catch(error => end(`${kind === 'open' ? 'show' : 'inter'}ERR ${errorText(error)}`));
    });
  });
}
