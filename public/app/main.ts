import './widgets/look.css';
import { OWNERS } from './owners.ts';
import { onBack } from './shell/back.ts';
import { TESTM } from './shell/build.ts';
import { forgetCopy, keepCopy } from './shell/copy.ts';
import { iso, today } from './shell/date.ts';
import { changeHandler, clickHandler, submitHandler } from './shell/dispatch.ts';
import { buzz } from './shell/haptics.ts';
import { replaceArt } from './shell/icons.ts';
import { followLang, UI } from './shell/language.ts';
import { dismissTop } from './shell/layers.ts';
import { applyTheme, watchSystemTheme } from './shell/looks.ts';
import { isNewTap } from './shell/notified.ts';
import { guarded, joined, type Owner, setOwners, tell } from './shell/owner.ts';
import { afterFrames } from './shell/page.ts';
import { clearCharts } from './shell/person.ts';
import { onBackButton, onNotificationTap } from './shell/phone.ts';
import { guardPage } from './shell/policy.ts';
import { go, onRoute, render, shownRoute } from './shell/router.ts';
import { prepare } from './shell/routes.ts';
import { screenWhole } from './shell/screen.ts';
import { closeSheet, toast } from './shell/sheet.ts';
import { saveDue, watchState } from './shell/state.ts';
import { copyClean } from './shell/typeset.ts';
import { recordVisit } from './shell/visits.ts';
import { onMinute } from './shell/wait.ts';

const shell: Owner = { acts: { close: closeSheet, closesheet: closeSheet }, wiped: forgetCopy };

/** Whoever stays past midnight, or comes back on another day, finds that day's screen. */
function watchDay(): void {
  let day = iso(today());
  onMinute(undefined, () => {
    if (day === iso(today())) return;
    day = iso(today());
    recordVisit();
    saveDue();
    closeSheet();
    render();
    if (shownRoute() === 'home') scrollTo(0, 0);
    tell('newDay');
  });
}

/** Another open page has saved: what stands here may tell of people who are gone, or in another language. */
async function takeOver(): Promise<void> {
  // Our own may have been lost with what wasn't saved yet.
  recordVisit();
  clearCharts();
  closeSheet();
  applyTheme();
  render();
  if (!(await followLang())) return;
  tell('langChanged');
  render();
}

/** Every tap on a control is felt, whatever it does; once, though a label hands it on to the field that it holds. */
function isTap(target: Element): boolean {
  const control = target.closest('a, button, label');
  const field = control instanceof HTMLLabelElement && control.contains(control.control) && control.control;
  return !!control && (!field || field === target);
}

/** A finger rests on a link for about a tenth of a second before it opens: time enough for most of a screen's code. */
function readyLink({ target }: Event): void {
  const link = (target as Element).closest<HTMLAnchorElement>('a[href^="#"]');
  if (link) prepare(link.hash.slice(1));
}

function listen(): void {
  watchDay();
  watchSystemTheme();
  addEventListener('hashchange', onRoute);
  onBackButton(onBack);
  onNotificationTap(notification => {
    const { route, auto } = notification;
    if (typeof route !== 'string' || !isNewTap(notification)) return;
    tell('notified', !!auto);
    go(route);
  });
  // While a syllable is being composed, Escape belongs to the keyboard.
  addEventListener('keydown', event => event.key === 'Escape' && !event.isComposing && dismissTop());
  document.addEventListener('pointerdown', readyLink);
  document.addEventListener('click', event => isTap(event.target as Element) && buzz(), true);
  document.addEventListener('click', clickHandler());
  document.addEventListener('change', changeHandler());
  document.addEventListener('submit', submitHandler());
  document.addEventListener('copy', copyClean);
  document.addEventListener('error', replaceArt, true);
}

/** The letters of the design come with the app, but no drawing waits for them. */
function loadFonts(): void {
  const sheet = Object.assign(document.createElement('link'), { rel: 'stylesheet', href: 'fonts/fonts.css' });
  document.head.append(sheet);
}

/** What the page can do, for the journey that looks for controls without a handler. */
function controls() {
  return {
    routes: [...joined(owner => owner.routes).keys()],
    acts: [...joined(owner => owner.acts).keys()],
    attrs: [...joined(owner => owner.attrs).keys()],
    forms: [...joined(owner => owner.forms).keys()],
  };
}

function start(): void {
  watchState(() => toast(UI.saveFail), takeOver);
  setOwners([shell, ...OWNERS]);
  guarded(recordVisit);
  tell('start');
  guarded(listen);
  guarded(applyTheme);
  guarded(render);
  performance.mark('drawn');
  if (TESTM()) Object.assign(globalThis, { controls });
  tell('started');
  // A day that isn't stored would end the run of days.
  afterFrames(saveDue);
  screenWhole().then(loadFonts);
}

guardPage();
// No await here: the files of other languages import from the built script, and would wait for its end.
keepCopy().then(followLang).then(start);
