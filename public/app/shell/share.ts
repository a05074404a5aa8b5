import { jpegOf } from './bytes.ts';
import { html, verbatim } from './html.ts';
import { L, UI } from './language.ts';
import { addToPage } from './page.ts';
import { NATIVE, share } from './phone.ts';
import { openSheet, toast } from './sheet.ts';
import { within } from './wait.ts';

async function copy(text: string): Promise<boolean> {
  try {
    await within(navigator.clipboard.writeText(text));
    return true;
  } catch {
    return false;
  }
}

const showToCopy = (text: string): void =>
  openSheet(html`<h2>${UI.copyByHand}</h2><p class="tocopy">${verbatim(text)}</p>`);

/** Copies a text and says so with `done`; where that fails, the text is shown to be copied by hand. */
export async function copyText(text: string, done: string): Promise<void> {
  if (await copy(text)) toast(done);
  else showToCopy(text);
}

/** Shares a text with a link, or one that carries its link; where nothing can share, it goes to the clipboard. */
export async function shareText(title: string, text: string, url?: string): Promise<void> {
  if (await share({ title, text, ...(url && { url }) })) return;
  await copyText(url && !text.includes(url) ? `${text} ${url}` : text, UI.copied);
}

function jpegFile(canvas: HTMLCanvasElement, name: string): File {
  const jpeg = jpegOf(canvas, 0.9);
  return new File([jpeg], name, { type: jpeg.type });
}

/** The browser may ask where to save it, and reads the file only then. */
const DOWNLOAD_TIME = 60_000;

export function download(file: File): void {
  const address = URL.createObjectURL(file);
  const link = addToPage(html`<a href="${address}" download="${file.name}" hidden></a>`);
  link.click();
  link.remove();
  setTimeout(() => URL.revokeObjectURL(address), DOWNLOAD_TIME);
}

/**
 * Shares a picture with a text that carries its link: by the phone's sheet, else by the browser's, else the picture is
 * downloaded and the text copied, which `saved` then tells. A phone's app can't download, and copies the text alone. A
 * picture that can't be made leaves the text to go alone.
 */
export async function shareImage(
  picture: HTMLCanvasElement | Promise<HTMLCanvasElement>,
  text: string,
  name: string,
  saved = L.HOME4.saved,
): Promise<void> {
  let file: File;
  try {
    file = jpegFile(await picture, name);
  } catch (error) {
    console.error(error);
    return shareText(UI.appName, text);
  }
  if (await share({ title: UI.appName, text, files: [file] })) return;
  if (NATIVE) return copyText(text, UI.copied);
  download(file);
  await copyText(text, saved);
}
