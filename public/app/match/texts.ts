import { lazyTexts } from '../shell/lazy.ts';

export const productTexts = lazyTexts({
  ko: () => import('../../lang/ko_products.ts'),
  ja: () => import('../../lang/ja_products.ts'),
  en: () => import('../../lang/en_products.ts'),
});
