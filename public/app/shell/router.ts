import { drawTabs, drawTop } from './bars.ts';
import { paidOff } from './build.ts';
import { html, raw } from './html.ts';
import { ic } from './icons.ts';
import { UI } from './language.ts';
import { applySize, roomTheme } from './looks.ts';
import { openScreen, screenWhole } from './opening.ts';
import { joined, type Owner, type View, type ViewResult } from './owner.ts';
import { $, afterFrames, centre, focusTitle, part } from './page.ts';
import { active, setGuest } from './person.ts';
import { reshow } from './redraw.ts';
import { closeSheet } from './sheet.ts';
import { stopRead } from './speech.ts';
import { data } from './state.ts';

let owners: readonly Owner[] = [];
let routes: ReturnType<typeof joined<NonNullable<Owner['routes']>[string]>> = new Map();

/** The route drawn last, empty before the first. */
let lastRoute = '';

export function setOwners(all: readonly Owner[]): void {
  owners = all;
  routes = joined(all.map(owner => owner.routes));
}

/** Every route name that leads to a screen of its own, now or later. */
export const allRoutes = (): string[] => [...new Set([...routes.keys(), ...COMING])];

/* --- where we are, and going elsewhere --- */

export const currentRoute = (): string => location.hash.slice(1) || 'home';
const routeName = (route: string): string => route.split('-', 1)[0]!;

export function go(route: string): void {
  if (currentRoute() === route) render();
  else location.hash = route;
}

/** Moves to another route without a step in the history and without drawing. */
export const replaceRoute = (route: string): void => history.replaceState(null, '', `#${route}`);

/* --- which screen --- */

/** Screens that a shared link opens for somebody who has entered nothing yet. */
const GUEST = /^(tarot5|ask|reading|invite|mres)(-|$)|^gift-./;
/** The user has entered nobody and isn't looking round with the example. */
const nobody = (): boolean => !data.people.length && !data.demo;

/** Screens that need no person. */
const OPEN = ['person', 'doc', 'lp'];

/** Screens that are announced: their links lead to a plain card until their feature is there. */
export const COMING =
  'tarot5 lucky zodiac tti star match calendar premium samjae direction sonday big3 natal wrap group gift lp giftsend fairy ask invite mres starmatch name naming namematch iching tarot dream kaiun tenchu kyusei bio lifenum reading counsel vmchat cats rpt pay mine'.split(
    ' ',
  );

const vComing: View = () => ({
  back: 'home',
  title: UI.soon,
  html: html`<section class="card coming">${ic('sparkles', 'm')}<h2>${UI.langSoon}</h2>
    <a class="btn sub" href="#home">${UI.tabs.home}</a></section>`,
});

const vWorking: View = () => ({ html: html`<p class="fine working" role="status">${UI.working}</p>` });

function viewOf(route: string): ViewResult {
  const asked = paidOff(route) ? 'home' : route;
  const name = routeName(asked);
  setGuest(GUEST.test(asked) && nobody());
  const known = routes.has(name) ? name : COMING.includes(name) ? '' : 'home';
  const entry = routes.get(active() || OPEN.includes(name) ? known : 'wiz') ?? vComing;
  const argument = asked.slice(name.length + 1);
  if (typeof entry === 'function') return entry(argument);
  if (entry.needs.get()) return entry.view(argument);
  const stillHere = (): boolean => currentRoute() === route;
  entry.needs.load().then(
    () => stillHere() && render(),
    error => {
      console.error(error);
      if (stillHere()) drawView(vFailed(), route);
    },
  );
  return vWorking(argument);
}

/** The floor under everything: no feature is needed to draw it. */
const vFailed = (): ViewResult => ({
  html: html`<section class="card"><h2>${UI.failTitle}</h2><p>${UI.failSub}</p>
    <div class="two"><a class="btn sub" href="#people">${UI.moreMenu.people}</a><a class="btn sub" href="#more">${UI.tabs.more}</a></div></section>`,
});

/** A screen that fails gives way to home, or to the first questions where nobody is there to read for. */
function soundView(route: string): ViewResult {
  for (const attempt of [route, active() ? 'home' : 'wiz']) {
    try {
      const view = viewOf(attempt);
      // A redraw leaves nothing for later, so whatever fails in it fails here.
      return route === lastRoute ? { ...view, html: raw(view.html.source) } : view;
    } catch (error) {
      console.error(error);
    }
  }
  return vFailed();
}

/* --- drawing it --- */

/** The night look belongs to the rooms of the cards, and to home unless the user wants light. */
const wantsRoom = (route: string): boolean =>
  /^(tarot5|ask)$|^(invite|mres)-/.test(route) || (route === 'home' && data.settings.theme !== 'light' && !nobody());

/** Draws the screen of the current route. A redraw keeps typed text, focus and scroll position. */
export function render(): void {
  const route = currentRoute();
  const last = lastRoute;
  for (const owner of owners) owner.before?.(route, last);
  drawView(soundView(route), route);
  // Only now, or the old screen would be restyled as it gives up the focus.
  roomTheme(wantsRoom(route));
  document.documentElement.classList.toggle('homepg', route === 'home');
  lastRoute = route;
  for (const owner of owners) owner.drawn?.(route, last);
  globalThis.Ads?.route(route);
}

const centreStrip = (): void => centre($('.strip > .on:not(:first-child)'));

function drawView(view: ViewResult, route: string): void {
  applySize();
  drawTop(view, owners);
  const markup = html`${owners.map(owner => owner.banner?.())}${view.html}`;
  if (route === lastRoute) reshow(part('view'), markup);
  else {
    openScreen(part('view'), markup, render);
    scrollTo(0, 0);
    screenWhole().then(centreStrip);
  }
  // A row that scrolls sideways has just gone back to its start. Measuring it waits for the frame, which lays out anyway.
  requestAnimationFrame(centreStrip);
  drawTabs(routeName(route), !active() || view.noTabs === true);
  // At the start there was nothing before, so the focus stays where the browser puts it.
  const focus = document.activeElement;
  if (lastRoute && (route !== lastRoute || focus === document.body))
    afterFrames(() => document.activeElement === focus && focusTitle());
}

/* --- moving on --- */

export function onRoute(): void {
  for (const owner of owners) owner.left?.();
  stopRead();
  closeSheet();
  render();
}
