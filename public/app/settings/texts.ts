/*
 * Ties each language to a dynamic import of its document texts.
 */
import { lazyTexts } from '../shell/lazy.ts';

export const docTexts = lazyTexts({
  ko: () => import('../../lang/ko_docs.ts'),
  ja: () => import('../../lang/ja_docs.ts'),
  en: () => import('../../lang/en_docs.ts'),
});
