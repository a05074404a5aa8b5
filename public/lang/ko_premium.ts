import { STARS } from './ko_premium_stars.ts';
import { P1 } from './ko_premium1.ts';
import { P2 } from './ko_premium2.ts';

/** The texts of the New-Year report, in its edition for 2027. */
export const PREM = { ...P1, ...P2, ...STARS };
