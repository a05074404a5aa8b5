import { lazyTexts } from '../shell/lazy.ts';

export const groupTexts = lazyTexts({
  ko: () => import('../../lang/ko_group.ts'),
  ja: () => import('../../lang/ja_group.ts'),
  en: () => import('../../lang/en_group.ts'),
});
