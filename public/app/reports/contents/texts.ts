import { signTexts } from '../../astrology/texts.ts';
import { coverTexts, extraTexts, readingTexts, reportTexts } from '../../concern/texts.ts';
import { matchTexts } from '../../match/texts.ts';
import { nameTexts } from '../../names/texts.ts';
import { lazyTexts } from '../../shell/lazy.ts';
import { PRODUCT_TEXTS, rptTexts } from '../../shop/texts.ts';
import { healthTexts, ysTexts } from '../../widgets/ystexts.ts';

export const premiumTexts = lazyTexts({
  ko: () => import('../../../lang/ko_premium.ts'),
  ja: () => import('../../../lang/ja_premium.ts'),
  en: () => import('../../../lang/en_premium.ts'),
});

/** What a report's sections, its today card and its cover read. */
export const CONTENT_TEXTS = [
  ...PRODUCT_TEXTS,
  coverTexts,
  extraTexts,
  healthTexts,
  matchTexts,
  nameTexts,
  premiumTexts,
  readingTexts,
  reportTexts,
  rptTexts,
  signTexts,
  ysTexts,
];
