import { UI } from './language.ts';
import { dismissTop } from './layers.ts';
import { guarded, owners } from './owner.ts';
import { $ } from './page.ts';
import { exitApp } from './phone.ts';
import { currentRoute, go } from './router.ts';
import { toast } from './sheet.ts';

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

export function onBack(): void {
  if (dismissTop() || owners().some(owner => guarded(() => owner.back?.()))) return;
  const link = $<HTMLAnchorElement>('#top .back');
  if (link) location.hash = link.hash;
  else if (currentRoute() !== 'home') go('home');
  else leaveApp();
}
