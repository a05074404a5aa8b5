import { lazyTexts } from '../shell/lazy.ts';

export const fairyTexts = lazyTexts({
  ko: () => import('../../lang/ko_fairy.ts'),
  ja: () => import('../../lang/ja_fairy.ts'),
  en: () => import('../../lang/en_fairy.ts'),
});
