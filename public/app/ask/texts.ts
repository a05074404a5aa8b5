import { lazyTexts } from '../shell/lazy.ts';

export const askTexts = lazyTexts({
  ko: () => import('../../lang/ko_ask.ts'),
  ja: () => import('../../lang/ja_ask.ts'),
  en: () => import('../../lang/en_ask.ts'),
});
