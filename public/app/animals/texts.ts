import { lazyTexts } from '../shell/lazy.ts';

export const ttiTexts = lazyTexts({
  ko: () => import('../../lang/ko_tti.ts'),
  ja: () => import('../../lang/ja_tti.ts'),
  en: () => import('../../lang/en_tti.ts'),
});
