/** The build's own settings: they may have been changed since it was made. */
const BUILT = '../../dist/config.js';
export const { CONFIG }: typeof import('../../public/config.ts') = await import(BUILT);
