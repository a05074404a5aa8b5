/*
 * Declares the shop's text bundles, each language behind its own import.
 */
import { lazyTexts } from '../shell/lazy.ts';
import { reportYearBegun } from './year.ts';

export const giftTexts = lazyTexts({
  ko: () => import('../../lang/ko_gift.ts'),
  ja: () => import('../../lang/ja_gift.ts'),
  en: () => import('../../lang/en_gift.ts'),
});

/**
 * Once the report's year has begun, the entries of GIFT.dated replace those of the same name;
 * until then GIFT is returned as it is.
 */
export function giftWords() {
  const { GIFT } = giftTexts();
  return reportYearBegun() ? { ...GIFT, ...GIFT.dated } : GIFT;
}

export const rptTexts = lazyTexts({
  ko: () => import('../../lang/ko_rpt.ts'),
  ja: () => import('../../lang/ja_rpt.ts'),
  en: () => import('../../lang/en_rpt.ts'),
});

export const shopTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_shop.ts'),
  ja: () => import('../../lang/ja_concern_shop.ts'),
});
