import type { Owner } from '../shell/owner.ts';
import { vOheng, vSaju } from './chart.ts';
import { vFortune } from './fortune.ts';
import { vLuck } from './luck.ts';
import { vWhy } from './why.ts';

export const saju: Owner = { routes: { fortune: vFortune, luck: vLuck, saju: vSaju, oheng: vOheng, why: vWhy } };
