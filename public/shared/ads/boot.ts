/*
 * Runs the welcome and the ad after it when the app starts, and another ad when the user comes
 * back after a long enough gap. `boot` chooses between starting at once, skipping and leaving the
 * start to the page. Every run goes through `sequence`, which uses `state.welBusy` as its lock and
 * calls `route` on both sides of the run.
 */
import { attempted, due, type Loaded, loadAppOpen, noAdScreen, noteAttempt, showAppOpen } from './appopen.ts';
import { route } from './banner.ts';
import { ask, diag, offered, page, quietly } from './bridge.ts';
import { options, screenName, state } from './state.ts';
import type { Welcome } from './types.ts';
import { showWelcome } from './welcome.ts';

/** One at a time, and the banner is away meanwhile. */
async function sequence(run: () => Promise<void>, onDone?: () => void): Promise<void> {
  // A call during a run is dropped, not queued, and its `onDone` isn't called.
  if (state.welBusy) return;
  state.welBusy = true;
  route();
  // A failed run is swallowed here, so the lock is still released and `onDone` still called.
  await quietly(run);
  state.welBusy = false;
  route();
  ask(() => onDone?.());
}

async function photosThenAd(welcome: Welcome): Promise<void> {
  // The gap before the next ad counts from the cold start, with an ad or without.
  noteAttempt();
  if (welcome.ad === false) {
    diag('open', 'photos only (welcome.ad=false)');
    return showWelcome(welcome);
  }
  let loaded: Loaded | undefined;
  // Loading starts before the welcome so that the two overlap. `loaded` stays undefined until the
  // outcome is known, which lets the code below look at it without waiting.
  const load = loadAppOpen().then(kind => {
    loaded = kind;
    return kind;
  });
  await showWelcome(welcome, load);
  if (noAdScreen()) diag('open', `skip(${screenName()})`);
  else if (!welcome.requireLoaded || loaded === 'open') await showAppOpen(load);
  else diag('open', `not ready at welcome end (${loaded ?? 'loading'}) → no ad`);
}

/** Whether another page of this run has welcomed the user. From now on one has. */
function seen(key: string): boolean {
  const before = sessionStorage.getItem(key);
  sessionStorage.setItem(key, '1');
  return before !== null;
}

function onReturn({ isActive }: { isActive: boolean }): void {
  if (isActive && due()) sequence(() => showAppOpen(loadAppOpen()));
}

export function boot(): boolean {
  const { welcome } = options;
  if (!welcome?.on) return false;
  const { onceKey, onDone } = welcome;
  const start = (): void => void sequence(() => photosThenAd(welcome), onDone);
  if (onceKey && ask(() => seen(onceKey))) {
    diag('open', 'skip(already this session)');
    // `lastAttempt` starts at 0 on each page load, so without this the first return to the app
    // would count as due.
    if (!attempted()) noteAttempt();
  } else if (ask(() => welcome.skip?.()) || noAdScreen()) {
    diag('open', 'skip(first run)');
    ask(() => welcome.defer?.(start));
  } else start();
  if (welcome.ad !== false && offered('App'))
    quietly(() => page.Capacitor?.Plugins.App?.addListener('appStateChange', onReturn));
  return true;
}
