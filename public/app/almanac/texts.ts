import { lazyTexts } from '../shell/lazy.ts';

export const customTexts = lazyTexts({
  ko: () => import('../../lang/ko_almanac.ts'),
  ja: () => import('../../lang/ja_almanac.ts'),
  en: () => import('../../lang/en_almanac.ts'),
});
