import { lazyTexts } from '../shell/lazy.ts';

export const matchTexts = lazyTexts({
  ko: () => import('../../lang/ko_match.ts'),
  ja: () => import('../../lang/ja_match.ts'),
  en: () => import('../../lang/en_match.ts'),
});
