/*
 * Answers for mailing a report and for the book page with its script, title font and pictures. The
 * script is bundled at the first request and then kept, while the folder of pictures is listed
 * once, when this module loads; a picture added later needs a restart.
 */
import { readdirSync } from 'node:fs';
import { build, type Rolldown } from 'vite';
import { type Asked, type Endpoints, file, json, type Reply, script } from './endpoint.ts';

const PICTURES = 'tools/stand-in/book';
const TITLE_FONT = 'node_modules/@fontsource/nanum-myeongjo/files/nanum-myeongjo-korean-800-normal.woff2';

/** The app runs on another origin, and draws these into its PDFs. */
const forAnyOrigin = (path: string) => (): Reply => ({
  ...file(path),
  headers: { 'Access-Control-Allow-Origin': '*', 'Cache-Control': 'max-age=3600' },
});

/**
 * Nothing is written to disk: the code is taken from the result. A library build returns a list
 * with one output per format, hence the first of it.
 */
async function bundleBookPage(): Promise<string> {
  const built = await build({
    configFile: false,
    logLevel: 'error',
    build: { write: false, lib: { entry: 'tools/stand-in/book-page.ts', formats: ['iife'], name: 'book' } },
  });
  return (built as Rolldown.RolldownOutput[])[0]!.output[0].code;
}

/**
 * Holds the promise, not the text, so that requests arriving during the build share it.
 */
let bookScript: Promise<string> | undefined;

/** Checks what would be mailed, and sends nothing. */
function email({ body }: Asked): Reply {
  const { orderId, email, filename, pdfBase64 } = body as Record<string, unknown>;
  // Latin-1 makes one character of each byte, so the PDF's first and last marks can be compared as
  // text whatever lies between them.
  const pdf = Buffer.from(String(pdfBase64), 'base64').toString('latin1');
  // A missing address or file name becomes "undefined" and fails its pattern. "book-1.pdf" passes,
  // "my book.pdf" doesn't.
  const addressed = !!orderId && /^[^@\s]+@[^@\s]+$/.test(String(email)) && /^[\w-]+\.pdf$/.test(String(filename));
  return json({ ok: addressed && pdf.startsWith('%PDF-') && pdf.trimEnd().endsWith('%%EOF') });
}

export const reports: Endpoints = {
  '/api/report/email': email,
  '/book/index.html': () => file('tools/stand-in/book-page.html'),
  '/book/page.js': async () => {
    bookScript ??= bundleBookPage();
    return script(await bookScript);
  },
  '/book/fonts/NanumMyeongjo-ExtraBold.woff2': forAnyOrigin(TITLE_FONT),
  ...Object.fromEntries(readdirSync(PICTURES).map(name => [`/book/${name}`, forAnyOrigin(`${PICTURES}/${name}`)])),
};
