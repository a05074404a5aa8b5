import { lazy } from '../shell/lazy.ts';

/** For the screens that offer today's picture; its painter comes with the first press. */
export const fortuneShare = lazy(() => import('./today.ts')).tap(m => m.shareToday);
