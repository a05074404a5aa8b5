import './look.css';

import type { View } from '../shell/owner.ts';
import { vTtiDetail } from './detail.ts';
import { vTti } from './grid.ts';

export { vZodiac } from './album.ts';
export { readTti, shareTti } from './detail.ts';
export { luckyRedo, luckySpin, vLucky } from './lucky.ts';

export const vAnimals: View = argument => (argument && argument !== 'all' ? vTtiDetail(argument) : vTti());
