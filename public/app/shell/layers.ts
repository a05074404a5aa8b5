import type { Html } from './html.ts';
import { addToPage, focusTitle } from './page.ts';

// All that covers the page lies on one stack, which owns the focus, the back button and the word to the ad module.

export interface Layer {
  element: HTMLElement;
  /** Ends when the layer is closed: its listeners and timers hang on it. */
  signal: AbortSignal;
  /** Frees the page at once; the element may stay for some ms to fade. */
  close(linger?: number): void;
}

interface Options {
  /** What the back button does, if not simply closing it. Leaving the screen closes it in any case. */
  dismiss?: () => void;
  /** It stays over layers that are opened later. */
  front?: boolean;
}

interface Stacked extends Layer, Options {
  /** What had the focus, to give it back. */
  before: Element | null;
}

/** The lowest first. */
const stack: Stacked[] = [];
const waiting: (() => void)[] = [];

/** The toast lies between the two, as the style sheet has it. */
const Z_INDEX = { usual: 40, front: 60 };

export const covered = (): boolean => stack.length > 0;

/** Whether a layer lies over everything, the toast too. */
export const inFront = (): boolean => stack.some(({ front }) => front);

/** Ends when nothing covers the page. */
export const uncovered = (): Promise<void> => new Promise(done => (covered() ? waiting.push(done) : done()));

/** Only the top layer can be reached. */
function settle(): void {
  const top = stack.at(-1)?.element;
  for (const child of document.body.children as Iterable<HTMLElement>)
    child.inert = !!top && child !== top && child.role !== 'status';
  for (const [i, { element, front }] of stack.entries())
    element.style.zIndex = String(Z_INDEX[front ? 'front' : 'usual'] + i);
  // Not on the root, where every change of class costs a new banner.
  document.body.classList.toggle('covered', !!top);
  globalThis.Ads?.overlayCheck();
  if (!top) for (const done of waiting.splice(0)) done();
}

function giveFocusBack(to: Element | null): void {
  const there = to?.isConnected && to !== document.body;
  if (there && (to instanceof HTMLElement || to instanceof SVGElement)) to.focus({ preventScroll: true });
  else if (!covered()) focusTitle();
  const top = stack.at(-1)?.element;
  if (top && !top.contains(document.activeElement)) top.focus({ preventScroll: true });
}

/** Puts a child of the body on the stack; `takeAway` hides or removes it afterwards. */
export function raise(element: HTMLElement, takeAway: () => void, options: Options = {}): Layer {
  const life = new AbortController();
  const layer: Stacked = {
    ...options,
    element,
    signal: life.signal,
    before: document.activeElement,
    close(linger) {
      if (life.signal.aborted) return;
      const onTop = stack.at(-1) === layer;
      stack.splice(stack.indexOf(layer), 1);
      if (linger) setTimeout(takeAway, linger);
      else takeAway();
      settle();
      if (onTop) giveFocusBack(layer.before);
      life.abort();
    },
  };
  const front = stack.findIndex(other => other.front);
  stack.splice(front < 0 ? stack.length : front, 0, layer);
  settle();
  return layer;
}

/** Covers the page with one element, which names itself as a dialog and places itself by its style. */
export function openLayer(markup: Html, options?: Options): Layer {
  const element = addToPage(markup);
  const layer = raise(element, () => element.remove(), options);
  element.tabIndex = -1;
  element.focus({ preventScroll: true });
  return layer;
}

/** The back button's first step; false when nothing covers the page. */
export function dismissTop(): boolean {
  const top = stack.at(-1);
  if (top?.dismiss) top.dismiss();
  else top?.close();
  return !!top;
}

export function closeLayers(): void {
  for (const layer of stack.toReversed()) layer.close();
}
