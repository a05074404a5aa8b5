import { forgetFile, hasFiles, keepFile, keptFile } from './phone.ts';
import { KEY, readStored, restore, watchWrites } from './state.ts';

// An iPhone may empty the page's storage when room runs out. So a phone keeps a copy of the state among the app's own files.

const FILE = 'state.json';
/** In ms: saves that follow each other are copied once, and none waits for it. */
const REST = 3_000;

/** The state as it was stored last, until it is copied. */
let fresh: string | undefined;
let last: Promise<unknown> = Promise.resolve();

/** One after the other. What fails is made up for by the next save. */
function next(step: () => Promise<unknown>): void {
  last = last.then(step).catch(console.warn);
}

function copy(): void {
  const words = fresh;
  fresh = undefined;
  if (words) next(() => keepFile(FILE, words));
}

/** Before the app starts: an empty storage gets the copy back, and from now on there is one. */
export async function keepCopy(): Promise<void> {
  if (!hasFiles()) return;
  // There is none on the first start.
  if (!readStored(KEY)) await keptFile(FILE).then(restore, () => {});
  watchWrites(words => {
    if (!fresh) setTimeout(copy, REST);
    fresh = words;
  });
  // The phone may stop an app that isn't seen.
  document.addEventListener('visibilitychange', () => document.hidden && copy());
}

export function forgetCopy(): void {
  fresh = undefined;
  if (hasFiles()) next(() => forgetFile(FILE));
}
