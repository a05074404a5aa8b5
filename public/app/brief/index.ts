import { TESTM } from '../shell/build.ts';
import { buzz } from '../shell/haptics.ts';
import './look.css';
import { uncovered } from '../shell/layers.ts';
import type { Owner } from '../shell/owner.ts';
import { $, reduceMotion } from '../shell/page.ts';
import { screenSignal, screenWhole } from '../shell/screen.ts';
import { closeSheet } from '../shell/sheet.ts';
import { readAloud } from '../shell/speech.ts';
import { data } from '../shell/state.ts';
import { pause } from '../shell/wait.ts';
import { briefCard, briefText } from './brief.ts';
import { appIntroEnter, startIntro } from './intro.ts';
import { homeOnboard } from './onboard.ts';
import { coachOf, endTour, nextStep } from './tour.ts';
import { sajuTour } from './tours.ts';

/** Milliseconds for which a new chart is looked at before it is explained. */
const FIRST_LOOK = 700;

async function firstSajuTour(): Promise<void> {
  const screen = screenSignal();
  await pause(FIRST_LOOK, screen);
  // At the start the intro has covered the chart meanwhile.
  await uncovered();
  if (!screen.aborted && !coachOf().saju) sajuTour();
}

/** Today's fortune begins with the brief: whoever comes from there goes on below it. */
function readOn(): void {
  closeSheet();
  const behavior = reduceMotion() ? 'auto' : 'smooth';
  const scroll = (): Promise<void> => screenWhole().then(() => $('.fort')?.scrollIntoView({ behavior }));
  addEventListener('hashchange', scroll, { once: true });
}

export const brief: Owner = {
  acts: {
    appenter: appIntroEnter,
    readon: readOn,
    tourskip: () => endTour('skipped'),
    tournext(_, control) {
      // A button is felt anyway; here the whole screen is one.
      if (control.localName === 'dialog') buzz();
      nextStep();
    },
    sajutour: sajuTour,
    brieflisten: (_, button) => readAloud(button.closest('.brief')!, button),
  },
  start() {
    if (TESTM()) Object.assign(globalThis, { __brief: briefText });
  },
  started: startIntro,
  drawn: { 60: route => (route === 'home' ? homeOnboard() : route === 'saju' && !coachOf().saju && firstSajuTour()) },
  testReset() {
    Object.assign(data, { appIntro: null, coach: null });
  },
  blocks: { fortune: { 30: briefCard } },
};
