/*
 * Holds three sets of tarot texts, each divided by language into modules behind dynamic imports,
 * so that one language of a set can be loaded without the others.
 */
import { lazyTexts } from '../shell/lazy.ts';

export const tarotTexts = lazyTexts({
  ko: () => import('../../lang/ko_tarot.ts'),
  ja: () => import('../../lang/ja_tarot.ts'),
  en: () => import('../../lang/en_tarot.ts'),
});

export const roomTexts = lazyTexts({
  ko: () => import('../../lang/ko_room.ts'),
  ja: () => import('../../lang/ja_room.ts'),
  en: () => import('../../lang/en_room.ts'),
});

/** All that is written about the 22 cards. */
export const tarotCardTexts = lazyTexts({
  ko: () => import('../../lang/ko_tarot_all.ts'),
  ja: () => import('../../lang/ja_tarot_all.ts'),
  en: () => import('../../lang/en_tarot_all.ts'),
});
