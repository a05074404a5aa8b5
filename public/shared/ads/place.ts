import { ask, iphone } from './bridge.ts';
import { options } from './state.ts';

// What the page's layout means for the banner.

export const tabBar = (): HTMLElement | null => document.getElementById(options.tabbarId ?? 'tabbar');

/**
 * Up to the bar's top edge. On Android the plugin measures from the web view's foot, on an iPhone from the safe area's,
 * where the bar's padding ends.
 */
export function margin(): number {
  const bar = tabBar();
  const box = bar?.getBoundingClientRect();
  if (!bar || !box?.height) return options.defaultMargin ?? 60;
  // The window's height is told in whole pixels, so a small gap is none.
  const gap = innerHeight - box.bottom;
  const inset = iphone() ? Number.parseFloat(getComputedStyle(bar).paddingBottom) : 0;
  return Math.max(0, Math.floor(box.height - inset + (gap > 2 ? gap : 0) + 0.01));
}

/** The tab bar's, as "#rrggbb". */
export function slotColour(): string {
  const bar = tabBar();
  const parts = (bar && getComputedStyle(bar).backgroundColor.match(/\d+/g)?.slice(0, 3)) ?? [];
  if (parts.length < 3) return options.defaultBg ?? '#ffffff';
  return `#${parts.map(part => Number(part).toString(16).padStart(2, '0')).join('')}`;
}

function isOverlay(child: Element): boolean {
  const skip = options.overlay?.skip ?? /^(tabbar|toast|appDiag|adSlot)$/;
  if (child.matches('[hidden], script, style, .shell, .heart-p') || skip.test(child.id)) return false;
  const { position, display, visibility, zIndex } = getComputedStyle(child);
  if (position !== 'fixed' || display === 'none' || visibility === 'hidden' || !(Number(zIndex) >= 10)) return false;
  const { height, bottom } = child.getBoundingClientRect();
  return height > innerHeight * 0.3 && bottom >= innerHeight - 2;
}

/** The banner is a view of the phone's own, above all that the page draws: it has to be hidden by hand. */
export const overlaid = (): boolean =>
  [...document.body.children].some(isOverlay) || !!ask(() => options.overlay?.extra?.());
