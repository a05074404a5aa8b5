import { chromiumPath } from '../../tools/chromium.mjs';

/** Chromium heeds only the last such list, so it repeats those of Playwright's own that matter here. */
const SWITCHED_OFF = [
  // Every new window would load the address bar's pop-ups, in a renderer of their own.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  // A phone's page may not ask this machine, where its server is.
  'LocalNetworkAccessChecks',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'ThirdPartyStoragePartitioning',
];

const QUIET = ['--disable-quic', '--disable-background-networking', '--disable-component-update', '--disable-sync'];

export const launchWith = (...switches: string[]) => ({
  executablePath: chromiumPath(),
  args: [...QUIET, `--disable-features=${SWITCHED_OFF.join()}`, ...switches],
});
