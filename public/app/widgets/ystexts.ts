import { lazyTexts } from '../shell/lazy.ts';

/** Four good points and one care, and the summaries in that ratio. */
export const ysTexts = lazyTexts({
  ko: () => import('../../lang/ko_ys.ts'),
  ja: () => import('../../lang/ja_ys.ts'),
  en: () => import('../../lang/en_ys.ts'),
});

/** No English screen speaks of health. */
export const healthTexts = lazyTexts({
  ko: () => import('../../lang/ko_health.ts'),
  ja: () => import('../../lang/ja_health.ts'),
});
