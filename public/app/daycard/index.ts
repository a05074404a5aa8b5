import { lazy } from '../shell/lazy.ts';
import type { Owner } from '../shell/owner.ts';

const daily = lazy(() => import('./daycard.ts'));

export const daycard: Owner = {
  routes: { tarot: { ...daily.route(m => m.vTarot), tab: 'fortune' } },
  acts: { tarot: daily.tap(m => m.turnCard) },
};
