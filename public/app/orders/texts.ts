import { CONFIG } from '../../config.ts';
import { lazyTexts } from '../shell/lazy.ts';

/** Ordering, paying and delivering, with the two products that every language has. */
export const orderTexts = lazyTexts({
  ko: () => import('../../lang/ko_order.ts'),
  ja: () => import('../../lang/ja_order.ts'),
  en: () => import('../../lang/en_order.ts'),
});

export const catalogueTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_catalogue.ts'),
  ja: () => import('../../lang/ja_concern_catalogue.ts'),
  en: { gaps: () => import('../../lang/en_concern_catalogue.ts') },
  when: () => !CONFIG.NO_PAY,
});
