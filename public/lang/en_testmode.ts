/*
 * Provides the English labels and status messages for test controls covering unpaid orders,
 * redraws, resets and interstitial ads.
 */
import type * as ko from './ko_testmode.ts';

/**
 * The strings only describe behavior: editing “a minute apart” changes the wording, not the ad
 * timing. Keys must match the Korean constant, or compilation fails.
 */
export const TESTM: typeof ko.TESTM = {
  orderBtn: '🧪 Test: get the report without paying (to check the PDF)',
  order: 'Test order created (no payment)',
  redo: 'Draw again (test)',
  lucky: 'Spin again (test)',
  reset: 'Test reset',
  resetSub: 'Clears today’s tarot, lucky spin, cards, mission, and intro video to start over',
  done: 'Reset to the initial state',
  inter: 'Show an interstitial (test)',
  interSub: 'Shows one test ad now. In test mode, one also comes up each time you return home, a minute apart',
  interWait: 'Loading the interstitial…',
  interApp: 'Interstitial ads appear only in the app',
  interFail: 'Could not load the interstitial',
};
