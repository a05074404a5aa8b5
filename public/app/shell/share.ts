import { UI } from './language.ts';
import { share } from './phone.ts';
import { toast } from './sheet.ts';

/** Shares a text with a link; where nothing can share, both go to the clipboard. */
export async function shareText(title: string, text: string, url: string): Promise<void> {
  if (await share({ title, text, url })) return;
  try {
    await navigator.clipboard.writeText(`${text} ${url}`);
    toast(UI.copied);
  } catch {
    toast(url);
  }
}
