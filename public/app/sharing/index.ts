import { TESTM } from '../shell/build.ts';
import type { Owner } from '../shell/owner.ts';
import { fabShare, fabUpdate } from './button.ts';

export const sharing: Owner = {
  acts: { fabshare: fabShare },
  drawn: { 70: fabUpdate },
  start() {
    if (TESTM())
      Object.assign(globalThis, { __shareShot: async (kind: unknown) => (await import('./shot.ts')).shareShot(kind) });
  },
};
