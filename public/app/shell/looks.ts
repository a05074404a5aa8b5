import { clamp } from '../../clamp.ts';
import { html } from './html.ts';
import { UI } from './language.ts';
import { $, addToPage } from './page.ts';
import { statusBar } from './phone.ts';
import { toast } from './sheet.ts';
import { data, saveData } from './state.ts';

const systemDark = (): MediaQueryList => matchMedia('(prefers-color-scheme: dark)');

/* --- theme and the night look --- */

/** As in the style sheet's --bar. */
const BAR = { light: '#ffffff', dark: '#16181d', room: '#0c0818' };

/** The night look, which some screens wear whatever the user has chosen; unknown before the first screen. */
let roomOn: boolean | undefined;

const barColour = (): HTMLMetaElement => $<HTMLMetaElement & HTMLElement>('meta[name="theme-color"]')!;

export function applyTheme(): void {
  const root = document.documentElement;
  const theme = roomOn ? 'dark' : (data.settings.theme ?? 'system');
  const dark = theme === 'dark' || (theme === 'system' && systemDark().matches);
  if (theme === 'system') delete root.dataset.theme;
  else root.dataset.theme = theme;
  barColour().content = BAR[roomOn ? 'room' : dark ? 'dark' : 'light'];
  statusBar(dark);
  globalThis.Ads?.replace(true);
}

export function roomTheme(on: boolean): void {
  const before = roomOn;
  roomOn = on;
  if (on === !!before) return;
  const old = barColour().content;
  document.documentElement.classList.toggle('room', on);
  applyTheme();
  if (before !== undefined && [old, barColour().content].includes(BAR.light)) fadeFrom(old);
}

/** Between white and night, the old colour goes gently. */
function fadeFrom(colour: string): void {
  const veil = addToPage(html`<i class="veil" id="veil" style="background:${colour}"></i>`);
  veil.addEventListener('animationend', () => veil.remove());
}

export const watchSystemTheme = (): void => systemDark().addEventListener('change', applyTheme);

/* --- text size --- */

export const sizeOf = (): number => data.settings.size ?? (data.settings.big ? 2 : 0);

export function applySize(): void {
  const size = sizeOf();
  const root = document.documentElement;
  root.classList.toggle('fs1', size === 1);
  root.classList.toggle('fs2', size === 2);
  root.classList.toggle('big', size === 2);
}

export function setSize(asked: number): void {
  const size = clamp(asked, 0, 2);
  data.settings.size = size;
  delete data.settings.big;
  const saved = saveData();
  applySize();
  for (const control of document.querySelectorAll<HTMLElement>('[data-size]')) {
    const on = Number(control.dataset.size) === size;
    control.classList.toggle('on', on);
    control.ariaPressed = String(on);
  }
  if (saved) toast(UI.sizeToast(UI.sizes[size]!));
}
