import { CONCERNS } from '../../concern.ts';
import { coming } from '../shell/coming.ts';
import { shopOn } from '../shell/offers.ts';
import type { Owner, Route } from '../shell/owner.ts';

const intro: Route = { ...coming, paid: true, tab: 'more', instead: () => !shopOn() && 'premium' };

export const reports: Owner = {
  routes: {
    mine: { ...coming, paid: true, tab: 'more' },
    ...Object.fromEntries([...CONCERNS, 'all'].map(key => [`rpt-${key}`, intro])),
  },
};
