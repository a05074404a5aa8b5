import { REPORT_YEAR } from '../../ys/year.ts';
import { today } from '../shell/date.ts';
import { lazyTexts } from '../shell/lazy.ts';

/** Ordering, paying and delivering, with the two products that every language has. */
export const orderTexts = lazyTexts({
  ko: () => import('../../lang/ko_order.ts'),
  ja: () => import('../../lang/ja_order.ts'),
  en: () => import('../../lang/en_order.ts'),
});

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
