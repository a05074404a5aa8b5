import { type Html, html, raw } from './html.ts';
import { afterFrames, show, showInstead } from './page.ts';

// A new screen comes in two steps: what fits into the window, and after its first frames what it has left for `later`.

/** Holds the place of a part that is still to come. */
const GAP = html`<template class="later"></template>`;

let rest = Promise.resolve();

/** Ends when the screen stands in its full length, be it another one by then. */
export async function screenWhole(): Promise<void> {
  const awaited = rest;
  await awaited;
  if (awaited !== rest) await screenWhole();
}

/** Shows the first step and sees to the second; `failed` runs if a part of that can't be made. */
export function openScreen(place: Element, { stretches }: Html, failed: () => void): void {
  show(place, html`${stretches.map(stretch => (typeof stretch === 'string' ? raw(stretch) : GAP))}`);
  const parts = stretches.filter(stretch => typeof stretch !== 'string');
  const gaps = place.querySelectorAll('.later');
  const fill = (): void => {
    // Another screen or a redraw may have taken the gaps away.
    for (const [i, gap] of gaps.entries()) if (gap.isConnected) showInstead(gap, parts[i]!());
  };
  rest = new Promise<void>(afterFrames).then(fill).catch(failed);
}
