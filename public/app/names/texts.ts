/*
 * Keeps two sets of name texts behind import functions, so that a language's module is loaded only
 * once its function is called.
 */
import { lazyTexts } from '../shell/lazy.ts';

export const nameTexts = lazyTexts({
  ko: () => import('../../lang/ko_name_reading.ts'),
  ja: () => import('../../lang/ja_name_reading.ts'),
  en: () => import('../../lang/en_name_reading.ts'),
});

export const namingTexts = lazyTexts({
  ko: () => import('../../lang/ko_naming.ts'),
  ja: () => import('../../lang/ja_naming.ts'),
  en: () => import('../../lang/en_naming.ts'),
});
