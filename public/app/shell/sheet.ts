import { type Html, html } from './html.ts';
import { UI } from './language.ts';
import { inFront, type Layer, raise } from './layers.ts';
import { part, show } from './page.ts';
import { stopRead } from './speech.ts';

/** Milliseconds in which a toast is read. */
const TOAST = 2_200;
let toastTimer: ReturnType<typeof setTimeout>;

export function toast(text: string): void {
  const line = part('toast');
  show(line, html`${text}`);
  line.hidden = false;
  clearTimeout(toastTimer);
  restToast();
}

/** Its time begins when it is seen, not while the opening cat covers it. */
function restToast(): void {
  toastTimer = inFront() ? setTimeout(restToast, 200) : setTimeout(endToast, TOAST);
}

function endToast(): void {
  const line = part('toast');
  line.hidden = true;
  line.textContent = '';
}

let sheet: Layer | null = null;

/**
 * A sheet opened over another takes its place. It is a tab stop, so that keys can scroll it. Its grab bar closes it,
 * since a screen reader can't reach the backdrop.
 */
export function openSheet(markup: Html): void {
  const element = part('sheet');
  show(
    element,
    html`<div class="sheet-bg" data-act="close"></div>
      <div class="sheet-box" role="dialog" aria-modal="true" tabindex="0"><button class="grab" data-act="close" aria-label="${UI.close}"></button>${markup}</div>`,
  );
  const box = element.querySelector<HTMLElement>('.sheet-box')!;
  box.ariaLabel = box.querySelector('h2, h3')?.textContent ?? '';
  element.hidden = false;
  sheet ??= raise(element, () => {
    sheet = null;
    stopRead(element);
    element.hidden = true;
    element.replaceChildren();
  });
  box.focus({ preventScroll: true });
}

export const closeSheet = (): void => sheet?.close();
