import { CONFIG, type Config } from '../public/config.ts';

const SELLING: Partial<Config> = { TEST_MODE: false, TEST_PAYMENT: false };

/** What each kind of build changes of the shipped settings. `npm run build -- --mode store` makes a store build. */
const PROFILES = {
  /** For trying everything out: it gives reports away. */
  production: {},
  web: SELLING,
  store: { ...SELLING, STORE: true },
  nopay: { NO_PAY: true, TEST_MODE: false },
} satisfies Record<string, Partial<Config>>;

export type Profile = keyof typeof PROFILES;

/** The settings under which one server stands in for all others. */
export const servedBy = (origin: string): Partial<Config> => ({
  API_BASE: origin,
  WEB_BASE: origin,
  PAY_SCRIPT: `${origin}/v2/standard`,
  PAY_HOSTS: [new URL(origin).hostname],
  PAY_RETURN: `${origin}/gateway/return`,
});

/** The text of config.js, which is meant to be read and changed in a finished build too. */
export const configFile = (profile: Profile, changes: Partial<Config> = {}): string =>
  `export const CONFIG = ${JSON.stringify({ ...CONFIG, ...PROFILES[profile], ...changes }, null, 2)};\n`;
