import { lazyTexts } from '../shell/lazy.ts';

export const affTexts = lazyTexts({
  ko: () => import('../../lang/ko_aff.ts'),
  ja: () => import('../../lang/ja_aff.ts'),
  en: () => import('../../lang/en_aff.ts'),
});

export const goods = lazyTexts({ ko: () => import('../../data/aff_coupang.ts') });
