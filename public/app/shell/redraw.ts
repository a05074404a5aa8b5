import type { Html } from './html.ts';
import { showAgain } from './page.ts';

type Field = HTMLInputElement | HTMLTextAreaElement | HTMLSelectElement;
const fields = (place: Element): Field[] => [
  ...place.querySelectorAll<Field>('input:not([type="file"]), textarea, select'),
];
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

/**
 * Redraws a place and keeps what the user typed or ticked there, and the focus. A value that the new markup changes
 * wins; with `reset` all of them do.
 */
export function reshow(place: Element, markup: Html, reset = false): void {
  const typed = new Map(
    fields(place)
      .filter(field => !reset && current(field) !== given(field))
      .map(field => [nameOf(field), { was: given(field), now: current(field) }]),
  );
  const focus = place.contains(document.activeElement) ? markOf(document.activeElement!, place) : null;
  showAgain(place, markup);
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
