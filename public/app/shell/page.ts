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

/** Shows a new screen: first what fits into the window, and after its first frames the rest (`.opening` in the style sheet). */
export function openScreen(place: Element, markup: Html): void {
  place.classList.add('opening');
  show(place, markup);
  afterFrames(() => place.classList.remove('opening'));
}

const standing = new WeakMap<Element, string>();

/** For the bars, which seldom change: writes only what isn't there already. */
export function keep(place: Element, markup: Html): void {
  if (standing.get(place) === markup.text) return;
  standing.set(place, markup.text);
  show(place, markup);
}

/** Adds markup in front of what a place already holds, which stays as it is. */
export function showFirst(place: Element, markup: Html): void {
  place.insertAdjacentHTML('afterbegin', markup.text);
}

/** Adds a layer over the page or another free-standing element. */
export function addToPage(markup: Html): HTMLElement {
  document.body.insertAdjacentHTML('beforeend', markup.text);
  globalThis.Ads?.overlayCheck();
  return document.body.lastElementChild as HTMLElement;
}

export function removeFromPage(element: HTMLElement): void {
  element.remove();
  globalThis.Ads?.overlayCheck();
}

export const reduceMotion = (): boolean => matchMedia('(prefers-reduced-motion: reduce)').matches;

type Field = HTMLInputElement | HTMLTextAreaElement | HTMLSelectElement;
const fields = (place: Element): Field[] => [...place.querySelectorAll<Field>('input, textarea, select')];
const nameOf = (field: Field): string =>
  field.id || `${field.form?.id} ${field.name} ${'type' in field && field.type === 'radio' ? field.value : ''}`;

const ticks = (field: Field): field is HTMLInputElement =>
  field instanceof HTMLInputElement && ['radio', 'checkbox'].includes(field.type);
const current = (field: Field): string | boolean => (ticks(field) ? field.checked : field.value);
/** What the markup gave the field. */
const given = (field: Field): string | boolean => {
  if (ticks(field)) return field.defaultChecked;
  if (!(field instanceof HTMLSelectElement)) return field.defaultValue;
  return (Array.from(field.options).find(option => option.defaultSelected) ?? field.options[0])?.value ?? '';
};

/** Redraws a place and keeps what the user typed or ticked there, and the focus. A value that the new markup changes wins. */
export function reshow(place: Element, markup: Html): void {
  const typed = new Map(
    fields(place)
      .filter(field => current(field) !== given(field))
      .map(field => [nameOf(field), { was: given(field), now: current(field) }]),
  );
  const focus = place.contains(document.activeElement) ? markOf(document.activeElement!, place) : null;
  show(place, markup);
  for (const field of fields(place)) {
    const kept = typed.get(nameOf(field));
    if (!kept || kept.was !== given(field)) continue;
    if (ticks(field)) field.checked = kept.now as boolean;
    else field.value = kept.now as string;
  }
  focus?.();
}

const controls = (place: Element): Element[] => [...place.querySelectorAll('a[href], button')];

/** Remembers the element with the focus by what it is or does, else by its place, since a redraw replaces it. */
function markOf(element: Element, place: Element): () => void {
  const at = controls(place).indexOf(element);
  const { selectionStart: start, selectionEnd: end } = element as HTMLInputElement;
  // The choices of one question share a name.
  const telling = element.matches('[type="radio"]') ? /^(name|value)$/ : /^(id|name|href|data-.+)$/;
  const marks = [...element.attributes].filter(({ name }) => telling.test(name));
  const selector = marks.map(({ name, value }) => `[${name}="${CSS.escape(value)}"]`).join('');
  return () => {
    const same = selector && document.querySelector(element.localName + selector);
    const again = (same || controls(place)[at]) as HTMLInputElement | undefined;
    if (!again) return;
    again.focus({ preventScroll: true });
    if (start !== null && start !== undefined) again.setSelectionRange?.(start, end);
  };
}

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
