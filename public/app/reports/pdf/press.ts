import html2canvas from 'html2canvas-pro';
import { within } from '../../shell/wait.ts';
import Encoder from './encoder.ts?worker&inline';
import { fontsOf } from './fonts.ts';
import { type PagePicture, SCALE } from './writer.ts';

const PAGE_PATIENCE = 60_000;
/** A page waits for its copy of the document and for its JPEG, which is time for another. Each takes 14 MB. */
const AT_ONCE = 2;

const loaded = (link: HTMLLinkElement): Promise<unknown> =>
  new Promise((resolve, reject) => {
    if (link.sheet) resolve(link);
    link.onload = resolve;
    link.onerror = () => reject(new Error(`${link.href} could not be loaded`));
  });

/** The renderer draws from a copy of the document, and by itself doesn't wait for that copy's styles and fonts. */
async function dressed(copy: Document): Promise<void> {
  await Promise.all(Array.from(copy.querySelectorAll('link'), loaded));
  await fontsOf(copy);
}

function drawPage(page: HTMLElement): Promise<HTMLCanvasElement> {
  const needed = (element: Element): boolean =>
    element.contains(page) ||
    page.contains(element) ||
    element === document.head ||
    !!(element as HTMLLinkElement).sheet;
  return html2canvas(page, {
    scale: SCALE,
    backgroundColor: '#ffffff',
    useCORS: true,
    logging: false,
    ignoreElements: element => !needed(element),
    onclone: dressed,
  });
}

/** Encoding takes a third of a page's time, so a worker does it while the next page is drawn. */
async function pictureOf(canvas: HTMLCanvasElement): Promise<PagePicture> {
  const { width, height } = canvas;
  const picture = await createImageBitmap(canvas);
  // A phone has room for only a few canvases of this size.
  canvas.width = 0;
  const encoder = new Encoder();
  const encoded = new Promise<Blob>((resolve, reject) => {
    encoder.onmessage = ({ data }) => resolve(data);
    encoder.onerror = () => reject(new Error('A picture could not be encoded'));
  });
  encoder.postMessage(picture, [picture]);
  return { jpeg: await within(encoded, PAGE_PATIENCE).finally(() => encoder.terminate()), width, height };
}

/** Draws the children of a box. `begins` is told each page's place, from 0. */
export async function drawPages(box: Element, begins: (i: number, total: number) => void): Promise<PagePicture[]> {
  const pages = [...box.children] as HTMLElement[];
  const waiting = [...pages.entries()];
  const pictures: PagePicture[] = [];
  async function work(): Promise<void> {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const [i, page] = next;
      begins(i, pages.length);
      pictures[i] = await pictureOf(await within(drawPage(page), PAGE_PATIENCE));
    }
  }
  // After a failure no further page is begun.
  await Promise.all(Array.from({ length: AT_ONCE }, work)).finally(() => waiting.splice(0));
  return pictures;
}
