import { set } from './change.ts';

/** The network's sample apps, for builds that have no id of their own. */
const SAMPLES = {
  android: 'ca-app-pub-3940256099942544~3347511713',
  ios: 'ca-app-pub-3940256099942544~1458002511',
};
export type Platform = keyof typeof SAMPLES;

/** Without a sound id the app ends as soon as it is opened. */
export function adApp(id: string, platform: Platform): string {
  if (id && !/^ca-app-pub-\d{16}~\d{10}$/.test(id)) throw new Error(`ADS.app isn't the id of an ad app: ${id}`);
  return id || SAMPLES[platform];
}

/**
 * The banner's answer to the system's bars takes the place of Capacitor's, which keeps the whole page clear of them.
 * The app tells the banner where to stand.
 */
export const banner = (java: string): string =>
  set(java, /if \((Build\.VERSION\.SDK_INT >= Build\.VERSION_CODES\.VANILLA_ICE_CREAM|false)\) \{/, 'if (false) {');

/** The forms need a plugin that is set only once ads may load, and consent comes before that. */
export const consent = (swift: string): string =>
  ['showConsentForm', 'showPrivacyOptionsForm'].reduce(
    (text, form) =>
      set(
        text,
        new RegExp(`(self\\.consentExecutor\\.plugin = self; )?self\\.consentExecutor\\.${form}\\(call\\)`),
        `self.consentExecutor.plugin = self; self.consentExecutor.${form}(call)`,
      ),
    swift,
  );
