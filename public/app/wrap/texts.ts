/*
 * Keeps two separate sets of texts, each language behind its own dynamic import, so that none is
 * fetched before its loader runs.
 */
import { lazyTexts } from '../shell/lazy.ts';

export const wrapTexts = lazyTexts({
  ko: () => import('../../lang/ko_wrap.ts'),
  ja: () => import('../../lang/ja_wrap.ts'),
  en: () => import('../../lang/en_wrap.ts'),
});

export const wrapCardTexts = lazyTexts({
  ko: () => import('../../lang/ko_wrap_card.ts'),
  ja: () => import('../../lang/ja_wrap_card.ts'),
  en: () => import('../../lang/en_wrap_card.ts'),
});
