// Prints what a page of a report's PDF costs, beside what the renderer alone needs for that page in an empty document.
// Run `npm run build` before.
import { chromium } from 'playwright-core';
import { preview } from 'vite';
import { chromiumPath } from './chromium.mjs';
import { STATES } from './states.mjs';

const ROUNDS = 3;
const STATE = STATES.bought('ko', new Date().toLocaleDateString('sv'));

/** In the app: ms from the first page to the finished file, and each page as a document of its own. */
async function makeOne() {
  let start, documents;
  const set = step => {
    if (!step.startsWith('page 0/')) return;
    const box = document.querySelector('.pdf-box');
    const styles = Array.from(document.querySelectorAll('link[rel="stylesheet"], style'), ({ outerHTML }) => outerHTML);
    documents = Array.from(box.children, page => {
      const alone = /** @type {Element} */ (box.cloneNode());
      alone.append(page.cloneNode(true));
      return `<!doctype html><html lang="ko">${styles.join('')}${alone.outerHTML}`;
    });
    start = performance.now();
  };
  Object.defineProperty(window, '__pdfStep', { configurable: true, set });
  const pdf = await globalThis.__makePdf('match');
  return { ms: performance.now() - start, documents, pdf };
}

/** Unless it waits for the styles of its copy, the renderer may draw bare text. A canvas draws when it is read. */
async function renderAlone() {
  await document.fonts.ready;
  const start = performance.now();
  const onclone = async (copy, page) => {
    while ([...copy.querySelectorAll('link')].some(link => !link.sheet)) await new Promise(done => setTimeout(done));
    page.getBoundingClientRect();
    await copy.fonts.ready;
  };
  const options = { scale: 2, useCORS: true, logging: false, onclone };
  const canvas = await globalThis.html2canvas(document.querySelector('.pdf-box > *'), options);
  canvas.getContext('2d').getImageData(0, 0, 1, 1);
  return performance.now() - start;
}

const server = await preview({ preview: { port: 4998, strictPort: false }, logLevel: 'silent' });
const browser = await chromium.launch({ executablePath: chromiumPath() });
try {
  const [address] = server.resolvedUrls.local;
  const context = await browser.newContext({ viewport: { width: 360, height: 740 } });
  const [app, bare] = [await context.newPage(), await context.newPage()];
  await app.addInitScript(state => localStorage.setItem('tavik.v2', state), JSON.stringify(STATE));
  await app.goto(`${address}#mine-match`);
  await app.waitForSelector('#rptbody');
  await app.waitForSelector('#appintro', { state: 'detached' });
  await bare.goto(`${address}config.js`);
  await bare.addScriptTag({ path: 'node_modules/html2canvas-pro/dist/html2canvas-pro.min.js' });

  let [ours, alone, heaviest] = [Infinity, Infinity, 0];
  for (let round = 0; round < ROUNDS; round++) {
    const { ms, documents, pdf } = await app.evaluate(makeOne);
    let sum = 0;
    for (const markup of documents) {
      await bare.setContent(markup);
      sum += await bare.evaluate(renderAlone);
    }
    ours = Math.min(ours, ms / documents.length);
    alone = Math.min(alone, sum / documents.length);
    heaviest = Math.max(...Array.from(atob(pdf).matchAll(/DCTDecode\/Length (\d+)/g), ([, bytes]) => Number(bytes)));
  }
  const time = `${Math.round(ours)} ms, ×${(ours / alone).toFixed(2)} of the renderer alone (budget 1.5)`;
  console.log(`${'a PDF page'.padEnd(28)} ${time}; at most ${Math.round(heaviest / 1000)} kB (budget 500)`);
} finally {
  await browser.close();
  await server.close();
}
