import { lazyTexts } from '../../shell/lazy.ts';

export const pairTexts = lazyTexts({
  ko: () => import('../../../lang/ko_pair.ts'),
  ja: () => import('../../../lang/ja_pair.ts'),
  en: () => import('../../../lang/en_pair.ts'),
});

export const pairDayTexts = lazyTexts({ ko: () => import('../../../lang/ko_pair_days.ts') });

export const premiumTexts = lazyTexts({
  ko: () => import('../../../lang/ko_premium.ts'),
  ja: () => import('../../../lang/ja_premium.ts'),
  en: () => import('../../../lang/en_premium.ts'),
});
