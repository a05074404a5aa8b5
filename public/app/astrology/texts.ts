import { lazyTexts } from '../shell/lazy.ts';

export const signTexts = lazyTexts({
  ko: () => import('../../lang/ko_signs.ts'),
  ja: () => import('../../lang/ja_signs.ts'),
  en: () => import('../../lang/en_signs.ts'),
});

export const natalTexts = lazyTexts({
  ko: () => import('../../lang/ko_astro.ts'),
  ja: () => import('../../lang/ja_astro.ts'),
  en: () => import('../../lang/en_astro.ts'),
});
