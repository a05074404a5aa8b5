/*
 * Keeps the banner in step with a page that changes under it. Changes to the document may bring a
 * new judgement of the route or a check for overlays, changes of size a new placing, and a change
 * of look a forced one. `watchPage` starts the observers and never stops them, so it should be
 * called once, when the body exists.
 */
import { overlayCheck, replace, route } from './banner.ts';
import { ask } from './bridge.ts';
import { tabBar } from './place.ts';
import { options, state } from './state.ts';
import type { AdOptions } from './types.ts';

const ofBody = ({ type, target }: MutationRecord): boolean => type === 'childList' && target === document.body;

/** For a page that doesn't tell of its screens: they are judged when it has been still for a moment. */
function watchAll({ relevant = () => true, overlaySig = ofBody }: NonNullable<AdOptions['observe']>): void {
  let still: ReturnType<typeof setTimeout> | undefined;
  let checking = false;
  new MutationObserver(changes => {
    if (ask(() => changes.some(change => relevant(change)))) {
      // Each relevant change starts the wait again, so the route is judged 150 ms after the last
      // of them.
      clearTimeout(still);
      still = setTimeout(() => route(), 150);
    }
    // Unlike the wait above, a pending check isn't put off by further changes: it comes 60 ms
    // after the first, even on a page that never rests.
    if (checking || !state.shown || !ask(() => changes.some(change => overlaySig(change)))) return;
    checking = true;
    setTimeout(() => {
      checking = false;
      overlayCheck();
    }, 60);
  }).observe(document.body, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: ['class', 'hidden'],
  });
}

function watchSizes(): void {
  let frame = 0;
  const resized = (): void => {
    cancelAnimationFrame(frame);
    // Several resizes before the next frame lead to a single `replace`.
    frame = requestAnimationFrame(() => replace());
  };
  const bar = tabBar();
  // The bar is looked up once, so it has to be in the page by now to be observed.
  if (bar) new ResizeObserver(resized).observe(bar);
  addEventListener('resize', resized);
}

function watchLook(): void {
  const root = document.documentElement;
  // An attribute that is written anew with the value it had is worth no new ad.
  const changed = ({ attributeName, oldValue }: MutationRecord): boolean =>
    root.getAttribute(attributeName!) !== oldValue;
  new MutationObserver(changes => changes.some(changed) && replace(true)).observe(root, {
    attributeFilter: ['class', 'data-theme'],
    attributeOldValue: true,
  });
}

export function watchPage(): void {
  if (options.observe) watchAll(options.observe);
  else new MutationObserver(overlayCheck).observe(document.body, { childList: true });
  watchSizes();
  watchLook();
}
