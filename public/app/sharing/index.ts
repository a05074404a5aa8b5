/*
 * Registers the share button with the shell: its tap, its update and, in test mode, a global
 * function for pictures.
 */
import { TESTM } from '../shell/build.ts';
import { lazy } from '../shell/lazy.ts';
import type { Owner } from '../shell/owner.ts';
import { fabShare, fabUpdate } from './button.ts';

const shot = lazy(() => import('./shot.ts'));

export const sharing: Owner = {
  acts: { fabshare: fabShare },
  drawn: { 70: fabUpdate },
  start() {
    if (TESTM()) Object.assign(globalThis, { __shareShot: shot.tap(m => m.shareShot) });
  },
};
