import './look.css';
import { lazy } from '../shell/lazy.ts';
import type { Owner } from '../shell/owner.ts';
import { vOheng, vSaju } from './chart.ts';
import { vFortune } from './fortune.ts';
import { vLuck } from './luck.ts';

const why = lazy(() => import('./why.ts'));

export const saju: Owner = {
  routes: {
    fortune: { view: vFortune, tab: 'fortune' },
    luck: { view: vLuck, tab: 'fortune' },
    saju: { view: vSaju, tab: 'saju' },
    oheng: { view: vOheng, tab: 'saju' },
    why: { ...why.route(m => m.vWhy), tab: 'saju' },
  },
};
