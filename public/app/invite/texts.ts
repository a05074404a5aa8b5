import { lazyTexts } from '../shell/lazy.ts';

export const inviteTexts = lazyTexts({
  ko: () => import('../../lang/ko_invite.ts'),
  ja: () => import('../../lang/ja_invite.ts'),
  en: () => import('../../lang/en_invite.ts'),
});
