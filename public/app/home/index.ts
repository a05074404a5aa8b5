/*
 * Registers the home screen, the list of all readings, the bell and the order of the big menu with
 * the shell. It also decides when the greeting line changes: on arrival from another screen, and
 * when the app becomes visible after a long absence.
 */
import './look.css';
import type { Owner } from '../shell/owner.ts';
import { $, show } from '../shell/page.ts';
import { active } from '../shell/person.ts';
import { shownRoute } from '../shell/router.ts';
import { screenSignal } from '../shell/screen.ts';
import { data } from '../shell/state.ts';
import { vAll, vSoon } from './all.ts';
import { bell, bellSheet } from './bell.ts';
import { bigOrderSheet, moveBig, resetBig } from './bigmenu.ts';
import { vHome } from './home.ts';
import { hlBump, homeLine } from './line.ts';

/** Whoever comes back after this time, in ms, gets a new line. */
const AWAY = 600_000;

function watchAbsence(): void {
  // Infinity makes the difference below -Infinity, so a visible event before the first hiding
  // changes nothing.
  let hiddenAt = Number.POSITIVE_INFINITY;
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) hiddenAt = Date.now();
    else if (Date.now() - hiddenAt > AWAY) nextLine();
  });
}

function nextLine(): void {
  const line = $('.hline');
  const person = active();
  // The app may come back on another screen or without a person, and then there is no line to
  // replace.
  if (shownRoute() !== 'home' || !line || !person) return;
  hlBump();
  show(line, homeLine(person));
}

/** The mark goes at once, as the night look does: an ad banner is placed anew whenever the page's look changes. */
function markHome(): void {
  const { classList } = document.documentElement;
  // On a redraw of home the class is still set, and returning here avoids a second listener.
  if (classList.contains('homepg')) return;
  classList.add('homepg');
  // The class goes when the screen's signal aborts, so other screens don't keep home's look.
  screenSignal().addEventListener('abort', () => classList.remove('homepg'));
}

export const home: Owner = {
  routes: {
    home: { view: vHome, night: () => data.settings.theme !== 'light' },
    all: { view: vAll, tab: 'fortune' },
    soon: { view: vSoon, tab: 'fortune' },
  },
  acts: {
    bell: bellSheet,
    bigorder: bigOrderSheet,
    // Data attributes are strings, so "-1" or "1" has to become a number before it is added to an
    // index.
    bomv: (_, { dataset }) => moveBig(dataset.k!, Number(dataset.d)),
    boreset: resetBig,
  },
  start: watchAbsence,
  before(route, last) {
    // A redraw of home comes with home as the last route and keeps its line.
    if (route === 'home' && last !== 'home' && active()) hlBump();
  },
  drawn: { 10: route => route === 'home' && markHome() },
  blocks: { bar: { 30: person => !!person && bell() } },
};
