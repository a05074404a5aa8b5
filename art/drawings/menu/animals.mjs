// Animals of the years, in company.
import { move } from '../../kit/draw.mjs';
import * as rabbit from '../animals/rabbit.mjs';
import * as tiger from '../animals/tiger.mjs';

/** Two animals side by side. */
export const pair = () => [move(-3, 2, tiger.icon(), 0.66), move(35, 30, rabbit.icon(), 0.68)];
