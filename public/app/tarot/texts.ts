import { lazyTexts } from '../shell/lazy.ts';

export const tarotTexts = lazyTexts({
  ko: () => import('../../lang/ko_tarot.ts'),
  ja: () => import('../../lang/ja_tarot.ts'),
  en: () => import('../../lang/en_tarot.ts'),
});
