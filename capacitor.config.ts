import { OLDEST } from './public/app/shell/version.ts';

// Read by `npx cap add android` and `npx cap add ios`, which make the phone projects around dist/.

/** The build's own settings: they may have been changed since it was made. */
const BUILT = './dist/config.js';
const { CONFIG }: typeof import('./public/config.ts') = await import(BUILT);

export default {
  appId: 'app.velmo.tavik',
  appName: 'Tavik',
  webDir: 'dist',
  backgroundColor: '#f0f2f7',
  android: { minWebViewVersion: OLDEST.webView },
  server: { allowNavigation: [...CONFIG.PAY_HOSTS, new URL(CONFIG.PAY_RETURN).hostname] },
  plugins: {
    LocalNotifications: { iconColor: '#f4732a' },
    // As index.html says it; else the page jumps at the start.
    SystemBars: { initialViewportFitValueHint: 'cover' },
    // The app asks its own server for updates; the plugin talks to nobody by itself.
    CapacitorUpdater: { autoUpdate: false, updateUrl: '', statsUrl: '', channelUrl: '' },
  },
};
