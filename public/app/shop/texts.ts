import { REPORT_YEAR } from '../../ys/year.ts';
import { today } from '../shell/date.ts';
import { lazyTexts } from '../shell/lazy.ts';

export const giftTexts = lazyTexts({
  ko: () => import('../../lang/ko_gift.ts'),
  ja: () => import('../../lang/ja_gift.ts'),
  en: () => import('../../lang/en_gift.ts'),
});

/** Only until then can the report be called next year's. */
export const reportYearBegun = (): boolean => today().y >= REPORT_YEAR;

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
