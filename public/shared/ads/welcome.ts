/*
 * Shows the photos of a cold start in a dialog and tells the caller when it begins to leave.
 * `dialogOf` builds the whole dialog with no slide marked as current; `showWelcome` turns to the
 * first one, puts the dialog into the page and waits for a click, the back handler or the time to
 * run out. Then it clears its timers and lets the dialog fade before removal.
 */
import { ask, page } from './bridge.ts';
import { make } from './markup.ts';
import { creditLine, photosOfThisStart } from './photos.ts';
import type { Photo, Welcome } from './types.ts';

// The photos of a cold start. Their looks are the page's: `.on` is the current slide, `.out` the leaving dialog.

/** In ms. */
const LEAVING = 320;

function slide({ f, fit = 'cover', pos = '50% 30%' }: Photo, dir = 'img/welcome/'): HTMLElement {
  const src = `${dir}${f}.webp`;
  const picture = make('img', { src, alt: '' });
  Object.assign(picture.style, { objectFit: fit, objectPosition: pos });
  return make('div', { className: 'wel-slide' }, make('img', { src, alt: '', className: 'wel-bg' }), picture);
}

/** `turnTo` shows the photo of that index, if there is one. */
function dialogOf(welcome: Welcome, totalMs: number): { dialog: HTMLElement; turnTo(index: number): void } {
  const photos = photosOfThisStart(welcome);
  const slides = photos.map(photo => slide(photo, welcome.dir));
  // The page's functions run inside `ask`, and a missing name becomes an empty text, so that
  // `title` is handed a string in any case.
  const title = ask(() => welcome.title?.(ask(() => welcome.name?.()) ?? ''));
  const credit = make('small', { className: 'wel-credit' });
  const run = make('i', {});
  // The bar runs for the planned time only; a wait for `load` beyond it isn't part of the
  // animation.
  run.style.animationDuration = `${totalMs}ms`;
  const still = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const className = ['wel', still && 'still', welcome.cls].filter(Boolean).join(' ');
  const [sub, go] = [ask(() => welcome.sub?.()), ask(() => welcome.go?.())];
  const dialog = make(
    'div',
    { id: 'appWel', className, role: 'dialog', ariaLabel: title ?? null },
    ...slides,
    make('div', { className: 'wel-mark', innerHTML: welcome.mark ?? '' }),
    make('h2', {}, title),
    make('p', {}, sub),
    make('button', { type: 'button' }, go),
    make('div', { className: 'wel-bar' }, run),
    credit,
  );
  const turnTo = (index: number): void => {
    // Past the last photo nothing changes: the last slide stays while the interval counts on. With
    // no photos the dialog shows its texts alone.
    if (!photos[index]) return;
    for (const [i, one] of slides.entries()) one.classList.toggle('on', i === index);
    credit.textContent = creditLine(photos[index]);
  };
  return { dialog, turnTo };
}

/** Ends when the dialog begins to leave. It stays beyond its time for `load`, but not for ever. */
export async function showWelcome(welcome: Welcome, load?: Promise<unknown>): Promise<void> {
  const { slideMs = 1_000, totalMs = 3_000, holdMaxMs = 0 } = welcome;
  const { dialog, turnTo } = dialogOf(welcome, totalMs);
  let index = 0;
  turnTo(index);
  document.body.append(dialog);
  const timers = [setInterval(() => turnTo(++index), slideMs)];
  let unregister: (() => void) | undefined;
  await new Promise<unknown>(close => {
    // Clicks bubble, so the button needs no listener of its own. Whichever caller of `close` comes
    // first ends the wait; later calls have no effect.
    dialog.addEventListener('click', close);
    unregister = ask(() => page.Back?.register(() => close(true), 'welcome'));
    // Without `load` the first timer closes at `totalMs`. With it, that timer only begins to wait
    // for the load, and the second sets the limit: 3,000 and a hold of 2,000 close at 5,000 ms at
    // the latest, also when the load fails.
    timers.push(
      setTimeout(() => Promise.resolve(load).then(close), totalMs),
      setTimeout(() => close(true), totalMs + holdMaxMs),
    );
  });
  // Timeouts and intervals share their ids, so `clearTimeout` stops the interval too.
  for (const timer of timers) clearTimeout(timer);
  dialog.classList.add('out');
  // The promise doesn't wait for this: the caller goes on while the dialog is still leaving.
  setTimeout(() => dialog.remove(), LEAVING);
  ask(() => unregister?.());
}
