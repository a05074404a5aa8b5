import { lazyTexts } from '../../shell/lazy.ts';

export const premiumTexts = lazyTexts({
  ko: () => import('../../../lang/ko_premium.ts'),
  ja: () => import('../../../lang/ja_premium.ts'),
  en: () => import('../../../lang/en_premium.ts'),
});
