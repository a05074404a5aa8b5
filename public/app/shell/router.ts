import { drawTabs, drawTop } from './bars.ts';
import { html, raw } from './html.ts';
import { UI } from './language.ts';
import { closeLayers, covered } from './layers.ts';
import { applySize, roomTheme } from './looks.ts';
import { guarded, type Need, runSteps, tell, type ViewResult } from './owner.ts';
import { $, afterFrames, centre, focusNews, part, show, titleText } from './page.ts';
import { active } from './person.ts';
import { reshow } from './redraw.ts';
import { holdsFor, type Target, targetOf } from './routes.ts';
import { leaveScreen, openScreen, screenWhole } from './screen.ts';
import { slot } from './slots.ts';
import { stopRead } from './speech.ts';

/* --- where we are, and going elsewhere --- */

/** The route of the address. */
export const currentRoute = (): string => location.hash.slice(1) || 'home';

/** The screen on the page; none while one is waited for. */
let standing: { route: string; view: ViewResult } | null = null;
/** The route of the screen that stood last, empty before the first. */
let lastRoute = '';
/** Counts the drawings, so that what comes late can tell that it is outdated. */
let drawings = 0;

/** The route of the screen that is really shown: "wiz" without a person, "home" in place of one that failed. */
export const shownRoute = (): string => standing?.route ?? '';
export const shownView = (): ViewResult | undefined => standing?.view;

export function go(route: string): void {
  if (currentRoute() === route) redraw();
  else location.hash = route;
}

/** The same without a way back to the screen that is left. */
export function goOn(route: string): void {
  if (currentRoute() === route) redraw();
  else location.replace(`#${route}`);
}

/** Moves to another route without a step in the history and without drawing. */
export const replaceRoute = (route: string): void => history.replaceState(null, '', `#${route}`);

/** Draws the screen of the address, unless the standing one refuses. A redraw keeps typed text, focus and scroll position. */
export function render(): void {
  if (!standing?.view.holds?.()) redraw();
}

/** The same for a screen's own use, which is never refused; with `reset` its fields are as the markup has them. */
export function redraw({ reset = false } = {}): void {
  drawings++;
  // A screen that fails gives way to home, or to the first questions where nobody is there to read for.
  const attempt = (route: string) => guarded(() => make(targetOf(route)));
  const draw = attempt(currentRoute()) ?? attempt('home') ?? drawFailure;
  draw(reset);
}

export function onRoute(): void {
  closeLayers();
  stopRead();
  if (currentRoute() === shownRoute()) render();
  else redraw();
}

/* --- drawing --- */

/** Ends the old screen's time, makes the new one and gives the way to draw it. If this fails, the markup is still the old. */
function make(target: Target): (reset: boolean) => void {
  const { route, argument, needs } = target;
  const anew = route !== standing?.route;
  if (anew) {
    standing = null;
    leaveScreen();
  }
  if (needs && !needs.ready(argument)) return () => waitFor(needs, target);
  tell('before', route, lastRoute);
  const view = target.view(argument);
  // A redraw leaves nothing for later, so whatever fails in it fails here.
  const made = anew ? view : { ...view, html: raw(view.html.source) };
  return reset => drawScreen(target, made, anew, reset);
}

const centreStrip = (): void => centre($('.strip > .on:not(:first-child)'));

function drawScreen(target: Target, view: ViewResult, anew: boolean, reset: boolean): void {
  const { route } = target;
  const [last, drawing, titleBefore] = [lastRoute, drawings, titleText()];
  standing = { route, view };
  lastRoute = route;
  applySize();
  drawTop(view);
  const markup = html`${slot('top', [route])}${view.html}${slot('end', [route])}`;
  if (anew) {
    part('said').replaceChildren();
    openScreen(part('view'), markup, () => redraw());
    scrollTo(0, 0);
  } else reshow(part('view'), markup, reset);
  // A row that scrolls sideways has just gone back to its start. Measuring it waits for the frame, which lays out anyway.
  requestAnimationFrame(centreStrip);
  // At the start there was nothing before, so the focus stays where the browser puts it.
  const focus = document.activeElement;
  if (last && (anew || focus === document.body))
    afterFrames(() => document.activeElement === focus && !covered() && focusNews(route, anew ? titleBefore : ''));
  dress(target, view.noTabs);

  guarded(() => view.drawn?.(anew));
  runSteps('drawn', route, last);
  globalThis.Ads?.route(route);
  screenWhole().then(() => {
    if (drawing !== drawings) return;
    if (anew) centreStrip();
    runSteps('whole', route, last);
  });
}

/** After the markup, or the old screen would be restyled as it gives up the focus. */
function dress({ tab = 'home', night, argument }: Target, noTabs = false): void {
  drawTabs(tab, !active() || noTabs);
  roomTheme(holdsFor(night, argument));
}

/** The waiting card is no screen: no hook hears of it. */
function waitFor(needs: Need, target: Target): void {
  const drawing = drawings;
  standing = null;
  applySize();
  if (!lastRoute) drawTop({ html: raw('') });
  show(part('view'), html`<p class="fine working" role="status">${UI.working}</p>`);
  dress(target);
  needs.load(target.argument).then(
    () => drawing === drawings && redraw(),
    error => {
      console.error(error);
      if (drawing === drawings) drawFailure();
    },
  );
}

/** The floor under everything: no feature is needed to draw it. */
function drawFailure(): void {
  standing = null;
  leaveScreen();
  drawTop({ html: raw('') });
  show(
    part('view'),
    html`<section class="card"><h2>${UI.failTitle}</h2><p>${UI.failSub}</p>
      <div class="two"><a class="btn sub" href="#people">${UI.moreMenu.people}</a><a class="btn sub" href="#more">${UI.tabs.more}</a></div></section>`,
  );
  drawTabs('home', !active());
}
