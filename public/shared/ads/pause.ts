/*
 * Takes the banner away for a while and brings it back. `pause` removes it, publishes the end of
 * the pause in the shared state, in storage and as an event, and sets a timer; `unpause`, called
 * by that timer or by the page, publishes 0 and has the route judged again.
 */
import { remove, route } from './banner.ts';
import { diag } from './bridge.ts';
import { options, pauseLeftMs, state, store } from './state.ts';

const HOUR = 3_600_000;

let end: ReturnType<typeof setTimeout> | undefined;

/** The stored time is only for showing: a restart ends every pause. */
function pauseUntil(until: number): void {
  // A second pause drops the first one's timer, which would otherwise end it too early.
  clearTimeout(end);
  state.pausedUntil = until;
  store(options.pauseKey, until ? String(until) : null);
  document.dispatchEvent(new CustomEvent('ads:pause', { bubbles: true, detail: { until, left: pauseLeftMs() } }));
}

export function pause(asked?: number): boolean {
  if (!options.adPauseEnabled) return false;
  // Zero counts as not asked, so the page's own length applies, then an hour.
  const ms = asked || options.adPauseMs || HOUR;
  remove();
  pauseUntil(Date.now() + ms);
  end = setTimeout(unpause, ms + 50);
  diag('banner', `paused ${Math.round(ms / 60_000)}m`);
  return true;
}

export function unpause(): void {
  pauseUntil(0);
  diag('banner', 'unpaused');
  route();
}
