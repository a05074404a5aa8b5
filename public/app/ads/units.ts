import { CONFIG } from '../../config.ts';

/** The ad network's published test units. */
export const TEST_UNITS = {
  banner: 'ca-app-pub-3940256099942544/9214589741',
  inter: 'ca-app-pub-3940256099942544/1033173712',
  reward: 'ca-app-pub-3940256099942544/5224354917',
};

type Kind = 'inter' | 'reward';

export const unitOf = (kind: Kind) => ({
  adId: CONFIG.ADS[kind] || TEST_UNITS[kind],
  isTesting: !CONFIG.ADS[kind],
});

/** A real unit needs the user's consent, also in a build whose banner is a test one and so goes on without. */
export const adsAllowed = async (kind: Kind): Promise<boolean> =>
  !!(await globalThis.Ads?.ready()) && (unitOf(kind).isTesting || !!globalThis.Ads?.consent);
