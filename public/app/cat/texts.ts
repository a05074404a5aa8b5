import { lazyTexts } from '../shell/lazy.ts';

export const catTexts = lazyTexts({
  ko: () => import('../../lang/ko_cat.ts'),
  ja: () => import('../../lang/ja_cat.ts'),
  en: () => import('../../lang/en_cat.ts'),
});
