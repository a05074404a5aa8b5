/*
 * Tells which kind of build is running and how its version reads.
 */
import { CONFIG } from '../../config.ts';
import { UI } from './language.ts';
import { VERSION } from './version.ts';

/**
 * Read at each call, whereas `STORE` is fixed at loading.
 */
export const TESTM = (): boolean => CONFIG.TEST_MODE;
export const STORE = CONFIG.STORE;

/** The store's readers see no "preview" tail. */
export const verText = (): string =>
  STORE ? UI.version(CONFIG.STORE_VER ?? VERSION).replace(/\s*[·・].*$/, '') : UI.version(VERSION);
