import html2canvas from 'html2canvas-pro';
import { within } from '../../shell/wait.ts';
import { type PagePicture, pictureOf, SCALE } from './writer.ts';

const PAGE_PATIENCE = 60_000;
/** The renderer idles while its copy of the document loads, which is time for another page. Each takes 14 MB. */
const AT_ONCE = 2;

const loaded = (link: HTMLLinkElement): Promise<unknown> =>
  new Promise((resolve, reject) => {
    if (link.sheet) resolve(link);
    link.onload = resolve;
    link.onerror = () => reject(new Error(`${link.href} could not be loaded`));
  });

/** The renderer draws from a copy of the document, and by itself doesn't wait for that copy's styles and fonts. */
async function dressed(copy: Document, page: HTMLElement): Promise<void> {
  await Promise.all(Array.from(copy.querySelectorAll('link'), loaded));
  // Fonts are asked for when text is laid out.
  page.getBoundingClientRect();
  await copy.fonts.ready;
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

/** Draws the children of a box. `begins` is told each page's place, from 0. */
export async function drawPages(box: Element, begins: (i: number, total: number) => void): Promise<PagePicture[]> {
  const pages = [...box.children] as HTMLElement[];
  const waiting = [...pages.entries()];
  const pictures: PagePicture[] = [];
  async function work(): Promise<void> {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const [i, page] = next;
      begins(i, pages.length);
      pictures[i] = pictureOf(await within(drawPage(page), PAGE_PATIENCE));
    }
  }
  // After a failure no further page is begun.
  await Promise.all(Array.from({ length: AT_ONCE }, work)).finally(() => waiting.splice(0));
  return pictures;
}
