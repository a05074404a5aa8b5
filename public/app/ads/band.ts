import { CONFIG } from '../../config.ts';
import { covered } from '../shell/layers.ts';
import { $, part } from '../shell/page.ts';
import { hasAds } from '../shell/phone.ts';
import { currentRoute, shownRoute } from '../shell/router.ts';
import { routeName } from '../shell/routes.ts';
import { screenSignal } from '../shell/screen.ts';
import { readStored, writeStored } from '../shell/state.ts';
import { after } from '../shell/wait.ts';
import { TEST_UNITS } from './units.ts';

// The band above the tab bar. Its room is kept before the banner comes, so that nothing moves when it does.

/** Where people enter their birth, pay, read what they paid for, or hold still for the camera. */
const AD_FREE = ['wiz', 'person', 'premium', 'rpt', 'pay', 'mine', 'reading'];
const AD_H_KEY = 'tavik.adh';

/** Heights in px: of the last banner on this phone, and of the room kept on this screen. */
let adHSeen = 0;
let adExp = 0;

const root = (): CSSStyleDeclaration => document.documentElement.style;
const adHNow = (): number => Number.parseFloat(root().getPropertyValue('--ad-h')) || 0;
const carriesBanner = (route: string): boolean => !part('tabbar').hidden && !AD_FREE.includes(routeName(route));

function reserve(route: string): void {
  adExp = carriesBanner(route) ? adHSeen : 0;
  root().setProperty('--ad-exp', `${adExp}px`);
  part('tabbar').classList.toggle('adon', adExp > 0 || adHNow() > 0);
}

export function adExpSet(route: string): void {
  reserve(route);
  if (route !== 'home') return;
  // With the first frame, which lays out anyway.
  requestAnimationFrame(homeFit);
  // By then the fonts have come, and the lines break where they will stay.
  after(700, screenSignal(), homeFit);
}

function adHeight(height: number): void {
  if (height > 0 && Math.abs(height - adHSeen) >= 1) {
    adHSeen = height;
    writeStored(AD_H_KEY, String(height));
  }
  reserve(shownRoute() || currentRoute());
  setTimeout(homeFit, 80);
}

/* --- home ends with a whole row of tiles --- */

/** Unlike its box on screen, this isn't moved by scrolling or by an animation. */
const docTop = (element: Element | null): number =>
  element instanceof HTMLElement ? element.offsetTop + docTop(element.offsetParent) : 0;

/** The greeting grows until the first row of shortcuts ends 8 px above the band. It never shrinks: cat and fairy stand in it. */
function homeFit(): void {
  const [greeting, tile] = [$('.hgreet'), $('.qgrid > *')];
  if (shownRoute() !== 'home' || !greeting || !tile) return;
  greeting.style.minHeight = '';
  const limit = part('tabbar').getBoundingClientRect().top - Math.max(adHNow(), adExp) - 8;
  const room = Math.round(limit - docTop(tile) - tile.offsetHeight);
  if (room > 0) greeting.style.minHeight = `${greeting.offsetHeight + Math.min(room, 220)}px`;
}

/* --- start --- */

export function startBanner(): void {
  const remembered = Number(readStored(AD_H_KEY));
  adHSeen = remembered > 0 && Number.isFinite(remembered) ? remembered : hasAds() ? 60 : 0;
  addEventListener('resize', () => setTimeout(homeFit, 120));
  globalThis.Ads?.init({
    test: !CONFIG.ADS.banner,
    real: CONFIG.ADS.banner,
    testBanner: TEST_UNITS.banner,
    size: 'ADAPTIVE_BANNER',
    testSize: 'ADAPTIVE_BANNER',
    tabbarId: 'tabbar',
    defaultMargin: 62,
    defaultBg: '#ffffff',
    want: route => carriesBanner(route) && !$('#appintro'),
    screen: currentRoute,
    onHeight: adHeight,
    // A layer counts whatever its shape, and while it is still rising.
    overlay: { skip: /^(tabbar|toast|veil)$/, extra: covered },
  });
}
