import { type Html, html } from './html.ts';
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
  toastTimer = covered(part('toast')) ? setTimeout(restToast, 200) : setTimeout(endToast, TOAST);
}

function covered(element: Element): boolean {
  const { left, top, width, height } = element.getBoundingClientRect();
  return !element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
}

function endToast(): void {
  const line = part('toast');
  line.hidden = true;
  line.textContent = '';
}

/** What had the focus before the sheet, to give it back. */
let before: HTMLElement | null = null;

export const sheetOpen = (): boolean => !part('sheet').hidden;

export function openSheet(markup: Html): void {
  const sheet = part('sheet');
  if (sheet.hidden) before = document.activeElement as HTMLElement | null;
  show(
    sheet,
    html`<div class="sheet-bg" data-act="close"></div>
      <div class="sheet-box" role="dialog" aria-modal="true" tabindex="-1"><div class="grab"></div>${markup}</div>`,
  );
  const box = sheet.querySelector<HTMLElement>('.sheet-box')!;
  box.ariaLabel = box.querySelector('h2, h3')?.textContent ?? '';
  sheet.hidden = false;
  behind(true);
  box.focus({ preventScroll: true });
  globalThis.Ads?.overlayCheck();
}

export function closeSheet(): void {
  const sheet = part('sheet');
  if (sheet.hidden) return;
  stopRead(sheet);
  sheet.hidden = true;
  sheet.replaceChildren();
  behind(false);
  if (before?.isConnected) before.focus({ preventScroll: true });
  before = null;
  globalThis.Ads?.overlayCheck();
}

/** Nothing under a sheet can be reached while it is open. */
function behind(covered: boolean): void {
  for (const id of ['top', 'view', 'tabbar'] as const) part(id).inert = covered;
}
