import { CONFIG } from '../../config.ts';
import { isKo, LANG } from './language.ts';

// What depends on the language, and what on the build.

/** Face and palm reading by camera. */
export const rdOn = (): boolean => LANG() !== 'en';
/** Fortunes and counsel for a worry of one's own. */
export const cnOn = (): boolean => LANG() !== 'en';
/** The shop for reports. */
export const shopOn = (): boolean => isKo() && !CONFIG.NO_PAY;
