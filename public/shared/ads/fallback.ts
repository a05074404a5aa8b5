/*
 * Fills the banner's place with an item that the page's `pick` supplies, and goes on asking the
 * network meanwhile. `showFallback` refills a single link and plans the next request; if there is
 * no usable item, it plans another pick. Its result tells the caller whether to keep the place or
 * give it up. The network request comes in as a callback, handed on from step to step.
 */
import { ask, diag } from './bridge.ts';
import { make, secure } from './markup.ts';
import { margin, tabBar } from './place.ts';
import { giveUp, options, setHeight, state, stored, wanted } from './state.ts';

// A link of the page's own in the banner's place, while the network has no ad for it.

/** The page's items may still be on their way: it is asked so many times more, so many ms apart. */
const PICKS = 3;
const PICK_GAP = 3_000;

let link: HTMLAnchorElement | undefined;
let emptyPicks = 0;
let retries = 0;
let retry: ReturnType<typeof setTimeout> | undefined;

export const fallbackOn = (): boolean => !!link && !link.hidden;
export const fallbackForced = (): boolean => stored(options.fallback?.testKey) === '1';

export function placeFallback(): void {
  if (!link) return;
  const box = tabBar()?.getBoundingClientRect();
  const zoom = Number(getComputedStyle(document.documentElement).zoom) || 1;
  // From the window's foot up to the tab bar's top, divided by the zoom that will scale the style
  // again: with a height of 800, a top of 744 and a zoom of 1.25, 56 / 1.25 = 44.8 gives 45px.
  link.style.bottom = `${box?.height ? Math.ceil((innerHeight - box.top) / zoom) : margin()}px`;
  // Only invisible, not `hidden`, so `fallbackOn` stays true under an overlay.
  link.style.visibility = state.hiddenOv ? 'hidden' : '';
}

export function hideFallback(): void {
  clearTimeout(retry);
  retry = undefined;
  if (link) link.hidden = true;
}

function newLink(): HTMLAnchorElement {
  const { id = 'adFb', cls = '' } = options.fallback!;
  const made = make('a', {
    id,
    className: `ad-fb ${cls}`.trim(),
    target: '_blank',
    rel: 'noopener sponsored nofollow',
  });
  // Reads `href` at the tap, since the link is reused for later items.
  made.addEventListener('click', () => ask(() => options.fallback?.onClick?.(made.href)));
  return document.body.appendChild(made);
}

function pickLater(askNetwork: () => void): boolean {
  // Counts 1, 2, 3 and back to 0: three empty picks each plan another, the fourth gives up and
  // leaves the count ready for a new round.
  emptyPicks = (emptyPicks + 1) % (PICKS + 1);
  if (!emptyPicks) return false;
  setTimeout(() => {
    // The first caller was told true long ago, so giving up falls to this step.
    if (state.shown && !fallbackOn() && wanted() && !showFallback(askNetwork)) giveUp();
  }, PICK_GAP);
  return true;
}

function retryLater(askNetwork: () => void): void {
  const { retries: most = 3, retryMs = 60_000 } = options.fallback!;
  if (retry || retries >= most || fallbackForced()) return;
  retry = setTimeout(() => {
    // Cleared before asking, so that another failure can plan the next retry.
    retry = undefined;
    if (!state.shown || !fallbackOn() || !wanted()) return;
    diag('banner', `retry ${++retries}/${most}`);
    askNetwork();
  }, retryMs);
}

/** False when there is none, and none to wait for. */
export function showFallback(askNetwork: () => void): boolean {
  const { fallback } = options;
  if (!fallback?.pick) return false;
  // A `pick` that throws or returns nothing leaves every field undefined.
  const { href, brand, title, note, cta } = ask(() => fallback.pick?.()) ?? {};
  if (!secure(href)) return pickLater(askNetwork);
  emptyPicks = 0;
  link ??= newLink();
  Object.assign(link, { href, hidden: false }).replaceChildren(
    make('span', { className: 'ad-fb-logo' }, brand),
    make('span', { className: 'ad-fb-title' }, make('b', {}, title), make('small', {}, note)),
    make('span', { className: 'ad-fb-cta' }, cta),
  );
  placeFallback();
  setHeight(fallback.height ?? 50);
  diag('banner', `fallback ${brand ?? ''}`);
  retryLater(askNetwork);
  return true;
}
