import { CONFIG } from '../config.ts';
import { OWNERS } from './owners.ts';
import { closeTop, onBack } from './shell/back.ts';
import { TESTM } from './shell/build.ts';
import { iso, today } from './shell/date.ts';
import { changeHandler, clickHandler, submitHandler } from './shell/dispatch.ts';
import { buzz } from './shell/haptics.ts';
import { replaceArt } from './shell/icons.ts';
import { bindFirstLang, UI } from './shell/language.ts';
import { applyTheme, watchSystemTheme } from './shell/looks.ts';
import { screenWhole } from './shell/opening.ts';
import type { Owner } from './shell/owner.ts';
import { clearCharts } from './shell/person.ts';
import { onBackButton, onNotificationTap } from './shell/phone.ts';
import { allRoutes, COMING, currentRoute, go, onRoute, render, setOwners } from './shell/router.ts';
import { closeSheet, toast } from './shell/sheet.ts';
import { watchState } from './shell/state.ts';
import { recordVisit } from './shell/visits.ts';

/** A step that fails must not stop the ones after it. */
function step(run: () => void): void {
  try {
    run();
  } catch (error) {
    console.error(error);
  }
}

const shell: Owner = { acts: { close: closeSheet, closesheet: closeSheet } };
const owners: readonly Owner[] = [shell, ...OWNERS];

/** Whoever comes back on another day finds that day's screen. */
function watchDay(): void {
  let day = iso(today());
  document.addEventListener('visibilitychange', () => {
    if (document.hidden || day === iso(today())) return;
    day = iso(today());
    recordVisit();
    render();
    if (currentRoute() === 'home') scrollTo(0, 0);
    for (const owner of owners) step(() => owner.newDay?.());
  });
}

function listen(): void {
  watchDay();
  watchSystemTheme();
  addEventListener('hashchange', onRoute);
  onBackButton(() => onBack(owners));
  onNotificationTap(({ route }) => typeof route === 'string' && go(route));
  addEventListener('keydown', event => event.key === 'Escape' && closeTop(owners));
  // Every tap on a control is felt, whatever it does.
  document.addEventListener('click', event => (event.target as Element).closest('a, button, label') && buzz(), true);
  document.addEventListener('click', clickHandler(owners));
  document.addEventListener('change', changeHandler(owners));
  document.addEventListener('submit', submitHandler(owners));
  document.addEventListener('error', replaceArt, true);
}

/** The letters of the design come with the app, but no drawing waits for them. */
function loadFonts(): void {
  const sheet = Object.assign(document.createElement('link'), { rel: 'stylesheet', href: 'fonts/fonts.css' });
  document.head.append(sheet);
}

/** What the page can do, for the journey that looks for controls without a handler. */
const controls = () => ({
  routes: allRoutes(),
  coming: COMING,
  acts: owners.flatMap(owner => Object.keys(owner.acts ?? {})),
  attrs: owners.flatMap(owner => Object.keys(owner.attrs ?? {})),
  forms: owners.flatMap(owner => Object.keys(owner.forms ?? {})),
});

function start(): void {
  step(recordVisit);
  step(() => setOwners(owners));
  for (const owner of owners) step(() => owner.start?.());
  step(listen);
  step(() => globalThis.Ads?.init({ banner: CONFIG.ADS.banner, inter: CONFIG.ADS.inter }));
  step(applyTheme);
  step(render);
  performance.mark('drawn');
  if (TESTM()) Object.assign(globalThis, { controls });
  for (const owner of owners) step(() => owner.started?.());
  screenWhole().then(loadFonts);
}

watchState(() => toast(UI.saveFail), clearCharts);
// No await here: the files of other languages import from the built script, and would wait for its end.
bindFirstLang().then(start);
