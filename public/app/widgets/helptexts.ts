import { lazyTexts } from '../shell/lazy.ts';

export const helpTexts = lazyTexts({
  ko: () => import('../../lang/ko_help.ts'),
  ja: () => import('../../lang/ja_help.ts'),
  en: () => import('../../lang/en_help.ts'),
});
