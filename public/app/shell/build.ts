import { CONFIG } from '../../config.ts';
import { UI } from './language.ts';

/** Version of these web files. */
export const VERSION = '0.49.0';
/** The oldest phone shell on which they run. */
export const NATIVE_MIN = '0.13.0';

export const TESTM = (): boolean => CONFIG.TEST_MODE;
export const STORE = CONFIG.STORE;

/** The store's readers see no "preview" tail. */
export const verText = (): string =>
  STORE ? UI.version(CONFIG.STORE_VER ?? VERSION).replace(/\s*[·・].*$/, '') : UI.version(VERSION);
