import { lazyTexts } from '../shell/lazy.ts';

// The texts on concerns, cut by when they are needed. English has the cover labels alone.

export const cardTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_card.ts'),
  ja: () => import('../../lang/ja_concern_card.ts'),
});

export const catalogueTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_catalogue.ts'),
  ja: () => import('../../lang/ja_concern_catalogue.ts'),
});

export const shopTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_shop.ts'),
  ja: () => import('../../lang/ja_concern_shop.ts'),
});

export const coverTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_cover.ts'),
  ja: () => import('../../lang/ja_concern_cover.ts'),
  en: { gaps: () => import('../../lang/en_concern_cover.ts') },
});
