/*
 * Loads the reading's texts by language, the card's separately; words() looks them up afresh at
 * each call.
 */
import { lazyTexts } from '../shell/lazy.ts';

// English has no camera reading.

export const readingTexts = lazyTexts({
  ko: () => import('../../lang/ko_reading.ts'),
  ja: () => import('../../lang/ja_reading.ts'),
});

export const readingCardTexts = lazyTexts({
  ko: () => import('../../lang/ko_reading_card.ts'),
  ja: () => import('../../lang/ja_reading_card.ts'),
});

export const words = () => readingTexts().READING;
