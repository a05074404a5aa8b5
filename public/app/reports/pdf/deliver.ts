import { orderTexts } from '../../orders/texts.ts';
import './look.css';
import { keyOf, orderOf } from '../../orders/lookup.ts';
import { shareFile } from '../../shell/phone.ts';
import { askServer } from '../../shell/server.ts';
import { fields, oneOf } from '../../shell/shape.ts';
import { download } from '../../shell/share.ts';
import { toast } from '../../shell/sheet.ts';
import { withBookOff } from '../template.ts';
import { makePdf, type PdfResult, printedSections, say } from './make.ts';
import { pageBox } from './pages.ts';

/** Some megabytes go up a phone's line. */
const MAIL_PATIENCE = 180_000;

const SENT = fields({ ok: oneOf([true]) });

async function mail({ o, name, b64 }: PdfResult): Promise<void> {
  const { mailing, mailSent, mailSoon } = await orderTexts.load().then(({ REPORT }) => REPORT);
  say(mailing);
  const body = { orderId: keyOf(o), email: o.email, filename: name, pdfBase64: b64 };
  await askServer('/api/report/email', SENT, { body, ms: MAIL_PATIENCE }).then(
    () => toast(mailSent(o.email)),
    () => toast(mailSoon),
  );
}

/** On a phone the share sheet is also the way to save. */
async function save({ name, b64, blob }: PdfResult): Promise<void> {
  if (!(await shareFile(name, b64))) download(blob);
}

/** One at a time. The buttons are at rest meanwhile, but a redraw would wake them. */
let busy = false;

const pdfAction =
  (deliver: (pdf: PdfResult) => Promise<void>) =>
  async (_: string, { dataset }: HTMLElement): Promise<void> => {
    if (busy) return;
    busy = true;
    const controls = document.querySelectorAll<HTMLButtonElement>('button[data-order]');
    for (const control of controls) control.disabled = true;
    try {
      const pdf = await makePdf(dataset.order);
      if (pdf) await deliver(pdf);
    } catch (error) {
      console.error(error);
      toast((error as Partial<Error> | undefined)?.message || 'PDF');
    } finally {
      busy = false;
      say('');
      for (const control of controls) control.disabled = false;
    }
  };

export const pressSave = pdfAction(save);
export const pressMail = pdfAction(mail);

/* --- for a test tool outside the app --- */

export const pdfForTest = async (key: string, nobook: boolean): Promise<string | null> =>
  (await withBookOff(nobook, () => makePdf(key)))?.b64 ?? null;

export async function textForTest(key: string): Promise<string | null> {
  const view = orderOf(key);
  if (!view) return null;
  const box = pageBox(view, await printedSections(view));
  // biome-ignore lint/performance/useDomNodeTextContent: the lines are wanted as they are laid out
  const { innerText } = box;
  box.remove();
  return innerText;
}
