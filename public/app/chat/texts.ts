import { lazyTexts } from '../shell/lazy.ts';

export const vmchatTexts = lazyTexts({
  ko: () => import('../../lang/ko_vmchat.ts'),
  ja: () => import('../../lang/ja_vmchat.ts'),
});
