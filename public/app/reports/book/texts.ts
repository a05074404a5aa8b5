import { lazyTexts } from '../../shell/lazy.ts';

export const viewerTexts = lazyTexts({
  ko: () => import('../../../lang/ko_viewer.ts'),
  ja: () => import('../../../lang/ja_viewer.ts'),
  en: () => import('../../../lang/en_viewer.ts'),
});

/** The chapters are for the book page on the web; the app reads one word of them. */
export const bookTexts = lazyTexts({
  ko: () => import('../../../lang/ko_book.ts'),
  ja: () => import('../../../lang/ja_book.ts'),
  en: () => import('../../../lang/en_book.ts'),
});
