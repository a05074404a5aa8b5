import type { AdModule } from './ads-type.ts';

// A plain script that runs before the app. Without an ad network every call does nothing.
const idle: AdModule = { ready: false, init() {}, route() {}, replace() {}, overlayCheck() {} };
Object.assign(window, { Ads: idle });
