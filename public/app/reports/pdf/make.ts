import { type OrderView, orderOf } from '../../orders/lookup.ts';
import { orderTexts } from '../../orders/texts.ts';
import { TESTM } from '../../shell/build.ts';
import { bufB64 } from '../../shell/bytes.ts';
import { isKo } from '../../shell/language.ts';
import { lazy } from '../../shell/lazy.ts';
import { $ } from '../../shell/page.ts';
import { pause } from '../../shell/wait.ts';
import { svgToImg } from '../../widgets/svg.ts';
import { bookPdfMake } from '../book/print.ts';
import { bookTexts } from '../book/texts.ts';
import { subjectOf } from '../contents/subject.ts';
import { contentsOf } from '../kinds.ts';
import { hasBook, tplFont, tplImgs, tplVars } from '../template.ts';
import { reportTitle } from '../titles.ts';
import { pdfFlow } from './flow.ts';
import { fontsOf } from './fonts.ts';
import { pageBox } from './pages.ts';
import { SCALE, writePdf } from './writer.ts';

export interface PdfResult {
  b64: string;
  blob: File;
  name: string;
  o: OrderView;
}

const press = lazy(() => import('./press.ts'));

/** For the layout to settle once the fonts are there. */
const SETTLING = 300;

export function say(status: string): void {
  const line = $('#pdf-msg');
  if (line) line.textContent = status;
}

function step(name: string): void {
  if (TESTM()) Object.assign(window, { __pdfStep: name });
}

export const printedSections = async (view: OrderView) =>
  (await contentsOf(view)?.load())?.reportSections(view, true) ?? [];

/** The renderer draws only part of a vector drawing, and that without its styles. */
async function flatten(drawing: SVGSVGElement): Promise<void> {
  const { width } = drawing.getBoundingClientRect();
  const scale = (SCALE * width) / (drawing.viewBox.baseVal?.width || width);
  const picture = await svgToImg(drawing, scale, ['opacity', 'stroke-linecap', 'stroke-linejoin']);
  const { display, margin, verticalAlign } = getComputedStyle(drawing);
  Object.assign(picture.style, { display, margin, verticalAlign, flex: 'none', width: `${width}px`, height: 'auto' });
  drawing.replaceWith(picture);
}

async function layOut(box: HTMLElement, view: OrderView): Promise<void> {
  step('font');
  // A font that comes late would change the lines, and each page would wait for it anew.
  if (!(await tplFont())) box.style.setProperty('--tp-font', 'var(--serif)');
  step('imgs');
  if (!(await tplImgs(tplVars(view).imgs))) {
    box.classList.add('noimg');
    box.querySelector('.tp-seal')?.remove();
  }
  step('fontsready');
  await fontsOf(document);
  await pause(SETTLING);
  await Promise.allSettled(Array.from(box.querySelectorAll('svg'), flatten));
  step('paginate');
  pdfFlow(box, bookTexts().BOOKX.cont);
}

async function drawnByApp(view: OrderView): Promise<Blob> {
  step('scripts');
  const [sections, { drawPages }] = await Promise.all([printedSections(view), press.load()]);
  step('html');
  const title = reportTitle(view);
  const box = pageBox(view, sections);
  try {
    await layOut(box, view);
    return writePdf(await drawPages(box, (i, total) => step(`page ${i}/${total}`)), title);
  } finally {
    box.remove();
  }
}

function drawnByBookPage(view: OrderView): Promise<ArrayBuffer> {
  const { makingBook } = orderTexts().REPORT;
  return bookPdfMake(subjectOf(view), !!view.parent, (page, total) => say(makingBook(page, total)));
}

export async function makePdf(key: string | undefined): Promise<PdfResult | undefined> {
  const view = orderOf(key);
  if (!view) return;
  // The book is written in Korean alone.
  const asBook = view.prod === 'newyear' && hasBook(view) && isKo();
  const name = `velmo_${asBook ? 'book' : view.prod}_${view.orderId.slice(-6)}.pdf`;
  say(orderTexts().REPORT.making);
  try {
    const blob = new File([await (asBook ? drawnByBookPage : drawnByApp)(view)], name, { type: 'application/pdf' });
    return { b64: bufB64(await blob.arrayBuffer()), blob, name, o: view };
  } finally {
    say('');
  }
}
