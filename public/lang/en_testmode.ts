import type * as ko from './ko_testmode.ts';

export const TESTM: typeof ko.TESTM = {
  redo: 'Draw again (test)',
  lucky: 'Spin again (test)',
  reset: 'Test reset',
  resetSub: 'Clears today’s tarot, lucky spin, cards, mission, and intro video to start over',
  done: 'Reset to the initial state',
  inter: 'Show a full-screen ad (test)',
  interSub: 'Shows one test ad now. In test mode, one also comes up each time you return home, a minute apart',
  interWait: 'Loading a full-screen ad…',
  interApp: 'Full-screen ads only show in the app',
  interFail: 'Couldn’t load a full-screen ad',
};
