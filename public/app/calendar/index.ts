import { L } from '../shell/language.ts';
import { lazy } from '../shell/lazy.ts';
import type { Owner } from '../shell/owner.ts';
import { row } from '../shell/parts.ts';

const destiny = lazy(() => import('./destiny.ts'));

export const calendar: Owner = {
  routes: { destiny: { ...destiny.route(m => m.vDestiny), tab: 'fortune' } },
  attrs: { dcat: destiny.tap(m => m.chooseCat), dday: destiny.tap(m => m.destDaySheet) },
  changes: { 's-dest': destiny.tap(m => m.switchDayAlarm) },
  blocks: {
    bell: {
      40: () =>
        row({ route: 'destiny', icon: 'spiral_calendar', title: L.HOME3.bell.notify, sub: L.HOME3.bell.notifySub }),
    },
  },
};
