/*
 * Joins three text tables into PREM; the spread is shallow, and on a shared key the later table
 * wins.
 */
import { STARS } from './en_premium_stars.ts';
import { P1 } from './en_premium1.ts';
import { P2 } from './en_premium2.ts';

export const PREM = { ...P1, ...P2, ...STARS };
