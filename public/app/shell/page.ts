import type { Html } from './html.ts';

export const $ = <E extends HTMLElement = HTMLElement>(selector: string): E | null =>
  document.querySelector<E>(selector);
/** One of the page's own five elements, which are always there. */
export const part = (id: 'top' | 'view' | 'tabbar' | 'sheet' | 'toast'): HTMLElement => document.getElementById(id)!;

/** The one place that writes markup to the page. */
export function show(place: Element, markup: Html): void {
  place.innerHTML = markup.text;
}

/** For what can wait until the first frames of a screen are on the glass. */
export const afterFrames = (run: () => void): void =>
  void requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(run)));

const standing = new WeakMap<Element, string>();

/** For the bars, which seldom change: writes only what isn't there already. */
export function keep(place: Element, markup: Html): void {
  const { source } = markup;
  if (standing.get(place) === source) return;
  standing.set(place, source);
  show(place, markup);
}

/** Adds markup in front of what a place already holds, which stays as it is. */
export function showFirst(place: Element, markup: Html): void {
  place.insertAdjacentHTML('afterbegin', markup.text);
}

/** Adds markup after what a place already holds, and gives its last element. */
export function showLast(place: Element, markup: Html): Element {
  place.insertAdjacentHTML('beforeend', markup.text);
  return place.lastElementChild!;
}

/** Puts markup in the place of an element. */
export function showInstead(element: Element, markup: Html): void {
  element.outerHTML = markup.text;
}

export function addBefore(element: Element, markup: Html): void {
  element.insertAdjacentHTML('beforebegin', markup.text);
}

export function addAfter(element: Element, markup: Html): Element {
  element.insertAdjacentHTML('afterend', markup.text);
  return element.nextElementSibling!;
}

/** Adds an element that outlasts the screens. What covers the page is a layer. */
export function addToPage(markup: Html): HTMLElement {
  document.body.insertAdjacentHTML('beforeend', markup.text);
  return document.body.lastElementChild as HTMLElement;
}

/** Gives an element a class anew, so that the animation which hangs on it plays from its start. */
export function replay(element: HTMLElement, look: string): void {
  element.classList.remove(look);
  element.getBoundingClientRect();
  element.classList.add(look);
}

export const reduceMotion = (): boolean => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Brings an element into view, at once for those who have asked for less motion. */
export const glideTo = (element: Element | null, block: ScrollLogicalPosition = 'start'): void =>
  element?.scrollIntoView({ block, behavior: reduceMotion() ? 'auto' : 'smooth' });

/** Whoever listens to the screen or steers by keys begins at its title. */
export function focusTitle(): void {
  const title = $('h1') ?? $('#view h2');
  if (!title) return;
  title.tabIndex = -1;
  title.focus({ preventScroll: true });
}

/** Scrolls a row sideways until the chosen one of its elements stands in the middle. */
export function centre(chosen: Element | null): void {
  const row = chosen?.parentElement;
  if (!row) return;
  const [here, middle] = [chosen, row].map(element => {
    const { left, width } = element.getBoundingClientRect();
    return left + width / 2;
  }) as [number, number];
  row.scrollLeft += here - middle;
}
