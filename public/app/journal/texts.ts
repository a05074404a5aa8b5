import { lazyTexts } from '../shell/lazy.ts';

export const journalTexts = lazyTexts({
  ko: () => import('../../lang/ko_journal.ts'),
  ja: () => import('../../lang/ja_journal.ts'),
  en: () => import('../../lang/en_journal.ts'),
});
