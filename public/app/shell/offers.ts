import { CONFIG } from '../../config.ts';
import { inKorean, isKo, LANG } from './language.ts';

// What depends on the language, and what on the build.

const CN_LANGS = ['ko', 'ja'];

/** Face and palm reading by camera. */
export const rdOn = (): boolean => CN_LANGS.includes(LANG());
/** Fortunes and counsel for a worry of one's own. */
export const cnOn = (): boolean => CN_LANGS.includes(LANG());
/** Runs what tells of a worry, in Korean where the app's language has no texts on it. */
export const onWorry = <T>(run: () => T): T => (cnOn() ? run() : inKorean(run));
/** The paid reports on a worry are written in Korean alone. */
export const cnKo = (): boolean => isKo() && cnOn();
/** The shop for reports. */
export const shopOn = (): boolean => cnKo() && !CONFIG.NO_PAY;
