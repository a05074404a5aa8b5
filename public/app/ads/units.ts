import { CONFIG } from '../../config.ts';

/** The ad network's published test units. */
export const TEST_UNITS = {
  banner: 'ca-app-pub-3940256099942544/9214589741',
  inter: 'ca-app-pub-3940256099942544/1033173712',
  reward: 'ca-app-pub-3940256099942544/5224354917',
};

export const unitOf = (kind: 'inter' | 'reward') => ({
  adId: CONFIG.ADS[kind] || TEST_UNITS[kind],
  isTesting: !CONFIG.ADS[kind],
});

/** No unit is asked for before the user has been asked for consent. */
export const adsAllowed = async (): Promise<boolean> => !!(await globalThis.Ads?.ready());
