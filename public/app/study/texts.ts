import { lazyTexts } from '../shell/lazy.ts';

export const lessonTexts = lazyTexts({
  ko: () => import('../../lang/ko_study.ts'),
  ja: () => import('../../lang/ja_study.ts'),
  en: () => import('../../lang/en_study.ts'),
});

/** For screens and sheets that have waited for the texts. */
export const learn = () => lessonTexts().LEARN;
