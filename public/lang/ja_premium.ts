/*
 * Merges three tables of premium texts into one; where a key repeats, `STARS` wins over `P2`, and
 * `P2` over `P1`.
 */
import { STARS } from './ja_premium_stars.ts';
import { P1 } from './ja_premium1.ts';
import { P2 } from './ja_premium2.ts';

export const PREM = { ...P1, ...P2, ...STARS };
