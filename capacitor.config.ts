// Read by `npx cap add android` and `npx cap add ios`, which make the phone projects around dist/.
export default {
  appId: 'app.velmo.tavik',
  appName: 'Tavik',
  webDir: 'dist',
  backgroundColor: '#f0f2f7',
  plugins: {
    LocalNotifications: { iconColor: '#f4732a' },
    // The app asks its own server for updates; the plugin talks to nobody by itself.
    CapacitorUpdater: { autoUpdate: false, updateUrl: '', statsUrl: '', channelUrl: '' },
  },
};
