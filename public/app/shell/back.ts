import { UI } from './language.ts';
import type { Owner } from './owner.ts';
import { $ } from './page.ts';
import { exitApp } from './phone.ts';
import { currentRoute, go } from './router.ts';
import { closeSheet, sheetOpen, toast } from './sheet.ts';

/** Two presses within this time leave the app. */
const TWICE = 2_200;
let pressed = Number.NEGATIVE_INFINITY;

/** Warns at the first press and leaves at a second one soon after. */
export function leaveApp(): void {
  if (performance.now() - pressed < TWICE) {
    pressed = Number.NEGATIVE_INFINITY;
    exitApp();
  } else {
    pressed = performance.now();
    toast(UI.exitAgain);
  }
}

/** Closes what lies on top; false when nothing does. */
export function closeTop(owners: readonly Owner[]): boolean {
  if (owners.some(owner => owner.closeLayer?.())) return true;
  const open = sheetOpen();
  closeSheet();
  return open;
}

export function onBack(owners: readonly Owner[]): void {
  if (closeTop(owners) || owners.some(owner => owner.back?.())) return;
  const link = $<HTMLAnchorElement>('#top .back');
  if (link) location.hash = link.hash;
  else if (currentRoute() !== 'home') go('home');
  else leaveApp();
}
