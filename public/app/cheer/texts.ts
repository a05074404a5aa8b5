import { lazyTexts } from '../shell/lazy.ts';

export const cheerTexts = lazyTexts({
  ko: () => import('../../lang/ko_cheer.ts'),
  ja: () => import('../../lang/ja_cheer.ts'),
  en: () => import('../../lang/en_cheer.ts'),
});
