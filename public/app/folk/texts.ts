import { lazyTexts } from '../shell/lazy.ts';

export const folkTexts = lazyTexts({
  ko: () => import('../../lang/ko_folk.ts'),
  ja: () => import('../../lang/ja_folk.ts'),
  en: () => import('../../lang/en_folk.ts'),
});
