import { lazyTexts } from '../shell/lazy.ts';

// The texts on concerns, cut by when they are needed. English has only what its covers and the all-in-one's other reports need.

export const concernTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_card.ts'),
  ja: () => import('../../lang/ja_concern_card.ts'),
});

export const coverTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_cover.ts'),
  ja: () => import('../../lang/ja_concern_cover.ts'),
  en: { gaps: () => import('../../lang/en_concern_cover.ts') },
});

export const concernReadingTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_reading.ts'),
  ja: () => import('../../lang/ja_concern_reading.ts'),
});

export const answerTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_answers.ts'),
  ja: () => import('../../lang/ja_concern_answers.ts'),
});

export const temperTexts = lazyTexts({
  ko: () => import('../../lang/ko_temper.ts'),
  ja: () => import('../../lang/ja_temper.ts'),
});

export const wordTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_words.ts'),
  ja: () => import('../../lang/ja_concern_words.ts'),
});

export const counselTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_counsel.ts'),
  ja: () => import('../../lang/ja_concern_counsel.ts'),
});

export const chatTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_chat.ts'),
  ja: () => import('../../lang/ja_concern_chat.ts'),
});

export const reportTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_report.ts'),
  ja: () => import('../../lang/ja_concern_report.ts'),
  en: { gaps: () => import('../../lang/en_concern_report.ts') },
});

export const extraTexts = lazyTexts({
  ko: () => import('../../lang/ko_concern_extras.ts'),
  ja: () => import('../../lang/ja_concern_extras.ts'),
  en: () => import('../../lang/en_concern_extras.ts'),
});
