import { type Html, html } from './html.ts';

export const $ = <E extends HTMLElement = HTMLElement>(selector: string): E | null =>
  document.querySelector<E>(selector);
/** One of the page's own elements, which are always there. */
export const part = (id: 'top' | 'view' | 'tabbar' | 'sheet' | 'toast' | 'said'): HTMLElement =>
  document.getElementById(id)!;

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

/* --- for those who listen to the screen or steer by keys: whatever a press brings is heard next --- */

/** Gives the focus to what is to be heard next, be it a control or not. Only for keys the screen follows it. */
export function hear(element: HTMLElement | null): void {
  if (!element) return;
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus({ preventScroll: true });
  if (element.matches(':focus-visible')) element.scrollIntoView({ block: 'nearest' });
}

/** Brings an answer into view. Its heading is heard first, and the rest by reading on. */
export function leadTo(answer: HTMLElement | null): void {
  hear(answer?.querySelector<HTMLElement>('h2, h3') ?? answer);
  glideTo(answer);
}

const title = (): HTMLElement | null => $('h1') ?? $('#view h2');
export const titleText = (): string => title()?.textContent ?? '';

export const focusTitle = (): void => hear(title());

/** A new screen begins at its title. Under the title that stood before, the chosen link is what is new, or the next heading. */
export function focusNews(route: string, titleBefore: string): void {
  const below = titleText() === titleBefore && ($(`#view a[href="#${CSS.escape(route)}"]`) ?? $('#view h2'));
  hear(below || title());
}

/** Screen readers tell what changes in these, once they know them. */
const STATUS = '[role="status"], [aria-live="polite"]';
const statuses = (place: Element): string[] =>
  Array.from(place.querySelectorAll(STATUS), ({ textContent }) => textContent!.trim());

/** For listeners alone. Each piece of news is an element of its own, so that one doesn't silence the other. */
export const tellListeners = (news: string): void => void showLast(part('said'), html`<p>${news}</p>`);

/** Redraws a place. Its statuses are too new there to be watched, so what changed in them is told elsewhere. */
export function showAgain(place: Element, markup: Html): void {
  const before = statuses(place);
  show(place, markup);
  for (const words of statuses(place)) if (words && !before.includes(words)) tellListeners(words);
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
