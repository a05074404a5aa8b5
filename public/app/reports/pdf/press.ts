import html2canvas from 'html2canvas-pro';
import { type PagePicture, pictureOf, SCALE } from './writer.ts';

export function drawPage(page: HTMLElement): Promise<PagePicture> {
  // The renderer copies the document for each page: all of it, unless told otherwise.
  const needless = (element: Element): boolean =>
    !element.contains(page) && !page.contains(element) && !element.closest('head');
  const options = { scale: SCALE, backgroundColor: '#ffffff', useCORS: true, logging: false, ignoreElements: needless };
  return html2canvas(page, options).then(pictureOf);
}
