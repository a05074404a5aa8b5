import { orderTexts } from '../../orders/texts.ts';
import { html } from '../../shell/html.ts';
import { addToPage } from '../../shell/page.ts';
import type { Person } from '../../shell/person.ts';
import { after } from '../../shell/wait.ts';
import { bookAddress, listenTo, OFFLINE_PATIENCE } from './page.ts';
import { bookPagesSet } from './record.ts';

const PATIENCE = 300_000;

/** Has the book page print itself, in a frame of the screen's size that nobody sees. */
export function bookPdfMake(
  person: Person,
  gold: boolean,
  progress: (page: number, total: number) => void,
): Promise<ArrayBuffer> {
  const { pdfSlow } = orderTexts().REPORT;
  const frame = addToPage(
    html`<iframe class="bk-press" aria-hidden="true" tabindex="-1" src="${bookAddress('pdf', person, gold)}"></iframe>`,
  ) as HTMLIFrameElement;
  const work = new AbortController();
  return new Promise<ArrayBuffer>((resolve, reject) => {
    const giveUp = (): void => reject(new Error(pdfSlow));
    let heard = false;
    after(PATIENCE, work.signal, giveUp);
    if (!navigator.onLine) after(OFFLINE_PATIENCE, work.signal, () => heard || giveUp());
    listenTo(frame, work.signal, ({ pdfProg, pdfDone, pdfErr, buf, total }) => {
      heard = true;
      if (pdfProg !== undefined && total) progress(pdfProg, total);
      if (pdfDone && buf?.byteLength) {
        bookPagesSet(person, total);
        resolve(buf);
      } else if (pdfDone || pdfErr !== undefined) reject(new Error(pdfErr || pdfSlow));
    });
  }).finally(() => {
    work.abort();
    frame.remove();
  });
}
