import { OLDEST } from './public/app/shell/version.ts';
import { CONFIG } from './tools/phone/settings.ts';

// Read by `npx cap add` and `npx cap sync`, which make the phone projects around dist/. tools/phone/ does the rest.

export default {
  appId: 'app.velmo.tavik',
  appName: 'Tavik',
  webDir: 'dist',
  backgroundColor: '#f0f2f7',
  android: { minWebViewVersion: OLDEST.webView },
  server: { allowNavigation: [...CONFIG.PAY_HOSTS, new URL(CONFIG.PAY_RETURN).hostname] },
  plugins: {
    LocalNotifications: { smallIcon: 'notification', iconColor: '#f4732a' },
    // As index.html says it; else the page jumps at the start.
    SystemBars: { initialViewportFitValueHint: 'cover' },
    // The app asks its own server for updates; the plugin talks to nobody by itself.
    CapacitorUpdater: { autoUpdate: false, updateUrl: '', statsUrl: '', channelUrl: '' },
  },
};
