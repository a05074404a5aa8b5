import { type Html, html, raw } from './html.ts';
import { afterFrames, show, showInstead } from './page.ts';

/* --- its time --- */

let life = new AbortController();

/** Ends when the screen that stands now is left; a redraw keeps it. Requests, timers, camera and music hang on it. */
export const screenSignal = (): AbortSignal => life.signal;

export function leaveScreen(): void {
  const left = life;
  life = new AbortController();
  left.abort();
}

/* --- its steps: what fits into the window, then what it has left for `later`, and blocks that had to be loaded --- */

/** Holds the place of a part that is still to come. */
const GAP = html`<template class="later"></template>`;

const coming = new Set<Promise<unknown>>();

/** The screen isn't whole before this has ended. */
export function awaitPart(part: Promise<unknown>): void {
  const watched = part.catch(console.error).finally(() => coming.delete(watched));
  coming.add(watched);
}

/** Ends when the screen stands in its full length, be it another one by then. */
export async function screenWhole(): Promise<void> {
  do await Promise.all(coming);
  while (coming.size);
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
  awaitPart(new Promise<void>(afterFrames).then(fill).catch(failed));
}
