import type * as ko from './ko_testmode.ts';

export const TESTM: typeof ko.TESTM = {
  redo: 'Draw again (test)',
  lucky: 'Spin again (test)',
  reset: 'Test reset',
  resetSub: 'Clears today’s tarot, lucky spin, cards, mission, and intro video to start over',
  done: 'Reset to the initial state',
};
