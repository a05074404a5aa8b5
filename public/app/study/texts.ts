import { lazyTexts, UI } from '../shell/language.ts';
import { toast } from '../shell/sheet.ts';

export const lessonTexts = lazyTexts({
  ko: () => import('../../lang/ko_study.ts'),
  ja: () => import('../../lang/ja_study.ts'),
  en: () => import('../../lang/en_study.ts'),
});

/** For screens and sheets that have waited for the texts. */
export const learn = () => lessonTexts.get()!.LEARN;

/** Waits for the texts after a tap. False when they don't come, or when the tapped control is gone by then. */
export async function learnFor(control: Element): Promise<boolean> {
  try {
    await lessonTexts.load();
  } catch {
    toast(UI.failTitle);
    return false;
  }
  return control.isConnected;
}
